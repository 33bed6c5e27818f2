import { HeroId } from '../ids';

/** Heroes that own a weapon → its exclusive entry. The four entries after it are what the weapon makes of the hero's own. */
export const WEAPONS: ReadonlyMap<HeroId, number> = new Map<HeroId, number>([
  [HeroId.HuiMieGu, 561],
  [HeroId.BingDongGu, 566],
  [HeroId.JingJiCao, 571],
  [HeroId.YouLingLaJiao, 576],
  [HeroId.HaiDaiEMo, 581],
  // Its four stand before its exclusive one.
  [HeroId.YouYuMoGu, 590],
  [HeroId.NanGua, 591],
  [HeroId.DaLiHua, 596],
  [HeroId.KFDou, 601],
  [HeroId.LingJing, 606],
  [HeroId.XiangPuMao, 611],
  [HeroId.SiBaDaZhu, 616],
  [HeroId.LaBi, 621],
  [HeroId.PuTaoQiu, 626],
  [HeroId.XJChuanZhang, 631],
  [HeroId.MeiGui, 636],
  [HeroId.TieChuiLan, 641],
  [HeroId.LiuLian, 646],
  [HeroId.HuoLongGuo, 651],
  [HeroId.DaZuiHua, 656],
  [HeroId.XiangMuGongShou, 661],
  [HeroId.LianXiaoPeng, 666],
  [HeroId.ELi, 671],
]);
