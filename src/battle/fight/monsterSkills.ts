import type { Vec } from '../../engine/geometry';
import type { HeroObj } from '../board/HeroObj';
import { registerMonsterSkill } from '../state/battleClasses';
import { FIGHT_CELL_WIDTH } from '../state/BattleConst';
import { HeroObjBuffType, MonsterObjBuffType } from '../state/BattleEnums';
import { BattleDynamicHelper } from './BattleDynamicHelper';
import { SkillLeiShe } from './motions/SkillLeiShe';
import { SceneEffect } from './SceneEffect';
import { type SceneEffectCfg, SceneEffectConfig } from './SceneEffectConfig';
import { SkillMonster } from './SkillMonster';

const placeOf = ({ node }: HeroObj): Vec => ({ x: node.worldX, y: node.worldY });
const play = (effect: SceneEffectCfg, hero: HeroObj): void =>
  SceneEffect.Inst().Play(effect, hero.scene.node, placeOf(hero));

/** Its own column and the ones beside it, wherever between columns it walks. */
const GONG_REACH = 1.5 * FIGHT_CELL_WIDTH;

const isFighting = (hero: HeroObj): boolean => !hero.IsItem() && hero.stage > 0;

/** Brings others to its side, again and again. */
class SkillMonster1 extends SkillMonster {
  protected override doPlay(): number | void {
    this.creatMonster(this.ctrl.monsterObj.worldPosition);
  }
}

class SkillMonster2 extends SkillMonster {
  protected override doPlay(): void {
    this.creatMonster2();
  }
}

/** Others come out of it when it dies. */
class SkillMonster3 extends SkillMonster {
  override Die(): void {
    this.creatMonster(this.ctrl.monsterObj.worldPosition);
  }
}

class SkillMonster4 extends SkillMonster {
  override Die(): void {
    this.creatMonster2();
  }
}

/** Leaps forward each time it has lost so much health. */
class SkillMonster5 extends SkillMonster {
  private each = 0;
  private mark = 0;

  override init(): void {
    const { maxHp } = this.ctrl.monsterObj;
    this.each = (maxHp * Number(this.cfg.parm2)) / 10000;
    this.mark = maxHp;
  }

  override Hit(): void {
    const { hp } = this.ctrl.monsterObj;
    if (hp === this.mark || this.mark - hp < this.each) return;
    this.mark = hp;
    this.ctrl.moveFunc?.backY(-Number(this.cfg.parm3));
  }
}

/** Stuns the heroes that it has passed, in its column and beside it. */
class SkillMonster6 extends SkillMonster {
  protected override doPlay(): void {
    const { scene, worldPosition: here } = this.ctrl.monsterObj;
    for (const hero of scene.board?.all(isFighting) ?? []) {
      const { x, y } = placeOf(hero);
      if (Math.abs(x - here.x) <= GONG_REACH && y > here.y)
        hero.AddBuff({ buffType: HeroObjBuffType.XuanYun, time: Number(this.cfg.parm2) });
    }
  }
}

/** Strikes down a hero, which is gone after the fight. */
class SkillMonster7 extends SkillMonster {
  protected override doPlay(): void {
    const { ctrl } = this;
    const { monsterObj } = ctrl;
    const { scene, h, objId } = monsterObj;
    // Nothing may hold the monster when no beam can come.
    const hero = scene.dynamic.IsCanPlaySkill() ? scene.GetRandomHero() : undefined;
    if (!hero) return;
    hero.AddBuff({ buffType: HeroObjBuffType.WaitDie, time: Infinity });
    ctrl.CrateSkillFunc(
      SceneEffectConfig.BOSS_15022.path,
      (beam) => {
        if (!(beam instanceof SkillLeiShe) || monsterObj.IsDied() || monsterObj.objId !== objId) {
          beam.Stop();
          return;
        }
        ctrl.Pause(true);
        beam.OnStop(() => monsterObj.objId === objId && ctrl.Pause(false));
        beam.endPoint = placeOf(hero);
        play(SceneEffectConfig.BOSS_15025, hero);
        BattleDynamicHelper.PlaySkill(beam, hero.tag);
      },
      undefined,
      undefined,
      undefined,
      { x: 0, y: h / 2 },
    );
  }
}

/** Stops all heroes for a while. */
class SkillMonster8 extends SkillMonster {
  protected override doPlay(): void {
    const { scene } = this.ctrl.monsterObj;
    for (const hero of scene.board?.all(isFighting) ?? [])
      hero.AddBuff({ buffType: HeroObjBuffType.Stop, time: Number(this.cfg.parm2) });
    SceneEffect.Inst().Play(SceneEffectConfig.BOSS_15020, scene.node);
  }
}

/** Makes two pieces change places. */
class SkillMonster9 extends SkillMonster {
  protected override doPlay(): void {
    const { scene, node } = this.ctrl.monsterObj;
    const a = scene.GetRandomHero();
    const b = a && scene.GetRandomHero(a);
    if (b) {
      scene.board?.SwapHero(a, b, undefined, false);
      for (const hero of [a, b]) play(SceneEffectConfig.BOSS_15027, hero);
    }
    for (const effect of [SceneEffectConfig.BOSS_15023, SceneEffectConfig.BOSS_15026])
      SceneEffect.Inst().Play(effect, node);
  }
}

/** Turns a piece into a sheep for a while. */
class SkillMonster10 extends SkillMonster {
  protected override doPlay(): void {
    const hero = this.ctrl.monsterObj.scene.GetRandomHero();
    hero?.AddBuff({ buffType: HeroObjBuffType.Yang, time: Number(this.cfg.parm2) });
  }
}

/** Stands where it came, calls others for a while, and then sets out. */
class SkillMonster11 extends SkillMonster1 {
  override Start(): void {
    this.ctrl.Pause(true);
    this.ctrl.monsterObj.AddBuff({ buffType: MonsterObjBuffType.WuDi, time: Number(this.cfg.parm7) + 1 });
  }

  protected override doPlay(): number {
    super.doPlay();
    return Number(this.cfg.parm7);
  }

  protected override doEnd(): void {
    this.ctrl.Pause(false);
  }
}

/** The same, but it is gone at the end. */
class SkillMonster12 extends SkillMonster11 {
  protected override doEnd(): void {
    this.ctrl.monsterObj.Die();
  }
}

[
  ...[SkillMonster1, SkillMonster2, SkillMonster3, SkillMonster4, SkillMonster5, SkillMonster6],
  ...[SkillMonster7, SkillMonster8, SkillMonster9, SkillMonster10, SkillMonster11, SkillMonster12],
].forEach((Skill, i) => registerMonsterSkill(i + 1, Skill));
