import { numbers } from '../../../config/row';
import { ICON_TYPE } from '../../core/enums/Icons';
import type { HeroRow } from '../../core/model/heroRows';
import type { HeroSkillData } from '../../core/model/HeroSkillData';
import { type Highlight, highlighted } from '../../core/text/highlight';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import type { EGLoader } from '../../ui/res/EGLoader';
import { showQuality } from '../../ui/res/itemIcon';
import { UH } from '../../ui/res/UIHelper';
import { HeroSkillCell, type SkillRow } from '../../ui/widget/cell/HeroSkillCell';
import type { UiObject } from '../../uikit/UiObject';

export function skillRow(skill_id: number): SkillRow | undefined {
  return new HeroSkillCell({ skill_id }).cfg;
}

export function skillText(skill_id: number, highlight: Highlight): string {
  const row = skillRow(skill_id);
  return row ? highlighted(HeroSkillCell.descOfOwn(row), highlight) : '';
}

/** The other heroes that a skill involves. */
export function linkedHeroes({ skillid }: HeroSkillData): number[] {
  return numbers(skillRow(skillid)?.hero_link ?? '');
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
