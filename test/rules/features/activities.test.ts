/*
 * Feeds statuses and offers into the activity data of a playing client, then checks which buttons
 * the main screen lists and when the server is asked again. `tell` stands for a status message
 * from the server. Times count from the server time that the client knows.
 */
import { type Fields, PB_SCActivityStatus, PB_SCRaGeneGiftInfo } from '#proto';
import { beforeEach, expect, test } from 'vitest';
import { activity_main, EVENTS } from '../../../config/activity_main';
import { ACTIVITY_TYPE, ActStatusType } from '../../../src/core/enums/Activity';
import { Mod } from '../../../src/core/mod/Mod';
import { RoleData } from '../../../src/core/model/RoleData';
import { TimeCtrl } from '../../../src/core/time/TimeCtrl';
import { ActivityData } from '../../../src/features/activity/ActivityData';
import { HeroTrialData } from '../../../src/features/events/trials/HeroTrialData';
import { GeneOrientationData } from '../../../src/features/offers/geneOffer/GeneOrientationData';
import type { Client } from '../../support/client';
import { playing } from '../../support/playing';

let game: Client;
let data: ActivityData;

beforeEach(async () => {
  game = await playing();
  data = ActivityData.Inst();
  // Without role info the levels would land on an object that is thrown away, so this has to come
  // after `playing`.
  Object.assign(RoleData.Inst().ResultData.RoleInfo ?? {}, { mainFbLevel: 40 });
  Object.assign(RoleData.Inst().ResultData.RoleInfo?.roleinfo ?? {}, { level: 50 });
});

/**
 * The activity is open unless `more` says otherwise, since its fields are spread last and win.
 */
const tell = (activityType: ACTIVITY_TYPE, more: Fields<PB_SCActivityStatus> = {}): void =>
  data.SetActivityStatus(PB_SCActivityStatus.create({ activityType, status: ActStatusType.Open, ...more }));

test('a folder gives way to its only member, and is gone without one', () => {
  const keys = (): number[] => data.GetMainActList(0, 1).map((row) => row.mod_key);
  const members = activity_main.main_activity.filter((row) => row.gather_icon === EVENTS);
  HeroTrialData.Inst().SetInfo(undefined);
  expect(keys()).toContain(Mod.MainActCollect.activity);
  // Closes the members of the folder but one, so that the last one shows up in place of the
  // folder.
  for (const { act_id } of members)
    if (act_id !== ACTIVITY_TYPE.DeepCele) tell(act_id, { status: ActStatusType.Close });
  expect(keys()).toContain(Mod.DeepCele.View);
  expect(keys()).not.toContain(Mod.MainActCollect.activity);
  tell(ACTIVITY_TYPE.DeepCele, { status: ActStatusType.Close });
  expect(keys()).not.toContain(Mod.DeepCele.View);
});

test('each gene offer that still runs has a button', () => {
  const now = TimeCtrl.Inst().ServerTime;
  // The first offer ended a second ago, the other two still run.
  const giftEndTime = [now - 1, now + 60, now + 90];
  GeneOrientationData.Inst().SetInfo(PB_SCRaGeneGiftInfo.create({ giftHeroId: [7, 13, 18], giftEndTime }));
  const offers = data.GetMainActList(1, 0).filter((row) => row.mod_key === Mod.GeneOrientation.View);
  // The index is the place in the server's list, so it still starts at 1 when the offer at 0 is
  // gone.
  expect(offers.map(({ index }) => index)).toEqual([1, 2]);
});

test('the server is asked a second after the nearest change of a status', async () => {
  data.onSwitch();
  const times: number[] = [];
  const start = TimeCtrl.Inst().ServerTime;
  // Notes the moment of a request, in whole seconds from the start, instead of sending it.
  TimeCtrl.Inst().sendTimeReq = () => times.push(Math.round(TimeCtrl.Inst().ServerTime - start));
  for (const [type, after] of [
    [ACTIVITY_TYPE.Arena, 100],
    [ACTIVITY_TYPE.DrawCard, 50],
    [ACTIVITY_TYPE.FishPass, -10],
  ] as const)
    tell(type, { nextStatusSwitchTime: start + after });
  await game.wait(120);
  // The changes at 50 and 100 are each followed by a request one second later. The one that lies
  // 10 seconds back brings none.
  expect(times).toEqual([51, 101]);
});
