import { smartdata } from '../../core/base/SmartData';
import type { CfgSkillData } from '../../core/config/rows';
import type { Vec } from '../../engine/geometry';
import type { MonsterHarmType } from './BattleEnums';
import type { CfgMonsterData } from './rows';

export interface StepTip {
  worldPos: Vec;
  num: number;
}

export interface HarmTip extends StepTip {
  harmType: MonsterHarmType;
  /** The small picture beside the number, for a critical hit and its like. */
  iconType: string | undefined;
  /** The zombie's number in the battle, and whether this hit has killed it. */
  objId: number;
  kills: boolean;
}

/** The strip of five rounds that is shown when a round begins. */
export interface RoundTip {
  /** The last one on the strip. */
  maxRound: number;
  RoundList: number[];
  /** The place of the present round in the list. */
  targetIndex: number;
}

/** What the battle has to tell the player; the HUD shows it and clears it. */
export class BattleOtherInfo {
  @smartdata stepTipList: StepTip[] = [];
  @smartdata harmTipList: HarmTip[] = [];
  @smartdata monsterTipList: CfgMonsterData[] = [];
  @smartdata rountInfoTip: RoundTip | undefined = undefined;
  /** The monsters come. */
  @smartdata monsterAttackTip = false;
  /** Steps that an entry has just brought. */
  @smartdata skillAddStep = 0;
  @smartdata newPlayerTip = false;
  /** The entry in the free box, until it is taken. */
  @smartdata freeSkill: CfgSkillData | undefined = undefined;

  Reset(): void {
    this.stepTipList = [];
    this.harmTipList = [];
    this.monsterTipList = [];
    this.monsterAttackTip = false;
    this.skillAddStep = 0;
    this.newPlayerTip = false;
    this.freeSkill = undefined;
  }
}
