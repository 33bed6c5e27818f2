import { ICON_TYPE } from '../core/enums/Icons';
import { heroLevelRow, heroRow } from '../core/model/heroRows';
import { Language } from '../core/text/Language';
import { Format } from '../core/text/TextHelper';
import { BaseItemGB } from '../ui/list/BaseItem';
import { EGLoader } from '../ui/res/EGLoader';
import { UH } from '../ui/res/UIHelper';
import type { Nodes } from '../ui/view/nodes';
import { showHeroFrame, showRace } from '../ui/widget/cell/heroLook';
import { UiText } from '../uikit/UiText';

export const CARD_NODES = { BG: EGLoader, Level: UiText, HeroIcon: EGLoader, RaceIcon: EGLoader };

/** A hero's figure, colour, race and level. */
export function showHeroCard(card: Nodes<typeof CARD_NODES>, heroId: number, level: number, hasWeapon = false): void {
  const hero = heroRow(heroId);
  const row = heroLevelRow(heroId, level);
  if (!hero || !row) return;
  showHeroFrame(card.BG, hero.hero_color, hasWeapon);
  showRace(card.RaceIcon, hero.hero_race);
  UH.SetIcon(card.HeroIcon, row.res_id, ICON_TYPE.ROLE);
  UH.SetText(card.Level, Format(Language.Hero.lv, level));
}

/** A hero to choose from a list. */
export abstract class HeroCard extends BaseItemGB {
  abstract override readonly viewNode: Nodes<typeof CARD_NODES>;

  protected showHero(heroId: number, level: number, hasWeapon = false): void {
    showHeroCard(this.viewNode, heroId, level, hasWeapon);
  }
}

/** The higher level first, then the rarer hero. */
export function strongestFirst<T extends { heroId: number }>(heroes: T[], levelOf: (hero: T) => number): T[] {
  const colorOf = ({ heroId }: T): number => heroRow(heroId)?.hero_color ?? 0;
  return heroes.sort((a, b) => levelOf(b) - levelOf(a) || colorOf(b) - colorOf(a));
}
