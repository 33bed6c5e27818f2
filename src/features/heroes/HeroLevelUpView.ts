/*
 * Plays the level-up of a hero that already carries its new level. InitData first shows the state
 * one level below, then OpenCallBack starts sound, effect and two timers. When the card's progress
 * animation reports back, the card changes to the new level and showRow reveals the rows one after
 * another. Once the rows run out, showEnd brings the button to go on and, if the level teaches
 * one, the skill. The order matters because the button stays hidden until that end.
 */
import { Views } from '../../core/mod/Views';
import { HeroData } from '../../core/model/HeroData';
import { HeroDataModel } from '../../core/model/HeroDataModel';
import { heroName } from '../../core/model/heroRows';
import type { HeroSkillData } from '../../core/model/HeroSkillData';
import { Highlight } from '../../core/text/highlight';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { nextGuide } from '../../ui/guide/firstHour';
import { GuideCtrl } from '../../ui/guide/GuideCtrl';
import { BaseItem } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { Celebration } from '../../ui/reward/Celebration';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { wholeScreen } from '../../ui/view/popup';
import { CommonBoard4, waitForLight } from '../../ui/widget/board/CommonBoard4';
import { HeroCell } from '../../ui/widget/cell/HeroCell';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiText } from '../../uikit/UiText';
import { GrowUpGiftData } from '../offers/growGift/GrowUpGiftData';
import { capacitiesOf, type Capacity, CapacityCell } from './capacities';
import { showSkill, skillText } from './heroTexts';

const RISE_EFFECT = 1208020;
const SKILL_EFFECT = 1208017;
/** Seconds between two rows. */
const ROW_PAUSE = 0.15;

/** A row that stays hidden until its turn. */
class CapacityListCell extends BaseItem {
  override readonly viewNode = nodes({ Cell: CapacityCell });

  override SetData(capacity: Capacity): void {
    this.viewNode.Cell.SetData(capacity);
  }

  /**
   * The cell has to be made visible here, since the transition changes only its scale.
   */
  EffShow(): void {
    this.viewNode.Cell.visible = true;
    this.getTransition('ScaleAni')?.play();
  }

  /**
   * This transition belongs to the inner cell, not to the row that wraps it.
   */
  AttrValueScaleAni(): void {
    this.viewNode.Cell.getTransition('AttrValueScaleAni')?.play();
  }
}

class SkillInfo extends BaseItem {
  override readonly viewNode = nodes({ Frame: EGLoader, Icon: EGLoader, SkillDesc: UiText });

  override SetData({ skillid }: HeroSkillData): void {
    showSkill(this.viewNode, skillid);
    UH.SetText(this.viewNode.SkillDesc, skillText(skillid, Highlight.OnCream));
  }
}

/** A hero has reached a new level: its pieces are paid, its attributes follow, and last the skill that it has learnt. */
@BaseView.registView
export class HeroLevelUpView extends Celebration {
  override readonly viewRegcfg = wholeScreen('HeroLevelUp', 'HeroLevelUpView', { IsNotice: true });
  override readonly viewNode = nodes({
    Board: CommonBoard4,
    HeroCell,
    Name: UiText,
    List: UiList,
    SkillInfo,
    RiseEffect: UIEffectShow,
    SkillEffect: UIEffectShow,
    Damage: UiText,
    BtnOnGo: UiButton,
  });
  override readonly extendsCfg = [
    { ResName: 'CapacityListCell', ExtendsClass: CapacityListCell },
    { ResName: 'CapacityCell', ExtendsClass: CapacityCell },
    { ResName: 'SkillInfo', ExtendsClass: SkillInfo },
  ];
  /**
   * Holds a placeholder with id 0 until InitData stores the real hero, which the delayed steps
   * read later.
   */
  private hero = new HeroDataModel(0);

  override InitData(hero: HeroDataModel): void {
    this.hero = hero;
    const { HeroCell, Name, List, Damage, BtnOnGo } = this.viewNode;
    const heroes = HeroData.Inst();
    // Stays hidden while the rows appear; showEnd turns it on.
    BtnOnGo.visible = false;
    BtnOnGo.onClick(() => this.closeView());
    GuideCtrl.Inst().AddGuideUi('HeroInfoLevelUpViewBtnContinue', BtnOnGo);
    // A separate model one level lower feeds the card, so a hero now at level 5 is first shown at
    // 4. The real model takes over after the progress animation.
    HeroCell.SetData(new HeroDataModel(hero.hero_id, hero.level - 1));
    UH.SetText(Name, heroName(hero.data));

    const before = heroes.GetHeroLevelCfg(hero.hero_id, hero.level - 1);
    const now = hero.GetLevelCfg();
    // Without a row for both levels there is nothing to compare, so the list and the damage line
    // are left unfilled. The button already has its handler by then.
    if (!before || !now) return;
    // The rows are built from the old level, and the new attack goes along as a text such as " >
    // 150".
    List.SetData(capacitiesOf(before, ` > ${now.att}`));
    // The total already contains this level's gain, so the gain is taken off to show the value
    // before. Both are in hundredths of a percent: a total of 1250 with a gain of 50 reads
    // "12%+0.5%".
    const gain = now.damage - before.damage;
    Damage.visible = heroes.GetDamageOpen();
    UH.SetText(Damage, `${(heroes.GetAllHeroDamage() - gain) / 100}%+${gain / 100}%`);
  }

  override DoOpenWaitHandle(): void {
    waitForLight(this, this.viewNode.Board, { burst: true });
  }

  override OpenCallBack(): void {
    const { HeroCell, RiseEffect } = this.viewNode;
    // The next guide goes on from the screen behind it.
    if (nextGuide()) Views.Inst().CloseView('HeroInfoView');
    AudioManager.Inst().PlayUIAudio(AudioTag.HeroLevelUp);
    RiseEffect.PlayEff(RISE_EFFECT);
    this.after(0.3, () =>
      HeroCell.ProgressAniShow(() => {
        // From here on the card shows the new level, and the first row follows at once.
        HeroCell.SetData(this.hero);
        this.showRow(0);
      }),
    );
    // Runs on its own timer, 0.03 s after the card's progress starts, and does not wait for that
    // to finish.
    this.after(0.33, () => this.play('LevelUpAni'));
  }

  override CloseCallBack(): void {
    GrowUpGiftData.Inst().GiftViewShow();
    GuideCtrl.Inst().LeadOn();
  }

  /**
   * Shows one row and books the next, until itemAt gives no CapacityListCell for the index; that
   * ends the chain. With three rows they appear at 0, 0.15 and 0.3 s, and showEnd runs at 0.45 s.
   */
  private showRow(index: number): void {
    const row = this.viewNode.List.itemAt(index);
    if (!(row instanceof CapacityListCell)) return this.showEnd();
    row.EffShow();
    // Of the rows, just the second one also swells its added value.
    if (index === 1) row.AttrValueScaleAni();
    this.after(ROW_PAUSE, () => this.showRow(index + 1));
  }

  private showEnd(): void {
    const { SkillInfo, SkillEffect, BtnOnGo } = this.viewNode;
    const skill = this.hero.GetHeroLevelSkill(this.hero.level);
    // Comes before the check for a skill, so that a level that teaches nothing can still be left.
    BtnOnGo.visible = true;
    if (!skill) return;
    SkillInfo.SetData(skill);
    SkillInfo.visible = true;
    SkillEffect.PlayEff(SKILL_EFFECT);
    AudioManager.Inst().PlayUIAudio(AudioTag.HuoDeDaoJu);
    this.play('SkillAni');
  }
}
