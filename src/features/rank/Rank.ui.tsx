/*
 * Lays out the ranking: a podium for the first three, a list with the player's own row below it,
 * and a foot with the mode buttons and the rewards. `row` and `step` are factories whose results
 * differ in skin, place and height but share the names Head, Name, Icon and Value, so the same
 * code can fill a row and a step. Only rows have a Place node; a step has its number built in.
 */
import {
  Back,
  Button,
  Column,
  Component,
  Effect,
  Head,
  Image,
  Leaves,
  Line,
  List,
  Loader,
  Row,
  Stack,
  Use,
  View,
} from '#uic';
import type { SkinName } from '../../../art/theme';

/**
 * The name takes what the fixed parts leave: 700 less 30 of padding, 396 for the other four parts
 * and 40 of gaps gives it 234.
 */
const row = (skin: SkinName) => () => (
  <Component width={700} height={112} skin={skin} layout="row" padding={[0, 18, 4, 12]} gap={10} opaque>
    <Line name="Place" style="heading" size={36} width={104} />
    <Head name="Head" width={90} height={90} />
    <Line name="Name" style="heading" size={30} grow align="left" />
    <Loader name="Icon" size={52} />
    <Line name="Value" style="hint" size={30} width={150} />
  </Component>
);
export const RankItem = row('row');
/**
 * Differs from RankItem in the skin alone; RankView uses it for RankMe, outside the list, so it
 * does not scroll away.
 */
export const RankItemM = row('rowMine');

/** A step of the podium; the higher the place, the higher the step. */
const step = (place: number, height: number, skin: SkinName) => () => (
  <Component width={226} height={height + 176} layout="column" gap={0} opaque>
    <Head name="Head" width={132} height={132} />
    <Line name="Name" style="light" size={28} width={220} height={44} />
    <Column width={226} height={height} skin={skin} padding={[8, 8]} gap={2}>
      <Row gap={4}>
        <Loader name="Icon" size={44} />
        <Line name="Value" style="light" size={30} width={130} />
      </Row>
      <Line style="title" size={place === 1 ? 64 : 44} width={100}>
        {place}
      </Line>
    </Column>
    {place === 1 && <Image sign="crown" size={72} x={77} y={-48} />}
  </Component>
);
/**
 * The number in the export is one below the place. The height is that of the step alone; 176 is
 * added for the head of 132 and the name of 44, so the three components are 366, 332 and 306 high.
 * As they share one bottom line in RankView, the winner's head stands highest. The crown, at x 77,
 * is centred on the width of 226 and rises above the component.
 */
export const RankItem0 = step(1, 190, 'bandGold');
export const RankItem1 = step(2, 156, 'bandSilver');
export const RankItem2 = step(3, 130, 'bandBronze');

/**
 * Two of these with a gap of 16 fill the 516 of BtnList exactly. The pressed state only swaps the
 * skin, so the icon and title stay where they are.
 */
export const ButtonMod = () => (
  <Component
    kind="button"
    mode="radio"
    press="none"
    width={250}
    height={88}
    opaque
    controllers={{ button: ['up', 'down'] }}
  >
    <Image skin="choice" width={250} height={88} on={{ button: { down: { skin: 'buttonOrange' } } }} />
    <Loader name="icon" size={56} x={14} y={12} />
    <Line name="title" style="buttonOrange" size={30} x={72} y={16} width={166} height={48} />
  </Component>
);

/**
 * The steps stand side by side: the second place ends at 34 + 226 = 260, and the first begins at
 * 267. A wider step needs new positions here.
 */
export const RankView = () => (
  <View gap={0} padding={[30, 0, 24, 0]}>
    <Stack width={760} height={540}>
      <Loader name="Bg" x={0} y={20} width={760} height={520} fill="stretch" />
      <Effect name="Effect" x={380} y={60} />
      <Leaves band={460} y={-4} />
      <Loader name="TitleBg" x={150} y={0} width={460} height={80} fill="stretch" />
      <Line name="Title" style="title" x={170} y={8} width={420} />
      <Use name="RankItem1" of={RankItem1} x={34} bottom={18} />
      <Use name="RankItem2" of={RankItem2} right={34} bottom={18} />
      <Use name="RankItem0" of={RankItem0} x={267} bottom={18} />
    </Stack>
    <Column width={760} grow skin="panelPlain" padding={[24, 0, 28, 0]} gap={14}>
      <List name="List" item={RankItem} width={700} gap={8} select="none" grow virtual />
      <Use name="RankMe" of={RankItemM} />
      <Line name="EmptyState" style="faint" size={30} x={80} y={220} width={600}>
        {{ sc: '暂无排名', en: 'Nobody else is ranked yet' }}
      </Line>
    </Column>
    <Stack width={760} height={110}>
      <List
        name="BtnList"
        item={ButtonMod}
        layout="row"
        gap={16}
        scroll="none"
        select="single"
        right={0}
        y={20}
        width={516}
        height={88}
      />
      <Button name="RewardBtn" right={0} y={22} width={280}>
        {{ sc: '排名奖励', en: 'Rewards' }}
      </Button>
    </Stack>
    <Back />
  </View>
);
