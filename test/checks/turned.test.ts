/*
 * Compares where things stand on a screen that was opened tall and then widened with where they
 * stand when it is opened wide. One client serves the whole test: a visit resizes the stage, opens
 * a view, reads the edges of what is shown and closes everything again for the next visit. The
 * edges are kept by their path through the view tree, which is how two visits are matched.
 * Differences are gathered as text, so that a failure at the end lists them together.
 */
import { expect, test } from 'vitest';
import { VETERAN } from '../../server/features/lateGame';
import { BattleReliveView } from '../../src/battle/hud/BattleReliveView';
import { BattleSaveSkillView } from '../../src/battle/hud/BattleSaveSkillView';
import { Mod } from '../../src/core/mod/Mod';
import { SCREENS } from '../../src/core/mod/Screens';
import { Stage } from '../../src/engine/Stage';
import { MainViewActItem } from '../../src/features/home/MainViewActItem';
import { HeroSkillCell } from '../../src/ui/widget/cell/HeroSkillCell';
import { UiComponent } from '../../src/uikit/UiComponent';
import { UiList } from '../../src/uikit/UiList';
import type { UiObject } from '../../src/uikit/UiObject';
import type { Client } from '../support/client';
import { atHome } from './atHome';
import { PATIENCE } from './size';

const TALL = [800, 1800] as const;
const WIDE = [1200, 1600] as const;
/** What floats up and down may be at another point of its way. */
const FLOATING = 30;
/** Its notes come and go by themselves. */
const ELSEWHERE = 'TopLayerView';
/**
 * These need the parameter that their button on the home screen carries, so they are opened
 * through it and left out of the plain run over SCREENS.
 */
const FOLDERS: readonly number[] = Object.values(Mod.MainActCollect);

/** Left, top, right and bottom edge of all that is shown, but for what a list may have scrolled. */
function places({ views }: Client): Map<string, number[]> {
  const found = new Map<string, number[]>();
  // A child without a name goes by its index, so both visits must build the same order of children
  // for their paths to meet. A hidden object drops out with all that is in it.
  const walk = (one: UiObject, path: string): void => {
    if (!one.visible) return;
    const [from, to] = [one.toRoot(), one.toRoot(one.width, one.height)];
    found.set(path, [from.x, from.y, to.x, to.y]);
    if (!(one instanceof UiComponent) || one instanceof UiList) return;
    one.children.forEach((child, at) => walk(child, `${path}/${child.name || at}`));
  };
  for (const [name, view] of views._views) if (views.IsOpened(name) && name !== ELSEWHERE) walk(view.view, name);
  return found;
}

test(
  'a screen that is open while the phone is turned looks as if it had been opened afterwards',
  async () => {
    const { game, explorer } = await atHome(VETERAN, 1);
    const visit = async (open: () => unknown, first: readonly [number, number]): Promise<Map<string, number[]>> => {
      Stage.I.resize(...first);
      open();
      await game.wait(0.8);
      // A visit that began wide takes this step as well, so that both have waited equally long
      // when they are measured.
      Stage.I.resize(...WIDE);
      await game.wait(0.4);
      const seen = places(game);
      explorer.closeAll();
      await game.wait(0.5);
      return seen;
    };
    /** What is in it stands beside its button on the home screen, which is there at first. */
    const openFolder = (modKey: number): void => {
      const buttons = ['ActListL', 'ActListR'].flatMap((list) => game.see(list, UiList).items);
      const button = buttons.find((one) => one instanceof MainViewActItem && one.ModKey() === modKey);
      if (!(button instanceof MainViewActItem)) throw new Error(`No folder ${modKey}`);
      game.views.OpenViewByKey(modKey, button.param);
    };
    // The folders come first, while the home screen with their buttons is still there.
    const ways = [
      ...FOLDERS.map((modKey) => () => openFolder(modKey)),
      ...SCREENS.filter(({ modKey }) => !FOLDERS.includes(modKey)).map(
        ({ modKey }) =>
          () =>
            game.views.OpenViewByKey(modKey),
      ),
      () => game.views.OpenView(BattleReliveView),
      () => game.views.OpenView(BattleSaveSkillView, [new HeroSkillCell({ skill_id: 1 })]),
    ];
    const astray = new Set<string>();
    for (const open of ways) {
      const turned = await visit(open, TALL);
      for (const [path, edges] of await visit(open, WIDE)) {
        const there = turned.get(path);
        // A path that the turned visit lacks is passed over. Otherwise one edge is enough: a left
        // edge at 131 instead of 100 is reported, one at 130 is not.
        if (!there?.some((edge, at) => Math.abs(edge - (edges[at] ?? 0)) > FLOATING)) continue;
        astray.add(`${path} is at ${there.map(Math.round).join(' ')}, not ${edges.map(Math.round).join(' ')}`);
      }
    }
    expect([...astray]).toEqual([]);
  },
  PATIENCE,
);
