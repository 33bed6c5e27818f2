import { onTestFinished } from 'vitest';
import type { ServerOptions } from '../../server/Server';
import { startGame } from '../../src/startGame';
import { Client, type ClientOptions } from './client';
import { serverFor } from './serverFor';

export interface OpeningOptions extends ClientOptions {
  /** Given on to a second client, the server remembers the first. */
  data?: ServerOptions['data'];
}

/** A client whose player has just opened the page: it starts as the real one does, up to the login screen. */
export function opening({ data, at = '2027-03-01 12:00', ...options }: OpeningOptions = {}): Client {
  const server = serverFor(at, data);
  const game = new Client({ at, server: server.handle, launchData: { language: 'zh_CN' }, ...options });
  onTestFinished(() => {
    if (game.errors.length > 0) throw game.errors[0];
  });
  void startGame(() => Promise.resolve());
  return game;
}
