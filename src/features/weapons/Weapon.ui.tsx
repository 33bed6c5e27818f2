/*
 * Lays out the weapon screens: the main view with its tabs, the panels for looking at, raising and
 * ascending a weapon, and the popups and news around them. Small parts such as Stage, Values and
 * Stars are shared, so the same node names turn up in several panels. States are switched through
 * controllers, whose page names the filling code has to match. Texts given here are fixed; named
 * nodes without text wait to be filled.
 */
import {
  Button,
  Cell,
  CheckBox,
  Column,
  Component,
  Effect,
  Image,
  type Kids,
  Line,
  List,
  Loader,
  Popup,
  RedPoint,
  RichText,
  Row,
  Scenery,
  shift,
  Spine,
  Stack,
  Text,
  turn,
  Use,
  zoom,
} from '#uic';
import { Divider, HangingTab, SkillIcon, Star } from '../heroes/parts';
import { News } from './newsParts';

/**
 * The size of a panel. WeaponView gives its Panels node the same size, and the panels and the
 * bubble build on it.
 */
const WIDTH = 668;
const HEIGHT = 1100;

export const StarItem = () => <Star />;

/**
 * place is spread last, so a caller can position the row. Scrolling and selection are off because
 * the stars are for show.
 */
const Stars = ({ name, ...place }: { name: string; y?: number }) => (
  <List
    name={name}
    item={StarItem}
    layout="row"
    align="center"
    scroll="none"
    select="none"
    width={210}
    height={40}
    {...place}
  />
);

export const ButtonTab = () => (
  <HangingTab>
    <Line name="title" style="tabOn" y={14} width={200} height={46} />
  </HangingTab>
);

/**
 * The title is left open here and given where the button is used, as WeaponInfoPanel does for its
 * two.
 */
export const ActBtn = () => (
  <Component kind="button" width={130} height={134} opaque>
    <Spine name="Spine" x={65} y={50} />
    <Line name="title" style="lightSmall" size={24} y={98} width={130} height={34} />
    <RedPoint name="RedPoint" right={8} y={0} />
  </Component>
);

/**
 * The width of 328 is a default that Values overrides. The title grows, so Value keeps its 104 at
 * the right edge.
 */
export const AttInfoItem = () => (
  <Component kind="label" width={328} height={76} skin="boardLight" layout="row" padding={[0, 18, 0, 12]} gap={8}>
    <Loader name="icon" size={48} />
    <Line name="title" grow align="left" />
    <Line name="Value" size={32} width={104} height={44} align="right" />
  </Component>
);

/**
 * The widths are uneven, 292 and 364, and leave 12 of the 668 between the two. Attack and Speed
 * are found by these names in both panels that use the part.
 */
const Values = () => (
  <Row width={WIDTH} justify="between">
    <Use
      name="Attack"
      of={AttInfoItem}
      width={292}
      icon="loader/icon/hero_effect/GongJiLi"
      title={{ sc: '攻击力', en: 'Attack' }}
    />
    <Use
      name="Speed"
      of={AttInfoItem}
      width={364}
      icon="loader/icon/hero_effect/GongJiSuDu"
      title={{ sc: '攻击速度', en: 'Attack Speed' }}
    />
  </Row>
);

/**
 * The pivot is in the middle, so the zooms and turns of WeaponUPPanel work around the weapon's
 * centre. The hover moves the Icon up and down without end, 1.4 seconds each way, while the Light
 * stays still. It moves the inner node, so it does not clash with transitions that act on the
 * whole weapon.
 */
export const WeaponIconShow = () => (
  <Component
    width={240}
    height={240}
    pivot={[0.5, 0.5]}
    touch={false}
    transitions={{
      hover: {
        auto: true,
        tracks: [shift('Icon', [0, 8], [0, -8], { time: 1.4, ease: 'sineInOut', repeat: -1, yoyo: true })],
      },
    }}
  >
    <Effect name="Light" x={120} y={120} />
    <Loader name="Icon" size={240} />
  </Component>
);

/** The weapon among the stars. */
const Stage = ({ height, children }: { height: number; children?: Kids }) => (
  <Scenery width={WIDTH} height={height} sky="night">
    <Use name="Weapon" of={WeaponIconShow} y={(height - 340) / 2} />
    {children}
  </Scenery>
);

/**
 * The selection frame is 130 wide on a 120 button, 5 over on each side, and GpLock hangs 8 below.
 * A list holding these must not clip them.
 */
export const SkillItem = () => (
  <Component kind="button" width={120} height={120} opaque controllers={{ button: ['up', 'down'] }}>
    <SkillIcon size={120} />
    <Image skin="slotOn" x={-5} y={-5} width={130} height={130} only={{ button: 'down' }} />
    <Row name="GpLock" bottom={-8} width={112} height={40} skin="tip" justify="center" gap={2}>
      <Image sign="lock" size={30} />
      <Line name="StarNum" style="light" width={24} />
      <Image sign="star" size={30} />
    </Row>
  </Component>
);

/**
 * The list is exactly as high as a SkillItem, so clip is off to keep the selection frame and the
 * lock strip from being cut. Desc sits below and shrinks long texts to fit.
 */
export const SkillInfo = () => (
  <Component width={WIDTH} height={310} skin="board">
    <List
      name="List"
      item={SkillItem}
      layout="row"
      gap={30}
      align="center"
      scroll="none"
      clip={false}
      y={24}
      width={640}
      height={120}
    />
    <RichText name="Desc" size={28} y={168} width={620} height={126} align="center" fit="shrink" />
  </Component>
);

/** As large as the panel, so that a tap anywhere closes it. */
export const SkillDescBubble = () => (
  <Component width={WIDTH} height={HEIGHT} opaque>
    <Image name="Arrow" skin="white8" tint="brown" x={0} y={668} width={44} height={44} angle={45} pivot={[0.5, 0.5]} />
    <Column name="GpBubble" x={0} y={276} width={600} height={420} skin="tipLight" justify="center" gap={10}>
      <RichText name="Phase1" width={552} height={140} align="left" fit="shrink" />
      <Image skin="label" width={552} height={4} />
      <RichText name="Phase2" width={552} height={216} align="left" fit="shrink" />
    </Column>
  </Component>
);

/**
 * Bubble comes after the column so that it lies over the whole panel, and starts hidden. On a
 * Stage of 540 the weapon spans 100 to 340, which leaves the room below it for the level and the
 * stars.
 */
export const WeaponInfoPanel = () => (
  <Component width={WIDTH} height={HEIGHT}>
    <Column width={WIDTH} height={HEIGHT} gap={14}>
      <Stage height={540}>
        <Use name="ZhuanPanBtn" of={ActBtn} x={10} y={16} title={{ sc: '魂器轮盘', en: 'Roulette' }} />
        <Use name="LiBaoBtn" of={ActBtn} right={10} y={16} title={{ sc: '每周任务', en: 'Quests' }} />
        <Line name="Level" style="lightBig" size={42} y={410} width={300} height={60} />
        <Stars name="StarList" y={476} />
      </Stage>
      <Values />
      <Divider width={WIDTH}>{{ sc: '武器技能', en: 'Weapon skills' }}</Divider>
      <Use name="SkillInfo" of={SkillInfo} />
      <Row width={WIDTH} justify="between">
        <CheckBox name="ToggleBtn" height={76}>
          {{ sc: '满级预览', en: 'Show fully grown' }}
        </CheckBox>
        <Button name="AttBtn" mini kind="blue" width={230} height={76}>
          {{ sc: '属性总览', en: 'All bonuses' }}
        </Button>
      </Row>
    </Column>
    <Use name="Bubble" of={SkillDescBubble} hidden />
  </Component>
);

/**
 * The two pages of show_type share one place: a filled cell, or a plus button for a material still
 * to be chosen. Num belongs to neither page, so it shows in both.
 */
export const StuffItem = () => (
  <Component width={128} height={160} controllers={{ show_type: ['item', 'free'] }}>
    <Cell name="Cell" y={0} only={{ show_type: 'item' }} />
    <Component
      name="BtnFree"
      kind="button"
      y={0}
      width={120}
      height={120}
      skin="slotEmpty"
      only={{ show_type: 'free' }}
    >
      <Image sign="plus" size={64} />
    </Component>
    <RichText name="Num" size={24} y={122} width={128} height={36} align="center" fit="shrink" single />
  </Component>
);

/**
 * Both the raise panel and the break panel use this under the name StuffInfo, so a change here
 * shows in both.
 */
export const StuffInfo = () => (
  <Component width={WIDTH} height={190} skin="board">
    <List name="List" item={StuffItem} layout="row" align="center" select="none" y={18} width={644} height={160} />
  </Component>
);

/**
 * The pages on which there is something to pay, so raising and waking share the block of materials
 * and the button.
 */
const WORKS = { show_type: ['raise', 'wake'] };
/** While it wakes, the weapon trembles more and more. */
const tremble = Array.from({ length: 10 }, (_, at) =>
  turn('Weapon', 0, (at + 2) * (at % 2 ? -1.2 : 1.2), { at: at * 0.19, time: 0.09, repeat: 1, yoyo: true }),
);

/**
 * The lower Stack holds three alternatives: materials for raise and wake, a crown for max, a line
 * for capped. The transitions raise and wake are animations that merely share names with
 * controller pages. In wake the ten turns grow from 2.4 to 13.2 degrees and start 0.19 seconds
 * apart, the last ending at 1.89, just before the zoom to 1.4 is done; at 2 it shrinks back.
 * Effects stands at y 260, the weapon's centre: (620 - 340) / 2 + 120.
 */
export const WeaponUPPanel = () => (
  <Component
    width={WIDTH}
    height={HEIGHT}
    layout="column"
    gap={14}
    controllers={{ show_type: ['raise', 'wake', 'max', 'capped'] }}
    transitions={{
      raise: [zoom('Weapon', 1.3, 1, { time: 0.5, ease: 'elasticOut' })],
      wake: [...tremble, zoom('Weapon', 1, 1.4, { time: 1.9 }), zoom('Weapon', 1.4, 1, { at: 2 })],
    }}
  >
    <Stage height={620}>
      <Effect name="Effects" x={WIDTH / 2} y={260} scale={1.5} />
      <Line name="Level" style="lightBig" size={48} y={490} width={300} height={70} />
    </Stage>
    <Values />
    <Stack width={WIDTH} height={360}>
      <Column y={0} gap={14} only={WORKS}>
        <Divider width={WIDTH}>{{ sc: '所需材料', en: 'Needs' }}</Divider>
        <Use name="StuffInfo" of={StuffInfo} />
        <Button name="BtnUp" width={320} height={96} />
      </Column>
      <Column gap={8} only={{ show_type: 'max' }}>
        <Image sign="crown" size={110} />
        <Line style="heading" width={600} height={50}>
          {{ sc: '已达到最高等级！', en: 'It can grow no further!' }}
        </Line>
      </Column>
      <Line style="heading" width={600} height={50} only={{ show_type: 'capped' }}>
        {{ sc: '突破后才能继续强化', en: 'It has to ascend first' }}
      </Line>
    </Stack>
  </Component>
);

/**
 * The state controller swaps a plain note for the skill with its description. The skill here is a
 * picture to look at, so touch is off although SkillItem is a button.
 */
export const UnlockSkillInfo = () => (
  <Component width={WIDTH} height={160} skin="boardLight" controllers={{ state: ['none', 'skill'] }}>
    <Line style="note" size={26} width={600} only={{ state: 'none' }}>
      {{ sc: '这次突破没有新技能', en: 'This step brings no new skill' }}
    </Line>
    <Row gap={20} only={{ state: 'skill' }}>
      <Use name="Skill" of={SkillItem} touch={false} />
      <Column>
        <Line style="hint" width={488} align="left">
          {{ sc: '解锁技能', en: 'New skill' }}
        </Line>
        <RichText name="Desc" width={488} height={94} align="left" valign="top" fit="shrink" />
      </Column>
    </Row>
  </Component>
);

/**
 * Used in the break panel before the step and in the success news after it, so the four names
 * OldStars, OldCap, NewStars and NewCap hold in both places. The place is optional: the news
 * leaves it to its own layout.
 */
const StepChange = (place: { y?: number }) => (
  <Row gap={30} {...place}>
    <Column gap={4}>
      <Stars name="OldStars" />
      <Line name="OldCap" style="lightBig" width={210} height={52} />
    </Column>
    <Column>
      <Image sign="arrowNext" size={56} />
      <Line style="lightSmall" width={130} height={32}>
        {{ sc: '等级上限', en: 'Level cap' }}
      </Line>
    </Column>
    <Column gap={4}>
      <Stars name="NewStars" />
      <Line name="NewCap" style="lightBig" color="goodLight" width={210} height={52} />
    </Column>
  </Row>
);

/**
 * The max page has no content of its own: it hides the materials and the button, while the stage
 * with its StepChange stays.
 */
export const WeaponBreakPanel = () => (
  <Component width={WIDTH} height={HEIGHT} layout="column" gap={14} controllers={{ show_type: ['break', 'max'] }}>
    <Stage height={540}>
      <StepChange y={420} />
    </Stage>
    <Column gap={14} only={{ show_type: 'break' }}>
      <Use name="Unlock" of={UnlockSkillInfo} />
      <Divider width={WIDTH}>{{ sc: '所需材料', en: 'Needs' }}</Divider>
      <Use name="StuffInfo" of={StuffInfo} />
      <Button name="BtnBreak" width={320} height={96}>
        {{ sc: '突 破', en: 'Ascend' }}
      </Button>
    </Column>
  </Component>
);

/**
 * The order sets the layers: tabs first, then the board, then the panels on top. Panels is an
 * empty holder for the panel of the chosen tab. Both it and the tabs are centred in the 800: 66 +
 * 668 + 66, and 155 + 490 + 155.
 */
export const WeaponView = () => (
  <Component width={800} height={1600}>
    <Stack width={800} height={1600}>
      <List
        name="TabList"
        item={ButtonTab}
        layout="row"
        gap={10}
        scroll="none"
        x={155}
        y={1404}
        width={490}
        height={88}
      />
      <RedPoint name="RedPoint" right={160} y={1416} />
    </Stack>
    <Use name="Board" of="CommonBoard/CommonBoard3" width={740} height={1220} />
    <Stack width={800} height={1600}>
      <Component name="Panels" x={66} y={266} width={WIDTH} height={HEIGHT} />
    </Stack>
  </Component>
);

/**
 * Mark is a plain node instead of a controller page, so the code shows and hides it per cell. Its
 * touch is off so that taps reach the button beneath.
 */
export const StuffSelectItem = () => (
  <Component kind="button" width={120} height={120} opaque>
    <Cell name="Cell" />
    <Stack name="Mark" width={120} height={120} touch={false}>
      <Image skin="tip" alpha={0.6} width={120} height={120} />
      <Image skin="slotOn" width={120} height={120} />
      <Image sign="tick" size={72} />
    </Stack>
  </Component>
);

/**
 * List selection is off because the cells carry their own Mark, which lets several be chosen
 * together. Four cells fill a row: 4 × 120 plus three gaps of 18 is 534. EmptyShow shares the
 * list's place, for when there is nothing to offer. BtnCancel is labelled as clearing the choice,
 * so its name is misleading.
 */
export const WeaponStuffSelectView = () => (
  <Popup width={660} height={860} gap={16} padding={[76, 36, 44, 36]}>
    <Stack width={588} height={570} skin="board">
      <List
        name="List"
        item={StuffSelectItem}
        layout="flow"
        gap={[18, 14]}
        select="none"
        virtual
        width={534}
        height={540}
      />
      <Text name="EmptyShow" style="note" size={28} width={500} height={130} align="center" fit="shrink">
        {{
          sc: '还没有其他武器的碎片。\n去轮盘试试手气吧。',
          en: 'No fragments of other weapons yet.\nTry your luck at the roulette.',
        }}
      </Text>
    </Stack>
    <Row gap={40}>
      <Line name="Need" size={30} width={240} height={44} />
      <Line name="Have" style="hint" size={30} width={240} height={44} />
    </Row>
    <Row gap={40}>
      <Button name="BtnCancel" kind="blue">
        {{ sc: '清 空', en: 'Clear' }}
      </Button>
      <Button name="BtnOk">{{ sc: '确 定', en: 'OK' }}</Button>
    </Row>
  </Popup>
);

/**
 * Name takes the space that Value's fixed 160 leaves over.
 */
export const AdditionItem = () => (
  <Component width={528} height={72} skin="row" layout="row" padding={[0, 24]}>
    <Line name="Name" size={28} grow align="left" />
    <Line name="Value" style="good" size={28} width={160} align="right" />
  </Component>
);

export const WeaponAdditionView = () => (
  <Popup title={{ sc: '属性总览', en: 'All Bonuses' }} width={600} height={530}>
    <List name="List" item={AdditionItem} gap={8} select="none" grow />
  </Popup>
);

export const WeaponActiveView = () => <News heading={{ sc: '武器觉醒！', en: 'The weapon wakes!' }} />;

/**
 * Reuses the parts of WeaponBreakPanel, StepChange and Unlock, under the same node names.
 */
export const WeaponBreakSuccView = () => (
  <News heading={{ sc: '突破成功！', en: 'A step higher!' }}>
    <StepChange />
    <Use name="Unlock" of={UnlockSkillInfo} />
  </News>
);
