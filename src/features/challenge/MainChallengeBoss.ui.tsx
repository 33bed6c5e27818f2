/*
 * Lays out the bubble about the day's bosses: a background, and a list with one `ItemShow` for
 * each boss, over a `BtnClose` that fills the screen. The background is drawn at its height for
 * two bosses; `MainChallengeBossView` sets it to suit the number shown.
 */
import { Component, Image, List, Spine, Stack, Text, Use, View } from '#uic';
import { ItemChallengeAttr } from './panel';

export const ItemAttr = () => <ItemChallengeAttr />;

export const ItemShow = () => (
  <Component width={680} height={185}>
    <Image skin="boardBlue" x={0} y={4} width={170} height={177} />
    <Spine name="SpineShow" x={85} y={106} scale={0.5} />
    <Text name="DescShow" style="body" x={190} y={6} width={490} height={124} align="left" valign="top" fit="shrink" />
    <Use name="AttrShow1" of={ItemAttr} x={190} y={138} />
    <Use name="AttrShow2" of={ItemAttr} x={304} y={138} />
  </Component>
);

/**
 * The list's 370 holds two rows of 185. With touch off, a tap on the bubble passes to `BtnClose`
 * as well.
 */
export const MainChallengeBossView = () => (
  <View layout="stack">
    <Component name="BtnClose" x={0} right={0} y={0} bottom={0} opaque />
    <Stack width={720} height={401} touch={false}>
      <Image name="bg" skin="tipLight" x={0} y={0} width={720} height={401} />
      <List
        name="List"
        item={ItemShow}
        scroll="none"
        select="none"
        clip={false}
        x={20}
        y={14}
        width={680}
        height={370}
        touch={false}
      />
    </Stack>
  </View>
);
