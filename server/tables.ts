import { ad_cfg } from '../config/ad_cfg';
import { arena } from '../config/arena';
import { Barrier_info } from '../config/Barrier_info';
import { Daily_Challenge } from '../config/Daily_Challenge';
import { dna_sys } from '../config/dna_sys';
import { hero } from '../config/hero';
import { debris } from '../config/item/debris';
import { fish } from '../config/item/fish';
import { gene } from '../config/item/gene';
import { gift } from '../config/item/gift';
import { other } from '../config/item/other';
import { random_dna } from '../config/item/random_dna';
import { piggy } from '../config/piggy';
import { Player_level } from '../config/Player_level';
import { randactivityopencfg } from '../config/randactivityopencfg';
import { Rapid_returns } from '../config/Rapid_returns';
import { item, type ItemNum } from '../config/row';
import { settlement } from '../config/settlement';

/** The one row that holds the constants of a table. */
function constants<T>(rows: readonly T[]): T {
  const [row] = rows;
  if (row === undefined) throw new Error('A table has lost its constants');
  return row;
}

/** What the server reads of the game's tables, and how it finds a row. */
export const tables = {
  player: constants(Player_level.other),
  levels: Player_level.level,
  arena: constants(arena.other),
  headFrames: Player_level.head,
  headIcons: Player_level.head_icon,
  adverts: ad_cfg.ad_type,
  stages: Barrier_info.Main_info,
  stageBoxes: Barrier_info.Main_item_info,
  returns: Rapid_returns.return,
  returnHours: constants(Rapid_returns.other).get_time_max,
  quickReturns: Rapid_returns.get_price,
  pots: piggy.piggy,
  calendar: randactivityopencfg.base_on_day_cfg,
  /** What the advert of the home screen adds to a battle's gold, per 10000. */
  battleBonus: constants(settlement.other).pram_gold,
  bosses: Daily_Challenge.Challenge_Boss,
  missions: Daily_Challenge.challenges_missions,
  heroes: hero.hero_jihuo,
  genes: Object.values(gene),
  todayGains: hero.today_gain,

  advert: (seq: number) => ad_cfg.ad_type.find((row) => row.seq === seq),
  hero: (id: number) => hero.hero_jihuo.find((row) => row.hero_id === id),
  isItem: (id: number) => [other, debris, gift, gene, random_dna, fish].some((table) => table[id] !== undefined),
  gene: (id: number) => gene[id],
  anyPiece: (id: number) => debris[id],
  anyGene: (id: number) => random_dna[id],
  box: (id: number) => gift[id],

  /** Gold and pieces for the next level; undefined at the last one. */
  heroUpCost(id: number, level: number): ItemNum[] | undefined {
    const row = hero.hero_att.find((one) => one.hero_id === id && one.hero_level === level);
    const max = tables.hero(id)?.level_max ?? 0;
    return row && level < max ? [...row.upgrade, ...row.upgrade2] : undefined;
  },
  /** A gene's row with its slot, from 1, and the price of its next form. */
  geneUse: (id: number) => dna_sys.dna_all.find((row) => row.id === id),
  /** What a gene leaves when it is taken apart. */
  geneWorth(id: number): ItemNum {
    const row = gene[id];
    const found = dna_sys.dna_sell.find(({ color, level }) => color === row?.color && level === row.item_level);
    return item(constants(dna_sys.other).dna_sell_id, found?.sell_num ?? 0);
  },
};
