/*
 * Lets the player drag the drill or the bomb onto the board and breaks the cells in reach. While
 * dragging, `hover` shows the reach; on release, `drop` checks the place and the stock, and `use`
 * starts the animation and the waves. The server hears of it only after the last cell has broken.
 * `DRILL` and `BOMB` hold the differences, so the class itself barely distinguishes them.
 */
import { HandleCollector } from '../../../core/base/HandleCollector';
import { RunTimerHandle } from '../../../core/base/TimerHandles';
import { Views } from '../../../core/mod/Views';
import { Language } from '../../../core/text/Language';
import type { Vec } from '../../../engine/geometry';
import { AudioManager } from '../../../ui/audio/AudioManager';
import { AudioTag } from '../../../ui/audio/AudioTag';
import { UH } from '../../../ui/res/UIHelper';
import { glide } from '../../../ui/view/motion';
import { UiObject } from '../../../uikit/UiObject';
import { MiningRangeType, MiningReqType } from './caveRules';
import { lacks } from './lacks';
import { type CellPlace, MiningBlockContent, MiningTouchEffectType, stroke } from './MiningBlockContent';
import { MiningData } from './MiningData';
import { MiningPitItem, MiningPititemEffect } from './MiningPitItem';

export interface Tool {
  /**
   * A function, because the tools are built when the module loads and the id should be read from
   * the tables only when needed.
   */
  readonly itemId: () => number;
  /** Its picture in the package; with "JinZhi" behind it, the one for where it cannot be dropped. */
  readonly sprite: string;
  readonly request: MiningReqType;
  readonly range: MiningRangeType;
  readonly preview: MiningTouchEffectType;
  readonly animation: MiningTouchEffectType;
  readonly sound: AudioTag;
  /** Seconds before the first cells break. */
  readonly fuse: number;
  /** The cells of its range, in the groups that break together. */
  readonly waves: (cells: MiningPitItem[]) => MiningPitItem[][];
}

export const DRILL: Tool = {
  itemId: () => MiningData.Inst().GetBitItemId(),
  sprite: 'WeiGuaZuanTou',
  request: MiningReqType.Drill,
  range: MiningRangeType.DiZuan,
  preview: MiningTouchEffectType.WoGua,
  animation: MiningTouchEffectType.ZuanTouAnim,
  sound: AudioTag.ZuanTou,
  fuse: 0,
  // The last three cells go together and those before them one by one: 8 cells make five single
  // waves and one of three.
  waves: (cells) => [...cells.slice(0, -3).map((cell) => [cell]), cells.slice(-3)],
};

export const BOMB: Tool = {
  itemId: () => MiningData.Inst().GetBombItemId(),
  sprite: 'YingTaoDaPao',
  request: MiningReqType.Domb,
  range: MiningRangeType.ZaDan,
  preview: MiningTouchEffectType.ZaDan,
  animation: MiningTouchEffectType.ZaDanAnim,
  sound: AudioTag.ZhaDan,
  fuse: 0.7,
  // Groups of one, eight and the rest, so 13 cells give 1, 8 and 4. Empty groups must go, since
  // `done` hangs on the last cell of the last wave and would never come from an empty one.
  waves: (cells) => [cells.slice(0, 1), cells.slice(1, 9), cells.slice(9)].filter((wave) => wave.length > 0),
};

/**
 * Also added to the fuse: the bomb's waves start after 0.8, 0.9 and 1.0 seconds, the drill's first
 * after 0.1.
 */
const WAVE_SECONDS = 0.1;
const RETURN_SECONDS = 0.3;
/** The drill's preview is as high as the window, around this row. */
const MIDDLE_ROW = 3;

/** The drill and the bomb: the player drags one onto the board, where it breaks the cells of its range. */
export class MiningTools {
  /**
   * Stays set until the prop has glided home, so that no drag begins meanwhile and takes a point
   * on the way for its home.
   */
  private dragged: { prop: UiObject; home: Vec } | undefined;
  /**
   * Shared by both tools: while one is at work, the other can be dragged but not used.
   */
  private isInUse = false;

  constructor(
    private readonly board: MiningBlockContent,
    /** Ends the fuse and the waves with the screen. */
    private readonly handles: HandleCollector,
  ) {}

  Bind(prop: UiObject, tool: Tool): void {
    // The hint about dragging appears only if the tool is in stock.
    prop.onClick(() => lacks(tool.itemId()) || Views.Inst().Center(Language.Mining.DragTip));
    prop.events.on('dragStart', () => {
      if (this.dragged || this.board.isMoveing) prop.stopDrag();
      else this.dragged = { prop, home: { x: prop.x, y: prop.y } };
    });
    prop.events.on('dragMove', () => this.hover(prop, tool));
    prop.events.on('dragEnd', () => this.drop(prop, tool));
  }

  private placeUnder(prop: UiObject): CellPlace | undefined {
    // The middle of the prop decides, not the finger.
    return this.board.GetItemInfoByPos(prop.toWorld(prop.width / 2, prop.height / 2));
  }

  private hover(prop: UiObject, tool: Tool): void {
    const place = this.placeUnder(prop);
    UH.SpriteName(prop, 'Mining', place ? tool.sprite : `${tool.sprite}JinZhi`);
    // The drill's preview follows the column alone: over row 5, column 2, it is shown at row 3,
    // column 2.
    if (place) this.board.PlayEff(tool.preview, tool === DRILL ? { ...place, row: MIDDLE_ROW } : place);
    else this.board.StopEff();
  }

  private drop(prop: UiObject, tool: Tool): void {
    // Ignores the end of a drag that was not admitted at the start.
    if (this.dragged?.prop !== prop) return;
    this.board.StopEff();
    UH.SpriteName(prop, 'Mining', tool.sprite);
    const place = this.placeUnder(prop);
    // `lacks` is asked last, so stock is only checked for a drop that could otherwise count.
    // Whether used or not, the prop then glides home.
    if (place && !this.isInUse && !lacks(tool.itemId())) this.use(tool, place);
    glide(prop, this.dragged.home, RETURN_SECONDS, () => (this.dragged = undefined));
  }

  private use(tool: Tool, place: CellPlace): void {
    this.isInUse = true;
    this.board.PlayAnim(tool.animation, place);
    AudioManager.Inst().PlaySceneAudio(tool.sound, 0);
    // Made before the waves, as it notes the depth of the target now. If row 4 is hit at depth 10
    // and the board moves on to 12 meanwhile, row 2 is sent.
    const send = stroke(tool.request, place);
    this.blow(tool.waves(this.board.GetRangePitItems(tool.range, place)), tool.fuse, () => {
      this.isInUse = false;
      // What the tool finds must not be shown at the cell of an earlier pickaxe.
      MiningData.Inst().excavateInfo.Reset();
      send();
    });
  }

  /**
   * Takes the first wave and calls itself with the others, each 0.1 seconds after the one before.
   */
  private blow([wave = [], ...later]: MiningPitItem[][], delay: number, done: () => void): void {
    const next = (): void => {
      wave.forEach((cell, at) => {
        cell.HideMask();
        // `done` goes to the last cell of the last wave alone, so the request is sent once, after
        // that cell's break.
        cell.PlayEff(MiningPititemEffect.BaoZha, later.length === 0 && at === wave.length - 1 ? done : undefined);
      });
      if (later.length > 0) this.blow(later, 0, done);
    };
    // One key is enough for all waves, since the next timer is made only when the previous one has
    // fired, and `isInUse` keeps a second tool out.
    this.handles.KeyAdd('tool', RunTimerHandle.Create(next, delay + WAVE_SECONDS));
  }
}
