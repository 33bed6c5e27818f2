import { numbers } from '../../../config/row';
import { heroLevelRow, heroRow } from './heroRows';

/** One skill of a hero. */
export class HeroSkillData {
  constructor(
    readonly heroid: number,
    readonly skillid: number,
    /** The level at which the hero gains it. */
    readonly skillLv: number,
    /** The level that the hero is shown at. */
    readonly heroLv: number,
  ) {}
}

/** Every skill that a hero gains on its way to the highest level, each at the first level that names it. */
export function heroSkills(heroId: number, heroLevel: number): HeroSkillData[] {
  const skills = new Map<number, HeroSkillData>();
  const highest = heroRow(heroId)?.level_max ?? 0;
  for (let level = 1; level <= highest; level++) {
    for (const id of numbers(heroLevelRow(heroId, level)?.skill || ''))
      if (!skills.has(id)) skills.set(id, new HeroSkillData(heroId, id, level, heroLevel));
  }
  return [...skills.values()];
}
