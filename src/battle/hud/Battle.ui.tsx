/*
 * Lays out the battle screen and what appears over it: damage numbers, the boss's bar, the offer
 * of skills, the strip of days and the buttons. Each function returns a tree of elements with
 * fixed places, and `BattleView` puts larger pieces together with `Use`, giving each the name by
 * which its transitions find it. Nothing here decides when something happens: controllers pick
 * which variant of a part is visible, and transitions are timed lists of steps in which `at` is
 * the start and `time` the length. A name in a transition is a plain string, so it must change
 * together with the element it points to.
 */
import {
  Button,
  Column,
  Component,
  Effect,
  fade,
  hide,
  Image,
  Leaves,
  List,
  Loader,
  Row,
  shift,
  show,
  sound,
  Spine,
  Stack,
  Text,
  Use,
  View,
  zoom,
} from '#uic';
import { card } from './card';
import { appear, BaseBars, GET_SKILL_TIP, Offer, RoundButton, SpeedButton, Tip } from './parts';

export * from './arena';
export * from './defence';

// What stands on moving things.

/** A number with its mark; what kind of damage it was chooses the letters. */
export const HarmShowLabal = () => (
  <Component width={10} height={40} pivot={[0.5, 0.5]} touch={false}>
    <Loader name="icon" size={24} x={-60} y={8} hidden />
    <Text
      name="title"
      font="Battle/WuLiFont"
      size={31}
      spacing={-9}
      x={0}
      y={-4}
      width={10}
      height={48}
      valign="middle"
      align="center"
    />
  </Component>
);

/** Leaps up, hangs in the air for a moment, and fades. */
export const HarmShowItem = () => (
  <Component
    width={10}
    height={40}
    pivot={[0.5, 0.5]}
    anchor
    touch={false}
    transitions={{
      show: [
        zoom('Label', 0.5, 1.15, { time: 0.1, ease: 'quadOut' }),
        zoom('Label', 1.15, 0.9, { at: 0.1, time: 0.12, ease: 'sineInOut' }),
        shift('Label', [0, 0], [0, -52], { time: 0.24, ease: 'cubicOut' }),
        shift('Label', [0, -52], [0, -76], { at: 0.3, time: 0.2, ease: 'quadIn' }),
        fade('Label', 1, 0, { at: 0.34, time: 0.16 }),
      ],
    }}
  >
    <Use name="Label" of={HarmShowLabal} x={0} y={0} />
  </Component>
);

/**
 * The row fills the whole component and centres the icon and the number as one group. Of the 120
 * in width the icon takes 40 and the gap 2, which leaves 78 for the number; `room` names "+99" as
 * the text to allow for, so a longer one needs a wider component as well. It has no transition of
 * its own, unlike `HarmShowItem`, so any movement has to come from whoever places it.
 */
export const StepTip = () => (
  <Component width={120} height={60} pivot={[0.5, 0.5]} anchor touch={false}>
    <Row gap={2} width={120} height={60} justify="center">
      <Image src="Battle/BuShu" size={40} />
      <Text name="title" style="gold" size={40} room="+99" single />
    </Row>
  </Component>
);

/** Bosses wear more on their heads than can be hit. */
const HAT = 48;

/**
 * The name `Bar` is what the `enter` transition of `BossHeadInfo` zooms. That zoom goes from [0,
 * 1] to [1, 1], and the pivot at the left edge makes the bar grow to the right; with a pivot in
 * the middle it would open to both sides. Its middle lies 62 above the bottom (48 + 14) and that
 * of the flag 63 (32 + 31), so the two line up, and the flag, 62 wide from x 0, covers the first
 * 22 of the bar, which starts at 40. Change `HAT` and both move together.
 */
const BossBar = () => (
  <Component
    name="Bar"
    kind="progress"
    width={250}
    height={28}
    x={40}
    bottom={HAT}
    pivot={[0, 0.5]}
    skin="trough"
    progress={{ title: 'none' }}
  >
    <Image name="bar" skin="barRed" x={4} right={4} y={4} bottom={4} />
  </Component>
);

/** How long a boss still stands, and what it says. */
export const BossHeadInfo = () => (
  <Component
    width={330}
    height={124 + HAT}
    pivot={[0.5, 1]}
    anchor
    touch={false}
    transitions={{
      enter: [
        sound('audio/boss'),
        zoom('Icon', 3.2, 1, { time: 0.5, ease: 'bounceOut' }),
        zoom('Bar', [0, 1], [1, 1], { at: 0.25, time: 0.5, ease: 'cubicOut' }),
      ],
      HideBubble: [
        show('Bubble'),
        zoom('Bubble', 0, 1, { time: 0.3, ease: 'backOut' }),
        fade('Bubble', 1, 1, { time: 0 }),
        fade('Bubble', 1, 0, { at: 2.4, time: 0.3 }),
        hide('Bubble', 2.7),
      ],
    }}
  >
    <BossBar />
    <Image name="Icon" src="Battle/BossFlag" size={62} x={0} bottom={HAT - 16} pivot={[0.5, 0.5]} />
    {/* Over the hat, so that the face is seen. Any higher, the words of a boss at the gate would lie under the day. */}
    <Component name="Bubble" width={330} height={92} x={0} y={84 + HAT} pivot={[0.5, 0]} hidden>
      <Image skin="bubble" width="100%" height="100%" />
      <Text name="title" style="body" size={26} x={18} width={294} y={10} height={72} align="center" fit="shrink" />
    </Component>
  </Component>
);

// The offer of entries.

export const SkillItem = () => card();

/**
 * The two pages of `kind` differ only in the headline; the three cards are the same elements in
 * both, so whoever fills them need not know which page is on. The longer headline shrinks to fit
 * its 480 by 56 box. The empty stack at the end is a counterweight: the column is centred as a
 * whole, so its height of 96 and one gap of 30 push the band and the cards up by half of that, 63.
 * Removing it would let them sink to the exact middle.
 */
export const SkillSelect = () => (
  <Component width={800} height={1600} opaque controllers={{ kind: ['offer', 'kept'] }}>
    <Image skin="white" tint="black" alpha={0.62} width="100%" height="100%" />
    <Column gap={30} width="100%" height="100%" justify="center">
      <Stack width={520} height={76} overflow>
        <Leaves band={520} float />
        <Image skin="bandOrange" width={520} height={76} />
        <Text style="title" width={480} align="center" single only={{ kind: 'offer' }}>
          {{ sc: '选择一项技能', en: 'Choose a Skill' }}
        </Text>
        <Text style="title" width={480} height={56} align="center" fit="shrink" single only={{ kind: 'kept' }}>
          {{ sc: '上一场战斗保留的技能', en: 'Kept from your last battle' }}
        </Text>
      </Stack>
      <Row gap={12}>
        <Use name="Skill1" of={SkillItem} />
        <Use name="Skill2" of={SkillItem} />
        <Use name="Skill3" of={SkillItem} />
      </Row>
      <Stack width={10} height={96} />
    </Column>
  </Component>
);

/** A monster that the player has not met before; a boss comes with more noise. */
export const MonsterDesc = () => (
  <Component width={660} height={170} touch={false} controllers={{ kind: ['normal', 'boss'] }}>
    <Image skin="tip" x={0} y={20} width={660} height={140} />
    <Image skin="bandRed" x={0} y={20} width={660} height={140} alpha={0.9} only={{ kind: 'boss' }} />
    <Spine name="Figure" x={92} y={96} scale={0.9} on={{ kind: { boss: { scale: 0.58, y: 88 } } }} />
    <Text name="title" style="light" size={30} x={190} width={446} y={44} height={106} align="left" fit="shrink" />
    <Stack x={190} y={0} width={130} height={40} skin="bandRed" only={{ kind: 'boss' }}>
      <Text style="level" single>
        {{ sc: '首领', en: 'BOSS' }}
      </Text>
    </Stack>
    <Stack x={190} y={0} width={130} height={40} skin="bandGreen" only={{ kind: 'normal' }}>
      <Text style="level" single>
        {{ sc: '新僵尸', en: 'New!' }}
      </Text>
    </Stack>
  </Component>
);

// The strip of days.

export const RoundItem = () => (
  <Component width={128} height={150} touch={false} controllers={{ showCtrl: ['off', 'on'] }}>
    <Loader
      name="Flag"
      src="Battle/RiLi"
      size={64}
      x={32}
      y={8}
      on={{ showCtrl: { on: { scale: 1.25 } } }}
      pivot={[0.5, 0.6]}
    />
    <Image skin="white28" tint="tan" size={26} x={51} y={84} />
    <Image skin="white28" tint="gold" size={18} x={55} y={88} only={{ showCtrl: 'on' }} />
    <Text
      name="DayOff"
      style="lightSmall"
      width={124}
      x={2}
      y={114}
      height={32}
      align="center"
      fit="shrink"
      single
      only={{ showCtrl: 'off' }}
    />
    <Text
      name="DayOn"
      style="gold"
      size={28}
      width={124}
      x={2}
      y={112}
      height={36}
      align="center"
      fit="shrink"
      single
      only={{ showCtrl: 'on' }}
    />
  </Component>
);

/**
 * Runs behind the dots of the days and has to stay level with them. Its middle is at 88 + 9 = 97,
 * the same as that of the large dot in `RoundItem` (84 + 13) and of the small gold one (88 + 9),
 * because the list starts at y 0. It comes before the list in `RoundProgress` so that the dots are
 * drawn over it. Move one of these heights and the others must follow. The fill keeps 3 clear on
 * every side, so the trough shows as a rim.
 */
const DayBar = () => (
  <Component name="Bar" kind="progress" width={640} height={18} x={0} y={88} skin="trough" progress={{ title: 'none' }}>
    <Image name="bar" skin="barOrange" x={3} right={3} y={3} bottom={3} />
  </Component>
);

/**
 * Five items of 128 fill the width of 640 exactly. In `move` the list and the bar slide by the
 * same 70 with the same time and easing, since otherwise the dots would drift along the bar. The
 * last fade changes nothing to be seen: starting at 1.4, long after the slide ends at 0.5, it
 * makes the transition last that long. Clipping is off because the flag of the current day grows
 * by a quarter around a point at 0.6 of its height: its top goes from 8 to -1.6, just above the
 * list.
 */
export const RoundProgress = () => (
  <Component
    width={640}
    height={150}
    touch={false}
    transitions={{
      move: [
        shift('List', [70, 0], [0, 0], { time: 0.5, ease: 'cubicOut' }),
        shift('Bar', [70, 0], [0, 0], { time: 0.5, ease: 'cubicOut' }),
        fade('List', 0, 1, { time: 0.3 }),
        fade('List', 1, 1, { at: 1.4, time: 0 }),
      ],
    }}
  >
    <DayBar />
    <List
      name="List"
      item={RoundItem}
      layout="row"
      scroll="none"
      select="none"
      clip={false}
      x={0}
      y={0}
      width={640}
      height={150}
    />
  </Component>
);

/**
 * The strip sits in the middle of the panel: 60 on the left, 640 of its own and 60 on the right
 * make 760. The goal is anchored on the right and grows leftwards beside its icon, which takes 18
 * to 54 from the edge, so 6 remain between them. Its box ends at y 44 and flags of normal size
 * begin at 46 (38 + 8), which leaves no space for a taller text. The `round_info` transition of
 * `BattleView` moves this panel as a whole and does not start the strip's own `move`.
 */
export const RoundInfo = () => (
  <Component width={760} height={196} touch={false}>
    <Image skin="panelNight" width="100%" height="100%" />
    <Text
      name="Goal"
      style="hint"
      size={24}
      color="hintLight"
      right={60}
      y={10}
      width={340}
      height={34}
      align="right"
      fit="shrink"
      single
    />
    <Image name="QiZi" src="Battle/MuBiaoicon" size={36} right={18} y={9} />
    <Use name="Progress" of={RoundProgress} x={60} y={38} />
  </Component>
);

// Buttons.

/** The supply card, which makes battles faster. */
export const ActBtn = () => (
  <Component kind="button" width={96} height={96} opaque>
    <Image skin="buttonPurple" width="100%" height="100%" />
    <Spine name="Show" x={48} y={70} />
    <Text style="lightSmall" bottom={-12} width={110} x={-7} align="center">
      {{ sc: '加速', en: 'Faster' }}
    </Text>
  </Component>
);

/**
 * Shares its place with `ActBtn`: `BattleView` puts both at x 140 and bottom 126, the same size
 * and hidden at first, so only one of them should be shown at a time. The caption is wider than
 * the button, and its x of -7 centres it, as (96 - 110) / 2 = -7; it hangs 12 below the edge, just
 * as the advert sign juts out at the corner. The "X3" has no name and is fixed here, so a
 * different speed means changing this text.
 */
export const FreeSpeedBtn = () => (
  <Component kind="button" width={96} height={96} opaque>
    <Image skin="buttonGreen" width="100%" height="100%" />
    <Text style="lightBig" size={44} width="100%" y={14} align="center">
      X3
    </Text>
    <Image sign="advert" size={36} right={-6} y={-8} />
    <Text style="lightSmall" bottom={-12} width={110} x={-7} align="center">
      {{ sc: '试用', en: 'Try it' }}
    </Text>
    <Effect name="Eff" x={48} y={48} />
  </Component>
);

/** A clown with a present, for who merges a lot in one go. */
export const FreeBoxAnim = () => (
  <Component
    width={470}
    height={220}
    transitions={{
      show_talk: [
        show('Talk'),
        zoom('Talk', 0, 1, { at: 0.3, time: 0.35, ease: 'backOut' }),
        zoom('BoxBtn', 0.4, 1, { time: 0.4, ease: 'backOut' }),
        fade('Talk', 1, 1, { time: 0 }),
        fade('Talk', 1, 0, { at: 4.2, time: 0.3 }),
        hide('Talk', 4.5),
      ],
    }}
  >
    <Component name="BoxBtn" kind="button" width={150} height={150} right={0} bottom={0} pivot={[0.5, 1]} opaque>
      <Effect name="Eff" x={75} y={75} />
      <Spine name="Show" x={75} y={140} />
    </Component>
    <Stack name="Talk" x={0} y={0} width={330} height={130} pivot={[0.95, 1]} hidden touch={false}>
      <Image skin="bubble" width={330} height={130} />
      <Text style="body" size={24} width={296} height={108} align="center" fit="shrink">
        {{
          sc: '嘿，朋友！这一串合成真漂亮，奖励归你',
          en: 'Hey, my friend! That chain of merges has earned you a reward',
        }}
      </Text>
    </Stack>
  </Component>
);

/**
 * Later children lie over earlier ones, so `Mask` stays last to cover everything when it is shown.
 * Transitions that end in `hide` place it exactly where the fade or slide is over: `round_info`
 * fades from 2.2 for 0.3 and hides at 2.5. `show_save_skill` then sets the alpha back to 1, or the
 * next plain showing would be invisible. `monster_tip` slides by 780 because the box of 660 at x
 * 70 is then fully outside the 800 on either side. `StepCounter` is a constant declared below, so
 * this function must not be called while the module is still loading.
 */
export const BattleView = () => (
  <View
    layout="stack"
    controllers={{ battle_state: ['1', '2', '3', '4'] }}
    transitions={{
      show_save_skill: [
        sound('audio/huodedaoju'),
        fade('SkillSelect', 0, 1, { time: 0.2 }),
        fade('SkillSelect', 1, 0, { at: 2.2, time: 0.3 }),
        hide('SkillSelect', 2.5),
        fade('SkillSelect', 1, 1, { at: 2.5, time: 0 }),
      ],
      remain_step_tip: appear('RemainStepTip', 1.3),
      monster_tip: [
        show('MonterDesc'),
        shift('MonterDesc', [-780, 0], [0, 0], { time: 0.45, ease: 'backOut' }),
        shift('MonterDesc', [0, 0], [780, 0], { at: 2.9, time: 0.3, ease: 'quadIn' }),
        hide('MonterDesc', 3.2),
      ],
      get_skill_tip: GET_SKILL_TIP,
      round_info: [
        show('RoundInfo'),
        fade('RoundInfo', 0, 1, { time: 0.2 }),
        shift('RoundInfo', [0, 60], [0, 0], { time: 0.35, ease: 'backOut' }),
        fade('RoundInfo', 1, 0, { at: 2.2, time: 0.3 }),
        hide('RoundInfo', 2.5),
      ],
      new_player_tip: appear('NewPlayerTip', 4),
    }}
  >
    <Effect name="BGEffect" />
    <Component name="HarmRoot" x={0} right={0} y={0} bottom={0} touch={false} />

    <BaseBars />

    <Stack width={800} height={240} y={0}>
      <Row width={290} height={72} x={255} y={18} justify="center" gap={8} skin="bandOrange">
        <Text style="light">{{ sc: '第', en: 'Day' }}</Text>
        <Text name="RoundNum" style="gold" size={40} room="30" align="center" single />
        <Text name="RoundMax" style="light" size={30} room="/ 30" single />
        <Text style="light">{{ sc: '天', en: ' ' }}</Text>
      </Row>

      <StepCounter />
    </Stack>

    <RoundButton name="PauseBtn" src="Battle/ZanTing" x={20} y={18} />
    <SpeedButton />
    <RoundButton name="HarmInfoBtn" src="Battle/ShangHai" skin="buttonBlue" right={20} y={124} />
    <RoundButton name="SpCellBtn" src="Battle/TeShu" skin="buttonGreen" x={35} bottom={130} />
    <Use name="FreeSpeedBtn" of={FreeSpeedBtn} x={140} bottom={126} hidden />
    <Use name="ActApeedBtn" of={ActBtn} x={140} bottom={126} hidden />
    <Use name="FreeBoxAnim" of={FreeBoxAnim} right={14} bottom={120} hidden only={{ battle_state: '1' }} />

    {/* Before the house: what it tells of comes from above. */}
    <Stack width={800} height={400} bottom={0}>
      <Use name="MonterDesc" of={MonsterDesc} x={70} y={2} hidden />
      <Use name="RoundInfo" of={RoundInfo} x={20} y={122} hidden />
    </Stack>
    <Stack width={800} height={500} y={0}>
      <Tip name="RemainStepTip" y={234} height={76}>
        <Text
          name="title"
          style="gold"
          size={36}
          width="100%"
          align="center"
          room={{ sc: '剩余5步', en: 'Moves left: 5' }}
          single
        />
      </Tip>
    </Stack>

    <Offer />
    <Stack width={800} height={1600}>
      <Tip name="NewPlayerTip" y={1296} height={84}>
        <Text style="light" size={28} width={600} align="center">
          {{ sc: '三个一组不够劲？试试五个连成一线！', en: 'Not strong enough? Try merging five at once' }}
        </Text>
      </Tip>
    </Stack>
    <Component name="Mask" x={0} right={0} y={0} bottom={0} opaque hidden />
  </View>
);

/** The moves that are left, and the way into the fight before they are used up. */
const StepCounter = () => (
  <Component
    name="StepInfo"
    width={430}
    height={112}
    x={185}
    y={112}
    only={{ battle_state: '1' }}
    transitions={{
      tip_anim: [
        show('AddTip'),
        sound('audio/sanxiao'),
        fade('AddTip', 1, 1, { time: 0 }),
        shift('AddTip', [0, 36], [0, 0], { time: 0.3, ease: 'backOut' }),
        zoom('title', 1.5, 1, { time: 0.35, ease: 'backOut' }),
        fade('AddTip', 1, 0, { at: 1.2, time: 0.3 }),
        hide('AddTip', 1.5),
      ],
    }}
  >
    <Image skin="panelPlain" width="100%" height="100%" />
    <Image src="Battle/BuShu" size={56} x={16} y={26} />
    <Text
      name="title"
      style="huge"
      size={58}
      x={74}
      y={16}
      width={140}
      height={72}
      align="center"
      single
      pivot={[0.5, 0.5]}
    />
    <Button name="JumpStepBtn" kind="green" width={190} height={80} right={14} y={16}>
      {{ sc: '开 战', en: 'Fight!' }}
    </Button>
    <Text
      name="AddTip"
      style="gold"
      size={50}
      x={-104}
      y={26}
      width={100}
      height={60}
      align="center"
      room="+9"
      single
      hidden
      touch={false}
    />
  </Component>
);
