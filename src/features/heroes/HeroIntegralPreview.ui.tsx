/*
 * Lays out the table of hero pool points: a popup with a greeting, a note and a virtual list of
 * four-column rows.
 */
import { Component, Image, Line, List, Popup, Text, Welcome } from '#uic';

/**
 * Four columns of 157 make up the 628. The names come out as Points0 to Points2, which the view
 * collects as its Points slots.
 */
export const IntegralPreviewItem = () => (
  <Component width={628} height={58} layout="row">
    <Image name="Bg" skin="board" x={0} y={0} width={628} height={58} />
    <Line name="Level" size={28} width={157} />
    {(['good', 'link', 'outlinePurple'] as const).map((color, at) => (
      <Line name={`Points${at}`} size={28} color={color} width={157} />
    ))}
  </Component>
);

export const HeroIntegralPreviewView = () => (
  <Popup title={{ sc: '英雄池积分', en: 'Hero Pool Points' }} height={1340} gap={4} padding={[76, 36, 40, 36]}>
    <Welcome width={628} />
    <Text style="note" size={24} width={620} height={68} align="center" fit="shrink">
      {{ sc: '每位英雄按品质和等级计分', en: 'Every hero counts, by its quality and level' }}
    </Text>
    <List name="List" item={IntegralPreviewItem} select="none" grow virtual />
  </Popup>
);
