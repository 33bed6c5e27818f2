import {
  Column,
  fade,
  Glory,
  type Kids,
  Line,
  Loader,
  type Say,
  shift,
  Stack,
  turn,
  type UiNode,
  View,
  zoom,
} from '#uic';
import { TapAway } from '../heroes/parts';

/** A weapon in the light, for a view derived from `WeaponNews`. `children` stand under its name. */
export const News = ({ heading, behind, children }: { heading: Say; behind?: Kids; children?: Kids }): UiNode => (
  <View
    layout="stack"
    transitions={{
      show: [
        zoom('Icon', 0, 1, { time: 0.8, ease: 'elasticOut' }),
        turn('Icon', -120, 0, { time: 0.5, ease: 'backOut' }),
        fade('GpWords', 0, 1, { at: 0.3, time: 0.3 }),
        shift('GpWords', [0, 50], [0, 0], { at: 0.3, time: 0.35, ease: 'backOut' }),
      ],
    }}
  >
    <Glory name="Board4" />
    <Stack width={800} height={1600}>
      {behind}
      <Line style="huge" y={380} width={740} height={90}>
        {heading}
      </Line>
      <Loader name="Icon" y={640} size={300} pivot={[0.5, 0.5]} />
      <Column name="GpWords" y={980} gap={16}>
        <Line name="Name" style="huge" color="white" size={52} width={700} height={76} />
        {children}
      </Column>
      <Line style="light" y={1490} width={600}>
        {{ sc: '点击任意位置继续', en: 'Tap anywhere to go on' }}
      </Line>
    </Stack>
    <TapAway />
  </View>
);
