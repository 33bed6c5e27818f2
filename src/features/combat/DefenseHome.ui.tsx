/*
 * Lays out the home defence popup: a banner with a timer and two side buttons, a board with the
 * days held so far, a progress bar and the chests, and at the bottom the fights left and the start
 * button.
 */
import { Bar, Button, Column, Line, List, Popup, RedPoint, Row, Text } from '#uic';
import { chestBox } from '../../ui/quest/parts';
import { Poster, SideButton } from './parts';

/**
 * BoxList builds its cells from this, and DefenseHomeView ties the name BoxInfo to the class of
 * the chest, so the two names have to agree.
 */
export const BoxInfo = chestBox(96, 120);

/**
 * ActBtn2 stands above ActBtn1: rankings first, then the pass. PassRed is placed at the height of
 * the lower button, since it reports on the pass.
 */
export const DefenseHomeView = () => (
  <Popup title={{ sc: '守卫家园', en: 'Home Defense' }} width={720} height={1150} gap={16}>
    <Poster src="DefenceBanner" timer="Timer">
      <Column right={10} y={14} gap={8}>
        <SideButton name="ActBtn2" sign="trophy">
          {{ sc: '排行榜', en: 'Rankings' }}
        </SideButton>
        <SideButton name="ActBtn1" sign="gift">
          {{ sc: '通行证', en: 'Pass' }}
        </SideButton>
      </Column>
      <RedPoint name="PassRed" right={22} y={130} />
    </Poster>
    <Column width={648} height={430} skin="board" gap={10} padding={[14, 12]}>
      <Row gap={10}>
        <Text style="body" single>
          {{ sc: '累计守卫天数', en: 'Days held so far:' }}
        </Text>
        <Line name="Num" style="gold" size={38} width={110} align="left" />
      </Row>
      <Bar name="Progress" width={590} />
      <List
        name="BoxList"
        item={BoxInfo}
        layout="flow"
        gap={[4, 10]}
        align="center"
        select="none"
        width={624}
        height={300}
      />
    </Column>
    <Line name="RemainCount" style="body" width={600} />
    <Button name="StartBtn" width={320} height={96}>
      {{ sc: '开始守卫', en: 'Defend' }}
    </Button>
  </Popup>
);
