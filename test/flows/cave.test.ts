/*
 * Plays the mine and its research institute through a test client, partly by taps and drags on the
 * views and partly by requests sent straight through MiningCtrl. A test starts from adventuring(),
 * may set stocks with hold or levels with setTalent, acts, waits for the answer, and then reads
 * the data singletons or the nodes on the screen. Notices gather in the list that overhear()
 * returns, so it is called before the step whose notice is expected, and the same list is compared
 * afterwards.
 */
import { describe, expect, test } from 'vitest';
import { ItemId } from '../../config/ids';
import { item, range } from '../../config/row';
import { PICKAXE_SECONDS } from '../../server/settings';
import { Notice } from '../../src/core/enums/Notice';
import { Views } from '../../src/core/mod/Views';
import { Item } from '../../src/core/model/Item';
import { Language } from '../../src/core/text/Language';
import { Random } from '../../src/engine/Random';
import { InstituteData } from '../../src/features/cave/institute/InstituteData';
import {
  columnOf,
  indexOf,
  isLit,
  MINING_MAP_COL,
  MINING_MAP_ROW,
  MiningBlockType,
  MiningRangeType,
  MiningReqType,
  rangeOf,
  routeOf,
  rowOf,
} from '../../src/features/cave/mining/caveRules';
import { MiningBlockContent } from '../../src/features/cave/mining/MiningBlockContent';
import { MiningCtrl } from '../../src/features/cave/mining/MiningCtrl';
import { MiningData } from '../../src/features/cave/mining/MiningData';
import { MiningPitItem } from '../../src/features/cave/mining/MiningPitItem';
import { CavePassData } from '../../src/features/passes/cavePass/CavePassData';
import type { UiObject } from '../../src/uikit/UiObject';
import { UiProgressBar } from '../../src/uikit/UiProgressBar';
import { adventuring, answered, hold, setTalent, skip } from '../support/adventurer';
import type { Client } from '../support/client';
import { watchBag } from '../support/shopper';
import { overhear, refusals, shown } from '../support/tester';

const { Pickaxe, Drill, Bomb, RedGem, ResearchNote } = ItemId;
const pit = (row: number, column: number): string => `BlockContent/Content/Pit${row}_${column}`;
/**
 * Reads the client's copy of the board, not the screen. It gives undefined for a place outside the
 * list, which matches no block type, so a wrong row fails the check instead of passing as empty.
 */
const typeAt = (row: number, column: number) => MiningData.Inst().GetBlockList()[indexOf(row, column)]?.coldType;

async function drag(game: Client, tool: string, onto: string): Promise<void> {
  // Half the width and height is the middle in the node's own coordinates; toWorld brings tool and
  // target into one space for the drag.
  const middle = (one: UiObject) => one.toWorld(one.width / 2, one.height / 2);
  await game.drag(middle(game.see(tool)), middle(game.see(onto)));
}

describe('the cave', () => {
  test('the pickaxe digs lit cells only, and stone takes three hits', async () => {
    const game = await adventuring();
    const told = overhear();
    await game.open('MiningView');
    const gained = watchBag();
    // Cell (3, 2) is still masked, so this tap only brings the hint. Digging (2, 2) above it is
    // what takes the mask away further down.
    await game.tap(pit(3, 2));
    expect(told).toEqual([Language.Mining.ClickTip]);

    await game.tap(pit(2, 2));
    await game.wait(0.5);
    expect(typeAt(2, 2)).toBe(MiningBlockType.None);
    expect(game.see(`${pit(3, 2)}/Mask`).visible).toBe(false);
    expect(gained()).toContainEqual(item(RedGem, 8));
    expect(game.views.IsOpen('RewardGetView')).toBe(false);

    // The bar counts the hits so far, 1 and then 2. The third hit has no bar to check, because it
    // empties the cell.
    for (const hits of [1, 2]) {
      await game.tap(pit(2, 1));
      expect(game.see(`${pit(2, 1)}/Progress`, UiProgressBar).value).toBe(hits);
    }
    await game.tap(pit(2, 1));
    await game.wait(0.5);
    expect(typeAt(2, 1)).toBe(MiningBlockType.None);
    // Four strokes have landed by now, one on (2, 2) and three on (2, 1). The number in front may
    // stand far above the 30 behind the slash, which limits only what comes back with time.
    expect(game.see('ExcavateNum').text).toBe('526/30');
  });

  test('the drill and the bomb are dragged, need no light, and show their finds in a list', async () => {
    const game = await adventuring();
    await game.open('MiningView');
    const [drills, bombs] = [Item.GetNum(Drill), Item.GetNum(Bomb)];
    // Mud gives nothing, and its place must not be taken for that of the next find.
    await game.tap(pit(2, 0));
    await game.wait(0.5);
    // A drill let go over the close button, away from the pits, must not be spent. The wait gives
    // a wrongly sent request time to show up in the count.
    await drag(game, 'Prop1', 'CloseBtn');
    await game.wait(1);
    expect(Item.GetNum(Drill)).toBe(drills);

    await drag(game, 'Prop1', pit(5, 3));
    await shown(game, 'RewardGetView');
    await game.closeRewards();
    expect(Item.GetNum(Drill)).toBe(drills - 1);
    // The drill reached deep enough for the board to move down, so rows now name other cells than
    // before. The bomb is therefore aimed at the corner of the board as it stands afterwards.
    expect(MiningData.Inst().GetDepthValue()).toBeGreaterThan(0);

    await drag(game, 'Prop2', pit(0, 0));
    // The spent bomb is the sign that the answer has arrived; reading the blocks sooner could
    // still show the old board.
    await game.until(() => Item.GetNum(Bomb) === bombs - 1);
    // At the corner the range comes to six cells. Comparing with six zeros checks their number as
    // well as their being empty.
    expect(rangeOf(MiningRangeType.ZaDan, 0, 0).map((at) => MiningData.Inst().GetBlockList()[at]?.coldType)).toEqual([
      0, 0, 0, 0, 0, 0,
    ]);
  });

  test('a find that comes after the player has left is shown all the same', async () => {
    const game = await adventuring();
    // MiningView is never opened here, so the find has no board to appear on and has to come up in
    // the general reward window.
    MiningCtrl.Inst().SendReq(MiningReqType.Excvate, 2, 2);
    await shown(game, 'RewardGetView');
  });

  test('pickaxes come back one by one up to the store’s size, and an advert helps out', async () => {
    const game = await adventuring();
    const told = overhear();
    await hold(game, Pickaxe, 0);
    await game.open('MiningView');
    await game.tap(pit(2, 2));
    expect(told).toEqual([Item.GetName(Pickaxe) + Language.Mining.ItemNotTip]);
    await game.tap('AdBtn');
    await game.closeRewards();
    // Two whole spans fit into 2.5, so two pickaxes have come back. With the advert's 10 that
    // makes 12, and the timer still runs for the half span that is left.
    await skip(game, PICKAXE_SECONDS * 2.5);
    expect([game.see('ExcavateNum').text, game.see('Timer').visible]).toEqual(['12/30', true]);
    // From 12 only 18 are missing, so 40 spans would overshoot to 52 without the limit. At 30 the
    // count stops and the timer goes.
    await skip(game, PICKAXE_SECONDS * 40);
    expect([game.see('ExcavateNum').text, game.see('Timer').visible]).toEqual(['30/30', false]);
  });

  test.each([
    ['in the dark', MiningReqType.Excvate, 4, 2],
    ['into the hollow', MiningReqType.Excvate, 0, 0],
    ['below the window', MiningReqType.Domb, 7, 0],
    ['beside the board', MiningReqType.Drill, 0, -1],
  ])('a stroke %s is refused and costs nothing', async (_, type, row, column) => {
    const game = await adventuring();
    const told = overhear();
    const tools = () => [Pickaxe, Drill, Bomb].map((id) => Item.GetNum(id));
    const before = tools();
    MiningCtrl.Inst().SendReq(type, row, column);
    await answered(game);
    // Both halves matter: exactly one refusal was heard, and none of the three stocks has changed.
    expect([told, tools()]).toEqual([refusals(Notice.Impossible), before]);
  });

  test('a stroke meets the cell that the player sees, also when the board has moved on', async () => {
    const game = await adventuring();
    const depth = (): number => MiningData.Inst().GetDepthValue();
    // Taken once, before the first stroke, and sent with all three requests. It tells the server
    // which board the rows are counted on, even after that board has moved.
    const seen = depth() + 1;
    for (const [type, row, column] of [
      [MiningReqType.Drill, 0, 3],
      [MiningReqType.Domb, 6, 1],
    ] as const) {
      MiningCtrl.Inst().SendReq(type, row, column, seen);
      await answered(game);
    }
    expect(depth()).toBeGreaterThan(0);
    // The bomb was aimed at row 6 of the old board. If the drill and bomb moved it by 2, that cell
    // is now in row 4. The subtraction counts on a start at depth 0.
    expect(typeAt(6 - depth(), 1)).toBe(MiningBlockType.None);
    // It has left the board.
    const [told, bombs] = [overhear(), Item.GetNum(Bomb)];
    MiningCtrl.Inst().SendReq(MiningReqType.Domb, 0, 1, seen);
    await answered(game);
    expect([told, Item.GetNum(Bomb)]).toEqual([refusals(Notice.Impossible), bombs]);
  });

  test('random strokes get 500 m deep, and after each the screen shows the board that the server holds', async () => {
    const game = await adventuring();
    const data = MiningData.Inst();
    // The fixed seed makes the choice of strokes repeatable, so a failure can be played again.
    const random = new Random(7);
    const told = overhear();
    await hold(game, Pickaxe, 20_000);
    await game.open('MiningView');
    // From here on OpenView does nothing, so a call to it can't lay a window over the board during
    // the loop. MiningView is already open by then.
    Views.Inst().OpenView = () => {};
    const board = game.see('BlockContent', MiningBlockContent);
    const cells = range(0, MINING_MAP_ROW * MINING_MAP_COL - 1);
    const pits = cells.map((at) => game.see(pit(rowOf(at), columnOf(at)), MiningPitItem));
    while (data.GetDepthValue() < 500) {
      // What can be dug is judged from the screen, by icon and mask, as a player would. The next
      // check then proves that the mine never leads to a dead end.
      const diggable = pits.filter((one) => !one.isEmpty && !one.IsMask());
      expect(diggable.length).toBeGreaterThan(0);
      const before = data.GetSceneInfo();
      const roll = random.whole(1, 12);
      // A roll of 1 sends a drill, 2 a bomb, and 3 to 12 click a cell with the pickaxe. The click
      // picks among the last four diggable cells; with only two of them, Math.min keeps the pick
      // to those two.
      if (roll <= 2)
        MiningCtrl.Inst().SendReq(
          roll === 1 ? MiningReqType.Drill : MiningReqType.Domb,
          random.whole(0, 6),
          random.whole(0, 5),
        );
      else diggable.at(-random.whole(1, Math.min(4, diggable.length)))?.click();
      // The comparison is by identity: an answer puts a new scene object in place. The board must
      // also have stopped moving, or the pits would be read halfway through the scroll.
      await game.until(() => data.GetSceneInfo() !== before && !board.isMoveing, 'the stroke is answered');
      if (game.views.IsOpen('MiningRewardShow')) game.views.CloseView('MiningRewardShow');
      const list = data.GetBlockList();
      const route = routeOf(list);
      const seen = pits.map((one) => [one.viewNode.Icon.visible ? one.coldType : 0, !one.IsMask()]);
      // The light is worked out anew from the list and its route by the shared rules, so a mask
      // that was left behind on the screen shows up as a difference.
      expect(seen).toEqual(cells.map((at) => [list[at]?.coldType, isLit(route, at, list.length)]));
    }
    expect(told).toEqual([]);
    expect(CavePassData.Inst().Progress).toBe(data.GetDepthValue());
    expect(data.DepthReward()?.meters).toBe(520);
  });
});

describe('the institute', () => {
  test('a research runs from its start to its popup, and nothing else can be chosen meanwhile', async () => {
    const game = await adventuring();
    const told = overhear();
    // One gem short of the price of 10, so the first tap on the button must be refused.
    await hold(game, RedGem, 9);
    await game.open('InstituteView');
    await game.wait(0.4);
    expect([game.see('CurDescLabel').text, game.see('UpTimeDesc').text]).toEqual([
      Language.Institute.Text2,
      '00:05:00',
    ]);
    await game.tap('UpLevelBtn');
    await game.tap('List/1/List/0');
    expect(game.see('UpLevelBtn').visible).toBe(false);
    await game.tap('List/0/List/0');
    await hold(game, RedGem, 10);
    expect(game.redDot('redPoint')).toBe(true);
    await game.tap('UpLevelBtn');
    await game.tap('List/1/List/0');
    // The notices are in order: first the missing gem, then the attempt to choose another talent
    // while the research runs. The ten gems are gone, so the start was paid once.
    expect([told, Item.GetNum(RedGem)]).toEqual([
      [Item.GetName(RedGem) + Language.Mining.ItemNotTip, Language.Institute.Tip1],
      0,
    ]);

    // These 300 seconds are the 00:05:00 that the view promised.
    await skip(game, 300);
    await shown(game, 'InstituteFinishView');
    expect(game.see('Desc').text).toBe('Fertilizer: attack +5');
    await game.tap('OkBtn');
    expect(game.see('Instituting').visible).toBe(false);
  });

  test('an advert takes half an hour off, and notes finish it at once', async () => {
    const game = await adventuring();
    // With these levels set, the view opens on talent 14, and its research leads from level 4 to
    // 5.
    for (const id of range(1, 12)) await setTalent(game, id, 5);
    await setTalent(game, 13, 3);
    await setTalent(game, 14, 4);
    await game.open('InstituteView');
    await game.wait(0.4);
    await game.tap('UpLevelBtn');
    const data = InstituteData.Inst();
    const end = data.GetTimestamp();
    await game.tap('Instituting/AdBtn');
    expect(end - data.GetTimestamp()).toBe(1800);
    await hold(game, ResearchNote, 18);
    await game.tap('Instituting/JumpBtn');
    // The button doesn't act yet, so a second tap on the place of the start button can't spend
    // notes by accident. After half a second the same tap works and takes all 18.
    expect(Item.GetNum(ResearchNote), 'a tap that was meant for "Research"').toBe(18);
    await game.wait(0.5);
    await game.tap('Instituting/JumpBtn');
    await shown(game, 'InstituteFinishView');
    expect([data.GetItemLevel(14), Item.GetNum(ResearchNote)]).toEqual([5, 0]);
  });

  test('the server keeps to the tree, to one research at a time, and to its clock', async () => {
    const game = await adventuring();
    const told = overhear();
    const { InstituteUpLevel, InstituteJump, InstituteEnd } = MiningReqType;
    // Four of the six requests are refused. The first start of talent 1 passes silently and makes
    // the second one Busy; the early end brings no notice, but leaves the level at 0.
    for (const [type, talent] of [
      [InstituteUpLevel, 2],
      [InstituteUpLevel, 99],
      [InstituteJump, 1],
      [InstituteUpLevel, 1],
      [InstituteUpLevel, 1],
      [InstituteEnd, 0],
    ] as const) {
      MiningCtrl.Inst().SendReq(type, talent);
      await answered(game);
    }
    expect(told).toEqual(refusals(Notice.NotReached, Notice.AtMost, Notice.Gone, Notice.Busy));
    expect(InstituteData.Inst().GetItemLevel(1)).toBe(0);
  });
});
