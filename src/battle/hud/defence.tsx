/*
 * Lays out the HUD of the tower defence around a drawer that holds the heroes. The drawer is 674
 * high and begins 524 below the bottom edge, so only its top 150, with the two buttons, can be
 * seen. The transition on_select lifts it by 524 and off_select lowers it by the same distance, so
 * one of each brings it back to where it began. The list is exactly as wide as its items need:
 * five of 136, four gaps of 14 and a padding of 8 on both sides make 752.
 */
import { Button, Component, Effect, Image, List, Loader, Row, shift, Stack, Text, View } from '#uic';
import { BaseBars, GET_SKILL_TIP, Offer, RoundButton, SpeedButton } from './parts';

/** The list of heroes comes up so far, as the garden does. */
const SLIDE = 524;
/**
 * Both ways of the drawer share this, so it rises and sinks at the same pace. Without the const
 * assertion the name of the ease would widen to a plain string. The ease slows down towards the
 * end and does not overshoot, so the drawer stops at its place without a bounce.
 */
const HOW = { time: 0.5, ease: 'quadOut' } as const;

/** An owned hero that waits for a pot. */
export const HeroItem = () => (
  <Component kind="button" width={136} height={150} opaque>
    <Loader name="BG" fill="stretch" width={136} height={150} />
    <Loader name="HeroIcon" size={108} x={14} y={8} />
    <Loader name="RaceIcon" size={40} x={-4} y={-4} />
    <Text name="Level" style="lightSmall" size={24} x={4} width={128} y={108} height={32} align="center" single />
  </Component>
);

/** The HUD of the tower defence. */
export const BattleDefView = () => (
  <View
    layout="stack"
    transitions={{
      on_select: [shift('Drawer', [0, 0], [0, -SLIDE], HOW)],
      off_select: [shift('Drawer', [0, 0], [0, SLIDE], HOW)],
      get_skill_tip: GET_SKILL_TIP,
    }}
  >
    <Effect name="BGEffect" />
    <Component name="HarmRoot" x={0} right={0} y={0} bottom={0} touch={false} />
    <BaseBars />

    <Stack name="Drawer" width={800} height={SLIDE + 150} bottom={-SLIDE}>
      <Component name="HeroBtn" kind="button" width={200} height={96} x={24} y={30} opaque>
        <Image skin="buttonBlue" width="100%" height="100%" />
        <Image src="battle/defPot" width={64} height={40} x={16} y={38} />
        <Loader src="loader/icon/role/11" size={62} x={17} y={0} />
        <Text style="buttonBlue" size={30} x={82} width={108} y={14} height={60} align="center" fit="shrink" single>
          {{ sc: '英雄', en: 'Heroes' }}
        </Text>
      </Component>
      <Button name="StartGameBtn" width={260} height={96} x={270} y={30}>
        {{ sc: '开始战斗', en: 'Start' }}
      </Button>
      <Component width={800} height={SLIDE + 40} x={0} y={150} skin="panel" opaque />
      <Text name="Empty" style="heading" color="inkSoft" x={60} width={680} y={360} align="center">
        {{ sc: '所有英雄都已上阵', en: 'All your heroes are in the garden' }}
      </Text>
      <List
        name="List"
        item={HeroItem}
        layout="flow"
        columns={5}
        gap={14}
        padding={8}
        x={24}
        y={172}
        width={752}
        height={SLIDE - 26}
        select="none"
        virtual
      />
    </Stack>

    <Stack width={800} height={100} y={0}>
      <Row width={300} height={72} x={250} y={18} justify="center" gap={8} skin="bandOrange">
        <Text style="light">{{ sc: '第', en: 'Day' }}</Text>
        <Text name="RoundNum" style="gold" size={40} room="30/30" align="center" single />
        <Text style="light">{{ sc: '天', en: ' ' }}</Text>
      </Row>
    </Stack>
    <RoundButton name="PauseBtn" src="Battle/ZanTing" x={20} y={18} />
    <SpeedButton />
    <RoundButton name="HarmInfoBtn" src="Battle/ShangHai" skin="buttonBlue" right={20} y={124} />
    <Offer />
  </View>
);
