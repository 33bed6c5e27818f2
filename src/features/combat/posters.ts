/*
 * Describes the combat activities as plain data: title, pictures, the key of the function behind
 * each, and the activity it belongs to, if any. allPosters gives the list in display order, and
 * dungeonOf leads from an entry to its dungeon.
 */
import { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { Mod } from '../../core/mod/Mod';
import { Language } from '../../core/text/Language';
import { DungeonType } from './ActivityCombatData';

/** The first two are the numbers of the dungeons. */
export enum PosterType {
  Gold,
  Debris,
  Temple,
  Zombie,
  Challenge,
  Defense,
}

export interface Poster {
  readonly type: PosterType;
  readonly title: string;
  /** A picture of the package "ActivityCombat". */
  readonly icon: string;
  readonly background: string;
  readonly modKey: number;
  /** Absent for a dungeon, which opens by the weekday. */
  readonly activity?: ACTIVITY_TYPE;
}

/**
 * The list is built on each call, so the titles come from Language as it is then, not as it was
 * when the module loaded.
 */
export function allPosters(): readonly Poster[] {
  const { Title1, Title2, Title3, Title4, Title5 } = Language.ActivityCombat;
  const { Gold, Debris, Zombie, EverydayFB } = Mod.ActivityCombat;
  // The order differs from the enum: index 2 holds Zombie, whose type is 3. Look an entry up by
  // its type, not by its position.
  return [
    { type: PosterType.Gold, title: Title1, icon: 'Big40000', background: 'JinBiGuan', modKey: Gold },
    { type: PosterType.Debris, title: Title2, icon: 'GengDuoYingXiongKa', background: 'SuiPianGuan', modKey: Debris },
    {
      type: PosterType.Zombie,
      title: Title4,
      icon: 'JiangShiTuBiao',
      background: 'JiangShiChongChongChong',
      modKey: Zombie,
      activity: ACTIVITY_TYPE.ZombieGoGoGo,
    },
    {
      type: PosterType.Temple,
      title: Title3,
      icon: 'ZhouChangJiFen',
      background: 'ShiLuoShenDian',
      modKey: Mod.LoseTemple.View,
      activity: ACTIVITY_TYPE.LoseTemple,
    },
    {
      type: PosterType.Challenge,
      title: Title5,
      icon: 'MeiRiTaoZhan',
      background: 'MeiRiTaoZhan',
      modKey: EverydayFB,
      activity: ACTIVITY_TYPE.EverydayChallenge,
    },
  ];
}

/**
 * Whatever isn't Debris comes out as Gold, so the result has a meaning only for the two dungeon
 * posters.
 */
export const dungeonOf = ({ type }: Poster): DungeonType =>
  type === PosterType.Debris ? DungeonType.Debris : DungeonType.Gold;
