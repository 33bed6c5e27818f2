import { Mod } from '../src/core/mod/Mod';
import { text } from './text';

/** What the player must have reached for a screen or feature; a key without a row is always open. */
export interface FunOpenRow {
  seq: number;
  /** A module key. */
  client_id: number;
  class_name: string;
  /** The main stage to be cleared; 0: none. */
  open_barrier: number;
  open_level: number;
  name: string;
  /** 1: the opening is announced. */
  interface: number;
}

export interface FunOpenTable {
  funopen: FunOpenRow[];
}

const QUIET = 0;
const TOLD = 1;

// After the basics of the first stages: one or two new things at a time, at least every second stage.
const rows: readonly (readonly [key: number, stage: number, level: number, told: number, sc: string, en: string])[] = [
  [Mod.Shop.View, 0, 1, QUIET, '商店', 'Shop'],
  [Mod.Hero.View, 0, 1, QUIET, '英雄', 'Heroes'],
  [Mod.MainOther.View, 0, 1, QUIET, '更多', 'More'],
  [Mod.Mail.View, 0, 1, QUIET, '邮件', 'Mail'],
  [Mod.GrowPass.View, 1, 2, TOLD, '成长基金', 'Growth Fund'],
  [Mod.OpenServiceSevenDay.View, 1, 2, TOLD, '开服七天乐', 'Seven Happy Days'],
  [Mod.Task.View, 2, 3, QUIET, '任务', 'Quests'],
  [Mod.PlaceReturns.View, 2, 1, TOLD, '挂机收益', 'Idle Rewards'],
  [Mod.TrafficPermit.View, 2, 3, QUIET, '战令', 'Battle Pass'],
  [Mod.SevenDayHero.View, 2, 4, TOLD, '英雄补给卡', 'Hero Supply Card'],
  // No later than the supply card: a battle grants the card's entries only together with the day's bonus.
  [Mod.TodayGain.View, 2, 4, QUIET, '今日增益', 'Today’s Bonus'],
  [Mod.SavingPot.View, 3, 1, TOLD, '存钱罐', 'Saving Pot'],
  [Mod.SevenDaysPack.View, 3, 1, QUIET, '七日礼包', 'Seven-Day Packs'],
  [Mod.BattleFreeSpeed.View, 3, 1, QUIET, '战斗加速', 'Battle Speed'],
  [Mod.ActivityCombat.View, 4, 1, QUIET, '战斗', 'Battles'],
  [Mod.ActivityCombat.Gold, 4, 1, QUIET, '财富之船', 'Fortune Ship'],
  [Mod.ActivityCombat.Debris, 5, 1, QUIET, '翡翠梦境', 'Jade Dreamland'],
  // The tutorial's offers must not be eaten by a free box.
  [Mod.BattleFreeSpeed.BoxSkill, 5, 1, QUIET, '免费技能箱', 'Free Skill Box'],
  [Mod.Shop.SaleGift, 6, 1, TOLD, '章节礼包', 'Chapter Packs'],
  [Mod.Rank.View, 6, 1, QUIET, '排行榜', 'Rankings'],
  [Mod.Main.EverydayFB, 7, 1, QUIET, '每日挑战', 'Daily Challenge'],
  [Mod.RoundActivity.View, 7, 5, QUIET, '回合通行证', 'Round Pass'],
  [Mod.GrowUpGift.View, 8, 1, QUIET, '成长礼包', 'Growth Pack'],
  [Mod.ZombieGoGoGo.View, 9, 1, QUIET, '僵尸冲冲冲', 'Go! Zombies'],
  [Mod.ShopGift.View, 9, 1, QUIET, '限时礼包', 'Special Offers'],
  [Mod.DrawCard.View, 10, 1, QUIET, '英雄召唤', 'Hero Draw'],
  [Mod.AdFree.View, 11, 1, QUIET, '免广告特权', 'Ad-Free'],
  [Mod.Territory.View, 11, 1, QUIET, '领地', 'Territory'],
  [Mod.Arena.View, 12, 1, QUIET, '竞技场', 'Arena'],
  [Mod.ArenaPass.View, 12, 1, QUIET, '竞技场通行证', 'Arena Pass'],
  [Mod.HeroInfo.Gene, 13, 1, QUIET, '基因', 'Genes'],
  [Mod.GeneGift.View, 13, 1, QUIET, '基因新手礼', 'Gene Starter Gift'],
  [Mod.GeneTask.View, 14, 1, QUIET, '基因成就', 'Gene Quests'],
  [Mod.Questionnaire.View, 14, 1, QUIET, '问卷', 'Survey'],
  [Mod.InviteFriend.View, 15, 1, QUIET, '邀请好友', 'Invite Friends'],
  [Mod.LimitedRecharge.View, 15, 1, QUIET, '限时累充', 'Top-Up Rewards'],
  [Mod.Mining.View, 16, 1, QUIET, '矿洞', 'Mining Cave'],
  [Mod.Institute.View, 16, 1, QUIET, '研究所', 'Institute'],
  [Mod.HouZai.View, 17, 1, QUIET, '后院探险', 'Backyard Trail'],
  [Mod.LoseTemple.View, 18, 1, QUIET, '魔王城', 'Demon City'],
  [Mod.DeepCele.View, 20, 1, QUIET, '花园庆典', 'Garden Festival'],
  [Mod.DeepCeleGift.View, 20, 1, QUIET, '庆典礼包', 'Festival Gifts'],
  [Mod.ActivityCombat.Defense, 22, 1, QUIET, '守卫家园', 'Home Defense'],
  [Mod.Fish.View, 24, 1, QUIET, '钓鱼', 'Fishing'],
  [Mod.HeroTrial.View, 26, 1, QUIET, '英雄试炼', 'Hero Trials'],
  [Mod.Cultivate.View, 28, 1, QUIET, '耕种日', 'Planting Day'],
  [Mod.HorcruxesActivity.View, 30, 1, QUIET, '魂器轮盘', 'Soul Roulette'],
  [Mod.HorcruxesTask.View, 30, 1, QUIET, '武器每周任务', 'Weapon Quests'],
  [Mod.Weapon.View, 30, 1, QUIET, '专属武器', 'Weapons'],
];

export const funopen: FunOpenTable = {
  funopen: rows.map(([client_id, open_barrier, open_level, told, sc, en], i) => ({
    seq: i + 1,
    client_id,
    class_name: '',
    open_barrier,
    open_level,
    name: text(`funopen_${client_id}`, sc, en),
    interface: told,
  })),
};
