import type { Vec } from '../../engine/geometry';
import { distance } from '../../engine/math';
import type { Node } from '../../engine/Node';
import { type Tween, tween } from '../../engine/Tween';
import { FIGHT_CELL_WIDTH } from '../state/BattleConst';
import { type BattleObjTag, ENUM_BATTLE_MOVE_TYPE } from '../state/BattleEnums';
import type { BattleDynamic } from './BattleDynamic';
import { BattleTweenerType } from './BattleTweenerType';
import { sceneOf } from './side';

/** A point of a way, in the world as it is when the walk begins. */
export interface MovePoint {
  /** Pixels a second on the way there. */
  speed: number;
  pos: Readonly<Vec>;
  type?: ENUM_BATTLE_MOVE_TYPE;
  moveComleteFunc?: () => void;
}

export interface MoveRoute {
  node: Node;
  targetPosList: readonly MovePoint[];
  ComleteFunc?: () => void;
}

/** A push stops this far above the scene's top. */
const ABOVE_TOP = 70;
const PUSH_SPEED = 5000;

/** Walks a node along a way, leg by leg. Who pushes it back delays it; who holds it stops it. */
export class MoveFunc {
  /** The point that it walks to. */
  posIndex = 0;
  tweener: Tween | undefined;
  /** Where the way goes on after a push. */
  private resumeIndex: number | undefined;
  private readonly dynamic: BattleDynamic;
  /** The way in the space of the node's parent: the scene moves on the screen when the window changes its size. */
  private readonly points: readonly MovePoint[];

  constructor(
    readonly data: MoveRoute,
    readonly tag: BattleObjTag,
    /** How many hold it now. */
    private holds = 0,
  ) {
    this.dynamic = sceneOf(tag).dynamic;
    this.points = data.targetPosList.map((point) => ({ ...point, pos: this.local(point.pos) }));
  }

  start(): void {
    this.posIndex = 0;
    this.Move();
  }

  /** Begins the leg to the next point or, during a push, to a given one in the parent, where nobody can hold it. */
  Move(push?: MovePoint): void {
    const { node, ComleteFunc } = this.data;
    const target = push ?? this.points[this.posIndex];
    if (!target) {
      ComleteFunc?.();
      return;
    }
    this.dynamic.RemoveTweenr(BattleTweenerType.Monster, this.tweener);
    const from = { x: node.x, y: node.y };
    const { x, y } = target.pos;
    // Speeds count in the world, however small the scene is drawn.
    const end = node.parent?.toWorld(x, y, { x, y }) ?? target.pos;
    const isArc = target.type === ENUM_BATTLE_MOVE_TYPE.ARC;
    const made = tween({
      from: isArc ? 0 : [from.x, from.y],
      to: isArc ? 1 : [x, y],
      time: distance(node.worldX, node.worldY, end.x, end.y) / target.speed,
      onUpdate: isArc
        ? (t) => t < 1 && node.setPosition(arc(from.x, x, t), arc(from.y, y, t))
        : (now, { values }) => node.setPosition(now, values[1] ?? y),
      onDone: () => this.legDone(push === undefined ? target : undefined),
    });
    if (!push) made.holds = this.holds;
    made.timeScale = this.dynamic.battleInfo.skillAttri.monsterMoveParcent;
    this.tweener = made;
    this.dynamic.AddTweenr(BattleTweenerType.Monster, made);
  }

  SetSpeedScale(factor: number): void {
    if (this.tweener) this.tweener.timeScale = factor;
  }

  /** Stands still while anybody holds it; a push goes on, and the way waits after it. */
  SetHolds(holds: number): void {
    this.holds = holds;
    if (this.tweener && this.resumeIndex === undefined) this.tweener.holds = holds;
  }

  /** Away from the base, or towards it when `dy` is below 0; 0 is one cell towards it. */
  backY(dy: number, speed = PUSH_SPEED): void {
    if (!this.tweener) return;
    const scene = sceneOf(this.tag);
    const { node } = this.data;
    const y = Math.min(node.worldY + (dy || 0 - FIGHT_CELL_WIDTH), scene.GetTopPos().y + ABOVE_TOP);
    if (!(y > scene.GetHomePos().y)) return;
    const pos = this.local({ x: node.worldX, y });
    if (this.resumeIndex === undefined) {
      let at = this.posIndex;
      // Who climbs does not walk back to points that the push has carried it over.
      for (;;) {
        const here = this.points[at];
        const next = this.points[at + 1];
        if (!here || !next || next.pos.y <= here.pos.y || pos.y <= next.pos.y) break;
        at += 1;
      }
      this.resumeIndex = at;
    }
    this.Move({ speed, pos });
  }

  backYByCell(cells: number, speed?: number): void {
    this.backY(cells * FIGHT_CELL_WIDTH, speed);
  }

  Delete(): void {
    this.dynamic.RemoveTweenr(BattleTweenerType.Monster, this.tweener);
    this.tweener = undefined;
    this.resumeIndex = undefined;
  }

  private local({ x, y }: Readonly<Vec>): Vec {
    return this.data.node.parent?.fromWorld(x, y, { x, y }) ?? { x, y };
  }

  private legDone(reached: MovePoint | undefined): void {
    if (this.resumeIndex === undefined) {
      reached?.moveComleteFunc?.();
      this.posIndex += 1;
    } else {
      this.posIndex = this.resumeIndex;
      this.resumeIndex = undefined;
    }
    this.Move();
  }
}

/** Through the middle between both ends, so that the way is straight and only its pace changes. */
const arc = (from: number, to: number, t: number): number =>
  (1 - t) * (1 - t) * from + t * (1 - t) * (from + to) + t * t * to;
