/*
 * Checks the role data from login to account change: full and partial updates, held-back
 * level-ups, the name and picture of the host user, adverts and guides. Each test begins with a
 * role at level 1 in round 4 of stage 2, sent as a full message. Later messages go through
 * RoleData or RoleCtrl, and the clock is stepped because the level-up screen opens with a delay.
 * Battles and the channel are set through Outside.
 */
import {
  PB_SCAdvertisement,
  PB_SCGetItemNotice,
  PB_SCRoleInfoAck,
  PB_SCRoleLevelChange,
  PB_SCRoleSystemSetInfo,
  type PB_CSRoleWXInfoSetReq,
} from '#proto';
import { beforeEach, expect, test } from 'vitest';
import { CommonEvent } from '../../../src/core/base/CommonEvent';
import { EventCtrl } from '../../../src/core/base/EventCtrl';
import { SMDHandle } from '../../../src/core/base/SMDHandle';
import { BagCtrl } from '../../../src/core/model/BagCtrl';
import { GET_TYPE } from '../../../src/core/model/BagEnum';
import { Outside } from '../../../src/core/model/Outside';
import { RoleCtrl } from '../../../src/core/model/RoleCtrl';
import { RoleData } from '../../../src/core/model/RoleData';
import { DataHelper } from '../../../src/core/text/DataHelper';
import { Time } from '../../../src/engine/Time';
import { type BareClient, startBareClient } from '../../../tools/play/bareClient';

/**
 * Names and pictures travel as bytes, so texts are converted before they are put into a message.
 */
const bytes = DataHelper.StringToByte;
const stages = [1, 2, 3].map((barrier_id) => ({ barrier_id, round_max: 10 }));
/**
 * Level n gives 10 times n of item 40001, which makes the sum of several levels easy to follow.
 */
const levels = [1, 2, 3, 4].map((level) => ({ level, up: [{ item_id: 40001, num: level * 10 }] }));

let client: BareClient;
let role: RoleData;

beforeEach(() => {
  client = startBareClient({
    CfgBarrierInfoData: { Main_info: stages },
    CfgPlayerLevelData: { other: [{}], level: levels, head: [], head_icon: [] },
    CfgAdData: {
      ad_type: [
        { seq: 1, view: 1, level: 5, ad_param: 3 },
        { seq: 2, view: 1, tv_view: 0, level: 1, ad_param: 3 },
        { seq: 3, view: 1, level: 1, ad_param: 0 },
        { seq: 4, view: 0, level: 1, ad_param: 3 },
      ],
    },
  });
  role = RoleData.Inst();
  // sendReason 0 is the full message that replaces everything; the updates below use 1 and carry a
  // few fields.
  role.SetRoleInfoAck(
    PB_SCRoleInfoAck.create({
      sendReason: 0,
      roleinfo: { roleId: 7, name: bytes('Ann'), headChar: bytes(''), level: 1 },
      mainFbLevel: 2,
      mainFbRound: 4,
    }),
  );
});

const riseTo = (level: number): void => role.SetRoleLevelChange(PB_SCRoleLevelChange.create({ level, exp: 0 }));
const gain = (getType: GET_TYPE): void =>
  BagCtrl.Inst().OnGetItemNotice(PB_SCGetItemNotice.create({ getType, itemList: [{ itemId: 40001, num: 1 }] }));

test('a change of some fields leaves the others alone', () => {
  // Carries a name and a round and nothing else. The id 7 and stage 2 must survive, so an absent
  // field may not be read as 0.
  role.SetRoleInfoAck(PB_SCRoleInfoAck.create({ sendReason: 1, roleinfo: { name: bytes('Bo') }, mainFbRound: 9 }));
  expect([role.InfoRoleId, role.InfoRoleName, role.InfoMainSceneLevel, role.InfoMainSceneRound]).toEqual([
    7,
    'Bo',
    2,
    9,
  ]);
});

test('beyond the last stage, the last one counts as passed', () => {
  // There are three stages, so stage 4 in round 0 is read as stage 3 with all 10 rounds done.
  // Stage 4 itself does not count as passed.
  role.SetRoleInfoAck(PB_SCRoleInfoAck.create({ sendReason: 1, mainFbLevel: 4, mainFbRound: 0 }));
  expect([role.InfoMainSceneLevel, role.InfoMainSceneRound]).toEqual([3, 10]);
  expect([role.IsBarrierPass(3), role.IsBarrierPass(4)]).toEqual([true, false]);
});

test('a level-up waits for the battle and for shown rewards, and then tells of every level', () => {
  Outside.Inst().HasBattle = () => true;
  // The level rises twice during the battle, from 1 to 2 and then to 4. Both are kept for one
  // later screen.
  riseTo(2);
  Time.I.run(0.1);
  riseTo(4);
  Time.I.run(0.1);
  expect(client.shown).toEqual([]);

  Outside.Inst().HasBattle = () => false;
  // The reward screen opens before OnBattleExit() runs, so the level-up is still held back
  // although the battle is over.
  gain(GET_TYPE.common);
  RoleCtrl.Inst().OnBattleExit();
  Time.I.run(0.1);
  expect(client.shown).toEqual(['RewardGetView']);

  // Plays the closing of the reward screen: its flag goes down, and the request for the level-up
  // is raised again.
  role.ShowRewardGet = false;
  role.ShowLevelUp = true;
  Time.I.run(0.1);
  expect(client.shown).toEqual(['RewardGetView', 'RoleLevelUpView']);
  // The screen receives the level before the first rise, not the last one. From 1 up to 4 the rows
  // of levels 1, 2 and 3 are paid, hence 10, 20 and 30.
  expect(client.params[1]).toEqual({ level: 1 });
  expect(role.GetLevelUpRewards(1).map((reward) => reward.num)).toEqual([10, 20, 30]);
});

test('gains that show nothing hold no level-up back', () => {
  // Neither of the two gains that follow opens a screen, so neither may block the level-up, which
  // would otherwise wait for a closing that never comes.
  riseTo(2);
  gain(GET_TYPE.PUT_REASON_ROLE_LEVEL_UP);
  gain(GET_TYPE.PUT_REASON_NO_NOTICE);
  Time.I.run(0.1);
  expect(client.shown).toEqual(['RoleLevelUpView']);
});

test('the next account sees nothing of this one, and hears of the host user once', () => {
  let told = 0;
  SMDHandle.Create(role.FlushData, () => (told += 1), 'FlushRoleInfo');
  riseTo(2);
  // Switching several times shows whether listeners pile up. The flush count is 1 for the level
  // and 3 for the switches, and the level-up that was due is dropped with the account.
  for (let i = 0; i < 3; i++) role.onSwitch();
  Time.I.run(0.1);
  expect([told, role.InfoRoleId, role.InfoRoleName, client.shown]).toEqual([4, 0, '', []]);

  role.SetRoleInfoAck(PB_SCRoleInfoAck.create({ sendReason: 0, roleinfo: { roleId: 8, name: bytes('Cy'), level: 1 } }));
  EventCtrl.Inst().emit(CommonEvent.PACK_WX_BE_AVATAR, { nickName: 'Host', avatarUrl: 'http://pic' });
  // One request despite three switches: the event must have a single listener.
  expect(client.sent).toHaveLength(1);
  expect(role.InfoRoleName).toBe('Host');
});

test('a name that the player chose stays when the host has another', () => {
  // setNameCount 1 says that the player has already picked a name.
  role.SetRoleInfoAck(PB_SCRoleInfoAck.create({ sendReason: 1, setNameCount: 1 }));
  role.onAvatar({ nickName: 'Host', avatarUrl: 'http://pic' });
  expect(role.InfoRoleName).toBe('Ann');
  const [request] = client.sent as [PB_CSRoleWXInfoSetReq];
  // The picture of the host is still sent, together with the name the player chose, so a request
  // is made even though the name does not change.
  expect([request.name, request.headChar, request.isWx]).toEqual([bytes('Ann'), bytes('http://pic'), true]);
});

test('adverts follow level, channel and the count of the day', () => {
  // Makes tv_view count, which rules out advert 2 although its level and view would allow it.
  Outside.Inst().Spid = () => 'tv';
  const ads = (): boolean[] => [1, 2, 3, 4, 5].map((seq) => role.IsCanAD(seq));
  // Advert 1 needs level 5, 3 has no daily limit, 4 is switched off by view 0, and 5 is in no row.
  expect(ads()).toEqual([false, false, true, false, false]);
  riseTo(5);
  expect(ads()).toEqual([true, false, true, false, false]);
  // Three views use up the ad_param of 3. Passing false as the second argument leaves the daily
  // count out of the answer.
  role.ResultData.AdInfo.set(1, PB_SCAdvertisement.create({ todayCount: 3 }));
  expect([role.IsCanAD(1), role.IsCanAD(1, false)]).toEqual([false, true]);
});

test('a guide is due once, and the login is complete with the first settings', () => {
  let logins = 0;
  EventCtrl.Inst().on(CommonEvent.LOGIN_SUCC_ROLEDATA, () => (logins += 1));
  // Before the settings have arrived no guide is due, as it is not yet known which ones were seen.
  expect(role.IsGuideNum(3)).toBe(false);
  const systemSetList = Array.from({ length: 61 }, (_, systemSetType) => ({ systemSetType, systemSetParam: 0 }));
  const settings = PB_SCRoleSystemSetInfo.create({ systemSetList });
  RoleCtrl.Inst().OnRoleSystemSetInfo(settings);
  // The same message a second time must not report another login.
  RoleCtrl.Inst().OnRoleSystemSetInfo(settings);
  expect(logins).toBe(1);
  // The order matters: with false the guide is looked at but not used up, the next call uses it
  // up, and the last one finds it done.
  expect([role.IsGuideNum(3, false), role.IsGuideNum(3), role.IsGuideNum(3)]).toEqual([true, true, false]);
});
