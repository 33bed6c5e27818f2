/*
 * Lays out the screen that closes a battle, in one view that serves win and loss, the ordinary
 * mode and the arena. Three controllers choose what shows: result swaps title and bottom strip,
 * model swaps the day count and damage list for time, kills and the best hero, and pingtai picks
 * one of two continue buttons. The damage row is built once and used both as list item and as the
 * single arena row. Scripts reach the parts by node name and the pages by index, so names and page
 * order must stay in step with them.
 */
import {
  Button,
  Cell,
  Column,
  Component,
  Effect,
  fade,
  Image,
  Leaves,
  List,
  Loader,
  Meadow,
  Row,
  Scenery,
  shift,
  Spine,
  Stack,
  Text,
  Use,
  View,
  zoom,
} from '#uic';

/**
 * The bar of a damage row, kept under the name Progress by which BattleAttackInfoItem finds it.
 * The orange part is inset by 4 on each side, which leaves 462 - 8 = 454 for a full bar. The row
 * sets the maximum to the damage of the whole team, so a hero with 300 of 1200 fills a quarter,
 * about 113. The built-in title is off, because the row writes its own shortened figure in
 * ValueText. That text comes after the bar in the row and shares its y and height, so it lies on
 * top; it starts at 104, which is 12 inside the bar.
 */
const DamageBar = () => (
  <Component
    name="Progress"
    kind="progress"
    width={462}
    height={34}
    x={92}
    y={22}
    skin="trough"
    progress={{ title: 'none' }}
  >
    <Image name="bar" skin="barOrange" x={4} right={4} y={4} bottom={4} />
  </Component>
);

/** How much of the damage a hero has dealt. */
export const AttackInfoItem = () => (
  <Component width={560} height={78} touch={false}>
    <Image skin="slot" size={70} x={6} y={4} />
    <Loader name="RoleIcon" size={62} x={10} y={8} />
    <DamageBar />
    <Text
      name="ValueText"
      style="bar"
      size={24}
      x={104}
      y={22}
      width={400}
      height={34}
      align="left"
      single
      fit="shrink"
    />
  </Component>
);

/**
 * One place in the row of rewards. GpShow starts hidden, so a new item is blank while the outer
 * component already takes its full 112 by 112; the row therefore keeps its layout as rewards turn
 * up one by one, and nothing jumps. The finish view goes through these items in order and calls
 * EffShow on each. The size also decides when the list has to scroll: with a gap of 8, five items
 * take 5 × 112 + 4 × 8 = 592 of the 610 available, while six would need 712. Change the size here
 * and in the list together.
 */
export const GetShowItem = () => (
  <Component width={112} height={112} touch={false}>
    <Stack name="GpShow" width={112} height={112} hidden>
      <Cell name="CellShow" width={112} height={112} click={false} />
    </Stack>
  </Component>
);

/** One of the heroes beside the cup; the title hides their feet. */
const Cheering = ({ at, x, size }: { at: number; x: number; size: number }) => (
  <Loader name={`Hero${at}`} size={size} x={x} y={80 - size} angle={at < 2 ? -8 : 8} pivot={[0.5, 0.5]} />
);

/** Where the tab “Home” comes up next: whoever taps once more begins no other battle. */
const Continue = ({ name, on }: { name: string; on: 'other' | 'douyin' }) => (
  <Button name={name} kind="green" width={320} bottom={30} only={{ pingtai: on }}>
    {{ sc: '点击继续', en: 'Continue' }}
  </Button>
);

/**
 * Pages are set by index, so win, other and other must stay first. The loss page plays the
 * transition named fail. Heroes 0 and 3 come before the cup picture and 1 and 2 after it, which
 * puts the larger pair in front; all end at y 80, 14 below the top edge of the band. The damage
 * list does not scroll: four rows take 4 × 78 + 3 × 4 = 324 of its 326, matching the four heroes
 * GetInfoList returns. WinBoxGet lies over WinBox as a sibling, so hiding the box does not hide
 * the button.
 */
export const BattleFinishView = () => (
  <View
    layout="stack"
    controllers={{ result: ['win', 'loss'], model: ['other', 'arena'], pingtai: ['other', 'douyin'] }}
    transitions={{
      win: [
        zoom('WinTitle', 3, 1, { time: 0.45, ease: 'bounceOut' }),
        fade('WinTitle', 0, 1, { time: 0.15 }),
        shift('Sheet', [0, 500], [0, 0], { at: 0.1, time: 0.5, ease: 'backOut' }),
        fade('Sheet', 0, 1, { at: 0.1, time: 0.25 }),
        zoom('MaxScoreFlag', 0, 1, { at: 0.7, time: 0.5, ease: 'elasticOut' }),
      ],
      fail: [
        shift('LossTitle', [0, -320], [0, 0], { time: 0.7, ease: 'bounceOut' }),
        fade('LossTitle', 0, 1, { time: 0.2 }),
        shift('Sheet', [0, 300], [0, 0], { at: 0.2, time: 0.5, ease: 'cubicOut' }),
        fade('Sheet', 0, 1, { at: 0.2, time: 0.3 }),
        zoom('gp_tip', 0.6, 1, { at: 0.8, time: 0.4, ease: 'backOut' }),
        fade('gp_tip', 0, 1, { at: 0.8, time: 0.15 }),
      ],
    }}
  >
    <Stack width={800} height={1600}>
      <Effect name="WinEffect" x={400} y={300} />
      <Component
        name="WinTitle"
        width={560}
        height={190}
        x={120}
        y={190}
        pivot={[0.5, 0.5]}
        only={{ result: 'win' }}
        touch={false}
      >
        <Cheering at={0} x={34} size={126} />
        <Cheering at={3} x={400} size={126} />
        <Image src="BattleFinish/Ying" x={20} y={-140} />
        <Cheering at={1} x={112} size={144} />
        <Cheering at={2} x={304} size={144} />
        <Leaves band={560} x={-66} y={82} />
        <Image skin="bandOrange" x={0} y={66} width={560} height={116} />
        <Text style="lightBig" size={80} x={30} y={72} width={500} height={100} align="center" single fit="shrink">
          {{ sc: '胜 利', en: 'Victory!' }}
        </Text>
      </Component>
      <Component
        name="LossTitle"
        width={560}
        height={190}
        x={120}
        y={190}
        pivot={[0.5, 0.5]}
        only={{ result: 'loss' }}
        touch={false}
      >
        <Image src="BattleFinish/Shu" x={20} y={-140} />
        <Image skin="bandNight" x={0} y={66} width={560} height={116} />
        <Text style="lightBig" size={76} x={30} y={72} width={500} height={100} align="center" single fit="shrink">
          {{ sc: '失 败', en: 'Defeat' }}
        </Text>
      </Component>
      <Effect name="WinTopEffect" x={400} y={300} />

      <Column
        name="Sheet"
        width={660}
        height={780}
        x={70}
        y={410}
        gap={14}
        padding={[24, 24, 24, 24]}
        justify="start"
        skin="panel"
      >
        <Meadow />
        <Stack width={600} height={90}>
          <Row gap={14} only={{ model: 'other' }}>
            <Text style="heading">{{ sc: '本次达到', en: 'Days survived' }}</Text>
            <Text name="RoundNum" style="huge" size={60} room="99" align="center" single />
            <Text style="heading">{{ sc: '天', en: ' ' }}</Text>
          </Row>
          <Component
            name="MaxScoreFlag"
            width={150}
            height={48}
            right={-34}
            y={-44}
            angle={6}
            pivot={[0.5, 0.5]}
            hidden
            touch={false}
          >
            <Image skin="bandRed" width="100%" height="100%" />
            <Text style="level" size={24} width={140} height={36} x={5} y={5} align="center" fit="shrink" single>
              {{ sc: '新纪录', en: 'New record' }}
            </Text>
          </Component>
          <Row gap={50} only={{ model: 'arena' }}>
            <Row gap={8}>
              <Text>{{ sc: '战斗时间：', en: 'Time: ' }}</Text>
              <Text name="PassTime" style="hint" size={34} room={{ sc: '9999秒', en: '9999 s' }} single />
            </Row>
            <Row gap={8}>
              <Text>{{ sc: '击杀数量：', en: 'Kills: ' }}</Text>
              <Text name="KillCount" style="hint" size={34} room="9999" single />
            </Row>
          </Row>
        </Stack>
        <Stack width={610} height={420} skin="board">
          <Column width={600} height={410} gap={6} justify="start" padding={[12, 0, 0, 0]}>
            <Row gap={10} height={48}>
              <Text style="note">{{ sc: '总伤害', en: 'All damage dealt' }}</Text>
              <Text name="SumScore" style="hint" size={34} room="9999.99M" single />
            </Row>
            <List
              name="List"
              item={AttackInfoItem}
              gap={4}
              width={580}
              height={326}
              scroll="none"
              select="none"
              clip={false}
              only={{ model: 'other' }}
            />
          </Column>
          <Stack y={70} width={580} height={340} only={{ model: 'arena' }}>
            <Scenery y={0} width={580} height={250} sky="gold" />
            <Loader name="MvpHero" x={290} y={16} size={220} />
            <Loader name="Flag" src="BattleFinish/MVP" width={200} height={100} x={70} y={64} />
            <Use name="MvpInfo" of={AttackInfoItem} y={256} />
          </Stack>
        </Stack>
        <Text name="RewardTitle" style="note">
          {{ sc: '奖励', en: 'Rewards' }}
        </Text>
        <Stack width={610} height={124}>
          <List
            name="RewardList"
            item={GetShowItem}
            layout="row"
            gap={8}
            align="center"
            width={610}
            height={124}
            scroll="x"
            select="none"
          />
          <Text name="Cheer" style="heading" width={560} height={110} align="center" fit="shrink" hidden>
            {{
              sc: '植物们没有放弃！\n再强一点点，下次一定守得住！',
              en: 'Your plants have not given up!\nNext time the garden will hold!',
            }}
          </Text>
        </Stack>
      </Column>

      <Component name="WinBox" width={640} height={100} x={80} y={1226} only={{ result: 'win' }} hidden>
        <Image skin="rowOn" width="100%" height="100%" />
        <Image sign="chest" size={84} x={18} y={8} />
        <Text style="hint" x={118} y={14} width={290} height={72} align="left" fit="shrink">
          {{ sc: '胜利宝箱等你打开', en: 'A winner’s chest is waiting' }}
        </Text>
      </Component>
      <Button
        name="WinBoxGet"
        kind="orange"
        icon="CommonAtlas/GuangGao"
        width={200}
        x={500}
        y={1234}
        only={{ result: 'win' }}
      >
        {{ sc: '领 取', en: 'Open' }}
      </Button>

      <Stack name="gp_tip" width={660} height={110} x={70} y={1222} pivot={[0.5, 0.5]} only={{ result: 'loss' }}>
        <Image skin="rowMine" width="100%" height="100%" />
        <Loader name="HintIcon" src="BattleFinish/HintIcon1" size={84} x={18} y={12} />
        <Text
          name="HintTitle"
          style="good"
          size={28}
          x={122}
          y={12}
          width={500}
          height={84}
          align="left"
          fit="shrink"
        />
      </Stack>

      <Component name="GongLueBtn" kind="button" width={120} height={130} right={4} y={120} opaque>
        <Spine name="SpineShow" x={60} y={76} />
        <Text style="entry" size={24} width={120} bottom={0} align="center">
          {{ sc: '攻略', en: 'Guide' }}
        </Text>
      </Component>
    </Stack>
    <Continue name="ContinueBtn" on="other" />
    <Continue name="ContinueBtnDouYin" on="douyin" />
  </View>
);
