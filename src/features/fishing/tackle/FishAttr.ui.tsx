/*
 * Layout of the bonus popup: the angling block above a list of bonus lines. The lines are rich
 * text that shrinks to fit, so they may carry markup and long translations.
 */
import { Component, List, Popup, RichText } from '#uic';
import { Angling } from '../parts';

export const ShowItem = () => (
  <Component kind="label" width={648} height={68} skin="tip">
    <RichText name="title" style="light" outline="none" width={612} height={60} align="left" fit="shrink" />
  </Component>
);

export const FishAttrView = () => (
  <Popup title={{ sc: '钓鱼加成', en: 'Bonuses' }} width={720} height={740} gap={14}>
    <Angling width={648} />
    <List name="ShowList" item={ShowItem} gap={10} valign="middle" select="none" grow />
  </Popup>
);
