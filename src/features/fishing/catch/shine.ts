import type { UIEffectShow } from '../../../ui/effect/UIEffectShow';

/** The light behind a gain; a grand one has longer rays. */
export function shine(place: UIEffectShow, isGrand = true): void {
  if (isGrand) place.PlayEff(1208018);
  place.PlayEff(1208123);
}
