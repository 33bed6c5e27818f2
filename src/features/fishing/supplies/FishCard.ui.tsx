/*
 * Layout of the fisher card popup: a scene with the card's duration, the list of benefits and one
 * place for the buy and collect buttons. FishCardView.ts decides which of the overlapping parts is
 * visible.
 */
import { Button, Component, Countdown, Image, List, Loader, Popup, Row, Scenery, Stack, Text } from '#uic';

/**
 * Icon and amount sit together in GpItem, so a benefit without an item can hide both at once.
 */
export const ShowItem = () => (
  <Component width={608} height={76} skin="row" layout="row" padding={[0, 18]} gap={12}>
    <Image sign="tick" size={36} />
    <Text name="DescShow" style="body" size={28} grow height={44} align="left" fit="shrink" single />
    <Row name="GpItem" gap={4}>
      <Loader name="IconSp" size={56} />
      <Text name="NumShow" style="hint" size={28} width={84} height={40} align="left" single />
    </Row>
  </Component>
);

/**
 * The list does not scroll, so its height must hold all rows: 412 is exactly five rows of 76 with
 * four gaps of 8. A sixth benefit needs more height.
 */
export const FishCardView = () => (
  <Popup title={{ sc: '渔夫卡', en: 'Fisher Card' }} width={680} height={940} gap={16}>
    <Scenery width={608} height={240} sky="sea">
      <Image src="fish/angler" size={190} x={100} y={6} />
      <Image src="fish/boat" width={290} height={116} x={54} y={130} />
      <Image src="fish/species6" size={190} x={380} y={0} angle={20} pivot={[0.5, 0.5]} />
      <Text name="DaysShow" style="gold" size={34} x={370} y={176} width={210} height={48} align="center" single>
        {{ sc: '30天', en: '30 days' }}
      </Text>
      <Countdown name="TimeShow" x={340} y={184} width={260} />
    </Scenery>
    <List name="ShowList" item={ShowItem} gap={8} select="none" scroll="none" height={412} />
    <Stack width={320} height={84}>
      <Button name="BtnBuy" width={320} />
      <Button name="BtnGet" kind="green" width={320} />
    </Stack>
  </Popup>
);
