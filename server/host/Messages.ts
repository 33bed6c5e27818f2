import { type Message, PB_CSLoginToAccount, PB_SCDisconnectNotice, PB_SCLoginToAccount } from '#proto';
import { Deed } from '../../config/deeds';
import { type Answer, describeAnswers, UNCOUNTED } from '../../src/core/net/answers';
import { HEADER } from '../../src/core/net/frame';
import { classOf, MsgId } from '../../src/core/net/MsgId';
import { operationOf } from '../../src/core/net/operation';
import { ProtocolHelper } from '../../src/core/net/ProtocolHelper';
import type { HttpAnswer, HttpRequest } from '../../src/engine/platform/Platform';
import { did } from '../role/deeds';
import { digest } from '../role/digest';
import { Out } from '../role/Out';
import { isSameStart, Role, type World } from '../role/Role';
import { SERVERS } from '../settings';
import type { Accounts } from './Accounts';
import { answersAfter, canCatchUp, isOvertaken, isStale, keepAnswer, keptAnswer, type Session } from './Session';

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
  /** Role → its last login, until the client shows by its next request that the answer has arrived. */
  private readonly logins = new Map<number, { name: string; answer: Uint8Array }>();

  constructor(private readonly accounts: Accounts) {}

  answer(request: HttpRequest, world: World): HttpAnswer {
    const message = readMessage(request.body);
    // Cut short or damaged on its way: the client sends it again.
    if (!message) return { status: 400, body: new Uint8Array() };
    const number = numberIn(request, HEADER.request);
    const seen = number === undefined ? undefined : numberIn(request, HEADER.seen);
    const name = number !== undefined ? `${number} ${digest(request.body ?? '')}` : '';
    if (message instanceof PB_CSLoginToAccount) {
      const frames = this.login(message, name, world);
      return seen === undefined ? good(frames) : several([{ serial: UNCOUNTED, request: number ?? 0, frames }]);
    }

    const token = request.headers?.[HEADER.token] ?? '';
    const found = this.accounts.byToken(token);
    if (!found) return good(disconnect(Disconnect.ServerReset));
    if (found.replaced) return good(disconnect(Disconnect.OtherPlace));

    const session = { ...found.account.session };
    const reply = (own: Uint8Array): HttpAnswer =>
      seen === undefined ? good(own) : several(answersAfter(session, seen, token));
    const kept = keptAnswer(session, name, token);
    if (seen !== undefined && !canCatchUp(session, seen)) return good(disconnect(Disconnect.ServerReset));
    if (seen !== undefined && isStale(session, seen)) return { status: 409, body: new Uint8Array() };
    if (kept) return reply(kept);
    // It can be as long as the request, and stays in the save.
    const said = operationOf(message);
    const operation = said && digest(said);
    if (number !== undefined && operation && isOvertaken(session, number, operation)) return reply(new Uint8Array());

    this.logins.delete(found.account.role.id);
    const role = new Role(found.account.role, world, token);
    const out = wakeUp(session, role);
    for (const handler of world.features.requests.get(classOf(message)) ?? []) handler.answer(role, message, out);
    keepAnswer(session, { request: name, operation }, out.bytes, token, seen);
    // The answer and what it grants are saved as one: a request that is sent again after a kill finds both or neither.
    this.accounts.save({ role: role.saved, session });
    return reply(out.bytes);
  }

  /** Changes a role outside its own requests. What it is told waits for the next one. */
  change(roleId: number, world: World, change: (role: Role, out: Out) => void): void {
    const found = this.accounts.byRole(roleId);
    if (!found) return;
    const session = { ...found.session };
    const role = new Role(found.role, world);
    const out = catchUp(session, role);
    change(role, out);
    session.outbox = Buffer.from(out.bytes).toString('base64');
    this.accounts.save({ role: role.saved, session });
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
    wakeUp(account.session, role);
    role.saved.lastLogin = world.now;
    const out = new Out();
    out.push(PB_SCLoginToAccount.create({ result: Login.Success }));
    for (const feature of world.features.all) feature.login?.(role, out);
    this.accounts.save({ role: role.saved, session: account.session });
    this.logins.set(role.id, { name, answer: out.bytes });
    return out.bytes;
  }
}

/** Takes the outbox, and brings the role up to now. */
function catchUp(session: Session, role: Role): Out {
  const out = new Out(Buffer.from(session.outbox, 'base64'));
  session.outbox = '';
  for (const feature of role.world.features.all) feature.wakeUp?.(role, out);
  return out;
}

/** The same for the role's own request. Only that begins a new day: being robbed is no login. */
function wakeUp(session: Session, role: Role): Out {
  const out = catchUp(session, role);
  const isNew = !isSameStart(role.saved.day, role.today);
  role.saved.day = role.today;
  if (isNew) {
    for (const feature of role.world.features.all) feature.newDay?.(role, out);
    did(role, out, Deed.Login);
  }
  return out;
}

const good = (body: Uint8Array): HttpAnswer => ({ status: 200, body });

const several = (answers: readonly Answer[]): HttpAnswer => ({
  ...good(Buffer.concat(answers.map(({ frames }) => frames))),
  headers: { [HEADER.answers]: describeAnswers(answers) },
});

function numberIn({ headers }: HttpRequest, name: string): number | undefined {
  const text = headers?.[name] ?? '';
  return /^\d{1,10}$/.test(text) ? Number(text) : undefined;
}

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
