import { PLANTS } from '../../config/entry/all';
import { hero } from '../../config/hero';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleObjTag } from '../../src/battle/state/BattleEnums';

/** A hero's entries in their first form, each as often as it can be owned. */
export function entriesOf(heroId: number): number[] {
  const { own = [], hidden = [], genes = [] } = PLANTS.find((plant) => plant.hero === heroId) ?? {};
  return [...own, ...hidden, ...genes].flatMap(([id, , , , , options]) => Array<number>(options?.times ?? 1).fill(id));
}

/** The stages at which a hero fights, the top one last. */
export const stagesOf = (heroId: number): number[] =>
  hero.battle_info.filter((row) => row.hero_id === heroId && row.stage > 0).map((row) => row.stage);

export const topStage = (heroId: number): number => stagesOf(heroId).at(-1) ?? 1;

/** As if they had been picked. */
export function giveEntries(ids: readonly number[], side = BattleObjTag.Player): void {
  const data = BattleData.Inst();
  for (const id of ids) {
    const row = data.GetSkillCfg(id);
    if (!row) throw new Error(`No entry ${id}.`);
    data.AddSkill(row, side);
  }
}
