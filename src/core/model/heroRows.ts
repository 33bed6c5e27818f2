import { Cfg } from '../config/Cfg';
import type { StartTables } from '../config/StartTables';
import { LogError } from '../log/Debugger';
import { LH } from '../text/LH';
import { OwnedHeroes } from './OwnedHeroes';

export type HeroRow = StartTables['CfgHero']['hero_jihuo'][number];
export type HeroLevelRow = StartTables['CfgHero']['hero_att'][number];

export function allHeroRows(): readonly HeroRow[] {
  return Cfg.CfgHero?.hero_jihuo ?? [];
}

/** 0 names no hero; any other id without a row is told to the developers. */
export function heroRow(heroId: number): HeroRow | undefined {
  if (!heroId) return undefined;
  const row = allHeroRows().find((one) => one.hero_id === heroId);
  if (!row) LogError(`英雄配置没有 id == ${heroId}`);
  return row;
}

export function heroLevelRow(heroId: number, level: number): HeroLevelRow | undefined {
  return Cfg.CfgHero?.hero_att.find((one) => one.hero_id === heroId && one.hero_level === level);
}

/** The hero that a piece activates. */
export function heroOfPiece(itemId: number): HeroRow | undefined {
  return allHeroRows().find((one) => one.jihuo[0]?.item_id === itemId);
}

/** The picture of a piece's hero as it looks at a level: the owned one, 1 for a hero that is not owned. */
export function pieceIcon(itemId: number, level?: number): string | number {
  const heroId = heroOfPiece(itemId)?.hero_id ?? 0;
  return heroLevelRow(heroId, level ?? (OwnedHeroes.Inst().level(heroId) || 1))?.res_id ?? '0';
}

export const heroName = (row: HeroRow | undefined): string => LH.GetLangCfgStrById(row?.hero_name ?? '');
