import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { Debugger } from '../../src/core/log/Debugger';
import type { ViewName } from '../../src/core/mod/ViewName';
import { Random } from '../../src/engine/Random';
import { GuideCtrl } from '../../src/ui/guide/GuideCtrl';
import { HOME } from '../../tools/play/homeViews';
import type { Client } from '../support/client';
import type { FaultyDoor } from '../support/FaultyDoor';
import { logIn } from '../support/logIn';
import { changes, picture } from './picture';
import { blemishesOf, type Spot, spotsOf } from './spots';

/** What most likely leads back. */
const WAY_OUT = /close|return|back$|cancel|giveup|continue|\/Block$/i;
/** Taps after which a player would call a screen a trap. */
const MOST_TO_HOME = 120;
/** Taps in one battle, and after which the way home is tried. */
const MOST_IN_BATTLE = 12;
const MOST_AWAY = 60;
const TRAIL = 8;

/** Touches whatever can be touched, what is new first, and notes what goes wrong. It knows no feature. */
export class Explorer {
  readonly faults = new Set<string>();
  /** The views that have been on the screen. */
  readonly seen = new Set<string>();
  private trail: string[] = [];
  private readonly random: Random;
  /** How a spot is touched. */
  touch = (spot: Spot): Promise<void> => this.press(spot);
  /** Buttons that were touched, with whether that has ever done anything that a player could notice. */
  readonly buttons = new Map<string, boolean>();

  constructor(
    private readonly game: Client,
    private readonly door: FaultyDoor,
    private readonly account: string,
    seed: number,
    /** How worn out each spot is. One that has led to something new counts as fresh again. */
    private readonly wear = new Map<string, number>(),
  ) {
    this.random = new Random(seed);
    const error = (...parts: unknown[]): void => void this.fault(`logs ${parts.flat().join(' ').trim()}`);
    Debugger.wx_logManager = { error };
  }

  get isHome(): boolean {
    const { views } = this.game;
    return views.IsMainViewActive() && !GuideCtrl.Inst().IsGuiding() && this.away.length === 0;
  }

  /** With `enter`, that is the only way on from the home screen. */
  async explore(taps: number, enter?: () => unknown): Promise<void> {
    let [away, inBattle] = [0, 0];
    for (let tap = 0; tap < taps; tap++) {
      if (enter && this.isHome) {
        enter();
        await this.look(1);
      }
      away = this.isHome ? 0 : away + 1;
      inBattle = BattleCtrl.Inst().IsBattle() ? inBattle + 1 : 0;
      if (away > MOST_AWAY || inBattle > MOST_IN_BATTLE) await this.goHome();
      const spot = this.choose(this.wear, (key) => (WAY_OUT.test(key) ? 0.9 : 0));
      if (spot) {
        if (!this.wear.has(spot.key)) for (const key of this.trail) if (!WAY_OUT.test(key)) this.wear.set(key, 0.5);
        this.wear.set(spot.key, Math.floor(this.wear.get(spot.key) ?? 0) + 1);
        this.trail = [...(away === 0 ? [] : this.trail.slice(-TRAIL)), spot.key];
        await this.watch(spot, () => this.touch(spot));
      } else await this.look(1);
    }
    await this.goHome();
  }

  /** Closes all but the home screen, as no player can. */
  closeAll(): void {
    const { views } = this.game;
    BattleCtrl.Inst().ExitBattle(false);
    for (const name of this.away) views.CloseView(name);
    views.ShowMain(true);
  }

  /** The windows, and what the game has asked of the server and of the machine. */
  private done(): string {
    const { views, platform } = this.game;
    return JSON.stringify([[...views._opens], this.door.calls, platform.asked]);
  }

  private get away(): ViewName[] {
    return [...this.game.views._views.keys()].filter((name) => !HOME.includes(name));
  }

  /** Taps a spot, and looks at what comes of it. */
  async tap(spot: Spot): Promise<void> {
    this.trail = [...this.trail.slice(-TRAIL), spot.key];
    await this.watch(spot, () => this.press(spot));
  }

  async press({ x, y, act }: Spot): Promise<void> {
    if (!act) return this.game.tapAt(x, y);
    await act();
    return this.game.wait(0.1);
  }

  /** Touches a spot, looks at what comes of it, and notes whether anything does. */
  private async watch({ key, isButton }: Spot, touch: () => Promise<void>): Promise<void> {
    if (!isButton || this.buttons.get(key) || BattleCtrl.Inst().IsBattle()) {
      await touch();
      return this.look(0.4);
    }
    const earlier = picture();
    // Clocks tick every second.
    await this.look(1.1);
    const before = picture();
    const restless = new Set(changes(earlier, before));
    const done = this.done();
    await touch();
    await this.look(0.4);
    const works = this.done() !== done || changes(before, picture()).some((object) => !restless.has(object));
    this.buttons.set(key, works);
  }

  /** Lets a spot be chosen again as if it were new. */
  again(key: string): void {
    this.wear.set(key, 0.1);
  }

  /** By taps alone. Only battles are broken off: they take minutes, and their ways out have their own tests. */
  async goHome(avoided?: Spot): Promise<void> {
    const tried = new Map<string, number>(avoided && [[avoided.key, MOST_TO_HOME]]);
    for (let tap = 0; !this.isHome; tap++) {
      BattleCtrl.Inst().ExitBattle();
      if (tap === MOST_TO_HOME) {
        this.fault(`no way home from ${this.away.join(', ')}`);
        return this.closeAll();
      }
      const spot = this.choose(tried, (key) => (WAY_OUT.test(key) ? -2.5 : key.startsWith('MainMenu') ? -1.5 : 0));
      if (spot) {
        const open = this.away.length;
        await this.tap(spot);
        // What has closed a window will do so again.
        if (this.away.length >= open) tried.set(spot.key, (tried.get(spot.key) ?? 0) + 1);
      } else await this.look(0.4);
    }
  }

  /** Waits, and looks at what is on the screen then. */
  async look(seconds: number): Promise<void> {
    const { game } = this;
    await game.wait(seconds);
    for (const name of game.views._opens) this.seen.add(name);
    for (const blemish of blemishesOf(game.views)) this.faults.add(blemish);
    for (const error of game.errors.splice(0))
      this.fault(error instanceof Error ? String(error.stack).split('\n', 3).join() : String(error));
    if (game.views.IsOpen('LoginView')) await logIn(game, this.account);
  }

  fault(what: string): void {
    if ([...this.faults].some((one) => one.startsWith(what))) return;
    this.faults.add(`${what} (after ${this.trail.slice(-3).join(' → ')})`);
  }

  private choose(wear: ReadonlyMap<string, number>, dislike: (key: string) => number): Spot | undefined {
    const rated = spotsOf(this.game.views).map((spot) => ({
      spot,
      rate: (wear.get(spot.key) ?? 0) + dislike(spot.key) + this.random.next() * 0.05,
    }));
    return rated.sort((a, b) => a.rate - b.rate)[0]?.spot;
  }
}
