import { Close, Component, Holder, Image, Leaves, List, Meadow, Row, Stack, Tab, Text } from '#uic';

/** The name of a window on its band, which hangs over the upper edge. */
const Band = ({ wide = 400 }: { wide?: number }) => (
  <Stack width="100%" height={74} y={-22} x={0}>
    <Stack width={wide} height={74} skin="bandOrange">
      <Text name="title" width="88%" height={56} style="title" align="center" fit="shrink" single />
    </Stack>
  </Stack>
);

/** The frame of a window with tabs. */
export const CommonBoard1 = () => (
  <Component kind="label" width={760} height={1340} opaque skin="panel">
    <Meadow />
    <Leaves band={400} y={-28} />
    <Band />
    <List
      name="TabList"
      item={ButtonTab1}
      layout="row"
      gap={6}
      x={30}
      right={30}
      y={84}
      height={78}
      scroll="x"
      select="single"
      virtual
    />
    <Image skin="bandOrange" x={26} right={26} y={158} height={10} />
    <Close right={-14} y={-18} />
  </Component>
);

export const ButtonTab1 = () => <Tab width={168} height={78} />;

/** A large window. */
export const CommonBoard2 = () => (
  <Component kind="label" width={740} height={1200} opaque skin="wood">
    <Image skin="panelPlain" x={14} right={14} y={14} bottom={18} />
    <Meadow inset={19} />
    <Leaves band={440} y={-28} />
    <Band wide={440} />
    <Close right={-14} y={-18} />
  </Component>
);

/** A window of any size. */
export const CommonBoard3 = () => (
  <Component kind="label" width={700} height={900} opaque skin="panel">
    <Meadow />
    <Leaves name="GpDeco" band={400} x={0} y={-28} width="100%" />
    <Band />
    <Close right={-14} y={-18} />
  </Component>
);

/** A glow across the screen for what the player has won: level-ups and rewards. */
export const CommonBoard4 = () => (
  <Component kind="label" width={800} height={1600}>
    <Image name="bg" skin="white" width="100%" height="100%" />
    <Component name="parent" width={800} height={1600} touch={false}>
      <Holder x={400} y={800} />
    </Component>
  </Component>
);

/** A small window without a band. */
export const CommonBoard5 = () => (
  <Component kind="label" width={620} height={460} opaque skin="panelPlain">
    <Meadow inset={5} />
    <Text name="title" x={90} right={90} y={22} height={50} style="heading" align="center" fit="shrink" single />
    <Row name="GpDeco" x={40} right={40} y={74} height={4} justify="center">
      <Image skin="label" width="100%" height={4} />
    </Row>
    <Close right={-18} y={-18} />
  </Component>
);
