/*
 * Fills a hero's card: level or name, picture, frame, weapon fire, and either the bar of pieces or
 * the mark for the top level. `SetData` accepts a model or an id, which `modelOf` turns into a
 * model, and hides the card when there is none. While a hero is shown, changes in the bag redraw
 * the bar alone, through a handle kept under the key 'bag'. `LendShow` changes the layout only;
 * which group is visible comes from `lend_show` in `SetData`.
 */
import { SMDHandle } from '../../../core/base/SMDHandle';
import { ICON_TYPE } from '../../../core/enums/Icons';
import { BagData } from '../../../core/model/BagData';
import { HeroData } from '../../../core/model/HeroData';
import { HeroDataModel } from '../../../core/model/HeroDataModel';
import { heroName } from '../../../core/model/heroRows';
import { Language } from '../../../core/text/Language';
import { Format } from '../../../core/text/TextHelper';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { UIEffectShow } from '../../effect/UIEffectShow';
import { BaseItemCare } from '../../list/BaseItem';
import { EGLoader } from '../../res/EGLoader';
import { UH } from '../../res/UIHelper';
import { widget } from '../../view/extensions';
import { nodes } from '../../view/nodes';
import { showHeroFrame, showWeaponFire } from './heroLook';
import { HeroProgress } from './HeroProgress';

const LEVEL_SIZE = 28;
const NAME_SIZE = 20;
/** A lent hero has no pieces to count, so its card is shorter. */
const LENT = { levelY: 163, height: 210, effectScale: 0.863, effectY: 105 } as const;

/** A hero's card, from its model or its id. */
@widget('CommonItem', 'HeroItem')
export class HeroItem extends BaseItemCare {
  override readonly viewNode = nodes({
    bg1: EGLoader,
    Progress: HeroProgress,
    HeroIcon: EGLoader,
    LevelShow: UiText,
    LevelLendShow: UiText,
    Max: UiObject,
    GpNormal: UiObject,
    GpLend: UiObject,
    UIEffectShow,
  });

  override SetData(hero: HeroDataModel | number): void {
    super.SetData(hero);
    const model = modelOf(hero);
    this.visible = model !== undefined;
    if (!model) {
      // Otherwise the hidden card would still count for its former hero.
      this.handleCollector.KeyRemove('bag');
      return;
    }
    const { Progress, HeroIcon, LevelLendShow, Max, GpNormal, GpLend } = this.viewNode;
    const count = (): void => Progress.SetData(model);
    // `count` holds on to this model, so the handle must change with the hero. While the bar is
    // playing a rise of the same hero, `HeroProgress` passes over these calls.
    this.handleCollector.KeyAdd('bag', SMDHandle.Create(BagData.Inst().BagItemData, count, 'OtherChange'));
    this.showLevel(model);
    UH.SetText(LevelLendShow, Format(Language.Hero.lv, model.level));
    UH.SetIcon(HeroIcon, model.GetLevelCfg()?.res_id, ICON_TYPE.ROLE, undefined, true);
    this.showWeapon(model);
    // A card with a name is of an offer, which asks for the hero at its first level.
    const isMax = model.Name_show
      ? HeroData.Inst().IsHeroLevelMax(model.hero_id)
      : model.level >= (model.data?.level_max ?? Infinity);
    // Without a name, level 10 of a `level_max` of 10 shows the mark and level 9 the bar; without
    // data the limit is Infinity, so the bar stays.
    Max.visible = isMax;
    Progress.visible = !isMax;
    GpNormal.visible = !model.lend_show;
    GpLend.visible = model.lend_show;
    count();
  }

  /** Plays the step to a new level; see `HeroProgress`. */
  ProgressAniShow(done?: () => void): void {
    this.viewNode.Progress.ProgressAniShow(done);
  }

  LendShow(): void {
    const { GpLend, bg1, UIEffectShow: effect } = this.viewNode;
    GpLend.y = LENT.levelY;
    bg1.height = LENT.height;
    effect.scaleY = LENT.effectScale;
    effect.y = LENT.effectY;
  }

  private showLevel({ hero_id, level, data, Name_show }: HeroDataModel): void {
    const { lv, unlock, lock } = Language.Hero;
    const { LevelShow } = this.viewNode;
    LevelShow.fontSize = Name_show ? NAME_SIZE : LEVEL_SIZE;
    // A name takes the place of the level, in smaller type; without a name, level 0 shows a word
    // instead of a number.
    if (Name_show) UH.SetText(LevelShow, heroName(data));
    else if (level > 0) UH.SetText(LevelShow, Format(lv, level));
    else UH.SetText(LevelShow, HeroData.Inst().IsHeroLock(hero_id) ? unlock : lock);
  }

  private showWeapon(model: HeroDataModel): void {
    const { bg1, UIEffectShow: effect } = this.viewNode;
    const isActive = model.IsActiveWeapon();
    showWeaponFire(effect, isActive);
    showHeroFrame(bg1, model.data?.hero_color ?? 0, isActive);
  }
}

/** Nothing for an id that names no hero. */
export function modelOf(hero: HeroDataModel | number): HeroDataModel | undefined {
  // An id of 7 makes a new model at each call; 0, a negative id and a model whose `hero_id` is 0
  // give undefined.
  const model = typeof hero === 'number' ? (hero > 0 ? new HeroDataModel(hero) : undefined) : hero;
  return model && model.hero_id > 0 ? model : undefined;
}
