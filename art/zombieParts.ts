/** What zombies are put together from, on fields of 100 × 100; clothes take the colour that the picture names. */
const soft = (id: string, light: string, dark: string): string =>
  `<radialGradient id="${id}" cx=".38" cy=".3" r=".9"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></radialGradient>`;
/**
 * Shared by the outlines of most parts, so that they look like one drawing when put together. The
 * tin, the sheet and the outside of the hood have edges of their own.
 */
const EDGE = '#2f3a2a';

/** A lopsided pair of eyes, the left one larger. */
const stare = (lids: string, white = '#fffbe0'): string =>
  `<g stroke="${EDGE}" stroke-width="2.6"><circle cx="34" cy="49" r="14.5" fill="${white}"/><circle cx="67" cy="51" r="11.5" fill="${white}"/></g>` +
  `<circle cx="36" cy="52" r="5" fill="#23180f"/><circle cx="66" cy="53" r="4.4" fill="#23180f"/>${lids}`;
/**
 * Lids for `stare`, which appends them after the pupils so that they cover the eyes. Each is as
 * wide as its eye: the left one runs from 19 to 49 over a circle that spans 19.5 to 48.5. They end
 * at 46 and 49, about where the pupils begin, so the look stays visible. Their green is fixed and
 * does not follow the colours given to `skull`.
 */
const droopy = `<path d="M19 46q15-17 30 0z" fill="#8fb070" stroke="${EDGE}" stroke-width="2.4"/><path d="M55 49q12-14 24 0z" fill="#8fb070" stroke="${EDGE}" stroke-width="2.4"/>`;
/**
 * Brows that go into `stare` in place of lids. Both fall towards the nose, the left from 34 to 43
 * and the right from 36 to 45, and that slant makes the face angry. Single straight strokes
 * enclose no area, so they need no `fill="none"`.
 */
const cross = `<path d="M16 34l32 9M84 36L56 45" stroke="${EDGE}" stroke-width="6.5" stroke-linecap="round"/>`;
/**
 * The `T` mirrors the control point before it, so the lower lip curves back to the starting corner
 * without a kink. The teeth are a second path because they have to be painted over the dark
 * opening, and they hang from the upper lip.
 */
const mouth = `<path d="M30 74q20-10 42 0-2 12-20 12T30 74z" fill="#5a1d24" stroke="${EDGE}" stroke-width="2.6"/><path d="M38 72l5 8 5-9zM58 71l4 8 5-8z" fill="#fff"/>`;
/**
 * The ears come first, so the face hides their inner halves. The face reaches from 8 to 92 across
 * and from 8 to 96 down; eyes, mouth and hair are placed by these measures. Its fill refers to the
 * gradient `a` defined in the same string, so the id given to `soft` and the one in `url(#a)` must
 * change together. The ears take the plain dark colour, which sets them back from the lit face.
 */
const skull = (light: string, dark: string): string =>
  `<defs>${soft('a', light, dark)}</defs><g stroke="${EDGE}" stroke-width="2.6"><circle cx="8" cy="56" r="8" fill="${dark}"/><circle cx="92" cy="56" r="8" fill="${dark}"/>` +
  `<path d="M50 8c30 0 42 18 42 42 0 28-16 46-42 46S8 78 8 50C8 26 20 8 50 8z" fill="url(#a)"/></g>`;
/**
 * Three spikes with tips at 4, 2 and 8, all above the top of the face at 8 or level with it. The
 * lower edge lies inside the face, so no gap shows between hair and skull. It follows `skull`
 * directly and would be hidden if it came before it.
 */
const hair = `<path d="M24 20q-2-12 8-16 2 8 8 10 2-10 12-12 0 8 6 12 6-8 14-6-2 8 2 14-24-10-50-2z" fill="#4a4038" stroke="${EDGE}" stroke-width="2"/>`;
/**
 * One long seam from 72,22 to 80,34 with two short threads across it, on the right of the
 * forehead. Nothing else of the face is drawn there.
 */
const stitches = `<path d="M72 22l8 12M70 30l9-4M73 35l9-4" stroke="#5a6e48" stroke-width="3" stroke-linecap="round"/>`;

/**
 * Each value is a bare fragment without an `svg` element, and its pieces are joined from back to
 * front. Coat, shirt and armour are filled with `currentColor`; the lights and shadows on them are
 * translucent white and black, so they suit whatever colour is set. Leg and arm are white with a
 * translucent shadow. Parts that use `url(#a)` bring their own gradient, either through `skull` or
 * through `soft`. A face without lids or brows passes an empty string to `stare`.
 */
export const zombieParts: Record<string, string> = {
  zombieHead: skull('#cfe6ac', '#86aa66') + hair + stare(droopy) + mouth + stitches,
  zombieBald: skull('#cfe6ac', '#86aa66') + stare(droopy) + mouth + stitches,
  zombieCross: skull('#c2dd9c', '#739a58') + stare(cross) + mouth,
  zombieBaby: `${skull('#d9f0b4', '#98c070')}<path d="M50 10q0-12 12-8-8 2-8 8z" fill="#4a4038"/>${stare('')}<circle cx="50" cy="80" r="9" fill="#ff8fb0" stroke="${EDGE}" stroke-width="2.6"/><circle cx="50" cy="80" r="4" fill="#fff"/>`,
  zombieStone:
    skull('#d5d5cf', '#8b8f8c') +
    stare(cross, '#f4f0d0') +
    mouth +
    '<path d="M22 18l8 10-4 8M76 74l6 8" stroke="#6a6e6c" stroke-width="3" fill="none"/>',
  zombieStraw: `${skull('#ffe9a4', '#dba94a')}${stare('')}<path d="M30 76l6-5 6 6 6-6 6 6 6-6 6 6" stroke="#7a4a1e" stroke-width="4" fill="none"/>`,
  zombieIce:
    skull('#f0fbff', '#9fcdf0') +
    stare('') +
    '<path d="M46 62l26 6-26 6z" fill="#ff8a2a"/><path d="M34 82q16 8 34 0" stroke="#2f3a4a" stroke-width="4" stroke-linecap="round" fill="none"/>',
  zombieSheet: `<defs>${soft('a', '#ffffff', '#c9cfe4')}</defs><path d="M50 4c30 0 42 20 42 44v48l-12-8-10 9-10-9-10 9-10-9-10 9-10-9-12 8V48C8 24 20 4 50 4z" fill="url(#a)" stroke="#5a6080" stroke-width="2.6"/><ellipse cx="35" cy="46" rx="9" ry="13" fill="#2b2740"/><ellipse cx="65" cy="46" rx="9" ry="13" fill="#2b2740"/><circle cx="37" cy="42" r="3.6" fill="#fff"/><circle cx="67" cy="42" r="3.6" fill="#fff"/><ellipse cx="50" cy="68" rx="7" ry="9" fill="#2b2740"/>`,
  zombieTin: `<defs>${soft('a', '#e4ebf2', '#8492a6')}</defs><rect x="8" y="14" width="84" height="78" rx="14" fill="url(#a)" stroke="#3d4656" stroke-width="3"/><path d="M46 14V4h8v10" fill="#c9402a" stroke="#3d4656" stroke-width="2"/><circle cx="50" cy="5" r="5" fill="#ff6a4a"/><g fill="#b0643a" fill-opacity=".6"><path d="M12 70q12 0 10 20-10 0-10-8zM80 16q10 2 10 12-8 2-10-12z"/></g><circle cx="33" cy="46" r="13" fill="#fff6b0" stroke="#3d4656" stroke-width="4"/><circle cx="67" cy="46" r="13" fill="#fff6b0" stroke="#3d4656" stroke-width="4"/><circle cx="35" cy="48" r="4.6" fill="#23180f"/><circle cx="65" cy="48" r="4.6" fill="#23180f"/><path d="M30 72h40v10H30zM40 72v10M50 72v10M60 72v10" stroke="#3d4656" stroke-width="3" fill="#cfd6e0"/>`,
  zombieHood: `<path d="M50 4c32 0 44 22 44 46S80 97 50 97 6 74 6 50 18 4 50 4z" fill="#3a3550" stroke="#1d1a2c" stroke-width="2.6"/><path d="M16 40q34-12 68 0 4 14 0 24-34 10-68 0-4-10 0-24z" fill="#b9d696"/>${stare(cross)}`,
  zombieCoat:
    `<path d="M24 8h52q16 4 18 22l4 50-10-4-6 14-10-8-8 14-9-9-9 10-8-12-10 8-6-14-12 3 4-52Q10 12 24 8z" fill="currentColor" stroke="${EDGE}" stroke-width="3"/>` +
    `<path d="M36 8l14 22L64 8z" fill="#fff7e6" stroke="${EDGE}" stroke-width="2.4"/><path d="M46 20h8l3 34-7 10-7-10z" fill="#c8483a" stroke="${EDGE}" stroke-width="2"/><path d="M12 30q6-14 16-18l-6 66-8-2z" fill="#fff" fill-opacity=".2"/><path d="M88 30l4 48-10 4-6-64z" fill="#000" fill-opacity=".14"/>`,
  zombieShirt:
    `<path d="M24 8q26 12 52 0 16 4 18 22l4 50q-48 16-96 0l4-50Q8 12 24 8z" fill="currentColor" stroke="${EDGE}" stroke-width="3"/>` +
    '<path d="M12 30q6-14 16-18l-6 70-10-3z" fill="#fff" fill-opacity=".25"/><path d="M88 30l4 50-12 4-6-66z" fill="#000" fill-opacity=".14"/>',
  zombieArmour:
    `<path d="M22 6h56q18 6 18 26l-4 50q-42 16-84 0L4 32Q4 12 22 6z" fill="currentColor" stroke="${EDGE}" stroke-width="3"/><path d="M50 8v80M10 48h80M14 70h72" stroke="#000" stroke-opacity=".25" stroke-width="4"/>` +
    '<g fill="#fff" fill-opacity=".55"><circle cx="20" cy="24" r="4"/><circle cx="80" cy="24" r="4"/><circle cx="22" cy="60" r="3"/><circle cx="78" cy="60" r="3"/></g>',
  zombieBarrel: `<path d="M14 4h72q14 44 0 90H14Q0 48 14 4z" fill="#a8703c" stroke="${EDGE}" stroke-width="3"/><path d="M32 5q-8 44 0 88M50 5v88M68 5q8 44 0 88" stroke="#7a4a22" stroke-width="3" fill="none"/><path d="M9 22h82M8 74h84" stroke="#6b7688" stroke-width="9"/>`,
  zombieLeg: `<path d="M24 2h52l-6 60H30z" fill="#fff" stroke="${EDGE}" stroke-width="4"/><path d="M60 4h14l-6 58h-8z" fill="#000" fill-opacity=".15"/>`,
  zombieShoe: `<path d="M20 20h44q32 10 32 44 0 14-14 14H18Q6 78 8 58z" fill="#5a4030" stroke="${EDGE}" stroke-width="5"/><path d="M8 66h88v12q0 4-6 4H16q-8 0-8-8z" fill="#3a281c"/>`,
  zombieArm: `<path d="M28 4h44l6 78-10 12-10-8-10 10-10-10-14 4z" fill="#fff" stroke="${EDGE}" stroke-width="4"/><path d="M60 6h10l6 74-8 10z" fill="#000" fill-opacity=".15"/>`,
  zombieHand: `<path d="M24 6h52q10 22 4 44l6 26q-4 12-14 4l-6-14-4 24q-9 10-15 0l-2-22-8 22q-11 8-15-4l4-28Q14 30 24 6z" fill="#a5c882" stroke="${EDGE}" stroke-width="5" stroke-linejoin="round"/>`,
};
