import { Component, Image, Line, List, RichText, Use, View } from '#uic';
import { SmallHead, TapAway } from './parts';

export const HeroSmallHeadItem = () => <SmallHead />;

export const SkillInfoItem = () => (
  <Component width={520} height={240} touch={false}>
    <Image name="Bg" skin="panelNight" x={0} y={0} width={520} height={240} />
    <Line name="Name" style="gold" x={24} y={14} width={472} height={44} />
    <RichText name="Title" color="white" size={28} x={24} y={62} width={472} height={156} align="center" fit="shrink" />
    <List
      name="List"
      item={HeroSmallHeadItem}
      layout="flow"
      align="center"
      scroll="none"
      select="none"
      x={160}
      y={220}
      width={200}
      height={20}
    />
  </Component>
);

export const HeroSkillInfoView = () => (
  <View layout="stack">
    <TapAway />
    <Use name="Item" of={SkillInfoItem} x={0} y={0} />
  </View>
);
