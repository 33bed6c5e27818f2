/** Reads the battles beside the match-3 one, so that they have registered their scenes, start actions and controls. */
import './arena/battle/StartArenaBattleAction';
import './defence/DefenseCtrl';
import './defence/StartDefBattleAction';
