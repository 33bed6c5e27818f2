/*
 * Lays out the temple's map screen and the pieces its lists repeat. MapList repeats LoseTempleMap
 * and BtnList repeats BtnItem, while MapItem embeds EventButton above a stone. The element names
 * are what view code binds to, as BtnItem.ts does with icon, timer, RedPoint and UISpineShow, so a
 * rename here has to be made there too. Header and footer lie over the scrolling map, and their
 * sizes depend on one another.
 */
import {
  Back,
  Backdrop,
  Button,
  Caption,
  Column,
  Component,
  Countdown,
  Effect,
  Image,
  List,
  Loader,
  Purses,
  RedPoint,
  Row,
  shift,
  Spine,
  Stack,
  Text,
  Title,
  Use,
  View,
} from '#uic';
import { LineUp } from './parts';

/**
 * The bob starts by itself and moves the icon 10 up and back without end, 0.8 seconds each way. It
 * animates the child called icon, so that name must stay. The icon is centred: 35 + 130 + 35 =
 * 200.
 */
export const EventButton = () => (
  <Component
    kind="button"
    width={200}
    height={200}
    opaque
    transitions={{
      bob: {
        auto: true,
        tracks: [shift('icon', [0, 0], [0, -10], { time: 0.8, ease: 'quadInOut', repeat: -1, yoyo: true })],
      },
    }}
  >
    <Loader name="icon" x={35} y={16} size={130} />
    <Text name="title" style="light" x={0} y={152} width={200} height={38} align="center" fit="shrink" single />
  </Component>
);

/** The flag's foot is at (110, 140), in the middle of the stone. */
export const MapItem = () => (
  <Component width={220} height={220}>
    <Loader name="Tile" x={0} y={86} width={220} height={160} />
    <Effect name="UIEffectShow" x={110} y={110} />
    <Use name="BtnMapItem" of={EventButton} x={10} y={10} />
    <Spine name="MyParent" x={110} y={140} />
  </Component>
);

/**
 * Cells is empty here and covers the whole map from (0, 0), so a position inside it is the same as
 * one on the map. RoleShow starts hidden at the origin and needs both a position and showing
 * before it is seen.
 */
export const LoseTempleMap = () => (
  <Component width={800} height={1500}>
    <Image src="LoseTemple/Castle" x={100} y={20} width={600} height={460} />
    <Component name="Cells" x={0} y={0} width={800} height={1500} />
    <Spine name="RoleShow" x={0} y={0} hidden />
  </Component>
);

/**
 * Seal, icon and animation share the middle of the 186 wide button: 47 + 92 / 2, 57 + 72 / 2 and
 * the animation's own x all give 93. Moving one of them means moving all three.
 */
export const BtnItem = () => (
  <Component kind="button" width={186} height={140} opaque>
    <Image src="LoseTemple/Seal" x={47} y={0} size={92} />
    <Loader name="icon" x={57} y={8} size={72} />
    <Spine name="UISpineShow" x={93} y={44} scale={0.8} />
    <Caption name="title" x={2} y={82} width={182} />
    <Countdown name="timer" x={0} y={108} width={186} />
    <RedPoint name="RedPoint" right={40} y={0} />
  </Component>
);

/**
 * The map list runs under the header, and its top padding of 340 is where the header column ends
 * (92 + 248), so the first map starts clear of it. Dusk has touch turned off so that it doesn't
 * catch drags meant for the map. BtnList doesn't scroll: four buttons take 4 × 186 + 3 × 6 = 762
 * of its 780, and a fifth would not fit.
 */
export const LoseTempleView = () => (
  <View layout="stack">
    <Backdrop />
    <List name="MapList" item={LoseTempleMap} width={800} y={0} bottom={0} padding={[340, 0, 0, 0]} select="none" />
    <Image src="LoseTemple/Dusk" x={0} right={0} y={0} height={380} touch={false} />
    <Purses names={['Currency1', 'Currency2', 'Currency3', 'Currency4']} />
    <Column y={92} width={800} height={248} gap={6} touch>
      <Row width={760} height={84} justify="between">
        <Title skin="bandPurple" width={290} height={76}>
          {{ sc: '魔王城', en: 'Demon City' }}
        </Title>
        <Column width={450} height={84} gap={2} align="end">
          <Text name="TierNum" style="gold" width={450} height={44} align="center" fit="shrink" single />
          <Countdown name="timer" width={450} />
        </Column>
      </Row>
      <List
        name="BtnList"
        item={BtnItem}
        layout="row"
        align="center"
        width={780}
        height={140}
        gap={6}
        scroll="none"
        select="none"
        clip={false}
      />
    </Column>
    <Stack name="GpDone" bottom={460} width={700} height={110} skin="tip">
      <Text style="light" size={28} width={660} height={96} align="center" fit="shrink">
        {{
          sc: '已到达顶层！魔王城刷新后再来挑战吧',
          en: 'You have reached the top! A new castle rises with the next refresh.',
        }}
      </Text>
    </Stack>
    <Component x={0} right={0} bottom={0} height={430} opaque />
    <Image src="LoseTemple/Ledge" x={0} right={0} bottom={0} height={440} />
    <Stack bottom={112} width={800} height={290}>
      <LineUp />
    </Stack>
    <Row bottom={18} width={800} height={88} gap={16} padding={[0, 24]} justify="end">
      <Row width={130} height={60} skin="purse" justify="center" gap={4}>
        <Image src="LoseTemple/Flask" size={56} />
        <Text name="Energy" style="lightBig" width={52} height={48} align="center" fit="shrink" single />
      </Row>
      <Button name="BtnRemains" kind="purple" width={220}>
        {{ sc: '遗 物', en: 'Relics' }}
      </Button>
      <Button name="BtnTeam" width={220}>
        {{ sc: '阵 容', en: 'Lineup' }}
      </Button>
    </Row>
    <Back />
  </View>
);
