import { isModOpen } from '../mod/FunOpen';
import { Mod } from '../mod/Mod';
import { Language, textOf } from '../text/Language';
import { Format } from '../text/TextHelper';
import { HeroData } from './HeroData';

/** What today's favoured race gains; nothing while that is not known, or not open to the player. */
export function todayGain(): { race: number; text: string } | undefined {
  const heroes = HeroData.Inst();
  const info = heroes.TodayGainInfo;
  const row = info && heroes.GetTodayGainInfoBySeq(info.seq);
  if (!row || !isModOpen(Mod.TodayGain.View)) return undefined;
  const name = textOf(Language.Hero.fixedType, Number(row.gain_type));
  const percent = (info.param[0] ?? 0) / 100;
  return { race: row.hero_race, text: Format(Language.Hero.TodayGain.DescShow, name, percent) };
}
