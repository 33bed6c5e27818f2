/*
 * Moves one resource along its track until the slot's endTime. SetData takes the slot's entry,
 * draws the tug and passes on to roll, which derives the position from the time left; arrive then
 * asks the server for the new state and the load. stop runs before each new entry, on arrival and
 * on destruction, so an item does not have two timers at work. A click leads to the resource
 * window through openSlot.
 */
import { PB_SCTerritoryItemNode } from '#proto';
import { Timer, TimerHandle } from '../../core/base/Timer';
import { Views } from '../../core/mod/Views';
import { Language } from '../../core/text/Language';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { FormatTimeLeft, TimeFormatType } from '../../core/util/TimeFormat';
import { GuideCtrl } from '../../ui/guide/GuideCtrl';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { RAILS_LOWER, TIME_AT } from './roads';
import { TerritoryConfig } from './TerritoryConfig';
import { TerritoryCtrl } from './TerritoryCtrl';
import { isMe, TerritoryData } from './TerritoryData';
import { TUG_NODES, TugItem } from './TugItem';

/** The slot that the guide points at. */
export const GUIDE_SLOT = 2;
/** Seconds between two steps of a resource that is pulled. */
const STEP = 0.25;

/** A slot of the hub: its resource rolls along the track while carts pull it. */
export class TerritoryViewMainPanelShowItem extends TugItem {
  /**
   * This replaces the base class's nodes, so TUG_NODES must be spread in: ShowTug still needs
   * them.
   */
  override readonly viewNode = nodes({
    ...TUG_NODES,
    bg: UiObject,
    GpRail: UiObject,
    GpTime: UiObject,
    TimeShow: UiText,
  });
  private slot: PB_SCTerritoryItemNode | undefined;
  private timer: TimerHandle | undefined;

  override InitData(): void {
    // Reads the field at the time of the click, so one handler serves whatever entry the item
    // holds by then.
    this.viewNode.BtnRes.onClick(() => this.slot && openSlot(this.slot));
  }

  override SetData(slot: PB_SCTerritoryItemNode | undefined): void {
    // The same entry is handed over again with every message; starting anew would put it back to where it was then.
    if (slot && slot === this.slot) return;
    super.SetData(slot);
    this.slot = slot;
    // Comes before the check for an empty slot, so that a slot which loses its entry also loses
    // its timer.
    this.stop();
    this.visible = slot !== undefined;
    if (!slot) return;
    const { defenderEfficiency: home, attackerEfficiency: away } = slot;
    this.ShowTug(
      slot.seq,
      { carts: slot.defenderNum, role: TerritoryData.Inst().InfoRoleInfo, wins: home > away },
      { carts: slot.attackerNum, role: slot.attackerInfo, wins: away > home },
    );
    // Must follow ShowTug, which has just set the button's visibility by whether the resource is
    // known.
    this.viewNode.bg.visible = this.viewNode.BtnRes.visible;
    if (slot.index === GUIDE_SLOT) GuideCtrl.Inst().AddGuideUi('TerritoryViewBtnRes3', this.viewNode.BtnRes);
    // Equal efficiencies roll to the attacker's end, though neither side then shows an arrow.
    this.roll(slot, home > away ? 0 : 1);
  }

  override onDestroy(): void {
    this.stop();
    super.onDestroy();
  }

  /** `goal` is 0 for the owner's end of the track and 1 for the attacker's. */
  private roll({ index, pos, endTime }: PB_SCTerritoryItemNode, goal: 0 | 1): void {
    const start = pos / TerritoryData.Inst().CfgOtherGridMax;
    const [x0, y0] = TerritoryConfig.PosDef[index] ?? [0, 0];
    const [x1, y1] = TerritoryConfig.PosAttack[index] ?? [0, 0];
    const { GpRail, GpTime } = this.viewNode;
    const lower = RAILS_LOWER[index] ?? 0;
    // `part` runs from 0 at the owner's end to 1 at the attacker's. With ends at x 100 and 500, a
    // part of 0.25 puts the item at 200 and shifts the time back by the same 100, so it stays
    // still on screen.
    const place = (part: number): void => {
      const [x, y] = [(x1 - x0) * part, (y1 - y0) * part];
      this.setPosition(x0 + x, y0 + y);
      // The time stays at the owner's end, where nothing rolls over it.
      GpTime.setPosition(TIME_AT.x - x, TIME_AT.y + lower - y);
    };
    GpRail.y = lower;
    const left = (): number => endTime - TimeCtrl.Inst().ServerTime;
    const whole = left();
    place(start);
    // A slot whose end has passed, or that has none ahead, just stands at its place. This also
    // keeps `whole` from being 0 in the division below.
    if (whole <= 0) return;
    const tick = (): void => {
      UH.SetText(this.viewNode.TimeShow, FormatTimeLeft(Math.ceil(left()), TimeFormatType.TYPE_TIME_0));
      // Works from the time left and adds nothing up, so a late tick causes no drift. From start
      // 0.2 to goal 1 with half the time left, the part is 1 - 0.8 * 0.5 = 0.6.
      place(goal + ((start - goal) * left()) / whole);
    };
    tick();
    GpTime.visible = true;
    this.getTransition('pull')?.play(undefined, -1);
    this.timer = Timer.Inst().AddCountDownCT(tick, () => this.arrive(), endTime, STEP);
  }

  private arrive(): void {
    this.stop();
    const ctrl = TerritoryCtrl.Inst();
    ctrl.SendTerritoryReqInfo();
    // The timer can end while the hub is closed but kept. The load is then marked for the next
    // Start and not fetched now.
    if (Views.Inst().IsOpen('TerritoryView')) ctrl.SendTerritoryReqFetchReward();
    else TerritoryData.Inst().FetchReward = true;
  }

  private stop(): void {
    Timer.Inst().CancelTimer(this.timer);
    this.getTransition('pull')?.stop();
    this.viewNode.GpTime.visible = false;
  }
}

function openSlot(slot: PB_SCTerritoryItemNode): void {
  // On a visit, a slot with another player's carts cannot be entered, but one with the player's
  // own can, to change their number. At home an attacked slot still opens, since the owner may
  // defend it.
  const isTaken = !TerritoryData.Inst().IsMyTerritory && slot.attackerNum > 0 && !isMe(slot.attackerInfo);
  if (isTaken) Views.Inst().Center(Language.Territory.Res.LootingTips);
  else Views.Inst().OpenView('TerritoryResView', slot);
}
