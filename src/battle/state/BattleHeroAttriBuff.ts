/** What entries, genes, weapons and the day add to one hero of a side. A piece has a record of its own for its cell. */
export class BattleHeroAttriBuff {
  /** The stage at which its new pieces arrive. */
  initLevel = 0;
  /** Added to the attack as it is; the next ones are shares of it. */
  harmValue = 0;
  harmScale = 0;
  /** The share of the attack interval that falls away. */
  attackSpeed = 0;
  /** Points added to how much it slows. */
  slowDown = 0;
  // Seconds added to burning, stunning and charming.
  zuoshaotime = 0;
  xuanyuanTime = 0;
  meihuoTime = 0;
  /** Further bounces of its shot. */
  tansheshuliang = 0;
  /** Seconds added to slowing. */
  jiansutime = 0;
  // Chances in percent: the heavy hit and the critical one; then what a critical hit adds.
  zhongji = 0;
  baoji = 0;
  baojiScale = 0;
  // Factors on damage over time: corrosion, bleeding, burning, poison.
  fubaiScale = 1;
  lixueScale = 1;
  zuoshaoScale = 1;
  zhongduScale = 1;
  attackRangeScale = 1;
  yishangHarmScale = 1;
  // Ignition and splash: their size and their damage.
  dianranRange = 1;
  dianranHarmScale = 1;
  jianseRange = 1;
  jianseHarmScale = 1;
  shootScale = 1;
  /** Seconds added to the charge that it gives. */
  chongDian = 0;
  bingdonggailv = 0;
  /** Wounds that one monster can have at a time. */
  LiuXueCount = 1;
  BatCount = 0;
  JiTuiCount = 0;
  HaiLangGaiLv = 0;
  /** Kills in this battle. */
  JiShaCount = 0;
  yishangcengshu = 0;
  yishangcengshumax = 0;
  /** For the hero's own control. */
  otherValue = 0;
}
