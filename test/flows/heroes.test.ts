/*
 * Plays the hero screens through a simulated client: summoning, line-up, levels, the detail view
 * and the bonus of the day. Each test puts its own client into the shared variable game before
 * anything else, because the helpers read it. Actions go in as taps, held touches or direct
 * requests. The checks then compare the model, such as line-up, levels and item counts, with what
 * the widgets show.
 */
import { expect, test, vi } from 'vitest';
import { HeroId, ItemId, pieceOf } from '../../config/ids';
import { HeroReqType } from '../../src/core/enums/Heroes';
import { Mod } from '../../src/core/mod/Mod';
import { HeroCtrl } from '../../src/core/model/HeroCtrl';
import { HeroData } from '../../src/core/model/HeroData';
import { HeroDataModel } from '../../src/core/model/HeroDataModel';
import { Item } from '../../src/core/model/Item';
import { RoleData } from '../../src/core/model/RoleData';
import { RemindCtrl } from '../../src/core/remind/RemindCtrl';
import { Language } from '../../src/core/text/Language';
import { Format } from '../../src/core/text/TextHelper';
import { Input } from '../../src/engine/Input';
import { HeroItemCell, HeroState } from '../../src/features/heroes/HeroItemCell';
import { TabPlace } from '../../src/features/menu/MainData';
import { PublicPopupCtrl } from '../../src/ui/popup/PublicPopupCtrl';
import { UiComponent } from '../../src/uikit/UiComponent';
import type { Client } from '../support/client';
import { command } from '../support/command';
import { playing, playingLate } from '../support/playing';
import { overhear, tapInto } from '../support/tester';

const CHERRY = HeroId.YingTaoZhaDan;
const IMP = HeroId.ErMo;

let game: Client;

/**
 * The index is the place, counted from 0, and a 0 in the list is a free place. The widgets
 * HeroItem1 to HeroItem4 count from 1.
 */
const lineUp = (): readonly number[] => HeroData.Inst().GetInBattleHeros();
const level = (heroId: number): number => HeroData.Inst().GetHeroLevel(heroId);

async function give(itemId: number, num: number): Promise<void> {
  command('additem', itemId, num);
  // Gives the new items a moment to reach the client before a test looks at them.
  await game.wait(0.1);
}

async function toHeroes(): Promise<void> {
  await game.open('MainMenu', { tabIndex: TabPlace.Heroes });
  await game.until(() => game.views.IsOpened('HeroView'));
  await game.wait(0.5);
}

/** A card of the heroes that can be had. */
const card = (place: number): string => `List/1/List/${place}`;
/**
 * The pages of the HeroState controller on a card are numbered like the enum, so the page can be
 * read as the state.
 */
const stateOf = (path: string): HeroState => game.see(path, UiComponent).getPage('HeroState');

/**
 * Sends the raw touch events itself, because the time between them is what tells a long press from
 * a tap.
 */
async function hold(path: string, seconds: number): Promise<void> {
  const { x, y } = game.see(path).toWorld(80, 40);
  Input.I.push('touchStart', 1, x, y);
  await game.wait(seconds);
  Input.I.push('touchEnd', 1, x, y);
  await game.wait(0.2);
}

test('a hero is summoned from its pieces, and takes the place of another in the line-up', async () => {
  game = await playing({ language: 2 });
  await toHeroes();
  expect(game.see('List/0/title').text).toBe(Language.Hero.lock);
  // Once there are enough pieces, the group of heroes that can be summoned takes the first title,
  // which was the locked one before.
  await give(pieceOf(CHERRY), 14);
  expect(RemindCtrl.Inst().GetRemindNum(Mod.Hero.View)).toBe(1);
  expect([game.see('List/0/title').text, game.see(`${card(0)}/LevelShow`).text]).toEqual([
    Language.Hero.unlock,
    Language.Hero.summon,
  ]);

  await game.tap(`${card(0)}/BtnItem`);
  await tapInto(game, `${card(0)}/BtnSummon`, 'HeroActivateView');
  // Summoning costs 10 of the 14 pieces, so 4 remain. The picture starts out grey and gains its
  // colour within the next 1.2 seconds.
  expect([level(CHERRY), Item.GetNum(pieceOf(CHERRY)), game.see('HeroCell').grayed]).toEqual([1, 4, true]);
  await game.wait(1.2);
  expect(game.see('HeroCell').grayed).toBe(false);
  await game.tap('BtnOnGo');

  await game.tap(`${card(0)}/BtnItem`);
  await game.tap(`${card(0)}/BtnBattle`);
  // The line-up is full, so the hero waits until the player points at the one to be replaced.
  expect([game.see('GpWaiting').visible, game.see('List/2/GpTitle').visible]).toEqual([true, false]);
  await game.tap('HeroItem3/BtnItem');
  await game.wait(1);
  // HeroItem3 is the place with index 2; the other three heroes stay where they were.
  expect(lineUp()).toEqual([1, 2, CHERRY, 4]);
  expect([game.see('GpWaiting').visible, game.see('List/3/List/0/GpCard').visible]).toEqual([false, true]);
});

test('the buttons on a card stay when something comes into the bag, and go when they are of no more use', async () => {
  game = await playing();
  await toHeroes();
  await give(pieceOf(CHERRY), 10);
  const tap = (): Promise<void> => game.tap(`${card(0)}/BtnItem`);
  // Sends the request past the buttons, so the card has to change because the data did and not
  // because it was tapped. A summoning opens HeroActivateView, which would cover the list.
  const ask = async (type: HeroReqType, ...params: number[]): Promise<void> => {
    HeroCtrl.Inst().SendHeroReq(type, params);
    await game.wait(0.5);
    game.views.CloseView('HeroActivateView');
  };
  await tap();
  // Energy has nothing to do with the card, yet it changes the bag; the open buttons must survive
  // that.
  await give(ItemId.Energy, 1);
  expect(stateOf(card(0))).toBe(HeroState.Offered);
  // For a hero not yet owned, HERO_UP is the summoning. The offer is then of no more use, and the
  // card falls back to Owned.
  await ask(HeroReqType.HERO_UP, CHERRY);
  expect(stateOf(card(0))).toBe(HeroState.Owned);

  await tap();
  await give(ItemId.Energy, 1);
  expect(stateOf(card(0))).toBe(HeroState.Selected);
  // A selection lasts only as long as the view: opened again, it shows the card without its
  // buttons.
  game.views.CloseView('HeroView');
  await game.open('HeroView');
  expect(stateOf(card(0))).toBe(HeroState.Owned);

  // Another hero takes the card.
  await tap();
  // With Cherry in the line-up the next hero moves up to the first card, which must not inherit
  // the selection.
  await ask(HeroReqType.HERO_BATTLE, CHERRY, 2);
  expect([stateOf(card(0)), lineUp()[2]]).toEqual([HeroState.Owned, CHERRY]);
});

test('a free place is filled at once, a long press waits for a full one, and the wait can be given up', async () => {
  game = await playingLate();
  await toHeroes();
  // On a hero of the line-up the same button takes it out, so places 4 and 2 become free and the
  // list reads 1, 0, 3, 0.
  for (const slot of ['HeroItem4', 'HeroItem2']) {
    await game.tap(`${slot}/BtnItem`);
    await game.tap(`${slot}/BtnBattle`);
  }
  expect([lineUp(), game.see('HeroItem2/GpCard').visible]).toEqual([[1, 0, 3, 0], false]);

  await game.tap(`${card(0)}/BtnItem`);
  await game.tap(`${card(1)}/BtnItem`);
  // Selecting the second card has closed the first; just one card shows its buttons at a time.
  expect([stateOf(card(0)), stateOf(card(1))]).toEqual([HeroState.Owned, HeroState.Selected]);
  // Has to be read before the tap, since the card shows another hero once this one has left the
  // list.
  const chosen = game.see(card(1), HeroItemCell).heroId;
  await game.tap(`${card(1)}/BtnBattle`);
  expect(lineUp()).toEqual([1, chosen, 3, 0]);

  // The first long press fills the last free place. The second finds none, so its hero waits for a
  // place and the other card is hidden until BtnClose gives the wait up.
  await hold(card(0), 1.1);
  expect(lineUp()).not.toContain(0);
  await hold(card(0), 1.1);
  expect([0, 1].map((at) => game.see(`${card(at)}/GpCard`).visible)).toEqual([true, false]);
  await game.tap('BtnClose');
  expect(game.see(`${card(1)}/GpCard`).visible).toBe(true);

  // However long a hero of the line-up is held, that is a tap.
  await hold('HeroItem1', 1.5);
  expect([lineUp()[0], stateOf('HeroItem1')]).toEqual([1, HeroState.Selected]);
});

test('a level is paid once, shows what it brought, and the detail follows', async () => {
  game = await playing({ language: 2 });
  // The spy records the calls, which shows that the missing pieces were named exactly once.
  const lacks = vi.spyOn(PublicPopupCtrl.Inst(), 'ItemNotEnoughNotice');
  await game.open('HeroInfoView', IMP);
  await game.wait(0.4);
  await game.tap('BtnUpgrade');
  expect([game.see('BtnUpgrade/Face').grayed, lacks.mock.calls, level(IMP)]).toEqual([true, [[pieceOf(IMP)]], 1]);

  await give(pieceOf(IMP), 100);
  await give(ItemId.Gold, 5000);
  await game.wait(1);
  // The attack values of levels 1 and 2 come from the config. The detail must show their
  // difference, the popup both values.
  const [before, now] = [1, 2].map((at) => HeroData.Inst().GetHeroLevelCfg(IMP, at)?.att ?? 0);
  expect(game.see('EffectList/1/AttrValue2').text).toBe(` +${Number(now) - Number(before)}`);
  expect(game.see('SkillList/3/LevelLock').text).toBe(Format(Language.Hero.level2, 2));
  const button = game.see('BtnUpgrade');
  // Two clicks half a second apart stand for an impatient player. Of 100 pieces 95 are left and
  // the level is 2, so only one of them was paid for.
  button.click();
  await game.wait(0.5);
  button.click();
  await game.until(() => game.views.IsOpened('HeroLevelUpView') && game.see('BtnOnGo').visible);
  expect([level(IMP), Item.GetNum(pieceOf(IMP))]).toEqual([2, 95]);
  expect(['AttrValue', 'AttrValue2'].map((name) => game.see(`List/1/Cell/${name}`).text)).toEqual([
    `${before}`,
    ` > ${now}`,
  ]);
  // Kept before the popup closes. The detail shows the same text but marks it in a darker green,
  // hence the exchange of the colour codes below.
  const learnt = game.see('SkillInfo/SkillDesc').text;
  await game.tap('BtnOnGo');
  expect(game.see('SkillList/3/Title').text).toBe(learnt.replaceAll('#aeff91', '#449a35'));
  expect([game.see('SkillList/3/LevelLock').text, game.see('EffectList/1/AttrValue').text]).toEqual([
    Format(Language.Hero.level, 2),
    `${now}`,
  ]);

  // The third level brings no skill.
  await tapInto(game, 'BtnUpgrade', 'HeroLevelUpView');
  await game.until(() => game.see('BtnOnGo').visible);
  expect([level(IMP), game.see('SkillInfo').visible]).toEqual([3, false]);
});

// The hero is wrapped in a function so that its model is built inside the test, once the client
// exists, and not while the table is read. The keys of the last column are the names of the
// widgets to look at.
test.each([
  ['an own hero', () => new HeroDataModel(IMP), { BtnUpgrade: true, TabList: true, LockDesc: false }],
  ['a lent one', () => new HeroDataModel(IMP, 9, true), { BtnUpgrade: false, TabList: false, LockDesc: false }],
])('the detail of %s offers what can be done with it', async (_, hero, shown) => {
  game = await playingLate();
  await game.open('HeroInfoView', hero());
  expect(Object.fromEntries(Object.keys(shown).map((name) => [name, game.see(name).visible]))).toEqual(shown);
});

test('the detail knows a hero that is not owned, one that is too young for genes, and one that is fully grown', async () => {
  game = await playing({ language: 2 });
  const told = overhear();
  // Sets the progress on the client only. At 14 the genes are still locked: the tap on their tab
  // is answered with a message and the page stays 0.
  Object.assign(RoleData.Inst().ResultData.RoleInfo ?? {}, { mainFbLevel: 14 });
  const view = await game.open('HeroInfoView', HeroId.ELi);
  await game.wait(0.4);
  expect([game.see('LockDesc').visible, game.see('BtnUpgrade').visible, game.see('SkillList/0/Icon').grayed]).toEqual([
    true,
    false,
    true,
  ]);
  await game.tap('TabList/1');
  expect([told, view.view.getPage('HeroInfoState')]).toEqual([[Language.Hero.geneLock], 0]);

  // A single piece is enough to turn the card from locked to its unlock text and to remove the
  // note.
  await give(pieceOf(HeroId.ELi), 1);
  expect([game.see('HeroCell/HeroItem/LevelShow').text, game.see('LockDesc').visible]).toEqual([
    Language.Hero.unlock,
    false,
  ]);

  command('allHeroMax');
  await game.wait(0.1);
  // At the highest level there is no next one to compare with, so the button is gone and the gain
  // is empty.
  expect([game.see('BtnUpgrade').visible, game.see('EffectList/1/AttrValue2').text]).toEqual([false, '']);
  await tapInto(game, 'SkillList/0', 'HeroSkillInfoView');
  expect(game.see('Item/Name').text).toBe(Format(Language.Hero.SkillLevel, 1));
  await game.tapAt(400, 100);
  await game.tap('TabList/1');
  expect(view.view.getPage('HeroInfoState')).toBe(1);
});

test('today’s bonus names its race and heroes, and follows the day', async () => {
  // Ten seconds before midnight. After 15 more it is about five seconds past, so the countdown to
  // the next change reads 23:59:5x.
  game = await playingLate({ at: '2027-03-01 23:59:50' });
  await game.open('TodayGainView');
  const shown = () => [game.see('RaceName').text, game.see('List/0').text];
  const today = shown();
  await game.wait(15);
  // Both texts have to differ from those of the day before.
  shown().forEach((text, at) => expect(text).not.toBe(today[at]));
  expect(game.see('timer').text).toContain('23:59:5');
});
