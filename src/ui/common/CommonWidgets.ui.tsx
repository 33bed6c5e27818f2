/*
 * Builds small widgets out of the markup elements of `#uic`: a red dot, a time label, an advert
 * button, a flying coin and progress bars. Each is a function without parameters that returns a
 * fresh tree and keeps no state. The bars come from one shared factory, which takes only the skin
 * of the filling.
 */
import { Component, Image, Loader, Stack, Text } from '#uic';
import type { SkinName } from '../../../art/theme';

export const RedPoint = () => (
  <Component width={30} height={30} touch={false}>
    <Stack name="GpPoint" width={30} height={30}>
      <Image sign="redDot" size={30} />
    </Stack>
  </Component>
);

/**
 * The text shows on both pages of `plate`; the dark background belongs to the page `dark` alone.
 */
export const TimeMeter = () => (
  <Component kind="label" width={220} height={32} touch={false} controllers={{ plate: ['none', 'dark'] }}>
    <Image skin="labelDark" width="100%" height="100%" only={{ plate: 'dark' }} />
    <Text name="title" width="100%" style="light" size={24} align="center" single room="00:00:00" />
  </Component>
);

/** Plays an advert; its corner tells how many are left today. */
export const AdvertButton = () => (
  <Component kind="button" width={240} height={84} skin="buttonGreen" layout="row" padding={[0, 16, 8, 16]} gap={6}>
    <Image sign="advert" size={50} />
    <Text name="title" grow height={56} style="buttonGreen" align="center" fit="shrink" single />
    <Stack name="GpNum" width={68} height={34} right={-8} y={-18} skin="bandRed">
      <Text name="NumShow" style="level" width={60} height={30} align="center" fit="shrink" single />
    </Stack>
  </Component>
);

/** A coin that jumps out of a chest and turns into its worth. */
export const FlyIcon = () => (
  <Component width={60} height={60} touch={false} pivot={[0.5, 0.5]} anchor>
    <Loader name="IconShow" size={56} />
    <Text name="ValueShow" style="gold" room="+9999" single />
  </Component>
);

/**
 * Returns a widget function, not a tree. The filling keeps 4 free on every side of the trough, so
 * at 300 by 30 it has 292 by 22.
 */
const bar = (skin: SkinName) => () => (
  <Component kind="progress" width={300} height={30} skin="trough" progress={{ title: 'max' }}>
    <Image name="bar" skin={skin} x={4} right={4} y={4} bottom={4} />
    <Text name="title" width="100%" style="bar" align="center" single room="9999/9999" />
  </Component>
);
/**
 * These five differ only in their skin: a new size or inset in `bar` changes them all.
 */
export const BarGreen = bar('barGreen');
export const BarOrange = bar('barOrange');
export const BarBlue = bar('barBlue');
export const BarRed = bar('barRed');
export const BarPurple = bar('barPurple');
