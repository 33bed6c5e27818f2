/*
 * Builds small drawings as SVG strings, laid out in a space of about 100 by 100 units and looked
 * up by name. Most are written out as markup, while the three logos share one function that takes
 * a font, a size and the lines of text. Markup order is paint order, so outlines and back parts
 * come before whatever covers them. In a logo, each word is drawn three times on the same centre:
 * a dark copy 1.2 lower with a wide stroke, a brown outline, then the gradient fill.
 */
import { both, form, leaf, puffy, tone } from './pen';
import { soft } from './things';

/** The game's name on a hedge. */
const logo = (font: string, size: number, words: readonly string[]): string =>
  `<defs>${soft('a', '#fffbd0', '#ffb81f')}</defs>` +
  both(leaf(22, 30, 20, -40, tone.leaf), leaf(18, 58, 17, -110, tone.leaf)) +
  form(puffy(50, 42, 41, 25, 14), 0x46b040, 3) +
  `<g font-family="${font}" font-size="${size}" text-anchor="middle" stroke-linejoin="round">${words
    .map((word, at) => {
      const text = (down: number, paint: string): string =>
        `<text x="50" y="${39 + at * 19 + down}" ${paint}>${word}</text>`;
      return (
        text(1.2, 'fill="#38200f" stroke="#38200f" stroke-width="4.4"') +
        text(0, 'fill="#b8500e" stroke="#b8500e" stroke-width="2"') +
        text(0, 'fill="url(#a)"')
      );
    })
    .join('')}</g>`;

/**
 * Several strings define their own gradient under the id `a`, with different colours, so two of
 * them placed in one SVG document would compete for `url(#a)`. In the watering can, spout and
 * handle come first so that the body covers their roots. The logos' lines sit at fixed baselines,
 * 39 and 58 for two words, whatever the font size, so a larger font tightens the gap.
 */
export const scenery: Record<string, string> = {
  grass: `<defs>${soft('a', '#9be05a', '#3f9a3a')}</defs><g fill="url(#a)"><path d="M44 100Q40 40 20 14q-2 50 8 86zM52 100Q50 30 62 2q10 48 4 98zM62 100q6-50 26-70 2 40-10 70zM34 100Q20 70 2 52q4 30 20 48z"/></g>`,
  hoop2: `<circle cx="50" cy="50" r="46" fill="none" stroke="#ffd35c" stroke-width="5" stroke-dasharray="30 12"/><circle cx="50" cy="50" r="38" fill="none" stroke="#fff6e0" stroke-width="3" stroke-dasharray="8 7"/>`,
  sack: `<defs>${soft('a', '#e8c88a', '#b0803f')}</defs><path d="M30 22Q8 50 12 82q4 14 38 14t38-14Q92 50 70 22z" fill="url(#a)" stroke="#7a5326" stroke-width="4"/><path d="M28 10q22 10 44 0l-4 16H32z" fill="#d9b070" stroke="#7a5326" stroke-width="4"/><path d="M50 46q-12 10-2 18M50 46q12 10 2 18M50 44v30" stroke="#4f8a2a" stroke-width="6" fill="none" stroke-linecap="round"/>`,
  wateringCan: `<defs>${soft('a', '#7fc8f5', '#2f78c4')}</defs><path d="M62 44L94 18l4 6-26 42z" fill="#5aa4e0" stroke="#234a7c" stroke-width="3"/><path d="M86 8l14 18-8 6-14-18z" fill="#a8d8fa" stroke="#234a7c" stroke-width="3"/><path d="M16 50Q-2 30 18 18q22-10 40 14" fill="none" stroke="#234a7c" stroke-width="9"/><path d="M14 42h56l-4 48q-24 8-48 0z" fill="url(#a)" stroke="#234a7c" stroke-width="3"/><path d="M22 52v32" stroke="#fff" stroke-opacity=".6" stroke-width="6" stroke-linecap="round"/>`,
  sickle: `<path d="M14 70L34 96" stroke="#8a5426" stroke-width="14" stroke-linecap="round"/><path d="M22 68Q10 10 62 6q34 4 34 40Q80 18 56 24 34 32 36 60z" fill="#dfe8f2" stroke="#4b5870" stroke-width="4" stroke-linejoin="round"/>`,
  hoe: `<path d="M20 92L70 18" stroke="#a8703c" stroke-width="10" stroke-linecap="round"/><path d="M54 8l30 10 12 40-16 4-10-30-22-8z" fill="#c4cfdc" stroke="#4b5870" stroke-width="4" stroke-linejoin="round"/>`,
  brokenHook: '<path d="M50 4v30l-8 8 12 8" fill="none" stroke="#8794aa" stroke-width="7" stroke-linecap="round"/>',
  logo: logo('Fredoka Light SemiBold', 21, ['Garden', 'Heroes']),
  logoSc: logo('ZCOOL KuaiLe', 22, ['花 园', '英 雄']),
  logoTc: logo('Huninn', 20, ['花 園', '英 雄']),
};
