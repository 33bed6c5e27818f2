/*
 * Shows the agreements under two tabs and takes the player's yes or no. The current choice lives
 * in one parameter: a tab click replaces it and redraws title, tab mark and text from it. When
 * opened with another type than USER, the same layout drops tabs and buttons and becomes a plain
 * text window. Texts come through the helpers shared with the simpler view, so an agreement still
 * being fetched appears once its data is flipped.
 */
import { ChannelAgent } from '../../core/host/ChannelAgent';
import { Language } from '../../core/text/Language';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { fitToList } from '../../ui/popup/fitToList';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../uikit/UiButton';
import { UiGroup } from '../../uikit/UiGroup';
import { UiImage } from '../../uikit/UiImage';
import { UiList } from '../../uikit/UiList';
import { SettingUsertServeData } from './SettingUsertServeData';
import { ENUM_UserServe, type ServeParam, textOf, titleOf } from './SettingUsertServeView';
import { fillText, WordCell } from './textCells';

/** What the tabs show. */
const DOCUMENTS = [2, 3] as const;

class TabCell extends BaseItemGB {
  override SetData(title: string): void {
    super.SetData(title);
    UH.SetText(this, title);
  }
}

/** The agreements, to which the player says yes or no. */
@BaseView.registView
export class UserProtocolView extends BaseView {
  override readonly viewRegcfg = popup('SettingUsertServe', 'UserProtocolView');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    TabList: UiList,
    TabBg: UiGroup,
    TextBg: UiImage,
    List: UiList,
    GpBtn: UiGroup,
    BtnYes: UiButton,
    BtnNo: UiButton,
  });
  override readonly extendsCfg = [
    { ResName: 'WordCell2', ExtendsClass: WordCell },
    { ResName: 'TabCell', ExtendsClass: TabCell },
  ];
  private given: ServeParam = { type: ENUM_UserServe.USER, param: DOCUMENTS[0] };

  override InitData(given: ServeParam): void {
    this.given = given;
    const { Board, TabList, BtnYes, BtnNo } = this.viewNode;
    Board.SetData(new BoardData(this));
    BtnYes.onClick(() => this.answer(true));
    BtnNo.onClick(() => this.answer(false));
    const { Title1, Title2 } = Language.UserProtocol;
    TabList.SetData([Title1, Title2]);
    // The position of a tab is its index in DOCUMENTS, so the titles above must keep that order:
    // the first tab opens text 2, the second text 3.
    TabList.events.on('clickItem', (tab) => this.choose(DOCUMENTS[TabList.indexOf(tab)] ?? DOCUMENTS[0]));
    const { FlushlData } = SettingUsertServeData.Inst();
    if (given.type !== ENUM_UserServe.DIALOG) {
      this.AddSmartDataCare(FlushlData, () => this.FlushText(), 'user_protocol_change');
    }
  }

  override InitUI(): void {
    const { TabList, TabBg, TextBg, List, GpBtn } = this.viewNode;
    const asks = this.given.type === ENUM_UserServe.USER;
    for (const part of [TabList, TabBg, GpBtn]) part.visible = asks;
    // The text takes the room of the tabs and buttons that are not there.
    const above = TextBg.y - TabList.y;
    // The distance is measured before this loop because the loop moves TextBg, and List has to
    // move equally far. With tabs at 100, the plate at 160 and buttons 90 high, both parts rise by
    // 60 and grow by 150, so their lower edge drops by 90.
    for (const part of asks ? [] : [TextBg, List]) {
      part.setSize(part.width, part.height + above + GpBtn.height);
      part.setPosition(part.x, part.y - above);
    }
    this.FlushText();
    if (!asks && textOf(this.given)) fitToList(this.view, List, 200);
  }

  private choose(param: number): void {
    this.given = { type: ENUM_UserServe.USER, param };
    this.FlushText();
  }

  private FlushText(): void {
    const { Board, TabList, List } = this.viewNode;
    Board.SetTitle(titleOf(this.given));
    // Text 3 marks tab 1. A number outside DOCUMENTS, or the object of a notice, gives -1, which
    // stands for no tab.
    TabList.selectedIndex = DOCUMENTS.findIndex((one) => one === this.given.param);
    fillText(List, textOf(this.given));
  }

  /**
   * The answer is stored before the window closes and, on a refusal, before the program is told to
   * exit, so the choice is already recorded by then.
   */
  private answer(agree: boolean): void {
    SettingUsertServeData.SetUserProtocolAgree(agree);
    this.closeView();
    if (!agree) ChannelAgent.Inst().ExitProgram();
  }
}
