/*
 * Lays out a notice with a picture, a heading, a text that shrinks to fit its space, and two
 * buttons: one puts the matter off, the other goes there.
 */
import { Button, Image, Line, Popup, Row, Scenery, Text } from '#uic';

export const ZombieLogTipsView = () => (
  <Popup width={700} height={720} frame="plain" padding={[36, 36, 44, 36]} gap={18}>
    <Scenery width={628} height={330} sky="dusk">
      <Image src="BattleFinish/Shu" bottom={20} />
    </Scenery>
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
