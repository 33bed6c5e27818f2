import { smartdata } from './SmartData';

/** How a character looks; a record for `CreateSMD`. */
export class TYPE_APPEARANCE {
  @smartdata surfaceWeapon: number | undefined;
  @smartdata surfaceShield: number | undefined;
  @smartdata surfaceHead: number | undefined;
  @smartdata surfaceMount: number | undefined;
  @smartdata surfaceBody: number | undefined;
  @smartdata surfaceAngel: number | undefined;
}
