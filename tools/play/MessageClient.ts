import { type Message, type MessageClass, PB_CSLoginToAccount, PB_SCNoticeNum, PB_SCRoleInfoAck } from '#proto';
import type { Notice } from '../../src/core/enums/Notice';
import { HEADER } from '../../src/core/net/frame';
import { MsgId } from '../../src/core/net/MsgId';
import { ProtocolHelper } from '../../src/core/net/ProtocolHelper';
import type { Door, HttpAnswer, HttpRequest } from '../../src/engine/platform/Platform';

const HOME = 'http://127.0.0.1:8080';
const helper = new ProtocolHelper();

/** Talks to a server as a client does, but shows every message as it comes. */
export class MessageClient {
  token = '';
  private sent = 0;

  constructor(
    public door: Door,
    private readonly account = 'anna',
  ) {}

  /** Asks a side channel. */
  async ask<T>(path: string, keys: Readonly<Record<string, string | number>> = {}): Promise<T> {
    const query = new URLSearchParams(Object.entries(keys).map(([key, value]) => [key, String(value)]));
    const { status, body } = await this.door({ method: 'GET', url: `${HOME}/side/${path}?${query}` });
    if (status !== 200) throw new Error(`${path}: ${status}`);
    return JSON.parse(new TextDecoder().decode(body)) as T;
  }

  async logIn(server = 1): Promise<Message[]> {
    await this.ask('verify', { userId: this.account });
    return this.send(PB_CSLoginToAccount.create({ loginStr: this.account, pname: this.account, server }));
  }

  /** A request with a number of its own; posting it twice is asking twice for the same thing. */
  request(message: Message): HttpRequest {
    this.sent += 1;
    const headers = { [HEADER.token]: this.token, [HEADER.request]: String(this.sent) };
    return { method: 'POST', url: HOME, headers, body: helper.handlePackageData(message) };
  }

  async send(message: Message): Promise<Message[]> {
    return this.read(await this.door(this.request(message)));
  }

  /** The messages of an answer; the session's token comes with them. */
  read({ status, body }: HttpAnswer): Message[] {
    if (status !== 200) throw new Error(`The server answered with ${status}`);
    const messages: Message[] = [];
    helper.readPackages(body, (id, reader, length) => {
      const type = MsgId.GetMsgClass(id);
      if (type) messages.push(helper.getPackageData(reader, type, length));
    });
    for (const one of all(messages, PB_SCRoleInfoAck)) this.token = new TextDecoder().decode(one.token);
    return messages;
  }
}

export const all = <T extends Message>(messages: readonly Message[], type: MessageClass<T>): T[] =>
  messages.filter((one): one is T => one instanceof type);

/** The last message of a kind; it is an error when there is none. */
export function last<T extends Message>(messages: readonly Message[], type: MessageClass<T>): T {
  const found = all(messages, type).at(-1);
  if (!found) throw new Error(`No ${type.name} among ${messages.map((one) => one.constructor.name).join(', ')}`);
  return found;
}

/** A whole answer that does nothing but refuse. */
export const refusal = (why: Notice): Message[] => [PB_SCNoticeNum.create({ noticeNum: why })];
