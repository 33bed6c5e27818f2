import {
  Caption,
  Cell,
  Column,
  Component,
  Effect,
  Image,
  type Kids,
  List,
  Loader,
  RedPoint,
  RichText,
  Row,
  type Say,
  Scenery,
  Stack,
  Text,
  Title,
  Use,
} from '#uic';

// What several fishing packages are made of.

/** The bonuses are written in a light green, which needs a dark ground. */
export const Bonus = ({ name, width = 560, height = 84 }: { name: string; width?: number; height?: number }) => (
  <Stack width={width} height={height} skin="tip">
    <RichText
      name={name}
      style="light"
      outline="none"
      width={width - 32}
      height={height - 12}
      align="center"
      fit="shrink"
    />
  </Stack>
);

/** The angler in his boat, at the head of a window. */
export const Angling = ({ width }: { width: number }) => (
  <Scenery width={width} height={200} sky="sea">
    <Image src="fish/angler" size={150} y={8} />
    <Image src="fish/boat" width={230} height={92} y={102} />
  </Scenery>
);

/** An item with its name and what is said about it. */
export const Goods = () => (
  <Row width={560} height={160} skin="row" padding={[0, 24]} gap={22}>
    <Cell name="CellShow" count={false} click={false} />
    <Column grow align="start" gap={6}>
      <Text name="NameShow" style="heading" width={370} height={42} align="left" fit="shrink" single />
      <Text
        name="DescShow"
        style="body"
        size={24}
        color="inkSoft"
        width={370}
        height={70}
        align="left"
        valign="top"
        fit="shrink"
      />
    </Column>
  </Row>
);

const PRICE = { sc: '价格：', en: 'Price:' };

/** `dark`: on the darkened screen and not in a window. */
export const Price = ({
  label = PRICE,
  icon,
  amount,
  dark,
}: {
  label?: Say;
  icon: string;
  amount: string;
  dark?: boolean;
}) => (
  <Row gap={8} height={52}>
    <Text style={dark ? 'light' : 'body'}>{label}</Text>
    <Loader name={icon} size={46} />
    <Text name={amount} style={dark ? 'gold' : 'heading'} align="left" room="9999" width={100} fit="shrink" single />
  </Row>
);

/** A picture with its caption, that leads to another screen. */
export const EntryButton = () => (
  <Component kind="button" width={124} height={124} opaque>
    <Loader name="icon" size={88} y={0} />
    <Caption name="title" x={0} y={90} width={124} />
    <RedPoint name="RedPointShow" right={10} y={0} />
  </Component>
);

/** A gain on the darkened screen: light behind it at the height `y`, and a title above. */
export const Gain = ({ title, y, children }: { title: Say; y: number; children: Kids }) => (
  <Component width={800} height={1600}>
    <Stack width={800} height={1600}>
      <Effect name="Shine" x={400} y={y} />
      <Title y={y - 340} width={480} height={84}>
        {title}
      </Title>
      {children}
    </Stack>
  </Component>
);

/** A gain that is an item, and is only looked at. */
export const GainedItem = () => (
  <Stack y={740} width={120} height={120}>
    <Cell name="CellShow" click={false} scale={1.7} pivot={[0.5, 0.5]} />
  </Stack>
);

export const DropButton = () => (
  <Component
    kind="button"
    mode="check"
    width={340}
    height={80}
    skin="buttonBlue"
    layout="row"
    padding={[0, 20, 8, 20]}
    gap={8}
  >
    <Text name="title" style="buttonBlue" size={30} grow height={52} align="center" fit="shrink" single />
    <Image sign="drop" size={32} />
    <RedPoint name="RedPointShow" />
  </Component>
);

export const DropEntry = () => (
  <Component kind="button" width={316} height={80} skin="row">
    <Text name="title" style="heading" size={28} width={284} height={50} fit="shrink" single />
    <RedPoint name="RedPointShow" right={6} y={6} />
  </Component>
);

/** A button with the choices that drop down from it, over all else. The package exports `ButtonType` and `ButtonShow`. */
export const Drop = ({ x, y, count }: { x: number; y: number; count: number }) => (
  <>
    <Use name="BtnType" of="ButtonType" x={x} y={y} />
    <Image name="BgType" skin="panelPlain" x={x} y={y + 84} width={340} height={count * 86 + 24} hidden />
    <List
      name="TypeList"
      item="ButtonShow"
      select="none"
      gap={6}
      x={x + 12}
      y={y + 96}
      width={316}
      height={count * 86}
      hidden
    />
  </>
);

export const NOW = { sc: '当前等级', en: 'This level' };
export const NEXT = { sc: '下一等级', en: 'Next level' };
