import { Timer } from '../base/Timer';
import { NetManager } from './NetManager';

/**
 * For a request that every look at missing data would send: it goes out at most once in so many seconds, and only
 * while the player is logged in.
 */
export function throttled(send: () => void, seconds = 5): () => void {
  let next = -Infinity;
  return () => {
    const now = Timer.Inst().RunTime;
    if (now < next || !NetManager.Inst().hasSession()) return;
    next = now + seconds;
    send();
  };
}
