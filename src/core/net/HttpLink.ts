import type { Message, MessageClass } from '#proto';
import { guard } from '../../engine/Errors';
import { Time } from '../../engine/Time';
import { CommonEvent } from '../base/CommonEvent';
import { EventCtrl } from '../base/EventCtrl';
import { type Answer, splitAnswers, UNCOUNTED } from './answers';
import { HEADER } from './frame';
import { HTTP } from './HTTP';
import type { Connected, ConnectOptions, Link } from './Link';
import { classOf, idOf, MsgId } from './MsgId';
import type { NetNode } from './NetNode';
import type { ProtocolHelper } from './ProtocolHelper';
import { type Wish, Wishes } from './Wishes';

/** The login request, the only one that goes out without a session. */
const LOGIN = 7056;
const MOST_FAILURES = 3;
/** Seconds between the third failure in a row and the dialog. */
const TIMEOUT = 5;
/** Seconds until a request that has failed goes out again by itself: the first time, the second and the third. */
const REPEATS = [3, 10, 30];

/** One POST for each request; its answer brings whatever the server has to say. */
export class HttpLink implements Link {
  private url: string | undefined;
  private debug = false;
  /** What was not sent or not answered, and goes out again: one request for each id. */
  private readonly _requestList = new Map<number, Message>();
  private readonly wishes = new Wishes();
  /** The serial number of the last answer that has been handled. */
  private seen = 0;
  /** The server counts its answers, so it carries a request out once, however often it is sent. */
  private isCounted = false;
  private session = 0;
  private _failTimes = 0;
  private _networkFail = false;
  /** The pending time-out, 0 for none. */
  private _ht_onHttpTimeOut = 0;

  constructor(
    private readonly node: NetNode,
    private readonly helper: ProtocolHelper,
  ) {}

  /** Nothing is opened: the login request will be the first to go out. */
  Connect(options: ConnectOptions, callback: Connected): boolean {
    const head = options.host.includes('wss://') ? 'https' : 'http';
    const port = options.port ? `:${options.port}` : '';
    this.url = `${head}://${options.host.replace(/wss?:\/\//, '')}${port}`;
    this.debug = options.debug ?? false;
    this.node.endSwitch();
    callback(true, options);
    return true;
  }

  Send(message: Message, token: string): boolean {
    if (this.url === undefined) {
      console.error('NetNode ERROR:SendHTTP before connectOpt init!!');
      return false;
    }
    const id = idOf(classOf(message));
    if (token === '' && id !== LOGIN) {
      this._requestList.set(id, message);
      return true;
    }
    const failed = this.wishes.known(this._requestList.get(id));
    this._requestList.delete(id);
    const wish = this.wishes.of(id, message, this.helper.handlePackageData(message));
    wish.repeats = 0;
    // Goes first, as the newer one may build on it: a line-up is chosen, then its match.
    if (failed && failed !== wish && this.mayRepeat(failed)) this.post(this.url, failed, token);
    if (!wish.inFlight) this.post(this.url, wish, token);
    return true;
  }

  reSend(token: string): void {
    for (const [, message] of [...this._requestList].sort(([a], [b]) => a - b)) this.Send(message, token);
  }

  cleanReSend(type?: MessageClass): void {
    if (type) this._requestList.delete(idOf(type));
    else this._requestList.clear();
    for (const wish of this.wishes.all()) if (!type || wish.id === idOf(type)) wish.dropped = true;
  }

  isUnderWay(type: MessageClass): boolean {
    return this.wishes.all().some(({ id, inFlight }) => inFlight && id === idOf(type));
  }

  isWanted(type: MessageClass): boolean {
    return this.isUnderWay(type) || this._requestList.has(idOf(type));
  }

  endSession(): void {
    this.session += 1;
    this.seen = 0;
    this.wishes.clear();
    this.endFailures();
  }

  StateClosed(): void {}

  CloseSocket(): void {}

  private post(url: string, wish: Wish, token: string): void {
    const { session } = this;
    const isCurrent = (): boolean => session === this.session;
    const headers = { [HEADER.token]: token, [HEADER.request]: String(wish.number), [HEADER.seen]: String(this.seen) };
    const answered = (status: number, body: Uint8Array | undefined, told: Readonly<Record<string, string>>): void => {
      wish.inFlight = false;
      // The handlers would show one account what another one has.
      if (!isCurrent()) return;
      const answers = status === 200 ? this.answersIn(wish, body ?? new Uint8Array(), told[HEADER.answers]) : undefined;
      if (answers) {
        this.isCounted = told[HEADER.answers] !== undefined;
        this.onAnswers(wish, answers, isRepeat, isCurrent);
      }
      // Unless its answer has come meanwhile, with that to a later request.
      else if (isRepeat || !wish.heard) {
        this.onFailure(wish, status, isCurrent);
        if (isCurrent()) this.repeatLater(wish, () => isCurrent() && this.post(url, wish, token));
      }
    };
    Time.I.cancel(wish.repeat);
    wish.inFlight = true;
    const isRepeat = wish.heard !== undefined;
    HTTP.PostArrayBuff(this.debug ? `${url}/?msg=${wish.id}` : url, wish.frame, answered, headers, wish.id);
  }

  /**
   * Half an answer counts as none: the server repeats it whole, while a part of it would never be made good. A server
   * that does not count its answers gives just the one to this request.
   */
  private answersIn(wish: Wish, body: Uint8Array, header: string | undefined): Answer[] | undefined {
    const answers = header ? splitAnswers(header, body) : [{ serial: UNCOUNTED, request: wish.number, frames: body }];
    return answers?.every(({ frames }) => this.helper.isWhole(frames)) ? answers : undefined;
  }

  private onAnswers(asked: Wish, answers: readonly Answer[], isRepeat: boolean, isCurrent: () => boolean): void {
    // Only good answers end the wait: while requests keep failing, the dialog has to come.
    this.endFailures();
    if (this._networkFail) {
      this._networkFail = false;
      EventCtrl.Inst().emit(CommonEvent.NET_HTTP_RESUCCESS);
    }
    for (const { serial, request, frames } of answers) {
      if (!isCurrent()) return;
      if (serial !== UNCOUNTED && serial <= this.seen) continue;
      this.seen = Math.max(this.seen, serial);
      // Closed before the handlers run: they may well ask for the same again.
      const wish = this.wishes.close(request);
      if (wish && this._requestList.get(wish.id) === wish.message) this._requestList.delete(wish.id);
      const heard = this.node.receive(frames, isCurrent);
      if (wish) wish.heard = heard;
      else if (request === asked.number) asked.heard = heard;
      if (wish && isCurrent()) this.checkReply(wish);
    }
    // It was sent again since its answer lacked the reply.
    if (isRepeat && isCurrent()) this.checkReply(asked);
  }

  /** Whether a request's answer has brought what it had to. */
  private checkReply(wish: Wish): void {
    const { id, message, heard, dropped } = wish;
    const note = MsgId.GetMsgCare(message);
    if (!heard?.size) return this.onEmptyData(id, message);
    if (dropped || !note?.care || heard.has(idOf(note.care))) return;
    if (note.func) {
      guard(note.func, message);
    } else {
      this.parkAgain(wish);
      EventCtrl.Inst().emit(CommonEvent.NET_HTTP_TIMEOUT);
    }
  }

  private onFailure(wish: Wish, status: number, isCurrent: () => boolean): void {
    console.error(`request error:${wish.id} state:${status}`);
    this.onEmptyData(wish.id, wish.message);
    if (!isCurrent()) return;
    if (!wish.dropped && !wish.inFlight) this.parkAgain(wish);
    this.countFailure();
  }

  /** A phone's screen wakes before its network does. */
  private repeatLater(wish: Wish, post: () => void): void {
    const wait = REPEATS[wish.repeats];
    if (wait === undefined || !this.mayRepeat(wish)) return;
    wish.repeats += 1;
    wish.repeat = Time.I.after(wait, () => {
      // Given up, or answered with a later request.
      if (wish.dropped || !this.wishes.all().includes(wish)) return;
      if (this._requestList.get(wish.id) === wish.message) this._requestList.delete(wish.id);
      post();
    });
  }

  /** Whoever has an answer of their own to a loss is left to that. */
  private mayRepeat({ inFlight, message }: Wish): boolean {
    return this.isCounted && !inFlight && !MsgId.GetMsgCare(message)?.func;
  }

  private onEmptyData(id: number, request: Message): void {
    const note = MsgId.GetMsgCare(request);
    console.warn(note ? `careData空协议:${id}` : `空协议:${id}`);
    if (note?.func) guard(note.func, request);
  }

  /** What was sent in the meantime under the same id is newer and stays. */
  private parkAgain(wish: Wish): void {
    const there = this.wishes.known(this._requestList.get(wish.id));
    if (!there || there.number < wish.number) this._requestList.set(wish.id, wish.message);
  }

  private endFailures(): void {
    Time.I.cancel(this._ht_onHttpTimeOut);
    this._ht_onHttpTimeOut = 0;
    this._failTimes = 0;
  }

  private countFailure(): void {
    this._failTimes += 1;
    if (this._failTimes < MOST_FAILURES) return;
    this._failTimes = 0;
    if (this._ht_onHttpTimeOut !== 0) return;
    this._ht_onHttpTimeOut = Time.I.after(TIMEOUT, () => {
      this._ht_onHttpTimeOut = 0;
      this._networkFail = true;
      EventCtrl.Inst().emit(CommonEvent.NET_HTTP_TIMEOUT);
    });
  }
}
