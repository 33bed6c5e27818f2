/*
 * Shows the talent row it is opened with: description, quality colour and icon, together with two
 * effects and a sound. It reads nothing from the institute's data, so the caller must pass the row
 * of the level already reached. The button does no more than close the view.
 */
import { ICON_TYPE } from '../../../core/enums/Icons';
import { LH } from '../../../core/text/LH';
import { AudioManager } from '../../../ui/audio/AudioManager';
import { AudioTag } from '../../../ui/audio/AudioTag';
import { UIEffectShow } from '../../../ui/effect/UIEffectShow';
import { EGLoader } from '../../../ui/res/EGLoader';
import { showQuality } from '../../../ui/res/itemIcon';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { UiButton } from '../../../uikit/UiButton';
import { UiText } from '../../../uikit/UiText';
import type { TalentRow } from './InstituteItemData';

/** Presents the level that a research has brought. */
@BaseView.registView
export class InstituteFinishView extends BaseView {
  override readonly viewRegcfg = popup('InstituteFinish', 'InstituteFinishView', { IsNotice: true });
  /**
   * The layout itself names just `CellQua` and `CellIcon`, and hands the name `Desc` to the
   * spotlight as its text.
   */
  override readonly viewNode = nodes({
    OkBtn: UiButton,
    Desc: UiText,
    CellQua: EGLoader,
    CellIcon: EGLoader,
    Effect1: UIEffectShow,
    Effect2: UIEffectShow,
  });

  /**
   * The row's `res_id` is looked up among the skill icons, as in the tree, whatever the talent's
   * type.
   */
  override InitData({ describe, color, res_id }: TalentRow): void {
    const { OkBtn, Desc, CellQua, CellIcon, Effect1, Effect2 } = this.viewNode;
    OkBtn.onClick(() => this.closeView());
    UH.SetText(Desc, LH.GetLangCfgStrById(describe));
    showQuality(CellQua, color);
    UH.SetIcon(CellIcon, res_id, ICON_TYPE.SKILL);
    Effect1.PlayEff(1208105);
    Effect2.PlayEff(1208018);
    AudioManager.Inst().Play(AudioTag.HeroLevelUp);
  }
}
