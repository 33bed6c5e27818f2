/*
 * Lays out the popup in which the player sets a number of sweeps: a picture of the loot, a counter
 * between two pairs of buttons, the energy it takes and the button that confirms.
 */
import { Button, Image, Line, Popup, Row, Scenery, SignButton, Stack } from '#uic';

/**
 * The name of each part matches a key of viewNode in ActivityCombatMopUpView, so a rename has to
 * be made in both places. Consume holds two numbers with an arrow between them, which is why it is
 * wider than Num.
 */
export const ActivityCombatMopUpView = () => (
  <Popup title={{ sc: '扫 荡', en: 'Sweep' }} width={660} height={690} gap={18}>
    <Scenery width={588} height={200} sky="gold">
      <Row gap={10} align="end">
        <Image sign="coin" size={70} />
        <Image sign="chestOpen" size={160} />
        <Image src="CommonAtlas/SuiPian" size={60} />
      </Row>
    </Scenery>
    <Line style="heading" width={560}>
      {{ sc: '要扫荡几次？', en: 'How many times?' }}
    </Line>
    <Row gap={12}>
      <SignButton name="BtnMin" sign="min" width={80} height={80} />
      <SignButton name="BtnSub" sign="minus" width={80} height={80} />
      <Stack width={170} height={76} skin="input">
        <Line name="Num" style="heading" size={40} width={140} />
      </Stack>
      <SignButton name="BtnAdd" sign="plus" width={80} height={80} />
      <SignButton name="BtnMax" sign="max" width={80} height={80} />
    </Row>
    <Row gap={6}>
      <Image src="CommonAtlas/Item40004" size={48} />
      <Line name="Consume" style="heading" width={200} />
    </Row>
    <Button name="BtnMopUp">{{ sc: '扫 荡', en: 'Sweep' }}</Button>
  </Popup>
);
