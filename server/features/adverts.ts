import { PB_CSAdvertisementFetch, PB_SCAdvertisementInfo } from '#proto';
import { ad_cfg } from '../../config/ad_cfg';
import { Deed } from '../../config/deeds';
import { AdType } from '../../src/core/enums/Role';
import { did } from '../role/deeds';
import { type Feature, handle, Turn } from '../role/Feature';
import { tableOf } from '../role/grown';
import { Out } from '../role/Out';
import { profile } from '../role/profile';
import { Notice, refuse } from '../role/refuse';
import { dailyPart, type Role } from '../role/Role';
import { ADVERT_PAUSE } from '../settings';

/** Kind of advert → how many were rewarded today, and from when the next one may be. */
const adverts = dailyPart('adverts', () => ({ seen: tableOf(() => ({ count: 0, next: 0 })) }));

/** A battle won't wait: here an advert counts again at once. */
const IN_BATTLE: readonly number[] = [
  AdType.relive,
  AdType.battle_flush_skill,
  AdType.battle_speed,
  AdType.battle_free_box,
];

function stateOf(role: Role, seq: number): { seq: number; todayCount: number; nextFetchTime: number } {
  const { count = 0, next = 0 } = adverts(role).seen[seq] ?? {};
  // Further away than any pause: the clock was put back.
  return { seq, todayCount: count, nextFetchTime: next > role.now + ADVERT_PAUSE ? 0 : next };
}

/** Every kind is listed, also those not watched yet: some buttons show only when their record exists. */
const allAdverts = (role: Role): PB_SCAdvertisementInfo =>
  PB_SCAdvertisementInfo.create({ isInit: 1, adList: ad_cfg.ad_type.map(({ seq }) => stateOf(role, seq)) });

function watched(role: Role, { seq, param }: PB_CSAdvertisementFetch, out: Out): void {
  const row = ad_cfg.ad_type.find((one) => one.seq === seq);
  const reward = role.world.features.adverts[seq];
  const { todayCount: count, nextFetchTime: next } = stateOf(role, seq);
  if (!row || !reward || row.view === 0 || profile(role).level < row.level) return refuse(out, Notice.NotOpen);
  if (row.ad_param > 0 && count >= row.ad_param) return refuse(out, Notice.NoneLeftToday);
  if (next > role.now) return refuse(out, Notice.TooSoon);
  // Told after the count: windows that the reward refreshes read it.
  const rewarded = new Out();
  reward(role, rewarded, param);
  if (rewarded.refused) return out.add(rewarded);
  const pause = IN_BATTLE.includes(seq) ? 0 : ADVERT_PAUSE;
  adverts(role).seen[seq] = { count: count + 1, next: role.now + pause };
  out.push(PB_SCAdvertisementInfo.create({ isInit: 0, adList: [stateOf(role, seq)] }));
  out.add(rewarded);
  did(role, out, Deed.Advert, 1, seq);
}

export const feature: Feature = {
  turn: Turn.Adverts,
  login: (role, out) => out.push(allAdverts(role)),
  newDay: (role, out) => out.push(allAdverts(role)),
  requests: [handle(PB_CSAdvertisementFetch, watched)],
};
