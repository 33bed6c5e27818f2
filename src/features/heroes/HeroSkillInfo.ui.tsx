/*
 * Lays out the tip about a skill, with its icon, level, text and small heads of heroes, over a
 * layer for tapping it away.
 */
import { Component, Image, Line, List, RichText, Stack, Use, View } from '#uic';
import { SkillIcon, SmallHead, TapAway } from './parts';

export const HeroSmallHeadItem = () => <SmallHead />;

/**
 * The heights here, and the list's y of 204, are only starting values: SetData of the item moves
 * the list under the text and resizes tip and background.
 */
export const SkillInfoItem = () => (
  <Component width={600} height={220} touch={false}>
    <Image name="Bg" skin="white16" tint="outline" x={0} y={0} width={600} height={220} />
    <Stack x={20} y={20} width={100} height={100}>
      <SkillIcon size={100} />
    </Stack>
    <Line name="Name" style="gold" x={140} y={16} width={436} height={44} align="left" />
    <RichText
      name="Title"
      style="light"
      outline="none"
      size={28}
      x={140}
      y={62}
      width={436}
      height={138}
      align="left"
      valign="top"
      fit="shrink"
    />
    <List
      name="List"
      item={HeroSmallHeadItem}
      layout="flow"
      align="left"
      scroll="none"
      select="none"
      x={140}
      y={204}
      width={200}
      height={16}
    />
  </Component>
);

/**
 * TapAway comes first and so lies behind the tip, which takes no touches itself.
 */
export const HeroSkillInfoView = () => (
  <View layout="stack">
    <TapAway />
    <Use name="Item" of={SkillInfoItem} />
  </View>
);
