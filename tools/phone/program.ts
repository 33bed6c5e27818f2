import { BattleScene } from '../../src/battle/scene/BattleScene';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { Mod } from '../../src/core/mod/Mod';
import { SCREENS } from '../../src/core/mod/Screens';
import type { ViewName } from '../../src/core/mod/ViewName';
import { Assets } from '../../src/engine/assets/Assets';
import { BrowserPlatform } from '../../src/engine/platform/BrowserPlatform';
import { Glyphs, SMALL } from '../../src/engine/text/Glyphs';
import { start as startGame } from '../../src/main';
import { BaseView } from '../../src/ui/view/BaseView';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { FIRST_LETTERS } from '../art/firstLetters';
import { look } from '../play/finger';
import { HOME } from '../play/homeViews';
import { nextMove as firstMove, wait } from '../play/newcomer';
import { fixChance, nextMove as moveAtHome } from '../play/screenReader';
import { count, held } from './inPage';

/** Seconds after which the renderer has let go of what is no longer shown. The game's, which never pass faster. */
const SETTLED = 7;

const away = (): ViewName[] => [...ViewManager.Inst()._views.keys()].filter((name) => !HOME.includes(name));
const closeAll = (): void => away().forEach((name) => ViewManager.Inst().CloseView(name));

/** Closes what comes up by itself, until only the home screen has been there for a while. */
async function settle(): Promise<void> {
  for (let calm = 0; calm < SETTLED;) {
    calm = away().length === 0 ? calm + 0.5 : 0;
    if (!BaseView.InitShowReady) closeAll();
    await wait(0.5);
  }
}

/** Opens and closes each screen that has a module key, and ends at home. */
async function openEveryWindow(): Promise<void> {
  const views = ViewManager.Inst();
  for (const { modKey, vClass } of SCREENS.filter((one) => !HOME.includes(one.vClass))) {
    views.OpenViewByKey(modKey, undefined, true);
    do await wait(0.5);
    while (views.IsOpen(vClass) && !views.IsOpened(vClass));
    closeAll();
  }
  // The screens of the other tabs have taken its place.
  views.OpenViewByKey(Mod.Main.View);
  await settle();
}

/** The tutorial's finger shows a move, and the board takes it. */
function canBeTouched(): boolean {
  const scene = BattleCtrl.Inst().battleScene;
  return look() !== undefined && scene instanceof BattleScene && scene.board.acceptsMove;
}

/** A letter with its size, as far as the fonts of the first screens lack it. */
const lateLetters = new Set<string>();

function watchLetters(): void {
  const { titles, texts } = FIRST_LETTERS;
  const get = Glyphs.prototype.get;
  Glyphs.prototype.get = function (letter, size, outline) {
    const known = size > SMALL ? titles : texts;
    if (/[\u4e00-\u9fff]/.test(letter) && !known.includes(letter)) lateLetters.add(letter + (size > SMALL ? '+' : ''));
    return get.call(this, letter, size, outline);
  };
}

const askedFor = new Set<string>();

function watchFiles(): void {
  const { http } = BrowserPlatform.prototype;
  BrowserPlatform.prototype.http = function (request) {
    if (performance.getEntriesByName('started').length === 0) askedFor.add(request.url);
    return http.call(this, request);
  };
}

/** The login's files that the page does not preload, and those that it preloads in vain. */
function wrongFiles(): string[] {
  const links = document.querySelectorAll<HTMLLinkElement>('link[rel="preload"]');
  const early = new Set(Array.from(links, ({ href }) => href));
  return [...Assets.I.bundles.all()].flatMap((bundle) => {
    const addresses = new Map(
      Object.entries(bundle.index.files).map(([path, { pack }]) => [
        pack ? bundle.addressOfPack(pack) : bundle.addressOf(path),
        path,
      ]),
    );
    return [...addresses].flatMap(([address, path]) => (askedFor.has(address) === early.has(address) ? [] : [path]));
  });
}

const hooks = {
  wrongFiles,
  lateLetters: () => [...lateLetters],
  openEveryWindow,
  settle,
  held,
  wait,
  firstMove,
  moveAtHome,
  isTutorial: () => BattleData.Inst().IsGuide(),
  canBeTouched,
};

declare global {
  var phone: typeof hooks;
}

/** The game's own program, and a few questions that can be put to it. */
export async function start(): Promise<void> {
  count();
  watchLetters();
  watchFiles();
  await startGame();
  fixChance(13);
  globalThis.phone = hooks;
}
