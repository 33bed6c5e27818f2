import { RoleData } from '../../core/model/RoleData';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { BaseItem, BaseItemGB } from '../../ui/list/BaseItem';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { RedPoint } from '../../ui/view/RedPoint';
import { AvatarData } from '../../ui/widget/cell/avatars';
import { HeadItem } from '../../ui/widget/cell/HeadItem';
import { UiText } from '../../uikit/UiText';
import { MainData } from './MainData';

/** A button with a red dot of its own. */
export class MainViewSignButton extends BaseItemGB {
  override readonly viewNode = nodes({ RedPoint });
}

/** Folds a column of activities; its dot speaks for those that are not seen. */
export class MainViewListGButton extends MainViewSignButton {
  SetFolded(folded: boolean): void {
    this.setPage('fold', folded ? 1 : 0);
  }
}

/** The player's head, name and level. */
export class MainViewRoleInfoButton extends BaseItemGB {
  override readonly viewNode = nodes({ HeadShow: HeadItem, NameShow: UiText });

  FlushShow(): void {
    const role = RoleData.Inst();
    UH.SetText(this.viewNode.NameShow, role.InfoRoleName);
    this.viewNode.HeadShow.SetData(
      new AvatarData(role.InfoRoleHeadPicId, role.InfoRoleLevel, role.InfoRoleHeadChar, role.InfoRoleHeadFrame),
    );
  }
}

/** What the next battle pays more. */
export class MainViewAdItem extends BaseItem {
  override readonly viewNode = nodes({ GoldShow: UiText, PassShow: UiText });

  FlushShow(): void {
    const { CfgSettlementOtherPramGold: gold, CfgSettlementOtherPramPass: pass } = MainData.Inst();
    UH.SetText(this.viewNode.GoldShow, Format(Language.MainFB.AddShow, 1 + gold / 10000));
    UH.SetText(this.viewNode.PassShow, Format(Language.MainFB.AddShow, 1 + pass / 10000));
  }
}
