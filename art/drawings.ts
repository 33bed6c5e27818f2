import { bodies } from './bodies';
import { hats } from './hats';
import { missiles } from './missiles';
import { scenery } from './scenery';
import { things } from './things';
import { zombieParts } from './zombieParts';

/** Our own drawings, "own:<name>" in pictures: SVG on a field of 100 × 100. Faces make a vegetable a hero. */
const eye = (x: number, y: number, r: number, look = 0): string =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="#fff" stroke="#3a2418" stroke-width="2.6"/>` +
  `<circle cx="${x + look}" cy="${y + r * 0.16}" r="${r * 0.6}" fill="#2b1a12"/>` +
  `<circle cx="${x + look - r * 0.2}" cy="${y - r * 0.14}" r="${r * 0.22}" fill="#fff"/>`;
const eyes = (r = 15, gap = 21, look = 0): string => eye(50 - gap, 42, r, look) + eye(50 + gap, 42, r, look);
const line = (d: string, width = 5, colour = '#3a2418'): string =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
const cheeks =
  '<g fill="#ff6f7d" fill-opacity=".45"><ellipse cx="13" cy="62" rx="9" ry="6"/><ellipse cx="87" cy="62" rx="9" ry="6"/></g>';
const openMouth =
  '<path d="M34 64q16 7 32 0q-1 22-16 22t-16-22z" fill="#7a1f24" stroke="#3a2418" stroke-width="3.5" stroke-linejoin="round"/><path d="M42 80q8-7 16 0q-3 5-8 5t-8-5z" fill="#ff7f8a"/>';
const angryBrows = line('M16 20L40 30', 7) + line('M84 20L60 30', 7);

export const drawings: Record<string, string> = {
  smile: cheeks + eyes() + line('M38 68q12 11 24 0'),
  happy: cheeks + eyes() + openMouth,
  brave: eyes() + angryBrows + line('M38 72q12 6 24-3'),
  fierce:
    eyes(15, 21) +
    angryBrows +
    '<path d="M28 66h44q-3 20-22 20t-22-20z" fill="#7a1f24" stroke="#3a2418" stroke-width="3.5" stroke-linejoin="round"/><path d="M33 67l5 9 6-9zM56 67l6 9 5-9z" fill="#fff"/>',
  sad:
    eyes(15, 21) +
    line('M18 28L38 20', 5) +
    line('M82 28L62 20', 5) +
    line('M38 76q12-10 24 0') +
    '<path d="M14 58q-8 14 0 18t6-8z" fill="#7fd0ff"/>',
  sleepy:
    cheeks +
    line('M16 44q13 10 26 0', 5.5) +
    line('M58 44q13 10 26 0', 5.5) +
    '<ellipse cx="50" cy="72" rx="7" ry="8" fill="#7a1f24" stroke="#3a2418" stroke-width="3"/>',
  wink: cheeks + eye(29, 42, 15) + line('M58 42q13-12 26 0', 5.5) + openMouth,
  cool:
    '<path d="M4 30h92v10q-2 24-20 24t-21-20h-10q-3 20-21 20T4 40z" fill="#241a2c"/><path d="M14 36h18l-12 18q-6-6-6-18zM66 36h16l-11 18q-5-6-5-18z" fill="#fff" fill-opacity=".3"/>' +
    line('M40 78q12 8 22-3'),
  dizzy: line('M18 30l22 22M40 30L18 52', 6) + line('M60 30l22 22M82 30L60 52', 6) + line('M34 76q8-9 16 0t16 0', 5),
  cute: cheeks + eyes(17, 22) + line('M42 66q4 6 8 0q4 6 8 0', 4.5),
  stern: eyes(13, 20) + line('M14 26h28', 7) + line('M86 26H58', 7) + line('M38 72h24', 5.5),
  eyes: eyes(18, 20),
  coconut:
    '<defs><radialGradient id="a" cx=".36" cy=".28" r=".85"><stop offset="0" stop-color="#b98a5c"/><stop offset="1" stop-color="#5a3418"/></radialGradient></defs><circle cx="50" cy="52" r="45" fill="url(#a)"/><path d="M16 34l8-6M22 70l6 8M76 26l8 6M70 84l8-6M40 92l8 2M12 54l1 8" stroke="#d9b081" stroke-width="3" stroke-linecap="round"/><path d="M5 52q45 20 90 0" stroke="#3d4656" stroke-width="5" fill="none" opacity="0"/>',
  cannon:
    '<path d="M30 4h40v18H30z" fill="#3d4656"/><path d="M34 20h32v70H34z" fill="#5d687b"/><path d="M38 22h8v66h-8z" fill="#9aa6ba"/>',
  bandage:
    '<g fill="none" stroke="#fff6e0" stroke-width="12"><path d="M18 76q32 14 66 0M16 94q36 8 66 0M26 26q24 10 46-4"/></g><g fill="none" stroke="#cbb894" stroke-width="1.6"><path d="M17 70q32 14 66 0M18 83q32 14 66 0M26 32q24 10 46-4"/></g>',
  ...hats,
  ...bodies,
  ...things,
  ...missiles,
  ...zombieParts,
  ...scenery,
};
