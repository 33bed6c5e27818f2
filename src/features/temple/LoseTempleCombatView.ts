/*
 * Prepares a battle cell's popup and starts its fight. The event id leads to the battle row, whose
 * barrier id serves both to load the waves for the preview and to enter the battle. The line-up is
 * drawn apart from that and follows changes of the run and of the heroes. A fight starts only
 * after the line-up has passed the stamina check.
 */
import { BattleCtrl } from '../../battle/state/BattleCtrl';
import { CfgManager } from '../../core/config/CfgManager';
import { MonsterType, SceneType } from '../../core/enums/Battle';
import { Views } from '../../core/mod/Views';
import { HeroData } from '../../core/model/HeroData';
import { Item } from '../../core/model/Item';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { ViewManager } from '../../ui/view/ViewManager';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiText } from '../../uikit/UiText';
import { LoseTempleData } from './LoseTempleData';
import { LoseTempleTeamView } from './LoseTempleTeamView';

/**
 * Enlarges the figure of a foe that is no boss; a boss is drawn at scale 1.
 */
const SMALL_FOE_SCALE = 1.6;

/** What waits on a battle cell, what it pays, and who is to fight. */
@BaseView.registView
export class LoseTempleCombatView extends BaseView {
  override readonly viewRegcfg = popup('LoseTempleCombat');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    ItemList: UiList,
    HeroList: UiList,
    BtnCombat: UiButton,
    BtnTeam: UiButton,
    SpineShow: UISpineShow,
    day: UiText,
  });

  override InitData(eventId: number): void {
    const { Board, ItemList, BtnCombat, BtnTeam, SpineShow, day } = this.viewNode;
    const data = LoseTempleData.Inst();
    Board.SetData(new BoardData(this));
    BtnTeam.onClick(() => ViewManager.Inst().OpenView(LoseTempleTeamView));
    // Both subscriptions come before the early return below, so the line-up stays current even
    // when the event has no battle row. The first one also catches heroes changed in the team
    // view.
    this.AddSmartDataCare(data.FlushData, () => this.FlushHeroes(), 'FlushInfo');
    this.AddSmartDataCare(HeroData.Inst().ResultData, () => this.FlushHeroes(), 'heroInfoFlush');
    const battle = data.GetBattleCfg(eventId);
    if (!battle) return;
    BtnCombat.onClick(() => this.OnClickCombat(battle.barrier_id));
    ItemList.SetData(Item.DefaultCreateListItem(battle.item));
    // The waves arrive through a callback, which may run after the popup has been closed; hence
    // the test for a disposed node inside.
    CfgManager.Inst().GetWaves(battle.barrier_id, SceneType.ShenDian, ({ monster_page, round }) => {
      // Without a boss, the zombie that was listed last stands for the others.
      const foe = monster_page.find((row) => row.monster_type === MonsterType.Boss) ?? monster_page.at(-1);
      if (!foe || SpineShow.isDisposed) return;
      // Several entries of a round list can share a round id, so the set counts distinct ones: ids
      // 1, 1, 2 make 2 days.
      UH.SetText(day, Format(Language.LoseTemple.Days, new Set(round.map(({ round_id }) => round_id)).size));
      SpineShow.setScale(foe.monster_type === MonsterType.Boss ? 1 : SMALL_FOE_SCALE);
      SpineShow.LoadSpine(ResPath.Monster(foe.res_id));
    });
  }

  override InitUI(): void {
    this.FlushHeroes();
  }

  private FlushHeroes(): void {
    this.viewNode.HeroList.SetData(LoseTempleData.Inst().GetInBattleHeros());
  }

  private OnClickCombat(stage: number): void {
    const data = LoseTempleData.Inst();
    // Finds the first slot whose hero has no stamina left. One such slot is enough to stop the
    // fight, and the popup then stays open so that the line-up can be changed.
    const unfit = data.GetInBattleHeros().find((heroId) => data.GetHeroEnergy(heroId) === 0);
    if (unfit !== undefined)
      return Views.Inst().Center(unfit === 0 ? Language.LoseTemple.battleHero : Language.LoseTemple.HeroEnergy);
    BattleCtrl.Inst().EnterBattle(stage, SceneType.ShenDian);
    this.closeView();
  }
}
