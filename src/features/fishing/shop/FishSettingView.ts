import { ROLE_SETTING_TYPE } from '../../../core/enums/Role';
import { RoleData } from '../../../core/model/RoleData';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes, slots } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../../uikit/UiButton';
import { FishData, isToggleOn } from '../FishData';

/** When automatic fishing stops, and the button that starts it. */
@BaseView.registView
export class FishSettingView extends BaseView {
  override readonly viewRegcfg = popup('FishSetting');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    Toggle: slots(UiButton, 4),
    BtnStart: UiButton,
    BtnStop: UiButton,
  });

  override InitData(): void {
    const { Board, Toggle, BtnStart, BtnStop } = this.viewNode;
    const data = FishData.Inst();
    Board.SetData(new BoardData(this));
    Toggle.forEach((box, toggle) => {
      const setting = ROLE_SETTING_TYPE.SettingFishStart + toggle;
      box.selected = isToggleOn(toggle);
      box.onClick(() => RoleData.Inst().ChangeRoleSystemSetInfo(setting, Number(isToggleOn(toggle))));
    });
    for (const button of [BtnStart, BtnStop])
      button.onClick(() => {
        this.closeView();
        data.AutoFish();
      });
    this.AddSmartDataCare(data.FlushData, () => this.InitUI(), 'IsAutoFish');
  }

  override InitUI(): void {
    const { IsAutoFish } = FishData.Inst().FlushData;
    this.viewNode.BtnStart.visible = !IsAutoFish;
    this.viewNode.BtnStop.visible = IsAutoFish;
  }
}
