import { PB_CSBattleRet } from '#proto';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { SceneType } from '../../src/core/enums/Battle';
import { NetManager } from '../../src/core/net/NetManager';
import { Time } from '../../src/engine/Time';
import { MainFBData } from '../../src/features/mainline/MainFBData';
import { ArenaRun } from '../play/ArenaRun';
import { arrive, BattleRun, playOut, type Run } from '../play/BattleRun';
import { DefenceRun } from '../play/DefenceRun';
import type { Visit } from './Visit';

export interface Fought {
  type: SceneType;
  stage: number;
  won: boolean;
  round: number;
  /** How long the player sat there. */
  seconds: number;
}

export type Fighter = (visit: Visit, type: SceneType, stage: number) => Promise<Fought>;

function begin(type: SceneType, stage: number, seed: number): Run {
  if (type === SceneType.Arena) return new ArenaRun(seed);
  return type === SceneType.Defense ? new DefenceRun(seed) : new BattleRun({ stage, type, seed });
}

/** The simple player fights the real battle, waits for the server's report, and goes home. */
export const fightForReal: Fighter = async (visit, type, stage) => {
  const battle = BattleCtrl.Inst();
  const run = begin(type, stage, visit.chance.whole(1, 2 ** 30));
  const seconds = await playOut(run, { minutes: 45 });
  const fought = { type, stage, won: run.won === true, round: BattleData.Inst().battleInfo.roundProgerss, seconds };
  for (let steps = 0; !battle.isFinish; steps++) {
    if (steps > 1200) throw new Error(`The result is never sent: ${run.describe()}`);
    await arrive();
    Time.I.step();
  }
  await visit.answered();
  battle.ExitBattle(false);
  await visit.answered();
  return fought;
};

/** What the simple player reaches in a battle that is not of the main line. */
const USUAL_ROUNDS: Partial<Record<SceneType, number>> = { [SceneType.Arena]: 1, [SceneType.ShenDian]: 2 };

/**
 * Fights nothing, and tells the server of a battle of the usual size; every second one is lost near its end. It shows
 * within seconds what the game gives a player who gets on at that pace.
 */
export function onlyTelling(): Fighter {
  const hasLost = new Set<SceneType>();
  return async (visit, type, stage) => {
    const all =
      type === SceneType.Main ? MainFBData.Inst().CfgBarrierInfoMainInfo(stage)?.round_max : USUAL_ROUNDS[type];
    const won = hasLost.delete(type) || (type === SceneType.Main && stage < 10);
    if (!won) hasLost.add(type);
    const round = Math.floor((all ?? 10) * (won ? 1 : 0.8));
    const result = PB_CSBattleRet.create({
      ...{ battleMode: type, battleParam: [stage], battleResult: Number(won), battleRound: round },
      ...{ killMonster: 25 * round, killBoss: Number(won && stage % 5 === 0), compNum: 8 * round },
    });
    NetManager.Inst().SendProtoBuf(result);
    await visit.wait(30 * round);
    return { type, stage, won, round, seconds: 30 * round };
  };
}
