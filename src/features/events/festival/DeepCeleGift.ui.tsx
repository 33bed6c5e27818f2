/*
 * Lays out the gift shop: a scene with the time left on top, and a growing list of gift rows
 * below.
 */
import { Button, Column, Component, Effect, List, Popup, Scenery, Spine, Stack, Text, TimeLeft } from '#uic';

/**
 * The two buttons share one place in the stack, and the row's class shows one of them at a time.
 * The reward list does not scroll, so what a gift holds has to fit into 380.
 */
export const ShowItem = () => (
  <Component width={648} height={176} skin="row" layout="row" padding={[0, 24]} justify="between">
    <Effect name="Glow" x={520} y={70} scale={2.4} />
    <List
      name="List"
      item="CommonItem/ItemCell"
      layout="row"
      gap={14}
      select="none"
      scroll="none"
      width={380}
      height={120}
    />
    <Column gap={6}>
      <Stack width={210} height={84}>
        <Button name="BtnBuy" width={210} />
        <Button name="BtnAd" kind="green" icon="CommonAtlas/DaGuangGao" width={210}>
          {{ sc: '免 费', en: 'Free' }}
        </Button>
      </Stack>
      <Text
        name="TimesShow"
        style="body"
        size={24}
        color="inkSoft"
        width={210}
        height={32}
        align="center"
        fit="shrink"
        single
      />
    </Column>
  </Component>
);

export const DeepCeleGiftView = () => (
  <Popup width={720} height={1180} gap={14}>
    <Scenery width={648} height={280} sky="rose">
      <Spine name="Figure" x={324} y={124} scale={0.8} />
      <TimeLeft bottom={8} width={320} />
    </Scenery>
    <List name="ShowList" item={ShowItem} gap={10} select="none" virtual grow />
  </Popup>
);
