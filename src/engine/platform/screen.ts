import 'pixi.js/filters';
import 'pixi.js/unsafe-eval';
import { Container, DOMAdapter, Sprite, Texture, WebGLRenderer } from 'pixi.js';
import { Assets } from '../assets/Assets';
import { teachLooks } from '../batchLooks';
import { guard } from '../Errors';
import { Input } from '../Input';
import { Stage } from '../Stage';
import { Glyphs } from '../text/Glyphs';
import { Time } from '../Time';
import { platform } from './Platform';
import { uploadSheets } from './uploadSheets';

/** The widest screen that the game is drawn for, a tablet's: width over height. On a desktop it stands in the middle. */
const WIDEST = 3 / 4;

/** Sharper than this no eye sees it on a phone, and every frame would cost more. */
const SHARPEST = 2;

/** Frames that the machine may take to give a lost drawing context back; it mostly does so at once. */
const MOST_LOST = 300;

/** Milliseconds after which a texture that nobody holds or draws leaves the graphics card. */
const UNUSED = 1000;
/** The same while the sheets take more than so many bytes, as when the player leafs through the windows. */
const CROWDED = 72e6;
const UNUSED_CROWDED = 250;

/**
 * Draws the stage on a canvas that fills the page, moves time with the display, and brings the touches. With `still`
 * nothing is drawn until the answered function is called: for pictures of single moments on machines that draw slowly.
 */
export async function startScreen(canvas: HTMLCanvasElement, still = false): Promise<() => void> {
  const renderer = await makeRenderer(canvas, still);
  Assets.I.sheets.upload = (source) => renderer.texture.initSource(source);
  const stage = Stage.I;
  const page = new Container();
  page.addChild(stage.root.view);
  stage.hasScreen = true;

  const ratio = (): number => Math.min(SHARPEST, window.devicePixelRatio || 1);
  const fit = (): void => {
    const height = Math.max(1, window.innerHeight);
    const width = Math.max(1, Math.min(window.innerWidth, Math.round(height * WIDEST)));
    stage.pageLeft = Math.round((window.innerWidth - width) / 2);
    renderer.resize(Math.round(width * ratio()), Math.round(height * ratio()));
    canvas.style.left = `${stage.pageLeft}px`;
    canvas.style.width = `${width}px`;
    canvas.style.height = `${height}px`;
    stage.resize(renderer.width, renderer.height);
    stage.pagePixels = stage.pixels / ratio();
  };
  fit();
  window.addEventListener('resize', fit);
  listen(canvas);

  let last = performance.now();
  const draw = (): void => {
    Glyphs.I.upload();
    renderer.render(page);
  };
  // The shaders are compiled now, while the first screen's files are on their way.
  renderer.render(new Sprite({ texture: Texture.WHITE, x: -1 }));
  if (still) {
    setInterval(() => {
      const now = performance.now();
      Time.I.advance((now - last) / 1000);
      last = now;
    }, 16);
    return draw;
  }
  let lost = 0;
  const frame = (now: number): void => {
    requestAnimationFrame(frame);
    // A phone may take the context from a page in the background. Nobody can play what is not drawn, so time waits.
    lost = renderer.gl.isContextLost() ? lost + 1 : 0;
    if (lost === MOST_LOST) platform().restart();
    if (lost > 0) return;
    // Displays are never quite even: a frame that comes a little early still counts.
    if (stage.frameRate < 60 && now - last < 900 / stage.frameRate) return;
    Time.I.advance((now - last) / 1000);
    last = now;
    draw();
  };
  requestAnimationFrame(frame);
  return draw;
}

/**
 * The renderer would open a second drawing context, only to ask what the machine can do. That takes as long as opening
 * the first one, so it is given this one to ask.
 */
async function makeRenderer(canvas: HTMLCanvasElement, still: boolean): Promise<WebGLRenderer> {
  uploadSheets();
  const renderer = new WebGLRenderer();
  const context = canvas.getContext('webgl2', { alpha: false, antialias: false, stencil: true });
  const adapter = DOMAdapter.get();
  const asked = document.createElement('canvas');
  Object.defineProperty(asked, 'getContext', { value: () => context });
  if (context) DOMAdapter.set({ ...adapter, createCanvas: () => asked });
  try {
    const unloading = { gcActive: !still, gcFrequency: UNUSED_CROWDED };
    await renderer.init({ canvas, context, antialias: false, backgroundColor: 0x2b2440, ...unloading });
  } finally {
    DOMAdapter.set(adapter);
  }
  unloadUnused(renderer);
  teachLooks(renderer);
  // With a new context the renderer forgets only what it had bound to the first sixteen places; the rest would stay black.
  renderer.runners.contextChange.add({ contextChange: () => renderer.texture.resetState() });
  return renderer;
}

/**
 * Counts from the beginning of the last picture: what that one showed is in use, however long it took to draw. The
 * renderer would count from its end, and a slow phone would lose what it sees.
 */
function unloadUnused({ gc }: WebGLRenderer): void {
  const run = gc.run.bind(gc);
  gc.run = () => {
    const unused = Assets.I.sheets.bytes > CROWDED ? UNUSED_CROWDED : UNUSED;
    gc.maxUnusedTime = unused + performance.now() - gc.now;
    run();
  };
}

/** The page's own entry in the browser's history. */
const HERE = 'playing';

function listen(canvas: HTMLCanvasElement): void {
  const input = Input.I;
  const at = (event: MouseEvent): [number, number] => {
    const { pagePixels, pageLeft, height } = Stage.I;
    return [(event.clientX - pageLeft) / pagePixels, height - event.clientY / pagePixels];
  };
  /**
   * The page never hears that a mouse was let go while another window was in front. Whatever it held goes back to where
   * it was taken from: there, nothing comes of it.
   */
  const returnHeld = ({ pointerType, pointerId }: PointerEvent): void => {
    const held = pointerType === 'mouse' && input.down.find(({ id }) => id === pointerId);
    if (!held) return;
    input.push('touchMove', pointerId, held.startX, held.startY);
    input.push('touchCancel', pointerId, held.startX, held.startY);
  };
  canvas.style.touchAction = 'none';
  canvas.addEventListener('pointerdown', (event) => {
    returnHeld(event);
    // A finger takes the focus from the field that is typed in only through the events that `touchend` holds back.
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
    canvas.setPointerCapture(event.pointerId);
    input.push('touchStart', event.pointerId, ...at(event));
  });
  canvas.addEventListener('pointermove', (event) => {
    if (event.buttons === 0) returnHeld(event);
    input.push('touchMove', event.pointerId, ...at(event));
  });
  canvas.addEventListener('pointerup', (event) => {
    input.push('touchEnd', event.pointerId, ...at(event));
    // Browsers open pages, keyboards and the clipboard only within the event of a touch: the next frame would be too late.
    guard(() => input.flush(), undefined);
    // A drag from the screen's edge often means "back" to a phone: that only takes this entry away, and leaves the game
    // where it is. Who goes back twice wants to leave.
    if (history.state !== HERE) history.pushState(HERE, '');
  });
  // Else the browser plays a click after the touch, which would take the focus from the field that has just opened.
  canvas.addEventListener('touchend', (event) => {
    if (event.cancelable) event.preventDefault();
  });
  canvas.addEventListener('pointercancel', (event) => input.push('touchCancel', event.pointerId, ...at(event)));
  canvas.addEventListener(
    'wheel',
    (event) => {
      event.preventDefault();
      input.push('wheel', -1, ...at(event), event.deltaY / Stage.I.pagePixels);
    },
    { passive: false },
  );
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
  // Once the player has pressed Ctrl+A, Firefox would carry the selected canvas away instead of what is on it.
  canvas.addEventListener('dragstart', (event) => event.preventDefault());
}
