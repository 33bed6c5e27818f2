/*
 * Lays out the cave screen and the small pieces added to it while it runs, such as the cells and
 * the flying icons. The `name` of a node and the key of a transition are the link to the classes
 * behind the layout: `nodes(...)` asks for the first and `getTransition` for the second, so both
 * must be renamed on both sides together. Sizes and places here are also relied on by the board's
 * own arithmetic. Texts without children are filled in by those classes.
 */
import {
  Advert,
  Back,
  Backdrop,
  Column,
  Component,
  Countdown,
  Effect,
  fade,
  Graph,
  Image,
  Loader,
  Purses,
  RedPoint,
  shift,
  Spine,
  Stack,
  Text,
  Use,
  View,
  type Words,
  zoom,
} from '#uic';

/**
 * The fill keeps 3 units clear of the trough on each side, so at full length it measures 74 by 14.
 */
export const ProgressBar = () => (
  <Component kind="progress" width={80} height={20} skin="trough" progress={{ title: 'none' }} touch={false}>
    <Image name="bar" skin="barOrange" x={3} right={3} y={3} bottom={3} />
  </Component>
);

/**
 * The side of 108 has to agree with `MINING_CELL_WIDTH`, by which the board places and centres
 * things. In `hide` the fade starts at 0.1 and lasts 0.12, so it ends together with the zoom at
 * 0.22. That leaves the icon small and transparent until `SetData` restores it. The bar comes
 * after the mask and is therefore drawn over it.
 */
export const PitItem = () => (
  <Component
    width={108}
    height={108}
    opaque
    transitions={{
      hide: [zoom('Icon', 1, 0.5, { time: 0.22, ease: 'backIn' }), fade('Icon', 1, 0, { at: 0.1, time: 0.12 })],
    }}
  >
    <Loader name="Icon" size={108} pivot={[0.5, 0.5]} />
    <Graph name="Mask" shape="rect" color="night" opacity={0.62} x={2} y={2} width={104} height={104} />
    <Use name="Progress" of={ProgressBar} x={14} y={78} />
    <Effect name="UIEffectShow" x={54} y={54} />
  </Component>
);

/**
 * The width holds six columns, 5 × 104 + 108 = 628. Cells are added to `Content`, which slides
 * upwards when the depth grows, and `clip` cuts off what leaves the window. The drill's effect is
 * first centred on row 0, at y 54, so `zuantou` carries it from -6 to 794, past the lower edge.
 */
export const BlockContent = () => (
  <Component
    width={628}
    height={730}
    clip
    transitions={{ zuantou: [shift('AnimationEffect', [0, -60], [0, 740], { time: 0.9 })] }}
  >
    <Image src="Mining/Hollow" width={628} height={730} />
    <Component name="Content" x={0} y={0} width={628} height={730} />
    <Effect name="Effect1" x={0} y={0} />
    <Effect name="AnimationEffect" x={0} y={0} />
  </Component>
);

export const RewardLabel = () => (
  <Component width={170} height={150} skin="tipLight" layout="column" justify="center" gap={0}>
    <Text style="body" size={24} width={150} height={32} align="center" fit="shrink" single>
      {{ sc: '下个奖励', en: 'Next prize' }}
    </Text>
    <Loader name="Icon" size={60} />
    <Text name="Depth" style="hint" size={30} width={150} height={38} align="center" single />
  </Component>
);

/**
 * The empty target makes both motions act on the whole tip. It rises 90 units in 1.1 seconds and
 * fades over the last 0.3, so it is invisible when `MiningGetShowTip` disposes of it.
 */
export const GetShowTip = () => (
  <Component
    width={200}
    height={60}
    pivot={[0.5, 0.5]}
    anchor
    touch={false}
    layout="row"
    justify="center"
    gap={4}
    transitions={{
      move: [shift('', [0, 0], [0, -90], { time: 1.1, ease: 'quadOut' }), fade('', 1, 0, { at: 0.8, time: 0.3 })],
    }}
  >
    <Loader name="Icon" size={56} />
    <Text name="Num" style="gold" size={38} width={120} height={56} align="left" fit="shrink" single />
  </Component>
);

/**
 * Pivot and anchor in the centre make start and goal of the flight count for the middle of the
 * icon.
 */
export const IconFlyItem = () => (
  <Component width={52} height={52} pivot={[0.5, 0.5]} anchor touch={false}>
    <Loader name="Icon" size={52} />
  </Component>
);

/**
 * Has no picture of its own: the view puts a spine at x 675, the middle of this button (590 + 85).
 */
export const PassButton = () => (
  <Component kind="button" width={170} height={160} opaque>
    <Text style="light" width={170} height={38} bottom={0} align="center" fit="shrink" single>
      {{ sc: '矿洞通行证', en: 'Mine Pass' }}
    </Text>
  </Component>
);

/**
 * `x` is the middle of the text, not its left edge: 400 gives a box from 300 to 500.
 */
const Caption = ({ x, children }: { x: number; children: Words }) => (
  <Text style="light" x={x - 100} y={1206} width={200} height={36} align="center" fit="shrink" single>
    {children}
  </Text>
);

/** The place of the drill or the bomb on the bench, around `x`. */
const Holster = ({ at, x, count, name }: { at: number; x: number; count: string; name: Words }) => (
  <>
    <Image name={`Kuang${at}`} src="Mining/Holster" x={x - 75} y={1244} size={150} />
    <Caption x={x}>{name}</Caption>
    <Text name={count} style="lightBig" x={x - 75} y={1394} width={150} height={48} align="center" single />
    <Advert name={`PropAdBtn${at}`} x={x - 90} y={1396} width={180} />
  </>
);

/**
 * Shared by the bench and the row of currencies, so that both show the same pickaxe.
 */
const PICKAXE = 'loader/icon/item/40055';

/** A count that stands in the row of the currencies. */
const Purse = ({ icon, src, count }: { icon?: string; src: string; count: string }) => (
  <Stack width={170} height={52}>
    <Image skin="purse" x={14} y={4} width={156} height={44} />
    <Image {...(icon && { name: icon })} src={src} x={-6} y={-4} size={60} />
    <Text name={count} style="light" x={52} y={6} width={106} height={40} align="center" fit="shrink" single />
  </Stack>
);

/**
 * Order is depth here. The timbers lie over the board and must stay untouchable, or they would
 * catch the taps meant for the cells. The two props come last in the stack, so that they stay on
 * top while dragged, and each rests in the middle of its holster: 120 + 60 = 180 and 560 + 60 =
 * 620. `AdBtn` and `ExcavateInfo2` share a place and take turns, depending on whether a pickaxe is
 * left.
 */
export const MiningView = () => (
  <View layout="stack">
    <Backdrop name="BGLoader" />
    <Stack width={800} height={1600}>
      <Use name="BlockContent" of={BlockContent} x={86} y={420} />
      <Image src="Mining/Timbers" x={0} y={330} width={800} height={880} touch={false} />
      <Use name="RewardLabel" of={RewardLabel} x={40} y={180} />
      <Column x={260} y={216} width={280} height={140} skin="wood" justify="center" gap={0}>
        <Text style="light" size={28}>
          {{ sc: '当前深度', en: 'Depth' }}
        </Text>
        <Text name="DepthValue" style="huge" width={240} height={76} align="center" fit="shrink" single />
      </Column>
      <Spine name="UISpineShow" x={675} y={238} scale={0.55} />
      <Use name="TongXingZhengBtn" of={PassButton} x={590} y={176} />
      <RedPoint name="RedPoint" right={56} y={180} />

      <Image src="Mining/Holster" x={325} y={1244} size={150} />
      <Image name="ExIcon" src={PICKAXE} x={345} y={1264} size={110} />
      <Caption x={400}>{{ sc: '点击挖掘', en: 'Tap to dig' }}</Caption>
      <Stack name="ExcavateInfo2" x={310} y={1394} width={180} height={48}>
        <Text name="ExcavateNum2" style="lightBig" width={180} height={48} align="center" fit="shrink" single />
      </Stack>
      <Countdown name="Timer" x={290} y={1484} />
      <Advert name="AdBtn" x={310} y={1396} width={180} />
      <Holster at={1} x={180} count="BitNum" name={{ sc: '拖动钻头', en: 'Drag a drill' }} />
      <Holster at={2} x={620} count="BombNum" name={{ sc: '拖动炸弹', en: 'Drag a bomb' }} />
      <Loader name="Prop1" src="Mining/WeiGuaZuanTou" x={120} y={1259} size={120} />
      <Loader name="Prop2" src="Mining/YingTaoDaPao" x={560} y={1259} size={120} />
    </Stack>
    <Purses names={['CurrGold', 'CurrDiamond']}>
      <Purse icon="GemIcon" src="CommonCurrency/Big40063" count="GemNum" />
      <Purse src={PICKAXE} count="ExcavateNum" />
    </Purses>
    <Back name="CloseBtn" />
  </View>
);
