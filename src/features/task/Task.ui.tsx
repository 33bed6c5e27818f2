/*
 * Lays out the quest window, its two panels, the rows in them and the popup of a chest. The panels
 * share one list of ItemTaskNormal, and the daily one adds two ItemTaskSpecial above it. Each row
 * has one spot for its button, where several parts lie on top of each other and the row's state
 * decides which is seen. Texts, pictures and progress come from code, which finds the parts by
 * name.
 */
import {
  Cell,
  type Common,
  Component,
  Image,
  Items,
  type Kids,
  Line,
  List,
  Loader,
  Panel,
  Popup,
  RedPoint,
  Row,
  type Say,
  Scenery,
  SignButton,
  Stack,
  TabWindow,
  Text,
  Use,
  TimeLeft,
} from '#uic';
import type { SignName, SkinName } from '../../../art/theme';
import { Spent } from '../../ui/quest/parts';

/**
 * The bar leaves 4 on each side of the trough, so a full one is 252 wide at the standard width.
 * The component's own title is off; the words belong in ProgressShow. The rows stretch it to 280
 * or 186, which the bar follows as it is tied to both edges.
 */
export const ProgressNormal = () => (
  <Component kind="progress" width={260} height={32} skin="trough" progress={{ title: 'none' }} touch={false}>
    <Image name="bar" skin="barGreen" x={4} right={4} y={4} bottom={4} />
    <Line name="ProgressShow" style="bar" size={22} width="96%" />
  </Component>
);

/**
 * Carries its own RedPoint, so the dot comes and goes with the button.
 */
export const ButtonGet = () => (
  <Component kind="button" width={140} height={84} skin="buttonGreen" padding={[0, 10, 8, 10]}>
    <Line style="buttonGreen" size={30} width={116}>
      {{ sc: '领 取', en: 'Claim' }}
    </Line>
    <RedPoint name="RedPoint" />
  </Component>
);

/**
 * A list needs a component as its item, so the cell is wrapped in one of the same size.
 */
export const TaskReward = () => (
  <Component width={96} height={96}>
    <Cell name="Cell" width={96} height={96} />
  </Component>
);

/** Where the row's one button stands. */
const Action = ({ children, ...props }: Common & { children: Kids }) => (
  <Stack right={16} y={26} width={140} height={84} {...props}>
    {children}
  </Stack>
);

/**
 * An icon of 40, a gap of 2 and a text of 78 fill the 120 that the side paddings of 8 and 10
 * leave, with 2 to spare.
 */
const Small = ({ name, skin, sign, children }: { name: string; skin: SkinName; sign: SignName; children: Say }) => (
  <Component name={name} kind="button" width={140} height={84} skin={skin} layout="row" padding={[0, 8, 8, 10]} gap={2}>
    <Image sign={sign} size={40} />
    <Line style="light" size={24} width={78}>
      {children}
    </Line>
  </Component>
);

/**
 * TaskState switches the three Action parts: a note for challenge, BtnFlush for daily and BtnAd
 * for advert. In the state done none of them shows, which frees the spot. BtnGet, GpAdvance and
 * GpMask lie on the same spot but are not tied to TaskState, so code has to show and hide them
 * itself. The spot starts at 688 - 16 - 140 = 532, and the reward before it ends at 426 + 96 =
 * 522.
 */
export const ItemTaskNormal = () => (
  <Component width={688} height={136} controllers={{ TaskState: ['challenge', 'done', 'daily', 'advert'] }}>
    <Loader name="BgShow" width={688} height={136} fill="stretch" />
    <Loader name="IconBg" x={16} y={18} size={100} />
    <Loader name="IconShow" x={28} y={30} size={76} />
    <Text name="NameShow" style="body" x={130} y={14} width={286} height={68} align="left" fit="shrink" />
    <Use name="ProgressShow" of={ProgressNormal} x={130} y={86} width={280} />
    <List
      name="RewardList"
      item={TaskReward}
      layout="row"
      scroll="none"
      select="none"
      x={426}
      y={20}
      width={96}
      height={96}
    />
    <Action only={{ TaskState: 'challenge' }}>
      <Line style="note" size={24} width={136}>
        {{ sc: '进行中', en: 'Under way' }}
      </Line>
    </Action>
    <Action name="GpFlush" only={{ TaskState: 'daily' }}>
      <Small name="BtnFlush" skin="buttonBlue" sign="advert">
        {{ sc: '换一个', en: 'Swap' }}
      </Small>
    </Action>
    <Action only={{ TaskState: 'advert' }}>
      <Small name="BtnAd" skin="buttonOrange" sign="advert">
        {{ sc: '观 看', en: 'Watch' }}
      </Small>
    </Action>
    <Use name="BtnGet" of={ButtonGet} right={16} y={26} />
    <Component
      name="GpAdvance"
      kind="button"
      right={16}
      y={26}
      width={140}
      height={84}
      skin="buttonPurple"
      layout="row"
      padding={[0, 8, 8, 10]}
      gap={2}
    >
      <Image sign="lock" size={40} />
      <Line style="light" size={24} width={78}>
        {{ sc: '战 令', en: 'Pass' }}
      </Line>
    </Component>
    <Spent name="GpMask" width={140} right={16} />
  </Component>
);

/**
 * Two of these and the gap of 12 make 688, as wide as a row of the list below. The dot stands
 * outside BtnGet, so hiding the button would not hide it.
 */
export const ItemTaskSpecial = () => (
  <Component width={338} height={150}>
    <Loader name="BgShow" width={338} height={150} fill="stretch" />
    <Text name="NameShow" style="body" size={24} x={16} y={14} width={190} height={76} align="left" fit="shrink" />
    <Use name="ProgressShow" of={ProgressNormal} x={16} y={98} width={186} />
    <Component name="BtnGet" kind="button" right={10} y={14} width={120} height={120} opaque>
      <Loader name="icon" size={110} />
    </Component>
    <RedPoint name="RedPoint" right={10} y={12} />
  </Component>
);

/**
 * One definition for both panels, so a change to the rows or the gap reaches both, and the name
 * ShowList holds in either.
 */
const Tasks = () => <List name="ShowList" item={ItemTaskNormal} gap={10} align="center" select="none" grow virtual />;

/**
 * The two chests stay above the list and do not scroll with it.
 */
export const TaskViewDailyPanel = () => (
  <Panel>
    <Row gap={12}>
      <Use name="TaskItemAd" of={ItemTaskSpecial} />
      <Use name="TaskItemAll" of={ItemTaskSpecial} />
    </Row>
    <Tasks />
  </Panel>
);

/**
 * Has no chests, since those belong to the daily tasks.
 */
export const TaskViewChallengePanel = () => (
  <Panel>
    <Tasks />
  </Panel>
);

/**
 * Holds only what stays the same under both tabs. The help button takes the right 32 + 72 = 104,
 * and the time begins at 110, so the two do not touch.
 */
export const TaskView = () => (
  <TabWindow title={{ sc: '任 务', en: 'Quests' }}>
    <Stack width={760} height={1340}>
      <TimeLeft name="TimeShow" width={256} right={110} y={96} />
      <SignButton name="BtnTips" sign="help" width={72} height={72} right={32} y={80} />
    </Stack>
  </TabWindow>
);

/**
 * Shows a chest's picture, a line of text and the items inside. List is filled by code and grows
 * out of no fixed count.
 */
export const TaskTreasureBoxView = () => (
  <Popup width={640} height={640} gap={14}>
    <Scenery width={568} height={260} sky="gold">
      <Loader name="IconShow" size={200} />
    </Scenery>
    <Line name="TipsShow" style="body" size={28} width={560} />
    <Items name="List" width={568} />
  </Popup>
);
