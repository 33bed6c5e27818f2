import type { CfgSkillData } from '../../core/config/rows';
import { ICON_TYPE } from '../../core/enums/Icons';
import { heroName, heroRow } from '../../core/model/heroRows';
import { Language } from '../../core/text/Language';
import { LH } from '../../core/text/LH';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { HeroSkillCell } from '../../ui/widget/cell/HeroSkillCell';
import { UiObject, UNSEEN } from '../../uikit/UiObject';
import { UiRichText } from '../../uikit/UiRichText';
import { UiText } from '../../uikit/UiText';
import { SP_SKILL_ID_A } from '../state/BattleConst';
import { BattleCtrl } from '../state/BattleCtrl';

/** Texts that are higher than this get smaller letters. */
const ROOM = 110;
const SMALL = 26;
/** Cards beside each other turn over one after the other. */
const NEXT = 0.12;

/** A card that offers a skill entry. */
export class BattleSkillSelectItem extends BaseItemGB {
  override readonly viewNode = nodes({
    Qua: EGLoader,
    QuaCell: EGLoader,
    Icon: EGLoader,
    Hero: EGLoader,
    Name: UiText,
    Value: UiText,
    Desc: UiRichText,
    CountPlate: UiObject,
    Count: UiText,
  });

  override SetData(entry: CfgSkillData, place = 0): void {
    super.SetData(entry);
    const { Qua, QuaCell, Icon, Value, Desc, CountPlate, Count } = this.viewNode;
    this.visible = true;
    this.showWords(entry);
    UH.SpriteName(Qua, 'Battle', `SkillQua${entry.color}`);
    UH.SpriteName(QuaCell, 'Battle', `SkillQuaCell${entry.color}`);
    UH.SetIcon(Icon, entry.icon_res_id, ICON_TYPE.SKILL);
    UH.SetText(Value, entry.icon_num);
    if (Desc.textHeight > ROOM) Desc.fontSize = SMALL;
    const counts = entry.skill_id === SP_SKILL_ID_A;
    CountPlate.visible = Count.visible = counts;
    if (counts) {
      const scene = BattleCtrl.Inst().GetBattleScene();
      UH.SetText(Count, `${Language.Battle.Text1}${scene?.GetHeroCount(entry.pram1, 0) ?? 0}`);
    }
    this.getTransition('turn')?.play(undefined, 1, place * NEXT);
    this.ignoreTaps(UNSEEN.moved + place * NEXT);
  }

  /** A hero's entry shows the hero, and its name as the heading in place of the text's first words; others have their own. */
  private showWords(entry: CfgSkillData): void {
    const { Hero, Name, Desc } = this.viewNode;
    const hero = heroName(heroRow(entry.hero_id));
    this.setPage('owner', hero ? 1 : 0);
    if (hero) UH.SetIcon(Hero, entry.hero_id, ICON_TYPE.HEROSBIG);
    UH.SetText(Name, hero || LH.GetLangCfgStrById(entry.name));
    UH.SetText(Desc, stressNumbers(HeroSkillCell.descOfOwn(entry)));
  }

  /** The entry on the card. */
  get entry(): CfgSkillData | undefined {
    return this._data as CfgSkillData | undefined;
  }
}

/** Tags are left as they are: their colours hold digits, too. */
const stressNumbers = (text: string): string =>
  text.replace(/<[^>]*>|[+-]?\d+(?:\.\d+)?%?/g, (found) =>
    found.startsWith('<') ? found : `<color=#d8400c>${found}</color>`,
  );
