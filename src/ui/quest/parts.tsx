import { Button, Cell, Column, Component, Image, List, RedPoint, Row, type Say, Stack, Text, Use } from '#uic';

// What the rows of tasks, days and exchanges are made of. A package exports the components that it uses.

/** Stands where the button stood once its reward is taken. */
export const Taken = ({
  name = 'Geted',
  children = { sc: '已领取', en: 'Claimed' },
}: {
  name?: string;
  children?: Say;
}) => (
  <Row name={name} gap={6}>
    <Image sign="tick" size={38} />
    <Text style="good">{children}</Text>
  </Row>
);

export const QuestBar = () => (
  <Component kind="progress" width={240} height={34} skin="trough" progress={{ title: 'none' }}>
    <Image name="bar" skin="barGreen" x={4} right={4} y={4} bottom={4} />
  </Component>
);

/** A quest with one or two rewards. */
export const questRow = (width: number, rewards: 1 | 2) => () => {
  const room = width - 216 - rewards * 108;
  return (
    <Component width={width} height={140} skin="row" layout="row" padding={[0, 14, 4, 14]} justify="between">
      <Row gap={6}>
        <Cell name="Cell0" width={102} height={102} />
        {rewards === 2 ? <Cell name="Cell1" width={102} height={102} /> : <Cell name="Cell1" float hidden />}
      </Row>
      <Column gap={6}>
        <Text name="DescShow" style="body" width={room} height={66} align="left" fit="shrink" />
        <Stack width={room} height={34}>
          <Use name="Progress" of="QuestBar" width={room} />
          <Text name="ProgressShow" style="lightSmall" width={room} height={32} align="center" single />
        </Stack>
      </Column>
      <Stack width={156} height={80}>
        <Button name="BtnGet" mini kind="green" width={150} height={80}>
          {{ sc: '领取', en: 'Claim' }}
        </Button>
        <Taken />
      </Stack>
    </Component>
  );
};

export const DayItem = () => (
  <Component kind="button" width={98} height={92} skin="miniBlue" padding={[0, 0, 6, 0]}>
    <Image name="Chosen" skin="miniOrange" x={0} y={0} width={98} height={92} />
    <Text name="title" style="light" size={24} width={88} height={40} align="center" fit="shrink" single />
    <Image name="Lock" sign="lock" size={36} right={-4} y={-8} />
    <RedPoint name="RedPointShow" />
  </Component>
);

export const DayStrip = () => (
  <List
    name="DayList"
    item={DayItem}
    layout="row"
    align="center"
    gap={5}
    select="none"
    scroll="none"
    clip={false}
    height={92}
  />
);

export const ExchangeItem = () => (
  <Component width={220} height={256} skin="row" layout="column" padding={[12, 6, 16, 6]} justify="between">
    <Cell name="Cell" width={112} height={112} />
    <Text name="TimesShow" style="note" width={204} height={28} align="center" fit="shrink" single />
    <Stack width={190} height={76}>
      <Button name="BtnBuy" mini kind="green" icon="" width={184} height={76} />
      <Taken>{{ sc: '已兑完', en: 'Sold out' }}</Taken>
    </Stack>
  </Component>
);
