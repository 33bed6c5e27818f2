import { Bar, Component, Image, Loader, RedPoint, Spine, Stack, Text, Use } from '#uic';

/** A box that a round of the stage opens. */
export const ButtonTaskReward2 = () => (
  <Component kind="button" width={64} height={92} opaque>
    <Loader name="icon" src="Main/LiHe" size={64} x={0} y={0} />
    <Spine name="SpineShow" x={32} y={32} />
    <Text name="title" style="level" size={22} x={-8} y={62} width={80} height={30} align="center" single />
    <RedPoint name="redPoint" />
  </Component>
);

/** The battle pass, with the hero of its season. */
export const ButtonTaskReward1 = () => (
  <Component kind="button" width={84} height={84} opaque>
    <Image skin="purse" width={80} height={80} />
    <Loader name="Icon2" size={80} alpha={0.35} />
    <Loader name="Icon" size={64} />
    <Spine name="SpineShow" x={42} y={42} />
  </Component>
);

const ButtonLevelInfo = () => (
  <Component name="BtnLevelInfo" kind="button" width={84} height={84} x={216} y={190} opaque>
    <Image skin="labelDark" x={4} y={50} width={76} height={34} />
  </Component>
);

const arrow = (name: string, x: number, flip?: 'x') => (
  <Component name={name} kind="button" width={64} height={110} x={x} y={130} opaque>
    <Image sign="arrowNext" size={60} {...(flip && { flip })} />
  </Component>
);

export const MainViewTask = () => (
  <Component width={800} height={440}>
    <Image skin="panelPlain" x={112} y={26} width={576} height={404} />
    <Image skin="boardBlue" x={196} y={80} width={408} height={196} />
    <Loader name="BgSp" x={310} y={88} size={180} />
    <Stack x={180} y={0} width={440} height={68} skin="bandOrange">
      <Text name="NameShow" style="title" size={36} width={410} height={56} align="center" fit="shrink" single />
    </Stack>
    {arrow('BtnArrowLast', 124, 'x')}
    {arrow('BtnArrowNext', 612)}
    <RedPoint name="ArrowLastRed" right={604} y={134} />
    <RedPoint name="ArrowNextRed" right={116} y={134} />
    <ButtonLevelInfo />
    <Spine name="LevelInfoSpine" x={256} y={230} />
    <Use name="BtnReward" of={ButtonTaskReward1} x={500} y={190} />
    <RedPoint name="BtnRewardRedPoint" right={206} y={184} />
    <Text name="RecordShow" style="body" x={200} y={280} width={400} height={40} align="center" fit="shrink" single />
    <Bar name="ProgressShow" x={160} y={346} width={440} />
    <Use name="BtnReward1" of={ButtonTaskReward2} x={279} y={326} />
    <Use name="BtnReward2" of={ButtonTaskReward2} x={414} y={326} />
    <Use name="BtnReward3" of={ButtonTaskReward2} x={549} y={326} />
  </Component>
);
