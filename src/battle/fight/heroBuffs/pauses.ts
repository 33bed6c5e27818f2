/*
 * Takes plants out of action: by pausing their control, by putting a sheep in their place, or by
 * hiding them for good. The pausing buffs inherit one pair of calls, which switches a pause on at
 * the start of a record and off at its end. The sheep also has a node of its own, which may arrive
 * after the request and has to be given back when the buff is deleted.
 */
import { NodePools } from '../../../core/pool/NodePools';
import type { Node } from '../../../engine/Node';
import { ResPath } from '../../../ui/res/ResPath';
import { registerHeroBuff } from '../../state/battleClasses';
import { HeroObjBuffType } from '../../state/BattleEnums';
import type { HeroBuffData } from '../../state/buffs';
import { endHeld, playHeld } from '../heldEffect';
import { HeroBuff } from '../HeroBuff';
import { SceneEffect } from '../SceneEffect';
import { SceneEffectConfig } from '../SceneEffectConfig';

/** The plant does nothing as long as any of these lasts. */
export class H_Stopff extends HeroBuff {
  protected override DoStart(_record: HeroBuffData): void {
    // Each call with true needs its counterpart in DoEnd, or the plant would stay paused. A piece
    // without a control is passed over.
    this.hero.heroCtrl?.addPauseNum(true);
  }

  protected override DoEnd(_record: HeroBuffData): void {
    this.hero.heroCtrl?.addPauseNum(false);
  }
}

export class H_XuanYunBuff extends H_Stopff {
  override get path(): string {
    return ResPath.Buff(1058003);
  }

  /** It is made for zombies, who are taller. */
  override get effectY(): number {
    return -44;
  }
}

export class H_SleepBuff extends H_Stopff {
  static CrateData(time: number): HeroBuffData {
    return { buffType: HeroObjBuffType.Sleep, time };
  }

  override get path(): string {
    return ResPath.Buff(1043007);
  }
}

/** A sheep stands in the plant's place. */
export class H_YangBuff extends H_Stopff {
  private yang: Node | undefined;

  override Delete(): void {
    // A set `isValid` means here that the buff is already over, so a second call must not show the
    // icon or end the sheep again.
    if (this.isValid) return;
    super.Delete();
    // Done here and not in DoEnd, so the plant stays hidden when one of several overlapping
    // records ends.
    this.hero.look.Icon.active = true;
    endHeld(this.yang, this);
    this.yang = undefined;
  }

  protected override DoStart(record: HeroBuffData): void {
    super.DoStart(record);
    const { hero } = this;
    hero.look.Icon.active = false;
    if (this.yang) return;
    const effects = SceneEffect.Inst();
    const at = hero.worldPosition;
    effects.Play(SceneEffectConfig.BOSS_15024, hero.scene.node, at);
    effects.Play(SceneEffectConfig.BOSS_15029, hero.scene.node, at);
    effects.Play(SceneEffectConfig.BOSS_15028, hero.node, undefined, (node) => {
      // The node may come when the buff is over, or after another record's request has already
      // brought a sheep. It then goes straight back to the pool, or it would stay with nobody to
      // end it.
      if (this.isValid || this.yang) {
        NodePools.Inst().Put(node);
      } else {
        this.yang = node;
        hero.node.addChild(node);
        node.setPosition(0, 0);
        // The owner given here must be the one that Delete passes to endHeld, which leaves a node
        // with any other owner alone.
        playHeld(node, this);
      }
      return true;
    });
  }
}

/** Taken by a boss: nobody sees it any more, and the scene removes it. */
export class H_WaitDieBuff extends HeroBuff {
  override RemoveCallback(): void {
    // Hides the piece once more on removal, so that it does not show up again before it is gone.
    this.hero.node.active = false;
  }

  protected override DoStart(_record: HeroBuffData): void {
    this.hero.node.active = false;
  }
}

registerHeroBuff(HeroObjBuffType.Stop, H_Stopff);
registerHeroBuff(HeroObjBuffType.XuanYun, H_XuanYunBuff);
registerHeroBuff(HeroObjBuffType.Sleep, H_SleepBuff);
registerHeroBuff(HeroObjBuffType.Yang, H_YangBuff);
registerHeroBuff(HeroObjBuffType.WaitDie, H_WaitDieBuff);
