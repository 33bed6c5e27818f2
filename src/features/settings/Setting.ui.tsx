/*
 * Lays out the settings popup: three rows of options, a block of wide buttons, two text links and
 * the version. The small parts at the top are templates, which the popup uses under different
 * names. SettingView finds the controls by those names and gives them their behaviour.
 */
import {
  ComboBox,
  Component,
  Graph,
  Image,
  type Kids,
  Line,
  Loader,
  Popup,
  RedPoint,
  Row,
  type Say,
  Stack,
  Use,
} from '#uic';
import type { SignName } from '../../../art/theme';

/**
 * `children` is the control at the right end; the title grows and so pushes it there.
 */
const Option = ({ sign, title, children }: { sign: SignName; title: Say; children: Kids }) => (
  <Row width={628} height={100} skin="row" padding={[0, 20, 4, 20]} gap={16}>
    <Image sign={sign} size={56} />
    <Line style="heading" size={30} grow align="left">
      {title}
    </Line>
    {children}
  </Row>
);

/**
 * The page `down` means on. It swaps the grey track for the coloured one, shows the tick and moves
 * the knob from 12 to 80. As the knob is 48 wide, it keeps 12 from either edge: 140 - 80 - 48 =
 * 12.
 */
export const Toggle = () => (
  <Component
    kind="button"
    mode="check"
    press="none"
    width={140}
    height={84}
    opaque
    controllers={{ button: ['up', 'down'] }}
  >
    <Graph color="inkFaint" radius={30} width={128} height={60} only={{ button: 'up' }} />
    <Graph color="quality1" radius={30} width={128} height={60} only={{ button: 'down' }} />
    <Graph shape="ellipse" color="white" width={48} height={48} x={12} y={18} on={{ button: { down: { x: 80 } } }} />
    <Image sign="tick" size={36} x={26} y={24} only={{ button: 'down' }} />
  </Component>
);

/**
 * Each use fills in the icon and the title. The title takes the width that the icon leaves.
 */
export const ButtonWide = () => (
  <Component kind="button" width={306} height={88} skin="buttonBlue" layout="row" padding={[0, 14, 8, 16]} gap={8}>
    <Loader name="icon" size={50} />
    <Line name="title" style="buttonBlue" size={30} grow />
  </Component>
);

/**
 * A button that looks like a line of text; its height of 80 gives a finger more room than the text
 * would.
 */
const Link = ({ name, children }: { name: string; children: Say }) => (
  <Component name={name} kind="button" width={300} height={80} opaque>
    <Line style="link" size={26} width={290}>
      {children}
    </Line>
  </Component>
);

/**
 * The wide buttons stand in two columns, 306 + 16 + 306 = 628, with rows 102 apart; the last one
 * is centred at (628 - 306) / 2 = 161. BtnCopy has no title here because SettingView writes the
 * player's id into it. BtnDelete shares a group with its red dot, so both move together.
 */
export const SettingView = () => (
  <Popup title={{ sc: '设 置', en: 'Settings' }} width={700} height={940} gap={12}>
    <Option sign="music" title={{ sc: '音乐', en: 'Music' }}>
      <Use name="TogMusic" of={Toggle} />
    </Option>
    <Option sign="sound" title={{ sc: '音效', en: 'Sounds' }}>
      <Use name="TogAudio" of={Toggle} />
    </Option>
    <Option sign="chat" title={{ sc: '语言', en: 'Language' }}>
      <ComboBox name="CbLang" width={260} height={72} />
    </Option>
    <Stack width={628} height={310}>
      <Use name="BtnCopy" of={ButtonWide} icon="sign/copy" x={0} y={12} />
      <Use
        name="BtnExchange"
        of={ButtonWide}
        icon="sign/gift"
        title={{ sc: '兑换码', en: 'Gift code' }}
        x={322}
        y={12}
      />
      <Use
        name="BtnSupport"
        of={ButtonWide}
        icon="sign/friends"
        title={{ sc: '社区', en: 'Community' }}
        x={0}
        y={114}
      />
      <Use name="BtnExit" of={ButtonWide} icon="sign/key" title={{ sc: '退出登录', en: 'Log out' }} x={322} y={114} />
      <Stack name="GpAccount" x={161} y={216} width={306} height={88}>
        <Use name="BtnDelete" of={ButtonWide} icon="sign/person" title={{ sc: '账号中心', en: 'Account' }} />
        <RedPoint name="RedPoint" />
      </Stack>
    </Stack>
    <Row gap={20}>
      <Link name="BtnProto1">{{ sc: '用户协议', en: 'User Agreement' }}</Link>
      <Link name="BtnProto2">{{ sc: '隐私政策', en: 'Privacy' }}</Link>
    </Row>
    <Line name="VersionShow" style="note" size={24} width={600} />
  </Popup>
);
