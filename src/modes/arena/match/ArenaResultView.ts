/*
 * Shows the outcome of a fight from the match that the opener hands over. The match tells who won
 * and what was gained, but the points are looked up in the tier held before the fight. Closing the
 * view ends the matching state and passes the outcome on, so the change of rank appears only
 * afterwards.
 */
import type { PB_SCArenaTargetInfo } from '#proto';
import { Item } from '../../../core/model/Item';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UiText } from '../../../uikit/UiText';
import { ArenaCtrl } from '../ArenaCtrl';
import { ArenaData } from '../ArenaData';
import { ArenaPlayer, ownContender, PLAYER_EXTENSION } from '../ArenaPlayer';

/** How a quick fight has ended. The change of the tier follows it. */
@BaseView.registView
export class ArenaResultView extends BaseView {
  override readonly viewRegcfg = popup('ArenaResult');
  override readonly viewNode = nodes({
    Left: ArenaPlayer,
    Right: ArenaPlayer,
    Value1: UiText,
    List: UiList,
    OkBtn: UiButton,
  });
  override readonly extendsCfg = [PLAYER_EXTENSION];
  /**
   * Kept from InitData, since CloseCallBack receives no match.
   */
  private won = false;

  override InitData(match: PB_SCArenaTargetInfo): void {
    const data = ArenaData.Inst();
    const { Left, Right, Value1, List, OkBtn } = this.viewNode;
    // The change caused by this fight takes precedence; rankChange stands in when there is none.
    // Either way the rank from before the fight is used, because its row sets the stakes.
    const { lastRank, lastRankOrder } = data.fightChange ?? data.rankChange;
    // A tier missing from the config counts as 0 points. With vic_points 20 and def_points 15, a
    // win reads +20 and a defeat -15.
    const { vic_points = 0, def_points = 0 } = data.GetRankCfg(lastRank, lastRankOrder) ?? {};
    this.won = match.isWin;
    this.view.setPage('result', Number(match.isWin));
    OkBtn.onClick(() => this.closeView());
    Left.SetData(ownContender());
    Right.SetData(match);
    UH.SetText(Value1, match.isWin ? `+${vic_points}` : `-${def_points}`);
    List.SetData(Item.DefaultCreateListItem(match.rewardList));
  }

  override CloseCallBack(): void {
    // The flag outlives the matching view, which has already closed itself for a quick fight, so
    // it is lowered here.
    ArenaData.Inst().isMatching = false;
    ArenaCtrl.Inst().ShowFightChange(this.won);
  }
}
