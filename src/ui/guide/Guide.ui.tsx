import { Component, fade, Graph, Holder, Image, Loader, Text, Use, View, zoom } from '#uic';

/** Where the finger's tip is in its picture. */
const TIP = [0.42, 0.07] as const;
const SIZE = 124;

const press = [
  zoom('Hand', 1.15, 0.95, { time: 0.3, ease: 'sineInOut' }),
  zoom('Hand', 0.95, 1.15, { at: 0.3, time: 0.6, ease: 'sineInOut' }),
  zoom('EffectShow', 0.2, 1.5, { at: 0.25, time: 0.45 }),
  fade('EffectShow', 0, 0.9, { time: 0.26 }),
  fade('EffectShow', 0.9, 0, { at: 0.26, time: 0.44 }),
];

/** Its tip is where the component stands. */
export const Finger = () => (
  <Component width={0} height={0} transitions={{ press: { tracks: press, auto: true, repeat: -1 } }}>
    <Graph
      name="EffectShow"
      shape="ellipse"
      color="white"
      width={90}
      height={90}
      x={-45}
      y={-45}
      pivot={[0.5, 0.5]}
      alpha={0}
    />
    <Image name="Hand" sign="finger" size={SIZE} x={-SIZE * TIP[0]} y={-SIZE * TIP[1]} pivot={TIP} />
  </Component>
);

/** A tip, with the hero who says it on the left or on the right. */
const Word = ({ name, left }: { name: string; left: boolean }) => (
  <Component name={name} kind="label" width={660} height={120} touch={false}>
    <Image skin="tipLight" width="100%" height="100%" />
    <Loader src="loader/icon/role/11" size={150} x={left ? -6 : 516} y={-40} />
    <Text name="title" style="heading" x={left ? 136 : 24} width={500} y={8} height={100} align="center" fit="shrink" />
  </Component>
);

export const GuideView = () => (
  <View layout="stack">
    <Graph name="Shade" color="black" opacity={0.6} width="100%" height="100%" touch={false} />
    <Component name="Block" x={0} right={0} y={0} bottom={0} opaque />
    <Holder name="Parent" x={0} y={0} touch={false} />
    <Word name="Word1" left />
    <Word name="Word2" left={false} />
    <Use name="Finger" of={Finger} touch={false} />
  </View>
);
