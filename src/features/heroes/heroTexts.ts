import { ICON_TYPE } from '../../core/enums/Icons';
import type { HeroRow } from '../../core/model/heroRows';
import type { HeroSkillData } from '../../core/model/HeroSkillData';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import type { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { showQuality } from '../../ui/res/itemIcon';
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
  const row = skillRow(skill_id);
  return row ? HeroSkillCell.descOfOwn(row).replaceAll(MARKED, highlight) : '';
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
  showQuality(Frame, row.color);
  UH.SetIcon(Icon, row.icon_res_id, ICON_TYPE.SKILL);
}

/** How a hero that is not owned can be had. */
export function lockText(row: HeroRow): string {
  return row.unlock_type === 0 ? Format(Language.Hero.LockDesk, row.unlock) : Language.Hero.activityLock;
}
