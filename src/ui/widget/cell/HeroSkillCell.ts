import { Cfg } from '../../../core/config/Cfg';
import type { CfgSkillData } from '../../../core/config/rows';
import { ICON_TYPE } from '../../../core/enums/Icons';
import { SkillBgQuaCfg } from '../../../core/enums/Items';
import { heroName, heroRow } from '../../../core/model/heroRows';
import { Language } from '../../../core/text/Language';
import { LH } from '../../../core/text/LH';
import { Format } from '../../../core/text/TextHelper';
import { UiText } from '../../../uikit/UiText';
import { BaseItemGB } from '../../list/BaseItem';
import { EGLoader } from '../../res/EGLoader';
import { UH } from '../../res/UIHelper';
import { widget } from '../../view/extensions';
import { nodes } from '../../view/nodes';

export type SkillRow = CfgSkillData;

/** What stands in the corner of a skill's icon: the page of the cell. */
export enum HeroSkillShowType {
  Node,
  Level,
  Count,
  Value,
}

interface SkillRecord {
  skill_id?: number;
  /** The row itself, for skills that are not in the common list. */
  cfg?: SkillRow;
  /** How often the player has it. */
  count?: number;
  level?: number;
  showType?: HeroSkillShowType;
}

/** A skill of the battle as lists show it. */
export class HeroSkillCell {
  readonly cfg: SkillRow | undefined;
  readonly count: number;
  readonly level: number;
  readonly showType: HeroSkillShowType;
  private text: string | undefined;

  constructor({ skill_id = 0, cfg, count = 0, level = 0, showType = HeroSkillShowType.Node }: SkillRecord) {
    // Skills count from 1, by their place.
    this.cfg = cfg ?? Cfg.CfgEntry?.public_entry[skill_id - 1];
    this.count = count;
    this.level = level;
    this.showType = showType;
  }

  static GetDesc(row: SkillRow, times = 1): string {
    const { word, pram1, pram2, pram3, pram4 } = row;
    return Format(LH.GetLangCfgStrById(word), Number(pram1) * times, pram2, pram3, pram4);
  }

  /** The same where the hero is shown already: without its name in front. */
  static descOfOwn(row: SkillRow): string {
    const name = heroName(heroRow(row.hero_id));
    const text = HeroSkillCell.GetDesc(row);
    const rest = name && text.startsWith(name) ? text.slice(name.length).replace(/^[:：]\s*/, '') : text;
    return rest.charAt(0).toUpperCase() + rest.slice(1);
  }

  get icon(): string | number {
    return this.cfg?.icon_res_id ?? 0;
  }

  get iconStr(): string {
    return String(this.cfg?.icon_num ?? '');
  }

  /** Of what the garden itself can do; a hero's skill begins with the hero's name. */
  get name(): string {
    return this.cfg?.name ? LH.GetLangCfgStrById(this.cfg.name) : '';
  }

  /** What the skill does; its first value adds up. */
  get desc(): string {
    this.text ??= this.cfg ? HeroSkillCell.GetDesc(this.cfg, Math.max(1, this.count)) : '';
    return this.text;
  }
}

@widget('CommonItem', 'HeroSkillCellItem')
export class HeroSkillCellItem extends BaseItemGB {
  override readonly viewNode = nodes({
    BG: EGLoader,
    Icon: EGLoader,
    /** The hero whose skill it is. */
    Owner: EGLoader,
    Count: UiText,
    ValueStr: UiText,
    Level: UiText,
  });

  override SetData(skill: HeroSkillCell): void {
    super.SetData(skill);
    const { BG, Icon, Owner, Count, ValueStr, Level } = this.viewNode;
    const hero = skill.cfg?.hero_id ?? 0;
    this.setPage('show_ctrl', skill.showType);
    if (skill.showType === HeroSkillShowType.Level) UH.SetText(Level, Format(Language.Hero.lv, skill.level));
    if (skill.showType === HeroSkillShowType.Count) UH.SetText(Count, skill.count);
    if (skill.showType === HeroSkillShowType.Value) UH.SetText(ValueStr, skill.iconStr);
    UH.SpriteName(BG, 'CommonAtlas', SkillBgQuaCfg[skill.cfg?.color ?? 1] ?? 'PinZhi1');
    UH.SetIcon(Icon, skill.icon, ICON_TYPE.SKILL, undefined, true);
    Owner.visible = hero > 0;
    if (hero) UH.SetIcon(Owner, hero, ICON_TYPE.HEROSMALL, undefined, true);
  }
}
