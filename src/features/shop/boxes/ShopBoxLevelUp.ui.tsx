/*
 * Lays out the full-screen notice of a new chest level: title, level number, gains and a button to
 * go on. The light's point, 200 and 65, is the middle of the 400 by 130 stack around the number.
 */
import { Button, Column, Effect, Glory, Stack, Text, Title, View } from '#uic';
import { Gains } from './gainParts';

export { AddItem, ShowItem } from './gainParts';

export const ShopBoxLevelUpView = () => (
  <View layout="stack">
    <Glory />
    <Column gap={30}>
      <Title width={480} height={80}>
        {{ sc: '宝箱升级', en: 'Better chests!' }}
      </Title>
      <Stack width={400} height={130}>
        <Effect name="Light" x={200} y={65} />
        <Text name="LevelShow" style="huge" size={96} width={400} height={130} align="center" single />
      </Stack>
      <Gains />
      <Button name="BtnOnGo" kind="green" width={300}>
        {{ sc: '继 续', en: 'Continue' }}
      </Button>
    </Column>
  </View>
);
