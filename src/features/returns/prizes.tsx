import { List, Stack, type UiNode } from '#uic';

/** The items that a window offers; `children` stand where they would be. */
export const Prizes = ({ children }: { children?: UiNode }) => (
  <Stack width={628} height={180} skin="board">
    <List
      name="List"
      item="CommonItem/ItemCell"
      layout="flow"
      gap={[14, 14]}
      align="center"
      valign="middle"
      select="none"
      virtual
      width={600}
      height={150}
    />
    {children}
  </Stack>
);
