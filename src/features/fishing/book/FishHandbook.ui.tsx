/*
 * Lays out the fish handbook: a progress bar on top, a list of fish groups below it, and a
 * drop-down. `FishHandbookView` repeats `ShowItem` for each group, which in turn repeats
 * `ItemFish` for each fish of the group. The `name` attributes are the handles by which code finds
 * the parts, so renaming one here means renaming it there as well.
 */
import {
  Back,
  Backdrop,
  Bar,
  Button,
  Cell,
  Column,
  Component,
  List,
  RedPoint,
  Row,
  Stack,
  Text,
  Title,
  View,
} from '#uic';
import { Taken } from '../../../ui/quest/parts';
import { Drop, DropButton, DropEntry } from '../parts';

/**
 * The shared drop-down parts, exported under the names used by this screen.
 */
export const ButtonType = DropButton;
export const ButtonShow = DropEntry;

/**
 * The cell is enlarged to 1.25 about its own centre, so it grows evenly to all sides. A long name
 * shrinks to stay on one line within 196.
 */
export const ItemFish = () => (
  <Component width={200} height={196} layout="column" gap={16} padding={[16, 0, 0, 0]}>
    <Cell name="CellShow" count={false} scale={1.25} pivot={[0.5, 0.5]} />
    <Text name="NameShow" style="body" size={24} width={196} height={36} align="center" fit="shrink" single />
  </Component>
);

/**
 * The sizes are fitted to each other: 720 less 30 of padding on both sides leaves the 660 of the
 * board. The fish list doesn't scroll, and its 640 hold three fish, as 3 × 200 + 2 × 10 = 620; a
 * fourth would need 830. The button and the claimed label share one stack and overlap, so one of
 * them should be hidden at a time.
 */
export const ShowItem = () => (
  <Component width={720} height={470} skin="panel" layout="column" padding={[26, 30]} gap={10}>
    <Text name="NameShow" style="heading" width={640} height={46} fit="shrink" single />
    <Stack width={660} height={220} skin="boardBlue">
      <List
        name="ShowList"
        item={ItemFish}
        layout="row"
        align="center"
        scroll="none"
        select="none"
        gap={10}
        width={640}
        height={200}
      />
    </Stack>
    <Row gap={40} height={124} justify="center">
      <Cell name="RewardCell" />
      <Stack width={240} height={84}>
        <Button name="BtnActive" kind="green">
          {{ sc: '领 取', en: 'Claim' }}
        </Button>
        <RedPoint name="RedPointShow" />
        <Taken name="Actived">{{ sc: '已领取', en: 'Claimed' }}</Taken>
      </Stack>
    </Row>
  </Component>
);

/**
 * The column's 800 less 40 on each side leaves 720, just the width of a `ShowItem`. The list grows
 * into the height that is left and is virtual, so its items are reused while scrolling and must be
 * filled completely each time.
 */
export const FishHandbookView = () => (
  <View layout="stack">
    <Backdrop />
    <Column width={800} height={1600} padding={[70, 40, 150, 40]} gap={20} justify="start">
      <Title height={80} width={480}>
        {{ sc: '鱼类图鉴', en: 'Fish Handbook' }}
      </Title>
      <Row gap={14} margin={[110, 0, 0, 0]}>
        <Text style="light" size={28}>
          {{ sc: '收集进度：', en: 'Collected:' }}
        </Text>
        <Bar name="ProgressShow" width={420} height={38} />
      </Row>
      <List name="ShowList" item={ShowItem} gap={24} padding={[30, 0, 0, 0]} select="none" virtual grow />
      <Drop x={230} y={180} count={4} />
    </Column>
    <Back />
  </View>
);
