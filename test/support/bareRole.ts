/*
 * Puts a role on a registry of the given features and hands each request to the handlers
 * registered for its class, all in memory. Time stands still at `world.now` until the test changes
 * it.
 */
import type { Message } from '#proto';
import type { Feature } from '../../server/role/Feature';
import { Out } from '../../server/role/Out';
import { Registry } from '../../server/role/Registry';
import { Role } from '../../server/role/Role';
import { registerMessages } from '../../src/core/net/messageIds';
import { classOf } from '../../src/core/net/MsgId';

/** A role among these features, without a server around it: nothing is saved, and the test moves the clock. */
export function bareRole(all: readonly Feature[], { account = 'anna', chance = (): number => 0 } = {}) {
  registerMessages();
  // Months count from 0, so 2 is March; the division turns milliseconds into seconds.
  const now = new Date(2027, 2, 1, 12).getTime() / 1000;
  const features = new Registry(all);
  const world = { now, openTime: now, gm: true, tutorial: false, features, chance, others: () => [], change() {} };
  const role = new Role({ id: 1000, account, server: 1, createTime: now, lastLogin: now, day: now, parts: {} }, world);
  const send = (request: Message): Out => {
    const out = new Out();
    // All handlers of a request write to one `Out`; without a handler it comes back untouched.
    for (const { answer } of features.requests.get(classOf(request)) ?? []) answer(role, request, out);
    return out;
  };
  return { role, world, send };
}
