import '../../src/battle';
import type { HeroObj } from '../../src/battle/board/HeroObj';
import { BattleScene } from '../../src/battle/scene/BattleScene';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState } from '../../src/battle/state/BattleEnums';
import { SelectSkillAction } from '../../src/battle/state/SelectSkillAction';
import { SceneType } from '../../src/core/enums/Battle';
import { wait } from '../look/views';
import { giveEntries } from './entries';
import type { Piece } from './Skirmish';

/** In a page: lets time pass until something has happened. */
export async function until(met: () => boolean): Promise<void> {
  for (let i = 0; i < 3600; i++) {
    if (met()) return;
    await wait(0);
  }
  throw new Error('That does not happen within a minute.');
}

/** In a page: the first fight of a battle, with these pieces among seedlings. No offer interrupts it. */
export async function stagedFight(
  pieces: readonly Piece[],
  entries: readonly number[],
): Promise<{ scene: BattleScene; heroes: HeroObj[] }> {
  const ctrl = BattleCtrl.Inst();
  const before = ctrl.battleScene;
  ctrl.ExitBattle(false);
  ctrl.EnterBattle(1, SceneType.Main);
  const data = BattleData.Inst();
  let scene = ctrl.battleScene;
  while (scene === before || !(scene instanceof BattleScene && scene.isLoaded)) {
    await wait(0.2);
    scene = ctrl.battleScene;
  }
  const { board, battleInfo } = scene;
  await until(() => {
    // What was kept of a lost battle comes first.
    const [kept] = data.GetSelectSkillList() ?? [];
    if (kept) ctrl.PushAction(SelectSkillAction.Create(kept));
    return board.acceptsMove;
  });
  giveEntries(entries);
  battleInfo.skillAttri.monsterExpPercent = 0;
  for (const hero of board.all()) {
    const [heroId = 0, stage = 0] = pieces.find(([, , i, j]) => i === hero.i && j === hero.j) ?? [pieces[0]?.[0]];
    const row = data.GetHeroBattleCfg(heroId, stage);
    if (row) hero.SetData(row);
  }
  scene.CheckStep(0);
  await until(() => battleInfo.GetBattleState() === BattleState.Figth);
  return { scene, heroes: board.all((hero) => hero.stage > 0) };
}
