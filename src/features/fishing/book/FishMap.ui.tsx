/*
 * Lays out the island map as a scrolling list of wide buttons that alternate between right and
 * left. The list names ShowItem1 as its item, but FishMapView.ts chooses the component for each
 * row by index, and uses ShowItemTop as a spacer at both ends.
 */
import { Back, Backdrop, Column, Component, Image, List, Loader, Stack, Text, Title, View } from '#uic';

export const ShowItemTop = () => <Component width={760} height={30} />;

/** The islands lie left and right in turn, each at the end of a dotted route. */
const island = (x: number) => () => (
  <Component kind="button" width={760} height={310}>
    <Image src="FishMap/Route" x={x > 100 ? 160 : 380} y={0} {...(x < 100 && { flip: 'x' })} />
    <Stack x={x} width={380} height={310}>
      <Loader name="MapIcon" width={340} height={260} y={-14} />
      <Image name="LockShow" sign="lock" size={84} y={80} />
      <Column y={216} width={380} height={90} skin="panelPlain" padding={[0, 0, 4, 0]} justify="center">
        <Text name="NameShow" style="heading" size={30} width={340} height={38} fit="shrink" single />
        <Text name="DescShow" style="body" size={24} width={350} height={30} align="center" fit="shrink" single />
      </Column>
      <Stack name="SelShow" x={0} y={10} width={190} height={52} skin="bandGreen">
        <Text style="light" size={24} width={170} align="center" single>
          {{ sc: '你在这里', en: 'You are here' }}
        </Text>
      </Stack>
    </Stack>
  </Component>
);
/**
 * Card on the right: 350 is above 100, so the route picture sits at 160 and is not mirrored.
 */
export const ShowItem0 = island(350);
/**
 * Card on the left: 30 is below 100, so the route picture moves to 380 and is mirrored.
 */
export const ShowItem1 = island(30);

export const FishMapView = () => (
  <View layout="stack">
    <Backdrop />
    <Column width={800} height={1600} padding={[70, 20, 130, 20]} justify="start">
      <Title height={80} width={480}>
        {{ sc: '渔岛地图', en: 'Fishing Islands' }}
      </Title>
      <List name="ShowList" item={ShowItem1} select="none" grow />
    </Column>
    <Back name="BtnReturn" />
  </View>
);
