/*
 * Draws a tip with a suit's name and its tiers over a `TapAway` layer. The dark image is 8 smaller
 * each way than the gold one beneath it, which leaves a thin gold rim.
 */
import { Image, Line, List, Stack, View } from '#uic';
import { TapAway } from '../heroes/parts';
import { SuitRow } from './geneParts';

export const Inherit = () => <SuitRow width={520} dark />;

export const HeroGeneSuitView = () => (
  <View layout="stack">
    <TapAway />
    <Stack name="GpTip" width={560} height={430} touch={false}>
      <Image skin="white28" tint="gold" width={560} height={430} />
      <Image skin="white28" tint="brownDark" width={552} height={422} />
      <Line name="SuitName" style="lightBig" size={32} y={14} width={520} height={50} />
      <List name="List" item={Inherit} gap={6} select="none" scroll="none" y={74} width={520} height={340} />
    </Stack>
  </View>
);
