import { HeroId } from '../ids';
import { Blue, Green, type PlantSource, Purple, STUNNERS } from './plant';

/** Heroes 13 to 24. */
export const plants2: readonly PlantSource[] = [
  {
    hero: HeroId.BingDongGu,
    own: [
      [
        136,
        Green,
        '命中时寒气四散，周围僵尸各有{0}%概率冻结或减速',
        '{0}% chance to chill each zombie near a hit',
        [25],
        {
          later: [
            [567, [35]],
            [682, [50]],
          ],
        },
      ],
      [
        137,
        Green,
        '寒气冻住僵尸的概率+{0}%',
        'a chill’s chance to freeze +{0}%',
        [20],
        {
          after: [136],
          later: [
            [568, [35]],
            [683, [50]],
          ],
        },
      ],
      [138, Green, '减速效果+{0}%', 'slows {0}% more', [10], { kind: 110, times: 3 }],
      [140, Green, '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 112, times: 3 }],
      [139, Blue, '冻结有10%概率传给相邻的僵尸', 'a freeze has a 10% chance to spread', [], { after: [136] }],
      [
        141,
        Blue,
        '有{0}%概率落下冰环，造成{1}%伤害',
        '{0}% chance of an ice ring that deals {1}% damage',
        [25, 150],
        {
          later: [
            [569, [35, 200]],
            [684, [45, 260]],
          ],
        },
      ],
      [
        142,
        Purple,
        '每{0}次攻击刮起暴风雪，冻结或减速全场僵尸',
        'every {0} shots, a blizzard freezes or slows all zombies',
        [25],
        {
          later: [
            [570, [20]],
            [685, [15]],
          ],
        },
      ],
    ],
    genes: [
      [426, Blue, '冻结时间+{0}秒', 'freezes {0} s longer', [0.5], { after: [136] }],
      [358, Purple, '有{0}%概率再落一次冰环', '{0}% chance of a second ice ring', [50], { after: [141] }],
      [
        359,
        Purple,
        '冻结有{1}%概率击碎生命低于{0}%的僵尸',
        'freezing a zombie below {0}% health: {1}% chance to shatter it',
        [20, 30],
        { after: [136] },
      ],
    ],
  },
  {
    hero: HeroId.MuBei,
    own: [
      [143, Green, '命中时有{0}%概率缠住僵尸{1}秒', '{0}% chance to entangle for {1} s', [25, 1]],
      [144, Green, '缠绕概率+{0}%', 'chance to entangle +{0}%', [15], { times: 3, after: [143] }],
      [145, Green, '中毒伤害+{0}%', 'poison hurts {0}% more', [40], { kind: 1102, times: 3 }],
      [146, Blue, '每次攻击多射一发', 'one more shot each time'],
      [147, Blue, '缠绕会传给周围{0}格的僵尸', 'entangles all zombies within {0} cell', [1], { after: [143] }],
      [148, Green, '缠绕多传半格', 'entangling spreads half a cell further', [50], { times: 2, after: [147] }],
      [149, Purple, '攻击穿透所有僵尸', 'shots go through everything'],
    ],
    genes: [
      [360, Blue, '每远一格，伤害+{1}%', 'hits {1}% harder for each cell of distance', [340, 30]],
      [361, Purple, '有{0}%概率击退僵尸', '{0}% chance to knock a zombie back', [25, 2]],
      [427, Purple, '每次攻击连射三发', 'fires three shots in a row', [], { after: [146] }],
    ],
  },
  {
    hero: HeroId.MeiHuoGu,
    own: [
      [150, Green, '有{0}%概率迷住一只僵尸2秒', '{0}% chance to charm a zombie for 2 s', [25, 1]],
      [153, Green, '迷惑概率+{0}%', 'chance to charm +{0}%', [12], { times: 3, after: [150] }],
      [154, Green, '波动距离+{0}%', 'waves reach {0}% further', [50], { times: 3 }],
      [155, Green, '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [151, Blue, '波动伤害+{0}%', 'waves hurt {0}% more', [40], { times: 3 }],
      [152, Blue, '多迷惑{0}只僵尸', 'zombies charmed +{0}', [1], { times: 3, after: [150] }],
      [
        156,
        Purple,
        '击杀恐惧的僵尸后伤害+{0}%，持续{1}秒',
        'hits {0}% harder for {1} s after beating a scared zombie',
        [60, 5],
      ],
    ],
    hidden: [[329, Green, '迷惑时间+{0}秒', 'charms last {0} s longer', [0.5], { after: [150] }]],
    genes: [
      [
        362,
        Blue,
        '被迷惑的僵尸受到伤害+{0}%',
        'charmed zombies take {0}% more damage',
        [40],
        { times: 2, after: [150] },
      ],
      [428, Purple, '攻击速度+{0}%', 'attacks {0}% faster', [30], { kind: 1001 }],
      [363, Purple, '迷惑会传给周围{0}只僵尸', 'charm spreads to {0} more zombies nearby', [2], { after: [150] }],
    ],
  },
  {
    hero: HeroId.HuiXuanHua,
    own: [
      [
        157,
        Green,
        '每第三次攻击扔出大回旋花，伤害{1}%',
        'every third throw adds a big one that deals {1}% damage',
        [0, 200],
      ],
      [160, Green, '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 132, times: 3 }],
      [162, Green, '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 134, times: 5 }],
      [
        158,
        Blue,
        '对中毒的僵尸有{0}%概率造成{1}%伤害',
        '{0}% chance to deal {1}% damage to poisoned zombies',
        [30, 250],
      ],
      [159, Blue, '多扔两枚回旋花', 'throws two more boomerangs'],
      [
        161,
        Blue,
        '有{0}%概率向两侧扔出巨型回旋花，伤害可达{3}%',
        '{0}% chance to throw two huge ones to the sides',
        [30, 0, 40, 250],
      ],
      [
        163,
        Purple,
        '巨型回旋花有{0}%概率眩晕{1}秒',
        'huge ones have a {0}% chance to stun for {1} s',
        [40, 1],
        { after: [161] },
      ],
    ],
    hidden: [
      [
        330,
        Green,
        '对中毒僵尸伤害大增的概率+{0}%',
        'chance to hit poisoned zombies harder +{0}%',
        [20],
        { after: [158] },
      ],
    ],
    genes: [
      [429, Blue, '大回旋花伤害提高到{0}%', 'the big one deals {0}% damage', [350], { after: [157] }],
      [365, Purple, '每击杀{0}只僵尸，伤害+{1}%', 'in each fight, hits {1}% harder per {0} kills', [5, 15]],
      [364, Purple, '换上强力回旋花，普通命中伤害3倍', 'stronger boomerangs: hits deal triple damage'],
    ],
  },
  {
    hero: HeroId.ShuiLian,
    own: [
      [
        164,
        Green,
        '有{0}%概率以海浪代替水弹，击退僵尸',
        '{0}% of shots become a wave that pushes zombies back',
        [25, 2],
      ],
      [166, Green, '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 3 }],
      [167, Green, '海浪概率+{0}%', 'wave chance +{0}%', [10], { kind: 139, times: 3, after: [164] }],
      [169, Green, '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [165, Blue, '水弹会击退冻结的僵尸', 'shots push frozen zombies back'],
      [
        168,
        Blue,
        '附近每有一个霜芽或冰冻菇，海浪概率+{2}%',
        '+{2}% wave chance per Frosty Sprout or Frostcap nearby',
        [2, 1, 10],
        { after: [164] },
      ],
      [170, Purple, '每击杀{0}只僵尸，召来旋风', 'every {0} kills, a whirlwind circles it', [12]],
    ],
    genes: [
      [366, Blue, '海浪造成{0}%伤害', 'waves deal {0}% damage', [180], { after: [164] }],
      [430, Purple, '旋风伤害+{0}%', 'whirlwinds hurt {0}% more', [100], { after: [170] }],
      [367, Purple, '水弹射向四面', 'shots fly in all four directions'],
    ],
  },
  {
    hero: HeroId.JingJiCao,
    own: [
      [171, Green, '每次射出{0}根荆棘', 'shoots {0} thorns in a row', [2]],
      [174, Green, '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 3 }],
      [176, Green, '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [173, Blue, '荆棘更长，打得更远', 'long thorns that reach further'],
      [
        175,
        Blue,
        '伤害+{0}%，有{1}%概率定身{2}秒',
        '+{0}% damage; {1}% chance to root for {2} s',
        [40, 20, 1],
        {
          later: [
            [573, [70, 30, 1.2]],
            [688, [110, 40, 1.5]],
          ],
        },
      ],
      [
        172,
        Purple,
        '流血的僵尸有{0}%概率爆开，造成{2}%伤害',
        '{0}% chance that bleeding zombies burst for {2}% damage',
        [40, 0, 120, 1],
        {
          later: [
            [572, [40, 0, 180, 2]],
            [687, [40, 0, 260, 3]],
          ],
        },
      ],
      [177, Purple, '荆棘刺向四面', 'thorns in all four directions'],
    ],
    genes: [
      [368, Blue, '定身时间+{0}秒', 'roots {0} s longer', [0.5], { times: 2, after: [175] }],
      [
        431,
        Purple,
        '每次射出{0}根荆棘',
        'shoots {0} thorns in a row',
        [3],
        {
          after: [171],
          later: [
            [575, [4]],
            [690, [5]],
          ],
        },
      ],
      [
        369,
        Purple,
        '对生命低于{0}%的僵尸造成双倍伤害',
        'zombies below {0}% health take double damage',
        [30],
        {
          later: [
            [574, [40]],
            [689, [50]],
          ],
        },
      ],
    ],
  },
  {
    hero: HeroId.LianOuMaiKeFeng,
    own: [
      [178, Green, '唱出{0}道音浪', 'sings {0} whirls', [2]],
      [180, Green, '音浪距离+50%', 'whirls fly 50% further', [3]],
      [181, Green, '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 3 }],
      [183, Green, '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [179, Blue, '对燃烧的僵尸伤害+{0}%', 'burning zombies take {0}% more damage', [60]],
      [
        182,
        Blue,
        '有{0}%概率跑调，僵尸对基地的伤害-{1}%',
        '{0}% chance that a zombie hurts the base {1}% less',
        [40, 50],
      ],
      [184, Purple, '高音：伤害+{0}%，有{1}%概率眩晕{2}秒', '+{0}% damage; {1}% chance to stun for {2} s', [80, 20, 1]],
    ],
    hidden: [[326, Green, '眩晕时间+{0}秒', 'stuns {0} s longer', [0.5], { after: [184] }]],
    genes: [
      [371, Blue, '有{0}%概率震退僵尸', '{0}% chance to push zombies back', [25]],
      [432, Purple, '对燃烧的僵尸伤害提高到+{0}%', 'burning zombies take {0}% more damage', [130], { after: [179] }],
      [370, Purple, '每次唱出{0}道音浪', 'sings {0} whirls at once', [4], { after: [178] }],
    ],
  },
  {
    hero: HeroId.YouLingLaJiao,
    own: [
      [
        185,
        Green,
        '辣椒落地爆炸，造成{1}%伤害并使僵尸中毒',
        'peppers end in a poisonous blast: {1}% damage',
        [50, 150],
        {
          later: [
            [577, [100, 200]],
            [692, [160, 260]],
          ],
        },
      ],
      [
        187,
        Green,
        '多飞{0}格，伤害+{1}%',
        'range +{0}, and hits {1}% harder',
        [1, 20],
        {
          later: [
            [578, [2, 40]],
            [693, [3, 70]],
          ],
        },
      ],
      [188, Green, '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [190, Green, '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 3 }],
      [
        186,
        Blue,
        '对眩晕的僵尸伤害+{0}%',
        'stunned zombies take {0}% more damage',
        [60],
        { times: 2, beside: STUNNERS },
      ],
      [189, Blue, '爆炸呈十字形', 'blasts spread in the shape of a cross', [], { after: [185] }],
      [
        191,
        Purple,
        '爆炸射向八方，至少造成{1}%伤害',
        'blasts go eight ways and deal at least {1}% damage',
        [100, 250],
        {
          after: [189],
          later: [
            [579, [120, 324]],
            [694, [140, 406]],
          ],
        },
      ],
    ],
    genes: [
      [372, Blue, '有{0}%概率吓跑僵尸', '{0}% chance to scare zombies off', [25]],
      [433, Purple, '对眩晕的僵尸伤害再+{0}%', 'stunned zombies take another {0}% damage', [120], { beside: STUNNERS }],
      [
        373,
        Purple,
        '飞行距离变为5倍，伤害+{0}%，每碰必爆',
        'flies 5× as far, hits {0}% harder, explodes on each hit',
        [60],
        {
          after: [189],
          later: [
            [580, [100]],
            [695, [150]],
          ],
        },
      ],
    ],
  },
  {
    hero: HeroId.JianGuoQiang,
    own: [
      [192, Green, '坚果越滚越大', 'nuts grow as they roll'],
      [194, Green, '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 166, times: 3 }],
      [195, Green, '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 167, times: 5 }],
      [193, Blue, '对定身的僵尸伤害+{0}%', 'rooted zombies take {0}% more damage', [60]],
      [196, Blue, '坚果越大伤害越高', 'the larger the nut, the harder it hits', [], { after: [192] }],
      [197, Blue, '坚果变大速度翻倍', 'nuts grow twice as fast', [], { after: [192] }],
      [198, Purple, '暴击率+{0}%', 'chance of a critical hit +{0}%', [20], { kind: 1007, times: 2 }],
    ],
    genes: [
      [375, Blue, '对有异常状态的僵尸伤害+{0}%', 'zombies under any effect take {0}% more damage', [50]],
      [434, Purple, '对定身的僵尸伤害变为{0}%', 'rooted zombies take {0}% damage', [250], { after: [193] }],
      [374, Purple, '每次多滚一颗坚果', 'rolls a second nut each time'],
    ],
  },
  {
    hero: HeroId.HaiDaiEMo,
    own: [
      [199, Green, '有{0}%概率甩出海带，吓住僵尸', '{0}% chance of a lash that scares a zombie off', [30]],
      [
        203,
        Green,
        '攻击力+{0}%',
        'hits {0}% harder',
        [25],
        {
          kind: 1002,
          times: 5,
          later: [
            [584, [40]],
            [699, [60]],
          ],
        },
      ],
      [204, Green, '海带多吓{0}只僵尸', 'zombies lashed +{0}', [1], { times: 3, after: [199] }],
      [
        202,
        Green,
        '恐惧时间+{0}秒',
        'fear lasts {0} s longer',
        [0.3],
        {
          after: [199],
          later: [
            [583, [0.4]],
            [698, [0.5]],
          ],
        },
      ],
      [
        200,
        Blue,
        '恐惧的僵尸倒下时兴奋{0}秒：双发，攻速+{1}%',
        'frenzy for {0} s when a scared zombie falls: 2 shots, {1}% faster',
        [5, 25],
        { after: [199] },
      ],
      [
        201,
        Blue,
        '兴奋时对燃烧或冻结的僵尸伤害+{0}%',
        'frenzy: burning or frozen zombies take {0}% more damage',
        [60, 60],
        {
          after: [200],
          later: [
            [582, [100, 100]],
            [697, [150, 150]],
          ],
        },
      ],
      [
        205,
        Purple,
        '每击杀{0}只僵尸射出光线，造成{2}至{3}倍伤害',
        'every {0} kills, a ray {2} to {3} times as strong',
        [8, 0, 2, 4],
        {
          later: [
            [585, [6, 0, 2, 4]],
            [700, [4, 0, 2, 4]],
          ],
        },
      ],
    ],
    hidden: [
      [331, Green, '兴奋时间+{0}秒', 'frenzy lasts {0} s longer', [2], { after: [200] }],
      [522, Blue, '攻击可多穿透{0}只僵尸', 'zombies pierced +{0}', [1], { times: 3 }],
    ],
    genes: [
      [376, Blue, '恐惧的僵尸减速{0}%', 'scared zombies are {0}% slower', [30], { after: [199] }],
      [435, Purple, '甩海带概率+{0}%', 'chance of a lash +{0}%', [30], { after: [199] }],
      [377, Purple, '每次射出{0}道光线', 'sends {0} rays at once', [3], { after: [205] }],
    ],
  },
  {
    hero: HeroId.XianRenZhang,
    own: [
      [206, Green, '尖刺射向四面', 'needles in all four directions'],
      [209, Green, '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 181, times: 3 }],
      [211, Green, '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 183, times: 5 }],
      [208, Blue, '连射时间+{0}秒', 'keeps firing {0} s longer', [0.5]],
      [207, Blue, '身边有别的英雄时休息缩短{0}%', 'rests {0}% less beside other heroes', [30]],
      [210, Blue, '贴身造成{0}%伤害，离得越远伤害越低', '{0}% damage up close, less from afar', [200]],
      [212, Purple, '重击概率+{0}%', 'chance of a heavy hit +{0}%', [15], { kind: 1006, times: 2 }],
    ],
    genes: [
      [
        379,
        Blue,
        '每根刺使僵尸受到伤害+{0}%，持续2.5秒',
        'each needle makes its zombie take {0}% more damage for 2.5 s',
        [4],
      ],
      [436, Purple, '对缠绕的僵尸伤害+{0}%', 'entangled zombies take {0}% more damage', [100]],
      [378, Purple, '每场战斗中，每击杀一只僵尸，伤害+{0}%', 'in each fight, hits {0}% harder per kill', [6]],
    ],
  },
  {
    hero: HeroId.CanDouXiaoChou,
    own: [
      [213, Green, '每{0}次攻击之后撒出一圈飞刀', 'after every {0} throws, a ring of knives', [3]],
      [215, Green, '易伤效果+{0}%', 'marked zombies take another {0}% damage', [5], { times: 3 }],
      [216, Green, '易伤可多叠{0}层', 'marks stack +{0}', [1]],
      [218, Green, '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 190, times: 3 }],
      [214, Blue, '有{0}%概率击退定身的僵尸{1}格', '{0}% chance to knock rooted zombies back', [40, 1]],
      [217, Blue, '易伤的僵尸倒下时牌雨四溅', 'marked zombies burst into cards'],
      [219, Purple, '每3秒弹出吓人盒子，吓跑僵尸{0}秒', 'every 3 s, a toy scares zombies for {0} s', [2]],
    ],
    genes: [
      [381, Blue, '易伤还会降低{0}%防御', 'marked zombies also lose {0}% defense', [10]],
      [437, Purple, '飞刀伤害+{0}%', 'knives hurt {0}% more', [120], { after: [213] }],
      [380, Purple, '再撒一圈飞刀', 'a second ring of knives', [], { after: [213] }],
    ],
  },
];
