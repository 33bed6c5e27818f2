import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState } from '../../src/battle/state/BattleEnums';
import { start as startGame } from '../../src/main';
import { fixChance, nextMove as moveAtHome } from '../../test/support/playerAtHome';
import { nextMove as firstMove } from '../../test/support/playerInPage';
import { count, held } from './inPage';

const hooks = {
  held,
  firstMove,
  moveAtHome,
  isTutorial: () => BattleData.Inst().IsGuide(),
  isFight: () => BattleData.Inst().battleInfo.GetBattleState() === BattleState.Figth,
};

declare global {
  var phone: typeof hooks;
}

/** The game's own program, and a few questions that can be put to it. */
export async function start(): Promise<void> {
  count();
  await startGame();
  fixChance(13);
  globalThis.phone = hooks;
}
