/*
 * Lays out the seven-day event: the main screen, its track of boxes, the quest rows and the bubble
 * that previews a box. The screen places the track and the quest rows as components of their own.
 * View classes find the parts by the names given here, so a name changed here must change there
 * too.
 */
import {
  Back,
  Backdrop,
  Banner,
  Cell,
  Column,
  Component,
  Image,
  Line,
  List,
  Loader,
  Purses,
  RedPoint,
  Row,
  Span,
  Spine,
  Stack,
  Text,
  Use,
  View,
} from '#uic';
import { chestBox, DayStrip, questRow } from '../../../ui/quest/parts';

export { DayItem } from '../../../ui/quest/parts';

export const TaskItem = questRow({ width: 716, rewards: 2 });

export const BtnBox = chestBox(76, 82);

/** The last box is a hero. */
export const BtnHero = () => (
  <Component kind="button" width={130} height={170} opaque>
    <Image src="Offer/Rays" width={190} height={150} x={-30} y={-10} />
    <Loader name="icon" size={126} y={0} />
    <Spine name="Spine" x={104} y={100} scale={0.6} />
    <Stack y={132} width={82} height={34} skin="labelDark">
      <Line name="title" style="level" width={74} height={30} />
    </Stack>
    <RedPoint name="redPoint" right={4} y={0} />
  </Component>
);

/**
 * Step between the left edges of the small boxes: box 0 starts at 12 and box 6 at 12 + 6 * 82 =
 * 504, short of the hero at 582.
 */
const STEP = 82;

/**
 * The boxes are named by index, `BtnBox0` to `BtnBox7`, to match the eight slots in the track's
 * class. The hero keeps to that series although it is another component.
 */
export const scheduleShow = () => (
  <Component width={716} height={236} skin="board">
    <Row x={16} y={12} gap={8}>
      <Loader name="IconShow" size={48} />
      <Text name="NumShow" style="heading" width={200} height={44} align="left" single />
    </Row>
    <Span name="Bar" x={16} y={194} width={632} height={26} />
    {[0, 1, 2, 3, 4, 5, 6].map((box) => (
      <Use name={`BtnBox${box}`} of={BtnBox} x={12 + box * STEP} y={70} />
    ))}
    <Use name="BtnBox7" of={BtnHero} x={582} y={20} />
  </Component>
);

export const OpenServiceSevenDayView = () => (
  <View padding={[80, 0, 124, 0]} justify="start">
    <Backdrop />
    <Purses />
    <Banner
      title={{ sc: '开服七天乐', en: 'Seven Happy Days' }}
      about={{ sc: '完成任务攒积分，带走史诗英雄！', en: 'Earn points with quests and take an epic hero home!' }}
    />
    <Column width={776} grow skin="panel" padding={[28, 30, 30, 30]} gap={20}>
      <Use name="Schedule" of={scheduleShow} />
      <DayStrip />
      <List name="TaskList" item={TaskItem} gap={10} select="none" virtual grow />
    </Column>
    <Back />
  </View>
);

export const BoxPreviewView = () => (
  <View layout="stack">
    <Stack name="Preview" y={0} width={152} height={152} skin="bubble">
      <Cell name="Cell" />
    </Stack>
  </View>
);
