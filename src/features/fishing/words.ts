import type { FishRow } from '../../../config/fish';
import { COLORS } from '../../core/enums/Colors';
import { Item } from '../../core/model/Item';
import { Language } from '../../core/text/Language';
import { LH } from '../../core/text/LH';
import { Format } from '../../core/text/TextHelper';
import { TOOL_TYPES } from './FishConfig';
import { FishData } from './FishData';

// What several fishing screens say about fish, baits and tools.

const FISHER_LINE = 4;

/** By quality or stars, 1 to 5. */
export const fishColor = (quality: number): number =>
  [COLORS.FishQua2, COLORS.FishQua3, COLORS.FishQua4, COLORS.FishQua5][quality - 2] ?? COLORS.FishQua1;

export const fishName = (fish: FishRow<'fish_info'>): string => LH.GetLangCfgStrById(fish.name);

/** The default bait never runs out. */
export const baitCount = ({ bait_id, item_id }: FishRow<'bait_info'>): string =>
  bait_id === 0 ? Language.Fish.Tool.Infinite : String(Item.GetNum(item_id));

/** What a bait lures, and by how much; `formats` has a text for each effect. */
export function baitLine(
  { bait_effect, parm1, parm2 }: FishRow<'bait_info'>,
  formats: readonly string[] = Language.Fish.BaitInfo.AttrShowBait,
): string {
  const species = FishData.Inst().CfgFishInfoByFishId(parm1);
  const subjects = ['', Language.Fish.TypeShow[parm1], species && fishName(species), Language.Fish.QuaShow[parm1]];
  const chance = `${parm2 > 0 ? '+' : '-'}${Math.abs(parm2) / 100}`;
  return Format(formats[bait_effect] ?? '', subjects[bait_effect] ?? '', chance);
}

export const skinLine = ({ image_type, image_name, parm }: FishRow<'tool_image'>): string =>
  Format(Language.Fish.Fashion.AttrShow[image_type - 1] ?? '', LH.GetLangCfgStrById(image_name), parm / 100);

/** The bonus of a tool at its level, with that of its skin. */
export function toolLine(type: number): string {
  const tool = FishData.Inst().GetTool(type);
  return Format(Language.Fish.AttrShow[type - 1] ?? '', ((tool?.cur.pram ?? 0) + (tool?.skin?.parm ?? 0)) / 100);
}

/** Every bonus in force, a line each. */
export function GetAttrShowList(): string[] {
  const data = FishData.Inst();
  const level = data.CfgFisherLevelByLevel(data.InfoLevel);
  const bait = data.InfoBaitId > 0 ? data.CfgBaitInfoByBaitId(data.InfoBaitId) : undefined;
  return [
    ...(level ? [Format(Language.Fish.AttrShow[FISHER_LINE] ?? '', level.level_add / 100)] : []),
    ...TOOL_TYPES.slice(0, data.InfoToolInfo.length).map(toolLine),
    ...(bait ? [baitLine(bait, Language.Fish.AttrShowBait)] : []),
  ];
}
