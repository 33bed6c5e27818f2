import { Timer } from '../../core/base/Timer';
import { BehaveType } from '../../core/enums/BehaveType';
import { ChannelAgent } from '../../core/host/ChannelAgent';
import { Arrival, type SavedBattle } from '../../core/login/Arrival';
import { isModOpen } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import { Outside } from '../../core/model/Outside';
import { RoleData } from '../../core/model/RoleData';
import { Language } from '../../core/text/Language';
import { report } from '../../engine/Errors';
import { PublicPopupCtrl } from '../../ui/popup/PublicPopupCtrl';
import { ViewManager } from '../../ui/view/ViewManager';
import { LoginCtrl } from './LoginCtrl';

/** Seconds on the home screen before anything comes up by itself. */
const LOOK_AROUND = 1;

/** The login is complete: shows the home screen, or the battle that the player belongs in. */
export function enterGame(): void {
  try {
    const views = ViewManager.Inst();
    // The login screen stays until the battle has covered it.
    if (RoleData.Inst().IsGuide() && Arrival.Inst().TutorialBattle()) return;
    views.CloseView('LoginView');
    const saved = Arrival.Inst().SavedBattle();
    if (saved) offerBattle(saved);
    else Timer.Inst().AddRunTimer(welcome, LOOK_AROUND, 1);
  } catch (error) {
    report(error);
    ChannelAgent.Inst().Behaveious(BehaveType.failBeginGame);
  }
  if (isModOpen(Mod.Arena.View)) Arrival.Inst().AskArena();
}

function offerBattle(saved: SavedBattle): void {
  const dropped = (): void => {
    saved.Drop();
    Arrival.Inst().LeadOn();
  };
  const { ContinueBattleTip } = Language.Battle;
  PublicPopupCtrl.Inst().DialogTips(ContinueBattleTip, () => saved.Continue(), undefined, undefined, dropped);
  showNews();
}

function welcome(): void {
  // The player may have logged out again, or gone into a battle: what is left unsaid comes after the next login.
  if (ViewManager.Inst().IsOpen('LoginView') || Outside.Inst().HasBattle()) return;
  const arrival = Arrival.Inst();
  if (arrival.LeadOn()) return;
  if (!arrival.RushNotice()) arrival.ActivityNotices();
  showNews();
}

/** A new player has enough to look at. */
function showNews(): void {
  if (!RoleData.Inst().isNewRole) LoginCtrl.Inst().AutoTryOpenAnnounce();
}
