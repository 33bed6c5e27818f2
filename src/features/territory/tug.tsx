import { Component, Head, Image, Loader, Stack, Text, Use } from '#uic';

/** A resource in its crate. A package with a `Tug` exports it, too. */
export const ButtonRes = () => (
  <Component kind="button" width={88} height={96} opaque>
    <Image src="Territory/Crate" x={2} y={30} width={84} height={62} />
    <Loader name="icon" x={11} y={-4} size={66} />
    <Text name="title" style="level" x={4} y={60} width={80} height={30} align="center" single />
  </Component>
);

type Place = readonly [x: number, y: number];

/** The carts of one side around a point: the owner's (1) stand left of the resource, an attacker's (2) right of it. */
const Carts = ({ side, at: [x, y], slope }: { side: 1 | 2; at: Place; slope: number }) => (
  <Stack name={`GpShow${side}`} x={x - 40} y={y - 52} width={80} height={92} touch={false}>
    <Head name={`HeadShow${side}`} x={16} y={0} width={48} height={48} />
    <Image src={`Territory/Cart${side}`} x={2} y={26} size={76} />
    <Text
      name={`NumShow${side}`}
      style="gold"
      x={side === 1 ? -8 : 56}
      y={6}
      width={32}
      height={38}
      align="center"
      single
    />
    <Image
      name={`ArrowShow${side}`}
      sign="arrowNext"
      x={side === 1 ? -34 : 76}
      y={side === 1 ? 50 + slope : 50 - slope}
      size={38}
      angle={(side === 1 ? 180 : 0) - slope}
      pivot={[0.5, 0.5]}
    />
  </Stack>
);

/** A resource around a point, with the carts of both sides. `slope` is that of the track, in degrees. */
export const Tug = ({ at: [x, y], slope = 0 }: { at: Place; slope?: number }) => {
  const [dx, dy] = [
    Math.round(84 * Math.cos((slope * Math.PI) / 180)),
    Math.round(84 * Math.sin((slope * Math.PI) / 180)),
  ];
  return (
    <>
      <Carts side={2} at={[x + dx, y - dy]} slope={slope} />
      <Use name="BtnRes" of={ButtonRes} x={x - 44} y={y - 56} />
      <Carts side={1} at={[x - dx, y + dy]} slope={slope} />
    </>
  );
};
