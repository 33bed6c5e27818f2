/*
 * Lays out the full-screen page of top-up rewards: a banner with figure and description, and below
 * it a list with one TaskCell for each sum. The view's code finds TaskCell and the nodes by the
 * names given here, so a name changed here must change there, too.
 */
import { Back, Backdrop, Banner, Button, Column, Component, List, Row, Text, View } from '#uic';
import { Spent } from '../../../ui/quest/parts';

/**
 * BtnPrize and BtnRecharge lie on the very same spot, so the code that fills the cell has to show
 * at most one of them.
 */
export const TaskCell = () => (
  <Component width={740} height={206} skin="row">
    <Row x={24} y={12} height={50} gap={10}>
      <Text size={28}>{{ sc: '累计充值', en: 'Top up a total of' }}</Text>
      <Text name="Num" style="gold" size={38} width={200} height={50} align="left" single />
    </Row>
    <List
      name="ShowList"
      item="CommonItem/ItemCell"
      layout="row"
      gap={12}
      select="none"
      virtual
      x={24}
      y={66}
      width={460}
      height={120}
    />
    <Text name="Title" style="heading" size={28} right={24} y={40} width={210} height={44} fit="shrink" single />
    <Button name="BtnPrize" kind="green" right={24} y={96} width={210}>
      {{ sc: '领 取', en: 'Claim' }}
    </Button>
    <Button name="BtnRecharge" right={24} y={96} width={210}>
      {{ sc: '去充值', en: 'Top Up' }}
    </Button>
    <Spent name="MaskShow" width={210} right={24} />
  </Component>
);

export const LimitedRechargeView = () => (
  <View padding={[30, 0, 136, 0]}>
    <Backdrop />
    <Banner
      names={{ figure: 'UISpineShow', title: 'Name', about: 'Describe' }}
      title={{ sc: '限时累充', en: 'Top-Up Rewards' }}
    />
    <Column width={780} grow skin="panel" padding={[26, 20, 24, 20]}>
      <List name="List" item={TaskCell} gap={12} width={740} grow select="none" virtual />
    </Column>
    <Back />
  </View>
);
