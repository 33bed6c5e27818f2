import { Button, Column, Effect, fade, Image, Popup, Row, shift, sound, Stack, Text, Use, View, zoom } from '#uic';
import { card } from './card';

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
          {{ sc: '拒绝', en: 'No, thanks' }}
        </Button>
        <Button name="BtnGet" kind="green" icon="CommonAtlas/GuangGao" width={250}>
          {{ sc: '获得', en: 'Take it' }}
        </Button>
      </Row>
    </Column>
  </View>
);

export const BattleFreeSpeedView = () => (
  <Popup title={{ sc: '加速', en: 'Speed up' }} frame="plain" width={600} height={480} gap={30}>
    <Stack width={240} height={170}>
      <Image skin="boardGreen" width={240} height={170} />
      <Text style="huge" size={92}>
        X3
      </Text>
    </Stack>
    <Text style="heading" width={500} height={42} align="center" fit="shrink" single>
      {{ sc: '在战斗中获得3倍速', en: 'Triple speed for this battle' }}
    </Text>
    <Button name="BtnTry" kind="green" icon="CommonAtlas/GuangGao">
      {{ sc: '试用', en: 'Try it' }}
    </Button>
  </Popup>
);
