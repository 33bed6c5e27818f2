import { HeroId } from '../../config/ids';
import type { BattleScene } from '../../src/battle/scene/BattleScene';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleSkillType } from '../../src/battle/state/BattleSkillType';
import type { CfgSkillData } from '../../src/core/config/rows';
import { Random } from '../../src/engine/Random';
import { type Drag, followHints, hash } from './BattleRun';

type Pick = (offer: readonly CfgSkillData[]) => number;

export const randomPick =
  (chance: Random): Pick =>
  (offer) =>
    chance.whole(0, offer.length - 1);

/** What an entry is worth that is not for a single hero. */
const WORTH: Partial<Record<BattleSkillType, number>> = {
  [BattleSkillType.ChuXianJiuShengJi]: 4,
  [BattleSkillType.AddHarm]: 3,
  [BattleSkillType.AddAttackSpeed]: 3,
  [BattleSkillType.MonsterSubMove]: 2,
  [BattleSkillType.UpHero]: 2,
  [BattleSkillType.HeroRandomUp]: 2,
};
/** Below this health nothing is better than some more. */
const WEAK = 500;

/** Knows the game: strengthens all heroes, or else one that has much already, best the one that strikes all around it. */
export const goodPick: Pick = (offer) => {
  const { skillListMap, hp } = BattleData.Inst().battleInfo;
  const worth = ({ skill_type, hero_id, color }: CfgSkillData): number => {
    if (skill_type === BattleSkillType.AddHp && hp < WEAK) return 9;
    if (hero_id === 0) return WORTH[skill_type as BattleSkillType] ?? color / 10;
    const own = [...skillListMap.keys()].filter((entry) => entry.hero_id === hero_id).length;
    return 1 + own / 2 + (hero_id === HeroId.ShiLaiMu ? 0.4 : 0);
  };
  const all = offer.map(worth);
  return all.indexOf(Math.max(...all));
};

/**
 * Does anything that is allowed: about half of the time what a hint says, otherwise any piece is dragged anywhere, also
 * off the board, and some fights begin too early. It decides by what it sees and not by what was before, so that it goes
 * on in the same way when a battle is taken up again.
 */
export class AnyPlayer {
  private readonly chance = new Random();
  private seen = 0;

  constructor(private readonly seed: number) {}

  readonly pick: Pick = (offer) => this.look(offer.map(({ skill_id }) => skill_id)).whole(0, offer.length - 1);

  readonly move = (scene: BattleScene): Drag | undefined => {
    const chance = this.look([...scene.board.pieces()].map(([cell, { res_id }]) => [cell, res_id]));
    const luck = chance.next();
    if (luck < 0.5) {
      // The hints that were given before are not in any save.
      scene.board.sanxiao.ClearRemind();
      return followHints(scene);
    }
    if (luck > 0.97) return undefined;
    const all = scene.board.all();
    const hero = all[chance.whole(0, all.length - 1)];
    return hero && { hero, dir: chance.whole(1, 8) };
  };

  /** Chance begins anew with everything new that it sees. */
  private look(at: unknown): Random {
    const { roundProgerss, stepNum } = BattleData.Inst().battleInfo;
    const seen = hash([this.seed, roundProgerss, stepNum, at]);
    if (seen !== this.seen) this.chance.seed(seen);
    this.seen = seen;
    return this.chance;
  }
}
