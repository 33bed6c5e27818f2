/*
 * Lays out a popup holding one growing list, and the row that the list repeats: a name that takes
 * the spare width, then two right-aligned figures, the second in the `good` style.
 */
import { Component, Line, List, Popup } from '#uic';

export const AdditionItem = () => (
  <Component width={568} height={72} skin="row" layout="row" padding={[0, 24]} gap={10}>
    <Line name="Name" size={28} grow align="left" />
    <Line name="Attr1" size={28} width={100} align="right" />
    <Line name="Attr2" style="good" size={28} width={140} align="right" />
  </Component>
);

export const GeneAdditionView = () => (
  <Popup title={{ sc: '基因加成', en: 'Gene Bonuses' }} width={640} height={530}>
    <List name="List" item={AdditionItem} gap={8} select="none" grow />
  </Popup>
);
