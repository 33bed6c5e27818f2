/*
 * Serves the weapon's second tab before activation and while levels can be raised: `showTypeOf`
 * picks the page, `show` fills in the costs and the button, and BtnUp activates or raises. Raising
 * sends its request at once, while activating first plays an effect for `WAKING` seconds and then
 * sends. `isWaking` and `delay` watch over that interval, so that repeated presses, or closing the
 * window, still lead to one request.
 */
import { Timer, type TimerHandle } from '../../core/base/Timer';
import { HeroReqType } from '../../core/enums/Heroes';
import { Views } from '../../core/mod/Views';
import { HeroCtrl } from '../../core/model/HeroCtrl';
import { heroName, heroRow } from '../../core/model/heroRows';
import { WeaponFlag, type WeaponItemModel } from '../../core/model/WeaponItemModel';
import { Language } from '../../core/text/Language';
import { spaced } from '../../core/text/spaced';
import { Format } from '../../core/text/TextHelper';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { UiButton } from '../../uikit/UiButton';
import { UiText } from '../../uikit/UiText';
import { HorcruxesActivityCtrl } from './HorcruxesActivityCtrl';
import { showValues, type Stuff, WeaponIconShow, WeaponNeedStuffInfo, WeaponViewAttItem } from './weaponItems';
import { isReady, WeaponTabPanel } from './WeaponTabPanel';

const WAKE_EFFECT = 1009011;
const LEVEL_EFFECT = 1208140;
/** Seconds from the press to the request that activates the weapon. */
const WAKING = 2;

/**
 * The numbers are handed to `setPage` as pages of `show_type`, so the order here must match the
 * layout.
 */
enum ShowType {
  LevelUp,
  Activate,
  Max,
  NeedsStep,
}

/**
 * The order of the checks matters: an inactive weapon gives `Activate` whatever else holds, and
 * one at its maximum gives `Max` even if `isNeedStage` is set.
 */
function showTypeOf(weapon: WeaponItemModel): ShowType {
  if (!weapon.active) return ShowType.Activate;
  if (weapon.isMax) return ShowType.Max;
  return weapon.isNeedStage ? ShowType.NeedsStep : ShowType.LevelUp;
}

/** Activates the weapon, and then raises it level by level. */
export class WeaponUpPanel extends WeaponTabPanel {
  override readonly viewNode = nodes({
    Weapon: WeaponIconShow,
    Effects: UIEffectShow,
    Level: UiText,
    Attack: WeaponViewAttItem,
    Speed: WeaponViewAttItem,
    StuffInfo: WeaponNeedStuffInfo,
    BtnUp: UiButton,
  });
  /** From the press that activates until the server's answer. */
  private isWaking = false;
  /**
   * Set only while the timer runs; `onDestroy` takes it as the sign that the request has still to
   * be sent.
   */
  private delay: TimerHandle | undefined;

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.BtnUp.onClick(() => {
      const { weapon } = this;
      if (weapon?.active) this.raise(weapon);
      else if (weapon) this.wake(weapon);
    });
  }

  /** Not at each redraw: an answer that redraws the panel would ask again without end. */
  override OnVisible(): void {
    if (this.weapon) HorcruxesActivityCtrl.Inst().SendOpenHorcruxesUI(this.weapon.id);
  }

  /** A player who closes the window meanwhile has still asked for the weapon. */
  override onDestroy(): void {
    if (this.delay) this.sendWake();
    super.onDestroy();
  }

  protected show(weapon: WeaponItemModel): void {
    const { Level, StuffInfo, BtnUp } = this.viewNode;
    const type = showTypeOf(weapon);
    // Only these two pages have a cost; `Max` and `NeedsStep` find no entry and get an empty list.
    const costs: Partial<Record<ShowType, readonly Stuff[]>> = {
      [ShowType.Activate]: weapon.cfg.unlock,
      [ShowType.LevelUp]: weapon.upCost,
    };
    this.setPage('show_type', type);
    UH.SetText(Level, Format(Language.Hero.lv, weapon.level));
    showValues(this.viewNode, weapon);
    StuffInfo.SetData({ stuffList: costs[type] ?? [] });
    UH.SetText(BtnUp, spaced(weapon.active ? Language.Weapon.Tab3 : Language.Weapon.Tab2));
    // `raise` and `wake` ask for the same flags again at the press, so a grey button that is
    // tapped sends nothing.
    BtnUp.grayed = (weapon.active ? weapon.GetUpLevelFlag() : weapon.GetActiveFlag()) !== WeaponFlag.Ready;
  }

  private raise(weapon: WeaponItemModel): void {
    if (!isReady(weapon.GetUpLevelFlag())) return;
    HeroCtrl.Inst().SendHeroReq(HeroReqType.WEAPON_UP, [weapon.id]);
    this.viewNode.Effects.PlayEff(LEVEL_EFFECT);
    this.getTransition('raise')?.play();
    AudioManager.Inst().PlayUIAudio(AudioTag.HeroLevelUp);
  }

  private wake(weapon: WeaponItemModel): void {
    const hero = heroName(heroRow(weapon.cfg.hero_id));
    // The hero is asked for first: without one the player gets a message with the hero's name, and
    // neither the effect nor the timer starts.
    if (!weapon.heroInfo) return Views.Inst().Center(Format(Language.RoleInfo.unlockType4, hero));
    // `isWaking` stands before `isReady`, so a second press during the wait is dropped silently
    // instead of bringing up the message about materials.
    if (this.isWaking || !isReady(weapon.GetActiveFlag())) return;
    this.isWaking = true;
    this.viewNode.Effects.PlayEff(WAKE_EFFECT);
    this.getTransition('wake')?.play();
    AudioManager.Inst().PlayUIAudio(AudioTag.HeroLevelUp);
    const send = (): void => {
      this.viewNode.Effects.StopEff(WAKE_EFFECT);
      this.sendWake();
    };
    this.delay = Timer.Inst().AddRunTimer(send, WAKING, 1);
  }

  private sendWake(): void {
    // Reached from the timer or from `onDestroy`, whichever comes first. Cancelling the timer and
    // clearing `delay` keep the other one from sending again.
    Timer.Inst().CancelTimer(this.delay);
    this.delay = undefined;
    HeroCtrl.Inst().SendHeroReq(HeroReqType.WEAPON_ACTIVE, [this.weapon?.id ?? 0], () => (this.isWaking = false));
  }
}
