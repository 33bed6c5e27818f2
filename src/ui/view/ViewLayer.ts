/** What stands over what. A view may keep a small distance: `ViewLayer.Normal + 5`. */
export enum ViewLayer {
  ButtomMain = 10,
  Buttom = 15,
  Normal = 20,
  Top = 30,
  OpenData = 40,
  Battle = 41,
  BgBlockClose = 42,
  BgBlock = 43,
}

/** What lies between a view and those below it: `Bg` dims them, `Close` lets a tap beside the view close it. */
export enum ViewMask {
  None,
  Block,
  BlockClose,
  BgBlock,
  BgBlockClose,
}

export const dims = (mask: ViewMask | undefined): boolean =>
  mask === ViewMask.BgBlock || mask === ViewMask.BgBlockClose;

export const closesByTap = (mask: ViewMask | undefined): boolean =>
  mask === ViewMask.BlockClose || mask === ViewMask.BgBlockClose;
