/** Which part of a stage's strength a zombie takes, and how it looks and walks. */
export interface MonsterKind {
  /**
   * Must be unique. monsterRow makes the text ids from it, such as monster_word_1 or
   * monster_hello_71, and modelOf adds it to 150000, so a new id also means new texts and another
   * model number. A skill's summon names its kind by the same number.
   */
  id: number;
  /**
   * monsterRow sets it before word.sc with a full-width colon, and the result is the Chinese text
   * of monster_word. The row's name does not use it.
   */
  sc: string;
  /**
   * Goes into the row twice: bare as name, without passing through text, and again before word.en,
   * which gives "Shuffler: Slow, but it never gives up." for kind 1.
   */
  en: string;
  /**
   * Written without the zombie's name, since monsterRow puts the name and a colon in front; a name
   * in here would show twice. Both languages are required because they go to text together under
   * one id.
   */
  word: { sc: string; en: string };
  /** Health beside that of a plain zombie. */
  hp: number;
  /** Pixels per second. */
  speed: readonly [min: number, max: number];
  /** What the base loses when it arrives. */
  attack: number;
  /**
   * Smaller number first; the pair goes unchanged to size_min and size_max. Two equal numbers
   * leave no spread. The size does not follow the rank: kind 23, a Normal, reaches 1.3 while the
   * bosses stand at 1.
   */
  size: readonly [min: number, max: number];
  /**
   * Also decides how often the zombie is introduced: monsterRow sets describe_type to 1 for a Boss
   * and to 0 for the other two. Turning an Elite into a Boss would thus change its introduction
   * from once for good to once a battle.
   */
  type: MonsterType;
  /** The main stage where it is met first. */
  from: number;
  /** Resistance by race, per 10000; below 0 it takes more. */
  def?: Partial<Record<Element, number>>;
  /** Buff kind → the share of its time that is cut, per 10000. */
  control?: Readonly<Record<number, number>>;
  /**
   * monsterRow does not read this list. Its skill column is the string that the caller passes, and
   * the list for the screens passes none, so a skill added here reaches a row only if the caller
   * turns it into that string. A kind can have several, as kind 73 has types 5 and 4.
   */
  skills?: readonly MonsterSkill[];
  /** Rows of the control table that it likes. */
  ctrl?: readonly number[];
  /** For the artists: an icon name, what it wears, and its tint. */
  look: { icon: string; wears: string; tint: string };
  /**
   * Each pair must keep Chinese first, because monsterRow spreads it into text as the arguments
   * after the id. hello fills boss_dec1 and bye fills boss_dec2; without says both columns are
   * empty strings. Only bosses speak in MONSTERS, though the types do not demand it.
   */
  says?: { hello: readonly [sc: string, en: string]; bye: readonly [sc: string, en: string] };
}

/**
 * Numbered from 0 in this order: Normal 0, Elite 1, Boss 2. monsterRow writes the number into
 * monster_type and compares it with the Boss of the MonsterType that it imports from the battle
 * enums, so both must agree in names and numbers. A member inserted in the middle would shift
 * those after it.
 */
export enum MonsterType {
  Normal,
  /**
   * In MONSTERS the ranks do not overlap in health: Normal kinds end at 11, elites run from 12 to
   * 16 and bosses start at 45. Nothing checks this when a kind is added.
   */
  Elite,
  Boss,
}
/**
 * The keys of def. monsterRow asks for each by name and writes 0 where a kind has none, so kind 2
 * with fire at -1000 gets 0 in the other six columns. A new element also needs its own column and
 * call there; added here alone it compiles but reaches no row.
 */
export type Element = 'physics' | 'water' | 'dark' | 'poison' | 'fire' | 'soil' | 'light';

/**
 * The type of a skill settles which optional fields it needs, but the compiler does not enforce
 * the pairing. In MONSTERS types 1 to 4 carry a summon, types 5, 6, 8 and 10 carry parm, and types
 * 7 and 9 have just every.
 */
export interface MonsterSkill {
  /**
   * Types 3, 4 and 5 stand without every in MONSTERS, the others with it: kind 18 plays type 1
   * every 5 seconds, while kind 10 has type 3 with no interval. It is a plain number, so a wrong
   * one passes the compiler.
   */
  type: number;
  /** Seconds between two plays. */
  every?: number;
  /** What it summons, by kind. */
  summon?: { kind: number; count: number; exp: number; gap: number };
  /** The other numbers, by their place. */
  parm?: Partial<Record<2 | 3 | 7, number>>;
}

/**
 * Short names for the rows below. This line has to follow the enum, whose object exists only once
 * its declaration has run, and precede MONSTERS, which reads the three constants while the module
 * loads.
 */
const { Normal, Elite, Boss } = MonsterType;
/**
 * The common pace, so a change here moves all kinds that name it at once. as const keeps it a pair
 * of exactly two numbers; as a plain number[] it would not fit the type of speed.
 */
const WALK = [34, 44] as const;
/**
 * The rows that name it hold this one array, not copies. as const makes the compiler refuse a
 * write to it, which would otherwise resize all of those kinds together.
 */
const PLAIN = [0.9, 1] as const;

/** Ids never change: the daily challenge and saved battles name them. */
export const MONSTERS: readonly MonsterKind[] = [
  { id: 1, sc: '慢吞吞僵尸', en: 'Shuffler', word: { sc: '走得慢，但从不放弃。', en: 'Slow, but it never gives up.' }, hp: 1, speed: WALK, attack: 100, size: PLAIN, type: Normal, from: 1, look: { icon: 'man-zombie', wears: 'a torn jacket', tint: 'green' } },
  { id: 2, sc: '花盆僵尸', en: 'Potty', word: { sc: '头顶花盆，结实一倍。', en: 'Twice as tough under its flowerpot.' }, hp: 2, speed: WALK, attack: 100, size: PLAIN, type: Normal, from: 1, def: { fire: -1000 }, look: { icon: 'potted-plant', wears: 'an upturned flowerpot', tint: 'terracotta' } },
  { id: 3, sc: '晨跑僵尸', en: 'Jogger', word: { sc: '跑得飞快，身子单薄。', en: 'Very fast, rather thin.' }, hp: 0.7, speed: [66, 80], attack: 80, size: [0.8, 0.9], type: Normal, from: 2, look: { icon: 'running-shoe', wears: 'a headband and shorts', tint: 'yellow' } },
  { id: 4, sc: '雨衣僵尸', en: 'Drizzle', word: { sc: '不怕水系攻击。', en: 'Water runs off it.' }, hp: 1.6, speed: WALK, attack: 100, size: PLAIN, type: Normal, from: 4, def: { water: 4000, poison: -2000 }, look: { icon: 'umbrella', wears: 'a yellow raincoat', tint: 'blue' } },
  { id: 5, sc: '锅盖僵尸', en: 'Panhandler', word: { sc: '锅盖挡住物理攻击。', en: 'Its lid stops plain blows.' }, hp: 2.2, speed: WALK, attack: 120, size: PLAIN, type: Normal, from: 5, def: { physics: 3500, fire: -1500 }, look: { icon: 'shallow-pan-of-food', wears: 'a pan for a shield', tint: 'grey' } },
  { id: 6, sc: '小不点僵尸', en: 'Nipper', word: { sc: '个子小，数量多。', en: 'Small, but there are many.' }, hp: 0.4, speed: [44, 54], attack: 50, size: [0.6, 0.7], type: Normal, from: 3, look: { icon: 'baby-bottle', wears: 'a baby bonnet', tint: 'lime' } },
  { id: 7, sc: '木桶僵尸', en: 'Cooper', word: { sc: '躲在桶里，又慢又硬。', en: 'Hides in a barrel: slow and hard.' }, hp: 4, speed: [26, 32], attack: 150, size: [1, 1.1], type: Normal, from: 7, def: { fire: -2500 }, look: { icon: 'wood', wears: 'a wooden barrel', tint: 'brown' } },
  { id: 8, sc: '滑板僵尸', en: 'Skater', word: { sc: '左右乱窜，难以瞄准。', en: 'Zigzags across the lawn.' }, hp: 1.2, speed: [90, 110], attack: 90, size: PLAIN, type: Normal, from: 8, ctrl: [4], look: { icon: 'skateboard', wears: 'a cap and a skateboard', tint: 'orange' } },
  { id: 9, sc: '消防僵尸', en: 'Hoser', word: { sc: '火烧不动它。', en: 'Fire does not bother it.' }, hp: 2.2, speed: WALK, attack: 120, size: PLAIN, type: Normal, from: 11, def: { fire: 4500, water: -2000 }, control: { 5: 5000 }, look: { icon: 'fire-engine', wears: 'a red helmet', tint: 'red' } },
  { id: 10, sc: '俄罗斯套娃僵尸', en: 'Nester', word: { sc: '倒下后还有两个。', en: 'Fell one, meet two.' }, hp: 1.6, speed: WALK, attack: 100, size: PLAIN, type: Normal, from: 9, skills: [{ type: 3, summon: { kind: 6, count: 2, exp: 0, gap: 0.1 } }], look: { icon: 'nesting-dolls', wears: 'a painted shell', tint: 'pink' } },
  { id: 11, sc: '大厨僵尸', en: 'Stirrer', word: { sc: '尝遍百毒，毒不倒。', en: 'Has tasted worse than poison.' }, hp: 2, speed: WALK, attack: 120, size: PLAIN, type: Normal, from: 14, def: { poison: 4500, dark: -2000 }, control: { 8: 5000 }, look: { icon: 'cooking', wears: 'a chef hat and a ladle', tint: 'white' } },
  { id: 12, sc: '墨镜僵尸', en: 'Cool Dude', word: { sc: '强光也晃不了它的眼。', en: 'No light is too bright for it.' }, hp: 2, speed: WALK, attack: 120, size: PLAIN, type: Normal, from: 17, def: { light: 4500, physics: -1500 }, look: { icon: 'sunglasses', wears: 'dark glasses', tint: 'purple' } },
  { id: 13, sc: '绕路僵尸', en: 'Wanderer', word: { sc: '总从旁边溜进来。', en: 'Always comes in from the side.' }, hp: 1.8, speed: [50, 60], attack: 100, size: PLAIN, type: Normal, from: 12, ctrl: [6], look: { icon: 'compass', wears: 'a backpack', tint: 'olive' } },
  { id: 14, sc: '泥巴僵尸', en: 'Muddy', word: { sc: '泥巴护体，不怕土系。', en: 'At home in the dirt.' }, hp: 2.5, speed: WALK, attack: 120, size: PLAIN, type: Normal, from: 20, def: { soil: 4500, water: -2500 }, look: { icon: 'pile-of-poo', wears: 'a coat of mud', tint: 'brown' } },
  { id: 15, sc: '夜猫子僵尸', en: 'Night Owl', word: { sc: '黑暗是它的老朋友。', en: 'An old friend of the dark.' }, hp: 2.2, speed: WALK, attack: 120, size: PLAIN, type: Normal, from: 23, def: { dark: 4500, light: -2500 }, control: { 9: 6000 }, look: { icon: 'owl', wears: 'a night cap', tint: 'indigo' } },
  { id: 16, sc: '雪人僵尸', en: 'Snowball', word: { sc: '冻不住，但怕火。', en: 'Cannot be frozen, hates fire.' }, hp: 3, speed: WALK, attack: 130, size: [1, 1.1], type: Normal, from: 26, def: { water: 5000, fire: -4000 }, control: { 1: 8000, 2: 10000 }, look: { icon: 'snowman', wears: 'a scarf and a carrot', tint: 'ice' } },
  { id: 17, sc: '宇航员僵尸', en: 'Orbiter', word: { sc: '不会眩晕，也不会被缠住。', en: 'Never dizzy, never tangled.' }, hp: 2.6, speed: WALK, attack: 130, size: PLAIN, type: Normal, from: 30, control: { 3: 8000, 7: 8000, 14: 8000 }, look: { icon: 'rocket', wears: 'a space suit', tint: 'silver' } },
  { id: 18, sc: '摇滚僵尸', en: 'Rocker', word: { sc: '每隔一会儿就招来歌迷。', en: 'Calls its fans every now and then.' }, hp: 4, speed: [28, 34], attack: 150, size: [1, 1.1], type: Normal, from: 33, skills: [{ type: 1, every: 5, summon: { kind: 6, count: 2, exp: 0, gap: 0.2 } }], look: { icon: 'guitar', wears: 'spiky hair and a guitar', tint: 'magenta' } },
  { id: 19, sc: '石像僵尸', en: 'Statue', word: { sc: '硬得像石头，因为它就是。', en: 'Hard as stone, being stone.' }, hp: 8, speed: [20, 26], attack: 200, size: [1, 1.1], type: Normal, from: 37, def: { soil: 3000, physics: 2500, water: -2000 }, look: { icon: 'moai', wears: 'moss', tint: 'stone' } },
  { id: 20, sc: '忍者僵尸', en: 'Tiptoe', word: { sc: '神出鬼没，一跃而下。', en: 'Leaps down where you least expect it.' }, hp: 1.6, speed: [90, 105], attack: 110, size: [0.8, 0.9], type: Normal, from: 41, ctrl: [5], look: { icon: 'ninja', wears: 'a black hood', tint: 'black' } },
  { id: 21, sc: '幽灵僵尸', en: 'Wisp', word: { sc: '拳头打不着，怕光。', en: 'Fists pass through it. Light does not.' }, hp: 2.5, speed: [44, 52], attack: 120, size: PLAIN, type: Normal, from: 45, def: { physics: 5000, dark: 3000, light: -4000 }, look: { icon: 'ghost', wears: 'a bed sheet', tint: 'white' } },
  { id: 22, sc: '铁皮僵尸', en: 'Tinny', word: { sc: '没有血，也不怕毒。', en: 'No blood, no poison.' }, hp: 4.5, speed: [30, 36], attack: 160, size: PLAIN, type: Normal, from: 50, def: { poison: 5000, physics: 2000, light: -3000 }, control: { 4: 10000, 8: 10000, 6: 10000 }, look: { icon: 'robot', wears: 'rusty plates', tint: 'steel' } },
  { id: 23, sc: '胖墩僵尸', en: 'Tubby', word: { sc: '午饭吃太多，血也特别多。', en: 'Had a big lunch. Has a lot of health.' }, hp: 11, speed: [18, 24], attack: 250, size: [1.2, 1.3], type: Normal, from: 56, look: { icon: 'hamburger', wears: 'a bib', tint: 'orange' } },
  { id: 24, sc: '海盗僵尸', en: 'Deckhand', word: { sc: '从两侧登陆。', en: 'Lands from both sides.' }, hp: 3, speed: [55, 65], attack: 140, size: PLAIN, type: Normal, from: 62, def: { dark: 2500 }, ctrl: [7], look: { icon: 'pirate-flag', wears: 'a striped shirt and a hook', tint: 'navy' } },

  { id: 31, sc: '举重冠军', en: 'Weightlifter', word: { sc: '受重伤会猛冲一步。', en: 'Lunges when it is badly hurt.' }, hp: 12, speed: [26, 30], attack: 300, size: [1.2, 1.2], type: Elite, from: 4, skills: [{ type: 5, parm: { 2: 4000, 3: 50 } }], look: { icon: 'person-lifting-weights', wears: 'a champion belt', tint: 'gold' } },
  { id: 32, sc: '生锈骑士', en: 'Rusty Knight', word: { sc: '盔甲生了锈，依然很硬。', en: 'The armour rusts. It still holds.' }, hp: 16, speed: [24, 28], attack: 300, size: [1.2, 1.2], type: Elite, from: 13, def: { physics: 4000, water: -2500 }, look: { icon: 'shield', wears: 'rusty armour', tint: 'rust' } },
  { id: 33, sc: '沼泽女巫', en: 'Bog Witch', word: { sc: '不断熬出新的小僵尸。', en: 'Keeps brewing little ones.' }, hp: 12, speed: [24, 28], attack: 300, size: [1.1, 1.2], type: Elite, from: 21, def: { poison: 4000, fire: -2000 }, skills: [{ type: 1, every: 5, summon: { kind: 6, count: 3, exp: 50, gap: 0.2 } }], look: { icon: 'woman-mage', wears: 'a pointed hat', tint: 'swamp' } },
  { id: 34, sc: '打更人', en: 'Night Watch', word: { sc: '敲一声锣，植物就发晕。', en: 'One beat of its gong and plants are dizzy.' }, hp: 15, speed: [24, 28], attack: 300, size: [1.2, 1.2], type: Elite, from: 31, def: { dark: 3000, light: -2500 }, skills: [{ type: 6, every: 6, parm: { 2: 1.5 } }], look: { icon: 'bell', wears: 'a gong', tint: 'bronze' } },
  { id: 35, sc: '魔术师', en: 'Trickster', word: { sc: '把两株植物变换位置。', en: 'Swaps two of your plants.' }, hp: 15, speed: [24, 28], attack: 300, size: [1.1, 1.2], type: Elite, from: 43, skills: [{ type: 9, every: 7 }], look: { icon: 'top-hat', wears: 'a top hat and a cape', tint: 'violet' } },
  { id: 36, sc: '牧羊人', en: 'Shepherd', word: { sc: '把植物变成小羊。', en: 'Turns a plant into a lamb.' }, hp: 16, speed: [24, 28], attack: 300, size: [1.2, 1.2], type: Elite, from: 58, skills: [{ type: 10, every: 7, parm: { 2: 3 } }], look: { icon: 'ewe', wears: 'a crook and a woolly coat', tint: 'cream' } },

  { id: 71, sc: '发霉市长', en: 'Mayor Mould', word: { sc: '受伤就会往前冲，别让它靠近！', en: 'Charges when hurt. Keep it away!' }, hp: 45, speed: [16, 18], attack: 600, size: [1, 1], type: Boss, from: 5, skills: [{ type: 5, parm: { 2: 4000, 3: 50 } }], look: { icon: 'man-in-tuxedo', wears: 'a mayor chain and mould', tint: 'green' }, says: { hello: ['这片草坪，我要了！', 'I will take this lawn!'], bye: ['我……还会连任的……', 'I will… be re-elected…'] } },
  { id: 72, sc: '雨天船长', en: 'Captain Puddle', word: { sc: '不怕水，身边总有水手。', en: 'Loves water, never sails alone.' }, hp: 55, speed: [16, 18], attack: 600, size: [1, 1], type: Boss, from: 10, def: { water: 4000, fire: -2000 }, skills: [{ type: 2, every: 6, summon: { kind: 4, count: 3, exp: 50, gap: 0.4 } }], look: { icon: 'anchor', wears: 'a captain hat and rubber boots', tint: 'blue' }, says: { hello: ['涨潮了，小的们！', 'The tide is in, lads!'], bye: ['退……退潮了……', 'Tide… out…'] } },
  { id: 73, sc: '烧烤大王', en: 'Grill King', word: { sc: '火里来火里去，怕水。', en: 'Walks through fire. Fears water.' }, hp: 60, speed: [16, 18], attack: 700, size: [1, 1], type: Boss, from: 15, def: { fire: 5000, water: -3000 }, skills: [{ type: 5, parm: { 2: 6000, 3: 30 } }, { type: 4, summon: { kind: 9, count: 4, exp: 50, gap: 0.3 } }], look: { icon: 'meat-on-bone', wears: 'an apron and a crown', tint: 'red' }, says: { hello: ['今晚吃烤蔬菜！', 'Grilled greens tonight!'], bye: ['火……灭了……', 'The fire… is out…'] } },
  { id: 74, sc: '指挥家', en: 'The Maestro', word: { sc: '一挥棒，全场植物停下。', en: 'One wave, and all plants pause.' }, hp: 65, speed: [15, 17], attack: 700, size: [1, 1], type: Boss, from: 20, def: { light: 3000 }, skills: [{ type: 8, every: 8, parm: { 2: 1.5 } }], look: { icon: 'musical-score', wears: 'tails and a baton', tint: 'black' }, says: { hello: ['安静！演出开始！', 'Silence! We begin!'], bye: ['安……安可……', 'En… encore…'] } },
  { id: 75, sc: '稻草人领主', en: 'Lord Scarecrow', word: { sc: '倒下时稻草里钻出一群小僵尸。', en: 'Its straw is full of little ones.' }, hp: 70, speed: [16, 18], attack: 700, size: [1, 1], type: Boss, from: 25, def: { soil: 3500, fire: -3500 }, skills: [{ type: 3, summon: { kind: 6, count: 10, exp: 30, gap: 0.1 } }], look: { icon: 'sheaf-of-rice', wears: 'a straw hat and patches', tint: 'straw' }, says: { hello: ['乌鸦怕我，你呢？', 'Crows fear me. You?'], bye: ['散……散架了……', 'Falling… apart…'] } },
  { id: 76, sc: '冰箱怪', en: 'The Fridge', word: { sc: '冻不住，打开门就放出雪人。', en: 'Cannot freeze. Its door keeps opening.' }, hp: 75, speed: [14, 16], attack: 800, size: [1, 1], type: Boss, from: 30, def: { water: 5000, fire: -3000 }, control: { 1: 8000, 2: 10000 }, skills: [{ type: 1, every: 7, summon: { kind: 16, count: 2, exp: 50, gap: 0.4 } }], look: { icon: 'ice', wears: 'an open fridge', tint: 'ice' }, says: { hello: ['给你们降降温！', 'Time to chill!'], bye: ['停……停电了……', 'Power… cut…'] } },
  { id: 77, sc: '集市骗子', en: 'The Swindler', word: { sc: '转眼间植物就换了位置。', en: 'Look away, and your plants have moved.' }, hp: 75, speed: [16, 18], attack: 800, size: [1, 1], type: Boss, from: 35, def: { dark: 3500 }, skills: [{ type: 9, every: 5 }], look: { icon: 'game-die', wears: 'a checked suit and dice', tint: 'purple' }, says: { hello: ['猜猜它在哪只杯子下？', 'Which cup is it under?'], bye: ['我……认输……', 'I… fold…'] } },
  { id: 78, sc: '夜王', en: 'The Night King', word: { sc: '用黑光带走一株植物。', en: 'Its dark beam takes a plant away.' }, hp: 80, speed: [15, 17], attack: 800, size: [1, 1], type: Boss, from: 40, def: { dark: 5000, light: -3000 }, skills: [{ type: 7, every: 10 }], look: { icon: 'man-vampire', wears: 'a cape with stars', tint: 'midnight' }, says: { hello: ['晚安，小草们。', 'Good night, little weeds.'], bye: ['天……亮了……', 'It is… dawn…'] } },
  { id: 79, sc: '石头公爵', en: 'Duke Granite', word: { sc: '又慢又硬，水滴能穿石。', en: 'Slow and hard. Water wears stone.' }, hp: 110, speed: [11, 13], attack: 1000, size: [1, 1], type: Boss, from: 50, def: { soil: 5000, physics: 3000, water: -4000 }, control: { 12: 8000 }, look: { icon: 'rock', wears: 'a stone crown', tint: 'granite' }, says: { hello: ['我……已经……站了……千年……', 'I have… stood… for ages…'], bye: ['碎……了……', 'Crack…'] } },
  { id: 80, sc: '毒雾夫人', en: 'Madam Miasma', word: { sc: '不怕毒，召来随从。', en: 'Breathes poison, keeps servants.' }, hp: 85, speed: [15, 17], attack: 900, size: [1, 1], type: Boss, from: 60, def: { poison: 6000, fire: -2500 }, control: { 8: 10000 }, skills: [{ type: 2, every: 7, summon: { kind: 11, count: 3, exp: 50, gap: 0.4 } }], look: { icon: 'lotion-bottle', wears: 'a veil and perfume', tint: 'toxic' }, says: { hello: ['闻闻我的新香水？', 'Do try my perfume.'], bye: ['香……散了……', 'It… fades…'] } },
  { id: 81, sc: '羊群之主', en: 'The Ram Lord', word: { sc: '一声号角，植物变成小羊。', en: 'One horn call, one more lamb.' }, hp: 90, speed: [16, 18], attack: 900, size: [1, 1], type: Boss, from: 70, def: { light: 3000, soil: 3000 }, skills: [{ type: 10, every: 6, parm: { 2: 3 } }, { type: 5, parm: { 2: 4000, 3: 50 } }], look: { icon: 'ram', wears: 'golden horns', tint: 'gold' }, says: { hello: ['咩——都听我的！', 'Baa! Mine, all mine!'], bye: ['咩……', 'Baa…'] } },
  { id: 82, sc: '终极园丁', en: 'The Last Gardener', word: { sc: '它曾经最爱花，如今只爱铲子。', en: 'It once loved flowers. Now it has a spade.' }, hp: 120, speed: [13, 15], attack: 1000, size: [1, 1], type: Boss, from: 80, def: { physics: 2500, water: 2500, fire: 2500, soil: 2500, poison: 2500, dark: 2500 }, skills: [{ type: 8, every: 9, parm: { 2: 1.5 } }, { type: 2, every: 8, summon: { kind: 14, count: 3, exp: 50, gap: 0.4 } }], look: { icon: 'man-farmer', wears: 'a giant spade and a straw hat', tint: 'moss' }, says: { hello: ['杂草，一根不留。', 'No weed shall stand.'], bye: ['也许……明年春天……', 'Perhaps… next spring…'] } },
];

/**
 * Throws for an unknown id, so callers need no check for undefined. Valid ids are 1 to 24, 31 to
 * 36 and 71 to 82: kindOf(31) gives the Weightlifter, while kindOf(25) throws.
 */
export function kindOf(id: number): MonsterKind {
  // Ids have gaps, so they cannot serve as indexes: kind 31 stands at index 24. The search runs
  // from the start of the list on each call, and if two kinds shared an id, the later one would
  // never be found.
  const kind = MONSTERS.find((one) => one.id === id);
  // A wrong id stops here with its number in the message, instead of failing later when a field of
  // undefined is read. The check also narrows the type, so the return needs no cast.
  if (kind === undefined) throw new Error(`No zombie ${id}`);
  // This is the object in MONSTERS itself, and its fields are not readonly. A caller that needs
  // other numbers, such as a stage's own health, must keep them beside it, as monsterRow does with
  // its hp argument; writing to the kind would change it for all readers.
  return kind;
}
