import { NodePools } from '../../core/pool/NodePools';
import type { Vec } from '../../engine/geometry';
import type { Node } from '../../engine/Node';
import { UIEffectConf } from '../../ui/effect/UIEffectConf';
import { ResPath } from '../../ui/res/ResPath';
import type { HeroObj } from '../board/HeroObj';
import type { CfgSpCell } from './rows';
import { RunningBattle } from './RunningBattle';

export enum CellSpCellEffectLayer {
  /** Under the pieces. */
  Normal = 1,
  HeroTop,
}

export interface CellEffect {
  effectId: number | string;
  layerType?: CellSpCellEffectLayer;
}

/** One effect on the ground, and one above whoever stands there. */
export const pair = (ground: number, above: number): CellEffect[] => [
  { effectId: ground },
  { effectId: above, layerType: CellSpCellEffectLayer.HeroTop },
];

/** A cell of the board that does something to the piece on it. It lasts for the whole battle. */
export class BaseCellSpCell {
  data!: CfgSpCell;
  private standing: HeroObj | undefined;
  /** What is shown, or undefined while it is loading. */
  private readonly effects = new Map<number | string, Node | undefined>();

  get hero(): HeroObj | undefined {
    return this.standing;
  }

  /** Who stands here now; the one before has left. */
  set hero(hero: HeroObj | undefined) {
    const before = this.standing;
    this.standing = hero;
    this.HandleEffect();
    if (before === hero) return;
    if (before) this.OnExit(before);
    if (hero) this.OnEnter(hero);
  }

  /** A plant that fights stands here. */
  get isActive(): boolean {
    return this.standing !== undefined && !this.standing.IsItem() && this.standing.stage > 0;
  }

  /** In the world, also while the board grows or shrinks. */
  get pos(): Vec | undefined {
    const cell = RunningBattle.Inst().battleScene?.battleBG.GetCell?.(this.data.pos_i, this.data.pos_j);
    return cell && { x: cell.worldX, y: cell.worldY };
  }

  get activeEffectCfg(): readonly CellEffect[] {
    return [];
  }

  get notActiveEffectCfg(): readonly CellEffect[] {
    return [];
  }

  SetData(row: CfgSpCell): void {
    this.data = row;
    this.HandleEffect();
  }

  Start(): void {}
  OnFightStart(): void {}
  OnEnter(_hero: HeroObj): void {}
  OnExit(_hero: HeroObj): void {}

  Delete(): void {
    for (const id of this.effects.keys()) this.hide(id);
  }

  /** What lies above the pieces is not on the board itself: it follows into the fight. */
  Follow(): void {
    for (const node of this.effects.values()) if (node) this.place(node);
  }

  private HandleEffect(): void {
    const shown = this.isActive ? this.activeEffectCfg : this.notActiveEffectCfg;
    for (const id of this.effects.keys()) if (shown.every(({ effectId }) => effectId !== id)) this.hide(id);
    for (const one of shown) if (!this.effects.has(one.effectId)) this.show(one);
  }

  private show({ effectId, layerType }: CellEffect): void {
    this.effects.set(effectId, undefined);
    NodePools.Inst().Get(ResPath.UIEffect(effectId), (node) => {
      if (!node) return;
      const scene = RunningBattle.Inst().battleScene;
      // Meanwhile another look may be due, or the same one has been asked for again.
      if (!scene || !this.effects.has(effectId) || this.effects.get(effectId)) {
        NodePools.Inst().Put(node);
        return;
      }
      this.effects.set(effectId, node);
      (layerType === CellSpCellEffectLayer.HeroTop ? scene.TopSkillRoot : scene.BottomSkillRoot).addChild(node);
      this.place(node);
      node.get(UIEffectConf)?.play();
    });
  }

  private place(node: Node): void {
    const scene = RunningBattle.Inst().battleScene;
    const { pos } = this;
    if (!scene || !pos) return;
    node.setScale(node.parent === scene.TopSkillRoot ? scene.Root.scaleX : 1);
    node.setWorldPosition(pos.x, pos.y);
  }

  private hide(id: number | string): void {
    const node = this.effects.get(id);
    this.effects.delete(id);
    if (!node?.isValid) return;
    const conf = node.get(UIEffectConf);
    if (conf) conf.clean();
    else NodePools.Inst().Put(node);
  }
}
