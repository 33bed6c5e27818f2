/*
 * Lays out the screen that sets two skins against each other before a fight: two mirrored panels
 * slide in from the sides and a sign grows between them. Half builds each panel and puts AttLabel
 * at its foot.
 */
import { Column, Component, Effect, fade, Image, Loader, shift, sound, Stack, Text, Use, View, zoom } from '#uic';
import type { SkinName } from '../../../../art/theme';

export const AttLabel = () => (
  <Component kind="label" width={320} height={84} skin="labelDark">
    <Text name="title" style="light" color="goodLight" width={296} height={72} align="center" fit="shrink" />
    <Effect name="UIEffectShow" x={160} y={42} />
  </Component>
);

/**
 * Child names are put together from side: 'L' gives LName, LIcon and LAtt, the keys by which the
 * view class finds them.
 */
const Half = ({ side, x, band }: { side: 'L' | 'R'; x: number; band: SkinName }) => (
  <Column name={side} x={x} y={0} width={360} height={440} gap={14} padding={20} skin="panelPlain">
    <Stack width={320} height={60} skin={band}>
      <Text name={`${side}Name`} style="light" size={30} width={296} height={44} align="center" fit="shrink" single />
    </Stack>
    <Loader name={`${side}Icon`} width={320} height={220} />
    <Use name={`${side}Att`} of={AttLabel} />
  </Column>
);

const IN = { time: 0.4, ease: 'backOut' } as const;

/**
 * The slides and the zoom are over after 0.3 + 0.4 = 0.7 seconds. The last fade goes from 1 to 1
 * and changes nothing to see, but it keeps the transition going until 1.9, and the fight waits for
 * its end.
 */
export const BattleSkinShow = () => (
  <View
    layout="stack"
    transitions={{
      show: [
        shift('L', [-600, 0], [0, 0], IN),
        shift('R', [600, 0], [0, 0], IN),
        zoom('Versus', 0, 1, { at: 0.3, ...IN }),
        sound('audio/huodedaoju', 0.3),
        // Time to read.
        fade('Versus', 1, 1, { at: 1.9, time: 0 }),
      ],
    }}
  >
    <Stack width={800} height={440}>
      <Half side="L" x={16} band="bandBlue" />
      <Half side="R" x={424} band="bandRed" />
      <Image name="Versus" src="ArenaOther/Versus" size={130} y={130} pivot={[0.5, 0.5]} />
    </Stack>
  </View>
);
