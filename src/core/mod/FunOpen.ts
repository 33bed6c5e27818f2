import { CommonEvent } from '../base/CommonEvent';
import { EventCtrl } from '../base/EventCtrl';
import { careFor } from '../base/SMDHandle';
import { Timer, type TimerHandle } from '../base/Timer';
import { Cfg } from '../config/Cfg';
import type { StartTables } from '../config/StartTables';
import { Outside } from '../model/Outside';
import { RoleData } from '../model/RoleData';
import { BaseCtrl } from '../net/BaseCtrl';
import { LocalStorageHelper } from '../storage/LocalStorageHelper';
import { ofRole } from '../storage/Prefskey';
import { Language } from '../text/Language';
import { Format } from '../text/TextHelper';
import { FunAct } from './FunAct';
import { Mod } from './Mod';
import { Views } from './Views';

type FunOpenRow = StartTables['CfgFunOpen']['funopen'][number];
type AdaptRow = StartTables['CfgAgentAdapt']['agent_adapt'][number];
type Check = (modKey: number, open: boolean) => void;

/** For `checkAudit`: all that is for sale. */
const FOR_SALE = 1;

/** What a package must allow before it is shown at all. */
const SHIELDS: readonly (readonly [keyof AdaptRow & ('yxq_xs' | 'yqhy_xs' | 'sz_kefu'), number])[] = [
  ['yxq_xs', Mod.MainOther.Setting],
  ['yqhy_xs', Mod.InviteFriend.View],
  ['sz_kefu', Mod.MainOther.KF],
];

/** Decides which modules are open to the player, and announces those that have just opened. */
export class FunOpen extends BaseCtrl {
  /** What is hidden while the host reviews the package: 1 all that is for sale, 2 the offer after a battle, or modules. */
  static readonly audit_check: Readonly<Record<number, number>> = Object.fromEntries(
    [
      1,
      2,
      Mod.SevenDayHero.View,
      Mod.AdFree.View,
      Mod.GrowPass.View,
      Mod.OpenServiceSevenDay.View,
      Mod.RoundActivity.View,
      Mod.SavingPot.View,
      Mod.GrowUpGift.View,
      Mod.NewPack.View,
      Mod.FirstCharge.View,
      Mod.SevenDaysPack.View,
      Mod.LimitedRecharge.View,
      Mod.GeneGift.View,
      Mod.DeepCeleGift.View,
      Mod.DevilWarorder.View,
      Mod.TerritoryModGift.View,
      Mod.GeneOrientation.View,
      Mod.HouZai.View,
      Mod.DrawCard.View,
      Mod.Arena.View,
      Mod.Fish.Card,
    ].map((key) => [key, 0]),
  );
  static readonly FunAct = FunAct;

  private readonly shields = new Set<number>();
  private readonly checks = new Map<number, Check>();
  private noticeTimer: TimerHandle | undefined;

  override initCtrl(): void {
    careFor(this.handleCollector, RoleData.Inst().FlushData, () => this.OnFunOpenChange(), 'FlushRoleInfo');
    const events = EventCtrl.Inst();
    events.on(CommonEvent.FIRST_GET_SEVER_TIME, this.ShieldCheck, this, true);
    events.on(CommonEvent.FIRST_GET_SEVER_TIME, this.OnFunOpenChange, this, true);
  }

  /** `content` says what opens a closed module; it is empty when nothing does. */
  GetFunIsOpen(modKey: number): { is_open: boolean; content: string } {
    const row = this.GetFunOpenModCfg(modKey);
    const role = RoleData.Inst();
    if (!this.checkShield(modKey) || !this.checkAudit(modKey)) return closed('');
    if (row && !role.IsBarrierPass(row.open_barrier)) return closed(Format(Language.MainFB.LockShow, row.open_barrier));
    if (row && role.InfoRoleLevel < row.open_level) return closed(Format(Language.FunOpen.LevelTip, row.open_level));
    return { is_open: true, content: '' };
  }

  IsBarrierPass(stage: number): boolean {
    return RoleData.Inst().IsBarrierPass(stage);
  }

  GetFunOpenModCfg(modKey: number): FunOpenRow | undefined {
    return modKey ? Cfg.CfgFunOpen?.funopen.find((row) => row.client_id === modKey) : undefined;
  }

  /** False for what this package may not show. */
  checkShield(modKey = 0): boolean {
    return !this.shields.has(modKey);
  }

  /** False for what the review hides. */
  checkAudit(key = 0): boolean {
    return !(key in FunOpen.audit_check && Outside.Inst().InReview());
  }

  /** Calls `check` whenever the module may have opened or closed; the first one of a key stays. */
  RgCheckFunc(modKey: number, check: Check): void {
    if (!this.checks.has(modKey)) this.checks.set(modKey, check);
  }

  ClearRgFunc(modKey: number): void {
    this.checks.delete(modKey);
  }

  /** Shows the next unlock notice that is due, or hands on when there is none. */
  OnFunOpenViewShow(force = false): void {
    const role = RoleData.Inst();
    if (force) {
      role.ShowLevelUp = false;
    } else if (role.ShowLevelUp || Outside.Inst().HasBattle()) {
      role.ShowFunOpen = true;
      return;
    }
    role.ShowFunOpen = false;
    const shown = this.GetFunOpenShowMod();
    const due = Cfg.CfgFunOpen?.funopen.find(
      ({ client_id, interface: announced }) =>
        announced &&
        !shown.includes(client_id) &&
        (Outside.Inst().CountDown(client_id) ?? 1) > 0 &&
        this.GetFunIsOpen(client_id).is_open,
    );
    if (due) Views.Inst().OpenView('FunUnlockView', due);
    else Outside.Inst().AfterUnlockNotices();
  }

  /** The player has seen the notice of a module. */
  OnFunOpenViewChange(modKey: number): void {
    Timer.Inst().CancelTimer(this.noticeTimer);
    this.noticeTimer = Timer.Inst().AddRunTimer(() => this.OnFunOpenViewShow(), 0.5, 1);
    LocalStorageHelper.PrefsString(shownKey(), JSON.stringify([...this.GetFunOpenShowMod(), modKey]));
  }

  /** The modules whose notice this role has seen on this device. */
  GetFunOpenShowMod(): number[] {
    try {
      const stored: unknown = JSON.parse(LocalStorageHelper.PrefsString(shownKey()) || '[]');
      return Array.isArray(stored) ? stored.map(Number) : [];
    } catch {
      return [];
    }
  }

  private ShieldCheck(): void {
    this.shields.clear();
    const row = Cfg.CfgAgentAdapt?.agent_adapt.find(({ spid }) => spid === Outside.Inst().PackageSpid());
    for (const [column, modKey] of row ? SHIELDS : []) if (!row?.[column]) this.shields.add(modKey);
  }

  private OnFunOpenChange(): void {
    for (const [modKey, check] of this.checks) check(modKey, this.GetFunIsOpen(modKey).is_open);
  }
}

const closed = (content: string) => ({ is_open: false, content });
const shownKey = (): string => ofRole('FunUnlockView');

export const isModOpen = (modKey: number): boolean => FunOpen.Inst().GetFunIsOpen(modKey).is_open;

/** The stage that opens a module. */
export const stageOf = (modKey: number): number => FunOpen.Inst().GetFunOpenModCfg(modKey)?.open_barrier ?? 0;

/** A package that is under review shows nothing that costs money. */
export const maySell = (): boolean => FunOpen.Inst().checkAudit(FOR_SALE);
