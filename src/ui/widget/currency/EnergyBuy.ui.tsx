import { Button, Component, Image, Popup, Row, Stack, Text, Use } from '#uic';

const WIDTH = 322;

/** Stamina that comes one way: how much, how often still today, and the button. */
const offer = (name: string, kind: 'green' | 'orange') => () => (
  <Component width={WIDTH} height={440} skin="row" layout="column" gap={14} padding={[24, 20, 24, 20]}>
    <Stack width={170} height={170} skin="slot">
      <Image sign="energy" size={140} />
    </Stack>
    <Text name="NumShow" style="gold" size={44} width={240} height={52} align="center" single room="x100" />
    <Text name="TimesShow" style="note" width={284} height={32} align="center" fit="shrink" single />
    <Button name={name} kind={kind} icon="" width={270} />
  </Component>
);

export const ItemFree = offer('BtnAd', 'green');
export const ItemBuy = offer('BtnBuy', 'orange');

export const EnergyBuyView = () => (
  <Popup title={{ sc: '补充体力', en: 'More Stamina' }} width={740} height={610}>
    <Row gap={20}>
      <Use name="ItemFree" of={ItemFree} />
      <Use name="ItemBuy" of={ItemBuy} />
    </Row>
  </Popup>
);
