/*
 * Lays out the popup that restores one point of stamina: the hero, the number of flasks in store,
 * and two ways to pay, by advert or with one flask. LoseTempleEnergyView fills the named nodes;
 * the +1 and x1 are fixed text.
 */
import { Advert, Button, Image, Line, Loader, Popup, Row, Scenery, Text } from '#uic';

export const LoseTempleEnergyView = () => (
  <Popup title={{ sc: '恢复体力', en: 'Restore Stamina' }} width={660} height={560}>
    <Scenery width={588} height={200} sky="rose">
      <Row gap={14}>
        <Loader name="HeroIcon" size={160} />
        <Text style="gold" size={56}>
          +1
        </Text>
        <Image src="CommonAtlas/TiLi1" size={64} />
      </Row>
      <Row right={10} y={10} width={110} height={48} skin="purse" justify="center" gap={4}>
        <Image src="LoseTemple/Flask" size={44} />
        <Line name="Stored" style="light" width={44} />
      </Row>
    </Scenery>
    <Text name="Title" style="body" size={30} width={588} height={90} align="center" fit="shrink" />
    <Row width={560} justify="between">
      <Advert name="BtnAd" />
      <Button name="BtnEnergy" icon="LoseTemple/Flask">
        x1
      </Button>
    </Row>
  </Popup>
);
