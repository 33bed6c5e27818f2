import type { Container } from 'pixi.js';
import { lighten } from '../batchLooks';
import { veil } from './Veil';

/** Red, green, blue and opacity, from 0 to 1. */
export type Rgba = readonly [red: number, green: number, blue: number, alpha: number];

/** What a material does to an object's pixels. */
export type Look = Filtered | Painted;

/** Costs a pass of its own for each object that has it. */
export interface Filtered {
  colors: Readonly<Record<string, Rgba>>;
  /** The shader after the declarations of its colours. */
  fragment: string;
  /** How far it draws over the object's edges. */
  padding?: number;
}

/** Changes the object itself, which is then drawn along with all others. */
interface Painted {
  colors: Readonly<Record<string, Rgba>>;
  /** Without colours, the object is as it was. */
  paint(view: Container, colors?: ReadonlyMap<string, Rgba>): void;
}

const rgba = (color: number, alpha = 1): Rgba => [
  (color >> 16) / 255,
  ((color >> 8) & 255) / 255,
  (color & 255) / 255,
  alpha,
];

/**
 * Colours the object from its top to its bottom. A little noise keeps dark colours from showing steps. It counts up to
 * 130,000, and many phones end at 65,504 unless a number is declared `highp`.
 */
const gradient = (startColor: Rgba, endColor: Rgba): Look => ({
  colors: { startColor, endColor },
  fragment: `
    uniform sampler2D uTexture;
    out vec4 finalColor;
    void main() {
      vec4 own = texture(uTexture, vTextureCoord);
      vec4 over = mix(startColor, endColor, smoothstep(0.0, 1.0, vPlace.y));
      highp vec2 place = gl_FragCoord.xy;
      highp float noise = fract(sin(dot(place, vec2(12.9898, 78.233))) * 43758.5453) - 0.5;
      finalColor = vec4(own.rgb * (over.rgb + noise / 255.0), own.a) * over.a;
    }`,
});

/** The same for light colours on a background that lets nothing through; it costs much less. */
const light = (startColor: Rgba, endColor: Rgba): Look => ({
  colors: { startColor, endColor },
  paint: (view, colors) => veil(view, colors?.get('startColor'), colors?.get('endColor')),
});

const outline = (lineColor: Rgba): Look => ({
  colors: { lineColor },
  padding: 6,
  fragment: `
    uniform sampler2D uTexture;
    out vec4 finalColor;
    void main() {
      vec4 own = texture(uTexture, vTextureCoord);
      float near = 0.0;
      for (int i = 0; i < 16; i++) {
        float turn = float(i) * 0.3927;
        vec2 at = vTextureCoord + vec2(cos(turn), sin(turn)) * 4.0 * vPixel;
        near = max(near, texture(uTexture, at).a);
      }
      // Soft shadows get no line.
      float line = smoothstep(0.55, 0.85, near) * lineColor.a;
      finalColor = own + vec4(lineColor.rgb, 1.0) * line * (1.0 - own.a);
    }`,
});

const flash: Look = {
  colors: { addColor: [0, 0, 0, 0] },
  paint: (view, colors) => lighten(view, colors?.get('addColor')?.[0] ?? 0),
};

/** Every material by its name. */
export const looks: Readonly<Record<string, Look>> = {
  /** Warm light on the garden behind the home screens. */
  mat_mainview: light(rgba(0xf8fbff), rgba(0xfff4dc)),
  /** The same on the day of a challenge: the sky burns. */
  mat_challenge: light(rgba(0xcca4ff), rgba(0xffc49c)),
  /** Lie over the screen below what the player has won. */
  mat_level_up_view: gradient(rgba(0x2a1e52, 0.94), rgba(0x7a4a9c, 0.82)),
  mat_battle_save_view: gradient(rgba(0x172a48, 0.94), rgba(0x2f6a72, 0.82)),
  mat_OutLine: outline(rgba(0xfff2a0)),
  shader_spine: flash,
};
