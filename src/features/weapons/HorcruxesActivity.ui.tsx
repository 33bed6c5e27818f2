/*
 * Describes the layout of the weapon roulette with its shop and exchange, as functions that return
 * component trees. Small pieces such as a prize cell or a stage reward are nested into panels
 * through `of` and `item`, and the frame, tabs and draw buttons come from the shared drawcard
 * parts. The node names are a contract with the panel classes, which look their nodes up by them;
 * renaming one here means renaming it there.
 */
import {
  Backdrop,
  Banner,
  Button,
  Cell,
  Column,
  Component,
  Countdown,
  Image,
  Line,
  List,
  Loader,
  Purses,
  RedPoint,
  Row,
  type Say,
  SignButton,
  Spine,
  Stack,
  Text,
  type UiNode,
  Use,
  View,
} from '#uic';
import { ItemId } from '../../../config/ids';
import {
  DrawButtonParts,
  PackRow,
  ROW_WIDTH,
  RowMask,
  SceneBoardParts,
  SceneTabParts,
  SheetList,
} from '../drawcard/sceneParts';

/**
 * Side of the square wheel, so its middle is at 320 on both axes.
 */
const WHEEL = 640;
/** From the wheel's middle to that of a prize. */
const REACH = 212;

export const ButtonTab = () => <SceneTabParts />;
export const HorcruxesActivityBoard = () => <SceneBoardParts tab={ButtonTab} />;
export const ButtonOne = () => <DrawButtonParts kind="Blue" />;
export const ButtonTen = () => <DrawButtonParts kind="Orange" />;
export const ShopItem = () => <PackRow />;

export const HorcruxesActivityView = () => (
  <View layout="stack">
    <Backdrop />
    <Use name="Board" of={HorcruxesActivityBoard} x={0} right={0} y={0} bottom={0} />
  </View>
);

/**
 * The wheel's placing subtracts 54, half of this width, to centre a cell on its point; a new size
 * needs that number changed too. The crown hangs over the upper right corner and takes no touches.
 */
export const TurnItem = () => (
  <Component width={108} height={108}>
    <Cell name="Cell" width={108} height={108} />
    <Image name="Side" sign="crown" size={56} right={-22} y={-30} angle={20} pivot={[0.5, 0.5]} touch={false} />
  </Component>
);

/**
 * Eight cells stand 45 degrees apart, clockwise from the top. Item0 gets x = 320 - 54 = 266 and y
 * = 266 - 212 = 54, Item1 gets 416 and 116, and Item2, at the right, gets 478 and 266. For an
 * Arrow2 image 310 high, y = 16 puts the point 304 below its top at 320, the middle of the wheel;
 * the pivot names that same point, so a rotation swings around the middle. Arrow comes last and so
 * lies over the cells.
 */
export const TurnNode = () => (
  <Component width={WHEEL} height={WHEEL}>
    <Image src="HorcruxesActivity/ZhuanPan" />
    <Image name="Arrow2" src="HorcruxesActivity/GuangShan" y={WHEEL / 2 - 304} pivot={[0.5, 304 / 310]} />
    {Array.from({ length: 8 }, (_, at) => (
      <Use
        name={`Item${at}`}
        of={TurnItem}
        x={Math.round(WHEEL / 2 - 54 + REACH * Math.sin((at * Math.PI) / 4))}
        y={Math.round(WHEEL / 2 - 54 - REACH * Math.cos((at * Math.PI) / 4))}
      />
    ))}
    <Image name="Arrow" src="HorcruxesActivity/ZhiZhen" pivot={[0.5, 0.5]} touch={false} />
  </Component>
);

export const StageRewardItem = () => (
  <Component kind="button" width={120} height={130} opaque>
    <Loader name="icon" y={4} size={88} />
    <Line name="title" style="lightSmall" y={94} width={118} height={32} />
    <RedPoint name="RedPoint" right={12} y={4} />
  </Component>
);

/**
 * The outer component does the scrolling, while the list neither scrolls nor clips, so the bar and
 * its rewards move together. The list starts at 45 and is 655 wide, which fills the 700 of the
 * bar.
 */
export const StageReward = () => (
  <Component width={700} height={130} scroll="x">
    <Component
      name="Progress"
      kind="progress"
      x={0}
      y={42}
      width={700}
      height={26}
      skin="trough"
      progress={{ title: 'none' }}
    >
      <Image name="bar" skin="barOrange" x={4} right={4} y={4} bottom={4} />
    </Component>
    <List
      name="RewardList"
      item={StageRewardItem}
      layout="row"
      scroll="none"
      clip={false}
      select="none"
      x={45}
      y={0}
      width={655}
      height={130}
    />
  </Component>
);

/**
 * Height on the screen is fixed at 150; the caller picks the side by giving either `x` or `right`,
 * which the rest parameter hands on.
 */
const Entry = ({
  name,
  src,
  children,
  ...place
}: {
  name: string;
  src: string;
  children: Say;
  x?: number;
  right?: number;
}) => (
  <Component name={name} kind="button" y={150} width={124} height={124} opaque {...place}>
    <Loader src={src} y={0} size={92} />
    <Line style="lightSmall" size={24} y={88} width={124} height={34}>
      {children}
    </Line>
  </Component>
);

/**
 * BtnSkip is a check button: its `down` state adds the ticked image over the empty box, and the
 * panel reads the same button's `selected` before a spin. Titles of the draw buttons are set here,
 * while their prices come from the panel's code.
 */
export const HorcruxesActivityTurnPanel = () => (
  <View layout="stack">
    <SignButton name="BtnHelp" sign="help" x={16} y={8} width={80} height={80} />
    <Purses names={['TicketShow']} />
    <Stack width={800} height={1600}>
      <Line style="huge" y={104} width={500} height={90}>
        {{ sc: '魂器轮盘', en: 'Soul Roulette' }}
      </Line>
      <Countdown name="timer" y={200} width={500} />
      <Spine name="Lights" x={400} y={620} />
      <Use name="TurnNode" of={TurnNode} y={300} />
      <Entry name="BtnGift" src="sign/gift" x={12}>
        {{ sc: '魂器特惠', en: 'Offers' }}
      </Entry>
      <Entry name="BtnChest" src={`loader/icon/item/${ItemId.WeaponChest}`} right={12}>
        {{ sc: '自选箱', en: 'Open' }}
      </Entry>
      <Column y={1000} width={740} height={196} skin="tip" justify="center" gap={4}>
        <Line name="DrawCount" style="gold" size={28} width={600} height={42} />
        <Use name="StageReward" of={StageReward} />
      </Column>
      <Row y={1220} gap={60}>
        <Use name="BtnOne" of={ButtonOne} title={{ sc: '转1次', en: 'Spin 1' }} />
        <Use name="BtnTen" of={ButtonTen} title={{ sc: '转10次', en: 'Spin 10' }} />
      </Row>
      <Component
        name="BtnSkip"
        kind="button"
        mode="check"
        press="none"
        y={1356}
        width={330}
        height={80}
        layout="row"
        gap={10}
        opaque
        controllers={{ button: ['up', 'down'] }}
      >
        <Stack>
          <Image sign="check" size={48} />
          <Image sign="checkOn" size={48} only={{ button: 'down' }} />
        </Stack>
        <Text style="light">{{ sc: '跳过动画', en: 'Skip the spin' }}</Text>
      </Component>
    </Stack>
  </View>
);

/**
 * Makes one purse for each bar, named from zero: `bars` of 4 gives Currency0 to Currency3.
 */
const Stall = ({ bars, item, title, about }: { bars: number; item: () => UiNode; title: Say; about: Say }) => (
  <View layout="stack">
    <Purses names={Array.from({ length: bars }, (_, at) => `Currency${at}`)} />
    <Stack y={84}>
      <Banner title={title} about={about} timed={false} />
    </Stack>
    <SheetList item={item} />
  </View>
);

export const HorcruxesActivityShopPanel = () => (
  <Stall
    bars={4}
    item={ShopItem}
    title={{ sc: '魂器商店', en: 'Soul Shop' }}
    about={{ sc: '魂票和材料，每天补货', en: 'Tickets and materials, back in stock each day' }}
  />
);

/**
 * Mask is declared last, so it covers the whole row, with the lock and its line placed over the
 * buy button at x 470. It takes no touches itself.
 */
export const ExchangeItem = () => (
  <Component width={ROW_WIDTH} height={148} skin="row">
    <Cell name="Cell" x={16} y={12} />
    <Text name="Name" size={28} x={152} y={16} width={300} height={112} align="left" fit="shrink" />
    <Button name="BtnBuy" icon="" x={470} y={30} width={210} />
    <Stack name="Mask" width={ROW_WIDTH} height={148} touch={false}>
      <RowMask name="Dim" />
      <Column x={470} width={210}>
        <Image sign="lock" size={48} />
        <Line size={24} width={210}>
          {{ sc: '未拥有英雄', en: 'Needs its hero' }}
        </Line>
      </Column>
    </Stack>
  </Component>
);

export const HorcruxesActivityExchangePanel = () => (
  <Stall
    bars={2}
    item={ExchangeItem}
    title={{ sc: '魂器兑换', en: 'Exchange' }}
    about={{ sc: '用魂币换你想要的武器碎片', en: 'Soul Coins buy the very fragments you want' }}
  />
);
