import type { ViewName } from '../../src/core/mod/ViewName';
import { UiInput } from '../../src/uikit/UiInput';
import { UiRoot } from '../../src/uikit/UiRoot';
import type { Client } from './client';

/** The dialog that is on the screen, if there is one, and how its question is answered with yes. */
const DIALOGS: readonly (readonly [name: ViewName, yes: string])[] = [
  ['BreakLineView', 'BtnTautology'],
  ['DialogTipsView', 'BtnConfirm'],
  ['CommonTipView', 'BtnConfirm'],
];

/** What the player is told at the moment; empty when nothing is wrong. */
export function toldTo(game: Client): string {
  const plain = UiRoot.I.getChild('PlainDialog');
  return plain ? plain.name : (DIALOGS.find(([name]) => game.views.IsOpened(name))?.[0] ?? '');
}

/** Does what a player would do who only wants to get in: answers dialogs, types the name, and taps on. */
export async function pressOn(game: Client, account: string): Promise<void> {
  const told = toldTo(game);
  const yes = DIALOGS.find(([name]) => name === told)?.[1];
  if (yes) return game.tap(yes);
  // Its button stands there, whatever the screen's size.
  if (told) return game.tapAt(UiRoot.I.width / 2, UiRoot.I.height / 2 + 128);
  if (!game.views.IsOpened('LoginView') || game.views.IsOpen('WaitView')) return undefined;
  if (game.see('play').visible) return game.tap('play');
  if (!game.see('ButtonLogin').visible) return undefined;
  game.see('accountInput', UiInput).type(account);
  return game.tap('ButtonLogin');
}

export const isHome = (game: Client): boolean => game.views.IsOpened('MainView') && !game.views.IsOpen('LoginView');

/** From wherever the player is to the home screen. */
export async function logIn(game: Client, account: string): Promise<void> {
  for (let tries = 0; !isHome(game); tries++) {
    if (tries > 400) throw new Error(`${account} does not get in; open are ${[...game.views._opens].join(', ')}`);
    await pressOn(game, account);
    await game.wait(0.1);
  }
}
