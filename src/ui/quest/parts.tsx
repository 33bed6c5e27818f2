import {
  Button,
  Cell,
  Column,
  Component,
  Graph,
  Image,
  type Kids,
  Line,
  List,
  Loader,
  RedPoint,
  Row,
  type Say,
  Span,
  Spine,
  Stack,
  Text,
} from '#uic';

// What the rows of tasks, days and exchanges are made of. A package exports the components that it uses.

const CLAIMED: Say = { sc: '已领取', en: 'Claimed' };

const mark = (words: Say) => (
  <>
    <Image sign="tick" size={38} />
    <Text style="good">{words}</Text>
  </>
);

/** Stands where the button stood once its reward is taken. */
export const Taken = ({ name = 'Geted', children = CLAIMED }: { name?: string; children?: Say }) => (
  <Row name={name} gap={6}>
    {mark(children)}
  </Row>
);

const Pale = () => <Graph color="creamDark" opacity={0.6} radius={16} x={4} right={4} y={4} bottom={8} />;

/** Pales what has nothing more to give. */
export const Veil = ({ name }: { name: string }) => (
  <Stack name={name} x={0} y={0} width="100%" height="100%" touch={false}>
    <Pale />
  </Stack>
);

/** Both in one, over a whole row: its button was so wide, and stood so far from the right edge. */
export const Spent = ({ name, width, right }: { name: string; width: number; right: number }) => (
  <Stack name={name} x={0} y={0} width="100%" height="100%" touch={false}>
    <Pale />
    <Row right={right} width={width} gap={6} justify="center">
      {mark(CLAIMED)}
    </Row>
  </Stack>
);

interface QuestRowProps {
  width: number;
  rewards?: 1 | 2;
  /** Stands at the right end of the bar, so wide. */
  beside?: { width: number; parts: Kids };
  /** Stands in the place of the button. */
  instead?: Kids;
}

/** A quest: what to do and how far it is, then its one or two rewards, the first beside the button. */
export const questRow =
  ({ width, rewards = 1, beside, instead }: QuestRowProps) =>
  () => {
    const room = width - 240 - rewards * 108;
    const bar = room - (beside?.width ?? 0);
    return (
      <Component width={width} height={140} skin="row" layout="row" padding={[0, 14, 4, 22]} justify="between">
        <Column gap={6}>
          <Text name="DescShow" style="body" width={room} height={66} align="left" fit="shrink" />
          <Row width={room} height={34}>
            <Stack width={bar} height={34}>
              <Span name="Progress" width={bar} height={34} />
              <Line name="ProgressShow" style="lightSmall" width={bar} height={32} />
            </Stack>
            {beside?.parts}
          </Row>
        </Column>
        <Row gap={6}>
          {rewards === 2 ? <Cell name="Cell1" width={102} height={102} /> : <Cell name="Cell1" float hidden />}
          <Cell name="Cell0" width={102} height={102} />
        </Row>
        <Stack width={174} height={80}>
          <Button name="BtnGet" mini kind="green" width={170} height={80}>
            {{ sc: '领取', en: 'Claim' }}
          </Button>
        </Stack>
        <Veil name="Mask" />
        <Stack right={14} y={28} width={174} height={80} touch={false}>
          <Taken />
          {instead}
        </Stack>
      </Component>
    );
  };

/** A chest, so large, with the count at which it opens. */
export const chestBox =
  (size: number, width = size) =>
  () => (
    <Component kind="button" width={width} height={size + 44} opaque>
      <Loader name="icon" size={size} y={2} />
      <Spine name="Spine" x={width / 2} y={size / 2 + 2} scale={size / 92} />
      <Stack y={size + 6} width={Math.min(width, 100)} height={34} skin="labelDark">
        <Line name="title" style="level" width={Math.min(width, 100) - 8} height={30} />
      </Stack>
      <RedPoint name="redPoint" right={(width - size) / 4} y={0} />
    </Component>
  );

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
