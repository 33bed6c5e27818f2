/*
 * Sends recommended cards to the game as messages from its host and records which screens they
 * open. A card tied to an activity waits for it, so the test closes and opens that activity by
 * hand and lets nine or eleven seconds pass, on either side of the limit.
 */
import { PB_SCActivityStatus } from '#proto';
import { expect, test } from 'vitest';
import { ACTIVITY_TYPE, ActStatusType } from '../../src/core/enums/Activity';
import { ChannelAgent } from '../../src/core/host/ChannelAgent';
import { Mod } from '../../src/core/mod/Mod';
import { RoleData } from '../../src/core/model/RoleData';
import { PackageData } from '../../src/core/start/PackageData';
import { ActivityData } from '../../src/features/activity/ActivityData';
import { playing } from '../support/playing';

/**
 * An `act_type` of 0 ties the card to no activity, so it opens at once.
 */
const CARDS = {
  sale: { mod: Mod.Shop.View, act_type: 0 },
  7: { mod: Mod.Cultivate.View, act_type: ACTIVITY_TYPE.Cultivate },
};

test('a recommended card opens its screen, and waits ten seconds for an activity to begin', async () => {
  const game = await playing();
  Object.assign(PackageData.Inst().getQueryData()?.param_list ?? {}, { card_id: CARDS });
  Object.assign(RoleData.Inst().ResultData.RoleInfo ?? {}, { mainFbLevel: 40 });
  Object.assign(RoleData.Inst().InfoRoleInfo, { level: 50 });
  const opened: unknown[] = [];
  game.views.OpenViewByKey = (key) => opened.push(key) > 0;
  const card = (card_id: unknown): void => ChannelAgent.Inst().Message('RecoCard', JSON.stringify({ card_id }));
  const run = (status: ActStatusType): void => {
    const activityType = ACTIVITY_TYPE.Cultivate;
    ActivityData.Inst().SetActivityStatus(PB_SCActivityStatus.create({ activityType, status, param_2: 4e9 }));
  };
  // Every plain object inherits `constructor`, so a careless lookup would find a card there.
  for (const id of ['constructor', 'none', 'sale']) card(id);
  expect(opened.splice(0)).toEqual([Mod.Shop.View]);

  run(ActStatusType.Close);
  // The id may come as text with leading zeros and still means card 7.
  card('007');
  await game.wait(9);
  run(ActStatusType.Open);
  // The activity begins a second time, yet the card must open its screen just once.
  run(ActStatusType.Standy);
  run(ActStatusType.Open);
  expect(opened.splice(0)).toEqual([Mod.Cultivate.View]);

  run(ActStatusType.Close);
  card(7);
  // Past the ten seconds the card is forgotten, and a late start opens nothing.
  await game.wait(11);
  run(ActStatusType.Open);
  expect(opened).toEqual([]);
});
