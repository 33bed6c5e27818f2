import { Cfg } from '../../core/config/Cfg';
import { ICON_TYPE } from '../../core/enums/Icons';
import { Assets } from '../../engine/assets/Assets';
import { IconGeterFuncs } from '../../ui/res/icons';

/** Loads the pictures of the entries that a line-up can be offered: a card without its picture tells little. */
export async function loadEntryPictures(heroIds: readonly number[]): Promise<void> {
  const { public_entry = [], other_entry = [] } = Cfg.CfgEntry ?? {};
  const entries = [
    ...public_entry.filter(({ hero_id }) => hero_id === 0 || heroIds.includes(hero_id)),
    // Those that are made for one hero have pictures of their own.
    ...other_entry.filter(({ hero_id }) => heroIds.includes(hero_id)),
  ];
  try {
    // One after the other, since the battle's own pictures are more urgent. They share a few sheets.
    for (const { icon_res_id } of entries) await Assets.I.picture(IconGeterFuncs[ICON_TYPE.SKILL](icon_res_id));
  } catch {
    // The card that needs a picture asks again, and tells.
  }
}
