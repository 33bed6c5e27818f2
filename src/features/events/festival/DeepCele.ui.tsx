/*
 * Lays out the festival screen: the day strip and its quests on top, the exchange for points below
 * them. The quest list takes the height that is left over, while the exchange row keeps its 256.
 */
import { Back, Backdrop, Banner, Column, Countdown, List, Purses, Stack, Title, View } from '#uic';
import { DayStrip, questRow } from '../../../ui/quest/parts';

export { DayItem, ExchangeItem } from '../../../ui/quest/parts';

/**
 * As wide as the panel's inside: 776 less a padding of 30 on either side is 716. Change them
 * together.
 */
export const TaskItem = questRow({ width: 716 });

export const DeepCeleView = () => (
  <View padding={[80, 0, 124, 0]} justify="start">
    <Backdrop />
    <Purses />
    <Banner
      about={{ sc: '每天都有新任务，积分可以换礼物！', en: 'New quests every day. Swap your points for presents!' }}
      height={270}
    />
    <Column width={776} grow skin="panel" padding={[28, 30, 30, 30]} gap={12}>
      <DayStrip />
      <List name="TaskList" item={TaskItem} gap={8} select="none" virtual grow />
      <Stack width={716} height={52}>
        <Title skin="bandPurple" style="light" width={300} height={52}>
          {{ sc: '积分兑换', en: 'Exchange' }}
        </Title>
        <Countdown name="ExchangeTimer" plate width={190} height={38} right={0} />
      </Stack>
      <List
        name="ExchangeList"
        item="ExchangeItem"
        layout="row"
        scroll="x"
        gap={6}
        select="none"
        virtual
        height={256}
      />
    </Column>
    <Back />
  </View>
);
