/**
 * Of a store that fills by one every so many seconds, and has been counted up to `since`: how many have come by now, and
 * up to when it is counted then.
 */
export function regrown(since: number, now: number, seconds: number, room: number): { come: number; since: number } {
  // A clock that was put back would otherwise stop the store until it has caught up.
  const from = Math.min(since, now);
  const come = Math.floor((now - from) / seconds);
  // Nothing gathers while the store is full: the first one that is spent starts the wait.
  return come >= room ? { come: Math.max(0, room), since: now } : { come, since: from + come * seconds };
}
