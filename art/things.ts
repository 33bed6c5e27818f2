/** Things of the game that no emoji shows, on a field of 100 × 100. */
const round = (fill: string, base: string, shine: string, sign: string): string =>
  `<circle cx="50" cy="53" r="46" fill="${base}"/><circle cx="50" cy="47" r="46" fill="${fill}"/>` +
  `<path d="M14 34Q26 8 50 8t36 26Q70 16 50 16T14 34z" fill="${shine}"/><g fill="none" stroke="#fff" stroke-width="12" stroke-linecap="round" stroke-linejoin="round">${sign}</g>`;
/**
 * Colours in the order of the first three parameters of `round`: face, base, shine. The base disc
 * is centred at y 53 and the face at y 47, both with radius 46, so the base reaches down to 99 and
 * the face to 93, which leaves a dark lip of 6 at the bottom. With the first two swapped, the lip
 * would be the bright part. `as const` keeps the row a tuple of three; a plain `string[]` could
 * not be spread into fixed parameters.
 */
const red = ['#f2695a', '#a32c22', '#ffb3a8'] as const;
/**
 * Face and base are the same as those of `Orange` in the `shades` of `theme.ts`, as they are in
 * the other three rows, but the order differs: there the light colour comes second and the dark
 * one last. A row copied from there as it stands would give a pale base and a dark shine.
 * `arrowNext` writes its colours out and does not follow this row.
 */
const orange = ['#ffb42e', '#b8640e', '#ffe09a'] as const;
/**
 * Signs on these discs are centred on the face, at y 47, and not on the middle of the field. The
 * plus shows it: its upright runs from 25 to 69, whose middle is 47, and its bar lies at y 47 from
 * x 28 to 72. A sign centred at 50 would look too low against the lip.
 */
const green = ['#64c83c', '#2b7a1b', '#b4ee92'] as const;
/**
 * `level` draws its shield in these same three colours but has them written into its markup, so a
 * change here reaches `help` and `refresh` and leaves the shield as it was.
 */
const blue = ['#57aef5', '#2467ac', '#b5deff'] as const;

/**
 * A square button without strokes: the outer plate spans 8 to 92 and the inner one 16 to 84, so
 * the edge is 8 wide on every side. Its corner radius drops from 22 to 15 to keep the rim about
 * even round the bend. `inner` comes last because SVG paints in document order; put earlier, it
 * would be hidden by the plates. Left out, it gives the empty box.
 */
const box = (fill: string, edge: string, inner = ''): string =>
  `<rect x="8" y="8" width="84" height="84" rx="22" fill="${edge}"/><rect x="16" y="16" width="68" height="68" rx="15" fill="${fill}"/>${inner}`;
/**
 * The mark inside `checkOn`, not the entry `tick` below, which is larger and has a dark edge of
 * its own. It runs from (28, 52) through (44, 68) to (76, 32). Half the stroke, 7.5, is added
 * around that, so it covers x 20.5 to 83.5 and just stays within the inner plate, which ends at
 * 84. A thicker stroke would run over the rim.
 */
const tick =
  '<path d="M28 52l16 16 32-36" fill="none" stroke="#3da32a" stroke-width="15" stroke-linecap="round" stroke-linejoin="round"/>';
/**
 * Points up, with its tip at (50, 8); the stroke adds 3.5 around the outline. The other directions
 * turn this path about the middle of the field, (50, 50): 180 degrees bring the tip to (50, 92),
 * and 90 degrees, clockwise in SVG, bring it to (92, 50), which points right. Turning about
 * another point could push the arrow off the field.
 */
const arrow = (fill: string, edge: string): string =>
  `<path d="M50 8l38 42H66v40H34V50H12z" fill="${fill}" stroke="${edge}" stroke-width="7" stroke-linejoin="round"/>`;

/** A gradient from light at the top to dark. */
export const soft = (id: string, light: string, dark: string): string =>
  `<linearGradient id="${id}" x2="0" y2="1"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient>`;

/**
 * Values are bare SVG content without an `svg` element around them. Ids such as `a` recur from
 * entry to entry, so each needs a document of its own; within one, `url(#a)` must have a single
 * target, which is why `drill` names its second gradient `b`. `frame` takes its fill from
 * `currentColor`, and `evenodd` cuts its opening. In `rays`, ten wedges at steps of 36 degrees
 * close the circle, and `userSpaceOnUse` makes them fade from the common centre instead of from
 * the middle of each wedge's own box. In `help`, the line of length .5 shows as a dot through its
 * round caps.
 */
export const things: Record<string, string> = {
  close: round(...red, '<path d="M35 32l30 30M65 32L35 62"/>'),
  back: round(...orange, '<path d="M56 28L36 47l20 19"/>'),
  next: round(...orange, '<path d="M44 28l20 19-20 19"/>'),
  help: round(...blue, '<path d="M37 36q2-14 14-14 14 1 13 13-1 8-9 11-5 2-5 8M50 71v.5"/>'),
  plus: round(...green, '<path d="M50 25v44M28 47h44"/>'),
  minus: round(...orange, '<path d="M28 47h44"/>'),
  max: round(...green, '<path d="M28 28l17 19-17 19M50 28l17 19-17 19"/>'),
  min: round(...orange, '<path d="M72 28L55 47l17 19M50 28L33 47l17 19"/>'),
  refresh: round(...blue, '<path d="M70 38a22 22 0 1 0 2 16M72 24v15H57"/>'),
  check: box('#fffdf5', '#b98a4a'),
  checkOn: box('#fffdf5', '#b98a4a', tick),
  radio: '<circle cx="50" cy="50" r="42" fill="#b98a4a"/><circle cx="50" cy="50" r="33" fill="#fffdf5"/>',
  tick: '<path d="M14 54l24 24 48-54" fill="none" stroke="#2b7a1b" stroke-width="24" stroke-linecap="round" stroke-linejoin="round"/><path d="M14 54l24 24 48-54" fill="none" stroke="#74da4a" stroke-width="13" stroke-linecap="round" stroke-linejoin="round"/>',
  redDot:
    '<circle cx="50" cy="50" r="46" fill="#fff"/><circle cx="50" cy="50" r="38" fill="#ee3b2f"/><path d="M24 38q8-16 26-16t26 16Q62 30 50 30t-26 8z" fill="#ff9a90"/>',
  arrowUp: arrow('#6fdc45', '#2b7a1b'),
  arrowDown: `<g transform="rotate(180 50 50)">${arrow('#ff6a5a', '#a32c22')}</g>`,
  arrowNext: `<g transform="rotate(90 50 50)">${arrow('#ffb42e', '#a8600f')}</g>`,
  drop: '<path d="M18 34h64L50 74z" fill="#8a5a2b" stroke="#8a5a2b" stroke-width="10" stroke-linejoin="round"/>',
  advert: `<defs>${soft('a', '#ff9a4a', '#ee5a2a')}</defs><rect x="6" y="18" width="88" height="64" rx="16" fill="#8f2a12"/><rect x="6" y="14" width="88" height="62" rx="16" fill="url(#a)"/><path d="M40 29l28 16-28 16z" fill="#fff" stroke="#fff" stroke-width="6" stroke-linejoin="round"/>`,
  letterS:
    '<path d="M50 4l46 24v44L50 96 4 72V28z" fill="#a86be0" stroke="#5b2f96" stroke-width="6"/><path d="M66 34q-6-10-18-9-14 2-13 13 1 9 15 12t15 12q1 12-14 13-13 1-18-9" fill="none" stroke="#fff" stroke-width="10" stroke-linecap="round"/>',
  finger: `<defs>${soft('a', '#ffe9cf', '#f5bb82')}</defs><path d="M34 8q9-4 14 6l10 26 24 8q14 6 10 22l-6 20q-4 8-14 8H48q-8 0-13-7L14 66q-5-9 3-13 7-3 13 4l6 6L26 20q-2-9 8-12z" fill="url(#a)" stroke="#7a4a1e" stroke-width="5" stroke-linejoin="round"/>`,
  calendar:
    '<rect x="8" y="16" width="84" height="76" rx="14" fill="#fff6e0" stroke="#a8722c" stroke-width="5"/><path d="M10 38V28q0-10 12-10h56q12 0 12 10v10z" fill="#ee6a4a"/><path d="M30 8v18M70 8v18" stroke="#7a4a1e" stroke-width="8" stroke-linecap="round"/>',
  target:
    '<circle cx="50" cy="50" r="44" fill="#ee4b3a"/><circle cx="50" cy="50" r="33" fill="#fff"/><circle cx="50" cy="50" r="22" fill="#ee4b3a"/><circle cx="50" cy="50" r="10" fill="#fff"/>',
  halo: '<defs><radialGradient id="a"><stop offset="0" stop-color="#fff"/><stop offset=".35" stop-color="#fff" stop-opacity=".6"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient></defs><circle cx="50" cy="50" r="50" fill="url(#a)"/>',
  shadow:
    '<defs><radialGradient id="a"><stop offset="0" stop-color="#1c1408" stop-opacity=".5"/><stop offset=".7" stop-color="#1c1408" stop-opacity=".3"/><stop offset="1" stop-color="#1c1408" stop-opacity="0"/></radialGradient></defs><circle cx="50" cy="50" r="50" fill="url(#a)"/>',
  // A ball of smoke or fire; its lower side is darker.
  puff: '<defs><radialGradient id="a" cx=".4" cy=".34" r=".75"><stop offset=".35" stop-color="#fff"/><stop offset="1" stop-color="#c4c0bc"/></radialGradient></defs><circle cx="50" cy="50" r="47" fill="url(#a)"/>',
  dot: '<circle cx="50" cy="50" r="46" fill="#fff"/>',
  hoop: '<circle cx="50" cy="50" r="42" fill="none" stroke="#fff" stroke-width="10" stroke-opacity=".55"/><circle cx="50" cy="50" r="42" fill="none" stroke="#fff" stroke-width="5"/>',
  spark: '<path d="M50 0q5 45 50 50-45 5-50 50-5-45-50-50 45-5 50-50z" fill="#fff"/>',
  rays: `<defs><radialGradient id="a" gradientUnits="userSpaceOnUse" cx="50" cy="50" r="50"><stop offset="0" stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient></defs><g fill="url(#a)">${Array.from({ length: 10 }, (_, i) => `<path d="M50 50L42 0h16z" transform="rotate(${i * 36} 50 50)"/>`).join('')}</g>`,
  smoke:
    '<defs><radialGradient id="a"><stop offset=".3" stop-color="#fff" stop-opacity=".9"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient></defs><g fill="url(#a)"><circle cx="34" cy="56" r="30"/><circle cx="62" cy="60" r="32"/><circle cx="50" cy="36" r="30"/></g>',
  leaf: '<path d="M50 4q36 30 20 70-8 16-20 22-12-6-20-22Q14 34 50 4z" fill="#fff"/><path d="M50 20v74" stroke="#000" stroke-opacity=".18" stroke-width="5"/>',
  petal: '<path d="M50 6q34 30 24 62-8 24-24 26-16-2-24-26Q16 36 50 6z" fill="#fff"/>',
  flake:
    '<path d="M50 4v92M10 27l80 46M90 27L10 73M38 12l12 12 12-12M38 88l12-12 12 12" stroke="#fff" stroke-width="7" stroke-linecap="round" fill="none"/>',
  shard3:
    '<path d="M50 2l22 46-22 50-22-50z" fill="#fff"/><path d="M50 2l22 46-22 50z" fill="#000" fill-opacity=".14"/>',
  confetti: '<rect x="28" y="6" width="44" height="88" rx="6" fill="#fff"/>',
  tongue:
    '<path d="M50 2c6 26 32 36 30 66-2 20-16 30-30 30S22 88 20 68C18 50 36 42 36 26c8 4 12 10 12 16 4-12 6-26 2-40z" fill="#fff"/>',
  bubble:
    '<circle cx="50" cy="50" r="43" fill="#fff" fill-opacity=".2" stroke="#fff" stroke-width="6"/><path d="M24 40q6-16 22-18" stroke="#fff" stroke-width="8" stroke-linecap="round" fill="none"/>',
  heart: '<path d="M50 92Q4 58 8 32 14 8 34 10q12 2 16 16Q54 12 66 10q20-2 26 22 4 26-42 60z" fill="#fff"/>',
  star: '<path d="M50 4l14 30 33 4-24 23 6 33-29-16-29 16 6-33L3 38l33-4z" fill="#fff" stroke="#fff" stroke-width="5" stroke-linejoin="round"/>',
  slash: '<path d="M6 84Q30 6 94 8 48 24 6 84z" fill="#fff"/>',
  bolt: '<path d="M62 2L20 56h24l-8 42 44-58H54z" fill="#fff"/>',
  note: '<path d="M36 8l48-6v62q0 14-14 14t-14-10 16-13V24l-26 4v50q0 14-14 14T18 82t18-13z" fill="#fff"/>',
  skull:
    '<path d="M50 6c30 0 42 18 42 38 0 14-8 20-14 24v16q0 8-8 8H30q-8 0-8-8V68C16 64 8 58 8 44 8 24 20 6 50 6z" fill="#fff"/><circle cx="33" cy="46" r="11" fill="#000" fill-opacity=".6"/><circle cx="67" cy="46" r="11" fill="#000" fill-opacity=".6"/>',
  maxTag:
    '<rect x="2" y="28" width="96" height="44" rx="14" fill="#b5391c"/><rect x="5" y="30" width="90" height="37" rx="11" fill="#ff7a3a"/><path d="M16 60V38l9 12 9-12v22M42 60l8-22 8 22M45 53h10M66 38l16 22M82 38L66 60" fill="none" stroke="#fff" stroke-width="5.5" stroke-linecap="round" stroke-linejoin="round"/>',
  level:
    '<path d="M50 2l42 14v36q0 32-42 46Q8 84 8 52V16z" fill="#2467ac"/><path d="M50 11l33 11v30q0 25-33 37-33-12-33-37V22z" fill="#57aef5"/><path d="M50 11l33 11v14Q66 26 50 26t-33 10V22z" fill="#b5deff"/>',
  drill: `<defs>${soft('a', '#ffc24a', '#e8861a')}${soft('b', '#e4ebf5', '#8794aa')}</defs><path d="M62 40L98 50 62 64z" fill="url(#b)" stroke="#5d687b" stroke-width="3"/><path d="M70 43v18M79 46v12" stroke="#5d687b" stroke-width="3"/><rect x="8" y="30" width="56" height="34" rx="11" fill="url(#a)" stroke="#8f5210" stroke-width="4"/><path d="M18 62h20l6 32H20z" fill="#4b5870" stroke="#2f394a" stroke-width="3"/><path d="M18 40h28" stroke="#fff1c0" stroke-width="5" stroke-linecap="round"/>`,
  beam: `<defs><linearGradient id="a"><stop offset="0" stop-color="#fff" stop-opacity="0"/><stop offset=".35" stop-color="#fff"/><stop offset=".65" stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient><linearGradient id="b" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#fff" stop-opacity="0"/><stop offset=".45" stop-color="#fff"/><stop offset=".94" stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient><mask id="m"><rect width="100" height="100" fill="url(#b)"/></mask></defs><rect width="100" height="100" fill="url(#a)" mask="url(#m)"/>`,
  arrowWhite: '<path d="M50 2l34 40H62v54H38V42H16z" fill="#fff"/>',
  spike:
    '<path d="M50 0q8 60 26 100H24Q42 60 50 0z" fill="#fff"/><path d="M50 0q8 60 26 100H52z" fill="#000" fill-opacity=".16"/>',
  clod: '<path d="M20 30L50 8l34 18 8 38-30 28-40-6L6 56z" fill="#8a5a32" stroke="#5a3618" stroke-width="5" stroke-linejoin="round"/><path d="M30 36l18-10 18 10-14 12z" fill="#b07a48"/>',
  capsule: `<defs>${soft('a', '#fff4d8', '#ffcf7a')}</defs><rect x="14" y="4" width="72" height="92" rx="36" fill="url(#a)" stroke="#b8742a" stroke-width="5"/><path d="M26 30q4-14 16-17" stroke="#fff" stroke-width="7" stroke-linecap="round" fill="none"/>`,
  frame:
    '<path fill-rule="evenodd" d="M24 2h52q22 0 22 22v52q0 22-22 22H24Q2 98 2 76V24Q2 2 24 2zM28 13q-15 0-15 15v44q0 15 15 15h44q15 0 15-15V28q0-15-15-15z" fill="currentColor" stroke="#4a2c14" stroke-width="2.4"/><path d="M24 7h52q17 0 17 17" fill="none" stroke="#fff" stroke-opacity=".65" stroke-width="3.4" stroke-linecap="round"/>',
};
