/*
 * Lays out the popup for browsing chest levels: a row with the level between two arrows, a line of
 * explanation and the gains. The Gains part is shared with the level-up notice, so changes to it
 * show in both.
 */
import { Popup, Row, Text } from '#uic';
import { Arrow } from '../../orders/giftParts';
import { Gains } from './gainParts';

export { AddItem, ShowItem } from './gainParts';

export const ShopBoxRewardView = () => (
  <Popup title={{ sc: '宝箱等级', en: 'Chest Levels' }} width={700} height={880} gap={16}>
    <Row gap={40}>
      <Arrow name="BtnLeft" />
      <Text name="LevelShow" style="huge" size={56} width={220} height={76} align="center" single />
      <Arrow name="BtnRight" next />
    </Row>
    <Text width={620} height={70} align="center" fit="shrink">
      {{
        sc: '开宝箱积累经验，等级越高，英雄碎片越多。',
        en: 'Opening chests raises their level, and every level puts more shards in.',
      }}
    </Text>
    <Gains />
  </Popup>
);
