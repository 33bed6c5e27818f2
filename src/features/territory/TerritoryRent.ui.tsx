/*
 * Lays out a plain notice, a grey cart above one line of text, without a button or any named node
 * to fill.
 */
import { Image, Popup, Scenery, Text } from '#uic';

export const TerritoryRentView = () => (
  <Popup title={{ sc: '租 借', en: 'Rent' }} width={620} height={480}>
    <Scenery width={548} height={230}>
      <Image src="Territory/BigCart" size={180} grey />
    </Scenery>
    <Text style="body" size={28} width={540} height={90} align="center">
      {{ sc: '暂时没有可以租借的小车', en: 'Nobody has a cart for rent.' }}
    </Text>
  </Popup>
);
