/*
 * Drives skills over a small field of monsters and checks what they touch, in which order and for
 * how long. Each test builds its own field, adds monsters, and lets a little time pass before the
 * first skill starts, because a monster at its start cannot be hit. Skills get a hit callback and
 * often a setup callback that changes the new skill before it runs. The callbacks collect hits in
 * local arrays or counters, which are compared after a further wait. The last test calls the
 * searches for a target directly and needs no skill.
 */
import { expect, test } from 'vitest';
import { BattleDynamicHelper } from '../../../src/battle/fight/BattleDynamicHelper';
import type { MonsterObj } from '../../../src/battle/fight/MonsterObj';
import { SkillRange } from '../../../src/battle/fight/motions/SkillRange';
import { SkillRotate } from '../../../src/battle/fight/motions/SkillRotate';
import { SkillShootBack } from '../../../src/battle/fight/motions/SkillShootBack';
import type { SkillColliderEvent } from '../../../src/battle/fight/SkillColliderEvent';
import { BattleData } from '../../../src/battle/state/BattleData';
import { BattleObjTag, MonsterObjBuffType } from '../../../src/battle/state/BattleEnums';
import { BattleEventType } from '../../../src/battle/state/BattleEvents';
import { PauseReason } from '../../../src/battle/state/BattlePause';
import { EventCtrl } from '../../../src/core/base/EventCtrl';
import { MotionStreak } from '../../../src/engine/effects/MotionStreak';
import { Chance } from '../../../src/engine/Random';
import { field, wait } from '../../../tools/play/fightField';

const ids = (monsters: readonly (MonsterObj | undefined)[]) => monsters.map((one) => one?.objId);

/** Hits the nearest one, and each only once. */
const pierce = (hits: MonsterObj[]) => (event: SkillColliderEvent) => {
  // GetFirstHitObj may find nobody, and then the shot keeps its hit points. Otherwise the monster
  // is excluded before a point is deducted, so a shot with hp = 2 can add two different monsters
  // and no more.
  const first = event.GetFirstHitObj();
  if (!first) return;
  hits.push(first);
  event.SetExcludeObj(first);
  event.skillFunc.DeductHp();
};

test('a shot hits each monster on its way once, as often as it can', () => {
  const { monster, skill, dynamic } = field();
  const all = [700, 720, 900].map((y) => monster({ y }));
  // Without this wait the monsters would still be at their start, where shots do not touch them.
  wait(0.1);
  const hits: MonsterObj[] = [];
  skill('toudanshou_1', { y: 400 }, pierce(hits), (shot) => (shot.hp = 2));
  wait(1);
  expect(hits).toEqual(all.slice(0, 2));
  expect(dynamic.GetAllSkill()).toHaveLength(0);
});

test('nothing touches a monster at its start, one that cannot be hurt, or one of the other side', () => {
  const { monster, skill } = field();
  const [fresh, proof, plain] = [monster({ x: 300 }), monster({ x: 400 }), monster({ x: 500 })];
  // Paused before any time has passed, it stays at its start while the other two go on.
  fresh.Pause(true);
  proof.AddBuff({ buffType: MonsterObjBuffType.WuDi }, true);
  wait(0.1);
  const seen: MonsterObj[][] = [];
  // The list is copied, so each entry keeps what was struck in that call even if the event is used
  // again.
  const onHit = (event: SkillColliderEvent): void => void seen.push([...event.objs]);
  skill('yingtaozhadan_bomb_1', { y: 1030 }, onHit, (area) => area.SetScale(3));
  const other = skill('yingtaozhadan_bomb_1', { y: 1030 }, () => expect.unreachable());
  // Set on the instance, this overrides the tag whatever the class declares. It has to come before
  // the next wait, or the area would be tested with its usual tag.
  Object.defineProperty(other, 'tag', { value: BattleObjTag.Robot });
  wait(1 / 60);
  expect(new Set(seen.flat())).toEqual(new Set([plain]));
  // One that starts from its place can be hit at once.
  fresh.Pause(false);
  wait(0.1);
  expect(new Set(seen.flat())).toEqual(new Set([plain, fresh]));
});

// The larger counts are tested a quarter at a time: 40 / 4 = 10 and 100 / 4 = 25. A single skill
// still gets 10 tests, so the turn comes round to it again within one step.
test.each([
  [1, 10],
  [40, 10],
  [100, 25],
])('of %i skills a step makes %i tests, in turn', (count, tests) => {
  const { monster, skill, dynamic } = field();
  monster();
  wait(0.1);
  // What the fight before has tested out of turn does not count any more.
  const last = skill('bingdonggu_1', { y: 200 }, () => {});
  dynamic.testEarly(last);
  dynamic.StopSkillFunc(last);
  wait(1 / 60);
  const made = Array.from({ length: count }, (_, i) => skill('bingdonggu_1', { x: 20 + i * 5, y: 200 }, () => {}));
  let total = 0;
  const each = new Map(made.map((one) => [one, 0]));
  for (const one of made) {
    // Replacing the method on each object counts the tests and keeps the real one from running.
    one.ColliderHit = () => {
      total += 1;
      each.set(one, (each.get(one) ?? 0) + 1);
    };
  }
  wait(1 / 60);
  expect(total).toBe(tests);
  // One step has already run, so the rest of a round remains: 40 / 10 - 1 = 3 more steps, also 3
  // for 100 / 25, and none for a single skill. After that nobody may have been left out.
  wait((Math.ceil(count / tests) - 1) / 60);
  expect(Math.min(...each.values())).toBeGreaterThan(0);
});

test('on a full board at triple speed no shot leaps over a zombie, and an area strikes everybody one by one', () => {
  const { monster, skill, data, dynamic } = field();
  const wall = [300, 400, 500].map((x) => monster({ x, y: 900 }));
  wait(0.1);
  const heights = new Set<boolean>();
  const hits: MonsterObj[] = [];
  data.battleInfo.globalTimeScaleShow = 3;
  for (let i = 0; i < 120; i++) {
    const onHit = (event: SkillColliderEvent): void => {
      const { y, height } = event.objs[0]?.wordAABB ?? { y: 0, height: 0 };
      const edge = 18;
      // Notes whether the shot was within the zombie's box, widened by 18 at both ends and by one
      // more below. A leap would put false into the set; the count of 120 hits shows that the set
      // is not merely empty.
      heights.add(
        event.skillFunc.playNode.worldY > y - edge - 1 && event.skillFunc.playNode.worldY < y + height + edge,
      );
      pierce(hits)(event);
    };
    // The x values 300, 400 and 500 match the three zombies in turn. With hp = 1 each shot may
    // strike once, so 120 shots must give exactly 120 hits.
    skill('toudanshou_1', { x: 300 + 100 * (i % 3), y: 400 + i }, onHit, (shot) => (shot.hp = 1));
  }
  wait(1);
  expect([hits.length, new Set(hits), heights]).toEqual([120, new Set(wall), new Set([true])]);
  expect(dynamic.GetAllSkill()).toHaveLength(0);

  const struck: MonsterObj[] = [];
  // These areas lie far from the wall and only compete for the tests. The large one adds at most
  // one monster per call of pierce, so it needs three calls within the short wait.
  for (let i = 0; i < 120; i++) skill('yingtaozhadan_bomb_1', { x: 20, y: 200 }, () => {});
  skill('yingtaozhadan_bomb_1', { y: 900 }, pierce(struck), (area) => area.SetScale(4));
  wait(5 / 60);
  expect(new Set(struck)).toEqual(new Set(wall));
});

test('an area strikes even if it ends before its turn to be tested, and at its end nobody twice', () => {
  const { monster, skill, data } = field();
  const wall = [300, 400, 500].map((x) => monster({ x, y: 900 }));
  wait(0.1);
  data.battleInfo.globalTimeScaleShow = 3;
  for (let i = 0; i < 120; i++) {
    skill(
      'yingtaozhadan_bomb_1',
      { x: 20, y: 200 },
      () => {},
      (area) => (area.playTime = 0),
    );
  }
  const strike = (playTime: number, timeClear: number): MonsterObj[] => {
    const struck: MonsterObj[] = [];
    skill('yingtaozhadan_bomb_1', { y: 900 }, pierce(struck), (area) => {
      area.SetScale(4);
      Object.assign(area, { playTime, timeClear });
    });
    // Waits exactly as long as the area plays, so whatever it does at its end is already in the
    // result.
    wait(playTime);
    return struck;
  };
  // Clearing after 0.5 of 1 second lets each monster be struck a second time: 2 * 3 = 6. Were the
  // end to count as another clearing, there would be 9.
  expect(strike(1, 0.5)).toHaveLength(2 * wall.length);
  // Three steps, while all are tested within four.
  for (let i = 0; i < 8; i++) expect(new Set(strike(0.1, 0))).toEqual(new Set(wall));
});

test('hits may kill, stop and start others while the skills are tested', () => {
  const { monster, skill, dynamic, hero, told } = field();
  const killer = hero(1, 0);
  const all = [400, 430, 460].map((x) => monster({ x }));
  wait(0.1);
  const bystander = skill('yingtaozhadan_bomb_1', { y: 1030 }, () => {});
  let again = 0;
  skill('yingtaozhadan_bomb_1', { y: 1030 }, ({ objs, skillFunc }) => {
    for (const one of objs) one.ZhanSha(killer);
    dynamic.StopSkillFunc(bystander);
    dynamic.StopSkillFunc(skillFunc);
    // The repeated stop must do nothing. If it gave the node back again, two of the skills started
    // at the end could share one.
    dynamic.StopSkillFunc(skillFunc);
    // By now all monsters are dead, so this area finds nobody and again stays 0. It is also the
    // one skill still running when they are counted.
    skill('yingtaozhadan_bomb_1', { y: 1030 }, () => (again += 1));
  });
  wait(0.1);
  expect(told).toEqual(ids(all).map((id) => `died ${id}`));
  expect(dynamic.monsters.size).toBe(0);
  expect(again).toBe(0);
  expect(dynamic.GetAllSkill()).toHaveLength(1);
  // Two owners never get the same node.
  const nodes = [0, 1, 2].map(() => skill('yingtaozhadan_bomb_1', {}, () => {}).node);
  expect(new Set(nodes).size).toBe(3);
});

test('an area does not spare a new monster for the one that had its node before', () => {
  const { monster, skill, hero } = field();
  const killer = hero(1, 0);
  const first = monster();
  wait(0.1);
  const hits: number[] = [];
  skill(
    'yingtaozhadan_bomb_1',
    { y: 1000 },
    (event) => {
      hits.push(...event.objs.map((one) => one.objId));
      event.SetAllExcludeObj();
    },
    (area) => (area.playTime = 5),
  );
  wait(0.1);
  first.ZhanSha(killer);
  const second = monster();
  // The rest depends on this: the object is used again under a new objId, 2 instead of 1. An
  // exclusion remembered by object alone would spare the newcomer.
  expect(second).toBe(first);
  wait(0.2);
  expect(hits).toEqual([1, 2]);
});

test('the nearest of several is the one nearest to where the shot set out', () => {
  const { monster, skill } = field();
  const [far, near, below] = [monster({ y: 900 }), monster({ y: 880 }), monster({ y: 420 })];
  wait(0.1);
  let order: (number | undefined)[] = [];
  skill(
    'yingtaozhadan_bomb_1',
    { y: 700 },
    (event) => {
      // Called for its effect on event.objs, which it puts in order. From 700 the distances are
      // about 180, 200 and 280, hence near, far, below.
      event.GetFirstHitObj();
      order = ids(event.objs);
      // Ends the testing after one call, so that order is not written again.
      event.skillFunc.isCheckCollider = false;
    },
    (area) => area.SetScale(4),
  );
  wait(1 / 60);
  expect(order).toEqual(ids([near, far, below]));
});

test('what leaves the screen ends, and the pause holds what flies', () => {
  const { skill, monster, data, dynamic } = field();
  monster({ x: 700 });
  wait(0.1);
  const shot = skill('toudanshou_1', { y: 400 }, () => {});
  wait(0.2);
  const y = shot.playNode.worldY;
  // 1500 / 1.2 is 1250 a second, so 0.2 seconds bring the shot 250 further, to 650, with half a
  // unit of leeway.
  expect(y).toBeCloseTo(400 + (1500 / 1.2) * 0.2, 0);
  BattleData.Inst().battleInfo.pause.hold(PauseReason.Dialog);
  wait(1);
  expect(shot.playNode.worldY).toBe(y);
  // A skill cannot be started during the pause; the attempt throws instead of waiting.
  expect(() => skill('toudanshou_1', {}, () => {})).toThrow();
  BattleData.Inst().battleInfo.pause.release(PauseReason.Dialog);
  data.battleInfo.globalTimeScaleShow = 3;
  EventCtrl.Inst().emit(BattleEventType.Speed, 3);
  wait(0.2);
  // It keeps its speed; a new one is twice as fast.
  expect(shot.playNode.worldY - y).toBeCloseTo((1500 / 1.2) * 0.2, 0);
  const fast = skill('toudanshou_1', { y: 400 }, () => {});
  wait(0.2);
  expect(fast.playNode.worldY).toBeCloseTo(400 + (1500 / 1.2) * 0.4, 0);
  wait(1);
  expect(dynamic.GetAllSkill()).toHaveLength(0);
});

test('a blade hits once in each turn, a boomerang once on each way', () => {
  const { monster, skill } = field();
  const one = monster({ y: 580 });
  one.speed = 1;
  wait(0.5);
  const count = (name: string, setup: Parameters<typeof skill>[3]): number => {
    let hits = 0;
    const onHit = (event: SkillColliderEvent): void => {
      hits += 1;
      // Excludes the monster until the motion itself lifts the exclusion, so hits counts turns or
      // ways, not steps.
      event.SetAllExcludeObj();
    };
    skill(name, { y: 500 }, onHit, setup);
    wait(3);
    return hits;
  };
  // Paused only now, half a second after it came, it stands still but can be hit. Paused at its
  // start it could not.
  one.Pause(true);
  // 1080 degrees are three full turns, so three hits.
  expect(count('shilaimu_1', (blade) => blade instanceof SkillRotate && (blade.rotationValue = 1080))).toBe(3);
  expect(count('huixuanhua_1', (thrown) => thrown instanceof SkillShootBack && (thrown.isBack = true))).toBe(2);
  expect(count('huixuanhua_1', () => {})).toBe(1);
});

test('an enlarged blade leaves a streak that is as much wider, and the next one does not', () => {
  const { skill } = field();
  // The large blade goes first and has a second to end. If its width stayed on a streak that is
  // used again, the second blade would show it.
  const widths = [2, 1].map((scale) => {
    const blade = skill(
      'shilaimu_1',
      {},
      () => {},
      (one) => one.SetScale(scale),
    );
    wait(0.1);
    const width = blade.node.getBelow(MotionStreak)?.stroke ?? 0;
    wait(1);
    return width;
  });
  expect(widths[0]).toBe(2 * (widths[1] ?? NaN));
});

test('an area tells who comes and who goes, and hits again after a while', () => {
  const { monster, skill } = field();
  const a = monster({ y: 900 });
  const b = monster({ y: 960 });
  wait(0.1);
  const told: string[] = [];
  let hits = 0;
  const onHit = (event: SkillColliderEvent): void => {
    hits += event.objs.length;
    event.SetAllExcludeObj();
  };
  skill('yingtaozhadan_bomb_1', { y: 800 }, onHit, (area) => {
    if (!(area instanceof SkillRange)) return;
    area.playTime = 0;
    area.timeClear = 0.5;
  });
  // Just short of the 0.5 seconds after which the exclusion is cleared. One hit also means that b
  // has not been struck yet.
  wait(0.45);
  expect(hits).toBe(1);
  wait(0.5);
  expect(hits).toBeGreaterThanOrEqual(2);

  skill(
    'yingtaozhadan_bomb_1',
    { y: 700 },
    () => {},
    (area) => {
      if (!(area instanceof SkillRange)) return;
      area.playTime = 0;
      // The list is written into one string, so two monsters entering in the same call would give
      // a single entry and fail the comparison.
      area.OnMonsterEnterRange = (all) => told.push(`in ${ids(all)}`);
      area.OnMonsterExitRange = (all) => told.push(`out ${ids(all)}`);
    },
  );
  wait(8);
  expect(told).toEqual([`in ${a.objId}`, `in ${b.objId}`, `out ${a.objId}`, `out ${b.objId}`]);
});

test('searches find the closest, and any but those that are left out or still wait at the gate', () => {
  const { monster, hero, dynamic } = field();
  // It stands at the very height searched from, so it would be the closest if waiting ones
  // counted.
  monster({ y: 600 }).Pause(true);
  const all = [500, 700, 900].map((y) => monster({ y }));
  // Taken off the class, these run without a receiver, so they must not rely on this.
  const { FindClosestMonster, FindRandomMonster, FindPosRandomMonster } = BattleDynamicHelper;
  // No time has passed, so 500 and 700 are equally far from 600; the one made first is expected.
  expect(FindClosestMonster({ x: 400, y: 600 }, [], dynamic.tag)).toBe(all[0]);
  expect(FindClosestMonster({ x: 400, y: 600 }, all.slice(0, 1), dynamic.tag)).toBe(all[1]);
  expect(FindPosRandomMonster({ x: 0, y: 0 }, all.slice(0, 1), dynamic.tag)).toBe(all[1]);
  expect(FindRandomMonster(all, dynamic.tag)).toBeUndefined();
  // Seeded, the 40 draws are the same in each run, so finding both candidates does not depend on
  // luck.
  Chance.I.rules.seed(3);
  const seen = new Set(Array.from({ length: 40 }, () => FindRandomMonster(all.slice(2), dynamic.tag)));
  expect(seen).toEqual(new Set(all.slice(0, 2)));
  all[0]?.ZhanSha(hero(1, 0));
  expect(FindClosestMonster({ x: 400, y: 600 }, [], dynamic.tag)).toBe(all[1]);
});
