/*
 * Lays out the home screen's stage panel at fixed coordinates in an 800 by 730 box. `MainViewTask`
 * puts the pieces together, partly from plain helper functions and partly from button components
 * that `Use` places under a name. Those names tie the layout to the view classes: `Icon`, `Icon2`
 * and `SpineShow` are the nodes that `MainViewTaskRewardButton1` asks for, so a rename has to
 * happen on both sides.
 */
import { Bar, Caption, Component, Image, Leaves, Loader, RedPoint, type Say, Spine, Stack, Text, Use } from '#uic';
import { chestBox } from '../../ui/quest/parts';

/** A box that a round of the stage opens. */
export const ButtonTaskReward2 = chestBox(64);

/** The battle pass, with the hero of its season. */
export const ButtonTaskReward1 = () => (
  <Component kind="button" width={84} height={84} opaque>
    <Image skin="entry" width={80} height={80} />
    <Loader name="Icon2" size={64} alpha={0.35} />
    <Loader name="Icon" size={64} />
    <Spine name="SpineShow" x={42} y={42} />
    {caption({ sc: '战令', en: 'Pass' })}
  </Component>
);

/**
 * Centres a label under an 84 wide button: it starts 11 to the left and is 106 wide, so it also
 * ends 11 past the right edge. `ButtonTaskReward1` may use this `const` above its declaration
 * because its body runs at render time, after the module has loaded.
 */
const caption = (text: Say) => (
  <Caption x={-11} y={68} width={106}>
    {text}
  </Caption>
);

/**
 * Mirrors the pass button across the panel: 122 is free on its left, and 800 - 594 - 84 = 122 on
 * the right of `BtnReward`.
 */
const ButtonLevelInfo = () => (
  <Component name="BtnLevelInfo" kind="button" width={84} height={96} x={122} y={88} opaque>
    <Image skin="entry" x={2} y={0} width={80} height={80} />
    <Spine name="Book" x={42} y={38} scale={0.66} />
    {caption({ sc: '章节信息', en: 'Info' })}
  </Component>
);

/**
 * Called as a function, so each call yields a `Component` with its own name. The two x values
 * mirror each other: 800 - 604 - 84 = 112.
 */
const arrow = (name: string, x: number, sign: 'back' | 'next') => (
  <Component name={name} kind="button" width={84} height={110} x={x} y={470} opaque>
    <Image sign={sign} size={72} />
  </Component>
);

/** The stage is the largest thing on the home screen: its garden as an island in the sky. */
export const MainViewTask = () => (
  <Component width={800} height={730}>
    <Loader name="BgSp" x={100} y={62} width={600} height={500} />
    <Leaves band={460} y={0} />
    <Stack x={170} y={6} width={460} height={72} skin="bandOrange">
      <Text name="NameShow" style="title" size={36} width={430} height={56} align="center" fit="shrink" single />
    </Stack>
    {arrow('BtnArrowLast', 112, 'back')}
    {arrow('BtnArrowNext', 604, 'next')}
    <RedPoint name="ArrowLastRed" right={600} y={480} />
    <RedPoint name="ArrowNextRed" right={108} y={480} />
    <ButtonLevelInfo />
    <Use name="BtnReward" of={ButtonTaskReward1} x={594} y={88} />
    <RedPoint name="BtnRewardRedPoint" right={116} y={80} />
    <Image skin="panelPlain" x={140} y={572} width={520} height={164} />
    <Text name="RecordShow" style="body" x={200} y={580} width={400} height={38} align="center" fit="shrink" single />
    <Bar name="ProgressShow" x={166} y={638} width={434} />
    <Use name="BtnReward1" of={ButtonTaskReward2} x={279} y={616} />
    <Use name="BtnReward2" of={ButtonTaskReward2} x={414} y={616} />
    <Use name="BtnReward3" of={ButtonTaskReward2} x={549} y={616} />
  </Component>
);
