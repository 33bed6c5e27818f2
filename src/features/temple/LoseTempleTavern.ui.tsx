/*
 * Lays out the tavern popup and the card of a hero on offer. The cards are radio buttons, so the
 * list's selected index tells which hero the player wants, and the button below acts on that
 * index.
 */
import { Advert, Button, Close, Component, Effect, Image, List, Loader, Popup, Row, Stack, Text } from '#uic';
import { Chosen } from './parts';

/**
 * The up and down pages of the button controller carry the chosen state; the info button sits
 * below the picture as a control of its own.
 */
export const ButtonLoseHeroItem = () => (
  <Component
    kind="button"
    mode="radio"
    press="none"
    width={210}
    height={370}
    opaque
    controllers={{ button: ['up', 'down'] }}
  >
    <Loader name="bg1" x={5} y={5} width={200} height={290} fill="stretch" />
    <Effect name="UIEffectShow" x={105} y={120} />
    <Loader name="HeroIcon" x={27} y={44} size={156} />
    <Loader name="RaceIcon" x={12} y={12} size={46} />
    <Stack x={62} y={18} width={96} height={34} skin="bandPurple">
      <Text style="level">{{ sc: '支援者', en: 'Helper' }}</Text>
    </Stack>
    <Text name="Name" style="light" x={14} y={204} width={182} height={38} align="center" fit="shrink" single />
    <Text name="LevelShow" style="gold" x={14} y={240} width={182} height={40} align="center" single />
    <Chosen width={210} height={300} />
    <Button name="BtnHeroInfo" mini kind="blue" x={30} y={308}>
      {{ sc: '信息', en: 'Info' }}
    </Button>
  </Component>
);

/**
 * Three cards of 210 and two gaps of 14 make 658, the full width of the list, which does not
 * scroll. A fourth card would not fit.
 */
export const LoseTempleTavernView = () => (
  <Popup title={{ sc: '酒 馆', en: 'Tavern' }} width={730} height={930} gap={16} padding={[76, 36, 44, 36]}>
    <Close right={-14} y={-18} />
    <Image src="LoseTempleTavern/Bar" width={658} height={230} />
    <Text style="body" width={658} height={50} align="center" fit="shrink">
      {{ sc: '选一位支援者，陪你走完这次冒险', en: 'Pick a helper for the rest of this climb.' }}
    </Text>
    <List
      name="list"
      item={ButtonLoseHeroItem}
      layout="row"
      gap={14}
      width={658}
      height={384}
      padding={[10, 0, 0, 0]}
      scroll="none"
      clip={false}
    />
    <Row width={560} justify="between">
      <Advert name="BtnRefresh" />
      <Button name="BtnSelect">{{ sc: '招 募', en: 'Hire' }}</Button>
    </Row>
  </Popup>
);
