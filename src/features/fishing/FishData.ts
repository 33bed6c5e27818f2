import {
  type PB_RoleFishFish,
  PB_RoleFishHistoryInfo,
  type PB_SCRoleFishFishInfo,
  type PB_SCRoleFishInfo,
} from '#proto';
import { flip } from '../../core/base/SmartData';
import { Timer, type TimerHandle } from '../../core/base/Timer';
import { ROLE_SETTING_TYPE } from '../../core/enums/Role';
import { Views } from '../../core/mod/Views';
import { Item } from '../../core/model/Item';
import { RoleData } from '../../core/model/RoleData';
import { Language } from '../../core/text/Language';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { AutoToggle, FishConfig, FishState, StateType } from './FishConfig';
import { FishHoldings } from './FishHoldings';

/** What the cast cycle asks of the server. */
export interface CastRequests {
  SendRoleFishReqFish(): void;
  SendRoleFishReqSell(): void;
  SendRoleFishReqSubTask(): void;
  SendRoleFishReqSetBait(bait: number): void;
}

const isWatched = (): boolean => Views.Inst().IsOpen('FishView');

export const isToggleOn = (toggle: AutoToggle): boolean =>
  RoleData.Inst().GetRoleSystemSetInfo(ROLE_SETTING_TYPE.SettingFishStart + toggle) === 0;

/**
 * The fisher's state, and the cycle of a cast: cast, wait, ask the server what has bitten, reel in, deal with the catch.
 * The cycle lives here and not in a view, so that it goes on while the player is elsewhere.
 */
export class FishData extends FishHoldings {
  /** Set by the controller. */
  Requests: CastRequests | undefined;
  /** The catch is being sold, boxed or handed in: it is not offered again until the server has answered. */
  IsSettling = false;
  private fishTimer: TimerHandle | undefined;

  /** `quiet`: automatic fishing asks, not the player. */
  FishStart(quiet = false): void {
    const flags = this.FlushData;
    // The buttons that would stop it go with the card.
    if (!this.IsCardActive) flags.IsAutoFish = false;
    if ((quiet && !flags.IsAutoFish) || this.OfferCatch()) return;
    if (flags.FishState !== FishState.idle) {
      if (!quiet) Views.Inst().Center(Language.Fish.Main.FishingTips);
    } else if (this.InfoPower === 0) {
      Views.Inst().ItemNotEnoughNotice(this.CfgOtherBreadId);
      flags.IsAutoFish = false;
    } else {
      this.cast();
    }
  }

  AutoFish(): void {
    const isOn = !this.FlushData.IsAutoFish;
    this.FlushData.IsAutoFish = isOn;
    Views.Inst().Center(isOn ? Language.Fish.Main.AutoStart : Language.Fish.Main.AutoEnd);
    if (isOn) this.FishStart(true);
  }

  /** The fisher card halves all times. */
  FishAnimTime(seconds: number = FishConfig.FishAnimTime[this.FlushData.FishState]): number {
    return this.IsCardActive ? seconds / 2 : seconds;
  }

  /** Hands a catch that nobody deals with to the player; false when there is none. */
  OfferCatch(): boolean {
    const { FishState: state } = this.FlushData;
    const isResting = state === FishState.idle || state === FishState.idle3;
    if (!isResting || this.IsSettling || this.InfoFish.fishId === 0) return false;
    this.AutoStop();
    return true;
  }

  /** The popup with the catch has closed. */
  CatchClosed(): void {
    if (this.FlushData.FishState === FishState.idle3) this.rest();
  }

  /** A cast or a sale has got no answer. Nobody knows whether the server has acted, so the fisher waits for the player. */
  NoAnswer(): void {
    this.FlushData.IsAutoFish = false;
    this.IsSettling = false;
    this.rest();
  }

  override SetRoleFishInfo(info: PB_SCRoleFishInfo): void {
    super.SetRoleFishInfo(info);
    if (!this.OfferCatch()) this.CatchClosed();
  }

  SetRoleFishFishInfo({ state, fish }: PB_SCRoleFishFishInfo): void {
    const isRefusal = state === StateType.none && !this.IsSettling && this.FlushData.FishState === FishState.idle2;
    // The next cast would only be refused again.
    if (isRefusal) this.FlushData.IsAutoFish = false;
    this.IsSettling = false;
    this.patch({ fish }, 'FlushCatch');
    this.checkBait();
    if (state === StateType.succ) {
      const caught = this.InfoFish;
      this.reelIn(
        () => this.showFish(),
        () => this.landed(caught),
      );
    } else if (state === StateType.escape) {
      this.reelIn(
        () => {},
        () => this.missed(state),
      );
    } else if (state === StateType.off_line) {
      this.reelIn(
        () => (this.FlushData.LineShow = false),
        () => this.missed(state),
      );
    } else {
      this.rest();
      this.OfferCatch();
    }
  }

  override onSwitch(): void {
    Timer.Inst().CancelTimer(this.fishTimer);
    this.IsSettling = false;
    super.onSwitch();
  }

  private cast(): void {
    this.enter(FishState.paogan);
    this.PlayAudio(AudioTag.huigan);
    this.after(this.FishAnimTime(), () => {
      this.enter(FishState.idle2);
      this.PlayAudio(AudioTag.yugourushui);
      this.after(this.FishAnimTime(), () => this.Requests?.SendRoleFishReqFish());
    });
  }

  /** `surfaces` when the line leaves the water, a moment before `ends`. */
  private reelIn(surfaces: () => void, ends: () => void): void {
    this.enter(FishState.qigan);
    const last = this.FishAnimTime(1);
    this.after(this.FishAnimTime() - last, () => {
      surfaces();
      this.after(last, ends);
    });
  }

  private showFish(): void {
    this.PlayAudio(AudioTag.huodeyu);
    this.FlushData.FishShow = true;
  }

  private landed({ fishId, fishLen }: PB_RoleFishFish): void {
    // First, since the decision goes by what had been caught before.
    this.AutoSell();
    if (fishLen <= (this.InfoHistoryInfo[fishId]?.fishHistoryLen ?? 0)) return;
    this.InfoHistoryInfo[fishId] = PB_RoleFishHistoryInfo.create({ fishHistoryLen: fishLen });
    flip(this.FlushData, 'FlushBookRewardInfo');
  }

  private missed(how: StateType): void {
    if (isWatched()) Views.Inst().Center(Language.Fish.StateShow[how] ?? '');
    this.rest();
  }

  private AutoSell(): void {
    const fish = this.InfoFish;
    const isNews =
      (isToggleOn(AutoToggle.StopAtRecord) && this.IsRecord(fish)) ||
      (isToggleOn(AutoToggle.StopAtNewSpecies) && !this.GetFishActived(fish.fishId));
    // A late answer to an older request may have cleared the catch; the server names it again at the next cast.
    if (fish.fishId === 0) this.rest();
    else if (!this.FlushData.IsAutoFish || isNews) this.AutoStop();
    else if (isToggleOn(AutoToggle.HandInOrders) && this.IsOrdered(fish)) this.Requests?.SendRoleFishReqSubTask();
    else this.Requests?.SendRoleFishReqSell();
  }

  private AutoStop(): void {
    this.FlushData.IsAutoFish = false;
    this.enter(FishState.idle3);
    this.FlushData.FishShow = true;
    if (isWatched() && !Views.Inst().IsOpen('FishGetView')) Views.Inst().OpenView('FishGetView');
  }

  private checkBait(): void {
    const bait = this.CfgBaitInfoByBaitId(this.InfoBaitId);
    if (!bait || bait.bait_id === 0 || Item.GetNum(bait.item_id) > 0) return;
    if (isToggleOn(AutoToggle.StopWithoutBait)) this.FlushData.IsAutoFish = false;
    this.Requests?.SendRoleFishReqSetBait(0);
  }

  private rest(): void {
    this.enter(FishState.idle);
    this.FlushData.FishShow = false;
    this.FlushData.LineShow = true;
    if (this.FlushData.IsAutoFish) this.FishStart(true);
  }

  private enter(state: FishState): void {
    Timer.Inst().CancelTimer(this.fishTimer);
    this.FlushData.FishState = state;
  }

  private after(seconds: number, next: () => void): void {
    this.fishTimer = Timer.Inst().AddRunTimer(next, seconds, 1);
  }

  private PlayAudio(tag: string): void {
    if (isWatched()) AudioManager.Inst().PlaySceneAudio(tag, 0);
  }
}
