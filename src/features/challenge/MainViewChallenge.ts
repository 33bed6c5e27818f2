/*
 * Runs the panel of the day's challenge, which the popup embeds. `MainViewChallenge` reads the
 * current boss row from `MainFBData` and spreads it out: rule ids to the icons, the first monster
 * to the picture and resistances, and the whole row with a slot number to each mission button. A
 * change of the daily info runs `InitUI` again, which redraws all of it. Taps either claim a
 * reward through `MainFBCtrl` or open a bubble placed beside what was tapped.
 */
import { ICON_TYPE } from '../../core/enums/Icons';
import { Views } from '../../core/mod/Views';
import { Language } from '../../core/text/Language';
import { LH } from '../../core/text/LH';
import { Format } from '../../core/text/TextHelper';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { BaseItemCare, BaseItemGB, BaseItemGL } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { beckon } from '../../ui/reward/beckon';
import { nodes } from '../../ui/view/nodes';
import { placeBeside } from '../../ui/view/placeBeside';
import { RedPoint } from '../../ui/view/RedPoint';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { showRace } from '../../ui/widget/cell/heroLook';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiText } from '../../uikit/UiText';
import { MainFBCtrl } from '../mainline/MainFBCtrl';
import { MainFBData, type MissionSlot } from '../mainline/MainFBData';
import type { BossRow, MonsterRow, RuleRow } from '../mainline/MainFBTables';

/** The sizes of the bubbles that explain. */
const RULE_TIP = { width: 400, height: 120 };
/**
 * Both sizes repeat those of `GpAttr` and `GpReward` in the bubbles' layouts, because
 * `placeBeside` needs them before the bubble is open. A change there has to be made here too.
 */
const MISSION_TIP = { width: 400, height: 230 };

/** A share of 10000 in percent, with its sign. */
const percent = (share: number): string => `${share > 0 ? '+' : '-'}${Math.abs(share) / 100}%`;

/** How much weaker, or stronger, an element's attacks are against the boss. */
export class MainViewChallengeAttrItem extends BaseItemGL {
  override SetData([type, defence]: readonly [type: number, defence: number]): void {
    super.SetData(type);
    showRace(this, type);
    // The sign is turned round, from the boss's defence to the attacker's damage: a defence of
    // 2500 shows as "-25%", one of -5000 as "+50%".
    this.text = percent(-defence);
  }
}

/** A mission of the day; done, it gives its reward. */
export class MainViewChallengeRewardButton extends BaseItemGB {
  override readonly viewNode = nodes({ bg: EGLoader, SpineShow: UISpineShow, redPoint: RedPoint });
  /**
   * Set only while a reward waits to be taken; it then goes before `explain`.
   */
  private claim: (() => void) | undefined;
  private explain: () => void = () => {};

  override onConstruct(): void {
    super.onConstruct();
    // Attached once, and it looks up both fields at the tap. `SetData` can therefore run again and
    // change what a tap does without adding a second handler. Before the first `SetData` a tap
    // does nothing.
    this.onFreeClick(() => (this.claim ?? this.explain)());
  }

  override SetData({ boss, slot }: { boss: BossRow; slot: MissionSlot }): void {
    super.SetData(slot);
    const data = MainFBData.Inst();
    const mission = data.CfgDailyChallengeDataChallengesMissionsInfo(boss[`mission_id${slot}`]);
    // A slot whose mission is not found counts as neither done nor taken, so it shows no red point
    // and cannot be claimed.
    const { can_get = false, is_get = false } = mission ? data.GetDailyChallengeGet(slot, mission) : {};
    // Done but not yet taken. This one flag drives the red point, the beckoning effect and the
    // claim, so the three always agree.
    const waits = can_get && !is_get;
    const { bg, SpineShow, redPoint } = this.viewNode;
    redPoint.SetNum(waits ? 1 : 0);
    bg.grayed = is_get;
    beckon(bg, SpineShow, 'tiaozhanjuanzhou/tiaozhanjuanzhou', waits);
    // Cleared again once nothing waits, or a tap would go on asking for a reward already taken and
    // never reach the explanation.
    this.claim = waits ? () => MainFBCtrl.Inst().SendDailyChallengeFetch(slot) : undefined;
    // Built anew with each `SetData`, since it holds on to that call's boss, mission and slot.
    this.explain = () => {
      const text = Format(LH.GetLangCfgStrById(mission?.mission_word ?? ''), mission?.pram1 ?? 0, mission?.pram2 ?? 0);
      Views.Inst().OpenView('MainChallengeRewardView', {
        ...placeBeside(this, MISSION_TIP),
        text,
        rewards: boss[`win${slot}`],
      });
    };
  }
}

/** Today's challenge: the boss, the rules and the missions. */
export class MainViewChallenge extends BaseItemCare {
  override readonly viewNode = nodes({
    Spine: UISpineShow,
    AttrList: UiList,
    BtnTips: UiButton,
    CellBg1: UiButton,
    CellBg2: UiButton,
    CellShow1: EGLoader,
    CellShow2: EGLoader,
    RecordShow: UiText,
    TimeShow: TimeMeter,
    BtnReward1: MainViewChallengeRewardButton,
    BtnReward2: MainViewChallengeRewardButton,
    BtnReward3: MainViewChallengeRewardButton,
  });

  override InitData(): void {
    const { BtnTips, CellBg1, CellBg2 } = this.viewNode;
    BtnTips.onClick(() => Views.Inst().OpenView('MainChallengeBossView'));
    // The rule is passed as the name of its field, not as an id, so `explain` looks it up in the
    // boss row of the moment.
    CellBg1.onClick(() => this.explain(CellBg1, 'rule_id1'));
    CellBg2.onClick(() => this.explain(CellBg2, 'rule_id2'));
    this.AddSmartDataCare(MainFBData.Inst().FlushData, () => this.InitUI(), 'FlushDailyChallengeInfo');
  }

  override InitUI(): void {
    const data = MainFBData.Inst();
    const boss = data.CfgDailyChallengeDataChallengeBossInfo();
    // Comes before the check for a boss, so the countdown runs even on a day without one.
    this.FlushTime();
    // The panel then keeps what it last showed.
    if (!boss) return;
    const { RecordShow, CellShow1, CellShow2, BtnReward1, BtnReward2, BtnReward3 } = this.viewNode;
    UH.SetText(RecordShow, Format(Language.MainFB.RecordShow, data.DailyChallengeInfoBattleRound));
    BtnReward1.SetData({ boss, slot: 1 });
    BtnReward2.SetData({ boss, slot: 2 });
    BtnReward3.SetData({ boss, slot: 3 });
    for (const [cell, id] of [
      [CellShow1, boss.rule_id1],
      [CellShow2, boss.rule_id2],
    ] as const) {
      const rule = data.CfgDailyChallengeDataChallengesRuleInfo(id);
      // A rule that is not found leaves the icon as it is.
      if (rule) UH.SetIcon(cell, iconOf(rule), ICON_TYPE.CHALLENGE_RULE);
    }
    // Only the first monster is pictured here; a second one is told of in the bubble that
    // `BtnTips` opens.
    const monster = data.MonsterInfoById(boss.monster_id1);
    if (monster) this.FlushBoss(monster);
  }

  /**
   * Takes up the countdown that `onDisable` stopped; `InitUI` need not run when the panel comes
   * back into sight.
   */
  override onEnable(): void {
    this.FlushTime();
  }

  override onDisable(): void {
    this.viewNode.TimeShow.CloseCountDownTime();
  }

  private FlushBoss(monster: MonsterRow): void {
    this.viewNode.Spine.LoadSpine(ResPath.Monster(monster.res_id));
    this.viewNode.AttrList.SetData(MainFBData.Inst().GetMonsterDefType(monster));
  }

  /** The day's end brings another challenge. */
  private FlushTime(): void {
    this.viewNode.TimeShow.UntilTomorrow(TimeFormatType.TYPE_TIME_0);
  }

  private explain(cell: UiButton, id: 'rule_id1' | 'rule_id2'): void {
    const data = MainFBData.Inst();
    const boss = data.CfgDailyChallengeDataChallengeBossInfo();
    // Passes on `undefined` if there is no boss, so the next line covers a missing boss and a
    // missing rule alike.
    const rule = boss && data.CfgDailyChallengeDataChallengesRuleInfo(boss[id]);
    if (!rule) return;
    // `pram1` is a share of 10000 with its sign: 2000 puts "+20%" into the rule's text, -2000 puts
    // "-20%".
    const text = Format(LH.GetLangCfgStrById(rule.rule_word), percent(rule.pram1));
    Views.Inst().OpenView('MainChallengeAttrView', { ...placeBeside(cell, RULE_TIP), text });
  }
}

/**
 * The rule's type followed by its direction: type 3 with a `pram1` of 2000 gives "31", and with
 * -2000 gives "30". Zero counts with the negative ones.
 */
const iconOf = ({ rule_type, pram1 }: RuleRow): string => `${rule_type}${pram1 > 0 ? 1 : 0}`;
