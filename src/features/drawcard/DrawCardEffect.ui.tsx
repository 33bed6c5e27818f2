/*
 * Lays out the screen that shows what a draw has brought. The controller ShowState splits it in
 * two: while waiting there are a pile, a hint and a tap area over the whole screen, and while
 * revealing there is a list of rows of cards. The buttons at the bottom start hidden and are shown
 * by code after the last row.
 */
import {
  Backdrop,
  Button,
  Close,
  Component,
  Effect,
  fade,
  Image,
  Line,
  List,
  Loader,
  Row,
  shift,
  Stack,
  Text,
  Use,
  View,
  zoom,
} from '#uic';
import { DrawButtonParts, PoolHero } from './sceneParts';

export const ButtonAgain = () => <DrawButtonParts kind="Orange" />;

/**
 * The front grows from 0 to 1.6, falls to 0.9 and settles at 1. The steps start at 0, 0.12 and
 * 0.24 seconds and last 0.12 each, 0.36 in all, which the constant POP in DrawCardEffectView has
 * to match.
 */
export const HeroCell = () => (
  <Component
    width={170}
    height={210}
    transitions={{
      pop: [
        [0, 1.6],
        [1.6, 0.9],
        [0.9, 1],
      ].map(([from = 0, to = 1], at) => zoom('GpShow', from, to, { at: at * 0.12, time: 0.12, ease: 'quartOut' })),
    }}
  >
    <Image name="Back" src="DrawCardEffect/KaBei" width={170} height={210} />
    <Effect name="Aura" x={85} y={105} scale={1.6} hidden />
    <Stack name="GpShow" width={170} height={210} pivot={[0.5, 0.5]} hidden>
      <PoolHero />
      <Loader name="Frame" x={-10} y={-10} width={190} height={230} />
      <Stack name="Up" right={-12} y={-14} width={72} height={44} skin="bandRed">
        <Text style="miniRed">UP</Text>
      </Stack>
    </Stack>
    <Effect name="Pop" x={85} y={105} />
  </Component>
);

/**
 * Four cards are the most that fit: 4 × 170 + 3 × 26 = 758 of 780. Clipping is off because the
 * frame and the UP mark reach beyond a card's edge.
 */
export const HeroItemShow = () => (
  <Component width={780} height={260}>
    <List
      name="List"
      item={HeroCell}
      layout="row"
      gap={26}
      align="center"
      scroll="none"
      clip={false}
      select="none"
      x={0}
      y={25}
      width={780}
      height={210}
    />
  </Component>
);

/**
 * Shared by the pile, the hint and the tap area, so that they vanish together when the page
 * changes.
 */
const WAITING = { ShowState: 'waiting' };

/**
 * The waiting animation starts by itself; "deal" has no auto and runs when the code plays it.
 */
export const DrawCardEffectView = () => (
  <View
    layout="stack"
    controllers={{ ShowState: ['waiting', 'revealing'] }}
    transitions={{
      wait: {
        auto: true,
        tracks: [
          zoom('Pile', 1, 1.08, { time: 0.6, ease: 'sineInOut', repeat: -1, yoyo: true }),
          fade('Hint', 1, 0.5, { time: 0.6, repeat: -1, yoyo: true }),
        ],
      },
      deal: [fade('List', 0, 1), shift('List', [0, 120], [0, 0], { time: 0.3, ease: 'backOut' })],
    }}
  >
    <Backdrop />
    <Stack width={800} height={1600}>
      <Effect name="Water" x={400} y={740} scale={1.3} />
      <Stack name="Pile" y={540} width={400} height={400} pivot={[0.5, 0.5]} only={WAITING}>
        {[-16, 16, 0].map((angle) => (
          <Image src="DrawCardEffect/KaBei" angle={angle} pivot={[0.5, 1]} />
        ))}
      </Stack>
      <Line name="Hint" style="lightBig" y={1040} width={600} height={60} only={WAITING}>
        {{ sc: '点击翻开', en: 'Tap to turn them over' }}
      </Line>
      <List
        name="List"
        item={HeroItemShow}
        valign="middle"
        scroll="none"
        clip={false}
        select="none"
        touch={false}
        y={330}
        width={780}
        height={820}
        pivot={[0.5, 0.5]}
        only={{ ShowState: 'revealing' }}
      />
      <Row name="GpShow" y={1260} gap={50} hidden>
        <Button name="BtnDone" kind="blue" width={280} height={124}>
          {{ sc: '收 下', en: 'Collect' }}
        </Button>
        <Use name="BtnAgain" of={ButtonAgain} title={{ sc: '再来一次', en: 'Draw again' }} />
      </Row>
    </Stack>
    <Component name="BtnShow" x={0} right={0} y={0} bottom={0} opaque only={WAITING} />
    <Close right={24} y={24} width={84} height={84} />
  </View>
);
