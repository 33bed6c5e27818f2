/*
 * Turns a role's arena state into messages for the client: tier and line-up, skins, shop, the
 * day's purchases and battle reports. Each step reads the state, builds its message and pushes it
 * to out, so a caller changes the state first and tells afterwards. Counts and flags follow the
 * order of the config rows, because those lists carry no row numbers of their own.
 */
import {
  PB_SCArenaBuyInfo,
  PB_SCArenaInfo,
  PB_SCArenaMapInfo,
  PB_SCArenaReportInfo,
  PB_SCArenaShopInfo,
  PB_SCRaArenaDailyGiftInfo,
} from '#proto';
import { arena as table } from '../../../config/arena';
import { arena_daily_gift } from '../../../config/arena_daily_gift';
import { ItemId } from '../../../config/ids';
import { countOf } from '../../role/counts';
import type { Step } from '../../role/Feature';
import { neighbours } from '../../role/neighbours';
import { fightersOf } from './lineUp';
import { arena, skinOf, tierRow, today } from './state';

/** A tier as messages name it. */
export const rankOf = (tier: number) => ({ rank: tierRow(tier).rank, rankOrder: tierRow(tier).rank_order });

export const tellInfo: Step = (role, out) => {
  const state = arena(role);
  // Read once, so that heroId and heroLevel line up: place k in both is the same fighter.
  const fighters = fightersOf(role);
  out.push(
    PB_SCArenaInfo.create({
      ...rankOf(state.tier),
      score: state.score,
      fightItemNum: countOf(role, ItemId.ArenaTicket),
      skinSeq: skinOf(role),
      heroId: fighters.map(({ heroId }) => heroId),
      heroLevel: fighters.map(({ heroLevel }) => heroLevel),
      buffList: state.skills,
      isQuickFight: state.isQuick,
      totalFightCount: state.fights,
      rankRewardFetch: table.rank.map(({ seq }) => state.claimed.includes(seq)),
    }),
  );
};

export const tellSkins: Step = (role, out) => {
  // Object keys are strings, so the row numbers are turned back. Skins that have run out are
  // listed too, with their past endTime.
  const mapList = Object.entries(arena(role).skins).map(([seq, endTime]) => ({ seq: Number(seq), endTime }));
  out.push(PB_SCArenaMapInfo.create({ mapList }));
};

export const tellShop: Step = (role, out) =>
  out.push(PB_SCArenaShopInfo.create({ buyCount: table.shop.map(({ seq }) => arena(role).bought[seq] ?? 0) }));

/** What has been bought today. */
export const tellDay: Step = (role, out) => {
  const { tickets, gifts } = today(role);
  out.push(PB_SCArenaBuyInfo.create({ buyItemCount: tickets }));
  out.push(
    PB_SCRaArenaDailyGiftInfo.create({ giftBuyCount: arena_daily_gift.gift_list.map(({ seq }) => gifts[seq] ?? 0) }),
  );
};

export const tellReports: Step = (role, out) => {
  const players = neighbours(role);
  const reportInfo = arena(role).reports.flatMap(({ other, tier, time, attacked, won }) => {
    // A report whose other player is not among the neighbours is left out, since it would have no
    // roleInfo to show.
    const roleInfo = players.find(({ id }) => id === other)?.info;
    return roleInfo ? { roleInfo, time, isAttack: Number(attacked), isWin: Number(won), ...rankOf(tier) } : [];
  });
  out.push(PB_SCArenaReportInfo.create({ reportInfo }));
};

/**
 * Leaves out the reports, which go through tellReports alone.
 */
export const tellAll: Step = (role, out) => {
  for (const tell of [tellInfo, tellSkins, tellShop, tellDay]) tell(role, out);
};
