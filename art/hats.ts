/** What heroes and zombies wear, on a field of 100 × 100. */
const soft = (id: string, light: string, dark: string): string =>
  `<linearGradient id="${id}" x2="0" y2="1"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient>`;

/**
 * Each value is the inside of an SVG without its root, so whoever uses it has to supply the field.
 * Later shapes cover earlier ones. Gradients from `soft` must stand in `<defs>`, and many hats use
 * the id `a`, so each needs an SVG document of its own; only the jester's cap has two colours and
 * therefore `b`. Rims can come from stroking a path twice: the ram's horns at 17 and then 11 leave
 * 3 units of dark on each side. Pieces worn at the sides leave the middle empty, as the fists do
 * between x 20.5 and 79.5.
 */
export const hats: Record<string, string> = {
  horns:
    '<path d="M22 60Q2 40 14 8q6 22 28 26zM78 60Q98 40 86 8q-6 22-28 26z" fill="#5b2333"/><path d="M20 44Q10 30 14 14q4 14 16 20zM80 44Q90 30 86 14q-4 14-16 20z" fill="#8f3a4e"/>',
  helmet:
    '<path d="M8 66q0-52 42-52t42 52z" fill="#ffc42e"/><path d="M2 64h96q4 12-6 12H8q-10 0-6-12z" fill="#e79a12"/><path d="M42 12h16v54H42z" fill="#ffe08a"/>',
  plume:
    '<path d="M14 50Q10 0 50 0t36 50Q70 30 50 30T14 50z" fill="#d9382f"/><path d="M20 84V56q6-24 30-24t30 24v28H66V64H34v20z" fill="#e9b53a" stroke="#8a5a12" stroke-width="3"/>',
  captainHat:
    '<path d="M4 62Q10 10 50 10t46 52Q50 40 4 62z" fill="#22314f"/><path d="M4 62q46-22 92 0l-4 10Q50 52 8 72z" fill="#f2c23d"/><circle cx="50" cy="34" r="9" fill="#fff"/><path d="M44 46l12 0" stroke="#fff" stroke-width="4"/><circle cx="47" cy="34" r="2.4" fill="#22314f"/><circle cx="53" cy="34" r="2.4" fill="#22314f"/>',
  cowboyHat: `<defs>${soft('a', '#b87a42', '#7a4520')}</defs><path d="M24 62q2-44 14-46 8 0 12 6 4-6 12-6 12 2 14 46z" fill="url(#a)"/><path d="M2 56q22 12 48 12t48-12q2 18-20 22-28 6-56 0Q0 74 2 56z" fill="#8f5628"/><path d="M25 54q25 12 50 0l1 9q-26 10-52 0z" fill="#f2c23d"/>`,
  jesterCap: `<defs>${soft('a', '#e8574a', '#b02e3a')}${soft('b', '#7f5fd8', '#4b2f9a')}</defs><path d="M18 78Q12 40 2 40q10-26 32-18 14 6 16 28v28z" fill="url(#a)"/><path d="M82 78q6-38 16-38-10-26-32-18-14 6-16 28v28z" fill="url(#b)"/><path d="M28 78Q34 30 50 10q16 20 22 68z" fill="#ffc93c"/><g fill="#ffe27a" stroke="#b87a12" stroke-width="2.5"><circle cx="5" cy="44" r="6"/><circle cx="95" cy="44" r="6"/><circle cx="50" cy="9" r="6"/></g><path d="M14 74q36 12 72 0v12q-36 12-72 0z" fill="#fff3d6"/>`,
  wizardHat: `<defs>${soft('a', '#8a5fe0', '#4a2a92')}</defs><path d="M20 74Q36 40 40 22 44 6 66 4q-8 8-4 20 6 24 18 50z" fill="url(#a)"/><path d="M2 76q48-18 96 0-4 16-48 16T2 76z" fill="#5b36a8"/><path d="M27 62q22-8 47 0l4 11q-28-8-56 0z" fill="#ffc93c"/><path d="M50 30l3 7 8 1-6 5 2 8-7-4-7 4 2-8-6-5 8-1z" fill="#ffe27a"/>`,
  headband:
    '<path d="M4 44q46-16 92 0v14q-46-16-92 0z" fill="#e8403a"/><path d="M90 48l10 26-8-2-6 10-4-28z" fill="#b82a2a"/><circle cx="50" cy="44" r="7" fill="#fff"/>',
  batWings:
    '<path d="M2 40q14-12 24 0l2 20q-6-6-10 2-6-8-12 0Q2 50 2 40zM98 40q-14-12-24 0l-2 20q6-6 10 2 6-8 12 0 4-12 4-22z" fill="#5d3a86"/>',
  fists:
    '<g stroke="#2f6d2a" stroke-width="3"><circle cx="10" cy="66" r="9" fill="#9fdc6a"/><circle cx="90" cy="66" r="9" fill="#9fdc6a"/></g>',
  gloves:
    '<g stroke="#8f1d24" stroke-width="3"><path d="M2 60q0-14 14-14t15 13q0 16-13 17H8q-6-2-6-16z" fill="#f0503f"/><path d="M98 60q0-14-14-14t-15 13q0 16 13 17h10q6-2 6-16z" fill="#f0503f"/></g><path d="M7 76h15v8H7zM78 76h15v8H78z" fill="#fff"/>',
  hood: `<defs>${soft('a', '#5fae4a', '#2c6e33')}</defs><path d="M50 0q36 12 40 50 2 22-8 40-2-50-32-52-30 2-32 52Q8 72 10 50 14 12 50 0z" fill="url(#a)"/>`,
  bucket: `<defs>${soft('a', '#cfd6e0', '#7f8a9c')}</defs><path d="M18 10h64l8 70H10z" fill="url(#a)"/><path d="M6 76h88v12H6z" fill="#98a3b5"/><path d="M18 22h64M14 50h72" stroke="#6b7688" stroke-width="4"/><path d="M26 14l-4 58" stroke="#fff" stroke-opacity=".6" stroke-width="6"/>`,
  pot: `<defs>${soft('a', '#d98a5a', '#a85a34')}</defs><path d="M14 36h72l-8 50H22z" fill="url(#a)"/><path d="M6 74h88v14H6z" fill="#c06f44"/><path d="M50 40V18q-16 2-18-12 18-4 18 12 0-18 18-16-2 16-18 16" fill="#5fb54a" stroke="#2f7a2c" stroke-width="3"/>`,
  topHat:
    '<path d="M24 8q26-8 52 0l-4 62H28z" fill="#3a3350"/><path d="M26 52h48l-1 14H27z" fill="#c8394a"/><path d="M4 68q46 14 92 0 2 14-8 18-38 8-76 0Q2 82 4 68z" fill="#2b2540"/>',
  crownBig:
    '<path d="M8 84L2 24l26 24L50 8l22 40 26-24-6 60z" fill="#ffc93c" stroke="#b87212" stroke-width="5" stroke-linejoin="round"/><circle cx="50" cy="62" r="8" fill="#ee4b5a"/><circle cx="24" cy="66" r="5" fill="#57aef5"/><circle cx="76" cy="66" r="5" fill="#57aef5"/>',
  minerLamp: `<defs>${soft('a', '#7f8ea8', '#4b5870')}</defs><path d="M8 74q0-54 42-54t42 54z" fill="url(#a)"/><path d="M2 72h96v12H2z" fill="#3d485c"/><circle cx="50" cy="46" r="15" fill="#fff3a8" stroke="#c98a1a" stroke-width="5"/>`,
  nightCap: `<defs>${soft('a', '#7fb0ee', '#4670b8')}</defs><path d="M12 76Q16 20 56 14q34-2 40 30-18-14-30-4 16 14 20 36z" fill="url(#a)"/><circle cx="94" cy="48" r="9" fill="#fff"/><path d="M6 70q44 14 88 0v16q-44 12-88 0z" fill="#fff"/>`,
  chefHat:
    '<path d="M24 52Q2 50 8 30 14 14 32 20 40 2 58 8q14 2 14 14 20-2 22 14 0 16-18 18v20H24z" fill="#fff" stroke="#c9c2d0" stroke-width="3"/><path d="M22 70h56v16H22z" fill="#eae4ee"/>',
  flowerHat:
    '<path d="M2 72q48-20 96 0-2 14-48 14T2 72z" fill="#f6d98a"/><path d="M24 66Q26 28 50 28t26 38q-26-8-52 0z" fill="#ffe9ae"/><path d="M24 58q26-8 52 0l1 9q-27-8-54 0z" fill="#f08aa8"/><circle cx="72" cy="58" r="9" fill="#fff"/><circle cx="72" cy="58" r="4" fill="#ffc93c"/>',
  mohawk:
    '<path d="M30 78Q28 40 38 8l8 16 4-22 6 20 10-16q6 36 4 72-20-8-40 0z" fill="#ee3fa0" stroke="#7a1a52" stroke-width="3"/>',
  moss: '<path d="M4 60Q8 20 50 16t46 44q-6 12-12 2-6 14-14 0-6 18-14 2-8 12-14-2-8 16-14 0-6 12-14 0-8 8-14-2z" fill="#7fae4a" stroke="#4a6e2a" stroke-width="3"/><circle cx="34" cy="34" r="5" fill="#fff"/><circle cx="34" cy="34" r="2" fill="#ffc93c"/>',
  bandana:
    '<path d="M4 66Q6 18 50 16t46 50q-46-18-92 0z" fill="#d8382f" stroke="#7a1a1a" stroke-width="3"/><path d="M90 60l10 22-14-4-4 12-4-26z" fill="#b02a24"/><g fill="#fff"><circle cx="34" cy="38" r="5"/><circle cx="60" cy="34" r="5"/><circle cx="76" cy="50" r="4"/></g>',
  wool: '<g fill="#fffaf0" stroke="#b8a98a" stroke-width="3"><circle cx="16" cy="62" r="14"/><circle cx="84" cy="62" r="14"/><circle cx="28" cy="38" r="17"/><circle cx="72" cy="38" r="17"/><circle cx="50" cy="28" r="18"/><circle cx="50" cy="46" r="18"/></g>',
  maestro:
    '<path d="M4 70Q-2 20 30 12 50-4 72 12q30 8 24 58-8-6-12-24-14-14-34-12T16 46Q12 64 4 70z" fill="#e9e6f2" stroke="#7f7a96" stroke-width="3"/><path d="M28 18q10 4 10 14M66 16q-8 6-8 16" stroke="#b3aec8" stroke-width="3" fill="none"/>',
  veil: '<path d="M50 2q40 4 44 50 0 26-6 46Q80 40 50 34 20 40 12 98 6 78 6 52 10 6 50 2z" fill="#c58fe6" fill-opacity=".75" stroke="#7a3fa8" stroke-width="2.6"/><g fill="#fff"><circle cx="26" cy="24" r="3.4"/><circle cx="50" cy="14" r="3.4"/><circle cx="74" cy="24" r="3.4"/></g>',
  ramHorns:
    '<g fill="none" stroke="#a8700f" stroke-width="17" stroke-linecap="round"><path d="M26 34Q2 26 6 52t22 10"/><path d="M74 34Q98 26 94 52T72 62"/></g><g fill="none" stroke="#ffd04a" stroke-width="11" stroke-linecap="round"><path d="M26 34Q2 26 6 52t22 10"/><path d="M74 34Q98 26 94 52T72 62"/></g>',
  spade:
    '<path d="M46 2h8v54h-8z" fill="#a8703c" stroke="#5a3414" stroke-width="2"/><path d="M34 2h32v8H34z" fill="#8a5426"/><path d="M28 52h44v22q0 18-22 26-22-8-22-26z" fill="#cfd8e4" stroke="#4b5870" stroke-width="4"/><path d="M50 58v32" stroke="#8794aa" stroke-width="4"/>',
};
