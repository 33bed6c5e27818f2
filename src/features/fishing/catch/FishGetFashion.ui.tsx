import { Button, Cell, Column, Stack, Text } from '#uic';
import { Bonus, Gain, Price } from '../parts';

export const FishGetFashionView = () => (
  <Gain title={{ sc: '新 渔 具', en: 'New Tackle!' }} y={700}>
    <Stack y={640} width={120} height={120}>
      <Cell name="CellShow" count={false} scale={1.9} pivot={[0.5, 0.5]} />
    </Stack>
    <Column y={880} width={644} height={244} skin="panelPlain" padding={[18, 24]} gap={8}>
      <Text name="NameShow" style="heading" size={40} width={580} height={56} fit="shrink" single />
      <Text name="TypeShow" style="hint" width={580} height={34} align="center" single />
      <Bonus name="AttrShow" width={590} />
    </Column>
    <Column name="GpSell" y={1150} width={296} gap={8}>
      <Price icon="PriceSp" amount="PriceShow" dark />
      <Button name="BtnSell" width={296}>
        {{ sc: '出 售', en: 'Sell' }}
      </Button>
    </Column>
    <Button name="BtnWear" y={1180} width={296}>
      {{ sc: '更换外观', en: 'Use it' }}
    </Button>
  </Gain>
);
