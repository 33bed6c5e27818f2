/*
 * Lays out the trail as a list of blocks, each with a card that holds a row of rewards. The
 * buttons of a reward lie on top of one another, and the code shows one at most. The view classes
 * set the controllers' pages by number, so the order of the page names here must agree with the
 * code.
 */
import { Back, Backdrop, Banner, Button, Cell, Component, Image, List, Row, Stack, Text, Use, View } from '#uic';
import { Taken } from '../../../ui/quest/parts';

/**
 * `BtnGet` is for a free reward, `YBtn` for a paid one and `BBtn` for one that costs an advert.
 */
export const BuyItem = () => (
  <Component width={170} height={208} layout="column" gap={8} justify="start">
    <Cell name="Cell" />
    <Stack width={164} height={76}>
      <Button name="BtnGet" mini width={164} height={76} />
      <Button name="YBtn" mini kind="purple" width={164} height={76} />
      <Button name="BBtn" mini kind="green" icon="CommonAtlas/DaGuangGao" width={164} height={76}>
        {{ sc: '领取', en: 'Watch' }}
      </Button>
    </Stack>
  </Component>
);

/**
 * Page 0, `free`, hides the count of days and page 1, `rounds`, shows it.
 */
export const Card = () => (
  <Component
    width={580}
    height={304}
    skin="panelPlain"
    layout="column"
    padding={[12, 16, 18, 16]}
    gap={4}
    controllers={{ showCount: ['free', 'rounds'] }}
  >
    <Row width={540} height={42} justify="between">
      <Row name="GpCount" gap={6} only={{ showCount: 'rounds' }}>
        <Text style="body" size={24}>
          {{ sc: '战斗天数', en: 'Days' }}
        </Text>
        <Text name="Count" style="hint" width={130} height={34} align="left" single />
      </Row>
      <Text name="Tip" style="body" size={24} color="inkSoft" align="right">
        {{ sc: '任选一样', en: 'Pick one' }}
      </Text>
    </Row>
    <List name="List" item={BuyItem} layout="row" align="center" gap={10} select="none" scroll="none" height={220} />
    <Stack touch={false} y={190} width={540} height={76}>
      <Taken />
    </Stack>
  </Component>
);

/** The blocks stand left and right in turn, with stepping stones from the one before. */
export const ShopItem = () => (
  <Component width={760} height={384} controllers={{ pos_ctrl: ['right', 'left', 'first'] }}>
    <Image
      name="Way"
      src="ActHouZaiTanXian/Way"
      x={317}
      y={0}
      pivot={[0.5, 0.5]}
      only={{ pos_ctrl: ['right', 'left'] }}
      on={{ pos_ctrl: { left: { scale: [-1, 1] } } }}
    />
    <Use name="Card" of={Card} x={10} y={76} on={{ pos_ctrl: { right: { x: 170 } } }} />
  </Component>
);

/**
 * The list is virtual, so a row can be given another block later. That is why its class sets the
 * page, the card and the grey anew with each block.
 */
export const ActHouZaiTanXianView = () => (
  <View padding={[40, 20, 124, 20]} justify="start" overflow>
    <Backdrop />
    <Banner
      about={{
        sc: '每场战斗走得更远，沿路有礼！',
        en: 'Every day that you fight takes you further down the trail!',
      }}
    />
    <List name="List" item={ShopItem} select="none" virtual grow align="center" />
    <Back />
  </View>
);
