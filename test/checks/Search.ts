import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import type { ViewName } from '../../src/core/mod/ViewName';
import { command } from '../support/command';
import { messageIn, nameOf } from './asked';
import type { AtHome } from './atHome';
import { isScroll, scrollsOf, type Spot, spotsOf } from './spots';
import { type Start, STARTS } from './starts';
import { ALL_TRIALS, SLOW, type Trial, tryTap } from './trials';

/** Dialogs that many buttons share: what their own buttons do is the other button's doing. */
const SHARED: readonly ViewName[] = ['DialogTipsView', 'CommonTipView', 'HeroGeneResolveHintView'];
const OTHERS = ['MainMenu', 'MainView', ...STARTS.map(({ name }) => name)];
const DEEPEST = 7;
const DEEPEST_IN_BATTLE = 3;
/** Seconds until the next spot of a way must be there. */
const PATIENCE = 3;
/** Seconds for which a button that pays stays locked. */
const LOCKED = 11;
const PAYS = /buy|activate/i;

/** What a search has found out, for the next one to go on from. */
export class Found {
  /** Spots that need no other visit, on a busy day and on a quiet one. */
  readonly spots = { busy: new Set<string>(), quiet: new Set<string>() };
  /** Spots that have been through all trials. */
  readonly senders = new Set<string>();
  /** Requests that taps have sent, with the trials that they have been through. */
  readonly requests = new Map<string, Set<Trial>>();
  /** Buttons that were touched, with whether that has ever done anything. */
  readonly buttons = new Map<string, boolean>();
}

/**
 * Goes every way that taps lead from a screen, and puts each spot that sends through all trials. Each of them begins at
 * the same moment: the server goes back to it, and the taps that led there are repeated.
 */
export class Search {
  private readonly putBack: () => boolean;
  /** The way that has led to what is on the screen, unless something has changed since. */
  private here: readonly string[] | undefined;
  private isLocked = false;
  private readonly known: Set<string>;
  /** Spots that were not there any more when it came back. */
  private readonly lost = new Set<string>();

  constructor(
    private readonly home: AtHome,
    private readonly found: Found,
    private readonly start: Start,
  ) {
    this.putBack = home.server.remember();
    this.known = found.spots[start.isBusy ? 'busy' : 'quiet'];
  }

  async run(): Promise<void> {
    // Opening a screen is a tap, too: it asks for what it shows.
    const { name } = this.start;
    const opening: Spot = { key: name, x: 0, y: 0, isButton: false, act: () => this.start.enter(this.home.game) };
    for (const trial of ALL_TRIALS) {
      await this.goHome();
      await this.note(trial, opening);
    }
    const ways: string[][] = [[]];
    for (const way of ways) {
      if (!(await this.goTo(way))) continue;
      const keys = this.unknown(way);
      for (const key of keys) {
        this.known.add(identity(way, key));
        if (await this.visit(way, key)) ways.push([...way, key]);
      }
      await this.tryIdle(way, keys);
    }
    const { buttons } = this.found;
    for (const [key, works] of this.home.explorer.buttons) buttons.set(key, works || buttons.get(key) === true);
  }

  /** Whether there is something new behind a spot. */
  private async visit(way: readonly string[], key: string): Promise<boolean> {
    const { door, explorer } = this.home;
    const spot = await this.spotAt(way, key);
    if (!spot) {
      // Another way may lead there. Most often it stands behind a tab that does not open by itself.
      const name = identity(way, key);
      if (!this.lost.has(name)) this.known.delete(name);
      this.lost.add(name);
      return false;
    }
    const sent = door.log.length;
    const before = this.screen();
    await this.tap(spot);
    if (door.log.length === sent) await explorer.look(SLOW);
    await this.settle();
    if (this.screen() !== before || door.log.length > sent) this.here = undefined;
    const next = [...way, key];
    const isTooDeep = next.length >= (BattleCtrl.Inst().IsBattle() ? DEEPEST_IN_BATTLE : DEEPEST);
    const leadsOn = !isTooDeep && this.unknown(next).length > 0;
    if (door.log.length > sent) {
      for (const trial of ALL_TRIALS) {
        const again = await this.spotAt(way, key);
        if (again) await this.note(trial, again);
      }
      this.found.senders.add(identity(way, key));
    }
    return leadsOn;
  }

  /** A minus does nothing until the plus was tapped: what was idle here gets another touch after each of the others. */
  private async tryIdle(way: readonly string[], keys: readonly string[]): Promise<void> {
    const { buttons } = this.home.explorer;
    const isIdle = (key: string): boolean => buttons.get(key) === false;
    for (const key of keys.filter(isIdle)) {
      for (const other of keys.filter((one) => buttons.get(one))) {
        if (!isIdle(key) || !(await this.goTo([...way, other]))) continue;
        const spot = this.spots().find((one) => one.key === key);
        if (spot) await this.tap(spot);
      }
    }
    this.here = undefined;
  }

  /** Puts a spot through a trial, and notes which requests that was for. */
  private async note(trial: Trial, spot: Spot): Promise<void> {
    const { door, server } = this.home;
    const from = door.log.length;
    this.isLocked ||= PAYS.test(spot.key);
    const { buttons } = this.home.explorer;
    const before = new Set(buttons.keys());
    await tryTap(this.home, spot, trial);
    // While an answer is missing, a button may well wait for it.
    for (const [key, works] of buttons) if (!works && !before.has(key)) buttons.delete(key);
    this.here = undefined;
    for (const { request, fault } of door.log.slice(from)) {
      const message = fault && messageIn(request.body);
      if (!message) continue;
      const name = nameOf(message, server.role.world.features);
      this.found.requests.set(name, (this.found.requests.get(name) ?? new Set()).add(trial));
    }
  }

  private async tap(spot: Spot): Promise<void> {
    const { explorer, game } = this.home;
    await explorer.tap(spot);
    this.isLocked ||= PAYS.test(spot.key) || game.views.IsOpen('DialogTipsView');
    // They would hide what the tap has changed.
    await game.closeRewards();
  }

  private spots(): Spot[] {
    const { views } = this.home.game;
    return [...spotsOf(views), ...scrollsOf(views)];
  }

  private unknown(way: readonly string[]): string[] {
    // They have a search of their own.
    const isOther = (key: string): boolean =>
      OTHERS.some((view) => view !== this.start.name && key.startsWith(`${view}/`));
    const keys = new Set(this.spots().map(({ key }) => key));
    const { first } = this.start;
    if (first && way.length === 0) return [...keys].filter((key) => first.test(key));
    return [...keys].filter(
      (key) =>
        !isOther(key) &&
        !isAlike(key) &&
        !this.known.has(identity(way, key)) &&
        !this.found.senders.has(identity(way, key)),
    );
  }

  private screen(): string {
    return this.spots()
      .map(({ key }) => key)
      .join();
  }

  /** What opens moves in first. */
  private async settle(): Promise<void> {
    for (let before = '', waited = 0; before !== this.screen() && waited < PATIENCE; waited += 0.5) {
      before = this.screen();
      await this.home.explorer.look(0.5);
    }
  }

  private async spotAt(way: readonly string[], key: string): Promise<Spot | undefined> {
    if (this.here !== way && !(await this.goTo(way))) return undefined;
    return this.appears(key);
  }

  private async appears(key: string): Promise<Spot | undefined> {
    for (let waited = 0; waited < PATIENCE; waited += 0.3) {
      const spot = this.spots().find((one) => one.key === key);
      if (spot) return spot;
      await this.home.explorer.look(0.3);
    }
    return undefined;
  }

  private async goTo(way: readonly string[]): Promise<boolean> {
    const { explorer } = this.home;
    await this.goHome();
    await this.start.enter(this.home.game);
    await explorer.look(0.6);
    for (const key of way) {
      const spot = await this.appears(key);
      if (!spot) return false;
      await this.tap(spot);
    }
    this.here = way;
    return true;
  }

  /** With everything on the server as it was at the start. */
  private async goHome(): Promise<void> {
    const { explorer } = this.home;
    explorer.closeAll();
    if (this.putBack()) command('tell');
    await explorer.look(this.isLocked ? LOCKED : 0.3);
    this.isLocked = false;
    explorer.closeAll();
  }
}

const isShared = (key: string): boolean => SHARED.some((view) => key.startsWith(view));

/** Two rows of a list stand for all, and two of several buttons; but each tab shows something else. */
const isAlike = (key: string): boolean => /[2-9](\/|$)/.test(key) && !/tab|menu/i.test(key);

/** A list can be moved several times, and what its later rows hold differs. */
function identity(way: readonly string[], key: string): string {
  if (isScroll(key)) return [key, ...way.filter((one) => one === key), way.find((one) => /tab/i.test(one))].join();
  return isShared(key) ? `${[...way].reverse().find((one) => !isShared(one))} → ${key}` : key;
}
