/*
 * Lays out the special offer window: a scene at the top, then the gifts, the time left and the pay
 * button. The scene has two pages, a row of heroes or a single animated figure.
 */
import { Button, Column, List, Popup, Scenery, Spine, Stack, Text, TimeLeft } from '#uic';
import { Discount, Gifts } from '../../orders/giftParts';

export { GiftCell } from '../../orders/giftParts';

/**
 * The order of the GiftState pages matters, because the view picks them by number: 0 is heroes and
 * 1 is plain. The line about genes belongs to neither page, so the view shows and hides it by
 * itself.
 */
export const ShopSpecialOfferView = () => (
  <Popup width={700} height={920} gap={16} controllers={{ GiftState: ['heroes', 'plain'] }}>
    <Scenery width={628} height={340}>
      <Spine name="Figure" x={314} y={170} only={{ GiftState: 'plain' }} />
      <Column y={12} width={628} gap={8} only={{ GiftState: 'heroes' }}>
        <Text style="light" size={28} width={340} height={44} fit="shrink" single>
          {{ sc: '可能获得的英雄', en: 'Heroes that may be inside' }}
        </Text>
        <List
          name="HeroList"
          item="CommonItem/HeroItem"
          layout="row"
          gap={12}
          scroll="x"
          select="none"
          virtual
          width={604}
          height={256}
        />
      </Column>
      <Discount x={520} y={-62} small />
      <Stack name="GeneWord" bottom={10} width={600} height={46} skin="purse">
        <Text style="light" size={24} width={580} height={38} align="center" fit="shrink" single>
          {{ sc: '基因随机获得，英雄7级后可装备', en: 'The genes are random. Heroes wear them from level 7' }}
        </Text>
      </Stack>
    </Scenery>
    <Gifts />
    <TimeLeft width={360} />
    <Button name="BtnBuy" width={320} />
  </Popup>
);
