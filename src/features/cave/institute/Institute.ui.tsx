/*
 * Lays out the talent tree, the details of one talent, and the panel of a running research. The
 * tree is a scrolling list of lines, and each line is itself a list of talents. Below it, the
 * details and the research panel share one board at the same position, so the view has to hide one
 * while it shows the other. The names given to the nodes are the keys by which the view classes
 * find them in `viewNode`, so a name must be changed in both places.
 */
import {
  Advert,
  Button,
  Column,
  Component,
  Countdown,
  Image,
  List,
  Loader,
  Popup,
  RedPoint,
  Row,
  Spine,
  Stack,
  Text,
  Use,
} from '#uic';

/** Two slots wide. The vines begin behind its middle and end behind the middles of the next line. */
export const InstituteItem = () => (
  <Component width={168} height={170} opaque>
    <Loader
      name="LineL"
      x={104}
      y={66}
      width={208}
      height={180}
      fill="none"
      align="left"
      valign="top"
      scale={[-1, 1]}
      touch={false}
    />
    <Loader name="LineR" x={64} y={66} width={208} height={180} fill="none" align="left" valign="top" touch={false} />
    <Loader name="Line" x={64} y={66} width={40} height={180} fill="none" align="left" valign="top" touch={false} />
    <Stack name="GpFace" x={24} y={10} width={120} height={120}>
      <Loader name="Qua" size={112} fill="stretch" />
      <Loader name="Icon" size={88} />
    </Stack>
    <Image name="SelImg" skin="slotOn" x={20} y={6} width={128} height={128} />
    <Use name="Progress" of="CommonWidgets/BarGreen" x={28} y={118} width={112} />
    <Image name="MaxImg" src="CommonAtlas/Max" x={39} y={113} width={90} height={40} />
    <Image name="Lock" sign="lock" x={112} y={0} size={44} />
  </Component>
);

/**
 * Four talents of 168 fill the width of 672, and fewer are centred: two have their middles at 252
 * and 420, which are slots 2 and 4 of `posIndex`, counted in steps of 84. A gap between items
 * would put the vines out of line with that count. Clipping is off because a vine begins at 66 and
 * is 180 high, so it ends at 246, which is 66 into the next line.
 */
export const InstituteLineItem = () => (
  <Component width={672} height={180}>
    <List
      name="List"
      item={InstituteItem}
      layout="row"
      align="center"
      width={672}
      height={180}
      scroll="none"
      select="none"
      clip={false}
    />
  </Component>
);

/**
 * The left 180 stays free for the selected talent, which the view draws there. The pages of
 * `ad_state` are set by index, 0 for none and 1 for offered, so their order matters. Without an
 * advert the jump column is centred at 196; with one it moves to 352, beside the advert button
 * that ends at 320, and both keep a margin of 40.
 */
export const Instituting = () => (
  <Component width={672} height={330} controllers={{ ad_state: ['none', 'offered'] }}>
    <Text style="hint" size={30} x={180} y={14} width={470} height={42} align="left" single>
      {{ sc: '研究中……', en: 'Researching…' }}
    </Text>
    <Text name="Desc" style="body" x={180} y={56} width={470} height={66} align="left" fit="shrink" />
    <Row x={180} y={126} width={230} height={48} skin="labelDark" padding={[0, 12]} gap={4}>
      <Image sign="clock" size={36} />
      <Countdown name="Timer" width={160} />
    </Row>
    <Advert name="AdBtn" x={40} y={226} width={280} />
    <Column name="GpJump" x={196} y={178} width={280} height={132} gap={4} on={{ ad_state: { offered: { x: 352 } } }}>
      <Row height={44} gap={6}>
        <Loader name="ItemIcon" size={42} />
        <Text name="ItemNum" style="body" size={28} room="999/99" single />
      </Row>
      <Button name="JumpBtn" width={280}>
        {{ sc: '马上结束', en: 'Finish now' }}
      </Button>
    </Column>
  </Component>
);

/**
 * Some nodes overlap on purpose, and the view must choose between them: the skill description
 * covers the place of the current and next ones, and `LockedTip` covers the row of time, price and
 * button. `SelItemInfo` stands outside `UpLevelInfo`, so it stays in sight when the details are
 * hidden for a running research.
 */
export const InstituteView = () => (
  <Popup frame="big" width={740} height={1400} gap={14} padding={[70, 34, 40, 34]}>
    <Stack width={672} height={940}>
      <Image src="Institute/Greenhouse" width={672} height={940} />
      <List
        name="List"
        item={InstituteLineItem}
        x={0}
        y={206}
        width={672}
        height={728}
        padding={[14, 0]}
        select="none"
      />
      <Spine name="SpineShow" x={336} y={104} scale={0.85} />
      <Stack x={480} y={16} width={180} height={52}>
        <Image skin="purse" x={14} y={4} width={166} height={44} />
        <Loader name="ItemIcon1" x={-6} y={-4} size={60} />
        <Text name="ItemNum1" style="light" x={56} y={6} width={110} height={40} align="center" fit="shrink" single />
      </Stack>
    </Stack>
    <Stack width={672} height={330} skin="boardLight">
      <Use name="SelItemInfo" of={InstituteItem} x={6} y={14} />
      <Stack name="UpLevelInfo" x={0} y={0} width={672} height={330}>
        <Text name="CurDescLabel" style="body" x={180} y={20} width={470} height={70} align="left" fit="shrink" />
        <Image name="NextFlag" sign="arrowUp" x={176} y={112} size={40} />
        <Text
          name="NextDescLabel"
          style="good"
          size={28}
          x={222}
          y={94}
          width={430}
          height={76}
          align="left"
          fit="shrink"
        />
        <Text
          name="SkillDescLabel"
          style="body"
          size={28}
          x={180}
          y={20}
          width={470}
          height={150}
          align="left"
          fit="shrink"
        />
        <Text name="LockedTip" style="bad" x={30} y={220} width={612} height={70} align="center" fit="shrink" />
        <Row name="GpTime" x={24} y={240} width={180} height={52} skin="label" justify="center" gap={4}>
          <Image sign="clock" size={36} />
          <Text name="UpTimeDesc" style="body" width={124} height={40} align="center" fit="shrink" single />
        </Row>
        <Row name="UpShuZiDi" x={218} y={240} width={160} height={52} skin="label" justify="center" gap={4}>
          <Loader name="ItemIcon2" size={42} />
          <Text name="ItemNum2" style="body" size={28} width={90} height={40} align="center" fit="shrink" single />
        </Row>
        <Button name="UpLevelBtn" x={404} y={224}>
          {{ sc: '研 究', en: 'Research' }}
        </Button>
        <RedPoint name="redPoint" right={20} y={214} />
      </Stack>
      <Use name="Instituting" of={Instituting} x={0} y={0} />
    </Stack>
  </Popup>
);
