import { Column, Image, List, Row, Text, View } from '#uic';
import { Back, Light, questRow } from '../parts';

export { QuestBar } from '../parts';

export const TaskItem = questRow(716, 1);

export const GeneTaskView = () => (
  <View padding={[50, 0, 124, 0]} gap={10} justify="start">
    <Light />
    <Row height={210} gap={10}>
      <Image src="GeneTask/Banner" size={210} />
      <Text style="huge" size={54} width={480} height={80} fit="shrink" single>
        {{ sc: '基因成就', en: 'Gene Quests' }}
      </Text>
    </Row>
    <Column width={776} grow skin="panel" padding={[28, 30, 30, 30]}>
      <List name="TaskList" item={TaskItem} gap={8} select="none" virtual grow />
    </Column>
    <Back />
  </View>
);
