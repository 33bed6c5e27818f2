/*
 * Searches the game tap by tap from several starts and collects in one shared `found` which
 * buttons work and which trials each request has been through. The two tests after the search
 * judge that collection, so they depend on the searches having run before them in the same file.
 * The last two tests plant a fault and expect the search to report it; each has a Found of its
 * own, so that nothing planted gets into the shared one.
 */
import { FEATURES } from '#features';
import { writeFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { VETERAN } from '../../server/features/lateGame';
import { Registry } from '../../server/role/Registry';
import { HeroReqType } from '../../src/core/enums/Heroes';
import { HeroCtrl } from '../../src/core/model/HeroCtrl';
import { Time } from '../../src/engine/Time';
import { UiObject } from '../../src/uikit/UiObject';
import { NEVER_TRIED } from '../../tools/measure/whole';
import { command } from '../support/command';
import { allNames } from './asked';
import { atHome } from './atHome';
import { busy } from './busy';
import { Found, Search } from './Search';
import { IS_LONG, PATIENCE } from './size';
import { A_FEW, STARTS } from './starts';
import { ALL_TRIALS } from './trials';
import { IDLE, whyUntried } from './untried';

const found = new Found();

/**
 * A button is idle if it has not been seen to work and its key doesn't match IDLE, the pattern of
 * those that are excused.
 */
const idleIn = ({ buttons }: Found): string[] =>
  [...buttons].flatMap(([key, works]) => (works || IDLE.test(key) ? [] : key));

test.each(IS_LONG ? STARTS : A_FEW)(
  'every tap that sends pays once, whatever becomes of its request: $name, on a $day day',
  async (start) => {
    const home = await atHome(VETERAN, 1, [busy]);
    const { explorer } = home;
    // What has to grow has grown.
    Time.I.setWall(Time.I.wall + 86_400_000);
    // The day is also the name of a command, which the `busy` feature given to `atHome` provides.
    // A quiet day needs none.
    if (start.day !== 'quiet') command(start.day);
    HeroCtrl.Inst().SendHeroReq(HeroReqType.HERO_UP, [1]);
    await start.prepare?.(home.game);
    await explorer.look(1);
    await new Search(home, found, start).run();
    expect([...explorer.faults]).toEqual([]);
  },
  PATIENCE,
);

// Run alone, this passes without having looked at anything, because `found` is still empty.
test('every button does something', () => {
  expect(idleIn(found)).toEqual([]);
});

test.runIf(IS_LONG)('every request has been through all trials, but for those that have a reason', () => {
  // A request counts as tried only when it has been through all trials; one missing trial puts it
  // on the list.
  const isTried = (name: string): boolean => ALL_TRIALS.every((trial) => found.requests.get(name)?.has(trial));
  const untried = allNames(new Registry(FEATURES)).filter((name) => !isTried(name));
  // Written before the expectation, so the list is there even when the test fails. It holds all
  // untried requests with their reasons, while only those without a reason fail the test.
  writeFileSync(NEVER_TRIED, untried.map((name) => `  ${name}: ${whyUntried(name) ?? 'no reason'}\n`).join(''));
  expect(untried.filter((name) => !whyUntried(name))).toEqual([]);
});

test(
  'the check finds a button that does nothing',
  async () => {
    const home = await atHome('anna', 1);
    const planted = new Found();
    const enter = async (): Promise<void> => {
      await home.game.open('EnergyBuyView');
      const button = home.game.see('ItemBuy/BtnBuy');
      // The button's own handler gives way to an empty one: it can still be tapped, but nothing
      // comes of it.
      button.offClick();
      button.onClick(() => {});
    };
    await new Search(home, planted, { name: 'EnergyBuyView', day: 'quiet', enter }).run();
    expect(idleIn(planted)).toEqual(['EnergyBuyView/ItemBuy/BtnBuy']);
  },
  PATIENCE,
);

test(
  'the check finds a price that comes up under a quick finger',
  async () => {
    const home = await atHome(VETERAN, 1);
    const enter = async (): Promise<void> => {
      const { view } = await home.game.open('EnergyBuyView');
      view.node.harmless = true;
      const button = home.game.see('ItemBuy/BtnBuy');
      // The cover lies exactly on the buy button and goes away with the first tap, so a second tap
      // at the same place meets the button and pays.
      const cover = view.addChild(new UiObject('Cover'));
      cover.setSize(button.width, button.height);
      // The button and the cover have different parents, so the position goes through world
      // coordinates to become one within the view.
      const { x, y } = button.toWorld();
      const at = view.fromWorld(x, y);
      cover.setPosition(at.x, at.y);
      cover.onClick(() => cover.dispose());
    };
    await new Search(home, new Found(), { name: 'EnergyBuyView', day: 'quiet', first: /Cover/, enter }).run();
    // The list must hold this one fault and no other, so a false alarm fails the test too.
    expect([...home.explorer.faults]).toEqual([expect.stringContaining('Cover pays for more when tapped')]);
  },
  PATIENCE,
);
