/*
 * Holds the cells that show items, heroes, heads and skills. They nest: HeroCell wraps HeroItem,
 * which contains HeroProgress, and the temple's card uses HeroProgress directly with three
 * ButtonLove. Named parts are the handles by which a cell is filled, and hidden ones stay out of
 * sight until they are switched on. In the temple's card the hearts take no touch themselves; the
 * Stamina area, from 210 to 290, spans their row from 242 to 290.
 */
import { Button, Column, Component, Effect, Image, Loader, Row, Spine, Stack, Text, Use } from '#uic';

/** A point at which code plays effects. */
export const UIEffectShow = () => <Component width={0} height={0} />;

/**
 * The quality frame fills the cell and the icon takes 80% of it, 96 of 120. The two corner marks
 * can show together: the left one ends at 4 + 38 = 42 and the right one begins at 120 - 42 = 78. A
 * long count shrinks to fit 120 - 2 × 8 = 104.
 */
export const ItemCell = () => (
  <Component width={120} height={120} opaque>
    <Loader name="QuaIcon" src="CommonAtlas/PinZhi0" width="100%" height="100%" fill="stretch" />
    <Loader name="Icon" width="80%" height="80%" pivot={[0.5, 0.5]} />
    <Image name="PieceShow" src="CommonAtlas/SuiPian" size={38} x={4} y={4} hidden />
    <Image name="SShow" src="CommonAtlas/S" size={38} right={4} y={4} hidden />
    <Text name="RbTxt" style="count" x={8} right={8} bottom={4} height={32} align="right" fit="shrink" single />
  </Component>
);

/** How many pieces of a hero the player has, of those that the next step needs. */
export const HeroProgress = () => (
  <Component kind="progress" width={150} height={32} skin="trough" touch={false}>
    <Image name="bg" src="CommonItem/JinDuTiaoDi1" width="100%" height="100%" />
    <Image name="bar" skin="barGreen" x={4} right={4} y={4} bottom={4} />
    <Image name="BarShow" skin="barOrange" x={4} right={4} y={4} bottom={4} hidden />
    <Image name="DebrisShow" src="CommonAtlas/SuiPian" size={34} x={-8} y={-2} />
    <Text name="Title" width="100%" style="bar" align="center" single room="99/99" />
  </Component>
);

/**
 * The portrait ends at 18 + 130 = 148, just where GpNormal begins. GpNormal reaches down to 232
 * and GpLend lies from 190 to 230, inside the same space, so show one and hide the other. The
 * effect point at 85, 121 is the middle of the card, and it is listed before the portrait but
 * after the background.
 */
export const HeroItem = () => (
  <Component width={170} height={243}>
    <Loader name="bg1" src="CommonAtlas/HeroBgPinZhi1" x={0} y={0} width={170} height={243} fill="stretch" />
    <Effect name="UIEffectShow" x={85} y={121} />
    <Loader name="HeroIcon" x={20} y={18} size={130} />
    <Column name="GpNormal" x={0} y={148} width={170} height={84} gap={4}>
      <Text name="LevelShow" style="level" size={28} width={160} height={38} align="center" fit="shrink" single />
      <Use name="Progress" of={HeroProgress} />
      <Image name="Max" src="CommonAtlas/Max" width={90} height={40} y={40} hidden />
    </Column>
    <Column name="GpLend" x={0} y={190} width={170} height={40} hidden>
      <Text name="LevelLendShow" style="level" size={28} width={160} height={38} align="center" fit="shrink" single />
    </Column>
  </Component>
);

/**
 * Makes the card something to tap: the button has the same 170 × 243 as the HeroItem inside, so a
 * change of one size needs the other. The lock covers 108 to 164 across, clear of the race sign,
 * which ends at 50.
 */
export const HeroCell = () => (
  <Component kind="button" width={170} height={243} opaque>
    <Use name="HeroItem" of={HeroItem} />
    <Loader name="RaceIcon" size={46} x={4} y={4} />
    <Spine name="UISpineShow" x={85} y={96} alpha={0.4} />
    <Image name="Lock" sign="lock" size={56} right={6} y={6} hidden />
  </Component>
);

/**
 * The head comes with a picture of its own, while the frame stays empty until one is set. At 82%
 * the head is about 90 wide, which leaves a border for the frame listed after it.
 */
export const HeadItem = () => (
  <Component width={110} height={110} opaque>
    <Loader name="Head" width="82%" height="82%" src="CommonItem/TouXiangDaXiao" />
    <Loader name="HeadFrame" width="100%" height="100%" />
  </Component>
);

/**
 * The head is placed by numbers here: 10 + 90 + 10 = 110, so it stays centred only while the cell
 * keeps its size. The level's label hangs 6 below the edge, from 86 to 116, so leave that much
 * room under the cell.
 */
export const AvatarCell = () => (
  <Component width={110} height={110} opaque>
    <Loader name="Head" x={10} y={10} size={90} />
    <Loader name="HeadFrame" width="100%" height="100%" />
    <Stack name="GpLevel" width={70} height={30} bottom={-6} skin="labelDark">
      <Text name="LevelShow" style="level" room="Lv.99" single />
    </Stack>
  </Component>
);

/** A battle skill; its page says what stands in the corner. */
export const HeroSkillCellItem = () => (
  <Component
    kind="button"
    width={110}
    height={110}
    opaque
    controllers={{ show_ctrl: ['icon', 'level', 'count', 'value'] }}
  >
    <Loader name="BG" src="CommonAtlas/PinZhi1" width="100%" height="100%" fill="stretch" />
    <Loader name="Icon" width="78%" height="78%" />
    <Loader name="Owner" width="40%" height="40%" x={3} bottom={3} />
    <Text name="Level" style="count" right={8} bottom={4} room="Lv.99" single only={{ show_ctrl: 'level' }} />
    <Text name="Count" style="count" right={8} bottom={4} room="99" single only={{ show_ctrl: 'count' }} />
    <Text name="ValueStr" style="count" right={8} bottom={4} room="+99%" single only={{ show_ctrl: 'value' }} />
  </Component>
);

/** One point of a hero's stamina in the temple. */
export const ButtonLove = () => (
  <Component kind="button" width={52} height={48} opaque>
    <Loader name="icon" src="CommonAtlas/TiLi1" size={44} />
  </Component>
);

/** A hero of the temple: its stamina, and whether it is hired or chosen. */
export const LoseTempleHeroitem = () => (
  <Component width={170} height={290} controllers={{ LoseState: ['own', 'hired', 'chosen'] }}>
    <Loader name="bg1" src="CommonAtlas/HeroBgPinZhi1" x={0} y={0} width={170} height={243} fill="stretch" />
    <Effect name="UIEffectShow" x={85} y={121} />
    <Loader name="HeroIcon" x={20} y={20} size={130} />
    <Loader name="RaceIcon" size={46} x={4} y={4} />
    <Text name="LevelShow" style="level" size={26} x={5} y={146} width={160} height={36} align="center" single />
    <Use name="Progress" of={HeroProgress} x={10} y={186} />
    <Row x={0} y={242} width={170} height={48} justify="center" gap={4}>
      <Use name="BtnLove1" of={ButtonLove} touch={false} />
      <Use name="BtnLove2" of={ButtonLove} touch={false} />
      <Use name="BtnLove3" of={ButtonLove} touch={false} />
    </Row>
    <Component name="Stamina" x={0} y={210} width={170} height={80} opaque />
    <Stack name="Helper" width={130} height={36} skin="bandPurple" x={20} y={186}>
      <Text style="level">{{ sc: '支援者', en: 'Helper' }}</Text>
    </Stack>
    <Image skin="slotOn" x={-4} y={-4} width={178} height={251} only={{ LoseState: 'chosen' }} />
    <Column x={10} y={40} width={150} gap={6} only={{ LoseState: 'chosen' }}>
      <Button name="BtnUpgrade" mini kind="blue" height={80}>
        {{ sc: '信息', en: 'Info' }}
      </Button>
      <Button name="BtnBattle" mini kind="green" height={80}>
        {{ sc: '上阵', en: 'Deploy' }}
      </Button>
    </Column>
  </Component>
);
