import '#views';
import { PB_SCItemNotEnoughNotice, PB_SCNoticeNum } from '#proto';
import type { ItemNum } from '../../config/row';
import type { Store } from '../../server/host/Store';
import { createServer } from '../../server/Server';
import { Notice } from '../../src/core/enums/Notice';
import type { AdType } from '../../src/core/enums/Role';
import { FunOpen } from '../../src/core/mod/FunOpen';
import { Views } from '../../src/core/mod/Views';
import { Item } from '../../src/core/model/Item';
import { RoleCtrl } from '../../src/core/model/RoleCtrl';
import { RoleData } from '../../src/core/model/RoleData';
import { TimeCtrl } from '../../src/core/time/TimeCtrl';
import type { Door } from '../../src/engine/platform/Platform';
import { Random } from '../../src/engine/Random';
import { Time } from '../../src/engine/Time';
import { newWorld } from '../../src/engine/World';
import { logInTo } from '../battles/play';
import { arrive } from '../play/BattleRun';
import { all, MessageClient } from '../play/MessageClient';

/** The evening of the first day, a Monday, in the machine's own time zone as the server's days are. */
const eveningOf = (day: number): number => new Date(2027, 2, day, 19).getTime();
/** More often than anybody does one thing in a row. */
const PATIENCE = 400;

export const isOpen = (modKey: number): boolean => FunOpen.Inst().GetFunIsOpen(modKey).is_open;
export const canPay = (price: readonly ItemNum[]): boolean =>
  price.every(({ item_id, num }) => Item.GetNum(item_id) >= num);

/**
 * One evening at the game, with a client and a server that have just been started. The player only asks for what the
 * client shows as possible, so a refusal is a fault of the game, and ends the visit with an error.
 */
export class Visit {
  /** For the seeds of battles. */
  readonly chance: Random;
  /** Requests that the player has made. */
  acts = 0;
  private underWay = 0;
  private refusal = '';

  constructor(
    readonly day: number,
    readonly seed: number,
  ) {
    this.chance = new Random(seed * 1000 + day);
  }

  /** The store holds all that lasts from one visit to the next. */
  async logIn(store: Store): Promise<void> {
    const chance = new Random(this.chance.whole(1, 2 ** 30));
    newWorld();
    Time.I.setWall(eveningOf(this.day));
    const { handle } = createServer({
      data: store,
      tutorial: false,
      clock: () => Time.I.wall,
      chance: () => chance.next(),
    });
    await logInTo(this.watching(handle));
    const { OpenView } = Views.Inst();
    // Nobody looks at any view, but a match of the arena waits for the end of this one.
    Views.Inst().OpenView = (view, ...param) => void (view === 'BattleSkinShow' && OpenView(view, ...param));
    await this.answered();
  }

  /** Makes a request, and waits until all is answered that comes of it. */
  async do(request: () => void): Promise<void> {
    this.acts += 1;
    request();
    await this.answered();
  }

  async each<T>(things: readonly T[], request: (thing: T) => void): Promise<void> {
    for (const thing of things) await this.do(() => request(thing));
  }

  /** Does something for as long as there is something to do it with. */
  async repeat<T>(next: () => T | undefined | false, request: (thing: T) => unknown): Promise<void> {
    for (let times = 0; times < PATIENCE; times++) {
      const thing = next();
      if (thing === undefined || thing === false) return;
      await request(thing);
      await this.do(() => {});
    }
    throw new Error(`There is no end to ${request.toString()}`);
  }

  /** Watches an advert, if the day has one of the kind left. */
  async advert(kind: AdType, param = 0): Promise<boolean> {
    const role = RoleData.Inst();
    if (!role.IsCanAD(kind)) return false;
    const early = role.GetAdNextFetchTime(kind) - Time.I.wall / 1000;
    if (early > 0) await this.wait(early + 1);
    await this.do(() => RoleCtrl.Inst().ReqAdverReward(kind, 0, param));
    return true;
  }

  /** Puts all clocks forward. */
  async wait(seconds: number): Promise<void> {
    Time.I.setWall(Time.I.wall + seconds * 1000);
    TimeCtrl.Inst().sendTimeReq();
    await this.answered();
  }

  async answered(): Promise<void> {
    for (let calm = 0; calm < 2; calm = this.underWay > 0 ? 0 : calm + 1) {
      await arrive();
      Time.I.step();
    }
    if (this.refusal) throw new Error(`The server has refused: ${this.refusal}`);
  }

  private watching(server: Door): Door {
    const reader = new MessageClient(server);
    return async (request) => {
      this.underWay += 1;
      const answer = await server(request);
      this.underWay -= 1;
      if (answer.status >= 500) this.refusal = 'it has failed';
      if (request.method !== 'POST' || answer.status !== 200) return answer;
      const messages = reader.read(answer);
      for (const { noticeNum } of all(messages, PB_SCNoticeNum)) this.refusal = Notice[noticeNum] ?? `${noticeNum}`;
      for (const { itemId } of all(messages, PB_SCItemNotEnoughNotice)) this.refusal = `item ${itemId} is lacking`;
      return answer;
    };
  }
}
