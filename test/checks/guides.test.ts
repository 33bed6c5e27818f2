/*
 * Disturbs a player at each step of the guides and checks that no guide is lost and nothing dear
 * is paid twice. A case joins a road with a way to disturb a pupil on it; afterwards goOn finishes
 * the visit, comes a second time and logs in once more. What was spent is compared with an
 * undisturbed run of the same road, which is made once and kept. A guide that lies on two roads,
 * such as 2, has its steps disturbed only on the first, while the tab bar is tried on every road
 * that begins on the main screen.
 */
import { expect, test } from 'vitest';
import { ItemId } from '../../config/ids';
import { ShowRewards } from '../../src/core/model/BagCtrl';
import { RoleData } from '../../src/core/model/RoleData';
import { TimeCtrl } from '../../src/core/time/TimeCtrl';
import { Input } from '../../src/engine/Input';
import { Stage } from '../../src/engine/Stage';
import { STEP, Time } from '../../src/engine/Time';
import { TabPlace } from '../../src/features/menu/MainData';
import { GuideCtrl } from '../../src/ui/guide/GuideCtrl';
import { hours } from '../support/client';
import { command } from '../support/command';
import type { Fault } from '../support/FaultyDoor';
import { childOf } from '../support/tester';
import { LESSONS, type Road, ROADS, stepsOf } from './lessons';
import { nameOf, present, Pupil } from './Pupil';
import { IS_LONG, PATIENCE } from './size';

/** What nobody wants to have paid by mistake. */
const DEAR: readonly number[] = [
  ItemId.Diamond,
  ItemId.ArenaTicket,
  ItemId.HunTicket,
  ItemId.DrawTicket,
  ItemId.TerritoryTicket,
  ItemId.FishOrderTicket,
];

/** For so many seconds, all that is asked of the server meets a fault. */
function spoilLine({ door }: Pupil, fault: Fault, seconds: number): void {
  // Any earlier choice of faults is replaced. Later only the chance goes back to 0, and the kind
  // stays set.
  Object.assign(door, { chance: 1, kinds: [fault] });
  Time.I.after(seconds, () => (door.chance = 0));
}

/**
 * Moves the wall clock, given in milliseconds, and then asks the server for its time, so that the
 * client hears of the jump. The short wait leaves room for the answer.
 */
function pass({ game }: Pupil, seconds: number): Promise<void> {
  Time.I.setWall(Time.I.wall + seconds * 1000);
  TimeCtrl.Inst().sendTimeReq();
  return game.wait(0.05);
}

/** Then a guide that was begun does not come again. */
const RELOAD = 'the page is reloaded';
/** Then nobody can do what some guides teach. */
const EMPTY = 'the bag is empty';

/** What comes in between, before the finger shows and with it. */
const EVENTS: Readonly<Record<string, (pupil: Pupil) => unknown>> = {
  [RELOAD]: (pupil) => pupil.logIn(),
  [EMPTY]: () => command('poor'),
  'a window comes up': () => ShowRewards({ itemList: [{ itemId: ItemId.Gold, num: 1 }] }),
  'something comes into the bag': () => command('additem', ItemId.Energy, 1),
  'a tap on the button was faster': () =>
    GuideCtrl.Inst()
      .GetGuideUi(GuideCtrl.Inst().CurStepCfg()?.step_param_1 ?? '')
      ?.click(),
  'the player has done it already, on a slow line': (pupil) => {
    // The line must be slow before the lesson sends its request, or the answer would come at once.
    // A guide without a lesson to do sends nothing here and only meets the slow line.
    spoilLine(pupil, 'late', 1);
    LESSONS[GuideCtrl.Inst().CurGuide()?.id ?? 0]?.learn?.();
  },
  'midnight comes': (pupil) => pass(pupil, TimeCtrl.Inst().tomorrowStarTime - TimeCtrl.Inst().ServerTime),
  'the page was in the background for an hour': (pupil) => pass(pupil, hours(1)),
  'the phone is turned': () => Stage.I.resize(1600, 900),
};

type Tap = () => Promise<void>;

/**
 * The first tap is immediate and each further one follows 0.1 seconds after the last has ended, so
 * five taps have four pauses.
 */
const quickly =
  (taps: number) =>
  async ({ game }: Pupil, tap: Tap): Promise<void> => {
    await tap();
    for (let more = 1; more < taps; more++) {
      await game.wait(0.1);
      await tap();
    }
  };

/** How the finger's button may be tapped. */
const TAPS: Readonly<Record<string, (pupil: Pupil, tap: Tap) => Promise<void>>> = {
  'the answer to the tap is late': (pupil, tap) => (spoilLine(pupil, 'late', 1), tap()),
  'the answer to the tap is lost': (pupil, tap) => (spoilLine(pupil, 'lostAnswer', 4), tap()),
  'the tap is a double one': quickly(2),
  'the player taps five times': quickly(5),
};

interface Case {
  name: string;
  road: Road;
  /**
   * Takes a pupil who is on the road and returns once the disturbance has happened. The rest of
   * the road is left to goOn.
   */
  disturb(pupil: Pupil): Promise<void>;
  /** Guides that need not come again. */
  mayEnd?(pupil: Pupil): readonly number[];
}

/** Every step of every guide × all that can disturb it. */
const STEPS: readonly Case[] = ROADS.flatMap((road) =>
  road.guides
    .filter((guide) => ROADS.find(({ guides }) => guides.includes(guide)) === road)
    .flatMap(stepsOf)
    .flatMap((row): Case[] => {
      const step = nameOf(row);
      const come = Object.entries(EVENTS).flatMap(([what, come]) =>
        [false, true].map((isShown): Case => ({
          name: `${step}, ${isShown ? 'with the finger' : 'before the finger'}: ${what}`,
          road,
          // Follows the guides up to this very step, with the finger hidden or shown as the case
          // wants, and only then lets the event happen.
          async disturb(pupil) {
            await pupil.follow(() => present() === step && pupil.finger.visible === isShown);
            await come(pupil);
          },
          // An empty bag may end any guide of the road, a reload only the one that had begun. The
          // dot in the prefix keeps guide 1 from being taken for 10.
          mayEnd: ({ followed }) => {
            const isBegun = followed.some((one) => one.startsWith(`${row.step_id}.`));
            return what === EMPTY ? road.guides : what === RELOAD && isBegun ? [row.step_id] : [];
          },
        })),
      );
      const tapped = Object.entries(TAPS).map(([what, tap]): Case => ({
        name: `${step}: ${what}`,
        road,
        // Only this step gets the odd tap. The pupil follows until the step is done, so the
        // disturbance lies behind when goOn takes over.
        disturb(pupil) {
          pupil.odd = { step, tap: (once) => tap(pupil, once) };
          return pupil.follow(() => pupil.followed.includes(step));
        },
      }));
      return [...come, ...tapped];
    }),
);

/** Frames until a guide begins, but for so many at most. */
async function begins({ game }: Pupil, most = Infinity): Promise<number> {
  // The count goes up by one for each STEP waited. With a limit of 0 or less it returns 0 without
  // waiting.
  let frames = 0;
  for (; frames < most && !GuideCtrl.Inst().IsGuiding(); frames++) await game.wait(STEP);
  return frames;
}

/** The tab bar, tapped in the frames around the beginning. */
const STARTS: readonly Case[] = ROADS.filter(({ place }) => place === 'MainView').flatMap((road) =>
  [TabPlace.Shop, TabPlace.Home, TabPlace.Heroes].flatMap((place) =>
    [0, 1, 2, 3].map((before) => ({
      name: `guide ${road.guides[0]}: tab ${place} is tapped ${before} frames before it begins`,
      road,
      // The moment of the beginning is known only after it has passed, so a first login measures
      // it and a second one repeats it. This relies on both taking the same number of frames. If
      // it took 40 and the tap is to come 3 before, the finger goes down after 36 frames and up
      // after 37.
      async disturb(pupil) {
        const frames = await begins(pupil);
        await pupil.logIn();
        await begins(pupil, frames - before - 1);
        const tab = childOf(pupil.game, 'MainMenu', 'List', place);
        const { x, y } = tab.toWorld(tab.width / 2, tab.height / 2);
        Input.I.push('touchStart', 1, x, y);
        await pupil.game.wait(STEP);
        Input.I.push('touchEnd', 1, x, y);
      },
    })),
  ),
);

/** The rest of the visit, the next one, and one after another login. */
async function goOn(pupil: Pupil): Promise<void> {
  // Both visits and the new login are needed: a guide that was broken off may come again only
  // later, and a second payment may show only then.
  await pupil.follow();
  await pupil.road.leave(pupil.game);
  await pupil.follow();
  await pupil.logIn();
  await pupil.follow();
}

/**
 * Keyed by the road object itself, so the undisturbed run happens once for each road, however many
 * cases use it.
 */
const prices = new Map<Road, Pupil['spent']>();

/** What the road costs whoever is not disturbed on it. */
async function priceOf(road: Road): Promise<Pupil['spent']> {
  const pupil = await Pupil.on(road);
  await goOn(pupil);
  // The comparison is worth something only if the undisturbed run has no faults and goes through
  // every step in the order of the road.
  expect([[...pupil.faults], pupil.followed]).toEqual([[], road.guides.flatMap(stepsOf).map(nameOf)]);
  return pupil.spent;
}

// A short run takes every 17th case, beginning with the first; a long one takes them all.
test.each([...STARTS, ...STEPS].filter((_, at) => IS_LONG || at % 17 === 0))(
  'a guide neither holds the taps, gets lost nor costs more: $name',
  async ({ road, disturb, mayEnd }) => {
    const price = prices.get(road) ?? (await priceOf(road));
    prices.set(road, price);
    const pupil = await Pupil.on(road);
    await disturb(pupil);
    // Has to be read before goOn, which adds to the steps followed. Afterwards a guide that began
    // later would count as begun before the reload.
    const ended = mayEnd?.(pupil) ?? [];
    await goOn(pupil);
    const { faults, followed, spent } = pupil;
    for (const guide of road.guides) {
      const isDue = RoleData.Inst().IsGuideNum(guide, false);
      // Only the last step counts as having seen a guide. One that stopped halfway must still be
      // due, be learnt or be allowed to end.
      const isSeen = stepsOf(guide)
        .slice(-1)
        .map(nameOf)
        .some((last) => followed.includes(last));
      if (!isDue && !isSeen && !LESSONS[guide]?.isLearnt?.() && !ended.includes(guide)) faults.add(`${guide} is lost`);
    }
    for (const item of DEAR) {
      // Items never spent count as 0, and spending less is no fault. With 10 in the undisturbed
      // run and 20 here, 10 are reported.
      const more = (spent.get(item) ?? 0) - (price.get(item) ?? 0);
      if (more > 0) faults.add(`${more} of item ${item} are spent`);
    }
    expect([...faults].join('; ')).toBe('');
  },
  PATIENCE,
);
