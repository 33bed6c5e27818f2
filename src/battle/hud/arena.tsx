/*
 * Lays out the arena HUD: two halves from the same Side template at the bottom, a versus picture
 * at the top, and the buttons for pause and speed. HarmRoot covers the whole view, because damage
 * numbers can begin anywhere, and takes no touch, so that it does not swallow taps. In the 800
 * wide strip the halves span 12 to 384 and 416 to 788, which leaves 12 at each edge and 32 between
 * them.
 */
import { Component, Image, Row, Stack, Text, View } from '#uic';
import type { SkinName } from '../../../art/theme';
import { RoundButton, SpeedButton } from './parts';

/**
 * What differs between the halves; sizes and inner places are fixed in Side.
 */
interface SideProps {
  /** The names of its children. */
  names: readonly [name: string, kills: string, bar: string, health: string];
  /**
   * Colours only the row with the name and the kills; the health bar is red on both sides.
   */
  band: SkinName;
  x: number;
}

/** Who fights in a half of the arena, how many zombies have fallen there, and how its base stands. */
const Side = ({ names: [name, kills, bar, health], band, x }: SideProps) => (
  <Stack width={372} height={122} x={x} bottom={14}>
    <Row width={372} height={66} y={0} padding={[0, 16, 4, 16]} gap={6} skin={band}>
      <Text name={name} style="light" size={28} grow height={44} align="left" fit="shrink" single />
      <Image src="Battle/Kills" size={44} />
      <Text name={kills} style="gold" size={32} room="99" align="center" single />
    </Row>
    <Component
      name={bar}
      kind="progress"
      width={348}
      height={40}
      x={24}
      y={76}
      skin="trough"
      progress={{ title: 'none' }}
    >
      <Image name="bar" skin="barRed" x={4} right={4} y={4} bottom={4} />
    </Component>
    <Image sign="heart" size={56} x={-2} y={68} />
    <Text name={health} style="bar" size={24} width={300} height={36} x={48} y={78} align="center" single />
  </Stack>
);

/** The HUD of an arena. */
export const BattleArenaView = () => (
  <View layout="stack">
    <Component name="HarmRoot" x={0} right={0} y={0} bottom={0} touch={false} />
    <Stack width={800} height={150} bottom={0}>
      <Side names={['LeftName', 'LeftKill', 'HpProgerssBarA', 'HpNumL']} band="bandBlue" x={12} />
      <Side names={['RightName', 'RightKill', 'HpProgerssBarB', 'HpNumR']} band="bandRed" x={416} />
    </Stack>
    <Stack width={800} height={130} y={0}>
      <Image src="ArenaOther/Versus" size={120} />
    </Stack>
    <RoundButton name="PauseBtn" src="Battle/ZanTing" x={20} y={18} />
    <SpeedButton />
  </View>
);
