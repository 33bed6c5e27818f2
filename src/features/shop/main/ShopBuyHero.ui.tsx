import { Button, Column, HeroItem, Popup, Row, Stack, Text } from '#uic';

export const ShopBuyHeroView = () => (
  <Popup title={{ sc: '每日特惠', en: 'Daily Deal' }} width={680} height={560}>
    <Row width={608} height={310} skin="boardLight" padding={[0, 26]} gap={24}>
      <Stack>
        <HeroItem name="Hero" />
        <Text name="Num" style="lightBig" right={-6} y={-10} width={110} height={48} align="right" single />
      </Stack>
      <Column grow gap={10}>
        <Text name="Name" style="heading" width={360} height={48} align="left" fit="shrink" single />
        <Text name="Desc" width={360} height={180} align="left" valign="top" fit="shrink" />
      </Column>
    </Row>
    <Button name="BtnBuy" icon="" width={300} />
  </Popup>
);
