/*
 * Lays out the popup in which the player takes one of several relics: a line of text, a single row
 * of cards that does not scroll, and the button that confirms the choice made in the row.
 */
import { Button, List, Popup, Text } from '#uic';
import { RelicCard } from './parts';

export const BonfireSelectItem = () => <RelicCard offered />;

export const LoseTempleRemainsBoxView = () => (
  <Popup title={{ sc: '遗 物', en: 'Relics' }} width={730} height={690} gap={16}>
    <Text style="body" size={28} width={640} height={84} align="center" fit="shrink">
      {{
        sc: '发现了年代不明的遗物，偷偷拿走一个应该没人发现吧',
        en: 'Relics of uncertain age. Surely nobody will miss just one.',
      }}
    </Text>
    <List
      name="list"
      item={BonfireSelectItem}
      layout="row"
      gap={14}
      width={658}
      height={344}
      padding={[10, 0, 0, 0]}
      scroll="none"
      clip={false}
    />
    <Button name="BtnConfirm">{{ sc: '拿 走', en: 'Take it' }}</Button>
  </Popup>
);
