/*
 * A popup of fixed size with a gold showcase above a grid of rewards and one confirm button. It
 * holds no data itself: the view class fills the grid and gives the button its action.
 */
import { Button, Popup, Text } from '#uic';
import { ItemGrid, Showcase } from '../../orders/giftParts';

export const TrafficPermitPopUpView = () => (
  <Popup title={{ sc: '黄金奖励', en: 'Golden Rewards' }} width={700} height={970} gap={16}>
    <Showcase sky="gold" />
    <Text style="heading" size={28} width={600} height={44} fit="shrink" single>
      {{ sc: '升到满级，这些全都是你的：', en: 'Reach the last level, and all this is yours:' }}
    </Text>
    <ItemGrid height={310} />
    <Button name="BtnConfirm" width={300}>
      {{ sc: '确 定', en: 'Confirm' }}
    </Button>
  </Popup>
);
