import type { ItemNum } from '../../../config/row';
import { isClaimable, isReached, type PassTrackRow } from '../../core/model/passTrack';
import { DataHelper } from '../../core/text/DataHelper';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { BaseItem, BaseItemGB } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { isHeroPiece, setItemIcon } from '../../ui/res/itemIcon';
import { UH } from '../../ui/res/UIHelper';
import { nodes, slots } from '../../ui/view/nodes';
import { UiButton } from '../../uikit/UiButton';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';

/** What a row of a pass shows, and what its taps do. */
export interface PassEntry {
  readonly row: PassTrackRow;
  /** Set on the one row that offers to buy a level. */
  readonly levelPrice?: ItemNum | undefined;
  /** Its rewards are shown without their colours. */
  readonly isGrayed?: boolean;
  isLocked(line: number): boolean;
  onReward(line: number): void;
  onBuyLevel?(): void;
}

/** Around what can be claimed. */
const GLOW = 1208039;

/** The reward of one line in one row. */
export class PrizeItem extends BaseItemGB {
  override readonly viewNode = nodes({
    Icon: EGLoader,
    Num: UiText,
    HeroDebris: UiObject,
    Lock: UiObject,
    Gain: UiObject,
    Ready: UiObject,
    UIEffectShow,
  });
  private tap = (): void => {};

  override onConstruct(): void {
    super.onConstruct();
    this.onFreeClick(() => this.tap());
  }

  Show(entry: PassEntry, line: number): void {
    const { Icon, Num, HeroDebris, Lock, Gain, Ready, UIEffectShow: light } = this.viewNode;
    const { item_id = 0, num = 0 } = entry.row.cfg.rewards[line] ?? {};
    this.tap = () => entry.onReward(line);
    setItemIcon(Icon, item_id);
    this.grayed = entry.isGrayed ?? false;
    UH.SetText(Num, DataHelper.ConverMoney(num));
    HeroDebris.visible = isHeroPiece(item_id);
    Lock.visible = entry.isLocked(line);
    Gain.visible = entry.row.isFetch[line] ?? false;
    Num.visible = !Gain.visible;
    const wasReady = Ready.visible;
    Ready.visible = light.visible = isClaimable(entry.row, line);
    if (!Ready.visible) light.StopEff(GLOW);
    else if (!wasReady) light.PlayEff(GLOW);
  }
}

const ROW_NODES = { Level: UiText, BtnBuy: UiButton };

/** The threshold of a row and its rewards, side by side. */
abstract class PassRow extends BaseItem {
  abstract override readonly viewNode: { Level: UiText; BtnBuy: UiButton; PrizeItem: readonly PrizeItem[] };
  private entry: PassEntry | undefined;

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.BtnBuy.onClick(() => this.entry?.onBuyLevel?.());
  }

  override SetData(entry: PassEntry): void {
    super.SetData(entry);
    this.entry = entry;
    const { Level, BtnBuy, PrizeItem: cells } = this.viewNode;
    const { row, levelPrice } = entry;
    UH.SetText(Level, row.cfg.level);
    this.setPage('ItemState', isReached(row) ? 0 : 1);
    cells.forEach((cell, line) => cell.Show(entry, line));
    BtnBuy.visible = levelPrice !== undefined;
    if (!levelPrice) return;
    UH.SetText(BtnBuy, levelPrice.num);
    UH.GoldIcon(BtnBuy, levelPrice.item_id);
  }
}

/** The height of a row with three rewards, and what the mark of the player's progress adds to it. */
const TRACK_ROW = 190;
const WIRE = 24;

/** A row with a free and two paid rewards. */
export class RoundListCell extends PassRow {
  override readonly viewNode = nodes({ ...ROW_NODES, PrizeItem: slots(PrizeItem, 3), Wire: UiObject });

  override SetData(entry: PassEntry): void {
    super.SetData(entry);
    const { isShowWire } = entry.row;
    this.viewNode.Wire.visible = isShowWire;
    this.height = TRACK_ROW + (isShowWire ? WIRE : 0);
  }
}

/** A row with a free and a paid reward. */
export class ListAaward extends PassRow {
  override readonly viewNode = nodes({ ...ROW_NODES, PrizeItem: slots(PrizeItem, 2) });
}

/** The end of the track: how many boxes the player has earned beyond it. */
export class BtnAwardBox extends BaseItemGB {
  private tap = (): void => {};

  override onConstruct(): void {
    super.onConstruct();
    this.onClick(() => this.tap());
  }

  override SetData({ count, onTap }: { count: number; onTap: () => void }): void {
    this.text = String(count);
    this.tap = onTap;
  }
}

/** The paid reward of the next fifth row, to look forward to. */
export class BtnSkin extends BaseItemGB {
  override readonly viewNode = nodes({ NextLevel: UiText, ItenNum: UiText, IconShow: EGLoader });

  Show(caption: string, { item_id, num }: ItemNum): void {
    const { NextLevel, ItenNum, IconShow } = this.viewNode;
    UH.SetText(NextLevel, caption);
    UH.SetText(ItenNum, DataHelper.ConverMoney(num));
    setItemIcon(IconShow, item_id);
  }
}
