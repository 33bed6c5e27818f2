/*
 * Wires the menu's buttons to their screens and keeps the red dots counted. A press closes the
 * menu first and then opens the target. One count function writes all three dots; a
 * RemindGroupMonitor for Mod.MainOther takes it as its callback, and handleCollector holds that
 * monitor.
 */
import { Mod } from '../../core/mod/Mod';
import { RemindCtrl } from '../../core/remind/RemindCtrl';
import { RemindGroupMonitor } from '../../core/remind/RemindGroupMonitor';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { RedPoint } from '../../ui/view/RedPoint';
import { ViewManager } from '../../ui/view/ViewManager';
import { UiButton } from '../../uikit/UiButton';
import { MailData } from '../mail/MailData';
import { SettingUsertServeData } from '../userServe/SettingUsertServeData';

/** The menu behind the home screen's "more" button. */
@BaseView.registView
export class MainOtherView extends BaseView {
  override readonly viewRegcfg = popup('MainOther');
  override readonly viewNode = nodes({
    BtnMail: UiButton,
    BtnSetting: UiButton,
    BtnInvite: UiButton,
    MailRed: RedPoint,
    SettingRed: RedPoint,
    InviteRed: RedPoint,
  });

  override InitData(): void {
    const { BtnMail, BtnSetting, BtnInvite, MailRed, SettingRed, InviteRed } = this.viewNode;
    const views = ViewManager.Inst();
    // Wraps an opener so that the entries all leave the menu the same way. The opener runs at the
    // press, not when the button is wired, so AutoMail is asked for its view key at that moment.
    const leadsTo = (open: () => unknown) => (): void => {
      this.closeView();
      open();
    };
    BtnMail.onClick(leadsTo(() => views.OpenViewByKey(MailData.Inst().AutoMail())));
    BtnSetting.onClick(leadsTo(() => views.OpenView('SettingView')));
    BtnInvite.onClick(leadsTo(() => views.OpenView('InviteFriendView')));
    const count = (): void => {
      MailRed.SetNum(RemindCtrl.Inst().GetRemindNum(Mod.Mail.View));
      InviteRed.SetNum(RemindCtrl.Inst().GetRemindNum(Mod.InviteFriend.View));
      // This number comes from SettingUsertServeData and not from RemindCtrl, but it is renewed
      // together with the other two.
      SettingRed.SetNum(SettingUsertServeData.Inst().GetRedNumKf());
    };
    this.handleCollector.Add(RemindGroupMonitor.Create(Mod.MainOther, count));
  }
}
