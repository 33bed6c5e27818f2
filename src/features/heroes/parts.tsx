import { Component, Image, type Kids, Loader, Row, type Say, Stack, Text, type UiNode } from '#uic';

// What the packages about heroes, genes and weapons share.

/** A skill's icon in its frame. */
export const SkillIcon = ({ size, children }: { size: number; children?: Kids }): UiNode => (
  <Stack width={size} height={size}>
    <Loader name="Frame" src="CommonAtlas/PinZhi1" size={size} fill="stretch" />
    <Loader name="Icon" size={Math.round(size * 0.76)} />
    {children}
  </Stack>
);

export const SmallHead = (): UiNode => (
  <Component width={40} height={40} touch={false}>
    <Loader name="Icon" size={40} />
  </Component>
);

/** Lies behind a tip: a tap anywhere closes it. */
export const TapAway = (): UiNode => <Component name="BtnClose" x={0} right={0} y={0} bottom={0} opaque />;

/** A heading between two lines. */
export const Divider = ({ width, children }: { width: number; children: Say }): UiNode => (
  <Row width={width} height={40} gap={16}>
    <Image skin="label" grow height={4} />
    <Text style="hint">{children}</Text>
    <Image skin="label" grow height={4} />
  </Row>
);

/** A tab that hangs from the lower edge of a window. */
export const HangingTab = ({
  children,
  controllers,
}: {
  children: Kids;
  controllers?: Record<string, string[]>;
}): UiNode => (
  <Component
    kind="button"
    press="none"
    width={240}
    height={88}
    opaque
    controllers={{ button: ['up', 'down'], ...controllers }}
  >
    <Image skin="tab" flip="y" x={0} y={0} width={240} height={74} only={{ button: 'up' }} />
    <Image skin="tabOn" flip="y" x={0} y={0} width={240} height={88} only={{ button: 'down' }} />
    {children}
  </Component>
);

export const Star = (): UiNode => (
  <Component width={40} height={40} touch={false}>
    <Image sign="star" size={40} />
  </Component>
);
