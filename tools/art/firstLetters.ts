/**
 * The Chinese letters that a new player sees first: at the login, in the first battle and on the home screen. Their fonts
 * hold only these, so that the screens come soon; the others follow when they are needed. The test of the downloads
 * names letters that are missing here.
 */
export const FIRST_LETTERS = {
  /** From size 30 on. */
  titles:
    '。一三上下不两个中为五交人从以会伤但余倍僵再冻几出击利到前剩力加动升取变只可史号合同吞吧命四园围场坪多大天头姆始威嫌子完宝实害小就尸开弃弹录得惊慢戏成战所手才技投拖择换提收放数斗新时明星有本株植次步每没游火炸点烧燃爆物率用留登的盆相秒穿等箱级线结继续胜能花芽苗范草莱豆走轮达迎还这连送选透速邻都里长门院随霜顶项领颗魔！，：？',
  texts:
    '。一七三上下不个中为主五享人以伤你保信健僵充全公关冻减几出击刃利制刻力务动励包升协卡受变只召可史叶号合名吧告命唤商器园围在场基填多够天奖如姆子字安宝害家密小尝就尸己年店度康开弹强当录得心忠总息意戏成我战所手打把投护抵拒挑排接攻效新日旦时更最有服本机果株植欢步每沉注活消游源火炸点烧燃爆版物狂率现理生电界略的益盗直码礼秒移穿立章第等箱累级纪结给绝胜脑自良花芽苗英范莱获行解计议试谨豆账资起身轮过运迷适透通速造金锁长间防随雄霜面颗首骗高魔龄，：',
};
