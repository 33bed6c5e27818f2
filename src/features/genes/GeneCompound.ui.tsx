/*
 * Shows a line of explanation over offer cards that stand side by side without scrolling. Two
 * cards of 304 and the gap of 20 take 628 in width.
 */
import { Button, Cell, Component, Line, List, Popup, RedPoint, Stack, Text, Use } from '#uic';
import { Material } from './geneParts';

export const MaterialItem = () => <Material />;

/**
 * The card nests a `MaterialItem` as `Held`, so a view that uses it has to register both classes.
 * The red dot follows the button in the stack and so lies over it.
 */
export const CompoundItem = () => (
  <Component width={304} height={430} skin="row" layout="column" justify="center" gap={14}>
    <Cell name="Cell" width={150} height={150} />
    <Line name="Name" size={28} width={280} />
    <Use name="Held" of={MaterialItem} />
    <Stack>
      <Button name="BtnBuy" icon="" />
      <RedPoint name="RedPoint" />
    </Stack>
  </Component>
);

export const GeneCompoundView = () => (
  <Popup title={{ sc: '基因合成', en: 'Combine Genes' }} height={650} gap={10} padding={[76, 36, 44, 36]}>
    <Text width={600} height={84} align="center" fit="shrink">
      {{
        sc: '用基因晶体和基因核心合成一个基因，基因位随机',
        en: 'Crystals and cores become a gene for a random slot',
      }}
    </Text>
    <List name="List" item={CompoundItem} layout="row" gap={20} scroll="none" select="none" height={430} />
  </Popup>
);
