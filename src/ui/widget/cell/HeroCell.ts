/*
 * Wraps a `HeroItem` card with a lock, a race icon and a light, and opens the hero's window on a
 * tap. `SetData` hands the same hero down to the card and sets the rest itself; `ProgressAniShow`
 * and `LendShow` pass on to the card.
 */
import { Views } from '../../../core/mod/Views';
import type { HeroDataModel } from '../../../core/model/HeroDataModel';
import { todayGain } from '../../../core/model/todayGain';
import { UiObject } from '../../../uikit/UiObject';
import { UISpineShow } from '../../effect/UISpineShow';
import { BaseItemGB } from '../../list/BaseItem';
import { EGLoader } from '../../res/EGLoader';
import { ResPath } from '../../res/ResPath';
import { widget } from '../../view/extensions';
import { nodes } from '../../view/nodes';
import { HeroItem, modelOf } from './HeroItem';
import { GAIN_LIGHT, showRace } from './heroLook';

/** A hero's card that tells about the hero when it is tapped. */
@widget('CommonItem', 'HeroCell')
export class HeroCell extends BaseItemGB {
  override readonly viewNode = nodes({ Lock: UiObject, RaceIcon: EGLoader, HeroItem, UISpineShow });
  hero_id = 0;
  private hero: HeroDataModel | number | undefined;

  override onConstruct(): void {
    super.onConstruct();
    // Bound once; `this.hero` is read at the tap, so a reused cell opens its present hero.
    this.onClick(() => Views.Inst().OpenView('HeroInfoView', this.hero));
  }

  override SetData(hero: HeroDataModel | number): void {
    super.SetData(hero);
    this.hero = hero;
    const model = modelOf(hero);
    this.visible = model !== undefined;
    if (!model) return;
    this.hero_id = model.hero_id;
    const { Lock, RaceIcon, HeroItem: card } = this.viewNode;
    Lock.visible = !model.IsActive() || model.lend_show;
    card.SetData(hero);
    showRace(RaceIcon, model.data?.hero_race ?? 1);
    this.showGain(model);
  }

  ProgressAniShow(done?: () => void): void {
    this.viewNode.HeroItem.ProgressAniShow(done);
  }

  LendShow(): void {
    // Has to come after `SetData`, which shows the lock for a lent hero.
    this.viewNode.Lock.visible = false;
    this.viewNode.HeroItem.LendShow();
  }

  private showGain({ data }: HeroDataModel): void {
    const effect = this.viewNode.UISpineShow;
    // A hero without data gets no light; the other branch also clears what a reused cell showed
    // before.
    if (data && todayGain()?.race === data.hero_race) effect.LoadSpine(ResPath.UIEffect(GAIN_LIGHT));
    else effect.StopAllEff();
  }
}
