/*
 * Hands waves made by hand to a real battle scene and reads back in which column each monster will
 * appear. The scene is brought to its first fight, its own waves are cleared, and a wave is then
 * played into the queues, which are read before anybody walks.
 */
import { expect, test } from 'vitest';
import type { BattleScene } from '../../src/battle/scene/BattleScene';
import { MAX_MAP_ROW } from '../../src/battle/state/BattleConst';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState } from '../../src/battle/state/BattleEnums';
import type { CfgRoundData } from '../../src/battle/state/rows';
import { MonsterType } from '../../src/core/enums/Battle';
import { BattleRun, playOut } from '../../tools/play/BattleRun';
import { playing } from '../support/playing';

/** The first stage with a boss, in its first fight; nobody has come yet. */
async function firstFight(): Promise<BattleScene> {
  await playing();
  const run = new BattleRun({ stage: 5 });
  await playOut(run, { until: () => BattleData.Inst().battleInfo.battleState === BattleState.Figth });
  const { scene } = run;
  if (!scene) throw new Error('The battle is over.');
  scene.waves.Clear();
  return scene;
}

/**
 * A wave of one monster; the given fields come last and so replace the defaults.
 */
const row = (more: Partial<CfgRoundData>): CfgRoundData => ({
  ...{ round_id: 9, out_time: 0, out_speed: 0.5, monster_id: 1, monster_exp: 0, monster_num: 1 },
  ...{ ctrl_type: 1, initia_steps: 6 },
  ...more,
});

/** Who waits at each queue, as the column over which each will appear. */
function sent(scene: BattleScene, wave: CfgRoundData): number[][] {
  // Cleared first, so the queues hold this wave alone and one scene can serve several calls.
  scene.waves.Clear();
  scene.PlayRoundAction(wave);
  // One list for each of the six queues of the row. The place of a waiting monster is turned back
  // into its column.
  return Array.from({ length: 6 }, (_, i) =>
    scene
      .GetMonsterQueueByIJ(MAX_MAP_ROW, i)
      .queue.map(({ pos }) => scene.battleBG.GetIJByPos(pos ?? { x: 0, y: 0 }).i),
  );
}

test('monsters spread over the points of their row', async () => {
  const scene = await firstFight();
  expect(sent(scene, row({ monster_num: 6 }))).toEqual([[0], [1], [2], [3], [4], [5]]);
  // Six of the eight fill the columns once, and the two left over start again at columns 0 and 1.
  expect(sent(scene, row({ monster_num: 8 }))).toEqual([[0, 0], [1, 1], [2], [3], [4], [5]]);
  const few = sent(scene, row({ monster_num: 3 })).flat();
  expect(new Set(few).size).toBe(3);
  // An unknown way in is the plain one.
  expect(sent(scene, row({ monster_num: 6, ctrl_type: 99 })).flat()).toHaveLength(6);
});

test('in the first rounds they come only where heroes stand', async () => {
  const scene = await firstFight();
  const columns = new Set<number>();
  // Heroes outside column 2 are removed while items stay, so the column is the only one with a
  // hero above stage 0.
  scene.board.ForeachHeros((hero, _, column) => {
    if (column !== 2 && !hero.IsItem()) scene.board.RemoveHero(hero);
    else if (hero.stage > 0 && !hero.IsItem()) columns.add(column);
  });
  expect([...columns]).toEqual([2]);
  // Round 3 still keeps to the heroes, so its four monsters share column 2. Round 4 no longer does
  // and uses six columns.
  expect(new Set(sent(scene, row({ round_id: 3, monster_num: 4 })).flat())).toEqual(columns);
  expect(new Set(sent(scene, row({ round_id: 4, monster_num: 6 })).flat()).size).toBe(6);
});

test('a boss comes alone, in the column that the board has shown', async () => {
  const scene = await firstFight();
  const { battleInfo, dataModel, bossColumns } = scene;
  const boss = dataModel.data.monster_page.find(({ monster_type }) => monster_type === MonsterType.Boss);
  bossColumns.ReadyStageFull();
  expect(bossColumns.showBoosRangeCol).toEqual([]);
  // Rounds count from 0, so this is the last one of the stage. In the first round the same call
  // has shown no column.
  battleInfo.SetSceneRoundIndex(dataModel.curStage.RoundLength() - 1);
  bossColumns.ReadyStageFull();
  const [column = 0] = bossColumns.showBoosRangeCol;
  expect([1, 2, 3, 4]).toContain(column);
  const queues = sent(scene, row({ monster_id: boss?.monster_id ?? 0, monster_num: 3 }));
  // The wave asks for three but one boss comes: for column 2 the lengths are 0, 0, 1, 0, 0, 0.
  expect(queues.map((queue) => queue.length)).toEqual([0, 1, 2, 3, 4, 5].map((at) => Number(at === column)));
  expect(queues.flat()).toEqual([column]);
});
