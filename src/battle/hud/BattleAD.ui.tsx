/*
 * Draws two offers made during a battle: a present of one card, and a trial of triple speed. In
 * the first, the card springs up over 0.45 s, and the speech bubble rises and fades in from 0.2 s
 * on, so that it follows the card. The first offer can be refused or taken with its two buttons,
 * while the second has the one button in its popup frame.
 */
import {
  Button,
  Column,
  Effect,
  fade,
  Loader,
  Popup,
  Row,
  Scenery,
  shift,
  sound,
  Stack,
  Text,
  Use,
  View,
  zoom,
} from '#uic';
import { card } from './card';

/**
 * Wraps the result of card() as a component that Use can place; the show transition finds it by
 * the node name given there.
 */
export const SkillItem = () => card();

/** An entry as a present, for an advert. */
export const BattleFreeBoxView = () => (
  <View
    layout="stack"
    transitions={{
      show: [
        sound('audio/baoxiangdan'),
        zoom('SkillItem', 0.2, 1, { time: 0.45, ease: 'backOut' }),
        shift('Talk', [0, 40], [0, 0], { at: 0.2, time: 0.3, ease: 'backOut' }),
        fade('Talk', 0, 1, { at: 0.2, time: 0.2 }),
      ],
    }}
  >
    <Column gap={44}>
      <Stack name="Talk" width={520} height={110} skin="bubble">
        <Text width={480} height={90} align="center" fit="shrink">
          {{ sc: '这是你连续合成的奖励。', en: 'This is for your long chain of merges.' }}
        </Text>
      </Stack>
      <Stack width={252} height={460}>
        <Effect name="Light" x={126} y={230} />
        <Use name="SkillItem" of={SkillItem} />
      </Stack>
      <Row gap={40}>
        <Button name="BtnRefuse" kind="grey" width={250}>
          {{ sc: '拒 绝', en: 'No, thanks' }}
        </Button>
        <Button name="BtnGet" kind="green" icon="CommonAtlas/GuangGao" width={250}>
          {{ sc: '获 得', en: 'Take it' }}
        </Button>
      </Row>
    </Column>
  </View>
);

/**
 * Both the X3 and the heading are fixed text, so another speed means changing the figure and both
 * languages here.
 */
export const BattleFreeSpeedView = () => (
  <Popup title={{ sc: '加 速', en: 'Speed up' }} width={620} height={560}>
    <Scenery width={548} height={250}>
      <Row gap={20}>
        <Loader src="loader/icon/hero_big/1" size={190} angle={12} pivot={[0.5, 0.5]} />
        <Text style="huge" size={120}>
          X3
        </Text>
      </Row>
    </Scenery>
    <Text style="heading" width={500} height={42} align="center" fit="shrink" single>
      {{ sc: '这一场，三倍速！', en: 'Triple speed for this battle' }}
    </Text>
    <Button name="BtnTry" kind="green" icon="CommonAtlas/GuangGao">
      {{ sc: '试 用', en: 'Try it' }}
    </Button>
  </Popup>
);
