/*
 * Draws the farm shop: purses, two tabs and a panel of offers, each with a cell, a name, a
 * description and a price button. The tabs have their titles here, while the offers are left for
 * code to fill.
 */
import { Back, Backdrop, Button, Cell, Column, Component, Image, List, Meadow, Purses, Text, View } from '#uic';

export const ListCell = () => (
  <Component width={716} height={156} skin="row" layout="row" padding={[0, 18]} gap={18}>
    <Cell name="ItemCell" />
    <Column grow align="start" gap={4}>
      <Text name="Name" style="heading" width={350} height={42} align="left" fit="shrink" single />
      <Text name="Desc" style="body" size={24} color="inkSoft" width={350} height={66} align="left" fit="shrink" />
    </Column>
    <Button name="BtnBuy" mini icon="sign/coin" width={170} height={80} />
  </Component>
);

/**
 * The down page of the button controller swaps the skin to tabOn, which sets the chosen tab apart.
 */
export const Tab = () => (
  <Component kind="button" press="none" width={240} height={80} controllers={{ button: ['up', 'down'] }}>
    <Image skin="tab" width={240} height={80} on={{ button: { down: { skin: 'tabOn' } } }} />
    <Text name="title" style="tabOn" width={216} height={48} align="center" fit="shrink" single />
  </Component>
);

/**
 * The panel's 776 less a padding of 30 on both sides leaves 716, the width of an offer and of the
 * tab row. Change these together.
 */
export const FarmShopView = () => (
  <View padding={[80, 0, 124, 0]} justify="start">
    <Backdrop />
    <Purses />
    <List
      name="TabList"
      item={Tab}
      items={[{ title: { sc: '特惠商品', en: 'Bargains' } }, { title: { sc: '日常用品', en: 'Supplies' } }]}
      layout="row"
      gap={8}
      scroll="none"
      width={716}
      height={80}
      margin={[440, 0, 0, 0]}
    />
    <Column width={776} grow skin="panel" padding={30}>
      <Meadow />
      <List name="ShowList" item={ListCell} gap={10} select="none" virtual grow />
    </Column>
    <Back />
  </View>
);
