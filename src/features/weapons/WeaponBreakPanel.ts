/*
 * Shows what a weapon gains by its next step and what that costs, and sends the request for it.
 * The fixed costs come from the weapon, while the fragments picked by the player live in the
 * shared `WeaponData`: this panel reads them at each redraw, sends them with the request and then
 * clears them.
 */
import { HeroReqType } from '../../core/enums/Heroes';
import { HeroCtrl } from '../../core/model/HeroCtrl';
import { WeaponData } from '../../core/model/WeaponData';
import { WeaponFlag, type WeaponItemModel } from '../../core/model/WeaponItemModel';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { nodes } from '../../ui/view/nodes';
import { UiButton } from '../../uikit/UiButton';
import { UNSEEN } from '../../uikit/UiObject';
import {
  showStepChange,
  STEP_CHANGE,
  WeaponBreakUnlockSkill,
  WeaponIconShow,
  WeaponNeedStuffInfo,
} from './weaponItems';
import { isReady, WeaponTabPanel } from './WeaponTabPanel';

/** At the cap of its step a weapon breaks through to the next one. */
export class WeaponBreakPanel extends WeaponTabPanel {
  override readonly viewNode = nodes({
    Weapon: WeaponIconShow,
    ...STEP_CHANGE,
    Unlock: WeaponBreakUnlockSkill,
    StuffInfo: WeaponNeedStuffInfo,
    BtnBreak: UiButton,
  });

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.BtnBreak.onClick(() => this.weapon && this.breakThrough(this.weapon));
  }

  /** It comes where the button for the next level was. */
  override OnVisible(): void {
    // A quick run of taps on that button could otherwise land here and spend materials unasked.
    this.viewNode.BtnBreak.ignoreTaps(UNSEEN.changed);
  }

  protected show(weapon: WeaponItemModel): void {
    const { Unlock, StuffInfo, BtnBreak } = this.viewNode;
    const { stageCfg, nextStageCfg } = weapon;
    const data = WeaponData.Inst();
    const num = stageCfg?.any_debris_num ?? 0;
    // The slot for freely chosen fragments has item id 0 and carries both amounts: with 10 needed
    // and 4 picked it is num 10, hasNum 4. A step that asks for none gets no slot.
    const freeSlot = num > 0 ? [{ item_id: 0, num, hasNum: data.GetCurSelNum() }] : [];
    showStepChange(this.viewNode, stageCfg, nextStageCfg);
    this.setPage('show_type', Number(weapon.isStageMax));
    if (nextStageCfg) Unlock.SetData(nextStageCfg);
    StuffInfo.SetData({ stuffList: weapon.isNeedStage ? [...weapon.stageCost, ...data.StuffList, ...freeSlot] : [] });
    BtnBreak.grayed = weapon.GetUpStageFlag() !== WeaponFlag.Ready;
  }

  /** Whether enough fragments are picked is for the server to say. */
  private breakThrough(weapon: WeaponItemModel): void {
    if (!isReady(weapon.GetUpStageFlag())) return;
    const data = WeaponData.Inst();
    // Read before the list is cleared below. Picks of 3 of item 501 and 2 of item 502 are sent
    // after the weapon's id as 501, 3, 502, 2.
    const picked = data.StuffList.flatMap(({ item_id, num }) => [item_id, num]);
    HeroCtrl.Inst().SendHeroReq(HeroReqType.WEAPON_STEPS_UP, [weapon.id, ...picked]);
    data.ClearStuffItem();
    AudioManager.Inst().PlayUIAudio(AudioTag.HeroLevelUp);
  }
}
