/*
 * Lays out a popup with an icon and an explanation above a scrolling board of cells. The view's
 * code finds the parts by their names here.
 */
import { Cell, Component, List, Loader, Popup, Row, Stack, Text } from '#uic';

export const CardDebrisItem = () => (
  <Component width={112} height={112}>
    <Cell name="Cell" width={112} height={112} />
  </Component>
);

/**
 * Five cells fit across the list: 5 × 112 plus 4 gaps of 12 is 608, within 610.
 */
export const CardDebrisView = () => (
  <Popup width={720} height={760} gap={14} padding={[72, 36, 44, 36]}>
    <Row width={648} gap={20}>
      <Loader name="Icon" size={120} />
      <Text grow height={110} align="left" fit="shrink">
        {{
          sc: '随机变成下列一位英雄的碎片。灰色的英雄还没有解锁。',
          en: 'Turns into shards of one of these heroes. The gray ones are still locked.',
        }}
      </Text>
    </Row>
    <Stack width={648} height={506} skin="board">
      <List
        name="List"
        item={CardDebrisItem}
        layout="flow"
        gap={[12, 12]}
        width={610}
        height={484}
        select="none"
        virtual
      />
    </Stack>
  </Popup>
);
