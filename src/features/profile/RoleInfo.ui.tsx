/*
 * Lays out the profile popup: a header with the rename button, two tabs, two grids of choices and
 * a foot. RoleInfoView finds the nodes and cells by the names given here, so a name has to change
 * in both places. The two grids cover the same area, and BtnUse and UseDesc share the foot; the
 * view shows one of each pair at a time.
 */
import {
  Button,
  Column,
  Component,
  Experience,
  Head,
  Image,
  Line,
  List,
  Loader,
  PageTab,
  Popup,
  Row,
  Stack,
} from '#uic';

/**
 * Makes the cell for one size of icon, so pictures and frames share their node names and one class
 * can fill both. The tick and the lock share the lower right corner.
 */
const choice = (size: number) => () => (
  <Component kind="button" press="none" width={140} height={140} opaque controllers={{ button: ['up', 'down'] }}>
    <Image skin="slot" width={132} height={132} />
    <Loader name="Icon" size={size} />
    <Image skin="slotOn" width={140} height={140} only={{ button: 'down' }} />
    <Image name="GpUse" sign="tick" size={48} right={4} bottom={4} />
    <Image name="Lock" sign="lock" size={44} right={6} bottom={8} />
  </Component>
);
export const BtnHeadIcon = choice(104);
export const BtnHeadFrame = choice(116);

/**
 * Two tabs of 300 and the gap of 12 fill the 612 of BtnTitleList exactly.
 */
export const ButtonTab = () => <PageTab width={300} />;

/**
 * Shared by both grids so that they lie exactly on each other. Four cells of 140 and three gaps of
 * 12 take 596, which is the board's 648 less 24 for the sides and 28 for the padding; a wider cell
 * or gap would cost a column.
 */
const CHOICES = {
  layout: 'flow',
  gap: [12, 12],
  padding: [4, 14],
  select: 'single',
  x: 12,
  right: 12,
  y: 14,
  bottom: 14,
  virtual: true,
} as const;

/**
 * The titles of BtnTitleList stand in the order of the view's Tab values, because the view uses
 * the selected index as the tab.
 */
export const RoleInfoView = () => (
  <Popup title={{ sc: '园丁档案', en: 'Profile' }} width={720} height={1200} gap={14}>
    <Row width={648} height={210} skin="boardGreen" padding={[0, 20]} gap={20}>
      <Head name="HeadShow" width={170} height={170} />
      <Column grow align="start" gap={6}>
        <Line name="NameShow" style="heading" size={38} width={284} align="left" />
        <Line name="IdShow" style="note" size={24} width={284} align="left" />
        <Experience name="ExpShow" width={280} />
      </Column>
      <Component
        name="BtnName"
        kind="button"
        width={110}
        height={110}
        skin="buttonBlue"
        layout="column"
        justify="center"
        padding={[0, 0, 8, 0]}
      >
        <Image sign="edit" size={52} />
        <Line style="miniBlue" width={96}>
          {{ sc: '改名', en: 'Rename' }}
        </Line>
      </Component>
    </Row>
    <List
      name="BtnTitleList"
      item={ButtonTab}
      layout="row"
      gap={12}
      scroll="none"
      select="single"
      width={612}
      height={80}
      items={[{ title: { sc: '头像', en: 'Picture' } }, { title: { sc: '头像框', en: 'Frame' } }]}
    />
    <Stack width={648} grow skin="board">
      <List name="HeadList" item={BtnHeadIcon} {...CHOICES} />
      <List name="list" item={BtnHeadFrame} {...CHOICES} />
    </Stack>
    <Line name="LockDesc" style="body" width={640} />
    <Stack width={648} height={84}>
      <Button name="BtnUse" kind="green">
        {{ sc: '使 用', en: 'Use' }}
      </Button>
      <Line name="UseDesc" style="heading" color="inkSoft" width={240} />
      <Button name="ButtonCut" kind="blue" x={0} width={190}>
        {{ sc: '平台头像', en: 'My photo' }}
      </Button>
    </Stack>
  </Popup>
);
