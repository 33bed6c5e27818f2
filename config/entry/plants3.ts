import { HeroId } from '../ids';
import { Blue, Green, type PlantSource, Purple, STUNNERS } from './plant';

/** Heroes 25 to 36. */
export const plants3: readonly PlantSource[] = [
  {
    hero: HeroId.YouYuMoGu,
    own: [
      [
        220,
        Green,
        '忧郁毒雾：伤害+{0}%，并使僵尸中毒',
        'the mist hurts {0}% more and poisons',
        [30],
        {
          later: [
            [586, [50]],
            [702, [80]],
          ],
        },
      ],
      [221, Green, '毒雾范围+{0}%', 'the mist spreads {0}% further', [15], { times: 3 }],
      [
        224,
        Green,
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
        '中毒伤害+{0}%',
        'poison hurts {0}% more',
        [40],
        {
          kind: 1102,
          times: 3,
          after: [220],
          later: [
            [588, [60]],
            [704, [90]],
          ],
        },
      ],
      [223, Blue, '雾中的持续伤害+{0}%', 'poison, fire and wounds hurt {0}% more in the mist', [30], { times: 3 }],
      [225, Blue, '雾中的僵尸受到伤害+{0}%', 'zombies in the mist take {0}% more damage', [10], { times: 3 }],
      [
        226,
        Purple,
        '有{0}%概率让僵尸哭着逃跑{1}秒',
        '{0}% chance to send zombies off crying for {1} s',
        [15, 1.2],
        {
          later: [
            [589, [22, 1.3]],
            [705, [30, 1.4]],
          ],
        },
      ],
    ],
    hidden: [[332, Green, '恐惧时间+{0}秒', 'zombies cry {0} s longer', [0.3], { times: 2, after: [226] }]],
    genes: [
      [438, Blue, '恐惧时间再+{0}秒', 'zombies cry another {0} s longer', [0.5], { after: [226] }],
      [383, Purple, '雾中的僵尸防御-{0}%', 'zombies in the mist lose {0}% defense', [10], { times: 2 }],
      [
        382,
        Purple,
        '每中毒{0}次，全场僵尸中毒',
        'every {0} poisonings, all zombies are poisoned',
        [30],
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
        '攻击时有{0}%概率召来火旋风',
        '{0}% chance to call a whirl of fire',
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
      [231, Green, '火旋风概率+{0}%', 'whirl chance +{0}%', [10], { times: 3, after: [227] }],
      [
        228,
        Green,
        '命中眩晕的僵尸，眩晕+{0}秒',
        'hits make a stun last {0} s longer',
        [0.4],
        { times: 2, beside: STUNNERS },
      ],
      [229, Blue, '每次召来{0}道火旋风', 'calls {0} whirls at once', [2], { after: [227] }],
      [
        232,
        Blue,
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
        '每召来20次以上火旋风，就对全场造成{1}%伤害',
        'every 20 to 30 whirls, all zombies take {1}% damage',
        [0, 1000],
        {
          after: [227],
          later: [
            [595, [0, 1400]],
            [710, [0, 2000]],
          ],
        },
      ],
    ],
    genes: [
      [384, Blue, '火圈变大{0}%', 'burning ground grows by {0}%', [40], { times: 2 }],
      [
        439,
        Purple,
        '火旋风伤害从200%提高到{1}%',
        'whirls deal {1}% damage instead of 200%',
        [150, 350],
        { after: [227] },
      ],
      [
        385,
        Purple,
        '有{0}%概率降下火雨，造成{1}%伤害',
        '{0}% chance of a rain of fire that deals {1}% damage',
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
        '击杀时有{0}%概率爆出{1}片追踪花瓣',
        'kills have a {0}% chance of {1} homing petals',
        [40, 2],
        {
          later: [
            [597, [50, 2]],
            [712, [60, 3]],
          ],
        },
      ],
      [237, Green, '花瓣概率+{0}%', 'chance of homing petals +{0}%', [15], { times: 3, after: [234] }],
      [239, Green, '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 3 }],
      [235, Blue, '每击杀{0}只恐惧的僵尸，伤害+{1}%', 'hits {1}% harder per {0} scared zombies beaten', [3, 15]],
      [
        238,
        Blue,
        '多爆出{0}片花瓣',
        'homing petals +{0}',
        [1],
        {
          after: [234],
          later: [
            [598, [2]],
            [713, [3]],
          ],
        },
      ],
      [236, Blue, '每次多射两片花瓣', 'two more petals each shot'],
      [
        240,
        Purple,
        '花瓣命中时爆炸（范围{0}倍）',
        'petals explode where they hit (blast size ×{0})',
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
      [387, Blue, '每{0}秒飞出{1}片追踪花瓣', 'every {0} s, {1} homing petals', [5, 4]],
      [
        440,
        Purple,
        '击杀恐惧僵尸的加成提高到{0}%',
        'the bonus for scared zombies rises to {0}%',
        [30],
        {
          after: [235],
          later: [
            [600, [45]],
            [715, [60]],
          ],
        },
      ],
      [386, Purple, '有{0}%概率影袭，造成{1}%伤害', '{0}% chance of a shadow petal that deals {1}% damage', [20, 300]],
    ],
  },
  {
    hero: HeroId.KFDou,
    own: [
      [
        242,
        Green,
        '对流血或腐蚀的僵尸有{0}%概率造成双倍伤害',
        '{0}% chance of double damage to bleeding or rotting zombies',
        [25],
      ],
      [
        244,
        Green,
        '攻击力+{0}%',
        'hits {0}% harder',
        [25],
        {
          kind: 1002,
          times: 5,
          later: [
            [605, [40]],
            [720, [60]],
          ],
        },
      ],
      [
        246,
        Green,
        '对流血或腐蚀僵尸的重击概率+{0}%',
        'chance of double damage +{0}%',
        [15],
        { times: 3, after: [242] },
      ],
      [
        241,
        Blue,
        '攻击力+{0}%，但每{1}秒要睡{2}秒',
        'hits {0}% harder, but naps {2} s every {1} s',
        [90, 8, 2],
        {
          kind: 1002,
          later: [
            [602, [130, 10, 2]],
            [717, [180, 12, 1.5]],
          ],
        },
      ],
      [
        243,
        Green,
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
        '每{0}秒飞出{1}把剑，造成{2}%伤害并定身',
        'every {0} s, {1} swords deal {2}% damage and root zombies',
        [5, 3, 120, 1],
        {
          later: [
            [604, [4, 4, 150, 1.2]],
            [719, [3.5, 5, 180, 1.5]],
          ],
        },
      ],
      [247, Purple, '一场战斗中击杀{0}只僵尸后，伤害+{1}%', 'after {0} kills in a fight, hits {1}% harder', [4, 80]],
    ],
    genes: [
      [388, Blue, '飞剑定身+{0}秒', 'swords root {0} s longer', [0.5], { after: [245] }],
      [441, Purple, '重击伤害从200%提高到{1}%', 'its double damage rises to {1}%', [150, 350], { after: [242] }],
      [389, Purple, '飞剑会追踪僵尸', 'swords chase zombies', [], { after: [245] }],
    ],
  },
  {
    hero: HeroId.LingJing,
    own: [
      [
        400,
        Green,
        '有{0}%概率射出追踪晶弹，造成{2}%伤害',
        '{0}% chance of a homing dart that deals {2}% damage',
        [30, 1, 120],
        {
          later: [
            [607, [40, 1, 150]],
            [722, [50, 1, 190]],
          ],
        },
      ],
      [401, Green, '对中毒的僵尸伤害+{0}%', 'poisoned zombies take {0}% more damage', [40]],
      [405, Green, '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [
        403,
        Green,
        '晶弹+{0}枚',
        'homing darts +{0}',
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
        '晶弹落点爆炸，造成{0}%伤害',
        'darts burst for {0}% damage',
        [120],
        {
          after: [400],
          later: [
            [608, [170]],
            [723, [230]],
          ],
        },
      ],
      [
        404,
        Blue,
        '爆炸有{0}%概率使僵尸对基地的伤害减半',
        '{0}% of bursts halve a zombie’s damage to the base',
        [40],
        { after: [402] },
      ],
      [
        406,
        Purple,
        '每{0}次攻击射出光柱，造成{1}%伤害',
        'every {0} attacks, a beam deals {1}% damage',
        [6, 300],
        {
          later: [
            [610, [5, 400]],
            [725, [4, 500]],
          ],
        },
      ],
    ],
    hidden: [[460, Green, '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 3 }]],
    genes: [
      [447, Blue, '晶弹概率+{0}%', 'dart chance +{0}%', [25], { after: [400] }],
      [
        448,
        Purple,
        '晶爆再多造成{0}%伤害，并眩晕{1}秒',
        'bursts deal another {0}% damage and stun for {1} s',
        [100, 0.8],
        { after: [402] },
      ],
      [
        449,
        Purple,
        '每{0}枚晶弹召来光剑，造成{1}%伤害',
        'every {0} darts, a sword of light deals {1}% damage',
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
        '多升起{0}道水柱',
        'water spouts +{0}',
        [1],
        {
          later: [
            [612, [2]],
            [727, [3]],
          ],
        },
      ],
      [
        258,
        Green,
        '攻击速度+{0}%',
        'attacks {0}% faster',
        [15],
        {
          kind: 230,
          times: 4,
          later: [
            [613, [25]],
            [728, [35]],
          ],
        },
      ],
      [260, Green, '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 232, times: 5 }],
      [
        257,
        Green,
        '攻击力+{0}%，攻击范围也更大',
        'hits {0}% harder and reaches further',
        [15, 10],
        { kind: 229, times: 3 },
      ],
      [
        256,
        Blue,
        '打中燃烧的僵尸有{0}%概率蒸汽四溅，造成{2}%伤害',
        '{0}% chance that burning zombies give off steam: {2}% damage',
        [40, 0, 150],
      ],
      [
        259,
        Blue,
        '水柱变大一倍，伤害+{0}%',
        'spouts are twice as large and hit {0}% harder',
        [30],
        {
          later: [
            [614, [60]],
            [729, [100]],
          ],
        },
      ],
      [261, Purple, '有{0}%概率掀起巨浪，伤害并击退僵尸', '{0}% chance of a wave that hurts and pushes back', [20]],
    ],
    genes: [
      [
        442,
        Blue,
        '蒸汽伤害+{0}%',
        'steam hurts {0}% more',
        [100],
        {
          after: [256],
          later: [
            [615, [160]],
            [730, [240]],
          ],
        },
      ],
      [390, Purple, '水柱打中碰到的所有僵尸', 'spouts hit all they touch'],
      [391, Purple, '每次掀起{0}道巨浪', '{0} waves, one after the other', [2], { after: [261] }],
    ],
  },
  {
    hero: HeroId.HuoJu,
    own: [
      [262, Green, '身边英雄获得它{0}%的攻击力', 'neighbors gain {0}% of its attack', [150]],
      [264, Green, '身边英雄再获得它{0}%的攻击力', 'neighbors gain another {0}% of its attack', [20], { times: 4 }],
      [266, Green, '身边英雄攻速+{0}%', 'neighbors attack {0}% faster', [8], { times: 3 }],
      [265, Blue, '火光中的僵尸受到伤害+{0}%', 'zombies in its glow take {0}% more damage', [8], { times: 3 }],
      [263, Blue, '斜角的英雄也受照耀', 'heroes at the corners share the glow'],
      [267, Blue, '每场战斗后，每支火炬为基地恢复{1}生命', 'each torch heals the base by {1} after a fight', [1, 30]],
      [268, Purple, '靠近的僵尸受到伤害+10%，持续{0}秒', 'zombies nearby take 10% more damage for {0} s', [2]],
    ],
    genes: [
      [392, Blue, '进入火光的僵尸减速{0}%，持续2.5秒', 'its glow slows zombies by {0}% for 2.5 s', [10], { times: 2 }],
      [443, Purple, '身边英雄获得它{0}%的攻击力', 'neighbors gain {0}% of its attack', [250], { after: [262] }],
      [393, Purple, '场上每有一支火炬，增益+{0}%', 'neighbors gain another {0}% of its attack per torch', [15]],
    ],
  },
  {
    hero: HeroId.SiBaDaZhu,
    own: [
      [269, Green, '每次刺出{0}枪', 'thrusts {0} times', [2]],
      [273, Green, '长枪+{0}%', 'the spear is {0}% longer', [20], { times: 3 }],
      [
        272,
        Green,
        '攻击力+{0}%',
        'hits {0}% harder',
        [25],
        {
          kind: 1002,
          times: 5,
          later: [
            [618, [40]],
            [733, [60]],
          ],
        },
      ],
      [274, Green, '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 3 }],
      [271, Blue, '使僵尸流血{0}秒', 'makes zombies bleed for {0} s', [2, 25]],
      [
        270,
        Blue,
        '对定身的僵尸伤害+{0}%',
        'rooted zombies take {0}% more damage',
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
        '每{0}秒长出幻影竹，造成{1}%伤害',
        'every {0} s, bamboo shoots up and deals {1}% damage',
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
      [456, Blue, '刺击伤害固定为{0}%', 'thrusts always deal {0}% damage', [160], { after: [270] }],
      [
        458,
        Purple,
        '有{0}%概率扇形横扫，造成{1}%伤害',
        '{0}% chance of a fan of spears that deals {1}% damage',
        [30, 180],
        {
          later: [
            [620, [40, 240]],
            [735, [50, 320]],
          ],
        },
      ],
      [457, Purple, '每次刺出{0}枪', 'thrusts {0} times', [4], { after: [269] }],
    ],
  },
  {
    hero: HeroId.LaBi,
    own: [
      [276, Green, '同时喷出{0}道火', 'spits {0} flames side by side', [2]],
      [
        279,
        Green,
        '燃烧伤害+{0}%',
        'fire hurts {0}% more',
        [40],
        {
          kind: 1107,
          times: 3,
          later: [
            [623, [60]],
            [738, [90]],
          ],
        },
      ],
      [281, Green, '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 3 }],
      [
        277,
        Blue,
        '对腐蚀的僵尸伤害+{0}%',
        'rotting zombies take {0}% more damage',
        [50],
        {
          later: [
            [622, [80]],
            [737, [120]],
          ],
        },
      ],
      [278, Blue, '每次命中都会爆炸', 'every hit explodes'],
      [280, Blue, '斜向多喷两道火', 'two more flames at an angle'],
      [
        282,
        Purple,
        '有{0}%概率画出穿透一切的大太阳',
        '{0}% chance of a huge sun that pierces all',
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
      [394, Blue, '燃烧时间+{0}秒', 'fire lasts {0} s longer', [0.5], { times: 2 }],
      [444, Purple, '同时喷出{0}道火', 'spits {0} flames side by side', [3], { after: [276] }],
      [
        395,
        Purple,
        '每{0}次攻击喷出火柱，造成{1}%伤害',
        'every {0} attacks, a jet of fire deals {1}% damage',
        [5, 300],
        {
          later: [
            [625, [4, 380]],
            [740, [3, 460]],
          ],
        },
      ],
    ],
  },
  {
    hero: HeroId.PuTaoQiu,
    own: [
      [283, Green, '每次射出{0}道葡萄汁', 'squirts {0} times in a row', [2]],
      [285, Green, '射程+{0}格', 'range +{0}', [1], { times: 2 }],
      [
        288,
        Green,
        '攻击力+{0}%',
        'hits {0}% harder',
        [25],
        {
          kind: 1002,
          times: 5,
          later: [
            [630, [40]],
            [745, [60]],
          ],
        },
      ],
      [
        286,
        Green,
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
        '对定身的僵尸伤害+{0}%',
        'rooted zombies take {0}% more damage',
        [60],
        {
          later: [
            [627, [100]],
            [742, [150]],
          ],
        },
      ],
      [287, Blue, '击杀时溅出有毒葡萄汁', 'kills splash poisonous juice'],
      [
        289,
        Purple,
        '击倒生命低于{0}%的僵尸',
        'knocks out zombies below {0}% health',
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
      [450, Blue, '攻击速度+{0}%', 'attacks {0}% faster', [25], { kind: 1001 }],
      [452, Purple, '中毒会传给周围僵尸', 'poison spreads to all zombies nearby'],
      [451, Purple, '每次射出{1}道葡萄汁', 'squirts {1} times in a row', [3, 4], { after: [283] }],
    ],
  },
  {
    hero: HeroId.XJChuanZhang,
    own: [
      [
        290,
        Green,
        '有{0}%概率伤害+{2}%并吓跑僵尸{1}秒',
        '{0}% chance to hit {2}% harder and scare for {1} s',
        [20, 1.2, 30],
        {
          later: [
            [632, [28, 1.3, 60]],
            [747, [36, 1.4, 100]],
          ],
        },
      ],
      [292, Green, '也向身后开火', 'fires backwards too'],
      [293, Green, '恐惧概率+{0}%', 'chance to scare +{0}%', [10], { times: 3, after: [290] }],
      [295, Green, '恐惧时间+{0}秒', 'fear lasts {0} s longer', [0.3], { times: 2, after: [290] }],
      [
        291,
        Blue,
        '打中定身的僵尸，定身+{0}秒',
        'hits keep zombies rooted {0} s longer',
        [0.4],
        {
          times: 2,
          later: [
            [633, [0.6]],
            [748, [0.8]],
          ],
        },
      ],
      [294, Blue, '也向上下开火', 'fires up and down too'],
      [
        296,
        Purple,
        '有{0}%概率引爆火药，造成{1}%伤害',
        '{0}% chance of a powder blast that deals {1}% damage',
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
      [463, Green, '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 3 }],
      [464, Green, '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
    ],
    genes: [
      [446, Blue, '恐惧时间再+{0}秒', 'fear lasts {0} s longer still', [0.5], { after: [290] }],
      [399, Purple, '火药会吓跑僵尸', 'powder scares zombies off', [], { after: [296] }],
      [
        398,
        Purple,
        '恐惧的僵尸倒下时有{0}%概率甩出船锚，造成{1}%伤害',
        '{0}% of scared zombies that fall drop an anchor: {1}% damage',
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
      [297, Green, '踩踏使僵尸减速30%，持续{0}秒', 'stomps slow zombies by 30% for {0} s', [2]],
      [299, Green, '踩踏范围+{0}%', 'stomps reach {0}% further', [15], { kind: 1109, times: 3 }],
      [300, Green, '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [302, Green, '减速效果+{0}%', 'slows {0}% more', [10], { kind: 1003, times: 3, after: [297] }],
      [298, Blue, '对恐惧的僵尸伤害+{0}%', 'scared zombies take {0}% more damage', [80]],
      [301, Blue, '身边每倒下{0}只僵尸，伤害+{1}%', 'hits {1}% harder per {0} zombies fallen nearby', [3, 15]],
      [303, Purple, '每击杀{0}只僵尸，下次踩踏快一倍', 'every {0} kills, a stomp comes twice as soon', [3, 90]],
    ],
    genes: [
      [445, Blue, '重击概率+{0}%', 'chance of a heavy hit +{0}%', [20], { kind: 1006 }],
      [
        396,
        Purple,
        '每{0}次踩踏震出四道冲击波，造成{2}%伤害',
        'every {0} stomps, four shock waves deal {2}% damage',
        [4, 15, 150],
      ],
      [397, Purple, '冲击波眩晕周围僵尸{0}秒', 'shock waves stun all zombies nearby for {0} s', [1], { after: [396] }],
    ],
  },
];
