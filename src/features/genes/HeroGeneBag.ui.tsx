/*
 * Lays out a popup with a virtual list of gene cards that flow into rows, and a notice in the same
 * board for when there are none. Three cards of 198 with two gaps of 12 take 618, which just fits
 * the list's 620.
 */
import { Component, Empty, Image, List, Popup, RedPoint, Stack, Text } from '#uic';
import { GeneIcon } from './geneParts';

/**
 * The tick and the red dot come after the icon, so they lie over it.
 */
export const ButtonGene = () => (
  <Component kind="button" width={198} height={218} skin="row" opaque>
    <GeneIcon size={116} y={18} plate />
    <Text name="Name" size={24} y={142} width={184} height={64} align="center" fit="shrink" />
    <Image name="Equipped" sign="tick" size={48} x={8} y={92} />
    <RedPoint name="RedPoint" right={4} y={4} />
  </Component>
);

export const HeroGeneBagView = () => (
  <Popup width={720} height={920} padding={[76, 36, 44, 36]}>
    <Stack width={648} height={796} skin="board">
      <List name="List" item={ButtonGene} layout="flow" gap={[12, 12]} select="none" virtual width={620} height={772} />
      <Empty name="EmptyShow" of="Offer/Helix">
        {{
          sc: '还没有适合这里的基因。\n去魔王城挑战，或者合成一个吧。',
          en: 'No gene fits this slot yet.\nWin one in Demon City, or combine one.',
        }}
      </Empty>
    </Stack>
  </Popup>
);
