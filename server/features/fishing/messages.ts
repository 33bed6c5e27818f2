/*
 * Turns the fisher's state into messages. Small builders each give the fields of one part, and
 * these are used twice: alone in the short message sent after a change, and spread together in
 * `wholeInfo`. So a part looks the same in both, and a change to a builder reaches both. Nothing
 * here changes the role's progress, so callers must update the state before they build a message.
 */
import {
  PB_SCRoleFishBookRewardInfo,
  PB_SCRoleFishCommonInfo,
  PB_SCRoleFishFishInfo,
  PB_SCRoleFishFishListInfo,
  PB_SCRoleFishInfo,
  PB_SCRoleFishLevelInfo,
  PB_SCRoleFishPowerInfo,
  PB_SCRoleFishShopInfo,
  PB_SCRoleFishTaskInfo,
  PB_SCRoleFishToolInfo,
} from '#proto';
import type { Message } from '#proto';
import { fish } from '../../../config/fish';
import { range } from '../../../config/row';
import { StateType } from '../../../src/features/fishing/FishConfig';
import type { Role } from '../../role/Role';
import { type Catch, fisher, nextBread, NO_FISH, today } from './state';
// The parts of the fisher's state as the client is told them. Lists are indexed by species, group or good.

const bySpecies = <T>(entry: (id: number) => T): T[] =>
  range(0, Math.max(...fish.fish_info.map(({ fish_id }) => fish_id))).map(entry);

const boxedFish = (role: Role, fishId: number): Catch => {
  // A missing length and the 0 that `sellBoxed` leaves behind both mean an empty place.
  const fishLen = fisher(role).boxed[fishId];
  return fishLen ? { fishId, fishLen } : NO_FISH;
};

const power = (role: Role) => ({ power: fisher(role).bread, nextPowerTime: nextBread(role) });
const level = (role: Role) => ({ level: fisher(role).level, exp: fisher(role).exp });
const tools = (role: Role) => ({ toolInfo: fisher(role).tools, huanHuaActiveFlag: fisher(role).skins });
const orders = (role: Role) => ({ taskInfo: today(role).orders });
/**
 * One number for each row of the shop, in the table's order, with 0 for goods not bought today.
 */
const shop = (role: Role) => ({ buyTimes: fish.shop.map(({ seq }) => today(role).bought[seq] ?? 0) });
const book = (role: Role) => ({
  bookRewardFetchFlag: fish.tujian.map(({ seq }) => fisher(role).claimedGroups.includes(seq)),
});
const common = (role: Role) => {
  const { areaId, baitId, cardEnd } = fisher(role);
  // The message wants a number here, so the flag becomes 0 or 1.
  return { areaId, baitId, fishCardTime: cardEnd, isFetchCardReward: Number(today(role).cardClaimed) };
};

export const powerInfo = (role: Role): Message => PB_SCRoleFishPowerInfo.create(power(role));
export const levelInfo = (role: Role): Message => PB_SCRoleFishLevelInfo.create(level(role));
export const toolInfo = (role: Role): Message => PB_SCRoleFishToolInfo.create(tools(role));
export const orderInfo = (role: Role): Message => PB_SCRoleFishTaskInfo.create(orders(role));
export const shopInfo = (role: Role): Message => PB_SCRoleFishShopInfo.create(shop(role));
export const bookInfo = (role: Role): Message => PB_SCRoleFishBookRewardInfo.create(book(role));
export const commonInfo = (role: Role): Message => PB_SCRoleFishCommonInfo.create(common(role));

/**
 * Also sent after a boxed fish is sold: `index` then tells which place has become empty.
 */
export const boxInfo = (role: Role, index: number): Message =>
  PB_SCRoleFishFishListInfo.create({ index, fish: boxedFish(role, index) });

/**
 * Without a state, or with undefined as when `cast` was refused, it falls back to `none`. The
 * waiting catch is sent either way.
 */
export const catchInfo = (role: Role, state = StateType.none): Message =>
  PB_SCRoleFishFishInfo.create({ state, fish: fisher(role).pending });

/**
 * The two lists at the end have an entry for every number from 0 to the highest species, so that
 * the place is the species' number; those without a fish get 0 or `NO_FISH`.
 */
export const wholeInfo = (role: Role): Message =>
  PB_SCRoleFishInfo.create({
    ...power(role),
    ...level(role),
    ...tools(role),
    ...orders(role),
    ...shop(role),
    ...book(role),
    ...common(role),
    historyInfo: bySpecies((id) => ({ fishHistoryLen: fisher(role).longest[id] ?? 0 })),
    fishList: bySpecies((id) => boxedFish(role, id)),
    fish: fisher(role).pending,
  });
