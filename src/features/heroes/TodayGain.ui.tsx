/*
 * Lays out the popup for today's bonus, with the favoured race and a countdown on top and a board
 * of hero tiles below.
 */
import { Column, Component, Countdown, Line, List, Loader, Popup, Row, Scenery, Stack } from '#uic';

/**
 * Icon and name take 160 + 34 = 194 of the tile's 196 in height.
 */
export const HeroItem = () => (
  <Component kind="button" width={196} height={196} opaque>
    <Loader name="Icon" y={0} size={160} />
    <Line name="title" size={24} y={160} width={192} height={34} />
  </Component>
);

/**
 * The list has room for three tiles across, 3 * 196 + 2 * 6 = 600 of 604, and three down, 3 * 196
 * + 2 * 4 = 596 of 600.
 */
export const TodayGainView = () => (
  <Popup title={{ sc: '今日增益', en: 'Today’s Bonus' }} height={970} gap={14} padding={[76, 36, 44, 36]}>
    <Scenery width={628} height={210} sky="gold">
      <Column width={420} height={188} skin="tipLight" justify="center">
        <Row gap={14}>
          <Loader name="RaceIcon" size={72} />
          <Line name="RaceName" style="lightBig" width={170} height={56} align="left" />
        </Row>
        <Line name="GainDesc" style="heading" size={30} width={400} height={46} />
        <Countdown name="timer" plate width={300} height={38} />
      </Column>
    </Scenery>
    <Stack width={628} height={620} skin="boardGreen">
      <List
        name="List"
        item={HeroItem}
        layout="flow"
        gap={[6, 4]}
        align="center"
        valign="middle"
        select="none"
        width={604}
        height={600}
      />
    </Stack>
  </Popup>
);
