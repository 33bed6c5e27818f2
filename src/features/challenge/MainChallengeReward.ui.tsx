/*
 * Lays out the bubble about a mission: its text, and below it a centred row of rewards.
 */
import { Column, Component, List, Text, View } from '#uic';
import { ItemReward as RewardSlot } from '../../ui/reward/MainTaskReward.ui';

/**
 * The slot of the task rewards, given the local name that `MainChallengeRewardView` lists as its
 * `ResName`.
 */
export const ItemReward = () => <RewardSlot />;

/**
 * `GpReward` has no place here, as the view sets it on opening.
 */
export const MainChallengeRewardView = () => (
  <View layout="stack">
    <Component name="BtnClose" x={0} right={0} y={0} bottom={0} opaque />
    <Column name="GpReward" width={400} height={230} skin="tipLight" justify="center" gap={6}>
      <Text name="TitleShow" style="body" size={28} width={364} height={84} align="center" fit="shrink" />
      <List
        name="List"
        item={ItemReward}
        layout="row"
        gap={8}
        align="center"
        scroll="none"
        select="none"
        width={364}
        height={100}
        touch={false}
      />
    </Column>
  </View>
);
