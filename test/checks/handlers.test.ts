/*
 * Checks that client and server agree on what can be asked. The server's registry is built from
 * all features and used as a list of what is handled. Against it stand the requests named in the
 * protocol, the kinds in tables and enums, and finally the messages that the controllers really
 * produce when each of their sending methods is called with made-up arguments. No message reaches
 * a server in that last test, since the sending function is replaced by one that collects.
 */
import { controllers } from '#controllers';
import { FEATURES } from '#features';
import {
  type Message,
  type MessageClass,
  PB_CSArenaReq,
  PB_CSHeroReq,
  PB_CSLoginToAccount,
  PB_CSMiningCaveReq,
  PB_CSRandActivityOperaReq,
} from '#proto';
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { ad_cfg } from '../../config/ad_cfg';
import { Registry } from '../../server/role/Registry';
import { ArenaReq } from '../../src/core/enums/Arena';
import { SceneType } from '../../src/core/enums/Battle';
import { HeroReqType } from '../../src/core/enums/Heroes';
import { RechargeType } from '../../src/core/enums/Orders';
import { RANK_TYPE } from '../../src/core/enums/Rank';
import type { BaseCtrl } from '../../src/core/net/BaseCtrl';
import { classOf } from '../../src/core/net/MsgId';
import { NetManager } from '../../src/core/net/NetManager';
import { only } from '../../src/engine/World';
import { MiningReqType } from '../../src/features/cave/mining/caveRules';
import { GMCmdConfig } from '../../src/features/gm/GMCmdConfig';
import { CLIENT_COMMANDS } from '../../src/features/gm/runCommand';
import { playingLate } from '../support/playing';
import { fieldsOf, numbersOf, operationsOf } from './operations';

const server = new Registry(FEATURES);

test('every request of the protocol is answered', () => {
  const requests = readFileSync('test/rules/net/protocol.txt', 'utf8').match(/\w+(?= request$)/gm) ?? [];
  // The login to an account is not among the registry's requests, so it is added by hand.
  const answered = [PB_CSLoginToAccount, ...server.requests.keys()].map(({ name }) => name);
  expect(answered.sort()).toEqual([...requests].sort());
});

/**
 * Gives the operations of one request as keys of an object, so that they can be looked up like the
 * features' own tables.
 */
const operationsFor = (type: MessageClass): object =>
  Object.fromEntries(operationsOf(server).flatMap(([one, operation]) => (one === type ? [[operation, true]] : [])));

test.each<[string, object, (number | string)[]]>([
  ['advert', server.adverts, ad_cfg.ad_type.map(({ seq }) => seq)],
  ['battle', server.battles, numbersOf(SceneType)],
  ['order', server.offers, numbersOf(RechargeType)],
  // The main line's ranking is an operation of its own request.
  ['ranking', server.rankings, numbersOf(RANK_TYPE).filter((type) => type !== RANK_TYPE.Main)],
  ['command', { ...server.commands, ...CLIENT_COMMANDS }, GMCmdConfig.List.map(({ key }) => key)],
  // Here views name the operation themselves. The cave's rewards come unasked.
  ['arena operation', operationsFor(PB_CSArenaReq), numbersOf(ArenaReq)],
  ['hero operation', operationsFor(PB_CSHeroReq), numbersOf(HeroReqType)],
  [
    'cave operation',
    operationsFor(PB_CSMiningCaveReq),
    numbersOf(MiningReqType).filter((one) => one !== MiningReqType.GetReward),
  ],
])('every kind of %s has its feature', (_what, claimed, kinds) => {
  // The lookup turns numbers into keys, so a kind 3 finds the entry '3'.
  expect(kinds.filter((kind) => !(kind in claimed))).toEqual([]);
});

/** Given for every argument. A method that sends it as the operation takes that from its caller. */
const ANY = 77;

/**
 * Methods sit on the prototypes, so the whole chain is walked. Each is read from the controller
 * itself, which means that an overridden name yields the overriding method, once for every level
 * that has it.
 */
function* sendersOf(controller: object): Generator<(...args: unknown[]) => void> {
  for (let owner: object | null = controller; owner; owner = Object.getPrototypeOf(owner)) {
    for (const name of Object.getOwnPropertyNames(owner).filter((one) => /^send(?!ToServer)/i.test(one))) {
      const method: unknown = Reflect.get(controller, name);
      if (typeof method === 'function') yield method.bind(controller);
    }
  }
}

test('every operation that a controller sends has its handler', async () => {
  await playingLate();
  const sent: Message[] = [];
  // Replaced only after the game is playing, so what was sent on the way there is not collected.
  NetManager.Inst().SendProtoBuf = (message) => {
    sent.push(message);
    return true;
  };
  for (const type of Object.values(controllers)) {
    for (const send of sendersOf(only<BaseCtrl>(type))) {
      // A number is tried first, then a list for methods that expect one. The first call that does
      // not throw ends the attempts.
      for (const argument of [ANY, [ANY]]) {
        try {
          send(argument, argument, argument);
          break;
        } catch {
          // It takes something else.
        }
      }
    }
  }
  const known = operationsOf(server).map(([type, ...first]) => [type.name, ...first].join(' '));
  const operations = sent.flatMap((message) => {
    const type = classOf(message);
    // This request is shared by many activities, so its first two fields tell the operation;
    // elsewhere the first field does.
    const isShared = type === PB_CSRandActivityOperaReq;
    if (!isShared && !server.requests.get(type)?.[0]?.operations) return [];
    const first = Object.values(fieldsOf(message)).slice(0, isShared ? 2 : 1);
    // Where ANY turns up in these fields, the caller chooses the operation and there is nothing to
    // check. Otherwise a hero request with 3 in front becomes "PB_CSHeroReq 3", the same form as
    // in known.
    return first.flat().includes(ANY) ? [] : [type.name, ...first].join(' ');
  });
  // Errors are swallowed above, so without this bound the test would also pass if hardly any
  // method had sent something.
  expect(new Set(operations).size).toBeGreaterThan(100);
  expect(operations.filter((one) => !known.includes(one))).toEqual([]);
});
