import { Button, Cell, Column, Line, Popup } from '#uic';

export const HorcruxesBuyView = () => (
  <Popup title={{ sc: '兑 换', en: 'Exchange' }} width={600} height={480}>
    <Column width={528} height={236} skin="board" justify="center" gap={14}>
      <Cell name="Cell" />
      <Line name="Name" size={30} width={490} height={44} />
    </Column>
    <Button name="BtnBuy" icon="" width={260} />
  </Popup>
);
