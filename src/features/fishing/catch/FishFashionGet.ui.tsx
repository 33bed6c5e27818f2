import { Button, Column } from '#uic';
import { Bonus, Gain, GainedItem } from '../parts';

export const FishFashionGetView = () => (
  <Gain title={{ sc: '新外观！', en: 'New Skin!' }} y={800}>
    <GainedItem />
    <Column y={980} gap={40}>
      <Bonus name="AttrShow" width={620} height={110} />
      <Button name="BtnConfirm">{{ sc: '确 定', en: 'OK' }}</Button>
    </Column>
  </Gain>
);
