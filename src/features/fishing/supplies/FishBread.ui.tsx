/*
 * Layout of the free bread popup: a sea scene with the angler and the bread, a fixed line of
 * invitation, the advert button and the times left. CellShow, BtnGet and TimesShow are filled by
 * FishBreadView.ts; the other content is set here.
 */
import { Advert, Cell, Image, Popup, Row, Scenery, Text } from '#uic';

export const FishBreadView = () => (
  <Popup title={{ sc: '免费面包', en: 'Free Bread' }} width={620} height={570} gap={16}>
    <Scenery width={548} height={220} sky="sea">
      <Row gap={50}>
        <Image src="fish/angler" size={190} />
        <Cell name="CellShow" scale={1.3} pivot={[0.5, 0.5]} />
      </Row>
    </Scenery>
    <Text style="body" width={548} height={40} align="center" fit="shrink" single>
      {{ sc: '看个小广告，新鲜面包马上出炉！', en: 'Fresh bread is just one video away!' }}
    </Text>
    <Advert name="BtnGet" margin={[10, 0, 0, 0]} />
    <Text name="TimesShow" style="body" color="inkSoft" width={548} height={34} align="center" single />
  </Popup>
);
