import { NodePools } from '../../core/pool/NodePools';
import type { Rect } from '../../engine/geometry';
import type { Node } from '../../engine/Node';
import { Rig } from '../../engine/rig/Rig';
import { Rigs } from '../../engine/rig/Rigs';
import { CocSpriteGradient } from '../../ui/effect/CocSpriteGradient';
import { SPINE_ANI_STATE } from '../../ui/effect/spineNames';
import { ResPath } from '../../ui/res/ResPath';

/** How a monster goes about: what it does is written on it for the whole field to see. */
export interface Pace {
  /** Frozen figures do not move at all, held ones stand, the others walk. */
  clip: 'walk' | 'await' | undefined;
  speed: number;
  tint: number;
}

/** The figure of a monster. It may come late and decides nothing: the size is known before. */
export class MonsterModel {
  /** The rectangle that can be hit, from the feet. */
  readonly box: Rect | undefined;
  private node: Node | undefined;
  private rig: Rig | undefined;
  private gone = false;
  private pace: Pace = { clip: 'walk', speed: 1, tint: 0xffffff };
  private flash: CocSpriteGradient | undefined;

  constructor(
    resId: number,
    private readonly parent: Node,
  ) {
    const path = ResPath.Monster(resId);
    const model = Rigs.I.get(path);
    if (model) {
      const [left, , width, height] = model.box;
      const { scale } = model;
      this.box = { x: left * scale, y: 0, width: width * scale, height: height * scale };
    }
    NodePools.Inst().Get(path, (node) => {
      if (node) this.arrive(node, (model?.box[1] ?? 0) * (model?.scale ?? 1));
    });
  }

  /** A monster starts back when it is hit; it stands where it stood. */
  flinch(): void {
    const { rig } = this;
    if (rig && (rig.current(1)?.time ?? Infinity) > 0.2) rig.play(SPINE_ANI_STATE.HIT, false, 1);
  }

  /** Both arms go up: something happens because of it. */
  raiseArms(): void {
    this.rig?.play(SPINE_ANI_STATE.ATTACK, false, 1);
  }

  /** Lightens up; the first time only prepares it. */
  flare(scene: Node): void {
    const { node, rig, flash } = this;
    if (flash) {
      flash.addColor(1, 0);
    } else if (node && rig) {
      this.flash = node.add(CocSpriteGradient, { sprite: rig, scene });
      this.flash.setMaterialName('shader_spine', undefined, true);
    }
  }

  setPace(pace: Pace): void {
    const before = this.pace;
    this.pace = pace;
    const { rig } = this;
    if (!rig) return;
    rig.paused = pace.clip === undefined;
    if (rig.paused && rig.current(1)) {
      // Who freezes on the way out of the ground stands there whole.
      rig.clearTrack(1);
      rig.refresh();
    }
    rig.timeScale = pace.speed;
    rig.setTint(pace.tint);
    if (pace.clip && pace.clip !== before.clip && rig.current()?.name !== pace.clip) rig.play(pace.clip, true);
  }

  Delete(): void {
    this.gone = true;
    this.flash?.destroy();
    if (this.node) {
      this.rig?.setTint(0xffffff);
      NodePools.Inst().Put(this.node);
    }
    this.node = undefined;
    this.rig = undefined;
  }

  private arrive(node: Node, bottom: number): void {
    if (this.gone || !this.parent.isValid) {
      NodePools.Inst().Put(node);
      return;
    }
    this.node = node;
    this.parent.addChild(node);
    // Figures count from their middle, monsters stand on their feet.
    node.setPosition(0, 0 - bottom);
    this.rig = node.get(Rig);
    this.rig?.reset();
    this.rig?.play('born', false, 1);
    const { pace } = this;
    this.pace = { ...pace, clip: 'walk' };
    this.setPace(pace);
  }
}
