/*
 * Lays out the bonfire popup: a picture with the fire on top and three rows to pick from.
 * LoseTempleBonfireView fills the rows by node name, so the names built here must match the ones
 * it looks up.
 */
import { Button, Effect, Image, Popup, Row, Stack, Text } from '#uic';

const Choice = ({ at, icon, amount }: { at: number; icon: string; amount: string }) => (
  <Row width={628} height={130} skin="row" padding={[0, 16]} gap={12}>
    <Stack width={92} height={100}>
      <Image src={icon} size={80} />
      <Text style="gold" right={0} bottom={0}>
        {amount}
      </Text>
    </Stack>
    <Text name={`title${at}`} style="body" grow height={104} align="left" fit="shrink" />
    <Button name={`BtnSelect${at}`} width={170}>
      {{ sc: '选 择', en: 'Pick' }}
    </Button>
  </Row>
);

/**
 * The numbers run from 1 to 3 and end up in names such as title2 and BtnSelect2. The amounts are
 * fixed text and follow no table.
 */
export const LoseTempleBonfireView = () => (
  <Popup title={{ sc: '篝 火', en: 'Bonfire' }} width={700} height={870} gap={14} padding={[76, 36, 44, 36]}>
    <Stack width={628} height={310}>
      <Image src="LoseTempleBonfire/Camp" width={628} height={310} />
      <Effect name="Fire" x={314} y={170} />
    </Stack>
    <Choice at={1} icon="CommonAtlas/TiLi1" amount="+3" />
    <Choice at={2} icon="LoseTempleBonfire/Stew" amount="+1" />
    <Choice at={3} icon="LoseTemple/Flask" amount="x2" />
  </Popup>
);
