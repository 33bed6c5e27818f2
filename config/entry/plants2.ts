import { HeroId } from '../ids';
import { Blue, Green, type PlantSource, Purple } from './plant';

/** Heroes 13 to 24. */
export const plants2: readonly PlantSource[] = [
  {
    hero: HeroId.BingDongGu,
    own: [
      [136, Green, 'ice-spell-cast', '命中时有{0}%几率冰封周围僵尸', 'hits may chill all around: {0}%', [25], { later: [[567, [35]], [682, [50]]] }],
      [137, Green, 'ice-iris', '冰封时冻结几率+{0}%', 'chills freeze {0}% more often', [20], { after: [136], later: [[568, [35]], [683, [50]]] }],
      [138, Green, 'snail', '减速效果+{0}%', 'slows {0}% more', [10], { kind: 110, times: 3 }],
      [140, Green, 'sliced-mushroom', '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 112, times: 4 }],
      [139, Blue, 'frozen-ring', '冻结会传给相邻的僵尸', 'freezing spreads to neighbours', [], { after: [136] }],
      [141, Blue, 'ice-shield', '有{0}%几率落下冰环，造成{1}%伤害', 'may drop a ring of ice for {1}%: {0}%', [25, 150], { later: [[569, [35, 200]], [684, [45, 260]]] }],
      [142, Purple, 'snowing', '每{0}次攻击刮起全场暴风雪', 'every {0} shots a blizzard over the whole field', [25], { later: [[570, [20]], [685, [15]]] }],
    ],
    genes: [
      [426, Blue, 'ice-cubes', '冻结时间+{0}秒', 'freezes {0} s longer', [0.5]],
      [358, Purple, 'linked-rings', '有{0}%几率再落一次冰环', 'the ring may fall twice: {0}%', [50], { after: [141] }],
      [359, Purple, 'cold-heart', '有{1}%几率直接冻碎生命低于{0}%的僵尸', 'may shatter zombies below {0}% health: {1}%', [20, 30]],
    ],
  },
  {
    hero: HeroId.MuBei,
    own: [
      [143, Green, 'vine-whip', '命中时有{0}%几率缠住僵尸{1}秒', 'hits may entangle for {1} s: {0}%', [25, 1]],
      [144, Green, 'vines', '缠绕几率+{0}%', 'entangles {0}% more often', [15], { times: 3, after: [143] }],
      [145, Green, 'poison-cloud', '中毒伤害+{0}%', 'poison hurts {0}% more', [40], { kind: 1102, times: 3 }],
      [146, Blue, 'double-shot', '每次攻击多射一发', 'one more shot each time'],
      [147, Blue, 'thorny-vine', '缠绕会传给周围{0}格的僵尸', 'entangling spreads over {0} cell', [1], { after: [143] }],
      [148, Green, 'curling-vines', '传播范围扩大', 'it spreads further', [50], { times: 2, after: [147] }],
      [149, Purple, 'piercing-sword', '攻击穿透所有僵尸', 'shots go through everything'],
    ],
    genes: [
      [360, Blue, 'graveyard', '距离越远伤害越高，最高{0}%', 'the further, the harder: up to {0}%', [180]],
      [361, Purple, 'tombstone', '有{0}%几率击退僵尸', 'may knock zombies back: {0}%', [25, 2]],
      [427, Purple, 'pirate-grave', '每次攻击连射三发', 'fires three shots in a row'],
    ],
  },
  {
    hero: HeroId.MeiHuoGu,
    own: [
      [150, Green, 'charm', '有{0}%几率迷住{1}只僵尸', 'may charm {1} zombie: {0}%', [25, 1]],
      [153, Green, 'glowing-hands', '迷惑几率+{0}%', 'charms {0}% more often', [12], { times: 3, after: [150] }],
      [154, Green, 'psychic-waves', '攻击距离更远', 'reaches further', [50], { times: 3 }],
      [155, Green, 'mushroom-gills', '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [151, Blue, 'screaming', '波动伤害+{0}%', 'waves hurt {0}% more', [40], { times: 3 }],
      [152, Blue, 'three-friends', '多迷惑{0}只僵尸', 'charms {0} more zombies', [1], { times: 3, after: [150] }],
      [156, Purple, 'fire-iris', '击杀恐惧的僵尸后伤害+{0}%，持续{1}秒', 'felling a scared zombie: +{0}% for {1} s', [60, 5]],
    ],
    hidden: [[329, Green, 'sands-of-time', '迷惑时间+{0}秒', 'charms last {0} s longer', [0.5], { after: [150] }]],
    genes: [
      [362, Blue, 'broken-heart', '被迷惑的僵尸受到伤害+{0}%', 'charmed zombies take {0}% more', [40], { times: 2, after: [150] }],
      [428, Purple, 'mushrooms', '攻击速度+{0}%', 'attacks {0}% faster', [30], { kind: 1001 }],
      [363, Purple, 'hearts', '迷惑会传给周围{0}只僵尸', 'charm spreads to {0} more around', [2], { after: [150] }],
    ],
  },
  {
    hero: HeroId.HuiXuanHua,
    own: [
      [157, Green, 'boomerang-sun', '每第三次攻击扔出大回旋花，伤害{1}%', 'every third throw is a big one of {1}%', [0, 200]],
      [160, Green, 'wingfoot', '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 132, times: 4 }],
      [162, Green, 'twirly-flower', '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 134, times: 5 }],
      [158, Blue, 'chemical-bolt', '对中毒的僵尸有{0}%几率造成{1}%重击', 'may strike poisoned zombies for {1}%: {0}%', [30, 250]],
      [159, Blue, 'boomerang-cross', '多扔两枚回旋花', 'throws two more boomerangs'],
      [161, Blue, 'armored-boomerang', '有{0}%几率向两侧扔出双倍大小的回旋花', 'may throw huge ones sideways: {0}%', [30, 0, 40, 250]],
      [163, Purple, 'star-struck', '大回旋花有{0}%几率眩晕{1}秒', 'huge ones may stun for {1} s: {0}%', [40, 1], { after: [161] }],
    ],
    hidden: [[330, Green, 'acid', '重击几率+{0}%', 'strikes {0}% more often', [20], { after: [158] }]],
    genes: [
      [429, Blue, 'big-wave', '大回旋花伤害提高到{0}%', 'the big throw rises to {0}%', [350], { after: [157] }],
      [365, Purple, 'growth', '每击杀{0}只僵尸，伤害+{1}%', '+{1}% for every {0} kills', [15, 10]],
      [364, Purple, 'boomerang', '换上强力回旋花，普通命中伤害3倍', 'stronger boomerangs: hits count triple'],
    ],
  },
  {
    hero: HeroId.ShuiLian,
    own: [
      [164, Green, 'wave-crest', '有{0}%几率掀起海浪，击退僵尸', 'may send a wave that pushes back: {0}%', [25, 2]],
      [166, Green, 'waves', '海浪多击退{0}次', 'waves push {0} more times', [1], { kind: 138, times: 3, after: [164] }],
      [167, Green, 'wave-surfer', '海浪几率+{0}%', 'waves come {0}% more often', [10], { kind: 139, times: 3, after: [164] }],
      [169, Green, 'lotus', '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [165, Blue, 'water-splash', '水弹会击退冻结的僵尸', 'shots push frozen zombies back'],
      [168, Blue, 'ice-pop', '附近每有{1}个冰系英雄，海浪几率+{2}%', 'waves +{2}% for every {1} ice heroes nearby', [2, 1, 10], { after: [164] }],
      [170, Purple, 'whirlwind', '每击杀{0}只僵尸，召来旋风', 'every {0} kills call a whirlwind', [12]],
    ],
    genes: [
      [366, Blue, 'manta-ray', '海浪造成{0}%伤害', 'waves deal {0}%', [180], { after: [164] }],
      [430, Purple, 'waterfall', '旋风伤害+{0}%', 'whirlwinds hurt {0}% more', [100], { after: [170] }],
      [367, Purple, 'water-fountain', '水弹射向四面', 'shots fly in all four directions'],
    ],
  },
  {
    hero: HeroId.JingJiCao,
    own: [
      [171, Green, 'triple-needle', '每次射出{0}根荆棘', 'shoots {0} thorns', [2]],
      [174, Green, 'sprint', '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 4 }],
      [176, Green, 'thorn-helix', '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [173, Blue, 'spear-hook', '荆棘更长，打得更远', 'long thorns that reach further'],
      [175, Blue, 'thorny-tentacle', '伤害+{0}%，有{1}%几率定身{2}秒', '+{0}% damage, may root for {2} s: {1}%', [40, 20, 1], { later: [[573, [70, 30, 1.5]], [688, [110, 40, 2]]] }],
      [172, Purple, 'bloody-stash', '流血的僵尸会血爆，造成{2}%伤害', 'bleeding zombies burst for {2}%', [0, 0, 120, 1], { later: [[572, [0, 0, 180, 2]], [687, [0, 0, 260, 3]]] }],
      [177, Purple, 'crown-of-thorns', '荆棘刺向四面', 'thorns in all four directions'],
    ],
    genes: [
      [368, Blue, 'root-tip', '定身时间+{0}秒', 'roots {0} s longer', [0.5], { times: 2, after: [175] }],
      [431, Purple, 'heavy-thorny-triskelion', '每次射出{0}根荆棘', 'shoots {0} thorns', [3], { later: [[575, [4]], [690, [5]]] }],
      [369, Purple, 'barbed-spear', '重击生命低于{0}%的僵尸', 'heavy hits below {0}% health', [30], { later: [[574, [40]], [689, [50]]] }],
    ],
  },
  {
    hero: HeroId.LianOuMaiKeFeng,
    own: [
      [178, Green, 'half-tornado', '唱出{0}道音浪', 'sings {0} whirls', [2]],
      [180, Green, 'sonic-shout', '音浪多传{0}格', 'whirls reach {0} cells further', [1], { times: 2 }],
      [181, Green, 'musical-notes', '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 4 }],
      [183, Green, 'microphone', '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [179, Blue, 'music-spell', '对燃烧的僵尸伤害+{0}%', 'burning zombies take {0}% more', [60]],
      [182, Blue, 'stabbed-note', '有{0}%几率唱出走调音符，削弱僵尸{1}%', 'a false note may weaken by {1}%: {0}%', [40, 20]],
      [184, Purple, 'sonic-screech', '高音：伤害+{0}%，有{1}%几率眩晕{2}秒', 'top note: +{0}%, may stun for {2} s: {1}%', [80, 20, 1]],
    ],
    hidden: [[326, Green, 'ringing-bell', '眩晕时间+{0}秒', 'stuns {0} s longer', [0.5], { after: [184] }]],
    genes: [
      [371, Blue, 'sonic-boom', '有{0}%几率震退僵尸', 'may push zombies back: {0}%', [25]],
      [432, Purple, 'lightning-frequency', '对燃烧的僵尸伤害提高到+{0}%', 'burning zombies take {0}% more', [130]],
      [370, Purple, 'tornado', '每次唱出{0}道音浪', 'sings {0} whirls at once', [4]],
    ],
  },
  {
    hero: HeroId.YouLingLaJiao,
    own: [
      [185, Green, 'chili-pepper', '辣椒落地时爆炸', 'peppers explode where they land', [50], { later: [[577, [100]], [692, [160]]] }],
      [187, Green, 'supersonic-arrow', '多飞{0}格，伤害+{1}%', 'flies {0} cell further, +{1}%', [1, 20], { later: [[578, [2, 40]], [693, [3, 70]]] }],
      [188, Green, 'cool-spices', '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [190, Green, 'ghost', '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 1001, times: 4 }],
      [186, Blue, 'stoned-skull', '对眩晕的僵尸伤害+{0}%', 'stunned zombies take {0}% more', [60], { times: 2 }],
      [189, Blue, 'crossed-air-flows', '爆炸呈十字形', 'blasts spread like a cross', [], { after: [185] }],
      [191, Purple, 'explosive-meeting', '爆炸射向八方，造成{0}%伤害', 'blasts in eight directions for {0}%', [140], { after: [185], later: [[579, [180]], [694, [230]]] }],
    ],
    genes: [
      [372, Blue, 'haunting', '有{0}%几率吓跑僵尸', 'may scare zombies off: {0}%', [25]],
      [433, Purple, 'surprised-skull', '对眩晕的僵尸伤害再+{0}%', 'stunned zombies take {0}% more still', [120]],
      [373, Purple, 'gluttonous-smile', '巨型辣椒，伤害+{0}%，每碰必爆', 'giant peppers: +{0}%, a blast at every touch', [60], { later: [[580, [100]], [695, [150]]] }],
    ],
  },
  {
    hero: HeroId.JianGuoQiang,
    own: [
      [192, Green, 'expander', '坚果越滚越大', 'nuts grow as they roll'],
      [194, Green, 'acorn', '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 166, times: 4 }],
      [195, Green, 'weight', '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 167, times: 5 }],
      [193, Blue, 'tree-roots', '对定身的僵尸伤害+{0}%', 'rooted zombies take {0}% more', [60]],
      [196, Blue, 'wrecking-ball', '坚果越大伤害越高', 'the larger the nut the harder it hits', [], { after: [192] }],
      [197, Blue, 'rolling-energy', '坚果变大速度翻倍', 'nuts grow twice as fast', [], { after: [192] }],
      [198, Purple, 'chestnut-leaf', '暴击几率+{0}%', 'critical hits: +{0}%', [20], { kind: 1007, times: 2 }],
    ],
    genes: [
      [375, Blue, 'spikeball', '对有异常状态的僵尸伤害+{0}%', 'afflicted zombies take {0}% more', [50]],
      [434, Purple, 'stone-stack', '对定身的僵尸伤害变为{0}%', 'rooted zombies take {0}%', [250]],
      [374, Purple, 'doubled', '每次多滚一颗坚果', 'rolls a second nut each time'],
    ],
  },
  {
    hero: HeroId.HaiDaiEMo,
    own: [
      [199, Green, 'ringed-tentacle', '有{0}%几率甩出海带，吓住僵尸', 'may lash out and scare a zombie: {0}%', [30]],
      [203, Green, 'tentacle-strike', '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 1002, times: 5 }],
      [204, Green, 'food-chain', '海带多缠{0}只僵尸', 'the lash finds {0} more zombies', [1], { times: 3, after: [199] }],
      [202, Green, 'terror', '恐惧时间+{0}秒', 'fear lasts {0} s longer', [0.3], { after: [199], later: [[583, [0.4]], [698, [0.5]]] }],
      [200, Blue, 'enrage', '恐惧的僵尸倒下时兴奋{0}秒，攻速+{1}%', 'scared zombies falling: frenzy for {0} s, +{1}% speed', [5, 25], { after: [199] }],
      [201, Blue, 'frostfire', '兴奋时对燃烧或冻结的僵尸伤害+{0}%', 'in frenzy, burning or frozen ones take {0}% more', [60, 60], { after: [200], later: [[582, [100, 100]], [697, [150, 150]]] }],
      [205, Purple, 'laser-burst', '每击杀{0}只僵尸射出光线，伤害{2}至{3}倍', 'every {0} kills a ray, {2} to {3} times as strong', [8, 0, 2, 4], { later: [[585, [6, 0, 2, 4]], [700, [4, 0, 2, 4]]] }],
    ],
    hidden: [
      [331, Green, 'time-trap', '兴奋时间+{0}秒', 'frenzy lasts {0} s longer', [2], { after: [200] }],
      [522, Blue, 'thrust', '攻击可多穿透{0}只僵尸', 'shots go through {0} more zombies', [1], { times: 3 }],
    ],
    genes: [
      [376, Blue, 'snake-totem', '恐惧的僵尸减速{0}%', 'scared zombies are {0}% slower', [30], { after: [199] }],
      [435, Purple, 'kraken-tentacle', '甩海带几率+{0}%', 'lashes {0}% more often', [30], { after: [199] }],
      [377, Purple, 'rainbow-star', '每次射出{0}道光线', 'sends {0} rays at once', [3], { after: [205] }],
    ],
    rest: [[584, Purple, 'octopus', '攻击速度+{0}%', 'attacks {0}% faster', [30], { kind: 1001, later: [[699, [50]]] }]],
  },
  {
    hero: HeroId.XianRenZhang,
    own: [
      [206, Green, 'cactus', '尖刺射向四面', 'needles in all four directions'],
      [209, Green, 'fast-arrow', '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 181, times: 4 }],
      [211, Green, 'sewing-needle', '攻击力+{0}%', 'hits {0}% harder', [25], { kind: 183, times: 5 }],
      [208, Blue, 'machine-gun', '连射时间+{0}秒', 'keeps firing {0} s longer', [0.5]],
      [207, Blue, 'plants-and-animals', '身边有别的英雄时休息缩短{0}%', 'rests {0}% less beside other heroes', [30]],
      [210, Blue, 'bolter-gun', '近身伤害最高{0}%', 'up close it deals up to {0}%', [200]],
      [212, Purple, 'spiked-ball', '重击几率+{0}%', 'heavy hits: +{0}%', [15], { kind: 1006, times: 2 }],
    ],
    genes: [
      [379, Blue, 'spine-arrow', '命中的僵尸受到伤害+{0}%，持续5秒', 'hit zombies take {0}% more for 5 s', [15]],
      [436, Purple, 'imbricated-arrows', '对缠绕的僵尸伤害+{0}%', 'entangled zombies take {0}% more', [100]],
      [378, Purple, 'minigun', '本轮每击杀一只僵尸，伤害+{0}%', '+{0}% for every kill of this fight', [6]],
    ],
  },
  {
    hero: HeroId.CanDouXiaoChou,
    own: [
      [213, Green, 'thrown-daggers', '每{0}次攻击撒出一圈飞刀', 'every {0} throws a ring of knives', [3]],
      [215, Green, 'jester-hat', '易伤效果+{0}%', 'marked zombies take {0}% more', [5], { times: 3 }],
      [216, Green, 'card-joker', '易伤可多叠{0}层', 'marks stack {0} more times', [1], { times: 3 }],
      [218, Green, 'juggler', '攻击速度+{0}%', 'attacks {0}% faster', [15], { kind: 190, times: 4 }],
      [214, Blue, 'bouncing-spring', '有{0}%几率击退定身的僵尸{1}格', 'may knock rooted zombies back {1} cell: {0}%', [40, 1]],
      [217, Blue, 'card-burn', '易伤的僵尸倒下时牌雨四溅', 'marked zombies burst into cards'],
      [219, Purple, 'mimic-chest', '吓人盒子，让周围僵尸逃跑{0}秒', 'a box of horrors: all around run for {0} s', [2]],
    ],
    genes: [
      [381, Blue, 'card-random', '易伤还会降低{0}%防御', 'marks also take {0}% off the defence', [10]],
      [437, Purple, 'switchblade', '飞刀伤害+{0}%', 'knives hurt {0}% more', [120], { after: [213] }],
      [380, Purple, 'daggers', '再撒一圈飞刀', 'a second ring of knives', [], { after: [213] }],
    ],
  },
];
