/*
 * Lays out the server choice: groups in a narrow list on the left, the servers of the chosen group
 * on the right. ServerSelectView.ts finds the nodes by their `name` and ties its row classes to
 * the exported item names, so a renaming has to be done in both places.
 */
import { Component, Image, List, Loader, Popup, Row, Stack, Text } from '#uic';

/**
 * The `button` controller swaps the two backgrounds, so the selected group looks different without
 * any code in its row class.
 */
export const ItemGroup = () => (
  <Component kind="button" press="none" width={176} height={80} controllers={{ button: ['up', 'down'] }}>
    <Image skin="row" width="100%" height="100%" only={{ button: 'up' }} />
    <Image skin="rowOn" width="100%" height="100%" only={{ button: 'down' }} />
    <Text name="title" width={156} height={48} align="center" fit="shrink" single />
  </Component>
);

export const ItemServer = () => (
  <Component kind="button" width={414} height={104} skin="row" layout="row" padding={[8, 16]} gap={12}>
    <Loader name="StateSp" size={54} />
    <Stack grow height={88}>
      <Text name="title" x={0} right={0} y={4} height={42} align="left" fit="shrink" single />
      <Text name="RoleNameShow" style="note" x={0} right={0} bottom={4} height={36} align="left" fit="shrink" single />
    </Stack>
    <Stack width={76} height={88}>
      <Text name="StateShow" style="lightSmall" width={76} height={36} y={4} align="center" fit="shrink" single />
      <Stack name="MeObj" width={44} height={36} bottom={4} skin="bandGreen">
        <Text style="lightSmall" single>
          {{ sc: '我', en: 'Me' }}
        </Text>
      </Stack>
    </Stack>
  </Component>
);

/**
 * Widths depend on each other: the left board's 196 are a row of 176 and a padding of 10 on either
 * side.
 */
export const ServerSelectView = () => (
  <Popup width={720} height={1040} title={{ sc: '选择服务器', en: 'Choose a server' }}>
    <Row width="100%" grow gap={14} align="stretch">
      <Row width={196} skin="board" padding={10}>
        <List name="grouplist" item={ItemGroup} width={176} height="100%" gap={10} virtual select="single" />
      </Row>
      <Row grow skin="board" padding={10}>
        <List name="itemlist" item={ItemServer} width={414} height="100%" gap={10} virtual />
      </Row>
    </Row>
  </Popup>
);
