import { Cfg } from '../../core/config/Cfg';
import type { Vec } from '../../engine/geometry';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { ViewMask } from '../../ui/view/ViewLayer';
import { ViewManager } from '../../ui/view/ViewManager';
import { UiGroup } from '../../uikit/UiGroup';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiRoot } from '../../uikit/UiRoot';
import { ActivityData } from '../activity/ActivityData';
import { MainViewActItem } from '../home/MainViewActItem';

/** The room of one member, and how many stand in a row. */
const CELL = { width: 108, height: 138, gap: 15 };
const COLUMNS = 3;
const LARGEST = { width: 355, height: 700 };
/** Of the plate around the grid. */
const BORDER = 20;
/** From a folder's left edge to the grid beside it. */
const FOLDER = 120;

interface FolderParam {
  readonly pos?: Vec;
  readonly data?: number;
  readonly modkey?: number;
}

const folderOf = (modKey: number | undefined): number =>
  Cfg.CfgActivityMain?.main_activity.find((row) => row.mod_key === modKey)?.param ?? 0;

/** The members of a folder on the home screen. */
@BaseView.registView
export class MainActCollectView extends BaseView {
  override readonly viewRegcfg = popup('MainActCollect', undefined, { ViewMask: ViewMask.BlockClose });
  override readonly viewNode = nodes({ GpList: UiGroup, bg: UiObject, List: UiList });
  override readonly extendsCfg = [{ ResName: 'ItemAct', ExtendsClass: MainViewActItem }];

  /** `pos` is the folder's upper left corner in the world, `data` its number. Opened by its key alone, it has neither. */
  override InitData({ pos = { x: 0, y: UiRoot.I.height / 2 }, modkey, data = folderOf(modkey) }: FolderParam): void {
    const { GpList, bg, List } = this.viewNode;
    const members = ActivityData.Inst().GetMainActList(data, 0);
    const count = members.length;
    const width = count < COLUMNS ? CELL.width * count + CELL.gap * (count - 1) : LARGEST.width;
    const height = Math.min(LARGEST.height, CELL.height * Math.ceil(count / COLUMNS));
    List.setSize(width, height);
    List.SetData(members);
    bg.setSize(width + 2 * BORDER, height + BORDER);
    const { x, y } = this.view.fromWorld(pos.x, pos.y);
    const isRight = x > this.view.width / 2;
    const left = isRight ? x - bg.width - (FOLDER - CELL.width) : x + FOLDER;
    // As its folder is.
    for (const one of [GpList, bg, List]) one.pin = isRight ? { x: 'max' } : {};
    GpList.setPosition(left, Math.min(y - BORDER, this.view.height - bg.height));
    List.events.on('clickItem', (item) => {
      if (!(item instanceof MainViewActItem)) return;
      this.closeView();
      ViewManager.Inst().OpenViewByKey(item.ModKey(), item.param);
    });
  }
}
