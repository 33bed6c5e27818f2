import { EventCtrl } from '../../core/base/EventCtrl';
import { Cfg } from '../../core/config/Cfg';
import { AdType } from '../../core/enums/Role';
import { isModOpen } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import { Views } from '../../core/mod/Views';
import { RoleData } from '../../core/model/RoleData';
import { Prefskey } from '../../core/storage/Prefskey';
import { Time } from '../../engine/Time';
import { type Tween, tween } from '../../engine/Tween';
import { ViewManager } from '../../ui/view/ViewManager';
import type { UiObject } from '../../uikit/UiObject';
import { BattleData } from '../state/BattleData';
import { BattleEventType } from '../state/BattleEvents';
import { BattleOutside } from '../state/outside';
import { BattleActBtnData } from './BattleActBtn';
import type { BattleNodes } from './battleNodes';

/** The speed that the free trial and the supply card allow. */
const FAST = 3;
/** Where the offers stand: beside the button for special cells, or in its place. */
const BESIDE = 140;
const ALONE = 35;
/** Seconds in the middle of the screen, and on the way to the speed button. */
const SHOWN = 0.75;
const FLY = 1;

const isOpen = (modKey: number): boolean => isModOpen(modKey);
const hadTrial = (): boolean => Prefskey.GetValue(Prefskey.GetBattleFreeSpeedKey()) === '1';

/** The two offers of a higher speed. */
export class SpeedOffers {
  private timer = 0;
  private flight: Tween | undefined;
  private hasCardData = false;

  constructor(private readonly nodes: BattleNodes) {
    nodes.FreeSpeedBtn.onClick(() => this.OnFreeSpeedClick());
    nodes.ActApeedBtn.onClick(() => this.OnActSpeedClick());
  }

  /** A role tries triple speed once; afterwards the supply card is offered. */
  get isShowFreeBtn(): boolean {
    const { isFreeSpeed3 } = BattleData.Inst().battleInfo;
    const isFree = !isFreeSpeed3 && !BattleOutside.Inst().SupplyCard() && !hadTrial();
    return isFree && RoleData.Inst().IsCanAD(AdType.battle_speed) && isOpen(Mod.BattleFreeSpeed.View);
  }

  get isShowActBtn(): boolean {
    const { isFreeSpeed3 } = BattleData.Inst().battleInfo;
    return hadTrial() && !isFreeSpeed3 && !BattleOutside.Inst().SupplyCard() && isOpen(Mod.SevenDayHero.View);
  }

  FlushSpeedScale(): void {
    const { FreeSpeedBtn, ActApeedBtn, SpCellBtn } = this.nodes;
    // What is on its way to the speed button goes on.
    if (this.isFlying) return;
    FreeSpeedBtn.visible = this.isShowFreeBtn;
    ActApeedBtn.visible = this.isShowActBtn;
    FreeSpeedBtn.x = ActApeedBtn.x = SpCellBtn.visible ? BESIDE : ALONE;
    if (ActApeedBtn.visible && !this.hasCardData) {
      this.hasCardData = true;
      ActApeedBtn.SetData(new BattleActBtnData('card/card'));
    }
    if (FreeSpeedBtn.visible) FreeSpeedBtn.Show();
  }

  /** The trial was granted. */
  PlayFreeSpeed(): void {
    this.DoPlayMoveBtn(this.nodes.FreeSpeedBtn, () => this.speedUp());
  }

  /** The player may have bought the card in the middle of the battle. */
  FlushActBtn(): void {
    const { ActApeedBtn } = this.nodes;
    if (!ActApeedBtn.visible || !BattleOutside.Inst().SupplyCard()) return;
    Views.Inst().CloseView('SevenDayHeroView');
    this.DoPlayMoveBtn(ActApeedBtn, () => {
      this.speedUp();
      const data = BattleData.Inst();
      const card = Cfg.CfgSupplyCardData?.supply_card[0];
      for (const id of card ? [card.att_skill, card.spe_skill] : []) {
        const entry = data.GetSkillCfg(id);
        if (entry) data.AddSkill(entry);
      }
    });
  }

  end(): void {
    Time.I.cancel(this.timer);
    this.flight?.kill();
  }

  private get isFlying(): boolean {
    return this.timer !== 0 || this.flight?.isRunning === true;
  }

  private OnFreeSpeedClick(): void {
    if (!BattleData.Inst().battleInfo.isFreeSpeed3) Views.Inst().OpenView('BattleFreeSpeedView');
  }

  private OnActSpeedClick(): void {
    if (!BattleOutside.Inst().SupplyCard()) ViewManager.Inst().OpenViewByKey(Mod.SevenDayHero.View);
  }

  private speedUp(): void {
    BattleData.Inst().battleInfo.globalTimeScaleShow = FAST;
    EventCtrl.Inst().emit(BattleEventType.Speed, FAST);
  }

  /** Shows what was won in the middle of the screen, and lets it fly into the speed button. */
  private DoPlayMoveBtn(button: UiObject, done: () => void): void {
    if (this.isFlying) return;
    const { Mask, AddSpeedBtn } = this.nodes;
    Mask.visible = true;
    button.visible = true;
    const { width = 0, height = 0 } = button.parent ?? {};
    button.setPosition((width - button.width) / 2, (height - button.height) / 2);
    const home = { x: AddSpeedBtn.x, y: AddSpeedBtn.y };
    this.timer = Time.I.after(SHOWN, () => {
      this.timer = 0;
      this.flight = tween({
        from: [button.x, button.y],
        to: [home.x, home.y],
        time: FLY,
        ease: 'sineInOut',
        while: () => !button.isDisposed,
        onUpdate: (x, { values }) => button.setPosition(x, values[1] ?? 0),
        onDone: () => {
          Mask.visible = false;
          button.visible = false;
          AddSpeedBtn.getTransition('speed_btn')?.play();
          done();
        },
      });
    });
  }
}
