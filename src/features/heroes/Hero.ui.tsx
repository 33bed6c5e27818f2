/*
 * Lays out the hero screen: the lineup of four above, and a scrolling list of heroes below. The
 * same `HeroItem` card serves in both, and its `HeroState` controller picks the parts that show,
 * so a change to the card reaches both places. `HeroListCell` is a list inside the list of
 * `HeroView`: the outer one scrolls, the inner one only arranges cards. `HeroTitle` is a heading
 * with two states of its own.
 */
import {
  Button,
  Component,
  Effect,
  Image,
  Line,
  List,
  Loader,
  Meadow,
  Purses,
  RedPoint,
  Row,
  Stack,
  Text,
  Title,
  turn,
  Use,
  View,
} from '#uic';

/**
 * The `only` and `on` settings in `HeroItem` refer to these names, so a name changed here must
 * change there too.
 */
const STATES = ['locked', 'obtainable', 'offered', 'owned', 'selected', 'max'];
/**
 * The two states in which the card offers buttons; they share the bright frame.
 */
const CHOSEN = { HeroState: ['offered', 'selected'] };

/**
 * Level and progress show for obtainable and owned heroes; at max a picture takes the place of the
 * progress. A locked card turns grey and shows `LockDesc` instead. `BtnItem` covers the whole card
 * and stands before the other buttons, so that they lie above it and get their own taps. The
 * bright frame is 12 larger than the card each way and starts at -6, so it sticks out by 6 on
 * every side.
 */
export const HeroItem = () => (
  <Component width={170} height={243} pivot={[0.5, 0.5]} controllers={{ HeroState: STATES }}>
    <Stack name="GpCard" width={170} height={243}>
      <Image skin="slotOn" x={-6} y={-6} width={182} height={255} only={CHOSEN} />
      <Loader
        name="Frame"
        src="CommonAtlas/HeroBgPinZhi1"
        x={0}
        y={0}
        width={170}
        height={243}
        fill="stretch"
        on={{ HeroState: { locked: { grey: true } } }}
      />
      <Effect name="Effects" x={85} y={121} />
      <Loader
        name="HeroIcon"
        x={15}
        y={14}
        size={140}
        on={{ HeroState: { locked: { grey: true, alpha: 0.75 }, obtainable: { alpha: 0.75 } } }}
      />
      <Loader name="RaceIcon" size={46} x={4} y={4} />
      <Image sign="lock" size={46} right={6} y={6} only={{ HeroState: 'locked' }} />
      <Line
        name="LevelShow"
        style="level"
        size={28}
        x={5}
        y={150}
        width={160}
        only={{ HeroState: ['obtainable', 'owned', 'max'] }}
      />
      <Text
        name="LockDesc"
        style="level"
        size={24}
        x={8}
        y={170}
        width={154}
        height={36}
        single
        align="center"
        fit="shrink"
        only={{ HeroState: 'locked' }}
      />
      <Use name="Progress" of="CommonItem/HeroProgress" x={10} y={192} only={{ HeroState: ['obtainable', 'owned'] }} />
      <Image src="CommonAtlas/Max" width={90} height={40} y={188} only={{ HeroState: 'max' }} />
      <Component name="BtnItem" width={170} height={243} opaque />
      <Button name="BtnSummon" mini kind="orange" x={7} y={152} width={156} height={80} only={{ HeroState: 'offered' }}>
        {{ sc: '唤醒', en: 'Summon' }}
      </Button>
      <Button
        name="BtnUpgrade"
        mini
        kind="blue"
        x={7}
        y={76}
        width={156}
        height={78}
        only={{ HeroState: 'selected' }}
      />
      <Button
        name="BtnBattle"
        mini
        kind="green"
        x={7}
        y={157}
        width={156}
        height={78}
        only={{ HeroState: 'selected' }}
      />
      <RedPoint name="RedPoint" />
    </Stack>
  </Component>
);

/**
 * The locked state darkens the band and hides both `Integral` and its help button. The text ends
 * at 260 + 400 = 660, just where the button begins.
 */
export const HeroTitle = () => (
  <Component width={750} height={96} controllers={{ TitleState: ['obtainable', 'locked'] }}>
    <Stack name="GpTitle" width={750} height={96}>
      <Image
        skin="bandGreen"
        x={8}
        y={14}
        width={734}
        height={64}
        on={{ TitleState: { locked: { skin: 'labelDark' } } }}
      />
      <Line name="title" style="light" size={30} x={32} y={24} width={220} height={42} align="left" />
      <Line
        name="Integral"
        style="light"
        size={24}
        x={260}
        y={26}
        width={400}
        align="right"
        only={{ TitleState: 'obtainable' }}
      />
      <Component
        name="BtnIntegral"
        kind="button"
        x={660}
        y={4}
        width={84}
        height={84}
        opaque
        only={{ TitleState: 'obtainable' }}
      >
        <Image sign="help" size={52} />
      </Component>
    </Stack>
  </Component>
);

/**
 * Four cards fill the width exactly: 4 * 170, three gaps of 14 and 14 at each side make 750.
 * Clipping is off, so the frame of a chosen card is not cut where it passes the edge.
 */
export const HeroListCell = () => (
  <Component width={750} height={325}>
    <List
      name="List"
      item={HeroItem}
      layout="flow"
      gap={[14, 27]}
      padding={[10, 14]}
      scroll="none"
      clip={false}
      select="none"
      x={0}
      y={0}
      width={750}
      height={325}
    />
  </Component>
);

/**
 * Counted from 1, as in the names `HeroItem1` to `HeroItem4`, which the transition and the layout
 * must share. The places begin at 29, 213, 397 and 581; the last ends at 751, which leaves 29 on
 * the right of the 780 as well.
 */
const SLOTS = [1, 2, 3, 4];

/**
 * In `HeroItemAnim` neighbouring cards rock in opposite directions: odd slots turn to 3 degrees
 * first, even ones to -3, then the other way. Each swing goes out and back in 0.24 seconds, so the
 * first is over when the second starts at 0.25. An empty slot picture lies under each lineup card
 * and fills the place when the card is not shown. `GpWaiting` starts hidden and comes after the
 * list, so it lies over the cards once shown.
 */
export const HeroView = () => (
  <View
    layout="stack"
    transitions={{
      HeroItemAnim: SLOTS.flatMap((slot) => [
        turn(`HeroItem${slot}`, 0, slot % 2 ? 3 : -3, { time: 0.12, repeat: 1, yoyo: true }),
        turn(`HeroItem${slot}`, 0, slot % 2 ? -3 : 3, { at: 0.25, time: 0.12, repeat: 1, yoyo: true }),
      ]),
    }}
  >
    <Loader src="loader/main/YingXiongTian" x={0} right={0} y={0} bottom={0} fill="cover" />
    <Purses names={['GoldShow', 'EnergyShow', 'DiamondShow']} />

    <Stack y={130} width={780} height={410} skin="wood">
      <Title y={-26} width={340}>
        {{ sc: '出战阵容', en: 'Lineup' }}
      </Title>
      {SLOTS.map((slot) => (
        <Stack x={slot * 184 - 155} y={54} width={170} height={243}>
          <Image skin="slotEmpty" width={170} height={243} />
          <Image src="HeroInfo/ChuanChengAn1" size={84} />
          <Use name={`HeroItem${slot}`} of={HeroItem} />
        </Stack>
      ))}
      <Line name="BattleHeroDesc" style="light" y={322} width={700} height={44}>
        {{ sc: '这四位英雄会出现在你的棋盘上', en: 'These four heroes grow on your board' }}
      </Line>
      <Stack name="GpBless" y={308} width={722} height={80}>
        <Row width={722} height={72} skin="row" gap={10} padding={[0, 64, 0, 16]}>
          <Line style="hint" width={130}>
            {{ sc: '今日增益', en: 'Today' }}
          </Line>
          <Loader name="RaceIcon" size={48} />
          <Line name="RaceName" style="light" width={110} align="left" />
          <Line name="GainDesc" grow align="right" />
        </Row>
        <Component name="BtnBless" kind="button" press="none" width={722} height={80} opaque>
          <Image sign="next" size={48} right={10} />
        </Component>
      </Stack>
    </Stack>

    <Stack skin="panelPlain" y={552} bottom={100} width={780}>
      <Meadow inset={10} />
    </Stack>
    <List
      name="List"
      item={HeroListCell}
      padding={[0, 0, 30, 0]}
      select="none"
      virtual
      y={560}
      bottom={126}
      width={750}
    />
    <Row name="GpWaiting" bottom={190} width={720} height={116} skin="tip" padding={[0, 16, 0, 28]} gap={12} hidden>
      <Text style="light" grow height={90} align="left" fit="shrink">
        {{ sc: '点击阵容中要换下的英雄', en: 'Tap the hero to swap out' }}
      </Text>
      <Button name="BtnClose" kind="red" width={200}>
        {{ sc: '取 消', en: 'Cancel' }}
      </Button>
    </Row>
  </View>
);
