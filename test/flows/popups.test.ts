/*
 * Drives the popups of a running client: floating messages, dialogs, help, waiting and rewards.
 * Messages come in either through the client's network node, as if from the server, or by calls to
 * PublicPopupCtrl, and the tests then read the components on the screen. A new client is made
 * before each test and shared through game and popups. Many steps wait a fixed time, since the
 * popups slide, fade and expire on the game's clock. The last test opens and closes a whole set of
 * them and compares what is still alive.
 */
import { type Message, PB_SCItemNotEnoughNotice, PB_SCNoticeNum } from '#proto';
import { beforeEach, expect, test } from 'vitest';
import { Cfg } from '../../src/core/config/Cfg';
import { FunOpen } from '../../src/core/mod/FunOpen';
import { Mod } from '../../src/core/mod/Mod';
import { NetManager } from '../../src/core/net/NetManager';
import { ProtocolHelper } from '../../src/core/net/ProtocolHelper';
import { Language } from '../../src/core/text/Language';
import { LH } from '../../src/core/text/LH';
import { spaced } from '../../src/core/text/spaced';
import { Time } from '../../src/engine/Time';
import { TopLayerView } from '../../src/features/home/top/TopLayerView';
import { TaskData } from '../../src/features/task/TaskData';
import { ENUM_UserServe } from '../../src/features/userServe/SettingUsertServeView';
import { BreakLineInfo } from '../../src/ui/popup/BreakLineInfo';
import { BreakLineView } from '../../src/ui/popup/BreakLineView';
import { CommonConfirmTipView } from '../../src/ui/popup/CommonConfirmTipView';
import { DialogTipsToggle } from '../../src/ui/popup/DialogTipsToggle';
import { DialogTipsView } from '../../src/ui/popup/DialogTipsView';
import { FunUnlockView } from '../../src/ui/popup/FunUnlockView';
import { HelpTipsView } from '../../src/ui/popup/HelpTipsView';
import { HelpView } from '../../src/ui/popup/HelpView';
import { PublicPopupCtrl } from '../../src/ui/popup/PublicPopupCtrl';
import { WaitView } from '../../src/ui/popup/WaitView';
import { MainTaskRewardView } from '../../src/ui/reward/MainTaskRewardView';
import { RewardGetView } from '../../src/ui/reward/RewardGetView';
import { RoleLevelUpView } from '../../src/ui/reward/RoleLevelUpView';
import type { ViewClass } from '../../src/ui/view/ViewRegistry';
import type { UiComponent } from '../../src/uikit/UiComponent';
import { UiText } from '../../src/uikit/UiText';
import { living } from '../../tools/play/living';
import type { Client } from '../support/client';
import { opening } from '../support/opening';
import { playing } from '../support/playing';

let game: Client;
let popups: PublicPopupCtrl;
beforeEach(async () => {
  game = await playing({ language: 0 });
  popups = PublicPopupCtrl.Inst();
});

/**
 * Packs the message as protocol data and lets the node receive it, so the normal decoding and
 * handlers run rather than a direct call to the popup.
 */
const hear = (message: Message) => NetManager.Inst().node.receive(new ProtocolHelper().handlePackageData(message));
/** The messages over the screen, the newest last. */
const floating = () => (game.see('FloatingText') as UiComponent).children.map((line) => line.text);

test('messages float one after the other, and go', async () => {
  // What was said before the layer was there is not lost.
  hear(PB_SCNoticeNum.create({ noticeNum: 206 }));
  // Number 999 adds no line: once the layer is open, only the text of 206 is there.
  hear(PB_SCNoticeNum.create({ noticeNum: 999 }));
  await game.open(TopLayerView);
  expect(floating()).toEqual([Language.ErrorInfo[206]]);
  hear(PB_SCItemNotEnoughNotice.create({ itemId: 40001 }));
  await game.wait(0.4);
  expect(floating()).toEqual([Language.ErrorInfo[206], '钻石不足']);
  // Said again, it stays longer in place of coming twice.
  for (let i = 0; i < 3; i++) popups.ItemNotEnoughNotice(40001);
  // By now the text of 206, 1.8 seconds on the screen, has gone, while the repeated message was
  // renewed at 0.4 seconds and still stands, as one line.
  await game.wait(1.4);
  expect(floating()).toEqual(['钻石不足']);
  await game.wait(4);
  expect(floating()).toEqual([]);
});

test('the login screen can say something before anybody has logged in', async () => {
  // Replaces the client of beforeEach by one that is still at the login. The controller is asked
  // for again below, because popups was taken before this client existed.
  game = opening();
  await game.until(() => game.views.IsOpened('LoginView') && game.views.IsOpened(TopLayerView));
  PublicPopupCtrl.Inst().Center('…');
  expect(floating()).toEqual(['…']);
});

test('who refuses the agreement is asked to accept it, and may start the game again', async () => {
  await game.open('UserProtocolView', { type: ENUM_UserServe.USER, param: 3 });
  await game.tap('BtnNo');
  await game.until(() => game.views.IsOpened('CommonTipView'), 'the player is asked');
  expect(game.see('Desc').text).toBe(Language.Login.TipUserAgree);
  await game.tap('BtnConfirm');
  // The platform of the test counts the restarts it is asked for instead of carrying them out.
  expect(game.platform.asked.restarts).toBe(1);
});

test('what a player or the server writes is shown as it stands', async () => {
  await game.open(TopLayerView);
  // Text that looks like colour and link markup, with brackets that do not pair up, repeated forty
  // times so that it also needs many lines.
  const wild = '<color=#ff0000>[url=x]Bo[/url]</color> [[[a,b],c]'.repeat(40);
  popups.Center(wild);
  expect(floating()).toEqual([wild]);
  popups.DialogTips(wild);
  await game.until(() => game.views.IsOpened(DialogTipsView));
  const text = game.see('ContentShow', UiText);
  // With rich off the tags are plain characters; if they were parsed, the player would see less
  // than was written.
  expect([text.text, text.rich]).toEqual([wild, false]);
  // The dialog grows with its text, and the buttons with it.
  expect(text.textHeight).toBeLessThanOrEqual(text.height);
  expect(game.see('BtnConfirm').y).toBeGreaterThan(text.y + text.height);
});

test('every way out of a dialog but one says no', async () => {
  const said: string[] = [];
  const ask = async (): Promise<void> => {
    popups.DialogTips(
      '?',
      () => said.push('yes'),
      undefined,
      undefined,
      () => said.push('no'),
    );
    await game.until(() => game.views.IsOpened(DialogTipsView));
    await game.wait(0.3);
  };
  // Three ways out by a button; the fourth, below, closes the view from code without any press,
  // and it has to answer no as well.
  for (const way of ['BtnConfirm', 'BtnCancel', 'Board/BtnClose']) {
    await ask();
    await game.tap(way);
  }
  await ask();
  game.views.CloseView(DialogTipsView);
  expect(said).toEqual(['yes', 'no', 'no', 'no']);
});

test('a ticked box answers for the rest of the day', async () => {
  let answers = 0;
  // The callback counts the confirmations, whether they come from the button or from the
  // remembered tick.
  const ask = () => popups.DialogTipsAndToggle('?', () => (answers += 1), DialogTipsToggle.CreateDay('DrawCard'));
  ask();
  await game.until(() => game.views.IsOpened(DialogTipsView));
  await game.wait(0.3);
  await game.tap('Toggle');
  await game.tap('BtnCancel');
  ask();
  // Cancelling did not count, yet the tick was kept: the second ask is answered at once, which
  // makes the 1, and opens no dialog.
  expect([answers, game.views.IsOpen(DialogTipsView)]).toEqual([1, false]);
  // A stored value that is not a tick must count as not ticked.
  game.platform.storage.set(DialogTipsToggle.CreateDay('BattleJumpStep').key, 'none');
  expect(popups.CheckToggle(DialogTipsToggle.CreateDay('BattleJumpStep'))).toBe(false);
  // On another day the tick is void: the dialog opens again, the count stays at 1, and nothing is
  // left in the storage under the key.
  Time.I.setWall(new Date('2027-03-02 00:00:01').getTime());
  ask();
  expect([answers, game.views.IsOpen(DialogTipsView)]).toEqual([1, true]);
  expect(game.platform.storage.get(DialogTipsToggle.CreateDay('DrawCard').key)).toBeUndefined();
});

test('a change of the language can only be agreed to', async () => {
  // Setting the language opens a dialog first. The getter still gives 0 until the confirm button
  // is pressed, and there is no button to refuse with.
  LH.LangType = 2;
  await game.until(() => game.views.IsOpened(DialogTipsView));
  expect([game.see('BtnCancel').visible, game.see('Board/BtnClose').visible, game.see('BtnConfirm').x]).toEqual([
    false,
    false,
    252,
  ]);
  expect(LH.LangType).toBe(0);
  await game.wait(0.3);
  await game.tap('BtnConfirm');
  expect(LH.LangType).toBe(2);
});

test('help is found by its number', async () => {
  const row = Cfg.CfgWordDes?.word[5];
  popups.HelpTip(row?.id ?? 0, 'Tasks');
  await game.until(() => game.views.IsOpened(HelpTipsView));
  expect([game.see('Text').text, game.see('Title').text]).toEqual([LH.GetLangCfgStrById(row?.word ?? ''), 'Tasks']);
  game.views.CloseView(HelpTipsView);
  // A number without a row leaves the text of HelpTipsView empty, whereas HelpView, opened below
  // with the same number, shows the number itself.
  popups.HelpTip(12345);
  await game.until(() => game.views.IsOpened(HelpTipsView));
  expect(game.see('Text').text).toBe('');
  await game.open(HelpView, 12345);
  expect([game.see('Desc').text, game.see('Board/title').text]).toEqual(['12345', spaced(Language.Common.Explain)]);
});

test('the connection dialog leads on by the button that was pressed', async () => {
  const went: string[] = [];
  for (const button of ['BtnClose', 'BtnTautology']) {
    const view = await game.open(
      BreakLineView,
      BreakLineInfo.Create({ tip: '?', str_close: 'no', str_tautology: 'go' }),
    );
    // The handlers are set on the view that open has returned, so they have to be set anew for
    // each opening, before the button is pressed.
    view.setOnBtnClose(() => went.push('no'));
    view.setOnBtnTautology(() => went.push('go'));
    await game.wait(0.3);
    await game.tap(button);
  }
  expect(went).toEqual(['no', 'go']);
  // The record comes back from its pool as a new one.
  expect(BreakLineInfo.Create({})).toEqual(new BreakLineInfo());
});

test('a confirmation closes before it acts', async () => {
  // Stays undefined if the callback is not called, so the false expected at the end proves two
  // things: that it ran, and that the view was closed by then.
  let open: boolean | undefined;
  const confirm_func = () => (open = game.views.IsOpen(CommonConfirmTipView));
  await game.open(CommonConfirmTipView, { desc: '?', confirm_func });
  await game.wait(0.3);
  await game.tap('BtnConfirm');
  expect(open).toBe(false);
});

test('nobody waits for ever, and short waits are not seen', async () => {
  popups.ShowWait('…');
  // Hidden again after 0.2 seconds, the wait must not turn up later either, which the next second
  // shows.
  await game.wait(0.2);
  popups.HideWait();
  await game.wait(1);
  expect(game.views.IsOpen(WaitView)).toBe(false);
  popups.ShowWait('…', 3);
  await game.wait(1);
  // Asking again changes the text and starts the time anew: 2.5 seconds later, 3.5 after the first
  // call, the view is still open, and it is gone one second after that, past the new 3 seconds.
  popups.ShowWait('still …', 3);
  expect(game.see('DescShow').text).toBe('still …');
  await game.wait(2.5);
  expect(game.views.IsOpen(WaitView)).toBe(true);
  await game.wait(1);
  expect(game.views.IsOpen(WaitView)).toBe(false);
});

test('a finished task slides in, and the next one replaces it', async () => {
  await game.open(TopLayerView);
  const tasks = Cfg.CfgDailyMissionData?.missions ?? [];
  // Both tasks are set in the same moment. The loop below finds the first after 1.1 seconds and
  // the second after another 1.1, so setting the second does not swallow the first.
  for (const task of tasks.slice(1, 3)) TaskData.Inst().TopInfo = task;
  for (const task of tasks.slice(1, 3)) {
    await game.wait(1.1);
    const name = LH.GetLangCfgStrById(task.missions_word).replace('{0}', String(task.pram));
    expect([game.see('TaskItem/NameShow').text, game.see('TaskItem/Body').alpha]).toEqual([name, 1]);
  }
  await game.wait(3);
  expect(game.see('TaskItem/Body').alpha).toBe(0);
});

test('popups leave nothing behind, whenever they are closed', async () => {
  await game.open(TopLayerView);
  const things = [40000, 40001, 40004, 40000, 40001, 40004].map((id) => ({ itemId: id, item_id: id, num: 3 }));
  // The parameters are functions, so that each opening gets a fresh one; a BreakLineInfo goes back
  // to its pool and must not be handed over twice.
  const all: readonly [view: ViewClass, param: () => unknown][] = [
    [DialogTipsView, () => ({ content: '?' })],
    [HelpTipsView, () => ({ desc: '?' })],
    [CommonConfirmTipView, () => ({ desc: '?' })],
    [BreakLineView, () => BreakLineInfo.Create({ tip: '?' })],
    [WaitView, () => undefined],
    [FunUnlockView, () => FunOpen.Inst().GetFunOpenModCfg(Mod.Shop.SaleGift)],
    [RewardGetView, () => ({ reward_data: things })],
    [MainTaskRewardView, () => ({ x: 10, y: 10, rewards: things })],
    [RoleLevelUpView, () => ({ level: 0 })],
  ];
  // Opens each view, lets a message float, and closes the view after the given seconds; the counts
  // are taken once everything has had time to run out.
  const round = async (seconds: number): Promise<ReturnType<typeof living>> => {
    for (const [view, param] of all) {
      await game.open(view, param());
      popups.Center(view.name);
      await game.wait(seconds);
      game.views.CloseView(view);
    }
    // The last of the floating texts goes.
    await game.wait(6);
    return living();
  };
  // What has been used before lies in pools.
  await round(0.4);
  // The first round only fills the pools; this second one gives the counts to compare with.
  const before = await round(3);
  // From 0.02 seconds, when a view has hardly begun to open, up to 3, when it has long settled, so
  // that animations and timers are cut off at different points.
  for (const seconds of [0.02, 0.3, 0.7, 3]) expect(await round(seconds)).toEqual(before);
});
