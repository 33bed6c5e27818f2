/*
 * Lays out a flowing grid of cells, each with an effect, above a button to confirm. The cells take
 * no clicks.
 */
import { Button, Cell, Component, Effect, List, Popup } from '#uic';

export const ButtonReward = () => (
  <Component width={140} height={140}>
    <Effect name="EffectShow" />
    <Cell name="CellShow" click={false} />
  </Component>
);

export const FarmRewardView = () => (
  <Popup width={680} height={900}>
    <List name="ShowList" item={ButtonReward} layout="flow" gap={[8, 4]} align="center" select="none" virtual grow />
    <Button name="BtnConfirm">{{ sc: '确 定', en: 'OK' }}</Button>
  </Popup>
);
