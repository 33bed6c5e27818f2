import { Button, Popup, Row, SignButton, Stack, Text } from '#uic';
import { Bonus, Goods, Price } from '../parts';

export const FishShopInfoView = () => (
  <Popup title={{ sc: '购 买', en: 'Buy' }} width={640} height={670} gap={18}>
    <Goods />
    <Bonus name="AttrShow" height={76} />
    <Row gap={10}>
      <SignButton name="BtnMin" sign="min" width={80} height={80} />
      <SignButton name="BtnSub" sign="minus" width={80} height={80} />
      <Stack width={180} height={72} skin="input">
        <Text name="NumShow" style="heading" width={160} height={44} single />
      </Stack>
      <SignButton name="BtnAdd" sign="plus" width={80} height={80} />
      <SignButton name="BtnMax" sign="max" width={80} height={80} />
    </Row>
    <Price icon="PriceSp" amount="PriceShow" />
    <Button name="BtnBuy">{{ sc: '购 买', en: 'Buy' }}</Button>
  </Popup>
);
