import { PB_CSAdvertisementFetch } from '#proto';
import { EventCtrl } from '../../core/base/EventCtrl';
import type { CfgSkillData } from '../../core/config/rows';
import { AdType } from '../../core/enums/Role';
import { playAdvert } from '../../core/host/watchAdvert';
import type { ViewName } from '../../core/mod/ViewName';
import { Views } from '../../core/mod/Views';
import { RoleData } from '../../core/model/RoleData';
import { NetManager } from '../../core/net/NetManager';
import { Highlight, highlighted } from '../../core/text/highlight';
import { LH } from '../../core/text/LH';
import { Format } from '../../core/text/TextHelper';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { UH } from '../../ui/res/UIHelper';
import type { Nodes } from '../../ui/view/nodes';
import { HeroSkillCell } from '../../ui/widget/cell/HeroSkillCell';
import { UiButton } from '../../uikit/UiButton';
import { UiComponent } from '../../uikit/UiComponent';
import { UiProgressBar } from '../../uikit/UiProgressBar';
import { UiText } from '../../uikit/UiText';
import { BattleCtrl } from '../state/BattleCtrl';
import { BattleData } from '../state/BattleData';
import { BattleState } from '../state/BattleEnums';
import { BattleEventType } from '../state/BattleEvents';
import { BattleSkillType } from '../state/BattleSkillType';
import { SelectSkillAction } from '../state/SelectSkillAction';
import { BattleSkillSelect } from './BattleSkillSelect';
import { BattleSkillSelectItem } from './BattleSkillSelectItem';
import { loadEntryPictures } from './entryPictures';
import { FIGHT_EXTENSIONS, FIGHT_NODES, FightHud, showHealth } from './FightHud';

export const CARDS = 3;

/** What the numbers of the account's entries add up to, for entries that come again and again. */
const TOTALS: Readonly<Partial<Record<number, () => number>>> = {
  [BattleSkillType.AddHarm]: () => BattleData.Inst().battleInfo.skillAttri.harmPercent,
  [BattleSkillType.AddAttackSpeed]: () => BattleData.Inst().battleInfo.skillAttri.attackSpeedPercent,
};

export const ENTRY_NODES = {
  ...FIGHT_NODES,
  SkillSelect: BattleSkillSelect,
  FlushBtn: UiButton,
  SkillGetTip: UiComponent,
  RoundNum: UiText,
  HpProgerssBar: UiProgressBar,
  HpNum: UiText,
  HpEffect: UIEffectShow,
  SubHpEffect: UIEffectShow,
  ExProgress: UiProgressBar,
  ExFillEffect: UIEffectShow,
  BGEffect: UIEffectShow,
  HarmInfoBtn: UiButton,
};

export const ENTRY_EXTENSIONS = [
  ...FIGHT_EXTENSIONS,
  { ResName: 'SkillItem', ExtendsClass: BattleSkillSelectItem },
  { ResName: 'SkillSelect', ExtendsClass: BattleSkillSelect },
];

/** The HUD of a battle that goes over rounds: the base's health, experience, and the entries that it brings. */
export abstract class EntryHud extends FightHud {
  abstract override readonly viewNode: Nodes<typeof ENTRY_NODES>;
  private lastHp: number | undefined;

  protected abstract FlushRound(): void;
  /** The tip of a picked entry has gone. */
  protected afterPickTip?(): void;

  override InitData(): void {
    super.InitData();
    const { SkillSelect, FlushBtn, HarmInfoBtn } = this.viewNode;
    const { battleInfo } = BattleData.Inst();
    SkillSelect.SetItemClick((entry) => this.OnSkillSelectClick(entry));
    FlushBtn.onClick(() => this.OnFlushBtnClick());
    HarmInfoBtn.onClick(() => toggleView('BattleHarmInfoView'));
    this.AddSmartDataCare(battleInfo, () => this.FlushSelectSkillList(), 'skillSelectList');
    this.AddSmartDataCare(battleInfo, () => this.FlushRound(), 'roundProgerss');
    this.AddSmartDataCare(battleInfo, () => this.FlushGameState(), 'battleState');
    this.AddSmartDataCare(battleInfo, () => this.FlushHp(), 'hp', 'maxHp');
    this.AddSmartDataCare(battleInfo, () => this.FlushExp(), 'exp', 'level');
    void loadEntryPictures(BattleData.Inst().battleInfo.in_battle_heros);
  }

  override OpenCallBack(): void {
    this.viewNode.ExProgress.min = 0;
    this.FlushSelectSkillList();
    this.FlushRound();
    this.FlushHp();
    this.FlushExp();
    this.FlushSpeedScale();
    this.FlushGameState();
  }

  OnSkillSelectClick(entry: CfgSkillData): void {
    BattleCtrl.Inst().PushAction(SelectSkillAction.Create(entry));
    const total = TOTALS[entry.skill_type];
    const text = total
      ? Format(LH.GetLangCfgStrById(entry.word), Math.floor(100 * total() + 1e-6))
      : HeroSkillCell.GetDesc(entry);
    UH.SetText(this.viewNode.SkillGetTip, highlighted(text, Highlight.OnDark));
    this.view.getTransition('get_skill_tip')?.play(() => this.afterPickTip?.());
    const data = BattleData.Inst();
    // The free box's entry leaves an open offer as it is, with its button.
    if (data.GetSelectSkillList()) return;
    data.randomSkillRecord = undefined;
    NetManager.Inst().cleanReSend(PB_CSAdvertisementFetch, ({ seq }) => seq === AdType.battle_flush_skill);
  }

  protected FlushSelectSkillList(): void {
    const data = BattleData.Inst();
    const { SkillSelect, FlushBtn } = this.viewNode;
    const list = data.GetSelectSkillList() ?? [];
    if (list.length === 0) SkillSelect.visible = FlushBtn.visible = false;
    if (list.length !== CARDS) return;
    SkillSelect.isCanClick = true;
    SkillSelect.setPage('kind', 0);
    FlushBtn.visible = data.randomSkillRecord !== undefined && RoleData.Inst().IsCanAD(AdType.battle_flush_skill);
    SkillSelect.SetData(list);
    EventCtrl.Inst().emit(BattleEventType.SetSelectSkill);
  }

  protected get isFighting(): boolean {
    return BattleData.Inst().battleInfo.battleState === BattleState.Figth;
  }

  protected FlushGameState(): void {
    const { BGEffect, ExProgress } = this.viewNode;
    if (this.isFighting) BGEffect.PlayEff('1208004');
    else BGEffect.StopEff('1208004');
    ExProgress.visible = this.isFighting;
  }

  private OnFlushBtnClick(): void {
    const data = BattleData.Inst();
    data.flushedRecord = data.randomSkillRecord;
    if (data.flushedRecord) playAdvert(AdType.battle_flush_skill);
  }

  private FlushHp(): void {
    const { battleInfo } = BattleData.Inst();
    const { HpProgerssBar, HpNum, HpEffect, SubHpEffect } = this.viewNode;
    showHealth(battleInfo, HpProgerssBar, HpNum);
    const { hp } = battleInfo;
    const { lastHp = hp } = this;
    if (hp > lastHp) HpEffect.PlayEff('1208009');
    if (hp < lastHp) SubHpEffect.PlayEff('1208043');
    this.lastHp = hp;
  }

  private FlushExp(): void {
    const { battleInfo } = BattleData.Inst();
    const { ExProgress, ExFillEffect } = this.viewNode;
    const full = battleInfo.ExpCfg()?.battle_exp ?? 0;
    ExProgress.max = full;
    ExProgress.tweenValue(battleInfo.exp, 0.3);
    if (battleInfo.exp >= full && full > 0) ExFillEffect.PlayEff('1203003');
  }
}

export function toggleView(view: Extract<ViewName, 'BattleHarmInfoView' | 'BattleSpCellInfoView2'>): void {
  const views = Views.Inst();
  if (views.IsOpen(view)) views.CloseView(view);
  else views.OpenView(view);
}
