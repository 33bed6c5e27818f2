/*
 * Holds what the weapon announcements share: the lit board, the sound and motion on opening, the
 * name, the icon and the closing tap. A subclass calls `show` from its `InitData`, and can add
 * nodes by spreading `WEAPON_NEWS` into its own `viewNode`.
 */
import { ICON_TYPE } from '../../core/enums/Icons';
import type { WeaponItemModel } from '../../core/model/WeaponItemModel';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { Celebration } from '../../ui/reward/Celebration';
import { nodes } from '../../ui/view/nodes';
import { CommonBoard4, waitForLight } from '../../ui/widget/board/CommonBoard4';
import { UiComponent } from '../../uikit/UiComponent';
import { UiText } from '../../uikit/UiText';

export const WEAPON_NEWS = { Board4: CommonBoard4, Name: UiText, Icon: EGLoader, BtnClose: UiComponent };

/** A popup that shows a weapon in the light, until the player taps anywhere. */
export abstract class WeaponNews extends Celebration {
  override readonly viewNode = nodes(WEAPON_NEWS);

  override DoOpenWaitHandle(): void {
    waitForLight(this, this.viewNode.Board4, { burst: true });
  }

  override OpenCallBack(): void {
    AudioManager.Inst().PlayUIAudio(AudioTag.baoxiangquanbu);
    // The layout's transition of this name zooms and turns the icon and, from 0.3 seconds on,
    // brings in the weapon's name with whatever stands under it.
    this.play('show');
  }

  protected show(weapon: WeaponItemModel | undefined): void {
    const { Name, Icon, BtnClose } = this.viewNode;
    BtnClose.onClick(() => this.closeView());
    UH.SetText(Name, weapon?.name);
    UH.SetIcon(Icon, weapon?.cfg.res_id, ICON_TYPE.WEAPON);
  }
}
