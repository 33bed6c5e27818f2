import { PB_GeneNode, PB_ItemData, PB_SCGeneInfo, PB_SCGetItemNotice } from '#proto';
import { beforeEach, expect, test } from 'vitest';
import { Cfg } from '../../src/core/config/Cfg';
import { BagCtrl } from '../../src/core/model/BagCtrl';
import { GET_TYPE } from '../../src/core/model/BagEnum';
import { HeroData } from '../../src/core/model/HeroData';
import { Outside } from '../../src/core/model/Outside';
import { RoleData } from '../../src/core/model/RoleData';
import type { WeaponItemModel } from '../../src/core/model/WeaponItemModel';
import { Language } from '../../src/core/text/Language';
import { Format } from '../../src/core/text/TextHelper';
import { Stage } from '../../src/engine/Stage';
import { Time } from '../../src/engine/Time';
import { gridSize } from '../../src/ui/reward/grid';
import { RewardGetView } from '../../src/ui/reward/RewardGetView';
import { RoleLevelUpView } from '../../src/ui/reward/RoleLevelUpView';
import { BaseView } from '../../src/ui/view/BaseView';
import { ViewLayer } from '../../src/ui/view/ViewLayer';
import { UiComponent } from '../../src/uikit/UiComponent';
import { UiList } from '../../src/uikit/UiList';
import type { Client } from '../support/client';
import { playing } from '../support/playing';

let game: Client;
beforeEach(async () => {
  game = await playing();
});

const COINS = [40000, 40001, 40002, 40004];
/**
 * Runs through the four ids again and again and numbers the amounts: coins(5) ends with id 40000
 * and an amount of 5. The things therefore differ from one another.
 */
const coins = (count: number) =>
  Array.from({ length: count }, (_, i) => PB_ItemData.create({ itemId: COINS[i % COINS.length] ?? 0, num: i + 1 }));
const piece = () => PB_ItemData.create({ itemId: Cfg.CfgHorcruxes?.horcruxes_unlock[0]?.zs_debris_id ?? 0, num: 1 });

/** The server's way: the genes come into the bag before the notice tells of them. */
function gene(geneIndex: number): PB_ItemData {
  // The index serves twice, as the place in the bag and as the position among the configured
  // genes, so different indices give different genes.
  const geneId = Number(Object.keys(Cfg.CfgEene ?? {})[geneIndex]);
  const geneList = [PB_GeneNode.create({ geneIndex, geneId, randAttr: 2 })];
  HeroData.Inst().setHeroGeneInfoResult(PB_SCGeneInfo.create({ sendType: 1, geneList }));
  return PB_ItemData.create({ itemId: geneId, num: 1 });
}

/**
 * Returns once a popup is open. If one is open already, the condition holds at once and the new
 * gain has to queue.
 */
async function gain(...itemList: PB_ItemData[]): Promise<void> {
  BagCtrl.Inst().OnGetItemNotice(PB_SCGetItemNotice.create({ getType: GET_TYPE.common, itemList }));
  await game.until(() => game.views.IsOpened(RewardGetView));
}

/**
 * The list holds its cards from the start and reveals them later, so numItems would not tell how
 * many can be seen.
 */
const shownCards = () => game.see('ShowList', UiList).items.filter((card) => card.getChild('GpShow')?.visible).length;

/** Tenths of a second after which something was different, with what it was then. */
async function changes<T>(seconds: number, read: () => T): Promise<[seconds: number, value: T][]> {
  const found: [number, T][] = [];
  const start = Time.I.frame;
  // The first value is not recorded, only departures from it. They are found with a strict
  // comparison, so read should return a plain value and not a new object.
  let last = read();
  // Counted in frames at 60 a second, so 2.5 seconds are 150 frames and a change in the ninth is
  // noted as 0.15.
  while (Time.I.frame - start < seconds * 60) {
    await game.wait(1 / 60);
    const now = read();
    if (now !== last) found.push([Math.round(((Time.I.frame - start) / 60) * 100) / 100, now]);
    last = now;
  }
  return found;
}

test('eleven things and a piece of a weapon come one by one, with three genes beside them', async () => {
  // Five coins, six coins and the piece make twelve cards for the main list; the three genes go to
  // a list of their own.
  await gain(...coins(5), gene(1), gene(2), ...coins(6), gene(3), piece());
  const genes = game.see('GeneShowList', UiList);
  expect([genes.numItems, genes.width, genes.height]).toEqual([3, 713, 640]);
  // The gene that came into the bag last must stand first in the popup.
  const newest = HeroData.Inst().GetGeneInfoIndex(HeroData.Inst().GetGeneNum() - 1);
  const level = Cfg.CfgEene?.[newest?.geneId ?? 0]?.item_level ?? 0;
  expect(genes.itemAt(0)?.getChild('Lv')?.text).toBe(Format(Language.Hero.lv, level));
  const list = game.see('ShowList', UiList);
  expect([list.numItems, list.width, list.height]).toEqual([12, 710, 432]);

  const steps = await changes(2.5, () => (game.see('BtnContinue').visible ? 'all' : shownCards()));
  // One card every 0.15 seconds, from 0.15 for the first to 1.8 for the twelfth. The way out
  // follows 0.4 seconds after that.
  const cards = Array.from({ length: 12 }, (_, i) => [Math.round((i + 1) * 15) / 100, i + 1]);
  expect(steps).toEqual([...cards, [2.2, 'all']]);
  // Both lists must react to touch by the time everything is shown.
  expect([list.touchable, genes.touchable]).toEqual([true, true]);

  await game.tap('BtnContinue');
  expect(game.views.IsOpen(RewardGetView)).toBe(false);
});

test('a grid that is too small scrolls with the cards', async () => {
  // Five cards fill a row in 0.75 seconds, and the grid moves after the fifth, tenth and fifteenth
  // card. The watch of 4.5 seconds outlasts the 25 cards, which need 3.75, so a later move would
  // be caught.
  await gain(...coins(25));
  const list = game.see('ShowList', UiList);
  // The fourth and the fifth row hang 260 pixels over the edge.
  const steps = await changes(4.5, () => list.scrollPane?.posY);
  expect(steps).toEqual([
    [0.75, 50],
    [1.5, 180],
    [2.25, 260],
  ]);
});

test.each([
  [800, 1600],
  [800, 1778],
  [1200, 1600],
])('at %i x %i, a tap shows all at once, the next one beside the rewards closes the popup', async (width, height) => {
  // The size has to change before the popup opens, so that it is laid out for the new screen.
  Stage.I.resize(width, height);
  await gain(...coins(9));
  // Cards come at 0.15 and 0.3 seconds, and the third would need 0.45, so the tap falls in the
  // middle of the show.
  await game.wait(0.35);
  expect(shownCards()).toBe(2);
  // Ten pixels from the lower right corner, which has to lie outside the rewards at all three
  // sizes.
  await game.tapAt(width - 10, height - 10);
  expect([shownCards(), game.see('BtnContinue').visible]).toEqual([9, true]);
  await game.tapAt(width - 10, height - 10);
  expect(game.views.IsOpen(RewardGetView)).toBe(false);
});

test('further gains and a new level wait until the player has seen the first', async () => {
  await gain(...coins(1));
  await gain(...coins(2));
  const role = RoleData.Inst();
  role.InfoRoleInfo.level = 2;
  role.ShowLevelUp = true;
  await game.wait(1);
  // The second gain must not be mixed into the popup that is already open.
  expect(game.see('ShowList', UiList).numItems).toBe(1);
  game.views.CloseView(RewardGetView);
  await game.wait(1);
  // The waiting gain goes ahead of the new level.
  expect([game.see('ShowList', UiList).numItems, game.views.IsOpen(RoleLevelUpView)]).toEqual([2, false]);
  game.views.CloseView(RewardGetView);
  await game.until(() => game.views.IsOpened(RoleLevelUpView));
  await game.wait(2);
  expect(game.see('LevelShow').text).toBe('2');
  // The popup for level 2 lists the rewards filed under level 1.
  expect(game.see('ShowList', UiList).numItems).toBe(role.GetLevelUpRewards(1).length);
  await game.tap('BtnGet');
  expect(role.ShowLevelUp).toBe(false);
});

test('a new level comes also when the popup before it was closed while it loaded, and has a way out without presents', async () => {
  const role = RoleData.Inst();
  // No presents at all, so the popup must offer its button even with an empty list.
  role.GetLevelUpRewards = () => [];
  BagCtrl.Inst().OnGetItemNotice(PB_SCGetItemNotice.create({ itemList: coins(1) }));
  role.ShowLevelUp = true;
  // There is no wait after the notice, so the popup is closed while it is still loading. The new
  // level must not go on waiting for it.
  game.views.CloseView('RewardGetView');
  await game.wait(2);
  await game.tap('BtnGet');
  expect(game.views.IsOpen('RoleLevelUpView')).toBe(false);
});

test('a new level waits for the chest, too', async () => {
  // A gain of this kind opens RewardGetBoxView instead of the usual popup, and the new level has
  // to wait for that one as well.
  const getType = GET_TYPE.PUT_REASON_SHOP_BOX;
  BagCtrl.Inst().OnGetItemNotice(PB_SCGetItemNotice.create({ getType, itemList: coins(1) }));
  const role = RoleData.Inst();
  role.InfoRoleInfo.level = 2;
  role.ShowLevelUp = true;
  await game.wait(1);
  expect(game.views.IsOpen(RoleLevelUpView)).toBe(false);
  game.views.CloseView('RewardGetBoxView');
  await game.until(() => game.views.IsOpened(RoleLevelUpView));
});

test('in a weapon draw, each piece of a weapon waits for its weapon to be seen', async () => {
  // Keeps the callback handed to the weapon's window, so that the test decides when the show goes
  // on.
  let goOn: (() => void) | undefined;
  @BaseView.registView
  class HorcruxesGetWeaponView extends BaseView {
    override readonly viewRegcfg = { UIPackName: 'Fill', ViewName: 'FillView', LayerType: ViewLayer.Normal };

    override InitData({ weapon, call_back }: { weapon: WeaponItemModel; call_back: () => void }): void {
      // The prize is declared further down, which works because this runs only once the window
      // opens.
      expect(weapon.cfg.zs_debris_id).toBe(prize.itemId);
      goOn = call_back;
    }
  }
  const prize = piece();
  // Marks the piece alone as something that was drawn; the coins around it are not.
  Outside.Inst().TurnItem = (id) => (id === prize.itemId ? { is_rare: 0 } : undefined);
  await game.open(RewardGetView, { reward_data: [...coins(2), prize, ...coins(1)], is_turn_reward: true });
  await game.wait(0.2);
  game.see('ButtonShow', UiComponent).click();
  // In a draw, this click must not reveal the remaining cards at once.
  expect(shownCards()).toBe(1);
  await game.wait(2);
  // The piece is the third of four cards. Two seconds would be enough for all of them, so the
  // fourth is held back by the weapon's window.
  expect([shownCards(), game.views.IsOpen(HorcruxesGetWeaponView)]).toEqual([3, true]);
  game.views.CloseView(HorcruxesGetWeaponView);
  goOn?.();
  await game.wait(0.6);
  expect([shownCards(), game.see('BtnContinue').visible]).toEqual([4, true]);
});

test('a full bag shows genes among the other things', async () => {
  // Made before the bag is filled, because the list of 290 sent next has to be the last word on
  // what the bag holds.
  const won = gene(1);
  const geneList = Array.from({ length: 290 }, (_, geneIndex) => PB_GeneNode.create({ geneIndex }));
  HeroData.Inst().setHeroGeneInfoResult(PB_SCGeneInfo.create({ sendType: 0, geneList }));
  await gain(won, ...coins(1));
  // The gene and the coin share the main list, and the list for genes stays empty.
  expect([game.see('GeneShowList', UiList).numItems, game.see('ShowList', UiList).numItems]).toEqual([0, 2]);
});

test('a grid is as large as what it shows, and full rows leave room for one more', () => {
  // Two cells of 134 with a gap of 10 make 278, and five with four gaps make 710. Five things fill
  // a row and so get a second one, 288 high; ten get a third, 432 high; forty are cut off at the
  // limit of 450.
  const sizes = [2, 5, 10, 40].map((count) => gridSize(count, { cell: 134, row: 144, width: 710, height: 450 }));
  expect(sizes.map(({ width, height }) => [width, height])).toEqual([
    [278, 144],
    [710, 288],
    [710, 432],
    [710, 450],
  ]);
});
