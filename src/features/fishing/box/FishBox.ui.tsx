/*
 * Lays out the aquarium: bubbles, eight places for fish, a text for the empty tank, and buttons to
 * return or to open the list. The fish start at 0, 0 because the swimmers position them. Their
 * names, Fish0 to Fish7, must match the slot count in FishBoxView.ts.
 */
import { Back, Backdrop, Effect, Spine, Stack, Text, Title, Use, View } from '#uic';
import { EntryButton } from '../parts';

export const ButtonMod = () => <EntryButton />;

export const FishBoxView = () => (
  <View layout="stack">
    <Backdrop />
    <Stack width={800} height={1600}>
      <Effect name="Bubbles" x={0} y={0} />
      {[0, 1, 2, 3, 4, 5, 6, 7].map((place) => (
        <Spine name={`Fish${place}`} x={0} y={0} />
      ))}
      <Text name="EmptyShow" style="light" size={30} width={600} height={100} align="center">
        {{ sc: '鱼缸还是空的。\n把钓到的鱼放进来吧！', en: 'Nobody lives here yet.\nPut a catch into the tank!' }}
      </Text>
    </Stack>
    <Title y={40} skin="bandBlue" height={76}>
      {{ sc: '鱼 缸', en: 'Fish Tank' }}
    </Title>
    <Back name="BtnReturn" />
    <Use
      name="BtnInfo"
      of={ButtonMod}
      icon="Fish/List"
      title={{ sc: '鱼缸详情', en: 'My Fish' }}
      right={25}
      bottom={14}
    />
  </View>
);
