/*
 * Runs the two daily dungeons: decides which levels may be fought, settles battles and sweeps
 * levels already won. A role's highest wins and today's uses lie in pairs indexed by fbType. A won
 * battle and a sweep both pass through useFights, which uses up chances, tells the client and
 * reports the deed before the rewards are given.
 */
import { type Fields, PB_DailyFBInfo, PB_DailyFBNode, PB_DailyFBOper } from '#proto';
import { Barrier_info } from '../../../config/Barrier_info';
import { Deed } from '../../../config/deeds';
import { ItemId } from '../../../config/ids';
import { item, times } from '../../../config/row';
import { DailyReqType, SceneType } from '../../../src/core/enums/Battle';
import { Mod } from '../../../src/core/mod/Mod';
import { pay } from '../../role/counts';
import { did } from '../../role/deeds';
import { type Battle, type Feature, operations, type Step } from '../../role/Feature';
import { gain, Reason } from '../../role/gain';
import { isUnlocked } from '../../role/mainline';
import { Out } from '../../role/Out';
import { Notice, refuse } from '../../role/refuse';
import { dailyPart, part, Role } from '../../role/Role';
import { constants } from '../../role/tables';
import { unpack } from '../../role/unpack';
import { BATTLE_ENERGY } from '../../settings';

const RULES = constants(Barrier_info.other);

/** In the order of their numbers in the messages. */
const DUNGEONS = [
  {
    fbType: 0,
    scene: SceneType.Coin,
    key: Mod.ActivityCombat.Gold,
    levels: Barrier_info.Gold_info,
    days: RULES.gold_open_day,
  },
  {
    fbType: 1,
    scene: SceneType.Fragment,
    key: Mod.ActivityCombat.Debris,
    levels: Barrier_info.Debries_info,
    days: RULES.debries_open_day,
  },
] as const;
type Dungeon = (typeof DUNGEONS)[number];

/** The highest level that was won, and today's wins and sweeps. A loss costs stamina but no chance. */
const cleared = part('dungeons', () => ({ levels: [0, 0] as [number, number] }));
const today = dailyPart('dungeonsToday', () => ({ fights: [0, 0] as [number, number] }));

/**
 * fbLevel is 0 until a level is won and from then on one more than the highest win: 0 stays 0, 3
 * is sent as 4.
 */
function nodeOf(role: Role, { fbType }: Dungeon): Fields<PB_DailyFBNode> {
  const level = cleared(role).levels[fbType];
  return { fbType, fightCount: today(role).fights[fbType], fbLevel: level && level + 1 };
}

const tellAll: Step = (role, out) =>
  out.push(PB_DailyFBInfo.create({ sendType: 0, fbList: DUNGEONS.map((one) => nodeOf(role, one)) }));

/** Seconds by which a phone's clock may lie before or behind the server's. Its own weekday opens its dungeons. */
const ZONES_APART = 11.5 * 3600;

/**
 * The days are weekday numbers joined by '|', Monday 1 to Sunday 7, as getDay's 0 is turned into
 * 7. One match among the three moments is enough: on Monday at 20:00 the latest of them is Tuesday
 * 07:30, so a Tuesday dungeon is open already.
 */
const isOpen = ({ days }: Dungeon, { now }: Role): boolean =>
  [now - ZONES_APART, now, now + ZONES_APART].some((time) =>
    days.split('|').includes(String(new Date(time * 1000).getDay() || 7)),
  );

const fightsLeft = (role: Role, { fbType }: Dungeon): number => RULES.daily_fight_times - today(role).fights[fbType];

/**
 * Adds without looking at the limit, so fightsLeft has to be checked beforehand, as sweep and a
 * battle's isOpen do.
 */
function useFights(role: Role, out: Out, dungeon: Dungeon, count: number): void {
  today(role).fights[dungeon.fbType] += count;
  out.push(PB_DailyFBInfo.create({ sendType: 1, fbList: [nodeOf(role, dungeon)] }));
  did(role, out, Deed.Dungeon, count, dungeon.scene);
}

function battleOf(dungeon: Dungeon): Battle {
  const levelOf = (stage: number): number => dungeon.levels.findIndex((row) => row.barrier_id === stage) + 1;
  return {
    energy: BATTLE_ENERGY,
    // A battle may go one level past the highest win: after level 3, levels 1 to 4 pass. An
    // unknown stage gives level 0, which would meet that bound too, hence the first test.
    isOpen: (role, stage) =>
      levelOf(stage) > 0 &&
      levelOf(stage) <= cleared(role).levels[dungeon.fbType] + 1 &&
      isUnlocked(role, dungeon.key) &&
      fightsLeft(role, dungeon) > 0 &&
      isOpen(dungeon, role),
    settle(role, { win, stage, rounds, paidRounds }, out) {
      const level = levelOf(stage);
      const row = dungeon.levels[level - 1];
      // A loss, an unknown stage or a battle with no rounds beyond the paid ones gives nothing and
      // uses no chance.
      if (!row || !win || rounds <= paidRounds) return [];
      const { levels } = cleared(role);
      // Has to be read before the level is raised, or first_win would never be added.
      const isFirst = level > levels[dungeon.fbType];
      if (isFirst) levels[dungeon.fbType] = level;
      const items = unpack(role, [...(isFirst ? row.first_win : []), ...row.win]);
      useFights(role, out, dungeon, 1);
      gain(role, out, items);
      return items;
    },
  };
}

/**
 * Missing parameters become 0, and a level or count of 0 ends in the first refusal. Payment comes
 * after the other checks, so a refused sweep costs no stamina.
 */
function sweep(role: Role, out: Out, scene = 0, level = 0, count = 0): void {
  const dungeon = DUNGEONS.find((one) => one.scene === scene);
  const row = dungeon?.levels[level - 1];
  if (!dungeon || !row || count < 1) return refuse(out, Notice.Impossible);
  if (!isOpen(dungeon, role)) return refuse(out, Notice.NotOpen);
  if (level > cleared(role).levels[dungeon.fbType]) return refuse(out, Notice.NotReached);
  if (count > fightsLeft(role, dungeon)) return refuse(out, Notice.NoneLeftToday);
  if (!pay(role, out, [item(ItemId.Energy, row.power_spend * count)])) return;
  useFights(role, out, dungeon, count);
  gain(role, out, times(row.win, count), Reason.Common);
}

export const feature: Feature = {
  login: tellAll,
  newDay: tellAll,
  requests: [
    operations(PB_DailyFBOper, ({ operType, param }) => [operType, ...param], {
      [DailyReqType.OPER_TYPE_SWEEP]: sweep,
    }),
  ],
  battles: Object.fromEntries(DUNGEONS.map((one) => [one.scene, battleOf(one)])),
  // Sets the highest wins directly, 5 in the first dungeon and 4 in the second, without rewards or
  // a message.
  stock: (role) => (cleared(role).levels = [5, 4]),
};
