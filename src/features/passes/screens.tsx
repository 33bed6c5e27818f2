import {
  Back,
  Backdrop,
  Banner,
  Bar,
  Button,
  Column,
  Component,
  Effect,
  Experience,
  Image,
  type Kids,
  List,
  Loader,
  Purses,
  Row,
  type Say,
  Stack,
  Text,
  Use,
  View,
} from '#uic';
import type { SkinName } from '../../../art/theme';

// The screens of the passes. A package exports its view, and the components that the view's lists are made of.

const SHEET = 780;
const ROW = 740;
const CELL = 150;

/** A reward; the row puts the plate of its line behind it. */
export const PrizeItem = () => (
  <Component kind="button" width={CELL} height={CELL} opaque>
    <Effect name="UIEffectShow" x={CELL / 2} y={CELL / 2} scale={1.3} />
    <Image name="Ready" skin="slotOn" x={-5} y={-5} width={CELL + 10} height={CELL + 10} hidden />
    <Loader name="Icon" size={108} />
    <Image name="HeroDebris" src="CommonAtlas/SuiPian" size={42} x={8} y={8} />
    <Text name="Num" style="count" size={30} x={10} right={12} bottom={6} height={40} fit="shrink" single />
    <Image name="Lock" sign="lock" size={46} right={-8} y={-10} />
    <Stack name="Gain" width={CELL} height={CELL}>
      <Image skin="tip" width={CELL} height={CELL} alpha={0.55} />
      <Image sign="tick" size={84} />
    </Stack>
  </Component>
);

const Prize = ({ line, x, y }: { line: number; x: number; y: number }) => (
  <Stack x={x - CELL / 2} y={y - CELL / 2} width={CELL} height={CELL}>
    <Image src={`Pass/ItemCellBg${line}`} size={CELL} />
    <Use name={`PrizeItem${line}`} of={PrizeItem} />
  </Stack>
);

const REACHED = { ItemState: ['reached', 'ahead'] };

/** The path that runs through all rows, the row's threshold on it, and the button that buys the way there. */
const Station = ({ x, height }: { x: number; height: number }) => (
  <>
    <Image skin="barOrange" x={x - 11} y={-9} bottom={-9} width={22} only={{ ItemState: 'reached' }} />
    <Image skin="trough" x={x - 11} y={-9} bottom={-9} width={22} only={{ ItemState: 'ahead' }} />
    <Stack x={x - 52} y={height / 2 - 62} width={104} height={72}>
      <Image skin="bandOrange" width={104} height={72} on={{ ItemState: { ahead: { grey: true } } }} />
      <Text name="Level" style="lightBig" width={90} height={50} align="center" fit="shrink" single />
    </Stack>
    <Button name="BtnBuy" mini kind="blue" icon="" x={x - 68} y={height / 2 + 18} width={136} height={64} />
  </>
);

const Plate = ({ height }: { height: number }) => (
  <>
    <Image skin="row" x={0} y={5} width={ROW} height={height - 10} only={{ ItemState: 'reached' }} />
    <Image skin="rowGrey" x={0} y={5} width={ROW} height={height - 10} only={{ ItemState: 'ahead' }} />
  </>
);

/** The middles of the columns of a track: the thresholds, then the three lines. */
const STATIONS = 84;
const LINES = [260, 448, 636] as const;

export const RoundListCell = () => (
  <Component width={ROW} height={190} controllers={REACHED}>
    <Plate height={190} />
    <Station x={STATIONS} height={190} />
    {LINES.map((x, line) => (
      <Prize line={line} x={x} y={93} />
    ))}
    <Stack name="Wire" x={0} y={190} width={ROW} height={24} hidden>
      <Image skin="barGreen" width={ROW} height={18} />
      <Image sign="star" size={44} x={STATIONS - 22} y={-10} />
    </Stack>
  </Component>
);

/** The middles of the free and the paid line; the thresholds stand between them. */
const SIDES = [160, 580] as const;

export const ListAaward = () => (
  <Component width={ROW} height={208} controllers={REACHED}>
    <Plate height={208} />
    <Station x={ROW / 2} height={208} />
    {SIDES.map((x, line) => (
      <Prize line={line} x={x} y={102} />
    ))}
  </Component>
);

/** The end of a pair's list. A package exports it as `BtnAwardBox`. */
export const AwardBox = ({ hint }: { hint: Say }) => (
  <Component kind="button" press="none" width={ROW} height={208} opaque layout="row" padding={[0, 30]} gap={24}>
    <Image skin="rowOn" x={0} y={5} width={ROW} height={198} />
    <Stack width={170} height={170}>
      <Image src="TrafficPermitBox/XiangZi2" size={170} />
      <Stack right={-6} bottom={0} width={72} height={52} skin="bandRed">
        <Text name="title" style="lightBig" size={30} width={60} height={40} align="center" fit="shrink" single />
      </Stack>
    </Stack>
    <Column grow align="start" gap={6}>
      <Text style="heading">{{ sc: '奖励宝箱', en: 'Bonus Chest' }}</Text>
      <Text size={24} width={480} height={110} align="left" valign="top" fit="shrink">
        {hint}
      </Text>
    </Column>
  </Component>
);

export const BtnSkin = () => (
  <Component kind="button" width={420} height={112} skin="rowOn" layout="row" padding={[0, 16, 4, 24]} gap={10} opaque>
    <Column grow align="start" gap={0}>
      <Text style="note" size={24}>
        {{ sc: '下个奖励', en: 'Coming up' }}
      </Text>
      <Text name="NextLevel" style="heading" width={220} height={44} align="left" fit="shrink" single />
    </Column>
    <Stack width={96} height={96}>
      <Loader name="IconShow" size={88} />
      <Text name="ItenNum" style="count" size={28} x={0} right={0} bottom={0} height={36} fit="shrink" single />
    </Stack>
    <Image sign="arrowUp" flip="y" size={40} />
  </Component>
);

interface About {
  title: Say;
  /** One sentence: how the player gets on. */
  about: Say;
}

const NAMES = { figure: 'UISpineShow', title: 'Name', about: 'Describe' };

const Heading = ({ x, width, skin, children }: { x: number; width: number; skin: SkinName; children: Say }) => (
  <Stack x={x - width / 2} y={0} width={width} height={54} skin={skin}>
    <Text style="light" width={width - 20} height={38} align="center" fit="shrink" single>
      {children}
    </Text>
  </Stack>
);

const Sheet = ({ item, children }: { item: () => ReturnType<typeof Component>; children: Kids }) => (
  <Column width={SHEET} grow skin="panel" padding={[26, 20, 24, 20]} gap={8}>
    {children}
    <List name="List" item={item} width={ROW} grow select="none" virtual />
  </Column>
);

/** No pass offers to claim all at once. */
const Foot = ({ children }: { children?: Kids }) => (
  <Stack width={800} height={136}>
    {children}
    <Button name="BtnOneKeyGet" hidden>
      {{ sc: '一键领取', en: 'Claim All' }}
    </Button>
  </Stack>
);

const PAID: readonly (readonly [SkinName, Say])[] = [
  ['bandOrange', { sc: '高 级', en: 'Premium' }],
  ['bandPurple', { sc: '豪 华', en: 'Deluxe' }],
];

interface TrackProps extends About {
  /** What the thresholds count: "Rounds". */
  unit: Say;
  /** Stands in the banner, which is 800 × 290. */
  banner?: Kids;
  /** Stands beside the way back, in a stack of 800 × 136. */
  foot?: Kids;
}

/** A free and two paid lines. Its package also exports `RoundListCell` and `PrizeItem`. */
export const TrackScreen = ({ title, about, unit, banner, foot }: TrackProps) => (
  <View padding={[84, 0, 0, 0]} controllers={{ line1: ['forSale', 'bought'], line2: ['forSale', 'bought'] }}>
    <Backdrop />
    <Experience x={16} y={16} width={170} />
    <Purses />
    <Banner names={NAMES} title={title} about={about}>
      {banner}
    </Banner>
    <Sheet item={RoundListCell}>
      <Stack width={ROW} height={144}>
        <Column x={0} y={0} width={STATIONS * 2} height={144} gap={4}>
          <Text size={24} width={160} height={36} align="center" fit="shrink" single>
            {unit}
          </Text>
          <Text name="ProgressNum" style="huge" size={52} width={150} height={70} align="center" fit="shrink" single />
        </Column>
        <Heading x={LINES[0]} width={176} skin="bandGreen">
          {{ sc: '免 费', en: 'Free' }}
        </Heading>
        <Image sign="gift" size={72} x={LINES[0] - 36} y={66} />
        {PAID.map(([skin, name], at) => {
          const x = LINES[at + 1] ?? 0;
          return (
            <>
              <Heading x={x} width={176} skin={skin}>
                {name}
              </Heading>
              <Row
                x={x - 88}
                y={62}
                width={176}
                height={80}
                gap={4}
                justify="center"
                only={{ [`line${at + 1}`]: 'bought' }}
              >
                <Image sign="tick" size={36} />
                <Text style="good" size={24}>
                  {{ sc: '已购买', en: 'Purchased' }}
                </Text>
              </Row>
              <Button name={`BtnBuy${at + 1}`} x={x - 88} y={62} width={176} height={80} />
            </>
          );
        })}
      </Stack>
    </Sheet>
    <Foot>{foot}</Foot>
    <Back />
  </View>
);

interface PairProps extends About {
  /** The progress is a level, with a bar of the points towards the next; else it is a sentence. */
  levels?: boolean;
  /** The words of the paid line's button, where they are not its price. */
  activate?: Say;
}

/** A free and a paid line. Its package also exports `ListAaward`, `PrizeItem`, `BtnSkin` and a `BtnAwardBox`. */
export const PairScreen = ({ title, about, levels, activate = '' }: PairProps) => (
  <View padding={[30, 0, 0, 0]}>
    <Backdrop />
    <Banner names={NAMES} title={title} about={about} />
    <Stack width={800} height={116}>
      <Row name="ProgressShow" x={31} y={8} width={338} height={88} skin="purse" padding={[0, 14]} gap={8}>
        {levels ? (
          <>
            <Stack width={84} height={84}>
              <Image src="CommonCurrency/DengJi" size={84} />
              <Text name="NowadayLevel" style="lightBig" size={32} width={60} height={44} fit="shrink" single />
            </Stack>
            <Bar name="ExpProgressBar" kind="blue" width={216} height={40} />
          </>
        ) : (
          <Text name="NowadayLevel" style="light" grow height={72} align="center" fit="shrink" />
        )}
      </Row>
      <Button name="BtnActivate" icon="Pass/GoldTicket" x={440} y={10} width={320}>
        {activate}
      </Button>
    </Stack>
    <Sheet item={ListAaward}>
      <Stack width={ROW} height={58}>
        <Heading x={SIDES[0]} width={300} skin="bandGreen">
          {{ sc: '免费通行证', en: 'Free Pass' }}
        </Heading>
        <Heading x={SIDES[1]} width={300} skin="bandOrange">
          {{ sc: '黄金通行证', en: 'Gold Pass' }}
        </Heading>
      </Stack>
    </Sheet>
    <Foot>
      <Use name="BtnSkin" of={BtnSkin} right={16} y={10} />
    </Foot>
    <Back />
  </View>
);
