/*
 * Builds a drop-down from three parts: the closed box, the list it opens and the row used in it.
 * The box's title stops 60 short of the right edge, which clears the arrow's 32 + 16 = 48.
 */
import { Component, Image, List, Text } from '#uic';

/** Chooses one of several; the list opens below it. */
export const ComboBox = () => (
  <Component
    kind="combo"
    width={300}
    height={64}
    skin="input"
    combo={{ dropdown: ComboList, item: ComboItem, rows: 6 }}
  >
    <Text name="title" x={18} right={60} y={8} height={46} align="left" fit="shrink" single />
    <Image src="CommonComboBox/XiaLa" size={32} right={16} y={16} />
  </Component>
);

/**
 * As wide as the box. The margins leave 300 - 2 × 8 = 284, exactly the width of a ComboItem, so
 * change them together.
 */
export const ComboList = () => (
  <Component width={300} height={260} skin="tipLight" opaque>
    <List
      name="list"
      item={ComboItem}
      x={8}
      right={8}
      y={8}
      bottom={8}
      layout="column"
      gap={4}
      scroll="y"
      select="single"
    />
  </Component>
);

export const ComboItem = () => (
  <Component kind="button" press="none" width={284} height={56} opaque controllers={{ button: ['up', 'down'] }}>
    <Image skin="rowOn" width="100%" height="100%" only={{ button: 'down' }} />
    <Text name="title" x={16} right={16} y={6} height={42} align="left" fit="shrink" single rich />
  </Component>
);
