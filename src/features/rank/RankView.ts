/*
 * Shows one ranking at a time and lets the player switch between some of them. InitData empties
 * RankData, stores the chosen ranking in CurRankType, binds the handlers and asks for the first
 * page; each page that arrives flips a flag, and InitUI then draws everything anew from RankData.
 * Scrolling to the end asks for the next page. CurRankType is the state that the handlers and
 * InitUI share, so it has to be set before any of them runs.
 */
import { RunTimerHandle } from '../../core/base/TimerHandles';
import { RANK_TYPE } from '../../core/enums/Rank';
import { RoleData } from '../../core/model/RoleData';
import { Language } from '../../core/text/Language';
import { AudioTag } from '../../ui/audio/AudioTag';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes, slots } from '../../ui/view/nodes';
import { wholeScreen } from '../../ui/view/popup';
import { ViewMask } from '../../ui/view/ViewLayer';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { RankCtrl } from './RankCtrl';
import { RankData, RankNoBtnListShow } from './RankData';
import { type RankEntry, RankViewButtonMod, RankViewRankItem, RankViewRankItemT } from './rankItems';

export interface RankParam {
  readonly type?: RANK_TYPE;
  /** Shows what the places bring, in a ranking that pays. */
  readonly rewardFunc?: () => void;
}

/**
 * The slots, the cut for the list and the empty state all depend on this: places 1 to 3 stand on
 * the podium and the list begins with place 4.
 */
const PODIUM = 3;
const CONFETTI = 1208075;

/** One window for all rankings: a podium, the rest in a list that grows as the player scrolls, and the own place. */
@BaseView.registView
export class RankView extends BaseView {
  override readonly viewRegcfg = wholeScreen('Rank', 'RankView', {
    ViewMask: ViewMask.BgBlock,
    OpenAudio: AudioTag.TanChuJieMian,
  });
  override readonly viewNode = nodes({
    Bg: EGLoader,
    TitleBg: EGLoader,
    Title: UiText,
    Effect: UIEffectShow,
    RankItem: slots(RankViewRankItemT, PODIUM),
    List: UiList,
    EmptyState: UiObject,
    RankMe: RankViewRankItem,
    BtnList: UiList,
    RewardBtn: UiButton,
    BtnClose: UiButton,
  });
  override readonly extendsCfg = [
    { ResName: 'RankItem', ExtendsClass: RankViewRankItem },
    { ResName: 'RankItemM', ExtendsClass: RankViewRankItem },
    { ResName: 'RankItem0', ExtendsClass: RankViewRankItemT },
    { ResName: 'RankItem1', ExtendsClass: RankViewRankItemT },
    { ResName: 'RankItem2', ExtendsClass: RankViewRankItemT },
    { ResName: 'ButtonMod', ExtendsClass: RankViewButtonMod },
  ];

  override InitData({ type = RANK_TYPE.Main, rewardFunc }: RankParam = {}): void {
    const data = RankData.Inst();
    const ctrl = RankCtrl.Inst();
    const { Effect, RankItem, List, RewardBtn, BtnClose } = this.viewNode;
    // An answer to the last opening may have come after it was closed.
    data.ClearRankData();
    // InitUI and the handlers below read the ranking from here and not from the parameter, so they
    // follow when the player switches.
    data.CurRankType = type;
    this.bindSwitch(type);
    BtnClose.onClick(() => this.closeView());
    RewardBtn.visible = rewardFunc !== undefined;
    RewardBtn.onClick(() => rewardFunc?.());
    for (const item of RankItem) item.onClick(() => item.showTeam());
    List.events.on('clickItem', (item) => item instanceof RankViewRankItem && item.showTeam());
    List.events.on('reachedEnd', () => ctrl.SendRankReq(data.CurRankType));
    Effect.PlayEff(CONFETTI);

    // No single flag is named, because the main line's pages flip a different one from those of
    // the other rankings.
    this.AddSmartDataCare(data.FlushData, () => this.InitUI());
    // Row 0 and false are both needed: a list that ends in a partial page counts as complete and
    // would otherwise send nothing. The answer replaces all rows held, so later pages are fetched
    // again by scrolling.
    const askAgain = (): void => ctrl.SendRankReq(data.CurRankType, 0, false);
    const onAvatar = (): void => this.handleCollector.KeyAdd('avatar', RunTimerHandle.Create(askAgain, 1));
    this.AddSmartDataCare(RoleData.Inst().FlushData, onAvatar, 'FlushRoleAvater');
    ctrl.SendRankReq(type);
  }

  override InitUI(): void {
    const data = RankData.Inst();
    const type = data.CurRankType;
    const { Bg, TitleBg, Title, RankItem, List, EmptyState, RankMe } = this.viewNode;
    const [background, titleBackground] = data.GetBgIcon(type);
    UH.SpriteName(Bg, 'Rank', background);
    UH.SpriteName(TitleBg, 'Rank', titleBackground);
    UH.SetText(Title, data.GetTitle(type));
    const entries = data.GetRankList(type).map((row, at): RankEntry => ({ type, place: at + 1, row }));
    // With only two entries, entries[2] is undefined and the third place hides itself.
    for (const [at, item] of RankItem.entries()) item.SetData(entries[at]);
    List.SetData(entries.slice(PODIUM));
    // This speaks for the list and not for the podium: with exactly three entries the podium is
    // full and the empty state still shows.
    EmptyState.visible = entries.length <= PODIUM;
    // Before the first page the place is 0 and the value 0, so the own row reads as not ranked.
    RankMe.SetData({ type, place: data.GetMyRank(type), row: data.GetMyRankInfo(type) });
  }

  override CloseCallBack(): void {
    RankData.Inst().ClearRankData();
  }

  private bindSwitch(first: RANK_TYPE): void {
    const data = RankData.Inst();
    const { BtnList, List } = this.viewNode;
    const mods = [
      { type: RANK_TYPE.Main, icon: 'ZhuXianZhangJieTuBiao', name: Language.Rank.Main },
      { type: RANK_TYPE.Hero, icon: 'YingXiong', name: Language.Rank.Hero },
    ];
    BtnList.visible = !RankNoBtnListShow.includes(first);
    BtnList.SetData(mods);
    // A ranking without a button gives -1 here, and the handler below falls back to that first
    // ranking when the index matches no button.
    BtnList.selectedIndex = mods.findIndex(({ type }) => type === first);
    BtnList.events.on('clickItem', () => {
      const type = (data.CurRankType = mods[BtnList.selectedIndex]?.type ?? first);
      // Rows are held per ranking while the window is open, so going back to one already loaded
      // sends no request.
      if (data.GetRankList(type).length === 0) RankCtrl.Inst().SendRankReq(type);
      // Drawn at once, without waiting for an answer, so the rows of the former ranking do not
      // stay under the new selection.
      this.InitUI();
      List.scrollToView(0);
    });
  }
}
