import { smartdata } from '../../core/base/SmartData';
import { FishState } from './FishConfig';

/** What the fishing screens watch: change flags, what the player has selected, and how far the cast is. */
export class FishFlushData {
  @smartdata FlushInfo = false;
  @smartdata FlushPowerInfo = false;
  @smartdata FlushCommonInfo = false;
  @smartdata FlushFishListInfo = false;
  @smartdata FlushLevelInfo = false;
  @smartdata FlushBookRewardInfo = false;
  @smartdata FlushToolInfo = false;
  @smartdata FlushShopInfo = false;
  @smartdata FlushTaskInfo = false;
  /** The pending catch is another one, or gone. */
  @smartdata FlushCatch = false;

  /** The handbook's page. */
  @smartdata SelMapId = 1;
  /** The box list's filter; 0 for all. */
  @smartdata SelFishType = 0;
  SelToolType = 1;
  @smartdata SelImageId = 0;
  /** The amount of the next coin burst. */
  @smartdata SellPrice = 0;

  @smartdata FishState = FishState.idle;
  /** The catch hangs on the line. */
  @smartdata FishShow = false;
  /** False once the line has broken. */
  @smartdata LineShow = true;
  @smartdata IsAutoFish = false;

  /** The box's score before and after its last change. The flag is flipped when it has risen. */
  TopShow = { pre: 0, cur: 0 };
  @smartdata FlushTopShow = false;

  @smartdata MapRedNum = 0;
  @smartdata BoxRedNum = 0;
  /** The species that swim in the tank now. */
  BoxFish: number[] = [];
}

export type FishFlag = Extract<keyof FishFlushData, `Flush${string}`>;
