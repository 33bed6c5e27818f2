/*
 * Draws the first top-up window. `Desc`, `BtnShop` and `BtnGet` are looked up by these names in
 * `FirstChargeView`, which shows one of the two buttons at a time, so they can share a `Stack`.
 */
import { Button, Popup, Stack, Text } from '#uic';
import { Gifts, Showcase } from '../../orders/giftParts';

export { GiftCell } from '../../orders/giftParts';

export const FirstChargeView = () => (
  <Popup title={{ sc: '首充好礼', en: 'First Top-Up' }} width={700} height={940} gap={18}>
    <Showcase sky="gold" />
    <Text name="Desc" size={28} width={620} height={76} align="center" fit="shrink" />
    <Gifts />
    <Stack>
      <Button name="BtnShop" width={320}>
        {{ sc: '前往商店', en: 'To the Shop' }}
      </Button>
      <Button name="BtnGet" kind="green" width={320}>
        {{ sc: '领 取', en: 'Claim' }}
      </Button>
    </Stack>
  </Popup>
);
