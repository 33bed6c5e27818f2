import { ObjectPool } from '../../core/pool/ObjectPool';
import { UISpinePlayData } from '../../ui/effect/UISpinePlayData';
import type { UISpineShow } from '../../ui/effect/UISpineShow';
import { ResPath } from '../../ui/res/ResPath';
import { FishConfig, type FishState } from './FishConfig';
import { FishData } from './FishData';

export const ANGLER = ResPath.UIEffect('1208125');
const FLOAT = 3;

/** Dresses the angler in the skins that he wears; with `preview`, the selected tool in the selected one. */
export function FishSkin(angler: UISpineShow, preview = false): void {
  const { Info, FlushData } = FishData.Inst();
  Info.toolInfo.forEach(({ huanHuaId }, tool) => {
    const slot = FishConfig.FishSlot[tool];
    const skin = preview && tool === FlushData.SelToolType - 1 ? FlushData.SelImageId : huanHuaId;
    const isTornOff = tool === FLOAT && !preview && !FlushData.LineShow;
    if (slot) angler.changSkin(slot, ResPath.FishTool(`${FishConfig.FishSkin[tool]}${isTornOff ? '' : skin}`));
  });
}

export function pose(angler: UISpineShow, state: FishState, timeScale = 1): void {
  const request = ObjectPool.Get(UISpinePlayData);
  Object.assign(request, { name: FishConfig.FishAnimName[state], loop: FishConfig.FishAnimLoop[state], timeScale });
  angler.play(request, true);
}
