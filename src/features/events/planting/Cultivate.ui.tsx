/*
 * Lays out the planting window: a frame with a picture and the time left, and three panels for the
 * quests, the board and the shop. The panels share a header of currencies and a line of text. The
 * board is built from one cell size and one gap, so that the rewards line up with the columns and
 * rows they belong to. View classes find the parts by `name`, and list rows by the exported
 * component's name, so a rename here needs the same change there.
 */
import {
  Button,
  Cell,
  Column,
  Component,
  Currency,
  Effect,
  Image,
  List,
  Loader,
  Panel,
  RedPoint,
  Row,
  Spine,
  Stack,
  TabWindow,
  Text,
  TimeLeft,
  Use,
} from '#uic';
import { questRow } from '../../../ui/quest/parts';

export { ExchangeItem as ExchangeCell } from '../../../ui/quest/parts';

/**
 * Two rewards at most have their place in a row; the width equals that of the header and the
 * board.
 */
export const TaskCell = questRow({ width: 692, rewards: 2 });

export const CultivateView = () => (
  <TabWindow>
    <Stack width={760} height={1340}>
      <Spine name="SpineShow" x={74} y={12} scale={0.46} />
      <TimeLeft right={28} y={100} width={176} />
    </Stack>
  </TabWindow>
);

/** What the tab is about, and the currencies that matter there. */
const About = ({ purses }: { purses: readonly string[] }) => (
  <Column width={692} gap={6}>
    <Row height={56} gap={30}>
      {purses.map((name) => (
        <Currency name={name} />
      ))}
    </Row>
    <Text name="Desc" style="body" width={692} height={40} align="center" fit="shrink" single />
  </Column>
);

/**
 * Shows two purses where the other panels show one, since quests concern both the saplings and the
 * shop's currency.
 */
export const CultivateViewTaskPanel = () => (
  <Panel>
    <About purses={['ItemNum1', 'ItemNum2']} />
    <List name="ShowList" item={TaskCell} gap={8} select="none" virtual grow />
  </Panel>
);

const CELL = 94;
const GAP = 4;
/**
 * Length of a run of cells with gaps between them but none after the last: 5 cells take 5 * 98 - 4
 * = 486. The reward row starts at x 5, so its second cell stands at 5 + 98 = 103, which is also
 * the left edge of the board (`CELL` + 9). Its cells 2 to 6 thus stand above the five columns, and
 * the first and last are left for the diagonals.
 */
const span = (cells: number): number => cells * (CELL + GAP) - GAP;

/**
 * The soil has the full size of the cell and is drawn after it, so it hides the reward while it is
 * visible.
 */
export const CultivateItem = () => (
  <Component width={CELL} height={CELL}>
    <Cell name="ItemCell" width={CELL} height={CELL} />
    <Image name="Mask" src="Cultivate/Soil" size={CELL} />
  </Component>
);

/**
 * The lock and the tick lie over the reward and take no touches; code shows one of them at a time.
 */
export const RewardItem = () => (
  <Component width={CELL} height={CELL}>
    <Cell name="ItemCell" width={84} height={84} />
    <Image name="Lock" sign="lock" size={30} x={0} y={0} touch={false} />
    <Image name="Gou" sign="tick" size={60} touch={false} />
  </Component>
);

/**
 * The trough is 590 wide and the bar 582, which leaves an edge of 4 on each side. The box button
 * begins at 582 and ends at 692, the full width, so it covers the end of the trough. The glow sits
 * at about the middle of the button.
 */
export const ProgressBarBox = () => (
  <Component kind="progress" width={692} height={110} progress={{ title: 'max' }}>
    <Image skin="trough" x={0} y={36} width={590} height={38} />
    <Image name="bar" skin="barOrange" x={4} y={40} width={582} height={30} />
    <Text name="title" style="lightSmall" x={0} y={38} width={590} height={34} align="center" single />
    <Effect name="Glow" x={636} y={55} />
    <Component name="ButtonBox" kind="button" x={582} y={0} width={110} height={110}>
      <Loader name="icon" size={108} />
    </Component>
    <RedPoint name="redPoint" right={0} y={0} />
  </Component>
);

/** Each line's reward stands at its end: above the columns and diagonals, beside the rows. */
export const CultivateViewMainPanel = () => (
  <Panel gap={26}>
    <About purses={['ItemNum']} />
    <Use name="ProgressBarBox" of={ProgressBarBox} />
    <Stack width={692} height={span(6) + 32} skin="boardGreen">
      <Image skin="wood" x={CELL + 1} y={CELL + 10} width={span(5) + 16} height={span(5) + 18} />
      <List
        name="ItemShowList1"
        item={RewardItem}
        layout="row"
        gap={GAP}
        select="none"
        scroll="none"
        x={5}
        y={8}
        width={span(7)}
        height={CELL}
      />
      <List
        name="ItemShowList2"
        item={RewardItem}
        gap={GAP}
        select="none"
        scroll="none"
        x={span(6) + 14}
        y={CELL + 18}
        width={CELL}
        height={span(5)}
      />
      <List
        name="CultivateList"
        item={CultivateItem}
        layout="flow"
        gap={[GAP, GAP]}
        select="none"
        scroll="none"
        x={CELL + 9}
        y={CELL + 18}
        width={span(5)}
        height={span(5)}
      />
      <Image src="Cultivate/Gardener" size={96} x={2} bottom={14} />
      <Effect name="EffectShow" x={0} y={0} />
    </Stack>
    <Stack width={692} height={108}>
      <Button name="ButtonCultivate" kind="green" icon="Cultivate/Sapling" width={320} height={100}>
        {{ sc: '耕 种', en: 'Plant' }}
      </Button>
      <Column right={0} width={176} gap={0}>
        <Text style="note" size={24} width={176} height={32} align="center" fit="shrink" single>
          {{ sc: '剩余树苗', en: 'Saplings left' }}
        </Text>
        <Text name="Count" style="heading" width={176} height={44} single />
      </Column>
    </Stack>
  </Panel>
);

/**
 * The row is named by a string that matches the re-export at the top, and the view attaches its
 * own class under that same name.
 */
export const CultivateViewExchangePanel = () => (
  <Panel>
    <About purses={['ItemNum']} />
    <List name="ShowList" item="ExchangeCell" layout="flow" gap={[12, 16]} align="center" select="none" grow />
  </Panel>
);
