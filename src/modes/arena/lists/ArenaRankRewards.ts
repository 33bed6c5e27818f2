/*
 * Shows two kinds of season rewards: those for tiers, which the player claims, and those for
 * places in the ranking, which are just listed. SeasonRewards gives both popups their frame and
 * the countdown that closes them. In the tier list a click goes through claim, which sends a
 * request; the answer shows up as a change of mainInfo, on which the rows are set again and read
 * their state afresh.
 */
import { Cfg } from '../../../core/config/Cfg';
import { ArenaReq } from '../../../core/enums/Arena';
import { ICON_TYPE } from '../../../core/enums/Icons';
import { Views } from '../../../core/mod/Views';
import { DataHelper } from '../../../core/text/DataHelper';
import { Language } from '../../../core/text/Language';
import { LH } from '../../../core/text/LH';
import { BaseItem } from '../../../ui/list/BaseItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { RedPoint } from '../../../ui/view/RedPoint';
import { TimeMeter } from '../../../ui/view/TimeMeter';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { ArenaCtrl } from '../ArenaCtrl';
import { ArenaData, GoodsState } from '../ArenaData';
import { countToSeasonEnd } from '../ArenaScreen';
import type { PlaceRow, RankRow } from '../ArenaTables';

/**
 * Places up to this one show a medal in place of their number.
 */
const MEDALS = 3;
/** From so many characters on, the places are written smaller. */
const LONG = 7;

export class ArenaRankRewardItem2 extends BaseItem {
  override readonly viewNode = nodes({
    RankIcon: EGLoader,
    RankName: UiText,
    List: UiList,
    GetBtn: UiButton,
    RedPoint,
    Claimed: UiObject,
  });
  /**
   * The row shown at present. It is undefined until the first SetData, and a click before that
   * does nothing.
   */
  private row: RankRow | undefined;

  override onConstruct(): void {
    super.onConstruct();
    // Bound once, as an item can be given other rows later. The handler reads this.row at the
    // click and so claims what is shown then.
    this.viewNode.GetBtn.onFreeClick(() => this.row && claim(this.row));
  }

  override SetData(row: RankRow): void {
    const { viewNode } = this;
    const state = ArenaData.Inst().GetRankRewardState(row);
    this.row = row;
    UH.SetIcon(viewNode.RankIcon, row.rank_icon, ICON_TYPE.ARENA_RANK_SAMLL);
    UH.SetText(viewNode.RankName, LH.GetLangCfgStrById(row.rank_describe));
    viewNode.List.SetData(DataHelper.FormatItemList(row.rank_reward));
    viewNode.RedPoint.SetNum(state);
    // A reward out of reach keeps its button, greyed; a click on it is answered with a tip in
    // claim. Once the reward is gone, the Claimed mark takes the button's place.
    viewNode.GetBtn.grayed = state !== GoodsState.Ready;
    viewNode.GetBtn.visible = state !== GoodsState.Gone;
    viewNode.Claimed.visible = state === GoodsState.Gone;
  }
}

/**
 * Reads the state again at the click rather than relying on how the button looks. A reward that is
 * already gone gets neither a request nor a tip.
 */
function claim(row: RankRow): void {
  const state = ArenaData.Inst().GetRankRewardState(row);
  if (state === GoodsState.Ready) ArenaCtrl.Inst().SendReq(ArenaReq.GetReward, [row.rank, row.rank_order]);
  else if (state === GoodsState.OutOfReach) Views.Inst().Center(Language.Arena.tips13);
}

export class ArenaRankRewardItem extends BaseItem {
  override readonly viewNode = nodes({ Medal: EGLoader, Places: UiText, List: UiList });

  /**
   * rank_max is the better place and so the smaller number: 4 and 10 give "4-10", while 5 and 5
   * give just "5".
   */
  override SetData({ rank_max, rank_min, item_list }: PlaceRow): void {
    const { Medal, Places, List } = this.viewNode;
    const places = rank_max === rank_min ? String(rank_max) : `${rank_max}-${rank_min}`;
    // The medal goes by rank_max alone; a row for places 2 to 3 would show medal 2 and no range.
    Medal.visible = rank_max <= MEDALS;
    if (Medal.visible) UH.SpriteName(Medal, 'ArenaOther', String(rank_max));
    // "51-100" has six characters and stays at 32; "101-200" has seven and drops to 26.
    Places.fontSize = places.length >= LONG ? 26 : 32;
    // Written even when empty, so that a reused item does not keep the places of its former row
    // beside a medal.
    UH.SetText(Places, Medal.visible ? '' : places);
    List.SetData(DataHelper.FormatItemList(item_list));
  }
}

/** A list of a season's rewards; it closes with the season. */
abstract class SeasonRewards extends BaseView {
  override readonly viewNode = nodes({ Board: CommonBoard3, timer: TimeMeter, List: UiList });

  /**
   * Each popup calls this from InitData with its own title. When the countdown runs out, the view
   * closes itself.
   */
  protected frame(title: string): void {
    this.viewNode.Board.SetData(new BoardData(this, title));
    countToSeasonEnd(this.viewNode.timer, () => this.closeView(), Language.Arena.Time1);
  }
}

/** One reward for each tier, claimed once it is reached. */
@BaseView.registView
export class ArenaRankReward2 extends SeasonRewards {
  override readonly viewRegcfg = popup('ArenaOther', 'ArenaRankReward2');
  override readonly extendsCfg = [{ ResName: 'RankRewardItem2', ExtendsClass: ArenaRankRewardItem2 }];

  /**
   * The rows are copied before sorting, because sort works in place and would reorder the config
   * itself. Higher state values come first, and rows of equal state keep the order of the config.
   */
  override InitData(): void {
    const data = ArenaData.Inst();
    this.frame(Language.Arena.title4);
    // Sorted once, so that no row runs away from under the finger.
    const rows = [...(Cfg.CfgArena?.rank ?? [])].sort(
      (a, b) => data.GetRankRewardState(b) - data.GetRankRewardState(a),
    );
    // Hands over the same array in the same order; what changes is the state that each item looks
    // up in SetData.
    const flush = (): void => this.viewNode.List.SetData(rows);
    this.AddSmartDataCare(data.smdData, flush, 'mainInfo');
    flush();
  }
}

/** What the places of the ranking bring at the season's end. */
@BaseView.registView
export class ArenaRankReward extends SeasonRewards {
  override readonly viewRegcfg = popup('ArenaOther', 'ArenaRankReward');
  override readonly extendsCfg = [{ ResName: 'RankRewardItem', ExtendsClass: ArenaRankRewardItem }];

  /**
   * Nothing is watched here, since these rows come from the config alone and do not depend on the
   * player's progress.
   */
  override InitData(): void {
    this.frame(Language.Arena.title3);
    this.viewNode.List.SetData(Cfg.CfgArena?.rank_reward ?? []);
  }
}
