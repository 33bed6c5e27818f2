/*
 * Puts two counts into one reminder group, one computed from the other, and watches the sums
 * through two monitors. The boolean fields of the shared data act as signals: flipping one makes
 * the counts bound to it run again. Monitors push text into a shared list, which the test empties
 * between steps.
 */
import { beforeEach, expect, test } from 'vitest';
import { CreateSMD, smartdata } from '../../../src/core/base/SmartData';
import { RemindCtrl } from '../../../src/core/remind/RemindCtrl';
import { RemindGroupMonitor } from '../../../src/core/remind/RemindGroupMonitor';
import { RemindRegister } from '../../../src/core/remind/RemindRegister';
import { newWorld } from '../../../src/engine/World';

const Other = { View: 5000, Mail: 8000, Hub: 5002, KF: 5002 };
const Mail = { View: 8000 };

class FlushData {
  @smartdata FlushInfo = false;
  @smartdata flushRed = false;
}

beforeEach(newWorld);

test('a count that rests on another of its group settles, and all who show it are told', () => {
  const remind = RemindCtrl.Inst();
  const data = CreateSMD(FlushData);
  let unread = 0;
  let recounts = 0;
  const countOther = (): number => {
    recounts += 1;
    return remind.GetRemindNum(Other.Mail);
  };
  RemindRegister.Create(Other.Mail, data, () => unread, 'FlushInfo');
  RemindRegister.Create(Other.View, data, countOther, 'flushRed');
  remind.RegisterGroup(Other, () => (data.flushRed = !data.flushRed), true);
  const dots: string[] = [];
  const mail = RemindGroupMonitor.Create(Mail, () => dots.push(`mail ${remind.GetGroupNum(Mail)}`));
  RemindGroupMonitor.Create(Other, () => dots.push(`other ${remind.GetGroupNum(Other)}`), true);
  expect(dots.splice(0)).toEqual(['mail 0', 'other 0']);

  unread = 2;
  data.FlushInfo = !data.FlushInfo;
  // Counted since registration, so the setup is included.
  expect(recounts).toBe(2);
  expect(dots).toContain('mail 2');
  // The last call must see the settled sum: 2 for mail plus 2 for the view that copies it; the
  // unregistered 5002 adds nothing.
  expect(dots.splice(0).at(-1)).toBe('other 4');

  data.FlushInfo = !data.FlushInfo;
  // A flip with the number unchanged tells nobody.
  expect(dots).toEqual([]);

  mail.Release();
  unread = 0;
  data.FlushInfo = !data.FlushInfo;
  expect(dots).not.toContain('mail 0');
  expect([remind.GetGroupNum(Other), remind.GetGroupNum(undefined), remind.GetRemindNum(1)]).toEqual([0, 0, 0]);
});
