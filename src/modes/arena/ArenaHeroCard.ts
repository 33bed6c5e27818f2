import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { nodes } from '../../ui/view/nodes';
import { showWeaponFire } from '../../ui/widget/cell/heroLook';
import { UiObject } from '../../uikit/UiObject';
import { CARD_NODES, HeroCard } from '../HeroCard';
import { ArenaData } from './ArenaData';
import type { HeroNode } from './ArenaTables';

/** A hero of a line-up: one with a weapon shines. */
export class BattleArenaHeroItem extends HeroCard {
  override readonly viewNode = nodes({ ...CARD_NODES, Effect: UIEffectShow, FreeFlag: UiObject });

  override SetData(hero: HeroNode): void {
    super.SetData(hero);
    const hasWeapon = Boolean(hero.horcruxesLevel);
    showWeaponFire(this.viewNode.Effect, hasWeapon);
    this.showHero(hero.heroId, ArenaData.Inst().LevelOf(hero), hasWeapon);
  }
}

/** In the list to choose from, a lent hero is marked. */
export class BattleArenaSelectHeroItem extends BattleArenaHeroItem {
  override SetData(hero: HeroNode): void {
    super.SetData(hero);
    this.viewNode.FreeFlag.visible = hero.heroLevel === 0;
  }
}
