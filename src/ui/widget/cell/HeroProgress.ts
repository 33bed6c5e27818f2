import { Timer, type TimerHandle } from '../../../core/base/Timer';
import { BagData } from '../../../core/model/BagData';
import { HeroData } from '../../../core/model/HeroData';
import type { HeroDataModel } from '../../../core/model/HeroDataModel';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { UISpineShow } from '../../effect/UISpineShow';
import { BaseItemGP } from '../../list/BaseItem';
import { CocHighPerfList } from '../../list/CocHighPerfList';
import { ResPath } from '../../res/ResPath';
import { UH } from '../../res/UIHelper';
import { widget } from '../../view/extensions';
import { nodes } from '../../view/nodes';

/** Glows around a full bar. */
const FULL_EFFECT = 1208038;
/** Over the bars, under the numbers. */
const EFFECT_PLACE = 3;
/** When the hero rises, the bar runs empty and fills again in steps of so many percent and seconds. */
const RISE = { percent: 5, seconds: 0.03 } as const;

/** How many pieces of a hero the player has, of those that the hero's next step needs. */
@widget('CommonItem', 'HeroProgress')
export class HeroProgress extends BaseItemGP {
  override readonly viewNode = nodes({ BarShow: UiObject, DebrisShow: UiObject, bg: UiObject, Title: UiText });
  private model: HeroDataModel | undefined;
  private effect: UISpineShow | undefined;
  private timer: TimerHandle | undefined;

  override SetData(model: HeroDataModel): void {
    // A bar on the move arrives by itself at what there is then.
    if (this.timer && model.hero_id === this.model?.hero_id) return;
    this.stop();
    this.model = model;
    if (!model.GetLevelCfg()) return;
    UH.SpriteName(this.viewNode.bg, 'CommonItem', `JinDuTiaoDi${model.data?.hero_color ?? 0}`);
    this.count(this.held, HeroData.Inst().GetDebrisConsume(model.hero_id)[0]?.num ?? 0);
  }

  /**
   * Plays what a new level costs: `SetData` was given the hero at the level before. The bar runs empty by what was paid,
   * and fills up to what is there for the level after the new one.
   */
  ProgressAniShow(done?: () => void): void {
    const { model } = this;
    if (!model) return;
    this.stop();
    this.setFull(false);
    const { held } = this;
    const paid = costOf(model.hero_id, model.level);
    const next = costOf(model.hero_id, model.level + 1);
    const before = held + paid;
    const target = next > 0 ? Math.min(100, Math.ceil((held / next) * 100)) : 0;
    this.max = 100;
    this.value = 100;
    this.write(before, paid);

    const fill = (): void => {
      this.value = Math.min(target, this.value + RISE.percent);
      if (this.value < target) return;
      this.stop();
      this.count(held, next);
      done?.();
    };
    const drain = (): void => {
      this.value -= RISE.percent;
      this.write(Math.ceil(before - paid * (1 - this.value / 100)), paid);
      if (this.value > 0) return;
      this.write(held, next);
      step = fill;
    };
    let step = drain;
    this.timer = Timer.Inst().AddRunTimer(() => step(), RISE.seconds);
  }

  override onDestroy(): void {
    this.stop();
    super.onDestroy();
  }

  private get held(): number {
    return BagData.Inst().GetItemNum(this.model?.GetLevelCfg()?.upgrade2[0]?.item_id ?? 0);
  }

  private count(have: number, need: number): void {
    this.max = need;
    this.value = have;
    this.write(have, need);
    this.setFull(have >= need);
  }

  /** After the last level, nothing more is needed. */
  private write(have: number, need: number): void {
    UH.SetText(this.viewNode.Title, need > 0 ? `${have}/${need}` : have);
  }

  private setFull(full: boolean): void {
    this.viewNode.BarShow.visible = full;
    this.viewNode.DebrisShow.visible = !full;
    if (!full) {
      this.effect?.dispose();
      this.effect = undefined;
    } else if (!this.effect) {
      this.effect = this.addChild(UISpineShow.creat(ResPath.UIEffect(FULL_EFFECT)), EFFECT_PLACE);
      this.effect.setPosition(this.width / 2, this.height / 2);
      CocHighPerfList.emit(this.node);
    }
  }

  private stop(): void {
    Timer.Inst().CancelTimer(this.timer);
    this.timer = undefined;
  }
}

/** The pieces for the step from a level to the next one; from 0 it is the hero's activation. */
function costOf(heroId: number, level: number): number {
  const heroes = HeroData.Inst();
  const cost = level === 0 ? heroes.GetHeroBaseCfg(heroId)?.jihuo : heroes.GetHeroLevelCfg(heroId, level)?.upgrade2;
  return cost?.[0]?.num ?? 0;
}
