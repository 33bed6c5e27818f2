import { Timer } from '../../../core/base/Timer';
import { Views } from '../../../core/mod/Views';
import { Language } from '../../../core/text/Language';
import type { Vec } from '../../../engine/geometry';
import { tween, Tween } from '../../../engine/Tween';
import { AudioManager } from '../../../ui/audio/AudioManager';
import { AudioTag } from '../../../ui/audio/AudioTag';
import { UIEffectShow } from '../../../ui/effect/UIEffectShow';
import { GuideCtrl } from '../../../ui/guide/GuideCtrl';
import { BaseItem } from '../../../ui/list/BaseItem';
import { addItem } from '../../../ui/view/addItem';
import { nodes } from '../../../ui/view/nodes';
import { UiComponent } from '../../../uikit/UiComponent';
import { UiObject } from '../../../uikit/UiObject';
import {
  columnOf,
  indexOf,
  isInWindow,
  MiningBlockType,
  MiningRangeType,
  MiningReqType,
  rangeOf,
  rowOf,
} from './caveRules';
import { lacks } from './lacks';
import { MiningCtrl } from './MiningCtrl';
import { MiningData } from './MiningData';
import { MiningPitItem, MiningPititemEffect } from './MiningPitItem';

export const MINING_CELL_WIDTH = 108;
/** Neighbouring cells overlap a little. */
const PITCH = MINING_CELL_WIDTH - 4;
const SECONDS_PER_ROW = 0.25;
/** How long a tap holds further ones back, unless the new board comes before. */
const TAP_WAIT = 2;
const GUIDE_TARGET = 'MiningPitItem3_3';

export enum MiningTouchEffectType {
  /** A tap that is refused, and one that is taken. */
  JinZhi = 1208093,
  WaJue = 1208092,
  /** The swing of the pickaxe. */
  TieGaoAnim = 1208097,
  /** What the drill and the bomb would reach. */
  WoGua = 1208091,
  ZaDan = 1208089,
  /** The same, where they cannot be dropped. */
  WoGuaJinZhi = 1208090,
  ZaDanJinZhi = 1208088,
  ZuanTouAnim = 1208103,
  ZaDanAnim = 1208100,
}

export interface CellPlace {
  readonly row: number;
  readonly column: number;
}

/** The window on the cave: it lays the cells out, follows the depth, and digs where the player taps. */
export class MiningBlockContent extends BaseItem {
  override readonly viewNode = nodes({ Content: UiComponent, Effect1: UIEffectShow, AnimationEffect: UIEffectShow });
  private readonly items: MiningPitItem[] = [];
  private scroll: Tween | undefined;
  private drawnDepth: number | undefined;
  private lastTap = -Infinity;
  private effect: MiningTouchEffectType | undefined;

  get isMoveing(): boolean {
    return this.scroll?.isRunning ?? false;
  }

  /** Shows the latest board; one that lies deeper is scrolled to first. */
  FlushShow(): void {
    if (this.isMoveing) return;
    const data = MiningData.Inst();
    const rows = data.GetDepthValue() - (this.drawnDepth ?? Infinity);
    if (rows > 0) this.MoveDown(rows, () => this.rebuild());
    else this.rebuild();
  }

  /** The cell under a point of the world. */
  GetItemInfoByPos({ x, y }: Vec): CellPlace | undefined {
    const at = this.fromWorld(x, y);
    const [row, column] = [Math.floor(at.y / PITCH), Math.floor(at.x / PITCH)];
    return isInWindow(row, column) && this.GetItemByIJ(row, column) ? { row, column } : undefined;
  }

  GetItemByIJ(row: number, column: number): MiningPitItem | undefined {
    return this.items[indexOf(row, column)];
  }

  /** The gem that a new player strikes first. */
  private get guideTarget(): MiningPitItem | undefined {
    return this.GetItemByIJ(2, 2);
  }

  /** The player was faster than the guide, or something else is there by now. */
  get isPastGuide(): boolean {
    const target = this.guideTarget;
    return target !== undefined && (target.isEmpty || target.isPlaying || target.IsMask());
  }

  GetRangePitItems(range: MiningRangeType, { row, column }: CellPlace): MiningPitItem[] {
    return rangeOf(range, row, column).flatMap((index) => this.items[index] ?? []);
  }

  /** A preview goes on playing while it is moved from cell to cell. */
  PlayEff(effect: MiningTouchEffectType, place: CellPlace): void {
    const { Effect1 } = this.viewNode;
    centre(Effect1, place);
    if (effect === this.effect) return;
    this.StopEff();
    this.effect = effect;
    Effect1.PlayEff(effect);
  }

  StopEff(): void {
    this.effect = undefined;
    this.viewNode.Effect1.StopAllEff();
  }

  PlayAnim(effect: MiningTouchEffectType, place: CellPlace): void {
    const { AnimationEffect } = this.viewNode;
    const isDrill = effect === MiningTouchEffectType.ZuanTouAnim;
    const drive = this.getTransition('zuantou');
    drive?.stop(true, true);
    centre(AnimationEffect, isDrill ? { row: 0, column: place.column } : place);
    AnimationEffect.PlayEff(effect);
    if (isDrill) drive?.play(() => AnimationEffect.StopEff(effect));
  }

  override onDestroy(): void {
    this.scroll?.kill();
    super.onDestroy();
  }

  private MoveDown(rows: number, onDone: () => void): void {
    const { Content } = this.viewNode;
    const onUpdate = (y: number): void => void (Content.y = y);
    this.scroll = tween({
      from: 0,
      to: -PITCH * rows,
      time: SECONDS_PER_ROW * rows,
      ease: 'quadOut',
      onUpdate,
      onDone,
    });
  }

  private rebuild(): void {
    const data = MiningData.Inst();
    const blocks = data.GetBlockList();
    this.drawnDepth = data.GetSceneInfo()?.nowHigh;
    this.viewNode.Content.y = 0;
    for (const item of this.items.splice(blocks.length)) item.dispose();
    blocks.forEach((block, index) => (this.items[index] ??= this.createItem(index)).SetData(block));
    this.lastTap = -Infinity;
    const target = this.guideTarget;
    if (target) GuideCtrl.Inst().AddGuideUi(GUIDE_TARGET, target);
  }

  private createItem(index: number): MiningPitItem {
    const item = addItem(this.viewNode.Content, 'Mining/PitItem', MiningPitItem);
    const place = { row: rowOf(index), column: columnOf(index) };
    item.name = `Pit${place.row}_${place.column}`;
    item.setPosition(place.column * PITCH, place.row * PITCH);
    item.onClick(() => this.OnClickItem(item, place));
    return item;
  }

  private OnClickItem(item: MiningPitItem, place: CellPlace): void {
    const now = Timer.Inst().RunTime;
    if (now - this.lastTap < TAP_WAIT || this.isMoveing || item.isEmpty || item.isPlaying) return;
    this.StopEff();
    if (!mayDig(item)) return this.PlayEff(MiningTouchEffectType.JinZhi, place);
    this.PlayAnim(MiningTouchEffectType.TieGaoAnim, place);
    this.PlayEff(MiningTouchEffectType.WaJue, place);
    AudioManager.Inst().PlaySceneAudio(AudioTag.WaJue, 0);
    const { excavateInfo } = MiningData.Inst();
    excavateInfo.blockType = item.coldType;
    excavateInfo.pos = item.toWorld(item.width / 2, item.height / 2);
    this.lastTap = now;

    const send = stroke(MiningReqType.Excvate, place);
    const chips = item.coldType === MiningBlockType.ShiKuai ? MiningPititemEffect.ShiKuai : MiningPititemEffect.TuKuai;
    if (item.remainExcavateCount > 1) {
      item.PlayEff2(chips);
      send();
      return;
    }
    item.PlayEff(chips, send);
    for (const beside of this.GetRangePitItems(MiningRangeType.YiQuan, place)) beside.HideMask();
  }
}

/** The request for a stroke, to be sent after its animation. Another stroke may have moved the board up by then. */
export function stroke(type: MiningReqType, { row, column }: CellPlace): () => void {
  const data = MiningData.Inst();
  const metre = data.GetDepthValue() + row;
  return () => {
    const depth = data.GetDepthValue();
    // With the depth: while an answer is missing, the server's board may lie deeper.
    MiningCtrl.Inst().SendReq(type, Math.max(0, metre - depth), column, depth + 1);
  };
}

/** Tells the player why not. */
function mayDig(item: MiningPitItem): boolean {
  if (lacks(MiningData.Inst().GetExcavateItemId())) return false;
  if (item.IsMask()) Views.Inst().Center(Language.Mining.ClickTip);
  return !item.IsMask();
}

function centre(object: UiObject, { row, column }: CellPlace): void {
  object.setPosition(column * PITCH + MINING_CELL_WIDTH / 2, row * PITCH + MINING_CELL_WIDTH / 2);
}
