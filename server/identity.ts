/*
 * Handles how a role presents itself, by name, picture, head frame and icon, and two rewards that
 * are given once. The request handlers check first, then change the state behind `profile` or
 * `onceOnly`, then push a message built from that changed state. Most refusals end without any
 * answer. `identity` also sends the whole role at login, while `onceOnlyRewards` is a feature of
 * its own that sends the two reward flags.
 */
import {
  PB_CSRoleOtherOperReq,
  PB_CSRoleSetHeadFrame,
  PB_CSRoleWXInfoSetReq,
  PB_SCNoticeNum,
  PB_SCRoleWJRewardReq,
  PB_SCRoleZhuoMianReward,
} from '#proto';
import { ChatFilter } from '../src/core/util/ChatFilter';
import { countOf, energyUpTime, pay, recoverEnergy } from './counts';
import { type Feature, handle } from './Feature';
import { gain, Reason } from './gain';
import { heroOf, lineUpOf } from './heroes';
import { furthest, isPassed } from './mainline';
import type { Out } from './Out';
import { profile, roleChange, roleInfoOf } from './profile';
import { part, type Role } from './Role';
import { tables } from './tables';

/** The one refusal here that the client has words for. */
const NAME_TAKEN = 206;

/** Rewards that are given once in a role's life. */
const onceOnly = part('onceOnly', () => ({ questionnaire: false, desktop: false }));

/**
 * With no link in the tables the questionnaire is reported as fetched, whatever the role has
 * claimed.
 */
const questionnaire = (role: Role): PB_SCRoleWJRewardReq =>
  PB_SCRoleWJRewardReq.create({ isFetch: onceOnly(role).questionnaire || tables.player.link === '' });
const desktop = (role: Role): PB_SCRoleZhuoMianReward =>
  PB_SCRoleZhuoMianReward.create({ isFetch: onceOnly(role).desktop });

/** What a player may type. A name travels inside marked-up texts, so it must never hold a bracket. */
const TYPED_NAME = /^[\w·.-]{1,10}$/;
/** What the host platform may send as the player's name. */
const HOST_NAME = /^[^[\]{}<>\p{C}]{1,32}$/u;
/**
 * The whole group is optional, so an empty picture passes and clears the old one.
 */
const HOST_PICTURE = /^(https?:\/\/[\w./?=&%:~-]{1,300})?$/;

/**
 * The host platform's name and picture are judged separately, and the role's info goes out even if
 * both are turned down. A typed name is all or nothing.
 */
function rename(role: Role, request: PB_CSRoleWXInfoSetReq, out: Out): void {
  const state = profile(role);
  const name = new TextDecoder().decode(request.name);
  const picture = new TextDecoder().decode(request.headChar);
  if (request.isWx) {
    // A name that the player chose stays.
    if (state.renames === 0 && HOST_NAME.test(name) && !ChatFilter.IsIllegal(name) && !isTaken(role, name))
      state.name = name;
    if (HOST_PICTURE.test(picture)) state.headChar = picture;
  } else {
    if (!TYPED_NAME.test(name) || ChatFilter.IsIllegal(name)) return;
    if (isTaken(role, name)) return out.push(PB_SCNoticeNum.create({ noticeNum: NAME_TAKEN }));
    // The first typed name is free. Payment is the last check, so a name that is malformed,
    // illegal or taken costs nothing.
    if (state.renames > 0 && !pay(role, out, tables.player.name.slice(0, 1))) return;
    state.name = name;
    // This count does two jobs: it ends the free rename and keeps the host platform's name from
    // replacing a typed one.
    state.renames += 1;
  }
  out.push(roleChange(role, { roleinfo: roleInfoOf(role), setNameCount: state.renames }));
}

/**
 * Letter case makes no difference: if another role is called 'Mint', then 'mint' is taken.
 */
function isTaken(role: Role, name: string): boolean {
  const same = name.toLowerCase();
  return role.world.others(role.saved).some((other) => profile(other).name.toLowerCase() === same);
}

function changeHead(role: Role, { id, headId }: PB_CSRoleSetHeadFrame, out: Out): void {
  // Both must be allowed, or neither changes.
  if (!mayWearFrame(role, id) || !mayShowIcon(role, headId)) return;
  Object.assign(profile(role), { headFrame: id, headPicId: headId });
  out.push(roleChange(role, { roleinfo: roleInfoOf(role) }));
}

/**
 * `pram1` depends on the type: a stage to be passed for type 1, something the role must have at
 * least one of for type 2. Other listed frames are free, and an unknown id is refused.
 */
function mayWearFrame(role: Role, id: number): boolean {
  const row = tables.headFrames.find((frame) => frame.head_id === id);
  if (row?.unlock_type === 1) return isPassed(role, row.pram1);
  if (row?.unlock_type === 2) return countOf(role, row.pram1) > 0;
  return row !== undefined;
}

/** Icon 0 stands for the avatar of the host platform. */
function mayShowIcon(role: Role, id: number): boolean {
  const row = tables.headIcons.find((icon) => icon.head_id === id);
  if (!row) return id === 0;
  return row.unlock_type !== 0 || heroOf(role, row.param1) !== undefined;
}

function claimOnce(role: Role, { type }: PB_CSRoleOtherOperReq, out: Out): void {
  const state = onceOnly(role);
  if (type === 0 && !state.questionnaire) {
    // Set before the message is built, because `questionnaire` reads this flag.
    state.questionnaire = true;
    out.push(questionnaire(role));
    gain(role, out, tables.player.item_wj, Reason.Common);
  } else if (type === 1 && !state.desktop) {
    state.desktop = true;
    out.push(desktop(role));
    gain(role, out, tables.player.zhuo, Reason.Common);
  }
}

export const identity: Feature = {
  wakeUp: recoverEnergy,
  login(role, out) {
    const { exp, renames } = profile(role);
    const { level, round } = furthest(role);
    const whole = roleChange(role, {
      sendReason: 0,
      roleinfo: roleInfoOf(role),
      curExp: exp,
      mainFbLevel: level,
      mainFbRound: round,
      fightList: lineUpOf(role),
      energyUpTime: energyUpTime(role),
      setNameCount: renames,
      createTime: role.saved.createTime,
    });
    out.push(whole);
  },
  requests: [
    handle(PB_CSRoleWXInfoSetReq, rename),
    handle(PB_CSRoleSetHeadFrame, changeHead),
    handle(PB_CSRoleOtherOperReq, claimOnce),
  ],
};

export const onceOnlyRewards: Feature = {
  login(role, out) {
    out.push(questionnaire(role));
    out.push(desktop(role));
  },
};
