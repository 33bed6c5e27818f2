/*
 * Fills a popup with a title and a long text whose source depends on the type of its parameter. A
 * notice carries both strings itself, while the other types carry a number that is looked up in
 * SettingUsertServeData. The parameter is stored first, then the text is drawn, and it is drawn
 * again when a fetched agreement arrives. For a notice the host is also told how the showing went.
 * The two helpers at the end are shared with the view that asks for an answer.
 */
import { BehaveType } from '../../core/enums/BehaveType';
import { ChannelAgent } from '../../core/host/ChannelAgent';
import { report } from '../../engine/Errors';
import { fitToList } from '../../ui/popup/fitToList';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiList } from '../../uikit/UiList';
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

/**
 * Checking `type` against DIALOG tells the compiler which `param` is there: an optional pair of
 * strings for a notice, a required number otherwise.
 */
export type ServeParam =
  | {
      readonly type: ENUM_UserServe.DIALOG;
      readonly param?: { readonly title: string; readonly content: string } | undefined;
    }
  | { readonly type: ENUM_UserServe.SETTING | ENUM_UserServe.USER; readonly param: number };

/** The height of a short text's plate. */
const LEAST = 200;

/** Shows a long text: an explanation, an agreement or a notice. */
@BaseView.registView
export class SettingUsertServeView extends BaseView {
  override readonly viewRegcfg = popup('SettingUsertServe');
  override readonly viewNode = nodes({ Board: CommonBoard3, List: UiList });
  override readonly extendsCfg = [{ ResName: 'WordCell', ExtendsClass: WordCell }];
  private given: ServeParam = { type: ENUM_UserServe.DIALOG };

  override InitData(given: ServeParam): void {
    this.given = given;
    this.viewNode.Board.SetData(new BoardData(this, titleOf(given) || ' '));
    if (given.type === ENUM_UserServe.DIALOG) return;
    const { FlushlData } = SettingUsertServeData.Inst();
    // The first look at an agreement may find nothing and only start the request. The record is
    // stored before this field is flipped, so the second FlushText finds the text.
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
      const text = textOf(this.given);
      fillText(this.viewNode.List, text);
      if (text) fitToList(this.view, this.viewNode.List, LEAST);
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

/**
 * Numbers 1 to 3 are documents from outside the tables; any other number falls through to the word
 * table, and an unknown one gives an empty string.
 */
export const textOf = (given: ServeParam): string =>
  given.type === ENUM_UserServe.DIALOG
    ? (given.param?.content ?? '')
    : SettingUsertServeData.Inst().GetLoginUserProtocol(given.param);
