import {
  PB_CSBattleRet,
  PB_SCBattleBuffBox,
  PB_SCBattleBuffRefresh,
  PB_SCBattleReport,
  PB_SCBattleRevive,
  PB_SCBattleRoundInfo,
  PB_SCBattleSpeed3,
} from '#proto';
import { Deed } from '../../config/deeds';
import { ItemId } from '../../config/ids';
import { item, type ItemNum } from '../../config/row';
import { AdType } from '../../src/core/enums/Role';
import { MainFBReqType } from '../../src/features/mainline/MainFBConfig';
import { pay } from '../role/counts';
import { did } from '../role/deeds';
import { digest } from '../role/digest';
import { type Feature, handle, type Result, type Step } from '../role/Feature';
import { advertAward, itemData, Reason } from '../role/gain';
import { mainlineOperations } from '../role/mainline';
import { Out } from '../role/Out';
import { part, type Role } from '../role/Role';
import { REVIVE_HP, REVIVE_PRICE } from '../settings';

const MOST_PARAMS = 8;

/**
 * The last battle that was paid. A player who gives up on a lost answer goes on from the battle's save and reports it
 * again, with the same first round.
 */
const lastPaid = part('lastBattle', () => ({ firstRound: '', rounds: 0 }));

function settle(role: Role, message: PB_CSBattleRet, out: Out): void {
  const { battleMode, battleResult, battleRound, roundList } = message;
  // It is said back, and answers are saved.
  const battleParam = message.battleParam.slice(0, MOST_PARAMS);
  const mode = role.world.features.battles[battleMode];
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
    again,
    message,
  };

  // Told last: the client compares the report with the record before it.
  const after = new Out();
  let rewards: ItemNum[] = [];
  if (mode?.isOpen(role, result.stage) && (again || pay(role, after, [item(ItemId.Energy, mode.energy)]))) {
    rewards = mode.settle(role, result, after);
    Object.assign(last, { firstRound: first, rounds: Math.max(result.paidRounds, battleRound) });
    if (!again) tellDeeds(role, after, result);
  }
  const rewardList = itemData(rewards);
  // The client waits for this whatever the server thinks of the battle.
  out.push(PB_SCBattleReport.create({ battleResult, battleMode, battleRound, battleParam, rewardList }));
  out.add(after);
}

/** More of anything than one battle holds: a made-up report must not finish every task at once. */
const MOST_PER_BATTLE = 5000;

function tellDeeds(role: Role, out: Out, { win, rounds, message }: Result): void {
  const counts: readonly (readonly [Deed, number])[] = [
    [Deed.Battle, 1],
    [Deed.WonBattle, Number(win)],
    [Deed.Round, rounds],
    [Deed.Kill, message.killMonster],
    [Deed.KillElite, message.killElite],
    [Deed.KillBoss, message.killBoss],
    [Deed.Merge, message.compNum],
    [Deed.Combo, message.comboNum],
    [Deed.BattleBox, message.boxNum],
  ];
  for (const [deed, count] of counts) did(role, out, deed, Math.min(count, MOST_PER_BATTLE), message.battleMode);
}

const revive: Step = (_role, out) => out.push(PB_SCBattleRevive.create({ reviveHp: REVIVE_HP }));

const buyRevival: Step = (role, out) => {
  if (pay(role, out, [item(ItemId.Diamond, REVIVE_PRICE)])) revive(role, out);
};

export const feature: Feature = {
  requests: [handle(PB_CSBattleRet, settle), mainlineOperations({ [MainFBReqType.relive]: buyRevival })],
  adverts: {
    [AdType.relive]: revive,
    [AdType.battle_flush_skill]: (_role, out) => out.push(PB_SCBattleBuffRefresh.create()),
    [AdType.battle_speed]: (_role, out) => out.push(PB_SCBattleSpeed3.create()),
    [AdType.battle_free_box]: (_role, out) => out.push(PB_SCBattleBuffBox.create()),
    [AdType.win_box]: advertAward(AdType.win_box, Reason.WonBox),
  },
};
