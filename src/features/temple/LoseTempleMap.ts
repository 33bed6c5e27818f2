import { FrameTimerHandle, RunTimerHandle } from '../../core/base/TimerHandles';
import { Views } from '../../core/mod/Views';
import { Tween, tween } from '../../engine/Tween';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { BaseItemCare } from '../../ui/list/BaseItem';
import { ResPath } from '../../ui/res/ResPath';
import { addItem } from '../../ui/view/addItem';
import { nodes } from '../../ui/view/nodes';
import { UiComponent } from '../../uikit/UiComponent';
import { LoseTempleCtrl } from './LoseTempleCtrl';
import { LoseTempleData } from './LoseTempleData';
import { MapItem } from './MapItem';
import { LostEventType, type TempleCell } from './templeRules';

const CELL_WIDTH = 230;
const LINE_HEIGHT = 155;
/** From a cell's corner to the foot of the flag. */
const FLAG = { x: 110, y: 140 } as const;
const CRUMBLE_SECONDS = 0.5;
const BOX_SECONDS = 0.5;
const WALK_SECONDS = 1;

/** The cells of a storey, from the bottom up, and the flag that walks over them. */
export class LoseTempleMap extends BaseItemCare {
  override readonly viewNode = nodes({ Cells: UiComponent, RoleShow: UISpineShow });
  /** Asks the screen to bring the line-up into sight. */
  onMoved: (glide: boolean) => void = () => {};
  private readonly items = new Map<TempleCell, MapItem>();
  private storey = 0;
  private TwShow: Tween | undefined;
  private isShown = true;
  /** The other cells of the line crumble. */
  private isCrumbling = false;
  /** The cell to which the server has been asked to let the line-up. */
  private chosen: TempleCell | undefined;

  override InitUI(): void {
    this.viewNode.RoleShow.LoadSpine(ResPath.Spine('qizi/qizi'));
  }

  /** Draws the run as it stands. */
  override SetData(): void {
    const data = LoseTempleData.Inst();
    if (data.Storey !== this.storey) this.layCells();
    // Crumbling cells would come back.
    if (!this.isCrumbling) for (const [cell, item] of this.items) item.SetData(cell);
    this.walk();
    LoseTempleCtrl.Inst().CheckNextStorey();
    this.enterChosen();
  }

  /** A battle's cell is won while the map is hidden; the flag walks when the player is back to see it. */
  override onEnable(): void {
    this.isShown = true;
    this.walk();
  }

  override onDisable(): void {
    this.isShown = false;
  }

  override onDestroy(): void {
    this.TwShow?.kill();
    super.onDestroy();
  }

  private layCells(): void {
    const data = LoseTempleData.Inst();
    const { Cells } = this.viewNode;
    this.TwShow?.finish();
    Cells.removeChildren(true);
    this.items.clear();
    this.storey = data.Storey;
    this.chosen = undefined;
    const cells = data.GetTempleMapCfg();
    const lines = cells.at(-1)?.line ?? 0;
    this.height = Math.max(1500, LINE_HEIGHT * lines + 900);
    // From the top, so that nearer stones cover those behind them.
    for (const cell of cells.reverse()) {
      const item = addItem(Cells, 'LoseTemple/MapItem', MapItem);
      const indent = (lines - cell.line) % 2 === 0 ? 175 : 60;
      item.name = `Cell${cell.line}_${cell.block}`;
      item.setPosition(CELL_WIDTH * (cell.block - 1) + indent, this.height - LINE_HEIGHT * (cell.line - 1) - 700);
      item.viewNode.BtnMapItem.onClick(() => this.choose(cell));
      this.items.set(cell, item);
    }
    // The list learns the new height only after this call.
    this.handleCollector.KeyAdd(
      'scroll',
      FrameTimerHandle.Create(() => this.onMoved(false), 1, 1),
    );
  }

  private choose(cell: TempleCell): void {
    if (this.isCrumbling) return;
    if (LoseTempleData.Inst().BlockPass !== 1) return this.openEvent(cell);
    const move = (): void => {
      this.isCrumbling = false;
      this.chosen = cell;
      LoseTempleCtrl.Inst().SendLoseMove(cell.block);
    };
    const others = [...this.items].filter(([other]) => other.line === cell.line && other !== cell);
    if (others.length === 0 || this.chosen === cell) return move();
    this.isCrumbling = true;
    for (const [, item] of others) item.Crumble();
    AudioManager.Inst().Play(AudioTag.WaJue);
    this.handleCollector.KeyAdd('crumble', RunTimerHandle.Create(move, CRUMBLE_SECONDS));
  }

  /** Only when the line-up is there: a battle that is fought before counts for nothing. */
  private enterChosen(): void {
    const { chosen } = this;
    const { Info, BlockPass } = LoseTempleData.Inst();
    if (!chosen || Info?.nowLine !== chosen.line || Info.nowBlock !== chosen.block) return;
    this.chosen = undefined;
    if (BlockPass !== 1) this.openEvent(chosen);
  }

  /** A merchant's shop is missing here: the screen opens it when the answer to the move has brought it. */
  private openEvent({ event_type, event_id }: TempleCell): void {
    const views = Views.Inst();
    if (event_type === LostEventType.Battle) views.OpenView('LoseTempleCombatView', event_id);
    else if (event_type === LostEventType.Relics) views.OpenView('LoseTempleRemainsBoxView');
    else if (event_type === LostEventType.Bonfire) views.OpenView('LoseTempleBonfireView');
    else if (event_type === LostEventType.Tavern) views.OpenView('LoseTempleTavernView', event_id);
    else if (event_type === LostEventType.EndBox)
      this.handleCollector.KeyAdd(
        'box',
        RunTimerHandle.Create(() => LoseTempleCtrl.Inst().SendLoseOpenEndBox(), BOX_SECONDS),
      );
  }

  private itemAt(line: number): MapItem | undefined {
    const block = LoseTempleData.Inst().MoveBlock[line - 1];
    return [...this.items].find(([cell]) => cell.line === line && cell.block === block)?.[1];
  }

  private walk(): void {
    const data = LoseTempleData.Inst();
    const [from, to] = [this.itemAt(data.GetMyLine() - 1), this.itemAt(data.GetMyLine())];
    if (!from || !to) return;
    const { MyParent } = to.viewNode;
    if (this.TwShow?.isRunning) MyParent.visible = false;
    if (!data.RoleAnim || !this.isShown) return;
    data.RoleAnim = false;
    this.TwShow?.kill();
    const { RoleShow } = this.viewNode;
    const setWalking = (walks: boolean): void => {
      RoleShow.visible = walks;
      this.touchable = MyParent.visible = !walks;
    };
    const place = (part: number): void => {
      const hop = 50 * Math.sin(part * Math.PI);
      RoleShow.setPosition(from.x + (to.x - from.x) * part + FLAG.x, from.y + (to.y - from.y) * part + FLAG.y - hop);
    };
    setWalking(true);
    place(0);
    this.TwShow = tween({
      from: 0,
      to: 1,
      time: WALK_SECONDS,
      ease: 'quadInOut',
      onUpdate: place,
      onDone: () => setWalking(false),
    });
    this.onMoved(true);
  }
}

/** How far the map's list is scrolled when it shows a line well. */
export const scrollFor = (contentHeight: number, line: number): number => contentHeight - LINE_HEIGHT * line - 1100;
