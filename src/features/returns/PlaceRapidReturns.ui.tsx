/*
 * Lays out the popup that offers a quick return for an advert or for diamonds: a scene, the
 * prizes, and the two offers side by side. Both buttons are built by Offer and differ only in
 * colour and in what stands on their face. PlaceRapidReturnsView finds the parts by their names,
 * so a name changed here has to change there as well.
 */
import { Component, Image, type Kids, Loader, Popup, Row, Scenery, Text, Use } from '#uic';
import type { SkinName } from '../../../art/theme';
import { Prizes } from './prizes';

/** A large button, and how often it can still be used today. */
const Offer = ({ skin, children }: { skin: SkinName; children: Kids }) => (
  <Component kind="button" width={296} height={134} opaque layout="column" gap={8}>
    <Row width={296} height={84} skin={skin} padding={[0, 16, 8, 16]} gap={6}>
      {children}
    </Row>
    <Row height={36} gap={8}>
      <Text style="note" single>
        {{ sc: '今日剩余：', en: 'Left today:' }}
      </Text>
      <Text name="title" style="hint" width={40} height={34} align="left" single />
    </Row>
  </Component>
);

/**
 * The view's extendsCfg ties its class to the name ButtonFree. NameShow has no text here, since
 * that class writes either the free label or a countdown into it.
 */
export const ButtonFree = () => (
  <Offer skin="buttonGreen">
    <Image sign="advert" size={50} />
    <Text name="NameShow" style="buttonGreen" size={36} grow height={56} align="center" fit="shrink" single />
  </Offer>
);

/**
 * Icon and price stay blank until PlaceRapidExpendButton fills them from the price table.
 */
export const ButtonExpend = () => (
  <Offer skin="buttonOrange">
    <Loader name="Icon" size={54} />
    <Text name="price" style="buttonOrange" width={130} height={56} align="center" fit="shrink" single />
  </Offer>
);

export const PlaceRapidReturnsView = () => (
  <Popup title={{ sc: '快速收益', en: 'Quick Rewards' }} width={700} height={720}>
    <Scenery width={628} height={180} sky="gold">
      <Row gap={16} align="end">
        <Image sign="clock" size={100} />
        <Image sign="chestOpen" size={140} />
      </Row>
    </Scenery>
    <Text style="body" width={600} height={40} align="center" fit="shrink" single>
      {{ sc: '不用等待，马上获得：', en: 'Yours at once, without waiting:' }}
    </Text>
    <Prizes />
    <Row width={628} justify="between">
      <Use name="BtnFree" of={ButtonFree} />
      <Use name="BtnExpend" of={ButtonExpend} />
    </Row>
  </Popup>
);
