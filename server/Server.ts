import { FEATURES } from '#features';
import { registerMessages } from '../src/core/net/messageIds';
import type { Door, HttpAnswer, HttpRequest } from '../src/engine/platform/Platform';
import { Accounts } from './host/Accounts';
import { Messages } from './host/Messages';
import { SIDE_CHANNELS } from './host/side/channels';
import { languageOf, type Versions } from './host/side/Side';
import { FolderStore, MemoryStore, type Store } from './host/Store';
import type { Feature } from './role/Feature';
import { Out } from './role/Out';
import { Registry } from './role/Registry';
import { dayStart, Role, type World } from './role/Role';

export interface ServerOptions {
  /** The folder that everything is saved in, or a store of another kind. Without it the server forgets all at its end. */
  data?: string | Store;
  /** Milliseconds since 1970. */
  clock?: () => number;
  /** From 0 up to, but not including, 1. */
  chance?: () => number;
  /** Development settings: battles to load, commands. */
  gm?: boolean;
  /** New players begin with the tutorial battle, which is the default; otherwise on the home screen. */
  tutorial?: boolean;
  /** The versions of the client's bundles, to be announced. */
  versions?: Versions;
  /** Features beside the game's own. */
  features?: readonly Feature[];
}

export interface GameServer {
  /**
   * Answers a request as the server would over HTTP: messages are posted to any address, everything else is asked for
   * under `/side/`, the list of game servers (`/side/servers`) first.
   */
  handle: Door;
}

const OPENED = 'opened';

/** The local game server. It knows nothing of HTTP, so tests talk to the very same one in their own process. */
export function createServer(options: ServerOptions = {}): GameServer {
  const { data = new MemoryStore(), clock = Date.now, chance = Math.random } = options;
  const { gm = false, tutorial = true, versions = {} } = options;
  const store = typeof data === 'string' ? new FolderStore(data) : data;
  const now = (): number => Math.floor(clock() / 1000);
  const openTime = Number(store.read(OPENED)) || dayStart(now());
  if (!store.read(OPENED)) store.write(OPENED, String(openTime));
  registerMessages();
  const features = new Registry([...FEATURES, ...(options.features ?? [])]);
  const accounts = new Accounts(store, (saved) => {
    const alone: World = {
      now: now(),
      openTime,
      gm,
      tutorial,
      features,
      chance: () => 0.5,
      others: () => [],
      change() {},
    };
    const [role, out] = [new Role(saved, alone), new Out()];
    for (const feature of features.all) feature.login?.(role, out);
  });
  const messages = new Messages(accounts);

  const answer = (request: HttpRequest): HttpAnswer => {
    const changes: Parameters<World['change']>[] = [];
    const others: World['others'] = (role) => accounts.others(role, world);
    const change: World['change'] = (...asked) => void changes.push(asked);
    const world: World = { now: now(), openTime, gm, tutorial, chance, features, others, change };
    const answered = route(request, world);
    for (const [roleId, changed] of changes) {
      try {
        messages.change(roleId, world, changed);
      } catch (error) {
        // Their save is damaged, which is no fault of the one who has asked.
        console.error(`The server failed to change role ${roleId}:`, error);
      }
    }
    return answered;
  };

  const route = (request: HttpRequest, world: World): HttpAnswer => {
    if (request.method === 'POST') return messages.answer(request, world);
    const url = new URL(request.url, 'http://localhost');
    const channel = SIDE_CHANNELS.get(url.pathname);
    if (!channel) return { status: 404, body: new Uint8Array() };
    const found = channel({
      get: (key) => url.searchParams.get(key) ?? '',
      origin: url,
      say: (words) => words[languageOf(request.headers?.['accept-language'])],
      versions,
      world,
      accounts,
      store,
      change: (roleId, change) => messages.change(roleId, world, change),
    });
    return { status: 200, body: new TextEncoder().encode(JSON.stringify(found)) };
  };

  return {
    handle: async (request) => {
      try {
        return answer(request);
      } catch (error) {
        // Nothing of the request was kept.
        console.error('The server failed to answer:', error);
        return { status: 500, body: new Uint8Array() };
      }
    },
  };
}
