/*
 * Layout of the bait detail popup: the goods block, a bonus line and the change button.
 */
import { Button, Popup } from '#uic';
import { Bonus, Goods } from '../parts';

export const FishBaitInfoView = () => (
  <Popup title={{ sc: '鱼饵详情', en: 'Bait' }} width={640} height={510}>
    <Goods />
    <Bonus name="AttrShow" />
    <Button name="BtnChange">{{ sc: '更 换', en: 'Use it' }}</Button>
  </Popup>
);
