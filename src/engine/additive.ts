import { type Container, generateTextureBatchBitGl, type Mesh, Sprite } from 'pixi.js';

/**
 * Light is added without the blend mode "add", which would end the batch at every spark. With premultiplied colours,
 * a pixel whose alpha is 0 adds itself under the normal mode. The sprite's rounding flag, which we do not use otherwise,
 * tells the shader so.
 */
const ADDS = 2;
/** The flag has sixteen bits. Its upper half tells how much white is added: a filter would cost a pass for each figure. */
const LIGHT = 256;

/** For sprites, and meshes small enough to be batched. Before it is drawn for the first time: the renderer reads the flag once. */
export function setAdditive(sprite: Sprite | Mesh, adds: boolean): void {
  Reflect.set(sprite, '_roundPixels', adds ? ADDS : 0);
}

/** Adds white, from 0 to 1, to every sprite that is in the view now. */
export function lighten(view: Container, white: number): void {
  for (const child of view.children) lighten(child, white);
  if (!(view instanceof Sprite)) return;
  const flag = (view._roundPixels % LIGHT) + LIGHT * Math.round(255 * Math.max(0, Math.min(1, white)));
  if (flag === view._roundPixels) return;
  for (const drawn of Object.values(view._gpuData)) if (drawn) Reflect.set(drawn, 'roundPixels', flag);
  Reflect.set(view, '_roundPixels', flag);
  view['onViewUpdate']();
}

/** Before the first frame. */
export function teachShaderToAdd(textures: number): void {
  const { vertex, fragment } = generateTextureBatchBitGl(textures);
  if (!vertex || !fragment) return;
  vertex.header = `${vertex.header ?? ''}\nout float vWhite;`;
  vertex.end = `${vertex.end ?? ''}
    if (mod(aTextureIdAndRound.x, ${LIGHT}.) == ${ADDS}.) vColor.a = 0.;
    vWhite = floor(aTextureIdAndRound.x / ${LIGHT}.) / 255.;`;
  fragment.header = `${fragment.header ?? ''}\nin float vWhite;`;
  fragment.end = 'finalColor.rgb += clamp(finalColor.a - finalColor.rgb, 0., vWhite * finalColor.a);';
}
