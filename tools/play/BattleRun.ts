import '../../src/battle';
import type { HeroObj } from '../../src/battle/board/HeroObj';
import { DIRECTIONS } from '../../src/battle/board/SanXiaoLogic';
import { BattleScene } from '../../src/battle/scene/BattleScene';
import { CELL_WIDTH } from '../../src/battle/state/BattleConst';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState } from '../../src/battle/state/BattleEnums';
import type { BattleSaveData } from '../../src/battle/state/BattleSave';
import { SelectSkillAction } from '../../src/battle/state/SelectSkillAction';
import type { CfgSkillData } from '../../src/core/config/rows';
import { SceneType } from '../../src/core/enums/Battle';
import { MathHelper } from '../../src/core/util/MathHelper';
import { Input } from '../../src/engine/Input';
import { Chance } from '../../src/engine/Random';
import { Stage } from '../../src/engine/Stage';
import { Phase, Time } from '../../src/engine/Time';
import { giveEntries } from './entries';

type Finger = 'touchStart' | 'touchMove' | 'touchEnd';
/** What the player does, by the battle's own step: a touch in world coordinates, a card, or the fight before its time. */
export type Act =
  | [step: number, what: Finger, x: number, y: number]
  | [step: number, what: 'pick', place: number]
  | [step: number, what: 'fight'];

/** Everything that is needed to play a battle again. The account's state at the start is the caller's. */
export interface BattleRecord {
  stage: number;
  type: SceneType;
  seed: number;
  screen: [width: number, height: number];
  acts: Act[];
}

export interface RunOptions {
  stage?: number;
  type?: SceneType;
  seed?: number;
  save?: BattleSaveData | undefined;
  /** Begins the battle in another way, such as by a button. */
  begin?: () => void;
  /** What this player does; the simple one decides by itself when it is missing. */
  acts?: readonly Act[] | undefined;
  /** Of all heroes, in place of the account's. */
  level?: number | undefined;
  /** With `level`, in place of the account's line-up; and entries that they own from the start. */
  heroes?: readonly number[] | undefined;
  entries?: readonly number[] | undefined;
  /** So many steps the player thinks before each act. */
  pace?: number;
  /** Which of the offered entries the player takes, by its place; the first one if absent. */
  pick?: (offer: readonly CfgSkillData[]) => number;
  /** Where the player drags a piece to, or undefined to fight. The simple one follows the hints. */
  move?: (scene: BattleScene) => Drag | undefined;
}

export interface Drag {
  hero: HeroObj;
  /** Up, then clockwise in eighths, from 1 on. */
  dir: number;
}

export const followHints = ({ board }: BattleScene): Drag | undefined => board.sanxiao.GetRemindCell();

/**
 * A battle that plays itself, while somebody lets time pass: by a record, or by a simple player who makes the hinted
 * move, fights when there is none, takes the first card and is not revived. It records what is done.
 */
export class BattleRun {
  readonly record: BattleRecord;
  /** Steps of the battle; while a garden loads there are none, so the network's pace changes nothing. */
  step = 0;
  /** The state's hash at every second, to find where two runs part. */
  readonly trail: number[] = [];
  private readonly planned: readonly Act[] | undefined;
  private next = 0;
  private thinkAt = 0;
  private finger: Act[] = [];
  private readonly leave: () => void;

  constructor(private readonly options: RunOptions = {}) {
    const { stage = 1, type = SceneType.Main, seed = 1, save, acts } = options;
    const { width, height } = Stage.I;
    this.record = { stage, type, seed, screen: [width, height], acts: [] };
    this.planned = acts;
    // Touches of a step are told in the next one, in every run.
    void Input.I;
    this.leave = Time.I.onStep(Phase.Input, () => this.onStep());
    const begin = options.begin ?? (() => void BattleCtrl.Inst().EnterBattle(stage, type, save));
    begin();
    if (BattleData.Inst().battleInfo.sceneId === undefined) throw new Error(`Stage ${stage} is refused.`);
  }

  get scene(): BattleScene | undefined {
    const scene = BattleCtrl.Inst().battleScene;
    return scene instanceof BattleScene ? scene : undefined;
  }

  get isLoaded(): boolean {
    return this.scene?.isLoaded === true;
  }

  /** Undefined while the battle goes on. */
  get won(): boolean | undefined {
    const state = BattleData.Inst().battleInfo.GetBattleState();
    if (!this.isLoaded || (state !== BattleState.Win && state !== BattleState.Fail)) return undefined;
    return state === BattleState.Win;
  }

  /** Where the battle stands, for errors. */
  describe(): string {
    const { battleState, roundProgerss, stepNum, hp, isPause, skillSelectList } = BattleData.Inst().battleInfo;
    const { stage, seed } = this.record;
    const monsters = [...(this.scene?.dynamic.monsters.values() ?? [])].map(
      (one) => `${one.data.name} with ${one.hp} at ${Math.round(one.node.worldX)},${Math.round(one.node.worldY)}`,
    );
    return JSON.stringify({
      ...{ stage, seed, state: BattleState[battleState], roundProgerss, stepNum, hp, isPause },
      ...{ offer: skillSelectList?.map(({ skill_id }) => skill_id), monsters, acts: this.record.acts.slice(-4) },
    });
  }

  /** Nobody plays any more. */
  end(): void {
    this.leave();
  }

  /** Does something now, as the player. */
  act(...act: Act extends infer A ? (A extends [number, ...infer Rest] ? Rest : never) : never): void {
    this.perform([this.step, ...act] as Act);
  }

  private onStep(): void {
    if (!this.isLoaded || this.won !== undefined) return;
    if (this.step === 0) {
      // A battle that is taken up again brings its own chance.
      if (!this.options.save) Chance.I.rules.seed(this.record.seed);
      const { battleInfo } = BattleData.Inst();
      const { level, heroes = battleInfo.in_battle_heros, entries = [], save } = this.options;
      if (level) battleInfo.SetInFightHeros(heroes.map((heroId) => ({ heroId, heroLevel: level })));
      if (!save) giveEntries(entries);
      // Nobody revives this player.
      battleInfo.remainResurgence = 0;
    }
    this.step += 1;
    if (this.step % 60 === 0) this.trail.push(stateHash());
    if (this.planned) {
      for (let act = this.planned[this.next]; act && act[0] <= this.step; act = this.planned[this.next]) {
        this.next += 1;
        this.perform(act);
      }
      return;
    }
    const finger = this.finger.shift();
    const isReady = this.isAsked && this.step >= this.thinkAt;
    if (finger) this.perform([this.step, ...finger.slice(1)] as Act);
    else if (isReady) this.think();
    // The time that a player takes begins when there is something to decide.
    if (isReady || !this.isAsked) this.thinkAt = this.step + (this.options.pace ?? 12);
  }

  /** The player can decide something now. */
  private get isAsked(): boolean {
    const { scene } = this;
    if (BattleData.Inst().GetSelectSkillList()?.length) return true;
    return scene?.board.acceptsMove === true && scene.board.GetBoxCount() === 0;
  }

  private think(): void {
    const { scene } = this;
    const { pick, move = followHints } = this.options;
    const offer = BattleData.Inst().GetSelectSkillList();
    if (offer?.length) {
      this.act('pick', pick?.(offer) ?? 0);
      return;
    }
    const hint = scene?.battleInfo.HasStep() ? move(scene) : undefined;
    if (!hint) {
      this.act('fight');
      return;
    }
    const { worldX: x, worldY: y } = hint.hero.node;
    const [row = 0, column = 0] = DIRECTIONS[hint.dir] ?? [];
    const to = [x + column * CELL_WIDTH, y + row * CELL_WIDTH] as const;
    this.act('touchStart', x, y);
    this.finger = [
      [0, 'touchMove', ...to],
      [0, 'touchEnd', ...to],
    ];
  }

  private perform(act: Act): void {
    this.record.acts.push(act);
    const [, what] = act;
    if (what === 'pick') {
      const entry = BattleData.Inst().GetSelectSkillList()?.[act[2]];
      if (entry) BattleCtrl.Inst().PushAction(SelectSkillAction.Create(entry));
    } else if (what === 'fight') {
      this.scene?.CheckStep(0);
    } else {
      Input.I.push(what, 1, act[2], act[3]);
    }
  }
}

/** One number for all that the rules of the battle know. */
export function stateHash(): number {
  const { battleInfo: info } = BattleData.Inst();
  const scene = BattleCtrl.Inst().GetBattleScene();
  const round = (value: number): number => MathHelper.PreciseDecimal(value, 2);
  return hash([
    [info.battleState, info.stageIndex, info.roundIndex, info.roundProgerss, info.stepNum, info.useStepNum],
    [round(info.hp), info.maxHp, round(info.exp), info.level, info.kill_monster, info.combo_num, info.box_num],
    [...info.skillListMap].map(([entry, count]) => `${entry.skill_id} ${entry.pram1} ${count}`).sort(),
    [...(scene?.pieces?.() ?? [])].map(([cell, { hero_id, stage }]) => [cell, hero_id, stage]),
    [...(scene?.dynamic?.monsters.values() ?? [])].map((one) => [
      one.data.monster_id,
      round(one.hp),
      round(one.node.worldX),
      round(one.node.worldY),
    ]),
    Chance.I.rules.state,
  ]);
}

export function hash(state: unknown): number {
  let sum = 0x811c9dc5;
  for (const char of JSON.stringify(state)) sum = Math.imul(sum ^ char.charCodeAt(0), 0x01000193);
  return sum >>> 0;
}

/** Lets everything arrive that can without time going on. */
export const arrive = (): Promise<void> => new Promise((done) => setImmediate(done));

/** A battle of any kind that somebody plays. */
export type Run = Pick<BattleRun, 'step' | 'isLoaded' | 'won' | 'describe' | 'end'>;

export interface PlayOptions {
  fps?: number;
  /** Stops before the battle is decided. */
  until?: () => boolean;
  /** Of the battle's own time. */
  minutes?: number;
}

/** Lets time pass until the battle is decided, and answers its length in seconds. Nobody plays on afterwards. */
export async function playOut(run: Run, { fps = 60, until, minutes = 30 }: PlayOptions = {}): Promise<number> {
  const isOver = (): boolean => run.won !== undefined || (run.isLoaded && until?.() === true);
  for (let frame = 0; !isOver(); frame++) {
    if (frame > minutes * 60 * fps) throw new Error(`After ${minutes} minutes there is no end: ${run.describe()}`);
    // What loads arrives between frames; in the fight nothing has to.
    if (!run.isLoaded || frame % 30 === 0) await arrive();
    Time.I.advance(1 / fps);
  }
  run.end();
  return run.step / 60;
}
