/*
 * Decides what a row of the testers' panel does. A key in `CLIENT_COMMANDS` is handled here and
 * goes no further; one in `BEFORE_SENDING` acts here first and is then sent; other keys are only
 * sent. Params arrive as typed text, so each action converts its own.
 */
import { BattleCtrl } from '../../battle/state/BattleCtrl';
import { Timer } from '../../core/base/Timer';
import { SceneType } from '../../core/enums/Battle';
import { CommonId } from '../../core/enums/Items';
import { Views } from '../../core/mod/Views';
import { LanguageToType, LH } from '../../core/text/LH';
import { ArenaCtrl } from '../../modes/arena/ArenaCtrl';
import { GuideCtrl } from '../../ui/guide/GuideCtrl';
import { ViewManager } from '../../ui/view/ViewManager';
import { ViewRegistry } from '../../ui/view/ViewRegistry';
import { LoseTempleCtrl } from '../temple/LoseTempleCtrl';
import { GMCmdCtrl } from './GMCmdCtrl';

type Action = (...params: string[]) => void;

const STRONG_STAGE = 30;
const CLOSE_DELAY = 0.2;

/** Commands that the server never hears of. */
export const CLIENT_COMMANDS: Readonly<Record<string, Action>> = {
  closeGm() {
    const close = (): void => {
      Views.Inst().CloseView('TopLayerView');
      Views.Inst().CloseView('BattleDebugView');
    };
    Timer.Inst().AddRunTimer(close, CLOSE_DELAY, 1);
  },
  ReadBattleFile: () => void BattleCtrl.Inst().InputFile(),
  LoseTemple: () => LoseTempleCtrl.Inst().SendLoseStart(1),
  EndBattle(win, scene, round) {
    BattleCtrl.Inst().isSaveChack = false;
    // A win keeps round 0, while a loss counts at least round 1: '0' becomes 1.
    BattleCtrl.Inst().SendBattleRet(win === '1', SceneType.Main, Math.max(Number(round), win === '1' ? 0 : 1), [
      Number(scene),
    ]);
  },
  EnterBattle: (stage) => BattleCtrl.Inst().EnterBattle(Number(stage), SceneType.Main),
  Guide: (id) => GuideCtrl.Inst().Start(Number(id)),
  StopGuide: () => GuideCtrl.Inst().ForceStop(),
  // Does nothing, but its entry keeps the key from being sent to the server.
  BattleDebugCollider() {},
};

/** What the client does itself before such a command goes to the server. */
const BEFORE_SENDING: Readonly<Record<string, Action>> = {
  OpenView(name) {
    // Only a registered key is opened; with another name nothing opens, yet the command is still
    // sent.
    const view = ViewRegistry.Inst().keys.find((key) => key === name);
    if (view) ViewManager.Inst().openUnchecked(view);
  },
  OpenViewByKey: (key = '') => ViewManager.Inst().OpenViewByKey(key),
  // Only '2' selects English; other values select Chinese.
  langswitch: (type) => (LH.LangType = LanguageToType[type === '2' ? 'en' : 'zh'] ?? 0),
  GMArenaAddScore: () => (ArenaCtrl.Inst().isOpenArenaChange = true),
  settask() {
    // Reports a won stage 30 and asks for 10000 of each of three items, before `runCommand` sends
    // settask itself.
    BattleCtrl.Inst().SendBattleRet(true, SceneType.Main, 0, [STRONG_STAGE]);
    for (const id of [CommonId.Gold, CommonId.Diamond, CommonId.Exp])
      GMCmdCtrl.Inst().SendGMCommand('additem', `${id} 10000`);
  },
};

/** Does what a row of the testers' panel stands for. */
export function runCommand(key: string, params: readonly string[]): void {
  const own = CLIENT_COMMANDS[key];
  if (own) return own(...params);
  BEFORE_SENDING[key]?.(...params);
  // The params travel as one text: 40000 and 100 become '40000 100'.
  GMCmdCtrl.Inst().SendGMCommand(key, params.join(' '));
}
