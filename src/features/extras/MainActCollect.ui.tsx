import { Image, List, Stack, View } from '#uic';
import { ItemActL } from '../home/Main.ui';

export const ItemAct = () => <ItemActL />;

/** Code sizes the grid for its members, and moves it beside their folder. */
export const MainActCollectView = () => (
  <View layout="stack">
    <Stack name="GpList" x={200} y={400} width={395} height={454}>
      <Image name="bg" skin="tipLight" x={0} y={0} width={395} height={454} />
      <List
        name="List"
        item={ItemAct}
        layout="flow"
        gap={[15, 20]}
        padding={[10, 2]}
        select="none"
        x={20}
        y={14}
        width={355}
        height={426}
      />
    </Stack>
  </View>
);
