/*
 * Layout of the bait popup: a wrapping list of bait buttons, each with a picture, a count, a title
 * and a frame with a tick for the bait in use. FishBaitView.ts looks its nodes up by the names
 * given here, so both must change together.
 */
import { Cell, Component, Image, List, Popup, Stack, Text } from '#uic';

export const ButtonBait = () => (
  <Component kind="button" width={188} height={196} skin="row" opaque>
    <Cell name="CellShow" count={false} click={false} y={18} />
    <Text name="NumShow" style="count" x={40} y={102} width={106} height={32} align="right" single />
    <Text name="title" style="body" size={24} y={146} width={168} height={34} align="center" fit="shrink" single />
    <Stack name="SelShow" width={188} height={196} skin="slotOn">
      <Image sign="tick" size={48} right={4} y={4} />
    </Stack>
  </Component>
);

export const FishBaitView = () => (
  <Popup title={{ sc: '更换鱼饵', en: 'Choose a Bait' }} width={680} height={560}>
    <List name="ShowList" item={ButtonBait} layout="flow" gap={[16, 16]} align="center" select="none" grow />
  </Popup>
);
