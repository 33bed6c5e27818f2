/*
 * Tests how the game clock follows the server's time, when it announces a new day and when it asks
 * the server again. Each test starts in a new world with a simulated wall clock, and `Time.I.run`
 * moves time on, so nothing waits for real. Requests are only counted, and `answer` plays the
 * server by handing an acknowledgement straight to the clock's handlers. The last tests use the
 * same clock for things shown once a day.
 */
import { PB_SCTimeAck } from '#proto';
import { beforeEach, expect, test, vi } from 'vitest';
import { CommonEvent } from '../../../src/core/base/CommonEvent';
import { EventCtrl } from '../../../src/core/base/EventCtrl';
import { Identity } from '../../../src/core/base/Identity';
import { SMDHandle } from '../../../src/core/base/SMDHandle';
import { NetManager } from '../../../src/core/net/NetManager';
import { ShownToday } from '../../../src/core/storage/ShownToday';
import { TimeCtrl } from '../../../src/core/time/TimeCtrl';
import { TimeHelper } from '../../../src/core/util/TimeHelper';
import { NodePlatform } from '../../../src/engine/platform/NodePlatform';
import { setPlatform } from '../../../src/engine/platform/Platform';
import { Time } from '../../../src/engine/Time';
import { newWorld } from '../../../src/engine/World';

/**
 * Takes the arguments of Date, so months count from 0 and the time is local: (2027, 1, 28) is 28
 * February.
 */
const seconds = (...date: [number, number, number, number?, number?, number?]): number =>
  new Date(...date).getTime() / 1000;

let sent = 0;
let events: string[] = [];

beforeEach(() => {
  newWorld();
  setPlatform(new NodePlatform());
  // The device runs two minutes behind the server.
  Time.I.setWall(seconds(2027, 1, 28, 23, 57, 30) * 1000);
  sent = 0;
  events = [];
  const clock = TimeCtrl.Inst();
  // The spy and the listeners stand before initCtrl, so anything it sent or emitted would be
  // noticed too.
  vi.spyOn(clock, 'SendToServer').mockImplementation(() => void (sent += 1));
  EventCtrl.Inst().on(CommonEvent.TIME_ZERO, () => events.push('day'));
  EventCtrl.Inst().on(CommonEvent.FIRST_GET_SEVER_TIME, () => events.push('first'));
  clock.initCtrl();
});

function answer(serverTime: number, openDays: number): void {
  const ack = PB_SCTimeAck.create({ serverTime, openDays, serverRealStartTime: 5, serverRealCombineTime: 6 });
  // The handlers are taken out of their table as bare functions, so the clock has to be passed as
  // `this`.
  for (const { func } of TimeCtrl.Inst().MsgCfg()) (func as (ack: PB_SCTimeAck) => void).call(TimeCtrl.Inst(), ack);
}

test('the day changes once, at the local midnight of the server', () => {
  const clock = TimeCtrl.Inst();
  // Before the first answer the server's time is the device's own, and -1 marks the open day as
  // unknown.
  expect([clock.ServerTime, clock.CurOpenServerDay, events]).toEqual([clock.ClientTime, -1, []]);
  let days = 0;
  SMDHandle.Create(clock.TimeInfo, () => (days = clock.TimeInfo.openDays), 'openDays');

  answer(seconds(2027, 1, 28, 23, 59, 30), 3);
  expect([events.splice(0), days, clock.CurOpenServerDay, clock.ServerStartTs]).toEqual([['first'], 3, 3, 5]);
  expect(clock.todayStarTime).toBe(seconds(2027, 1, 28));
  // A day of 86400 seconds holds here because no change to or from summer time is expected on this
  // date.
  expect(clock.tomorrowStarTime - clock.todayStarTime).toBe(86400);
  expect(clock.GetWeek()).toBe(0);
  expect(clock.GetNextWeekMonTime()).toBe(seconds(2027, 2, 1));

  Time.I.run(20);
  answer(seconds(2027, 1, 28, 23, 59, 50), 3);
  // The server's clock now stands at 23:59:59.9, so neither an event nor a request may have come.
  Time.I.run(9.9);
  expect([events, sent]).toEqual([[], 0]);
  // Now it is about 00:00:30 on 1 March: one event, and one request to compare clocks.
  Time.I.run(30);
  expect([events.splice(0), sent]).toEqual([['day'], 1]);
  // A precision of -1 allows a difference of less than 5 seconds.
  expect(clock.todayStarTime).toBeCloseTo(seconds(2027, 2, 1), -1);
  expect(clock.GetNextWeekMonTime()).toBe(seconds(2027, 2, 8));

  // The page was hidden until the next evening and one more midnight is near.
  Time.I.setWall(seconds(2027, 2, 2, 23, 57, 55) * 1000);
  // The server is two minutes ahead, at 23:59:55, so midnight falls into this run. Two events are
  // due: one for the day that passed unseen and one for this midnight.
  Time.I.run(20);
  expect(events).toEqual(['day', 'day']);
});

test('dates are those of the device', () => {
  const clock = TimeCtrl.Inst();
  expect(clock.ConvertTimestamp(2024, 1, 1)).toBe(seconds(2024, 0, 1));
  // The fraction of a second survives, as only whole hours, minutes and seconds are taken off.
  expect(clock.GetTimeDayStart(seconds(2027, 5, 6, 13, 14, 15) + 0.25)).toBe(seconds(2027, 5, 6) + 0.25);
  expect(TimeHelper.FormatUnixTimeDate(seconds(2027, 11, 6, 13, 14, 15))).toEqual({
    year: 2027,
    month: 12,
    day: 6,
    hour: 13,
    minute: 14,
    second: 15,
  });
});

test('only a socket is asked for the time again and again', () => {
  const login = (): void => EventCtrl.Inst().emit(CommonEvent.LOGIN_SUCC);
  NetManager.ISHTTP = false;
  login();
  login();
  Time.I.run(25);
  // Three is the total for both logins and the 25 seconds together.
  expect(sent).toBe(3);
});

test('the server is asked when the device’s clock was set while playing, in either direction', () => {
  NetManager.sessionId = 'anna';
  EventCtrl.Inst().emit(CommonEvent.LOGIN_SUCC);
  Time.I.run(100);
  expect(sent).toBe(0);
  // The second jump undoes the first, yet each costs one request, so the clock must notice the
  // jump itself and not just a lasting difference.
  for (const hours of [-5, 5]) {
    Time.I.setWall(Time.I.wall + hours * 3_600_000);
    Time.I.run(100);
  }
  expect(sent).toBe(2);
});

test('what is shown once a day is due again for another role and on another day', () => {
  answer(seconds(2027, 1, 28, 12), 1);
  Identity.Inst().roleId = () => 7;
  expect(ShownToday.IsDue('MainFB')).toBe(true);
  ShownToday.Mark('MainFB');
  Time.I.run(100);
  expect(ShownToday.IsDue('MainFB')).toBe(false);
  Identity.Inst().roleId = () => 8;
  expect(ShownToday.IsDue('MainFB')).toBe(true);
  // Role 7 was marked before, so only the new day can make it due again.
  Identity.Inst().roleId = () => 7;
  answer(seconds(2027, 2, 1, 0, 0, 1), 2);
  expect(ShownToday.IsDue('MainFB')).toBe(true);
});

test('who travels is not shown the same again, but for a new day', () => {
  vi.stubEnv('TZ', 'Europe/London');
  answer(seconds(2027, 1, 28, 12), 1);
  ShownToday.Mark('MainFB');
  // Local midnight is now another moment than when the mark was made, but the date is still 28
  // February.
  vi.stubEnv('TZ', 'Europe/Berlin');
  expect(ShownToday.IsDue('MainFB')).toBe(false);
  // `seconds` reads Berlin time by now; in London this moment would still be 23:00:01 on 28
  // February.
  answer(seconds(2027, 2, 1, 0, 0, 1), 2);
  expect(ShownToday.IsDue('MainFB')).toBe(true);
  vi.unstubAllEnvs();
});
