/*
 * Lays out the neighbour window and the entries that fill it. Its one list mixes neighbour rows,
 * title bands and empty lines, and the small resource cells sit in a second list inside each
 * neighbour row. The view's code reaches nodes and components by the names given here, so a new
 * name has to be changed there too.
 */
import { Button, Component, Countdown, Head, List, Loader, Popup, Text, Title } from '#uic';

export const ItemRes = () => (
  <Component width={84} height={90} skin="slotEmpty">
    <Loader name="IconSp" x={10} y={4} size={64} />
    <Text name="LevelShow" style="level" x={2} y={58} width={80} height={30} align="center" single />
  </Component>
);

/**
 * Five resource cells fit without scrolling, one for each slot of a territory: 5 × 84 + 4 × 8 =
 * 452 of the 456 units.
 */
export const ItemShow = () => (
  <Component width={668} height={186} skin="row">
    <Head name="HeadShow" x={14} y={6} width={72} height={72} />
    <Text
      name="NameShow"
      style="body"
      size={30}
      x={96}
      y={20}
      width={550}
      height={44}
      align="left"
      fit="shrink"
      single
    />
    <List
      name="ShowList"
      item={ItemRes}
      layout="row"
      gap={8}
      x={16}
      y={80}
      width={456}
      height={90}
      scroll="none"
      select="none"
    />
    <Button name="BtnGo" x={486} y={84} width={166}>
      {{ sc: '前 往', en: 'Visit' }}
    </Button>
  </Component>
);

export const ItemTitle = () => (
  <Component width={668} height={64}>
    <Title name="TitleShow" skin="bandGreen" style="light" width={400} height={54} />
  </Component>
);

export const ItemEmpty = () => (
  <Component width={668} height={90} skin="board">
    <Text name="EmptyShow" style="note" size={28} width={600} height={44} align="center" single />
  </Component>
);

/**
 * The width of 740 less 36 of padding on both sides leaves 668 for the list and its entries.
 * ItemShow is merely the declared item, as the view picks the component for each entry.
 */
export const TerritoryNeighbourView = () => (
  <Popup title={{ sc: '邻 居', en: 'Neighbors' }} width={740} height={1300} gap={12} padding={[76, 36, 30, 36]}>
    <List name="ShowList" item={ItemShow} gap={10} width={668} grow select="none" />
    <Button name="BtnFlush" kind="blue" width={340}>
      {{ sc: '换一批', en: 'Other neighbors' }}
    </Button>
    <Countdown name="TimeShow" plate height={38} />
  </Popup>
);
