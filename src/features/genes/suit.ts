import { SUIT_NEEDS, suitSkills } from '../../core/model/geneRows';
import { HeroData } from '../../core/model/HeroData';
import { Highlight } from '../../core/text/highlight';
import { Language } from '../../core/text/Language';
import { LH } from '../../core/text/LH';
import { Format } from '../../core/text/TextHelper';
import { BaseItem } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { nodes, optional } from '../../ui/view/nodes';
import { UiText } from '../../uikit/UiText';
import { skillText } from '../heroes/heroTexts';

interface Tier {
  skill: number;
  /** From 1. */
  tier: number;
  needed: number;
  count: number;
}

export const suitName = (heroId: number): string =>
  LH.GetLangCfgStrById(HeroData.Inst().GetGeneSuitCfg(heroId)?.suit_name ?? '');

/** The tiers of a hero's suit, of which `count` genes are worn. */
export function suitTiers(heroId: number, count: number): Tier[] {
  const skills = suitSkills(HeroData.Inst().GetGeneSuitCfg(heroId));
  return skills.map((skill, at) => ({ skill, tier: at + 1, needed: SUIT_NEEDS[at] ?? 0, count }));
}

/** A tier as a row. On the dark tip, what it needs has a text of its own; elsewhere that follows the name. */
export class Inherit extends BaseItem {
  override readonly viewNode = nodes({ Icon: EGLoader, Name: UiText, Word: UiText, Lock: optional(UiText) });

  override SetData({ skill, tier, needed, count }: Tier): void {
    const { Icon, Name, Word, Lock } = this.viewNode;
    const { Inherit1, Inherit2, Inherit3, suit } = Language.Hero;
    const name = [Inherit1, Inherit2, Inherit3][tier - 1] ?? '';
    const lock = count < needed ? Format(suit, needed) : '';
    UH.SpriteName(Icon, 'HeroInfo', `${lock ? 'ChuanChengAn' : 'ChuanCheng'}${tier}`);
    UH.SetText(Word, skillText(skill, Lock ? Highlight.OnDark : Highlight.OnCream));
    UH.SetText(Name, Lock ? name : name + lock);
    UH.SetText(Lock, lock);
  }
}
