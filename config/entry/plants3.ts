import { HeroId } from '../ids';
import { Blue, Green, type PlantSource, Purple } from './plant';

/** Heroes 25 to 36. */
export const plants3: readonly PlantSource[] = [
  {
    hero: HeroId.YouYuMoGu,
    own: [
      [
        220,
        Green,
        'smoke-bomb',
        '忧郁毒雾：伤害+{0}%，并使僵尸中毒',
        'gloomy mist: +{0}% and poison',
        [30],
        {
          later: [
            [586, [50]],
            [702, [80]],
          ],
        },
      ],
      [221, Green, 'beams-aura', '毒雾范围+{0}%', 'the mist spreads {0}% further', [15], { times: 3 }],
      [
        224,
        Green,
        'mushroom-house',
        '攻击力+{0}%',
        'hits {0}% harder',
        [25],
        {
          kind: 1002,
          times: 5,
          later: [
            [587, [40]],
            [703, [60]],
          ],
        },
      ],
      [
        222,
        Green,
        'poison',
        '中毒伤害+{0}%',
        'poison hurts {0}% more',
        [40],
        {
          kind: 1102,
          times: 3,
          later: [
            [588, [60]],
            [704, [90]],
          ],
        },
      ],
      [223, Blue, 'death-juice', '雾中的持续伤害+{0}%', 'lingering damage in the mist +{0}%', [30], { times: 3 }],
      [225, Blue, 'cloud-ring', '雾中的僵尸受到伤害+{0}%', 'zombies in the mist take {0}% more', [10], { times: 3 }],
      [
        226,
        Purple,
        'tearing',
        '有{0}%几率让僵尸哭着逃跑{1}秒',
        'may send them off crying for {1} s: {0}%',
        [15, 1.5],
        {
          later: [
            [589, [22, 2]],
            [705, [30, 2]],
          ],
        },
      ],
    ],
    hidden: [
      [332, Green, 'empty-hourglass', '中毒与恐惧+{0}秒', 'poison and fear last {0} s longer', [0.3], { times: 2 }],
    ],
    genes: [
      [438, Blue, 'drop', '中毒与恐惧再+{0}秒', 'poison and fear last {0} s longer still', [0.5], { after: [220] }],
      [
        383,
        Purple,
        'cracked-shield',
        '雾中的僵尸防御-{0}%',
        'zombies in the mist lose {0}% defense',
        [10],
        { times: 2 },
      ],
      [
        382,
        Purple,
        'fog',
        '每中毒{0}次，全场僵尸中毒',
        'after {0} poisonings the whole field is poisoned',
        [60],
        { after: [220] },
      ],
    ],
  },
  {
    hero: HeroId.NanGua,
    own: [
      [
        227,
        Green,
        'flame-spin',
        '攻击时有{0}%几率召来火旋风',
        'may call a whirl of fire: {0}%',
        [20],
        {
          later: [
            [592, [25]],
            [707, [30]],
          ],
        },
      ],
      [
        230,
        Green,
        'pumpkin-lantern',
        '燃烧伤害+{0}%',
        'fire hurts {0}% more',
        [40],
        {
          kind: 1107,
          times: 3,
          later: [
            [593, [60]],
            [708, [90]],
          ],
        },
      ],
      [231, Green, 'candle-light', '火旋风几率+{0}%', 'whirls come {0}% more often', [10], { times: 3, after: [227] }],
      [228, Green, 'pumpkin', '眩晕时间+{0}秒', 'stuns {0} s longer', [0.4], { times: 2 }],
      [229, Blue, 'flame-tunnel', '每次召来{0}道火旋风', 'calls {0} whirls at once', [2], { after: [227] }],
      [
        232,
        Blue,
        'lantern-flame',
        '火旋风持续+{0}秒',
        'whirls last {0} s longer',
        [1],
        {
          times: 2,
          after: [227],
          later: [
            [594, [1.5]],
            [709, [2]],
          ],
        },
      ],
      [
        233,
        Purple,
        'burning-meteor',
        '召唤够多火旋风后，重击全场{1}%',
        'after enough whirls everything takes {1}%',
        [0, 250],
        {
          after: [227],
          later: [
            [595, [0, 350]],
            [710, [0, 500]],
          ],
        },
      ],
    ],
    genes: [
      [384, Blue, 'fire-bowl', '火圈变大{0}%', 'burning ground grows by {0}%', [40], { times: 2 }],
      [439, Purple, 'fire-tail', '火旋风伤害+{0}%', 'whirls hurt {0}% more', [150], { after: [227] }],
      [
        385,
        Purple,
        'celebration-fire',
        '有{0}%几率降下火雨，造成{1}%伤害',
        'fire may rain down for {1}%: {0}%',
        [15, 150, 1],
      ],
    ],
  },
  {
    hero: HeroId.DaLiHua,
    own: [
      [
        234,
        Green,
        'flowers',
        '击杀时有{0}%几率爆出{1}片追踪花瓣',
        'kills may burst into {1} homing petals: {0}%',
        [40, 2],
        {
          later: [
            [597, [50, 2]],
            [712, [60, 3]],
          ],
        },
      ],
      [237, Green, 'flower-star', '花瓣几率+{0}%', 'petals come {0}% more often', [15], { times: 3, after: [234] }],
      [239, Green, 'flower-twirl', '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 4 }],
      [
        235,
        Blue,
        'flower-emblem',
        '每击杀{0}只恐惧的僵尸，伤害+{1}%',
        '+{1}% for every {0} scared zombies felled',
        [3, 15],
      ],
      [
        238,
        Blue,
        'butterfly-flower',
        '多爆出{0}片花瓣',
        '{0} more petal',
        [1],
        {
          after: [234],
          later: [
            [598, [2]],
            [713, [3]],
          ],
        },
      ],
      [236, Blue, 'triple-scratches', '每次多射两片花瓣', 'two more petals each shot'],
      [
        240,
        Purple,
        'spiky-explosion',
        '花瓣命中时爆炸',
        'petals explode where they hit',
        [1],
        {
          later: [
            [599, [1.3]],
            [714, [1.6]],
          ],
        },
      ],
    ],
    genes: [
      [387, Blue, 'dandelion-flower', '每{0}秒飞出{1}片追踪花瓣', 'every {0} s {1} homing petals', [5, 4]],
      [
        440,
        Purple,
        'rosa-shield',
        '每级伤害提高到+{0}%',
        'each step rises to +{0}%',
        [30],
        {
          after: [235],
          later: [
            [600, [45]],
            [715, [60]],
          ],
        },
      ],
      [
        386,
        Purple,
        'shadow-follower',
        '有{0}%几率影袭，造成{1}%伤害',
        'its shadow may strike for {1}%: {0}%',
        [20, 300],
      ],
    ],
  },
  {
    hero: HeroId.KFDou,
    own: [
      [
        242,
        Green,
        'high-punch',
        '对流血或腐蚀的僵尸有{0}%几率暴击',
        'bleeding or rotting zombies: {0}% critical',
        [25],
      ],
      [244, Green, 'black-belt', '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [246, Green, 'van-damme-split', '暴击几率+{0}%', '{0}% more often', [15], { times: 3, after: [242] }],
      [
        241,
        Blue,
        'meditation',
        '醒{1}秒睡{2}秒，醒来精神百倍',
        'sleeps {2} s for every {1} s awake, and wakes fresh',
        [0, 8, 2],
        {
          later: [
            [602, [0, 10, 2]],
            [717, [0, 12, 1.5]],
          ],
        },
      ],
      [
        243,
        Green,
        'night-sleep',
        '睡眠时间-{0}秒',
        'sleeps {0} s less',
        [0.4],
        {
          times: 2,
          after: [241],
          later: [
            [603, [0.5]],
            [718, [0.6]],
          ],
        },
      ],
      [
        245,
        Blue,
        'flying-dagger',
        '每{0}秒飞出{1}把剑，定住僵尸',
        'every {0} s {1} swords that root',
        [5, 3, 120, 1],
        {
          later: [
            [604, [4, 4, 150, 1.2]],
            [719, [3.5, 5, 180, 1.5]],
          ],
        },
      ],
      [247, Purple, 'master-of-arms', '击杀{0}只僵尸后伤害+{1}%', 'after {0} kills: +{1}%', [6, 80]],
    ],
    genes: [
      [388, Blue, 'shining-sword', '飞剑定身+{0}秒', 'swords root {0} s longer', [0.5], { after: [245] }],
      [441, Purple, 'fist', '暴击伤害+{0}%', 'critical hits hurt {0}% more', [150], { after: [242] }],
      [389, Purple, 'swords-emblem', '飞剑会追踪僵尸', 'swords find their way', [], { after: [245] }],
    ],
    rest: [
      [605, Purple, 'boxing-glove', '攻击力+{0}%', 'hits {0}% harder', [60], { kind: 1002, later: [[720, [100]]] }],
    ],
  },
  {
    hero: HeroId.LingJing,
    own: [
      [
        400,
        Green,
        'crystal-shine',
        '有{0}%几率射出{1}枚晶弹',
        'may launch {1} crystal dart: {0}%',
        [30, 1, 120],
        {
          later: [
            [607, [40, 1, 150]],
            [722, [50, 1, 190]],
          ],
        },
      ],
      [401, Green, 'chemical-drop', '对中毒的僵尸伤害+{0}%', 'poisoned zombies take {0}% more', [40]],
      [405, Green, 'crystal-growth', '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [
        403,
        Green,
        'crystal-bars',
        '晶弹+{0}枚',
        '{0} more dart',
        [1],
        {
          times: 3,
          after: [400],
          later: [
            [609, [2]],
            [724, [3]],
          ],
        },
      ],
      [
        402,
        Blue,
        'crystal-cluster',
        '晶弹落点爆炸，造成{0}%伤害',
        'darts burst for {0}%',
        [120],
        {
          after: [400],
          later: [
            [608, [170]],
            [723, [230]],
          ],
        },
      ],
      [404, Blue, 'shattered-sword', '爆炸有{0}%几率削弱僵尸', 'bursts may weaken: {0}%', [40], { after: [402] }],
      [
        406,
        Purple,
        'ringed-beam',
        '每{0}次攻击射出光柱，造成{1}%伤害',
        'every {0} attacks a beam of {1}%',
        [6, 300],
        {
          later: [
            [610, [5, 400]],
            [725, [4, 500]],
          ],
        },
      ],
    ],
    hidden: [[460, Green, 'crystal-eye', '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 3 }]],
    genes: [
      [447, Blue, 'floating-crystal', '晶弹几率+{0}%', 'darts come {0}% more often', [25], { after: [400] }],
      [
        448,
        Purple,
        'crystal-wand',
        '晶爆伤害+{0}%并眩晕{1}秒',
        'bursts hurt {0}% more and stun for {1} s',
        [100, 0.8],
        { after: [402] },
      ],
      [
        449,
        Purple,
        'sword-altar',
        '每{0}枚晶弹召来光剑，造成{1}%伤害',
        'every {0} darts a sword of light for {1}%',
        [15, 500],
        { after: [400] },
      ],
    ],
  },
  {
    hero: HeroId.XiangPuMao,
    own: [
      [
        255,
        Green,
        'water-tower',
        '多升起{0}道水柱',
        '{0} more water spout',
        [1],
        {
          later: [
            [612, [2]],
            [727, [3]],
          ],
        },
      ],
      [258, Green, 'cat', '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 230, times: 4 }],
      [260, Green, 'reed', '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 232, times: 5 }],
      [257, Green, 'paw', '攻击力+{0}%，范围+{1}%', '{0}% harder and {1}% further', [15, 10], { kind: 229, times: 3 }],
      [
        256,
        Blue,
        'boiling-bubbles',
        '打中燃烧的僵尸有{0}%几率溅起{1}%水花',
        'burning zombies may splash for {1}%: {0}%',
        [40, 150],
      ],
      [
        259,
        Blue,
        'water-gallon',
        '水柱变大一倍，伤害+{0}%',
        'spouts twice as large, +{0}%',
        [30],
        {
          later: [
            [614, [60]],
            [729, [100]],
          ],
        },
      ],
      [261, Purple, 'big-wave', '有{0}%几率掀起巨浪', 'may raise a huge wave: {0}%', [20]],
    ],
    genes: [
      [
        442,
        Blue,
        'splash',
        '水花伤害+{0}%',
        'splashes hurt {0}% more',
        [100],
        {
          after: [256],
          later: [
            [615, [160]],
            [730, [240]],
          ],
        },
      ],
      [390, Purple, 'droplet-splash', '水柱打中碰到的所有僵尸', 'spouts hit all they touch'],
      [391, Purple, 'waves', '每次掀起{0}道巨浪', '{0} waves one after the other', [2], { after: [261] }],
    ],
    rest: [[613, Purple, 'claws', '攻击速度+{0}%', 'attacks {0}% faster', [30], { kind: 1001, later: [[728, [50]]] }]],
  },
  {
    hero: HeroId.HuoJu,
    own: [
      [262, Green, 'torch', '火炬增益提高到{0}%', 'the glow rises to {0}%', [150]],
      [264, Green, 'primitive-torch', '增益+{0}%', 'the glow grows by {0}%', [20], { times: 4 }],
      [266, Green, 'fireplace', '身边英雄攻速+{0}%', 'neighbors attack {0}% faster', [8], { times: 3 }],
      [265, Blue, 'fire-shrine', '火光中的僵尸受到伤害+{0}%', 'zombies in the glow take {0}% more', [8], { times: 3 }],
      [263, Blue, 'lantern', '斜角的英雄也受照耀', 'heroes at the corners share the glow'],
      [267, Blue, 'heart-plus', '每{0}支火炬每轮回复基地{1}生命', 'every torch heals the base by {1} a round', [1, 30]],
      [268, Purple, 'aura', '靠近的僵尸更容易受伤，持续{0}秒', 'zombies nearby are vulnerable for {0} s', [2]],
    ],
    genes: [
      [392, Blue, 'melting-metal', '火光中的僵尸减速{0}%', 'zombies in the glow are {0}% slower', [10], { times: 2 }],
      [443, Purple, 'sun-radiations', '火炬增益提高到{0}%', 'the glow rises to {0}%', [250], { after: [262] }],
      [393, Purple, 'three-burning-balls', '场上每有一支火炬，增益+{0}%', '+{0}% for every torch on the board', [15]],
    ],
  },
  {
    hero: HeroId.SiBaDaZhu,
    own: [
      [269, Green, 'spears', '每次刺出{0}枪', 'thrusts {0} times', [2]],
      [273, Green, 'spear-feather', '长枪+{0}%', 'the spear is {0}% longer', [20], { times: 3 }],
      [272, Green, 'spartan-helmet', '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [274, Green, 'greek-sphinx', '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 4 }],
      [271, Blue, 'dripping-blade', '使僵尸流血{0}秒', 'makes zombies bleed for {0} s', [2, 25]],
      [
        270,
        Blue,
        'spartan',
        '对定身或缠绕的僵尸伤害+{0}%',
        'bound zombies take {0}% more',
        [60],
        {
          later: [
            [617, [100]],
            [732, [150]],
          ],
        },
      ],
      [
        275,
        Purple,
        'bamboo',
        '每{0}秒长出幻影竹，造成{1}%伤害',
        'every {0} s phantom bamboo for {1}%',
        [5, 200],
        {
          later: [
            [619, [4.5, 280]],
            [734, [4, 380]],
          ],
        },
      ],
    ],
    genes: [
      [456, Blue, 'stone-spear', '刺击伤害变为{0}%', 'thrusts deal {0}%', [160]],
      [
        458,
        Purple,
        'spear-hook',
        '有{0}%几率扇形横扫，造成{1}%伤害',
        'may sweep for {1}%: {0}%',
        [30, 180],
        {
          later: [
            [620, [40, 240]],
            [735, [50, 320]],
          ],
        },
      ],
      [457, Purple, 'trident', '每次刺出{0}枪', 'thrusts {0} times', [4]],
    ],
    rest: [
      [
        618,
        Purple,
        'roman-shield',
        '暴击几率+{0}%',
        'critical hits: +{0}%',
        [20],
        { kind: 1007, later: [[733, [35]]] },
      ],
    ],
  },
  {
    hero: HeroId.LaBi,
    own: [
      [276, Green, 'double-shot', '同时喷出{0}道火', 'spits {0} flames side by side', [2]],
      [279, Green, 'pencil-brush', '燃烧伤害+{0}%', 'fire hurts {0}% more', [40], { kind: 1107, times: 3 }],
      [281, Green, 'fire-dash', '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 4 }],
      [
        277,
        Blue,
        'acid-blob',
        '对腐蚀的僵尸伤害+{0}%',
        'rotting zombies take {0}% more',
        [50],
        {
          later: [
            [622, [80]],
            [737, [120]],
          ],
        },
      ],
      [278, Blue, 'flaming-arrow', '每次命中都会爆炸', 'every hit explodes'],
      [280, Blue, 'flame-claws', '斜向多喷两道火', 'two more flames at an angle'],
      [
        282,
        Purple,
        'fire-breath',
        '有{0}%几率喷出穿透大火',
        'may spit a huge flame through everything: {0}%',
        [20],
        {
          later: [
            [624, [28]],
            [739, [36]],
          ],
        },
      ],
    ],
    genes: [
      [394, Blue, 'small-fire', '燃烧时间+{0}秒', 'fire lasts {0} s longer', [0.5], { times: 2 }],
      [444, Purple, 'flamer', '同时喷出{0}道火', 'spits {0} flames side by side', [3]],
      [
        395,
        Purple,
        'dragon-breath',
        '每{0}次攻击喷出火柱，造成{1}%伤害',
        'every {0} attacks a jet of {1}%',
        [5, 300],
        {
          later: [
            [625, [4, 380]],
            [740, [3, 460]],
          ],
        },
      ],
    ],
    rest: [
      [623, Purple, 'paint-brush', '攻击力+{0}%', 'hits {0}% harder', [60], { kind: 1002, later: [[738, [100]]] }],
    ],
  },
  {
    hero: HeroId.PuTaoQiu,
    own: [
      [283, Green, 'sinusoidal-beam', '每次射出{0}道葡萄汁', 'squirts {0} times', [2]],
      [285, Green, 'arrow-scope', '射程更远', 'reaches further', [1], { times: 2 }],
      [288, Green, 'grapes', '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [
        286,
        Green,
        'poison-bottle',
        '中毒伤害+{0}%',
        'poison hurts {0}% more',
        [40],
        {
          times: 3,
          later: [
            [628, [70]],
            [743, [110]],
          ],
        },
      ],
      [
        284,
        Blue,
        'chained-arrow-heads',
        '对定身或缠绕的僵尸伤害+{0}%',
        'bound zombies take {0}% more',
        [60],
        {
          later: [
            [627, [100]],
            [742, [150]],
          ],
        },
      ],
      [287, Blue, 'bubbles', '击杀时溅出有毒葡萄汁', 'kills splash poisonous juice'],
      [
        289,
        Purple,
        'wine-glass',
        '带走生命低于{0}%的僵尸',
        'takes zombies below {0}% health',
        [12],
        {
          later: [
            [629, [18]],
            [744, [25]],
          ],
        },
      ],
    ],
    genes: [
      [450, Blue, 'wine-bottle', '攻击速度+{0}%', 'attacks {0}% faster', [25], { kind: 1001 }],
      [452, Purple, 'poison-gas', '中毒会传给周围僵尸', 'poison spreads to all around'],
      [451, Purple, 'ray-gun', '多射{0}道葡萄汁', '{0} more squirts', [3]],
    ],
    rest: [[630, Purple, 'barrel', '攻击力+{0}%', 'hits {0}% harder', [60], { kind: 1002, later: [[745, [100]]] }]],
  },
  {
    hero: HeroId.XJChuanZhang,
    own: [
      [
        290,
        Green,
        'pirate-skull',
        '有{0}%几率吓跑僵尸{1}秒',
        'may scare zombies off for {1} s: {0}%',
        [20, 1.5, 30],
        {
          later: [
            [632, [28, 1.8, 60]],
            [747, [36, 2, 100]],
          ],
        },
      ],
      [292, Green, 'banana', '也向身后开火', 'fires backwards too'],
      [293, Green, 'pirate-flag', '恐惧几率+{0}%', 'scares {0}% more often', [10], { times: 3, after: [290] }],
      [295, Green, 'pocket-watch', '恐惧时间+{0}秒', 'fear lasts {0} s longer', [0.3], { times: 2, after: [290] }],
      [
        291,
        Blue,
        'anchor',
        '打中定身的僵尸，定身+{0}秒',
        'hits hold bound zombies {0} s longer',
        [0.4],
        {
          times: 2,
          later: [
            [633, [0.6]],
            [748, [0.8]],
          ],
        },
      ],
      [294, Blue, 'pirate-cannon', '向上下也开火', 'fires up and down too'],
      [
        296,
        Purple,
        'powder',
        '有{0}%几率引爆火药，造成{1}%伤害',
        'may set off powder for {1}%: {0}%',
        [25, 150],
        {
          later: [
            [634, [35, 200]],
            [749, [45, 260]],
          ],
        },
      ],
    ],
    hidden: [
      [463, Green, 'ship-wheel', '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 4 }],
      [464, Green, 'pirate-captain', '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
    ],
    genes: [
      [446, Blue, 'spyglass', '恐惧时间再+{0}秒', 'fear lasts {0} s longer still', [0.5], { after: [290] }],
      [399, Purple, 'powder-bag', '火药会吓跑僵尸', 'powder scares zombies off', [], { after: [296] }],
      [
        398,
        Purple,
        'pirate-hat',
        '恐惧的僵尸倒下时有{0}%几率飞出船长帽',
        'scared zombies falling may send the hat spinning for {1}%: {0}%',
        [40, 200],
        {
          after: [290],
          later: [
            [635, [55, 280]],
            [750, [70, 380]],
          ],
        },
      ],
    ],
  },
  {
    hero: HeroId.WoGua,
    own: [
      [297, Green, 'boot-stomp', '踩踏减速{0}秒，伤害更高', 'stomps slow for {0} s and hit harder', [2]],
      [299, Green, 'earth-crack', '踩踏范围+{0}%', 'stomps reach {0}% further', [15], { kind: 1109, times: 3 }],
      [300, Green, 'weight-crush', '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [302, Green, 'snail', '减速效果+{0}%', 'slows {0}% more', [10], { kind: 1003, times: 3 }],
      [298, Blue, 'terror', '对恐惧的僵尸伤害+{0}%', 'scared zombies take {0}% more', [80]],
      [
        301,
        Blue,
        'crumbling-ball',
        '身边每倒下{0}只僵尸，伤害+{1}%',
        '+{1}% for every {0} zombies fallen nearby',
        [5, 10],
      ],
      [303, Purple, 'leapfrog', '每击杀{0}只僵尸，下次跳得更快', 'every {0} kills it leaps sooner', [3, 80]],
    ],
    genes: [
      [445, Blue, 'meteor-impact', '重击几率+{0}%', 'heavy hits: +{0}%', [20], { kind: 1006 }],
      [396, Purple, 'stomp-tornado', '每{0}次攻击震出四道冲击波', 'every {0} stomps four shock waves', [4, 15]],
      [397, Purple, 'hammer-break', '冲击波眩晕周围{0}秒', 'shock waves stun for {0} s', [1], { after: [396] }],
    ],
  },
];
