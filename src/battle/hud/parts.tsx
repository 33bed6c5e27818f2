/*
 * Declares the pieces of a battle HUD: round buttons, a tip plate, the offer of entries and the
 * bars at the screen's lower edge. Each is a function that returns a template and holds no state.
 * Parts and animations meet only by name: a step made by `appear` finds its target through the
 * component's `name`, so renaming one side alone breaks the pair.
 */
import {
  Button,
  Component,
  Effect,
  fade,
  hide,
  Image,
  RichText,
  Row,
  shift,
  show,
  sound,
  Stack,
  Text,
  turn,
  Use,
  zoom,
  type Kids,
} from '#uic';
import type { SkinName } from '../../../art/theme';

// What the HUDs of several kinds of battle are made of.

/** A round button with a sign. */
export const RoundButton = ({
  name,
  src,
  skin = 'buttonOrange',
  ...place
}: { name: string; src: string; skin?: SkinName } & Place) => (
  <Component name={name} kind="button" width={88} height={88} opaque {...place}>
    <Image skin={skin} width="100%" height="100%" />
    <Image src={src} size={58} x={15} y={11} />
  </Component>
);
/**
 * Where a button sits. RoundButton spreads these last, after its fixed size, and they hold no
 * width or height, so a caller can move a button but not resize it.
 */
interface Place {
  x?: number;
  y?: number;
  right?: number;
  bottom?: number;
}

/** The battle's speed: "X" and the step. */
export const SpeedButton = () => (
  <Component
    name="AddSpeedBtn"
    kind="button"
    width={88}
    height={88}
    right={20}
    y={18}
    pivot={[0.5, 0.5]}
    opaque
    transitions={{
      speed_btn: [
        sound('audio/yingxiongshengji'),
        zoom('', 1.5, 1, { time: 0.5, ease: 'elasticOut' }),
        turn('', -14, 0, { time: 0.4, ease: 'backOut' }),
      ],
    }}
  >
    <Image skin="buttonOrange" width="100%" height="100%" />
    <Row x={0} y={8} width={88} height={64} justify="center" gap={1}>
      <Text style="buttonOrange">X</Text>
      <Text name="title" style="buttonOrange" size={42} room="3" single />
    </Row>
  </Component>
);

/** A plate that only shows itself, with its words, for a moment. */
export const Tip = ({ name, y, height, children }: { name: string; y: number; height: number; children: Kids }) => (
  <Component name={name} width={640} height={height} x={80} y={y} pivot={[0.5, 0.5]} hidden touch={false}>
    <Image skin="tip" width="100%" height="100%" />
    {children}
  </Component>
);

/**
 * Builds the steps that show the component named `of` and hide it again. `hold` counts from the
 * start, not from the end of the zoom: with 1.5 the plate grows until 0.25, begins to rise and
 * fade at 1.5 and is hidden at 1.8. The instant fade to 1 is needed because the run before ended
 * at 0; without it a second showing would stay invisible. Keep `hold` above 0.25, or the plate
 * leaves while it still grows.
 */
export const appear = (of: string, hold: number) => [
  show(of),
  fade(of, 1, 1, { time: 0 }),
  zoom(of, 0.4, 1, { time: 0.25, ease: 'backOut' }),
  shift(of, [0, 0], [0, -40], { at: hold, time: 0.3, ease: 'quadIn' }),
  fade(of, 1, 0, { at: hold, time: 0.3 }),
  hide(of, hold + 0.3),
];

/**
 * The name must be that of the Tip inside Offer.
 */
export const GET_SKILL_TIP = [...appear('SkillGetTip', 1.5), sound('audio/huodedaoju')];

/** The offer of entries, and the tip that tells what was picked. */
export const Offer = () => (
  <>
    <Use name="SkillSelect" of="SkillSelect" x={0} y={0} width="100%" height="100%" hidden />
    <Stack width={800} height={1600}>
      <Button name="FlushBtn" kind="green" icon="CommonAtlas/GuangGao" width={240} y={1090} hidden>
        {{ sc: '刷 新', en: 'Redraw' }}
      </Button>
      <Tip name="SkillGetTip" y={410} height={120}>
        <RichText
          name="title"
          style="light"
          size={32}
          x={20}
          y={14}
          width={600}
          height={92}
          align="center"
          fit="shrink"
        />
      </Tip>
    </Stack>
  </>
);

/**
 * Starts hidden, so something else has to show it. It sits just above the health bar, which ends
 * at 24 + 40 = 64 from the bottom, 10 below this one. Its middle is at 210 + 190 = 400, where
 * BaseBars puts ExFillEffect; move both together.
 */
const ExBar = () => (
  <Component
    name="ExProgress"
    kind="progress"
    width={380}
    height={30}
    x={210}
    bottom={74}
    skin="trough"
    progress={{ title: 'percent' }}
    hidden
    touch={false}
  >
    <Image name="bar" skin="barBlue" x={4} right={4} y={4} bottom={4} />
    <Image sign="exp" size={48} x={-22} y={-10} />
    <Text name="title" width="100%" style="bar" align="center" single room="100%" />
  </Component>
);

/** Experience and the base's health, at the screen's lower edge. */
export const BaseBars = () => (
  <Stack width={800} height={120} bottom={0}>
    <ExBar />
    <Effect name="ExFillEffect" x={400} bottom={90} />
    <Stack name="HpInfo" width={800} height={120}>
      <Component
        name="HpProgerssBar"
        kind="progress"
        width={380}
        height={40}
        bottom={24}
        skin="trough"
        progress={{ title: 'none' }}
      >
        <Image name="bar" skin="barRed" x={4} right={4} y={4} bottom={4} />
      </Component>
      <Image sign="heart" size={64} x={180} bottom={14} />
      <Text
        name="HpNum"
        style="bar"
        size={24}
        width={300}
        height={36}
        x={250}
        bottom={26}
        align="center"
        single
        room="1000/1000"
      />
      <Effect name="HpEffect" x={400} bottom={44} />
      <Effect name="SubHpEffect" x={400} bottom={44} />
    </Stack>
  </Stack>
);
