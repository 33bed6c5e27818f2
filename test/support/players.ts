import type { BattleScene } from '../../src/battle/scene/BattleScene';
import { BattleData } from '../../src/battle/state/BattleData';
import type { CfgSkillData } from '../../src/core/config/rows';
import type { Random } from '../../src/engine/Random';
import { type Drag, followHints } from './battle';

type Pick = (offer: readonly CfgSkillData[]) => number;

export const randomPick =
  (chance: Random): Pick =>
  (offer) =>
    chance.whole(0, offer.length - 1);

/** Takes rare entries, and those of the heroes who do the most. */
export const goodPick: Pick = (offer) => {
  const data = BattleData.Inst();
  const heroes = data.battleInfo.in_battle_heros;
  const most = Math.max(1, ...heroes.map((id) => data.GetRecordAttackValue(id)));
  const worth = ({ color, hero_id }: CfgSkillData): number =>
    color + (hero_id === 0 ? 0.5 : data.GetRecordAttackValue(hero_id) / most);
  const all = offer.map(worth);
  return all.indexOf(Math.max(...all));
};

/** Follows about half of the hints. Otherwise drags any piece anywhere, also off the board, or fights too early. */
export const anyMove =
  (chance: Random) =>
  (scene: BattleScene): Drag | undefined => {
    const luck = chance.next();
    if (luck < 0.5) return followHints(scene);
    if (luck > 0.97) return undefined;
    const all = scene.board.all();
    const hero = all[chance.whole(0, all.length - 1)];
    return hero && { hero, dir: chance.whole(1, 8) };
  };
