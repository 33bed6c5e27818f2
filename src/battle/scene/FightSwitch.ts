import { EventCtrl } from '../../core/base/EventCtrl';
import { Views } from '../../core/mod/Views';
import type { EaseName } from '../../engine/ease';
import type { Vec } from '../../engine/geometry';
import type { Node } from '../../engine/Node';
import { tween } from '../../engine/Tween';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { BattleTweenerType } from '../fight/BattleTweenerType';
import { SceneEffect } from '../fight/SceneEffect';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import type { BaseCellSpCell } from '../state/BaseCellSpCell';
import { CELL_WIDTH, FIGHT_SCALE } from '../state/BattleConst';
import { BattleObjTag } from '../state/BattleEnums';
import { BattleEventType } from '../state/BattleEvents';
import type { FightScene } from './FightScene';

/** How far the board sinks while the heroes fight. */
const FIGHT_DOWN = -65;

/** A scene with a grid that is drawn smaller in the fight. */
type ZoomScene = FightScene & {
  readonly FightMask: Node;
  readonly battleBG: {
    readonly Row: number;
    GetPos(row: number, column: number): Vec;
    GetSpCells?(): ReadonlyMap<number, BaseCellSpCell> | undefined;
  };
};

/** The way from the board to the fight, and back. */
export class FightSwitch {
  /** The way into the fight has begun; an entry that is taken meanwhile must not begin it again. */
  isStarting = false;

  constructor(private readonly scene: ZoomScene) {}

  /** The view opens up for the monsters; then the fight begins. */
  StartFightAnimation(done: () => void, under = this.scene.node): void {
    const { scene } = this;
    this.isStarting = true;
    // Nothing that the heroes set up for the whole fight could start during a pause.
    const begin = (): void =>
      scene.whenThawed(() => {
        this.isStarting = false;
        done();
      });
    EventCtrl.Inst().emit(BattleEventType.FigthAimation, true);
    this.ShowFightMask(true);
    this.zoom(1, 'sineInOut', 1.2, () => {
      AudioManager.Inst().Play(AudioTag.guaiwulaixi);
      EventCtrl.Inst().emit(BattleEventType.FigthAimation, false);
      const at = { x: scene.node.worldX, y: scene.node.worldY };
      SceneEffect.Inst().Play(SceneEffectConfig.JinRuZhanDou, under, at, undefined, begin);
    });
    if (scene.tag === BattleObjTag.Player) Views.Inst().OpenView('BattleStartFightTip');
  }

  EndFightAnimation(done: () => void): void {
    this.zoom(0, 'sineOut', 1, done);
  }

  /** Dims the pieces that have nobody to fight. */
  ShowFightMask(show: boolean): void {
    const { FightMask, battleBG } = this.scene;
    FightMask.active = show;
    if (!show) return;
    FightMask.index = Number.MAX_SAFE_INTEGER;
    FightMask.height = CELL_WIDTH * battleBG.Row;
    const { x, y } = battleBG.GetPos(0, 0);
    FightMask.setPosition(x - CELL_WIDTH / 2, y - CELL_WIDTH / 2);
  }

  /** 1 is the fight, 0 the board. The battle's pause holds it. */
  private zoom(to: 0 | 1, ease: EaseName, time: number, done: () => void): void {
    const { Root, FightMask, battleBG, dynamic } = this.scene;
    const moving = tween({
      from: 1 - to,
      to,
      time,
      ease,
      onUpdate: (part) => {
        Root.setScale(1 + (FIGHT_SCALE - 1) * part);
        Root.y = FIGHT_DOWN * part;
        FightMask.alpha = part;
        for (const cell of battleBG.GetSpCells?.()?.values() ?? []) cell.Follow();
      },
      onDone: (over) => {
        dynamic.RemoveTweenr(BattleTweenerType.Other, over);
        done();
      },
    });
    dynamic.AddTweenr(BattleTweenerType.Other, moving);
  }
}
