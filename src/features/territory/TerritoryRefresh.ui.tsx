/*
 * Lays out the window for new resources: a picture with the ticket balance over it, the rule in
 * words, and two ways to pay, by advert or by ticket. The ticket button has no label here, since
 * its price comes from the config table and the view writes it.
 */
import { Advert, Button, Currency, Image, Popup, Row, Scenery, Text } from '#uic';

export const TerritoryRefreshView = () => (
  <Popup title={{ sc: '刷新资源', en: 'New Resources' }} width={660} height={560}>
    <Scenery width={588} height={190}>
      <Row y={66} gap={30}>
        <Image src="Territory/Crate" width={126} height={93} />
        <Image sign="refresh" size={84} />
        <Image src="CommonCurrency/Big40001" size={84} />
      </Row>
      <Currency name="CurrencyShow" right={10} y={8} />
    </Scenery>
    <Text style="body" size={28} width={588} height={90} align="center" fit="shrink">
      {{ sc: '把没有小车在拉的资源全部换成新的', en: 'Replaces every resource that no cart is pulling.' }}
    </Text>
    <Row width={560} justify="between">
      <Advert name="BtnAd" />
      <Button name="BtnFresh" icon="" />
    </Row>
  </Popup>
);
