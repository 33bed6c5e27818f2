/*
 * Lays out the guide's screen and the two pieces it is made of: the tapping finger and the tip
 * with its speaker. GuideView.ts finds these children by name and then shows, moves and fills
 * them.
 */
import { Component, Graph, Holder, Image, Loader, Text, Use, View } from '#uic';
import { Pointing, TAP } from './finger';

/** Its tip is where the component stands. */
export const Finger = () => (
  <Component width={0} height={0} transitions={{ press: { tracks: TAP, auto: true, repeat: -1 } }}>
    <Pointing />
  </Component>
);

/** A tip, with the hero who says it on the left or on the right. */
const Word = ({ name, left }: { name: string; left: boolean }) => (
  <Component name={name} kind="label" width={660} height={120} touch={false}>
    <Image skin="tipLight" width="100%" height="100%" />
    <Loader src="loader/icon/role/11" size={150} x={left ? -6 : 516} y={-40} />
    <Text name="title" style="heading" x={left ? 152 : 24} width={484} y={8} height={100} align="center" fit="shrink" />
  </Component>
);

/**
 * Order matters: Parent comes after Shade and Block, so a control lifted into it shows above both.
 * Everything but Block lets touches through, so a tap on the lifted control still reaches Block.
 */
export const GuideView = () => (
  <View layout="stack">
    <Graph name="Shade" color="black" opacity={0.6} width="100%" height="100%" touch={false} />
    <Component name="Block" x={0} right={0} y={0} bottom={0} opaque />
    <Holder name="Parent" x={0} y={0} touch={false} />
    <Word name="Word1" left />
    <Word name="Word2" left={false} />
    <Use name="Finger" of={Finger} touch={false} />
  </View>
);
