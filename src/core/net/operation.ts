import { type Message, PB_CSBattleRet, PB_CSGMCommand, PB_CSLoginToAccount, PB_CSRoleSystemSetReq } from '#proto';
import { classOf, idOf } from './MsgId';

/** The fields by which the messages that carry several operations say which one they mean. */
const FIELDS = ['randActivityType', 'operaType', 'operType', 'opType', 'reqType', 'type', 'seq'] as const;

/**
 * What a request does, whatever its parameters are: of two that do the same, only the newer one counts. Undefined where
 * each one counts for itself. The client and the server share it.
 */
export function operationOf(message: Message): string | undefined {
  if (message instanceof PB_CSBattleRet || message instanceof PB_CSGMCommand) return undefined;
  const id = idOf(classOf(message));
  // Several settings travel in one message, and each is changed by itself.
  if (message instanceof PB_CSRoleSystemSetReq) {
    return [id, ...message.systemSetList.map(({ systemSetType }) => systemSetType)].join(' ');
  }
  const said = FIELDS.map((field) => Reflect.get(message, field) as unknown);
  return [id, ...said.filter((value) => value !== undefined)].join(' ');
}

/** The client already shows what these do, or can't go on without them: they are wanted however long it takes. */
export const isWantedForever = (message: Message): boolean =>
  [PB_CSBattleRet, PB_CSLoginToAccount, PB_CSRoleSystemSetReq].some((type) => message instanceof type);
