/*
 * Lays out the main fishing screen and the smaller components it is built from. FishView puts them
 * together: the fishing panel at the back, level and currencies at the top, entry buttons along
 * the sides and the bottom, and orders, box and tools between. Later siblings lie over earlier
 * ones, so their order matters. Changing texts, such as ValueShow or ProgressShow, are empty named
 * parts for view code to fill.
 */
import {
  Back,
  Backdrop,
  Button,
  Column,
  Component,
  Effect,
  Image,
  List,
  Loader,
  Purses,
  RedPoint,
  RichText,
  Row,
  type Say,
  shift,
  Spine,
  Stack,
  Text,
  Use,
  View,
} from '#uic';
import { EntryButton } from './parts';

export const ButtonMod = () => <EntryButton />;

/**
 * The icon is a name within Fish/, so Attr becomes Fish/Attr, and the children become the title in
 * both languages.
 */
const Entry = ({ name, icon, children }: { name: string; icon: string; children: Say }) => (
  <Use name={name} of={ButtonMod} icon={`Fish/${icon}`} title={children} />
);

/**
 * BtnFish comes first and spans y 440 to 1320, so the buttons at y 1216 lie over it and get their
 * own presses. Angler, Catch and FishTips take no touch, which lets a tap on them reach it.
 * BtnStart and BtnStop share one place and both start hidden; showing both would stack them.
 */
export const FishViewFishPanel = () => (
  <Component
    width={800}
    height={1600}
    transitions={{
      hint: {
        auto: true,
        repeat: -1,
        tracks: [shift('FishTips', [0, 0], [0, -10], { time: 1, yoyo: true, repeat: 1 })],
      },
    }}
  >
    <Component name="BtnFish" kind="button" press="none" opaque x={0} y={440} width={800} height={880} />
    <Stack x={0} y={0} width={800} height={1600}>
      <Spine name="Angler" x={400} y={600} touch={false} />
      <Spine name="Catch" x={400} y={600} touch={false} />
      <RichText
        name="FishTips"
        style="light"
        size={30}
        y={1030}
        width={720}
        height={48}
        align="center"
        touch={false}
        single
      />
      <Button name="BtnStart" kind="green" mini y={1216} width={190} height={76} x={404} hidden>
        {{ sc: '自动钓鱼', en: 'Start auto' }}
      </Button>
      <Button name="BtnStop" kind="red" mini y={1216} width={190} height={76} x={404} hidden>
        {{ sc: '停止', en: 'Stop auto' }}
      </Button>
    </Stack>
  </Component>
);

/** A tool with its level, or the bait with its count. */
export const ButtonTool = () => (
  <Component kind="button" width={112} height={112}>
    <Loader name="QuaIcon" size={112} />
    <Loader name="icon" size={88} />
    <Text name="title" style="count" x={4} right={8} bottom={4} height={32} align="right" single />
    <RedPoint name="RedPointShow" />
  </Component>
);

/**
 * The names run from BtnTool0 to BtnTool3, while TOOL_TYPES counts from 1 to 4, so a number in a
 * name is not a tool type.
 */
export const ItemTool = () => (
  <Component width={776} height={144} skin="wood" layout="row" padding={[0, 18, 6, 12]} justify="between">
    <Entry name="BtnAttr" icon="Attr">
      {{ sc: '钓鱼加成', en: 'Bonuses' }}
    </Entry>
    <Use name="BtnBait" of={ButtonTool} />
    {[0, 1, 2, 3].map((tool) => (
      <Use name={`BtnTool${tool}`} of={ButtonTool} />
    ))}
  </Component>
);

/**
 * The width of 336 is what ButtonOrder leaves inside its padding: 376 - 2 * 20. ProgressShow and
 * Tick lie on the same spot and would overlap if both were visible.
 */
export const ItemOrder = () => (
  <Component width={336} height={40} layout="row" gap={6}>
    <Effect name="Glow" x={300} y={20} scale={0.5} />
    <Text name="NameShow" style="light" size={24} grow height={36} align="left" fit="shrink" single />
    <Stack width={70} height={36}>
      <Text name="ProgressShow" style="light" size={24} width={70} height={36} align="center" single />
      <Image name="Tick" sign="tick" size={34} />
    </Stack>
  </Component>
);

/**
 * The list neither scrolls nor clips. Its height of 124 has room for three rows of 40; a fourth
 * would run out at the bottom. As it takes no touch, a tap on a row presses the whole button.
 */
export const ButtonOrder = () => (
  <Component kind="button" width={376} height={188} skin="tip" opaque layout="column" padding={[8, 20]} gap={2}>
    <Text style="gold" size={28} height={42} width="100%" align="left">
      {{ sc: '订单', en: 'Orders' }}
    </Text>
    <List name="List" item={ItemOrder} select="none" scroll="none" clip={false} height={124} touch={false} />
    <RedPoint name="RedPointShow" />
  </Component>
);

export const ButtonBox = () => (
  <Component kind="button" width={180} height={188} opaque>
    <Effect name="Glow" x={90} y={80} />
    <Image src="Fish/Box" size={150} y={0} />
    <Text name="title" style="light" size={24} y={150} width={180} height={36} align="center" fit="shrink" single />
    <RedPoint name="RedPointShow" right={20} y={10} />
  </Component>
);

export const ButtonLevel = () => (
  <Component kind="button" width={112} height={112}>
    <Image skin="slot" size={104} />
    <Image src="fish/angler" size={86} y={8} />
    <Text name="title" style="light" y={80} width={112} height={36} align="center" single />
  </Component>
);

/**
 * The built-in title is off and ValueShow carries the text, with room kept for 99999/99999. The
 * bar is inset by 4 on both sides, so a full one is 192 wide.
 */
export const ProgressLevel = () => (
  <Component kind="progress" width={200} height={36} skin="trough" progress={{ title: 'none' }} touch={false}>
    <Image name="bar" skin="barBlue" x={4} right={4} y={4} bottom={4} />
    <Text name="ValueShow" width="100%" style="lightSmall" align="center" single room="99999/99999" />
  </Component>
);

/**
 * BtnLevel ends at x 128, 4 past the start of ProgressLevel, and comes after it to cover that
 * edge. Measured from the bottom, ToolItem takes 150 to 294 and BtnOrder and BtnBox start at 306,
 * so a taller ToolItem means moving those two as well.
 */
export const FishView = () => (
  <View layout="stack">
    <Backdrop />
    <Effect name="UIEffectShow" />
    <Use name="FishPanel" of={FishViewFishPanel} />

    <Use name="ProgressLevel" of={ProgressLevel} x={124} y={40} />
    <Use name="BtnLevel" of={ButtonLevel} x={16} y={18} />
    <Purses names={['Currency1', 'Currency2']} />
    <Column x={12} y={160} gap={14}>
      <Entry name="BtnCard" icon="Card">
        {{ sc: '渔夫卡', en: 'Card' }}
      </Entry>
      <Entry name="BtnBread" icon="Bread">
        {{ sc: '免费面包', en: 'Free Bread' }}
      </Entry>
      <Entry name="BtnPass" icon="Pass">
        {{ sc: '通行证', en: 'Pass' }}
      </Entry>
    </Column>
    <Column right={12} y={160} gap={14}>
      <Entry name="BtnRank" icon="Rank">
        {{ sc: '排行榜', en: 'Rankings' }}
      </Entry>
    </Column>

    <Use name="BtnOrder" of={ButtonOrder} x={14} bottom={306} />
    <Use name="BtnBox" of={ButtonBox} right={14} bottom={306} />
    <Use name="ToolItem" of={ItemTool} bottom={150} />
    <Back name="BtnReturn" />
    <Row bottom={14} width={800} padding={[0, 25, 0, 160]} justify="between">
      <Entry name="BtnMap" icon="Map">
        {{ sc: '渔岛', en: 'Islands' }}
      </Entry>
      <Entry name="BtnHandbook" icon="Handbook">
        {{ sc: '图鉴', en: 'Handbook' }}
      </Entry>
      <Entry name="BtnShop" icon="Shop">
        {{ sc: '商店', en: 'Shop' }}
      </Entry>
      <Entry name="BtnSetting" icon="Auto">
        {{ sc: '自动', en: 'Auto' }}
      </Entry>
    </Row>
  </View>
);
