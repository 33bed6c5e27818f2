/** An item and how many of it. */
export class CfgItem {
  constructor(
    readonly item_id: number,
    readonly num: number,
  ) {}
}
