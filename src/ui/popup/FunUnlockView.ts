import type { StartTables } from '../../core/config/StartTables';
import { FunAct } from '../../core/mod/FunAct';
import { FunOpen } from '../../core/mod/FunOpen';
import { Outside } from '../../core/model/Outside';
import { Language } from '../../core/text/Language';
import { LH } from '../../core/text/LH';
import type { Vec } from '../../engine/geometry';
import { tween, type Tween } from '../../engine/Tween';
import { UiButton } from '../../uikit/UiButton';
import { UiRoot } from '../../uikit/UiRoot';
import { UiText } from '../../uikit/UiText';
import { UIEffectShow } from '../effect/UIEffectShow';
import { EGLoader } from '../res/EGLoader';
import { UH } from '../res/UIHelper';
import { BaseView } from '../view/BaseView';
import { nodes } from '../view/nodes';
import { popup } from '../view/popup';
import { ViewMask } from '../view/ViewLayer';
import { ViewManager } from '../view/ViewManager';

type FunOpenRow = StartTables['CfgFunOpen']['funopen'][number];

/** The light behind the picture. */
const SHINE = 1208018;
const FLIGHT = 0.3;
/** A button of the home screen's columns: its middle's distance from the side, and the first one's from the top. */
const SIDE = 56;
const FIRST = 231;
const BUTTON = 110;
/** The shop's tab, from the middle of the lower edge. */
const SHOP = { x: -160, y: -85 };

/** A part of the game has opened to the player. When the notice is closed, it flies to its button. */
@BaseView.registView
export class FunUnlockView extends BaseView {
  override readonly viewRegcfg = popup('FunUnlock', 'FunUnlockView', {
    ViewMask: ViewMask.BgBlock,
    ShowAnim: false,
    IsNotice: true,
  });
  override readonly viewNode = nodes({ Icon: EGLoader, Name: UiText, BtnClose: UiButton, Light: UIEffectShow });
  private flight: Tween | undefined;

  override InitData(row: FunOpenRow): void {
    const { Icon, Name, BtnClose } = this.viewNode;
    const target = FunAct.find(({ mod_key }) => mod_key === row.client_id);
    if (target) UH.SpriteName(Icon, 'FunUnlock', target.icon);
    UH.SetText(Name, `${LH.GetLangCfgStrById(row.name)} ${Language.FunOpen.unlock}`);
    BtnClose.onClick(() => this.leave(row.client_id, target?.type));
  }

  override OpenCallBack(): void {
    this.viewNode.Light.PlayEff(SHINE);
  }

  override CloseCallBack(): void {
    this.flight?.kill();
  }

  private leave(modKey: number, type: 1 | 2 | 3 | undefined): void {
    if (this.flight) return;
    // The player may have gone on to another tab, which has no such buttons.
    const isHome = ViewManager.Inst().IsOpen('MainView');
    const place = type && isHome ? Outside.Inst().ActButtons(type).indexOf(modKey) : -1;
    if (!type || (place < 0 && type !== 3)) {
      this.finish(modKey);
      return;
    }
    const { view } = this;
    // A tap on what flies would reach the button that it flies to.
    view.touchable = false;
    const from = { x: view.x, y: view.y };
    const middle = view.toRoot(view.width / 2, view.height / 2);
    const target = targetOf(type, place);
    view.setPivot(0.5, 0.5);
    view.setScale(0.9);
    this.flight = tween({
      from: 0,
      to: 1,
      time: FLIGHT,
      onUpdate: (part) => {
        view.setScale(1 - part);
        view.setPosition(from.x + part * (target.x - middle.x), from.y + part * (target.y - middle.y));
      },
      onDone: () => this.finish(modKey),
    });
  }

  private finish(modKey: number): void {
    this.closeView();
    Outside.Inst().ActButtonsChanged();
    FunOpen.Inst().OnFunOpenViewChange(modKey);
  }
}

/** Where a button's middle is on the screen. The screens begin below a notch. */
function targetOf(type: 1 | 2 | 3, place: number): Vec {
  const screen = ViewManager.Inst().getView(type === 3 ? 'MainMenu' : 'MainView')?.view ?? UiRoot.I;
  const { width, height } = screen;
  if (type === 3) return screen.toRoot(width / 2 + SHOP.x, height + SHOP.y);
  return screen.toRoot(type === 2 ? SIDE : width - SIDE, FIRST + BUTTON * place);
}
