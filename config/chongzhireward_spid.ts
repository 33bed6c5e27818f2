/** Every price in the game, in tenths of a unit, with the money shown for it in hundredths. */
export interface RechargeTable {
  reward_0: {
    seq: number;
    /** For the diamond packs also the diamonds bought. */
    chongzhi: number;
    rmb_show: number;
    /** How often the first-purchase bonus is given. */
    reward_times: number;
  }[];
}

/** The diamond packs, as the shop lists them. */
export const DIAMOND_PACKS = [60, 300, 680, 1280, 3280, 6480] as const;
/** Only prices that the stores have a product for. */
const OFFERS = [120, 180, 450, 500, 600, 780, 880, 980, 1080, 1680, 1980] as const;
export type Price = (typeof DIAMOND_PACKS)[number] | (typeof OFFERS)[number];

export const chongzhireward_spid: RechargeTable = {
  reward_0: [...DIAMOND_PACKS, ...OFFERS].map((chongzhi, seq) => ({
    seq,
    chongzhi,
    rmb_show: chongzhi * 10,
    reward_times: seq < DIAMOND_PACKS.length ? 1 : 0,
  })),
};
