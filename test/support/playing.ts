import { VETERAN } from '../../server/features/lateGame';
import type { ServerOptions } from '../../server/Server';
import { Views } from '../../src/core/mod/Views';
import { enter } from '../../tools/play/enter';
import { type Client, type ClientOptions, newClient } from './client';
import { serverFor } from './serverFor';

export interface PlayingOptions extends ClientOptions {
  account?: string;
  /** Given on to a second client, the server remembers the first. */
  data?: ServerOptions['data'];
}

/** A client whose player has logged in to a server of its own. What the server decides is the same each time. */
export async function playing({
  account = 'anna',
  data,
  at = '2027-03-01 12:00',
  ...options
}: PlayingOptions = {}): Promise<Client> {
  const game = await newClient({ at, server: serverFor(at, data, true).handle, ...options });
  await enter(account, (met, what) => game.until(met, what));
  return game;
}

/** For tests of many whole battles: they go the same way without the HUD, and faster. */
export async function playingWithoutViews(options: PlayingOptions = {}): Promise<Client> {
  const game = await playing(options);
  Views.Inst().OpenView = () => {};
  return game;
}

/** A player of many months: every screen is open, and there are all heroes, genes and plenty of goods. */
export const playingLate = (options: PlayingOptions = {}): Promise<Client> => playing({ account: VETERAN, ...options });
