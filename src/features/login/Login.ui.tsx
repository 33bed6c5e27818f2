/*
 * Draws the login screen and the buttons that stand on it, with no logic of its own. The view
 * class reaches the parts through their `name`, fills in their texts and decides which of them are
 * visible, so a renamed part has to be renamed there too. Several blocks share the same place: the
 * name panel covers 330 to 526 from the bottom, the play button 290 to 414, the server row 456 to
 * 524. They rely on the view to show the panel or the other two. The named transitions rest until
 * code plays them.
 */
import {
  Button,
  CheckBox,
  Column,
  Component,
  fade,
  Field,
  Graph,
  Image,
  Loader,
  RedPoint,
  RichText,
  Row,
  type Say,
  shift,
  Spine,
  Stack,
  Text,
  Use,
  zoom,
} from '#uic';
import type { SignName } from '../../../art/theme';

/** A round entry beside the screen's edge, with its name below. */
const entry = (sign: SignName, title: Say) => () => (
  <Component kind="button" width={100} height={106}>
    <Image skin="entry" size={74} x={13} y={0} />
    <Image sign={sign} size={52} x={24} y={11} />
    <Text style="entry" width={130} height={30} x={-15} bottom={0} align="center" fit="shrink" single>
      {title}
    </Text>
  </Component>
);
/**
 * The numbers in `entry` centre everything on a button 100 wide: the round picture at (100 - 74) /
 * 2 = 13, the sign at (100 - 52) / 2 = 24, and the label, which is wider than the button, at (100
 * - 130) / 2 = -15. The sign's y of 11 is (74 - 52) / 2, the middle of the round picture. A new
 * size needs a new offset.
 */
export const ButtonNotice = entry('bell', { sc: '公告', en: 'News' });
export const ButtonPerson = entry('person', { sc: '账号中心', en: 'Account' });
export const ButtonProtocol = entry('lock', { sc: '隐私', en: 'Privacy' });
/**
 * A plain string serves every language, where the entries above need a pair. The view hides this
 * entry and the next one when their community address is empty.
 */
export const ButtonFacebook = entry('heart', 'Facebook');
export const ButtonDiscord = entry('chat', 'Discord');

/**
 * Its text has no `name`, so the view never changes it; a tap opens a document to read.
 */
export const ButtonAgeTip = () => (
  <Component kind="button" width={110} height={64} skin="boardGreen">
    <Text style="good" size={24} width={96} height={40} align="center" fit="shrink" single>
      {{ sc: '全年龄', en: 'All ages' }}
    </Text>
  </Component>
);

/** The way into the game: nothing on the screen is as large. */
export const ButtonPlay = () => (
  <Component kind="button" width={400} height={124} pivot={[0.5, 0.5]} skin="buttonOrange" padding={[0, 24, 12, 24]}>
    <Text name="title" style="buttonOrange" size={52} width={340} height={80} align="center" fit="shrink" single />
  </Component>
);

/** The chosen game server. */
export const ButtonServer = () => (
  <Component kind="button" width={420} height={68} skin="purse" layout="row" padding={[0, 24]} gap={12}>
    <Text name="title" grow style="light" height={44} align="left" fit="shrink" single />
    <Text style="lightSmall" color="hintLight" height={40} single>
      {{ sc: '换服务器', en: 'Change' }}
    </Text>
  </Component>
);

/**
 * One labelled input of the name panel. The panel is 640 wide with 36 of padding on both sides,
 * which leaves 568; label, gap and field take 110 + 14 + 430 = 554. A wider field has 14 to spare
 * before it leaves the panel.
 */
const Line = ({ title, children }: { title: Say; children: ReturnType<typeof Field> }) => (
  <Row width="100%" gap={14}>
    <Text width={110} height={44} align="right" fit="shrink" single>
      {title}
    </Text>
    {children}
  </Row>
);

/**
 * Each entry becomes a row 25 high, even the heading that is only a space in English. The three
 * rows, the publisher rows of 26 and 24 and the bottom margin of 6 add up to 131, inside the dark
 * band of 150. A fourth entry would make 156 and stick out.
 */
const HEALTH: readonly Say[] = [
  { sc: '健康游戏忠告', en: ' ' },
  {
    sc: '抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。',
    en: 'Plants need rest, and so do you.',
  },
  {
    sc: '适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。',
    en: 'Take a break now and then!',
  },
];

/** What stands in the middle, whatever the width of the screen. */
const Middle = ({ children, ...props }: Parameters<typeof Row>[0]) => (
  <Row x={0} right={0} justify="center" {...props}>
    {children}
  </Row>
);

/**
 * Page 0 of `account` is `remembered`, page 1 is `none`. The two login buttons trade widths
 * between them: 210 + 20 + 410 or 410 + 20 + 210, both filling 640, so `x` and `width` must change
 * together. `ButtonLogin` stands outside the `login` stack because the view can show it while that
 * stack is hidden. In `open` the logo's zoom starts at 0.55, just when its fall ends; `ask` ends
 * at offset 0, or the panel would stay shifted. Among the heroes `at % 3` is 0 for 0 and 3, so the
 * two in the middle stand 44 higher.
 */
export const LoginView = () => (
  <Component
    width={800}
    height={1600}
    opaque
    controllers={{ account: ['remembered', 'none'] }}
    transitions={{
      open: [
        shift('logo', [0, -700], [0, 0], { time: 0.55, ease: 'quadIn' }),
        zoom('logo', [1.1, 0.85], 1, { at: 0.55, time: 0.5, ease: 'backOut' }),
        ...['GpWhite', 'login', 'ButtonLogin'].map((part) => fade(part, 0, 1, { at: 0.5, time: 0.3 })),
      ],
      breathe: {
        repeat: -1,
        tracks: [
          zoom('logo', 1, [1.012, 1.02], { time: 1.5, ease: 'sineInOut' }),
          zoom('logo', [1.012, 1.02], 1, { at: 1.5, time: 1.5, ease: 'sineInOut' }),
        ],
      },
      // The name is missing.
      ask: [
        shift('GpWhite', [0, 0], [14, 0], { time: 0.06 }),
        shift('GpWhite', [14, 0], [-12, 0], { at: 0.06, time: 0.1 }),
        shift('GpWhite', [-12, 0], [0, 0], { at: 0.16, time: 0.1 }),
      ],
      call: {
        repeat: -1,
        tracks: [
          zoom('play', 1, 1.05, { time: 0.6, ease: 'sineInOut' }),
          zoom('play', 1.05, 1, { at: 0.6, time: 0.6, ease: 'sineInOut' }),
        ],
      },
    }}
  >
    <Loader name="bg" src="scene/garden" fill="cover" width="100%" height="100%" />
    <Middle y={110} height={560}>
      <Spine name="uiSpineShow" />
      <Loader name="logo" size={560} float pivot={[0.5, 0.9]} />
    </Middle>
    <Middle bottom={612} height={60} gap={176} align="end">
      {[0, 1, 2, 3].map((at) => (
        <Spine name={`Hero${at}`} margin={at % 3 ? [0, 0, 44, 0] : 0} />
      ))}
    </Middle>

    <Use name="BtnAgeTip" of={ButtonAgeTip} x={24} y={30} />
    <Text
      name="version"
      style="body"
      size={18}
      leading={4}
      x={26}
      y={102}
      width={300}
      height={76}
      align="left"
      valign="top"
    />
    <Column name="gp_btn_r" right={12} y={26} gap={10}>
      <Stack>
        <Use name="notice" of={ButtonNotice} />
        <RedPoint name="NoticeRedPoint" />
      </Stack>
      <Stack>
        <Use name="BtnPerson" of={ButtonPerson} />
        <RedPoint name="PersonRedPoint" />
      </Stack>
      <Use name="BtnProtocol" of={ButtonProtocol} />
      <Use name="BtnFacebook" of={ButtonFacebook} />
      <Use name="BtnDiscord" of={ButtonDiscord} />
    </Column>

    <Middle bottom={330}>
      <Column name="GpWhite" width={640} height={196} skin="panel" justify="center" padding={[0, 36]} gap={12}>
        <Line title={{ sc: '账号：', en: 'Name' }}>
          <Field name="accountInput" width={430} max={24} prompt={{ sc: '给自己起个名字', en: 'Any name you like' }} />
        </Line>
        <Line title={{ sc: '密码：', en: 'Password' }}>
          <Field name="passInput" width={430} password prompt={{ sc: '可以不填', en: 'Not needed' }} />
        </Line>
      </Column>
    </Middle>
    {/* The larger button is the one that this player most likely wants. */}
    <Middle bottom={222}>
      <Stack width={640} height={92}>
        <Stack name="login" width={640} height={92}>
          <Button name="ButtonLoginNew" x={0} y={0} width={210} on={{ account: { none: { width: 410 } } }}>
            {{ sc: '新玩家', en: 'New player' }}
          </Button>
        </Stack>
        <Button
          name="ButtonLogin"
          kind="green"
          x={230}
          y={0}
          width={410}
          on={{ account: { none: { x: 430, width: 210 } } }}
        >
          {{ sc: '登 录', en: 'Log in' }}
        </Button>
      </Stack>
    </Middle>

    <Button name="ButtonLoginSDK" mini kind="purple" right={20} bottom={160}>
      {{ sc: '平台登录', en: 'Host login' }}
    </Button>

    <Middle bottom={456}>
      <Row name="server">
        <Use name="change" of={ButtonServer} />
      </Row>
    </Middle>
    <Middle bottom={290}>
      <Use name="play" of={ButtonPlay} title={{ sc: '开始游戏', en: 'Play' }} />
    </Middle>
    <Middle bottom={160}>
      <Row name="GpProtocol" gap={8} skin="purse" padding={[2, 18]}>
        <CheckBox name="ToggleProtocol" width={48} />
        <RichText
          name="TxtProtocol"
          style="lightSmall"
          fit="shrink"
          room={{
            sc: '我读过并接受《隐私政策》和《用户协议》',
            en: 'I have read and agree to the Privacy Policy and User Agreement',
          }}
        />
      </Row>
    </Middle>

    <Graph color="night" opacity={0.65} x={0} right={0} bottom={0} height={150} />
    <Column x={0} right={0} bottom={6} gap={0}>
      {HEALTH.map((words) => (
        <Text style="fine" width={780} height={25} align="center" fit="shrink" single>
          {words}
        </Text>
      ))}
      <Row gap={24} height={26}>
        <Text name="PublishInfo" style="fine" width={230} height={24} align="right" fit="shrink" single />
        <Text name="PublishInfo2" style="fine" width={480} height={24} align="left" fit="shrink" single />
      </Row>
      <Text name="PublishInfo3" style="fine" width={740} height={24} align="center" fit="shrink" single />
    </Column>
  </Component>
);
