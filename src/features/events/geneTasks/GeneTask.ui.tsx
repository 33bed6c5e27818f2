/*
 * Lays out the gene quest screen: a banner under a night sky, a panel that holds the quest list,
 * and a back button. The view class finds the list by its name `TaskList`, so the two must change
 * together.
 */
import { Back, Column, Glory, Image, List, Row, Scenery, Text, View } from '#uic';
import { questRow } from '../../../ui/quest/parts';

/**
 * The width is what the panel leaves free: 776 less 30 of padding on either side.
 */
export const TaskItem = questRow({ width: 716 });

export const GeneTaskView = () => (
  <View padding={[30, 0, 124, 0]} gap={10} justify="start">
    <Glory />
    <Scenery width={776} height={240} sky="night">
      <Row gap={10}>
        <Image src="GeneTask/Banner" size={210} />
        <Column>
          <Text style="huge" size={54} width={480} height={80} fit="shrink" single>
            {{ sc: '基因成就', en: 'Gene Quests' }}
          </Text>
          <Text style="light" width={440} height={72} align="center" fit="shrink">
            {{ sc: '收集和培养基因，领取奖励', en: 'Find genes, wear them and make them grow' }}
          </Text>
        </Column>
      </Row>
    </Scenery>
    <Column width={776} grow skin="panel" padding={[28, 30, 30, 30]}>
      <List name="TaskList" item={TaskItem} gap={8} select="none" virtual grow />
    </Column>
    <Back />
  </View>
);
