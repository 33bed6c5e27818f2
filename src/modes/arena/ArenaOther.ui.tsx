/*
 * Lays out the arena's remaining screens: the search and the meeting of the two line-ups, the
 * change of tier, the reports, the shop and two lists of rewards. Small local helpers hold what
 * several of them share, such as a camp, a row of prizes or the countdown. Rows are components of
 * their own, handed to a list as its `item`, and larger screens are put together from them.
 * Nothing is computed here: named nodes wait for code to fill them, and those marked `hidden` stay
 * unseen until code shows them.
 */
import {
  Bar,
  Button,
  Cell,
  Column,
  Component,
  Effect,
  Empty,
  fade,
  Image,
  List,
  Loader,
  Meadow,
  Popup,
  RedPoint,
  RichText,
  Row,
  shift,
  Spine,
  Stack,
  Text,
  Use,
  zoom,
  TimeLeft,
} from '#uic';
import type { SkinName } from '../../../art/theme';
import { Fair, HeroItem, Player } from './parts';

/**
 * Both come from `parts` and are used in the camps and reports below. Importing them would not be
 * enough to make them exports of this module.
 */
export { HeroItem, Player };

// From the search to the change of the tier

const Camp = ({ side, band, y }: { side: 'Left' | 'Right'; band: SkinName; y: number }) => (
  <Stack name={`${side}Camp`} width={700} height={500} y={y} skin={band}>
    <Stack width={660} height={130} y={18} skin="boardLight">
      <Use name={side} of={Player} />
    </Stack>
    <List
      name={`${side}List`}
      item={HeroItem}
      layout="flow"
      columns={4}
      gap={[20, 12]}
      padding={6}
      align="center"
      y={158}
      width={620}
      height={326}
      scroll="none"
      select="none"
    />
  </Stack>
);

/** Over the sign between the camps: who meets whom. */
const Billing = ({ name, band, x }: { name: string; band: SkinName; x: number }) => (
  <Stack width={280} height={64} x={x} y={522} skin={band}>
    <Text name={name} style="light" size={32} width={250} height={46} align="center" fit="shrink" single />
  </Stack>
);

/**
 * Shared by both camps so that they land at the same moment. `backOut` carries them slightly past
 * their place before they settle.
 */
const IN = { time: 0.45, ease: 'backOut' } as const;

/**
 * The camps fill 0 to 500 and 790 to 1290, and the 290 between them holds the two names and the
 * sign. They come in from opposite sides, each starting a full screen width of 800 away. They have
 * landed after 0.45 seconds; the last track fades from 1 to 1, so it changes nothing visible and
 * merely makes `vs` last until 2.4 seconds. Whatever waits for the end of the transition depends
 * on that track.
 */
export const MatchInfo = () => (
  <Component
    width={800}
    height={1290}
    touch={false}
    transitions={{
      vs: [
        shift('LeftCamp', [-800, 0], [0, 0], IN),
        shift('RightCamp', [800, 0], [0, 0], IN),
        // Time to look at both.
        fade('Versus', 1, 1, { at: 2.4, time: 0 }),
      ],
    }}
  >
    <Camp side="Left" band="bandBlue" y={0} />
    <Camp side="Right" band="bandRed" y={790} />
    <Billing name="LeftName" band="bandBlue" x={70} />
    <Billing name="RightName" band="bandRed" x={450} />
    <Spine name="Versus" x={400} y={670} />
  </Component>
);

/**
 * One screen with two phases. It opens on the search, and `MatchInfo` has to be made visible
 * before its `vs` transition can be seen.
 */
export const ArenaMatching = () => (
  <Fair>
    <Stack name="MatchingGroup" width={800} height={700} y={100}>
      <Spine name="Search" x={400} y={300} />
      <Text style="lightBig" size={44} y={540} width={700} align="center">
        {{ sc: '正在寻找对手…', en: 'Looking for an opponent…' }}
      </Text>
    </Stack>
    <Use name="MatchInfo" of={MatchInfo} y={110} hidden />
  </Fair>
);

/**
 * Both emblems occupy the same square, and its middle, 280 + 200 = 480, is where the effect sits.
 * The old one shrinks away in 0.2 seconds while the new one drops from 2.6 times its size. The
 * pivots at the middle keep them in place as they scale. `NewRankIcon` starts hidden, so it must
 * be shown before `rank_change` is played.
 */
export const ArenaRankChange = () => (
  <Fair
    transitions={{
      rank_change: [
        zoom('RankIcon', 1, 0, { time: 0.2, ease: 'quadIn' }),
        zoom('NewRankIcon', 2.6, 1, { time: 0.5, ease: 'bounceOut' }),
        fade('NewRankIcon', 0, 1, { time: 0.2 }),
        zoom('RankName', 1.5, 1, { time: 0.4, ease: 'backOut' }),
      ],
    }}
  >
    <Effect name="EffectShow" x={400} y={480} />
    <Loader name="RankIcon" size={400} y={280} pivot={[0.5, 0.5]} />
    <Loader name="NewRankIcon" size={400} y={280} pivot={[0.5, 0.5]} hidden />
    <Text
      name="RankName"
      style="huge"
      width={640}
      height={84}
      y={690}
      align="center"
      fit="shrink"
      single
      pivot={[0.5, 0.5]}
    />
    <Bar name="Progress" kind="orange" width={520} height={48} y={790} />
    <Stack y={1040} width={300} height={130} skin="tip">
      <RichText name="Points" style="huge" size={84} width={280} height={110} align="center" single />
    </Stack>
    <Button name="OkBtn" width={320} height={100} y={1310}>
      {{ sc: '继 续', en: 'Continue' }}
    </Button>
  </Fair>
);

// Reports

export const ReportItem = () => (
  <Component width={700} height={136} controllers={{ result: ['lost', 'won'] }}>
    <Image skin="rowGrey" width="100%" height="100%" on={{ result: { won: { skin: 'rowMine' } } }} />
    <Use name="Other" of={Player} x={14} />
    <Column x={360} width={180} align="start" gap={6}>
      <Row gap={6}>
        <Loader name="RoleIcon" size={44} />
        <Text name="Role" size={28} width={130} height={40} align="left" fit="shrink" single />
      </Row>
      <Text name="Time" style="note" size={24} width={180} height={34} align="left" fit="shrink" single />
    </Column>
    <Loader name="Result" size={80} x={586} y={10} />
    <Text style="good" x={556} y={90} width={140} align="center" only={{ result: 'won' }}>
      {{ sc: '胜利', en: 'Won' }}
    </Text>
    <Text style="bad" x={556} y={90} width={140} align="center" only={{ result: 'lost' }}>
      {{ sc: '失败', en: 'Lost' }}
    </Text>
  </Component>
);

/**
 * The panel's 760 less a padding of 30 on both sides leaves 700, the width of the player's own
 * board and of a row. The list is virtual and reuses its rows while scrolling, so the code that
 * fills a row has to set all of it again, the `result` controller included.
 */
export const ArenaReportView = () => (
  <Fair title={{ sc: '战 报', en: 'Reports' }}>
    <Column y={124} width={760} height={1330} padding={[26, 30, 34, 30]} gap={16} skin="panel">
      <Meadow />
      <Stack width={700} height={130} skin="boardBlue">
        <Use name="Own" of={Player} />
      </Stack>
      <List name="List" item={ReportItem} gap={10} grow select="none" virtual />
    </Column>
    <Empty name="Empty" of="sign/sword" hidden>
      {{ sc: '还没有战斗，去找个对手吧', en: 'No fights yet. Go and find an opponent!' }}
    </Empty>
  </Fair>
);

// The shop

export const BuyBtn = () => (
  <Component kind="button" width={190} height={80} skin="buttonOrange" layout="row" padding={[0, 16, 8, 16]} gap={4}>
    <Loader name="icon" size={52} />
    <Text name="title" grow height={52} style="buttonOrange" align="center" fit="shrink" single />
  </Component>
);

/**
 * Three of these and two gaps of 14 make 3 × 224 + 28 = 700, just what the shop's panel leaves
 * inside its padding. A wider item would break the row of three.
 */
export const ShopItem = () => (
  <Component width={224} height={350} skin="row" layout="column" padding={[16, 8]} gap={6}>
    <Cell name="Cell" />
    <Text name="Name" width={208} height={66} align="center" fit="shrink" />
    <Text name="Left" style="note" size={24} width={208} height={32} align="center" fit="shrink" single />
    <Use name="BuyBtn" of={BuyBtn} />
  </Component>
);

/**
 * Kept in one place so that the shop and both reward popups show the same countdown.
 */
const ResetTime = () => <TimeLeft width={420} />;

/**
 * The stall comes before the panel and is therefore drawn beneath it, so what reaches below the
 * panel's top edge at 600 is covered.
 */
export const ArenaShopView = () => (
  <Fair title={{ sc: '竞技场商店', en: 'Arena Shop' }} purses={['Curr0', 'Curr1', 'Curr2']}>
    <Spine name="Stall" x={400} y={590} />
    <Column y={600} width={760} height={850} padding={[24, 30, 30, 30]} gap={14} skin="panel">
      <Meadow />
      <ResetTime />
      <List name="List" item={ShopItem} layout="flow" columns={3} gap={14} grow select="none" />
    </Column>
  </Fair>
);

// Rewards

const Prizes = ({ x }: { x: number }) => (
  <List
    name="List"
    item="CommonItem/ItemCell"
    layout="row"
    gap={10}
    x={x}
    width={250}
    height={120}
    scroll="none"
    select="none"
  />
);

/**
 * `GetBtn` and `Claimed` take up the same spot at the right edge, and neither is hidden here, so
 * the code that fills a row has to choose between them. The prizes end at 180 + 250 = 430, clear
 * of the button, which begins at 648 - 18 - 180 = 450.
 */
export const RankRewardItem2 = () => (
  <Component width={648} height={150} skin="row">
    <Loader name="RankIcon" size={92} x={42} y={10} />
    <Text name="RankName" size={24} x={6} y={102} width={164} height={34} align="center" fit="shrink" single />
    <Prizes x={180} />
    <Button name="GetBtn" kind="green" width={180} height={80} right={18}>
      {{ sc: '领 取', en: 'Claim' }}
    </Button>
    <RedPoint name="RedPoint" right={10} y={26} />
    <Row name="Claimed" right={18} width={180} gap={6} justify="center">
      <Image sign="tick" size={44} />
      <Text style="good">{{ sc: '已领取', en: 'Claimed' }}</Text>
    </Row>
  </Component>
);

/**
 * The medal and the text share their middle, 80 + 50 = 20 + 110 = 130, so either looks centred
 * without the other. There is no claim button, unlike in the row for tiers.
 */
export const RankRewardItem = () => (
  <Component width={648} height={144} skin="row">
    <Loader name="Medal" size={100} x={80} />
    <Text name="Places" style="heading" x={20} width={220} height={48} align="center" single />
    <Prizes x={330} />
  </Component>
);

/**
 * The rewards for tiers, opened from the hub's reward button. Its virtual list reuses rows, so the
 * button, dot and claimed mark need setting whenever a row is filled.
 */
export const ArenaRankReward2 = () => (
  <Popup width={720} height={1240} gap={14}>
    <ResetTime />
    <List name="List" item={RankRewardItem2} gap={10} grow select="none" virtual />
  </Popup>
);

/**
 * The rewards for places, which the hub lets the ranking screen open.
 */
export const ArenaRankReward = () => (
  <Popup width={720} height={1270} gap={14}>
    <ResetTime />
    <List name="List" item={RankRewardItem} gap={10} grow select="none" virtual />
  </Popup>
);
