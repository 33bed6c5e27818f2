import { Component, Image, Line, Loader, RichText, Stack, type UiNode } from '#uic';

/** A gene on the disc of its quality, with its level and its hero. A level without an outline needs the `plate`. */
export const GeneIcon = ({
  size,
  plate,
  ...place
}: {
  size: number;
  plate?: boolean;
  x?: number;
  y?: number;
}): UiNode => (
  <Stack width={size} height={size} {...place}>
    <Loader name="Bg" size={size} />
    <Loader name="Icon" size={Math.round(size * 0.68)} />
    <Loader name="AttrIcon" size={Math.round(size * 0.42)} x={-8} y={-6} />
    {plate ? <Image skin="tip" right={-18} bottom={-4} width={72} height={36} /> : null}
    <Line
      name="Lv"
      style="count"
      size={Math.max(24, Math.round(size / 6))}
      right={-10}
      bottom={-4}
      width={90}
      align="right"
    />
  </Stack>
);

export const Material = (): UiNode => (
  <Component kind="label" width={170} height={52} skin="labelDark" layout="row" padding={[0, 14, 0, 6]} touch={false}>
    <Loader name="icon" size={46} />
    <Line name="title" style="light" grow />
  </Component>
);

/** One tier of a suit: what it gives, on cream or on a dark tip. */
export const SuitRow = ({ width, dark = false }: { width: number; dark?: boolean }): UiNode => (
  <Component width={width} height={108}>
    <Loader name="Icon" x={6} size={72} />
    <Line
      name="Name"
      style={dark ? 'gold' : 'hint'}
      size={26}
      x={90}
      y={2}
      width={dark ? 160 : 400}
      height={36}
      align="left"
    />
    {dark ? (
      <Line
        name="Lock"
        style="lightSmall"
        color="badLight"
        x={256}
        y={2}
        width={width - 262}
        height={36}
        align="right"
      />
    ) : null}
    <RichText
      name="Word"
      color={dark ? 'white' : 'ink'}
      size={24}
      x={90}
      y={38}
      width={width - 96}
      height={66}
      align="left"
      valign="top"
      fit="shrink"
    />
  </Component>
);
