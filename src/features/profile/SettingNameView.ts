/*
 * Takes a new name, checks it and sends it; the first change is free, later ones cost an item.
 * onTyped keeps the last valid text, and confirm sends that text only if refusal finds nothing
 * against it. The popup stays open after sending and closes when the role's count of renames has
 * grown.
 */
import { CommonId } from '../../core/enums/Items';
import { Views } from '../../core/mod/Views';
import { Item } from '../../core/model/Item';
import { RoleCtrl } from '../../core/model/RoleCtrl';
import { RoleData } from '../../core/model/RoleData';
import { Language } from '../../core/text/Language';
import { ChatFilter } from '../../core/util/ChatFilter';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../uikit/UiButton';
import { UiInput } from '../../uikit/UiInput';

/**
 * The empty text matches too, so clearing the field also clears enterName; otherwise the previous
 * name would stay behind. refusal turns the empty name down later.
 */
const NAME = /^[A-Za-z0-9·._-]{0,10}$/;

@BaseView.registView
export class SettingNameView extends BaseView {
  override readonly viewRegcfg = popup('SettingName');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    InputField: UiInput,
    BtnConfirm1: UiButton,
    BtnConfirm2: UiButton,
  });
  /** The last valid text that was typed. */
  private enterName = '';
  /**
   * Length of the raw text at the last change, by which onTyped tells typing from deleting.
   */
  private typedLength = 0;

  override InitData(): void {
    const role = RoleData.Inst();
    const { Board, InputField, BtnConfirm1, BtnConfirm2 } = this.viewNode;
    Board.SetData(new BoardData(this));
    InputField.events.on('changed', () => this.onTyped(InputField.text));
    // Noted once at opening as the mark to compare with: opened at 2, the popup ignores updates
    // that still say 2 and closes at 3.
    const renames = role.InfoRoleNameNum;
    const [price] = role.CfgPlayerLevelOtherNameItem();
    BtnConfirm1.visible = renames > 0;
    BtnConfirm2.visible = renames === 0;
    BtnConfirm1.text = `x${price?.num ?? 0}`;
    UH.GoldIcon(BtnConfirm1, price?.item_id ?? CommonId.Diamond);
    for (const button of [BtnConfirm1, BtnConfirm2]) button.onClick(() => this.confirm());
    // The role changes for many reasons, such as stamina that comes back.
    const onRole = (): void => {
      if (role.InfoRoleNameNum <= renames) return;
      Views.Inst().Center(Language.SettingName.tip);
      this.closeView();
    };
    this.AddSmartDataCare(role.FlushData, onRole, 'FlushRoleInfo');
  }

  /**
   * Ten letters are stored as they come. The eleventh is not, and gives no hint since 11 is no
   * multiple of 3; the twelfth shows it. Deleting shows none, as the text has to grow.
   */
  private onTyped(text: string): void {
    const { length } = text;
    // A phone's keyboard puts a blank behind each word.
    const name = text.trim();
    if (NAME.test(name)) this.enterName = name;
    // Not at every key.
    else if (length > this.typedLength && (length % 3 === 0 || length < 2))
      Views.Inst().Center(Language.SettingName.TipName);
    this.typedLength = length;
  }

  /**
   * With `Ann!` in the field, enterName is still `Ann`: the first tap shows the hint and puts
   * `Ann` into the field, and the second can send it.
   */
  private confirm(): void {
    const { InputField } = this.viewNode;
    // What was typed is not a name: the player sees what is left of it, and takes that with the next tap.
    const refusal = InputField.text.trim() === this.enterName ? this.refusal() : Language.SettingName.TipName;
    InputField.text = this.enterName;
    if (refusal) Views.Inst().Center(refusal);
    else RoleCtrl.Inst().SendOutUserInfo(this.enterName, RoleData.Inst().InfoRoleHeadChar, false);
  }

  /**
   * Gives the first reason against the name, or undefined for none. The price counts only after
   * the first rename.
   */
  private refusal(): string | undefined {
    const role = RoleData.Inst();
    if (this.enterName === '') return Language.SettingName.Name;
    if (ChatFilter.IsIllegal(this.enterName)) return Language.RoleInfo.IllegalContent;
    // Without a configured price, num is 0, which a count of 0 already meets.
    const { item_id = 0, num = 0 } = role.CfgPlayerLevelOtherNameItem()[0] ?? {};
    const isLacking = role.InfoRoleNameNum > 0 && Item.GetNum(item_id) < num;
    return isLacking ? Item.GetName(item_id) + Language.Common.NotHasTip : undefined;
  }
}
