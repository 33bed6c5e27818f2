/*
 * Lays out the popup in which a dungeon level is chosen and then fought or swept. Arrows on both
 * sides of DifficultyNum change the level, a board lists its rewards, and the buttons stand at the
 * bottom. The controller CombatState decides whether sweeping is offered.
 */
import { Column, Component, Image, Line, List, Loader, Popup, Row, type Say, Stack } from '#uic';
import { RewardCell } from './parts';

export const RewardItemCell = () => <RewardCell size={108} />;

const ENERGY = 'CommonAtlas/Item40004';

/**
 * One button with a fixed caption, the energy picture and a number. The number goes into the node
 * called title, so setting the button's title changes the cost and leaves the caption alone.
 */
const Action = ({ name, skin, children }: { name: string; skin: 'buttonOrange' | 'buttonBlue'; children: Say }) => (
  <Component
    name={name}
    kind="button"
    width={280}
    height={96}
    skin={skin}
    layout="row"
    justify="center"
    padding={[0, 12, 8, 12]}
    gap={2}
  >
    <Line style={skin} width={140}>
      {children}
    </Line>
    <Image src={ENERGY} size={44} />
    <Line name="title" style={skin} size={30} width={60} align="left" />
  </Component>
);

/**
 * On the page new, the start button stands alone in the middle: (628 - 280) / 2 = 174. On cleared
 * it moves to 336, leaving 12 at the right edge, to match the 12 to the left of the sweep button.
 */
export const ActivityCombatDifficultyView = () => (
  <Popup width={700} height={700} gap={20} controllers={{ CombatState: ['new', 'cleared'] }}>
    <Stack width={628} height={187}>
      <Loader name="TopIcon" width={628} height={187} fill="stretch" />
      <Row x={16} width={360} justify="between">
        <Arrow name="BtnLeft" left />
        <Column gap={0}>
          <Line style="light" width={160}>
            {{ sc: '难度', en: 'Difficulty' }}
          </Line>
          <Line name="DifficultyNum" style="huge" width={160} />
        </Column>
        <Arrow name="BtnRight" />
      </Row>
    </Stack>
    <Stack width={628} height={170} skin="board">
      <List
        name="RewardList"
        item={RewardItemCell}
        layout="row"
        gap={10}
        align="center"
        valign="middle"
        scroll="x"
        select="none"
        width={604}
        height={150}
      />
    </Stack>
    <Line name="ResidueNum" style="body" width={600} />
    <Stack width={628} height={96}>
      <Row name="GpStart" x={174} y={0} on={{ CombatState: { cleared: { x: 336 } } }}>
        <Action name="BtnStart" skin="buttonOrange">
          {{ sc: '挑战', en: 'Fight' }}
        </Action>
      </Row>
      <Row x={12} y={0} only={{ CombatState: 'cleared' }}>
        <Action name="BtnMopUp" skin="buttonBlue">
          {{ sc: '扫荡', en: 'Sweep' }}
        </Action>
      </Row>
    </Stack>
  </Popup>
);

function Arrow({ name, left = false }: { name: string; left?: boolean }) {
  return (
    <Component name={name} kind="button" width={96} height={96} opaque>
      <Image sign={left ? 'back' : 'next'} size={80} />
    </Component>
  );
}
