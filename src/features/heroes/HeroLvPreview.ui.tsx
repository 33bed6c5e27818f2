/*
 * Lays out a popup with the hero's picture above a scrolling list of levels, each row with its
 * attack.
 */
import { Component, Image, Line, List, Loader, Popup, Scenery } from '#uic';

/**
 * The order of the pages counts: HeroLvPreviewAttShowItem picks them by number, 0 for other and 1
 * for present, which lights the row.
 */
export const AttShowItem = () => (
  <Component
    width={528}
    height={62}
    layout="row"
    padding={[0, 30]}
    gap={10}
    controllers={{ state: ['other', 'present'] }}
  >
    <Image skin="row" x={0} y={0} width={528} height={62} on={{ state: { present: { skin: 'rowOn' } } }} />
    <Line name="Level" style="hint" size={28} grow align="left" />
    <Loader src="loader/icon/hero_effect/GongJiLi" size={42} />
    <Line name="Attr" size={28} width={200} align="left" />
  </Component>
);

export const HeroLvPreviewView = () => (
  <Popup width={600} height={1304} gap={12} padding={[76, 36, 44, 36]}>
    <Scenery width={528} height={180}>
      <Loader name="Hero" size={160} />
    </Scenery>
    <List name="List" item={AttShowItem} gap={4} select="none" grow virtual />
  </Popup>
);
