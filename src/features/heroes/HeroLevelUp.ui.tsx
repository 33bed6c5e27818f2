/*
 * Lays out the celebration for a hero, with one StateShow controller that switches between the
 * risen and the woken page. The transitions find their targets by node name, so a node and its
 * transition have to be renamed together. Rows, skill panel and damage line start hidden, and
 * GpDesc starts at alpha 0, so they stay unseen until code or a transition brings them in. In
 * ActivateAni the six turns start 0.15 s apart from 0.1 s; the last starts at 0.85 s and is out
 * and back by 0.99 s, just before the big zoom at 1 s.
 */
import {
  Button,
  Column,
  Component,
  Effect,
  fade,
  Glory,
  HeroCell,
  Line,
  List,
  Loader,
  RichText,
  Stack,
  Text,
  turn,
  Use,
  View,
  zoom,
} from '#uic';
import { SkillIcon } from './parts';

/**
 * AttrValue starts at 350 and AttrValue2 at 420, so a first value wider than 70 runs into the
 * second. The pivot at 0.2 makes AttrValue2 swell mostly to the right: at 1.6 its box of 170 gains
 * 102, about 20 to the left and 82 to the right.
 */
export const CapacityCell = () => (
  <Component
    width={600}
    height={68}
    skin="tip"
    transitions={{ AttrValueScaleAni: [zoom('AttrValue2', 1, 1.6, { at: 0.15, time: 0.22, repeat: 1, yoyo: true })] }}
  >
    <Loader name="Icon" x={18} size={48} />
    <Line name="AttrName" style="light" x={80} width={250} align="left" />
    <Line name="AttrValue" style="light" size={28} x={350} width={236} align="left" />
    <Line
      name="AttrValue2"
      style="light"
      color="goodLight"
      size={32}
      x={420}
      width={170}
      height={44}
      align="left"
      pivot={[0.2, 0.5]}
    />
  </Component>
);

/**
 * The outer component keeps the row's 68 of height in the list while the hidden inner cell
 * unfolds. ScaleAni begins at 1.2 wide and 0 high, and the centred pivot opens the cell from its
 * middle line.
 */
export const CapacityListCell = () => (
  <Component
    width={600}
    height={68}
    transitions={{ ScaleAni: [zoom('Cell', [1.2, 0], 1, { time: 0.25, ease: 'backOut' })] }}
  >
    <Use name="Cell" of={CapacityCell} pivot={[0.5, 0.5]} hidden />
  </Component>
);

/**
 * The width is used up exactly: 22 + 116 + 20 + 500 + 22 = 680. A longer description has no room
 * to grow, so it shrinks into its 90 of height.
 */
export const SkillInfo = () => (
  <Component width={680} height={160} skin="rowOn" layout="row" padding={[0, 22]} gap={20}>
    <SkillIcon size={116} />
    <Column width={500} gap={2}>
      <Line style="hint" size={30} width={500} height={42} align="left">
        {{ sc: '学会了新技能！', en: 'New skill!' }}
      </Line>
      <RichText name="SkillDesc" size={28} width={500} height={90} align="left" valign="top" fit="shrink" />
    </Column>
  </Component>
);

/**
 * The page name has to match an entry of the StateShow controller below.
 */
const RISEN = { StateShow: 'risen' };
/**
 * GpDesc on this page covers part of the area that the attribute list takes on the other, so the
 * two must not share a page.
 */
const WOKEN = { StateShow: 'woken' };
/** Before the card takes on its colours, it trembles more and more. */
const tremble = [2, -3, 4, -5, 7, -8].map((angle, at) =>
  turn('HeroCell', 0, angle, { at: 0.1 + at * 0.15, time: 0.07, repeat: 1, yoyo: true }),
);

/** For a hero that has risen a level, and for one that has just been woken. */
export const HeroLevelUpView = () => (
  <View
    layout="stack"
    controllers={{ StateShow: ['risen', 'woken'] }}
    transitions={{
      LevelUpAni: [
        zoom('HeroCell', 1.3, 1.55, { time: 0.25, ease: 'quadOut', repeat: 1, yoyo: true }),
        zoom('Heading', 1.4, 1, { time: 0.5, ease: 'elasticOut' }),
      ],
      SkillAni: [zoom('SkillInfo', 0, 1, { time: 0.4, ease: 'backOut' })],
      ActivateAni: [
        ...tremble,
        zoom('HeroCell', 1.3, 1.1, { time: 0.95 }),
        zoom('HeroCell', 1.1, 1.7, { at: 1, time: 0.7, ease: 'elasticOut' }),
        fade('GpDesc', 0, 1, { at: 1, time: 0.3 }),
      ],
    }}
  >
    <Glory />
    <Stack width={800} height={1600}>
      <Effect name="RiseEffect" x={400} y={500} />
      <Effect name="WakeEffect" x={400} y={800} />
      <Text
        name="Heading"
        style="huge"
        y={190}
        width={700}
        height={90}
        align="center"
        pivot={[0.5, 0.5]}
        single
        only={RISEN}
      >
        {{ sc: '英雄升级！', en: 'Level up!' }}
      </Text>
      <Text style="huge" y={270} width={700} height={90} align="center" single only={WOKEN}>
        {{ sc: '新英雄！', en: 'A new hero!' }}
      </Text>
      <HeroCell name="HeroCell" x={315} y={360} scale={1.3} pivot={[0.5, 0.5]} touch={false} />
      <Line name="Name" style="lightBig" y={660} width={600} height={56} only={RISEN} />
      <Line name="Damage" style="gold" y={712} width={600} hidden />
      <List
        name="List"
        item={CapacityListCell}
        gap={8}
        scroll="none"
        clip={false}
        select="none"
        y={750}
        width={600}
        height={460}
        only={RISEN}
      />
      <Column name="GpDesc" y={870} width={660} gap={20} alpha={0} only={WOKEN}>
        <Line name="NewName" style="huge" color="white" size={52} width={660} height={76} />
        <Stack width={660} height={150} skin="panelPlain">
          <Text name="HeroDesc" style="heading" width={600} height={120} align="center" fit="shrink" />
        </Stack>
      </Column>
      <Effect name="SkillEffect" x={400} y={1312} />
      <Use name="SkillInfo" of={SkillInfo} y={1232} pivot={[0.5, 0.5]} hidden />
      <Button name="BtnOnGo" kind="green" y={1430} width={300}>
        {{ sc: '继 续', en: 'Continue' }}
      </Button>
    </Stack>
  </View>
);
