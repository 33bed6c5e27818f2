import { Component, fade, Graph, Holder, Image, Loader, shift, Text, Use, View, zoom } from '#uic';
import { Pointing, TAP } from '../../ui/guide/finger';

/** From one cell of the board to the next. */
const CELL = 116;
/** The tip touches a piece at its lower right, so that its face stays in sight. */
const ASIDE = 30;
const DARK = 0.62;
/** Further than any screen reaches. */
const FAR = 2400;
/** Where the HUD's buttons are; they must not be pressed meanwhile. */
const TOP = 240;

/** Back where it was, in case it is stopped on the way. */
const rest = (at: number) => [shift('Hand', [0, 0], [0, 0], { at, time: 0 }), fade('Hand', 1, 1, { at, time: 0 })];

const drag = (x: number, y: number) => [
  fade('Hand', 0, 1, { time: 0.15 }),
  zoom('Hand', 1.2, 1, { time: 0.25 }),
  shift('Hand', [ASIDE, ASIDE], [ASIDE, ASIDE], { time: 0 }),
  shift('Hand', [ASIDE, ASIDE], [x + ASIDE, y + ASIDE], { at: 0.35, time: 0.6, ease: 'sineInOut' }),
  fade('Hand', 1, 0, { at: 1.05, time: 0.2 }),
  ...rest(1.5),
];

const press = (time: number) => [...TAP, ...rest(time)];

/** Its tip is where the component stands. */
export const GuideFinger = () => (
  <Component
    width={0}
    height={0}
    transitions={{
      click: press(0.9),
      // It plays twice: until there are zombies that can be hurried.
      end: press(2.2),
      up_move: drag(0, -CELL),
      down_move: drag(0, CELL),
      left_move: drag(-CELL, 0),
      right_move: drag(CELL, 0),
    }}
  >
    <Pointing />
  </Component>
);

/** Dark, but for a bright place of the size of two cells in its middle. */
export const GuideShade = () => (
  <Component width={2 * CELL + 2 * FAR} height={CELL + 2 * FAR} mask={{ child: 'Hole', inverted: true }}>
    <Graph color="black" opacity={DARK} width="100%" height="100%" />
    <Graph name="Hole" color="white" radius={18} x={FAR} right={FAR} y={FAR} bottom={FAR} />
  </Component>
);

/** The pages are the kinds of steps; 0 is none. */
export const GuideBlock = () => (
  <Component width={800} height={1600} controllers={{ show: ['0', '1', '2', '3', '4', '5'] }}>
    <Graph color="black" opacity={DARK} width="100%" height="100%" touch={false} only={{ show: ['3', '4'] }} />
    <Component name="Rect" width={2 * CELL} height={CELL} x={284} y={900} touch={false} only={{ show: ['1', '2'] }}>
      <Use name="Shade" of={GuideShade} x={-FAR} right={-FAR} y={-FAR} bottom={-FAR} />
      <Image skin="slotOn" x={-4} right={-4} y={-4} bottom={-4} />
    </Component>
    <Component
      name="Block"
      x={0}
      right={0}
      y={0}
      height={TOP}
      opaque
      only={{ show: ['0', '1', '2', '3', '4'] }}
      on={{ show: { 3: { height: FAR }, 4: { height: FAR } } }}
    />
  </Component>
);

export const GuideWord = () => (
  <Component width={660} height={120}>
    <Image skin="tipLight" width="100%" height="100%" />
    <Loader src="loader/icon/role/11" size={150} x={-6} y={-40} />
    <Text name="title" style="heading" x={150} width={490} y={8} height={100} align="center" fit="shrink" />
  </Component>
);

export const BattleGuideView = () => (
  <View layout="stack">
    <Use name="Block" of={GuideBlock} width="100%" height="100%" />
    <Holder name="Lifted" x={0} y={0} />
    <Use name="Word" of={GuideWord} touch={false} />
    <Use name="ShouZhi" of={GuideFinger} touch={false} />
  </View>
);

export const DragGuideView = () => (
  <View layout="stack">
    <Use name="Block" of={GuideBlock} width="100%" height="100%" touch={false} />
    <Use name="Word" of={GuideWord} touch={false} />
    <Use name="ShouZhi" of={GuideFinger} touch={false} />
  </View>
);
