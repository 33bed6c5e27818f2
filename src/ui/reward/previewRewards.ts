import { Views } from '../../core/mod/Views';
import type { ItemRecord } from '../../core/model/Item';
import { UiObject } from '../../uikit/UiObject';
import { placeBeside } from '../view/placeBeside';

/** Of the bubble. */
const SIZE = { width: 242, height: 190 };

/** Shows what a chest holds, in a bubble above it. */
export function previewRewards(chest: UiObject, rewards: readonly ItemRecord[]): void {
  Views.Inst().OpenView('MainTaskRewardView', { ...placeBeside(chest, SIZE), rewards });
}
