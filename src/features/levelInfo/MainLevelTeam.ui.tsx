/*
 * Lays out a bubble with a row of hero cells. BtnClose comes first and fills the whole view, so it
 * lies behind the bubble and catches the presses beside it.
 */
import { Component, Image, List, Stack, View } from '#uic';

/**
 * The size of GpTeam is repeated as BUBBLE in players.ts, which places the bubble by it; the two
 * have to change together.
 */
export const MainLevelTeamView = () => (
  <View layout="stack">
    <Component name="BtnClose" x={0} right={0} y={0} bottom={0} opaque />
    <Stack name="GpTeam" y={0} width={752} height={290}>
      <Image name="bg" skin="tipLight" width={752} height={290} />
      <List
        name="List"
        item="CommonItem/HeroCell"
        layout="row"
        gap={10}
        align="center"
        scroll="none"
        select="none"
        clip={false}
        width={710}
        height={243}
        touch={false}
      />
    </Stack>
  </View>
);
