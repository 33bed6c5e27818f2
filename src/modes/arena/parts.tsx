import {
  Back,
  Backdrop,
  Column,
  Component,
  Effect,
  Head,
  Image,
  type Kids,
  Loader,
  Row,
  type Say,
  Stack,
  Text,
  Title,
  View,
  Purses,
} from '#uic';

// What the arena's screens are made of.

type ViewProps = Parameters<typeof View>[0];

/** A whole screen, for a view derived from `ArenaScreen`. What stands in it keeps to the middle. */
export const Fair = ({
  title,
  purses,
  children,
  ...props
}: ViewProps & { title?: Say; purses?: readonly string[]; children?: Kids }) => (
  <View layout="stack" {...props}>
    <Backdrop />
    <Stack width={800} height={1600}>
      <Image src="ArenaOther/Ring" y={969} touch={false} />
      <Effect name="BGEffect" x={400} y={560} />
      {title && (
        <Title y={purses ? 92 : 24} width={460} height={80}>
          {title}
        </Title>
      )}
      {children}
    </Stack>
    {purses && <Purses names={purses} />}
    <Back name="CloseBtn" />
  </View>
);

/** A package that shows players exports it; its class is `ArenaPlayer`. */
export const Player = () => (
  <Component width={330} height={110} layout="row" gap={10} touch={false}>
    <Head name="Head" />
    <Column width={210} align="start" gap={2}>
      <Text name="Name" style="heading" size={30} width={210} height={42} align="left" fit="shrink" single />
      <Row gap={6}>
        <Loader name="RankIcon" size={52} />
        <Text name="RankName" style="hint" width={152} height={36} align="left" fit="shrink" single />
      </Row>
    </Column>
  </Component>
);

/** Its class is `BattleArenaHeroItem`. */
export const HeroItem = () => (
  <Component kind="button" width={136} height={150} opaque>
    <Loader name="BG" fill="stretch" width={136} height={150} />
    <Effect name="Effect" x={68} y={75} scale={0.75} />
    <Loader name="HeroIcon" size={108} x={14} y={8} />
    <Loader name="RaceIcon" size={40} x={-4} y={-4} />
    <Text name="Level" style="lightSmall" size={24} x={4} width={128} y={108} height={32} align="center" single />
    <Stack name="FreeFlag" width={78} height={36} right={-6} y={-6} skin="bandGreen" hidden>
      <Text style="level" single>
        {{ sc: '限免', en: 'Free' }}
      </Text>
    </Stack>
  </Component>
);
