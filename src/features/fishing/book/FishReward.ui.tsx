/*
 * Lays out the notice for a delivered order: the gained item above a confirm button.
 */
import { Button } from '#uic';
import { Gain, GainedItem } from '../parts';

export const FishRewardView = () => (
  <Gain title={{ sc: '订单完成！', en: 'Order Delivered!' }} y={800}>
    <GainedItem />
    <Button name="BtnConfirm" y={1040}>
      {{ sc: '确 定', en: 'OK' }}
    </Button>
  </Gain>
);
