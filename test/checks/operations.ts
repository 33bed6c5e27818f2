import { type Message, type MessageClass, PB_CSGMCommand, PB_CSRandActivityOperaReq } from '#proto';
import { range } from '../../config/row';
import type { Registry } from '../../server/role/Registry';

/** What is tried as the operation of a request that does not list its own. */
const OPERATIONS = range(0, 25);

/** Each message that a player may send, with the values that its first numbers must have to reach an operation. */
export function operationsOf({ requests, activities }: Registry): [MessageClass, ...number[]][] {
  return [...requests].flatMap(([type, handlers]): [MessageClass, ...number[]][] => {
    if (type === PB_CSGMCommand) return [];
    if (type === PB_CSRandActivityOperaReq) {
      return Object.entries(activities).flatMap(([activity, { operations = {} }]) =>
        Object.keys(operations).map((one): [MessageClass, ...number[]] => [type, Number(activity), Number(one)]),
      );
    }
    const hasNumbers = Object.values(fieldsOf(type.create())).some((value) => typeof value === 'number');
    const own = handlers.flatMap(({ operations }) => operations ?? (hasNumbers ? OPERATIONS : [0]));
    return own.map((one) => [type, one]);
  });
}

/** An empty list does not tell what it holds; the others hold messages, and stay empty. */
export const NUMBER_LISTS = /^(\w*param(List|\d)?|p\d?|\w*Id|\w*Index)$/i;

/** Also those that are absent, which the message's class answers for. */
export function fieldsOf(message: Message): Record<string, unknown> {
  const names = [...Object.getOwnPropertyNames(Object.getPrototypeOf(message)), ...Object.keys(message)];
  return Object.fromEntries(
    names.filter((name) => name !== 'constructor').map((name) => [name, Reflect.get(message, name)]),
  );
}

/** The members of an enum. */
export const numbersOf = (kinds: object): number[] => Object.values(kinds).filter((one) => typeof one === 'number');
