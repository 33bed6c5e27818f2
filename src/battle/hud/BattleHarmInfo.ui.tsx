/*
 * Lays out the damage panel as three nested parts: the view holds a list, its rows are HeroInfo,
 * and each row holds a ProgressBar. Code finds the nodes by the names given here, so the two have
 * to change together.
 */
import { Column, Component, Image, List, Loader, Text, Use, View } from '#uic';

/** A hero's share of all damage; code makes the bar as long as that. */
export const ProgressBar = () => (
  <Component width={270} height={40} touch={false}>
    <Image name="bar" skin="barOrange" x={0} y={4} width={260} height={32} />
    <Loader name="icon" size={30} x={3} y={5} />
    <Text name="title" style="bar" size={24} x={40} width={222} y={2} height={36} align="left" fit="shrink" single />
  </Component>
);

/**
 * Code counts on the height of 56 when it sizes the panel.
 */
export const HeroInfo = () => (
  <Component width={350} height={56} touch={false}>
    <Loader name="Qua" src="BattleHarmInfo/Qua1" size={52} x={4} y={2} fill="stretch" />
    <Loader name="Icon" size={46} x={7} y={5} />
    <Use name="Progress" of={ProgressBar} x={66} y={8} />
  </Component>
);

/**
 * Info is 240 high, which is four rows of 56 and 16 for the edges. The list neither scrolls nor
 * clips, so code has to resize Info for another number of rows.
 */
export const BattleHarmInfoView = () => (
  <View layout="stack">
    <Column name="Pos" width={366} height={240} right={20} y={222}>
      <Component name="Info" width={366} height={240} touch={false}>
        <Image skin="tip" width="100%" height="100%" />
        <List
          name="List"
          item={HeroInfo}
          scroll="none"
          select="none"
          clip={false}
          x={8}
          y={8}
          width={350}
          height={224}
        />
      </Component>
    </Column>
  </View>
);
