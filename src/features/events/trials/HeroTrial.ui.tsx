/*
 * Lays out the hero trials: a title, a line of text and a list with one row for each trial. A row
 * has places for the hero's picture, the name and the rewards, and ends in a button or a sign. The
 * named parts are there for code to fill, while the unnamed texts are fixed here in two languages.
 */
import { Back, Button, Column, Component, Glory, Image, List, Loader, Row, Stack, Text, View } from '#uic';
import { Taken } from '../../../ui/quest/parts';

/**
 * `BtnGo` and the sign share one place. `TrialState` shows the button on page `open` and the sign
 * on page `completed`, so they never cover each other.
 */
export const TrialItem = () => (
  <Component
    width={744}
    height={236}
    skin="panelPlain"
    layout="row"
    padding={[0, 24, 4, 14]}
    gap={14}
    controllers={{ TrialState: ['open', 'completed'] }}
  >
    <Stack width={210} height={204} skin="skyDay">
      <Image src="Offer/Rays" width={200} height={194} />
      <Loader name="HeroIcon" size={184} />
    </Stack>
    <Column grow align="start" gap={14}>
      <Row gap={8}>
        <Loader name="CardIcon" size={52} />
        <Text name="NameShow" style="heading" size={36} width={410} height={52} align="left" fit="shrink" single />
      </Row>
      <Row width={480} justify="between">
        <List
          name="List"
          item="CommonItem/ItemCell"
          layout="row"
          gap={10}
          select="none"
          scroll="none"
          width={260}
          height={120}
        />
        <Stack width={210} height={84}>
          <Button name="BtnGo" width={210} only={{ TrialState: 'open' }}>
            {{ sc: '去试炼', en: 'Try it' }}
          </Button>
          <Stack only={{ TrialState: 'completed' }}>
            <Taken>{{ sc: '已完成', en: 'Completed' }}</Taken>
          </Stack>
        </Stack>
      </Row>
    </Column>
  </Component>
);

/**
 * The list grows into the height that the texts leave, and being virtual it reuses its rows as it
 * scrolls.
 */
export const HeroTrialView = () => (
  <View padding={[56, 28, 124, 28]} gap={10} justify="start">
    <Glory />
    <Text style="huge" size={56} width={720} height={80} fit="shrink" single>
      {{ sc: '英雄试炼', en: 'Hero Trials' }}
    </Text>
    <Text style="light" width={720} height={44} align="center" fit="shrink" single>
      {{ sc: '借用强力阵容，赢下英雄碎片。每月刷新！', en: 'Borrow a lineup, win its hero’s shards. New every month!' }}
    </Text>
    <List name="TrialList" item={TrialItem} gap={14} width={744} select="none" virtual grow />
    <Back />
  </View>
);
