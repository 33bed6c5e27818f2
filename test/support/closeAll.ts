import type { Client } from './client';

/** Closes every screen and popup, and waits until pools have let go of what nobody needs. */
export async function closeAll(game: Client): Promise<void> {
  for (const seconds of [10, 90]) {
    for (const key of [...game.views._views.keys()])
      if (key !== 'FillView' && key !== 'MaskView') game.views.CloseView(key);
    await game.wait(seconds);
  }
}
