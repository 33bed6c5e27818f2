import { Item } from '../../../core/model/Item';
import { addItem } from '../../../ui/view/addItem';
import type { UiComponent } from '../../../uikit/UiComponent';
import { FishData } from '../FishData';
import { FlyIcon } from './FlyIcon';

const COINS = 5;

/** The coins that jump out of a point of a screen at each sale. They are the screen's children and go with it. */
export class CoinBurst {
  private readonly coins: FlyIcon[] = [];

  constructor(
    private readonly screen: UiComponent,
    private readonly x: number,
    private readonly y: number,
  ) {}

  FlushFlyIcon(): void {
    const data = FishData.Inst();
    const price = data.FlushData.SellPrice;
    const share = Math.max(1, Math.floor(price / COINS));
    for (let i = 0; i < Math.min(COINS, price); i++)
      this.coin(i).PlayTween(share, this.x, this.y, Item.GetIconId(data.CfgOtherFishCoin));
  }

  private coin(index: number): FlyIcon {
    const coin = (this.coins[index] ??= addItem(this.screen, 'CommonWidgets/FlyIcon', FlyIcon));
    coin.setScale(1.5);
    return coin;
  }
}
