import {
  Button,
  Cell,
  type Common,
  Component,
  Effect,
  Image,
  type Kids,
  List,
  Loader,
  Popup,
  type Say,
  Scenery,
  type Sky,
  Spine,
  Stack,
  Text,
  TimeLeft,
} from '#uic';

// What the windows of offers are made of. A package that uses `Gifts` also exports `GiftCell`.

/** A reward with its count below; a hero's piece is named, too. */
export const GiftCell = () => (
  <Component width={140} height={206}>
    <Cell name="Cell" x={10} y={0} count={false} />
    <Text name="Num" style="heading" x={-12} y={116} width={164} height={62} fit="shrink" />
    <Text name="HeroNum" style="hint" size={28} x={0} y={172} width={140} height={34} align="center" single />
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
      y={24}
      width={600}
      height={210}
      scroll="none"
    />
  </Stack>
);

/** What the offer is worth, on a red seal; a `small` one leaves room for what is beside it. */
export const Discount = ({ x, y, small }: { x: number; y: number; small?: boolean }) => {
  const size = small ? 122 : 150;
  const [sum, word] = small ? [32, 24] : [38, 28];
  return (
    <Stack x={x} y={y} width={size} height={size}>
      <Image src="Offer/Seal" size={size} />
      <Text
        name="Discount"
        style="buttonRed"
        size={sum}
        y={size * 0.24}
        width={size * 0.75}
        height={size * 0.32}
        fit="shrink"
        single
      />
      <Text style="miniRed" size={word} y={size * 0.53} width={size * 0.67} height={size * 0.22} fit="shrink" single>
        {{ sc: '超值', en: 'value' }}
      </Text>
    </Stack>
  );
};

/** An item's slot of 80 × 80; the view binds `ItemCell` to it. */
export const SmallCell = () => (
  <Component width={80} height={80} opaque>
    <Loader name="QuaIcon" size={80} fill="stretch" />
    <Loader name="Icon" size={62} pivot={[0.5, 0.5]} />
    <Image name="PieceShow" src="CommonAtlas/SuiPian" size={26} x={3} y={3} hidden />
    <Image name="SShow" src="CommonAtlas/S" size={26} right={3} y={3} hidden />
    <Text name="RbTxt" style="count" x={4} right={5} bottom={0} height={32} fit="shrink" single />
  </Component>
);

/** A reward to pick; empty, it asks for one. */
export const ButtonReward = () => (
  <Component kind="button" width={140} height={140} opaque>
    <Effect name="EffectShow" x={70} y={70} />
    <Image skin="slotEmpty" size={120} />
    <Image sign="plus" size={64} />
    <Cell name="CellShow" click={false} touch={false} />
    <Stack name="Chosen" width={140} height={140}>
      <Image skin="slotOn" size={134} />
      <Image sign="tick" size={56} x={0} bottom={0} />
    </Stack>
  </Component>
);

/** Turns a page: back, or to the `next` one. */
export const Arrow = ({ next, ...place }: Omit<Common, 'width' | 'height'> & { next?: boolean }) => (
  <Component kind="button" width={84} height={84} opaque {...place}>
    <Image sign={next ? 'next' : 'back'} size={76} />
  </Component>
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

/** The upper part of an offer: its animation `Figure` in the light, 628 × 340. */
export const Showcase = ({ sky = 'day', children }: { sky?: Sky; children?: Kids }) => (
  <Scenery width={628} height={340} sky={sky}>
    <Spine name="Figure" x={314} y={170} />
    {children}
  </Scenery>
);

interface OfferProps {
  title: Say;
  about: Say;
  sky?: Sky;
  /** It has a seal with `Discount`. */
  discount?: boolean;
  /** It has a count-down `timer`. */
  timed?: boolean;
  /** Stands in the showcase. */
  children?: Kids;
}

/** The window of an offer, for a view derived from `OfferView`. */
export const OfferPopup = ({ title, about, sky, discount, timed, children }: OfferProps) => (
  <Popup title={title} width={700} height={940} gap={18}>
    <Showcase {...(sky && { sky })}>
      {children}
      {discount && <Discount x={470} y={6} />}
      {timed && <TimeLeft bottom={10} width={360} />}
    </Showcase>
    <Text width={620} height={76} align="center" fit="shrink">
      {about}
    </Text>
    <Gifts />
    <Button name="BtnBuy" width={320} />
  </Popup>
);
