/*
 * Lays out the bubble with two reward cells above a full-screen layer that takes the taps beside
 * it. The view class finds the parts by their names, so both must change together. Cells 100 wide
 * at 17 and 125 leave 8 between them and 17 at either edge of the 242.
 */
import { Component, Image, Loader, Stack, Text, Use, View } from '#uic';

/**
 * The pivot keeps `Icon` centred when code scales it to 0.8 for a hero's piece, from 80 to 64.
 */
export const ItemReward = () => (
  <Component width={100} height={100}>
    <Loader name="QuaIcon" src="CommonAtlas/PinZhi0" width={100} height={100} fill="stretch" />
    <Loader name="Icon" size={80} pivot={[0.5, 0.5]} />
    <Text name="NumShow" style="count" x={6} right={8} bottom={4} height={30} align="right" fit="shrink" single />
  </Component>
);

/** A bubble beside a chest that cannot be opened yet. Code moves `GpReward`, and the cells in it. */
export const MainTaskRewardView = () => (
  <View layout="stack">
    <Component name="BtnClose" x={0} right={0} y={0} bottom={0} opaque />
    <Stack name="GpReward" width={242} height={190}>
      <Image skin="tipLight" width={242} height={190} />
      <Text
        name="TitleShow"
        style="heading"
        size={26}
        x={16}
        y={14}
        width={210}
        height={40}
        align="center"
        fit="shrink"
        single
      >
        {{ sc: '可获得', en: 'Inside' }}
      </Text>
      <Use name="RewardShow1" of={ItemReward} x={17} y={68} />
      <Use name="RewardShow2" of={ItemReward} x={125} y={68} />
    </Stack>
  </View>
);
