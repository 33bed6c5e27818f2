/*
 * Lays out the popup that lists the relics already found. The list and the notice for an empty one
 * lie on the same board, and the view class decides whether the notice shows.
 */
import { Button, Empty, List, Popup, Stack, Text } from '#uic';
import { RelicCard } from './parts';

/**
 * The popup that offers relics has an item of this same name; just the offered flag differs.
 */
export const BonfireSelectItem = () => <RelicCard offered={false} />;

export const LoseTempleRemainsView = () => (
  <Popup title={{ sc: '遗 物', en: 'Relics' }} width={730} height={1050} gap={14} padding={[76, 36, 44, 36]}>
    <Text style="heading">{{ sc: '已获得遗物', en: 'Found on this climb' }}</Text>
    <Stack width={658} height={760} skin="board">
      <List
        name="list"
        item={BonfireSelectItem}
        layout="flow"
        columns={3}
        gap={4}
        padding={[8, 0]}
        width={638}
        height={750}
        select="none"
        virtual
      />
      <Empty name="Empty" of="LoseTemple/ShiJian3">
        {{ sc: '还没有遗物，在地图上找找这样的罐子吧', en: 'No relics yet. Look for urns like this on the map.' }}
      </Empty>
    </Stack>
    <Button name="BtnClose" width={280}>
      {{ sc: '继续冒险', en: 'Continue' }}
    </Button>
  </Popup>
);
