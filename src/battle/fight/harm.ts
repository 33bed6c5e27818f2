import { MathHelper } from '../../core/util/MathHelper';
import type { HeroObj } from '../board/HeroObj';
import { ZHONG_JI_SCALE } from '../state/BattleConst';
import { BattleHarmShowIconType } from './BattleHarmShowIconType';

export interface Harm {
  damage: number;
  /** What the number shows; a caller may have decided it. */
  icon: BattleHarmShowIconType | undefined;
}

const { baoji, zhongji, dunpai, pojia } = BattleHarmShowIconType;

/** Luck: a critical hit, a heavy one, or a weak critical one that is heavy as well. */
export function strike(hero: HeroObj, harm: Harm): void {
  const chance = hero.baoji;
  if (harm.icon !== baoji && chance > 0 && MathHelper.RandomResult(chance, 100)) {
    harm.damage *= hero.baojiScale;
    harm.icon = baoji;
  }
  if (harm.icon === zhongji || (harm.icon === baoji && hero.baojiScale >= ZHONG_JI_SCALE)) return;
  const heavy = hero.zhongji;
  if (heavy > 0 && MathHelper.RandomResult(heavy, 100)) {
    harm.damage *= ZHONG_JI_SCALE;
    harm.icon = zhongji;
  }
}

/** Armour, per 10000; below 0 it makes things worse. */
export function resist(harm: Harm, defence: number): void {
  if (defence === 0) return;
  harm.icon ??= defence > 0 ? dunpai : pojia;
  harm.damage = (harm.damage * (10000 - defence)) / 10000;
}
