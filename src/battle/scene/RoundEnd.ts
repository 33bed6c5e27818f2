import { EventCtrl } from '../../core/base/EventCtrl';
import { MonsterType, SceneType } from '../../core/enums/Battle';
import { Views } from '../../core/mod/Views';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import type { MonsterObj } from '../fight/MonsterObj';
import { SceneEffect } from '../fight/SceneEffect';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import { SceneIsNoRelive } from '../state/BattleConst';
import { BattleCtrl } from '../state/BattleCtrl';
import { BattleData } from '../state/BattleData';
import { BattleState } from '../state/BattleEnums';
import { BattleEventType } from '../state/BattleEvents';
import { PauseReason } from '../state/BattlePause';
import type { FightScene } from './FightScene';

/** The entry that heals the base after a round without a hit. */
const CASTLE_ENTRY = 304;

/** Follows every monster's end, and decides what comes of it. Each scene says how it goes on after a round. */
export abstract class RoundEnd<Scene extends FightScene = FightScene> {
  /** Monsters that have struck the base in this round. */
  curRoundBeAttack = 0;
  /** The round has been decided; its end is being shown. */
  private ending = false;

  constructor(protected readonly scene: Scene) {}

  /** The heroes have stopped and the rules stand still, until `leaveFight`. */
  protected abstract ended(): void;

  /** A plant or one of its effects has killed it. */
  MonsterDie(monster: MonsterObj): void {
    const { dynamic, dataModel, report } = this.scene;
    EventCtrl.Inst().emit(BattleEventType.MonsterDie, monster);
    this.gain(monster);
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
    const { battleInfo, defeat, pause } = this.scene;
    if (defeat.decided || Views.Inst().IsOpen('BattleReliveView')) return;
    if (battleInfo.GetHP() <= 0) {
      if (battleInfo.remainResurgence <= 0 || SceneIsNoRelive.has(battleInfo.sceneType)) {
        battleInfo.isSaveSkill = battleInfo.sceneType === SceneType.Main;
        defeat.FailFightAnimation();
      } else {
        pause.hold(PauseReason.Revival);
        Views.Inst().OpenView('BattleReliveView');
      }
    } else if (!this.ending && battleInfo.GetBattleState() === BattleState.Figth && this.scene.IsRoundEnd()) {
      this.endRound();
    }
  }

  /** Counts the stage as passed and shows that. The rules stand still until the scene ends that pause. */
  passStage(done: () => void, under = this.scene.node): void {
    const { battleInfo, pause } = this.scene;
    battleInfo.AddSceneStageIndex();
    AudioManager.Inst().Play(AudioTag.HeroChange);
    pause.hold(PauseReason.StageEnd);
    const at = { x: under.worldX, y: under.worldY };
    SceneEffect.Inst().Play(SceneEffectConfig.PassStage, under, at, undefined, () => this.scene.isValid && done());
  }

  /** This side has passed its last stage. */
  finish(state: BattleState.Win | BattleState.Fail = BattleState.Win): void {
    const player = this.scene.playerBattleInfo;
    EventCtrl.Inst().emit(BattleEventType.GameOver, true);
    player.SetBattleState(state);
    BattleCtrl.Inst().FightEnd(player.sceneType);
  }

  /** What a kill brings. */
  protected gain(monster: MonsterObj): void {
    const { battleInfo } = this.scene;
    battleInfo.AddExp(monster.exp * battleInfo.skillAttri.monsterExpPercent);
  }

  protected stopSkills(): void {
    this.scene.dynamic.StopAllSkill();
  }

  /** Ends what lasts only for a fight. Call it in a later step: the plant that killed the last monster still acts. */
  protected leaveFight(): void {
    const { dynamic, heroes, pause } = this.scene;
    this.ending = false;
    this.curRoundBeAttack = 0;
    dynamic.FightEnd();
    for (const hero of heroes.all()) hero.ClearBuff();
    pause.release(PauseReason.RoundEnd);
  }

  private endRound(): void {
    const { battleInfo, heroes, pause } = this.scene;
    this.ending = true;
    battleInfo.AddSceneRoundIndex();
    pause.hold(PauseReason.RoundEnd);
    this.stopSkills();
    if (battleInfo.skillAttri.isChengBao3 && this.curRoundBeAttack === 0)
      battleInfo.AddHP(BattleData.Inst().GetSkillCfg(CASTLE_ENTRY)?.pram1 ?? 0);
    for (const hero of heroes.all()) {
      hero.heroCtrl?.EndFight();
      hero.ClearBuff();
    }
    this.ended();
  }
}
