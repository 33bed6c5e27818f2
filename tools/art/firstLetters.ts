/**
 * The Chinese letters that a new player sees first: at the login, in the first battle and on the home screen. Their fonts
 * hold only these, so that the screens come soon; the others follow when they are needed. `npm run measure -- phone`
 * names letters that are missing here.
 */
export const FIRST_LETTERS = {
  /** Larger than size 30. */
  titles:
    '一三上下不两个中为五交人以会伤余保候僵再冻几出击利到刷前剩力加动升取变只可史号合同后吧命四园围场坪多大天姆始威嫌子完宝害家小就尸开弹录惊慢戏成战所手才技投拖择挑换提收数斗新日时明星有本株棵植次步每没游火炸点烧燃爆物率玩用留登的相秒稍穿等箱级线结继续胜能花芽苗范草莱请豆轮达迎还这连送选透速邻都里长门院随霜项领颗魔',
  texts:
    '一七三上下不个中为主了五享人今从令以任伤但体你保信倍健僵充全公关冻减几出击刃则利到制刺刻力加务动励包区升协卡友发受变只召可史叶号合同名后吞吧告命和唤商嘿噌器园围在地场基填壮多够天头奖如姆子字安宝实害家密小尖尝就尸己已年并店度康开弃弹强当录得心忠总息意慢戏成我战户所手打把投护抵拒挑换排接摇攻放政效斗新日旦时更最有朋服本机来果株植欢步每沉注活测消游源火炸点烧燃爆版牛物狂率现理生用电界略登的盆益盗直看码礼私秒移稍穿立章第等策箱累级纪线结给绝续胜脑自良节花芽苗英范莱获蜗行规解计议证试请读谨豆账资走起身轮过运连迷送适透通速造金锁锋长间阅防随隐雄霜面页顶领颗首骗高魔龄',
  /** Besides those that the others become in traditional Chinese. */
  traditional: '伺執已讀並隱私政策和使者條款帳介',
};
