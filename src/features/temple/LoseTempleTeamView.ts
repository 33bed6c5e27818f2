/*
 * Draws the line-up and the remaining heroes, and shows when a hero is waiting for a slot. Both
 * groups use the same card and pass through fill(). The waiting hero is held in heroBattleid of
 * the shared FlushData, not in this view, so a change made elsewhere shows here as well. Changes
 * to heroes or run redraw the cards; a change of heroBattleid touches just the hint and the
 * wiggle.
 */
import { HeroData } from '../../core/model/HeroData';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard2 } from '../../ui/widget/board/CommonBoard2';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { LoseTempleData } from './LoseTempleData';
import { LoseTempleHeroitem } from './LoseTempleHeroitem';

/** The four slots of the line-up, and who else could stand there. */
@BaseView.registView
export class LoseTempleTeamView extends BaseView {
  override readonly viewRegcfg = popup('LoseTempleTeam');
  override readonly viewNode = nodes({
    Board: CommonBoard2,
    list: UiList,
    Empty: UiObject,
    GpWait: UiObject,
    BattleClose: UiButton,
    HeroItem1: LoseTempleHeroitem,
    HeroItem2: LoseTempleHeroitem,
    HeroItem3: LoseTempleHeroitem,
    HeroItem4: LoseTempleHeroitem,
  });

  override InitData(): void {
    const state = LoseTempleData.Inst().FlushData;
    this.viewNode.Board.SetData(new BoardData(this));
    // Setting the field is enough: the watch on heroBattleid then hides the hint and stops the
    // wiggle.
    this.viewNode.BattleClose.onClick(() => (state.heroBattleid = 0));
    this.AddSmartDataCare(state, () => this.FlushShow(), 'FlushInfo');
    this.AddSmartDataCare(HeroData.Inst().ResultData, () => this.FlushShow(), 'heroInfoFlush');
    this.AddSmartDataCare(state, () => this.FlushWaiting(), 'heroBattleid');
  }

  override InitUI(): void {
    this.FlushShow();
    this.FlushWaiting();
  }

  override CloseCallBack(): void {
    // The selection lives in shared data and would outlast this popup if it were not cleared here.
    LoseTempleData.Inst().FlushData.selectHeroId = 0;
  }

  private FlushShow(): void {
    const { list, Empty, HeroItem1, HeroItem2, HeroItem3, HeroItem4 } = this.viewNode;
    const data = LoseTempleData.Inst();
    const lineUp = data.GetInBattleHeros();
    // A line-up shorter than four gives undefined for the rest, which fill() turns into 0: with
    // two heroes, slots 2 and 3 get 0.
    [HeroItem1, HeroItem2, HeroItem3, HeroItem4].forEach((card, slot) => fill(card, lineUp[slot]));
    const others = data.GetHeroListData();
    // The renderer holds this call's list, so it is replaced on each redraw, and before numItems,
    // which makes the list draw.
    list.itemRenderer = (index, cell) => fill(cell.getChild('Card'), others[index]?.heroId);
    list.numItems = others.length;
    Empty.visible = IsEmpty(others);
  }

  private FlushWaiting(): void {
    const waits = LoseTempleData.Inst().FlushData.heroBattleid > 0;
    this.viewNode.GpWait.visible = this.viewNode.BattleClose.visible = waits;
    const wiggle = this.view.getTransition('HeroItemAnim');
    // The count of -1 keeps the wiggle going until stop() is called.
    if (waits) wiggle?.play(undefined, -1);
    else wiggle?.stop();
  }
}

/** Nothing, 0, an empty text or an empty list. */
export const IsEmpty = (value: unknown): boolean =>
  value === undefined || value === null || value === 0 || value === '' || (Array.isArray(value) && value.length === 0);

function fill(card: UiObject | undefined, heroId = 0): void {
  // Skips a missing child as well as one of another class, since getChild promises neither.
  if (!(card instanceof LoseTempleHeroitem)) return;
  card.typeShow = true;
  card.SetData(heroId);
}
