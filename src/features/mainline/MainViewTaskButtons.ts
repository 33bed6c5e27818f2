import type { PB_MainFBNode } from '#proto';
import { ICON_TYPE } from '../../core/enums/Icons';
import { Views } from '../../core/mod/Views';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { beckon } from '../../ui/reward/beckon';
import { nodes } from '../../ui/view/nodes';
import { RedPoint } from '../../ui/view/RedPoint';
import { UiRoot } from '../../uikit/UiRoot';
import { TrafficPermitData } from '../passes/battlePass/TrafficPermitData';
import { MainFBConfig } from './MainFBConfig';
import { MainFBCtrl } from './MainFBCtrl';
import type { BoxRow } from './MainFBTables';

/** A box of the stage that is shown. */
export interface RoundBox {
  /** What the player has reached in the stage. */
  readonly info: PB_MainFBNode;
  /** Absent when the stage has fewer boxes. */
  readonly co: BoxRow | undefined;
  /** The box's place among the stage's boxes, and their number. */
  readonly index: number;
  readonly count: number;
}

/** Where a tip about a box stands, from the box's upper left corner. */
const TIP = { x: -91, y: 96 } as const;

/** A box that a round of the stage opens. */
export class MainViewTaskRewardButton2 extends BaseItemGB {
  override readonly viewNode = nodes({ icon: EGLoader, SpineShow: UISpineShow, redPoint: RedPoint });
  private box: RoundBox | undefined;

  override onConstruct(): void {
    super.onConstruct();
    this.onClick(() => this.OnClick());
  }

  override SetData(box: RoundBox): void {
    super.SetData(box);
    this.box = box;
    const { info, co, index, count } = box;
    this.visible = co !== undefined;
    if (!co) return;
    const { icon, SpineShow, redPoint } = this.viewNode;
    beckon(icon, SpineShow, 'lihe/lihe', this.canGet);
    UH.SpriteName(icon, 'Main', info.rewardFlag[index] ? 'LiHeKai' : 'LiHe');
    redPoint.SetNum(this.canGet ? 1 : 0);
    this.text = String(co.round_num);
    this.x = MainFBConfig.RoundRewadPos[count]?.[index] ?? this.x;
  }

  private get canGet(): boolean {
    const { info, co, index } = this.box ?? {};
    return co !== undefined && info !== undefined && info.round >= co.round_num && !info.rewardFlag[index ?? 0];
  }

  private OnClick(): void {
    const { co } = this.box ?? {};
    if (!co) return;
    if (this.canGet) {
      MainFBCtrl.Inst().SendMainFBOperFetchBox(co.seq);
      return;
    }
    const at = this.toWorld(0, 0);
    const x = at.x + TIP.x;
    const y = UiRoot.I.height - at.y + TIP.y;
    Views.Inst().OpenView('MainTaskRewardView', { x, y, rewards: co.win });
  }
}

/** The battle pass, with the hero of its season. */
export class MainViewTaskRewardButton1 extends BaseItemGB {
  override readonly viewNode = nodes({ Icon: EGLoader, Icon2: EGLoader, SpineShow: UISpineShow });

  FlushIcon(): void {
    const hero = TrafficPermitData.Inst().GetHeroSmallIcon();
    for (const loader of [this.viewNode.Icon, this.viewNode.Icon2]) UH.SetIcon(loader, hero, ICON_TYPE.HEROSMALL);
  }

  /** Something of the pass waits for the player. */
  FlushRed(count: number): void {
    const { SpineShow } = this.viewNode;
    SpineShow.visible = count > 0;
    if (count > 0) SpineShow.LoadSpine(ResPath.Spine('shoujijiangli/shoujijiangli'));
  }
}
