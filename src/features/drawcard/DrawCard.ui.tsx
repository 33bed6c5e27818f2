/*
 * Lays out the hero draw's screen, its three panels and the cells they use. DrawCardView is only a
 * backdrop and a board; the draw, quest and pack panels are views of their own, which the tabs
 * refer to by their exported names. The name on each node is what the code behind the screen finds
 * it by, so a renamed node or component must be renamed there too.
 */
import {
  Backdrop,
  Banner,
  Button,
  Column,
  Component,
  Countdown,
  Effect,
  Image,
  Line,
  List,
  Loader,
  Purses,
  RedPoint,
  Row,
  shift,
  Stack,
  Text,
  Use,
  View,
} from '#uic';
import { questRow } from '../../ui/quest/parts';
import { DrawButtonParts, PackRow, ROW_WIDTH, SceneBoardParts, SceneTabParts, SheetList } from './sceneParts';

/**
 * The shared parts get a name of their own here, because classes are attached by component name:
 * ButtonTab and DrawCardBoard both appear in the extendsCfg of DrawCardView.
 */
export const ButtonTab = () => <SceneTabParts />;
export const DrawCardBoard = () => <SceneBoardParts tab={ButtonTab} />;
export const ButtonOne = () => <DrawButtonParts kind="Blue" />;
export const ButtonTen = () => <DrawButtonParts kind="Orange" />;
export const GiftCell = () => <PackRow />;

export const DrawCardView = () => (
  <View layout="stack">
    <Backdrop />
    <Use name="Board" of={DrawCardBoard} x={0} right={0} y={0} bottom={0} />
  </View>
);

/**
 * The whole card is one button, and the search sign is just a picture on it. The picture, race,
 * name and quality are empty nodes to be filled by code.
 */
export const DrawUp = () => (
  <Component kind="button" width={340} height={500} opaque>
    <Loader name="Bg" width={340} height={500} fill="stretch" />
    <Loader name="Icon" y={50} size={300} />
    <Loader name="RaceIcon" x={20} y={20} size={64} />
    <Stack right={-10} y={-14} width={104} height={60} skin="bandRed">
      <Text style="buttonRed">UP</Text>
    </Stack>
    <Column y={366} width={304} height={114} skin="tip" justify="center">
      <Line name="Name" style="lightBig" size={32} width={284} height={48} />
      <Line name="Quality" style="light" width={284} />
    </Column>
    <Image sign="search" size={56} right={20} y={302} />
  </Component>
);

/**
 * Swings between from and -from without end, 1.8 seconds each way, so a full cycle takes 3.6. The
 * panel passes 10 for one card and -10 for the other, which makes them move against each other.
 */
const sway = (name: string, from: number) =>
  shift(name, [0, from], [0, -from], { time: 1.8, ease: 'sineInOut', repeat: -1, yoyo: true });

/**
 * The two cards mirror each other on a width of 800: the first spans 46 to 386, the second 414 to
 * 754, leaving 46 on either side and 28 between them. Each is tilted about its centre, by 5
 * degrees in opposite directions.
 */
export const DrawCardViewMainPanel = () => (
  <View layout="stack" transitions={{ float: { auto: true, tracks: [sway('DrawUp1', 10), sway('DrawUp2', -10)] } }}>
    <Stack width={800} height={1600}>
      <Effect name="Light" x={400} y={600} />
      <Line name="Title" style="huge" size={76} y={120} width={700} height={110} />
      <Countdown name="timer" y={240} width={500} />
      <Use name="DrawUp1" of={DrawUp} x={46} y={350} angle={-5} pivot={[0.5, 0.5]} />
      <Use name="DrawUp2" of={DrawUp} x={414} y={350} angle={5} pivot={[0.5, 0.5]} />
      <Button name="BtnChance" mini kind="purple" y={910} width={240} height={76}>
        {{ sc: '概率一览', en: 'Chances' }}
      </Button>
      <Column y={1040} width={680} height={130} skin="tip" justify="center" gap={12}>
        <Line name="DrawCount" style="light" size={30} width={640} height={44} />
        <Component name="Progress" kind="progress" width={620} height={30} skin="trough" progress={{ title: 'none' }}>
          <Image name="bar" skin="barPurple" x={4} right={4} y={4} bottom={4} />
        </Component>
      </Column>
      <Row y={1230} gap={60}>
        <Use name="BtnOne" of={ButtonOne} title={{ sc: '召唤1次', en: 'Draw 1' }} />
        <Use name="BtnTen" of={ButtonTen} title={{ sc: '召唤10次', en: 'Draw 10' }} />
      </Row>
    </Stack>
  </View>
);

/**
 * The unselected skin is 76 high and sits at the bottom of the 88, so the selected tab stands 12
 * taller. The lock and the red dot belong to neither state and have to be switched by code.
 */
export const BtnTaskTab = () => (
  <Component kind="button" press="none" width={96} height={88} opaque controllers={{ button: ['up', 'down'] }}>
    <Image skin="tab" width={96} height={76} bottom={0} only={{ button: 'up' }} />
    <Image skin="tabOn" width={96} height={88} only={{ button: 'down' }} />
    <Line name="title" style="tabOn" size={24} y={34} width={88} />
    <Image name="Lock" sign="lock" size={30} y={2} />
    <RedPoint name="RedPoint" right={0} y={0} />
  </Component>
);

/**
 * Handed to questRow as what a quest shows instead, with LockDesc left empty for the reason.
 */
const Locked = () => (
  <Stack name="GpLock" width={156} height={80}>
    <Image sign="lock" size={44} y={0} />
    <Line name="LockDesc" style="note" size={24} y={46} width={156} />
  </Stack>
);

export const TaskCell = questRow({ width: ROW_WIDTH, instead: <Locked /> });

/**
 * The day tabs end at 428 + 88 = 516, while the orange band begins at 512. The overlap of 4 leaves
 * no gap between the selected tab and the band; move the two together.
 */
export const DrawCardViewTaskPanel = () => (
  <View layout="stack">
    <Stack y={84}>
      <Banner
        title={{ sc: '召唤任务', en: 'Quests' }}
        about={{ sc: '每天开放新任务，完成即得召唤券', en: 'New quests each day. They pay in draw tickets' }}
        picture={
          <>
            <Image src="DrawCardEffect/KaBei" x={50} y={36} width={170} height={210} angle={-12} pivot={[0.5, 0.5]} />
            <Image src="DrawCardEffect/KaBei" x={120} y={46} width={170} height={210} angle={10} pivot={[0.5, 0.5]} />
          </>
        }
      />
    </Stack>
    <List name="DayList" item={BtnTaskTab} layout="row" gap={4} y={428} width={696} height={88} />
    <Image skin="bandOrange" y={512} width={710} height={10} />
    <SheetList item={TaskCell} y={536} />
  </View>
);

/**
 * There are no day tabs here, so the list keeps its default place, whereas the quest panel pushes
 * its own down to 536.
 */
export const DrawCardViewGiftPanel = () => (
  <View layout="stack">
    <Purses names={['DiamondShow', 'TicketShow']} />
    <Stack y={84}>
      <Banner
        title={{ sc: '召唤礼包', en: 'Packs' }}
        about={{ sc: '每天补货', en: 'Back in stock each day' }}
        picture={
          <>
            <Image src="DrawCardEffect/KaBei" x={50} y={36} width={170} height={210} angle={-12} pivot={[0.5, 0.5]} />
            <Loader src="DrawCard/LiBao" x={140} y={116} size={150} />
          </>
        }
      />
    </Stack>
    <SheetList item={GiftCell} />
  </View>
);
