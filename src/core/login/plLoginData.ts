/** Who the host says its player is, or whom the player has typed. */
export class plLoginData {
  static readonly defAID = 'clientName';

  accountId = plLoginData.defAID;
  uid = '';
  token: string | undefined;

  get URI_accountId(): string {
    return encodeURIComponent(this.accountId);
  }

  get URI_uid(): string {
    return encodeURIComponent(this.uid);
  }

  get URI_token(): string {
    return encodeURIComponent(this.token ?? '');
  }
}
