/*
 * Presents a newly gained hero as a short timed scene. InitData fills the view and leaves the card
 * grey; OpenCallBack then starts the sound and the effect and sets two timers, the later of which
 * takes the grey away. Both work on the same HeroCell, so its grey state is what links the two
 * steps. Closing the view passes on to the growth gift.
 */
import type { HeroDataModel } from '../../core/model/HeroDataModel';
import { heroName } from '../../core/model/heroRows';
import { LH } from '../../core/text/LH';
import { DEFAULT_SCREEN_H } from '../../core/util/CfgCommon';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { GuideCtrl } from '../../ui/guide/GuideCtrl';
import { UH } from '../../ui/res/UIHelper';
import { Celebration } from '../../ui/reward/Celebration';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { wholeScreen } from '../../ui/view/popup';
import { CommonBoard4, waitForLight } from '../../ui/widget/board/CommonBoard4';
import { HeroCell } from '../../ui/widget/cell/HeroCell';
import { UiButton } from '../../uikit/UiButton';
import { UiText } from '../../uikit/UiText';
import { GrowUpGiftData } from '../offers/growGift/GrowUpGiftData';

const WAKE_EFFECT = 1208014;
const CARD_Y = 500;

/** A new hero: its card comes up grey, and takes on its colours. */
@BaseView.registView
export class HeroActivateView extends Celebration {
  override readonly viewRegcfg = wholeScreen('HeroLevelUp', 'HeroLevelUpView', { IsNotice: true });
  override readonly viewNode = nodes({
    Board: CommonBoard4,
    HeroCell,
    NewName: UiText,
    HeroDesc: UiText,
    WakeEffect: UIEffectShow,
    BtnOnGo: UiButton,
  });

  override InitData(hero: HeroDataModel): void {
    const { HeroCell, NewName, HeroDesc, BtnOnGo } = this.viewNode;
    this.view.setPage('StateShow', 1);
    BtnOnGo.onClick(() => this.closeView());
    GuideCtrl.Inst().AddGuideUi('HeroActivateViewBtnOnGo', BtnOnGo);
    HeroCell.SetData(hero);
    HeroCell.grayed = true;
    // Half of the height beyond the default screen is added, so the card keeps its distance from
    // the middle. At the default height y is 500; a view 200 taller puts it at 600.
    HeroCell.y = CARD_Y + (this.view.height - DEFAULT_SCREEN_H) / 2;
    UH.SetText(NewName, heroName(hero.data));
    UH.SetText(HeroDesc, LH.GetLangCfgStrById(hero.data?.hero_word ?? ''));
  }

  override DoOpenWaitHandle(): void {
    waitForLight(this, this.viewNode.Board, { burst: true });
  }

  override OpenCallBack(): void {
    const { HeroCell, WakeEffect } = this.viewNode;
    AudioManager.Inst().PlayUIAudio(AudioTag.HeroLevelUp);
    WakeEffect.PlayEff(WAKE_EFFECT);
    // Both delays count from this moment, not from each other: the colours return 1.0 after the
    // animation starts. A change to one delay shifts it against the other.
    this.after(0.4, () => this.play('ActivateAni'));
    this.after(1.4, () => {
      HeroCell.grayed = false;
      AudioManager.Inst().PlayUIAudio(AudioTag.baoxiangquanbu);
    });
  }

  override CloseCallBack(): void {
    // Tied to the closing of the view and not to the click on BtnOnGo, whose handler does no more
    // than close.
    GrowUpGiftData.Inst().GiftViewShow();
  }
}
