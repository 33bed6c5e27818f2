/*
 * Lays out the skin screen and the two kinds of entry in its list, a heading and a skin row. The
 * view code finds the nodes by name and switches the row's looks through its controllers, so node
 * names, page order and component names must agree with the classes bound to them.
 */
import { Button, Column, Component, Countdown, Image, List, Loader, Row, Stack, Text } from '#uic';
import { Fair } from '../parts';

/**
 * The 700 is what the panel leaves free: 760 less 30 of padding on either side. SkinItem has the
 * same width, so headings and rows line up.
 */
export const Title = () => (
  <Component kind="label" width={700} height={56} skin="label">
    <Text name="title" style="heading" size={30} width={660} height={44} align="center" single />
  </Component>
);

/**
 * Pages are set by number: state 0 is locked and 1 usable, and for the other two 0 is no and 1 is
 * yes. Unlock, BuyBtn and the in-use row lie over one another between y 128 and 208, so the code
 * has to show no more than one of them.
 */
export const SkinItem = () => (
  <Component
    kind="button"
    press="none"
    width={700}
    height={226}
    opaque
    controllers={{ state: ['locked', 'usable'], show_time: ['no', 'yes'], use_flag: ['no', 'yes'] }}
  >
    <Image skin="row" width="100%" height="100%" on={{ use_flag: { yes: { skin: 'rowOn' } } }} />
    <Loader name="Icon" width={320} height={196} x={14} y={14} on={{ state: { locked: { alpha: 0.7 } } }} />
    <Image sign="lock" size={64} x={142} y={80} only={{ state: 'locked' }} />
    <Stack name="Flag" width={130} height={38} x={20} y={20} skin="bandPurple">
      <Text style="level" single>
        {{ sc: '永久', en: 'Forever' }}
      </Text>
    </Stack>
    <Stack width={300} height={40} x={24} y={162} skin="purse" only={{ show_time: 'yes' }}>
      <Countdown name="timer" width={290} />
    </Stack>
    <Column x={346} y={14} width={340} gap={2}>
      <Text name="Name" style="heading" width={340} height={44} align="center" fit="shrink" single />
      <Text name="Bonus" style="good" width={340} height={64} align="center" fit="shrink" />
    </Column>
    <Text
      name="Unlock"
      style="hint"
      x={346}
      y={140}
      width={340}
      height={56}
      align="center"
      fit="shrink"
      only={{ state: 'locked' }}
    />
    <Button name="BuyBtn" x={406} y={128} width={220} height={80} />
    <Row x={346} y={140} width={340} height={56} gap={8} justify="center" only={{ use_flag: 'yes' }}>
      <Image sign="tick" size={48} />
      <Text style="heading" color="good">
        {{ sc: '使用中', en: 'In use' }}
      </Text>
    </Row>
  </Component>
);

/**
 * SkinItem is only the default entry; the headings get in through the itemProvider that the view
 * sets.
 */
export const ArenaSkinView = () => (
  <Fair title={{ sc: '场 景', en: 'Skins' }}>
    <Column y={114} width={760} height={1352} padding={[24, 30, 24, 30]} skin="panel">
      <List name="List" item={SkinItem} gap={10} grow select="none" virtual />
    </Column>
  </Fair>
);
