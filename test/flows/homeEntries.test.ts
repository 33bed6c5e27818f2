/*
 * Drives the real home screen of a late-game role to check the buttons of activities and offers.
 * The first test takes the rows that `ActivityData` gives for both columns, replaces each folder
 * by its content, and taps every button found that way; `TIMED` and `WATCHED` hold what the
 * count-downs must have shown. The second test makes one feature after another report that it is
 * over, and checks that its module closes and that the lists hear of it at once. Both begin with
 * `atHome`, which returns only when the home screen has settled.
 */
import { PB_SCAdPassInfo, PB_SCMoneyBoxInfo } from '#proto';
import { expect, test, vi } from 'vitest';
import { SMDTriggerNotify } from '../../src/core/base/SmartData';
import { HeroReqType } from '../../src/core/enums/Heroes';
import { Mod } from '../../src/core/mod/Mod';
import { HeroCtrl } from '../../src/core/model/HeroCtrl';
import { RoleData } from '../../src/core/model/RoleData';
import { ActivityData } from '../../src/features/activity/ActivityData';
import { GeneTaskData } from '../../src/features/events/geneTasks/GeneTaskData';
import { HeroTrialData } from '../../src/features/events/trials/HeroTrialData';
import { MainViewActItem } from '../../src/features/home/MainViewActItem';
import { AdFreeData } from '../../src/features/offers/adFree/AdFreeData';
import { FirstChargeData } from '../../src/features/offers/firstCharge/FirstChargeData';
import { GeneGiftData } from '../../src/features/offers/geneGift/GeneGiftData';
import { NewPackData } from '../../src/features/offers/newPack/NewPackData';
import { SavingPotData } from '../../src/features/offers/savingPot/SavingPotData';
import { SevenDaysPackData } from '../../src/features/offers/sevenDays/SevenDaysPackData';
import { BaseView } from '../../src/ui/view/BaseView';
import { UiList } from '../../src/uikit/UiList';
import type { Client } from '../support/client';
import { playingLate } from '../support/playing';
import { shown } from '../support/tester';

/**
 * The lists below are checked against this type, so a name that `Mod` does not have, or
 * `MainActCollect` itself, fails to compile.
 */
type Module = Exclude<keyof typeof Mod, 'MainActCollect'>;

/** Shown while their time runs, with a count-down. */
const TIMED = [
  'OpenServiceSevenDay',
  'GrowUpGift',
  'RoundActivity',
  'DeepCele',
  'DeepCeleGift',
  'InviteFriend',
  'HouZai',
  'LimitedRecharge',
  'GeneOrientation',
  'Cultivate',
  'Arena',
  'DrawCard',
] as const satisfies readonly Module[];

/** Shown while their feature has something to offer. */
const WATCHED = [
  'SavingPot',
  'GrowPass',
  'PlaceReturns',
  'FirstCharge',
  'NewPack',
  'AdFree',
  'GeneTask',
  'GeneGift',
  'HeroTrial',
  'SevenDaysPack',
  'Questionnaire',
] as const satisfies readonly Module[];

/** The path to a module's button in one of the lists. */
function buttonOf(game: Client, modKey: number, lists: readonly string[]): string | undefined {
  for (const list of lists) {
    // The position among all items is what the path needs. Items that are no activity button are
    // passed over but still counted: a button behind two others gives `ActListL/2`.
    const at = game
      .see(list, UiList)
      .items.findIndex((one) => one instanceof MainViewActItem && one.ModKey() === modKey);
    if (at >= 0) return `${list}/${at}`;
  }
  return undefined;
}

/** The same on the home screen; the folder that holds the button is opened. */
async function reach(game: Client, modKey: number): Promise<string | undefined> {
  // The data knows two columns, but the screen spreads them over three lists, so all three are
  // searched.
  const onHome = (key: number): string | undefined => buttonOf(game, key, ['ActListL', 'ActListR', 'ActListR2']);
  const data = ActivityData.Inst();
  // A row with a `param` other than zero is a folder, and that number is the key under which its
  // content is listed. A module that lies in no folder leaves this undefined and is looked for on
  // the home screen directly.
  const folder = [1, 2]
    .flatMap((column) => data.GetMainActList(0, column))
    .find(({ param }) => param && data.GetMainActList(param, 0).some(({ mod_key }) => mod_key === modKey));
  if (!folder) return onHome(modKey);
  await game.tap(onHome(folder.mod_key) ?? '');
  await shown(game, 'MainActCollectView');
  // Inside the opened folder the buttons stand in a single list, so the path is relative to that
  // window and no longer to the home screen.
  return buttonOf(game, modKey, ['List']);
}

async function atHome(): Promise<Client> {
  const game = await playingLate();
  // Brings a growth gift and a gene gift.
  HeroCtrl.Inst().SendHeroReq(HeroReqType.HERO_UP, [1]);
  await shown(game, 'HeroLevelUpView');
  await game.open('MainMenu');
  // Being opened is not enough: while `InitShowReady` holds, the opening show still runs, and taps
  // would come too early.
  await game.until(() => game.views.IsOpened('MainView') && !BaseView.InitShowReady, 'the home screen opens');
  return game;
}

test('every activity and offer has its button on the home screen, with its count-down, and opens from it', async () => {
  const game = await atHome();
  const data = ActivityData.Inst();
  const rows = [1, 2].flatMap((column) => data.GetMainActList(0, column));
  // With rows A, F and B, where F is a folder of C and D, this gives A, C, D and B. The folder's
  // own button is not tested for itself, only used by `reach`.
  const buttons = rows.flatMap((row) => (row.param ? data.GetMainActList(row.param, 0) : row));
  const isTimed: Record<number, boolean> = {};
  // The keys are collected before the first tap, so rows that change while windows open do not
  // disturb the loop. The set visits a module once, even if it has several rows.
  for (const key of new Set(buttons.map(({ mod_key }) => mod_key))) {
    // The skip is asked for again at each check, because another popup may follow the one just
    // closed. Only the second half of the comma expression decides whether the wait ends.
    await game.until(() => (game.views.ShowSkip(), game.views.IsTopView('MainView')), 'the home screen is free');
    const path = (await reach(game, key)) ?? '';
    // Read before the tap, since the button may no longer be reachable once its window covers the
    // home screen.
    isTimed[key] = game.see(`${path}/TimeShow`).visible;
    await game.tap(path);
    await game.until(() => game.views.IsOpenByKey(key), `module ${key} opens`);
    await game.wait(0.5);
  }
  // Only the modules named in the two lists are compared; a further button is opened above, but
  // its count-down is not judged. A named module without a button has no entry here and fails the
  // test.
  expect(isTimed).toMatchObject(
    Object.fromEntries([
      ...TIMED.map((name) => [Mod[name].View, true]),
      ...WATCHED.map((name) => [Mod[name].View, false]),
    ]),
  );
});

test('a button leaves the home screen with the news that its feature has nothing more to offer', async () => {
  await atHome();
  const activities = ActivityData.Inst();

  // Returns a function, so that nothing is faked until the feature's turn comes and the others are
  // still active until then.
  const ending = (data: { GetIsActiveOver(): boolean; FlushData: { FlushInfo: boolean } }) => (): void => {
    vi.spyOn(data, 'GetIsActiveOver').mockReturnValue(false);
    // The faked answer changes no field by itself, so the listeners must be notified by hand.
    SMDTriggerNotify(data.FlushData, 'FlushInfo');
  };
  const news: readonly (readonly [Module, () => void])[] = [
    ['FirstCharge', ending(FirstChargeData.Inst())],
    ['NewPack', ending(NewPackData.Inst())],
    ['GeneTask', ending(GeneTaskData.Inst())],
    ['GeneGift', ending(GeneGiftData.Inst())],
    ['HeroTrial', ending(HeroTrialData.Inst())],
    ['SevenDaysPack', ending(SevenDaysPackData.Inst())],
    ['SavingPot', () => SavingPotData.Inst().OnSavingPotInfo(PB_SCMoneyBoxInfo.create({ seq: 99 }))],
    ['AdFree', () => AdFreeData.Inst().setAdFreeInfo(PB_SCAdPassInfo.create({ isActive: true }))],
    [
      'Questionnaire',
      () => {
        vi.spyOn(RoleData.Inst(), 'GetQuestionnaireCanFetch').mockReturnValue(false);
        SMDTriggerNotify(RoleData.Inst().FlushData, 'FlushRoleInfo');
      },
    ],
  ];
  for (const [name, hear] of news) {
    // Only a difference from this value is asked for, whatever the field holds. It is read again
    // right after `hear`, with no wait between, so the news has to reach the activity list
    // synchronously.
    const drawn = activities.ResuleData.is_activity_status_change;
    hear();
    const isRedrawn = activities.ResuleData.is_activity_status_change !== drawn;
    // The name stands on both sides so that a failure tells which feature it was.
    expect([name, activities.ActfunOpen(Mod[name].View), isRedrawn]).toEqual([name, false, true]);
  }
});
