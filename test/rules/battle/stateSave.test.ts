/*
 * Checks that a battle written to storage comes back as it was, and that a damaged or outdated
 * save is refused. A helper plays a battle and saves it; another starts a second battle on the
 * same storage and loads the save into it. The storage object is the only thing handed from one to
 * the other, so it stands for the device. The remaining tests spoil the stored text, the clock or
 * the version between saving and reading, and look at what GetSaveData returns.
 */
import { expect, test } from 'vitest';
import { BATTLE_SPEED_CFG, SP_SKILL_ID_A, SP_SKILL_ID_B, SP_SKILL_ID_C } from '../../../src/battle/state/BattleConst';
import { BattleCtrl } from '../../../src/battle/state/BattleCtrl';
import { BattleData } from '../../../src/battle/state/BattleData';
import { BattleRoundReport } from '../../../src/battle/state/BattleRoundReport';
import type { CfgSkillData } from '../../../src/core/config/rows';
import { SceneType } from '../../../src/core/enums/Battle';
import { Prefskey } from '../../../src/core/storage/Prefskey';
import { NodePlatform } from '../../../src/engine/platform/NodePlatform';
import { Time } from '../../../src/engine/Time';
import { type Battle, putScene, startBattle } from '../../../tools/play/battleState';

const row = (data: BattleData, id: number, param?: number): CfgSkillData => data.MakeSkill(id, param) as CfgSkillData;

/** Plays a little, and saves. */
function saved(type = SceneType.Main, storage = new NodePlatform().storage): Battle {
  const battle = startBattle(type, 1, storage);
  const { data } = battle;
  const { battleInfo } = data;
  putScene(
    { battleInfo },
    {
      // Gives the save two pieces to record: cells 7 and 8 come back as posIndex in heroInfoList.
      pieces: () =>
        new Map([
          [7, data.GetHeroBattleCfg(2, 3)],
          [8, data.GetHeroBattleCfg(0, 1)],
        ]) as never,
    },
  );
  for (const id of [1, 1, 2]) data.AddSkill(row(data, id));
  data.AddSkill(row(data, SP_SKILL_ID_C, 2));
  data.AddSkill(row(data, SP_SKILL_ID_B, 3));
  // On offer, but never picked.
  row(data, SP_SKILL_ID_B, 4);
  // MakeSkill alone must not count as owning: after loading, this skill has a count of 0 and hero
  // 4 lacks SP_SKILL_ID_B.
  row(data, SP_SKILL_ID_A, 1);
  data.AddRecordAttackValue(2, 12.5);
  const report = Object.assign(new BattleRoundReport(), { totalTime: 3.25, comboAddStep: 2 });
  battleInfo.AddReport(report);
  Object.assign(battleInfo, { roundProgerss: 5, stepNum: 3, maxHp: 1200, hp: 1100, globalTimeScaleShow: 2, mapRow: 7 });
  BattleCtrl.Inst().SaveBattle();
  return battle;
}

/** The game is started again on the same device. */
function takenUp(storage: NodePlatform['storage'], type = SceneType.Main): BattleData {
  const { data } = startBattle(type, 1, storage);
  const save = BattleCtrl.Inst().GetSaveData();
  if (!save) throw new Error('There is no save');
  // The flag is set before the reset, and the save is poured into battleInfo only after it, so
  // that the reset cannot wipe what was loaded.
  data.isUseSave = true;
  data.ResetBattleInfo();
  data.battleInfo.ConvertObj(save);
  return data;
}

test('a battle is taken up as it was left', () => {
  const { storage } = new NodePlatform();
  const before = saved(SceneType.Main, storage).data.battleInfo;
  const data = takenUp(storage);
  const { battleInfo } = data;
  const { skillInfoList, ...rest } = before.ConvertSaveData();
  // The order of the skills may change on the way, so arrayContaining asks only that each saved
  // one is there. The heroes are written out by hand and replace those in rest.
  expect(battleInfo.ConvertSaveData()).toEqual({
    ...rest,
    skillInfoList: expect.arrayContaining(skillInfoList),
    heroInfoList: [
      { heroId: 2, heroStage: 3, posIndex: 7 },
      { heroId: 0, heroStage: 1, posIndex: 8 },
    ],
  });
  expect(battleInfo.globalTimeScale).toBe(BATTLE_SPEED_CFG[2]);
  expect([1, 2, 3].map((id) => data.GetSkillCount(row(data, id)))).toEqual([2, 1, 0]);
  expect([data.GetSkillCount(row(data, SP_SKILL_ID_C, 2)), data.GetSkillCount(row(data, SP_SKILL_ID_A, 1))]).toEqual([
    1, 0,
  ]);
  expect([3, 4].map((hero) => data.IsHasSpSkill(SP_SKILL_ID_B, hero))).toEqual([true, false]);
  expect(battleInfo.skillAttri.GetHeroAttriBuff(3).initLevel).toBe(1);
});

// The samples fail at different depths: "{" and the cut text do not parse, while the others are
// valid JSON of the wrong shape. Besides being refused, the stored text must be gone.
test.each(['{', 'null', '[]', '{"sceneId":1}', '"text"', 'cut'])('a save that is damaged (%s) is dropped', (text) => {
  const { storage } = new NodePlatform();
  saved(SceneType.Main, storage);
  const key = Prefskey.GetBattkeSaveKey();
  storage.set(key, text === 'cut' ? (storage.get(key) ?? '').slice(0, -20) : text);
  expect(BattleCtrl.Inst().GetSaveData()).toBeUndefined();
  expect(storage.get(key)).toBeUndefined();
});

// Each replacement leaves valid JSON, so only a check of the content can refuse it. In the second,
// the real reports move under "unread" to keep the brackets matched. If a pattern no longer
// matched, the save would stay sound and the test would fail.
test.each([
  ['a modifier that is missing', /"bossHarmAdd":[^,]*,/, ''],
  [
    'a number in place of a list',
    /"reports":\[/,
    '"reports":[{"totalTime":1,"comboAddStep":0,"heroList":[],"monsterList":[],"moveList":[],"buffId":7}],"unread":[',
  ],
  ['a board without an end', /"mapRow":\d+/, '"mapRow":99999'],
])('a save with %s is dropped', (_what, sound, broken) => {
  const { storage } = new NodePlatform();
  saved(SceneType.Main, storage);
  const key = Prefskey.GetBattkeSaveKey();
  storage.set(key, (storage.get(key) ?? '').replace(sound, broken));
  expect(BattleCtrl.Inst().GetSaveData()).toBeUndefined();
});

test('how long a save is good for', () => {
  const day = 86_400_000;
  // Without a storage argument, saved makes a new platform on each call, so no save is left over
  // from the case before.
  const good = (type: SceneType, spoil: () => void): boolean => {
    saved(type);
    spoil();
    return BattleCtrl.Inst().GetSaveData() !== undefined;
  };
  const later = (): void => Time.I.setWall(Time.I.wall + day);
  const changed = (): void => {
    BattleData.Inst().GetVersion = () => 4;
  };
  // Setting the key without a value leaves no version to compare, which must count as outdated.
  const neverSaved = (): void => Prefskey.SetValue(Prefskey.GetBattkeSaveVersionKey());
  // A day later the main line can still be resumed, but a coin stage cannot.
  expect([later, changed, neverSaved].map((spoil) => good(SceneType.Main, spoil))).toEqual([true, false, false]);
  expect([() => {}, later].map((spoil) => good(SceneType.Coin, spoil))).toEqual([true, false]);
});
