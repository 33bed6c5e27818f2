/*
 * Brings the arena to one chosen moment per exported function, ready to be looked at. Window
 * scenes go through open, which first leaves the battle and clears what the scene before left
 * behind. Fights go through battle, which steps the clock by hand until a condition holds. Both
 * work on shared singletons, so the scenes have to run one after another.
 */
import { PB_CSBattleRet } from '#proto';
import { range } from '../../config/row';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { SceneType } from '../../src/core/enums/Battle';
import type { ViewName } from '../../src/core/mod/ViewName';
import { Views } from '../../src/core/mod/Views';
import { NetManager } from '../../src/core/net/NetManager';
import { Language } from '../../src/core/text/Language';
import { Time } from '../../src/engine/Time';
import { ArenaData } from '../../src/modes/arena/ArenaData';
import { ArenaRankChangParam } from '../../src/modes/arena/ArenaRankChangParam';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { UiComponent } from '../../src/uikit/UiComponent';
import { UiList } from '../../src/uikit/UiList';
import type { UiObject } from '../../src/uikit/UiObject';
import { wait } from '../../tools/look/views';
import { ArenaRun, arrange, findMatch, lineUp, type Until } from '../../tools/play/ArenaRun';

export const lateGame = true;

const views = () => ViewManager.Inst();
/**
 * Polls ten times a second with no limit, so a condition that is never met keeps the scene
 * waiting.
 */
const until: Until = async (met) => {
  while (!met()) await wait(0.1);
};

async function open(view: ViewName, param?: unknown): Promise<void> {
  BattleCtrl.Inst().ExitBattle(false);
  // The hedge and the rewards of the scene before.
  await wait(2.5);
  // A loop, because another reward window may be open after one has been closed.
  while (views().IsOpen('RewardGetView')) {
    Views.Inst().CloseView('RewardGetView');
    await wait(1);
  }
  Views.Inst().OpenView(view, param);
  await until(() => views().IsOpened(view), view);
  await wait(0.4);
}

/**
 * Walks a path such as HeroPage/List/0 from the view's root. Inside a list the name is read as an
 * index, elsewhere as a child's name. Any step that finds nothing makes the whole result
 * undefined.
 */
function part(view: ViewName, path: string): UiObject | undefined {
  const step = (parent: UiObject | undefined, name: string): UiObject | undefined => {
    if (parent instanceof UiList) return parent.itemAt(Number(name));
    return parent instanceof UiComponent ? parent.getChild(name) : undefined;
  };
  return path.split('/').reduce(step, views().getView(view)?.view);
}

async function ready(...taps: string[]): Promise<void> {
  // The line-up is emptied before the window opens, so the taps start from no heroes. Without
  // mainInfo the values land in a throwaway object.
  Object.assign(ArenaData.Inst().mainInfo ?? {}, { heroId: [], heroLevel: [] });
  await open('ArenaReadyView');
  for (const path of taps) {
    // The path is looked up right before its click, so repeated taps on List/0 hit whatever is
    // first by then.
    part('ArenaReadyView', path)?.click();
    await wait(0.4);
  }
}

/**
 * The level applies to the second line-up alone, while the first stays at 4. The scene won passes
 * 1 to make that side weak.
 */
async function battle(seen: () => boolean, further = 0, level = 4): Promise<void> {
  BattleCtrl.Inst().ExitBattle(false);
  await arrange(until, { heroes: range(1, 18), level: 4 }, { heroes: range(19, 34), level });
  Object.assign(ArenaData.Inst().matchInfo ?? {}, { skinSeq: 2 });
  const run = new ArenaRun(1);
  // Ends when the condition holds in a loaded battle, or as soon as the fight is decided. The seen
  // check is not asked before loading is done.
  for (let i = 0; !(run.isLoaded && seen()) && run.won === undefined; i++) {
    Time.I.step();
    // Stepping is synchronous, so the loop gives way now and then: after each step while loading,
    // so that pending work can finish, and later at steps 0, 20, 40 and so on.
    if (i % 20 === 0 || !run.isLoaded) await wait(0);
  }
  run.end();
  await wait(further);
}

async function matching(seconds: number): Promise<void> {
  await lineUp(until, range(1, 12));
  await open('ArenaMatching');
  await wait(seconds);
  // The face-off's end would begin a battle under the next scene.
  const faceOff = part('ArenaMatching', 'MatchInfo');
  if (faceOff instanceof UiComponent) faceOff.getTransition('vs')?.stop(false);
}

export const hub = () => open('ArenaMainView');
export const noReports = () => open('ArenaReportView');
export const noHeroes = () => ready();
export const fewHeroes = () => ready(...Array.from({ length: 7 }, () => 'HeroPage/List/0'));
export const heroesHop = async () => {
  await ready();
  part('ArenaReadyView', 'HeroPage/UpBtn')?.click();
  // Catches the move 0.35 s after the tap, while the scene heroes waits 0.4 + 0.8 = 1.2 s for it
  // to settle.
  await wait(0.35);
};
export const dragLesson = async () => {
  await ready('HeroPage/List/0', 'HeroPage/List/0');
  const rectAt = part('ArenaReadyView', 'HeroPage/BattleArray');
  await open('DragGuideView', { rectW: 466, rectH: 121, rectAt, desc: Language.Arena.DragGuideTip });
};
export const heroes = async () => {
  await ready('HeroPage/UpBtn');
  await wait(0.8);
};
export const skills = () =>
  ready(
    'HeroPage/UpBtn',
    'HeroPage/OkBtn',
    'TabList/1',
    ...['1/CtrlBtn1', '1'].map((cell) => `SkillPage/GourpList/0/List/${cell}`),
  );
export const searching = () => matching(0.3);
export const found = () => matching(2.3);
export const quickResult = async () => {
  await lineUp(until, [1]);
  await findMatch(until);
  const rewardList = [{ itemId: 40000, num: 300 }];
  // Object.assign returns matchInfo itself, so the window gets the live match with the result
  // written into it.
  await open('ArenaResultView', Object.assign(ArenaData.Inst().matchInfo ?? {}, { isWin: true, rewardList }));
  await wait(1.5);
};
export const promotion = async () => {
  const before = { rank: 1, rankOrder: 3, score: 90 };
  await open('ArenaRankChange', new ArenaRankChangParam(before, { rank: 2, rankOrder: 1, score: 20 }));
  await wait(2.6);
};
export const shop = () => open('ArenaShopView');
export const tierRewards = () => open('ArenaRankReward2');
export const placeRewards = () => open('ArenaRankReward');
export const skins = () => open('ArenaSkinView');
export const gifts = () => open('ArenaGiftView');
export const skinsShown = () => battle(() => views().IsOpened('BattleSkinShow'), 1);
export const fight = () => battle(() => BattleData.Inst().battleInfo.killCount > 30);
export const won = () => battle(() => views().IsOpen('BattleFinishView'), 2, 1);
export const reports = async () => {
  await lineUp(until, [1]);
  // Two wins around one defeat. A new match is found before each result is sent.
  for (const won of [1, 0, 1]) {
    await findMatch(until);
    NetManager.Inst().SendProtoBuf(
      PB_CSBattleRet.create({ battleMode: SceneType.Arena, battleParam: [1], battleResult: won }),
    );
    await wait(1);
  }
  Views.Inst().CloseView('BattleFinishView');
  await open('ArenaReportView');
};
