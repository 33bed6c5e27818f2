import { Button, Cell, Component, Countdown, Image, type Kids, List, Popup, type Say, Spine, Stack, Text } from '#uic';
import type { SkinName } from '../../../art/theme';

// What the windows of offers are made of. A package that uses `Gifts` also exports `GiftCell`.

/** A reward with its count below; a hero's piece is named, too. */
export const GiftCell = () => (
  <Component width={140} height={200}>
    <Cell name="Cell" x={10} y={0} count={false} />
    <Text name="Num" style="heading" x={0} y={122} width={140} height={44} fit="shrink" single />
    <Text name="Num2" style="hint" size={28} x={0} y={164} width={140} height={36} align="center" single />
  </Component>
);

export const Gifts = () => (
  <Stack width={628} height={240} skin="board">
    <List
      name="List"
      item={GiftCell}
      layout="flow"
      gap={[8, 0]}
      align="center"
      select="none"
      y={28}
      width={600}
      height={204}
      scroll="none"
    />
  </Stack>
);

/** What the offer is worth, on a red seal. */
export const Discount = ({ x, y }: { x: number; y: number }) => (
  <Stack x={x} y={y} width={150} height={150}>
    <Image src="Offer/Seal" size={150} />
    <Text name="Discount" style="buttonRed" size={38} x={19} y={36} width={112} height={48} fit="shrink" single />
    <Text style="miniRed" x={25} y={80} width={100} height={32} fit="shrink" single>
      {{ sc: '超值', en: 'value' }}
    </Text>
  </Stack>
);

/** Plain item cells, as many as there are. */
export const ItemGrid = ({ name = 'List', height }: { name?: string; height: number }) => (
  <Stack width={628} height={height} skin="board">
    <List
      name={name}
      item="CommonItem/ItemCell"
      layout="flow"
      gap={[20, 16]}
      align="center"
      valign="middle"
      scroll="y"
      select="none"
      virtual
      width={590}
      height={height - 30}
    />
  </Stack>
);

/** The count-down `timer` at the foot of a showcase. */
export const TimeLeft = () => (
  <Stack name="GpTime" bottom={10} width={360} height={46} skin="purse">
    <Countdown name="timer" width={340} />
  </Stack>
);

/** The upper part of an offer: its animation `Figure` in the light, 628 × 340. */
export const Showcase = ({ skin = 'boardBlue', children }: { skin?: SkinName; children?: Kids }) => (
  <Stack width={628} height={340} skin={skin}>
    <Image src="Offer/Rays" width={620} height={332} />
    <Spine name="Figure" x={314} y={170} />
    {children}
  </Stack>
);

interface OfferProps {
  title: Say;
  about: Say;
  skin?: SkinName;
  /** It has a seal with `Discount`. */
  discount?: boolean;
  /** It has a count-down `timer`. */
  timed?: boolean;
  /** Stands in the showcase. */
  children?: Kids;
}

/** The window of an offer, for a view derived from `OfferView`. */
export const OfferPopup = ({ title, about, skin, discount, timed, children }: OfferProps) => (
  <Popup title={title} width={700} height={940} gap={18}>
    <Showcase {...(skin && { skin })}>
      {children}
      {discount && <Discount x={470} y={6} />}
      {timed && <TimeLeft />}
    </Showcase>
    <Text width={620} height={76} align="center" fit="shrink">
      {about}
    </Text>
    <Gifts />
    <Button name="BtnBuy" width={320} />
  </Popup>
);
