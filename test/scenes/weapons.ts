/*
 * Shows the weapon views and the festival views around them. The weapon scenes change the hero's
 * stored level and step where needed, create a weapon model from the hero's id and hand it to a
 * view; onTab() then clicks to the wanted part. The festival scenes open one activity view by its
 * mod key, or put made-up progress into HorcruxesActivityData before or after opening.
 */
import { PB_ItemData, PB_SCHorcruxesInfo, PB_SCHorcruxesTask } from '#proto';
import { Deed } from '../../config/deeds';
import { HeroId, ItemId } from '../../config/ids';
import { Mod } from '../../src/core/mod/Mod';
import { HeroData } from '../../src/core/model/HeroData';
import { WeaponItemModel } from '../../src/core/model/WeaponItemModel';
import { HorcruxesActivityData } from '../../src/features/weapons/HorcruxesActivityData';
import { HorcruxesActivityView } from '../../src/features/weapons/HorcruxesActivityView';
import { HorcruxesBuyView } from '../../src/features/weapons/HorcruxesBuyView';
import { HorcruxesGetWeaponView } from '../../src/features/weapons/HorcruxesGetWeaponView';
import { HorcruxesGiftView } from '../../src/features/weapons/HorcruxesGiftView';
import { HorcruxesOptionalView } from '../../src/features/weapons/HorcruxesOptionalView';
import { HorcruxesTaskView } from '../../src/features/weapons/HorcruxesTaskView';
import { StageReward } from '../../src/features/weapons/StageReward';
import { WeaponActiveView } from '../../src/features/weapons/WeaponActiveView';
import { WeaponAdditionView } from '../../src/features/weapons/WeaponAdditionView';
import { WeaponBreakSuccView } from '../../src/features/weapons/WeaponBreakSuccView';
import { WeaponStuffSelectView } from '../../src/features/weapons/WeaponStuffSelectView';
import { WeaponView } from '../../src/features/weapons/WeaponView';
import type { BaseView } from '../../src/ui/view/BaseView';
import { UiComponent } from '../../src/uikit/UiComponent';
import { open, wait } from '../../tools/look/views';
import { child } from '../../tools/play/child';

export const lateGame = true;

/**
 * Throws with the hero's id if no model can be made, so a wrong id fails here and not later inside
 * a view.
 */
const weaponOf = (heroId: number): WeaponItemModel => {
  const weapon = WeaponItemModel.Create(heroId);
  if (!weapon) throw new Error(`Hero ${heroId} has no weapon`);
  return weapon;
};

/** A weapon at a level and a step, as far as the client knows. */
function grown(heroId: number, horcruxesLevel: number, horcruxesSteps: number): WeaponItemModel {
  // Writes into the hero info held by HeroData, and does so before the model is created. If there
  // is no info for the hero, the values land in a throwaway object and the stored state stays as
  // it was.
  Object.assign(HeroData.Inst().GetHeroInfo(heroId) ?? {}, { horcruxesLevel, horcruxesSteps });
  return weaponOf(heroId);
}

/**
 * Waits for the view, clicks the child at the end of the path and leaves 0.4 for the change to
 * show. If the path leads nowhere, the click is skipped and the view is still returned.
 */
async function onTab<V extends BaseView>(opened: Promise<V>, ...path: (string | number)[]): Promise<V> {
  const view = await opened;
  child(view, ...path)?.click();
  await wait(0.4);
  return view;
}

/**
 * Entry 1 is the second tab, as the list counts from 0.
 */
const action = (weapon: WeaponItemModel) => onTab(open(WeaponView, weapon), 'TabList', 1);

export const weapon = () => open(WeaponView, grown(HeroId.BingDongGu, 12, 3));
export const weaponSkill = async () =>
  child(await weapon(), 'Panels', 'WeaponInfoPanel', 'SkillInfo', 'List', 2)?.click();
/**
 * Uses weaponOf() and not grown(), so the hero's level and step are left untouched.
 */
export const weaponUnlock = () => action(weaponOf(HeroId.HuiMieGu));
export const weaponUp = () => action(grown(HeroId.BingDongGu, 12, 3));
export const weaponMax = () => action(grown(HeroId.NanGua, 25, 5));
/**
 * Level 15 at step 3 is the state before the break; weaponAscended shows the same hero at level 15
 * and step 4.
 */
export const weaponBreak = () => action(grown(HeroId.DaLiHua, 15, 3));
export const weaponSums = () => open(WeaponAdditionView, { hero_id: grown(HeroId.BingDongGu, 12, 3).cfg.hero_id });

/**
 * The break view is opened first, so that the selection opens over it; then the third entry of the
 * list is clicked.
 */
export const weaponPick = async () => {
  await weaponBreak();
  await onTab(open(WeaponStuffSelectView, { item_id: 0, num: 5 }), 'List', 2);
};

export const weaponWoken = () => open(WeaponActiveView, weaponOf(HeroId.HuiMieGu));
export const weaponAscended = () => open(WeaponBreakSuccView, grown(HeroId.DaLiHua, 15, 4));
export const weaponWon = () => open(HorcruxesGetWeaponView, { weapon: weaponOf(HeroId.MeiGui) });

const festival = (modkey: number) => open(HorcruxesActivityView, { modkey });

export const roulette = () => festival(Mod.HorcruxesActivity.Turn);
export const soulShop = () => festival(Mod.HorcruxesActivity.Shop);
export const soulExchange = () => festival(Mod.HorcruxesActivity.Gift);
export const soulOffer = () => open(HorcruxesGiftView);
export const soulChest = () => onTab(open(HorcruxesOptionalView), 'List', 4);

/**
 * Takes the first entry of the exchange config; with an empty config nothing opens.
 */
export const soulBuy = async () => {
  const [info] = HorcruxesActivityData.Inst().GetExchangeCfg();
  if (info) await open(HorcruxesBuyView, { info });
};

export const soulTasks = () => {
  // The deeds serve as positions in the array: twenty zeros are laid out and three of them
  // overwritten, so a deed that is not named has progress 0.
  const taskProgress: number[] = Object.assign(Array<number>(20).fill(0), {
    [Deed.Login]: 3,
    [Deed.MainBattle]: 20,
    [Deed.Kill]: 1240,
  });
  HorcruxesActivityData.Inst().onHorcruxesTaskInfo(PB_SCHorcruxesTask.create({ taskProgress, taskFetch: [true] }));
  return open(HorcruxesTaskView);
};

/** Twenty draws are made, the first chest is open, and a tap asks about the third. */
export const rouletteChests = async () => {
  // The present info is spread first, so the two fields after it win and the rest of the
  // activity's data is kept.
  HorcruxesActivityData.Inst().onHorcruxesInfo(
    PB_SCHorcruxesInfo.create({ ...HorcruxesActivityData.Inst().ResultData.Info, drawCount: 20, drawTimesReward: [1] }),
  );
  const { view } = await roulette();
  // Takes the last child of the view as the panel. The type checks below make the scene stop at
  // the open roulette if the panel or its reward strip is not found.
  const panel = view.children.at(-1);
  const strip = panel instanceof UiComponent ? panel.getChild('StageReward') : undefined;
  if (strip instanceof StageReward) strip.viewNode.RewardList.itemAt(2)?.click();
};

export const rouletteSpins = async () => {
  await roulette();
  // The rewards are set after the view is open, so that it is there to react to them; the wait
  // gives it time to do so.
  HorcruxesActivityData.Inst().SetTurnRewards([PB_ItemData.create({ itemId: ItemId.HunDust, num: 50 })]);
  await wait(1.5);
};
