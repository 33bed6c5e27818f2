/*
 * Checks what a window that is open over midnight does with its free offer and the paid one beside
 * it. Three windows take the same path: the day's free count is used up before opening, the clock
 * jumps to the next day, and the count is used up again while the window stays open.
 */
import { PB_SCAdvertisementInfo } from '#proto';
import { expect, test } from 'vitest';
import { AdType } from '../../src/core/enums/Role';
import type { ViewName } from '../../src/core/mod/ViewName';
import { RoleData } from '../../src/core/model/RoleData';
import { TimeCtrl } from '../../src/core/time/TimeCtrl';
import { Time } from '../../src/engine/Time';
import { playingLate } from '../support/playing';

/** What the role has watched of a kind today; the server's next word on it replaces this. */
const watch = (seq: AdType, todayCount: number): void =>
  RoleData.Inst().SetAdvertisementInfo(
    PB_SCAdvertisementInfo.create({ adList: [{ seq, todayCount, nextFetchTime: 0 }] }),
  );

test.each([
  { view: 'PlaceRapidReturnsView', kind: AdType.quick_get, free: 'BtnFree', paid: 'BtnExpend' },
  { view: 'EnergyBuyView', kind: AdType.energy_buy, free: 'ItemFree', paid: 'ItemBuy' },
  { view: 'LoseTempleEnergyView', kind: AdType.Energ_recover, free: 'BtnAd', paid: 'BtnEnergy' },
] satisfies { view: ViewName; kind: AdType; free: string; paid: string }[])(
  'at midnight $view offers what is free again, and keeps its place after the last one',
  async (one) => {
    const game = await playingLate({ at: '2027-03-01 23:50' });
    const most = RoleData.Inst().CfgAdTypeSeq(one.kind)?.ad_param ?? 0;
    watch(one.kind, most);
    await game.open(one.view, { heroid: 1, confirmFunc: () => {} });
    const [free, paid] = [game.see(one.free), game.see(one.paid)];
    const alone = paid.x;
    const isAlone = (): boolean => !free.visible && paid.x === alone;
    expect(isAlone()).toBe(true);
    // Seconds become milliseconds; asked for before the jump, the time would still be of the old
    // day.
    Time.I.setWall(TimeCtrl.Inst().tomorrowStarTime * 1000);
    TimeCtrl.Inst().sendTimeReq();
    await game.wait(2);
    expect([free.visible, free.x + free.width <= paid.x]).toEqual([true, true]);
    const beside = paid.x;
    // Opened with none left, the free button was hidden. Used up under an open window, it stays
    // visible, and the paid one does not move back to `alone`.
    watch(one.kind, most);
    expect([free.visible, paid.x]).toEqual([true, beside]);
  },
);
