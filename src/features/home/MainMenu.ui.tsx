/*
 * Lays out the tab bar at the bottom of the home screens. A tab's `button` controller chooses
 * between two full sets of background, picture and title, so the `up` and `down` parts don't show
 * together. The lock strip and the red dot stand outside that choice and can appear in either
 * state.
 */
import { Component, Image, List, Loader, RedPoint, Row, Text, Use, View } from '#uic';

/**
 * The list is five of these wide, 800. The offsets of the pictures are plain numbers that centre
 * them for 160 only, 42 + 76 + 42 and 26 + 108 + 26, so they must change along with it.
 */
const TAB = 160;

/** A tab's picture. */
export const IconItem = () => (
  <Component width={104} height={104} touch={false}>
    <Loader name="IconShow" width="100%" height="100%" />
  </Component>
);

/** The chosen tab stands out of the bar. */
export const TabItem = () => (
  <Component kind="button" width={TAB} height={170} press="none" opaque controllers={{ button: ['up', 'down'] }}>
    <Image skin="menu" x={0} y={44} width={TAB} height={126} only={{ button: 'up' }} />
    <Image skin="menuOn" x={0} y={20} width={TAB} height={150} only={{ button: 'down' }} />
    <Use name="IconNormal" of={IconItem} x={42} y={53} width={76} height={76} only={{ button: 'up' }} />
    <Use name="IconSelect" of={IconItem} x={26} y={4} width={108} height={108} only={{ button: 'down' }} />
    <Text
      name="TitleNormal"
      style="lightSmall"
      x={4}
      y={126}
      width={TAB - 8}
      height={36}
      align="center"
      fit="shrink"
      single
      only={{ button: 'up' }}
    />
    <Text
      name="TitleSelect"
      style="light"
      size={28}
      x={4}
      y={116}
      width={TAB - 8}
      height={44}
      align="center"
      fit="shrink"
      single
      only={{ button: 'down' }}
    />
    <Row name="GpLock" x={4} y={-4} width={TAB - 8} height={54} gap={2} justify="center" skin="labelDark">
      <Image sign="lock" size={36} />
      <Text name="LockShow" style="level" size={19} width={TAB - 58} height={48} align="center" fit="shrink" />
    </Row>
    <RedPoint name="RedPoint" right={20} y={44} />
  </Component>
);

/**
 * The plate is 126 high and the list 170; the 44 above the plate are where a chosen tab rises. The
 * lock strip begins at y = -4, outside the list, and would lose its upper edge if the list
 * clipped.
 */
export const MainMenu = () => (
  <View layout="column" justify="end">
    <Image skin="menu" x={0} right={0} bottom={0} height={126} />
    <List name="List" item={TabItem} layout="row" width={TAB * 5} height={170} scroll="none" clip={false} />
  </View>
);
