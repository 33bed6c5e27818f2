import { Button, List, Popup, Stack, Text } from '#uic';
import { ButtonReward } from './giftParts';

export { ButtonReward } from './giftParts';

export const SevenDayHeroRewardView = () => (
  <Popup width={700} height={720} frame="plain" padding={[26, 36, 44, 36]}>
    <Text style="heading" width={520} height={50} fit="shrink" single>
      {{ sc: '选择一位英雄', en: 'Pick a hero' }}
    </Text>
    <Stack width={628} height={476} skin="board">
      <List
        name="ShowList"
        item={ButtonReward}
        layout="flow"
        gap={[8, 6]}
        align="center"
        valign="middle"
        scroll="y"
        select="none"
        virtual
        width={600}
        height={452}
      />
    </Stack>
    <Button name="BtnConfirm" width={300}>
      {{ sc: '确 定', en: 'Confirm' }}
    </Button>
  </Popup>
);
