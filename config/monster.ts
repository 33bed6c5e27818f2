import { MONSTERS } from './monster/kinds';
import { type MonsterRow, monsterRow } from './monster/page';

/** The zombies that screens show outside a battle. */
export interface MonsterTable {
  monster_page: MonsterRow[];
}

export const monster: MonsterTable = {
  monster_page: MONSTERS.map((kind) => monsterRow(kind, kind.id, Math.round(kind.hp * 100))),
};
