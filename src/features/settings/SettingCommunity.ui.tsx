/*
 * Lays out the community popup: a welcome picture, two link buttons and a button to close it.
 */
import { Button, Popup, Row, Stack, Text, Welcome } from '#uic';

/**
 * NoLinks floats over the strip of the two buttons. SettingCommunityView shows it only when both
 * are hidden, so text and buttons never overlap.
 */
export const SettingCommunityView = () => (
  <Popup title={{ sc: '社 区', en: 'Community' }} width={660} height={590} gap={22}>
    <Welcome width={588} />
    <Stack width={588} height={88}>
      <Row gap={20}>
        <Button name="BtnFacebook" kind="blue" width={280}>
          {{ sc: '社区主页', en: 'Our page' }}
        </Button>
        <Button name="BtnDiscord" kind="purple" width={280}>
          {{ sc: '玩家群聊', en: 'Our chat' }}
        </Button>
      </Row>
      <Text name="NoLinks" style="body" width={580} height={84} align="center" fit="shrink" float>
        {{ sc: '这个花园还没有自己的社区。', en: 'This garden has no community pages yet.' }}
      </Text>
    </Stack>
    <Button name="BtnConfirm">{{ sc: '确 定', en: 'OK' }}</Button>
  </Popup>
);
