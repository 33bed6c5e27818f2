/** Fruit without faces, which heroes throw and items show, on a field of 100 × 100. */
const shade = (id: string, light: string, dark: string): string =>
  `<radialGradient id="${id}" cx=".36" cy=".28" r=".85"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></radialGradient>`;

/** A star with many short points: thorny skins. */
function spikes(cx: number, cy: number, inner: number, outer: number, count: number): string {
  const points: string[] = [];
  // Two vertices go to each point, a tip and the notch after it, spaced evenly round one full
  // turn. With a count of 18 that makes 36 vertices, 10 degrees apart.
  for (let i = 0; i < count * 2; i++) {
    const angle = (Math.PI * i) / count;
    // Even steps are tips and odd steps are notches, so the outline starts at a tip straight above
    // the middle. For spikes(50, 55, 32, 40, 18), step 0 gives "50.0 15.0" and step 9, a quarter
    // turn clockwise, gives "82.0 55.0".
    const radius = i % 2 ? inner : outer;
    points.push(`${(cx + radius * Math.sin(angle)).toFixed(1)} ${(cy - radius * Math.cos(angle)).toFixed(1)}`);
  }
  return `M${points.join('L')}Z`;
}

/**
 * Each entry defines a gradient under the same id "a" and fills its main outline with it, so the
 * id is unique only while an SVG holds a single body. Within an entry, later shapes cover earlier
 * ones: the durian's wider, darker star must come first to show as a rim behind the lighter one.
 */
export const bodies: Record<string, string> = {
  kelp:
    `<defs>${shade('a', '#6fd08a', '#146b52')}</defs>` +
    '<path d="M18 96C2 70 22 60 14 38 10 24 20 10 26 6c2 14 10 18 10 34 4-18 4-26 14-38 10 12 10 20 14 38 0-16 8-20 10-34 6 4 16 18 12 32-8 22 12 32-4 58-14 4-50 4-64 0z" fill="url(#a)"/>' +
    '<path d="M30 20q2 14-4 26M70 20q-2 14 4 26M50 14v18" stroke="#b9f2c0" stroke-opacity=".6" stroke-width="3" fill="none" stroke-linecap="round"/>',
  durian:
    `<defs>${shade('a', '#e8ea6a', '#7f9a1e')}</defs><path d="M46 2h8v14h-8z" fill="#7a5326"/>` +
    `<path d="${spikes(50, 56, 36, 45, 22)}" fill="#667f18"/><path d="${spikes(50, 55, 32, 40, 18)}" fill="url(#a)"/>`,
  squash:
    `<defs>${shade('a', '#8fd15a', '#1f6b32')}</defs><path d="M46 4q10-4 12 4l-2 14H44z" fill="#8a6a2a"/>` +
    '<path d="M50 16c34-6 46 18 44 42S78 96 50 96 8 82 6 58 16 10 50 16z" fill="url(#a)"/>' +
    '<path d="M50 17v78M30 18q-14 34 0 74M70 18q14 34 0 74" stroke="#14532a" stroke-opacity=".45" stroke-width="4" fill="none"/>',
  walnut:
    `<defs>${shade('a', '#e8bd84', '#9a6432')}</defs><path d="M50 4q46 4 44 50-4 42-44 42T6 54Q4 8 50 4z" fill="url(#a)"/>` +
    '<g stroke="#8a5426" stroke-width="3.6" fill="none" stroke-linecap="round"><path d="M50 5q-5 12 0 22M22 20q4 10-4 16M78 20q-4 10 4 16M14 72q10-2 12 8M86 72q-10-2-12 8M44 94q6-4 12 0"/></g>',
  crystal:
    `<defs><linearGradient id="a" x2="1" y2="1"><stop offset="0" stop-color="#f0c8ff"/><stop offset="1" stop-color="#8a3fe0"/></linearGradient></defs><path d="M48 20Q44 4 24 4q2 16 24 16zM52 20Q56 4 76 4q-2 16-24 16z" fill="#59b84a"/>` +
    '<path d="M50 14l34 26-8 40-26 16-26-16-8-40z" fill="url(#a)"/><path d="M50 14l14 28-14 54-14-54z" fill="#fff" fill-opacity=".28"/><path d="M16 40h68" stroke="#fff" stroke-opacity=".4" stroke-width="2"/>',
};
