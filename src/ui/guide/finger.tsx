import { fade, Graph, Image, zoom } from '#uic';

/** Where the finger's tip is in its picture. */
const TIP = [0.42, 0.07] as const;
const SIZE = 104;

/** A hand whose tip is at the component's origin, over the ring that its tap makes. */
export const Pointing = () => (
  <>
    <Graph
      name="Ring"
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
  </>
);

/** One tap of it. */
export const TAP = [
  zoom('Hand', 1.15, 0.95, { time: 0.3, ease: 'sineInOut' }),
  zoom('Hand', 0.95, 1.15, { at: 0.3, time: 0.4, ease: 'sineInOut' }),
  zoom('Ring', 0.2, 1.5, { at: 0.25, time: 0.45 }),
  fade('Ring', 0, 0.9, { time: 0.26 }),
  fade('Ring', 0.9, 0, { at: 0.26, time: 0.44 }),
];
