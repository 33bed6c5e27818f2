/*
 * Sets up a playable match-3 board without the full battle scene, for tests that lay out pieces,
 * move them and look at the result. `ground` starts a battle, registers templates and rigs, builds
 * pool and background, and joins them in a small scene object that the board works on. The
 * functions it returns share this one board; `settle` and `drag` move time forward themselves,
 * step by step. Since it uses the engine's shared instances, such as Time, Stage and Chance, a
 * second ground in the same test would not be independent of the first.
 */
import { rigs } from '../../../../art/rigs';
import { templates } from '../../../../art/templates';
import '../../../../src/battle/fight/all';
import '#plants';
import { BattleBoard } from '../../../../src/battle/board/BattleBoard';
import type { BoardScene } from '../../../../src/battle/board/BoardScene';
import '../../../../src/battle/board/CloudObj';
import { HeroObj } from '../../../../src/battle/board/HeroObj';
import { MainSceneBG } from '../../../../src/battle/board/MainSceneBG';
import { BattleDynamic } from '../../../../src/battle/fight/BattleDynamic';
import { SceneEffect } from '../../../../src/battle/fight/SceneEffect';
import { SmallObjPool } from '../../../../src/battle/fight/SmallObjPool';
import type { BattleData } from '../../../../src/battle/state/BattleData';
import { BattleState } from '../../../../src/battle/state/BattleEnums';
import { PauseReason } from '../../../../src/battle/state/BattlePause';
import { BattleRoundReport } from '../../../../src/battle/state/BattleRoundReport';
import { Input } from '../../../../src/engine/Input';
import { Node } from '../../../../src/engine/Node';
import { Chance } from '../../../../src/engine/Random';
import { Rigs } from '../../../../src/engine/rig/Rigs';
import { Stage } from '../../../../src/engine/Stage';
import { Templates } from '../../../../src/engine/Templates';
import { Phase, Time } from '../../../../src/engine/Time';
import { standIn, putScene, startBattle } from '../../../../tools/play/battleState';

export interface Ground {
  board: BattleBoard;
  data: BattleData;
  /** How often the board has come to rest. */
  rests: () => number;
  /** Lays the board out as it is drawn, its top row first: hero ids 1 to 4, "o" a coin, a letter more for the stage. */
  lay(...rows: string[]): void;
  /** As it is now, in the same way. */
  drawn(): string[];
  /** Lets time pass until nothing moves. */
  settle(): void;
  /** A finger on a cell, which goes so far and lets go. */
  drag(row: number, column: number, dx: number, dy: number, seconds?: number, finger?: number): void;
}

const NAMES = 'o1234';

/** The match-3 board of the first stage, in a scene that only counts how often it is asked for steps. */
export function ground(seed = 1): Ground {
  const { data } = startBattle();
  const { battleInfo } = data;
  // Templates and rigs have to be registered before the pool and the background are made from them
  // further down.
  Templates.I.add(templates);
  Rigs.I.add(rigs);
  battleInfo.SetInFightHeros([1, 2, 3, 4].map((heroId) => ({ heroId, heroLevel: 1 })));
  battleInfo.AddReport(new BattleRoundReport());
  battleInfo.SetStepNum(99);
  // The same seed gives the same draws, so a test can expect exact boards.
  Chance.I.rules.seed(seed);
  // Effects are over after half a second, and show nothing.
  SceneEffect.Inst().Play = (_cfg, _parent, _at, onGet, onStop) => {
    // Callers still get a node to work on, and their end callback still comes, so whatever waits
    // for an effect goes on.
    onGet?.(new Node());
    if (onStop) Time.I.after(0.5, onStop);
  };
  const root = Stage.I.root.addChild(new Node('scene'));
  root.setPosition(400, 800);
  const HeroRoot = root.addChild(new Node('HeroRoot'));
  const pool = new SmallObjPool(Templates.I.make('battle/HeroObj'), 100, HeroRoot);
  const dynamic = root.add(BattleDynamic);
  // Put in at index 0, before `HeroRoot`, so the pieces are drawn over the background.
  const bg = root.addChild(Templates.I.make('battle/MainSceneBG') as Node, 0).get(MainSceneBG) as MainSceneBG;
  let rests = 0;
  const scene = standIn<BoardScene>({
    node: root,
    dynamic,
    battleInfo,
    battleBG: bg,
    HeroRoot,
    dataModel: standIn<BoardScene['dataModel']>({
      curStage: standIn<BoardScene['dataModel']['curStage']>({ data: battleInfo.curStageCfg as never }),
    }),
    _isCanCtrl: true,
    isStageEndCallback: false,
    CheckRunRunRun: () => {},
    CheckStep: () => void (rests += 1),
    // The piece is cleared before its node returns to the pool, and `CrateHero` hands the same
    // node out again. New pieces can therefore sit on used nodes, as in the game.
    PutHeroNode(hero) {
      hero.Delete();
      pool.Put(hero.node);
    },
    CrateHero: () => HeroRoot.addChild(pool.Get()).get(HeroObj) as HeroObj,
  });
  // Getters, because the values change during a battle: each read asks for the current report, and
  // control is given while the flag is set, nothing is paused and no tween is running.
  Object.defineProperties(scene, {
    report: { get: () => battleInfo.GetCurReport() },
    isCanCtrl: { get: () => scene._isCanCtrl && !battleInfo.isPause && dynamic.IsTweenrCompleted() },
  });
  const board = new BattleBoard(scene);
  putScene(scene, board);
  battleInfo.SetBattleState(BattleState.SanXiao);
  bg.SetInitMap();
  // The board is driven by the engine's step and stands still while the battle is paused.
  Time.I.onStep(Phase.Components, (dt) => battleInfo.isPause || board.update(dt));
  const drawn = (): string[] =>
    Array.from({ length: bg.Row }, (_, at) =>
      Array.from({ length: 6 }, (__, j) => {
        // Row 0 is the lowest, so the count runs down from the top row. Hero 2 at stage 1 reads
        // "21".
        const hero = board.GetHero(bg.Row - 1 - at, j);
        return hero ? `${NAMES[hero.data.hero_id]}${hero.stage}` : '..';
      }).join(' '),
    );
  const settle = (): void => {
    const before = rests;
    // Done when the board accepts a move and has come to rest since the call. A board with nothing
    // to do never reports a rest, so after 30 steps accepting moves is enough.
    for (let step = 0; step < 6000; step++) {
      Time.I.step();
      // An offer of skills pauses the battle and would block it for good. It is dismissed without
      // a choice, the pause is released, and the board is told to mend its cells, which would
      // otherwise stay as they were.
      const [entry] = data.GetSelectSkillList() ?? [];
      if (entry) {
        data.SetSelectSkillList();
        battleInfo.pause.release(PauseReason.Offer);
        board.MendMapCell();
      } else if (board.acceptsMove && (rests > before || step > 30)) return;
    }
    throw new Error(`The board does not come to rest:\n${drawn().join('\n')}`);
  };
  return {
    board,
    data,
    rests: () => rests,
    settle,
    lay(...rows) {
      board.RemoveAllHero();
      // Reversed, so that the last row given becomes row 0 at the bottom.
      [...rows].reverse().forEach((row, i) =>
        row.split(' ').forEach((name, j) => {
          // "21" is hero 2 at stage 1; a lone "o" is index 0 at stage 0. The two points of an
          // empty cell are sorted out by name in the next line.
          const cfg = data.GetHeroBattleCfg(NAMES.indexOf(name[0] ?? 'o'), Number(name[1] ?? 0));
          if (cfg && name !== '..') board.CreteHero2(i, j, cfg);
        }),
      );
    },
    drawn,
    drag(row, column, dx, dy, seconds = 0.1, finger = 1) {
      const { x, y } = bg.GetWorldPos(row, column);
      // One step after each event, so that press, move and release are handled one after another.
      const push = (what: 'touchStart' | 'touchMove' | 'touchEnd', px: number, py: number): void => {
        Input.I.push(what, finger, px, py);
        Time.I.step();
      };
      push('touchStart', x, y);
      // Without a distance no move is sent, which makes the gesture a plain tap held for
      // `seconds`.
      if (dx !== 0 || dy !== 0) push('touchMove', x + dx, y + dy);
      Time.I.run(seconds);
      push('touchEnd', x + dx, y + dy);
    },
  };
}
