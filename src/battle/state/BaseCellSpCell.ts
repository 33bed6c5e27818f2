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

  get pos(): Vec | undefined {
    return RunningBattle.Inst().battleScene?.battleBG.GetWorldPos(this.data.pos_i, this.data.pos_j);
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
      const { pos } = this;
      // Meanwhile another look may be due, or the same one has been asked for again.
      if (!scene || !pos || !this.effects.has(effectId) || this.effects.get(effectId)) {
        NodePools.Inst().Put(node);
        return;
      }
      this.effects.set(effectId, node);
      (layerType === CellSpCellEffectLayer.HeroTop ? scene.TopSkillRoot : scene.BottomSkillRoot).addChild(node);
      node.setWorldPosition(pos.x, pos.y);
      node.get(UIEffectConf)?.play();
    });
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
