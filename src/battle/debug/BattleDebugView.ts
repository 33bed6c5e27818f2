/*
 * Wires the tester's buttons to the running battle. Handlers and the visibility of the merging
 * button are set in InitData, while the scene's type and id are written when the view opens. Each
 * handler looks up the battle at the moment of the click instead of keeping a reference, so it
 * acts on the scene that is current then.
 */
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { ViewLayer } from '../../ui/view/ViewLayer';
import { UiButton } from '../../uikit/UiButton';
import { UiText } from '../../uikit/UiText';
import { BattleTweenerType } from '../fight/BattleTweenerType';
import { BattleScene } from '../scene/BattleScene';
import { BattleCtrl } from '../state/BattleCtrl';
import { BattleData } from '../state/BattleData';
import { BattleModel, BattleState } from '../state/BattleEnums';
import { BattleDebugData } from './BattleDebugData';
import { BattleDebugGMItem, BattleDebugPanel, BattleDebugParamItem } from './BattleDebugPanel';

/** For testers: stops the monsters, ends the merging, writes the save, and opens a panel of further actions. */
@BaseView.registView
export class BattleDebugView extends BaseView {
  override readonly viewRegcfg = {
    UIPackName: 'BattleDebug',
    ViewName: 'BattleDebugView',
    LayerType: ViewLayer.Top,
  };
  override readonly viewNode = nodes({
    HeroAttackBtn: UiButton,
    MonsterAttackBtn: UiButton,
    JumpBtn: UiButton,
    OpenBtn: UiButton,
    SaveBtn: UiButton,
    Panel: BattleDebugPanel,
    SceneId: UiText,
  });
  /**
   * Ties the nested templates to their classes. The panel casts its inputs with instanceof
   * BattleDebugParamItem, so without that entry each argument would be 0.
   */
  override readonly extendsCfg = [
    { ResName: 'BattleDebugPanel', ExtendsClass: BattleDebugPanel },
    { ResName: 'BattleDebugGMItem', ExtendsClass: BattleDebugGMItem },
    { ResName: 'BattleDebugParamItem', ExtendsClass: BattleDebugParamItem },
  ];

  override InitData(): void {
    const { MonsterAttackBtn, JumpBtn, OpenBtn, SaveBtn } = this.viewNode;
    MonsterAttackBtn.onClick(() => this.switchMonsters());
    JumpBtn.onClick(() => this.endMerging());
    OpenBtn.onClick(() => this.switchPanel());
    SaveBtn.onClick(() => this.save());
    JumpBtn.visible = BattleCtrl.Inst().battleModel === BattleModel.Normal;
  }

  override OpenCallBack(): void {
    const { sceneType, sceneId } = BattleData.Inst().battleInfo;
    UH.SetText(this.viewNode.SceneId, `场景类型：${sceneType}  场景id：${sceneId}`);
  }

  /**
   * Undefined for a scene of another class; the optional calls below then do nothing.
   */
  private get scene(): BattleScene | undefined {
    const { battleScene } = BattleCtrl.Inst();
    return battleScene instanceof BattleScene ? battleScene : undefined;
  }

  private switchMonsters(): void {
    const debug = BattleDebugData.Inst();
    debug.IsMonsterAttack = !debug.IsMonsterAttack;
    // The flag has just been flipped, so its opposite says whether to pause: switching attacks off
    // passes true and holds the monsters' tweens. The flag changes even when there is no scene to
    // pause.
    this.scene?.dynamic.PauseAllTweenr(BattleTweenerType.Monster, !debug.IsMonsterAttack);
  }

  private endMerging(): void {
    // Outside the merging state the click is ignored, so a fight that is already running is not
    // disturbed.
    if (BattleData.Inst().battleInfo.GetBattleState() === BattleState.SanXiao) this.scene?.CheckStep(0);
  }

  private switchPanel(): void {
    const { Panel } = this.viewNode;
    Panel.visible = !Panel.visible;
    // Fill returns at once when the rows exist, so it can be called at each opening and keeps what
    // was typed.
    if (Panel.visible) Panel.Fill();
  }

  private save(): void {
    const ctrl = BattleCtrl.Inst();
    // Defense battles have a save method of their own. Either one runs before the file is written,
    // so the order of the calls matters.
    if (ctrl.battleModel === BattleModel.Defense) ctrl.SaveBattleDef();
    else ctrl.SaveBattle();
    ctrl.SaveFileToLocal();
  }
}
