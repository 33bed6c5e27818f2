import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import type { ViewName } from '../../src/core/mod/ViewName';
import { Views } from '../../src/core/mod/Views';
import { Input } from '../../src/engine/Input';
import type { Node } from '../../src/engine/Node';
import { Stage } from '../../src/engine/Stage';
import { FightPage, MainData } from '../../src/features/menu/MainData';
import { command } from '../support/command';
import { messageIn, nameOf } from './asked';
import type { AtHome } from './atHome';
import { IS_LONG } from './size';
import { isScroll, scrollsOf, type Spot, spotsOf } from './spots';
import { type Day, type Start, STARTS } from './starts';
import { ALL_TRIALS, SLOW, type Trial, tryTap } from './trials';

/** Dialogs that many buttons share: what their own buttons do is the other button's doing. */
const SHARED: readonly ViewName[] = [
  'DialogTipsView',
  'CommonTipView',
  'HeroGeneResolveHintView',
  'RoundActivityBoxView',
  'TrafficPermitBoxView',
];
const OTHERS = ['MainMenu', 'MainView', ...STARTS.map(({ name }) => name)];
const DEEPEST = 7;
const DEEPEST_IN_BATTLE = 3;
/** Seconds until the next spot of a way must be there. */
const PATIENCE = 3;
/** Seconds for which a button that pays stays locked. */
const LOCKED = 11;
const PAYS = /buy|activate/i;
const MOST_TRIES = 3;
/** Seconds in which a price that has just come up takes no tap. */
const UNREAD = 0.8;
/** Quick taps: how many, with so many seconds between them, and how far a thumb misses. */
const HASTE = [
  { taps: 5, pause: 0.15, aside: 0 },
  ...(IS_LONG
    ? [
        { taps: 2, pause: 0.3, aside: 0 },
        { taps: 2, pause: 0.15, aside: 45 },
      ]
    : []),
];

/** What a search has found out, for the next one to go on from. */
export class Found {
  /** Spots that need no other visit on such a day. */
  readonly spots: Readonly<Record<Day, Set<string>>> = { busy: new Set(), quiet: new Set(), poor: new Set() };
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
  private readonly remembered: ReadonlyMap<string, string>;
  /** The way that has led to what is on the screen, unless something has changed since. */
  private here: readonly string[] | undefined;
  private isLocked = false;
  private readonly known: Set<string>;
  /** Spots that were tried in vain, with how often. */
  private readonly vain = new Map<string, number>();
  /** How often the player was told something. */
  private texts = 0;

  constructor(
    private readonly home: AtHome,
    private readonly found: Found,
    private readonly start: Start,
  ) {
    this.putBack = home.server.remember();
    this.remembered = new Map(home.device.values);
    this.known = found.spots[start.day];
    const views = Views.Inst();
    const { Center } = views;
    views.Center = (text) => {
      this.texts += 1;
      Center(text);
    };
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
      const spots = this.unknown(way);
      for (const spot of spots) {
        this.known.add(this.identity(way, spot));
        if (await this.visit(way, spot)) ways.push([...way, spot.key]);
      }
      await this.tryIdle(
        way,
        spots.map(({ key }) => key),
      );
    }
    const { buttons } = this.found;
    for (const [key, works] of this.home.explorer.buttons) buttons.set(key, works || buttons.get(key) === true);
  }

  /** Whether there is something new behind a spot. */
  private async visit(way: readonly string[], found: Spot): Promise<boolean> {
    const { door, explorer } = this.home;
    const { key } = found;
    const name = this.identity(way, found);
    const spot = await this.spotAt(way, key);
    if (!spot) {
      // Most often it stands behind a tab that does not open by itself.
      this.tryAgain(name);
      return false;
    }
    const sent = door.log.length;
    const paid = this.payments();
    const { texts } = this;
    const before = this.screen();
    await this.tap(spot);
    if (door.log.length === sent) await explorer.look(SLOW);
    await this.settle();
    const sends = door.log.length > sent;
    const isAsBefore = this.screen() === before && !sends;
    if (!isAsBefore || isScroll(key) || explorer.buttons.get(key)) this.here = undefined;
    // Only told what is lacking: another tap may have to come first.
    if (isAsBefore && this.texts > texts) this.tryAgain(name);
    const next = [...way, key];
    const isTooDeep = next.length >= (BattleCtrl.Inst().IsBattle() ? DEEPEST_IN_BATTLE : DEEPEST);
    const leadsOn = !isTooDeep && this.unknown(next).length > 0;
    if (!found.act) await this.tapHastily(way, key, paid());
    if (sends) {
      for (const trial of ALL_TRIALS) {
        const again = await this.spotAt(way, key);
        if (again) await this.note(trial, again);
      }
      this.found.senders.add(name);
    }
    return leadsOn;
  }

  /** The later taps hit what the first one has brought up. Whoever pays with that has not read it. */
  private async tapHastily(way: readonly string[], key: string, paid: readonly string[]): Promise<void> {
    const { explorer, game } = this.home;
    for (const { taps, pause, aside } of HASTE) {
      const spot = await this.spotAt(way, key);
      if (!spot) return;
      const paidNow = this.payments();
      // Where there is room for it: towards the middle.
      const x = spot.x + (spot.x > Stage.I.width / 2 ? -aside : aside);
      const y = spot.y + (spot.y > Stage.I.height / 2 ? -aside : aside);
      const there = (): Node | undefined => Input.I.pick(x, Stage.I.height - y);
      const seen = there();
      await game.tapAt(spot.x, spot.y);
      for (let tap = 1; tap < taps; tap++) {
        await game.wait(pause - 0.05);
        // What has stood beside the spot all the time may well be meant.
        if (!aside || there() !== seen) await game.tapAt(x, y);
      }
      await explorer.look(SLOW);
      this.here = undefined;
      this.isLocked ||= PAYS.test(key) || paidNow().length > 0;
      if (!paidNow().some((request) => !paid.includes(request))) continue;
      explorer.fault(`${key} pays for more when tapped ${taps} times${aside ? ' with a thumb that misses' : ''}`);
      return;
    }
  }

  /** The answer tells the requests that have taken something since. */
  private payments(): () => string[] {
    const { payments } = this.home.server;
    const before = payments.length;
    return () => payments.slice(before).map(({ body }) => String(body));
  }

  /** Wherever another way leads to a spot. */
  private tryAgain(name: string): void {
    const times = (this.vain.get(name) ?? 0) + 1;
    this.vain.set(name, times);
    if (times < MOST_TRIES) this.known.delete(name);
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

  private unknown(way: readonly string[]): Spot[] {
    // They have a search of their own.
    const isOther = (key: string): boolean =>
      OTHERS.some((view) => view !== this.start.name && key.startsWith(`${view}/`));
    const spots = [...new Map(this.spots().map((spot) => [spot.key, spot])).values()];
    const { first } = this.start;
    if (first && way.length === 0) return spots.filter(({ key }) => first.test(key));
    const keys = new Set(spots.map(({ key }) => key));
    return spots.filter((spot) => {
      const name = this.identity(way, spot);
      return !isOther(spot.key) && !isAlike(spot.key, keys) && !this.known.has(name) && !this.found.senders.has(name);
    });
  }

  /** Where two spots have the same one, a visit to one of them is enough. */
  private identity(way: readonly string[], { key, look }: Spot): string {
    // A list can be moved several times, and what its later rows hold differs.
    if (isScroll(key)) return [key, ...way.filter((one) => one === key), way.find((one) => /tab/i.test(one))].join();
    const { first, name } = this.start;
    const moment = first && (first.test(key) || isShared(key)) ? name : '';
    const button = isShared(key) ? [...way].reverse().find((one) => !isShared(one)) : '';
    return [moment, button, key, look].join();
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
    await explorer.look(UNREAD);
    for (const key of way) {
      const spot = await this.appears(key);
      if (!spot) return false;
      await this.tap(spot);
      await explorer.look(UNREAD);
    }
    this.here = way;
    return true;
  }

  /** With everything on the server and the device as it was at the start. */
  private async goHome(): Promise<void> {
    const { explorer, device } = this.home;
    explorer.closeAll();
    device.clear();
    for (const [key, value] of this.remembered) device.set(key, value);
    if (this.putBack()) command('tell');
    await explorer.look(this.isLocked ? LOCKED : 0.3);
    this.isLocked = false;
    MainData.Inst().FightIndex = FightPage.Stage;
    explorer.closeAll();
  }
}

const isShared = (key: string): boolean => SHARED.some((view) => key.startsWith(view));

/** Two rows of a list stand for all that have the same buttons, and two of several buttons; but each tab differs. */
const isAlike = (key: string, all: ReadonlySet<string>): boolean =>
  !/tab|menu/i.test(key) &&
  /[2-9](\/|$)/.test(key) &&
  ['', '1'].some((at) => all.has(key.replace(/[2-9](?=\/|$)/g, at)));
