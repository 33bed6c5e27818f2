import { Button, Line, Loader, Popup, Row, Text } from '#uic';

export const ZombieLogTipsView = () => (
  <Popup width={700} height={600} frame="plain" padding={[36, 36, 44, 36]} gap={18}>
    <Loader src="loader/icon/activity_combat/JiangShiChongChongChong" width={628} height={187} fill="stretch" />
    <Line name="Name" style="heading" size={40} width={600} />
    <Text name="Describe" style="body" size={28} width={600} grow align="center" fit="shrink" />
    <Row gap={40}>
      <Button name="BtnClose" kind="blue">
        {{ sc: '稍 后', en: 'Later' }}
      </Button>
      <Button name="BtnSkip">{{ sc: '前 往', en: 'Go' }}</Button>
    </Row>
  </Popup>
);
