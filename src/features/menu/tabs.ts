import { Mod } from '../../core/mod/Mod';
import { Language } from '../../core/text/Language';

export interface Tab {
  /** Names the tab for guides. */
  readonly index: number;
  readonly title: string;
  /** A picture of the package "MainMenu"; with "1" behind it, the one for while the tab is not chosen. */
  readonly icon: string;
  readonly modKey: number;
  /** Shows from which stage on it can be opened. */
  readonly locks: boolean;
}

/** In their order on the screen; see `TabPlace`. */
export function allTabs(): readonly Tab[] {
  const { Tab0, Tab1, Tab2, Tab3, Tab4 } = Language.MainMenu;
  return [
    { index: 1, title: Tab0, icon: 'JiaYuan', modKey: Mod.Territory.View, locks: true },
    { index: 2, title: Tab1, icon: 'ShangDian', modKey: Mod.Shop.View, locks: false },
    { index: 3, title: Tab2, icon: 'ZhuJieMian', modKey: Mod.Main.View, locks: false },
    { index: 4, title: Tab3, icon: 'YingXiong', modKey: Mod.Hero.View, locks: false },
    { index: 5, title: Tab4, icon: 'HuoDongGuanQia', modKey: Mod.ActivityCombat.View, locks: true },
  ];
}
