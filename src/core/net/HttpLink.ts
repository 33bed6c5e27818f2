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
import { giveUp, HANGS, hangs, type PendingRequest, PendingRequests } from './PendingRequests';
import type { ProtocolHelper } from './ProtocolHelper';

/** The login request, the only one that goes out without a session. */
const LOGIN = 7056;
const MOST_FAILURES = 3;
/** Seconds between the third failure in a row and the dialog. */
const TIMEOUT = 5;
/** Seconds until what has failed goes out again by itself: the first time, the second and the third. */
const REPEATS = [3, 10, 30];
/** The server has failed at this very request, and would again. */
const SERVER_FAULT = 500;

/**
 * One POST for each request; its answer brings whatever the server has to say.
 *
 * What was lost goes out again: after a while, before the next request of its id, and when the player says "Retry". What
 * a newer request has replaced, or was asked for too long ago, does not.
 */
export class HttpLink implements Link {
  private url: string | undefined;
  private debug = false;
  /** The session's, as it came with the last call. */
  private token = '';
  private readonly pending = new PendingRequests();
  /** For each id, how often lost requests have gone out again by themselves, and the pending next time, 0 for none. */
  private readonly repeats = new Map<number, { count: number; timer: number }>();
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
    const request = this.pending.ask(id, message, this.helper.handlePackageData(message));
    for (const one of this.pending.all(id)) {
      // Only a "Retry" would have sent it, and the player has gone on.
      if (one.waits === 'retry') one.waits = undefined;
      // Asked for once more, before something that may build on it.
      if (hangs(one) && !one.dropped && this.mayRepeat(one)) one.waits = 'always';
    }
    if (request.inFlight === 0) request.waits = 'always';
    this.token = token;
    this.sendFrom(id);
    return true;
  }

  reSend(token: string): void {
    this.token = token;
    const waiting = this.pending.all().filter(({ waits }) => waits);
    for (const request of waiting) request.waits = 'always';
    for (const id of [...new Set(waiting.map((request) => request.id))].sort((a, b) => a - b)) this.sendFrom(id);
  }

  cleanReSend<T extends Message>(type?: MessageClass<T>, isMeant?: (request: T) => boolean): void {
    for (const request of this.pending.all(type && idOf(type))) {
      // Of that type, as its id is.
      if (!isMeant || isMeant(request.message as T)) giveUp(request);
    }
  }

  isUnderWay(type: MessageClass): boolean {
    return this.pending.all(idOf(type)).some(({ inFlight }) => inFlight > 0);
  }

  isWanted(type: MessageClass): boolean {
    return this.pending.all(idOf(type)).some(({ inFlight, waits }) => inFlight > 0 || waits !== undefined);
  }

  endSession(): void {
    this.session += 1;
    this.seen = 0;
    this.token = '';
    this.pending.clear();
    for (const { timer } of this.repeats.values()) Time.I.cancel(timer);
    this.repeats.clear();
    this.endFailures();
  }

  StateClosed(): void {}

  CloseSocket(): void {}

  /** The line works, or the player tries it: the waits between the repeats begin anew. */
  private sendFrom(id: number): void {
    Time.I.cancel(this.repeats.get(id)?.timer ?? 0);
    this.repeats.delete(id);
    this.sendWaiting(id);
  }

  /**
   * In the order in which it was asked for. What had been lost holds up those behind it until its answer is there, since
   * they may build on it: a line-up is chosen, then its match. Of one operation, each waits for the answer to the one
   * before: connections overtake each other, and the server refuses what comes after a newer one.
   */
  private sendWaiting(id: number): void {
    if (this.token === '' && id !== LOGIN) return;
    for (const request of this.pending.all(id)) {
      if (request.waits === 'always' && !this.pending.isBehind(request)) this.post(request);
      if (request.inFlight > 0 && request.posts > 1 && !request.dropped) return;
    }
  }

  /** What got lost, or hangs, no longer holds up a newer one of its operation, which takes its place. */
  private makeWay(request: PendingRequest): void {
    if (!this.pending.isFollowed(request)) return;
    this.pending.replace(request);
    this.sendWaiting(request.id);
  }

  private post(request: PendingRequest): void {
    const { session, url = '' } = this;
    const isCurrent = (): boolean => session === this.session;
    const headers = {
      [HEADER.token]: this.token,
      [HEADER.request]: String(request.number),
      [HEADER.seen]: String(this.seen),
    };
    const answered = (status: number, body: Uint8Array | undefined, told: Readonly<Record<string, string>>): void => {
      request.inFlight -= 1;
      // The handlers would show one account what another one has.
      if (!isCurrent()) return;
      const answers =
        status === 200 ? this.answersIn(request, body ?? new Uint8Array(), told[HEADER.answers]) : undefined;
      if (answers) {
        this.isCounted = told[HEADER.answers] !== undefined;
        // An answer that is late comes with that to another request.
        const heard = this.pending.all().filter(({ number }) => answers.some((one) => one.request === number));
        this.onAnswers(request, answers, isRepeat, isCurrent);
        for (const id of new Set([request, ...heard].map((one) => one.id))) if (isCurrent()) this.sendFrom(id);
      }
      // Unless its answer has come meanwhile, with that to a later request.
      else if (isRepeat || !request.heard) this.onFailure(request, status, isCurrent);
    };
    const isRepeat = request.heard !== undefined;
    Object.assign(request, {
      waits: undefined,
      posts: request.posts + 1,
      posted: Time.I.now,
      inFlight: request.inFlight + 1,
    });
    Time.I.after(HANGS, () => isCurrent() && this.makeWay(request));
    HTTP.PostArrayBuff(this.debug ? `${url}/?msg=${request.id}` : url, request.frame, answered, headers, request.id);
  }

  /**
   * Half an answer counts as none: the server repeats it whole, while a part of it would never be made good. A server
   * that does not count its answers gives just the one to this request.
   */
  private answersIn(request: PendingRequest, body: Uint8Array, header: string | undefined): Answer[] | undefined {
    const answers = header
      ? splitAnswers(header, body)
      : [{ serial: UNCOUNTED, request: request.number, frames: body }];
    return answers?.every(({ frames }) => this.helper.isWhole(frames)) ? answers : undefined;
  }

  private onAnswers(
    asked: PendingRequest,
    answers: readonly Answer[],
    isRepeat: boolean,
    isCurrent: () => boolean,
  ): void {
    // Only good answers end the wait: while requests keep failing, the dialog has to come.
    this.endFailures();
    if (this._networkFail) {
      this._networkFail = false;
      EventCtrl.Inst().emit(CommonEvent.NET_HTTP_RESUCCESS);
    }
    let isChecked = false;
    for (const { serial, request: number, frames } of answers) {
      if (!isCurrent()) return;
      if (serial !== UNCOUNTED && serial <= this.seen) continue;
      this.seen = Math.max(this.seen, serial);
      // Closed before the handlers run: they may well ask for the same again.
      const request = this.pending.close(number);
      const heard = this.node.receive(frames, isCurrent);
      if (!request) continue;
      request.heard = heard;
      if (request === asked) isChecked = true;
      if (isCurrent()) this.checkReply(request);
    }
    if (isChecked || !isCurrent()) return;
    // The server has nothing more to say to it.
    this.pending.close(asked.number);
    // It was sent again since its answer lacked the reply.
    if (isRepeat) this.checkReply(asked);
  }

  /** Whether a request's answer has brought what it had to. */
  private checkReply(request: PendingRequest): void {
    const { id, message, heard, dropped } = request;
    const note = MsgId.GetMsgCare(message);
    if (!heard?.size) return this.onEmptyData(id, message);
    if (dropped || !note?.care || heard.has(idOf(note.care))) return;
    if (note.func) {
      guard(note.func, message);
    } else {
      request.waits = 'retry';
      this.pending.reopen(request);
      EventCtrl.Inst().emit(CommonEvent.NET_HTTP_TIMEOUT);
    }
  }

  private onFailure(request: PendingRequest, status: number, isCurrent: () => boolean): void {
    console.error(`request error:${request.id} state:${status}`);
    if (!request.replaced) this.onEmptyData(request.id, request.message);
    if (!isCurrent()) return;
    if (!request.dropped && request.inFlight === 0) {
      request.waits = this.mayRepeat(request) && status !== SERVER_FAULT ? 'always' : 'retry';
    }
    this.makeWay(request);
    this.repeatLater(request.id);
    this.countFailure();
  }

  /** A phone's screen wakes before its network does. */
  private repeatLater(id: number): void {
    const { count, timer } = this.repeats.get(id) ?? { count: 0, timer: 0 };
    const wait = REPEATS[count];
    if (timer !== 0 || wait === undefined || !this.pending.all(id).some(({ waits }) => waits === 'always')) return;
    const next = (): void => {
      this.repeats.set(id, { count: count + 1, timer: 0 });
      this.sendWaiting(id);
    };
    this.repeats.set(id, { count, timer: Time.I.after(wait, next) });
  }

  /** Whoever has an answer of their own to a loss is left to that. */
  private mayRepeat({ message }: PendingRequest): boolean {
    return this.isCounted && !MsgId.GetMsgCare(message)?.func;
  }

  private onEmptyData(id: number, request: Message): void {
    const note = MsgId.GetMsgCare(request);
    console.warn(note ? `careData空协议:${id}` : `空协议:${id}`);
    if (note?.func) guard(note.func, request);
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
