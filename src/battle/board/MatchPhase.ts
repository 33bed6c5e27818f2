import { EventCtrl } from '../../core/base/EventCtrl';
import { Time } from '../../engine/Time';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { SceneEffect } from '../fight/SceneEffect';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import { MAP_COL } from '../state/BattleConst';
import { BattleEventType } from '../state/BattleEvents';
import type { BattleBoard } from './BattleBoard';
import type { HeroObj } from './HeroObj';
import { topStage } from './topStage';
import { type Upgrade, Upgrades } from './upgrades';

/** Seconds between the removal of lines and the refill, so that the player sees what has grown. */
const DELAY = 0.35;
const STAGE_END = 1;
const SOUNDS: Readonly<Record<number, string>> = { 3: AudioTag.SanXiao, 4: AudioTag.SiXiao, 5: AudioTag.WuXiao };

/** The player's moves, and the lines that follow from them until the board is at rest. */
export class MatchPhase {
  /** Merges of heroes in this round. */
  curRoundUpCount = 0;
  /** The two pieces of the last swap. */
  private recordChangeItems: readonly HeroObj[] = [];
  /** Passes that have found lines since the last move, less one. */
  private addStep = -1;
  private timeHandle = 0;

  constructor(private readonly board: BattleBoard) {}

  Delete(): void {
    Time.I.cancel(this.timeHandle);
    this.recordChangeItems = [];
  }

  NewRound(): void {
    this.curRoundUpCount = 0;
    this.recordChangeItems = [];
    this.addStep = -1;
  }

  /** A piece has left the board; its object may soon be another one. */
  forget(gone: HeroObj): void {
    this.recordChangeItems = this.recordChangeItems.filter((hero) => hero !== gone);
  }

  /** The refill begins now, not when the lines have been seen. */
  refillNow(): void {
    Time.I.cancel(this.timeHandle);
  }

  /** Whoever moves the pieces pays the step. */
  SwapHero(a: HeroObj, b: HeroObj, done?: () => void, animate = true): void {
    const { board } = this;
    const { scene } = board;
    this.recordChangeItems = [a, b];
    const move = { heroIndex: a.ijNum, moveDir: b.ijNum };
    scene.report?.moveList.push(animate ? move : { heroIndex: move.moveDir, moveDir: move.heroIndex });
    const { i, j } = a;
    board.toCell(a, b.i, b.j);
    board.toCell(b, i, j);
    if (animate) AudioManager.Inst().Play(AudioTag.HuanWei);
    let moving = 2;
    for (const hero of [a, b]) {
      const arrive = (): void => {
        board.settle(hero);
        moving -= 1;
        if (moving > 0 || !done) return;
        done();
        EventCtrl.Inst().emit(BattleEventType.Swap, b, a);
      };
      const { x, y } = scene.battleBG.GetPos(hero.i, hero.j);
      if (animate) hero.sanXiaoCtrl?.MovePos(x, y, arrive);
      else arrive();
    }
  }

  /** Costs a step. From the edge of the board a piece flies on in the direction in which it was dragged. */
  DiscardHero(hero: HeroObj, done?: () => void): void {
    const { board } = this;
    const gone = (): void => {
      EventCtrl.Inst().emit(BattleEventType.Discard, hero);
      const at = { x: hero.node.worldX, y: hero.node.worldY };
      SceneEffect.Inst().Play(SceneEffectConfig.HeroHide, board.scene.node, at);
      board.RemoveHero(hero);
      done?.();
      board.MendMapCell();
    };
    const isEdge = hero.i === 0 || hero.j === 0 || hero.j === MAP_COL - 1 || !board.GetHero(hero.i + 1, hero.j);
    const { node, initPos } = hero;
    if (isEdge) hero.sanXiaoCtrl?.MovePos(2 * node.x - initPos.x, 2 * node.y - initPos.y, gone);
    else gone();
    AudioManager.Inst().Play(AudioTag.WaJue);
    board.scene.battleInfo.AddStepNum(-1);
  }

  /** Takes the lines of the board out; without any the move is over. */
  CheckSanXiao(): void {
    const { board } = this;
    const { scene } = board;
    // Its end looks for lines.
    if (board.isMending) return;
    scene.CheckRunRunRun();
    const groups = board.sanxiao.GetcellOKGroups();
    if (groups.length === 0) {
      this.rest();
      return;
    }
    this.addStep += 1;
    const swapped = this.recordChangeItems;
    for (const hero of new Set(groups.flat())) {
      board.RemoveHero(hero, false);
      hero.Die(() => scene.PutHeroNode(hero));
    }
    const upgrades = new Upgrades();
    for (const group of [...groups].sort((a, b) => b.length - a.length)) this.HandleSanXiao(group, upgrades, swapped);
    for (const one of upgrades.values()) this.HeroUp(one);
    scene._isCanCtrl = false;
    this.timeHandle = Time.I.after(DELAY, () => board.MendMapCell());
  }

  /** Puts what a piece has grown into in its place. */
  HeroUp({ curData, i, j, level }: Upgrade): void {
    const { board } = this;
    const there = board.GetHero(i, j);
    if (there) board.RemoveHero(there);
    const { data } = board.scene.battleInfo;
    const stage = Math.min(curData.stage + level, topStage(curData.hero_id));
    const hero = board.CreteHero2(i, j, data.GetHeroBattleCfg(curData.hero_id, stage) ?? curData);
    hero.ShowCreate();
    board.boxes.add(hero);
    if (hero.IsFull()) hero.PlayMaxEffect();
  }

  private rest(): void {
    const { board } = this;
    const { scene } = board;
    if (scene.isStageEndCallback) {
      this.timeHandle = Time.I.after(STAGE_END, () => scene.StageEndCallback());
      return;
    }
    scene._isCanCtrl = true;
    const free = board.boxes.GetShowFreeSkillBox(this.addStep + 1);
    this.addStep = -1;
    if (free) {
      const { battleInfo } = scene;
      battleInfo.data.otherInfo.freeSkill = free;
      battleInfo.totalFreeBoxTimes += 1;
      battleInfo.freeBoxTimes += 1;
    }
    scene.CheckStep();
  }

  /** One line: its sound, its steps, and what it leaves behind. */
  private HandleSanXiao(group: readonly HeroObj[], upgrades: Upgrades, swapped: readonly HeroObj[]): void {
    const { battleInfo } = this.board.scene;
    const sound = SOUNDS[group.length];
    if (sound !== undefined) AudioManager.Inst().Play(sound);
    if (this.addStep > 0) this.cascade(group);
    if (group[0]?.IsItem()) battleInfo.box_num += 1;
    else {
      battleInfo.comp_hero_num += 1;
      this.curRoundUpCount += 1;
    }
    upgrades.merge(group, swapped);
    const { skillAttri } = battleInfo;
    upgrades.extra(group, skillAttri, this.curRoundUpCount === 1);
    for (const hero of group) {
      const into = upgrades.has(hero) ? undefined : nearest(group, hero, upgrades);
      // Not the nodes': the tutorial may have lifted one of them into another parent.
      if (into) hero.look.Join(into.initPos.x - hero.initPos.x, into.initPos.y - hero.initPos.y);
    }
    const { wuXiaoJiaBuShu } = skillAttri;
    if (group.length !== 5 || wuXiaoJiaBuShu <= 0) return;
    battleInfo.AddStepNum(wuXiaoJiaBuShu);
    battleInfo.data.otherInfo.skillAddStep = wuXiaoJiaBuShu;
  }

  /** Each further pass of a move brings one step more for every line. */
  private cascade(group: readonly HeroObj[]): void {
    const { battleInfo, report } = this.board.scene;
    const { addStep } = this;
    battleInfo.AddStepNum(addStep);
    battleInfo.combo_num += 1;
    if (report) report.comboAddStep += addStep;
    const middle = group[Math.floor(group.length / 2)]?.node;
    if (middle) battleInfo.data.CenterStepTip({ x: middle.worldX, y: middle.worldY }, addStep);
  }
}

/** Of a line's pieces that will stand again, the one closest to another. */
function nearest(group: readonly HeroObj[], { i, j }: HeroObj, stay: Upgrades): HeroObj | undefined {
  const way = (one: HeroObj): number => Math.abs(one.i - i) + Math.abs(one.j - j);
  return group.filter((one) => stay.has(one)).sort((a, b) => way(a) - way(b))[0];
}
