/*
 * Building blocks for activity screens: a tab, the frame around the pages, the lists on its sheet
 * and the cells within them. The pieces are joined by name, because the view classes find their
 * children through names such as `List`, `Mask` and `TabList`. A renamed child therefore has to be
 * renamed in the class that reads it too.
 */
import { Back, Button, Component, Image, Line, List, Loader, RedPoint, type UiNode } from '#uic';

// What the screens of the hero draw and the weapon festival are made of.

export const ROW_WIDTH = 700;

/**
 * The chosen tab is 140 high and the others 120, so it stands 20 above the bar. The icon's pivot
 * is at the middle of its lower edge, so growing from 72 to about 97 it spreads upwards and to the
 * sides, not down over the title.
 */
export const SceneTabParts = (): UiNode => (
  <Component kind="button" press="none" width={196} height={140} opaque controllers={{ button: ['up', 'down'] }}>
    <Image skin="menu" x={0} bottom={0} width={196} height={120} only={{ button: 'up' }} />
    <Image skin="menuOn" x={0} bottom={0} width={196} height={140} only={{ button: 'down' }} />
    <Loader name="icon" y={24} size={72} pivot={[0.5, 1]} on={{ button: { down: { scale: 1.35 } } }} />
    <Line name="TitleUp" style="lightSmall" size={24} y={96} width={184} only={{ button: 'up' }} />
    <Line name="TitleDown" style="light" size={28} y={96} width={184} only={{ button: 'down' }} />
    <RedPoint name="RedPointShow" right={30} y={22} />
  </Component>
);

/**
 * The order of the `tab` pages matters: `SceneBoard` picks them by number, 0 for the scene and 1
 * for every later tab. The tab list is 596 wide, just enough for three tabs of 196 with two gaps
 * of 4; more of them scroll. `SheetList` starts 30 below the sheet's top and ends 32 above its
 * lower edge.
 */
export const SceneBoardParts = ({ tab }: { tab: () => UiNode }): UiNode => (
  <Component kind="label" width={800} height={1600} controllers={{ tab: ['scene', 'list'] }}>
    <Image skin="panel" y={400} bottom={160} width={770} only={{ tab: 'list' }} />
    <Image skin="menu" x={0} right={0} bottom={0} height={120} />
    <List
      name="TabList"
      item={tab}
      layout="row"
      gap={4}
      scroll="x"
      virtual
      right={4}
      bottom={0}
      width={596}
      height={140}
    />
    <Back />
  </Component>
);

/** The list on the frame's sheet. */
export const SheetList = ({ item, y = 430 }: { item: () => UiNode; y?: number }): UiNode => (
  <List name="List" item={item} gap={10} select="none" virtual y={y} bottom={192} width={ROW_WIDTH} />
);

/**
 * `width` is asked for because the list scrolls nothing into shape by itself; `x` and `y` pass
 * through as given.
 */
export const Rewards = ({ width, ...place }: { width: number; x?: number; y?: number }): UiNode => (
  <List
    name="List"
    item="CommonItem/ItemCell"
    layout="row"
    gap={10}
    select="none"
    virtual
    width={width}
    height={120}
    {...place}
  />
);

/** Dims a row that has nothing more to give. */
export const RowMask = ({ name = 'Mask' }: { name?: string }): UiNode => (
  <Image name={name} skin="white16" tint="brownDark" alpha={0.3} x={0} right={0} y={0} bottom={0} touch={false} />
);

/**
 * The children bear the names that `PackItem` reads. The button ends at 464 + 216 = 680, which
 * leaves the same margin of 20 on the right as the rewards have on the left. The mask comes last
 * to lie over the rest, and it takes no touches.
 */
export const PackRow = (): UiNode => (
  <Component width={ROW_WIDTH} height={200} skin="row">
    <Line name="Limit" style="hint" size={28} x={22} y={12} width={480} align="left" />
    <Rewards x={20} y={58} width={430} />
    <Button name="BtnBuy" x={464} y={76} width={216} />
    <RowMask />
  </Component>
);

/**
 * `kind` picks the skin and the title's style together, so both need an entry for each colour,
 * such as `buttonBlue`.
 */
export const DrawButtonParts = ({ kind }: { kind: 'Blue' | 'Orange' }): UiNode => (
  <Component kind="button" width={310} height={124} skin={`button${kind}`}>
    <Line name="title" style={`button${kind}`} y={10} width={280} height={50} />
    <Loader name="Icon" x={72} y={58} size={52} />
    <Line name="Cost" style="light" size={30} x={130} y={62} width={160} height={44} align="left" />
    <RedPoint name="RedPoint" />
  </Component>
);

/** A hero of the pool, 170 × 210, with a number below its name. */
export const PoolHero = (): UiNode => (
  <>
    <Loader name="Bg" x={0} y={0} width={170} height={210} fill="stretch" />
    <Loader name="Icon" x={22} y={10} size={126} />
    <Loader name="RaceIcon" x={4} y={4} size={42} />
    <Line name="Name" style="light" size={24} x={8} y={132} width={154} height={32} />
    <Line name="Num" style="gold" size={28} x={8} y={162} width={154} height={36} />
  </>
);
