/*
 * Draws the posters of the side battles and the rewards on them. What differs between the kinds of
 * battle, the line of text and what a tap opens, is kept in the table KINDS, so PosterCell has no
 * branches for single kinds. SetData fills in the fixed parts and hands over to evaluate, which
 * decides whether the battle is locked, not started or open, and starts the countdown. The
 * countdown leads back to evaluate, so a poster can change its state while it is on screen.
 */
import { HandleCollector } from '../../core/base/HandleCollector';
import { ICON_TYPE } from '../../core/enums/Icons';
import { isModOpen, stageOf } from '../../core/mod/FunOpen';
import { ModManger } from '../../core/mod/ModManger';
import { Views } from '../../core/mod/Views';
import { counted } from '../../core/model/Item';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { CountDown } from '../../core/util/CountDown';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { TimeHelper } from '../../core/util/TimeHelper';
import { BaseItem } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { RedPoint } from '../../ui/view/RedPoint';
import { ItemCell } from '../../ui/widget/cell/ItemCell';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { ActivityData } from '../activity/ActivityData';
import { LoseTempleData } from '../temple/LoseTempleData';
import { ActivityCombatData, DungeonType, type LevelReward } from './ActivityCombatData';
import { DefenseHomeData } from './DefenseHomeData';
import { dungeonOf, type Poster, PosterType } from './posters';

/** The pages of the controller "LockState". */
enum LockState {
  Locked,
  Open,
  /**
   * Used only for an activity that is unlocked but not running. A dungeon that is closed today
   * keeps the page Open, and shows that it is shut through NotOpen and the disabled button.
   */
  NotStarted,
}

/**
 * What sets one kind of side battle apart from the others on its poster.
 */
interface Kind {
  /** The line below the title. */
  line(poster: Poster): string;
  open(poster: Poster): void;
}

const chances = (left: number): string => Language.ActivityCombat.surplusNum1 + left;

/**
 * Shared by the dungeons: the poster itself is passed on, and the difficulty window works out the
 * dungeon type from it.
 */
const DUNGEON: Kind = {
  line: (poster) => ActivityCombatData.Inst().GetOpenTimeStr(dungeonOf(poster)),
  open: (poster) => Views.Inst().OpenView('ActivityCombatDifficultyView', poster),
};

/**
 * The Record type demands an entry for each PosterType, so a new kind without one fails to
 * compile.
 */
const KINDS: Readonly<Record<PosterType, Kind>> = {
  [PosterType.Gold]: DUNGEON,
  [PosterType.Debris]: DUNGEON,
  [PosterType.Temple]: {
    line: () => Language.ActivityCombat.templeDescribe,
    open: () => LoseTempleData.Inst().openView(),
  },
  [PosterType.Zombie]: {
    line: () => chances(ActivityCombatData.Inst().getZombieFightNum()),
    open: () => Views.Inst().OpenView('ZombieView'),
  },
  [PosterType.Challenge]: { line: () => '', open: () => Views.Inst().OpenView('EverydayChallengeView') },
  [PosterType.Defense]: {
    line: () => chances(DefenseHomeData.Inst().remainCount),
    open: () => Views.Inst().OpenView('DefenseHomeView'),
  },
};

/** A reward of a dungeon's level; a mark tells those that only the first clear brings. */
export class RewardItemCell extends BaseItem {
  override readonly viewNode = nodes({ Cell: ItemCell, First: UiObject });

  override SetData(reward: LevelReward): void {
    super.SetData(reward);
    this.viewNode.Cell.SetData(counted(reward.item));
    this.viewNode.First.visible = reward.isFirstPass;
  }
}

/** The way into one kind of side battle. */
export class PosterCell extends BaseItem {
  override readonly viewNode = nodes({
    Bg: EGLoader,
    Icon: EGLoader,
    Name: UiText,
    Desc: UiText,
    OpenTime: UiText,
    RewardList: UiList,
    NotOpen: UiObject,
    GpTime: UiObject,
    Time: UiText,
    BtnOpen: UiButton,
    RedPoint,
  });
  private readonly watchers = HandleCollector.Create();
  /**
   * The callback is empty at first because the real ones need a poster; SetData puts them in.
   */
  private readonly timer = new CountDown(() => {});
  private poster: Poster | undefined;

  override onConstruct(): void {
    super.onConstruct();
    // The handler is set once per cell and looks up the poster at the tap, so it stays right when
    // SetData gives the cell another poster. Before the first SetData a tap does nothing.
    this.viewNode.BtnOpen.onClick(() => this.poster && KINDS[this.poster.type].open(this.poster));
  }

  override SetData(poster: Poster): void {
    super.SetData(poster);
    this.poster = poster;
    const { Bg, Icon, Name, OpenTime, RedPoint: dot } = this.viewNode;
    UH.SetText(Name, poster.title);
    UH.SpriteName(Icon, 'ActivityCombat', poster.icon);
    UH.SetIcon(Bg, poster.background, ICON_TYPE.ACTIVITYCOMBAT);
    UH.SetText(OpenTime, KINDS[poster.type].line(poster));
    // Added under the fixed key 'dot', since SetData can run more than once on the same cell and
    // only the current poster's dot matters.
    this.watchers.KeyAdd('dot', dot.Follow(ModManger.DotsOf(poster.modKey)));
    // The callbacks are bound to this poster and must be set before evaluate, which may start the
    // timer. The first judges the poster anew, the second only rewrites the remaining time.
    this.timer.SetCallBack(
      () => this.evaluate(poster),
      (now, end) => this.showTime(end - now),
    );
    this.evaluate(poster);
  }

  /**
   * The dot's watcher and the timer are released before the base class tears down the cell, as
   * both would otherwise still act on its nodes.
   */
  override onDestroy(): void {
    HandleCollector.Destory(this.watchers);
    this.timer.Dispose();
    super.onDestroy();
  }

  /**
   * Works out everything that depends on time or progress. There are two sorts of poster: those
   * with an activity ask ActivityData whether it runs and when it ends, while the dungeons ask
   * whether they are open today and count down to the next day.
   */
  private evaluate(poster: Poster): void {
    const { activity, modKey } = poster;
    const { Desc, NotOpen, BtnOpen, GpTime, RewardList } = this.viewNode;
    const data = ActivityCombatData.Inst();
    const activities = ActivityData.Inst();
    const type = dungeonOf(poster);
    const isUnlocked = isModOpen(modKey);
    // GetOpenShow is true when the dungeon is closed, hence the negation.
    const runs = activity ? activities.IsOpen(activity) : !data.GetOpenShow(type);
    const isShut = !isUnlocked || !runs;

    const waits = activity !== undefined && !runs;
    // A lock outweighs the schedule: a poster that is both locked and not yet running shows as
    // Locked.
    this.setPage('LockState', !isUnlocked ? LockState.Locked : waits ? LockState.NotStarted : LockState.Open);
    const begins = (activity && activities.GetStartTimeCfg(activity)?.begin_day.replaceAll('_', '-')) ?? '';
    // A locked poster names the stage that unlocks it. An unlocked one gives the activity's first
    // day, with the underscores of the table turned into hyphens; dungeons have no such day.
    UH.SetText(Desc, isUnlocked ? begins : Format(Language.FunOpen.FbLevelTip, stageOf(modKey)));
    NotOpen.visible = isShut;
    BtnOpen.touchable = !isShut;
    // Only dungeons list rewards, those of the open level; activity posters get an empty list,
    // which also clears what a reused cell showed before.
    RewardList.SetData(activity ? [] : data.GetlevelReward(type, data.GetOpenLevel(type), type === DungeonType.Gold));

    const { ServerTime, tomorrowStarTime } = TimeCtrl.Inst();
    const left = (activity ? activities.GetEndStampTime(activity) : tomorrowStarTime) - ServerTime;
    GpTime.visible = !isShut && left > 0;
    // Written at once, so the text is right before the timer's first tick. If no time is left, the
    // timer is stopped, as one from an earlier poster could still be running.
    this.showTime(left);
    if (left > 0) this.timer.TotalTime(left, TimeFormatType.TYPE_TIME_7);
    else this.timer.CloseCountDownTime();
  }

  private showTime(left: number): void {
    // Fractions are dropped and negative values become 0, so a late tick shows zero and not a
    // minus sign.
    const { day, hour, minute, second } = TimeHelper.FormatDHMS(Math.max(0, Math.floor(left)));
    const { TimeLimit2, TimeStr1, TimeStr5 } = Language.UiTimeMeter;
    // From one day up only days and hours are shown, and an hour of 0 is written as 1: 2 days and
    // 0 hours give 2 and 1. Below a day it is hours, minutes and seconds.
    const time = day > 0 ? Format(TimeStr5, day, hour || 1) : Format(TimeStr1, hour, minute, second);
    UH.SetText(this.viewNode.Time, TimeLimit2 + time);
  }
}
