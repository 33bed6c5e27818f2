/*
 * Shows on a bar how far a hero's rest has come. The bar is looked up in the effect that `path`
 * names, set up once above the hero, and then fed by each update with a share worked out from the
 * record's `time`. Importing the module registers the class for its buff type.
 */
import type { Node } from '../../../engine/Node';
import { registerHeroBuff } from '../../state/battleClasses';
import { HeroObjBuffType } from '../../state/BattleEnums';
import type { HeroBuffData } from '../../state/buffs';
import { BattleProgressBar } from '../BattleProgressBar';
import { HeroBuff } from '../HeroBuff';

/** How far above the hero's middle its bar stands. */
const ABOVE = 35;

/** A skill that has to rest: a bar fills until it is ready. */
export class H_TimeProgressBuff extends HeroBuff {
  private progress: BattleProgressBar | undefined;
  private initTime = 0;

  static Create(time: number): HeroBuffData {
    return { buffType: HeroObjBuffType.TimeProgress, time };
  }

  override get path(): string {
    return 'battle/ProgressBar';
  }

  override get effectParent(): Node {
    return this.hero.scene.BottomEffectRoot;
  }

  override get interval(): number {
    return 0.03;
  }

  protected override DoUpdate({ time }: HeroBuffData): void {
    // Until the effect is there, updates pass without a trace, so the set-up below waits for it.
    if (!this.effect) return;
    if (!this.progress) {
      this.progress = this.effect.get(BattleProgressBar);
      this.progress?.SetActive(true);
      this.effect.alpha = 1;
      this.effect.setWorldPosition(this.hero.node.worldX, this.hero.node.worldY + ABOVE);
      // Taken when the bar is first set up, not when the buff starts, so the bar begins at 0 even
      // if the effect came late. With 5 here, a `time` of 2 gives (5 - 2) / 5 = 0.6.
      this.initTime = time;
    }
    this.progress?.SetValue((this.initTime - time) / this.initTime);
  }

  protected override DoEnd(_record: HeroBuffData): void {
    this.progress?.SetActive(false);
  }
}

registerHeroBuff(HeroObjBuffType.TimeProgress, H_TimeProgressBuff);
