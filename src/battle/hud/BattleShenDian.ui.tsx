/*
 * Lays out a popup board with a clipped list, and the row of 600 by 140 that the list repeats.
 * BattleSpCellInfoView2.ts binds BG, List and icon by these names, so a rename has to be made on
 * both sides.
 */
import { Component, Image, List, Loader, Scenery, Stack, Text, Use, View } from '#uic';

export const InfoItem = () => (
  <Component width={600} height={140} skin="row" touch={false}>
    <Image skin="slot" size={108} x={16} y={13} />
    <Loader name="icon" size={92} x={24} y={21} />
    <Text name="title" size={28} x={146} width={436} y={14} height={106} align="left" fit="shrink" />
  </Component>
);

export const BattleSpCellInfo2 = () => (
  <View layout="stack">
    <Stack width={800} height={1600}>
      <Use name="BG" of="CommonBoard/CommonBoard3" width={700} height={780} />
      <Scenery width={620} height={190} x={90} y={490}>
        <Image src="Battle/TeShu" size={140} />
      </Scenery>
      <List name="List" item={InfoItem} gap={10} width={600} height={450} x={100} y={696} select="none" clip />
    </Stack>
  </View>
);
