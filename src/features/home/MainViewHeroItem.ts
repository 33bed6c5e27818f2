/*
 * Draws one place of the hero row on the home screen. SetData makes a model from an id or takes
 * the one it is given, hides the item for an empty place, and otherwise passes the model to
 * FlushHero for the looks and to FlushPieces for the bar. The model is kept for heroModel, which
 * the home screen reads on a tap. The bar gets plain numbers and looks nothing up itself.
 */
import { HeroData } from '../../core/model/HeroData';
import { HeroDataModel } from '../../core/model/HeroDataModel';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { SPINE_ANI_STATE } from '../../ui/effect/spineNames';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { clip } from '../../ui/effect/UISpinePlayData';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { GuideCtrl } from '../../ui/guide/GuideCtrl';
import { BaseItemGB, BaseItemGP } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';

/** Around the bar of a hero that can rise, and around one whose weapon is active. */
const FULL_EFFECT = 1208038;
const WEAPON_EFFECT = 1208143;

/** How many pieces there are, of those that the hero's next level needs. */
export class MainViewHeroProgress extends BaseItemGP {
  override readonly viewNode = nodes({
    BgShow: EGLoader,
    FullShow: UiObject,
    DebrisShow: UiObject,
    EffectShow: UISpineShow,
    ValueShow: UiText,
  });

  Show(have: number, need: number, color: number): void {
    const { BgShow, FullShow, DebrisShow, EffectShow, ValueShow } = this.viewNode;
    // More pieces than needed also count as full, and the text then reads `12/10`. A need of 0,
    // which FlushPieces passes when no cost is found, is full as well, since 0 >= 0.
    const isFull = have >= need;
    // Set before the value, so the new count isn't measured against the need of the hero shown
    // before.
    this.max = need;
    this.value = have;
    UH.SetText(ValueShow, `${have}/${need}`);
    UH.SpriteName(BgShow, 'Main', `JinDuDi${color}`);
    FullShow.visible = isFull;
    DebrisShow.visible = !isFull;
    EffectShow.visible = isFull;
    if (isFull) EffectShow.LoadSpine(ResPath.UIEffect(FULL_EFFECT));
  }
}

/** A hero of the line-up. */
export class MainViewHeroItem extends BaseItemGB {
  override readonly viewNode = nodes({
    BgShow: EGLoader,
    EffectShow: UIEffectShow,
    HeroShow: UISpineShow,
    LevelShow: UiText,
    ProgressShow: MainViewHeroProgress,
    MaxShow: UiObject,
  });
  private target = '';
  private model: HeroDataModel | undefined;

  /** `hero`: an id, 0 for an empty place, or a hero that is lent for the day; those have no pieces. */
  override SetData({ place, hero }: { place: number; hero: number | HeroDataModel }): void {
    super.SetData(hero);
    this.setPage('IndexCtrl', place);
    this.visible = hero !== 0;
    // Also renewed for an empty place, so that heroModel doesn't keep the hero who stood here
    // before.
    this.model = typeof hero === 'number' ? new HeroDataModel(hero) : hero;
    if (hero === 0) return;
    // The key goes by place and not by hero: a guide finds whoever stands at that place. Lent
    // heroes don't register.
    if (!this.model.lend_show) this.target = GuideCtrl.Inst().AddGuideUi(`MainViewHero${place}`, this);
    this.FlushHero(this.model, place);
    this.FlushPieces(this.model);
  }

  get heroModel(): HeroDataModel | undefined {
    return this.model;
  }

  /** The hero is glad to be touched. */
  Hello(): void {
    const { HeroShow } = this.viewNode;
    const rest = (): void => HeroShow.play(clip(SPINE_ANI_STATE.IDLE, { loop: true }), true);
    // The greeting plays without looping and hands over to the looping idle through `comp`.
    HeroShow.play(clip('hello', { comp: rest }), true);
  }

  override onDestroy(): void {
    if (this.target) GuideCtrl.Inst().ClearGuideUi(this.target, this);
    super.onDestroy();
  }

  private FlushHero(model: HeroDataModel, place: number): void {
    const { BgShow, EffectShow, HeroShow, LevelShow } = this.viewNode;
    UH.SetText(LevelShow, Format(Language.Hero.MainItem.LevelShow, model.level));
    // Places 0 and 1 take the first shape of the background, the later ones the second.
    const shape = place < 2 ? 1 : 2;
    const hasWeapon = model.IsActiveWeapon();
    // An active weapon replaces the colour in the name. At place 0, colour 3 gives `MainHero31`
    // and a weapon `MainHeroWeapon1`; a hero without data counts as colour 1.
    UH.SpriteName(BgShow, 'Main', `MainHero${hasWeapon ? 'Weapon' : (model.data?.hero_color ?? 1)}${shape}`);
    // The other branch must stop the effect, because the same item may have shown a hero with an
    // active weapon before.
    if (hasWeapon) EffectShow.PlayEff(WEAPON_EFFECT);
    else EffectShow.StopEff(WEAPON_EFFECT);
    HeroShow.LoadSpine(ResPath.Spine(`hero_main/${model.hero_id}`));
  }

  private FlushPieces(model: HeroDataModel): void {
    const { hero_id, data, lend_show: isLent } = model;
    const { ProgressShow, MaxShow } = this.viewNode;
    const heroes = HeroData.Inst();
    const isMax = heroes.IsHeroLevelMax(hero_id);
    // For an owned hero exactly one of mark and bar shows; for a lent one neither does.
    MaxShow.visible = isMax && !isLent;
    ProgressShow.visible = !isMax && !isLent;
    const piece = model.GetLevelCfg()?.upgrade2[0]?.item_id ?? 0;
    const need = heroes.GetDebrisConsume(hero_id)[0]?.num ?? 0;
    // Runs even while the bar is hidden, which is why the piece, the need and the colour above all
    // have fallbacks.
    ProgressShow.Show(heroes.GetHeroDebris(piece), need, data?.hero_color ?? 1);
  }
}
