/*
 * Lays out the window that asks before a daily deal is bought, with the hero on the left, name and
 * description on the right, and the price button below.
 */
import { Button, Column, HeroItem, Popup, Row, Scenery, Stack, Text } from '#uic';

/**
 * The count sits in a Stack with the hero and juts a little over its corner.
 */
export const ShopBuyHeroView = () => (
  <Popup title={{ sc: '每日特惠', en: 'Daily Deal' }} width={680} height={560}>
    <Scenery width={608} height={310} sky="gold">
      <Row gap={20}>
        <Stack>
          <HeroItem name="Hero" />
          <Text name="Num" style="lightBig" right={-6} y={-10} width={110} height={48} align="right" single />
        </Stack>
        <Column width={370} height={200} skin="boardLight" padding={14} gap={6}>
          <Text name="Name" style="heading" width={340} height={48} align="left" fit="shrink" single />
          <Text name="Desc" width={340} height={116} align="left" valign="top" fit="shrink" />
        </Column>
      </Row>
    </Scenery>
    <Button name="BtnBuy" icon="" width={300} />
  </Popup>
);
