/*
 * Works out today's gain from HeroData and paints it: showTodayGain asks todayGain on each call,
 * so nothing is kept between calls.
 */
import { COLORS } from '../../core/enums/Colors';
import { FunOpen } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import { HeroData } from '../../core/model/HeroData';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { UH } from '../../ui/res/UIHelper';
import type { UiObject } from '../../uikit/UiObject';
import { showRace, textOf } from './heroTexts';

/** What today's favoured race gains; nothing while that is not known, or not open to the player. */
export function todayGain(): { race: number; text: string } | undefined {
  const heroes = HeroData.Inst();
  const info = heroes.TodayGainInfo;
  const row = info && heroes.GetTodayGainInfoBySeq(info.seq);
  // The row is also missing when the info is, because the lookup above is skipped then.
  if (!row || !FunOpen.Inst().GetFunIsOpen(Mod.TodayGain.View).is_open) return undefined;
  const name = textOf(Language.Hero.fixedType, Number(row.gain_type));
  // A parameter of 1500 becomes 15; a missing one counts as 0.
  const percent = (info.param[0] ?? 0) / 100;
  return { race: row.hero_race, text: Format(Language.Hero.TodayGain.DescShow, name, percent) };
}

const RACE_COLORS: Readonly<Record<string, number>> = COLORS;

export function showTodayGain(on: { RaceIcon: UiObject; RaceName: UiObject; GainDesc: UiObject }): void {
  const gain = todayGain();
  // Without a gain the nodes keep what they showed before.
  if (!gain) return;
  showRace(on.RaceIcon, gain.race);
  UH.SetText(on.RaceName, textOf(Language.Hero.Race, gain.race), RACE_COLORS[`HeroRace${gain.race}`]);
  UH.SetText(on.GainDesc, gain.text);
}
