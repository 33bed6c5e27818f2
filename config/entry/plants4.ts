import { HeroId } from '../ids';
import { Blue, Green, type PlantSource, Purple } from './plant';

/** Heroes 37 to 46. */
export const plants4: readonly PlantSource[] = [
  {
    hero: HeroId.MeiGui,
    own: [
      [
        407,
        Green,
        'dagger-rose',
        '命中使僵尸腐蚀{0}秒',
        'hits make zombies rot for {0} s',
        [1.5, 20],
        {
          later: [
            [637, [1.8, 30]],
            [752, [2, 45]],
          ],
        },
      ],
      [409, Green, 'rose', '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [410, Green, 'spoted-flower', '爆开范围+{0}%', 'bursts reach {0}% further', [20], { times: 3 }],
      [412, Green, 'extra-time', '腐蚀时间+{0}秒', 'rot lasts {0} s longer', [0.3], { times: 2, after: [407] }],
      [408, Blue, 'bleeding-heart', '有{0}%几率重击', 'may hit twice as hard: {0}%', [25]],
      [
        411,
        Blue,
        'falling-leaf',
        '击杀时有{0}%几率飘落花瓣{2}秒',
        'kills may leave petals for {2} s: {0}%',
        [40, 50, 3],
        {
          later: [
            [638, [50, 70, 3]],
            [753, [60, 100, 4]],
          ],
        },
      ],
      [413, Purple, 'flower-hat', '每击杀{0}只僵尸，{1}朵玫瑰护身', 'every {0} kills {1} roses stand guard', [8, 4]],
    ],
    genes: [
      [454, Blue, 'thorned-arrow', '有{0}%几率缠住僵尸', 'bursts may entangle: {0}%', [30]],
      [
        453,
        Purple,
        'death-juice',
        '腐蚀伤害变为{0}%',
        'rot rises to {0}%',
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
        'flowers',
        '每{0}次攻击下起玫瑰雨，造成{1}%伤害',
        'every {0} attacks it rains roses for {1}%',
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
        'hammer-drop',
        '每{0}次攻击降下圣光，造成{1}%伤害并眩晕',
        'every {0} blows holy light for {1}%, and stuns',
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
        'warhammer',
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
      [470, Green, 'anvil', '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 4 }],
      [
        467,
        Green,
        'ringing-bell',
        '圣光眩晕+{0}秒',
        'holy light stuns {0} s longer',
        [0.4],
        { times: 2, after: [465] },
      ],
      [
        466,
        Blue,
        'thor-hammer',
        '对流血的僵尸伤害+{0}%',
        'bleeding zombies take {0}% more',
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
        'prayer',
        '每轮祝福{0}位英雄，攻速+{1}%',
        'blesses {0} heroes each fight: +{1}% speed',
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
        'gavel',
        '每{0}次攻击进行审判，造成{1}%伤害',
        'every {0} blows of all a judgement of {1}%',
        [30, 400],
      ],
    ],
    hidden: [[472, Green, 'claw-hammer', '暴击几率+{0}%', 'critical hits: +{0}%', [10], { kind: 1007, times: 3 }]],
    genes: [
      [473, Blue, 'flat-hammer', '攻击力+{0}%', 'hits {0}% harder', [50], { kind: 1002 }],
      [474, Purple, 'hammer-nails', '攻速每+{0}%，锤击伤害+{1}%', '+{1}% damage for every {0}% of speed', [10, 10]],
      [
        475,
        Purple,
        'injustice',
        '审判带走生命低于{0}%的僵尸',
        'judgement takes zombies below {0}% health',
        [25],
        { after: [471] },
      ],
    ],
  },
  {
    hero: HeroId.LuWei,
    own: [
      [476, Green, 'lightning-trio', '每次落下{0}道闪电', 'calls {0} bolts at once', [2]],
      [478, Green, 'reed', '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [479, Green, 'sonic-lightning', '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 4 }],
      [481, Green, 'electric', '暴击几率+{0}%', 'critical hits: +{0}%', [10], { kind: 1007, times: 3 }],
      [
        477,
        Blue,
        'chain-lightning',
        '对冻结的僵尸伤害+{0}%，并弹射{1}次',
        'frozen zombies take {0}% more, and the bolt jumps on {1} times',
        [60, 2],
      ],
      [
        480,
        Blue,
        'thunderball',
        '有{0}%几率放出球形闪电，造成{1}%伤害',
        'may send ball lightning for {1}%: {0}%',
        [25, 180],
      ],
      [
        482,
        Purple,
        'lightning-storm',
        '每击杀{0}只僵尸落下巨雷，造成{1}%伤害',
        'every {0} kills a great bolt of {1}%',
        [10, 350, 3],
      ],
    ],
    genes: [
      [484, Blue, 'lightning-dome', '有{0}%几率定住僵尸', 'may hold zombies: {0}%', [25]],
      [483, Purple, 'thunder-blade', '重击几率+{0}%', 'heavy hits: +{0}%', [25], { kind: 1006 }],
      [485, Purple, 'heavy-lightning', '每次落下{0}道闪电', 'calls {0} bolts at once', [4]],
    ],
  },
  {
    hero: HeroId.LiuLian,
    own: [
      [
        486,
        Green,
        'spiral-thrust',
        '每轮刮起榴莲风暴，造成{0}%伤害',
        'a durian storm each fight for {0}%',
        [60],
        { later: [[647, [100]]] },
      ],
      [489, Green, 'spiked-shell', '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [491, Green, 'spiked-fence', '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 4 }],
      [
        487,
        Blue,
        'knocked-out-stars',
        '对眩晕的僵尸造成{1}%伤害',
        'stunned zombies take {1}%',
        [0, 180],
        { later: [[648, [0, 260]]] },
      ],
      [
        488,
        Blue,
        'stack',
        '场上每个榴莲让风暴+{0}%',
        'each durian strengthens the storm by {0}%',
        [10],
        { after: [486], later: [[649, [16]]] },
      ],
      [490, Blue, 'snail', '风暴有{0}%几率减速{1}秒', 'the storm may slow for {1} s: {0}%', [40, 2], { after: [486] }],
      [
        492,
        Purple,
        'spikes',
        '风暴有{0}%几率定身{1}秒，倒下时爆出尖刺',
        'the storm may bind for {1} s, and they burst into spikes: {0}%',
        [20, 1],
        { after: [486] },
      ],
    ],
    hidden: [[493, Green, 'spikes-half', '攻击范围+{0}%', 'reaches {0}% further', [12], { kind: 1109, times: 2 }]],
    genes: [
      [495, Blue, 'gas-mask', '有{0}%几率熏得僵尸更怕痛', 'the smell may make zombies vulnerable: {0}%', [30]],
      [494, Purple, 'spiked-mace', '重击几率+{0}%', 'heavy hits: +{0}%', [25], { kind: 1006 }],
      [
        496,
        Purple,
        'spiky-field',
        '尖刺造成{0}%伤害',
        'spikes deal {0}%',
        [200],
        { after: [492], later: [[650, [300]]] },
      ],
    ],
  },
  {
    hero: HeroId.HuoLongGuo,
    own: [
      [497, Green, 'three-burning-balls', '同时攻击{0}只僵尸', 'aims at {0} zombies', [2]],
      [
        498,
        Green,
        'burning-forest',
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
      [502, Green, 'dragon-head', '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [504, Green, 'dragon-spiral', '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 4 }],
      [499, Blue, 'flame-tunnel', '有{0}%几率点燃三格并刮起罡风', 'may light three cells and raise a gale: {0}%', [25]],
      [
        500,
        Blue,
        'terror',
        '对恐惧的僵尸伤害+{0}%',
        'scared zombies take {0}% more',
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
        'firewall',
        '每{0}秒爆发火焰风暴，造成{1}%伤害',
        'every {0} s fire storms of {1}%',
        [8, 200],
        {
          later: [
            [654, [7, 280]],
            [769, [6, 380]],
          ],
        },
      ],
    ],
    hidden: [[505, Green, 'fire-wave', '三格火焰几率+{0}%', 'three cells {0}% more often', [15], { after: [499] }]],
    genes: [
      [
        501,
        Blue,
        'wind-slap',
        '罡风有{0}%几率击退至多{1}只僵尸',
        'gales may push back up to {1} zombies: {0}%',
        [50, 3],
        { after: [499] },
      ],
      [
        506,
        Purple,
        'burning-passion',
        '有{0}%几率变成复仇之火，伤害+{1}%',
        'fires may turn to revenge: +{1}% ({0}%)',
        [40, 80],
        { after: [499] },
      ],
      [
        507,
        Purple,
        'double-dragon',
        '复仇风暴：伤害+{0}%，持续+{1}秒',
        'storms of revenge: +{0}%, {1} s longer',
        [60, 1],
        {
          after: [503],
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
      [508, Green, 'ice-spear', '紧接着再射一发穿透冰弹', 'a second, piercing shot follows'],
      [510, Green, 'drop', '重复命中同一只僵尸，每次伤害+{0}%', '+{0}% for every hit on the same zombie', [8]],
      [511, Green, 'lotus-flower', '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [513, Green, 'melting-ice-cube', '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 4 }],
      [509, Blue, 'poison-bottle', '对中毒的僵尸伤害+{0}%', 'poisoned zombies take {0}% more', [50]],
      [
        512,
        Blue,
        'frozen-arrow',
        '有{0}%几率射出冰箭，造成{1}%伤害',
        'may loose an ice arrow for {1}%: {0}%',
        [30, 150],
      ],
      [514, Purple, 'arrow-cluster', '每{0}秒射出{1}支追踪冰箭', 'every {0} s {1} homing ice arrows', [5, 4, 120]],
    ],
    genes: [
      [515, Blue, 'snowflake-2', '留下冰印，再次命中伤害+{1}%', 'leaves an ice mark: further hits +{1}%', [2.5, 40]],
      [
        516,
        Purple,
        'tension-snowflake',
        '对冰印僵尸伤害再+{0}%',
        'marked zombies take {0}% more still',
        [60],
        { after: [515] },
      ],
      [517, Purple, 'water-drop', '每第{0}次重复命中造成{1}%伤害', 'every {0}rd repeated hit deals {1}%', [3, 300]],
    ],
  },
  {
    hero: HeroId.DaZuiHua,
    own: [
      [248, Green, 'carnivorous-plant', '有{0}%几率一口吞掉僵尸', 'may swallow a zombie whole: {0}%', [20]],
      [253, Green, 'sharp-lips', '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [251, Green, 'mouth-watering', '吞食几率+{0}%', 'swallows {0}% more often', [12], { after: [248] }],
      [250, Green, 'meal', '消化前可多吞{0}只', 'swallows {0} more before it must digest', [1], { after: [248] }],
      [
        252,
        Blue,
        'stomach',
        '消化快{0}秒，对首领造成{1}%伤害',
        'digests {0} s faster, bites bosses for {1}%',
        [0.5, 250],
        {
          times: 2,
          after: [248],
          later: [
            [658, [0.6, 350]],
            [773, [0.7, 450]],
          ],
        },
      ],
      [
        249,
        Blue,
        'fire-silhouette',
        '吞下燃烧的僵尸会喷出火球，造成{0}%伤害',
        'burning meals come back as a fireball of {0}%',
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
        'carnivore-mouth',
        '消化前再多吞{0}只',
        'swallows {0} more still',
        [2],
        {
          after: [248],
          later: [
            [659, [3]],
            [774, [4]],
          ],
        },
      ],
    ],
    genes: [
      [518, Blue, 'hot-meal', '消化快{0}秒', 'digests {0} s faster', [0.5], { after: [248] }],
      [
        519,
        Purple,
        'burning-skull',
        '吞下任何异常状态的僵尸都会喷火球，造成{0}%伤害',
        'any afflicted meal comes back as a fireball of {0}%',
        [300],
        { after: [248] },
      ],
      [
        520,
        Purple,
        'shark-jaws',
        '有{0}%几率一次吞下{1}只',
        'may swallow {1} at once: {0}%',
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
      [531, Green, 'target-arrows', '每{0}次攻击向八方射箭', 'every {0} shots arrows fly in eight directions', [5]],
      [534, Green, 'oak', '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [536, Green, 'quiver', '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 4 }],
      [538, Green, 'on-target', '暴击几率+{0}%', 'critical hits: +{0}%', [10], { kind: 1007, times: 3 }],
      [
        532,
        Blue,
        'human-target',
        '对眩晕的僵尸伤害+{0}%',
        'stunned zombies take {0}% more',
        [60],
        {
          later: [
            [662, [100]],
            [777, [150]],
          ],
        },
      ],
      [533, Blue, 'arrow-flights', '箭矢穿透所有僵尸', 'arrows go through everything'],
      [
        535,
        Purple,
        'barrel',
        '有{0}%几率滚出橡木桶，造成{1}%伤害',
        'may roll a barrel for {1}%: {0}%',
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
      [
        539,
        Blue,
        'barrel-leak',
        '木桶减速{0}%，持续{1}秒',
        'barrels slow by {0}% for {1} s',
        [30, 2],
        { after: [535] },
      ],
      [
        537,
        Purple,
        'fire-ace',
        '有{0}%几率爆炸，造成{1}%伤害',
        'arrows may explode for {1}%: {0}%',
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
        'bow-arrow',
        '换上重箭，伤害+{0}%',
        'heavy arrows: +{0}%',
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
        'fist',
        '怒火重拳：伤害+{0}%，冷却{1}秒',
        'a furious fist: +{0}%, every {1} s',
        [150, 6],
        {
          later: [
            [667, [220, 6]],
            [782, [320, 5.5]],
          ],
        },
      ],
      [544, Green, 'seedling', '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [546, Green, 'running-shoe', '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 4 }],
      [543, Green, 'half-heart', '目标每损失{0}%生命，伤害+{1}%', '+{1}% for every {0}% of health lost', [10, 6]],
      [
        542,
        Blue,
        'blood',
        '对流血的僵尸伤害+{0}%',
        'bleeding zombies take {0}% more',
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
        'team-upgrade',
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
        'mighty-force',
        '每击杀{0}只僵尸打出气功波，造成{1}%伤害',
        'every {0} kills a wave of {1}%',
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
      [548, Blue, 'stopwatch', '重拳冷却-{0}秒', 'the fist is ready {0} s sooner', [1], { times: 2, after: [541] }],
      [
        549,
        Purple,
        'punch-blast',
        '生命低于{0}%的僵尸有{1}%几率爆破',
        'zombies below {0}% health may blow up: {1}%',
        [30, 40, 200],
      ],
      [
        550,
        Purple,
        'sunrise',
        '开战即打出气功波，伤害+{0}%',
        'opens every fight with a wave, +{0}%',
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
        'slime',
        '有{0}%几率留下粘液，减速僵尸',
        'may leave slime that slows: {0}%',
        [30],
        {
          later: [
            [672, [40]],
            [787, [55]],
          ],
        },
      ],
      [554, Green, 'avocado', '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [556, Green, 'croc-jaws', '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 4 }],
      [552, Green, 'plant-roots', '有{0}%几率定身{1}秒', 'may root for {1} s: {0}%', [25, 1]],
      [
        553,
        Blue,
        'triple-claws',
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
      [555, Blue, 'spiked-trunk', '击杀时有{0}%几率长出尖刺', 'kills may grow thorns: {0}%', [40]],
      [557, Purple, 'quicksand', '每{0}秒全场定身{1}秒', 'every {0} s the whole field is rooted for {1} s', [12, 1.5]],
    ],
    genes: [
      [558, Blue, 'stump-regrowth', '尖刺持续+{0}秒', 'thorns stay {0} s longer', [2], { after: [555] }],
      [
        559,
        Purple,
        'spiked-bat',
        '尖刺每秒造成最大生命{1}%的伤害',
        'thorns take {1}% of full health each second',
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
        'croc-sword',
        '有{1}%几率带走生命低于{0}%的定身僵尸',
        'may take rooted zombies below {0}% health: {1}%',
        [25, 40],
        {
          later: [
            [675, [30, 50]],
            [790, [35, 60]],
          ],
        },
      ],
    ],
  },
];
