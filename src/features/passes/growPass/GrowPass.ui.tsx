/*
 * Extends the shared track screen with a banner, which shows the most that can be earned, and a
 * foot with two stage buttons and their red dots. The names given here are the ones by which the
 * view class looks up its nodes, so both must change together.
 */
import { Component, Image, RedPoint, Row, Spine, Stack, Text, Use } from '#uic';
import { TrackScreen } from '../screens';

export { PrizeItem, RoundListCell } from '../screens';

/**
 * Both skins lie in the same place, and the controller shows one of them: the plain one on the up
 * page, the orange one on the down page.
 */
export const ButtonStage = () => (
  <Component kind="button" press="none" width={270} height={88} opaque controllers={{ button: ['up', 'down'] }}>
    <Image skin="choice" width={270} height={88} only={{ button: 'up' }} />
    <Image skin="buttonOrange" width={270} height={88} only={{ button: 'down' }} />
    <Text name="title" style="lightBig" size={32} y={12} width={240} height={52} align="center" fit="shrink" single />
  </Component>
);

/**
 * The order counts: a button's place in the list names its dot, so BtnFront goes with StageRed0
 * and BtnQueen with StageRed1, matching stages 0 and 1 in the view.
 */
const STAGES = [
  ['BtnFront', { sc: '第一阶段', en: 'Part 1' }],
  ['BtnQueen', { sc: '第二阶段', en: 'Part 2' }],
] as const;

export const GrowPassView = () => (
  <TrackScreen
    title={{ sc: '成长基金', en: 'Growth Fund' }}
    about={{ sc: '提升等级，领取大量钻石', en: 'Raise your level and harvest diamonds' }}
    unit={{ sc: '我的等级', en: 'Your level' }}
    banner={
      <>
        <Spine name="Cabbage" x={270} y={285} scale={0.6} />
        <Row x={385} y={200} width={320} height={64} skin="purse" gap={8} justify="center">
          <Text style="light">{{ sc: '最高可得', en: 'Up to' }}</Text>
          <Text name="Num" style="gold" size={40} room="99999" single />
          <Image sign="gem" size={48} />
        </Row>
      </>
    }
    foot={
      <Row name="GpStages" right={24} y={22} gap={20}>
        {STAGES.map(([name, title], at) => (
          <Stack>
            <Use name={name} of={ButtonStage} title={title} />
            <RedPoint name={`StageRed${at}`} />
          </Stack>
        ))}
      </Row>
    }
  />
);
