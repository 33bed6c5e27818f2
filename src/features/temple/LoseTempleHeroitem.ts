/*
 * Shows a hero of the run as a card and lets the player move it in and out of the line-up. SetData
 * fills the card, while FlushState sets only its visibility and page, and runs again whenever the
 * selection or the waiting hero changes. Those two values are shared by the cards through
 * FlushData, so a tap on one card changes the others. With a full line-up, a swap takes two taps:
 * one names the newcomer, the next names whom it replaces.
 */
import { RunTimerHandle } from '../../core/base/TimerHandles';
import { ICON_TYPE } from '../../core/enums/Icons';
import { Views } from '../../core/mod/Views';
import { HeroDataModel } from '../../core/model/HeroDataModel';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { BaseItemCare } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { widget } from '../../ui/view/extensions';
import { nodes } from '../../ui/view/nodes';
import { showHeroFrame, showRace, showWeaponFire } from '../../ui/widget/cell/heroLook';
import { HeroProgress } from '../../ui/widget/cell/HeroProgress';
import { UiButton } from '../../uikit/UiButton';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { LoseTempleCtrl } from './LoseTempleCtrl';
import { LoseTempleData } from './LoseTempleData';
import { FULL_STAMINA } from './templeRules';

/**
 * The numbers go straight to setPage, so their order must stay in step with the pages of the
 * LoseState controller.
 */
enum LoseState {
  Own,
  Hired,
  Selected,
}

const REFILL = { effect: 1208054, delay: 0.4 } as const;

/** A hero of the run, with its stamina. It puts the hero into the line-up, and takes it out. */
@widget('CommonItem', 'LoseTempleHeroitem')
export class LoseTempleHeroitem extends BaseItemCare {
  override readonly viewNode = nodes({
    bg1: EGLoader,
    HeroIcon: EGLoader,
    RaceIcon: EGLoader,
    Progress: HeroProgress,
    LevelShow: UiText,
    Helper: UiObject,
    BtnLove1: UiButton,
    BtnLove2: UiButton,
    BtnLove3: UiButton,
    /** Takes the taps for all three, which are too small for a finger. */
    Stamina: UiObject,
    BtnUpgrade: UiButton,
    BtnBattle: UiButton,
    UIEffectShow,
  });
  /** A tap selects the card, in place of telling about the hero. */
  typeShow = false;
  private heroMode: HeroDataModel | undefined;

  override InitData(): void {
    const { bg1, Stamina, BtnUpgrade, BtnBattle } = this.viewNode;
    bg1.onClick(() => this.OnClickCard());
    Stamina.onClick(() => this.OnClickLove());
    BtnUpgrade.onFreeClick(() => this.showDetails());
    BtnBattle.onFreeClick(() => this.OnClickBattle());
    // Only the selection and the waiting hero are watched here. A change of stamina or level shows
    // when the owner calls SetData again.
    this.AddSmartDataCare(LoseTempleData.Inst().FlushData, () => this.FlushState(), 'selectHeroId', 'heroBattleid');
  }

  /** 0 hides the card. */
  override SetData(heroId: number): void {
    super.SetData(heroId);
    const data = LoseTempleData.Inst();
    const info = data.GetHeroInfo(heroId);
    const isPub = data.IsPubHero(heroId);
    const model = info && new HeroDataModel(heroId, info.heroLevel, isPub);
    // Set before FlushState, which reads the hero's id from it. For an unknown hero the model is
    // undefined, the id becomes 0 and the card hides.
    this.heroMode = model;
    this.FlushState();
    if (!model) return;
    const { HeroIcon, Progress, Helper, BtnBattle, UIEffectShow } = this.viewNode;
    const hasWeapon = !isPub && model.IsActiveWeapon();
    showHero(this.viewNode, model, hasWeapon);
    showWeaponFire(UIEffectShow, hasWeapon);
    Helper.visible = isPub;
    // Without a config row the maximum counts as 0, so the bar is hidden, as it is at full level
    // and for a hired hero.
    Progress.visible = !isPub && model.level < (model.data?.level_max ?? 0);
    if (Progress.visible) Progress.SetData(model);
    UH.SetText(BtnBattle, this.slot >= 0 ? Language.Hero.remove : Language.Hero.use);
    const stamina = data.GetHeroEnergy(heroId);
    HeroIcon.grayed = stamina === 0;
    // Pips fill from the first: with 2 points, places 0 and 1 are lit and place 2 is dark.
    this.pips.forEach((pip, at) => UH.SpriteName(pip, 'CommonAtlas', stamina > at ? 'TiLi1' : 'TiLi2'));
  }

  private get heroId(): number {
    return this.heroMode?.hero_id ?? 0;
  }

  /** In the line-up; -1 outside it. */
  private get slot(): number {
    return LoseTempleData.Inst().GetInBattleHeros().indexOf(this.heroId);
  }

  private get pips(): UiButton[] {
    const { BtnLove1, BtnLove2, BtnLove3 } = this.viewNode;
    return [BtnLove1, BtnLove2, BtnLove3];
  }

  /** While a hero waits for a slot, only it and those whom it can replace are seen. */
  private FlushState(): void {
    const { selectHeroId, heroBattleid } = LoseTempleData.Inst().FlushData;
    // The id is tested first because 0 also marks an empty slot, and a card without a hero would
    // otherwise find itself in the line-up.
    this.visible = this.heroId > 0 && (heroBattleid === 0 || heroBattleid === this.heroId || this.slot >= 0);
    const plain = this.heroMode?.lend_show ? LoseState.Hired : LoseState.Own;
    // Selection goes before the hired look, and counts only if the owner has turned typeShow on.
    this.setPage('LoseState', this.typeShow && selectHeroId === this.heroId ? LoseState.Selected : plain);
  }

  private OnClickCard(): void {
    const state = LoseTempleData.Inst().FlushData;
    if (state.heroBattleid > 0) {
      // The waiting hero's own card is outside the line-up, so a tap on it does nothing here.
      if (this.slot < 0) return;
      LoseTempleCtrl.Inst().SendLoseSetFight(this.slot, state.heroBattleid);
      // Cleared only after the request has read it. This also brings the hidden cards back.
      state.heroBattleid = 0;
    } else if (this.typeShow) state.selectHeroId = state.selectHeroId === this.heroId ? 0 : this.heroId;
    else this.showDetails();
  }

  private OnClickLove(): void {
    // A full hero needs no refill, so the tap counts as one on the card.
    if (LoseTempleData.Inst().GetHeroEnergy(this.heroId) >= FULL_STAMINA) return this.OnClickCard();
    Views.Inst().OpenView('LoseTempleEnergyView', { heroid: this.heroId, confirmFunc: () => this.showRefill() });
  }

  private OnClickBattle(): void {
    const data = LoseTempleData.Inst();
    const free = data.GetInBattleHeros().indexOf(0);
    data.FlushData.selectHeroId = 0;
    // With a line-up of 12, 0, 15, a tap on hero 15 empties slot 2, and one on hero 20 fills slot
    // 1. If no slot is 0, hero 20 is left waiting and nothing is sent until a card of the line-up
    // is tapped.
    if (this.slot >= 0) LoseTempleCtrl.Inst().SendLoseSetFight(this.slot, 0);
    else if (free >= 0) LoseTempleCtrl.Inst().SendLoseSetFight(free, this.heroId);
    else data.FlushData.heroBattleid = this.heroId;
  }

  private showDetails(): void {
    if (this.heroMode) Views.Inst().OpenView('HeroInfoView', this.heroMode);
  }

  private showRefill(): void {
    const play = (): void => void this.viewNode.UIEffectShow.PlayEff(REFILL.effect);
    // The popup confirms before it closes, so the delay of 0.4 seconds begins while it is still
    // open.
    this.handleCollector.KeyAdd('refill', RunTimerHandle.Create(play, REFILL.delay));
  }
}

/** What the cards of the line-up and of the tavern have in common. */
export function showHero(
  card: { bg1: EGLoader; HeroIcon: EGLoader; RaceIcon: EGLoader; LevelShow: UiText },
  model: HeroDataModel,
  hasWeapon = false,
): void {
  // A hero without a config row still gets a frame and a race, from the defaults 0 and 1.
  showHeroFrame(card.bg1, model.data?.hero_color ?? 0, hasWeapon);
  UH.SetIcon(card.HeroIcon, model.GetLevelCfg()?.res_id, ICON_TYPE.ROLE);
  showRace(card.RaceIcon, model.data?.hero_race ?? 1);
  UH.SetText(card.LevelShow, Format(Language.Hero.lv, model.level));
}
