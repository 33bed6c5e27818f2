/*
 * Lays out the full-screen celebration of a gene upgrade, with effects, the gene, two
 * before-and-after lines and a button to go on. The gene, the texts and `bg2` start hidden, so the
 * view class has to make them visible before the `GeneUpAni` transition can show anything.
 */
import {
  Backdrop,
  Button,
  Column,
  Component,
  Effect,
  fade,
  Image,
  Line,
  Row,
  shift,
  Stack,
  Use,
  View,
  zoom,
} from '#uic';
import { GeneIcon } from './geneParts';

export const GeneLevelItem = () => (
  <Component width={240} height={240}>
    <GeneIcon size={240} />
  </Component>
);

/**
 * Builds one before-and-after line with an arrow between its halves. `change('Level', 36)` makes
 * the nodes `Level1` and `Level2`, which the view class binds by these names.
 */
const change = (name: string, size: number) => (
  <Row gap={14}>
    <Line name={`${name}1`} style="light" size={size} width={310} height={56} align="right" />
    <Image sign="arrowNext" size={44} />
    <Line name={`${name}2`} style="light" color="goodLight" size={size} width={310} height={56} align="left" />
  </Row>
);

/**
 * In `GeneUpAni` the gene springs up from nothing at once, while the texts start at 0.15, fading
 * in as they rise by 50.
 */
export const GeneLevelUpView = () => (
  <View
    layout="stack"
    transitions={{
      GeneUpAni: [
        zoom('GeneItem', 0, 1, { time: 0.7, ease: 'elasticOut' }),
        fade('GpAttr', 0, 1, { at: 0.15 }),
        shift('GpAttr', [0, 50], [0, 0], { at: 0.15, time: 0.3, ease: 'backOut' }),
      ],
    }}
  >
    <Backdrop />
    <Stack width={800} height={1600}>
      <Effect name="Effects" x={400} y={680} />
      <Image name="bg2" skin="tip" y={900} width={740} height={260} hidden />
      <Use name="GeneItem" of={GeneLevelItem} y={560} pivot={[0.5, 0.5]} hidden />
      <Column name="GpAttr" y={920} gap={14} hidden>
        <Line style="gold" size={40} width={600} height={64}>
          {{ sc: '基因升级！', en: 'Gene upgraded!' }}
        </Line>
        {change('Level', 36)}
        {change('Attr', 28)}
      </Column>
      <Effect name="WordEffect" x={400} y={340} />
      <Button name="BtnOnGo" kind="green" y={1280} width={300}>
        {{ sc: '继 续', en: 'Continue' }}
      </Button>
    </Stack>
  </View>
);
