/*
 * Lays out the popup of one treasure box: its picture on a gold backdrop, the grid of contents and
 * a wide button whose price comes at run time.
 */
import { Button, Loader, Popup, Scenery, Text } from '#uic';
import { ItemGrid } from '../../orders/giftParts';

export const ShopTreasureBoxView = () => (
  <Popup width={700} height={830} gap={16}>
    <Scenery width={628} height={330} sky="gold">
      <Loader name="Icon" size={290} />
    </Scenery>
    <Text style="heading" size={28} width={600} height={44} fit="shrink" single>
      {{ sc: '打开可以获得', en: 'Inside you will find' }}
    </Text>
    <ItemGrid height={180} />
    <Button name="BtnBuy" icon="" width={300} />
  </Popup>
);
