/*
 * Lays out the hero window and the pieces that its lists repeat. Two controllers on the root steer
 * it: HeroInfoState swaps the hero page for the gene panel, and weapon_state shows the weapon and
 * moves the level-up button aside for it. Smaller controllers inside the pieces switch between
 * open and locked looks. The view classes set these pages by index and reach the nodes by name, so
 * both the order of the pages and the names are relied on outside the layout.
 */
import {
  Button,
  Column,
  Component,
  HeroCell,
  Image,
  Line,
  List,
  Loader,
  RedPoint,
  RichText,
  Row,
  Scenery,
  Stack,
  Text,
  Use,
} from '#uic';
import { GenePanel, GeneSlot, SuitTier } from '../genes/genePanel';
import { Material } from '../genes/geneParts';
import { HangingTab, SkillIcon, SmallHead, Star } from './parts';

/**
 * Shared by the blocks of the hero page. With the column at x 56 it leaves 56 on the right as
 * well: 56 + 688 + 56 = 800.
 */
const WIDTH = 688;

export const HeroSmallHeadItem = () => <SmallHead />;
export const StarItem = () => <Star />;

/**
 * Two cells fit side by side in EffectList: 2 × 338 = 676, which leaves 12 of the 688 for the gap.
 * AttrValue and AttrValue2 share one line, the second starting at 180, so a first value wider than
 * 112 would run into it.
 */
export const CapacityCell = () => (
  <Component width={338} height={66} skin="boardLight">
    <Loader name="Icon" x={10} y={9} size={48} />
    <Line name="AttrName" style="note" x={68} y={4} width={260} height={28} align="left" />
    <Line name="AttrValue" x={68} y={28} width={260} height={34} align="left" />
    <Line name="AttrValue2" style="good" x={180} y={28} width={140} height={34} align="left" />
  </Component>
);

/**
 * The locked page swaps the row's skin and adds the lock sign; everything else stays the same on
 * both pages. LevelLock and HeadList share the strip above Title. HeadList takes no touch of its
 * own, since the whole row is the button.
 */
export const BtnSkill = () => (
  <Component kind="button" press="dark" width={664} height={116} opaque controllers={{ state: ['learnt', 'locked'] }}>
    <Image skin="row" width="100%" height="100%" on={{ state: { locked: { skin: 'rowGrey' } } }} />
    <Stack x={12} y={10} width={92} height={92}>
      <SkillIcon size={92}>
        <Line name="SkillNum" style="count" size={22} right={6} bottom={2} width={80} height={30} align="right" />
        <Image sign="lock" size={34} x={-4} y={-4} only={{ state: 'locked' }} />
      </SkillIcon>
    </Stack>
    <Line name="LevelLock" style="hint" size={24} x={118} y={6} width={300} height={34} align="left" />
    <List
      name="HeadList"
      item={HeroSmallHeadItem}
      layout="row"
      align="right"
      scroll="none"
      select="none"
      touch={false}
      right={12}
      y={3}
      width={240}
      height={40}
    />
    <RichText name="Title" size={28} x={118} y={42} width={534} height={64} align="left" valign="top" fit="shrink" />
  </Component>
);

/**
 * The coin and the cost are siblings of Face, not children, so what is done to Face alone does not
 * reach them. The label ends at 8 + 48 = 56, where the line of the cost begins.
 */
export const BtnUpgrade = () => (
  <Component kind="button" width={310} height={112} opaque>
    <Stack name="Face" width={310} height={112} skin="buttonOrange">
      <Line style="buttonOrange" x={20} y={8} width={270} height={48}>
        {{ sc: '升 级', en: 'Level up' }}
      </Line>
    </Stack>
    <Image sign="coin" size={40} x={84} y={56} />
    <Line name="consume" style="light" size={30} x={130} y={56} width={150} height={40} align="left" />
  </Component>
);

/**
 * The locked text and StarList both start at 104, 54, but only the text depends on the state.
 * Stars given to a weapon that is asleep would therefore lie over or under the text.
 */
export const WeaponInfo = () => (
  <Component
    kind="button"
    width={356}
    height={112}
    opaque
    skin="bandPurple"
    controllers={{ state: ['asleep', 'active'] }}
  >
    <Loader name="Icon" x={10} y={10} size={88} on={{ state: { asleep: { grey: true } } }} />
    <Line name="Level" style="light" x={104} y={12} width={240} align="left" />
    <List
      name="StarList"
      item={StarItem}
      layout="row"
      scroll="none"
      select="none"
      touch={false}
      x={104}
      y={54}
      width={240}
      height={40}
    />
    <Line style="lightSmall" color="hintLight" x={104} y={54} width={240} align="left" only={{ state: 'asleep' }}>
      {{ sc: '专属武器 · 未解锁', en: 'Weapon · locked' }}
    </Line>
    <RedPoint name="RedPoint" />
  </Component>
);

/**
 * The pages stand in the order that ButtonTab in HeroInfoView counts on: it sets 0 for an open tab
 * and 1 for a locked one. Swapping them would put the lock on the open tabs.
 */
export const ButtonTab = () => (
  <HangingTab controllers={{ TabState: ['normal', 'locked'] }}>
    <Line name="title" style="tabOn" x={50} y={14} width={140} height={46} />
    <Image name="Lock" sign="lock" size={38} x={14} y={16} only={{ TabState: 'locked' }} />
    <RedPoint name="redPoint" right={6} y={8} />
  </HangingTab>
);

/**
 * This and the next three pieces are exported under the names that extendsCfg in HeroInfoView
 * lists as ResName; renamed on one side only, a piece would lose its class.
 */
export const BtnInherit = () => <SuitTier />;
export const ButtonGene = () => <GeneSlot />;
export const MaterialItem = () => <Material />;
/**
 * The panel itself is shared; the slot, tier and material are passed in so that it repeats the
 * pieces exported here.
 */
export const HeroInfoViewGeneShow = () => <GenePanel slot={ButtonGene} tier={BtnInherit} material={MaterialItem} />;

/**
 * The right column and the gap take 458 + 20 of the 688, which leaves 210 for the card. Inside the
 * light board the padding of 14 on both sides leaves 430, the width of its row and text. The two
 * buttons take 444 of 458, so 14 remain between them.
 */
const Head = () => (
  <Scenery width={WIDTH} height={286}>
    <Row gap={20}>
      <HeroCell name="HeroCell" touch={false} />
      <Column width={458} gap={8}>
        <Column width={458} height={162} skin="boardLight" padding={[8, 14]}>
          <Row width={430} height={46} gap={8}>
            <Loader name="RaceIcon" size={44} />
            <Line name="RaceText" size={28} width={140} align="left" />
            <Line name="Integral" style="hint" size={24} grow align="right" />
          </Row>
          <Text name="HeroDesc" size={28} width={430} height={100} align="left" fit="shrink" />
        </Column>
        <Row width={458} justify="between">
          <Button name="BtnAttribute" mini kind="blue" width={222} height={76}>
            {{ sc: '等级预览', en: 'By level' }}
          </Button>
          <Button name="BtnCompound" mini kind="blue" width={222} height={76}>
            {{ sc: '合成预览', en: 'By merge' }}
          </Button>
        </Row>
      </Column>
    </Row>
  </Scenery>
);

/**
 * WeaponInfo is 356 wide, so the button moves from 189, the middle of the row, to 378, where 378 +
 * 310 meets the right edge at 688. LockDesc moves with it because it stands in the button's place.
 * SkillBg ends at 220 + 550 = 770, the height of its stack; HeroInfoView later moves its top and
 * keeps that lower edge. GpDamage starts hidden until the view decides on it.
 */
export const HeroInfoView = () => (
  <Component
    width={800}
    height={1600}
    controllers={{ HeroInfoState: ['hero', 'gene'], weapon_state: ['none', 'shown'] }}
  >
    <Stack width={800} height={1600}>
      <List
        name="TabList"
        item={ButtonTab}
        layout="row"
        gap={10}
        align="center"
        scroll="none"
        x={100}
        y={1444}
        width={600}
        height={88}
      />
    </Stack>
    <Use name="Board" of="CommonBoard/CommonBoard3" width={760} height={1300} />
    <Stack width={800} height={1600}>
      <Column x={56} y={222} width={WIDTH} height={1196} gap={10} only={{ HeroInfoState: 'hero' }}>
        <Head />
        <Stack width={WIDTH} height={770}>
          <List
            name="EffectList"
            item={CapacityCell}
            layout="flow"
            gap={[12, 6]}
            select="none"
            x={0}
            y={0}
            width={WIDTH}
            height={210}
          />
          <Image name="SkillBg" skin="board" x={0} y={220} width={WIDTH} height={550} />
          <List
            name="SkillList"
            item={BtnSkill}
            gap={6}
            padding={[8, 0]}
            select="none"
            x={12}
            y={225}
            width={664}
            height={540}
          />
        </Stack>
        <Stack width={WIDTH} height={116}>
          <Use name="WeaponInfo" of={WeaponInfo} x={0} y={2} only={{ weapon_state: 'shown' }} />
          <Use name="BtnUpgrade" of={BtnUpgrade} x={189} y={2} on={{ weapon_state: { shown: { x: 378 } } }} />
          <Line
            name="LockDesc"
            style="bad"
            size={30}
            x={189}
            y={36}
            width={310}
            height={44}
            on={{ weapon_state: { shown: { x: 378 } } }}
          />
        </Stack>
        <Row name="GpDamage" right={20} y={150} gap={8} hidden>
          <Text style="note">{{ sc: '全体伤害', en: 'Damage of all heroes' }}</Text>
          <Text name="Damage" style="good" room="+99.9%" />
        </Row>
      </Column>
      <Use name="GenePanel" of={HeroInfoViewGeneShow} x={56} y={138} only={{ HeroInfoState: 'gene' }} />
    </Stack>
  </Component>
);
