import { HeroId } from '../ids';
import { Blue, Green, type PlantSource, Purple, STUNNERS } from './plant';

/** Heroes 37 to 46. */
export const plants4: readonly PlantSource[] = [
  {
    hero: HeroId.MeiGui,
    own: [
      [
        407,
        Green,
        '命中使僵尸腐蚀{0}秒，每秒造成{1}%伤害',
        'hits make zombies rot: {1}% damage a second for {0} s',
        [1.5, 20],
        {
          later: [
            [637, [1.5, 30]],
            [752, [1.5, 45]],
          ],
        },
      ],
      [
        409,
        Green,
        '攻击力+{0}%',
        'hits {0}% harder',
        [25],
        {
          kind: 1002,
          times: 5,
          later: [
            [638, [40]],
            [753, [60]],
          ],
        },
      ],
      [410, Green, '爆开范围+{0}%', 'bursts reach {0}% further', [20], { times: 3 }],
      [412, Green, '腐蚀时间+{0}秒', 'rot lasts {0} s longer', [0.6], { after: [407] }],
      [408, Blue, '有{0}%概率重击', '{0}% chance of a heavy hit', [25]],
      [
        411,
        Blue,
        '击杀时有{0}%概率飘落花瓣，每秒造成{1}%伤害',
        '{0}% of kills leave petals: {1}% damage a second',
        [40, 50, 2.5],
      ],
      [413, Purple, '每击杀{0}只僵尸，{1}朵玫瑰护身', 'every {0} kills, {1} roses stand guard', [5, 4]],
    ],
    genes: [
      [454, Blue, '有{0}%概率缠住僵尸', '{0}% chance to entangle for 1 s', [30]],
      [
        453,
        Purple,
        '腐蚀伤害变为{0}%',
        'rot deals {0}% damage',
        [200],
        {
          after: [407],
          later: [
            [639, [280]],
            [754, [380]],
          ],
        },
      ],
      [
        455,
        Purple,
        '每{0}次攻击下起玫瑰雨，造成{1}%伤害并使僵尸易伤',
        'every {0} attacks, roses deal {1}%; all take 10% more damage',
        [20, 250, 2],
        {
          later: [
            [640, [16, 320, 2]],
            [755, [12, 400, 2]],
          ],
        },
      ],
    ],
  },
  {
    hero: HeroId.TieChuiLan,
    own: [
      [
        465,
        Green,
        '每{0}次攻击之后降下圣光，造成{1}%伤害并眩晕',
        'after every {0} blows, light stuns and deals {1}% damage',
        [4, 200, 1],
        {
          later: [
            [642, [4, 280, 1.2]],
            [757, [3, 360, 1.5]],
          ],
        },
      ],
      [
        468,
        Green,
        '锤击伤害+{0}%',
        'blows hurt {0}% more',
        [25],
        {
          times: 4,
          later: [
            [644, [40]],
            [759, [60]],
          ],
        },
      ],
      [470, Green, '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 3 }],
      [467, Green, '圣光眩晕+{0}秒', 'the light stuns {0} s longer', [0.4], { times: 2, after: [465] }],
      [
        466,
        Blue,
        '对流血的僵尸伤害+{0}%',
        'bleeding zombies take {0}% more damage',
        [60],
        {
          later: [
            [643, [100]],
            [758, [150]],
          ],
        },
      ],
      [
        469,
        Blue,
        '每次开战祝福{0}位英雄，攻速+{1}%',
        'each fight, {0} heroes attack {1}% faster',
        [2, 25],
        {
          later: [
            [645, [3, 35]],
            [760, [4, 45]],
          ],
        },
      ],
      [
        471,
        Purple,
        '每{0}次攻击进行审判，造成{1}%伤害',
        'every {0} blows, a judgment hits all zombies for {1}% damage',
        [20, 300],
      ],
    ],
    hidden: [[472, Green, '暴击率+{0}%', 'chance of a critical hit +{0}%', [10], { kind: 1007, times: 3 }]],
    genes: [
      [473, Blue, '攻击力+{0}%', 'hits {0}% harder', [50], { kind: 1002 }],
      [474, Purple, '攻速每+{0}%，锤击伤害+{1}%', 'hits {1}% harder for every {0}% of extra speed', [10, 10]],
      [
        475,
        Purple,
        '审判击倒生命低于{0}%的僵尸',
        'judgments knock out zombies below {0}% health',
        [25],
        { after: [471] },
      ],
    ],
  },
  {
    hero: HeroId.LuWei,
    own: [
      [476, Green, '每次落下{0}道闪电', 'calls {0} bolts at once', [2]],
      [478, Green, '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [479, Green, '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 3 }],
      [481, Green, '暴击率+{0}%', 'chance of a critical hit +{0}%', [10], { kind: 1007, times: 3 }],
      [
        477,
        Blue,
        '对冻结的僵尸伤害+{0}%，并弹射{1}次',
        'frozen zombies take {0}% more damage; the bolt jumps {1} times',
        [60, 2],
      ],
      [
        480,
        Blue,
        '闪电有{0}%概率变成球形闪电，造成{1}%伤害',
        '{0}% of bolts become ball lightning: {1}% damage',
        [25, 180],
      ],
      [
        482,
        Purple,
        '每击杀{0}只僵尸落下连锁巨雷，造成{1}%伤害',
        'every {0} kills, a forking bolt deals {1}% damage',
        [6, 350, 3],
      ],
    ],
    genes: [
      [484, Blue, '有{0}%概率定身2.5秒', '{0}% chance to root for 2.5 s', [15]],
      [483, Purple, '重击概率+{0}%', 'chance of a heavy hit +{0}%', [25], { kind: 1006 }],
      [485, Purple, '每次落下{0}道闪电', 'calls {0} bolts at once', [4], { after: [476] }],
    ],
  },
  {
    hero: HeroId.LiuLian,
    own: [
      [
        486,
        Green,
        '每次开战刮起风暴，每1.5秒对全场造成{0}%伤害',
        'every 1.5 s, a storm hits all zombies for {0}% damage',
        [25],
        { later: [[647, [40]]] },
      ],
      [489, Green, '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [491, Green, '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 3 }],
      [
        487,
        Blue,
        '对眩晕的僵尸造成{1}%伤害',
        'stunned zombies take {1}% damage',
        [0, 180],
        { beside: STUNNERS, later: [[648, [0, 260]]] },
      ],
      [
        488,
        Blue,
        '场上每个榴莲让风暴+{0}%',
        'each durian strengthens the storm by {0}%',
        [4],
        { after: [486], later: [[649, [7]]] },
      ],
      [
        490,
        Blue,
        '风暴有{0}%概率减速{1}秒',
        'the storm has a {0}% chance to slow for {1} s',
        [40, 2],
        { after: [486] },
      ],
      [
        492,
        Purple,
        '风暴有{0}%概率定身{1}秒',
        'the storm has a {0}% chance to root for {1} s',
        [20, 1],
        { after: [486] },
      ],
    ],
    hidden: [[493, Green, '攻击范围+{0}%', 'reaches {0}% further', [12], { kind: 1109, times: 2 }]],
    genes: [
      [495, Blue, '有{0}%概率熏得僵尸受到伤害+10%', '{0}% chance that zombies take 10% more damage for 2.5 s', [30]],
      [494, Purple, '重击概率+{0}%', 'chance of a heavy hit +{0}%', [25], { kind: 1006 }],
      [
        496,
        Purple,
        '被风暴定过身的僵尸倒下时爆出尖刺，造成{0}%伤害',
        'zombies the storm has rooted burst into spikes: {0}% damage',
        [200],
        { after: [492], later: [[650, [300]]] },
      ],
    ],
  },
  {
    hero: HeroId.HuoLongGuo,
    own: [
      [497, Green, '同时攻击{0}只僵尸', 'aims at {0} zombies', [2]],
      [
        498,
        Green,
        '火焰多烧{0}秒',
        'fires burn {0} s longer',
        [0.5],
        {
          times: 3,
          later: [
            [652, [0.8]],
            [767, [1.2]],
          ],
        },
      ],
      [502, Green, '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [504, Green, '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 3 }],
      [499, Blue, '有{0}%概率点燃三格并刮起罡风', '{0}% chance to light three cells and raise a gale', [25]],
      [
        500,
        Blue,
        '对恐惧的僵尸伤害+{0}%',
        'scared zombies take {0}% more damage',
        [60],
        {
          later: [
            [653, [100]],
            [768, [150]],
          ],
        },
      ],
      [
        503,
        Purple,
        '每{0}秒爆发，造成{1}%伤害，并把地火变成火焰风暴',
        'every {0} s, a {1}% damage blast turns ground fires into storms',
        [8, 200],
        {
          later: [
            [654, [7, 280]],
            [769, [6, 380]],
          ],
        },
      ],
    ],
    hidden: [[505, Green, '罡风概率+{0}%', 'chance of a gale +{0}%', [15], { after: [499] }]],
    genes: [
      [501, Blue, '罡风会击退僵尸', 'gales push zombies back', [50, 3], { after: [499] }],
      [
        506,
        Purple,
        '罡风有{0}%概率点燃复仇之火，伤害+{1}%',
        '{0}% of gales light purple fire: {1}% more damage',
        [40, 80],
        { after: [499] },
      ],
      [
        507,
        Purple,
        '复仇风暴：伤害+{0}%，持续+{1}秒',
        'storms from purple fire: +{0}% damage, {1} s longer',
        [60, 1],
        {
          after: [503, 506],
          later: [
            [655, [100, 1.5]],
            [770, [150, 2]],
          ],
        },
      ],
    ],
  },
  {
    hero: HeroId.DiShuiBingLian,
    own: [
      [508, Green, '紧接着再射一发穿透冰弹', 'a second, piercing shot follows'],
      [510, Green, '重复命中同一只僵尸，每次伤害+{0}%', 'hits {0}% harder with each hit on the same zombie', [8]],
      [511, Green, '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [513, Green, '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 3 }],
      [509, Blue, '对中毒的僵尸伤害+{0}%', 'poisoned zombies take {0}% more damage', [50]],
      [
        512,
        Blue,
        '有{0}%概率射出冰箭，造成{1}%伤害',
        '{0}% chance of a homing icicle that deals {1}% damage',
        [30, 150],
      ],
      [
        514,
        Purple,
        '每{0}秒射出{1}支追踪冰箭，造成{2}%伤害',
        'every {0} s, {1} homing icicles deal {2}% damage',
        [5, 4, 120],
      ],
    ],
    genes: [
      [
        515,
        Blue,
        '留下冰印，再次命中伤害+{1}%',
        'leaves ice marks; ice-marked zombies take {1}% more damage',
        [2.5, 40],
      ],
      [516, Purple, '对冰印僵尸伤害再+{0}%', 'ice-marked zombies take another {0}% damage', [60], { after: [515] }],
      [
        517,
        Purple,
        '同一只僵尸每挨{0}下，下一击造成{1}%伤害',
        'after every {0} hits on a zombie, one deals {1}% damage',
        [3, 300],
      ],
    ],
  },
  {
    hero: HeroId.DaZuiHua,
    own: [
      [248, Green, '有{0}%概率一口吞掉首领以外的僵尸', '{0}% chance to gulp down any zombie but a boss', [20]],
      [253, Green, '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [251, Green, '吞食概率+{0}%', 'chance to swallow +{0}%', [12], { after: [248] }],
      [
        250,
        Green,
        '消化前可多吞{0}只',
        'swallows {0} more before it must digest',
        [1],
        { after: [248], needlessWith: [252] },
      ],
      [
        252,
        Blue,
        '消化快{0}秒，对首领造成{1}%伤害',
        'digests {0} s faster, and chews bosses for {1}% damage',
        [1.5, 250],
        {
          after: [248],
          later: [
            [658, [1.6, 350]],
            [773, [1.7, 450]],
          ],
        },
      ],
      [
        249,
        Blue,
        '吞下燃烧的僵尸会喷出火球，造成{0}%伤害',
        'burning meals come back as a fireball: {0}% damage',
        [200],
        {
          after: [248],
          later: [
            [657, [280]],
            [772, [380]],
          ],
        },
      ],
      [
        254,
        Purple,
        '消化前再多吞{0}只',
        'swallows another {0} before it must digest',
        [2],
        {
          after: [250],
          needlessWith: [252, 518],
          later: [
            [659, [3]],
            [774, [4]],
          ],
        },
      ],
    ],
    genes: [
      [518, Blue, '消化快{0}秒', 'digests {0} s faster', [1.4], { after: [254], needlessWith: [252] }],
      [
        519,
        Purple,
        '吞下任何异常状态的僵尸都会喷火球，造成{0}%伤害',
        'meals under any effect come back as a fireball: {0}% damage',
        [400],
        { after: [249] },
      ],
      [
        520,
        Purple,
        '有{0}%概率一次吞下{1}只',
        '{0}% chance to swallow {1} at once',
        [30, 2],
        {
          after: [248],
          later: [
            [660, [40, 3]],
            [775, [50, 3]],
          ],
        },
      ],
    ],
  },
  {
    hero: HeroId.XiangMuGongShou,
    own: [
      [531, Green, '每{0}次攻击向八方射箭', 'every {0} shots, arrows fly in eight directions', [5]],
      [534, Green, '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [536, Green, '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 3 }],
      [538, Green, '暴击率+{0}%', 'chance of a critical hit +{0}%', [10], { kind: 1007, times: 3 }],
      [
        532,
        Blue,
        '对眩晕的僵尸伤害+{0}%',
        'stunned zombies take {0}% more damage',
        [60],
        {
          beside: STUNNERS,
          later: [
            [662, [100]],
            [777, [150]],
          ],
        },
      ],
      [533, Blue, '箭矢穿透所有僵尸', 'arrows go through everything'],
      [
        535,
        Purple,
        '有{0}%概率滚出橡木桶，造成{1}%伤害并留下水洼',
        '{0}% chance of a barrel: {1}% damage, then a nasty puddle',
        [25, 200, 3, 50],
        {
          later: [
            [663, [32, 280, 3, 70]],
            [778, [40, 380, 4, 100]],
          ],
        },
      ],
    ],
    genes: [
      [539, Blue, '木桶减速{0}%，持续{1}秒', 'barrels slow by {0}% for {1} s', [30, 2], { after: [535] }],
      [
        537,
        Purple,
        '有{0}%概率爆炸，造成{1}%伤害',
        '{0}% of arrows explode for {1}% damage',
        [25, 150],
        {
          later: [
            [664, [32, 200]],
            [779, [40, 260]],
          ],
        },
      ],
      [
        540,
        Purple,
        '换上重箭，伤害+{0}%',
        'heavy arrows hit {0}% harder',
        [80],
        {
          later: [
            [665, [120]],
            [780, [180]],
          ],
        },
      ],
    ],
  },
  {
    hero: HeroId.LianXiaoPeng,
    own: [
      [
        541,
        Green,
        '怒火重拳：伤害+{0}%，冷却{1}秒',
        'every {1} s, a fist hits all zombies nearby {0}% harder',
        [150, 6],
        {
          later: [
            [667, [220, 6]],
            [782, [320, 5.5]],
          ],
        },
      ],
      [544, Green, '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [546, Green, '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 3 }],
      [
        543,
        Green,
        '目标每损失{0}%生命，伤害+{1}%',
        '+{1}% damage for every {0}% of health its target has lost',
        [10, 6],
      ],
      [
        542,
        Blue,
        '对流血的僵尸伤害+{0}%',
        'bleeding zombies take {0}% more damage',
        [60],
        {
          later: [
            [668, [100]],
            [783, [150]],
          ],
        },
      ],
      [
        545,
        Blue,
        '身边英雄伤害+{0}%',
        'neighbors hit {0}% harder',
        [15],
        {
          later: [
            [669, [25]],
            [784, [35]],
          ],
        },
      ],
      [
        547,
        Purple,
        '每击杀{0}只僵尸打出气功波，造成{1}%伤害',
        'every {0} kills, a wave deals {1}% damage',
        [8, 300],
        {
          later: [
            [670, [7, 400]],
            [785, [6, 520]],
          ],
        },
      ],
    ],
    genes: [
      [548, Blue, '重拳冷却-{0}秒', 'the fist is ready {0} s sooner', [1], { times: 2, after: [541] }],
      [
        549,
        Purple,
        '生命低于{0}%的僵尸有{1}%概率爆破，造成{2}%伤害',
        'zombies below {0}% health: {1}% chance of a blast, {2}% damage',
        [30, 40, 200],
      ],
      [
        550,
        Purple,
        '开战即打出气功波，且多造成{0}%伤害',
        'opens with a wave; waves deal another {0}% damage',
        [60],
        { after: [547] },
      ],
    ],
  },
  {
    hero: HeroId.ELi,
    own: [
      [
        551,
        Green,
        '有{0}%概率留下粘液，伤害并减速僵尸',
        '{0}% chance to leave slime that hurts and slows',
        [30],
        {
          later: [
            [672, [40]],
            [787, [55]],
          ],
        },
      ],
      [554, Green, '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [556, Green, '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 3 }],
      [552, Green, '有{0}%概率定身{1}秒', '{0}% chance to root for {1} s', [25, 1]],
      [
        553,
        Blue,
        '同时攻击{1}只僵尸',
        'strikes {1} zombies at once',
        [0, 2],
        {
          later: [
            [673, [0, 3]],
            [788, [0, 4]],
          ],
        },
      ],
      [555, Blue, '击杀时有{0}%概率长出减速的尖刺', 'kills have a {0}% chance to grow thorns that slow', [40]],
      [557, Purple, '每{0}秒全场定身{1}秒', 'every {0} s, all zombies are rooted for {1} s', [12, 1.5]],
    ],
    genes: [
      [558, Blue, '尖刺持续+{0}秒', 'thorns stay {0} s longer', [2], { after: [555] }],
      [
        559,
        Purple,
        '尖刺每秒扣除最大生命的{1}%，直到剩{0}%',
        'thorns take {1}% health a second, down to {0}%',
        [20, 4],
        {
          after: [555],
          later: [
            [674, [15, 6]],
            [789, [10, 8]],
          ],
        },
      ],
      [
        560,
        Purple,
        '定身有{1}%概率击倒生命低于{0}%的僵尸',
        'rooting a zombie below {0}% health: {1}% chance to knock it out',
        [25, 40],
        {
          after: [552],
          later: [
            [675, [30, 50]],
            [790, [35, 60]],
          ],
        },
      ],
    ],
  },
];
