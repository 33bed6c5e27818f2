import { type Message, PB_CSLoginToAccount, PB_SCDisconnectNotice, PB_SCLoginToAccount } from '#proto';
import { HEADER } from '../src/core/net/frame';
import { registerMessages } from '../src/core/net/messageIds';
import { classOf, idOf, MsgId } from '../src/core/net/MsgId';
import { ProtocolHelper } from '../src/core/net/ProtocolHelper';
import type { HttpAnswer, HttpRequest } from '../src/engine/platform/Platform';
import type { Account, Accounts } from './Accounts';
import type { Feature, Request } from './Feature';
import { Out } from './Out';
import { Role, type World } from './Role';
import { SERVERS } from './settings';
import { digest, keepAnswer, keptAnswer } from './Session';

/** Results of a login that the client has texts for. */
enum Login {
  Success = 0,
  NoServer = -4,
  NotVerified = -11,
}

/** Reasons that send the client back to its login screen. */
enum Disconnect {
  OtherPlace = 1,
  ServerReset = 4,
}

const helper = new ProtocolHelper();

/** Answers the game's messages: one request in, any number of messages out. */
export class Messages {
  private readonly requests = new Map<number, Request>();
  /** Role → its last login, until the client shows by its next request that the answer has arrived. */
  private readonly logins = new Map<number, { name: string; answer: Uint8Array }>();

  constructor(
    private readonly accounts: Accounts,
    private readonly features: readonly Feature[],
  ) {
    registerMessages();
    for (const request of features.flatMap((feature) => feature.requests ?? [])) {
      this.requests.set(idOf(request.type), request);
    }
  }

  answer(request: HttpRequest, world: World): HttpAnswer {
    const message = readMessage(request.body);
    // Cut short or damaged on its way: the client sends it again.
    if (!message) return { status: 400, body: new Uint8Array() };
    const number = request.headers?.[HEADER.request];
    const name = number ? `${number} ${digest(request.body ?? '')}` : '';
    if (message instanceof PB_CSLoginToAccount) return good(this.login(message, name, world));

    const token = request.headers?.[HEADER.token] ?? '';
    const found = this.accounts.byToken(token);
    if (!found) return good(disconnect(Disconnect.ServerReset));
    if (found.replaced) return good(disconnect(Disconnect.OtherPlace));

    const kept = keptAnswer(found.account.session, name, token);
    if (kept) return good(kept);

    this.logins.delete(found.account.role.id);
    const account = structuredClone(found.account);
    const role = new Role(account.role, world, token);
    const out = this.wakeUp(account, role);
    this.requests.get(idOf(classOf(message)))?.answer(role, message, out);
    keepAnswer(account.session, name, out.bytes, token);
    // The answer and what it grants are saved as one: a request that is sent again after a kill finds both or neither.
    this.accounts.save(account);
    return good(out.bytes);
  }

  /** Changes a role outside its own requests. What it is told waits for the next one. */
  change(roleId: number, world: World, change: (role: Role, out: Out) => void): void {
    const found = this.accounts.byRole(roleId);
    if (!found) return;
    const account = structuredClone(found);
    const role = new Role(account.role, world);
    const out = this.wakeUp(account, role);
    change(role, out);
    account.session.outbox = Buffer.from(out.bytes).toString('base64');
    this.accounts.save(account);
  }

  /** Takes the outbox, and brings the role up to now. */
  private wakeUp(account: Account, role: Role): Out {
    const out = new Out(Buffer.from(account.session.outbox, 'base64'));
    account.session.outbox = '';
    for (const feature of this.features) feature.wakeUp?.(role, out);
    if (role.saved.day !== role.today) {
      role.saved.day = role.today;
      for (const feature of this.features) feature.newDay?.(role, out);
    }
    return out;
  }

  private login({ loginStr, server }: PB_CSLoginToAccount, name: string, world: World): Uint8Array {
    if (!this.accounts.isVerified(loginStr, world.now))
      return only(PB_SCLoginToAccount.create({ result: Login.NotVerified }));
    if (!SERVERS.some(({ id }) => id === server)) return only(PB_SCLoginToAccount.create({ result: Login.NoServer }));
    // Sent twice: another session would end the one that the client may have been told of.
    const last = this.logins.get(this.accounts.find(loginStr, server)?.role.id ?? 0);
    if (name && last?.name === name) return last.answer;

    const { account, token } = this.accounts.enter(loginStr, server, world);
    const role = new Role(account.role, world, token);
    // Whatever this says, the whole state that follows says as well.
    this.wakeUp(account, role);
    role.saved.lastLogin = world.now;
    const out = new Out();
    out.push(PB_SCLoginToAccount.create({ result: Login.Success }));
    for (const feature of this.features) feature.login?.(role, out);
    this.accounts.save(account);
    this.logins.set(role.id, { name, answer: out.bytes });
    return out.bytes;
  }
}

const good = (body: Uint8Array): HttpAnswer => ({ status: 200, body });

/** The one message of a request, if it is a whole one that is known. */
function readMessage(body: Uint8Array = new Uint8Array()): Message | undefined {
  let message: Message | undefined;
  try {
    let frames = 0;
    const whole = helper.readPackages(body, (id, reader, length) => {
      frames += 1;
      const type = MsgId.GetMsgClass(id);
      message = type && helper.getPackageData(reader, type, length);
    });
    return whole && frames === 1 ? message : undefined;
  } catch {
    return undefined;
  }
}

const disconnect = (reason: Disconnect): Uint8Array => only(PB_SCDisconnectNotice.create({ reason }));

function only(message: Message): Uint8Array {
  const out = new Out();
  out.push(message);
  return out.bytes;
}
