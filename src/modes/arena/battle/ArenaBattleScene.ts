/*
 * Runs one half of an arena battle; two such scenes exist side by side, told apart by their `tag`.
 * `SetData` takes the waves and the line-up, `PlayStage` loads the ground and then lays out the
 * board, and `PlayRound` opens a round. `StartFight` plays an animation that leads into the fight,
 * which `update` then steps. The halves share `BattleData` and wait for each other twice: before
 * the skins are shown and before the fight moves.
 */
import '../../../engine/Mask';
import { makeGround } from '../../../battle/board/SceneBG';
import { BattleSceneModel } from '../../../battle/scene/BattleSceneModel';
import { Defeat } from '../../../battle/scene/Defeat';
import { FightScene } from '../../../battle/scene/FightScene';
import { FightSwitch } from '../../../battle/scene/FightSwitch';
import { ARENA_MAP_ROW } from '../../../battle/state/BattleConst';
import { BattleCtrl } from '../../../battle/state/BattleCtrl';
import { BattleData } from '../../../battle/state/BattleData';
import { BattleObjTag, BattleState } from '../../../battle/state/BattleEnums';
import { BattleEventType } from '../../../battle/state/BattleEvents';
import { BattleRoundReport } from '../../../battle/state/BattleRoundReport';
import type { CfgWaves } from '../../../battle/state/rows';
import { EventCtrl } from '../../../core/base/EventCtrl';
import { Views } from '../../../core/mod/Views';
import { MathHelper } from '../../../core/util/MathHelper';
import type { Node } from '../../../engine/Node';
import { Running } from '../../../engine/Running';
import { registerComponent } from '../../../engine/Templates';
import { ArenaData } from '../ArenaData';
import { ArenaGrid } from './ArenaGrid';
import { ArenaRoundEnd } from './ArenaRoundEnd';
import { ArenaSceneBG } from './ArenaSceneBG';
import { ArenaWaves } from './ArenaWaves';

const BG_PATH = 'battle/ArenaSceneBG';
/** Seconds in which the player looks at the empty boards. */
const BEFORE_PIECES = 0.5;

/** One half of an arena: a line-up that fights the same waves as the one beside it. Nobody controls it. */
export class ArenaBattleScene extends FightScene {
  /**
   * The added names match the two node fields below, which are declared without a value.
   */
  static override readonly nodes: readonly string[] = [...FightScene.nodes, 'FightMask', 'RootMask'];

  FightMask!: Node;
  /** Keeps the side within its half of the screen. */
  RootMask!: Node;

  dataModel!: BattleSceneModel;
  /**
   * Unset until `LoadBG` has made it, so it may not be used before `PlayStage`.
   */
  battleBG!: ArenaSceneBG;
  isLoaded = false;
  readonly isCanCtrl = false;
  /** Seconds of the battle's time since the board was laid out. */
  passTime = 0;
  readonly heroes = new ArenaGrid(this);
  readonly waves = new ArenaWaves(this);
  readonly roundEnd = new ArenaRoundEnd(this);
  readonly defeat = new Defeat(this, false);
  private readonly fight = new FightSwitch(this);

  SetData(waves: CfgWaves): void {
    const data = BattleData.Inst();
    this.dataModel = new BattleSceneModel(waves, data.GetBattleInfo(this.tag));
    this.takeWaves(waves);
    this.begin(data.LineUp(this.tag));
  }

  PlayStage(): void {
    // The rest waits for the ground's picture; the map is then set up on it, and the pieces follow
    // after the pause.
    this.LoadBG(() => {
      this.isLoaded = true;
      this.battleBG.SetInitMap(ARENA_MAP_ROW);
      this.after(BEFORE_PIECES, () => this.LayoutScene());
    });
  }

  /** The ground of the side's skin. */
  LoadBG(done: () => void): void {
    const data = BattleData.Inst();
    // A skin without a row falls back to ground 1.
    const ground = data.GetSceneArenaBGCfg(ArenaData.Inst().GetSkinCfg(skinOf(this.tag))?.stage_res_id ?? 1);
    if (!ground) throw new Error(`The skin ${skinOf(this.tag)} has no ground.`);
    // Made once and kept: a later call dresses the same ground in another skin instead of adding a
    // second one.
    this.battleBG ??= makeGround(BG_PATH, ArenaSceneBG, this.BGRoot);
    this.battleBG.SetData(ground);
    this.battleBG.LoadIcon(done);
  }

  PlayRound(): void {
    const { battleInfo } = this;
    EventCtrl.Inst().emit(BattleEventType.RoundChange, battleInfo.roundProgerss);
    this.waves.SetRoundData();
    battleInfo.AddReport(new BattleRoundReport());
    this.fight.ShowFightMask(false);
    // Comes last, when the round's data and its new report are in place for whatever reacts to the
    // state.
    battleInfo.SetBattleState(BattleState.SanXiao);
  }

  StartFight(): void {
    this.fight.StartFightAnimation(() => this.SanXiaoEndEvent(), BattleCtrl.Inst().battleScenePlatform);
  }

  SanXiaoEndEvent(): void {
    this.reportHeroes(ARENA_MAP_ROW);
    this.startFight();
    // A coin decides which side is first in each step, and so who wins a dead heat.
    const last = bothFight() ? arenaSides()[MathHelper.GetRandomNum(0, 1)] : undefined;
    // Moving a side to the end makes it run after the other one. Its `dynamic` is moved second and
    // so stays behind it. Unless both sides are fighting, the list is empty and the order stays as
    // it is.
    for (const part of last ? [last, last.dynamic] : []) Running.I.moveToEnd(part);
  }

  override update(dt: number): void {
    const player = this.playerBattleInfo;
    // Without a report no round has begun, so there is nothing to step.
    if (!this.report || player.isPause) return;
    // At a time scale of 2, a frame of 0.016 seconds counts as 0.032 for everything below.
    const scaled = dt * player.globalTimeScale;
    this.passTime += scaled;
    // The side that is ready first keeps its heroes moving but does not fight until the other has
    // caught up. `passTime` goes on running meanwhile.
    if (!bothFight()) return this.heroes.update(scaled);
    this.stepFight(scaled);
    // Checked after the step, so what happens in this frame still counts before the time is
    // judged.
    this.roundEnd.CheckTime();
  }

  private LayoutScene(): void {
    this.PlayRound();
    this.heroes.MendMapCell(() => {
      const { battleInfo, robotBattleInfo } = BattleData.Inst();
      this.battleInfo.isLoaded = true;
      // The half that finishes first leaves here; the second finds both flags set and opens the
      // skins, so they are opened once and not by both.
      if (!battleInfo.isLoaded || !robotBattleInfo.isLoaded) return;
      // Not over the pause dialog, and never for a player who has given up.
      this.whenThawed(() =>
        Views.Inst().OpenView('BattleSkinShow', {
          seq_l: skinOf(BattleObjTag.Player),
          seq_r: skinOf(BattleObjTag.Robot),
        }),
      );
    });
  }
}

registerComponent('ArenaBattleScene', ArenaBattleScene);

/** The player's side, then the opponent's; none outside an arena. */
export function arenaSides(): ArenaBattleScene[] {
  const { battleSceneArena_A, battleSceneArena_B } = BattleCtrl.Inst();
  // The two fields may hold something other than an arena scene, which the filter drops. It keeps
  // the order, so index 0 is the player whenever both are there.
  return [battleSceneArena_A, battleSceneArena_B].filter((side) => side instanceof ArenaBattleScene);
}

/**
 * False as long as just one half is fighting, which is what makes the halves wait.
 */
function bothFight(): boolean {
  const { battleInfo, robotBattleInfo } = BattleData.Inst();
  return battleInfo.battleState === BattleState.Figth && robotBattleInfo.battleState === BattleState.Figth;
}

function skinOf(side: BattleObjTag): number {
  const arena = ArenaData.Inst();
  // Without a match the opponent's skin is 0.
  return side === BattleObjTag.Player ? arena.skinSeq : (arena.matchInfo?.skinSeq ?? 0);
}
