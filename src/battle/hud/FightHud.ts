import { EventCtrl } from '../../core/base/EventCtrl';
import { Views } from '../../core/mod/Views';
import { Prefskey } from '../../core/storage/Prefskey';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import type { Nodes } from '../../ui/view/nodes';
import { ViewManager } from '../../ui/view/ViewManager';
import { UiButton } from '../../uikit/UiButton';
import { UiComponent } from '../../uikit/UiComponent';
import type { UiProgressBar } from '../../uikit/UiProgressBar';
import type { UiText } from '../../uikit/UiText';
import { BattleCtrl } from '../state/BattleCtrl';
import { BattleData } from '../state/BattleData';
import { BattleEventType } from '../state/BattleEvents';
import type { BattleInfo } from '../state/BattleInfo';
import { BattleHarmShowItem } from './BattleHarmShowItem';
import { BattleHarmShowLabel } from './BattleHarmShowLabel';
import { BossHeadInfo } from './BossHeadInfo';
import { HarmNumbers } from './HarmNumbers';

/** Prepared damage numbers. */
const PRELOADED = 10;

export const FIGHT_NODES = { HarmRoot: UiComponent, PauseBtn: UiButton, AddSpeedBtn: UiButton };

/** The classes of damage numbers and boss bars; every HUD lists them among its own. */
export const FIGHT_EXTENSIONS = [
  { ResName: 'HarmShowItem', ExtendsClass: BattleHarmShowItem },
  { ResName: 'HarmShowLabal', ExtendsClass: BattleHarmShowLabel },
  { ResName: 'BossHeadInfo', ExtendsClass: BossHeadInfo },
];

/** What the HUD of every battle does: damage numbers, the pause and the speed. It hides when a base has fallen. */
export abstract class FightHud extends BaseView {
  abstract override readonly viewNode: Nodes<typeof FIGHT_NODES>;
  private numbers!: HarmNumbers;

  override InitData(): void {
    const { HarmRoot, PauseBtn, AddSpeedBtn } = this.viewNode;
    const { battleInfo, otherInfo } = BattleData.Inst();
    this.numbers = new HarmNumbers(HarmRoot);
    BattleCtrl.Inst().GetBattleScene()?.dynamic.SetPreloadPool(this.numbers.pool, PRELOADED);
    PauseBtn.onClick(() => this.OnPauseClick());
    AddSpeedBtn.onClick(() => this.OnAddSpeedClick());
    this.AddSmartDataCare(battleInfo, () => this.FlushSpeedScale(), 'globalTimeScaleShow');
    this.AddSmartDataCare(otherInfo, () => this.CenterHarmTip(), 'harmTipList');
    EventCtrl.Inst().on(BattleEventType.Pause, this.onPause, this);
    EventCtrl.Inst().on(BattleEventType.GameOver, this.onGameOver, this);
  }

  override CloseCallBack(): void {
    this.numbers.clear();
    EventCtrl.Inst().off(BattleEventType.Pause, this.onPause, this);
    EventCtrl.Inst().off(BattleEventType.GameOver, this.onGameOver, this);
  }

  protected FlushSpeedScale(): void {
    UH.SetText(this.viewNode.AddSpeedBtn, BattleData.Inst().battleInfo.globalTimeScaleShow);
  }

  private CenterHarmTip(): void {
    const data = BattleData.Inst();
    if (data.otherInfo.harmTipList.length === 0) return;
    this.numbers.show(data.otherInfo.harmTipList);
    data.ClearHarmTip();
  }

  private OnPauseClick(): void {
    const { isPause, isGuiding } = BattleData.Inst().battleInfo;
    if (!isPause && !isGuiding) Views.Inst().OpenView('BattlePauseView');
  }

  private OnAddSpeedClick(): void {
    const data = BattleData.Inst();
    const { battleInfo } = data;
    const next = battleInfo.globalTimeScaleShow + 1;
    const step = next > data.MaxSpeedScale() ? 1 : next;
    battleInfo.globalTimeScaleShow = step;
    EventCtrl.Inst().emit(BattleEventType.Speed, step);
    Prefskey.SetValue(Prefskey.GetBattleSpeedScaleKey(), step);
  }

  private onPause(pause: boolean): void {
    this.numbers.pause(pause);
  }

  private onGameOver(passed: boolean): void {
    if (!passed) ViewManager.Inst().ShowView(this, false);
  }
}

export function showHealth({ hp, maxHp }: BattleInfo, bar: UiProgressBar, number: UiText): void {
  bar.max = maxHp;
  bar.tweenValue(hp, 0.5);
  UH.SetText(number, `${Math.ceil(hp)}/${Math.ceil(maxHp)}`);
}
