/**
 * The numbers by which the tables, the server and the code name the same thing. Small on purpose: the client may import
 * this file, while the tables themselves reach it as JSON documents.
 */

/** Plant heroes. A hero's id is also the type of its battle control, so an id never changes. */
export const HeroId = {
  TouDanShou: 1,
  BingShuang: 2,
  ErMo: 3,
  ShiLaiMu: 4,
  YingTaoZhaDan: 5,
  YeZiBaoLei: 6,
  HuiMieGu: 7,
  CaiSen: 8,
  XiTieHua: 9,
  YuMiJiQiRen: 10,
  GongChengShi: 11,
  MuNaiLi: 12,
  BingDongGu: 13,
  MuBei: 14,
  MeiHuoGu: 15,
  HuiXuanHua: 16,
  ShuiLian: 17,
  JingJiCao: 18,
  LianOuMaiKeFeng: 19,
  YouLingLaJiao: 20,
  JianGuoQiang: 21,
  HaiDaiEMo: 22,
  XianRenZhang: 23,
  CanDouXiaoChou: 24,
  YouYuMoGu: 25,
  NanGua: 26,
  DaLiHua: 27,
  KFDou: 28,
  LingJing: 29,
  XiangPuMao: 30,
  HuoJu: 31,
  SiBaDaZhu: 32,
  LaBi: 33,
  PuTaoQiu: 34,
  XJChuanZhang: 35,
  WoGua: 36,
  MeiGui: 37,
  TieChuiLan: 38,
  LuWei: 39,
  LiuLian: 40,
  HuoLongGuo: 41,
  DiShuiBingLian: 42,
  DaZuiHua: 43,
  XiangMuGongShou: 44,
  LianXiaoPeng: 45,
  ELi: 46,
} as const;
export type HeroId = (typeof HeroId)[keyof typeof HeroId];

/** The four heroes that every player starts with. */
export const FIRST_HEROES = [HeroId.TouDanShou, HeroId.BingShuang, HeroId.ErMo, HeroId.ShiLaiMu] as const;

/** The guides lead each new player to this one, so the first chest holds what waking it still takes. */
export const FIRST_NEW_HERO = HeroId.YingTaoZhaDan;

/** Currencies and other items that code or tables name one by one. Hero pieces: `pieceOf`. */
export const ItemId = {
  Gold: 40000,
  Diamond: 40001,
  Exp: 40002,
  Energy: 40004,
  /** Keys of the shop's three treasure boxes. */
  GreenKey: 40005,
  BlueKey: 40006,
  PurpleKey: 40007,
  SevenDayPoint: 40045,
  CelePoint: 40046,
  GeneMaterial: 40047,
  TemplePoint: 40049,
  WeekPoint: 40051,
  GeneCrystal: 40052,
  GeneCore: 40053,
  DevilWarOrder: 40054,
  Pickaxe: 40055,
  Drill: 40057,
  Bomb: 40060,
  RedGem: 40063,
  ArenaPassItem: 40072,
  CultivateCoin: 40073,
  Seedling: 40074,
  ArenaTicket: 40075,
  /** Soul stones and what else the weapon activity takes: its draw ticket, its shop's coins. */
  HunShi: 40165,
  HunTicket: 40166,
  HunCoin: 40167,
  HunCrystal: 40191,
  HunDust: 40192,
  DrawTicket: 40163,
  CartPart: 40301,
  TerritoryTicket: 40302,
  Bread: 40310,
  FishCoin: 40311,
  FishOrderTicket: 40312,
  ResearchNote: 40320,
  OmniCard: 40692,
  /** Pieces of a random hero of one colour. */
  GreenPiece: 10000,
  BluePiece: 10001,
  PurplePiece: 10002,
  /** Boxes with a fixed place in the code: the overflow box of passes, the weapon chest. */
  OverflowBox: 60004,
  WeaponChest: 62000,
} as const;
export type ItemId = (typeof ItemId)[keyof typeof ItemId];

/** The item that wakes a hero and raises its level. */
export function pieceOf(hero: number): number {
  return hero <= 36 ? 40008 + hero : 40084 + hero;
}

/** The fragment of a hero's weapon. */
export function weaponPieceOf(hero: number): number {
  return 40200 + hero;
}
