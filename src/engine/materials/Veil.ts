import { BufferImageSource, type Container, Sprite, Texture } from 'pixi.js';
import { lerp } from '../math';

/** Pixels from the top to the bottom; the graphics card fills in between them. */
const STEPS = 32;

const veils = new WeakMap<Container, Veil>();

/**
 * Tints a picture without holes from its top to its bottom, by lying over it. A filter would draw it twice, and needs a
 * texture as large as the screen for that.
 */
class Veil {
  private readonly pixels = new Uint8Array(4 * STEPS);
  private readonly source = new BufferImageSource({
    resource: this.pixels,
    width: 1,
    height: STEPS,
    format: 'rgba8unorm',
  });
  private readonly sprite = new Sprite({ texture: new Texture({ source: this.source }), blendMode: 'multiply' });

  constructor(over: Container) {
    const { sprite } = this;
    sprite.measurable = false;
    sprite.onRender = () => {
      const { x, y, width, height } = over.getLocalBounds();
      sprite.position.set(x, y);
      sprite.setSize(width, height);
    };
    over.addChild(sprite);
  }

  paint(top: readonly number[], bottom: readonly number[]): void {
    for (let row = 0; row < STEPS; row++) {
      const part = row / (STEPS - 1);
      const soft = part * part * (3 - 2 * part);
      const colour = top.map((from, channel) => Math.round(255 * lerp(from, bottom[channel] ?? from, soft)));
      this.pixels.set(colour, 4 * row);
    }
    this.source.update();
  }

  remove(): void {
    if (!this.sprite.destroyed) this.sprite.destroy();
    // The renderer keeps the groups of textures that it has drawn with, and warns when one of them is destroyed.
    this.source.unload();
  }
}

/** Without colours, the veil is taken away. */
export function veil(view: Container, top?: readonly number[], bottom?: readonly number[]): void {
  if (top && bottom) {
    const one = veils.get(view) ?? new Veil(view);
    veils.set(view, one);
    one.paint(top, bottom);
  } else {
    veils.get(view)?.remove();
    veils.delete(view);
  }
}
