/*
 * Lays out the saving pot's window: a showcase with light and the gems saved so far, a bar with
 * the amounts at which the pot opens and is full, then a description and the buy button. The
 * amounts and the description are named but left blank here, to be filled by code.
 */
import { Bar, Button, Column, Effect, Image, Popup, Row, Stack, Text } from '#uic';
import { Showcase } from '../../orders/giftParts';

/**
 * The positions depend on each other: the light's x of 314 is half the showcase's width of 628,
 * and Marker, 96 high from y 0, reaches 8 into the bar that starts at y 88.
 */
export const SavingPotView = () => (
  <Popup title={{ sc: '存钱罐', en: 'Saving Pot' }} width={700} height={850} gap={16}>
    <Showcase sky="gold">
      <Effect name="Light" x={314} y={150} />
      <Row right={14} y={14} width={170} height={60} skin="purse" padding={[0, 10]}>
        <Image sign="gem" size={46} />
        <Text name="Saved" style="gold" size={36} grow height={48} align="center" fit="shrink" single />
      </Row>
    </Showcase>
    <Stack width={628} height={150}>
      <Bar name="Progress" kind="blue" x={34} y={88} width={560} height={44} />
      <Column name="Marker" x={0} y={0} width={150} height={96} gap={0}>
        <Text style="good" size={24} width={150} height={30} align="center" fit="shrink" single>
          {{ sc: '可以开启', en: 'Opens at' }}
        </Text>
        <Text name="Least" style="heading" width={150} height={38} single />
        <Image sign="arrowUp" flip="y" size={28} />
      </Column>
      <Column right={0} y={0} width={110} height={68} gap={0}>
        <Text style="hint" size={24} width={110} height={30} align="center" fit="shrink" single>
          {{ sc: '存满', en: 'Full at' }}
        </Text>
        <Text name="Most" style="heading" width={110} height={38} single />
      </Column>
    </Stack>
    <Text name="Desc" width={610} height={84} align="center" fit="shrink" />
    <Button name="BtnBuy" width={320} />
  </Popup>
);
