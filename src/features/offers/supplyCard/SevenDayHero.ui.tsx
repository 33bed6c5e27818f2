/*
 * Lays out the supply card's window: what the card gives at once, its three effects in battles,
 * the daily claim and the buy button. SevenDayHeroView fills the named nodes and decides which of
 * them show, while the texts written out here stay fixed. The claim row holds two nodes in one
 * place, a label for players without the card and a button for those with it.
 */
import { Button, Column, Component, Image, List, Loader, Popup, Row, Stack, Text, TimeLeft, Use } from '#uic';
import { ButtonReward, Showcase } from '../../orders/giftParts';

export { ButtonReward } from '../../orders/giftParts';

/**
 * One effect of the card. The background, the icon and its plate are loaders, since the view picks
 * their pictures by the effect's number. ArrowShow is seen on the first effect alone.
 */
export const ItemShow = () => (
  <Component width={200} height={250}>
    <Loader name="Bg" width={200} height={250} fill="stretch" />
    <Stack y={14} width={110} height={110}>
      <Loader name="IconBg" size={110} />
      <Loader name="Icon" size={84} />
    </Stack>
    <Image name="ArrowShow" sign="arrowUp" size={36} x={48} y={126} />
    <Text name="NumShow" style="lightBig" y={120} width={180} height={48} align="center" single />
    <Text name="DescShow" size={24} y={170} width={184} height={68} align="center" fit="shrink" />
  </Component>
);

/**
 * GpNotActive and BtnGet overlap in one Stack, so the view must hide one whenever it shows the
 * other. HeadShowList is a single picture despite its name: the hero whose pieces were claimed
 * last.
 */
export const SevenDayHeroView = () => (
  <Popup title={{ sc: '英雄补给卡', en: 'Hero Supply Card' }} width={700} height={1060} gap={18}>
    <Showcase>
      <Column x={14} y={14} width={150} height={110} skin="purse" justify="center" gap={0}>
        <Text style="light" size={24}>
          {{ sc: '立即获得', en: 'At once' }}
        </Text>
        <Row gap={4}>
          <Image sign="gem" size={46} />
          <Text name="CoinNum" style="gold" size={36} room="300" single />
        </Row>
      </Column>
      <Column right={14} y={14} width={150} height={110} skin="bandRed" justify="center" gap={0}>
        <Text style="lightBig" size={48}>
          7
        </Text>
        <Text style="light" size={24}>
          {{ sc: '天特权', en: 'days' }}
        </Text>
      </Column>
      <TimeLeft bottom={10} width={360} />
    </Showcase>
    <List name="ShowList" item={ItemShow} layout="row" gap={14} width={628} height={250} scroll="none" select="none" />
    <Row width={628} height={190} skin="board" padding={[0, 16]} gap={10}>
      <Use name="BtnReward" of={ButtonReward} />
      <Column grow gap={6}>
        <Text width={230} height={100} align="center" fit="shrink">
          {{ sc: '每天选一位英雄\n领取碎片', en: 'Every day, shards of a hero you pick' }}
        </Text>
        <Loader name="HeadShowList" size={60} />
      </Column>
      <Stack width={190} height={84}>
        <Stack name="GpNotActive" width={190} height={64} skin="label">
          <Text width={170} height={40} align="center" fit="shrink" single>
            {{ sc: '未购买', en: 'Not active' }}
          </Text>
        </Stack>
        <Button name="BtnGet" kind="green" width={190}>
          {{ sc: '领 取', en: 'Claim' }}
        </Button>
      </Stack>
    </Row>
    <Button name="BtnBuy" width={320} />
  </Popup>
);
