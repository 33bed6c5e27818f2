/*
 * Follows the finger guides of a new player through a simulated client and checks which steps they
 * take and what they leave behind. Expected steps are read from the function_guide table, while
 * follow taps wherever the finger points and returns what it met in the same text form, so the two
 * lists can be compared directly. Roles come from newcomer, which clears the marks of guides
 * already shown. A second client opened on the same MemoryStore plays the part of a page reload.
 * Two tables hold the variations: HASTE for players who run ahead of the finger, MISHAPS for
 * events that break off a running guide.
 */
import { expect, test } from 'vitest';
import { function_guide } from '../../config/function_guide';
import { FIRST_NEW_HERO, ItemId } from '../../config/ids';
import { MemoryStore } from '../../server/host/Store';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { SceneType } from '../../src/core/enums/Battle';
import { BehaveType } from '../../src/core/enums/BehaveType';
import { HeroReqType } from '../../src/core/enums/Heroes';
import { ROLE_SETTING_TYPE } from '../../src/core/enums/Role';
import { FunOpen } from '../../src/core/mod/FunOpen';
import { Mod } from '../../src/core/mod/Mod';
import { HeroCtrl } from '../../src/core/model/HeroCtrl';
import { HeroData } from '../../src/core/model/HeroData';
import { Item } from '../../src/core/model/Item';
import { OwnedHeroes } from '../../src/core/model/OwnedHeroes';
import { RoleData } from '../../src/core/model/RoleData';
import { Input } from '../../src/engine/Input';
import { Stage } from '../../src/engine/Stage';
import { Time } from '../../src/engine/Time';
import { LoginCtrl } from '../../src/features/login/LoginCtrl';
import { TabPlace } from '../../src/features/menu/MainData';
import { FirstHour, nextGuide } from '../../src/ui/guide/firstHour';
import { GuideCtrl } from '../../src/ui/guide/GuideCtrl';
import { UiComponent } from '../../src/uikit/UiComponent';
import { UiObject } from '../../src/uikit/UiObject';
import { BattleRun, playOut } from '../../tools/play/BattleRun';
import { followFinger } from '../../tools/play/finger';
import { Client } from '../support/client';
import { command } from '../support/command';
import { FaultyDoor } from '../support/FaultyDoor';
import { FakeAgent } from '../support/hosts';
import { logIn, pressOn } from '../support/logIn';
import { opening } from '../support/opening';
import { playing, type PlayingOptions } from '../support/playing';
import { atHome, childOf, report, settle } from '../support/tester';

/**
 * Fetches the controller at each call instead of keeping one from the time the module was loaded.
 */
const guide = (): GuideCtrl => GuideCtrl.Inst();
const part = (game: Client, name: string): UiObject => childOf(game, 'GuideView', name);
/**
 * Gives the rows with step_type 2 as "id param", the form in which follow records its taps. The
 * ids keep the order in which they are passed, and within an id the rows keep their table order.
 */
const stepsOf = (...ids: number[]): string[] =>
  ids.flatMap((id) =>
    function_guide.guide
      .filter((row) => row.step_id === id && row.step_type === 2)
      .map((row) => `${id} ${row.step_param_1}`),
  );

/** What the guide lifts out of the shade is more than a touch area. */
function hasPicture(key: string): boolean {
  const target = guide().GetGuideUi(key);
  // A target that is no UiComponent passes as it is; a component must have at least one child,
  // since without children it would be a bare touch area.
  return !(target instanceof UiComponent) || target.children.length > 0;
}

/**
 * Taps where the finger points, for as long as it does, or so often; answers the steps that were taken. `bright` gets
 * those without a shade over the screen.
 */
async function follow(game: Client, most = Infinity, bright: string[] = []): Promise<string[]> {
  const taken: string[] = [];
  const finger = part(game, 'Finger');
  // idle counts the polls in a row without a running guide. Twelve of them, about 1.2 seconds, end
  // the loop, so a guide that begins sooner after the last one is followed in the same call. With
  // most at 0 the body is never entered and the result is empty.
  for (let idle = 0; idle < 12 && taken.length < most;) {
    await game.wait(0.1);
    idle = guide().IsGuiding() ? 0 : idle + 1;
    const step = guide().CurStepCfg();
    // While a guide runs but its finger is hidden, idle stays 0, so the loop goes on polling until
    // the finger comes or the guide ends.
    if (!step || !finger.visible) continue;
    // The position is read only after this pause, which leaves a finger that has just appeared
    // some time to reach its target.
    await game.wait(0.3);
    const { x, y } = finger.toRoot();
    const isOnScreen = x > 0 && x < Stage.I.width && y > 0 && y < Stage.I.height;
    // The step's name stands in both arrays so that a failure tells which step it was.
    expect([step.step_param_1, isOnScreen, hasPicture(step.step_param_1)]).toEqual([step.step_param_1, true, true]);
    taken.push(`${step.step_id} ${step.step_param_1}`);
    // The shade has to be looked at before the tap, because the tap may already move the guide on
    // to its next step.
    if (!part(game, 'Shade').visible) bright.push(step.step_param_1);
    await game.tapAt(x, y);
  }
  return taken;
}

/** A new role that has had no guide yet, has fought its way past a stage, and is at home. */
async function newcomer(stage: number, options: PlayingOptions = {}): Promise<Client> {
  const game = await playing(options);
  // Energy for all the battles is handed out before they are reported, 5 for each stage:
  // newcomer(16) receives 80, newcomer(0) nothing.
  command('additem', ItemId.Energy, 5 * stage);
  for (let at = 1; at <= stage; at++) await report(game, SceneType.Main, at, { battleResult: 1, battleRound: 99 });
  await atHome(game);
  // The tests look up Finger, Shade, Block and Parent inside this view, so it has to be open
  // before any of them calls part.
  await game.open('GuideView');
  // Writes 0 as the start mark of a guide so that it can come again. After stage 0 this is done
  // for every listed guide; after stage 16 guides 1 to 3 keep their marks and only ids from 4 up
  // are cleared.
  for (const { id } of function_guide.guide_list) {
    // The first one would come after any battle.
    if (stage === 0 || id > 3) RoleData.Inst().ChangeRoleSystemSetInfo(ROLE_SETTING_TYPE.SettingGuideStart + id, 0);
  }
  return game;
}

test('after the first battle and its popups, the finger raises a hero, opens a chest and lines up a new hero', async () => {
  // The agent is kept in a variable because the events it has gathered are checked at the end of
  // the test.
  const agent = Object.assign(new FakeAgent(), { isActive: false, record: { language: 'zh_CN' } });
  const game = opening({ tutorial: true, agent });
  // Allows up to 400 rounds of 0.1 seconds. The login is pressed on only until the guided battle
  // is there; from then on just time passes until its guide view has opened.
  for (let tries = 0; tries < 400 && !game.views.IsOpened('BattleGuideView'); tries++) {
    if (!BattleData.Inst().IsGuide()) await pressOn(game, 'anna');
    await game.wait(0.1);
  }
  await followFinger((seconds) => game.wait(seconds));
  // The battle is already running when the finger has done its part, so begin does nothing and the
  // run just plays the rest.
  await playOut(new BattleRun({ begin: () => {} }));
  await game.wait(5);
  await game.tap('ContinueBtn');
  // Skips the popups one after another until a guide starts, for at most 40 rounds of 0.3 seconds.
  for (let tries = 0; tries < 40 && !guide().IsGuiding(); tries++) {
    await game.wait(0.3);
    game.views.ShowSkip();
  }

  // Shared by both calls of follow, so the check further down covers the steps of all three
  // guides: exactly two of them come without a shade.
  const bright: string[] = [];
  expect(await follow(game, Infinity, bright)).toEqual(stepsOf(1, 2));
  expect([OwnedHeroes.Inst().level(1), game.views.IsOpened('RewardGetBoxView')]).toEqual([2, true]);
  // Opening the chest is left to the player. The third guide is not among the steps followed so
  // far and comes only after the rewards have been confirmed.
  await game.tapAt(400, 800);
  await game.wait(8);
  await game.tap('BtnContinue');
  expect(await follow(game, Infinity, bright)).toEqual(stepsOf(3));
  expect(bright).toEqual(['HeroInfoLevelUpViewBtnContinue', 'HeroActivateViewBtnOnGo']);
  expect(HeroData.Inst().GetInBattleHeros()).toContain(FIRST_NEW_HERO);
  expect([game.views.IsTopView('NewPackView'), part(game, 'Block').visible]).toEqual([true, false]);
  game.views.CloseView('NewPackView');
  // Two notices come in a row. Each must be gone entirely before the next round, or the wait at
  // the top could be met by the one that is still closing.
  for (let notices = 0; notices < 2; notices++) {
    await game.until(() => game.views.IsOpened('FunUnlockView'), 'what has opened is announced');
    await game.wait(1);
    await game.tap('BtnClose');
    await game.until(() => !game.views.IsOpen('FunUnlockView'), 'the notice has flown away');
  }
  await game.wait(1);
  expect(FunOpen.Inst().GetFunOpenShowMod()).toEqual([Mod.GrowPass.View, Mod.OpenServiceSevenDay.View]);
  expect([game.views.IsTopView('MainView'), game.views.IsOpen('ShopView')]).toEqual([true, false]);
  const reports = agent.events.map(({ type }) => type);
  // Only the presence of these three reports is required; other events and their order do not
  // matter.
  expect(reports).toEqual(
    expect.arrayContaining([BehaveType.heroLevelUpTutor, BehaveType.boxNormalTutor, BehaveType.newTutorialCom]),
  );
});

/**
 * One way of running ahead. The client that play returns is the one the test goes on with, which
 * matters after a reload, because the client passed in is then out of use.
 */
interface Haste {
  /** What a player does who does not wait for the finger; `reload` opens the page again. */
  play: (game: Client, reload: () => Promise<Client>) => Promise<Client>;
  /** The guides that come then. */
  steps: string[];
}

/**
 * Returns once the reward view is there, with the chest still closed, so that each caller decides
 * whether to open it or to close the view.
 */
async function openChest(game: Client): Promise<void> {
  await game.open('ShopTreasureBoxView', 0);
  await game.tap('BtnBuy');
  await game.until(() => game.views.IsOpened('RewardGetBoxView'), 'the chest comes');
}

/**
 * The keys complete the title of the test below. The steps listed are those still to come after
 * play has finished; what play itself has followed is not among them.
 */
const HASTE: Readonly<Record<string, Haste>> = {
  'opens the chest first': {
    play: async (game) => {
      // The player has done by hand what guide 2 would show, so only guides 1 and 3 are left to
      // come.
      await openChest(game);
      await game.wait(0.5);
      await game.tap('BtnOpen');
      await game.wait(8);
      await game.tap('BtnContinue');
      return game;
    },
    steps: stepsOf(1, 3),
  },
  'opens the chest first, and has two empty places in the line-up': {
    play: async (game) => {
      await openChest(game);
      // Hero id 0 empties a place, and places count from 0, so the second and third are freed.
      // With room in the line-up, guide 3 comes without its step on HeroPlace2.
      for (const place of [1, 2]) HeroCtrl.Inst().SendHeroReq(HeroReqType.HERO_BATTLE, [0, place]);
      await game.wait(0.5);
      game.views.CloseView('RewardGetBoxView');
      return game;
    },
    steps: stepsOf(1, 3).filter((step) => step !== '3 HeroPlace2'),
  },
  'goes into the next battle at once': {
    play: async (game) => {
      await game.wait(1.5);
      await game.tap('BtnStart');
      await game.wait(4);
      // The battle must have silenced the guides. After the exit both are expected in full, so the
      // detour has used up neither.
      expect([guide().IsGuiding(), game.views.IsOpened('BattleView')]).toEqual([false, true]);
      BattleCtrl.Inst().ExitBattle();
      return game;
    },
    steps: stepsOf(1, 2),
  },
  'has looked at the special offers of the shop': {
    play: async (game) => {
      await game.tap(childOf(game, 'MainMenu', 'List', TabPlace.Shop));
      await game.until(() => game.views.IsOpened('ShopView'));
      // Leaves the shop on another of its tabs, from which guide 2 still has to find its way to
      // the chest.
      await game.tap('Board/TabList/1');
      await game.tap(childOf(game, 'MainMenu', 'List', TabPlace.Home));
      return game;
    },
    steps: stepsOf(1, 2),
  },
  'gets a letter each time that a guide begins': {
    play: async (game) => {
      // In the first round the letter interrupts guide 1, and three taps then finish it. In the
      // second it interrupts guide 2, and 0 taps make follow return at once, which leaves all
      // steps of guide 2 to the test.
      for (const taps of [3, 0]) {
        await game.until(() => guide().IsGuiding(), 'a guide begins');
        await game.wait(0.5);
        await game.open('MailView');
        // While the letter covers the screen no guide runs, and the layer that holds back taps
        // must be gone, or the letter could not be closed by hand.
        expect([guide().IsGuiding(), part(game, 'Block').visible]).toEqual([false, false]);
        await game.wait(2);
        game.views.CloseView('MailView');
        await follow(game, taps);
      }
      return game;
    },
    steps: stepsOf(2),
  },
  'gets a letter after the first tap of a guide': {
    play: async (game) => {
      await game.until(() => guide().IsGuiding());
      // One tap has led into HeroInfoView. Once the letter and that view are closed, guide 1 is
      // expected again from its first step.
      await follow(game, 1);
      await game.open('MailView');
      game.views.CloseView('MailView');
      game.views.CloseView('HeroInfoView');
      return game;
    },
    steps: stepsOf(1, 2),
  },
  'has a finger on a button when the guide begins': {
    play: async (game) => {
      const { x, y } = game.see('BtnStart').toWorld(50, 50);
      // The touch goes down before the guide exists and is lifted while it runs. The guide must
      // neither be lost nor lose a step through that release.
      Input.I.push('touchStart', 1, x, y);
      await game.until(() => guide().IsGuiding());
      Input.I.push('touchEnd', 1, x, y);
      return game;
    },
    steps: stepsOf(1, 2),
  },
  'reloads before the first tap': {
    play: async (game, reload) => {
      // The finger has been seen but not followed, which must not count as shown: after the reload
      // guide 1 comes again.
      await game.until(() => part(game, 'Finger').visible);
      return reload();
    },
    steps: stepsOf(1, 2),
  },
  'reloads when the hero has risen': {
    play: async (game, reload) => {
      await game.until(() => guide().IsGuiding());
      await follow(game, 2);
      // The reload waits for the view that reports the new level. The hero has then really risen,
      // so guide 1 has nothing left to show and guide 2 is next.
      await game.until(() => game.views.IsOpened('HeroLevelUpView'));
      return reload();
    },
    steps: stepsOf(2),
  },
  'opens the chest on a slow line, and follows the finger that still points at it': {
    play: async (game, reload) => {
      await game.until(() => guide().IsGuiding());
      await follow(game, 2);
      const again = await reload();
      const { http } = again.platform;
      // The original function is called with its platform as this. With a chance of 1 and only the
      // kind 'late', each request from here on is answered late.
      const line = new FaultyDoor((request) => http.call(again.platform, request));
      again.platform.http = Object.assign(line, { chance: 1, kinds: ['late'] }).open;
      await again.open('ShopTreasureBoxView', 0);
      await again.tap('BtnBuy');
      // The purchase is under way but unanswered, so the guide to the chest still begins and its
      // finger points at a button already used.
      await again.until(() => guide().IsGuiding(), 'the guide to the chest begins');
      await follow(again, 1);
      await again.until(() => again.views.IsOpened('RewardGetBoxView'), 'the chest comes');
      // The chest has arrived, so nothing of guide 2 may be left to follow. Closing both views
      // then makes way for guide 3.
      expect(await follow(again)).toEqual([]);
      for (const view of ['RewardGetBoxView', 'ShopTreasureBoxView'] as const) again.views.CloseView(view);
      return again;
    },
    steps: stepsOf(3),
  },
  'reloads at the open chest, and gets another one in a battle': {
    play: async (game, reload) => {
      await game.until(() => guide().IsGuiding());
      await follow(game);
      const again = await reload();
      BattleCtrl.Inst().EnterBattle();
      await again.until(() => again.views.IsOpened('BattleView'));
      // A chest view opened and closed during a battle must not set off guide 3, which is due
      // after a chest. It may come only once the battle has been left.
      await again.open('RewardGetBoxView', { reward_data: [] });
      again.views.CloseView('RewardGetBoxView');
      await again.wait(1);
      expect([guide().IsGuiding(), part(again, 'Block').visible]).toEqual([false, false]);
      BattleCtrl.Inst().ExitBattle();
      return again;
    },
    steps: stepsOf(3),
  },
};

test.each(Object.entries(HASTE))(
  'no guide is lost or costs diamonds when a new player %s',
  async (_, { play, steps }) => {
    const data = new MemoryStore();
    // The client made here only prepares the stored role. What play receives is a fresh login on
    // the same data, just as after any later reload.
    await newcomer(0, { data });
    const reload = async (): Promise<Client> => {
      const game = opening({ data });
      await logIn(game, 'anna');
      return game;
    };
    const game = await play(await reload(), reload);
    await game.until(() => guide().IsGuiding(), 'a guide begins');
    expect(await follow(game)).toEqual(steps);
    // The role owns 100 diamonds from the start, so an unchanged count shows that no finger has
    // led to a purchase with them.
    expect(Item.GetNum(ItemId.Diamond)).toBe(100);
  },
);

test('the finger at the chest takes the key, and no diamonds once that has gone', async () => {
  const game = await newcomer(0);
  // The first round spends the only green key, the second starts without one. Start is used and
  // not StartOnce, as the same guide has to run both times.
  for (const keys of [1, 0]) {
    expect(Item.GetNum(ItemId.GreenKey)).toBe(keys);
    guide().Start(FirstHour.Chest);
    expect(await follow(game, 2)).toEqual(stepsOf(2));
    await game.closeRewards();
  }
  expect([Item.GetNum(ItemId.Diamond), game.views.IsTopView('ShopView')]).toEqual([100, true]);
});

test('the finger leads through the first visits to the territory, the cave and the institute, once', async () => {
  const game = await newcomer(16);
  game.views.OpenViewByKey(Mod.Territory.View);
  expect(await follow(game)).toEqual(stepsOf(7, 8));
  game.views.CloseView('TerritoryCartGetView');
  game.views.CloseView('TerritoryCartView');
  expect(await follow(game)).toEqual(stepsOf(9));
  for (const [key, id] of [
    [Mod.Mining.View, 4],
    [Mod.Institute.View, 6],
  ] as const) {
    // The first visit shows the guide of the window, the second must show nothing.
    for (const steps of [stepsOf(id), []]) {
      await settle(game);
      game.views.OpenViewByKey(key);
      expect(await follow(game)).toEqual(steps);
    }
  }
});

/**
 * The results are unknown because some entries return a promise and others nothing; the test
 * awaits either.
 */
const MISHAPS: Readonly<Record<string, (game: Client) => unknown>> = {
  'another window opens': (game) => game.open('SettingView'),
  'the window with the control closes': (game) => {
    game.views.ShowSkip();
    game.views.CloseView('MainMenu');
  },
  'the player is logged out': () => LoginCtrl.Inst().OnLougout(),
  'no answer comes any more': (game) => {
    // Every request now fails at once with status -1 and an empty body. The guide is followed
    // further so that its taps run into this.
    game.platform.http = () => Promise.resolve({ status: -1, body: new Uint8Array() });
    return follow(game);
  },
};

// Crosses each of the four mishaps with 0 to 4 taps, which makes 20 cases.
test.each(Object.keys(MISHAPS).flatMap((what) => [0, 1, 2, 3, 4].map((taps) => [what, taps] as const)))(
  'no blocker is left when %s after %i taps',
  async (what, taps) => {
    const game = await newcomer(0);
    guide().StartOnce(1);
    await follow(game, taps);
    await game.wait(0.5);
    // Makes sure that the guide really is holding the screen before the mishap, as the checks at
    // the end would otherwise prove nothing.
    expect(part(game, 'Block').visible).toBe(true);
    await MISHAPS[what]?.(game);
    // Closing a window may begin the next guide; its control does not come, and the search ends.
    await game.wait(0.5);
    await follow(game);
    // An empty Parent means that no control lifted out of the shade has been left there.
    expect([guide().IsGuiding(), part(game, 'Block').visible, part(game, 'Parent').node.children]).toEqual([
      false,
      false,
      [],
    ]);
  },
);

test('while an answer is late, a guide holds the taps for four seconds only; its finger still comes', async () => {
  const game = await newcomer(0);
  guide().StartOnce(1);
  await follow(game, 1);
  const { http } = game.platform;
  game.platform.http = async (request) => {
    const answer = await http.call(game.platform, request);
    // The request itself goes out at once; only the delivery of its answer is put off by 6 seconds
    // of game time. GET requests stay quick.
    return request.method === 'GET' ? answer : new Promise((done) => Time.I.after(6, () => done(answer)));
  };
  await follow(game, 1);
  const seen: boolean[][] = [];
  // Looks about 3.5, 4.5 and 9.5 seconds after the second tap. The taps are held at first, free
  // after four seconds, and held again with the finger shown once the answer has come at 6
  // seconds.
  for (const seconds of [3.5, 1, 5]) {
    await game.wait(seconds);
    seen.push([part(game, 'Block').visible, part(game, 'Finger').visible]);
  }
  expect(seen).toEqual([
    [true, false],
    [false, false],
    [true, true],
  ]);
});

test('what the player has found alone counts as shown when the game leads on, not when it only asks what is next', async () => {
  const game = await newcomer(0);
  const isDue = (): boolean => RoleData.Inst().IsGuideNum(FirstHour.Raise, false);
  // Raises the hero directly, without the guide that would have shown how.
  HeroCtrl.Inst().SendHeroReq(HeroReqType.HERO_UP, [1]);
  await game.until(() => game.views.IsOpened('HeroLevelUpView'));
  // The elements are evaluated from left to right, so isDue runs after nextGuide and shows that
  // merely asking has left the mark alone.
  expect([nextGuide(), isDue()]).toEqual([FirstHour.Chest, true]);
  game.views.CloseView('HeroLevelUpView');
  // Here the chest guide has become the current one, and the guide for raising a hero is no longer
  // due although it never ran.
  expect([guide().CurGuide()?.id, isDue()]).toEqual([FirstHour.Chest, false]);
});

test('a guide that was begun is not offered again after a reload', async () => {
  const data = new MemoryStore();
  const game = await newcomer(0, { data });
  guide().StartOnce(1);
  // One tap has been made, unlike in the case of HASTE that reloads before the first; the guide
  // now counts as begun.
  await follow(game, 1);
  const again = opening({ data });
  await logIn(again, 'anna');
  await again.wait(3);
  expect([guide().IsGuiding(), part(again, 'Block').visible]).toEqual([false, false]);
});
