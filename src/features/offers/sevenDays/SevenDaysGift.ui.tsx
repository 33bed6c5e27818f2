/*
 * Lays out the window that sells one day's pack. SevenDaysGiftView sets GiftState by index, so the
 * order of the two page names matters: page 1, choice, adds the button for picking a hero.
 */
import { Button, Column, Popup, Text, Use } from '#uic';
import { ButtonReward, Gifts, Showcase } from '../../orders/giftParts';

export { ButtonReward, GiftCell } from '../../orders/giftParts';

export const SevenDaysGiftView = () => (
  <Popup width={700} height={840} gap={18} controllers={{ GiftState: ['plain', 'choice'] }}>
    <Showcase sky="gold">
      <Column right={8} y={90} width={170} gap={0} only={{ GiftState: 'choice' }}>
        <Use name="BtnReward" of={ButtonReward} />
        <Text style="light" size={24} width={166} height={36} align="center" fit="shrink" single>
          {{ sc: '自选英雄', en: 'Pick a hero' }}
        </Text>
      </Column>
    </Showcase>
    <Gifts />
    <Button name="BtnBuy" width={320} />
  </Popup>
);
