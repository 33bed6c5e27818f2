/*
 * Lays out the revival dialog on a stage of 800 by 1600: a red band with the news, a panel with a
 * count-down and a line of text, two offers, and a way to give up below them. Code fills Tips and
 * runs the count-down, while the 30 on the diamond button is fixed text.
 */
import { Button, Column, Component, Countdown, Image, Meadow, Stack, Text, View } from '#uic';

/**
 * The offers are evenly placed: 52 is left on either side of the stage, and 104 between them. Code
 * places the pair again when it opens, since the free one may be hidden.
 */
export const BattleReliveView = () => (
  <View layout="stack">
    <Stack width={800} height={1600}>
      <Stack width={520} height={84} x={140} y={430} skin="bandRed">
        <Text style="title" width={480} height={60} align="center" fit="shrink" single>
          {{ sc: '基地倒下了！', en: 'The base has fallen!' }}
        </Text>
      </Stack>
      <Stack skin="panel" x={24} y={884} width={752} height={410}>
        <Meadow />
      </Stack>
      <Column x={100} y={910} width={600} gap={6}>
        <Stack width={200} height={100}>
          <Countdown name="TimeShow" width={200} height={32} pivot={[0.5, 0.5]} scale={3} />
        </Stack>
        <Text name="Tips" style="heading" size={30} width={600} height={44} align="center" fit="shrink" single />
      </Column>
      <Button name="BtnDiamond" kind="orange" icon="CommonCurrency/Big40001" width={296} x={52} y={1080}>
        30
      </Button>
      <Button name="BtnFree" kind="green" icon="CommonAtlas/GuangGao" width={296} x={452} y={1080}>
        {{ sc: '免 费', en: 'Free' }}
      </Button>
      <Component name="BtnGiveUp" kind="button" width={400} height={80} x={200} y={1194} opaque>
        <Text name="title" style="heading" size={30} width={400} align="center" single>
          {{ sc: '放弃', en: 'Give up' }}
        </Text>
        <Image skin="white" tint="brown" height={2} width={160} x={120} y={64} alpha={0.7} />
      </Component>
    </Stack>
  </View>
);
