/*
 * Checks how the main stage data takes in server messages and when a daily mission counts as
 * payable. Before each test the shared data object is cleared with onSwitch(), so both start
 * without stages. The first test sends several partial lists in a row, and each step relies on
 * what the earlier ones left behind.
 */
import { PB_DailyChallengeInfo, PB_MainFBInfo, PB_MainFBNode } from '#proto';
import { beforeEach, expect, test } from 'vitest';
import { Cfg } from '../../../src/core/config/Cfg';
import { MainFBData } from '../../../src/features/mainline/MainFBData';
import { playing } from '../../support/playing';

let data: MainFBData;

beforeEach(async () => {
  await playing();
  data = MainFBData.Inst();
  data.onSwitch();
});

const node = (level: number, round: number): PB_MainFBNode => PB_MainFBNode.create({ level, round, rewardFlag: [] });
const info = (...fbList: PB_MainFBNode[]): PB_MainFBInfo =>
  PB_MainFBInfo.create({ fbList, energyBuyCount: 1, adReward: false });

test('what the server leaves out of the stages stays, and the newest one to play is shown', () => {
  expect([data.GetMainTaskShowLevel(), data.InfoRedLeft]).toEqual([-1, 0]);
  const last = data.CfgBarrierInfoMainInfoCount;
  const rounds = (stage: number): number => data.CfgBarrierInfoMainInfo(stage)?.round_max ?? 0;
  // The second message names stage 12 alone, now with its full round count, and stage 1 must still
  // be listed: a message is merged, not swapped in. With 12 complete, 13 is shown, a stage the
  // server never sent.
  data.SetMainFBInfo(info(node(1, 10), node(12, 3)));
  data.SetMainFBInfo(info(node(12, rounds(12))));
  expect(data.InfoFbList.map(({ level }) => level)).toEqual([1, 12]);
  expect(data.GetMainTaskShowLevel()).toBe(13);
  // toBe compares identity, so asking twice must give the same object.
  expect(data.GetInfoFbInfoByLevel(13)).toBe(data.GetInfoFbInfoByLevel(13));
  // Nothing follows the last stage, so completing it leaves it shown instead of moving on.
  data.SetMainFBInfo(info(node(last, rounds(last))));
  expect(data.GetMainTaskShowLevel()).toBe(last);
});

test('a mission is paid once, when it has gone far enough', () => {
  const missions = Cfg.CfgDailyChallengeData?.challenges_missions ?? [];
  const state = (progress: number, type: number, fetchFlag = 0): boolean[] => {
    data.SetDailyChallengeInfo(PB_DailyChallengeInfo.create({ missionProgress: [progress], fetchFlag }));
    const mission = missions.find((row) => row.mission_type === type);
    if (!mission) throw new Error(`No mission of type ${type}`);
    const { can_get, is_get } = data.GetDailyChallengeGet(1, mission);
    return [can_get, is_get];
  };
  // The type 3 mission turns payable between 29 and 30. In the second check fetchFlag 2 has bit 1
  // set, which marks mission 1 as paid, yet can_get stays true; callers need both values.
  expect([state(0, 1), state(1, 1), state(29, 3), state(30, 3)]).toEqual([
    [false, false],
    [true, false],
    [false, false],
    [true, false],
  ]);
  // Bit 0 belongs to no mission.
  expect([state(30, 3, 1), state(30, 3, 2)]).toEqual([
    [true, false],
    [true, true],
  ]);
});
