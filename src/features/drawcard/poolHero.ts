import { ICON_TYPE } from '../../core/enums/Icons';
import { HeroData } from '../../core/model/HeroData';
import { heroName, type HeroRow } from '../../core/model/heroRows';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import type { Nodes } from '../../ui/view/nodes';
import { showHeroFrame, showRace } from '../../ui/widget/cell/heroLook';
import { UiText } from '../../uikit/UiText';

/** The children that `PoolHero` gives a component. */
export const POOL_HERO = { Bg: EGLoader, Icon: EGLoader, RaceIcon: EGLoader, Name: UiText, Num: UiText };

/** Shows the hero of a piece as it begins, and answers its row. */
export function showPoolHero(on: Nodes<typeof POOL_HERO>, pieceId: number, num: string): HeroRow | undefined {
  const heroes = HeroData.Inst();
  const row = heroes.GetDebrisHeroCfg(pieceId);
  showHeroFrame(on.Bg, row?.hero_color ?? 0);
  UH.SetIcon(on.Icon, heroes.GetDebrisHeroIcon(pieceId, 1), ICON_TYPE.ROLE);
  showRace(on.RaceIcon, row?.hero_race ?? 1);
  UH.SetText(on.Name, heroName(row));
  UH.SetText(on.Num, num);
  return row;
}
