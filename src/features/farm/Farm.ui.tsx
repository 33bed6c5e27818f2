/*
 * Draws the greenhouse screen: shelves of pots, arrows, a row of tools and the doors to other
 * screens. It nests one list in another, shelves in FarmView and pots in each shelf. Neither
 * scrolls, so the sizes and gaps written here must agree with the numbers by which FarmData finds
 * the pot under a point. The StateShow controller tells the player's own farm from a visited one,
 * where the helpers and the shop are left out.
 */
import {
  Back,
  Backdrop,
  Component,
  Effect,
  Head,
  Image,
  List,
  Loader,
  Purses,
  Row,
  SignButton,
  Stack,
  Text,
  Use,
  View,
} from '#uic';

/**
 * Pots begin 140 + 33 = 173 apart on a shelf, the step FarmData uses for columns. Four of them
 * take 4 * 140 + 3 * 33 = 659 of the shelf's 660.
 */
export const FlowerpotItem = () => (
  <Component width={140} height={210}>
    <Image name="Botany" src="Farm/Sprout" size={90} y={26} />
    <Image src="Farm/Pot" size={130} bottom={6} />
    <Effect name="SpineShow" x={70} y={70} />
  </Component>
);

/** A shelf of the greenhouse. */
export const ListCell = () => (
  <Component width={660} height={210}>
    <Image skin="wood" x={-30} y={190} width={720} height={44} />
    <List
      name="List"
      item={FlowerpotItem}
      layout="row"
      gap={33}
      select="none"
      scroll="none"
      clip={false}
      x={0}
      y={0}
      width={660}
      height={210}
    />
    <Component name="BtnFitment" kind="button" x={650} y={130} width={80} height={80} opaque>
      <Image sign="gear" size={60} />
    </Component>
  </Component>
);

/**
 * Tools and doors share this shape; each Use in FarmView gives it an icon and a title.
 */
export const Entry = () => (
  <Component kind="button" width={130} height={130} opaque>
    <Loader name="icon" size={92} y={0} />
    <Text name="title" style="light" size={24} y={94} width={130} height={34} align="center" fit="shrink" single />
  </Component>
);

/**
 * The order matters, since the index goes into the picture's name: BtnManure shows Farm/DaoJu0 and
 * BtnHoe Farm/DaoJu4. FarmItemId counts the tools in the same order.
 */
const TOOLS = [
  ['BtnManure', { sc: '肥料', en: 'Fertilizer' }],
  ['BtnHerbicide', { sc: '除草剂', en: 'Weed Spray' }],
  ['BtnKettle', { sc: '水壶', en: 'Water' }],
  ['BtnSickle', { sc: '镰刀', en: 'Sickle' }],
  ['BtnHoe', { sc: '锄头', en: 'Hoe' }],
] as const;

/**
 * Shelves of 210 with gaps of 38 begin 248 apart, the step FarmData uses for rows, and three of
 * them fill the list's 706 exactly. A point 300 below the first pot's top gives floor((300 + 20) /
 * 248) = 1, the second shelf.
 */
export const FarmView = () => (
  <View layout="stack" controllers={{ StateShow: ['own', 'visit'] }}>
    <Backdrop />
    <Row x={20} y={20} gap={14}>
      <Head name="HeadItem" />
      <Text name="Name" style="light" size={30} width={220} height={44} align="left" fit="shrink" single />
    </Row>
    <Purses names={['Currency1', 'Currency2']} />
    <Stack width={800} height={1100}>
      <List
        name="ShowList"
        item={ListCell}
        gap={38}
        select="none"
        scroll="none"
        clip={false}
        x={70}
        y={50}
        width={660}
        height={706}
      />
      <SignButton name="BtnArrows1" sign="min" x={290} y={842} width={84} height={84} />
      <SignButton name="BtnArrows2" sign="max" x={426} y={842} width={84} height={84} />
      <Row y={946} width={772} height={160} skin="wood" padding={[0, 24]} justify="between">
        {TOOLS.map(([name, title], tool) => (
          <Use name={name} of={Entry} icon={`Farm/DaoJu${tool}`} title={title} />
        ))}
      </Row>
    </Stack>
    <Back />
    <Row right={25} bottom={14} gap={20}>
      <Use
        name="BtnFriend"
        of={Entry}
        icon="Farm/Friend"
        title={{ sc: '帮忙', en: 'Helpers' }}
        only={{ StateShow: 'own' }}
      />
      <Use name="BtnShop" of={Entry} icon="Farm/Shop" title={{ sc: '商店', en: 'Shop' }} only={{ StateShow: 'own' }} />
      <Use name="BtnCallOn" of={Entry} icon="Farm/Visit" title={{ sc: '拜访', en: 'Visit' }} />
    </Row>
    <Loader name="parent" size={130} x={0} y={0} touch={false} hidden />
  </View>
);
