/** The account as the verification names it. */
export interface ResponseUserInfo {
  /** The name under which the game server knows it. */
  readonly account: string;
  /** 1 may enter servers that are closed to players. */
  readonly account_type?: number;
  readonly uid: string;
  /** The host's own id. */
  readonly openid?: string;
  readonly fcm_flag?: number;
  readonly login_sign?: string;
  readonly login_time?: number;
}

/** A role of the account on one server. */
export interface RoleEntry {
  /** One character for each byte of its UTF-8 form. */
  readonly role_name: string;
  readonly level: number;
  readonly last_login_time: number;
  readonly server_id: number;
}

export interface VerifyAnswer {
  readonly ret: 0;
  readonly user: ResponseUserInfo;
  /** By server. */
  readonly role_data?: Readonly<Record<string, RoleEntry>>;
}

export function isVerified(answer: object | undefined): answer is VerifyAnswer {
  return (
    answer !== undefined && 'ret' in answer && answer.ret === 0 && 'user' in answer && answer.user instanceof Object
  );
}
