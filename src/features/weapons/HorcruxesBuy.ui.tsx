/*
 * Lays out the exchange popup. Cell, Name and BtnBuy are the node names that EXCHANGE in
 * HorcruxesBuyView.ts binds, so rename them together.
 */
import { Button, Cell, Column, Line, Popup, Scenery } from '#uic';

export const HorcruxesBuyView = () => (
  <Popup title={{ sc: '兑 换', en: 'Exchange' }} width={600} height={480}>
    <Scenery width={528} height={236} sky="night">
      <Column gap={14}>
        <Cell name="Cell" />
        <Line name="Name" style="light" size={30} width={490} height={44} />
      </Column>
    </Scenery>
    <Button name="BtnBuy" icon="" width={260} />
  </Popup>
);
