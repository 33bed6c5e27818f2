/*
 * Puts a small tip with two buttons above a `TapAway` layer; the tip comes later in the stack, so
 * it lies over the layer.
 */
import { Button, Column, View } from '#uic';
import { TapAway } from '../heroes/parts';

export const GeneBtnShowView = () => (
  <View layout="stack">
    <TapAway />
    <Column name="GpTip" width={268} height={216} skin="tipLight" justify="center" gap={12}>
      <Button name="BtnDetails" kind="blue" width={232}>
        {{ sc: '详 情', en: 'Details' }}
      </Button>
      <Button name="BtnReplace" kind="green" width={232}>
        {{ sc: '替 换', en: 'Replace' }}
      </Button>
    </Column>
  </View>
);
