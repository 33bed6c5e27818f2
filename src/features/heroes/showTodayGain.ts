/*
 * Paints today's favoured race and its gain onto three nodes that the caller passes in.
 */
import { COLORS } from '../../core/enums/Colors';
import { todayGain } from '../../core/model/todayGain';
import { Language, textOf } from '../../core/text/Language';
import { UH } from '../../ui/res/UIHelper';
import { showRace } from '../../ui/widget/cell/heroLook';
import type { UiObject } from '../../uikit/UiObject';

/**
 * Widens the type to string keys, because the key is built at run time: race 2 reads HeroRace2.
 */
const RACE_COLORS: Readonly<Record<string, number>> = COLORS;

export function showTodayGain(on: { RaceIcon: UiObject; RaceName: UiObject; GainDesc: UiObject }): void {
  const gain = todayGain();
  if (!gain) return;
  showRace(on.RaceIcon, gain.race);
  UH.SetText(on.RaceName, textOf(Language.Hero.Race, gain.race), RACE_COLORS[`HeroRace${gain.race}`]);
  UH.SetText(on.GainDesc, gain.text);
}
