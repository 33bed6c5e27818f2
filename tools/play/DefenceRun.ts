/*
 * Enters a tower defence battle and then plays it from the step callback inherited from SeededRun,
 * which calls the player's turn once per step while the battle is loaded and undecided. A card
 * offer is answered in the step it appears; placing heroes and starting the fight wait for the
 * pace.
 */
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import type { BattleSaveData } from '../../src/battle/state/BattleSave';
import { SelectSkillAction } from '../../src/battle/state/SelectSkillAction';
import { SceneType } from '../../src/core/enums/Battle';
import { HeroData } from '../../src/core/model/HeroData';
import { defenceScene } from '../../src/modes/defence/DefBattleScene';
import { strongestFirst } from '../../src/modes/HeroCard';
import { SeededRun } from './SeededRun';

/** Steps between two things that the player does. */
const PACE = 10;

/** A tower defence whose player fills the pots in the list's order, takes the first card and is not revived. */
export class DefenceRun extends SeededRun {
  constructor(seed: number, save?: BattleSaveData) {
    // A saved battle gets no seed, so the run leaves chance as it finds it.
    super(save ? undefined : seed);
    if (!BattleCtrl.Inst().EnterBattle(1, SceneType.Defense, save)) throw new Error('The tower defence is refused.');
  }

  protected override act(): void {
    const scene = defenceScene();
    const data = BattleData.Inst();
    const [entry] = data.GetSelectSkillList() ?? [];
    data.battleInfo.remainResurgence = 0;
    if (entry) return BattleCtrl.Inst().PushAction(SelectSkillAction.Create(entry));
    if (!scene?.isCanCtrl || this.step % PACE !== 0) return;
    const waiting = HeroData.Inst().HeroList.filter((hero) => !scene.IsInScene(hero));
    const [next] = strongestFirst(waiting, ({ heroLevel }) => heroLevel);
    // One hero per turn: with three waiting and room for all, steps 10, 20 and 30 place them and
    // step 40 starts the fight. A refused hero starts it too.
    if (next && scene.PutHero(next)) return;
    scene.SetInFightHeros();
    scene.StartGame();
  }
}
