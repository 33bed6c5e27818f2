/*
 * Lays out the popup about the player's carts: free carts and the purchase on top, the strength
 * bar with its four markers in the middle, and the list of jobs below, with a notice for when
 * there are none. The named elements are what TerritoryCartView looks up, so a name has to change
 * in both places.
 */
import { Button, Component, Countdown, Currency, Empty, Image, List, Loader, Popup, Row, Stack, Text, Use } from '#uic';
import { Tug } from './tug';

export { ButtonRes } from './tug';

/**
 * One row of ShowList, as wide as the list. The name ends at x 400, which leaves the column from
 * 426 on to the time and the recall button.
 */
export const ItemShow = () => (
  <Component width={628} height={180} skin="row">
    <Text
      name="NameShow"
      style="body"
      size={28}
      x={20}
      y={10}
      width={380}
      height={40}
      align="left"
      fit="shrink"
      single
    />
    <Image src="Territory/Rail" x={24} y={150} width={350} height={16} />
    <Tug at={[200, 116]} />
    <Stack x={426} y={20} width={180} height={44} skin="labelDark">
      <Countdown name="TimeShow" width={170} />
    </Stack>
    <Button name="BtnBack" kind="blue" x={426} y={78} width={180}>
      {{ sc: '召 回', en: 'Recall' }}
    </Button>
  </Component>
);

/** From here on the carts pull with this efficiency. */
export const CartState = () => (
  <Component kind="label" width={84} height={84} touch={false}>
    <Image sign="star" x={18} y={0} size={48} />
    <Text name="title" style="hint" size={24} x={0} y={50} width={84} height={32} align="center" single />
  </Component>
);

/**
 * The fill is inset by 4 on each side, so the trough stays visible as a rim. The width of 538 also
 * sets the scale on which FlushInfo places the markers.
 */
export const PowerBar = () => (
  <Component kind="progress" width={538} height={26} skin="trough" progress={{ title: 'none' }}>
    <Image name="bar" skin="barGreen" x={4} right={4} y={4} bottom={4} />
  </Component>
);

/**
 * The heights add up exactly: 76 + 230 + 14 + 196 + 14 + 626 + 44 = 1200, and 700 less 36 on both
 * sides leaves 628 for the boards. Changing one part means adjusting another. The markers
 * CartState1 to CartState4 all start at x 0 and are spread along the bar by FlushInfo, which finds
 * them by these names. GpEmpty starts hidden until the jobs are known.
 */
export const TerritoryCartView = () => (
  <Popup title={{ sc: '小 车', en: 'Carts' }} width={700} height={1200} gap={14} padding={[76, 36, 44, 36]}>
    <Stack width={628} height={230} skin="boardGreen">
      <Image src="Territory/BigCart" x={20} y={15} size={200} />
      <Text
        name="CartNum"
        style="huge"
        size={52}
        x={220}
        y={56}
        width={140}
        height={70}
        align="center"
        fit="shrink"
        single
      />
      <Text style="body" size={24} x={220} y={126} width={140} height={36} align="center" fit="shrink" single>
        {{ sc: '空闲小车', en: 'Free carts' }}
      </Text>
      <Currency name="CurrencyShow" x={400} y={14} />
      <Row x={372} y={78} width={240} height={46} justify="center" gap={4}>
        <Loader name="CostIcon" size={44} />
        <Text name="CostNum" style="body" size={30} room="x999" single />
      </Row>
      <Button name="BtnBuy" x={372} y={128}>
        {{ sc: '购买小车', en: 'Buy a cart' }}
      </Button>
    </Stack>
    <Stack width={628} height={196} skin="boardLight">
      <Text name="PowerShow" style="heading" y={10} width={590} height={44} align="center" fit="shrink" single />
      <Text style="note" size={24} y={54} width={590} height={36} align="center" fit="shrink" single>
        {{ sc: '运回资源可提升力量，小车会越拉越快', en: 'Every load brought home makes your carts faster.' }}
      </Text>
      <Use name="ProgressShow" of={PowerBar} x={45} y={114} />
      {[1, 2, 3, 4].map((tier) => (
        <Use name={`CartState${tier}`} of={CartState} x={0} y={102} />
      ))}
    </Stack>
    <Stack width={628} height={626}>
      <List name="ShowList" item={ItemShow} gap={10} width={628} height={626} select="none" />
      <Empty name="GpEmpty" of="Territory/BigCart" hidden>
        {{
          sc: '小车都在休息，点一个资源派它们出发吧',
          en: 'All carts are resting. Tap a crate in the yard to send one.',
        }}
      </Empty>
    </Stack>
  </Popup>
);
