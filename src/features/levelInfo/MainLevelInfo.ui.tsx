/*
 * Lays out what can be seen about a chapter: a tabbed window with one panel for its bosses and one
 * for the players who cleared it, and a popup that shows those players alone. The player panel and
 * the popup share Records, so both offer the List and NoData nodes that showRecords fills. The
 * node names are the viewNode keys in levelItems.ts, MainLevelInfoView.ts and
 * MainPlayerInfoView.ts, and have to match them.
 */
import {
  Button,
  Component,
  Empty,
  Head,
  Line,
  List,
  Loader,
  Panel,
  Popup,
  Scenery,
  Spine,
  TabWindow,
  Text,
} from '#uic';

/**
 * The number starts at 44, where the icon ends: 4 of margin and 40 of width.
 */
export const AttributeIcon = () => (
  <Component width={124} height={48} skin="labelDark" touch={false}>
    <Loader name="icon" size={40} x={4} y={4} />
    <Line name="Num" style="light" size={24} x={44} y={7} width={76} />
  </Component>
);

/**
 * The resistances and NoData both start at x 150 on the same line, because NoData stands in for an
 * empty list. Above them the scene ends at y 496 and the description runs from 506 to 614.
 */
export const BossInfoItem = () => (
  <Component width={688} height={700} skin="row">
    <Scenery x={16} y={16} width={656} height={480} sky="dusk" />
    <Spine name="SpineShow" x={344} y={326} scale={1.2} />
    <Text name="Desc" style="body" size={30} x={28} y={506} width={632} height={108} align="center" fit="shrink" />
    <Line style="hint" size={28} x={28} y={628} width={120} align="left">
      {{ sc: '抗性', en: 'Resists' }}
    </Line>
    <List
      name="list"
      item={AttributeIcon}
      layout="row"
      gap={5}
      scroll="x"
      select="none"
      x={150}
      y={624}
      width={510}
      height={48}
    />
    <Line name="NoData" style="faint" size={28} x={150} y={628} width={510} align="left">
      {{ sc: '无', en: 'Nothing' }}
    </Line>
  </Component>
);

/**
 * The name gets the width that is left: 648 less 36 of padding, 96 and 180 for head and button,
 * and two gaps of 16, which makes 304.
 */
export const PlayerItem = () => (
  <Component width={648} height={124} skin="row" layout="row" padding={[0, 20, 4, 16]} gap={16}>
    <Head name="HeadItem" width={96} height={96} />
    <Line name="Name" style="heading" grow align="left" />
    <Button name="BtnTeam" kind="blue" width={180} height={80}>
      {{ sc: '阵 容', en: 'Lineup' }}
    </Button>
  </Component>
);

/**
 * A fragment adds no node of its own, so List and NoData become direct children of the panel or
 * popup that uses it.
 */
const Records = () => (
  <>
    <List name="List" item={PlayerItem} gap={10} align="center" select="none" grow virtual />
    <Empty name="NoData" of="sign/flag">
      {{ sc: '还没有人通过这一章，来做第一个吧！', en: 'Nobody has cleared it yet. Be the first!' }}
    </Empty>
  </>
);

/**
 * Shared by the window and both panels, so that a panel fits the window it is shown in.
 */
const HEIGHT = 990;

export const MainLevelBossPanel = () => (
  <Panel height={HEIGHT}>
    <List name="List" item={BossInfoItem} gap={12} align="center" select="none" grow virtual />
    <Empty name="NoData" of="sign/shield">
      {{ sc: '这一章没有首领。', en: 'No boss lurks in this chapter.' }}
    </Empty>
  </Panel>
);

export const MainLevelPlayerPanel = () => (
  <Panel height={HEIGHT}>
    <Records />
  </Panel>
);

export const MainLevelInfoView = () => <TabWindow height={HEIGHT} />;

export const MainPlayerInfoView = () => (
  <Popup width={720} height={1100}>
    <Records />
  </Popup>
);
