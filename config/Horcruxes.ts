/*
 * Builds all the tables of the heroes' weapons and of their weekly festival once, when the module
 * loads. The keys of `WEAPONS` give the heroes; their order decides the order of rows and which
 * three share a wheel. The unlock, step, level and skill tables use the hero's id as
 * `horcruxes_id`. `improved` finds the entries that a weapon changes, and both the step and the
 * skill table take them in its order, so a step and its skill's threshold stay matched. For the
 * festival, `timestamp` gives each week a period number, and the shop, the wheel and its gifts
 * carry the same numbers.
 */
import type { Price } from './chongzhireward_spid';
import { Deed } from './deeds';
import { PLANTS } from './entry/all';
import { hero as heroTable } from './hero';
import { WEAPONS } from './hero/weapons';
import { type HeroId, ItemId, weaponPieceOf } from './ids';
import { contents } from './packs';
import { item, type ItemNum, list, range, round2, seconds } from './row';
import { text } from './text';

/** Heroes' weapons, and the festival that brings their fragments. */
export interface WeaponTable {
  horcruxes_unlock: {
    horcruxes_id: number;
    hero_id: number;
    horcruxes_name: string;
    level_max: number;
    step_max: number;
    unlock: ItemNum[];
    zs_debris_id: number;
    res_id: number;
    icon_res_id: number;
    exclusive_skill_id: number;
  }[];
  /**
   * Six rows for each weapon, steps 0 to 5. Steps 0 and 1 have the same costs and cap, because
   * both are reckoned with `Math.max(1, steps)`.
   */
  horcruxes_step: {
    horcruxes_id: number;
    steps: number;
    level_max: number;
    zs_debris: ItemNum[];
    up_money: ItemNum[];
    /**
     * 0 up to step 2, then 5, 10 and 15 for steps 3 to 5.
     */
    any_debris_num: number;
    /**
     * Step 2 unlocks the first entry that `improved` returns, step 5 the fourth. Steps 0 and 1
     * would index before the start of that array, and so get 0.
     */
    unlock_skill_id: number;
  }[];
  horcruxes_up: {
    horcruxes_id: number;
    level: number;
    up: ItemNum[];
    up_money: ItemNum[];
    /** Attack, and attack speed in hundredths of a percent. */
    att_num: string;
  }[];
  /** What a weapon makes of one of the hero's own entries, in its two phases. */
  horcruxes_skill: {
    horcruxes_id: number;
    horcruxes_skill_id: number;
    replace_skill_id: number;
    att_type: number;
    att_num: number;
    /**
     * The same as `horcruxes_skill_id` where an entry has a single later form.
     */
    horcruxes_skill_id2: number;
  }[];
  horcruxes_shop: { seq: number; time_seq: number; limit_num: number; price: Price; item: ItemNum[] }[];
  /**
   * `seq` runs on through the weapons' fragments and then the two other goods, so one more weapon
   * moves the numbers of those two.
   */
  horcruxes_exchange: { seq: number; item: ItemNum[]; money: ItemNum[] }[];
  /** Eight prizes for each period, clockwise from the top of the wheel; `weight` is the chance in per cent. */
  horcruxes_extract: { seq: number; timestamp: number; item: ItemNum[]; is_rare: number; weight: number }[];
  /**
   * `timestamp` is the number of a period here and in the wheel, not a time; it matches `seq` in
   * the table `timestamp`.
   */
  extract_gift: { seq: number; timestamp: number; times: number; item: ItemNum[] }[];
  horcruxes_gift: { seq: number; price: Price; item: ItemNum[] }[];
  horcruxes_mis: { seq: number; type: Deed; param: number; word: string; item: ItemNum[] }[];
  /** When each week begins. `seq` names what it offers, and comes round again. */
  timestamp: { seq: number; time_stamp: number }[];
  other: { extract_item: number }[];
}

/** Step 1 comes with the weapon; each further one lifts the cap by five levels and improves an entry. */
const STEPS = range(0, 5);
/**
 * Steps 0 and 1 both give 5, step 2 gives 10 and step 5 gives 25.
 */
const capOf = (step: number): number => Math.max(1, step) * 5;
/**
 * Has to end at the cap of the last step, 5 * 5 = 25; its length is also the weapon's `level_max`.
 */
const LEVELS = range(1, 25);
/**
 * Used for the level table and for `threshold`, so that a change here moves the thresholds along
 * with the weapons' real attack.
 */
const ATTACK_PER_LEVEL = 4;

/** The attack for the second phase of a weapon's skill: that of a hero and a weapon that have grown on, and some genes. */
function threshold(heroId: HeroId, skill: number): number {
  // `skill` counts from 0 in the order of `improved`, and `skill + 2` is the step that unlocks it.
  // For the third, 2, that is the hero's attack at level 13, plus 4 * 20 = 80 for the weapon at
  // the cap of step 4, plus 60, and then rounded. Without a row for that level the hero's part
  // counts as 0.
  const own = heroTable.hero_att.find((row) => row.hero_id === heroId && row.hero_level === 9 + 2 * skill)?.att ?? 0;
  return round2(own + ATTACK_PER_LEVEL * capOf(skill + 2) + 20 * (skill + 1));
}

interface Improved {
  own: number;
  first: number;
  second: number;
}

/** The four entries of a hero that its weapon improves. */
function improved(hero: HeroId): Improved[] {
  const plant = PLANTS.find((one) => one.hero === hero);
  // The tables are built on import, so a hero in `WEAPONS` without a plant stops the module from
  // loading instead of leaving a weapon with no skills.
  if (plant === undefined) throw new Error(`No entries for hero ${hero}`);
  const found: Improved[] = [];
  for (const [id, , , , , options] of [...plant.own, ...plant.genes]) {
    // `later` lists the improved forms, of which the first two count. With one form, both phases
    // use it; an entry without any is skipped.
    const [first, second = first] = options?.later ?? [];
    if (first !== undefined && second !== undefined) found.push({ own: id, first: first[0], second: second[0] });
  }
  // The id of the first form, not its place among the plant's entries, decides which step unlocks
  // it and how high its threshold is.
  return found.sort((a, b) => a.first - b.first);
}

/**
 * The wheels take these three at a time in the order of the map, so inserting a weapon in the
 * middle shifts the fragments of later periods.
 */
const heroes = [...WEAPONS.keys()];
const NAMES: Partial<Record<HeroId, readonly [sc: string, en: string]>> = {
  7: ['夜啼铃', 'Night Bell'],
  13: ['霜心杖', 'Frostheart Staff'],
  18: ['缠刺鞭', 'Briar Whip'],
  20: ['鬼火灯', 'Ghostlight'],
  22: ['深海叉', 'Deep Trident'],
  25: ['忧伤雨伞', 'Sad Umbrella'],
  26: ['南瓜杖', 'Pumpkin Rod'],
  27: ['花冠', 'Petal Crown'],
  28: ['双截豆', 'Bean Nunchaku'],
  29: ['棱镜', 'Prism'],
  30: ['逗猫棒', 'Cat Teaser'],
  32: ['竹盾', 'Bamboo Shield'],
  33: ['辣椒颜料', 'Chili Paint'],
  34: ['藤木桶', 'Vine Barrel'],
  35: ['船长弯刀', 'Captain’s Cutlass'],
  37: ['玫瑰细剑', 'Rose Rapier'],
  38: ['正义铁锤', 'Hammer of Order'],
  40: ['刺拳套', 'Spiked Gloves'],
  41: ['龙息珠', 'Dragon Pearl'],
  43: ['银餐叉', 'Silver Fork'],
  44: ['橡木长弓', 'Oak Longbow'],
  45: ['莲叶拳套', 'Lotus Gloves'],
  46: ['鳄齿棒', 'Gator Club'],
};

/**
 * In seconds, like the start to which the weeks are added.
 */
const WEEK = 7 * 86400;
/** Mondays, as far as the calendar of the other activities reaches. */
const WEEKS = range(0, 783).map((week) => seconds(2025, 12, 29) + week * WEEK);
/** Each wheel has the fragments of three weapons, so that all of them have their turn. */
const PERIODS = range(0, Math.ceil(heroes.length / 3) - 1);

function wheel(period: number): WeaponTable['horcruxes_extract'] {
  // Wraps round when the number of weapons is no multiple of three. With 23, say, there are 8
  // periods, and the last takes places 21, 22 and then 0 again.
  const fragment = (at: number): number => weaponPieceOf(heroes[(period * 3 + at) % heroes.length] ?? 0);
  // The weights add up to 100: 5 + 24 + 7 + 12 + 7 + 20 + 17 + 8. Raising one means lowering
  // another.
  const prizes: readonly (readonly [id: number, num: number, weight: number, rare?: 1])[] = [
    [fragment(0), 10, 5, 1],
    [ItemId.HunShi, 20, 24],
    [fragment(1), 5, 7, 1],
    [ItemId.HunCrystal, 2, 12],
    [fragment(2), 5, 7, 1],
    [ItemId.HunCoin, 40, 20],
    [ItemId.HunDust, 50, 17],
    [ItemId.Diamond, 50, 8],
  ];
  // A prize's place in the list becomes its `seq`, and so its place on the wheel.
  return prizes.map(([id, num, weight, is_rare = 0], seq) => ({
    seq,
    timestamp: period,
    item: [item(id, num)],
    is_rare,
    weight,
  }));
}

export const Horcruxes: WeaponTable = {
  horcruxes_unlock: heroes.map((hero) => {
    // A weapon missing from `NAMES` still gets a row, under the plain name.
    const [sc, en] = NAMES[hero] ?? ['武器', 'Weapon'];
    return {
      horcruxes_id: hero,
      hero_id: hero,
      horcruxes_name: text(`weapon_name_${hero}`, sc, en),
      level_max: LEVELS.length,
      step_max: STEPS.length - 1,
      unlock: [item(weaponPieceOf(hero), 20), item(ItemId.HunShi, 50)],
      zs_debris_id: weaponPieceOf(hero),
      res_id: hero,
      icon_res_id: hero,
      exclusive_skill_id: WEAPONS.get(hero) ?? 0,
    };
  }),
  horcruxes_step: heroes.flatMap((hero) => {
    const skills = improved(hero);
    return STEPS.map((steps) => ({
      horcruxes_id: hero,
      steps,
      level_max: capOf(steps),
      zs_debris: [item(weaponPieceOf(hero), 10 * Math.max(1, steps))],
      up_money: [item(ItemId.Gold, 5000 * Math.max(1, steps)), item(ItemId.HunCrystal, 2 * Math.max(1, steps))],
      any_debris_num: steps >= 3 ? 5 * (steps - 2) : 0,
      unlock_skill_id: skills[steps - 2]?.first ?? 0,
    }));
  }),
  horcruxes_up: heroes.flatMap((hero) =>
    LEVELS.map((level) => ({
      horcruxes_id: hero,
      level,
      up: [item(ItemId.HunShi, 5 + 3 * level)],
      up_money: [item(ItemId.Gold, round2(500 * 1.15 ** level))],
      att_num: list(level * ATTACK_PER_LEVEL, level * 60),
    })),
  ),
  horcruxes_skill: heroes.flatMap((hero) =>
    improved(hero).map(({ own, first, second }, i) => ({
      horcruxes_id: hero,
      horcruxes_skill_id: first,
      replace_skill_id: own,
      att_type: 1,
      att_num: threshold(hero, i),
      horcruxes_skill_id2: second,
    })),
  ),
  horcruxes_shop: PERIODS.flatMap((time_seq) =>
    ([60, 180, 300, 680, 1280] as const).map((price, seq) => ({
      seq,
      time_seq,
      limit_num: 3,
      price,
      item: contents([
        [ItemId.HunTicket, Math.round(price / 30)],
        [ItemId.HunShi, price],
        [ItemId.HunCrystal, Math.round(price / 60)],
      ]),
    })),
  ),
  horcruxes_exchange: [
    ...heroes.map((hero) => ({ item: [item(weaponPieceOf(hero), 5)], money: [item(ItemId.HunCoin, 100)] })),
    { item: [item(ItemId.HunShi, 20)], money: [item(ItemId.HunDust, 50)] },
    { item: [item(ItemId.HunCrystal, 1)], money: [item(ItemId.HunDust, 50)] },
  ].map((row, seq) => ({ seq, ...row })),
  horcruxes_extract: PERIODS.flatMap(wheel),
  extract_gift: PERIODS.flatMap((timestamp) =>
    [5, 15, 30, 50, 80, 120, 160].map((times, seq) => ({
      seq,
      timestamp,
      times,
      item: [
        item(ItemId.HunShi, 20 + times),
        seq % 2 === 1 ? item(ItemId.WeaponChest, 1) : item(ItemId.HunCoin, 40 + times),
      ],
    })),
  ),
  horcruxes_gift: [
    {
      seq: 0,
      price: 60,
      item: contents([
        [ItemId.HunTicket, 5],
        [ItemId.HunShi, 50],
      ]),
    },
    {
      seq: 1,
      price: 300,
      item: contents([
        [ItemId.WeaponChest, 1],
        [ItemId.HunShi, 200],
      ]),
    },
  ],
  horcruxes_mis: (
    [
      [Deed.Login, 3, '本周登录{0}天', 'Log in on {0} days this week'],
      [Deed.MainBattle, 10, '本周进行{0}场主线战斗', 'Fight {0} chapter battles this week'],
      [Deed.Kill, 3000, '本周击败{0}只僵尸', 'Beat {0} zombies this week'],
      [Deed.KillBoss, 2, '本周击败{0}个首领', 'Beat {0} bosses this week'],
    ] as const
  ).map(([type, param, sc, en], seq) => ({
    seq,
    type,
    param,
    word: text(`weapon_task_${seq}`, sc, en),
    item: [item(ItemId.HunTicket, 4), item(ItemId.HunShi, 20)],
  })),
  timestamp: WEEKS.map((time_stamp, week) => ({ seq: week % PERIODS.length, time_stamp })),
  other: [{ extract_item: ItemId.HunTicket }],
};
