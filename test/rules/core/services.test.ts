/*
 * Runs the core services in a new world per test: singletons, the event bus, timers and the handle
 * collector. Callbacks write into local lists, so both the number of calls and their order are
 * compared. Time passes only when a test steps or runs the engine clock, which makes timer results
 * exact to the frame.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { EventCtrl } from '../../../src/core/base/EventCtrl';
import { event } from '../../../src/core/base/EventName';
import { HandleCollector } from '../../../src/core/base/HandleCollector';
import { Singleton } from '../../../src/core/base/Singleton';
import { SingletonCom } from '../../../src/core/base/SingletonCom';
import { Timer, type TimerHandle } from '../../../src/core/base/Timer';
import { CountDownTTTimerHandle, FrameTimerHandle } from '../../../src/core/base/TimerHandles';
import { Errors } from '../../../src/engine/Errors';
import { Time } from '../../../src/engine/Time';
import { newWorld, only } from '../../../src/engine/World';

beforeEach(newWorld);

test('each class has one instance of its own, and a new client has new ones', () => {
  class Base extends Singleton {}
  class Derived extends Base {}
  // Base is asked before Derived, so an instance kept in a static field that Derived inherits
  // would be handed out again below.
  const base = Base.Inst();
  expect(Base.Inst()).toBe(base);
  expect(Derived.Inst()).not.toBe(base);
  expect(Derived.Inst()).toBeInstanceOf(Derived);
  newWorld();
  expect(Base.Inst()).not.toBe(base);
});

test('of a scene component the first one counts, for as long as it lives', () => {
  class AudioManager extends SingletonCom {}
  class InputManager extends SingletonCom {}
  const log = vi.spyOn(console, 'error').mockImplementation(() => undefined);
  const [first, second] = [new AudioManager(), new AudioManager()];
  expect(AudioManager.Inst()).toBeUndefined();
  first.onLoad();
  second.onLoad();
  expect(log.mock.calls).toEqual([['Single Create Twice:AudioManager']]);
  log.mockRestore();
  // The rejected component goes first: its destruction must leave the slot of the first one alone.
  second.onDestroy();
  expect([AudioManager.Inst(), InputManager.Inst()]).toEqual([first, undefined]);
  first.onDestroy();
  expect(AudioManager.Inst()).toBeUndefined();
});

test('subscribers are called in order and may change the subscriptions meanwhile', () => {
  const coins = event<[count: number]>('coins');
  const bus = EventCtrl.Inst();
  const heard: string[] = [];
  const owner = {
    name: 'owner',
    // Reading this.name shows that the third argument of on becomes the receiver of the call.
    self(this: { name: string }, count: number): void {
      heard.push(`${this.name} ${count}`);
      bus.off(coins, owner.self, owner);
      bus.off(coins, gone);
      bus.on(coins, late);
    },
  };
  const gone = (): void => void heard.push('gone');
  const late = (): void => void heard.push('late');
  bus.off(coins, gone);
  bus.on(coins, () => heard.push('once a'), undefined, true);
  bus.on(coins, owner.self, owner);
  bus.on(coins, gone);
  bus.on(
    coins,
    (count) => {
      heard.push('once b');
      if (count === 1) bus.emit(coins, 2);
    },
    undefined,
    true,
  );
  // With 1, the owner removes itself and gone before gone has its turn, so gone stays silent. The
  // function behind 'once b' emits again from inside its own call yet is heard once, so a one-time
  // subscription has to be removed before its function runs. Over both emits, late is heard a
  // single time.
  bus.emit(coins, 1);
  expect(heard.splice(0)).toEqual(['once a', 'owner 1', 'once b', 'late']);
  bus.emit(coins, 3);
  expect(heard).toEqual(['late']);
  // @ts-expect-error: an event without its value does not compile.
  bus.emit(coins);
});

// At 60 frames a second, 1.5 s is frame 90. An interval of 0.025 s is 1.5 frames, due at 1.5, 3,
// 4.5 and 6, hence frames 2, 3, 5 and 6; restarting the interval at each call would drift to 2, 4,
// 6 and 8.
test.each([
  { what: 'a delay', seconds: 1.5, count: 1, frames: [90] },
  { what: 'a tenth of a second, three times', seconds: 0.1, count: 3, frames: [6, 12, 18] },
  { what: 'an interval between two steps keeps its pace', seconds: 0.025, count: 4, frames: [2, 3, 5, 6] },
  { what: 'the next update', seconds: 0, count: 1, frames: [1] },
  { what: 'every update', seconds: 0, count: 2, frames: [1, 2] },
])('second timers: $what', ({ seconds, count, frames }) => {
  const called: number[] = [];
  Timer.Inst().AddRunTimer(() => called.push(Time.I.frame), seconds, count, false);
  expect(called).toEqual([]);
  Time.I.run(3);
  expect(called).toEqual(frames);
  expect(Timer.Inst().count).toBe(0);
});

test('timers may start, cancel and end each other in one tick, and a broken one stops nobody', () => {
  const timer = Timer.Inst();
  const heard: string[] = [];
  const errors: unknown[] = [];
  only(Errors).handler = (error) => errors.push(error);
  // The callback names own and other, which are constants still unassigned at this point. That
  // works because a timer does not call back while it is being added.
  const own: TimerHandle = timer.AddRunFrameTimer(() => {
    heard.push('own');
    timer.CancelTimer(own);
    timer.CancelTimer(own);
    timer.CancelTimer(other);
    timer.AddRunTimer(() => heard.push(`chained ${Time.I.frame}`), 0, 1);
  }, 1);
  const other = timer.AddRunFrameTimer(() => heard.push('other'), 1);
  timer.AddRunFrameTimer(
    () => {
      throw new Error('broken');
    },
    1,
    1,
  );
  timer.AddRunFrameTimer(() => heard.push('last'), 1, 2);
  Time.I.run(1);
  // Frame 1 gives 'own' and the first 'last', with other cancelled before its turn and the thrown
  // error passed to the handler. Frame 2 gives the second 'last', then the chained timer, which
  // must not run in the frame that added it.
  expect(heard).toEqual(['own', 'last', 'last', 'chained 2']);
  expect(errors).toHaveLength(1);
  timer.CancelTimer(undefined);
  timer.CancelTimer(own);
  expect(timer.count).toBe(0);
});

test('a count-down ticks at once, then each second, and ends once when the server says so', () => {
  let ahead = 100;
  const server = (): number => Time.I.now + ahead;
  Timer.Inst().setServerClock(server);
  const heard: string[] = [];
  const start = (): TimerHandle =>
    Timer.Inst().AddCountDownCT(
      () => heard.push('tick'),
      () => heard.push('end'),
      server() + 3,
      1,
    );
  start();
  Time.I.step();
  expect(heard).toEqual(['tick']);
  Time.I.run(5);
  // Ticks fall at 3, 2 and 1 seconds left, the first of them already heard in the single step
  // above.
  expect(heard.splice(0)).toEqual(['tick', 'tick', 'tick', 'end']);

  start();
  Time.I.step();
  // The server clock jumps past the end stamp, so the end comes without the ticks in between.
  ahead += 50;
  Time.I.run(5);
  expect(heard).toEqual(['tick', 'end']);
});

test('a collector ends what it holds, one handle per key', () => {
  const collector = HandleCollector.Create();
  const heard: string[] = [];
  collector.KeyAdd(
    'WaitViewReady',
    FrameTimerHandle.Create(() => heard.push('replaced'), 1, 999999999, false),
  );
  // The same key again ends the earlier handle, so 'replaced' is not heard.
  collector.KeyAdd(
    'WaitViewReady',
    FrameTimerHandle.Create(
      () => {
        heard.push('ready');
        // Removing its own key from inside the callback stops the repetition after one call,
        // although the run lasts 60 frames.
        collector.KeyRemove('WaitViewReady');
      },
      1,
      999999999,
      false,
    ),
  );
  Time.I.run(1);
  expect(heard.splice(0)).toEqual(['ready']);

  collector.Add(
    CountDownTTTimerHandle.Create(
      () => heard.push('tick'),
      () => heard.push('end'),
      9,
    ),
  );
  Time.I.run(1.5);
  collector.RemoveAll();
  collector.KeyRemove('nothing');
  HandleCollector.Destory(collector);
  HandleCollector.Destory(undefined);
  // A destroyed collector must end what it is given instead of holding it; otherwise this timer
  // would fire and still be counted below.
  collector.Add(FrameTimerHandle.Create(() => heard.push('of a dead owner'), 1));
  Time.I.run(10);
  expect(heard).toEqual(['tick', 'tick']);
  expect(Timer.Inst().count).toBe(0);
});
