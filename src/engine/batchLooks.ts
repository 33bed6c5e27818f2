import { type Container, type Effect, generateTextureBatchBitGl, type Mesh, Sprite, type WebGLRenderer } from 'pixi.js';

// Looks that usually cost draw calls: a blend mode ends the batch, and a filter needs a pass of its own. Here they
// travel with each picture, in the sixteen bits of its rounding flag, which we do not use otherwise.

/** With premultiplied colours, a pixel whose alpha is 0 adds itself under the normal mode. */
const ADDS = 2;
const GREY = 4;
/** The upper half tells how much white is added. */
const WHITE = 256;

/** For sprites, and meshes small enough to be batched. Before it is drawn for the first time: the renderer reads the flag once. */
export function setAdditive(sprite: Sprite | Mesh, adds: boolean): void {
  Reflect.set(sprite, '_roundPixels', adds ? ADDS : 0);
}

/** Adds white, from 0 to 1, to every sprite that is in the view now. */
export function lighten(view: Container, white: number): void {
  for (const child of view.children) lighten(child, white);
  if (!(view instanceof Sprite)) return;
  const flag = (view._roundPixels % WHITE) + WHITE * Math.round(255 * Math.max(0, Math.min(1, white)));
  if (flag === view._roundPixels) return;
  for (const drawn of Object.values(view._gpuData)) if (drawn) Reflect.set(drawn, 'roundPixels', flag);
  Reflect.set(view, '_roundPixels', flag);
  view['onViewUpdate']();
}

const greying: Effect = { pipe: 'grey', priority: 0, destroy: () => {} };

/** Takes the colour out of all that is in the view, now and later. */
export function setGrey(view: Container, isGrey: boolean): void {
  if (isGrey) view.addEffect(greying);
  else view.removeEffect(greying);
}

/** Before the first frame. */
export function teachLooks(renderer: WebGLRenderer): void {
  teachShader(renderer.limits.maxBatchableTextures);
  let depth = 0;
  Reflect.set(renderer.renderPipes, 'grey', { push: () => (depth += 1), pop: () => (depth -= 1), destroy: () => {} });
  const { batch } = renderer.renderPipes;
  const add = batch.addToBatch.bind(batch);
  batch.addToBatch = (drawn, instructions) => {
    const flagged: { batcherName: string; roundPixels?: number } = drawn;
    const flag = flagged.roundPixels ?? 0;
    flagged.roundPixels = depth > 0 ? flag | GREY : flag & ~GREY;
    add(drawn, instructions);
  };
}

function teachShader(textures: number): void {
  const { vertex, fragment } = generateTextureBatchBitGl(textures);
  if (!vertex || !fragment) return;
  // A place on a sheet of 2048 pixels needs more than the ten binary digits that many phones count with otherwise.
  fragment.main = (fragment.main ?? '').replaceAll('vUV', 'vOnSheet');
  const has = (bit: number): string => `mod(floor(aTextureIdAndRound.x / ${bit}.), 2.)`;
  vertex.header = `${vertex.header ?? ''}\nout float vWhite;\nout float vGrey;\nout highp vec2 vOnSheet;`;
  vertex.end = `${vertex.end ?? ''}
    vOnSheet = vUV;
    vColor.a *= 1. - ${has(ADDS)};
    vGrey = ${has(GREY)};
    vWhite = floor(aTextureIdAndRound.x / ${WHITE}.) / 255.;`;
  fragment.header = `${fragment.header ?? ''}\nin float vWhite;\nin float vGrey;\nin highp vec2 vOnSheet;`;
  fragment.end = `
    finalColor.rgb = mix(finalColor.rgb, vec3(dot(finalColor.rgb, vec3(1. / 3.))), vGrey);
    finalColor.rgb += clamp(finalColor.a - finalColor.rgb, 0., vWhite * finalColor.a);`;
}
