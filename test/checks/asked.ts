/*
 * Gives requests readable names, so that the requests a check has seen can be held against those
 * the server's registry can answer. `nameOf` names one message, and `allNames` lists the names
 * that the registry's tables allow. Both build them from the same small helpers, so a change of
 * format has to reach both or the strings no longer match. `messageIn` comes before them: it turns
 * the bytes of a body back into a message.
 */
import {
  type Message,
  type MessageClass,
  PB_CSAdvertisementFetch,
  PB_CSBattleRet,
  PB_CSBuyCmdReq,
  PB_CSGMCommand,
  PB_CSRandActivityOperaReq,
} from '#proto';
import type { Registry } from '../../server/role/Registry';
import { ACTIVITY_TYPE } from '../../src/core/enums/Activity';
import { SceneType } from '../../src/core/enums/Battle';
import { RechargeType } from '../../src/core/enums/Orders';
import { AdType } from '../../src/core/enums/Role';
import { classOf, MsgId } from '../../src/core/net/MsgId';
import { ProtocolHelper } from '../../src/core/net/ProtocolHelper';
import { fieldsOf } from './operations';

const helper = new ProtocolHelper();

/**
 * A number that its enum doesn't know stays a number in the name. `order` asks RechargeType first,
 * so a number that is in both enums gets its recharge name.
 */
const advert = (seq: number): string => `advert ${AdType[seq] ?? seq}`;
const battle = (scene: number): string => `battle ${SceneType[scene] ?? scene}`;
const order = (type: number): string => `order ${RechargeType[type] ?? ACTIVITY_TYPE[type] ?? type}`;
const activity = (type: number, operation: number): string => `${ACTIVITY_TYPE[type] ?? type} ${operation}`;

/** A request without what it is about, such as an id: "PB_CSTerritoryReq 3". */
export function nameOf(request: Message, { requests }: Registry): string {
  if (request instanceof PB_CSRandActivityOperaReq) return activity(request.randActivityType, request.operaType);
  if (request instanceof PB_CSAdvertisementFetch) return advert(request.seq);
  if (request instanceof PB_CSBattleRet) return battle(request.battleMode);
  if (request instanceof PB_CSBuyCmdReq) return order(request.buyType);
  const type = classOf(request);
  const hasOperations = requests.get(type)?.some(({ operations }) => operations);
  // The first field is taken for the operation, so a request with operations has to declare it
  // first. Otherwise its name would not match the one that `allNames` makes from the handler's
  // `operations`.
  return hasOperations ? `${type.name} ${String(Object.values(fieldsOf(request))[0])}` : type.name;
}

/**
 * The first four get their names from tables of their own in `allNames`; without this list they
 * would appear again under their bare class names. The last one is left out of the names
 * altogether.
 */
const SHARED: readonly MessageClass[] = [
  PB_CSRandActivityOperaReq,
  PB_CSAdvertisementFetch,
  PB_CSBattleRet,
  PB_CSBuyCmdReq,
  PB_CSGMCommand,
];

/** The names of all requests that the server knows. */
export function allNames({ requests, activities, adverts, battles, offers }: Registry): string[] {
  const numbers = (table: object): number[] => Object.keys(table).map(Number);
  return [
    ...Object.entries(activities).flatMap(([type, { operations = {} }]) =>
      numbers(operations).map((one) => activity(Number(type), one)),
    ),
    ...numbers(adverts).map(advert),
    ...numbers(battles).map(battle),
    ...numbers(offers).map(order),
    ...[...requests]
      .filter(([type]) => !SHARED.includes(type))
      .flatMap(([type, handlers]) =>
        handlers.flatMap(({ operations }) => operations?.map((one) => `${type.name} ${one}`) ?? [type.name]),
      ),
  ];
}

/**
 * If a body holds several packages, the last one decides. An id without a class leaves undefined,
 * and so does a missing body, which is read as an empty one.
 */
export function messageIn(body: Uint8Array | undefined): Message | undefined {
  let message: Message | undefined;
  helper.readPackages(body ?? new Uint8Array(), (id, reader, length) => {
    const type = MsgId.GetMsgClass(id);
    message = type && helper.getPackageData(reader, type, length);
  });
  return message;
}
