import type { SkinName } from '../../../art/theme';
import type { Common, Kids, Say, UiNode } from './node';
import { Column, Image, Loader, Row, Stack, Text } from './primitives';

// Pictures that windows are dressed with; `art/windows.ts` draws them.

const SKIES = {
  day: ['skyDay', 'Lawn/Foot'],
  gold: ['skyGold', 'Lawn/Foot'],
  rose: ['skyRose', 'Lawn/Foot'],
  sea: ['skyDay', 'Sea/Foot'],
  dusk: ['skyDusk', 'Night/Foot'],
  night: ['skyNight', undefined],
} as const satisfies Record<string, readonly [SkinName, string | undefined]>;
export type Sky = keyof typeof SKIES;

/** The width of a sky's frame. */
const EDGE = 5;

interface SceneryProps extends Omit<Common, 'width' | 'height'> {
  width: number;
  height: number;
  sky?: Sky;
  children?: Kids;
}

/** A framed piece of sky and ground, in whose light stands what a window is about. At least 480 wide. */
export function Scenery({ width, height, sky = 'day', children, ...props }: SceneryProps): UiNode {
  const [skin, foot] = SKIES[sky];
  const inner = width - 2 * EDGE;
  const light = sky === 'night' || sky === 'dusk' ? 'Night/Stars' : 'Offer/Rays';
  return (
    <Stack width={width} height={height} skin={skin} {...props}>
      <Image src={light} width={inner} height={height - 2 * EDGE} touch={false} />
      {foot && <Image src={foot} width={inner} height={Math.round(inner * 0.19)} bottom={EDGE} touch={false} />}
      {children}
    </Stack>
  );
}

/** The four first heroes on a lawn: for a window that has only words. */
export const Welcome = ({ width, sky = 'day' }: { width: number; sky?: Sky }): UiNode => (
  <Scenery width={width} height={220} sky={sky}>
    <Row bottom={16} align="end">
      {[3, 1, 2, 4].map((hero) => (
        <Loader src={`loader/icon/hero_big/${hero}`} size={hero < 3 ? 150 : 120} />
      ))}
    </Row>
  </Scenery>
);

/** Leaves at both ends of a title's band, which is so wide. They belong behind it. */
export const Leaves = ({ band, ...props }: Common & { band: number }): UiNode => (
  <Row gap={band - 36} justify="center" touch={false} {...props}>
    <Image src="CommonAtlas/Leaves" size={84} />
    <Image src="CommonAtlas/Leaves" size={84} flip="x" />
  </Row>
);

/** Faint flowers along the lower edge of the panel that it stands in. */
export const Meadow = ({ inset = 14 }: { inset?: number }): UiNode => (
  <Loader
    src="loader/window/meadow"
    fill="stretch"
    x={inset}
    right={inset}
    bottom={inset + 5}
    height={160}
    touch={false}
  />
);

interface EmptyProps {
  name: string;
  /** A picture of what is missing. */
  of: string;
  hidden?: boolean;
  children: Say;
}

/** Says why a list is empty, in the middle of what it stands in: a snail dreams of what is missing. */
export const Empty = ({ name, of, hidden = false, children }: EmptyProps): UiNode => (
  <Stack name={name} x={0} right={0} y={0} bottom={0} touch={false} hidden={hidden}>
    <Column gap={16}>
      <Stack width={400} height={300}>
        <Image src="Empty/Nap" width={400} height={300} />
        <Image src={of} size={88} x={268} y={28} />
      </Stack>
      <Text style="note" size={30} width={560} height={90} align="center" valign="top" fit="shrink">
        {children}
      </Text>
    </Column>
  </Stack>
);
