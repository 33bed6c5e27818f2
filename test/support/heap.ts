import { Input } from '../../src/engine/Input';
import { Random } from '../../src/engine/Random';
import { Stage } from '../../src/engine/Stage';
import { UiComponent } from '../../src/uikit/UiComponent';
import { UiGraph } from '../../src/uikit/UiGraph';
import { UiRoot } from '../../src/uikit/UiRoot';

/** Heaps up plates of different colours: turned, scaled, clipped, hidden, and drawn in another order than they stand. */
export function heapUp(seed: number): void {
  const random = new Random(seed);
  const whole = (from: number, to: number): number => random.whole(from, to);
  let color = 0;
  for (let i = 0; i < 14; i++) {
    const box = UiRoot.I.addChild(new UiComponent());
    box.setSize(whole(200, 600), whole(200, 600));
    box.setPosition(whole(0, 500), whole(0, 1200));
    box.setPivot(whole(0, 2) / 2, whole(0, 2) / 2);
    box.rotation = whole(-60, 60);
    box.setScale(whole(5, 15) / 10, whole(5, 15) / 10);
    box.clipped = i % 2 === 0;
    box.sortingOrder = whole(-2, 2);
    for (let k = 0; k < 5; k++) {
      const plate = box.addChild(new UiGraph());
      plate.setSize(whole(60, 400), whole(60, 400));
      plate.setPosition(whole(-100, 400), whole(-100, 400));
      // Far enough apart to be told from each other.
      color += 1;
      plate.drawRect(
        ((color % 5) * 50 + 40) * 0x10000 + (Math.floor(color / 5) % 5) * 50 * 0x100 + Math.floor(color / 25) * 80,
      );
      plate.sortingOrder = whole(-1, 1);
      plate.visible = whole(1, 5) > 1;
      plate.touchable = true;
    }
  }
}

/** The colour of the plate that a finger finds at a point of the page, -1 for none. */
export function plateAt(x: number, y: number, pagePixels: number): number {
  const found = Input.I.pick(x / pagePixels, Stage.I.height - y / pagePixels)?.holder;
  return found instanceof UiGraph ? found.color : -1;
}
