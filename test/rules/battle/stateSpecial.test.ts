import { beforeEach, expect, test } from 'vitest';
import '../../../src/battle';
import { HeroId } from '../../../config/ids';
import type { HeroObj } from '../../../src/battle/board/HeroObj';
import type { MonsterControl } from '../../../src/battle/fight/MonsterControl';
import type { MonsterObj } from '../../../src/battle/fight/MonsterObj';
import type { MoveFunc } from '../../../src/battle/fight/MoveFunc';
import { CellSPTypeMap, MONSTER_SKILL_INDEX } from '../../../src/battle/state/battleClasses';
import { FIGHT_CELL_WIDTH } from '../../../src/battle/state/BattleConst';
import { BattleState } from '../../../src/battle/state/BattleEnums';
import { BattleHeroAttriBuff } from '../../../src/battle/state/BattleHeroAttriBuff';
import type { CfgMonsterSkill, CfgSpCell } from '../../../src/battle/state/rows';
import type { Vec } from '../../../src/engine/geometry';
import { Time } from '../../../src/engine/Time';
import { type Battle, putScene, standIn, startBattle } from '../../../tools/play/battleState';

let battle: Battle;
beforeEach(() => {
  battle = startBattle();
});

/** A monster that tells what its skill makes it do, in which second. */
function monster(skill_type: number, parms: Partial<CfgMonsterSkill>) {
  const told: string[] = [];
  let second = 0;
  const tell = (what: string) => (): void => void told.push(`${second} ${what}`);
  const zombie = standIn<MonsterObj>({
    maxHp: 1000,
    hp: 1000,
    AddBuff: () => {},
    raiseArms: () => {},
    Die: tell('dies'),
    ...({ worldPosition: { x: 1, y: 2 }, scene: { PlayRoundAction: tell('calls') } } as object),
  });
  const Skill = MONSTER_SKILL_INDEX.get(skill_type);
  if (!Skill) throw new Error(`No skill ${skill_type}`);
  const skill = new Skill();
  skill.cfg = standIn<CfgMonsterSkill>(parms);
  skill.ctrl = standIn<MonsterControl>({
    monsterObj: zombie,
    Pause: (on) => tell(on ? 'stands' : 'walks')(),
    moveFunc: standIn<MoveFunc>({ backY: (y) => tell(`leaps ${y}`)() }),
  });
  skill.init();
  skill.Start();
  return {
    told,
    zombie,
    skill,
    pass: (seconds: number): void => {
      for (const end = second + seconds; second < end;) {
        second += 1;
        skill.play(1);
      }
    },
  };
}

test.each<[type: number, parms: Partial<CfgMonsterSkill>, told: string[]]>([
  [1, { parm1: 3 }, ['3 calls', '6 calls', '9 calls', '12 calls']],
  [2, { parm1: '' }, ['1 calls', '2 calls']],
  [11, { parm1: 3, parm7: 10 }, ['0 stands', '3 calls', '6 calls', '9 calls', '12 calls', '12 walks']],
  [12, { parm1: 2, parm7: 3 }, ['0 stands', '2 calls', '4 calls', '4 dies']],
])('monster skill %i acts in its seconds', (type, parms, told) => {
  const { pass, told: seen } = monster(type, parms);
  pass(type === 2 ? 2 : 14);
  expect(seen).toEqual(told);
});

test('a monster leaps when it has lost enough since the last time', () => {
  const { told, zombie, skill } = monster(5, { parm2: 4000, parm3: 50 });
  for (const hp of [700, 500, 400, 101, 100]) {
    zombie.hp = hp;
    skill.Hit(0);
  }
  expect(told).toEqual(['0 leaps -50', '0 leaps -50']);
});

test('a gong stuns those behind it in the columns where it walks, wherever it came from', () => {
  const { zombie, skill, pass } = monster(6, { parm1: 1, parm2: 1.5 });
  const stunned: Vec[] = [];
  const places = [300, 100].flatMap((y) => [0, 1, 2, 3, 4, 5].map((column) => ({ x: column * FIGHT_CELL_WIDTH, y })));
  const heroes = places.map(({ x, y }) =>
    standIn<HeroObj>({
      ...({ stage: 1, j: x / FIGHT_CELL_WIDTH, node: { worldX: x, worldY: y } } as object),
      IsItem: () => false,
      AddBuff: () => void stunned.push({ x, y }),
    }),
  );
  Object.assign(zombie, {
    worldPosition: { x: 4 * FIGHT_CELL_WIDTH, y: 200 },
    scene: { board: { all: () => heroes } },
  });
  Object.assign(skill.ctrl, { creatInfo: { j: 0 } });
  pass(1);
  expect(stunned).toEqual(places.slice(3, 6));
});

const piece = (hero_id: number, stunned: number[] = []): HeroObj =>
  standIn<HeroObj>({
    LocalAttriBuff: new BattleHeroAttriBuff(),
    IsItem: () => hero_id === 0,
    AddBuff: ({ time }) => void stunned.push(time),
    ...({ data: { hero_id }, stage: 1 } as object),
  });

function cell(block_type: number, pram: number, pram2 = 0) {
  const Cell = CellSPTypeMap.get(block_type);
  if (!Cell) throw new Error(`No cell ${block_type}`);
  const made = new Cell();
  // What it shows is not asked here.
  Object.defineProperties(made, { activeEffectCfg: { value: [] }, notActiveEffectCfg: { value: [] } });
  made.SetData(standIn<CfgSpCell>({ block_type, pram, pram2 }));
  made.Start();
  return made;
}

test.each<[what: string, type: number, prams: [number, number?], look: 'harmScale' | 'attackSpeed', gain: number]>([
  ['damage', 1, [-30], 'harmScale', -0.3],
  ['speed', 2, [50], 'attackSpeed', 0.5],
  ['its race', 5, [2, 25], 'harmScale', 0.25],
  ['another race', 5, [3, 25], 'harmScale', 0],
])('a cell for %s works on who stands there, as long as it does', (_, type, [pram, pram2], look, gain) => {
  const ground = cell(type, pram, pram2);
  const [first, second] = [piece(HeroId.BingShuang), piece(HeroId.BingShuang)];
  ground.hero = first;
  const then = first.LocalAttriBuff[look];
  ground.hero = second;
  expect([then, first.LocalAttriBuff[look], second.LocalAttriBuff[look]]).toEqual([gain, 0, gain]);
});

test('a dizzy cell counts the time of the fight', () => {
  putScene();
  const stunned: number[] = [];
  const ground = cell(3, 3);
  ground.hero = piece(HeroId.BingShuang, stunned);
  const after = (seconds: number): number => {
    for (let i = 0; i < seconds * 60; i++) Time.I.step();
    return stunned.length;
  };
  const before = after(5);
  battle.data.battleInfo.SetBattleState(BattleState.Figth);
  battle.data.battleInfo.globalTimeScaleShow = 3;
  expect([before, after(1.4), after(0.2), after(1.5)]).toEqual([0, 0, 1, 2]);
  ground.Delete();
  expect(after(5)).toBe(2);
});
