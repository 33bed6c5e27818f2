/*
 * Lets the player build the arena line-up and save it on the server. BattleArray holds the placed
 * heroes and waiting the others; the handlers change these two and then call FlushList, which
 * sorts the list anew and updates the score. A lock stands over all of it: while it is on, changes
 * are refused, and OkBtn either saves and locks or unlocks. The grid reports taps and drops back
 * to this page as its owner.
 */
import { ArenaReq } from '../../../core/enums/Arena';
import { COLORS } from '../../../core/enums/Colors';
import { Views } from '../../../core/mod/Views';
import { HeroData } from '../../../core/model/HeroData';
import { Language } from '../../../core/text/Language';
import { UIEffectShow } from '../../../ui/effect/UIEffectShow';
import { GuideCtrl } from '../../../ui/guide/GuideCtrl';
import { BaseItem } from '../../../ui/list/BaseItem';
import { UH } from '../../../ui/res/UIHelper';
import { nodes } from '../../../ui/view/nodes';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { strongestFirst } from '../../HeroCard';
import { ArenaCtrl } from '../ArenaCtrl';
import { ArenaData } from '../ArenaData';
import type { HeroNode } from '../ArenaTables';
import { ArenaReadHeroGuideId, ArenaReadSkillGuideId } from '../guides';
import {
  ArenaReadHeroBattleArray,
  type ArenaReadHeroInFightItem,
  type GridOwner,
  PutResult,
} from './ArenaReadHeroBattleArray';
import { Lock } from './Lock';

const SCORE_STARS = 1208135;
/** The frame of the lesson in dragging lies around the first two slots. */
const LESSON = { rectW: 466, rectH: 121 } as const;

/** The page on which the player arranges the line-up. */
export class ArenaReadHero extends BaseItem implements GridOwner {
  override readonly viewNode = nodes({
    BattleArray: ArenaReadHeroBattleArray,
    List: UiList,
    Empty: UiObject,
    Score: UiText,
    ScoreChange: UiText,
    ScoreEffect: UIEffectShow,
    UpBtn: UiButton,
    DownBtn: UiButton,
    OkBtn: UiButton,
  });
  /**
   * Created in onConstruct, because it needs the button; it cannot be used before.
   */
  lock!: Lock;
  /** Those that are not placed, as they are listed. */
  private waiting: HeroNode[] = [];
  /**
   * Undefined until a score has been shown, so that the first one does not count as a gain.
   */
  private lastScore: number | undefined;

  override onConstruct(): void {
    super.onConstruct();
    const { BattleArray, List, UpBtn, DownBtn, OkBtn } = this.viewNode;
    this.lock = new Lock(OkBtn);
    // The grid turns to its owner for taps, drops and the question whether changes are allowed, so
    // this is set before any hero is placed.
    BattleArray.owner = this;
    // An index in the list is also an index in waiting, because FlushList hands over that very
    // array in its order.
    List.events.on('clickItem', (item) => this.OnItemClick(List.indexOf(item)));
    UpBtn.onClick(() => this.OnUpClick());
    DownBtn.onClick(() => this.OnDownClick());
    OkBtn.onClick(() => this.OnOkClick());
    const guide = GuideCtrl.Inst();
    guide.AddGuideUi('ArenaReadyHeroUpBtn', UpBtn);
    guide.AddGuideUi('ArenaReadyHeroDownBtn', DownBtn);
    guide.AddGuideUi('ArenaReadyHeroOkBtn', OkBtn);
  }

  /** Places the saved line-up. */
  Load(): void {
    const data = ArenaData.Inst();
    const { BattleArray } = this.viewNode;
    for (const [slot, hero] of data.SlotsOf().entries()) BattleArray.PutHero(hero, slot);
    // Takes in every hero, own and free, including those just placed; FlushList below sifts the
    // placed ones out.
    this.waiting = [...HeroData.Inst().HeroList, ...data.GetFreeHeroList()];
    // A saved line-up opens locked and has to be unlocked first. Without one the player can begin
    // at once.
    this.lock.set(data.heroLength > 0);
    this.FlushList();
  }

  /**
   * The one gate for the list, the up and down buttons and taps in the grid, so the lock holds for
   * all of them alike.
   */
  mayChange(): boolean {
    return !this.lock.refuses();
  }

  onTap(item: ArenaReadHeroInFightItem): void {
    // During the lesson in dragging a tap must not take a hero away, since a drop is what
    // completes the lesson.
    if (Views.Inst().IsOpen('DragGuideView') || !this.mayChange()) return;
    this.takeOff(item);
    this.FlushList();
  }

  /**
   * Serves the guide alone: the first drop ends the lesson and starts the next guide. Outside the
   * lesson nothing happens here.
   */
  onDrop(): void {
    if (!Views.Inst().IsOpen('DragGuideView')) return;
    Views.Inst().CloseView('DragGuideView');
    GuideCtrl.Inst().Start(ArenaReadSkillGuideId);
  }

  /**
   * Does not redraw. The caller runs FlushList afterwards, so taking off several heroes costs one
   * redraw.
   */
  private takeOff({ info, ij }: ArenaReadHeroInFightItem): void {
    this.waiting.unshift(info);
    this.viewNode.BattleArray.RemoveHeroItem(ij);
  }

  private OnItemClick(index: number): void {
    const hero = this.waiting[index];
    if (!hero || !this.mayChange()) return;
    const { BattleArray } = this.viewNode;
    // Unlike in Load, no slot is named. Full and Duplicate are answered with a message, and only
    // Placed calls for a redraw.
    const result = BattleArray.PutHero(hero);
    if (result === PutResult.Full) Views.Inst().Center(Language.Arena.tips4);
    if (result === PutResult.Duplicate) Views.Inst().Center(Language.Arena.tips5);
    if (result === PutResult.Placed) this.FlushList();
    const guide = GuideCtrl.Inst();
    // The lesson opens only while the hero guide is running and LastStep() answers true; in normal
    // play the method ends here.
    if (guide.CurGuide()?.id !== ArenaReadHeroGuideId || !guide.LastStep()) return;
    Views.Inst().OpenView('DragGuideView', { ...LESSON, rectAt: BattleArray, desc: Language.Arena.DragGuideTip });
  }

  private OnUpClick(): void {
    if (!this.mayChange()) return;
    // FlushList has left waiting with the strongest first, so they get the free slots. The results
    // are ignored on purpose of filling up: with three slots free, three heroes find a place and
    // the rest stay in waiting.
    for (const hero of this.waiting) this.viewNode.BattleArray.PutHero(hero);
    this.FlushList();
  }

  private OnDownClick(): void {
    if (!this.mayChange() || this.viewNode.BattleArray.items.length === 0) return;
    for (const item of this.viewNode.BattleArray.items) this.takeOff(item);
    this.FlushList();
  }

  private OnOkClick(): void {
    const { items, lineUp } = this.viewNode.BattleArray;
    // While locked, the button means edit again. During a guide it stays locked, so the guided
    // player cannot undo the line-up just saved.
    if (this.lock.isOn) {
      if (!GuideCtrl.Inst().IsGuiding()) this.lock.set(false);
    } else if (items.length === 0) {
      Views.Inst().Center(Language.Arena.tips2);
    } else {
      // Locks at once, without waiting for the server's answer.
      this.lock.set(true);
      // Ids and levels travel as two arrays in which the same index means the same hero, so both
      // must come from one lineUp in one order. Hero 7 at level 3 and hero 9 at level 5 give [7,
      // 9] and [3, 5].
      const ids = lineUp.map(({ heroId }) => heroId);
      ArenaCtrl.Inst().SendReq(
        ArenaReq.SetHero,
        ids,
        lineUp.map(({ heroLevel }) => heroLevel),
      );
    }
  }

  private FlushList(): void {
    const { BattleArray, List, Empty } = this.viewNode;
    // Because the placed heroes are removed here, Load and OnUpClick need not take them out of
    // waiting themselves.
    const unplaced = this.waiting.filter((hero) => !BattleArray.IsInFight(hero));
    this.waiting = strongestFirst(unplaced, (hero) => ArenaData.Inst().LevelOf(hero));
    List.SetData(this.waiting);
    Empty.visible = this.waiting.length === 0;
    // Sorting may bring another hero to the top, so the guide is given the first row again after
    // each redraw.
    const first = List.itemAt(0);
    if (first) GuideCtrl.Inst().AddGuideUi('ArenaReadyHeroItem', first);
    this.FlushScore();
  }

  private FlushScore(): void {
    const { BattleArray, Score, ScoreChange, ScoreEffect } = this.viewNode;
    const score = BattleArray.GetScore();
    // Without an earlier score the difference is 0. Going from 1200 to 1350 gives 150, shown with
    // an added plus; the way back gives -150, where the minus is already part of the number.
    const change = score - (this.lastScore ?? score);
    this.lastScore = score;
    UH.SetText(Score, `${Language.Arena.text8}${score}`);
    ScoreChange.visible = ScoreEffect.visible = change !== 0;
    // With no difference both nodes have just been hidden, and neither effect nor transition is
    // played.
    if (change === 0) return;
    UH.SetText(ScoreChange, change > 0 ? `+${change}` : change, change > 0 ? COLORS.Yellow9 : COLORS.Red1);
    ScoreEffect.PlayEff(SCORE_STARS);
    this.getTransition('score_change')?.play();
  }
}
