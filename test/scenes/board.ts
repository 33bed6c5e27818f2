/*
 * Shows the merge board in chosen states. Every scene starts from board(), which seeds the random
 * source, enters the battle and waits for the pieces to rest. The scenes then change pieces or
 * background directly and stop after a short wait. Since the start is seeded, positions such as
 * row 3 or cell 2, 2 can be named outright.
 */
import { gardenId } from '../../config/gardens';
import '../../src/battle';
import { DIRECTIONS } from '../../src/battle/board/SanXiaoLogic';
import { BattleScene } from '../../src/battle/scene/BattleScene';
import { CfgCoinData, HeroAnimationRemind } from '../../src/battle/state/BattleConst';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { HeroAnimationType } from '../../src/battle/state/BattleEnums';
import { SelectSkillAction } from '../../src/battle/state/SelectSkillAction';
import { Cfg } from '../../src/core/config/Cfg';
import { SceneType } from '../../src/core/enums/Battle';
import { Chance } from '../../src/engine/Random';
import { wait } from '../../tools/look/views';

/** A battle of the main line, with its board at rest. */
async function board(stage = 1): Promise<BattleScene> {
  BattleCtrl.Inst().ExitBattle();
  // Seeded after the old battle is left and before the new one begins, so that the new board is
  // dealt from the same numbers.
  Chance.I.rules.seed(3);
  BattleCtrl.Inst().EnterBattle(stage, SceneType.Main);
  // Tries for about 20 s. An entry on offer is taken along the way, because a waiting choice can
  // hold the board up.
  for (let i = 0; i < 200; i++) {
    await wait(0.1);
    const scene = BattleCtrl.Inst().battleScene;
    if (scene instanceof BattleScene && scene.isLoaded && scene.board.acceptsMove) return scene;
    const [entry] = BattleData.Inst().GetSelectSkillList() ?? [];
    if (entry) BattleCtrl.Inst().PushAction(SelectSkillAction.Create(entry));
  }
  throw new Error('The board does not come to rest.');
}

export const start = () => board();

/** The first pieces are on their way. */
export const arrival = async () => {
  const scene = await board();
  // Clears the rows with an index above 2, so that MendMapCell has places to fill. The pause after
  // 0.15 s catches the new pieces on their way.
  for (const hero of scene.board.all((one) => one.i > 2)) scene.board.RemoveHero(hero);
  scene.board.MendMapCell();
  await wait(0.15);
  scene.dynamic.PauseAll(true);
};

/** A late board: every stage of four heroes, and all else that can stand there. */
export const stages = async () => {
  const { board: pieces } = await board(12);
  const rows = Cfg.CfgHero?.battle_info ?? [];
  for (const hero of pieces.all((one) => one.i >= 0)) {
    const id = [1, 2, 3, 4, 7, 13][hero.j];
    // The column picks the hero and both indices pick the stage, so neighbours differ. Row 2,
    // column 3 gives hero 4 at stage (2 + 9) % 7 = 4. Where no such row exists, a coin piece for
    // that column is used, or else the piece keeps its data.
    const stage = (hero.i + hero.j * 3) % 7;
    hero.SetData(rows.find((row) => row.hero_id === id && row.stage === stage) ?? CfgCoinData[hero.j] ?? hero.data);
  }
  await wait(3);
};

export const bosses = async () => {
  const scene = await board();
  scene.battleBG.SetBossRange([1, 4]);
};

export const box = async () => {
  const scene = await board();
  const { board: pieces } = scene;
  // Puts coin pieces of stage 1, 2 and 3 into the first three columns of row 3. The middle one is
  // entered in boxes, which HandleBoxList then works through. A missing piece or row skips that
  // place alone.
  [1, 2, 3].forEach((stage, at) => {
    const old = pieces.GetHero(3, at);
    const [row] = CfgCoinData.filter((one) => one.stage === stage);
    if (!old || !row) return;
    pieces.RemoveHero(old);
    const made = pieces.CreteHero2(3, at, row);
    if (at === 1) pieces.boxes.add(made);
  });
  pieces.HandleBoxList();
  await wait(0.35);
};

export const fight = async () => {
  const scene = await board();
  scene.CheckStep(0);
  await wait(6);
};

export const hints = async () => {
  const scene = await board();
  const found = scene.board.sanxiao.GetRemindCell();
  // The animation follows the direction of the hinted move, with Await where none is listed for
  // it.
  if (found) found.hero.PlayAnimation(HeroAnimationRemind[found.dir] ?? HeroAnimationType.Await);
  scene.board.OnTouchSingleHero(scene.GetHero(2, 2) ?? undefined);
  await wait(0.25);
};

export const merge = async () => {
  const scene = await board();
  const { board: pieces } = scene;
  const found = pieces.sanxiao.GetRemindCell();
  if (!found) return;
  // The direction becomes an offset in rows and columns, which leads to the neighbour to swap
  // with. The check for matches runs as the swap's callback, and the scene returns without waiting
  // for it.
  const [row, column] = DIRECTIONS[found.dir] ?? [0, 0];
  const other = scene.GetHero(found.hero.i + row, found.hero.j + column);
  if (other) pieces.SwapHero(found.hero, other, () => pieces.CheckSanXiao());
};

/** Another garden under the same board. */
const garden = (id: number) => async () => {
  const { battleBG } = await board();
  const row = BattleData.Inst().GetSceneBGCfg(id);
  if (!row) return;
  battleBG.SetData(row);
  // LoadIcon reports through a callback, so it is wrapped in a promise: the map is set up after
  // the new garden's picture has loaded.
  await new Promise<void>((done) => battleBG.LoadIcon(done));
  battleBG.SetInitMap();
};

export const night = garden(gardenId('moonlit'));
export const snow = garden(gardenId('snow'));
export const desert = garden(gardenId('canyon'));
