import { institute } from '../../config/institute';
import { InstituteTalentType } from '../../src/battle/state/startBonuses';
import { part, Role } from './Role';

/** Talent id → level, and the research that runs: it ends at `until`, which is 0 while there is none. */
export const research = part('institute', () => ({ levels: {} as Record<number, number>, talent: 0, until: 0 }));

export const levelOf = (role: Role, talent: number): number => research(role).levels[talent] ?? 0;

export const talentRow = (talent: number, level: number) =>
  institute.talent.find((row) => row.talent_id === talent && row.level === level);

/** What the role's talents of a type give together. */
export const bonusOf = (role: Role, type: InstituteTalentType): number =>
  institute.talent
    .filter((row) => row.talent_type === type && row.level === levelOf(role, row.talent_id))
    .reduce((sum, row) => sum + row.param, 0);

/** As an arena opponent brings them along. */
export const talentListOf = (role: Role): { talentId: number; talentLevel: number }[] =>
  Object.entries(research(role).levels).map(([id, talentLevel]) => ({ talentId: Number(id), talentLevel }));
