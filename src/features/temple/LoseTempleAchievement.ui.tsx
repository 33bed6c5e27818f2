/*
 * Lays out the quest screen: a track of six bars and six boxes above a list of quest rows. The
 * rows and boxes come from shared quest parts, sized here.
 */
import { Back, Backdrop, Component, Image, Line, List, Loader, Purses, Stack, TimeLeft, Title, Use, View } from '#uic';
import { chestBox, questRow } from '../../ui/quest/parts';

const Points = () => (
  <>
    <Loader name="IconShow" size={34} />
    <Line name="ItemNum" style="hint" width={56} height={34} align="left" />
  </>
);

export const TaskItem = questRow({ width: 720, beside: { width: 96, parts: <Points /> } });

export const BtnBox = chestBox(84, 100);

export const PointBar = () => (
  <Component kind="progress" width={112} height={26} skin="trough" progress={{ title: 'none' }}>
    <Image name="bar" skin="barOrange" x={2} right={2} y={4} bottom={4} />
  </Component>
);

/**
 * Each step is 112, a bar's width, so the bars join into one track from 30 to 702. Bars are named
 * from 0 and boxes from 1: ProgressBar0 ends at 142, beneath BtnBox1, which spans 92 to 176.
 */
const BOXES = [0, 1, 2, 3, 4, 5];

export const LoseTempleAchievementView = () => (
  <View padding={[88, 0, 124, 0]} gap={14}>
    <Backdrop />
    <Purses />
    <Title skin="bandPurple" width={480} height={76}>
      {{ sc: '讨伐任务', en: 'Crusade Quests' }}
    </Title>
    <TimeLeft />
    <Stack width={760} height={170} skin="purse">
      {BOXES.map((at) => (
        <Use name={`ProgressBar${at}`} of={PointBar} x={30 + at * 112} y={58} />
      ))}
      <Image src="CommonCurrency/Big40051" x={6} y={42} size={56} />
      {BOXES.map((at) => (
        <Use name={`BtnBox${at + 1}`} of={BtnBox} x={92 + at * 112} y={22} />
      ))}
    </Stack>
    <List name="list" item={TaskItem} gap={10} width={720} grow select="none" virtual />
    <Back />
  </View>
);
