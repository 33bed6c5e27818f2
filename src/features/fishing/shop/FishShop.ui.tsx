import { Button, Cell, Component, Currency, List, Popup, Text } from '#uic';

export const ShowItem = () => (
  <Component width={212} height={300} skin="row" layout="column" padding={[10, 8, 16, 8]} gap={6} justify="between">
    <Text name="NameShow" style="body" size={24} width={192} height={34} align="center" fit="shrink" single />
    <Cell name="CellShow" />
    <Text name="BuyLimit" style="note" width={192} height={28} align="center" fit="shrink" single />
    <Button name="BtnBuy" mini icon="" width={180} height={72} />
  </Component>
);

export const FishShopView = () => (
  <Popup title={{ sc: '商 店', en: 'Tackle Shop' }} width={740} height={1260} gap={14}>
    <Currency name="CurrencyShow" self="end" />
    <List name="ShowList" item={ShowItem} layout="flow" gap={[12, 12]} align="center" select="none" grow />
  </Popup>
);
