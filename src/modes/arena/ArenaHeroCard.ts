import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { nodes } from '../../ui/view/nodes';
import { UiObject } from '../../uikit/UiObject';
import { CARD_NODES, HeroCard } from '../HeroCard';
import { ArenaData } from './ArenaData';
import type { HeroNode } from './ArenaTables';

const WEAPON_LIGHT = 1208142;

/** A hero of a line-up: one with a weapon shines. */
export class BattleArenaHeroItem extends HeroCard {
  override readonly viewNode = nodes({ ...CARD_NODES, Effect: UIEffectShow, FreeFlag: UiObject });

  override SetData(hero: HeroNode): void {
    super.SetData(hero);
    const { Effect } = this.viewNode;
    if (hero.horcruxesLevel) Effect.PlayEff(WEAPON_LIGHT);
    else Effect.StopEff(WEAPON_LIGHT);
    this.showHero(hero.heroId, ArenaData.Inst().LevelOf(hero), hero.horcruxesLevel ? 'HeroBgZhuanWu' : undefined);
  }
}

/** In the list to choose from, a lent hero is marked. */
export class BattleArenaSelectHeroItem extends BattleArenaHeroItem {
  override SetData(hero: HeroNode): void {
    super.SetData(hero);
    this.viewNode.FreeFlag.visible = hero.heroLevel === 0;
  }
}
