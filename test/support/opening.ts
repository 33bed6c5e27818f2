import { onTestFinished } from 'vitest';
import type { ServerOptions } from '../../server/Server';
import { type HostAgent, NativeAgent } from '../../src/core/host/NativeAgent';
import { startGame } from '../../src/startGame';
import { Client, type ClientOptions } from './client';
import { serverFor } from './serverFor';

export interface OpeningOptions extends ClientOptions {
  /** Given on to a second client, the server remembers the first. */
  data?: ServerOptions['data'];
  /** The server's development settings. */
  gm?: boolean;
  /** New players begin with the tutorial battle, as they really do. */
  tutorial?: boolean;
  /** The agent of the host that the game runs in. */
  agent?: HostAgent;
}

/** A client whose player has just opened the page: it starts as the real one does, up to the login screen. */
export function opening(given: OpeningOptions = {}): Client {
  const { data, gm, tutorial, agent, at = '2027-03-01 12:00', ...options } = given;
  const server = serverFor(at, data, gm, tutorial);
  const game = new Client({ at, server: server.handle, launchData: { language: 'zh_CN' }, ...options });
  onTestFinished(() => {
    if (game.errors.length > 0) throw game.errors[0];
  });
  if (agent) NativeAgent.use(agent);
  void startGame(() => Promise.resolve());
  return game;
}
