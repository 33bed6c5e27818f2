import { generateTextureBatchBitGl, type Mesh, type Sprite } from 'pixi.js';

/**
 * Light is added without the blend mode "add", which would end the batch at every spark. With premultiplied colours,
 * a pixel whose alpha is 0 adds itself under the normal mode. The sprite's rounding flag, which we do not use otherwise,
 * tells the shader so.
 */
const ADDS = 2;

/** For sprites, and meshes small enough to be batched. Before it is drawn for the first time: the renderer reads the flag once. */
export function setAdditive(sprite: Sprite | Mesh, adds: boolean): void {
  Reflect.set(sprite, '_roundPixels', adds ? ADDS : 0);
}

/** Before the first frame. */
export function teachShaderToAdd(textures: number): void {
  const { vertex } = generateTextureBatchBitGl(textures);
  if (vertex) vertex.end = `${vertex.end ?? ''}\nif (aTextureIdAndRound.x == ${ADDS}.) vColor.a = 0.;`;
}
