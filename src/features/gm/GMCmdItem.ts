/*
 * Works the testers' panel: the toggle unfolds it, and each row hands its key and the texts of its
 * fields to `runCommand`. The free input goes straight to `GMCmdCtrl` instead. `Built` holds the
 * current panel, so that a row can fold it without a reference of its own.
 */
import { Singleton } from '../../core/base/Singleton';
import { LoginData } from '../../core/login/LoginData';
import { PackageData } from '../../core/start/PackageData';
import { BaseItem } from '../../ui/list/BaseItem';
import { UH } from '../../ui/res/UIHelper';
import { nodes, slots } from '../../ui/view/nodes';
import { UiButton } from '../../uikit/UiButton';
import { UiInput } from '../../uikit/UiInput';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { GMCmdConfig, type GMCommand } from './GMCmdConfig';
import { GMCmdCtrl } from './GMCmdCtrl';
import { runCommand } from './runCommand';

export class GMParamItem extends BaseItem {
  override readonly viewNode = nodes({ Label: UiText, Input: UiInput });

  /** "label:value"; without a text the slot is hidden. */
  override SetData(param: string | undefined): void {
    super.SetData(param);
    // A text without ":" leaves the value empty, and parts after a second ":" are dropped.
    const [label = '', value = ''] = param?.split(':') ?? [];
    this.visible = param !== undefined;
    UH.SetText(this.viewNode.Label, label);
    this.viewNode.Input.text = value;
  }
}

export class GMItem extends BaseItem {
  override readonly viewNode = nodes({ Btn: UiButton, Param: slots(GMParamItem, 3) });
  private key = '';

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.Btn.onClick(() => {
      const params = this.viewNode.Param.filter((slot) => slot.visible).map((slot) => slot.viewNode.Input.text);
      // One empty field stops the command. Hidden slots are left out first, since their emptied
      // inputs would block every command with fewer than three params.
      if (params.includes('')) return;
      runCommand(this.key, params);
      // What the arena shows would lie below the panel.
      if (this.key === 'GMArenaAddScore') GMCmdItem.debugPanel?.Hide();
    });
  }

  override SetData(command: GMCommand): void {
    super.SetData(command);
    this.key = command.key;
    this.viewNode.Btn.text = command.name;
    // Runs over the slots, not the params: a slot past the last param gets undefined and hides.
    for (const [at, slot] of this.viewNode.Param.entries()) slot.SetData(command.params[at]);
  }
}

class Built extends Singleton {
  panel: GMCmdItem | undefined;
}

/** The testers' panel. Players see nothing of it. */
export class GMCmdItem extends BaseItem {
  override readonly viewNode = nodes({
    BtnToggle: UiButton,
    Panel: UiObject,
    Input: UiInput,
    BtnSend: UiButton,
    BtnTest: UiButton,
    List: UiList,
  });

  static get debugPanel(): GMCmdItem | undefined {
    return Built.Inst().panel;
  }

  override onConstruct(): void {
    super.onConstruct();
    const { BtnToggle, Panel, Input, BtnSend, BtnTest, List } = this.viewNode;
    this.Hide();
    BtnToggle.visible = BtnTest.visible = PackageData.Inst().getIsDebug() || LoginData.IsWhite();
    // For others the panel stays folded, without listeners, and `debugPanel` does not point to it.
    if (!BtnToggle.visible) return;
    Built.Inst().panel = this;
    BtnToggle.onClick(() => {
      // The rows are made at the first opening only.
      if (List.numItems === 0) List.SetData(GMCmdConfig.List);
      Panel.visible = !Panel.visible;
    });
    BtnSend.onClick(() => {
      // 'additem:40000 100' gives the key additem and the params '40000 100'. The client's own
      // actions in `runCommand` are not run.
      const [key, params = ''] = Input.text.split(':');
      if (key) GMCmdCtrl.Inst().SendGMCommand(key, params);
    });
    BtnTest.onClick(() => GMCmdCtrl.Inst().TestFunction(Input.text));
  }

  Hide(): void {
    this.viewNode.Panel.visible = false;
  }

  override onDestroy(): void {
    // A newer panel may have registered already, and its entry must stay.
    if (Built.Inst().panel === this) Built.Inst().panel = undefined;
    super.onDestroy();
  }
}
