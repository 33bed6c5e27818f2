import type { Message } from '#proto';
import type { Feature, Step } from '../../role/Feature';
import { listOf } from '../../role/grown';
import { Out } from '../../role/Out';
import { part, Role } from '../../role/Role';

/** A gift that is on sale until a moment. */
export interface TimedGift {
  id: number;
  endTime: number;
}

/** Gifts that turn up for one role, stay for the same time each, and go when they are bought. The oldest is the first. */
export function timedGifts(name: string, seconds: number, info: (gifts: readonly TimedGift[]) => Message) {
  const state = part(name, () => ({
    gifts: listOf<TimedGift>(() => ({ id: 0, endTime: 0 })),
    /** Gift → when it turned up last. */
    offered: {} as Record<number, number>,
  }));
  const tell: Step = (role, out) => out.push(info(state(role).gifts));

  function keep(role: Role, out: Out, stays: (gift: TimedGift) => boolean): void {
    if (state(role).gifts.every(stays)) return;
    state(role).gifts = state(role).gifts.filter(stays);
    tell(role, out);
  }

  /** Those from the future, too: the clock was put back. */
  const dropEnded: Step = (role, out) =>
    keep(role, out, ({ endTime }) => role.now < endTime && endTime <= role.now + seconds);

  return {
    /** The client judges the whole list by its first and its last gift, so those that have ended must go. */
    feature: { login: tell, wakeUp: dropEnded } satisfies Feature,
    of: (role: Role): readonly TimedGift[] => state(role).gifts,
    /** Unless the gift has turned up within the last `pause` seconds. */
    add(role: Role, out: Out, id: number, pause: number): void {
      const { gifts, offered } = state(role);
      const last = offered[id];
      if (last !== undefined && last <= role.now && role.now < last + pause) return;
      offered[id] = role.now;
      gifts.push({ id, endTime: role.now + seconds });
      tell(role, out);
    },
    /** What buying a gift changes. */
    sold:
      (id: number): Step =>
      (role, out) =>
        keep(role, out, (gift) => gift.id !== id),
  };
}
