/*
 * Turns four short lists into the rows of one table: the left and right side of the home screen,
 * and the two collections that open from there. `entries` adds to each source what its list has in
 * common, so a row's place depends on the list it stands in. A collection is tied together by its
 * number: the icon that opens it has the number in `param`, and the rows inside have it in
 * `gather_icon`.
 */
import { ACTIVITY_TYPE } from '../src/core/enums/Activity';
import { Mod } from '../src/core/mod/Mod';
import { text } from './text';

/** The entries on both sides of the home screen, and in its two collections. */
export interface ActivityMainRow {
  /** The activity that must run; 0: none. */
  act_id: number;
  /**
   * Also the key by which `COLLECTIONS` finds the rows that open a collection.
   */
  mod_key: number;
  /** 0: on the home screen; else the collection that holds it. */
  gather_icon: number;
  /** 1 left, 2 right, 0 in a collection. */
  icon_location: number;
  /**
   * 1 in all rows made here.
   */
  is_open: number;
  /** A collection's number. */
  param: number;
  /** Where an unlock notice flies: 1 right, 2 left, 3 down. */
  type: number;
  /**
   * Also the end of the key for the name's text, so two entries with one icon name would share a
   * text key.
   */
  icon: string;
  /** A looping animation in place of the icon. */
  over_special_effect_id: string;
  /** Under its icon: short, so that it fits its plate with some room beside it. */
  name: string;
}

export interface ActivityMainTable {
  main_activity: ActivityMainRow[];
}

/**
 * The numbers of the collections. They overlap with those of `LEFT` and `RIGHT`, so the compiler
 * won't notice if the last two arguments of `entries` are swapped.
 */
const GIFTS = 1;
export const EVENTS = 2;
const LEFT = 1;
const RIGHT = 2;

/**
 * An `act` of 0 marks an entry that depends on no activity.
 */
type Source = readonly [act: number, key: number, icon: string, sc: string, en: string];

const left: readonly Source[] = [
  [0, Mod.SevenDayHero.View, 'supply_card', '补给卡', 'Supplies'],
  [0, Mod.GrowPass.View, 'growth_fund', '成长基金', 'Fund'],
  [0, Mod.PlaceReturns.View, 'idle_returns', '挂机收益', 'Idle'],
  [0, Mod.OpenServiceSevenDay.View, 'seven_days', '七天乐', '7 Days'],
  [0, Mod.MainActCollect.activity, 'events', '限时活动', 'Events'],
  [ACTIVITY_TYPE.RoundPack, Mod.RoundActivity.View, 'round_pass', '通行证', 'Rounds'],
  [0, Mod.GeneTask.View, 'gene_tasks', '基因成就', 'Genes'],
  [0, Mod.Rank.View, 'rankings', '排行榜', 'Rankings'],
];
const right: readonly Source[] = [
  [0, Mod.FirstCharge.View, 'first_charge', '首充', 'Top-Up'],
  [0, Mod.SavingPot.View, 'saving_pot', '存钱罐', 'Savings'],
  [0, Mod.MainActCollect.Gift, 'gifts', '礼包', 'Offers'],
  [ACTIVITY_TYPE.DrawCard, Mod.DrawCard.View, 'hero_draw', '英雄召唤', 'Draw'],
  [ACTIVITY_TYPE.Arena, Mod.Arena.View, 'arena', '竞技场', 'Arena'],
  [0, Mod.Fish.View, 'fishing', '钓鱼', 'Fishing'],
  [0, Mod.HorcruxesActivity.View, 'weapon_festival', '魂器轮盘', 'Roulette'],
  [0, Mod.Questionnaire.View, 'questionnaire', '问卷', 'Survey'],
  [0, Mod.AddDesktop.View, 'add_desktop', '桌面图标', 'Shortcut'],
  [0, Mod.MainOther.WeChatGameHub, 'game_club', '游戏圈', 'Club'],
];
const gifts: readonly Source[] = [
  [ACTIVITY_TYPE.NewPack, Mod.NewPack.View, 'new_pack', '新手礼包', 'Newbie'],
  [ACTIVITY_TYPE.GrowGift, Mod.GrowUpGift.View, 'growth_gift', '成长礼包', 'Growth'],
  [0, Mod.AdFree.View, 'no_adverts', '免广告', 'Ad-Free'],
  [ACTIVITY_TYPE.SevenDaysPack, Mod.SevenDaysPack.View, 'seven_days_pack', '七日礼包', '7 Packs'],
  [ACTIVITY_TYPE.LimitedRecharge, Mod.LimitedRecharge.View, 'recharge', '限时累充', 'Top-Ups'],
  [ACTIVITY_TYPE.GeneGift, Mod.GeneGift.View, 'gene_gift', '基因礼包', 'Gene Gift'],
  [ACTIVITY_TYPE.GeneOrientation, Mod.GeneOrientation.View, 'gene_offer', '专属基因', 'Gene Set'],
  [ACTIVITY_TYPE.DeepCeleGift, Mod.DeepCeleGift.View, 'festival_gift', '庆典礼包', 'Festival'],
];
/**
 * These rows appear under the `events` icon of the left list, as the gifts do under `gifts` on the
 * right.
 */
const events: readonly Source[] = [
  [ACTIVITY_TYPE.DefenseHome, Mod.ActivityCombat.Defense, 'home_defence', '守卫家园', 'Defense'],
  [ACTIVITY_TYPE.DeepCele, Mod.DeepCele.View, 'festival', '花园庆典', 'Festival'],
  [ACTIVITY_TYPE.HouZai, Mod.HouZai.View, 'backyard', '后院探险', 'Backyard'],
  [0, Mod.HeroTrial.View, 'hero_trial', '英雄试炼', 'Trials'],
  [ACTIVITY_TYPE.Cultivate, Mod.Cultivate.View, 'planting_day', '耕种日', 'Planting'],
  [ACTIVITY_TYPE.InviteFriend, Mod.InviteFriend.View, 'invite', '邀请好友', 'Invite'],
];

/**
 * A new collection needs its number here as well as an opening entry in a home list; without it
 * the opener's `param` falls back to 0.
 */
const COLLECTIONS: Readonly<Record<number, number>> = {
  [Mod.MainActCollect.Gift]: GIFTS,
  [Mod.MainActCollect.activity]: EVENTS,
};

/**
 * For example, the `gifts` icon on the right becomes `gather_icon` 0, `icon_location` 2, `param` 1
 * and `type` 1, while a row inside that collection has `gather_icon` 1 and 0 for the other three.
 */
const entries = (sources: readonly Source[], gather_icon: number, icon_location: number): ActivityMainRow[] =>
  sources.map(([act_id, mod_key, icon, sc, en]) => ({
    act_id,
    mod_key,
    gather_icon,
    icon_location,
    is_open: 1,
    param: COLLECTIONS[mod_key] ?? 0,
    type: icon_location === LEFT ? 2 : icon_location === RIGHT ? 1 : 0,
    icon,
    over_special_effect_id: '',
    name: text(`act_name_${icon}`, sc, en),
  }));

export const activity_main: ActivityMainTable = {
  main_activity: [
    ...entries(left, 0, LEFT),
    ...entries(right, 0, RIGHT),
    ...entries(gifts, GIFTS, 0),
    ...entries(events, EVENTS, 0),
  ],
};
