/*
 * Lays out what floats over the screens: messages, the notices of a finished task and of a risen
 * score, and the GMCmdItem panel. Both kinds of message come from one function and look the same.
 * The notices are built with a transparent `Body` and come into sight through their transitions,
 * so one that is placed but not played stays invisible. The transitions address that node by name,
 * and it must keep the name.
 */
import { Component, fade, Image, List, Loader, move, Stack, Text, Use, View } from '#uic';
import { GMCmdItem } from '../../gm/panel';

export { GMCmdItem, GMItem, GMParamItem } from '../../gm/panel';

/** A line of text on a dark strip that is as long as the text. */
const line = (size: number) => () => (
  <Component width={720} height={76} touch={false} pivot={[0.5, 0.5]}>
    <Image name="Plate" skin="tip" x={60} y={0} width={600} height={76} />
    <Loader name="Arrow" size={36} x={70} y={20} hidden />
    <Text name="title" style="light" size={size} leading={6} x={60} y={13} width={600} fit="height" align="center" />
  </Component>
);
/** The newest message. */
export const FloatingTextItem = line(30);
/** One that rises and fades away. */
export const FloatingTextFadeItem = line(30);

/** Where the messages appear; the newest one stands in the middle of the lower edge. */
export const FloatingText = () => <Component width={720} height={300} touch={false} />;

/**
 * The progress bar's own title is off; the count goes into `ProgressShow`, which keeps room for
 * texts up to `9999 / 9999`. The bar is inset by 4 on each side, so at full length it is 292 of
 * the 300 wide.
 */
export const ProgressTask = () => (
  <Component kind="progress" width={300} height={30} skin="trough" progress={{ title: 'none' }} touch={false}>
    <Image name="bar" skin="barGreen" x={4} right={4} y={4} bottom={4} />
    <Text name="ProgressShow" width="100%" style="bar" align="center" single room="9999 / 9999" />
  </Component>
);

/**
 * The list of rewards in TaskItem is 84 high, the same as this cell. Its width of 206 holds two
 * cells with their gap, 84 + 8 + 84 = 176; a third would need 268.
 */
export const RewardItem = () => (
  <Component width={84} height={84}>
    <Use name="Cell" of="CommonItem/ItemCell" width={84} height={84} />
  </Component>
);

/** Slides in, stays for a moment and goes back. */
const visit = (from: number) => [
  move('Body', [0, from], [0, 0], { time: 0.4, ease: 'backOut' }),
  fade('Body', 0, 1, { time: 0.15 }),
  move('Body', [0, 0], [0, from], { at: 2.6, time: 0.3, ease: 'quadIn' }),
  fade('Body', 1, 0, { at: 2.75, time: 0.15 }),
];
/**
 * Comes from above. The row of the notices begins at y = 110, so a body 112 high at the top of
 * that row starts from -150 to -38, wholly outside the screen. It has arrived after 0.4, leaves at
 * 2.6, and both the move and the fade end at 2.9.
 */
const ABOVE = visit(-260);
/**
 * Begins 40 below its place and rises into it. The way is too short to hide the body, so here it
 * is the fade that makes it appear and vanish. Only TaskItem offers this one, as `ItemShowLow`.
 */
const BELOW = visit(40);

/** A task of the day is done. */
export const TaskItem = () => (
  <Component width={620} height={112} touch={false} transitions={{ ItemShow: ABOVE, ItemShowLow: BELOW }}>
    <Stack name="Body" width={620} height={112} alpha={0}>
      <Loader name="BgShow" src="TopLayer/TongYongRenWuDi" x={0} y={0} width={620} height={112} fill="stretch" />
      <Loader name="IconBg" src="TopLayer/TuBiaoKuang" x={18} y={10} size={90} />
      <Loader name="IconShow" x={29} y={21} size={68} />
      <Text name="NameShow" size={26} x={126} y={8} width={258} height={54} align="left" fit="shrink" />
      <Use name="ProgressShow" of={ProgressTask} x={126} y={68} width={250} />
      <List
        name="RewardList"
        item={RewardItem}
        layout="row"
        gap={8}
        align="right"
        valign="middle"
        scroll="none"
        select="none"
        x={396}
        y={12}
        width={206}
        height={84}
      />
    </Stack>
  </Component>
);

/** The angler's score has risen. */
export const FishScoreItem = () => (
  <Component width={380} height={110} touch={false} transitions={{ ItemShow: ABOVE }}>
    <Stack name="Body" width={380} height={110} alpha={0}>
      <Image skin="tip" width={380} height={110} />
      <Image sign="trophy" size={70} x={24} y={20} />
      <Text name="ScoreShow" style="lightBig" x={110} y={14} width={250} height={48} align="left" fit="shrink" single />
      <Text
        name="AddShow"
        style="gold"
        size={26}
        x={110}
        y={62}
        width={250}
        height={36}
        align="left"
        fit="shrink"
        single
      />
    </Stack>
  </Component>
);

/** Lies over every screen; taps go through it. */
export const TopLayerView = () => (
  <View layout="stack">
    <Stack width={800} height={1600}>
      <Use name="FloatingText" of={FloatingText} x={40} y={470} />
    </Stack>
    <Stack x={0} right={0} y={110} height={140}>
      <Use name="TaskItem" of={TaskItem} />
      <Use name="FishScoreItem" of={FishScoreItem} float />
    </Stack>
    <Use name="GMCmdItem" of={GMCmdItem} y={70} />
  </View>
);
