import { LH } from '../../src/core/text/LH';
import { Assets } from '../../src/engine/assets/Assets';
import { BrowserPlatform } from '../../src/engine/platform/BrowserPlatform';
import { platform, setPlatform } from '../../src/engine/platform/Platform';
import { startScreen } from '../../src/engine/platform/screen';
import { Chance } from '../../src/engine/Random';
import { Phase, Time } from '../../src/engine/Time';
import type { BaseView } from '../../src/ui/view/BaseView';
import { FillView } from '../../src/ui/view/FillView';
import { MaskView } from '../../src/ui/view/MaskView';
import { Notch } from '../../src/ui/view/screenSize';
import { ViewManager } from '../../src/ui/view/ViewManager';
import type { ViewClass } from '../../src/ui/view/ViewRegistry';
import '#views';
import { enter } from '../play/enter';
import { wait } from '../play/newcomer';
import { holdTime, hurry } from './hurry';

/** Brings something onto the screen, to be looked at. */
export type Scene = () => unknown;

type Scenes = Readonly<Record<string, Scene | boolean>>;

const ALWAYS: readonly string[] = [FillView.name, MaskView.name];

export { wait };

async function until(met: () => boolean, what: string): Promise<void> {
  for (let i = 0; i < 100 && !met(); i++) await wait(0.1);
  if (!met()) throw new Error(`Ten seconds have passed before ${what}`);
}

/** Opens a view and waits until it stands still. */
export async function open<V extends BaseView>(view: ViewClass<V>, param?: Parameters<V['InitData']>[0]): Promise<V> {
  const views = ViewManager.Inst();
  const opened = views.openUnchecked(view, param) as V;
  await until(() => views.IsOpened(view), `${view.name} opens`);
  await wait(0.4);
  return opened;
}

/**
 * Starts the game and logs a new player in; the tool then asks for one scene after the other. Unless it is `still`, all
 * frames are drawn, as in the real game. With a `wall` in the page's address, time is held and begins there.
 */
export function startScenes(scenes: Scenes, still = true): Promise<void> {
  setPlatform(new BrowserPlatform());
  const { wall } = platform().query;
  if (wall === undefined) return prepare(scenes, still);
  holdTime(Number(wall));
  return hurry(prepare(scenes, still));
}

async function prepare(scenes: Scenes, still: boolean): Promise<void> {
  LH.setLanguage = Number(platform().query['lang'] ?? 0);
  Notch.Inst().inseid = Number(platform().query['notch'] ?? 0);
  const { bundles } = Assets.I;
  await bundles.readSettings();
  await bundles.load('resources');
  const draw = await startScreen(document.querySelector('canvas') as HTMLCanvasElement, still);
  const views = ViewManager.Inst();
  await new Promise<void>((done) => views.Init(done));
  await new Promise<void>((done) => views.LoadCommonPack(done));
  await open(FillView);
  await open(MaskView);
  await enter(scenes['lateGame'] === true ? 'veteran' : 'anna', until);
  const seen = new Set<string>();
  Time.I.onStep(Phase.Input, () => views._opens.forEach((view) => seen.add(view)));
  const show = async (name: string): Promise<void> => {
    for (const key of [...views._views.keys()]) if (!ALWAYS.includes(key)) views.CloseView(key);
    const scene = scenes[name];
    // A scene that is added changes nothing in those after it.
    Chance.I.rules.seed(1);
    Chance.I.looks.seed(2);
    if (typeof scene === 'function') await scene();
    await wait(0.4);
    draw();
    // Once more, with the letters and pictures that the first drawing asked for.
    await wait(0.05);
    draw();
  };
  /** Answers the views that have been seen so far. */
  const play = (name: string): Promise<string[]> => hurry(show(name)).then(() => [...seen]);
  Object.assign(window, {
    scenes: Object.keys(scenes).filter((name) => typeof scenes[name] === 'function'),
    play,
    draw,
  });
}
