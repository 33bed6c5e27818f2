/*
 * Lays out the popup for what has gathered while the player was away: hourly rates over a scene
 * with a figure, the filling time, the prizes, and buttons to claim, to claim by advert and to
 * open the quick returns. PlaceReturnsView fills the named parts and binds the buttons.
 */
import { Button, Countdown, Image, Popup, Row, Scenery, Spine, Stack, Text } from '#uic';
import { Prizes } from './prizes';

/** What an hour brings. */
const rate = (icon: string, name: string) => (
  <Row width={196} height={56} skin="labelDark" gap={6} padding={[0, 12, 0, 8]}>
    <Image src={icon} size={42} />
    <Text name={name} style="light" width={124} height={36} align="center" fit="shrink" single />
  </Row>
);

/**
 * The timer and TimeShow share one Stack, as the view shows only one of them at a time. TimeShow
 * and EmptyShow start hidden, so neither a full nor an empty store is announced before the view
 * has decided. BtnAd gets its label from the view.
 */
export const PlaceReturnsView = () => (
  <Popup title={{ sc: '挂机收益', en: 'Idle Rewards' }} width={700} height={786} gap={18}>
    <Scenery width={628} height={230}>
      <Spine name="Figure" x={314} y={158} />
      <Row x={20} right={20} y={52} height={56} justify="between">
        {rate('CommonAtlas/Item40000', 'AttrNum1')}
        {rate('CommonAtlas/Item40002', 'AttrNum2')}
      </Row>
      <Stack width={460} height={48} bottom={14} skin="purse">
        <Countdown name="timer" width={440} />
        <Text name="TimeShow" style="gold" size={24} width={430} height={38} align="center" fit="shrink" single hidden>
          {{ sc: '仓库已满，快来领取吧！', en: 'The shed is full. Time to claim!' }}
        </Text>
      </Stack>
    </Scenery>
    <Prizes>
      <Text name="EmptyShow" style="note" width={560} height={80} align="center" fit="shrink" hidden>
        {{ sc: '花园正在努力生产，过一会儿再来看看', en: 'The garden is busy growing. Look again in a while' }}
      </Text>
    </Prizes>
    <Row width={628} justify="between">
      <Button name="BtnGetPrize" width={300}>
        {{ sc: '领 取', en: 'Claim' }}
      </Button>
      <Button name="BtnAd" kind="green" icon="sign/advert" width={300} />
    </Row>
    <Button name="BtnReturns" kind="blue" icon="sign/energy" width={380}>
      {{ sc: '快速收益', en: 'Quick Rewards' }}
    </Button>
  </Popup>
);
