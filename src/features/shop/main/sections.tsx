/*
 * Lays out the sections of the tab and the tiles in them, without any data. Section draws the
 * panel and its band, and Goods puts in a list with the fixed name List, which the shelves look
 * up. The tiles leave their texts, pictures and buttons named but mostly empty, and the item
 * classes find them by these names, so a name changed here must change there too. Heap, for one,
 * carries the names in WARE_NODES: Icon, Value, BtnBuy, BtnAd and RedPoint.
 */
import {
  Advert,
  Bar,
  Button,
  Column,
  Component,
  type ComponentRef,
  Countdown,
  Effect,
  HeroItem,
  Image,
  type Kids,
  List,
  Loader,
  RedPoint,
  RichText,
  Row,
  type Say,
  SignButton,
  Stack,
  Text,
  Title,
  Use,
} from '#uic';
import type { SkinName } from '../../../../art/theme';
import { Discount } from '../../orders/giftParts';

// The sections of the shop's first tab, and the goods in them.

const WIDTH = 780;
/** Where the goods of a section begin, and the room below them. */
const TOP = 100;
const FOOT = 30;
/**
 * Three tiles of 236 and two gaps of 12 make 732, the width that Goods gives its list. A wider
 * tile would leave no room for the third.
 */
const TILE = 236;

interface SectionProps {
  title: Say;
  band: SkinName;
  height: number;
  children: Kids;
}

/** A panel with its name on a band. Code makes it as high as what it holds. */
const Section = ({ title, band, height, children }: SectionProps) => (
  <Component width={WIDTH} height={height}>
    <Image skin="panelPlain" x={0} right={0} y={30} bottom={0} />
    <Title skin={band} x={180} y={0} height={72}>
      {title}
    </Title>
    {children}
  </Component>
);

/**
 * The list neither scrolls nor clips, so goods beyond the given height would still be drawn, over
 * whatever lies below. The sides are even: 24 on the left, 732 for the list and 24 on the right
 * make the 780 of a section. A section that has controls above its goods passes its own y in place
 * of TOP.
 */
const Goods = ({ item, y = TOP, height }: { item: ComponentRef; y?: number; height: number }) => (
  <List
    name="List"
    item={item}
    layout="flow"
    align="center"
    gap={[12, 16]}
    scroll="none"
    select="none"
    clip={false}
    x={24}
    y={y}
    width={732}
    height={height}
  />
);

// The gold pass

export const ShopMain0 = () => (
  <Component kind="button" press="none" width={WIDTH} height={250} opaque>
    <Image src="Shop/PassCard" width={WIDTH} height={250} />
    <Loader name="Hero" x={20} y={14} size={220} />
    <Image src="Pass/GoldTicket" x={170} y={130} size={110} />
    <Column x={280} y={18} width={480} height={214} justify="between">
      <Text style="huge" size={52} width={470} height={70} align="center" fit="shrink" single>
        {{ sc: '黄金通行证', en: 'Gold Pass' }}
      </Text>
      <Text style="light" width={470} height={40} align="center" fit="shrink" single>
        {{ sc: '每一级多领一份黄金奖励', en: 'A golden reward at every level' }}
      </Text>
      <Row gap={20}>
        <Stack width={210} height={40}>
          <Text name="PricePre" width={210} height={40} align="center" fit="shrink" single />
          <Image skin="white" tint="bad" width={190} height={3} />
        </Stack>
        <Button name="PriceNow" kind="green" width={210} />
      </Row>
    </Column>
  </Component>
);

// Gifts

export const ButtonPreferenceGifr = () => (
  <Component kind="button" width={360} height={300} opaque>
    <Loader name="Bg" width={360} height={300} fill="stretch" />
    <Text name="Name" style="heading" y={10} width={330} height={46} fit="shrink" single />
    <Effect name="Light" x={110} y={130} />
    <Loader name="Icon" x={40} y={58} size={140} />
    <Text name="Num" style="lightBig" x={70} y={152} width={130} height={48} align="right" fit="shrink" single />
    <Discount x={220} y={66} small />
    <Stack x={14} y={226} width={150} height={46} skin="purse">
      <Countdown name="timer" width={146} />
    </Stack>
    <Button name="Price" x={174} y={204} width={172} height={80} touch={false} />
  </Component>
);

/**
 * The height adds up to 100 + 300 + 30 = 430, enough for one row of gifts. Two gifts of 360 with a
 * gap of 12 fill the 732 of the list.
 */
export const ShopMain5 = () => (
  <Section title={{ sc: '限时礼包', en: 'Special Offers' }} band="bandRed" height={TOP + 300 + FOOT}>
    <Goods item={ButtonPreferenceGifr} height={300} />
  </Section>
);

// Boxes

const Guarantee = ({ width }: { width: number }) => (
  <Stack width={width} height={48} skin="tip">
    <RichText
      name="MustShow"
      style="light"
      size={24}
      width={width - 16}
      height={40}
      align="center"
      fit="shrink"
      single
    />
  </Stack>
);

/**
 * Returns a component and not an element, so that Use can take the result as its template. The
 * type chooses both the ground and the chest: type 1 gives Di1 and XiangZi1. Price does not take
 * touches, which leaves the tap to the box as a whole.
 */
const smallBox = (type: number) => () => (
  <Component kind="button" width={360} height={420} opaque layout="column" padding={[12, 0, 18, 0]} justify="between">
    <Image src={`ShopTreasureBox/Di${type}`} x={0} y={0} width={360} height={420} />
    <Text name="Name" style="heading" width={330} height={44} fit="shrink" single />
    <Image src={`ShopTreasureBox/XiangZi${type}`} size={200} />
    <Guarantee width={336} />
    <Button name="Price" icon="" width={240} touch={false} />
    <RedPoint name="RedPoint" />
  </Component>
);
/**
 * Built once when the module loads, so each use refers to the same component.
 */
export const ButtonMainBox1 = smallBox(0);
/**
 * Differs from the first box in its pictures only; the names inside are the same.
 */
export const ButtonMainBox2 = smallBox(1);

/**
 * The wide box has its own layout, with the chest beside the words, but keeps the names Name,
 * MustShow, Price and RedPoint of the small ones. Code can therefore fill the three boxes in the
 * same way. Its 732 equal two small boxes of 360 and the 12 between them.
 */
export const ButtonMainBox3 = () => (
  <Component kind="button" width={732} height={260} opaque layout="row" padding={[0, 30, 0, 50]} justify="between">
    <Image src="ShopTreasureBox/Di2" x={0} y={0} width={732} height={260} />
    <Image src="ShopTreasureBox/XiangZi2" size={240} />
    <Column gap={14}>
      <Text name="Name" style="heading" size={38} width={360} height={52} fit="shrink" single />
      <Guarantee width={360} />
      <Button name="Price" icon="" width={240} touch={false} />
    </Column>
    <RedPoint name="RedPoint" />
  </Component>
);

/**
 * The boxes are placed by hand, so their numbers depend on one another. The small ones end at 174
 * + 420 = 594, the wide one starts 16 lower at 610 and ends at 870, and FOOT makes that 900.
 * Whoever changes the height of a box has to move those below it and the height of the section.
 */
export const ShopMain1 = () => (
  <Section title={{ sc: '英雄宝箱', en: 'Hero Chests' }} band="bandBlue" height={900}>
    <Text name="LevelShow" style="gold" size={38} x={30} y={96} width={130} height={56} align="center" single />
    <Bar name="Progress" x={170} y={104} width={490} height={40} />
    <Effect name="Glow" x={170} y={124} />
    <SignButton name="BtnTips" sign="help" x={676} y={84} width={80} height={80} />
    <Use name="BtnBox1" of={ButtonMainBox1} x={24} y={174} />
    <Use name="BtnBox2" of={ButtonMainBox2} x={396} y={174} />
    <Use name="BtnBox3" of={ButtonMainBox3} x={24} y={610} />
  </Section>
);

// The deals of the day

export const ButtonMainDiscount = () => (
  <Component kind="button" width={TILE} height={420} skin="row" opaque>
    <Text name="Name" size={24} y={8} width={216} height={62} align="center" fit="shrink" />
    <HeroItem name="Hero" y={72} touch={false} />
    <Image name="Box" src="ShopTreasureBox/XiangZi0" y={100} size={190} />
    <Text name="Num" style="lightBig" right={18} y={62} width={110} height={48} align="right" single />
    <Button name="BtnBuy" icon="" bottom={14} width={212} height={80} touch={false} />
    <Row name="Sold" bottom={22} width={212} height={64} skin="label" gap={6} justify="center">
      <Image sign="tick" size={38} />
      <Text>{{ sc: '已售罄', en: 'Sold out' }}</Text>
    </Row>
    <RedPoint name="RedPoint" />
  </Component>
);

/**
 * The goods begin at 190 and not at TOP, because the help button, the countdown and BtnFlush stand
 * above them; the help button alone reaches down to 92 + 80 = 172. The 190 stands twice, in the
 * height and in the y of Goods, and the two have to agree. In the tiles BtnBuy and Sold share the
 * place at the bottom, and Hero and Box the middle, so the code that fills a tile has to choose
 * between them.
 */
export const ShopMain2 = () => (
  <Section title={{ sc: '每日特惠', en: 'Daily Deals' }} band="bandGreen" height={190 + 420 + FOOT}>
    <SignButton name="BtnTips" sign="help" x={24} y={92} width={80} height={80} />
    <Stack x={120} y={106} width={370} height={52} skin="purse">
      <Countdown name="TimeShow" width={350} />
    </Stack>
    <Button name="BtnFlush" kind="blue" icon="" x={516} y={90} width={240} />
    <Goods item={ButtonMainDiscount} y={190} height={420} />
  </Section>
);

// Diamonds and gold

const Heap = ({ skin, icon, children }: { skin: SkinName; icon?: string; children?: Kids }) => (
  <Component width={TILE} height={330} skin={skin}>
    <Text name="Value" style="lightBig" y={10} width={210} height={50} align="center" fit="shrink" single />
    <Loader name="Icon" y={60} size={166} />
    {children}
    <Button name="BtnBuy" {...(icon !== undefined && { icon })} bottom={14} width={212} height={80} />
    <Advert name="BtnAd" bottom={14} width={212} height={80} />
    <RedPoint name="RedPoint" />
  </Component>
);

/**
 * GpExtra covers the whole tile and takes no touches, so that a tap still reaches the heap's
 * buttons. Amount lies exactly where Value does, which means that only one of them should be seen
 * at a time. The label with Times ends at 194 + 38 = 232, just above the buy button, whose top is
 * at 330 - 14 - 80 = 236.
 */
export const ButtonMainDiamond = () => (
  <Heap skin="boardBlue">
    <Stack name="GpExtra" width={TILE} height={330} touch={false}>
      <Text name="Amount" style="gold" size={38} y={10} width={210} height={50} align="center" fit="shrink" single />
      <Stack x={6} y={64} width={64} height={46} skin="bandRed">
        <Text style="light">x2</Text>
      </Stack>
      <Stack y={194} width={212} height={38} skin="labelDark">
        <Text name="Times" style="light" size={24} width={200} height={34} align="center" fit="shrink" single />
      </Stack>
    </Stack>
  </Heap>
);

/**
 * Needs nothing beyond the common parts of Heap, so it has no layer of its own. BtnBuy and BtnAd
 * lie on the same spot, and Ware shows the first only for an entry with a row.
 */
export const ButtonMainGold = () => <Heap skin="rowOn" icon="" />;

/**
 * One row of tiles gives 100 + 330 + 30 = 460. The 330 is the height of Heap and has to follow it.
 */
export const ShopMain3 = () => (
  <Section title={{ sc: '钻 石', en: 'Diamonds' }} band="bandPurple" height={TOP + 330 + FOOT}>
    <Goods item={ButtonMainDiamond} height={330} />
  </Section>
);

/**
 * The same measures as for the diamonds, since both tiles are built from Heap.
 */
export const ShopMain4 = () => (
  <Section title={{ sc: '金 币', en: 'Gold' }} band="bandOrange" height={TOP + 330 + FOOT}>
    <Goods item={ButtonMainGold} height={330} />
  </Section>
);
