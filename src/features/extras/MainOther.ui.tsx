/*
 * Draws the unfolded menu: a column of three entries over a plain panel at the right edge.
 * MainOtherView finds the buttons and their red dots by the names given here.
 */
import { Column, Component, Image, Line, RedPoint, type Say, Stack, View } from '#uic';
import type { SignName } from '../../../art/theme';

/**
 * The dot is a sibling of the button, so it can sit on the corner, 4 above the top edge. Three
 * entries of 104 with two gaps of 12 take 336, from y 212 to 548, inside a panel that ends at 576;
 * a fourth would need a taller one.
 */
const Entry = ({ name, sign, dot, children }: { name: string; sign: SignName; dot: string; children: Say }) => (
  <Stack width={300} height={104}>
    <Component
      name={name}
      kind="button"
      width={300}
      height={104}
      skin="row"
      layout="row"
      padding={[0, 16, 4, 18]}
      gap={14}
    >
      <Image sign={sign} size={68} />
      <Line name="title" style="heading" grow align="left">
        {children}
      </Line>
    </Component>
    <RedPoint name={dot} right={0} y={-4} />
  </Stack>
);

/** It unfolds below the button that opens it. */
export const MainOtherView = () => (
  <View layout="stack">
    <Component right={16} y={190} width={348} height={386} skin="panelPlain" opaque />
    <Column right={40} y={212} gap={12}>
      <Entry name="BtnMail" sign="mail" dot="MailRed">
        {{ sc: '邮箱', en: 'Mail' }}
      </Entry>
      <Entry name="BtnSetting" sign="gear" dot="SettingRed">
        {{ sc: '设置', en: 'Settings' }}
      </Entry>
      <Entry name="BtnInvite" sign="friends" dot="InviteRed">
        {{ sc: '邀请好友', en: 'Invite friends' }}
      </Entry>
    </Column>
  </View>
);
