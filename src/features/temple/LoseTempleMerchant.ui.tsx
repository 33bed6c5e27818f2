/*
 * Lays out the merchant screen and the card that its list repeats. Within a card, the item cell
 * and the hero cell share one space and the buy button shares another with the sold-out row, so
 * the item class has to hide one of each pair. The names inside the card are the keys by which
 * that class finds its nodes.
 */
import {
  Back,
  Backdrop,
  Button,
  Cell,
  Component,
  HeroCell,
  Image,
  List,
  Loader,
  Purses,
  Row,
  Stack,
  Text,
  TimeLeft,
  Title,
  View,
} from '#uic';

export const MerchantItem = () => (
  <Component width={236} height={390}>
    <Loader name="bg" width={236} height={390} fill="stretch" />
    <Text
      name="Name"
      style="light"
      size={28}
      x={12}
      y={12}
      width={212}
      height={46}
      align="center"
      fit="shrink"
      single
    />
    <Cell name="ItemCell" x={58} y={80} />
    <Text name="Num" style="lightBig" x={18} y={202} width={200} height={48} align="center" single />
    <HeroCell name="HeroCell" x={54} y={62} scale={0.76} />
    <Text name="HeroNum" style="lightBig" x={140} y={150} width={88} height={48} align="right" single />
    <Text
      name="Count"
      style="light"
      size={24}
      x={12}
      y={252}
      width={212}
      height={34}
      align="center"
      fit="shrink"
      single
    />
    <Button name="BtnBuy" icon="" x={18} y={290} width={200} />
    <Row name="BuyShow" x={18} y={298} width={200} height={64} skin="labelDark" justify="center" gap={4}>
      <Image sign="tick" size={40} />
      <Text style="light">{{ sc: '已售罄', en: 'Sold out' }}</Text>
    </Row>
  </Component>
);

/**
 * Three cards of 236 and two gaps of 16 make 740, the exact width of the list, so a wider card
 * needs a wider list too.
 */
export const LoseTempleMerchantView = () => (
  <View padding={[88, 0, 124, 0]} gap={8}>
    <Backdrop />
    <Purses />
    <Stack width={800} height={400} />
    <Title name="Name" skin="bandPurple" width={480} height={76} />
    <TimeLeft />
    <List name="list" item={MerchantItem} layout="flow" columns={3} gap={[16, 16]} width={740} grow select="none" />
    <Back />
  </View>
);
