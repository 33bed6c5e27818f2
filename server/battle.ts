import { PB_CSBattleRet, PB_SCBattleReport, PB_SCBattleRoundInfo } from '#proto';
import { ItemId } from '../config/ids';
import { item, type ItemNum } from '../config/row';
import { SceneType } from '../src/core/enums/Battle';
import { pay } from './counts';
import { dailyBattle, isToday } from './dailyChallenge';
import { type Feature, handle } from './Feature';
import { mainBattle } from './mainBattle';
import { isOpen } from './mainline';
import { Out } from './Out';
import { part, type Role } from './Role';
import { digest } from './Session';
import { BATTLE_ENERGY } from './settings';

/** What a client says of a battle that it has fought. */
export interface Result {
  win: boolean;
  stage: number;
  /** The rounds that were fought to their end. */
  rounds: number;
  /** So many of them have been paid for already. */
  paidRounds: number;
  message: PB_CSBattleRet;
}

interface Mode {
  /** Stamina that one battle costs. */
  energy: number;
  /** Whether the player can fight there at all. */
  isOpen(role: Role, stage: number): boolean;
  /** Notes what was reached, gives what that earns, and answers with it. */
  settle(role: Role, result: Result, out: Out): ItemNum[];
}

/** Each kind of battle comes with its feature. */
const MODES: Partial<Record<SceneType, Mode>> = {
  [SceneType.Main]: { energy: BATTLE_ENERGY, isOpen, settle: mainBattle },
  [SceneType.DayChallenge]: { energy: BATTLE_ENERGY, isOpen: isToday, settle: dailyBattle },
};

/**
 * The last battle that was paid. A player who gives up on a lost answer goes on from the battle's save and reports it
 * again, with the same first round.
 */
const lastPaid = part('lastBattle', () => ({ firstRound: '', rounds: 0 }));

function settle(role: Role, message: PB_CSBattleRet, out: Out): void {
  const { battleMode, battleParam, battleResult, battleRound, roundList } = message;
  const mode = MODES[battleMode as SceneType];
  const last = lastPaid(role);
  const stage = battleParam[0] ?? 0;
  // With the stage, or one battle's price would do for all of them.
  const first = roundList[0] ? `${battleMode} ${stage} ${digest(PB_SCBattleRoundInfo.encode(roundList[0]))}` : '';
  const again = first !== '' && first === last.firstRound;
  const result: Result = {
    win: battleResult === 1,
    stage,
    rounds: battleRound,
    paidRounds: again ? last.rounds : 0,
    message,
  };

  // Told last: the client compares the report with the record before it.
  const after = new Out();
  let rewards: ItemNum[] = [];
  if (mode?.isOpen(role, result.stage) && (again || pay(role, after, [item(ItemId.Energy, mode.energy)]))) {
    rewards = mode.settle(role, result, after);
    Object.assign(last, { firstRound: first, rounds: Math.max(result.paidRounds, battleRound) });
  }
  const rewardList = rewards.map(({ item_id, num }) => ({ itemId: item_id, num }));
  // The client waits for this whatever the server thinks of the battle.
  out.push(PB_SCBattleReport.create({ battleResult, battleMode, battleRound, battleParam, rewardList }));
  out.add(after);
}

export const battle: Feature = { requests: [handle(PB_CSBattleRet, settle)] };
