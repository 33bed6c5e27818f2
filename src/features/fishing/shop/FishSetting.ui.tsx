import { Button, Column, Component, Image, Popup, Stack, Text, Use } from '#uic';
import { Angling } from '../parts';

export const ItemShow = () => (
  <Component
    kind="button"
    mode="check"
    press="none"
    width={588}
    height={88}
    skin="row"
    layout="row"
    padding={[0, 22]}
    gap={16}
    opaque
    controllers={{ button: ['up', 'down'] }}
  >
    <Stack width={52} height={52}>
      <Image sign="check" size={52} only={{ button: 'up' }} />
      <Image sign="checkOn" size={52} only={{ button: 'down' }} />
    </Stack>
    <Text name="title" style="body" size={28} grow height={48} align="left" fit="shrink" single />
  </Component>
);

const TOGGLES = [
  { sc: '达到新纪录时停止', en: 'Stop at a new record' },
  { sc: '钓到没见过的鱼就停', en: 'Stop at a new kind of fish' },
  { sc: '自动提交订单', en: 'Hand in ordered fish' },
  { sc: '鱼饵用尽时停止', en: 'Stop when the bait runs out' },
];

export const FishSettingView = () => (
  <Popup title={{ sc: '自动钓鱼', en: 'Auto-Fishing' }} width={660} height={900} gap={14}>
    <Angling width={588} />
    <Column gap={10}>
      {TOGGLES.map((title, offset) => (
        <Use name={`Toggle${offset}`} of={ItemShow} title={title} />
      ))}
    </Column>
    <Text style="body" size={24} color="inkSoft" width={588} height={50} align="center" fit="shrink" single>
      {{ sc: '去花园别处逛逛，它也会接着钓', en: 'It goes on while you are elsewhere in the game.' }}
    </Text>
    <Stack width={240} height={84}>
      <Button name="BtnStart">{{ sc: '开 始', en: 'Start' }}</Button>
      <Button name="BtnStop" kind="red">
        {{ sc: '停 止', en: 'Stop' }}
      </Button>
    </Stack>
  </Popup>
);
