import { PB_CSRoleSystemSetReq, PB_CSRoleWXInfoSetReq, type PB_system_set } from '#proto';
import { NetManager } from '../net/NetManager';
import { DataHelper } from '../text/DataHelper';

export type Setting = Pick<PB_system_set, 'systemSetType' | 'systemSetParam'>;

/** Stores settings of the role; an empty list asks for the values of this moment. */
export function sendRoleSettings(systemSetList: readonly Setting[]): void {
  NetManager.Inst().SendProtoBuf(PB_CSRoleSystemSetReq.create({ systemSetList }));
}

/** `isWx`: name and picture come from the host's profile, not from the player. */
export function sendRoleProfile(name: string, headChar: string, isWx: boolean): void {
  const bytes = DataHelper.StringToByte;
  NetManager.Inst().SendProtoBuf(PB_CSRoleWXInfoSetReq.create({ name: bytes(name), headChar: bytes(headChar), isWx }));
}
