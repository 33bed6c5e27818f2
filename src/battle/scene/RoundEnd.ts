import { EventCtrl } from '../../core/base/EventCtrl';
import { ConstValue } from '../../core/enums/ConstValue';
import { SceneType } from '../../core/enums/Battle';
import { Outside } from '../../core/model/Outside';
import { Views } from '../../core/mod/Views';
import type { HeroObj } from '../board/HeroObj';
import type { MonsterObj } from '../fight/MonsterObj';
import { SceneIsNoRelive } from '../state/BattleConst';
import { BattleCtrl } from '../state/BattleCtrl';
import { BattleData } from '../state/BattleData';
import { BattleState, HeroObjBuffType, MonsterType } from '../state/BattleEnums';
import { BattleEventType } from '../state/BattleEvents';
import type { BattleScene } from './BattleScene';

/** The entry that heals the base after a round without a hit. */
const CASTLE_ENTRY = 304;
/** The stage whose first round ends with a tip for new players. */
const FIRST_STAGE = 1;

/** Follows every monster's end, and decides what comes of it. */
export class RoundEnd {
  /** Monsters that have struck the base in this round. */
  curRoundBeAttack = 0;
  /** The round has been decided; its end is being shown. */
  private ending = false;
  private readonly doomed = new Set<HeroObj>();

  constructor(private readonly scene: BattleScene) {}

  /** A plant or one of its effects has killed it. */
  MonsterDie(monster: MonsterObj): void {
    const { battleInfo, dynamic, dataModel, report } = this.scene;
    EventCtrl.Inst().emit(BattleEventType.MonsterDie, monster);
    battleInfo.AddExp(monster.exp * battleInfo.skillAttri.monsterExpPercent);
    const told = monster.data.monster_type === MonsterType.Boss && dataModel.curStage.IsFull();
    if (told) report?.monsterList.push(monster.report);
    dynamic.RemoveMonster(monster);
    this.CheckGameState();
  }

  /** It has reached the base. */
  BeAttacked(monster: MonsterObj): void {
    const { battleInfo, dynamic, report, tag } = this.scene;
    battleInfo.AddHP(-monster.attackHarm);
    this.curRoundBeAttack += 1;
    const events = EventCtrl.Inst();
    events.emit(BattleEventType.BeAttack, tag);
    events.emit(BattleEventType.MonsterDie, monster);
    events.emit(BattleEventType.MonsterDieByWall, monster);
    report?.monsterList.push(monster.report);
    dynamic.RemoveMonster(monster);
    this.CheckGameState();
  }

  CheckGameState(): void {
    const { battleInfo, defeat } = this.scene;
    if (defeat.decided || Views.Inst().IsOpen('BattleReliveView')) return;
    if (battleInfo.GetHP() <= 0) {
      if (battleInfo.remainResurgence <= 0 || SceneIsNoRelive.has(battleInfo.sceneType)) {
        battleInfo.isSaveSkill = battleInfo.sceneType === SceneType.Main;
        defeat.FailFightAnimation();
      } else {
        EventCtrl.Inst().emit(BattleEventType.Pause, true);
        Views.Inst().OpenView('BattleReliveView');
      }
    } else if (!this.ending && battleInfo.GetBattleState() === BattleState.Figth && this.scene.IsRoundEnd()) {
      this.endRound();
    }
  }

  /** Ends all skills; then the pieces go that a boss has doomed, although their buffs are cleared by that time. */
  cleanKillByBossHero(): void {
    const { doomed } = this;
    const { board, dynamic } = this.scene;
    for (const hero of board.all((one) => one.HasBuff(HeroObjBuffType.WaitDie))) doomed.add(hero);
    dynamic.StopAllSkill(() => {
      for (const hero of doomed) board.RemoveHero(hero);
      doomed.clear();
    });
  }

  private endRound(): void {
    const { scene } = this;
    const { battleInfo, board } = scene;
    this.ending = true;
    battleInfo.AddSceneRoundIndex();
    if (BattleData.Inst().IsGuideBattle()) {
      const event = ConstValue.BehaveTypeToGuideBattle[battleInfo.GetSceneRoundIndex()];
      if (event) Outside.Inst().Behaveious(event);
    }
    battleInfo.isPause = true;
    this.cleanKillByBossHero();
    if (battleInfo.skillAttri.isChengBao3 && this.curRoundBeAttack === 0)
      battleInfo.AddHP(BattleData.Inst().GetSkillCfg(CASTLE_ENTRY)?.pram1 ?? 0);
    board.ForeachHeros((hero) => {
      hero.heroCtrl?.OnFightEnd();
      hero.ClearBuff();
    });
    scene.fight.EndFightAnimation(() => this.next());
  }

  private next(): void {
    const { scene } = this;
    const { battleInfo, dynamic, board } = scene;
    const data = BattleData.Inst();
    this.ending = false;
    dynamic.FightEnd();
    // The plant that killed the last monster went on after that, and may have given some.
    board.ForeachHeros((hero) => hero.ClearBuff());
    const isFirst = battleInfo.sceneType === SceneType.Main && battleInfo.sceneId === FIRST_STAGE;
    if (isFirst && !data.otherInfo.newPlayerTip) data.otherInfo.newPlayerTip = true;
    battleInfo.isPause = false;
    scene.bossColumns.ClearBossRange();
    if (scene.dataModel.curStage.IsEnd()) {
      scene.stageEnd.Start();
      return;
    }
    battleInfo.roundProgerss += 1;
    dynamic.StopAllSkill();
    scene.PlayRound();
    data.AddRountTip(data.GetViewRountInfo());
    BattleCtrl.Inst().SaveBattle();
    // Bosses leave holes and entries make lines; whoever takes the battle up again finds them filled and merged, too.
    board.MendMapCell();
  }
}
