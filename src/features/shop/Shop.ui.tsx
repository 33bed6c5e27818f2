/*
 * Lays out the shop screen and its two panels as markup, with no logic of its own. ShopView stacks
 * backdrop, purses and board, and both panels are padded by TOP and MENU so that their lists stay
 * between the tabs and the main menu. With TOP at 220 the tab row runs from 120 to 208, and the
 * wood starts at 204, so the two overlap by 4 and no gap shows. The `name` values match the keys
 * of `viewNode` in the view classes, so a rename has to be made on both sides.
 */
import { Backdrop, Button, Component, Image, List, Loader, Purses, Stack, Tab, Text, Use, View, TimeLeft } from '#uic';
import { Arrow, Discount } from '../orders/giftParts';

export * from './main/sections';

/** The tabs end here, and the main menu takes so much of the foot. */
const TOP = 220;
const MENU = 126;

export const ButtonTab = () => <Tab width={370} height={88} size={34} />;

/** The tabs, and the counter that their goods lie on. */
export const ShopBoard = () => (
  <Component kind="label" width={800} height={1600}>
    <List
      name="TabList"
      item={ButtonTab}
      layout="row"
      gap={12}
      align="center"
      scroll="x"
      y={TOP - 100}
      width={800}
      height={88}
    />
    <Image skin="wood" x={-30} right={-30} y={TOP - 16} bottom={0} />
  </Component>
);

export const ShopView = () => (
  <View layout="stack">
    <Backdrop />
    <Purses />
    <Use name="Board" of={ShopBoard} width="100%" height="100%" />
  </View>
);

export const ShopViewMainPanel = () => (
  <View padding={[TOP, 0, MENU, 0]}>
    <List name="List" item="ShopMain1" gap={20} padding={[16, 0, 60, 0]} scroll="y" select="none" width={780} grow />
  </View>
);

/**
 * One cell for a whole kind of sale, whose arrows turn its pages. The two name bands lie on the
 * same spot: ShopViewSalePanelItem shows the blue one for chapter packs and the orange one for the
 * other kinds.
 */
export const ShopSale0 = () => (
  <Component width={780} height={400}>
    <Loader name="BgSp" x={0} y={26} width={780} height={374} fill="stretch" />
    <Image name="NameBg1" skin="bandBlue" x={180} y={0} width={420} height={68} />
    <Image name="NameBg2" skin="bandOrange" x={180} y={0} width={420} height={68} />
    <Text
      name="Name"
      style="title"
      size={36}
      x={196}
      y={6}
      width={388}
      height={52}
      align="center"
      fit="shrink"
      single
    />
    <Loader name="Icon" x={16} y={76} size={200} />
    <Stack x={216} y={118} width={548} height={144} skin="boardLight">
      <List
        name="List"
        item="CommonItem/ItemCell"
        layout="row"
        gap={12}
        align="center"
        scroll="none"
        select="none"
        width={528}
        height={120}
      />
    </Stack>
    <Stack name="deco" x={648} y={0} width={122} height={122} touch={false}>
      <Discount x={0} y={0} small />
    </Stack>
    <Text name="Limitation" size={24} x={220} y={76} width={400} height={38} align="left" fit="shrink" single>
      {{ sc: '限购一次', en: 'One per gardener' }}
    </Text>
    <Text name="OriginalCost" style="bad" x={120} y={310} width={210} height={40} align="center" fit="shrink" single />
    <TimeLeft x={130} y={308} width={190} />
    <Button name="BtnBuy" x={350} y={288} width={280} />
    <Arrow name="BtnLeft" x={18} y={288} />
    <Arrow name="BtnRight" x={678} y={288} next />
  </Component>
);

/**
 * The text lies beside the list, not in it, so that it can show while the list has no cells; the
 * panel's fill() switches it.
 */
export const ShopViewSalePanel = () => (
  <View padding={[TOP, 0, MENU, 0]}>
    <List name="List" item={ShopSale0} gap={20} padding={[20, 0, 60, 0]} select="none" virtual width={780} grow />
    <Text name="EmptyShow" style="lightBig" y={640} width={700} height={120} align="center" fit="shrink">
      {{ sc: '礼包都卖完了，改天再来看看吧！', en: 'All sold out. Look in again another day!' }}
    </Text>
  </View>
);
