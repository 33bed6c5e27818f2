/*
 * Sells two series of packs, each strictly in order. The shared part holds, for each order type,
 * the seq that is next; ladder builds the message and the offer around that number, and delivery
 * moves it on by one and tells the client.
 */
import { type Message, PB_SCRaGeneNewbeeGiftInfo, PB_SCRaNewbeeGiftInfo } from '#proto';
import { dna_new_pack } from '../../../config/dna_new_pack';
import { new_pack } from '../../../config/new_pack';
import type { Pack } from '../../../config/packs';
import type { ItemNum } from '../../../config/row';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import { Mod } from '../../../src/core/mod/Mod';
import type { Feature, Offers, Step } from '../../role/Feature';
import { isUnlocked } from '../../role/mainline';
import { part, Role } from '../../role/Role';

type Row = Pack & { seq: number; pack_gift: ItemNum[] };

/** Order type → the pack that is next; one without a row hides the offer. */
const next = part('packLadders', () => ({ seqs: {} as Record<number, number> }));

/** Packs that are sold one after the other, each once. */
function ladder(type: ACTIVITY_TYPE, modKey: number, rows: readonly Row[], info: (seq: number) => Message) {
  // A role that has bought nothing stands at 0, so each series has to begin with a row whose seq
  // is 0.
  const seqOf = (role: Role): number => next(role).seqs[type] ?? 0;
  const tell: Step = (role, out) => out.push(info(seqOf(role)));
  const offer: Offers = (role, seq) => {
    const row = rows.find((one) => one.seq === seq);
    // Only the next pack is for sale: at 2, orders for 1 and for 3 both find nothing.
    if (!row || seq !== seqOf(role) || !isUnlocked(role, modKey)) return undefined;
    const deliver: Step = (buyer, out) => {
      // The seqs must follow each other without a gap, because a number without a row ends the
      // series. That is also how it ends after the last pack.
      next(buyer).seqs[type] = seq + 1;
      tell(buyer, out);
    };
    return { price: row.price, items: row.pack_gift, deliver };
  };
  return { type, tell, offer };
}

const LADDERS = [
  ladder(ACTIVITY_TYPE.NewPack, Mod.NewPack.View, new_pack.gift_configure, (seq) =>
    PB_SCRaNewbeeGiftInfo.create({ seq }),
  ),
  ladder(ACTIVITY_TYPE.GeneGift, Mod.GeneGift.View, dna_new_pack.dna_new_pack, (seq) =>
    PB_SCRaGeneNewbeeGiftInfo.create({ seq }),
  ),
];

export const feature: Feature = {
  // Sent for locked series, too; only the offer checks the unlock.
  login: (role, out) => LADDERS.forEach(({ tell }) => tell(role, out)),
  offers: Object.fromEntries(LADDERS.map(({ type, offer }) => [type, offer])),
};
