/*
 * Lists the plant heroes with their level 1 values, one call per hero, as the source from which
 * config/hero.ts makes its rows for heroes, levels and stages. The enums number element, colour
 * and reach, `hero` packs the arguments of a call into a `Hero`, and `HEROES` keeps the results in
 * order. All this runs once as the module loads, so the enums, their short names and the helper
 * must stand above the list. Growth by level, piece costs and stage factors are worked out in the
 * hero table from these values.
 */
import { HeroId } from '../ids';

/** The element of a hero's attacks; zombies are strong or weak against each. */
export enum Race {
  /**
   * Counting starts at 1 and ends at 7, the same range over which `today_gain` in the hero table
   * makes one row per race. An eighth race would get no row there until that range grows too.
   */
  WuLi = 1,
  Shui,
  An,
  Du,
  Huo,
  Tu,
  Guang,
}

/**
 * `TOP_STAGE` and `PIECES` in the hero table are records over this enum, so a new colour fails to
 * compile until both have an entry. The points table in config/hero_integral_list.ts runs over a
 * fixed 1 to 3 and would leave it out without an error.
 */
export enum Quality {
  /**
   * The value also counts in sums: the gold for a level is multiplied by 0.8 + 0.2 times the
   * value, which gives 1 here, 1.2 for blue and 1.4 for purple.
   */
  Green = 1,
  Blue,
  Purple,
}

/** How a hero reaches the zombies; shown on its page. */
export enum Reach {
  /**
   * Its value is 0, so a truth test on a reach would take it for a missing one. The number itself
   * does not get into the hero table; `REACHES` turns it into a scope and a distance, here 1 and
   * 0.
   */
  Column,
  /**
   * Becomes scope 2 with distance 1; `Wide` has the same scope with distance 2.
   */
  Around,
  Wide,
  Row,
  /**
   * Has no scope of its own: it is scope 2 again, with a distance of 10.
   */
  Field,
}

/**
 * One entry becomes one `hero_jihuo` row, 15 level rows and one stage row for each stage from 0 to
 * the top of its colour: 5 rows for green, 6 for blue, 7 for purple.
 */
export interface Hero {
  /**
   * Needs an entry in `PLANTS`, or `plantOf` throws while the hero table loads. The picture number
   * is built from it as well: hero 13 has 130 as a seedling and 131 from stage 1 on.
   */
  id: HeroId;
  sc: string;
  /**
   * The name without its stage. `stageRow` appends a suffix that brings its own leading space, so
   * this must not end in one: "Bean Slinger" becomes "Bean Slinger seedling" at stage 0 and "Bean
   * Slinger in bloom" at stage 3.
   */
  en: string;
  race: Race;
  /**
   * Decides the top stage, the pieces for waking and for each level, and the gold factor, so
   * changing it moves all these costs of the hero at once.
   */
  quality: Quality;
  reach: Reach;
  /** Attack at level 1. What hits many at once hits more softly. */
  att: number;
  /** Seconds between two attacks. */
  speed: number;
  /** The main stage that opens the hero; 0: only its pieces do. */
  stage: number;
  /** One line about the character. */
  word: { sc: string; en: string };
  /** Seconds and percent of what its attacks leave behind. */
  leaves?: { cold?: number; slow?: number; slowBy?: number; stun?: number; bleed?: number; burn?: number; poison?: number };
  /** Templates of its plain shot and of what the shot leaves; heroes without them bring their own. */
  bullet?: string;
  /**
   * May stand without `bullet`, and the other way round; the hero table writes 0 for whichever is
   * absent.
   */
  hit?: string;
  /** What the picture shows. */
  look: string;
}

const { Green, Blue, Purple } = Quality;
const { Column, Around, Wide, Row, Field } = Reach;
const { WuLi, Shui, An, Du, Huo, Tu, Guang } = Race;

/**
 * Arguments go by position, and `look` comes before the two lines of speech, unlike in the
 * interface. Swapping race, quality and reach fails to compile, as different enums do not accept
 * each other, but attack, speed and stage are plain numbers and a swap of those goes unnoticed.
 * `more` is spread last, yet its type admits just the three optional fields, so it cannot replace
 * a positional one. Left out, it adds no keys, and the hero table fills in zeros.
 */
const hero = (
  id: HeroId,
  sc: string,
  en: string,
  race: Race,
  quality: Quality,
  reach: Reach,
  att: number,
  speed: number,
  stage: number,
  look: string,
  wordSc: string,
  wordEn: string,
  more: Pick<Hero, 'leaves' | 'bullet' | 'hit'> = {},
): Hero => ({ id, sc, en, race, quality, reach, att, speed, stage, look, word: { sc: wordSc, en: wordEn }, ...more });

/** All plant heroes, in the order in which lists show them. */
export const HEROES: readonly Hero[] = [
  hero(HeroId.TouDanShou, '豆弹手', 'Bean Slinger', WuLi, Green, Column, 30, 1.5, 0, 'a bright green pod with a sling and a cheeky grin', '百发百中，就是有点话多。', 'Never misses. Never stops talking either.', { bullet: 'toudanshou_1' }),
  hero(HeroId.BingShuang, '霜芽', 'Frosty Sprout', Shui, Green, Column, 30, 1.6, 0, 'a pale blue sprout with a knitted scarf', '被它瞪一眼，浑身都凉。', 'One look from it and you shiver.', { leaves: { cold: 1.2, slow: 2, slowBy: 25 }, bullet: 'bingshuang_1' }),
  hero(HeroId.ErMo, '小火魔', 'Ember Imp', Huo, Green, Around, 34, 1.8, 0, 'a little red flame flower with tiny horns', '嘴硬心软，烤玉米一绝。', 'Grumpy, warm-hearted, great with popcorn.', { leaves: { burn: 1.5 }, bullet: 'ermo_1', hit: 'ermo_hit_1' }),
  hero(HeroId.ShiLaiMu, '史莱姆芽', 'Slime Sprout', Du, Green, Around, 32, 1.8, 0, 'a jelly-green bud juggling leaf blades', '软绵绵的身子，硬邦邦的剑。', 'Soft body, sharp leaves.', { bullet: 'shilaimu_1' }),
  hero(HeroId.YingTaoZhaDan, '樱桃爆爆', 'Cherry Popper', Huo, Blue, Around, 44, 2, 3, 'two cherries with a lit fuse and big eyes', '两兄弟吵架，僵尸遭殃。', 'Two brothers who argue. Loudly.', { leaves: { burn: 1.5 }, bullet: 'yingtaozhadan_1', hit: 'yingtaozhadan_bomb_1' }),
  hero(HeroId.YeZiBaoLei, '椰子堡垒', 'Coco Fortress', Tu, Purple, Column, 44, 1.9, 0, 'a coconut cannon with a wooden wheel', '沙滩上最坚强的堡垒。', 'The toughest castle on any beach.', { bullet: 'yezibaolei_1' }),
  hero(HeroId.HuiMieGu, '夜蝠菇', 'Batcap', An, Purple, Around, 30, 1.8, 12, 'a dark purple mushroom with bat wings', '白天打盹，晚上遛蝙蝠。', 'Naps by day, walks its bats by night.', { leaves: { bleed: 2 }, bullet: 'huimiegu_1' }),
  hero(HeroId.CaiSen, '菜教头', 'Coach Cabbage', WuLi, Blue, Around, 42, 1.6, 5, 'a leafy cabbage with red boxing gloves', '早起出拳一千次，从不赖床。', 'A thousand punches before breakfast.'),
  hero(HeroId.XiTieHua, '吸铁花', 'Magnet Bloom', Guang, Blue, Row, 36, 2, 16, 'a flower whose petals are a red horseshoe magnet', '钥匙、勺子、僵尸，统统吸过来。', 'Keys, spoons, zombies: it attracts them all.'),
  hero(HeroId.YuMiJiQiRen, '玉米机器人', 'Corn-Bot', Guang, Blue, Around, 36, 2, 8, 'a corn cob in a round tin robot suit', '哔哔！今日爆米花已就绪。', 'Beep. Popcorn is ready.', { leaves: { stun: 0.8 }, bullet: 'yumi_1' }),
  hero(HeroId.GongChengShi, '萝卜工程师', 'Tinker Carrot', Guang, Purple, Around, 38, 1.8, 24, 'a carrot with a yellow helmet and a wrench', '没有一枚导弹修不好的问题。', 'There is nothing a missile cannot fix.'),
  hero(HeroId.MuNaiLi, '木乃梨', 'Mummy Pear', Du, Blue, Column, 42, 1.7, 20, 'a pear wrapped in bandages', '睡了三千年，起床气很重。', 'Slept three thousand years. Still not a morning pear.', { leaves: { poison: 2 }, bullet: 'munaili_1' }),
  hero(HeroId.BingDongGu, '冰冻菇', 'Frostcap', Shui, Purple, Column, 40, 1.7, 18, 'a blue mushroom with an icy cap', '冰箱里长大的孩子。', 'Grew up in a freezer.', { leaves: { cold: 1.2, slow: 2, slowBy: 30 }, bullet: 'bingdonggu_1' }),
  hero(HeroId.MuBei, '墓碑藤', 'Gravestone Ivy', Du, Blue, Wide, 38, 1.8, 28, 'ivy around a small grey headstone', '僵尸见了它，都想回家躺平。', 'Zombies see it and want to lie down again.', { leaves: { poison: 2 } }),
  hero(HeroId.MeiHuoGu, '迷心菇', 'Charmcap', An, Blue, Column, 40, 1.9, 32, 'a pink mushroom with a swirling cap', '别看它的眼睛，真的别看。', 'Do not look into its eyes. Really.'),
  hero(HeroId.HuiXuanHua, '回旋花', 'Boomerang Bloom', WuLi, Blue, Column, 28, 2, 10, 'a flower with two curved propeller petals', '扔出去的，总会回来。', 'What goes around comes around.', { leaves: { stun: 1 }, bullet: 'huixuanhua_1' }),
  hero(HeroId.ShuiLian, '睡莲仙', 'Lily Sprite', Shui, Blue, Column, 42, 1.7, 14, 'a pink water lily on a pad with sleepy eyes', '一觉醒来，又是风平浪静。', 'Floats, yawns, floods.'),
  hero(HeroId.JingJiCao, '荆棘草', 'Thornweed', Tu, Purple, Column, 38, 1.6, 36, 'a wild tuft of thorny grass with a scar', '拥抱请自备手套。', 'Bring gloves for hugs.', { leaves: { bleed: 2 }, hit: 'jingjicao_hit_1' }),
  hero(HeroId.LianOuMaiKeFeng, '莲藕麦克风', 'Lotus Mic', Guang, Blue, Column, 36, 1.9, 40, 'a lotus root singing into itself', '五音不全，气势十足。', 'Off key, but with feeling.'),
  hero(HeroId.YouLingLaJiao, '幽灵辣椒', 'Ghost Pepper', Huo, Purple, Column, 46, 1.9, 44, 'a floating chili pepper with a ghostly tail', '辣到灵魂出窍。', 'So hot it left its own body.'),
  hero(HeroId.JianGuoQiang, '滚滚坚果', 'Rolling Nut', Tu, Blue, Column, 34, 2, 22, 'a round walnut with a determined frown', '只要坡够长，它就能赢。', 'All it needs is a slope.', { bullet: 'jianguoqiang_1' }),
  hero(HeroId.HaiDaiEMo, '海带小恶魔', 'Kelp Fiend', An, Purple, Column, 40, 1.7, 48, 'dark green kelp with horns and a grin', '海底最会吓人的一把菜。', 'The scariest salad in the sea.'),
  hero(HeroId.XianRenZhang, '仙人掌快手', 'Quickdraw Cactus', Tu, Blue, Column, 22, 0.9, 26, 'a cactus with a cowboy hat', '拔刺速度，沙漠第一。', 'The fastest needles in the desert.', { bullet: 'xianrenzhang_1' }),
  hero(HeroId.CanDouXiaoChou, '蚕豆小丑', 'Jester Bean', An, Blue, Around, 38, 1.7, 30, 'a broad bean in a jester cap', '笑一笑，飞刀少不了。', 'Laugh. The knives come anyway.'),
  hero(HeroId.YouYuMoGu, '忧郁菇', 'Moody Mushroom', Du, Purple, Field, 12, 2, 52, 'a droopy teal mushroom under its own rain cloud', '今天也是下雨的一天。', 'It is always raining somewhere. Here.', { leaves: { poison: 1.5 } }),
  hero(HeroId.NanGua, '南瓜火师', 'Pumpkin Pyro', Huo, Purple, Around, 42, 1.9, 56, 'a glowing pumpkin lantern with a wizard hat', '不给糖，就放火。', 'Trick or heat.', { leaves: { burn: 1.5, stun: 0.8 } }),
  hero(HeroId.DaLiHua, '大丽花', 'Dazzling Dahlia', WuLi, Purple, Column, 34, 1.7, 34, 'a many-petalled crimson dahlia with a proud look', '花瓣会转弯，脾气不会。', 'Its petals turn corners. Its mood does not.'),
  hero(HeroId.KFDou, '功夫豆', 'Kung Fu Bean', WuLi, Purple, Around, 40, 1.7, 60, 'a bean with a headband in a fighting stance', '睡一觉，功力又涨一分。', 'Sleeps a little, wins a lot.'),
  hero(HeroId.LingJing, '灵晶芽', 'Crystal Bud', Guang, Purple, Wide, 38, 1.8, 64, 'a purple crystal growing two leaves', '闪闪发光，而且会瞄准。', 'Sparkles. Aims.'),
  hero(HeroId.XiangPuMao, '香蒲猫', 'Cattail Cat', Shui, Blue, Wide, 38, 1.8, 38, 'a cat with a cattail for a tail', '喵。然后到处是水。', 'Meow. Then water everywhere.'),
  hero(HeroId.HuoJu, '火炬花', 'Torch Lily', Huo, Blue, Field, 30, 2, 42, 'a red and yellow torch lily burning brightly', '不打架，只负责给大家加油。', 'Does not fight. Warms everybody up.'),
  hero(HeroId.SiBaDaZhu, '斯巴达竹', 'Spartan Bamboo', WuLi, Purple, Around, 42, 1.6, 68, 'a bamboo stalk with a crested helmet and spear', '这——里——是——花——园！', 'This! Is! Gardening!', { leaves: { bleed: 2 } }),
  hero(HeroId.LaBi, '辣笔小椒', 'Chili Crayon', Huo, Purple, Column, 44, 1.6, 72, 'an orange crayon with a chili tip', '它画的太阳，真的很烫。', 'The suns it draws are real.', { leaves: { burn: 1.5 } }),
  hero(HeroId.PuTaoQiu, '葡萄球', 'Grape Bouncer', Du, Purple, Column, 42, 1.7, 46, 'a bunch of grapes with a bouncy grin', '踩一脚，毒汁满天飞。', 'Step on it. Go on.', { leaves: { poison: 2 }, bullet: 'putaoqiu_1' }),
  hero(HeroId.XJChuanZhang, '香蕉船长', 'Captain Banana', An, Purple, Row, 40, 1.8, 50, 'a banana with a pirate hat and an eye patch', '全体船员，剥皮！', 'All hands, peel!'),
  hero(HeroId.WoGua, '跺脚倭瓜', 'Stomping Squash', Tu, Purple, Around, 54, 2.4, 0, 'a heavy green squash with angry brows', '它跳起来，地就知道了。', 'When it jumps, the ground knows.', { bullet: 'wogua_1' }),
  hero(HeroId.MeiGui, '玫瑰女爵', 'Lady Rose', Guang, Purple, Column, 44, 1.7, 0, 'a red rose with a small crown', '优雅，但别碰花茎。', 'Graceful. Mind the stem.'),
  hero(HeroId.TieChuiLan, '铁锤兰', 'Hammer Orchid', Guang, Purple, Around, 46, 1.9, 0, 'a white orchid swinging a golden hammer', '判你今晚不许进花园。', 'Order in the garden!'),
  hero(HeroId.LuWei, '雷鸣芦苇', 'Thunder Reed', Shui, Blue, Around, 42, 1.8, 54, 'a slim reed crackling with blue lightning', '天气预报从不看，它就是天气。', 'Skips the forecast. It is the forecast.'),
  hero(HeroId.LiuLian, '榴莲霸', 'Durian Bruiser', Tu, Purple, Around, 46, 1.9, 0, 'a spiky durian flexing', '爱它的人很爱，僵尸除外。', 'You love it or you run.'),
  hero(HeroId.HuoLongGuo, '火龙果', 'Dragon Fruit', Huo, Purple, Around, 44, 2, 0, 'a pink dragon fruit with little wings', '小小的身体，大大的火气。', 'Small dragon, big temper.', { leaves: { burn: 1.5 } }),
  hero(HeroId.DiShuiBingLian, '滴水冰莲', 'Icedrop Lotus', Shui, Purple, Column, 42, 1.7, 0, 'a blue lotus with a hanging ice drop', '滴水能穿石，也能穿僵尸。', 'Drip by drip, through stone and zombie.'),
  hero(HeroId.DaZuiHua, '大嘴花', 'Bigmouth Bloom', An, Purple, Around, 46, 2, 0, 'a purple flower that is mostly mouth', '胃口很好，谢谢关心。', 'Appetite: excellent, thank you.'),
  hero(HeroId.XiangMuGongShou, '橡木弓手', 'Oak Archer', WuLi, Purple, Wide, 40, 1.7, 0, 'a small oak tree with a green hood and bow', '百年老树，百步穿杨。', 'A hundred rings, a hundred bullseyes.'),
  hero(HeroId.LianXiaoPeng, '莲小蓬', 'Podling', WuLi, Purple, Column, 44, 1.7, 0, 'a lotus pod boy with clenched fists', '生气的时候，别靠太近。', 'Cute, until it is cross.'),
  hero(HeroId.ELi, '鳄梨', 'Gator Pear', Tu, Purple, Wide, 44, 1.8, 0, 'an avocado with a crocodile tail and teeth', '软心肠，硬牙口。', 'Soft inside. Teeth outside.'),
];
