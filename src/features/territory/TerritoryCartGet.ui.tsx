/*
 * Lays out the celebration of a new cart around the middle line at x 400, with the three effects
 * placed first so that title, cart and button are drawn over them.
 */
import { Button, Effect, Image, Stack, Title, View } from '#uic';

export const TerritoryCartGetView = () => (
  <View layout="stack">
    <Stack width={800} height={1600}>
      <Effect name="Rays" x={400} y={700} />
      <Effect name="Light" x={400} y={800} />
      <Effect name="Word" x={400} y={330} />
      <Title y={440} width={480} height={84}>
        {{ sc: '获得新小车', en: 'A new cart!' }}
      </Title>
      <Image src="Territory/BigCart" x={240} y={600} size={320} />
      <Button name="BtnContinue" x={260} y={1060} width={280}>
        {{ sc: '继 续', en: 'Continue' }}
      </Button>
    </Stack>
  </View>
);
