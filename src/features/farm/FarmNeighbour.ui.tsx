import { Image, Panel, type Say, TabWindow, Text } from '#uic';

export const FarmNeighbourView = () => <TabWindow title={{ sc: '邻居', en: 'Neighbors' }} />;

const empty = (words: Say) => () => (
  <Panel justify="center">
    <Image src="Farm/Visit" size={110} />
    <Text name="Name" style="body" color="inkSoft">
      {words}
    </Text>
  </Panel>
);

export const FarmNeighbourViewMainPanel = empty({ sc: '还没有邻居搬来', en: 'No neighbors have moved in yet.' });
export const FarmNeighbourViewHelpPanel = empty({ sc: '还没有人来帮忙', en: 'Nobody has come to help yet.' });
