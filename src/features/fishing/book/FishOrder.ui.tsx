/*
 * Lays out the daily orders popup: the ticket balance, the list of orders and a line for the
 * countdown. In a row, what must be delivered stands left of the arrow and the reward right of it,
 * followed by the buttons. FishOrderView.ts finds the nodes by name and decides which of them are
 * visible.
 */
import { Button, Cell, Component, Currency, Image, List, Loader, Popup, RichText, Row, Stack, Text } from '#uic';
import { Taken } from '../../../ui/quest/parts';

/**
 * The stars are named from 5 down to 1, left to right, so an order of two stars lights the two
 * rightmost ones. The buttons and the Geted mark share one stack, since a claimed order shows the
 * mark where the buttons were.
 */
export const ShowItem = () => (
  <Component width={668} height={230} skin="row" layout="column" padding={[14, 20]} gap={10}>
    <Row width={628} gap={2}>
      <Text name="NameShow" style="heading" size={28} grow height={44} align="left" fit="shrink" single />
      {[0, 1, 2, 3, 4].map((star) => (
        <Image name={`StarShow${5 - star}`} sign="star" size={34} />
      ))}
    </Row>
    <Row width={628} justify="between">
      <Stack width={150} height={136} skin="boardBlue">
        <Loader name="IconSp" size={104} y={2} />
        <Text name="NumShow" style="count" right={10} y={6} width={70} height={32} align="right" single />
        <Text name="ProgressShow" style="body" y={98} width={130} height={34} align="center" single />
      </Stack>
      <Image sign="arrowNext" size={40} />
      <Cell name="CellShow" />
      <Stack width={260} height={84}>
        <Row gap={16}>
          <Component name="BtnFlush" kind="button" width={80} height={80} skin="miniBlue" padding={[0, 0, 6, 0]}>
            <Image sign="refresh" size={52} />
          </Component>
          <Button name="BtnGet" mini kind="green" width={160} height={80}>
            {{ sc: '领取', en: 'Claim' }}
          </Button>
        </Row>
        <Taken name="Geted">{{ sc: '已领取', en: 'Claimed' }}</Taken>
      </Stack>
    </Row>
  </Component>
);

export const FishOrderView = () => (
  <Popup title={{ sc: '每日订单', en: 'Daily Orders' }} width={740} height={1010} gap={14}>
    <Currency name="CurrencyShow" self="end" />
    <List name="ShowList" item={ShowItem} gap={12} select="none" grow />
    <Stack width={668} height={60} skin="tip">
      <RichText name="TimeShow" style="light" outline="none" width={640} height={40} align="center" single />
    </Stack>
  </Popup>
);
