import { Deed } from '../../config/deeds';
import { FIRST_NEW_HERO } from '../../config/ids';
import { MemoryStore } from '../../server/host/Store';
import type { Feature } from '../../server/role/Feature';
import { heroes, newHero } from '../../server/role/heroes';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { ROLE_SETTING_TYPE } from '../../src/core/enums/Role';
import { Debugger } from '../../src/core/log/Debugger';
import { RoleData } from '../../src/core/model/RoleData';
import { STEP, Time } from '../../src/engine/Time';
import { GuideCtrl } from '../../src/ui/guide/GuideCtrl';
import type { StepRow } from '../../src/ui/guide/GuideData';
import type { UiObject } from '../../src/uikit/UiObject';
import { watchFinger } from '../../tools/play/finger';
import { HOME } from '../../tools/play/homeViews';
import type { Client } from '../support/client';
import { FaultyDoor } from '../support/FaultyDoor';
import { logIn, pressOn, toldTo } from '../support/logIn';
import { opening } from '../support/opening';
import { serverFor } from '../support/serverFor';
import { childOf } from '../support/tester';
import { busy } from './busy';
import type { Road } from './lessons';

const AT = '2027-03-01 12:00';
/** Seconds for which taps may be held while no finger shows where to tap. */
const LONGEST_HOLD = 5;
/** Seconds in which nothing comes up: the player goes on by himself. */
const CALM = 1;
const LONGEST_VISIT = 120;
/** Seconds until a tip is read. */
const READ = 0.6;

export const nameOf = ({ step_id, index, step_param_1 }: StepRow): string => `${step_id}.${index} ${step_param_1}`;

/** The step that is being shown, or will be in a moment. */
export function present(): string {
  const step = GuideCtrl.Inst().CurStepCfg();
  return step ? nameOf(step) : '';
}

/** What each road begins with, by the names in the server's store. */
const saves = new Map<Road, ReadonlyMap<string, string>>();

/** A calm player who is new to some guides: he does what he is shown, and closes what else comes up. */
export class Pupil {
  game!: Client;
  door!: FaultyDoor;
  readonly faults = new Set<string>();
  /** The steps whose finger he has tapped. */
  readonly followed: string[] = [];
  /** What he has paid, by the item. */
  readonly spent = new Map<number, number>();
  /** The step that he taps in a way of his own. */
  odd: { step: string; tap(tap: () => Promise<void>): Promise<void> } | undefined;
  private readonly data = new MemoryStore();
  /** Seconds for which his taps have been held. */
  private held = 0;

  private constructor(readonly road: Road) {}

  /** One who has just logged in. */
  static async on(road: Road): Promise<Pupil> {
    const pupil = new Pupil(road);
    const save = saves.get(road);
    for (const [name, text] of save ?? []) pupil.data.write(name, text);
    await pupil.logIn(AT);
    if (save) return pupil;
    road.prepare?.();
    for (const guide of road.guides)
      RoleData.Inst().ChangeRoleSystemSetInfo(ROLE_SETTING_TYPE.SettingGuideStart + guide, 0);
    await pupil.game.wait(0.5);
    saves.set(road, new Map(pupil.data.names().map((name) => [name, pupil.data.read(name) ?? ''])));
    return Pupil.on(road);
  }

  /** Opens the page, also in place of one that is open. */
  async logIn(at = new Date(Time.I.wall).toString()): Promise<void> {
    const watcher: Feature = {
      hears: {
        [Deed.Spend]: (_role, _out, count, item) => void this.spent.set(item, (this.spent.get(item) ?? 0) + count),
      },
      commands: {
        raised(role) {
          const [first] = heroes(role).list;
          if (first) first.heroLevel = 2;
          heroes(role).list.push(newHero(FIRST_NEW_HERO));
        },
      },
    };
    this.door = new FaultyDoor(serverFor(at, this.data, true, false, [watcher, busy]).handle);
    this.game = opening({ at, server: this.door.open, launchData: { language: 'en' } });
    await logIn(this.game, this.road.account);
    const error = (...parts: unknown[]): void => void this.faults.add(`logs ${parts.flat().join(' ').trim()}`);
    Debugger.wx_logManager = { error };
  }

  get finger(): UiObject {
    return childOf(this.game, 'GuideView', 'Finger');
  }

  /** Until nothing comes up any more on the road's screen; or until something is so, which must come first. */
  async follow(until?: () => boolean): Promise<void> {
    const { game } = this;
    this.held = 0;
    let calm = 0;
    for (let time = 0; ; time += STEP) {
      if (until?.()) return;
      if (time > LONGEST_VISIT) throw new Error(`It never ends; open are ${[...game.views._opens].join()}`);
      const isBusy = GuideCtrl.Inst().IsGuiding() || game.views.IsOpen('WaitView');
      calm = isBusy ? 0 : calm + STEP;
      if ((await this.obey()) || (calm > CALM && (await this.moveOn()))) calm = 0;
      else if (calm <= 2 * CALM) await game.wait(STEP);
      else if (until) throw new Error('It never comes to that');
      else return;
    }
  }

  /** Does what the screen asks for; answers whether it asks for anything. */
  private async obey(): Promise<boolean> {
    const { game, finger } = this;
    const isHeld = childOf(game, 'GuideView', 'Block').visible;
    this.held = isHeld && !finger.visible ? this.held + STEP : 0;
    if (this.held > LONGEST_HOLD) this.faults.add(`taps are held before ${present()}`);
    if (finger.visible) await this.tapThere();
    else if (isHeld) return false;
    else if (toldTo(game)) await pressOn(game, this.road.account);
    else if (game.views.IsOpened('BattleDefGuideView') || game.views.IsOpened('DragGuideView')) {
      const shown = await watchFinger((seconds) => game.wait(seconds));
      if (shown) await game.drag(shown.from, shown.to);
    } else return false;
    return true;
  }

  private async tapThere(): Promise<void> {
    const { game, finger } = this;
    const step = present();
    await game.wait(READ);
    if (!finger.visible || step !== present()) return;
    const { x, y } = finger.toRoot();
    const tap = (): Promise<void> => {
      if (finger.visible) this.followed.push(present());
      return game.tapAt(x, y);
    };
    await (this.odd?.step === step ? this.odd.tap(tap) : tap());
  }

  /** Closes what lies over the road's screen, or goes there; answers whether there was something to do. */
  private async moveOn(): Promise<boolean> {
    const { road, game } = this;
    const { views } = game;
    const others = [...views._views.keys()].filter((name) => name !== road.place && !HOME.includes(name));
    const top = BattleCtrl.Inst().IsBattle() ? undefined : others.at(-1);
    if (top) views.CloseView(top);
    else if (views.IsOpen(road.place)) return false;
    else await road.enter(game);
    return true;
  }
}
