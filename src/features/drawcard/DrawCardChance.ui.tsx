/*
 * Lays out the popup of chances: two fixed cells for the featured heroes above a scrolling list of
 * the others. Both use HeroCell, and the list is virtual, so its cells are reused while scrolling.
 */
import { Component, List, Popup, Row, Use } from '#uic';
import { Divider } from '../heroes/parts';
import { PoolHero } from './sceneParts';

export const HeroCell = () => (
  <Component width={170} height={210}>
    <PoolHero />
  </Component>
);

export const DrawCardChanceView = () => (
  <Popup title={{ sc: '概率一览', en: 'Chances' }} width={760} height={1240} gap={10} padding={[70, 30, 40, 30]}>
    <Divider width={680}>{{ sc: '本期英雄', en: 'Featured heroes' }}</Divider>
    <Row gap={30}>
      <Use name="Up0" of={HeroCell} />
      <Use name="Up1" of={HeroCell} />
    </Row>
    <Divider width={680}>{{ sc: '其他英雄', en: 'All the others' }}</Divider>
    <List name="List" item={HeroCell} layout="flow" gap={[6, 8]} select="none" virtual grow />
  </Popup>
);
