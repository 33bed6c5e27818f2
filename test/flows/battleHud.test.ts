/*
 * Checks what the player sees and taps during a battle: offers of entries, tips, damage numbers,
 * the speed button, the pause, the revival, and the report with its wheel. Most tests bring a
 * battle to rest, change BattleData or call BattleCtrl by hand in place of real play, and then
 * compare the views with the state behind them. BattleData and BattleCtrl are shared single
 * instances, so what a test sets is seen by the views at once or after a wait. Many of these waits
 * are part of what is tested, because buttons ignore early taps and tips take turns.
 */
import { PB_SCBattleReport } from '#proto';
import { expect, test } from 'vitest';
import { BattleHarmShowIconType } from '../../src/battle/fight/BattleHarmShowIconType';
import { BattleHarmShowItem } from '../../src/battle/hud/BattleHarmShowItem';
import { wheelOf } from '../../src/battle/hud/BattleSaveSkillView';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState, MonsterHarmType, OfferType } from '../../src/battle/state/BattleEnums';
import { PauseReason } from '../../src/battle/state/BattlePause';
import { BattleSkillType } from '../../src/battle/state/BattleSkillType';
import { RandomSkillListAction } from '../../src/battle/state/RandomSkillListAction';
import { Cfg } from '../../src/core/config/Cfg';
import type { CfgSkillData } from '../../src/core/config/rows';
import { SceneType } from '../../src/core/enums/Battle';
import { Prefskey } from '../../src/core/storage/Prefskey';
import type { RunningSound } from '../../src/engine/platform/Platform';
import type { Clip } from '../../src/engine/sound/Clips';
import { UiComponent } from '../../src/uikit/UiComponent';
import { UiList } from '../../src/uikit/UiList';
import { atRest } from '../support/atRest';
import { playing, playingLate } from '../support/playing';
import { diamonds } from '../support/shopper';

const data = (): BattleData => BattleData.Inst();
/**
 * Ids without a row are dropped, and an id given twice yields its entry twice, which the test of
 * the pause relies on.
 */
const entries = (...ids: number[]): CfgSkillData[] => ids.flatMap((id) => data().GetSkillCfg(id) ?? []);

test('an offer is taken by a tap, but not by one that comes before it can be read; it goes before a monster that introduces itself', async () => {
  const game = await playing();
  const scene = await atRest(game);
  const [first, second] = scene.data.monster_page;
  for (const monster of [first, second]) if (monster) data().AddMonsterTip(monster);
  // Two monsters are waiting. The title of the first is kept to prove at the end that the
  // interrupted introduction comes back, and not the next one in its place.
  const shown = game.see('MonterDesc/title').text;
  expect(game.see('MonterDesc').visible).toBe(true);

  data().SetSelectSkillList(entries(1, 5, 7));
  expect([game.see('MonterDesc').visible, game.see('SkillSelect').visible]).toEqual([false, true]);
  // The second card holds entry 5. This tap comes right after the offer has opened and must be
  // ignored; the same tap a second later takes the card.
  await game.tap('SkillSelect/Skill2');
  expect(data().IsHasSkill(5)).toBe(false);
  await game.wait(1);
  await game.tap('SkillSelect/Skill2');
  expect(data().IsHasSkill(5)).toBe(true);
  expect([game.see('SkillSelect').visible, game.see('SkillGetTip').visible]).toEqual([false, true]);
  expect(game.see('SkillGetTip').text).toContain(`${data().GetSkillCfg(5)?.pram1}%`);

  await game.wait(2.5);
  expect([game.see('MonterDesc').visible, game.see('MonterDesc/title').text]).toEqual([true, shown]);
});

test('the tip after a card tells what all such entries add up to', async () => {
  const game = await playing();
  await atRest(game);
  // Entry 1 is owned before entry 3 is taken from the second card, so the 45% has to be the sum of
  // both.
  for (const entry of entries(1)) data().AddSkill(entry);
  data().SetSelectSkillList(entries(1, 3, 7));
  await game.wait(1);
  await game.tap('SkillSelect/Skill2');
  expect(game.see('SkillGetTip').text).toContain('45%');
});

test('the strip of days leaves its place to what the player has just taken', async () => {
  const game = await playing();
  await atRest(game);
  await game.wait(2);
  const shown = (): boolean[] => [game.see('SkillGetTip').visible, game.see('RoundInfo').visible];
  const turn = (): void => data().AddRountTip(data().GetViewRountInfo());
  turn();
  expect(shown()).toEqual([false, true]);
  data().SetSelectSkillList(entries(1, 5, 7));
  await game.wait(1);
  await game.tap('SkillSelect/Skill2');
  expect(shown()).toEqual([true, false]);
  // A strip that is called while the tip of the card is still up does not push it away. It is seen
  // once the tip has gone, and three seconds later it has gone too.
  turn();
  expect(shown()).toEqual([true, false]);
  await game.wait(2);
  expect(shown()).toEqual([false, true]);
  await game.wait(3);
  expect(shown()).toEqual([false, false]);
});

test.each([
  [4, false],
  [5, true],
])('a battle of %i days shows the strip of days: %s', async (days, shown) => {
  const game = await playing();
  await atRest(game);
  // The day is the same in both rows, so only the length of the battle decides whether the strip
  // comes.
  Object.assign(data().battleInfo, { roundProgerss: 2, roundProgerssMax: days });
  data().AddRountTip(data().GetViewRountInfo());
  expect(game.see('RoundInfo').visible).toBe(shown);
});

test('few steps are worth a warning, but not in a fight', async () => {
  const game = await playing();
  await atRest(game);
  const heard: string[] = [];
  // Stands in for the speaker: it notes the path of a clip and returns a sound that can be stopped
  // but plays nothing.
  const play = ({ path }: Clip): RunningSound => {
    heard.push(path);
    return { volume: 1, stop: () => {} };
  };
  Object.assign(game.platform, { speaker: { play } });
  const { battleInfo } = data();
  // The order of the numbers matters: 6 is too many for a warning, 5 and 1 bring it, 0 leaves
  // nothing to warn of, and 3 shows that the warning comes back after it was hidden.
  const warned = [6, 5, 1, 0, 3].map((steps) => {
    battleInfo.SetStepNum(steps);
    return game.see('RemainStepTip').visible;
  });
  expect(warned).toEqual([false, true, true, false, true]);
  await game.wait(1);
  // A good move must not sound like one that is refused.
  expect(heard).not.toContain('audio/yaotou');
  battleInfo.SetBattleState(BattleState.Figth);
  // Two steps would bring the warning while the board is played; here only the state of the battle
  // keeps it away.
  battleInfo.SetStepNum(2);
  expect(game.see('RemainStepTip').visible).toBe(false);
});

test('triple speed is tried once, for an advert', async () => {
  const game = await playing();
  await atRest(game);
  const { battleInfo } = data();
  // Returns the text of the button after each tap, so the result shows the order in which the
  // speeds follow one another.
  const speeds = async (taps: number): Promise<string[]> => {
    const seen: string[] = [];
    for (let i = 0; i < taps; i++) {
      await game.tap('AddSpeedBtn');
      seen.push(game.see('AddSpeedBtn').text);
    }
    return seen;
  };
  // Before the trial the button goes to and fro between two speeds.
  expect(await speeds(3)).toEqual(['2', '1', '2']);

  battleInfo.isFreeSpeed3 = true;
  // The answer is delivered by hand, so no advert has to run. The button of the trial is shown
  // over a mask, and both have gone two seconds later.
  BattleCtrl.Inst().OnScBattleSpeed3();
  expect([game.see('Mask').visible, game.see('FreeSpeedBtn').visible]).toEqual([true, true]);
  await game.wait(2);
  expect([game.see('Mask').visible, game.see('FreeSpeedBtn').visible]).toEqual([false, false]);
  expect(battleInfo.globalTimeScaleShow).toBe(3);
  // The speed stands at 3 now, so the first tap goes round to 1 and the cycle has three steps
  // instead of two.
  expect(await speeds(3)).toEqual(['1', '2', '3']);
});

test('damage numbers are used again as new ones, and freeze with the battle', async () => {
  const game = await playing();
  const scene = await atRest(game);
  const [monster] = scene.data.monster_page;
  const root = game.see('HarmRoot', UiComponent);
  let zombie = 0;
  // A call without a zombie counts up and so strikes a new one, which keeps its number apart from
  // the others; tests of merged numbers pass the zombie themselves. The result is the last visible
  // item under the root, which is the new number only if the hit was shown at once.
  const hit = (num: number, icon?: string, at = { x: 300, y: 900 }, who = (zombie += 1), kills = false) => {
    if (monster) data().CenterHarmTip(at, num, MonsterHarmType.Huo, icon, monster, who, kills);
    const flying = root.children.filter((one) => one.visible && one instanceof BattleHarmShowItem);
    return flying.at(-1) as BattleHarmShowItem;
  };
  await game.wait(3);
  const critical = hit(12.4, BattleHarmShowIconType.baoji);
  const { title, icon } = critical.viewNode.Label.viewNode;
  // The hit at y 900 puts its number at y 700, at 2.5 times the plain size, and 12.4 is written
  // without its fraction.
  expect([critical.x, critical.y, critical.scaleX]).toEqual([300, 700, 2.5]);
  expect([title.text, title.font, icon.visible]).toEqual(['12', 'Battle/HuoFont', true]);

  BattleData.Inst().battleInfo.pause.hold(PauseReason.Dialog);
  // One second is enough for a number to vanish once the pause is over, so still being visible
  // after three shows that its flight stands still.
  await game.wait(3);
  expect(critical.visible).toBe(true);
  BattleData.Inst().battleInfo.pause.release(PauseReason.Dialog);
  await game.wait(1);
  expect(critical.visible).toBe(false);

  const seen = new Set<BattleHarmShowItem>();
  for (let i = 0; i < 40; i++) {
    const plain = hit(-5);
    // An item that has served a critical hit must lose its large scale and its icon when it comes
    // back as a plain number.
    expect([plain.scaleX, plain.viewNode.Label.viewNode.icon.visible]).toEqual([1, false]);
    // A negative amount is written as 0 and not as -5.
    expect(plain.viewNode.Label.viewNode.title.text).toBe('0');
    seen.add(plain);
    // The number has to finish its flight first, or the next hit would need another item and
    // nothing would be used again.
    await game.wait(1);
  }
  // Ten are prepared, and one was needed before that.
  expect(root.numChildren).toBeLessThanOrEqual(11);
  // The item of the critical hit has come round again as a plain number, so the checks of scale
  // and icon above did meet a used one.
  expect(seen.has(critical)).toBe(true);

  // A pile could not be read: of the plain ones at one place three are shown at a time, and every large one.
  const shown = () =>
    root.children
      .filter((one) => one instanceof BattleHarmShowItem)
      .flatMap((one) => (one.visible ? one.viewNode.Label.viewNode.title.text : []))
      .sort();
  for (let i = 1; i <= 5; i++) hit(i);
  hit(99, BattleHarmShowIconType.baoji);
  expect(shown()).toEqual(['1', '2', '3', '99']);
  // What falls on one zombie at one moment is one number, and the hit that kills tells what has waited.
  hit(10, undefined, undefined, zombie - 1);
  // The 10 before this went to the zombie that the waiting 5 had struck, since the critical hit
  // has counted up by one in between. The next three hits share zombie 1000.
  hit(20, undefined, undefined, 1000);
  hit(30, undefined, undefined, 1000, true);
  hit(1, undefined, undefined, 1000);
  await game.wait(0.1);
  // The fatal hit does not wait for a free place: 20, 30 and the late 1 appear as a single 51,
  // although three plain numbers are already there.
  expect(shown()).toEqual(['1', '2', '3', '51', '99']);
  await game.wait(0.45);
  // The first numbers have gone and those that waited take their place: 4 alone, and 5 and 10 as
  // 15.
  expect(shown()).toEqual(['15', '4']);
  await game.wait(1);

  // When the screen is full of plain ones, a large one still comes.
  for (let i = 0; i < 200; i++) hit(1, undefined, { x: 50 * (i % 14), y: 400 + 50 * Math.floor(i / 14) });
  // The hits lie 50 apart, 14 to a row, so the fifteenth starts a new row at y 450 and no two
  // share a place. What stops them at 60 is therefore the limit for the whole screen, not the one
  // for a pile.
  expect(root.children.filter((one) => one.visible)).toHaveLength(60);
  hit(99, BattleHarmShowIconType.baoji);
  expect(root.children.filter((one) => one.visible)).toHaveLength(61);
});

test('the pause adds up what is owned more than once', async () => {
  const game = await playing({ language: 2 });
  await atRest(game);
  // Made once and added twice below, beside three times entry 652. MakeSkill may return nothing,
  // which is why the loop checks the entry.
  const fire = data().MakeSkill(BattleSkillType.ShuXingShangHaiTiSheng, 5);
  for (const entry of [...entries(652, 652, 652), fire, fire]) if (entry) data().AddSkill(entry);
  await game.tap('PauseBtn');
  await game.until(() => game.views.IsOpened('BattlePauseView'), 'the dialog opens');
  const told: string[] = [];
  for (const [at] of game.see('List', UiList).items.entries()) {
    await game.tap(`List/${at}`);
    // Markup is cut out so that the patterns below can match the plain sentence.
    told.push(game.see('SkillDesc').text.replaceAll(/<[^>]*>/g, ''));
  }
  // Five owned entries give two rows: the three of one kind are told as one time, the two of the
  // other as one percentage.
  expect(told).toEqual([expect.stringContaining('fires burn 2.4 s longer'), expect.stringMatching(/Fire.*\+60%/)]);
});

test('who gives up loses, keeps no entry, and comes home', async () => {
  const game = await playing();
  await atRest(game);
  const { battleInfo } = data();
  // With entries in hand there would be something to keep after a loss, yet nobody taps a wheel
  // below and the player still gets home.
  for (const entry of entries(1, 2, 3, 4, 5, 7)) data().AddSkill(entry);
  await game.tap('PauseBtn');
  await game.until(() => game.views.IsOpened('BattlePauseView'), 'the dialog opens');
  expect(battleInfo.isPause).toBe(true);
  await game.tap('BtnContinue');
  expect(battleInfo.isPause).toBe(false);

  await game.tap('PauseBtn');
  await game.until(() => game.views.IsOpened('BattlePauseView'), 'the dialog opens again');
  await game.tap('BtnExit');
  await game.until(() => game.views.IsOpened('BattleFinishView'), 'the report is shown');
  await game.wait(3);
  await game.tap('ContinueBtn');
  await game.until(() => game.views.IsOpened('MainMenu'), 'the player is home');
  expect(BattleCtrl.Inst().IsBattle()).toBe(false);
});

test('a fallen base is revived once', async () => {
  const game = await playing();
  const scene = await atRest(game);
  const { battleInfo } = data();
  // The health is set by hand, and CheckGameState is then called to draw the consequence at once.
  battleInfo.SetHP(0);
  scene.CheckGameState();
  await game.until(() => game.views.IsOpened('BattleReliveView'), 'the dialog opens');
  expect(game.see('Tips').text).toMatch(/1$/);
  // The one revival is already counted off while the dialog is open, before the player has chosen
  // anything.
  expect([battleInfo.isPause, battleInfo.remainResurgence]).toEqual([true, 0]);
  // These were meant for the fight.
  const before = diamonds();
  // All three buttons are tapped as soon as the dialog is open. None may act, so the dialog stays
  // and no diamond is spent.
  for (const button of ['BtnDiamond', 'BtnFree', 'BtnGiveUp']) await game.tap(button);
  await game.wait(0.3);
  expect([game.views.IsOpen('BattleReliveView'), diamonds()]).toEqual([true, before]);
  // A little later the buttons do count, and the same BtnFree revives the base.
  await game.wait(0.1);
  await game.tap('BtnFree');
  await game.until(() => !game.views.IsOpen('BattleReliveView'), 'the base is revived');
  expect(battleInfo.GetHP()).toBeGreaterThan(0);
  expect(battleInfo.isPause).toBe(false);

  // No revival is left, so the second fall brings no dialog and the defeat is decided at once.
  battleInfo.SetHP(0);
  scene.CheckGameState();
  expect(game.views.IsOpen('BattleReliveView')).toBe(false);
  expect(scene.defeat.decided).toBe(true);
});

// A row gives the kind of scene, the stage, the day of the fall and the day after the revival. Day
// 3 goes on to day 4, while the tenth day and the last days stay where they are and are played
// again.
test.each([
  ['an early day', SceneType.Main, 1, 3, 4],
  ['a tenth day', SceneType.Main, 12, 10, 10],
  ['the last day', SceneType.Main, 1, 5, 5],
  ['the last day of a second garden', SceneType.Main, 6, 7, 7],
  ['the last day in a dungeon', SceneType.Fragment, 1, 8, 8],
])('a revival on %s is no victory', async (_, kind, stage, day, next) => {
  const game = await playing();
  const scene = await atRest(game, stage, kind);
  const { battleInfo } = data();
  const { stages } = scene.dataModel;
  // Turns the day, counted from 1, into a garden and a round within it, both counted from 0. If
  // the first garden had 5 rounds, day 7 would start as round 6 and end as garden 1, round 1. The
  // Infinity stops the loop when there are no more gardens.
  let [garden, round] = [0, day - 1];
  for (; round >= (stages[garden]?.RoundLength() ?? Infinity); garden++) round -= stages[garden]?.RoundLength() ?? 0;
  battleInfo.SetSceneStageIndex(garden);
  battleInfo.SetSceneRoundIndex(round);
  battleInfo.roundProgerss = day;
  // With no steps left the day goes over into its fight.
  scene.CheckStep(0);
  await game.until(() => scene.dynamic.monsters.size > 0, 'the zombies come');
  battleInfo.SetHP(0);
  scene.CheckGameState();
  await game.until(() => game.views.IsOpened('BattleReliveView'), 'the dialog opens');
  // The buttons of the dialog ignore taps that come right after it has opened.
  await game.wait(0.7);
  await game.tap('BtnFree');
  // A victory also ends the wait, so a wrong outcome fails at the comparison below, which names
  // the state, and not by running out of time.
  await game.until(() => scene.board.acceptsMove || battleInfo.GetBattleState() === BattleState.Win, 'what follows');
  expect([BattleState[battleInfo.GetBattleState()], battleInfo.roundProgerss]).toEqual(['SanXiao', next]);
  // The garden must not change, and the round moves by as much as the day does: by one in the
  // first row, by none in the others.
  expect([battleInfo.GetSceneStageIndex(), battleInfo.GetSceneRoundIndex()]).toEqual([garden, round + next - day]);
  expect(battleInfo.HasStep()).toBe(true);
});

test('nobody waits for ever beside a fallen base', async () => {
  const game = await playing();
  const scene = await atRest(game);
  data().battleInfo.SetHP(0);
  scene.CheckGameState();
  await game.until(() => game.views.IsOpened('BattleReliveView'), 'the dialog opens');
  // Nobody taps anything, so the dialog has to close by itself and the defeat has to follow from
  // that.
  await game.wait(9.5);
  expect([game.views.IsOpen('BattleReliveView'), scene.defeat.decided]).toEqual([false, true]);
});

// The last two heal the base and build on another entry.
test.each([
  [
    [1, 2, 3, 4, 5, 12, 67],
    [1, 2, 3, 4, 5],
  ],
  [
    [1, 2, 3, 12, 67],
    [1, 2, 3, 12, 67],
  ],
])('a loss with the entries %j leaves one of %j for the next battle', async (owned, onWheel) => {
  const game = await playing();
  await atRest(game);
  const { battleInfo } = data();
  // In the first row five other entries are enough and 12 and 67 stay off the wheel; in the second
  // there are only three others, so these two are on it as well.
  for (const entry of entries(...owned)) data().AddSkill(entry);
  // The values are given out of order, so that the report has to sort the heroes by them to show
  // 40, 30, 20, 10.
  battleInfo.in_battle_heros.forEach((hero, i) => data().AddRecordAttackValue(hero, [10, 40, 20, 30][i] ?? 0));
  battleInfo.isSaveSkill = true;
  battleInfo.SetBattleState(BattleState.Fail);
  // The battle is not played to its end: the state is set to a loss first, and then the report is
  // handed over as if it had just arrived.
  BattleCtrl.Inst().SCBattleReportCallback(PB_SCBattleReport.create({ battleRound: 3, battleParam: [1] }));
  await game.until(() => game.views.IsOpened('BattleFinishView'), 'the report is shown');
  await game.wait(1);
  expect(game.see('Sheet').visible).toBe(true);
  const rows = [0, 1, 2, 3].map((row) => game.see(`List/${row}/ValueText`).text);
  expect(rows).toEqual(['40', '30', '20', '10']);

  await game.tap('ContinueBtn');
  await game.until(() => game.views.IsOpened('BattleSaveSkillView'), 'the wheel is shown');
  await game.wait(1);
  await game.tap('PlayBtn');
  // The choice is already stored when the wheel has only begun to turn, so the stored id is read
  // here, before it stops.
  const kept = JSON.parse(Prefskey.GetValue(Prefskey.GetBattleSaveSkillKey()) ?? '{}') as { skillId: number };
  const wheel = game.see('List', UiList);
  expect([wheel.numItems, onWheel]).toEqual([onWheel.length, expect.arrayContaining([kept.skillId])]);
  await game.wait(3.2);
  expect(wheel.scrollPane?.posX).toBe(1184);
  await game.until(() => game.views.IsOpened('MainMenu'), 'the player is home');

  // The kept entry comes up as an offer of one at the start of the next battle. It is owned by
  // then, and the offer closes without a tap.
  BattleCtrl.Inst().EnterBattle(1, SceneType.Main);
  await game.until(() => data().GetSelectSkillList()?.length === 1, 'the entry is shown');
  expect(data().IsHasSkill(kept.skillId)).toBe(true);
  await game.until(() => !data().GetSelectSkillList()?.length, 'the battle goes on');
  expect(data().battleInfo.isPause).toBe(false);
});

// The columns are the number of entries, the place where the wheel stops, and the number of cells
// on it; of 20 entries only 13 get a cell.
test.each([
  [5, 2, 5],
  [12, 0, 12],
  [13, 12, 13],
  [20, 12, 13],
])('a wheel of %i entries stops at the chosen one', (count, place, size) => {
  const cells = Array.from({ length: count }, (_, i) => i);
  for (const pick of [0, 3, size - 1]) {
    // The chooser is replaced by a fixed index. As the cells are their own indexes, the cell at
    // the stop can be compared with the pick directly, and it must be there wherever the pick
    // stood in the list.
    const { wheel, stop } = wheelOf(cells, () => pick);
    expect([stop, wheel[stop], wheel.length]).toEqual([place, pick, size]);
    expect(new Set(wheel).size).toBe(size);
  }
});

test('an offer is refreshed once, and its button goes', async () => {
  const game = await playingLate();
  await atRest(game);
  BattleCtrl.Inst().PushAction(RandomSkillListAction.Create(data().RandomSkillList([1, 1, 1], 1), OfferType.Level));
  await game.wait(1);
  // The list itself is kept, so a new draw is noticed even if it brings the same entries.
  const offer = data().GetSelectSkillList();
  await game.tap('FlushBtn');
  await game.until(() => data().GetSelectSkillList() !== offer, 'the offer is drawn anew');
  expect(game.see('FlushBtn').visible).toBe(false);
});

test("a row from the free box is filled, also after a level's offer", async () => {
  const game = await playing();
  const scene = await atRest(game);
  const ctrl = BattleCtrl.Inst();
  ctrl.PushAction(RandomSkillListAction.Create(entries(1, 5, 7), OfferType.Level));
  await game.wait(1);
  await game.tap('SkillSelect/Skill2');
  // Counted only after the card of the level has been taken, so the pieces that come later belong
  // to the free box.
  const before = scene.board.pieces().size;
  data().otherInfo.freeSkill = Cfg.CfgEntry?.public_entry.find(
    ({ skill_type }) => skill_type === BattleSkillType.MapAddRow,
  );
  ctrl.OnSCBattleBuffBox();
  await game.until(() => scene.board.pieces().size > before + 3, 'the new row is filled');
});

test('the entry of a free box that comes late leaves the offer that has been opened meanwhile', async () => {
  const game = await playingLate();
  const { battleInfo } = await atRest(game);
  // Entry 6 is the free one, and 1, 5 and 7 make up the offer that is open when it arrives.
  const [free, ...offer] = entries(6, 1, 5, 7);
  data().otherInfo.freeSkill = free;
  // As if it had been drawn.
  data().randomSkillRecord = { quas: [1, 0, 0], group_id: 1, is_get_hero: false };
  BattleCtrl.Inst().PushAction(RandomSkillListAction.Create(offer, OfferType.Box));
  await game.wait(1);
  BattleCtrl.Inst().OnSCBattleBuffBox();
  await game.wait(1);
  const owned = (): number[] => [...battleInfo.skillListMap.keys()].map(({ skill_id }) => skill_id);
  // The free entry is owned at once, while the open offer stays the same list and keeps the battle
  // paused.
  expect([owned().includes(6), data().GetSelectSkillList(), battleInfo.pause.isOn]).toEqual([true, offer, true]);
  expect([game.see('FlushBtn').visible, data().randomSkillRecord !== undefined]).toEqual([true, true]);
  await game.tap('SkillSelect/Skill2');
  await game.wait(0.1);
  // Taking the second card, entry 5, ends the offer and with it the pause.
  expect([owned().includes(5), data().GetSelectSkillList(), battleInfo.pause.isOn]).toEqual([true, undefined, false]);
});
