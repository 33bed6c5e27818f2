import type { Message, MessageClass } from '#proto';
import { guard } from '../../engine/Errors';
import { Time } from '../../engine/Time';
import { CommonEvent } from '../base/CommonEvent';
import { EventCtrl } from '../base/EventCtrl';
import { HEADER } from './frame';
import { HTTP } from './HTTP';
import type { Connected, ConnectOptions, Link } from './Link';
import { classOf, idOf, MsgId } from './MsgId';
import type { NetNode } from './NetNode';
import type { ProtocolHelper } from './ProtocolHelper';

/** The login request, the only one that goes out without a session. */
const LOGIN = 7056;
const MOST_FAILURES = 3;
/** Seconds between the third failure in a row and the dialog. */
const TIMEOUT = 5;

interface Parked {
  readonly message: Message;
  /** Under way: its answer may still come, so it is not sent again. */
  readonly inFlight: boolean;
}

/** One POST for each request; its answer brings whatever the server has to say. */
export class HttpLink implements Link {
  private url: string | undefined;
  private debug = false;
  /** What waits for its answer, or for a better moment: one request for each id. */
  private readonly _requestList = new Map<number, Parked>();
  private readonly numbers = new WeakMap<Message, number>();
  private lastNumber = 0;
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
    const ready = token !== '' || id === LOGIN;
    const parked = this._requestList.get(id);
    // The player did not wait for the retry but tapped again. That is still one wish, and the server may have granted it.
    if (parked && !parked.inFlight && this.isSame(parked.message, message))
      this.numbers.set(message, this.numberOf(parked.message));
    this._requestList.set(id, { message, inFlight: ready });
    if (ready) this.post(this.url, id, message, token);
    return true;
  }

  reSend(token: string): void {
    const waiting = [...this._requestList].filter(([, parked]) => !parked.inFlight).sort(([a], [b]) => a - b);
    for (const [id, { message }] of waiting) {
      this._requestList.delete(id);
      this.Send(message, token);
    }
  }

  cleanReSend(type?: MessageClass): void {
    if (type) this._requestList.delete(idOf(type));
    else this._requestList.clear();
  }

  endSession(): void {
    this.session += 1;
  }

  StateClosed(): void {}

  CloseSocket(): void {}

  private post(url: string, id: number, message: Message, token: string): void {
    const { session } = this;
    const isCurrent = (): boolean => session === this.session;
    const answered = (status: number, body: Uint8Array | undefined): void => {
      // The handlers would show one account what another one has.
      if (isCurrent()) this.onAnswer(id, message, isCurrent, status, body);
    };
    const address = this.debug ? `${url}/?msg=${id}` : url;
    const headers = { [HEADER.token]: token, [HEADER.request]: String(this.numberOf(message)) };
    HTTP.PostArrayBuff(address, this.helper.handlePackageData(message), answered, headers, id);
  }

  private isSame(one: Message, other: Message): boolean {
    const [bytes, others] = [one, other].map((message) => this.helper.handlePackageData(message));
    return bytes?.length === others?.length && bytes?.every((byte, i) => byte === others?.[i]) === true;
  }

  private numberOf(message: Message): number {
    const number = this.numbers.get(message) ?? ++this.lastNumber;
    this.numbers.set(message, number);
    return number;
  }

  private onAnswer(
    id: number,
    message: Message,
    isCurrent: () => boolean,
    status: number,
    body: Uint8Array | undefined,
  ): void {
    // Half an answer counts as none: the server repeats it whole, while a part of it would never be made good.
    if (status !== 200 || (body && !this.helper.isWhole(body))) {
      console.error(`request error:${id} state:${status}`);
      this.onEmptyData(id, message);
      if (isCurrent()) this.parkAgain(id, message);
      this.countFailure();
      return;
    }
    // Only good answers end the wait: while requests keep failing, the dialog has to come.
    Time.I.cancel(this._ht_onHttpTimeOut);
    this._ht_onHttpTimeOut = 0;
    this._failTimes = 0;
    if (!body) {
      this.onEmptyData(id, message);
      return;
    }
    if (this._networkFail) {
      this._networkFail = false;
      EventCtrl.Inst().emit(CommonEvent.NET_HTTP_RESUCCESS);
    }
    this.onMessageHttp(body, id, isCurrent);
  }

  private onMessageHttp(bytes: Uint8Array, id: number, isCurrent: () => boolean): void {
    const request = this._requestList.get(id)?.message;
    this._requestList.delete(id);
    const ids = this.node.receive(bytes, isCurrent);
    if (!request || !isCurrent()) return;
    const note = MsgId.GetMsgCare(request);
    if (!note?.care || ids.has(idOf(note.care))) return;
    if (note.func) {
      guard(note.func, request);
    } else {
      this.parkAgain(id, request);
      EventCtrl.Inst().emit(CommonEvent.NET_HTTP_TIMEOUT);
    }
  }

  private onEmptyData(id: number, request: Message): void {
    this._requestList.delete(id);
    const note = MsgId.GetMsgCare(request);
    console.warn(note ? `careData空协议:${id}` : `空协议:${id}`);
    if (note?.func) guard(note.func, request);
  }

  /** What was sent in the meantime under the same id is newer and stays. */
  private parkAgain(id: number, message: Message): void {
    if (!this._requestList.has(id)) this._requestList.set(id, { message, inFlight: false });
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
