/*
 * Lays out the line-up popup: four slots on top, the other heroes in a scrolling list below.
 * Between them, a hint and a cancel button cover the heading while a hero waits for a slot. The
 * view class shows that pair together and runs the wiggle defined here.
 */
import { Button, Component, Image, List, Popup, Row, Stack, Text, Title, turn, Use } from '#uic';
import { HERO_CARD } from './parts';

/**
 * The names are shared by the slots, by the animation and by the node keys of the view class, so a
 * renamed slot must change in all three.
 */
const SLOTS = ['HeroItem1', 'HeroItem2', 'HeroItem3', 'HeroItem4'];

/** The list shows and hides its cells as it scrolls; the card inside hides itself for reasons of its own. */
export const HeroTeamListCell = () => (
  <Component width={170} height={300}>
    <Use name="Card" of={HERO_CARD} x={0} y={8} />
  </Component>
);

/**
 * Each card turns to 3, then to -3, then back to 0, in 0.1, 0.2 and 0.1 seconds. The steps start
 * at 0, 0.1 and 0.3, so each begins as the last one ends, and the finish at 0 lets the wiggle
 * repeat without a jump.
 */
export const LoseTempleTeamView = () => (
  <Popup
    frame="big"
    title={{ sc: '阵 容', en: 'Lineup' }}
    width={772}
    height={1320}
    gap={12}
    padding={[84, 34, 40, 34]}
    transitions={{
      HeroItemAnim: SLOTS.flatMap((card) => [
        turn(card, 0, 3, { time: 0.1 }),
        turn(card, 3, -3, { at: 0.1, time: 0.2 }),
        turn(card, -3, 0, { at: 0.3, time: 0.1 }),
      ]),
    }}
  >
    <Row width={704} height={290} gap={8}>
      {SLOTS.map((name) => (
        <Stack width={170} height={290}>
          <Image skin="slotEmpty" y={0} width={170} height={243} />
          <Use name={name} of={HERO_CARD} pivot={[0.5, 0.5]} />
        </Stack>
      ))}
    </Row>
    <Text style="note" size={24} width={704} height={64} align="center" fit="shrink">
      {{
        sc: '每场胜利消耗1点体力，每天全部恢复',
        en: 'A victory costs each hero 1 stamina. All are rested again tomorrow.',
      }}
    </Text>
    <Stack width={704} height={84}>
      <Title skin="bandGreen" width={300}>
        {{ sc: '英 雄', en: 'Heroes' }}
      </Title>
      <Stack name="GpWait" width={704} height={84} skin="rowOn">
        <Text style="body" size={28} x={20} width={460} height={70} align="left" fit="shrink">
          {{ sc: '点击上方要替换的英雄', en: 'Tap the hero above to swap out' }}
        </Text>
      </Stack>
      <Button name="BattleClose" kind="red" mini right={16} width={180} height={64}>
        {{ sc: '取消', en: 'Cancel' }}
      </Button>
    </Stack>
    <Stack width={704} height={720}>
      <List
        name="list"
        item={HeroTeamListCell}
        layout="flow"
        columns={4}
        gap={[8, 4]}
        width={704}
        height={720}
        select="none"
        virtual
      />
      <Text name="Empty" style="note" size={28} width={600} height={100} align="center">
        {{ sc: '没有其他英雄了，去酒馆找帮手吧', en: 'Nobody is on the bench. Taverns lend helpers.' }}
      </Text>
    </Stack>
  </Popup>
);
