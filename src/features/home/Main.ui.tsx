/*
 * Describes the home screen as a tree of components, with MainView at the root and the smaller
 * pieces placed in it by Use or as list items. Small factories (entry, fold, sign, page) return
 * components, so that buttons of one look differ only in their arguments. The names on nodes are
 * the handles by which code finds and fills them, so renaming one breaks its user. Controllers
 * hold the state: a node with an "only" is shown on the named page alone, which is how the quest
 * panel and the challenge panel share one place.
 */
import {
  Caption,
  Component,
  Countdown,
  Effect,
  Experience,
  Head,
  Image,
  List,
  Loader,
  Purses,
  RedPoint,
  Row,
  Spine,
  Stack,
  Text,
  Use,
  View,
  zoom,
} from '#uic';
import type { SignName } from '../../../art/theme';
import { MainViewChallenge } from '../challenge/panel';
import { MainViewTask } from '../mainline/panel';

export { ButtonChallengeReward, ItemChallengeAttr, MainViewChallenge } from '../challenge/panel';
export { ButtonTaskReward1, ButtonTaskReward2, MainViewTask } from '../mainline/panel';

// The columns of activities

/** An activity, an offer or a folder of them. */
const entry = () => (
  <Component kind="button" width={104} height={110} opaque>
    <Image skin="entry" x={10} y={0} width={84} height={84} />
    <Loader name="IconShow" x={18} y={5} size={68} />
    <Spine name="SpineShow" x={52} y={38} scale={0.8} />
    <Countdown name="TimeShow" x={-8} y={48} width={120} scale={0.82} pivot={[0.5, 0.5]} />
    <Caption name="NameShow" x={-2} y={76} width={108} />
    <Stack name="GpBubble" x={-12} y={-5} width={58} height={28} skin="bubble" hidden>
      <Text name="BubbleShow" style="body" size={22} width={50} height={26} align="center" fit="shrink" single />
    </Stack>
    <RedPoint name="RedPoint" right={2} />
  </Component>
);
/**
 * Both names stand for the very same function, so a change to the entry reaches the left and the
 * right columns alike. An entry is 110 high, and four of them make the 440 of ActListR, as many as
 * ActColumns gives that list; a new height has to be carried over to the lists of MainView. The
 * bubble starts hidden and reaches over the upper left corner (x -12, y -5), which is why those
 * lists must not clip.
 */
export const ItemActL = entry;
export const ItemActR = entry;

/** Folds a column to its first entries, and shows all of them again. */
const fold = (controller: string) => () => (
  <Component kind="button" width={84} height={80} opaque controllers={{ [controller]: ['open', 'folded'] }}>
    <Image skin="entry" width={64} height={44} y={4} />
    <Image sign="arrowUp" size={28} y={12} only={{ [controller]: 'open' }} />
    <Image sign="arrowUp" flip="y" size={28} y={12} only={{ [controller]: 'folded' }} />
    <RedPoint name="RedPoint" right={2} y={-4} />
  </Component>
);
/**
 * The argument names a controller on the button itself, apart from ActStateLeft and ActStateRight
 * on the view. ActColumns reads the view's page and hands the result to the button through
 * SetFolded, so the two have to be kept in step. The arrow points up while the column is open and
 * is flipped to point down while it is folded. Both images and the controller take the name from
 * the one argument, so they cannot drift apart.
 */
export const ButtonActL = fold('fold');
export const ButtonActR = fold('fold');

// The player

export const ButtonRoleInfo = () => (
  <Component kind="button" width={230} height={104} opaque>
    <Head name="HeadShow" x={0} y={0} width={104} height={104} />
    <Text
      name="NameShow"
      style="light"
      size={24}
      x={110}
      y={8}
      width={120}
      height={36}
      align="left"
      fit="shrink"
      single
    />
    <Experience x={104} y={46} width={124} />
  </Component>
);

// The heroes

/** How many pieces of a hero there are, of those that the next level needs. */
export const ProgressHero = () => (
  <Component kind="progress" width={124} height={30} skin="trough" touch={false}>
    <Loader name="BgShow" width="100%" height="100%" fill="stretch" />
    <Image name="bar" skin="barGreen" x={4} right={4} y={4} bottom={4} />
    <Image name="FullShow" skin="barOrange" x={4} right={4} y={4} bottom={4} />
    <Spine name="EffectShow" x={62} y={15} />
    <Image name="DebrisShow" src="CommonAtlas/SuiPian" size={32} x={-8} y={-2} />
    <Text name="ValueShow" width="100%" style="bar" align="center" single room="999/999" />
  </Component>
);

/** A hero of the line-up stands on a stone of its quality; the outer ones stand nearer. */
export const ItemHero = () => (
  <Component
    kind="button"
    width={148}
    height={290}
    opaque
    press="none"
    controllers={{ IndexCtrl: ['0', '1', '2', '3'] }}
  >
    <Loader name="BgShow" x={0} y={146} width={148} height={64} />
    <Effect name="EffectShow" x={74} y={100} />
    <Spine name="HeroShow" x={74} y={182} />
    <Text
      name="LevelShow"
      style="light"
      size={24}
      x={0}
      y={212}
      width={148}
      height={36}
      align="center"
      fit="shrink"
      single
    />
    <Use name="ProgressShow" of={ProgressHero} x={14} y={250} />
    <Image name="MaxShow" src="CommonAtlas/Max" x={29} y={246} width={90} height={40} />
  </Component>
);

// The rest of the screen

const sign = (of: SignName, text: { sc: string; en: string }) => () => (
  <Component kind="button" width={84} height={92} opaque>
    <Image skin="entry" x={6} y={0} width={72} height={72} />
    <Image sign={of} size={52} x={16} y={8} />
    <Caption x={0} y={62} width={84}>
      {text}
    </Caption>
    <RedPoint name="RedPoint" right={-2} />
  </Component>
);
/**
 * The caption is fixed here in both languages and has no name, unlike that of an activity entry,
 * which code fills in. The round of numbers centres things across the 84 of width: the 72 wide
 * plate starts at 6, and the 52 wide sign at 6 + 10 = 16. The caption starts at 62 and so covers
 * the last 10 of the plate, and the red dot stands out by 2 on the right.
 */
export const ButtonTask = sign('copy', { sc: '任务', en: 'Quests' });
export const ButtonOther = sign('gear', { sc: '更多', en: 'More' });

/** What the player gets in the next battle for an advert. */
export const ItemAd = () => (
  <Component width={260} height={52} skin="purse" layout="row" justify="center" gap={8}>
    <Image src="CommonAtlas/Item40000" size={40} />
    <Text name="GoldShow" style="gold" size={26} room="x2.5" single />
    <Image sign="exp" size={36} />
    <Text name="PassShow" style="gold" size={26} room="x2.5" single />
  </Component>
);

/** The largest button of the game: the next battle, and what it costs. */
const ButtonStart = () => (
  <Component
    name="BtnStart"
    kind="button"
    width={320}
    height={124}
    opaque
    transitions={{
      call: {
        auto: true,
        repeat: -1,
        tracks: [zoom('Sign', 1, 1.12, { time: 0.7, ease: 'sineInOut', repeat: 1, yoyo: true })],
      },
    }}
  >
    <Image skin="buttonOrange" width={320} height={124} />
    <Image name="Sign" sign="sword" size={72} x={26} y={20} pivot={[0.5, 0.5]} />
    <Text style="buttonOrange" size={44} x={100} y={14} width={200} height={56} align="center" fit="shrink" single>
      {{ sc: '战 斗', en: 'Battle' }}
    </Text>
    <Row x={100} y={70} width={200} height={36} gap={4} justify="center">
      <Image sign="energy" size={32} />
      <Text style="light" size={24} single>
        5
      </Text>
    </Row>
  </Component>
);

/** Switches between what the start button begins. */
const page = (of: SignName, text: { sc: string; en: string }) => () => (
  <Component kind="button" width={190} height={84} opaque controllers={{ lock: ['open', 'locked'] }}>
    <Image skin="buttonBlue" width={190} height={84} only={{ lock: 'open' }} />
    <Image skin="buttonGrey" width={190} height={84} only={{ lock: 'locked' }} />
    <Image sign={of} size={40} x={14} y={16} only={{ lock: 'open' }} />
    <Image sign="lock" size={44} x={12} y={14} only={{ lock: 'locked' }} />
    <Text style="light" size={24} x={56} y={10} width={124} height={56} align="center" fit="shrink">
      {text}
    </Text>
    <RedPoint name="RedPoint" />
  </Component>
);
/**
 * Each button leads to the page that is not on show: MainView places the chapters button on the
 * challenge page and the challenge button on the stage page. The lock controller swaps the plate
 * and the sign, while the text and the red dot stay on both pages. The text starts at 56, just
 * where the wider lock sign ends (12 + 44). Two such buttons and the start button need 190 + 320 +
 * 190 = 700 of the row's 780.
 */
export const ButtonStagePage = page('flag', { sc: '主线章节', en: 'Chapters' });
export const ButtonChallengePage = page('calendar', { sc: '每日挑战', en: 'Daily Challenge' });

/** An advert for a better battle. */
const ButtonAd = () => (
  <Component name="BtnAd" kind="button" width={300} height={52} opaque>
    <Image skin="miniGreen" width={300} height={52} />
    <Image sign="advert" size={40} x={14} y={4} />
    <Text style="miniGreen" size={22} x={60} y={4} width={228} height={38} align="center" fit="shrink" single>
      {{ sc: '下一场战斗奖励加倍', en: 'Double the next reward' }}
    </Text>
  </Component>
);

/** What moves in the garden below the clouds, from the back to the front. */
const life: readonly (readonly [rig: string, x: number, y: number, scale?: number])[] = [
  ['mifeng', 660, 720],
  ['zhubeijing_cao01', 40, 1410, 0.5],
  ['zhubeijing_cao02', 130, 1400, 0.5],
  ['zhubeijing_cao01', 690, 1296, 0.45],
  ['zhubeijing_cao02', 760, 1290, 0.45],
  ['ciwei', 400, 1296, 0.8],
  ['zhubeijing_piaoye01', 240, 600, 0.7],
  ['zhubeijing_piaoye02', 620, 700, 0.7],
  ['hudie', 260, 700, 0.8],
];

/**
 * The order of the pages matters, since ActColumns folds a column by the number 1, which is
 * "folded" here. Clouds hang from the top and the garden stands on the bottom, so each keeps to
 * its edge on a taller screen. The clouds are Life0 and Life1, and the garden counts on from
 * there: its nine rigs become Life2 to Life10, so an entry put in the middle renumbers those after
 * it. ActListR2 starts at 176 + 440 = 616, right below ActListR. The fold buttons' y of 600 lasts
 * only until ActColumns moves them below their column.
 */
export const MainView = () => (
  <View
    layout="stack"
    controllers={{
      FightState: ['stage', 'challenge'],
      ActStateLeft: ['open', 'folded'],
      ActStateRight: ['open', 'folded'],
    }}
  >
    <Loader name="BgShow" x={0} right={0} y={0} bottom={0} fill="cover" />
    <Stack y={0} width={800} height={1600}>
      <Spine name="Life0" data="zhubeijing/yun01" x={400} y={330} />
      <Spine name="Life1" data="zhubeijing/yun02" x={400} y={560} />
    </Stack>
    <Stack bottom={0} width={800} height={1600}>
      {life.map(([rig, x, y, scale = 1], at) => (
        <Spine name={`Life${at + 2}`} data={`zhubeijing/${rig}`} x={x} y={y} scale={scale} />
      ))}
    </Stack>

    <Stack y={170} bottom={690} width={800}>
      <Use name="TaskShow" of={MainViewTask} only={{ FightState: 'stage' }} />
      <Use name="ChallengeShow" of={MainViewChallenge} only={{ FightState: 'challenge' }} />
    </Stack>

    <Row name="GpDamage" height={44} bottom={640} skin="purse" padding={[0, 20]} gap={6}>
      <Text style="lightSmall" single>
        {{ sc: '所有英雄伤害：', en: 'Damage of all heroes:' }}
      </Text>
      <Text name="DamageShow" style="gold" size={26} room="+999.99%" single />
    </Row>
    <List
      name="HeroList"
      item={ItemHero}
      select="none"
      layout="row"
      width={592}
      height={290}
      bottom={372}
      scroll="none"
      clip={false}
    />

    <Stack bottom={308} width={300} height={52} only={{ FightState: 'stage' }}>
      <ButtonAd />
      <Use name="AdShow" of={ItemAd} />
    </Stack>

    <Row bottom={178} width={780} height={124} justify="between">
      <Use name="BtnBlueL" of={ButtonStagePage} only={{ FightState: 'challenge' }} />
      <ButtonStart />
      <Use name="BtnBlueR" of={ButtonChallengePage} only={{ FightState: 'stage' }} />
    </Row>

    <List
      name="ActListL"
      item={ItemActL}
      x={4}
      y={176}
      width={104}
      height={600}
      scroll="none"
      clip={false}
      select="none"
    />
    <List
      name="ActListR"
      item={ItemActR}
      right={4}
      y={176}
      width={104}
      height={440}
      scroll="none"
      clip={false}
      select="none"
    />
    <List
      name="ActListR2"
      item={ItemActR}
      right={4}
      y={616}
      width={104}
      height={600}
      scroll="none"
      clip={false}
      select="none"
      only={{ ActStateRight: 'open' }}
    />
    <Use name="BtnActL" of={ButtonActL} x={20} y={600} />
    <Use name="BtnActR" of={ButtonActR} right={20} y={600} />

    <Use name="BtnRoleInfo" of={ButtonRoleInfo} x={10} y={14} />
    <Purses names={['GoldShow', 'EnergyShow', 'DiamondShow']} />
    <Row right={14} y={82} gap={10}>
      <Use name="BtnTask" of={ButtonTask} />
      <Use name="BtnOther" of={ButtonOther} />
    </Row>
  </View>
);
