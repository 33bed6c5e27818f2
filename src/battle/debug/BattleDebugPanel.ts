/*
 * Builds the panel's rows and runs their actions. Fill picks the actions for the kind of battle,
 * the list hands each to a row, and the row hands its parameter names to a list of inputs. A click
 * goes the other way: it collects the typed numbers in the order of the names and passes them to
 * the action. Parameters of the same name share one stored value, even across actions.
 */
import { Prefskey } from '../../core/storage/Prefskey';
import { BaseItem } from '../../ui/list/BaseItem';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { UiButton } from '../../uikit/UiButton';
import { UiInput } from '../../uikit/UiInput';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { BattleCtrl } from '../state/BattleCtrl';
import { BattleModel } from '../state/BattleEnums';
import { BattleGMList, type BattleGMItemData } from './BattleGMList';

const BORDER = 30;
const ROW = 70;
/** The device remembers what was typed, by the parameter's name. */
const KEY = 'BattleDebugParamItem';

/** A value that an action asks for. */
export class BattleDebugParamItem extends BaseItem {
  override readonly viewNode = nodes({ Text: UiText, Input: UiInput });

  override SetData(name: string): void {
    super.SetData(name);
    const { Text, Input } = this.viewNode;
    UH.SetText(Text, `${name}：`);
    Input.text = Prefskey.GetValue(KEY + name) ?? '0';
    Input.events.on('changed', () => Prefskey.SetValue(KEY + name, Input.text));
  }

  /** 0 for what is no number. */
  get value(): number {
    // Text such as 1.2.3 gives NaN, which would spread through an action's arithmetic; an empty
    // field gives 0 by itself.
    return Number(this.viewNode.Input.text) || 0;
  }
}

/** An action with its parameters. */
export class BattleDebugGMItem extends BaseItem {
  override readonly viewNode = nodes({ ParamList: UiList, Btn: UiButton });

  override SetData(action: BattleGMItemData): void {
    super.SetData(action);
    const { ParamList, Btn } = this.viewNode;
    UH.SetText(Btn, action.btnText);
    ParamList.SetData(action.paramList);
    Btn.onClick(() => {
      // Values are read at the click, so the latest typing counts. A place without an input still
      // yields 0, which keeps the later arguments in position.
      const values = action.paramList.map((_, i) => {
        const one = ParamList.itemAt(i);
        return one instanceof BattleDebugParamItem ? one.value : 0;
      });
      console.log(action.btnText, ...values);
      action.Func(...values);
    });
  }
}

/** The actions that work in the present kind of battle. */
export class BattleDebugPanel extends BaseItem {
  override readonly viewNode = nodes({ List: UiList, BG: UiObject });

  /** Filled when it is first opened. */
  Fill(): void {
    const { List, BG } = this.viewNode;
    if (List.numItems > 0) return;
    const model = BattleCtrl.Inst().battleModel ?? BattleModel.Normal;
    const actions = BattleGMList.filter(({ tags }) => tags.has(model));
    // The list does not scroll, so both must grow with the rows: three actions make the list 210
    // high and the background 240.
    BG.height = BORDER + ROW * actions.length;
    List.height = ROW * actions.length;
    List.SetData(actions);
  }
}
