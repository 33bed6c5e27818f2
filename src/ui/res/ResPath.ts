/** Skill effects come in a form for each quality. */
const SKILL_FOLDERS: Readonly<Record<number, string>> = { 1: 'greenheros/', 2: 'blueheros/', 3: 'purpleheros/' };

type Id = number | string;

/** Where things lie among the game's files. */
export const ResPath = {
  UIEffect: (id: Id) => `effect/ui/${id}`,
  Spine: (path: string) => `spine/${path}`,
  Buff: (id: Id) => `effect/buff/${id}`,
  SkillAsset: (id: Id) => `skill_asset/${id}`,
  SkillEffect: (id: Id, quality?: number) => `effect/${SKILL_FOLDERS[quality ?? 0] ?? ''}${id}`,
  Monster: (id: Id) => `actors/monster/${id}`,
  Fish: (id: Id) => `spine/fish/${id}`,
  FishTool: (skin: string) => `fish/${skin}`,
  RoleIcon: (id: Id) => `loader/icon/role/${id}/spriteFrame`,
  UIPackage: (name: string) => `ui/${name}/${name}`,
  Audio: (name: string) => `audio/${name}`,
  Shader: (name: string) => `effect/shader/${name}`,
  /** The ending tells hosts that look at the address what they get. */
  WxAvatar: (url: string) => `${url}?aaa=aa.jpg`,
} as const;
