import { bodies } from './bodies';
import { faces } from './figures/faces';
import { goods } from './figures/goods';
import { plants } from './figures/plants';
import { props } from './figures/props';
import { limbs } from './figures/zombieParts';
import { fishDrawings } from './fishing/species';
import { tackleDrawings } from './fishing/tackle';
import { hats } from './hats';
import { missiles } from './missiles';
import { plantDrawings } from './plants/pictures';
import { scenery } from './scenery';
import { things } from './things';
import { zombieDrawings } from './zombies';

/** Our own drawings, "own:<name>" in pictures: SVG on a field of 100 × 100. */
export const drawings: Record<string, string> = {
  ...faces,
  ...plants,
  ...goods,
  ...props,
  coconut:
    '<defs><radialGradient id="a" cx=".36" cy=".28" r=".85"><stop offset="0" stop-color="#b98a5c"/><stop offset="1" stop-color="#5a3418"/></radialGradient></defs><circle cx="50" cy="52" r="45" fill="url(#a)"/><path d="M16 34l8-6M22 70l6 8M76 26l8 6M70 84l8-6M40 92l8 2M12 54l1 8" stroke="#d9b081" stroke-width="3" stroke-linecap="round"/><path d="M5 52q45 20 90 0" stroke="#3d4656" stroke-width="5" fill="none" opacity="0"/>',
  cannon:
    '<path d="M30 4h40v18H30z" fill="#3d4656"/><path d="M34 20h32v70H34z" fill="#5d687b"/><path d="M38 22h8v66h-8z" fill="#9aa6ba"/>',
  bandage:
    '<g fill="none" stroke="#fff6e0" stroke-width="12"><path d="M18 76q32 14 66 0M16 94q36 8 66 0M26 26q24 10 46-4"/></g><g fill="none" stroke="#cbb894" stroke-width="1.6"><path d="M17 70q32 14 66 0M18 83q32 14 66 0M26 32q24 10 46-4"/></g>',
  ...fishDrawings,
  ...tackleDrawings,
  ...hats,
  ...bodies,
  ...things,
  ...missiles,
  ...plantDrawings,
  ...limbs,
  ...zombieDrawings,
  ...scenery,
};
