import { BehaveType } from '../../core/enums/BehaveType';
import { ChannelAgent } from '../../core/host/ChannelAgent';
import { report } from '../../engine/Errors';
import { UiList } from '../../uikit/UiList';
import { AudioTag } from '../../ui/audio/AudioTag';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { ViewLayer, ViewMask } from '../../ui/view/ViewLayer';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { SettingUsertServeData } from './SettingUsertServeData';
import { fillText, WordCell } from './textCells';

export enum ENUM_UserServe {
  /** A text by its number. */
  SETTING = 0,
  /** The given text, as it is. */
  DIALOG = 1,
  /** An agreement that the player has to answer. */
  USER = 3,
}

export type ServeParam =
  | {
      readonly type: ENUM_UserServe.DIALOG;
      readonly param?: { readonly title: string; readonly content: string } | undefined;
    }
  | { readonly type: ENUM_UserServe.SETTING | ENUM_UserServe.USER; readonly param: number };

export const SERVE_CFG = {
  UIPackName: 'SettingUsertServe',
  LayerType: ViewLayer.Normal,
  ViewMask: ViewMask.BgBlockClose,
  ShowAnim: true,
  OpenAudio: AudioTag.TanChuJieMian,
  CloseAudio: AudioTag.TongYongClick,
};

/** Shows a long text: an explanation, an agreement or a notice. */
@BaseView.registView
export class SettingUsertServeView extends BaseView {
  override readonly viewRegcfg = { ...SERVE_CFG, ViewName: 'SettingUsertServeView' };
  override readonly viewNode = nodes({ Board: CommonBoard3, List: UiList });
  override readonly extendsCfg = [{ ResName: 'WordCell', ExtendsClass: WordCell }];
  private given: ServeParam = { type: ENUM_UserServe.DIALOG };

  override InitData(given: ServeParam): void {
    this.given = given;
    this.viewNode.Board.SetData(new BoardData(this, titleOf(given) || ' '));
    if (given.type === ENUM_UserServe.DIALOG) return;
    const { FlushlData } = SettingUsertServeData.Inst();
    this.AddSmartDataCare(FlushlData, () => this.FlushText(), 'user_protocol_change');
  }

  override InitUI(): void {
    this.FlushText();
  }

  override CloseCallBack(): void {
    if (this.given.type === ENUM_UserServe.DIALOG) ChannelAgent.Inst().Behaveious(BehaveType.succCloseNotice);
  }

  private FlushText(): void {
    try {
      fillText(this.viewNode.List, textOf(this.given));
    } catch (error) {
      report(error);
      if (this.given.type === ENUM_UserServe.DIALOG) ChannelAgent.Inst().Behaveious(BehaveType.failCloseNotice);
    }
  }
}

export const titleOf = (given: ServeParam): string =>
  given.type === ENUM_UserServe.DIALOG
    ? (given.param?.title ?? '')
    : SettingUsertServeData.Inst().GetWordDes(given.param).name;

export const textOf = (given: ServeParam): string =>
  given.type === ENUM_UserServe.DIALOG
    ? (given.param?.content ?? '')
    : SettingUsertServeData.Inst().GetLoginUserProtocol(given.param);
