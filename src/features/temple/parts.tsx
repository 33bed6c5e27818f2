/*
 * Builds the layout pieces for the temple's line-up and its relics. RelicCard is a radio button
 * whose controller has the pages up and down; Chosen draws its frame and tick on the page down, so
 * it has to sit inside a component with such a controller. A relic that is not on offer gets
 * neither the effect nor the mark.
 */
import { Component, Effect, Image, List, Loader, Row, Stack, Text } from '#uic';

/**
 * The item that fills the list in LineUp. The empty places take 4 × 170 + 3 × 8 = 704, the full
 * width of the row, and the list repeats the gap of 8 so that cards of the same width cover them.
 */
export const HERO_CARD = 'CommonItem/LoseTempleHeroitem';

/** The four cards of the line-up, over their empty places. */
export const LineUp = () => (
  <Stack width={704} height={290}>
    <Row y={0} width={704} height={243} gap={8}>
      {[0, 1, 2, 3].map(() => (
        <Image skin="slotEmpty" width={170} height={243} />
      ))}
    </Row>
    <List
      name="HeroList"
      item={HERO_CARD}
      layout="row"
      gap={8}
      width={704}
      height={290}
      scroll="none"
      select="none"
      clip={false}
    />
  </Stack>
);

/** A relic. One that is on offer shines, and is marked while it is selected. */
export const RelicCard = ({ offered }: { offered: boolean }) => (
  <Component
    kind="button"
    mode="radio"
    press="none"
    width={210}
    height={330}
    opaque
    controllers={{ button: ['up', 'down'] }}
  >
    <Loader name="Frame" x={5} y={5} width={200} height={320} fill="stretch" />
    {offered && <Effect name="UIEffectShow" x={105} y={84} />}
    <Loader name="Icon" x={47} y={26} size={116} />
    <Text name="Name" style="light" x={14} y={146} width={182} height={44} align="center" fit="shrink" single />
    <Text name="title" style="body" size={24} x={24} y={200} width={162} height={104} align="center" fit="shrink" />
    {offered && <Chosen width={210} height={330} />}
  </Component>
);

/** The mark of the selected card. */
export const Chosen = ({ width, height }: { width: number; height: number }) => (
  <>
    <Image skin="slotOn" x={0} y={0} width={width} height={height} only={{ button: 'down' }} />
    <Image sign="tick" size={56} right={-6} y={-12} only={{ button: 'down' }} />
  </>
);
