/*
 * Leads the player through two steps on the defence board: a swap of the first two heroes, then a
 * tap that takes one off. While open, it limits the scene's drops through takesDrop and listens
 * for the board's Swap and ClickHero events. The flag isSwaping tells which step is on, and
 * showStep draws the frame, the finger and the words from it. CloseCallBack lifts the guide state,
 * the listeners and the drop rule before it calls onEnd.
 */
import type { HeroObj } from '../../battle/board/HeroObj';
import { BattleHelper } from '../../battle/fight/BattleHelper';
import { GuideFinger } from '../../battle/guide/GuideFinger';
import { DEF_CELL_WIDTH } from '../../battle/state/BattleConst';
import { BattleData } from '../../battle/state/BattleData';
import { BattleEventType } from '../../battle/state/BattleEvents';
import { EventCtrl } from '../../core/base/EventCtrl';
import { ROLE_SETTING_TYPE } from '../../core/enums/Role';
import { RoleData } from '../../core/model/RoleData';
import { Language } from '../../core/text/Language';
import { Time } from '../../engine/Time';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { ViewLayer } from '../../ui/view/ViewLayer';
import { UiComponent } from '../../uikit/UiComponent';
import { defenceScene } from './DefBattleScene';

/** A hero stands so far over the middle of its cell. */
const RAISED = 20;
/** From the frame's middle down to the words. */
const WORD_BELOW = 100;
/** Seconds until everything stands where the new size of the screen has put it. */
const LOOK = 0.05;
/** The page of the block that shows its frame. */
const FRAMED = 1;

/** The lesson in placing: drag one hero onto another, then tap one off the board. */
@BaseView.registView
export class BattleDefGuideView extends BaseView {
  override readonly viewRegcfg = {
    UIPackName: 'BattleGuide',
    ViewName: 'BattleGuideView',
    LayerType: ViewLayer.Normal + 5,
  };
  override readonly viewNode = nodes({ Block: UiComponent, Word: UiComponent, ShouZhi: GuideFinger });
  override readonly extendsCfg = [{ ResName: 'GuideFinger', ExtendsClass: GuideFinger }];
  /**
   * True until the first swap; nothing sets it back.
   */
  private isSwaping = true;
  private timer = 0;
  private onEnd: (() => void) | undefined;

  override InitData({ onEnd }: { onEnd: () => void }): void {
    this.onEnd = onEnd;
    BattleData.Inst().SetGuide(true);
    // Known at once, also where the server's answer takes longer than the lesson.
    RoleData.Inst().ChangeRoleSystemSetInfo(ROLE_SETTING_TYPE.SettingBattleDefGuide, 1);
    EventCtrl.Inst().on(BattleEventType.Swap, this.onSwap, this);
    EventCtrl.Inst().on(BattleEventType.ClickHero, this.onClickHero, this);
    const scene = defenceScene();
    // Reads the step at each call: the cells of the framed heroes are accepted during the swap,
    // and none after it.
    if (scene) scene.takesDrop = (cell) => this.isSwaping && this.framed.some(({ ijNum }) => ijNum === cell);
  }

  override OpenCallBack(): void {
    this.showStep();
  }

  /** The garden follows the screen, too, but after this view. */
  override WindowSizeChange(): void {
    // Several changes of size in quick succession lead to one redraw, after the last of them.
    Time.I.cancel(this.timer);
    this.timer = Time.I.after(LOOK, () => this.showStep());
  }

  override CloseCallBack(): void {
    Time.I.cancel(this.timer);
    BattleData.Inst().SetGuide(false);
    EventCtrl.Inst().off(BattleEventType.Swap, this.onSwap, this);
    EventCtrl.Inst().off(BattleEventType.ClickHero, this.onClickHero, this);
    const scene = defenceScene();
    // Without a scene there is no drop rule to lift, and onEnd is not called.
    if (!scene) return;
    scene.takesDrop = undefined;
    this.onEnd?.();
  }

  private get isClickGuiding(): boolean {
    return !this.isSwaping;
  }

  /**
   * The first two heroes for the swap, the first one for the tap, and none without a scene.
   */
  private get framed(): HeroObj[] {
    return (
      defenceScene()
        ?.heroes.all()
        .slice(0, this.isSwaping ? 2 : 1) ?? []
    );
  }

  private showStep(): void {
    // A single hero counts as both ends, which gives a frame one cell wide.
    const [first, second = first] = this.framed;
    if (!first || !second) return;
    const { Block, Word, ShouZhi } = this.viewNode;
    // The middle may fall between cells: columns 1 and 2 give 1.5.
    const centre = BattleHelper.GetDefWorldPos((first.i + second.i) / 2, (first.j + second.j) / 2);
    const at = Block.fromWorld(centre.x, centre.y + RAISED);
    // Signed steps from the first hero to the second: they give the finger its direction, and
    // their absolute values give the frame its size. From row 2, column 3 to row 2, column 1 they
    // are -2 and 0, so the frame is three cells wide, and one cell plus 20 high.
    const [columns, rows] = [second.j - first.j, second.i - first.i];
    const width = (Math.abs(columns) + 1) * DEF_CELL_WIDTH;
    const height = (Math.abs(rows) + 1) * DEF_CELL_WIDTH + RAISED;
    Block.setPage('show', FRAMED);
    const rect = Block.getChild('Rect');
    rect?.setSize(width, height);
    rect?.setPosition(at.x - width / 2, at.y - height / 2);

    const { x, y } = BattleHelper.GetDefWorldPos(first.i, first.j);
    // The finger starts at the first hero. The tap has no direction to show, so none is passed in
    // the second step.
    ShouZhi.ShowShouZhi(x, y + RAISED, this.isSwaping ? [columns, rows] : undefined);
    UH.SetText(Word, this.isSwaping ? Language.DefenseHome.GuideTip1 : Language.DefenseHome.GuideTip2);
    Word.y = at.y + WORD_BELOW;
  }

  private onSwap(): void {
    // Turned before showStep, which reads it for the frame, the finger and the words.
    this.isSwaping = false;
    this.showStep();
  }

  private onClickHero(hero: HeroObj): void {
    // During the swap step a tap takes no hero off here, so the lesson cannot end before its first
    // half is done.
    if (!this.isClickGuiding) return;
    defenceScene()?.RemoveHero(hero);
    this.closeView();
  }
}
