/*
 * Lays out the territory on a stage of 800 by 1600: roads and yard at the bottom, the buildings
 * above them, and the main panel with carts and buttons last, on top. The panel has two pages,
 * home and visit, and elements marked with only appear on the page they name. Positions shared
 * with the roads come from the roads module, and the cart itself is drawn by Tug.
 */
import {
  Backdrop,
  Button,
  Component,
  Countdown,
  Head,
  Image,
  Loader,
  RedPoint,
  shift,
  SignButton,
  Spine,
  Stack,
  Text,
  Use,
  View,
  type Words,
} from '#uic';
import { ON_RAILS, ROADS, TIME_AT, YARD } from './roads';
import { Tug } from './tug';

export { ButtonRes } from './tug';

/**
 * Lifts a group by 4 and sets it down again: yoyo plays the single repeat backwards, so the group
 * ends where it began.
 */
const rock = (group: string) => shift(group, [0, 0], [0, -4], { time: 0.22, repeat: 1, yoyo: true });

/**
 * Rail and time are separate named groups, so each can be moved or hidden without the other. The
 * time label takes no touches and leaves them to what lies under it.
 */
export const ItemShow = () => (
  <Component width={260} height={200} transitions={{ pull: [rock('GpShow1'), rock('GpShow2')] }}>
    <Stack name="GpRail" width={260} height={200}>
      <Image name="bg" src="Territory/Shadow" x={80} y={116} width={100} height={36} />
      <Tug at={[ON_RAILS.x, ON_RAILS.y - 28]} slope={31} />
    </Stack>
    <Stack name="GpTime" x={TIME_AT.x} y={TIME_AT.y} width={106} height={32} skin="labelDark" touch={false}>
      <Text name="TimeShow" style="level" size={24} width={102} height={32} align="center" fit="shrink" single />
    </Stack>
  </Component>
);

/**
 * Lies across the foot of a building's button. Touch is off so that a tap on the name still
 * reaches the button.
 */
export const LabelName = () => (
  <Component kind="label" width={190} height={54} skin="wood" touch={false}>
    <Text name="title" style="light" size={28} width={160} height={40} align="center" fit="shrink" single />
    <Image name="GpMask" sign="lock" x={-20} y={-4} size={54} />
    <RedPoint name="RedPointShow" />
  </Component>
);

/**
 * Has no picture of its own, because the building is a spine drawn beneath it. Being opaque is
 * what makes the empty area take taps.
 */
export const ButtonBuilding = () => <Component kind="button" width={260} height={280} opaque />;

/**
 * The names icon and title match the properties that TerritoryViewMainPanel passes in through Use,
 * so they have to change together.
 */
export const ButtonSide = () => (
  <Component kind="button" width={144} height={140} opaque>
    <Image src="Territory/Plate" x={18} y={0} size={108} />
    <Loader name="icon" x={31} y={10} size={82} />
    <Text name="title" style="light" x={0} y={100} width={144} height={38} align="center" fit="shrink" single />
  </Component>
);

/**
 * Shows just its caption. In the main panel it spans x 640 to 790, which puts its middle at 715,
 * where UISpineShow stands.
 */
export const ButtonGift = () => (
  <Component kind="button" width={150} height={130} opaque>
    <Text style="light" size={24} x={0} y={96} width={150} height={34} align="center" fit="shrink" single>
      {{ sc: '零件包', en: 'Parts' }}
    </Text>
  </Component>
);

const HOME = { StateShow: 'home' };

/**
 * The order decides the place: button n starts at 16 + n × 156, so the fifth starts at 640 and
 * ends at 784, inside the 800 of the panel. The two home buttons come last because BtnBack, from
 * 510 to 770, takes their room on the page visit.
 */
const SIDE_BUTTONS: readonly (readonly [name: string, icon: string, title: Words, only?: typeof HOME])[] = [
  ['BtnCart', 'Territory/Cart1', { sc: '小车', en: 'Carts' }],
  ['BtnNeighbour', 'Territory/Neighbours', { sc: '邻居', en: 'Neighbors' }],
  ['BtnRecord', 'Territory/Records', { sc: '记录', en: 'Records' }],
  ['BtnFresh', 'sign/refresh', { sc: '刷新', en: 'Refresh' }, HOME],
  ['BtnRent', 'sign/key', { sc: '租借', en: 'Rent' }, HOME],
];

/**
 * Covers the whole stage and lies over the buildings, so it must not be made opaque, or it would
 * take their taps. The five carts all start at 0, 0 and come first, which keeps them under the
 * labels and buttons.
 */
export const TerritoryViewMainPanel = () => (
  <Component width={800} height={1600} controllers={{ StateShow: ['home', 'visit'] }}>
    {[0, 1, 2, 3, 4].map((at) => (
      <Use name={`ItemShow${at}`} of={ItemShow} x={0} y={0} />
    ))}
    <Stack x={70} y={52} width={400} height={64} skin="purse">
      <Text name="NameShow" style="light" size={30} x={64} width={320} height={44} align="left" fit="shrink" single />
    </Stack>
    <Head name="HeadShow" x={16} y={28} />
    <Stack x={560} y={52} width={200} height={64} skin="purse">
      <Text name="NumShow" style="lightBig" x={50} width={100} height={48} align="center" fit="shrink" single />
    </Stack>
    <Image src="Territory/Cart1" x={520} y={38} size={88} />
    <SignButton name="BtnAdd" sign="plus" x={710} y={44} width={80} height={80} />
    <Spine name="UISpineShow" x={715} y={540} />
    <Use name="BtnModGift" of={ButtonGift} x={640} y={486} />
    <Countdown name="TimeShow" x={640} y={614} width={150} />
    {SIDE_BUTTONS.map(([name, icon, title, only], at) => (
      <Use name={name} of={ButtonSide} x={16 + at * 156} y={1284} icon={icon} title={title} {...(only && { only })} />
    ))}
    <Button name="BtnBack" x={510} y={1304} width={260} only={{ StateShow: 'visit' }}>
      {{ sc: '回 家', en: 'Go home' }}
    </Button>
  </Component>
);

/**
 * The name makes the ids of button and label, while the position in the list makes that of the
 * spine: Farm gives BtnFarm, NameFarm and Building2. A new order would therefore renumber the
 * spines.
 */
const BUILDINGS = [
  ['Research', 'yanjiusuo_out', 30, 170, { sc: '研究所', en: 'Institute' }],
  ['Treasure', 'kuangdong_out', 420, 150, { sc: '矿洞', en: 'Mining Cave' }],
  ['Farm', 'nongchang_out', 30, 980, { sc: '农场', en: 'Farm' }],
  ['Fish', 'diaoyu_out', 500, 990, { sc: '钓鱼', en: 'Fishing' }],
] as const;

/**
 * GpMods and MainPanel both start at 0, 0 with the size of the stage, so coordinates mean the same
 * in each of them. Within a building the label follows the button and so is drawn over its lower
 * edge.
 */
export const TerritoryView = () => (
  <View layout="stack">
    <Backdrop />
    <Stack width={800} height={1600}>
      <Image name="Ways" src="Territory/Ways" {...ROADS.Ways} />
      <Image src="Territory/WayOut" {...ROADS.WayOut} />
      <Image src="Territory/Yard" {...YARD} />
      <Spine name="Decoration0" data="huayuan/taren_shang" x={330} y={460} />
      <Spine name="Decoration1" data="huayuan/taren_youxia" x={620} y={1250} />
      <Stack name="GpMods" x={0} y={0} width={800} height={1600}>
        {BUILDINGS.map(([name, figure, x, y, title], at) => (
          <>
            <Spine name={`Building${at}`} data={`huayuan/${figure}`} x={x + 130} y={y + 260} />
            <Use name={`Btn${name}`} of={ButtonBuilding} x={x} y={y} />
            <Use name={`Name${name}`} of={LabelName} x={x + 35} y={y + 232} title={title} />
          </>
        ))}
      </Stack>
      <Use name="MainPanel" of={TerritoryViewMainPanel} x={0} y={0} />
    </Stack>
  </View>
);
