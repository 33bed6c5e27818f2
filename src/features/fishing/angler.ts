import { SPINE_ANI_SLOT } from '../../ui/effect/spineNames';
import { clip } from '../../ui/effect/UISpinePlayData';
import type { UISpineShow } from '../../ui/effect/UISpineShow';
import { ResPath } from '../../ui/res/ResPath';
import { FishConfig, type FishState } from './FishConfig';
import { FishData } from './FishData';

export const ANGLER = ResPath.UIEffect('1208125');
const FLOAT = 3;
/** By tool: the part of the angler's skeleton that wears its skins. The hook has none. */
const SLOTS = [SPINE_ANI_SLOT.Fish0, undefined, SPINE_ANI_SLOT.Fish2, SPINE_ANI_SLOT.Fish3];

/** Dresses the angler in the skins that he wears; with `preview`, the selected tool in the selected one. */
export function FishSkin(angler: UISpineShow, preview = false): void {
  const { InfoToolInfo, FlushData } = FishData.Inst();
  InfoToolInfo.forEach(({ huanHuaId }, tool) => {
    const slot = SLOTS[tool];
    const skin = preview && tool === FlushData.SelToolType - 1 ? FlushData.SelImageId : huanHuaId;
    const isTornOff = tool === FLOAT && !preview && !FlushData.LineShow;
    if (slot) angler.changSkin(slot, ResPath.FishTool(`${FishConfig.FishSkin[tool]}${isTornOff ? '' : skin}`));
  });
}

export function pose(angler: UISpineShow, state: FishState, timeScale = 1): void {
  angler.play(clip(FishConfig.FishAnimName[state], { loop: FishConfig.FishAnimLoop[state], timeScale }), true);
}
