/*
 * Lays out the combat tab: the player's experience and purses on top, a growing list of activity
 * posters in the middle, and below it the buttons for the chapters and the arena. Posters and the
 * arena button each have a controller whose page decides which of their parts are seen. The named
 * parts get their texts, pictures and times from code.
 */
import {
  Backdrop,
  Column,
  Component,
  Countdown,
  Experience,
  Graph,
  Image,
  Line,
  List,
  Loader,
  Purses,
  RedPoint,
  Row,
  Stack,
  Use,
  View,
} from '#uic';
import { RewardCell } from './parts';

export const PosterReward = () => <RewardCell size={84} />;

/**
 * The order of the children matters. BtnOpen lies at the bottom and takes taps for the whole
 * poster, so the picture and the veil above it have touch off. The veil NotOpen darkens what comes
 * before it, while OpenTime, the lock or calendar, and Desc come later and stay bright. NotOpen
 * and GpTime are not bound to LockState, so a change of page alone neither shows nor hides them.
 */
export const PosterCell = () => (
  <Component width={740} height={220} controllers={{ LockState: ['locked', 'open', 'notStarted'] }}>
    <Component name="BtnOpen" kind="button" press="none" width={740} height={220} opaque />
    <Loader name="Bg" width={740} height={220} fill="stretch" touch={false} />
    <Loader name="Icon" size={60} x={22} y={12} />
    <Line name="Name" style="lightBig" x={92} y={16} width={330} align="left" />
    <List
      name="RewardList"
      item={PosterReward}
      layout="row"
      gap={8}
      scroll="none"
      select="none"
      clip={false}
      x={24}
      y={124}
      width={380}
      height={84}
    />
    <Stack name="GpTime" right={16} bottom={18} width={270} height={38} skin="purse" touch={false}>
      <Line name="Time" style="lightSmall" width={250} />
    </Stack>
    <Graph name="NotOpen" color="night" opacity={0.62} radius={24} width={740} height={220} touch={false} />
    <Line name="OpenTime" style="light" size={24} x={24} y={72} width={440} align="left" />
    <Column x={420} y={40} width={300} height={150} gap={4} justify="center" touch={false}>
      <Stack width={64} height={64}>
        <Image sign="lock" size={64} only={{ LockState: 'locked' }} />
        <Image sign="calendar" size={64} only={{ LockState: 'notStarted' }} />
      </Stack>
      <Line name="Desc" style="gold" size={28} width={290} only={{ LockState: ['locked', 'notStarted'] }} />
    </Column>
    <RedPoint name="RedPoint" right={0} y={-2} />
  </Component>
);

/**
 * The pages are set by number from the enum OpenState, so their order must stay open, locked,
 * closed, both. The rank and the lock share one area and are never shown on the same page. The two
 * countdowns also share one corner, which works because just one of them is given a time at once.
 */
export const ArenaItem = () => (
  <Component
    kind="button"
    width={590}
    height={130}
    opaque
    controllers={{ open_state: ['open', 'locked', 'closed', 'both'] }}
  >
    <Loader src="loader/icon/activity_combat/JingJiChang" width={590} height={130} fill="stretch" />
    <Line style="lightBig" x={130} y={14} width={240} align="left">
      {{ sc: '竞技场', en: 'Arena' }}
    </Line>
    <Loader name="RankIcon" size={96} x={20} y={14} only={{ open_state: ['open', 'closed'] }} />
    <Line
      name="RankName"
      style="gold"
      size={26}
      x={130}
      y={68}
      width={240}
      align="left"
      only={{ open_state: ['open', 'closed'] }}
    />
    <Image sign="lock" size={72} x={32} y={26} only={{ open_state: ['locked', 'both'] }} />
    <Line
      name="LockDesc"
      style="light"
      size={24}
      x={130}
      y={70}
      width={300}
      align="left"
      only={{ open_state: ['locked', 'both'] }}
    />
    <Countdown name="timer" width={150} right={12} bottom={12} />
    <Countdown name="UnlockTimer" width={150} right={12} bottom={12} />
    <RedPoint name="RedPoint" right={0} y={-2} />
  </Component>
);

/**
 * The bottom row is tight: 138 for the chapters button and 590 for the arena leave 12 of the 740
 * between them.
 */
export const ActivityCombatView = () => (
  <View gap={12} padding={[88, 0, 182, 0]}>
    <Backdrop />
    <Experience name="ExpShow" x={16} y={16} width={170} />
    <Purses names={['GoldShow', 'EnergyShow', 'DiamondShow']} />
    <List name="List" item={PosterCell} width={740} gap={14} padding={[4, 0]} select="none" grow virtual />
    <Row width={740} justify="between">
      <Component
        name="BtnMainChapter"
        kind="button"
        width={138}
        height={130}
        skin="buttonOrange"
        layout="column"
        justify="center"
        padding={[0, 0, 8, 0]}
      >
        <Image sign="flag" size={64} />
        <Line style="miniOrange" width={120}>
          {{ sc: '主线章节', en: 'Chapters' }}
        </Line>
      </Component>
      <Use name="ArenaItem" of={ArenaItem} />
    </Row>
  </View>
);
