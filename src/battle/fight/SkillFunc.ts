import { Component } from '../../engine/Component';
import { applyMatrix, boundsOf, type Matrix, matrix, type Rect, type Vec } from '../../engine/geometry';
import type { Node } from '../../engine/Node';
import { registerComponent } from '../../engine/Templates';
import type { Tween, TweenOptions } from '../../engine/Tween';
import { tween } from '../../engine/Tween';
import { UIEffectConf } from '../../ui/effect/UIEffectConf';
import type { BaseBattleScene } from '../state/BaseBattleScene';
import type { BattleObjTag } from '../state/BattleEnums';
import type { BattleDynamic } from './BattleDynamic';
import { BattleTweenerType } from './BattleTweenerType';
import type { MonsterObj } from './MonsterObj';
import { uprightRect } from './rects';
import { sceneOf } from './side';
import { SkillColliderEvent } from './SkillColliderEvent';

/** How the touch test sees a skill object. */
export enum ColliderCheckType {
  /** As the upright rectangle around it. */
  RectRect = 1,
  /** As its own, turned rectangle: right for long and slanting ones, and dearer. */
  RectPolygon,
}

/**
 * Something that a plant or a boss throws, spreads or beams. It deals no damage itself: whoever made it is told what it
 * touches and decides. Kinds of motion are classes derived from it.
 */
export class SkillFunc extends Component {
  static readonly nodes: readonly string[] = ['colliderTrans', 'playNode', 'effectNode'];

  // Set by the template.
  /** Its rectangle touches monsters; absent: nothing does. */
  colliderTrans: Node | undefined;
  colliderType = ColliderCheckType.RectRect;
  /** Above 0 it touches only along so many arms from its middle: 4 make a cross, 8 a star. */
  arms = 0;
  /** The part that moves. */
  playNode!: Node;
  /** Carries the effect that starts and stops with the skill. */
  effectNode: Node | undefined;
  /** Seconds; each motion gives it its own meaning. */
  playTime = 1;
  /** Ends when it has left the screen. */
  isScreenEliminate = true;
  /** The rectangle follows the turn of the collider's node. */
  isHasRotation = true;

  /** Where its nodes come from and its tweens run. */
  dynamic!: BattleDynamic;
  /** The plant that has made it. */
  owner: object | undefined;
  /** Grows with every use of the node. Who keeps a skill object compares it before touching it again. */
  use = 0;
  /** The monster that its owner guides it to. */
  target: MonsterObj | undefined;
  /** It passes all others, so they are not even tested. */
  isTrueToTarget = false;
  /** Where it set out, in the world. */
  playPos: Vec | undefined;
  /** Hits that are left; the owner counts them. */
  hp = Infinity;
  /** Lengths and times of the motion are multiplied with it. */
  scale = 1;
  isCheckCollider = true;
  tweener: Tween | undefined;
  tweenerList: Tween[] = [];
  /** The rectangle and the corners as they were at the last `refreshShape`. */
  readonly worldAABB: Rect = { x: 0, y: 0, width: 0, height: 0 };
  readonly worldPoints: readonly Vec[] = [0, 1, 2, 3].map(() => ({ x: 0, y: 0 }));
  /** The middle of what moves, at the same moment. */
  readonly playNodePos: Vec = { x: 0, y: 0 };
  /** Where the middle of its rectangle has come since the last test, x and y in turn. */
  readonly way: number[] = [];

  private readonly excluded = new Map<number, number>();
  private hitCallback: ((event: SkillColliderEvent) => void) | undefined;
  private stopCallback: ((skill: SkillFunc) => void) | undefined;
  /** From the moment when its owner takes it until it is stopped, and from its start on. */
  private inUse = false;
  private flying = false;
  private defaultPlayTime: number | undefined;

  get uieffectConf(): UIEffectConf | undefined {
    return this.effectNode?.get(UIEffectConf);
  }

  /** Between its start and its end. */
  get isRunning(): boolean {
    return this.flying;
  }

  /** Its side: known from the moment when it is taken, and so during its set-up. */
  get tag(): BattleObjTag {
    return this.dynamic.tag;
  }

  get scene(): BaseBattleScene {
    return sceneOf(this.tag);
  }

  /** For the owner that takes the node, before it sets anything. */
  Reset(): void {
    this.defaultPlayTime ??= this.playTime;
    this.use += 1;
    this.inUse = true;
    this.owner = undefined;
    const { node, playNode } = this;
    node.setScale(1);
    node.angle = 0;
    playNode.setScale(1);
    playNode.setPosition(0, 0);
    playNode.angle = 0;
    this.scale = 1;
    this.hp = Infinity;
    this.playTime = this.defaultPlayTime;
    this.isCheckCollider = true;
    this.playPos = undefined;
    this.target = undefined;
    this.isTrueToTarget = false;
    // Whoever had it last may have given it back without a start, and so without an end.
    this.excluded.clear();
    this.hitCallback = undefined;
    this.stopCallback = undefined;
  }

  /** For the battlefield. */
  begin(): void {
    this.flying = true;
    this.Play();
    this.restart(true);
  }

  /** Its way leads through here. */
  mark(): void {
    this.refreshShape();
    const { x, y, width, height } = this.worldAABB;
    this.way.push(x + width / 2, y + height / 2);
  }

  /** Its way begins anew where it is; `moved` if that may be elsewhere than at the last mark. */
  restart(moved: boolean): void {
    const { way } = this;
    if (moved) {
      way.length = 0;
      this.mark();
    } else if (way.length > 2) {
      way.splice(0, way.length - 2);
    }
  }

  /** Tests the rest of its way, before it ends or can hit everybody again. False when that has ended it. */
  protected settle(): boolean {
    const { use } = this;
    this.dynamic.testEarly(this);
    return this.use === use && this.flying;
  }

  /** The end of its way. */
  protected arrive(): void {
    if (this.settle()) this.StopSkill(this);
  }

  /** Kinds of motion begin here. */
  Play(): void {
    this.uieffectConf?.play();
    this.playPos = { x: this.node.worldX, y: this.node.worldY };
  }

  /** The end; a second call changes nothing. */
  Stop(): void {
    if (!this.inUse) return;
    this.inUse = false;
    this.flying = false;
    const { stopCallback } = this;
    this.stopCallback = undefined;
    this.hitCallback = undefined;
    stopCallback?.(this);
    this.uieffectConf?.stop();
    this.excluded.clear();
    this.endTweens();
    this.dynamic.PutSkillAsset(this.node);
  }

  Pause(flag: boolean): void {
    if (this.tweener) this.tweener.paused = flag;
    for (const one of this.tweenerList) one.paused = flag;
  }

  IsCompleted(): boolean {
    return this.tweener?.isDone ?? false;
  }

  SetExcludeObj(monster: MonsterObj, mark = 1): void {
    this.excluded.set(monster.objId, mark);
  }

  RemoveExcludeObj(monster: MonsterObj): void {
    this.excluded.delete(monster.objId);
  }

  /** By number, since a dead monster's node soon is another monster. */
  IsExclude(monster: MonsterObj): boolean {
    return this.excluded.get(monster.objId) === 1;
  }

  ClearExclude(): void {
    this.excluded.clear();
  }

  /** The monsters that it does not hit any more: its next target is another one. */
  get excludeObjs(): MonsterObj[] {
    return [...this.dynamic.monsters.values()].filter((monster) => this.IsExclude(monster));
  }

  OnHit(callback: ((event: SkillColliderEvent) => void) | undefined): void {
    this.hitCallback = callback;
  }

  OnStop(callback: ((skill: SkillFunc) => void) | undefined): void {
    this.stopCallback = callback;
  }

  /** What it touches now, at every test; often nothing. */
  ColliderHit(monsters: MonsterObj[]): void {
    if (monsters.length > 0) this.tellHit(monsters);
  }

  protected tellHit(monsters: MonsterObj[]): void {
    this.hitCallback?.(new SkillColliderEvent(this, monsters));
  }

  DeductHp(): void {
    this.hp -= 1;
    if (this.hp <= 0) this.StopSkill(this);
  }

  GetEulerAngle(): number {
    return this.node.angle;
  }

  /** Counter-clockwise; 0 looks up. */
  SetEulerAngle(degrees: number): void {
    this.node.angle = degrees;
  }

  SetPlayNodeEulerAngle(degrees: number): void {
    this.playNode.angle = degrees;
  }

  SetScale(factor: number): void {
    this.playNode.setScale(factor);
  }

  PlaySkill(skill: SkillFunc): void {
    this.dynamic.PlaySkillFunc(skill);
  }

  StopSkill(skill: SkillFunc): void {
    this.dynamic.StopSkillFunc(skill);
  }

  /** The scale that counts when the rectangle stays upright. */
  get nodeScale(): Node {
    const { colliderTrans, playNode, node } = this;
    if (colliderTrans && isScaled(colliderTrans)) return colliderTrans;
    return isScaled(playNode) ? playNode : node;
  }

  /** Brings the shape up to date, for all the monsters of one test. */
  refreshShape(): void {
    const { playNode, colliderTrans, playNodePos } = this;
    const m = playNode.worldMatrix(at);
    playNodePos.x = m.tx;
    playNodePos.y = m.ty;
    if (!colliderTrans) return;
    if (this.colliderType === ColliderCheckType.RectPolygon) {
      const { x, y, width, height } = colliderTrans.rect(box);
      const [a, b, c, d] = this.worldPoints as [Vec, Vec, Vec, Vec];
      applyMatrix(m, x, y, a);
      applyMatrix(m, x, y + height, b);
      applyMatrix(m, x + width, y + height, c);
      applyMatrix(m, x + width, y, d);
    } else if (this.isHasRotation) {
      const own = colliderTrans === playNode ? m : colliderTrans.worldMatrix(at);
      boundsOf(own, colliderTrans.rect(box), this.worldAABB);
    } else {
      const { scaleX, scaleY } = this.nodeScale;
      uprightRect(colliderTrans, playNodePos, scaleX, scaleY, this.worldAABB);
    }
  }

  /** Begins a tween that stands still with the battle and ends with the skill. */
  protected animate(options: TweenOptions): Tween {
    const made = tween(options);
    this.tweenerList.push(made);
    this.dynamic.AddTweenr(BattleTweenerType.Skill, made);
    return made;
  }

  /** Where what moves is at the start: the hits are measured from there. */
  protected takePlayPos(): void {
    this.playPos = { x: this.playNode.worldX, y: this.playNode.worldY };
  }

  private endTweens(): void {
    const { dynamic, tweener, tweenerList } = this;
    if (tweener) dynamic.RemoveTweenr(BattleTweenerType.Skill, tweener);
    for (const one of tweenerList) dynamic.RemoveTweenr(BattleTweenerType.Skill, one);
    this.tweener = undefined;
    tweenerList.length = 0;
  }
}

const at: Matrix = matrix();
const box: Rect = { x: 0, y: 0, width: 0, height: 0 };
const isScaled = (node: Node): boolean => node.scaleX !== 1 || node.scaleY !== 1;

registerComponent('SkillFunc', SkillFunc);
