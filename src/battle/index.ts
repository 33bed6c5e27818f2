/**
 * Reads every class that tables or models choose by a number, so that it has registered itself before the first battle.
 * The build finds the plants; whoever writes another such class adds its file here.
 */
import './fight/monsterSkills';
import './state/specialCells';
import './scene/StartBattleAction';
import './fight/all';
import '#plants';
