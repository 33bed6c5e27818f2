import type { StartTables } from '../../core/config/StartTables';
import { FunAct } from '../../core/mod/FunAct';
import { FunOpen } from '../../core/mod/FunOpen';
import { Outside } from '../../core/model/Outside';
import { Language } from '../../core/text/Language';
import { LH } from '../../core/text/LH';
import { tween, type Tween } from '../../engine/Tween';
import { UiButton } from '../../uikit/UiButton';
import { UiText } from '../../uikit/UiText';
import { UIEffectShow } from '../effect/UIEffectShow';
import { EGLoader } from '../res/EGLoader';
import { UH } from '../res/UIHelper';
import { BaseView } from '../view/BaseView';
import { nodes } from '../view/nodes';
import { popup } from '../view/popup';
import { ViewMask } from '../view/ViewLayer';

type FunOpenRow = StartTables['CfgFunOpen']['funopen'][number];

/** The light behind the picture. */
const SHINE = 1208018;
const FLIGHT = 0.3;
/** Where a flight begins, and where the groups of buttons are: x, and y down from the upper edge. */
const START = { x: 400, y: 750 };
const TARGET_X = { 1: 720, 2: 50, 3: 100 } as const;
const MENU_Y = 1500;
const FIRST_BUTTON_Y = 300;
const BUTTON_GAP = 120;

/** A part of the game has opened to the player. When the notice is closed, it flies to its button. */
@BaseView.registView
export class FunUnlockView extends BaseView {
  override readonly viewRegcfg = popup('FunUnlock', 'FunUnlockView', { ViewMask: ViewMask.BgBlock, ShowAnim: false });
  override readonly viewNode = nodes({ Icon: EGLoader, Name: UiText, BtnClose: UiButton, Light: UIEffectShow });
  private flight: Tween | undefined;

  override InitData(row: FunOpenRow): void {
    const { Icon, Name, BtnClose } = this.viewNode;
    const target = FunAct.find(({ mod_key }) => mod_key === row.client_id);
    if (target) UH.SpriteName(Icon, 'FunUnlock', target.icon);
    UH.SetText(Name, `${LH.GetLangCfgStrById(row.name)} ${Language.FunOpen.unlock}`);
    BtnClose.onClick(() => this.leave(row.client_id, target?.type));
  }

  override OpenCallBack(): void {
    this.viewNode.Light.PlayEff(SHINE);
  }

  override CloseCallBack(): void {
    this.flight?.kill();
  }

  private leave(modKey: number, type: 1 | 2 | 3 | undefined): void {
    if (this.flight) return;
    const place = type ? Outside.Inst().ActButtons(type).indexOf(modKey) : -1;
    if (!type || (place < 0 && type !== 3)) {
      this.finish(modKey);
      return;
    }
    const { view } = this;
    const from = { x: view.x, y: view.y };
    const way = {
      x: TARGET_X[type] - START.x,
      y: (type === 3 ? MENU_Y : FIRST_BUTTON_Y + BUTTON_GAP * place) - START.y,
    };
    view.setPivot(0.5, 0.5);
    view.setScale(0.9);
    this.flight = tween({
      from: START.x,
      to: TARGET_X[type],
      time: FLIGHT,
      onUpdate: (x) => {
        const part = Math.round(((x - START.x) / way.x) * 100) / 100;
        view.setScale(1 - part);
        view.setPosition(from.x + part * way.x, from.y + part * way.y);
      },
      onDone: () => this.finish(modKey),
    });
  }

  private finish(modKey: number): void {
    this.closeView();
    Outside.Inst().ActButtonsChanged();
    FunOpen.Inst().OnFunOpenViewChange(modKey);
  }
}
