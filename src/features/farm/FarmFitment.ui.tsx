/*
 * Lays out the popup of machines, one row each with a picture, a name and a price button. The gem
 * on that button is fixed here; FarmFitmentView supplies only the number.
 */
import { Button, Component, List, Loader, Popup, Text } from '#uic';

export const FitmentItem = () => (
  <Component width={588} height={136} skin="row" layout="row" padding={[0, 20]} gap={18}>
    <Loader name="Icon" size={100} />
    <Text name="Name" style="heading" grow height={44} align="left" fit="shrink" single />
    <Button name="BtnBuy" mini icon="sign/gem" width={170} height={80} />
  </Component>
);

export const FarmFitmentView = () => (
  <Popup title={{ sc: '装 修', en: 'Fittings' }} width={660} height={570}>
    <List name="ShowList" item={FitmentItem} gap={10} select="none" grow />
  </Popup>
);
