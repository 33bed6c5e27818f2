/*
 * Builds the rows that show what each box gains with its level: Gains lists ShowItem rows, and
 * each of those lists AddItem cells.
 */
import { Cell, Component, Effect, List, Loader, Text } from '#uic';

// A package that uses `Gains` also exports the two components.

export const AddItem = () => (
  <Component width={190} height={120}>
    <Cell name="Cell" x={0} y={0} count={false} click={false} />
    <Text name="Num" style="good" size={34} x={122} y={36} width={68} height={48} align="left" fit="shrink" single />
    <Effect name="Light" x={60} y={60} />
  </Component>
);

/**
 * The note and the list lie over the same area, so a row shows one or the other. Two cells of 190
 * and a gap of 14 take 394 of the list's 400.
 */
export const ShowItem = () => (
  <Component width={628} height={176}>
    <Loader name="Bg" width={628} height={176} fill="stretch" />
    <Loader name="Icon" x={20} y={12} size={150} />
    <List
      name="List"
      item={AddItem}
      layout="row"
      gap={14}
      scroll="none"
      select="none"
      clip={false}
      x={206}
      y={28}
      width={400}
      height={120}
    />
    <Text name="NoAddShow" size={28} x={206} y={60} width={400} height={56} align="center" fit="shrink" single>
      {{ sc: '暂无加成', en: 'No extras yet' }}
    </Text>
  </Component>
);

/**
 * The height fits three rows without scrolling: 3 × 176 plus 2 gaps of 12 is 552.
 */
export const Gains = () => (
  <List name="List" item={ShowItem} gap={12} scroll="none" select="none" width={628} height={552} />
);
