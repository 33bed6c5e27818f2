import '../../src/battle';
import { BattleScene } from '../../src/battle/scene/BattleScene';
import { HeroAnimationRemind } from '../../src/battle/state/BattleConst';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { HeroAnimationType } from '../../src/battle/state/BattleEnums';
import { SceneType } from '../../src/core/enums/Battle';
import { wait } from '../../tools/look/views';

/** A battle of the main line, with its board at rest. */
async function board(stage = 1): Promise<BattleScene> {
  BattleCtrl.Inst().ExitBattle();
  BattleCtrl.Inst().EnterBattle(stage, SceneType.Main);
  for (let i = 0; i < 200; i++) {
    await wait(0.1);
    const scene = BattleCtrl.Inst().battleScene;
    if (scene instanceof BattleScene && scene.isLoaded && scene.board.acceptsMove) return scene;
  }
  throw new Error('The board does not come to rest.');
}

export const start = () => board();

export const hints = async () => {
  const scene = await board();
  const found = scene.board.sanxiao.GetRemindCell();
  if (found) found.hero.PlayAnimation(HeroAnimationRemind[found.dir] ?? HeroAnimationType.Await);
  scene.board.OnTouchSingleHero(scene.GetHero(2, 2) ?? undefined);
  await wait(0.25);
};

export const merge = async () => {
  const scene = await board();
  const { board: pieces } = scene;
  const found = pieces.sanxiao.GetRemindCell();
  if (!found) return;
  const [row, column] = [[0, 0], [1, 0], [1, 1], [0, 1], [-1, 1], [-1, 0], [-1, -1], [0, -1], [1, -1]][found.dir] ?? [0, 0];
  const other = scene.GetHero(found.hero.i + (row ?? 0), found.hero.j + (column ?? 0));
  if (other) pieces.SwapHero(found.hero, other, () => pieces.CheckSanXiao());
  await wait(0.33);
};
