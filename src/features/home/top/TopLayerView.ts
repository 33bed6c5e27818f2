/*
 * Registers a view that sits one step below the Top layer and binds the classes behind the
 * components of its package. Floating messages reach it through a value that it watches: a change
 * makes the FloatingText node run Init again, and the same call is made when the view opens. The
 * items for tasks and fish scores are not driven from here; each sets up its own watch.
 */
import { FloatingText } from '../../../ui/popup/FloatingText';
import { FloatingTextDate } from '../../../ui/popup/FloatingTextDate';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { ViewLayer } from '../../../ui/view/ViewLayer';
import { GMCmdItem, GMItem, GMParamItem } from '../../gm/GMCmdItem';
import { TaskViewProgress } from '../../task/TaskViewProgress';
import { TopLayerViewRewardItem, TopLayerViewTaskItem } from '../../task/TopLayerViewTaskItem';
import { FloatingTextFadeItem, FloatingTextItem } from './FloatingTextItem';
import { TopLayerViewFishScoreItem } from './TopLayerViewFishScoreItem';

/** Lies over every screen and shows what the player is told in passing. It stays open for the whole run. */
@BaseView.registView
export class TopLayerView extends BaseView {
  /**
   * Top - 1 leaves the Top layer itself above this view.
   */
  override readonly viewRegcfg = {
    UIPackName: 'TopLayer',
    ViewName: 'TopLayerView',
    LayerType: ViewLayer.Top - 1,
  };
  override readonly viewNode = nodes({ FloatingText });
  /**
   * TaskItem holds a TaskViewProgress as its ProgressShow, so ProgressTask is bound here beside
   * TaskItem itself.
   */
  override readonly extendsCfg = [
    { ResName: 'FloatingText', ExtendsClass: FloatingText },
    { ResName: 'FloatingTextItem', ExtendsClass: FloatingTextItem },
    { ResName: 'FloatingTextFadeItem', ExtendsClass: FloatingTextFadeItem },
    { ResName: 'ProgressTask', ExtendsClass: TaskViewProgress },
    { ResName: 'RewardItem', ExtendsClass: TopLayerViewRewardItem },
    { ResName: 'TaskItem', ExtendsClass: TopLayerViewTaskItem },
    { ResName: 'GMCmdItem', ExtendsClass: GMCmdItem },
    { ResName: 'GMItem', ExtendsClass: GMItem },
    { ResName: 'GMParamItem', ExtendsClass: GMParamItem },
    { ResName: 'FishScoreItem', ExtendsClass: TopLayerViewFishScoreItem },
  ];

  override InitData(): void {
    // The last argument narrows the watch to the field val of resultData.
    this.AddSmartDataCare(FloatingTextDate.Inst().resultData, () => this.viewNode.FloatingText.Init(), 'val');
  }

  /** What was said while the layer was loading is still to be shown. */
  override OpenCallBack(): void {
    this.viewNode.FloatingText.Init();
  }
}
