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

const rule = (place: number) => (
  <>
    <Component name={`CellBg${place}`} kind="button" width={96} height={96} opaque>
      <Image skin="slot" width={96} height={96} />
    </Component>
    <Loader name={`CellShow${place}`} size={72} margin={[0, 0, 0, -96]} touch={false} />
  </>
);

/** What the player does in place of a stage once a day. */
export const MainViewChallenge = () => (
  <Component width={800} height={440}>
    <Image skin="panelPlain" x={112} y={26} width={576} height={404} />
    <Image skin="boardBlue" x={136} y={80} width={230} height={226} />
    <Spine name="Spine" x={262} y={228} scale={0.7} />
    <Stack x={180} y={0} width={440} height={68} skin="bandPurple">
      <Text style="title" size={36} width={410} height={56} align="center" fit="shrink" single>
        {{ sc: '每日挑战', en: 'Daily challenge' }}
      </Text>
    </Stack>
    <List
      name="AttrList"
      item={ItemChallengeAttr}
      x={144}
      y={88}
      width={104}
      height={130}
      gap={4}
      scroll="none"
      clip={false}
      select="none"
    />
    <SignButton name="BtnTips" sign="help" x={306} y={88} />
    <Column x={380} y={84} width={290} height={230} gap={6}>
      <Text style="note" height={30} single>
        {{ sc: '今日规则', en: 'Today’s rules' }}
      </Text>
      <Row gap={24}>
        {rule(1)}
        {rule(2)}
      </Row>
      <Text name="RecordShow" style="body" width={280} height={36} align="center" fit="shrink" single />
      <Stack width={200} height={38} skin="purse">
        <Countdown name="TimeShow" width={180} />
      </Stack>
    </Column>
    <Row x={136} y={318} width={528} height={100} gap={60} justify="center">
      <Use name="BtnReward1" of={ButtonChallengeReward} />
      <Use name="BtnReward2" of={ButtonChallengeReward} />
      <Use name="BtnReward3" of={ButtonChallengeReward} />
    </Row>
  </Component>
);
