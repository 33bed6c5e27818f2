/*
 * Lays out the stamina popup as two cards side by side, both made by one factory. The kind picks
 * the sky, the button's colour and whether two smaller energy signs stand behind the large one.
 */
import { Button, Component, Image, Popup, Row, Stack, Text, Use } from '#uic';

/**
 * Two cards and the gap of 20 take 664 of the popup's 740.
 */
const WIDTH = 322;

/** Stamina that comes one way: how much, how often still today, and the button. */
const offer = (name: string, kind: 'green' | 'orange') => () => (
  <Component width={WIDTH} height={440} skin="row" layout="column" gap={10} padding={[18, 20, 20, 20]}>
    <Stack width={282} height={196} skin={kind === 'green' ? 'skyDay' : 'skyGold'}>
      <Image src="Offer/Rays" width={272} height={186} />
      {kind === 'orange' && <Image sign="energy" size={100} x={36} y={70} />}
      {kind === 'orange' && <Image sign="energy" size={100} right={36} y={70} />}
      <Image sign="energy" size={156} />
    </Stack>
    <Text name="NumShow" style="gold" size={44} width={240} height={52} align="center" single room="x100" />
    <Text name="TimesShow" style="note" width={284} height={32} align="center" fit="shrink" single />
    <Button name={name} kind={kind} icon="" width={270} />
  </Component>
);

/**
 * The button's name is how the item's class finds it in its nodes, so both change together.
 */
export const ItemFree = offer('BtnAd', 'green');
export const ItemBuy = offer('BtnBuy', 'orange');

export const EnergyBuyView = () => (
  <Popup title={{ sc: '补充体力', en: 'More Stamina' }} width={740} height={580}>
    <Row gap={20}>
      <Use name="ItemFree" of={ItemFree} />
      <Use name="ItemBuy" of={ItemBuy} />
    </Row>
  </Popup>
);
