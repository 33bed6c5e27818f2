/*
 * Lays out the choice of a chest's contents: a scrolling grid of rewards, the number of chests,
 * and buttons to cancel or open.
 */
import { Button, Cell, Component, Image, Line, List, Popup, Row, Stack, Text } from '#uic';

/**
 * The button controller marks the choice: on its down page the skin changes and the tick appears.
 */
export const BtnRewardItem = () => (
  <Component kind="button" width={200} height={216} opaque controllers={{ button: ['up', 'down'] }}>
    <Image skin="row" width={200} height={216} on={{ button: { down: { skin: 'rowOn' } } }} />
    <Cell name="Cell" y={14} />
    <Text name="title" size={22} y={138} width={184} height={68} align="center" fit="shrink" />
    <Image sign="tick" size={56} right={6} y={4} only={{ button: 'down' }} />
  </Component>
);

/**
 * The list is 620 wide so that three rewards fit a row: 3 × 200 plus two gaps of 10.
 */
export const HorcruxesOptionalView = () => (
  <Popup width={720} height={1080} gap={16} padding={[70, 36, 44, 36]}>
    <Row gap={10}>
      <Text size={28}>{{ sc: '选好后全部打开：', en: 'One choice opens them all:' }}</Text>
      <Line name="Count" style="hint" size={30} width={90} height={44} align="left" />
    </Row>
    <Stack width={648} height={800} skin="board">
      <List name="List" item={BtnRewardItem} layout="flow" gap={[10, 10]} virtual width={620} height={776} />
    </Stack>
    <Row gap={40}>
      <Button name="BtnClose" kind="blue">
        {{ sc: '取 消', en: 'Cancel' }}
      </Button>
      <Button name="BtnConfirm">{{ sc: '打 开', en: 'Open' }}</Button>
    </Row>
  </Popup>
);
