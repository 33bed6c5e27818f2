/*
 * Draws one entry by lot, stores it and reveals it after a spin. The outcome is settled in
 * InitData, before anything moves: the tap writes it to storage and starts the scrolling, and
 * OnComplete only shows it. The transition played there closes the view, and closing leaves the
 * battle. Two flags keep the spin and the reveal to one run each.
 */
import { Timer, type TimerHandle } from '../../core/base/Timer';
import { Views } from '../../core/mod/Views';
import { Prefskey } from '../../core/storage/Prefskey';
import { Highlight, highlighted } from '../../core/text/highlight';
import { MathHelper } from '../../core/util/MathHelper';
import { Time } from '../../engine/Time';
import { tween } from '../../engine/Tween';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { clip } from '../../ui/effect/UISpinePlayData';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { BaseItem } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { ViewLayer, ViewMask } from '../../ui/view/ViewLayer';
import { CommonBoard4 } from '../../ui/widget/board/CommonBoard4';
import { HeroSkillCell, HeroSkillCellItem, HeroSkillShowType } from '../../ui/widget/cell/HeroSkillCell';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiRichText } from '../../uikit/UiRichText';
import { BattleCtrl } from '../state/BattleCtrl';
import { targetOf } from './entryCells';

/** The wheel: where it stops, how wide an entry is, and which of those in view is in the middle. */
const STOP = 12;
/**
 * Has to equal the width of SaveSkillItem in the layout, because the way to scroll is counted in
 * it.
 */
const WIDTH = 148;
/**
 * Nine entries fit into the list, so four stand before the middle one.
 */
const MIDDLE = 4;
const SPIN = 3;
/** By how much the entry in the middle is larger. */
const SWELL = 0.24;
/** Seconds after which the result is shown whatever happens, and until its light. */
const LONGEST = 5;
const LIGHT = 1.5;

/** An entry on the wheel. */
export class BattleSaveSkillItem extends BaseItem {
  override readonly viewNode = nodes({ SkillCell: HeroSkillCellItem });

  override SetData(cell: HeroSkillCell): void {
    super.SetData(cell);
    this.viewNode.SkillCell.SetData(cell);
  }
}

/** Where the wheel stops, and the entries on it; the one that `pick` chooses stands there. */
export function wheelOf<T>(cells: readonly T[], pick: (last: number) => number): { wheel: T[]; stop: number } {
  // The wheel holds 13 entries at most and repeats, so a shorter one needs the stop brought into
  // its range: 5 cells give 12 % 5 = 2, 12 cells give 0, and 13 or more give 12. At least one cell
  // is needed, since 12 % 0 is NaN.
  const stop = cells.length > STOP ? STOP : STOP % cells.length;
  const wheel = cells.slice(0, STOP + 1);
  // The draw gets the last index on the wheel, so cells after the 13th take no part in it.
  const chosen = pick(wheel.length - 1);
  const swapped = [...wheel];
  // The drawn entry changes places with the one at the stop: with 5 cells and a draw of 4, entries
  // 2 and 4 swap. Both are read from the unchanged wheel, so neither is lost, and a draw of the
  // stop itself changes nothing.
  [swapped[stop], swapped[chosen]] = [wheel[chosen] as T, wheel[stop] as T];
  return { wheel: swapped, stop };
}

/** The base is lost, but one entry goes along into the next battle: a wheel decides which. */
@BaseView.registView
export class BattleSaveSkillView extends BaseView {
  override readonly viewRegcfg = {
    UIPackName: 'BattleSaveSkill',
    ViewName: 'BattleSaveSkillView',
    LayerType: ViewLayer.Normal,
    ViewMask: ViewMask.Block,
  };
  override readonly viewNode = nodes({
    PlayBtn: UiButton,
    List: UiList,
    bg: UiObject,
    EndEffect: UIEffectShow,
    SkillItem: HeroSkillCellItem,
    SkillDesc: UiRichText,
    SkillEffect: UISpineShow,
    Board: CommonBoard4,
    GuangEffect: UIEffectShow,
    ZheZhao: EGLoader,
  });
  override readonly extendsCfg = [{ ResName: 'SaveSkillItem', ExtendsClass: BattleSaveSkillItem }];
  private chosen!: HeroSkillCell;
  private hideScene: TimerHandle | undefined;
  private readonly delays: number[] = [];
  private isPlayed = false;
  private isComplete = false;

  override InitData(cells: readonly HeroSkillCell[]): void {
    const { PlayBtn, List } = this.viewNode;
    // New cells with a count of 1 are made for the wheel, so the caller's own are left as they
    // are.
    const shown = cells.map(
      ({ cfg }) => new HeroSkillCell({ count: 1, showType: HeroSkillShowType.Value, ...(cfg && { cfg }) }),
    );
    const { wheel, stop } = wheelOf(shown, (last) => MathHelper.GetRandomNum(0, last));
    this.chosen = wheel[stop] as HeroSkillCell;
    List.events.on('scroll', () => this.scaleCells());
    List.SetData(wheel);
    // The wheel is moved by the tween alone; a drag would spoil where it stops.
    List.touchable = false;
    PlayBtn.onClick(() => this.OnPlayClick());
  }

  override DoOpenWaitHandle(): void {
    const { Board, ZheZhao } = this.viewNode;
    // The handle is completed in the innermost callback: first the board, then the cover picture,
    // and the picture is sized before the wait ends.
    const loadBG = this.createWaitHandle('loadBG');
    this.AddWaitHandle(loadBG);
    Board.FlushShow(() => {
      ZheZhao.SetIcon('loader/level_up/ZheZhao', () => {
        this.refreshBgSize(ZheZhao);
        loadBG.complete = true;
      });
    }, false);
  }

  override OpenCallBack(): void {
    this.scaleCells();
    // Looks the scene up when the timer runs, not when the view opens, as there may be none by
    // then.
    const hide = (): void => {
      const node = BattleCtrl.Inst().GetBattleScene()?.node;
      if (node) node.active = false;
    };
    this.hideScene = Timer.Inst().AddRunTimer(hide, 2, 2);
  }

  override CloseCallBack(): void {
    // Timer and delays go first, so that none of them still acts on the scene or on this view's
    // effects after closing.
    Timer.Inst().CancelTimer(this.hideScene);
    for (const one of this.delays) Time.I.cancel(one);
    Views.Inst().CloseView('BattleFinishView');
    BattleCtrl.Inst().ExitBattle();
  }

  /** The nearer to the middle, the larger. */
  private scaleCells(): void {
    const { List } = this.viewNode;
    // The middle of the visible part, in the coordinates of the items: at a scroll of 0 and a
    // width of 1332 it is 666. An entry exactly there is scaled to 1.24, and one 60 away with a
    // cell of 120 to 1 + 0.24 * 0.5 = 1.12. Beyond an item's own width the scale is 1.
    const middle = (List.scrollPane?.posX ?? 0) + List.width / 2;
    for (const item of List.items) {
      if (!(item instanceof BattleSaveSkillItem)) continue;
      const { SkillCell } = item.viewNode;
      const away = Math.abs(middle - item.x - item.width / 2);
      SkillCell.setScale(away > item.width ? 1 : 1 + SWELL * (1 - away / SkillCell.width));
    }
  }

  private OnPlayClick(): void {
    if (this.isPlayed) return;
    this.isPlayed = true;
    const { PlayBtn, List } = this.viewNode;
    PlayBtn.visible = false;
    const { cfg, count } = this.chosen;
    const kept = { skillId: cfg?.skill_id, count: count || 1, param: targetOf(this.chosen) };
    // Before the show: whoever leaves now has it all the same.
    Prefskey.SetValue(Prefskey.GetBattleSaveSkillKey(), JSON.stringify(kept));
    // The way is 148 * (12 - 4) = 1184. Place 12 begins at 1776, which is then 592 or four entries
    // from the left edge, and so in the middle. On a wheel of 5, the loop has entry 2 at that
    // place, the stop that wheelOf worked out.
    tween({
      from: 0,
      to: WIDTH * (STOP - MIDDLE),
      time: SPIN,
      ease: 'quadOut',
      // Ends the scrolling if the view is closed during the spin and its list is disposed.
      while: () => !List.isDisposed,
      onUpdate: (x) => List.scrollPane?.scrollTo(x, 0),
      onDone: () => this.OnComplete(),
    });
    // The spin takes 3 seconds, so this normally comes 2 seconds after the reveal and finds
    // isComplete set. It counts only when the tween has not reached its end.
    this.delays.push(Time.I.after(LONGEST, () => this.OnComplete()));
  }

  private OnComplete(): void {
    if (this.isComplete) return;
    this.isComplete = true;
    const { EndEffect, GuangEffect, SkillItem, SkillDesc, SkillEffect } = this.viewNode;
    EndEffect.PlayEff(1208015);
    SkillItem.SetData(this.chosen);
    // Kept among the delays too, so that closing before the light is due cancels it.
    this.delays.push(Time.I.after(LIGHT, () => GuangEffect.PlayEff(1208050)));
    UH.SetText(SkillDesc, highlighted(this.chosen.desc, Highlight.OnDark));
    this.view.getTransition('show_skill')?.play(() => this.closeView());
    SkillEffect.LoadSpine(ResPath.UIEffect(1208016));
    SkillEffect.play(clip('idle', { loop: true }));
  }
}
