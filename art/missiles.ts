/** What plants throw, and what it does, on fields of 100 × 100; what has a tip points up. */
const ball = (light: string, dark: string): string =>
  `<defs><radialGradient id="a" cx=".36" cy=".3" r=".8"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></radialGradient></defs>`;
/**
 * Holds no colour, so a shape that uses it must name its own stroke beside it. An attribute may
 * stand only once in an SVG element, which is why shapes with a different line, such as toxic with
 * 8 and pow with 6, write theirs out in full. Half of the line lies outside the path: the pea with
 * radius 42 reaches 44 from the middle, from 6 to 94 on the field, and the icicle's tip at y 2
 * reaches y 0. A thicker line here would push such tips over the edge.
 */
const EDGE = 'stroke-linejoin="round" stroke-width="4"';

/**
 * Each value is the inside of an SVG without its root element. The gradients all have the id "a",
 * so each drawing needs a document of its own and may call ball just once; side by side in one
 * document their fills would mix. Later shapes cover earlier ones. In vines the mapped strings
 * close the stroke attribute themselves and open stroke-width, so the quotes must stay uneven: a
 * dark line of 15 lies under a light one of 8, which leaves 3.5 dark on either side. In whirl one
 * arm is repeated at 0, 120 and 240 degrees around the middle.
 */
export const missiles: Record<string, string> = {
  pea: `${ball('#e6ffb0', '#4fa82e')}<circle cx="50" cy="50" r="42" fill="url(#a)" stroke="#2b6a1b" ${EDGE}/>`,
  icicle: `${ball('#ffffff', '#6ac4f5')}<path d="M50 2l22 52-22 44-22-44z" fill="url(#a)" stroke="#2f78b5" ${EDGE}/><path d="M50 2l8 52-8 44z" fill="#fff" fill-opacity=".5"/>`,
  fireball: `${ball('#fff6b0', '#ff7a1a')}<path d="M50 2c26 6 44 28 42 54-2 26-20 42-42 42S10 82 8 56C6 30 24 30 30 16c6 6 6 12 6 18 8-8 14-18 14-32z" fill="url(#a)" stroke="#d8431c" ${EDGE}/><circle cx="50" cy="62" r="18" fill="#fff6c8"/>`,
  leafBlade: `${ball('#d8ff9a', '#4fa83a')}<path d="M50 2q40 40 0 96Q10 42 50 2z" fill="url(#a)" stroke="#2b6a1b" ${EDGE}/><path d="M50 16v70" stroke="#fff" stroke-opacity=".7" stroke-width="4"/>`,
  // Swung to the left around something below, with the air that it cuts.
  leafSwing: `${ball('#d8ff9a', '#4fa83a')}<path d="M30 4Q76 8 99 62 74 34 32 94z" fill="#d8ffa0" fill-opacity=".6"/><path d="M32 22Q62 26 82 52 62 42 32 86z" fill="#fff" fill-opacity=".45"/><path d="M26 2q24 46 0 96-24-50 0-96z" fill="url(#a)" stroke="#2b6a1b" ${EDGE}/><path d="M26 18v66" stroke="#fff" stroke-opacity=".7" stroke-width="4"/>`,
  cherryBomb: `${ball('#ff8a8a', '#c81f3a')}<path d="M54 22Q60 4 80 4" stroke="#5a8a2a" stroke-width="7" fill="none" stroke-linecap="round"/><circle cx="82" cy="6" r="6" fill="#ffd24a"/><circle cx="48" cy="58" r="38" fill="url(#a)" stroke="#7a1024" ${EDGE}/><path d="M28 46q6-12 18-14" stroke="#fff" stroke-opacity=".8" stroke-width="6" fill="none" stroke-linecap="round"/>`,
  orb: '<defs><radialGradient id="a"><stop offset="0" stop-color="#fff"/><stop offset=".5" stop-color="#ffe08a"/><stop offset="1" stop-color="#f29a2a" stop-opacity=".2"/></radialGradient></defs><circle cx="50" cy="50" r="48" fill="url(#a)"/>',
  kernel: `${ball('#fff6b0', '#f2a81a')}<path d="M50 4q34 10 34 48-2 42-34 44-32-2-34-44Q16 14 50 4z" fill="url(#a)" stroke="#a8680f" ${EDGE}/><path d="M34 80q16 8 32 0" stroke="#fff" stroke-width="6" fill="none" stroke-linecap="round"/>`,
  snowball: `${ball('#ffffff', '#a8d4f2')}<circle cx="50" cy="50" r="44" fill="url(#a)" stroke="#5a94c4" ${EDGE}/>`,
  needle: '<path d="M50 2l9 70-9 26-9-26z" fill="#fff6d0" stroke="#5a7a2a" stroke-width="4" stroke-linejoin="round"/>',
  petalBlade: `${ball('#ffc0d8', '#e0305a')}<path d="M50 4Q92 30 72 66 62 90 50 96 38 90 28 66 8 30 50 4z" fill="url(#a)" stroke="#8a1a3a" ${EDGE}/>`,
  crystalShard: `${ball('#fbe6ff', '#9a4fe8')}<path d="M50 2l26 40-26 56-26-56z" fill="url(#a)" stroke="#5a2a9a" ${EDGE}/><path d="M50 2l10 40-10 56z" fill="#fff" fill-opacity=".45"/>`,
  spear:
    '<path d="M47 30h6v68h-6z" fill="#a8703c" stroke="#5a3414" stroke-width="2"/><path d="M50 0l15 30-15 12-15-12z" fill="#dfe8f2" stroke="#4b5870" stroke-width="4" stroke-linejoin="round"/><path d="M38 42h24v6H38z" fill="#d8382f"/>',
  arrowShot:
    '<path d="M47 20h6v72h-6z" fill="#a8703c"/><path d="M50 0l14 26H36z" fill="#dfe8f2" stroke="#4b5870" stroke-width="4" stroke-linejoin="round"/><path d="M47 72L34 86v12l13-12zM53 72l13 14v12L53 86z" fill="#6cc455" stroke="#2b6a1b" stroke-width="2"/>',
  grape: `${ball('#d0b0ff', '#5a2ab0')}<circle cx="50" cy="52" r="42" fill="url(#a)" stroke="#34186e" ${EDGE}/><path d="M28 40q6-12 18-14" stroke="#fff" stroke-opacity=".8" stroke-width="6" fill="none" stroke-linecap="round"/>`,
  bite: '<path d="M4 44Q10 6 50 6t46 38Q74 30 50 30T4 44z" fill="#8a3fc0" stroke="#4a1a7a" stroke-width="3"/><path d="M4 56q6 38 46 38t46-38Q74 70 50 70T4 56z" fill="#8a3fc0" stroke="#4a1a7a" stroke-width="3"/><path d="M14 40l8 14 10-19 8 16 10-19 10 19 8-16 10 19 8-14Q70 30 50 30T14 40zM14 60l8-14 10 19 8-16 10 19 10-19 8 16 10-19 8 14Q70 70 50 70T14 60z" fill="#fff"/>',
  toxic: `${ball('#f2ffb0', '#6ac81a')}<circle cx="50" cy="50" r="42" fill="url(#a)" stroke="#2f6a10" stroke-width="8"/><circle cx="36" cy="34" r="9" fill="#fff"/>`,
  pow: `${ball('#ffffff', '#ffd84a')}<path d="M50 2l11 24 23-13-6 25 20 8-19 13 12 24-26-4-4 19-14-17-19 15 1-25-27 1 18-18L3 34l25-3-3-25 19 15z" fill="url(#a)" stroke="#e0761c" stroke-width="6" stroke-linejoin="round"/>`,
  // Around a pair of legs.
  vines: `<g fill="none" stroke-linecap="round">${['#2b6a1b" stroke-width="15', '#74c83c" stroke-width="8'].map((line) => `<path d="M6 56Q44 92 94 50M8 84Q52 104 92 78M22 98Q14 60 40 34M76 98Q92 66 62 28" stroke="${line}"/>`).join('')}</g><g fill="#a8e85a" stroke="#2b6a1b" stroke-width="4" stroke-linejoin="round"><path d="M40 34Q20 28 24 8 46 10 40 34zM62 28Q62 6 84 6 88 26 62 28zM94 50q-4-20 6-26Q104 40 94 50zM6 56Q-4 40 4 30 16 40 6 56z"/></g>`,
  tail: '<defs><linearGradient id="a" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient></defs><path d="M16 0h68Q64 50 50 100 36 50 16 0z" fill="url(#a)"/>',
  whirl: `<g fill="none" stroke="#fff" stroke-linecap="round">${[0, 120, 240].map((turn) => `<path d="M50 50Q76 44 78 18" stroke-width="9" transform="rotate(${turn} 50 50)"/><path d="M60 60Q92 66 96 40" stroke-width="5" stroke-opacity=".7" transform="rotate(${turn} 50 50)"/>`).join('')}</g>`,
};
