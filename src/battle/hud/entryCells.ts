import { HeroSkillCell, HeroSkillShowType } from '../../ui/widget/cell/HeroSkillCell';
import { SP_SKILL_ID_A, SP_SKILL_ID_B, SP_SKILL_ID_C } from '../state/BattleConst';
import { BattleData } from '../state/BattleData';
import { BattleOutside } from '../state/outside';

/** Stands for the supply card among the entries. */
const SUPPLY_CARD = 333;

/** All that the player has gathered in this battle. */
export function ownedCells(): HeroSkillCell[] {
  const cells = BattleData.Inst().GetShowSkillListData();
  if (!BattleOutside.Inst().SupplyCard()) return cells;
  return [new HeroSkillCell({ skill_id: SUPPLY_CARD, showType: HeroSkillShowType.Node }), ...cells];
}

/** The hero or the race that an entry was made for, for those that mean nothing without one. */
export function targetOf({ cfg }: HeroSkillCell): number | undefined {
  if (cfg?.skill_id === SP_SKILL_ID_A || cfg?.skill_id === SP_SKILL_ID_B) return cfg.pram1;
  return cfg?.skill_id === SP_SKILL_ID_C ? cfg.pram2 : undefined;
}
