import {
  Backdrop,
  Bar,
  Button,
  Cell,
  Column,
  Component,
  Countdown,
  Image,
  List,
  Loader,
  Row,
  Spine,
  Stack,
  Text,
  Title,
  Use,
  View,
} from '#uic';
import { Back, Purses } from './parts';

export const TaskItem = () => (
  <Component width={720} height={146} skin="row" layout="row" padding={[0, 16]} gap={16}>
    <Cell name="ItemCell" />
    <Column grow align="start" gap={8}>
      <Text name="DescShow" style="body" size={28} width={360} height={70} align="left" fit="shrink" />
      <Row gap={6}>
        <Bar name="ProgressShow" width={250} />
        <Loader name="IconShow" size={40} />
        <Text name="ItemNum" style="hint" width={58} height={40} align="left" fit="shrink" single />
      </Row>
    </Column>
    <Stack width={170} height={84}>
      <Button name="BtnGet" kind="green" width={170}>
        {{ sc: '领取', en: 'Claim' }}
      </Button>
      <Row name="MaskShow" gap={4}>
        <Image sign="tick" size={44} />
        <Text style="good">{{ sc: '已领取', en: 'Claimed' }}</Text>
      </Row>
    </Stack>
  </Component>
);

export const BtnBox = () => (
  <Component kind="button" width={100} height={130} opaque>
    <Loader name="icon" x={8} y={2} size={84} />
    <Spine name="UISpineShow" x={50} y={44} />
    <Text name="title" style="light" x={0} y={90} width={100} height={36} align="center" single />
  </Component>
);

export const PointBar = () => (
  <Component kind="progress" width={112} height={26} skin="trough" progress={{ title: 'none' }}>
    <Image name="bar" skin="barOrange" x={2} right={2} y={4} bottom={4} />
  </Component>
);

const BOXES = [0, 1, 2, 3, 4, 5];

export const LoseTempleAchievementView = () => (
  <View padding={[30, 0, 120, 0]} gap={14}>
    <Backdrop />
    <Purses count={3} />
    <Title skin="bandPurple" width={480} height={76}>
      {{ sc: '讨伐任务', en: 'Crusade Quests' }}
    </Title>
    <Countdown name="timer" width={450} />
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
