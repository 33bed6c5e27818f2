import { ChannelAgent } from '../../core/host/ChannelAgent';
import { Mod } from '../../core/mod/Mod';
import { type NO_PLANT, PackageData } from '../../core/start/PackageData';
import type { ActivityData, ActRow } from './ActivityData';

type Listing = (row: ActRow, data: ActivityData) => readonly ActRow[];

/** One thing alone needs no folder around it. */
const folder: Listing = (row, data) => {
  const members = data.GetMainActList(row.param, 0);
  return members.length > 1 ? [row] : members;
};

/** What only one host offers; developers see it everywhere. */
const onlyOn =
  (plant: keyof typeof NO_PLANT): Listing =>
  (row) => {
    const info = PackageData.Inst();
    return info.getIsDebug() || (info.GAME_PLANT[plant] && ChannelAgent.wx) ? [row] : [];
  };

/** The modules whose button is not simply shown when they are open. */
export const LISTED: Readonly<Partial<Record<number, Listing>>> = {
  [Mod.MainActCollect.Gift]: folder,
  [Mod.MainActCollect.activity]: folder,
  [Mod.MainOther.WeChatGameHub]: onlyOn('WEACHAT'),
  [Mod.AddDesktop.View]: onlyOn('DOUYIN'),
  // A button for each offer that still runs.
  [Mod.GeneOrientation.View]: (row, data) =>
    data.GeneOffers().flatMap((_end, index) => (data.GeneOfferLeft(index) > 0 ? [{ ...row, index }] : [])),
};
