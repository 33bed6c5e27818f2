/*
 * Lays out the popup before a battle: the foe on its stage, the rewards, the line-up and the two
 * buttons. LoseTempleCombatView finds the named nodes and fills them, so a renamed node must be
 * renamed there too.
 */
import { Button, Image, List, Popup, Row, Spine, Stack, Text } from '#uic';
import { LineUp } from './parts';

/**
 * The text in the day node is only a placeholder; the view writes the real count once the waves
 * are loaded.
 */
export const LoseTempleCombatView = () => (
  <Popup title={{ sc: '战 斗', en: 'Battle' }} width={776} height={1110} gap={16} padding={[76, 36, 44, 36]}>
    <Stack width={704} height={380}>
      <Image src="LoseTempleCombat/Hall" width={704} height={380} />
      <Spine name="SpineShow" x={352} y={270} />
      <Text name="day" style="light" size={24} x={20} y={10} width={320} height={36} align="left" fit="shrink" single>
        {{ sc: '通关所需天数：1', en: 'Days to clear: 1' }}
      </Text>
    </Stack>
    <Row width={704} height={150} skin="board" padding={[0, 20]} gap={16}>
      <Text style="heading" width={130} height={48} align="center" fit="shrink" single>
        {{ sc: '奖励', en: 'Rewards' }}
      </Text>
      <List name="ItemList" item="CommonItem/ItemCell" layout="row" gap={10} grow height={120} select="none" />
    </Row>
    <LineUp />
    <Row width={560} justify="between">
      <Button name="BtnTeam" kind="blue">
        {{ sc: '阵 容', en: 'Lineup' }}
      </Button>
      <Button name="BtnCombat">{{ sc: '战 斗', en: 'Fight' }}</Button>
    </Row>
  </Popup>
);
