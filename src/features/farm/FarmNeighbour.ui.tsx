/*
 * Gives the neighbour window its frame and two panels that hold only a picture and a sentence.
 */
import { Empty, Panel, type Say, TabWindow } from '#uic';

export const FarmNeighbourView = () => <TabWindow title={{ sc: '邻 居', en: 'Neighbors' }} />;

/**
 * Returns a component, not an element, so each panel can be exported as a layout of its own.
 */
const empty = (words: Say) => () => (
  <Panel justify="center">
    <Empty name="Name" of="Farm/Visit">
      {words}
    </Empty>
  </Panel>
);

export const FarmNeighbourViewMainPanel = empty({ sc: '还没有邻居搬来', en: 'No neighbors have moved in yet.' });
export const FarmNeighbourViewHelpPanel = empty({ sc: '还没有人来帮忙', en: 'Nobody has come to help yet.' });
