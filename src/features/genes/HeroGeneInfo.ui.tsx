/*
 * Lays out one gene's details: icon, bonuses and material at the top, the suit's tiers below, and
 * three buttons at the bottom. `NoSuit` shares its board with the list, and the view class shows
 * it when the list has no rows.
 */
import { Button, Line, List, Popup, Row, Stack, Text, Use } from '#uic';
import { GeneIcon, Material, SuitRow } from './geneParts';

/**
 * The names of these two components are the `ResName` values under which the view class registers
 * their item classes, so they have to change together.
 */
export const Inherit = () => <SuitRow width={620} />;
export const MaterialItem = () => <Material />;

/**
 * `BtnWear` has no text of its own, because the view class labels it by whether the gene is worn.
 * `NextLevel` sits right under `LevelAttr` at the same x, so that the two bonuses can be compared.
 */
export const HeroGeneInfoView = () => (
  <Popup width={720} height={880} gap={14} padding={[76, 36, 40, 36]}>
    <Stack width={648} height={220} skin="boardBlue">
      <GeneIcon size={160} x={26} y={30} />
      <Line name="AttrNum" size={28} x={214} y={34} width={420} align="left" />
      <Line name="Level" style="hint" size={28} x={214} y={84} width={64} align="left" />
      <Line name="LevelAttr" size={28} x={280} y={84} width={354} align="left" />
      <Line name="NextLevel" style="good" size={28} x={280} y={122} width={170} align="left" />
      <Use name="Material" of={MaterialItem} right={12} bottom={10} />
    </Stack>
    <Stack width={648} height={416} skin="boardLight">
      <Line name="Effect" style="heading" y={12} width={600} height={48} />
      <List name="List" item={Inherit} gap={4} select="none" y={68} width={620} height={336} />
      <Text name="NoSuit" style="note" size={28} width={520} height={160} align="center" fit="shrink">
        {{
          sc: '任何英雄都能装备它。\n只有英雄专属的基因才能组成套装。',
          en: 'Any hero can wear it.\nOnly a hero’s own genes make up a set.',
        }}
      </Text>
    </Stack>
    <Row width={648} justify="between">
      <Button name="BtnResolve" kind="red" width={206}>
        {{ sc: '分 解', en: 'Dismantle' }}
      </Button>
      <Button name="BtnWear" kind="green" width={206} />
      <Button name="BtnUpgrade" width={206}>
        {{ sc: '升 级', en: 'Upgrade' }}
      </Button>
    </Row>
  </Popup>
);
