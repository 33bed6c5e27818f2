/*
 * Lays out the daily challenge panel: the boss animation over its lair, a short list of attributes
 * beside it, and a lower board with the record, the countdown, two rule cells and three quest
 * buttons. Parts without content of their own, such as RecordShow, TimeShow or CellShow1, carry a
 * name by which code can find and fill them, while the headings are fixed here in both languages.
 * The small components above serve as the list's item and as the repeated quest button, so a
 * change to one shows in each place it is used.
 */
import {
  Column,
  Component,
  Countdown,
  Image,
  List,
  Loader,
  RedPoint,
  Row,
  SignButton,
  Spine,
  Stack,
  Text,
  Use,
} from '#uic';

/** Against which element the boss is strong or weak. */
export const ItemChallengeAttr = () => (
  <Component kind="label" width={104} height={40} skin="labelDark" touch={false}>
    <Loader name="icon" size={34} x={4} y={3} />
    <Text name="title" style="lightSmall" x={38} y={3} width={64} height={34} align="center" fit="shrink" single />
  </Component>
);

/** One of the day's missions. */
export const ButtonChallengeReward = () => (
  <Component kind="button" width={96} height={96} opaque>
    <Image skin="slotEmpty" width={96} height={96} />
    <Loader name="bg" src="loader/icon/task/type0" size={70} />
    <Spine name="SpineShow" x={48} y={48} />
    <RedPoint name="redPoint" />
  </Component>
);

/**
 * Builds one rule cell and puts the place into its node names: rule(1) yields CellBg1 and
 * CellShow1, rule(2) yields CellBg2 and CellShow2. The button lies under the icon, and the icon
 * has touch off, so that a tap on the picture still reaches the button.
 */
const rule = (place: number) => (
  <Stack width={96} height={96}>
    <Component name={`CellBg${place}`} kind="button" width={96} height={96} opaque>
      <Image skin="slot" width={96} height={96} />
    </Component>
    <Loader name={`CellShow${place}`} size={72} touch={false} />
  </Stack>
);

/** What the player does in place of a stage once a day. */
export const MainViewChallenge = () => (
  <Component width={800} height={730}>
    <Image src="Main/Lair" x={130} y={56} width={540} height={450} />
    <Spine name="Spine" x={400} y={300} />
    <Stack x={170} y={6} width={460} height={72} skin="bandPurple">
      <Text style="title" size={36} width={430} height={56} align="center" fit="shrink" single>
        {{ sc: '每日挑战', en: 'Daily Challenge' }}
      </Text>
    </Stack>
    <List
      name="AttrList"
      item={ItemChallengeAttr}
      x={118}
      y={96}
      width={104}
      height={130}
      gap={4}
      scroll="none"
      clip={false}
      select="none"
    />
    <SignButton name="BtnTips" sign="help" x={620} y={96} />
    <Image skin="panelPlain" x={112} y={500} width={576} height={222} />
    <Row x={136} y={514} width={528} height={40} justify="between">
      <Text name="RecordShow" style="body" width={300} height={36} align="left" fit="shrink" single />
      <Stack width={200} height={38} skin="purse">
        <Countdown name="TimeShow" width={180} />
      </Stack>
    </Row>
    <Column x={128} y={566} width={204} height={134} gap={6}>
      <Text style="note" height={30} single>
        {{ sc: '今日规则', en: 'Today’s rules' }}
      </Text>
      <Row gap={8}>
        {rule(1)}
        {rule(2)}
      </Row>
    </Column>
    <Column x={364} y={566} width={308} height={134} gap={6}>
      <Text style="note" height={30} single>
        {{ sc: '今日任务', en: 'Quests' }}
      </Text>
      <Row gap={8}>
        <Use name="BtnReward1" of={ButtonChallengeReward} />
        <Use name="BtnReward2" of={ButtonChallengeReward} />
        <Use name="BtnReward3" of={ButtonChallengeReward} />
      </Row>
    </Column>
  </Component>
);
