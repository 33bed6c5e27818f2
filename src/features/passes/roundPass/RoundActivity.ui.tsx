/*
 * Gives the shared track screen the words of the round pass and a foot with an ItemCell, which the
 * view fills from the running period or hides if there is no hero piece.
 */
import { Cell, Row, Text } from '#uic';
import { TrackScreen } from '../screens';

export { PrizeItem, RoundListCell } from '../screens';

export const RoundActivityView = () => (
  <TrackScreen
    title={{ sc: '回合通行证', en: 'Round Pass' }}
    about={{ sc: '在战斗中坚持的每一天都算数', en: 'Every day that you survive counts' }}
    unit={{ sc: '坚持天数', en: 'Days' }}
    foot={
      <Row right={24} y={8} height={120} gap={14}>
        <Text style="light" size={28}>
          {{ sc: '本期英雄', en: 'Featured hero' }}
        </Text>
        <Cell name="ItemCell" width={112} height={112} />
      </Row>
    }
  />
);
