/*
 * Rewards watched adverts and tells the client how often each kind was used and when it may be
 * used again. A request passes the checks in `watched`, is counted in the role's daily record, and
 * only then runs its effect from a table keyed by kind. The whole list is said at login and on a
 * new day, a single record after each advert.
 */
import { type Fields, PB_CSAdvertisementFetch, type PB_SCAdvertisement, PB_SCAdvertisementInfo } from '#proto';
import { PB_SCBattleBuffBox, PB_SCBattleBuffRefresh, PB_SCBattleRevive, PB_SCBattleSpeed3 } from '#proto';
import { AdType } from '../src/core/enums/Role';
import { type Feature, handle } from './Feature';
import { gain, Reason } from './gain';
import { mainlineInfo, setBonus } from './mainline';
import type { Out } from './Out';
import { profile } from './profile';
import { freeReturn } from './returns';
import { dailyPart, type Role } from './Role';
import { ADVERT_PAUSE, REVIVE_HP } from './settings';
import { tables } from './tables';

/** Kind of advert → how many were rewarded today, and from when the next one may be. */
const adverts = dailyPart('adverts', () => ({ seen: {} as Record<number, { count: number; next: number }> }));

type Effect = (role: Role, out: Out, param: number) => void;

/**
 * The row is looked up when the effect runs, not when the table of effects is built. Without a row
 * nothing is gained.
 */
const award =
  (kind: AdType, reason = Reason.Common): Effect =>
  (role, out) =>
    gain(role, out, tables.advert(kind)?.ad_award ?? [], reason);

/** What watching an advert brings. A kind that is not here is refused, and does not count. */
const EFFECTS: Partial<Record<AdType, Effect>> = {
  [AdType.shop_diamond]: award(AdType.shop_diamond),
  [AdType.shop_gold]: award(AdType.shop_gold),
  [AdType.energy_buy]: award(AdType.energy_buy),
  [AdType.win_box]: award(AdType.win_box, Reason.WonBox),
  [AdType.quick_get]: freeReturn,
  [AdType.relive]: (_role, out) => out.push(PB_SCBattleRevive.create({ reviveHp: REVIVE_HP })),
  [AdType.battle_flush_skill]: (_role, out) => out.push(PB_SCBattleBuffRefresh.create()),
  [AdType.battle_speed]: (_role, out) => out.push(PB_SCBattleSpeed3.create()),
  [AdType.battle_free_box]: (_role, out) => out.push(PB_SCBattleBuffBox.create()),
  [AdType.main_ad]: (role, out) => {
    // Set before `mainlineInfo` builds its message, so that the message is made after the change.
    setBonus(role, true);
    out.push(mainlineInfo(role));
    award(AdType.main_ad)(role, out, 0);
  },
};

/** A battle won't wait: here an advert counts again at once. */
const IN_BATTLE: readonly number[] = [
  AdType.relive,
  AdType.battle_flush_skill,
  AdType.battle_speed,
  AdType.battle_free_box,
];

/**
 * A kind without a record reads as count 0 and time 0, so no pause holds back its first advert.
 */
const stateOf = (role: Role, seq: number): Fields<PB_SCAdvertisement> => {
  const { count = 0, next = 0 } = adverts(role).seen[seq] ?? {};
  return { seq, todayCount: count, nextFetchTime: next };
};

/** Every kind is listed, also those not watched yet: some buttons show only when their record exists. */
const allAdverts = (role: Role): PB_SCAdvertisementInfo =>
  PB_SCAdvertisementInfo.create({ isInit: 1, adList: tables.adverts.map(({ seq }) => stateOf(role, seq)) });

function watched(role: Role, { seq, param }: PB_CSAdvertisementFetch, out: Out): void {
  const row = tables.advert(seq);
  const effect = EFFECTS[seq as AdType];
  const { count = 0, next = 0 } = adverts(role).seen[seq] ?? {};
  // A refusal is silent: no message goes out and the record stays as it was.
  if (!row || !effect || row.view === 0 || profile(role).level < row.level) return;
  // An `ad_param` of 0 means no daily limit. With 3, the counts 0, 1 and 2 pass and the fourth
  // advert is refused.
  if (next > role.now || (row.ad_param > 0 && count >= row.ad_param)) return;
  const pause = IN_BATTLE.includes(seq) ? 0 : ADVERT_PAUSE;
  // Stored before the message below, because `stateOf` reads the record again.
  adverts(role).seen[seq] = { count: count + 1, next: role.now + pause };
  out.push(PB_SCAdvertisementInfo.create({ isInit: 0, adList: [stateOf(role, seq)] }));
  effect(role, out, param);
}

export const advertFeature: Feature = {
  login: (role, out) => out.push(allAdverts(role)),
  newDay: (role, out) => out.push(allAdverts(role)),
  requests: [handle(PB_CSAdvertisementFetch, watched)],
};
