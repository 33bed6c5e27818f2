/*
 * Lays out the window in which an arena line-up and its skills are made ready: two tabs over two
 * pages of the same size, with the cells, groups and grid that the pages hold. It gives looks,
 * places and transitions; the behaviour is in the classes that ArenaReadyView ties to these
 * components by name. Those classes find the parts by their name attributes, so a name changed
 * here has to be changed there too. The OkBtn buttons have no text here, because a Lock sets it at
 * run time.
 */
import {
  Button,
  Component,
  Effect,
  fade,
  Image,
  List,
  Loader,
  RichText,
  Row,
  shift,
  Stack,
  Text,
  Use,
  zoom,
} from '#uic';
import { Fair, HeroItem } from '../parts';
import { SLOT } from './slots';

/**
 * Exported with the rest, as the window's extendsCfg has a class for HeroItem too.
 */
export { HeroItem };

/**
 * The tab's skin follows the down page. Two tabs of 360 and a gap of 10 fill the 730 of TabList.
 */
export const TabBtn = () => (
  <Component
    kind="button"
    mode="radio"
    press="none"
    width={360}
    height={84}
    opaque
    controllers={{ button: ['up', 'down'] }}
  >
    <Image skin="tab" width="100%" height="100%" on={{ button: { down: { skin: 'tabOn' } } }} />
    <Text name="title" style="tabOn" size={36} width={330} height={60} align="center" single />
  </Component>
);

/** It crouches, jumps, and lands softly. */
const HOP = [
  zoom('HeroIcon', [1, 1], [1.12, 0.84], { time: 0.08, ease: 'quadOut' }),
  zoom('HeroIcon', [1.12, 0.84], [0.94, 1.08], { at: 0.08, time: 0.1, ease: 'quadOut' }),
  shift('HeroIcon', [0, 0], [0, -42], { at: 0.08, time: 0.15, ease: 'quadOut' }),
  shift('HeroIcon', [0, -42], [0, 0], { at: 0.23, time: 0.13, ease: 'quadIn' }),
  zoom('HeroIcon', [0.94, 1.08], [1.1, 0.86], { at: 0.34, time: 0.06 }),
  zoom('HeroIcon', [1.1, 0.86], [1, 1], { at: 0.4, time: 0.14, ease: 'quadOut' }),
];

/** A hero in its slot; it stands by its middle. */
export const InFightHeroItem = () => (
  <Component width={220} height={108} pivot={[0.5, 0.5]} anchor opaque transitions={{ hop: HOP }}>
    <Loader name="BG" fill="stretch" width={116} height={46} x={52} y={58} />
    <Loader name="HeroIcon" size={100} x={60} y={-4} pivot={[0.5, 1]} />
    <Loader name="RaceIcon" size={40} x={10} y={62} />
    <Text name="Level" style="light" x={150} width={66} y={64} height={36} align="center" fit="shrink" single />
  </Component>
);

/** Every other bed is turned round, so that the grass does not grow in rows. */
const Bed = ({ slot }: { slot: number }) => {
  // The middle of the slot, reckoned as the grid's class does it when it places a hero, so the 3
  // must equal ARENA_MAP_COL. Slot 4 is in column 1 and row 1: x = 121 + 232 = 353, y = 62 + 116 =
  // 178.
  const x = SLOT.x + SLOT.width * (slot % 3);
  const y = SLOT.y + SLOT.height * Math.floor(slot / 3);
  // The bed is placed by its upper left corner, so half a slot is taken off: slot 4 begins at 237,
  // 120.
  const place = { x: x - SLOT.width / 2, y: y - SLOT.height / 2 };
  // With three columns, odd and even slots alternate down a column as well as along a row. With an
  // even number of columns, whole columns would be turned the same way.
  return (
    <>
      {slot % 2 ? <Image src="ArenaReady/Bed" {...place} flip="x" /> : <Image src="ArenaReady/Bed" {...place} />}
      <Image name={`Sign${slot}`} src="ArenaReady/BedSign" x={x - 24} y={y - 46} />
    </>
  );
};

/**
 * The 18 beds make 6 rows of 3. The last one, slot 17, has its middle at 585, 642 and ends at 701,
 * 700, just inside the component. The signs come out as Sign0 to Sign17, and the grid's class
 * shows or hides them by slot number.
 */
export const BattleArray = () => (
  <Component width={706} height={704}>
    <Image skin="lawn" x={-8} y={-4} width={722} height={712} />
    {Array.from({ length: 18 }, (_, slot) => (
      <Bed slot={slot} />
    ))}
  </Component>
);

const PAGE = { width: 770, height: 1490 } as const;
/**
 * The background ends here; the buttons stand below it, from 1366 to 1462, within the page's 1490.
 */
const PANEL = 1340;

/**
 * The transition score_change first puts ScoreChange back to full opacity, since an earlier run
 * has left it at 0. The text then rises by 16 in 0.3 seconds, stays until 1.1 and is gone at 1.4.
 * The grid reaches from 76 to 780, and the board with the hero list from 790 to 1314, so a taller
 * grid would run into the list.
 */
export const ArenaReadyHero = () => (
  <Component
    {...PAGE}
    transitions={{
      score_change: [
        fade('ScoreChange', 1, 1, { time: 0 }),
        shift('ScoreChange', [0, 16], [0, 0], { time: 0.3, ease: 'backOut' }),
        fade('ScoreChange', 1, 0, { at: 1.1, time: 0.3 }),
      ],
    }}
  >
    <Image skin="panel" width={770} height={PANEL} y={0} />
    <Image src="Battle/Kills" size={44} x={40} y={26} />
    <Image sign="arrowDown" size={32} x={86} y={34} />
    <Text name="Score" style="heading" width={400} height={48} y={24} align="center" fit="shrink" single />
    <Text name="ScoreChange" style="light" size={32} x={590} y={24} width={150} height={48} align="left" single />
    <Effect name="ScoreEffect" x={385} y={48} />
    <Stack y={790} width={722} height={524} skin="board">
      <Text name="Empty" style="heading" color="inkSoft" width={660} align="center">
        {{ sc: '所有英雄都已上阵', en: 'All your heroes are in the lineup' }}
      </Text>
      <List
        name="List"
        item={HeroItem}
        layout="flow"
        columns={5}
        gap={[4, 12]}
        padding={[12, 8]}
        width={712}
        height={512}
        select="none"
        virtual
      />
    </Stack>
    <Use name="BattleArray" of={BattleArray} y={76} />
    <Row right={8} y={1366} gap={12}>
      <Button name="DownBtn" kind="red" width={200} height={96}>
        {{ sc: '全部下阵', en: 'Clear' }}
      </Button>
      <Button name="UpBtn" kind="green" width={200} height={96}>
        {{ sc: '一键上阵', en: 'Fill Up' }}
      </Button>
      <Button name="OkBtn" width={210} height={96} />
    </Row>
  </Component>
);

/**
 * CtrlBtn1 and CtrlBtn2 share one place because ArenaReadSkillItem shows one at a time. The height
 * of 170 is part of LINE, by which a group reckons its own height, so the two must change
 * together.
 */
export const SkillItem = () => (
  <Component kind="button" press="none" width={160} height={170} opaque>
    <Loader name="BG" size={104} y={0} />
    <Loader name="Icon" size={76} y={14} />
    <Text name="Num" style="level" width={100} height={30} y={74} align="center" single />
    <Image name="Chosen" sign="tick" size={44} x={98} y={-2} />
    <Button name="CtrlBtn1" mini kind="green" width={144} height={62} y={102}>
      {{ sc: '选择', en: 'Select' }}
    </Button>
    <Button name="CtrlBtn2" mini kind="red" width={144} height={62} y={102}>
      {{ sc: '取消', en: 'Cancel' }}
    </Button>
  </Component>
);

/**
 * The height is that of a group with one line: 66 above the list, 175 for the line and 4 below.
 * ArenaReadSkillGroup sets the height anew for its number of skills, and the list, held at the
 * bottom, grows along. Four cells of 160 and three gaps of 10 fill its width of 670. It does not
 * scroll, as the page's list of groups does that.
 */
export const SkillGroup = () => (
  <Component width={706} height={245}>
    <Image skin="board" x={0} right={0} y={0} bottom={0} />
    <Loader name="BG" size={60} x={18} y={6} />
    <Loader name="Icon" size={52} x={22} y={10} />
    <Text
      name="Name"
      style="heading"
      size={28}
      x={88}
      y={14}
      width={580}
      height={44}
      align="left"
      fit="shrink"
      single
    />
    <List
      name="List"
      item={SkillItem}
      layout="flow"
      columns={4}
      gap={[10, 5]}
      x={18}
      y={66}
      width={670}
      bottom={4}
      scroll="none"
      select="none"
      clip={false}
    />
  </Component>
);

/**
 * Frame, icon and number share one middle: 22 + 62, 38 + 46 and 29 + 55 each give 84. Desc is rich
 * text because the description is set with highlights.
 */
export const SkillInfo = () => (
  <Component width={722} height={170} skin="tip">
    <Loader name="BG" size={124} x={22} />
    <Loader name="Icon" size={92} x={38} />
    <Text name="Num" style="level" width={110} height={30} x={29} y={112} align="center" single />
    <RichText name="Desc" style="light" size={28} x={166} width={536} height={146} align="left" fit="shrink" />
  </Component>
);

/**
 * Hint and SkillInfo fill the same 722 by 170 at the top, and FlushChoice shows one or the other.
 * The groups begin at 208, below them, and end at 1248, just above the count.
 */
export const ArenaReadySkillNew = () => (
  <Component {...PAGE}>
    <Image skin="panel" width={770} height={PANEL} y={0} />
    <Stack name="Hint" y={24} width={722} height={170} skin="board">
      <Text style="heading" color="inkSoft" width={660} align="center">
        {{ sc: '点击技能查看效果', en: 'Tap a skill to read what it does' }}
      </Text>
    </Stack>
    <Use name="SkillInfo" of={SkillInfo} y={24} hidden />
    <List name="GourpList" item={SkillGroup} gap={10} y={208} width={706} height={1040} select="none" virtual />
    <Text name="SelectCount" style="heading" width={500} height={52} y={1260} align="center" fit="shrink" single />
    <Button name="OkBtn" width={300} height={96} y={1366} />
  </Component>
);

/**
 * The pages of the tab controller must stand in the order of the window's Tab enum, since the
 * window sets them by number: 0 is heroes, 1 is skills.
 */
export const ArenaReady = () => (
  <Fair controllers={{ tab: ['heroes', 'skills'] }}>
    <List
      name="TabList"
      item={TabBtn}
      layout="row"
      gap={10}
      y={28}
      width={730}
      height={84}
      scroll="none"
      select="none"
    />
    <Use name="HeroPage" of={ArenaReadyHero} y={108} only={{ tab: 'heroes' }} />
    <Use name="SkillPage" of={ArenaReadySkillNew} y={108} only={{ tab: 'skills' }} />
  </Fair>
);
