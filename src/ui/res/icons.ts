/*
 * Turns an icon's kind and id into the path of its picture; nothing is loaded here. Two builders
 * each fix a folder and return a function that still waits for the id, and the table holds one
 * such function per kind. The table's type demands an entry for each `ICON_TYPE`, so a new kind
 * does not compile without a folder.
 */
import { ICON_TYPE } from '../../core/enums/Icons';

type IconPath = (id: number | string) => string;

/**
 * The id goes in unchecked: `icon('role')(12)` gives `loader/icon/role/12`, and an empty id leaves
 * a path that ends in a slash.
 */
const icon =
  (folder: string): IconPath =>
  (id) =>
    `loader/icon/${folder}/${id}`;

const scene =
  (folder: string): IconPath =>
  (id) =>
    `loader/scene/${folder}/${id}`;

/** Where the picture of an icon lies, by the icon's kind. */
export const IconGeterFuncs: Readonly<Record<ICON_TYPE, IconPath>> = {
  [ICON_TYPE.ITEM]: icon('item'),
  [ICON_TYPE.ACT]: icon('act'),
  [ICON_TYPE.ROLE]: icon('role'),
  [ICON_TYPE.TASK]: icon('task'),
  [ICON_TYPE.MainFB]: icon('main_fb'),
  [ICON_TYPE.SKILL]: icon('skill'),
  [ICON_TYPE.CHALLENGE_RULE]: icon('challenge_rule'),
  [ICON_TYPE.GROWPACK]: icon('growpack'),
  [ICON_TYPE.SHOPGIFT]: icon('shop_gift'),
  [ICON_TYPE.HEROEFFECT]: icon('hero_effect'),
  [ICON_TYPE.HEROSMALL]: icon('hero_small'),
  [ICON_TYPE.HERODRAWING]: icon('hero_drawing'),
  [ICON_TYPE.REMAINS]: icon('yiwu'),
  [ICON_TYPE.HEADFRAME]: icon('head'),
  [ICON_TYPE.SPICON]: icon('sp_icon'),
  [ICON_TYPE.HEROSBIG]: icon('hero_big'),
  [ICON_TYPE.HEROSMAIN]: icon('hero_main'),
  [ICON_TYPE.ACTIVITYCOMBAT]: icon('activity_combat'),
  [ICON_TYPE.HEADICON]: icon('head_icon'),
  [ICON_TYPE.SCENE_CELL]: scene('cell'),
  [ICON_TYPE.HERO_TRIAL]: icon('hero_sy'),
  [ICON_TYPE.ARENA_RANK]: icon('arena'),
  [ICON_TYPE.ARENA_RANK_SAMLL]: icon('arena_small'),
  [ICON_TYPE.ARENA_SKIN]: scene('arena'),
  [ICON_TYPE.ARENA_SKIN_ATT]: icon('arena_changjing'),
  [ICON_TYPE.DrawCard]: icon('draw_card'),
  [ICON_TYPE.WEAPON]: icon('hunqi'),
  [ICON_TYPE.WEAPON_ICON]: icon('hunqi'),
};
