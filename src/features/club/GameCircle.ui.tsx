/*
 * Lays out the game club popup with its row of tabs and the sign-in board. The popup has three
 * pages, home, new and signIn, stacked in one area and chosen by the controller stateShow. The
 * last page holds the sign-in panel, whose list is made of the day items defined above it.
 */
import {
  Button,
  Cell,
  Column,
  Component,
  Image,
  Items,
  Line,
  List,
  Loader,
  PageTab,
  Popup,
  RedPoint,
  Span,
  Stack,
  Text,
  Use,
} from '#uic';

export const ButtonTab = () => <PageTab width={208} />;

export const SignInItem = () => (
  <Component width={116} height={190} opaque>
    <Cell name="Cell" width={108} height={108} x={4} y={6} />
    <Image name="Mask" sign="tick" size={72} x={22} y={24} touch={false} />
    <Stack name="GpDay" x={26} y={130} width={64} height={48} skin="bandOrange">
      <Line name="Day" style="light" width={56} />
    </Stack>
    <RedPoint name="RedPoint" right={0} y={0} />
  </Component>
);

/**
 * The positions depend on one another. Items are 116 wide with a gap of 10, so one starts every
 * 126, and five fill the list exactly: 5 * 116 + 4 * 10 = 620. Bar n follows the same step, hence
 * x 96, 222, 348 and 474. The orange band at x 40, y 240 stands where the first item's own band
 * would be. Change the item width or the gap, and bars and band must move too.
 */
export const SignInPanel = () => (
  <Component width={648} height={340} skin="board">
    <Line name="Day" style="heading" x={24} y={24} width={600} />
    {[1, 2, 3, 4].map((n) => (
      <Span name={`ProgressBar${n}`} x={n * 126 - 30} y={252} width={78} />
    ))}
    <Stack x={40} y={240} width={64} height={48} skin="bandOrange">
      <Line name="BarMinDay" style="light" width={56} />
    </Stack>
    <List
      name="List"
      item={SignInItem}
      layout="row"
      gap={10}
      scroll="x"
      select="none"
      x={14}
      y={110}
      width={620}
      height={190}
    />
  </Component>
);

/**
 * Keep the pages of stateShow in the order of the tabs, because the page is set by the index of
 * the selected tab.
 */
export const GameCircleView = () => (
  <Popup
    title={{ sc: '游戏圈', en: 'Game Club' }}
    width={720}
    height={900}
    gap={16}
    controllers={{ stateShow: ['home', 'new', 'signIn'] }}
  >
    <Loader src="loader/icon/activity_combat/ClubBanner" width={648} height={290} fill="stretch" />
    <List name="TabList" item={ButtonTab} layout="row" gap={12} scroll="none" select="single" width={648} height={80} />
    <Stack width={648} height={360}>
      <Column name="GpHome" gap={16} only={{ stateShow: 'home' }}>
        <Line style="heading" size={40} width={620}>
          {{ sc: '加入游戏圈', en: 'Join the game club' }}
        </Line>
        <Text style="body" size={28} width={600} height={160} align="center" fit="shrink">
          {{
            sc: '从平台的菜单进入游戏圈，和其他园丁聊聊阵容。点赞和每天登录都有礼物！',
            en: 'Open the club from your app’s menu, and talk lineups with other gardeners. Likes and daily visits bring presents!',
          }}
        </Text>
      </Column>
      <Column name="GpNew" gap={14} float only={{ stateShow: 'new' }}>
        <Line style="body" size={28} width={640}>
          {{ sc: '首次加入游戏圈，点赞2次，即可获得', en: 'Join the club, like two posts, and get:' }}
        </Line>
        <Items name="RewardList" width={648} />
        <Button name="BtnReward" kind="green" />
      </Column>
      <Use name="SignIn" of={SignInPanel} float only={{ stateShow: 'signIn' }} />
    </Stack>
  </Popup>
);
