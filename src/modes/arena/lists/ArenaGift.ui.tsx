/*
 * Lays out the popup of daily gifts: a banner above a scrolling list whose rows are GiftCell, each
 * with its items, a buy button and a line for the purchases left.
 */
import { Button, Column, Component, Image, List, Popup, Scenery, Text } from '#uic';

/**
 * Of 648, padding takes 36, the icon 96, the list 260 and two gaps 24. That leaves 232 for the
 * last column, just enough for the 230 of Left.
 */
export const GiftCell = () => (
  <Component width={648} height={170} skin="row" layout="row" padding={[0, 18]} gap={12}>
    <Image sign="gift" size={96} />
    <List name="List" item="CommonItem/ItemCell" layout="row" gap={10} width={260} height={120} select="none" virtual />
    <Column grow gap={6}>
      <Button name="BuyBtn" width={210} />
      <Text name="Left" style="note" size={24} width={230} height={34} align="center" fit="shrink" single />
    </Column>
  </Component>
);

export const ArenaGiftView = () => (
  <Popup title={{ sc: '每日礼包', en: 'Daily Gifts' }} width={720} height={900} gap={14}>
    <Scenery width={648} height={210} sky="rose">
      <Image src="ArenaMain/Blue" width={285} height={190} />
    </Scenery>
    <List name="List" item={GiftCell} gap={12} grow select="none" />
  </Popup>
);
