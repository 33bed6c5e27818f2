/*
 * Lays out the zombie rush popup: a banner with a timer and two side buttons, a row for today's
 * element, a board with the number of zombies beaten and three chests, and below it a line of text
 * and the start button.
 */
import { Button, Column, Line, Loader, Popup, RedPoint, Row, Span, Stack, Text, Use } from '#uic';
import { chestBox } from '../../ui/quest/parts';
import { Poster, SideButton } from './parts';

export const ButtonBox = chestBox(96, 120);

/**
 * The three pairs of bar and chest are placed by n in steps of 200: the bars at x 24, 224 and 424,
 * the chests at 116, 316 and 516. A bar is 110 wide, so the first ends at 134 and reaches 18 under
 * its chest. The names end in the same n, from ProgressBar1 and ButtonBox1 to 3.
 */
export const ZombieView = () => (
  <Popup title={{ sc: '僵尸冲冲冲', en: 'Go! Zombies' }} width={720} height={1080} gap={16}>
    <Poster src="RushBanner" timer="timer">
      <Column right={10} y={14} gap={8}>
        <SideButton name="ButtonRank" sign="trophy">
          {{ sc: '排行榜', en: 'Rankings' }}
        </SideButton>
        <SideButton name="ButtonMod" sign="gift">
          {{ sc: '通行证', en: 'Pass' }}
        </SideButton>
      </Column>
      <RedPoint name="redPoint" right={22} y={130} />
    </Poster>
    <Row width={648} height={84} skin="tip" padding={[0, 24]} gap={10}>
      <Line style="light" size={24} grow align="left">
        {{ sc: '今日弱点，同系英雄更强：', en: 'Today these heroes hit harder:' }}
      </Line>
      <Loader name="AttrIcon" size={56} />
      <Line name="AttrName" style="light" size={30} width={140} align="left" />
    </Row>
    <Stack width={648} height={250} skin="board">
      <Row y={14} x={0} width={648} justify="center" gap={10}>
        <Text style="body" single>
          {{ sc: '累计击败', en: 'Zombies beaten:' }}
        </Text>
        <Line name="Num" style="gold" size={38} width={140} align="left" />
      </Row>
      {[1, 2, 3].map((n) => (
        <>
          <Span name={`ProgressBar${n}`} x={n * 200 - 176} y={124} width={110} />
          <Use name={`ButtonBox${n}`} of={ButtonBox} x={n * 200 - 84} y={86} />
        </>
      ))}
    </Stack>
    <Line name="Time" style="body" width={600} />
    <Button name="BtnStart" width={320} height={96}>
      {{ sc: '开始挑战', en: 'Fight' }}
    </Button>
  </Popup>
);
