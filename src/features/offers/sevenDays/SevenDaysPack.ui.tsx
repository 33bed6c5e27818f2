/*
 * Lays out the week's page: six small boxes in a grid and a wide one for the seventh day below.
 * Both kinds of box are driven by the same class, SevenDaysPackGiftItem, so the names of their
 * nodes and the pages of their state must stay alike.
 */
import { Back, Backdrop, Banner, Column, Component, Image, List, Loader, Stack, Text, Use, View } from '#uic';
import { SmallCell } from '../../orders/giftParts';

export { SmallCell } from '../../orders/giftParts';

/**
 * The view picks the page by number, 0 for quiet and 1 for forSale, so the order counts.
 */
const STATE = { state: ['quiet', 'forSale'] };

const Plate = () => (
  <>
    <Image skin="row" width="100%" height="100%" only={{ state: 'quiet' }} />
    <Image skin="rowOn" width="100%" height="100%" only={{ state: 'forSale' }} />
  </>
);

const Day = ({ x }: { x: number }) => (
  <Stack x={x} y={-8} width={170} height={52} skin="bandOrange">
    <Text name="Day" style="light" width={150} height={38} align="center" fit="shrink" single />
  </Stack>
);

/**
 * The tick sits at the lower right corner: for x 35, y 48 and size 180 it starts at 149, 152 and
 * reaches 10 past the box's right side. It takes no touches, so a tap on it still reaches the
 * button.
 */
const Box = ({ x, y, size }: { x: number; y: number; size: number }) => (
  <>
    <Component name="BtnBox" kind="button" x={x} y={y} width={size} height={size} opaque>
      <Loader name="icon" size={size} />
    </Component>
    <Image name="Mask" sign="tick" size={76} x={x + size - 66} y={y + size - 76} touch={false} />
  </>
);

/**
 * List and OpenDay share the lower strip, as the view shows one or the other.
 */
export const GiftItem = () => (
  <Component width={250} height={330} controllers={STATE}>
    <Plate />
    <Day x={40} />
    <Box x={35} y={48} size={180} />
    <List
      name="List"
      item={SmallCell}
      layout="row"
      gap={1}
      align="center"
      select="none"
      scroll="none"
      y={236}
      width={242}
      height={80}
    />
    <Text name="OpenDay" style="note" size={26} y={250} width={226} height={48} align="center" fit="shrink" single />
  </Component>
);

export const GiftItem2 = () => (
  <Component width={770} height={290} controllers={STATE}>
    <Plate />
    <Day x={70} />
    <Box x={40} y={48} size={230} />
    <Text style="heading" x={310} y={36} width={430} height={80} fit="shrink">
      {{ sc: '再加一位自选英雄！', en: 'With a hero of your choice on top!' }}
    </Text>
    <List
      name="List"
      item="CommonItem/ItemCell"
      layout="row"
      gap={14}
      align="center"
      select="none"
      scroll="none"
      x={310}
      y={130}
      width={430}
      height={120}
    />
    <Text name="OpenDay" x={310} y={130} width={430} height={48} />
  </Component>
);

/**
 * The grid is an exact fit: three boxes of 250 with gaps of 10 make 770, and two rows of 330 with
 * a gap of 26 make 686. Clipping is off because the day bands stick out 8 above their boxes.
 */
export const SevenDaysPackView = () => (
  <View justify="between" padding={[40, 0, 136, 0]}>
    <Backdrop />
    <Banner names={{ figure: 'UISpineShow', title: 'Name', about: 'Describe' }} />
    <Column gap={30}>
      <List
        name="List"
        item={GiftItem}
        layout="flow"
        gap={[10, 26]}
        select="none"
        scroll="none"
        clip={false}
        width={770}
        height={686}
      />
      <Use name="GiftItem" of={GiftItem2} />
    </Column>
    <Back />
  </View>
);
