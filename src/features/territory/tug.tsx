import { Component, Head, Image, Loader, Stack, Text, Use } from '#uic';

/** A resource in its crate. A package with a `Tug` exports it, too. */
export const ButtonRes = () => (
  <Component kind="button" width={80} height={80} opaque>
    <Image src="Territory/Crate" x={1} y={24} width={78} height={56} />
    <Loader name="icon" x={12} y={-2} size={56} />
    <Text name="title" style="level" size={24} x={0} y={49} width={80} height={32} align="center" single />
  </Component>
);

type Place = readonly [x: number, y: number];

/** The carts of one side around a point: the owner's (1) stand left of the resource, an attacker's (2) right of it. */
const Carts = ({ side, at: [x, y], slope }: { side: 1 | 2; at: Place; slope: number }) => (
  <Stack name={`GpShow${side}`} x={x - 34} y={y - 46} width={68} height={88} touch={false}>
    <Head name={`HeadShow${side}`} x={side === 1 ? 24 : 2} y={0} width={42} height={42} />
    <Image src={`Territory/Cart${side}`} x={1} y={26} size={66} />
    <Text
      name={`NumShow${side}`}
      style="gold"
      x={side === 1 ? 0 : 44}
      y={2}
      width={24}
      height={38}
      align="center"
      single
    />
    <Image
      name={`ArrowShow${side}`}
      sign="arrowNext"
      x={side === 1 ? -24 : 58}
      y={side === 1 ? 48 + slope * 0.7 : 48 - slope * 0.7}
      size={34}
      angle={(side === 1 ? 180 : 0) - slope}
      pivot={[0.5, 0.5]}
    />
  </Stack>
);

/** A resource around a point, with the carts of both sides. `slope` is that of the track, in degrees. */
export const Tug = ({ at: [x, y], slope = 0 }: { at: Place; slope?: number }) => {
  const [dx, dy] = [
    Math.round(87 * Math.cos((slope * Math.PI) / 180)),
    Math.round(87 * Math.sin((slope * Math.PI) / 180)),
  ];
  return (
    <>
      <Carts side={2} at={[x + dx, y - dy]} slope={slope} />
      <Use name="BtnRes" of={ButtonRes} x={x - 40} y={y - 40} />
      <Carts side={1} at={[x - dx, y + dy]} slope={slope} />
    </>
  );
};
