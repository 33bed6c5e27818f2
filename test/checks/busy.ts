import { Deed } from '../../config/deeds';
import { ItemId } from '../../config/ids';
import { other } from '../../config/item/other';
import { item } from '../../config/row';
import { countFriend } from '../../server/features/invite';
import { did } from '../../server/role/deeds';
import type { Feature } from '../../server/role/Feature';
import { gain } from '../../server/role/gain';
import { deliver, offerFor } from '../../server/role/orders';
import { SceneType } from '../../src/core/enums/Battle';
import { RechargeType } from '../../src/core/enums/Orders';
import { numbersOf } from './operations';

/** `command('busy')` stands for a very busy day: much of every deed and of every item, a friend, and the supply card. */
export const busy: Feature = {
  commands: {
    busy(role, out) {
      for (const deed of numbersOf(Deed).filter((one) => one !== Deed.Gain))
        for (const scene of numbersOf(SceneType)) did(role, out, deed, 1000, scene);
      const items = Object.values(other).filter(({ id }) => id !== ItemId.Exp);
      gain(
        role,
        out,
        items.map(({ id }) => item(id, id === ItemId.OmniCard ? 100_000 : 1000)),
      );
      countFriend(role, out, { ...role.saved, account: 'friend', createTime: role.now });
      const card = offerFor(role, out, { type: RechargeType.BUY_TYPE_SEVEN_DAY_HERO, seq: 0, param: 0 });
      if (card) deliver(role, out, card);
    },
  },
};
