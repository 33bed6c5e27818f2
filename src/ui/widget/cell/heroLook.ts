import type { UiObject } from '../../../uikit/UiObject';
import type { UIEffectShow } from '../../effect/UIEffectShow';
import { UH } from '../../res/UIHelper';

/** Burns around a hero whose weapon is active. */
export const WEAPON_FIRE = 1208142;
/** Rises around the heroes whose race is favoured today. */
export const GAIN_LIGHT = 1208087;

/** A race and the element of its attacks share a number and a picture. */
export function showRace(icon: UiObject, race: number): void {
  UH.SpriteName(icon, 'CommonAtlas', `HeroAttr${race}`);
}

/** The frame of a hero's card: of its colour, or that of a hero with an active weapon. */
export function showHeroFrame(frame: UiObject, color: number, hasWeapon = false): void {
  UH.SpriteName(frame, 'CommonAtlas', hasWeapon ? 'HeroBgZhuanWu' : `HeroBgPinZhi${color}`);
}

export function showWeaponFire(place: UIEffectShow, hasWeapon: boolean): void {
  if (hasWeapon) place.PlayEff(WEAPON_FIRE);
  else place.StopEff(WEAPON_FIRE);
}
