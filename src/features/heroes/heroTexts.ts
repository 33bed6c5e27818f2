import { CommonAttriType } from '../../core/enums/Battle';
import { ICON_TYPE } from '../../core/enums/Icons';
import type { HeroRow } from '../../core/model/heroRows';
import type { HeroSkillData } from '../../core/model/HeroSkillData';
import { Language } from '../../core/text/Language';
import { LH } from '../../core/text/LH';
import { Format } from '../../core/text/TextHelper';
import type { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { HeroSkillCell, type SkillRow } from '../../ui/widget/cell/HeroSkillCell';
import type { UiObject } from '../../uikit/UiObject';

/** What the tables mark in a skill's text; it suits neither of our grounds. */
const MARKED = '#036b16';
/** Colours for it, by the ground that the text stands on. */
export const Highlight = { OnCream: '#449a35', OnDark: '#aeff91' } as const;
export type Highlight = (typeof Highlight)[keyof typeof Highlight];

export function skillRow(skill_id: number): SkillRow | undefined {
  return new HeroSkillCell({ skill_id }).cfg;
}

export function skillText(skill_id: number, highlight: Highlight): string {
  return new HeroSkillCell({ skill_id }).desc.replaceAll(MARKED, highlight);
}

/** The other heroes that a skill involves. */
export function linkedHeroes({ skillid, heroid }: HeroSkillData): number[] {
  return String(skillRow(skillid)?.hero_link ?? '')
    .split('|')
    .map(Number)
    .filter((other) => other > 0 && other !== heroid);
}

/** A skill's icon in the frame of its quality. An id without a row leaves both as they are. */
export function showSkill({ Frame, Icon }: { Frame: UiObject; Icon: EGLoader }, skillId: number): void {
  const row = skillRow(skillId);
  if (!row) return;
  UH.SpriteName(Frame, 'CommonAtlas', `PinZhi${row.color}`);
  UH.SetIcon(Icon, row.icon_res_id, ICON_TYPE.SKILL);
}

export const heroName = (row: HeroRow | undefined): string => LH.GetLangCfgStrById(row?.hero_name ?? '');

/** How a hero that is not owned can be had. */
export function lockText(row: HeroRow): string {
  return row.unlock_type === 0 ? Format(Language.Hero.LockDesk, row.unlock) : Language.Hero.activityLock;
}

/** The text of a number in one of the language's lists. */
export const textOf = (texts: Readonly<Record<number, string>>, key: number): string => texts[key] ?? '';

export function showRace(icon: UiObject, race: number): void {
  UH.SpriteName(icon, 'CommonAtlas', `HeroAttr${race}`);
}

/** Attack is an amount; all other attributes count in hundredths of a percent. */
export function attributeValue(type: CommonAttriType, value: number): string {
  return type === CommonAttriType.HarmValue ? String(value) : `${value / 100}%`;
}
