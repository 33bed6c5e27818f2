/*
 * Plays the weapon window of one hero through a client that beforeEach starts anew for each test.
 * Steps are taps on panel paths, and in places direct requests or items from a command. Their
 * results are read back three ways: from HeroData through `state`, from the texts on the panels,
 * and from the requests and notices recorded on the way. The recorders see what happens after they
 * are started, so a test starts them before the taps it wants to judge.
 */
import { PB_CSHeroReq, PB_CSHorcruxesReq } from '#proto';
import { beforeEach, expect, test } from 'vitest';
import { HeroId, ItemId, weaponPieceOf } from '../../config/ids';
import { HeroReqType } from '../../src/core/enums/Heroes';
import { Notice } from '../../src/core/enums/Notice';
import { BagData } from '../../src/core/model/BagData';
import { HeroCtrl } from '../../src/core/model/HeroCtrl';
import { HeroData } from '../../src/core/model/HeroData';
import { heroName, heroRow } from '../../src/core/model/heroRows';
import { Item } from '../../src/core/model/Item';
import { WeaponData } from '../../src/core/model/WeaponData';
import { Language } from '../../src/core/text/Language';
import { Format } from '../../src/core/text/TextHelper';
import { UiList } from '../../src/uikit/UiList';
import { all } from '../../tools/play/MessageClient';
import { watchRequests } from '../../tools/play/watchRequests';
import type { Client } from '../support/client';
import { command } from '../support/command';
import { playingLate } from '../support/playing';
import { overhear } from '../support/tester';

const HERO = HeroId.NanGua;
const UP = 'Panels/WeaponUPPanel';
const BREAK = 'Panels/WeaponBreakPanel';
const INFO = 'Panels/WeaponInfoPanel';

let game: Client;

/**
 * Level and step of the weapon. A hero that is not in the list, or fields that are not set, count
 * as 0, so a weapon still locked reads [0, 0].
 */
const state = (): number[] => {
  const { horcruxesLevel = 0, horcruxesSteps = 0 } = HeroData.Inst().GetHeroInfo(HERO) ?? {};
  return [horcruxesLevel, horcruxesSteps];
};

/**
 * The half second lets the answer arrive and the panel redraw before the next look. Where a test
 * must act sooner, it calls `game.tap` itself.
 */
async function tap(target: string): Promise<void> {
  await game.tap(target);
  await game.wait(0.5);
}

async function toWeapon(): Promise<void> {
  await game.open('HeroInfoView', HERO);
  await game.wait(0.4);
  await tap('WeaponInfo');
}

/** Without the window, up to the cap of a step. */
async function growTo(level: number): Promise<void> {
  command('additem', ItemId.HunShi, 5000);
  // Each round asks for all three and relies on those that do not fit the present state changing
  // nothing. The level is checked between rounds, so a target at a cap ends before the ascent:
  // growTo(15) leaves [15, 3]. The limit of 30 rounds ends the loop if the level is never reached.
  for (let tries = 0; (state()[0] ?? 0) < level && tries < 30; tries++) {
    for (const type of [HeroReqType.WEAPON_ACTIVE, HeroReqType.WEAPON_STEPS_UP, HeroReqType.WEAPON_UP]) {
      HeroCtrl.Inst().SendHeroReq(type, [HERO]);
      await game.wait(0.05);
    }
  }
  game.views.ShowSkip();
}

beforeEach(async () => {
  game = await playingLate({ language: 2 });
});

test('a weapon is unlocked once, enhanced to its cap and ascends, all on the second tab', async () => {
  await toWeapon();
  const sent = watchRequests();
  await tap('TabList/1');
  expect(game.see('TabList/1').text).toBe(Language.Weapon.Tab2);
  await tap(`${UP}/BtnUp`);
  // The second tap falls while the unlocking is still under way. It must not send another request,
  // which the count of 1 below proves.
  await tap(`${UP}/BtnUp`);
  expect(state()).toEqual([0, 0]);
  await game.until(() => game.views.IsOpened('WeaponActiveView'));
  await game.wait(2);
  expect([state(), all(sent, PB_CSHeroReq).length]).toEqual([[1, 1], 1]);
  await tap('BtnClose');

  expect(game.see('TabList/1').text).toBe(Language.Weapon.Tab3);
  // Four taps lead from level 1 to 5, the cap of the first step; the tab then turns to Tab4 and
  // the panel names the next cap, 10.
  for (let level = 1; level < 5; level++) await tap(`${UP}/BtnUp`);
  expect([state(), game.see('TabList/1').text, game.see(`${BREAK}/NewCap`).text]).toEqual([
    [5, 1],
    Language.Weapon.Tab4,
    'Lv.10',
  ]);
  // Every level has redrawn the panel, and the server has heard of it once.
  expect(all(sent, PB_CSHorcruxesReq)).toHaveLength(1);

  // Kept before the ascent, because the window that opens afterwards has to show the same text.
  const skill = game.see(`${BREAK}/Unlock/Desc`).text;
  await tap(`${BREAK}/BtnBreak`);
  expect([state(), game.see('OldCap').text, game.see('Unlock/Desc').text]).toEqual([[5, 2], 'Lv.5', skill]);
  await tap('BtnClose');
  await tap('Board/BtnClose');
  // Behind the closed windows, the hero's own view has followed too: level 5, and two stars for
  // step 2.
  expect([game.see('WeaponInfo/Level').text, game.see('WeaponInfo/StarList', UiList).numItems]).toEqual([
    'Pumpkin Rod Lv.5',
    2,
  ]);
});

test('closing the window while the weapon wakes still wakes it', async () => {
  await toWeapon();
  await tap('TabList/1');
  await tap(`${UP}/BtnUp`);
  // Closed without the pause of `tap`, half a second after the unlocking began. The first test
  // shows that the state is still [0, 0] at that time, so waking has to finish without its window.
  await game.tap('Board/BtnClose');
  await game.wait(3);
  expect(state()).toEqual([1, 1]);
});

test('a tap meant for one more level does not ascend when the answer comes late', async () => {
  await growTo(4);
  await toWeapon();
  await tap('TabList/1');
  // Sent past the panel, so the button for one more level turns into the one for the ascent
  // shortly before the tap. That tap is swallowed and leaves [5, 1]; the next one, half a second
  // later, is taken as meant and gives [5, 2].
  HeroCtrl.Inst().SendHeroReq(HeroReqType.WEAPON_UP, [HERO]);
  await game.wait(0.1);
  await tap(`${BREAK}/BtnBreak`);
  expect(state()).toEqual([5, 1]);
  await tap(`${BREAK}/BtnBreak`);
  expect(state()).toEqual([5, 2]);
});

test('without materials nothing is sent', async () => {
  // One short of the 50 that the first level costs.
  BagData.Inst().ItemData.set(ItemId.HunShi, 49);
  const told = overhear();
  await toWeapon();
  await tap('TabList/1');
  await tap(`${UP}/BtnUp`);
  await game.wait(2);
  // The grey button still takes the tap: it answers with one notice, and two seconds later nothing
  // has changed.
  expect([state(), told, game.see(`${UP}/BtnUp`).grayed]).toEqual([[0, 0], [Language.Weapon.Tips3], true]);
  expect(game.see(`${UP}/StuffInfo/List/1/Num`).text).toBe('<color=#ff3a3a>49</color>/50');
});

test('a weapon whose hero is lacking neither calls nor wakes; a tap says whom it waits for', async () => {
  const { HeroList } = HeroData.Inst();
  // Takes the hero out of the player's list, while its view can still be opened by id.
  HeroData.Inst().HeroInfo.heroList = HeroList.filter(({ heroId }) => heroId !== HERO);
  const told = overhear();
  const sent = watchRequests();
  // Opened by hand instead of with `toWeapon`, since the red dot has to be read before the weapon
  // window is opened.
  await game.open('HeroInfoView', HERO);
  expect(game.redDot('WeaponInfo')).toBe(false);
  await game.wait(0.4);
  await tap('WeaponInfo');
  await tap('TabList/1');
  expect(game.see(`${UP}/BtnUp`).grayed).toBe(true);
  await tap(`${UP}/BtnUp`);
  await game.wait(2);
  expect([told, all(sent, PB_CSHeroReq)]).toEqual([
    [Format(Language.RoleInfo.unlockType4, heroName(heroRow(HERO)))],
    [],
  ]);
});

test('the preview shows the grown weapon, and reaches neither the other tab nor the hero’s detail', async () => {
  await growTo(2);
  await toWeapon();
  await tap(`${INFO}/ToggleBtn`);
  // A change of the bag while the preview is on must not throw the panel back to the real level.
  command('additem', ItemId.Gold, 1);
  await game.wait(0.1);
  expect([game.see(`${INFO}/Level`).text, game.see(`${INFO}/StarList`, UiList).numItems]).toEqual(['Lv.25', 5]);
  expect(game.see('WeaponInfo/Level').text).toContain('Lv.2');
  await tap('TabList/1');
  expect(game.see(`${UP}/Level`).text).toBe('Lv.2');
  // Changing tabs has ended the preview: back on the first tab the panel shows the real level 2
  // again.
  await tap('TabList/0');
  expect(game.see(`${INFO}/Level`).text).toBe('Lv.2');
});

test('a late step takes fragments of other weapons, picked up to what is needed', async () => {
  await growTo(15);
  const [few, many] = [weaponPieceOf(HeroId.HuiMieGu), weaponPieceOf(HeroId.BingDongGu)];
  BagData.Inst().ItemData.set(few, 3);
  const told = overhear();
  await toWeapon();
  await tap('TabList/1');
  await tap(`${BREAK}/BtnBreak`);
  // `splice(0)` empties the record as it reads it, so the next check sees new notices alone.
  // Without picked fragments the ascent is refused.
  expect([state(), told.splice(0)]).toEqual([[15, 3], [Language.ErrorInfo[Notice.NotEnough]]]);

  await tap(`${BREAK}/StuffInfo/List/3/BtnFree`);
  const picked = (): number[] => WeaponData.Inst().StuffList.map(({ num }) => num);
  // Five fragments are needed. The first tap takes all 3 of its kind, the second the 2 still
  // lacking, and the third finds the need met and gets a notice.
  for (const at of [0, 1, 2]) await tap(`List/${at}`);
  expect([picked(), told.splice(0)]).toEqual([[3, 2], [Language.Weapon.Tips4]]);
  // A tap on a picked kind puts it back, so 2 remain, and the third kind can then fill the gap of
  // 3.
  await tap('List/0');
  expect([picked(), game.see('Have').text]).toEqual([[2], `${Language.Weapon.Txt4}2`]);
  await tap('List/2');
  await tap('BtnOk');
  // Counted after the picking is confirmed, so the difference of 2 is what the ascent itself has
  // used up.
  const held = Item.GetNum(many);
  await tap(`${BREAK}/BtnBreak`);
  expect([state(), held - Item.GetNum(many), picked()]).toEqual([[15, 4], 2, []]);
});
