/*
 * Lays out the window in which a box is opened, and the card for the pieces of one hero. Two
 * states share the same space: the closed box with its buttons in GpOpen, and the rewards, whose
 * title, gold and buttons start hidden. RewardGetBoxView switches between them by these names.
 */
import {
  Button,
  Column,
  Component,
  Effect,
  Glory,
  HeroItem,
  Image,
  List,
  Loader,
  Row,
  Stack,
  Text,
  Title,
  turn,
  View,
} from '#uic';

/** Pieces of one hero. The card is hidden until its turn comes. */
export const HeroItemShow = () => (
  <Component width={200} height={250} pivot={[0.5, 0.5]}>
    <Stack name="GpShow" width={200} height={250} hidden>
      <HeroItem name="HeroItem" />
      <Stack x={104} y={-6} width={96} height={48} skin="bandOrange">
        <Text name="Num" style="title" size={30} width={84} height={38} align="center" fit="shrink" single />
      </Stack>
      <Effect name="Light" x={100} y={125} />
    </Stack>
  </Component>
);

/**
 * One round of the box's shaking: still for 0.6 seconds, a tilt to -5, three swings of 0.1 that
 * end at 5 (0.66 + 0.3 = 0.96), then back to 0 by 1.26. Each track begins at the angle and time
 * where the last one ends, so a change to one must be carried into the next.
 */
const rattle = [
  turn('Box', 0, -5, { at: 0.6, time: 0.06 }),
  turn('Box', -5, 5, { at: 0.66, time: 0.1, repeat: 2, yoyo: true }),
  turn('Box', 5, 0, { at: 0.96, time: 0.3, ease: 'backOut' }),
];

/**
 * Light stands outside GpOpen, so it can still play once that group is hidden. The box's icon has
 * no source here, as the view picks it by box type. BtnSkip and BtnContinue share one place,
 * because the second replaces the first.
 */
export const RewardGetBoxView = () => (
  <View layout="stack" transitions={{ rattle: { auto: true, repeat: -1, tracks: rattle } }}>
    <Glory />
    <Stack width={800} height={1600}>
      <Effect name="Light" x={400} y={760} />
      <Stack name="GpOpen" width={800} height={1600}>
        <Component name="Box" kind="button" x={210} y={570} width={380} height={380} pivot={[0.5, 0.9]} opaque>
          <Loader name="icon" size={380} />
        </Component>
        <Button name="BtnOpen" x={250} y={1040} width={300}>
          {{ sc: '打 开', en: 'Open' }}
        </Button>
        <Component name="BtnOpen2" kind="button" press="none" x={150} y={1140} width={500} height={80} opaque>
          <Text style="light">{{ sc: '点击宝箱，看看里面有什么', en: 'Tap the chest to see what’s inside' }}</Text>
        </Component>
      </Stack>
      <Column name="GpHead" x={0} y={190} width={800} height={180} gap={20} hidden>
        <Title height={80}>{{ sc: '恭喜获得', en: 'Rewards!' }}</Title>
      </Column>
      <Row name="GpGold" x={280} y={330} width={240} height={64} skin="purse" padding={[0, 16]} gap={8} hidden>
        <Image src="CommonAtlas/Item40000" size={54} />
        <Text name="GoldNum" style="gold" size={36} grow height={50} align="center" fit="shrink" single />
      </Row>
      <List
        name="List"
        item={HeroItemShow}
        layout="flow"
        gap={[20, 10]}
        padding={[50, 0]}
        align="center"
        scroll="y"
        select="none"
        x={60}
        y={400}
        width={680}
        height={900}
      />
      <Button name="BtnSkip" kind="blue" x={280} y={1330} hidden>
        {{ sc: '跳 过', en: 'Skip' }}
      </Button>
      <Button name="BtnContinue" kind="green" x={280} y={1330} hidden>
        {{ sc: '收 下', en: 'Collect' }}
      </Button>
    </Stack>
  </View>
);
