/*
 * Lays out the arena's hub: a season banner with its countdown on top, the player's tier in the
 * middle, a column of ways to other screens on both sides, and the line-up and match buttons at
 * the bottom. It holds no logic. The node names are its contract with the view class, which binds
 * the large nodes by name, looks up small ones such as `redPoint`, `Ribbon` and `Gift` with
 * `getChild`, and fills in texts, icons and visibility. Renaming a node here therefore means
 * renaming it there too.
 */
import {
  Bar,
  Button,
  Caption,
  Column,
  Component,
  Head,
  Image,
  type Kids,
  Loader,
  RedPoint,
  Row,
  type Say,
  shift,
  SignButton,
  Spine,
  Stack,
  Text,
  TimeLeft,
  Use,
} from '#uic';
import { Fair } from './parts';

/**
 * The name starts 8 after the 104-wide head and ends at 112 + 188 = 300, the full width of the
 * button, so a long name shrinks instead of running out.
 */
export const RoleInfo = () => (
  <Component kind="button" width={300} height={104} press="none">
    <Head name="HeadShow" x={0} y={0} width={104} height={104} />
    <Text name="NameShow" style="light" x={112} y={10} width={188} height={40} align="left" fit="shrink" single />
  </Component>
);

/**
 * The ticked box lies exactly over the empty one, so the view turns the tick on and off by showing
 * or hiding `SelImg` alone.
 */
export const SetAutoBtn = () => (
  <Component kind="button" width={300} height={80} opaque layout="row" gap={10} justify="center" press="none">
    <Stack>
      <Image sign="check" size={48} />
      <Image name="SelImg" sign="checkOn" size={48} />
    </Stack>
    <Text style="light" size={28} single>
      {{ sc: '快速战斗', en: 'Quick Battle' }}
    </Text>
  </Component>
);

/** A way to another screen: a picture with its caption. */
const Way = ({ name, src, caption, children }: { name: string; src?: string; caption: Say; children?: Kids }) => (
  <Component name={name} kind="button" width={124} height={140} opaque>
    <Image skin="entry" width={108} height={108} x={8} y={0} />
    {src && <Image src={src} size={88} x={18} y={8} />}
    {children}
    <Caption x={0} y={100} width={124}>
      {caption}
    </Caption>
  </Component>
);

/**
 * An endless swing: 1.6 seconds one way and, through `yoyo`, as long back, so the emblem is where
 * it began after 3.2 seconds. It travels from 8 above its place to 8 below.
 */
const FLOAT = { time: 1.6, ease: 'sineInOut', repeat: -1, yoyo: true } as const;

/**
 * The quick battle switch is placed by hand under the match button. The row is 250 + 24 + 360 =
 * 634 wide; centred on a screen of 800 it starts at 83, so the match button has its middle at 83 +
 * 274 + 180 = 537, which is also 387 + 150. Change a width in the row and that x has to follow.
 * The gift way passes no `src`, because its picture is the spine that the view loads.
 */
export const ArenaMainView = () => (
  <Fair
    purses={['Curr3', 'Curr2']}
    transitions={{ float: { auto: true, tracks: [shift('RankIcon', [0, -8], [0, 8], FLOAT)] } }}
  >
    <Use name="RoleInfo" of={RoleInfo} x={14} y={14} />

    <Component name="TimeInfo" width={440} height={130} y={140}>
      <Image skin="bandOrange" width={440} height={84} y={0} />
      <Text name="title" style="title" width={400} height={60} y={8} align="center" single />
    </Component>
    <TimeLeft y={230} width={250} />
    <SignButton name="TipBtn" sign="help" x={630} y={142} width={80} height={80} />

    <Loader name="RankIcon" size={340} y={320} />
    <Text name="RankName" style="huge" size={56} width={480} height={76} y={664} align="center" fit="shrink" single />
    <Bar name="Progress" kind="orange" width={420} height={40} y={752} />

    <Column x={14} y={330} gap={22}>
      <Way name="RewardBtn" src="ArenaMain/Reward" caption={{ sc: '段位奖励', en: 'Rewards' }}>
        <RedPoint name="redPoint" right={0} y={-6} />
      </Way>
      <Way name="RankBtn" src="ArenaMain/Rank" caption={{ sc: '排行榜', en: 'Rankings' }} />
      <Way name="ReportBtn" src="ArenaMain/Report" caption={{ sc: '战报', en: 'Reports' }} />
    </Column>
    <Column right={14} y={330} gap={22}>
      <Way name="ShopBtn" src="ArenaMain/Shop" caption={{ sc: '商店', en: 'Shop' }} />
      <Way name="MapBtn" src="ArenaMain/Skin" caption={{ sc: '场景', en: 'Skins' }} />
      <Way name="ZhanLingBtn" src="ArenaMain/Pass" caption={{ sc: '通行证', en: 'Pass' }}>
        <Component
          name="ProgressBar"
          kind="progress"
          width={100}
          height={20}
          x={12}
          y={84}
          skin="trough"
          progress={{ title: 'none' }}
        >
          <Image name="bar" skin="barGreen" x={3} right={3} y={3} bottom={3} />
        </Component>
        {/* The short English caption does not say which pass this is. */}
        <Stack name="Ribbon" width={84} height={32} x={0} y={-12} skin="bandPurple" hidden>
          <Text style="level" single>
            Arena
          </Text>
        </Stack>
        <RedPoint name="ArenaPassRed" right={0} y={-6} />
      </Way>
      <Way name="GiftBtn" caption={{ sc: '每日礼包', en: 'Gifts' }}>
        <Spine name="Gift" x={62} y={54} />
      </Way>
    </Column>

    <Image src="ArenaMain/Blue" width={330} height={220} x={50} y={950} />
    <Image src="ArenaMain/Red" width={330} height={220} x={420} y={950} />
    <Image src="ArenaOther/Versus" size={130} y={1040} />

    <Row y={1300} gap={24}>
      <Button name="ArrayBtn" kind="blue" width={250} height={110}>
        {{ sc: '布 阵', en: 'Lineup' }}
      </Button>
      <Button name="MatchBtn" icon="loader/icon/item/40075" width={360} height={110}>
        {{ sc: '开始匹配', en: 'Find a Match' }}
      </Button>
    </Row>
    <Use name="SetAutoBtn" of={SetAutoBtn} x={387} y={1420} />
  </Fair>
);
