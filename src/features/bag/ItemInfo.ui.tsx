/*
 * Lays out the item popup: the item's cell, name and description, then a heading and a list of
 * ways to get it. Heading and list start hidden, and the view shows them only when there are ways.
 */
import { Cell, Column, Component, Image, List, Popup, Row, Text } from '#uic';

/**
 * The order of the `leads` pages matters, because the view picks them by number: 0 is "somewhere",
 * the only page with the arrow. Four rows fill the list: 4 × 84 plus 3 gaps of 8 is 360.
 */
export const GetWayItem = () => (
  <Component
    kind="button"
    width={588}
    height={84}
    skin="row"
    layout="row"
    padding={[0, 18, 4, 26]}
    controllers={{ leads: ['somewhere', 'nowhere'] }}
  >
    <Text name="title" size={30} grow height={44} align="left" fit="shrink" single />
    <Image sign="next" size={52} only={{ leads: 'somewhere' }} />
  </Component>
);

/** The view cuts the frame off below the last way. */
export const ItemInfoView = () => (
  <Popup title={{ sc: '物品信息', en: 'Item' }} width={660} height={720} gap={10} padding={[76, 36, 20, 36]}>
    <Row width={588} height={170} skin="board" padding={[0, 20]} gap={20}>
      <Cell name="Cell" />
      <Column grow gap={4}>
        <Text name="Name" style="heading" width={408} height={46} align="left" fit="shrink" single />
        <Text name="Desc" style="note" size={24} width={408} height={92} align="left" valign="top" fit="shrink" />
      </Column>
    </Row>
    <Row name="GpWays" width={588} height={56} gap={16} hidden>
      <Image skin="label" grow height={4} />
      <Text style="hint" size={28}>
        {{ sc: '获取途径', en: 'Where to get it' }}
      </Text>
      <Image skin="label" grow height={4} />
    </Row>
    <List name="List" item={GetWayItem} gap={8} height={360} select="none" hidden />
  </Popup>
);
