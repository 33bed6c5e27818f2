/*
 * Gathers the art of the single plants into one list and flattens their skill objects into one
 * table, both built once when the module loads. Each plant file supplies an object with a hero, an
 * attack clip and a record of skills; the list feeds the table. Skill names therefore share one
 * namespace across all heroes: when two plants use the same name, the entry of the later one in
 * the list replaces the earlier without a warning. The table refers to the plants' own skill
 * objects, so a change to one shows in both places.
 */
import { BingDongGu } from './BingDongGu';
import { BingShuang } from './BingShuang';
import { CaiSen } from './CaiSen';
import { CanDouXiaoChou } from './CanDouXiaoChou';
import { DaLiHua } from './DaLiHua';
import { DaZuiHua } from './DaZuiHua';
import { DiShuiBingLian } from './DiShuiBingLian';
import { ELi } from './ELi';
import { ErMo } from './ErMo';
import { GongChengShi } from './GongChengShi';
import { HaiDaiEMo } from './HaiDaiEMo';
import { HuiMieGu } from './HuiMieGu';
import { HuiXuanHua } from './HuiXuanHua';
import { HuoJu } from './HuoJu';
import { HuoLongGuo } from './HuoLongGuo';
import { JianGuoQiang } from './JianGuoQiang';
import { JingJiCao } from './JingJiCao';
import { KFDou } from './KFDou';
import { LaBi } from './LaBi';
import { LianOuMaiKeFeng } from './LianOuMaiKeFeng';
import { LianXiaoPeng } from './LianXiaoPeng';
import { LingJing } from './LingJing';
import { LiuLian } from './LiuLian';
import { LuWei } from './LuWei';
import { MeiGui } from './MeiGui';
import { MeiHuoGu } from './MeiHuoGu';
import { MuBei } from './MuBei';
import { MuNaiLi } from './MuNaiLi';
import { NanGua } from './NanGua';
import { PuTaoQiu } from './PuTaoQiu';
import type { PlantArt, Skill } from './shapes';
import { ShiLaiMu } from './ShiLaiMu';
import { ShuiLian } from './ShuiLian';
import { SiBaDaZhu } from './SiBaDaZhu';
import { TieChuiLan } from './TieChuiLan';
import { TouDanShou } from './TouDanShou';
import { WoGua } from './WoGua';
import { XiangMuGongShou } from './XiangMuGongShou';
import { XiangPuMao } from './XiangPuMao';
import { XianRenZhang } from './XianRenZhang';
import { XiTieHua } from './XiTieHua';
import { XJChuanZhang } from './XJChuanZhang';
import { YeZiBaoLei } from './YeZiBaoLei';
import { YingTaoZhaDan } from './YingTaoZhaDan';
import { YouLingLaJiao } from './YouLingLaJiao';
import { YouYuMoGu } from './YouYuMoGu';
import { YuMiJiQiRen } from './YuMiJiQiRen';

/**
 * A new plant needs both an import and an entry here, since `skills` below is filled from this
 * list alone. It has to stand above `skills`, which reads it while the module loads. Order matters
 * only where two plants share a skill name.
 */
export const plants: readonly PlantArt[] = [
  BingDongGu,
  BingShuang,
  CaiSen,
  CanDouXiaoChou,
  DaLiHua,
  DaZuiHua,
  DiShuiBingLian,
  ELi,
  ErMo,
  GongChengShi,
  HaiDaiEMo,
  HuiMieGu,
  HuiXuanHua,
  HuoJu,
  HuoLongGuo,
  JianGuoQiang,
  JingJiCao,
  KFDou,
  LaBi,
  LianOuMaiKeFeng,
  LianXiaoPeng,
  LingJing,
  LiuLian,
  LuWei,
  MeiGui,
  MeiHuoGu,
  MuBei,
  MuNaiLi,
  NanGua,
  PuTaoQiu,
  ShiLaiMu,
  ShuiLian,
  SiBaDaZhu,
  TieChuiLan,
  TouDanShou,
  WoGua,
  XiangMuGongShou,
  XiangPuMao,
  XianRenZhang,
  XiTieHua,
  XJChuanZhang,
  YeZiBaoLei,
  YingTaoZhaDan,
  YouLingLaJiao,
  YouYuMoGu,
  YuMiJiQiRen,
];

/** Every skill object by its name. One that two heroes use stands in the file of the first. */
export const skills: Readonly<Record<string, Skill>> = Object.assign({}, ...plants.map((plant) => plant.skills));
