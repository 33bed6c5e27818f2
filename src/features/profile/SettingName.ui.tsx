/*
 * Lays out the rename popup. The field takes up to 24 characters, more than a name may have, so
 * the limit of 10 is kept by SettingNameView. The two confirm buttons share one place, and the
 * view shows the priced or the free one.
 */
import { Button, Field, Popup, Stack, Text, Welcome } from '#uic';

export const SettingNameView = () => (
  <Popup title={{ sc: '修改名字', en: 'New Name' }} width={660} height={670} gap={20}>
    <Welcome width={588} />
    <Field
      name="InputField"
      width={560}
      height={88}
      size={34}
      align="center"
      max={24}
      prompt={{ sc: '请输入名字', en: 'Enter your name' }}
    />
    <Text style="note" size={24} width={580} height={64} align="center" fit="shrink">
      {{ sc: '最多10个字母或数字，第一次改名免费。', en: 'Up to 10 letters or digits. The first change is free.' }}
    </Text>
    <Stack width={260} height={84}>
      <Button name="BtnConfirm1" width={260} icon="" />
      <Button name="BtnConfirm2" kind="green" width={260}>
        {{ sc: '免 费', en: 'Free' }}
      </Button>
    </Stack>
  </Popup>
);
