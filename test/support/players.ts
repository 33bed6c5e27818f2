import type { BattleScene } from '../../src/battle/scene/BattleScene';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleSkillType } from '../../src/battle/state/BattleSkillType';
import type { CfgSkillData } from '../../src/core/config/rows';
import { Random } from '../../src/engine/Random';
import { type Drag, followHints, hash } from './battle';

type Pick = (offer: readonly CfgSkillData[]) => number;

export const randomPick =
  (chance: Random): Pick =>
  (offer) =>
    chance.whole(0, offer.length - 1);

/** What helps always, the best first. Heroes' own entries come next; what only pays with luck is last. */
const BEST = [
  BattleSkillType.ChuXianJiuShengJi,
  BattleSkillType.AddHarm,
  BattleSkillType.AddAttackSpeed,
  BattleSkillType.MonsterSubMove,
  BattleSkillType.UpHero,
  BattleSkillType.HeroRandomUp,
];

/** Takes what makes all heroes stronger, or else what helps the one who does the most. */
export const goodPick: Pick = (offer) => {
  const data = BattleData.Inst();
  const worth = ({ skill_type, hero_id, pram1 }: CfgSkillData): number => {
    const place = BEST.indexOf(skill_type);
    if (place >= 0) return 1e9 * (BEST.length - place) + Number(pram1);
    return hero_id === 0 ? 0 : data.GetRecordAttackValue(hero_id);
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
