/*
 * Lays out the preview of a box: picture, hint, contents and button in a column on a board, with a
 * hidden offer at the bottom. The node names have to match those that `RoundActivityBoxView`
 * lists.
 */
import { Button, Column, Component, Image, Loader, Row, Scenery, Text, Use } from '#uic';
import { ItemGrid } from '../orders/giftParts';

const WIDTH = 700;
/**
 * The offer starts at 1040 and is 170 high, so it ends at 1210, beyond this frame. The 200 that
 * `TrafficPermitBoxView` adds make the board 1255 high, which covers it.
 */
const HEIGHT = 1055;

/** Code lengthens the frame for the offer of the gold pass, which hangs below all else. */
export const TrafficPermitBoxView = () => (
  <Component width={800} height={1600}>
    <Use name="Board" of="CommonBoard/CommonBoard3" width={WIDTH} height={HEIGHT} />
    <Column width={WIDTH} height={HEIGHT} gap={20} padding={[92, 36, 44, 36]} justify="start">
      <Scenery width={628} height={320} sky="gold">
        <Loader name="Icon" size={280} />
      </Scenery>
      <Text name="Hint" style="heading" size={28} width={600} height={44} fit="shrink" single />
      <ItemGrid height={400} />
      <Button name="BtnClose" width={300} />
      <Row name="GlodShow" x={36} y={1040} width={628} height={170} skin="rowOn" padding={[0, 20]} gap={14} hidden>
        <Image src="Pass/GoldTicket" size={120} />
        <Text style="heading" size={26} grow height={120} align="left" fit="shrink">
          {{ sc: '激活黄金通行证即可领取', en: 'This one comes with the Gold Pass' }}
        </Text>
        <Button name="BtnBuy" kind="green" width={190} />
      </Row>
    </Column>
  </Component>
);
