import { HeroReqType } from '../../core/enums/Heroes';
import { ICON_TYPE } from '../../core/enums/Icons';
import { Views } from '../../core/mod/Views';
import { isHeld } from '../../core/model/BagData';
import { HeroCtrl } from '../../core/model/HeroCtrl';
import { HeroData } from '../../core/model/HeroData';
import type { HeroDataModel } from '../../core/model/HeroDataModel';
import { todayGain } from '../../core/model/todayGain';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { GuideCtrl } from '../../ui/guide/GuideCtrl';
import { BaseItemCare } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { RedPoint } from '../../ui/view/RedPoint';
import { modelOf } from '../../ui/widget/cell/HeroItem';
import { GAIN_LIGHT, showHeroFrame, showRace, WEAPON_FIRE } from '../../ui/widget/cell/heroLook';
import { HeroProgress } from '../../ui/widget/cell/HeroProgress';
import { UiButton } from '../../uikit/UiButton';
import { UiComponent } from '../../uikit/UiComponent';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { lockText } from './heroTexts';

/** The pages of a card; `Offered` and `Selected` show buttons, and only a tap leads to them. */
export enum HeroState {
  Locked,
  Obtainable,
  Offered,
  Owned,
  Selected,
  Max,
}

/** Seconds that a finger rests on a card to send the hero into the line-up. */
const LONG_PRESS = 1;
/** Guides know the cards of the line-up by this and their place. */
const PLACE = 'HeroPlace';

/** A hero's card in the line-up or the collection. */
export class HeroItemCell extends BaseItemCare {
  override readonly viewNode = nodes({
    GpCard: UiObject,
    BtnItem: UiComponent,
    Frame: EGLoader,
    HeroIcon: EGLoader,
    RaceIcon: EGLoader,
    LevelShow: UiText,
    LockDesc: UiText,
    Progress: HeroProgress,
    RedPoint,
    Effects: UIEffectShow,
    BtnSummon: UiButton,
    BtnUpgrade: UiButton,
    BtnBattle: UiButton,
  });
  private hero: HeroDataModel | undefined;
  private readonly playing = new Set<number>();
  private named: ReadonlyMap<string, UiObject> = new Map();

  override InitData(): void {
    const { GpCard, BtnItem, BtnSummon, BtnUpgrade, BtnBattle } = this.viewNode;
    const heroes = HeroData.Inst();
    BtnItem.onClick(() => this.OnClickItem());
    // Only a guide clicks the card itself. Its touch area alone would show nothing in the guide's light.
    GpCard.events.on('click', () => BtnItem.click());
    BtnItem.events.on('longPress', () => this.OnClickBattle());
    BtnBattle.onFreeClick(() => this.OnClickBattle());
    BtnUpgrade.onFreeClick(() => this.openDetail());
    BtnSummon.onClick(() => {
      // The button goes at once: a second tap would pay for a level as well.
      this.FlushState();
      HeroCtrl.Inst().SendHeroReq(HeroReqType.HERO_UP, [this.heroId]);
    });
    this.AddSmartDataCare(heroes.ResultData, () => this.FlushVisible(), 'heroBattle');
    const deselect = (): void => {
      if (heroes.SelectHeroId === this.heroId) this.FlushState();
    };
    this.AddSmartDataCare(heroes.ResultData, deselect, 'selectHeroFlush');
  }

  /** An id of 0 leaves the place empty. */
  override SetData(data: HeroDataModel | number): void {
    const before = this.heroId;
    const hero = (this.hero = modelOf(data));
    this.FlushVisible();
    if (!hero?.data) return;
    const { Frame, HeroIcon, RaceIcon, LockDesc, Progress, RedPoint, BtnItem, BtnBattle, BtnUpgrade, LevelShow } =
      this.viewNode;
    const texts = Language.Hero;
    const state = this.restingState;
    showHeroFrame(Frame, hero.IsActive() ? hero.data.hero_color : 1, hero.IsActiveWeapon());
    UH.SetIcon(HeroIcon, hero.GetLevelCfg()?.res_id, ICON_TYPE.ROLE);
    showRace(RaceIcon, hero.data.hero_race);
    const waking = this.hasPieces ? texts.summon : texts.unlock;
    UH.SetText(LevelShow, state === HeroState.Obtainable ? waking : Format(texts.lv, hero.level));
    UH.SetText(LockDesc, lockText(hero.data));
    UH.SetText(BtnBattle, this.slot >= 0 ? texts.remove : texts.use);
    UH.SetText(BtnUpgrade, this.hasPieces && state !== HeroState.Max ? texts.upgrade : texts.message);
    Progress.SetData(hero);
    RedPoint.SetNum(hero.Remind());
    BtnItem.longPress = hero.IsActive() && this.slot < 0 ? LONG_PRESS : 0;
    this.play(WEAPON_FIRE, hero.IsActiveWeapon());
    this.play(GAIN_LIGHT, todayGain()?.race === hero.data.hero_race);
    // What a tap has brought up stays for as long as it is for this hero, and of use.
    if (this.heroId !== before || this.getPage('HeroState') !== this.tappedState) this.FlushState();
    this.NameForGuides();
  }

  /** Who comes back finds the card at rest. */
  override onDisable(): void {
    this.FlushState();
  }

  get heroId(): number {
    return this.hero?.hero_id ?? 0;
  }

  /** The hero's place in the line-up, -1 for none. */
  private get slot(): number {
    return HeroData.Inst().GetInBattleHeros().indexOf(this.heroId);
  }

  /** Enough of them for the hero's next step. */
  private get hasPieces(): boolean {
    const [cost] = HeroData.Inst().GetDebrisConsume(this.heroId);
    return cost !== undefined && isHeld(cost);
  }

  /** The page with buttons that a tap leads to; undefined where it opens the detail instead. */
  private get tappedState(): HeroState | undefined {
    if (this.hero?.IsActive()) return HeroState.Selected;
    return this.hasPieces ? HeroState.Offered : undefined;
  }

  private get restingState(): HeroState {
    const heroes = HeroData.Inst();
    if (this.hero?.IsActive()) return heroes.IsHeroLevelMax(this.heroId) ? HeroState.Max : HeroState.Owned;
    return heroes.IsHeroLock(this.heroId) ? HeroState.Obtainable : HeroState.Locked;
  }

  /** By its hero or its place in the line-up. Lists fill their cards anew, so each has the names of its last filling. */
  private NameForGuides(): void {
    const { GpCard, BtnSummon, BtnBattle } = this.viewNode;
    const guides = GuideCtrl.Inst();
    for (const [name, button] of this.named) guides.ClearGuideUi(name, button);
    this.named = new Map<string, UiObject>(
      this.slot >= 0
        ? [[`${PLACE}${this.slot}`, GpCard]]
        : [
            [`HeroCard${this.heroId}`, GpCard],
            [`HeroSummon${this.heroId}`, BtnSummon],
            [`HeroUse${this.heroId}`, BtnBattle],
          ],
    );
    for (const [name, button] of this.named) guides.AddGuideUi(name, button);
  }

  private FlushState(): void {
    this.setPage('HeroState', this.restingState);
  }

  /** Lists hide and show the card itself as they reuse it, so only what it holds is switched here. */
  private FlushVisible(): void {
    const waiting = HeroData.Inst().heroBattleid;
    this.viewNode.GpCard.visible =
      this.hero !== undefined && (waiting <= 0 || waiting === this.heroId || this.slot >= 0);
  }

  /** An effect that runs is left alone: every change of the bag fills all cards anew. */
  private play(effect: number, on: boolean): void {
    const { playing, viewNode } = this;
    if (on === playing.has(effect)) return;
    if (on) playing.add(effect);
    else playing.delete(effect);
    if (on) viewNode.Effects.PlayEff(effect, () => playing.has(effect) || viewNode.Effects.StopEff(effect));
    else viewNode.Effects.StopEff(effect);
  }

  private OnClickItem(): void {
    const heroes = HeroData.Inst();
    const waiting = heroes.heroBattleid;
    const state: HeroState = this.getPage('HeroState');
    if (waiting > 0 && waiting !== this.heroId) {
      sendToSlot(waiting, this.slot);
      heroes.heroBattleid = 0;
    } else if (waiting > 0 || state === HeroState.Offered || state === HeroState.Selected) {
      this.FlushState();
    } else {
      heroes.selectHeroId = this.heroId;
      AudioManager.Inst().PlayUIAudio(AudioTag.TongYongClick);
      if (this.tappedState === undefined) this.openDetail();
      else this.setPage('HeroState', this.tappedState);
    }
  }

  private openDetail(): void {
    Views.Inst().OpenView('HeroInfoView', this.hero);
    this.FlushState();
  }

  /** Takes the hero out of the line-up, or into it; where no place is free, it waits for the player to name one. */
  private OnClickBattle(): void {
    const heroes = HeroData.Inst();
    const free = heroes.GetInBattleHeros().indexOf(0);
    if (this.slot >= 0) sendToSlot(0, this.slot);
    else if (free < 0) heroes.heroBattleid = this.heroId;
    else {
      sendToSlot(this.heroId, free);
      GuideCtrl.Inst().SkipNext(PLACE);
    }
    this.FlushState();
  }
}

function sendToSlot(heroId: number, slot: number): void {
  AudioManager.Inst().PlayUIAudio(AudioTag.TanChuJieMian);
  HeroCtrl.Inst().SendHeroReq(HeroReqType.HERO_BATTLE, [heroId, slot]);
}
