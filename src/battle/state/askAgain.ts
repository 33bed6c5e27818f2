/*
 * Opens a window with two ways on: send the same request again, or drop it and run the caller's
 * leave. The network failure is noted only when this call gets as far as opening the window.
 */
import type { PB_CSBattleRet } from '#proto';
import { BehaveType } from '../../core/enums/BehaveType';
import { Outside } from '../../core/model/Outside';
import { classOf } from '../../core/net/MsgId';
import { NetManager } from '../../core/net/NetManager';
import { Language } from '../../core/text/Language';
import { BreakLineInfo } from '../../ui/popup/BreakLineInfo';
import { BreakLineView } from '../../ui/popup/BreakLineView';
import { ViewManager } from '../../ui/view/ViewManager';

/** The server has not confirmed a result: the player sends it again, or leaves the battle as it is. */
export function askAgain(request: PB_CSBattleRet, leave: () => void): void {
  const views = ViewManager.Inst();
  // One window at a time: while it is open, a further call is ignored, and its request and leave
  // are not attached.
  if (views.IsOpen(BreakLineView)) return;
  const { diffNet, noNet, confim, cencel } = Language.BreakLIne;
  const view = views.OpenView(
    BreakLineView,
    BreakLineInfo.Create({ title: diffNet, tip: noNet, str_tautology: confim, str_close: cencel }),
  );
  view?.setOnBtnTautology(() => NetManager.Inst().SendProtoBuf(request));
  view?.setOnBtnClose(() => {
    // The resend is cleared by the request's class before leave runs.
    NetManager.Inst().cleanReSend(classOf(request));
    leave();
  });
  Outside.Inst().Behaveious(BehaveType.networkFail);
}
