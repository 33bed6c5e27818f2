import { Emitter } from './Emitter';
import { Node } from './Node';
import { only } from './World';

/** What every screen is drawn for; other shapes get more room in one direction. */
export const DESIGN_WIDTH = 800;
export const DESIGN_HEIGHT = 1600;

/** The root of everything on the screen, and the size of the world in the game's own units. */
export class Stage {
  static get I(): Stage {
    return only(Stage);
  }

  /** Its space is the world: the origin is the screen's bottom left corner. */
  readonly root = new Node('Root');
  readonly events = new Emitter<{ resized: [] }>();
  width = DESIGN_WIDTH;
  height = DESIGN_HEIGHT;
  /** False without a renderer: pictures have sizes but no pixels. */
  hasScreen = false;
  /** Device pixels in one unit of the world. */
  pixels = 1;

  /** Frames drawn in a second, at most; time goes on in its own steps. */
  frameRate = 60;
  /** The page's pixels in one unit of the world, where the screen counts several device pixels as one. */
  pagePixels = 1;
  /** Where the game begins in a wide page, in the page's pixels. */
  pageLeft = 0;

  constructor() {
    this.root.view.position.y = DESIGN_HEIGHT;
    this.root.becomeRoot();
  }

  /** Fits the whole design area into a screen of so many device pixels. */
  resize(pixelWidth: number, pixelHeight: number): void {
    const pixels = Math.min(pixelWidth / DESIGN_WIDTH, pixelHeight / DESIGN_HEIGHT);
    const width = Math.round(pixelWidth / pixels);
    const height = Math.round(pixelHeight / pixels);
    this.pixels = pixels;
    this.root.view.scale.set(pixels);
    this.root.view.position.y = pixelHeight;
    if (width === this.width && height === this.height) return;
    this.width = width;
    this.height = height;
    this.events.emit('resized');
  }
}
