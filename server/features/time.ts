/*
 * Tells the client the server's time at login and on request, and answers heartbeats with an empty
 * message.
 */
import { PB_CSHeartbeatReq, PB_CSTimeReq, PB_SCHeartbeatResp, PB_SCTimeAck } from '#proto';
import { type Feature, handle, Turn } from '../role/Feature';
import { daysBetween } from '../role/periods';
import type { Role } from '../role/Role';

/**
 * Opening days are counted from 1: with three days between the opening and now, the client is told
 * 4.
 */
function clock(role: Role): PB_SCTimeAck {
  const { openTime } = role.world;
  return PB_SCTimeAck.create({
    serverTime: role.now,
    serverRealStartTime: openTime,
    serverRealCombineTime: openTime,
    openDays: 1 + daysBetween(openTime, role.now),
  });
}

export const feature: Feature = {
  turn: Turn.Clock,
  login: (role, out) => out.push(clock(role)),
  requests: [
    handle(PB_CSTimeReq, (role, _request, out) => out.push(clock(role))),
    handle(PB_CSHeartbeatReq, (_role, _request, out) => out.push(PB_SCHeartbeatResp.create())),
  ],
};
