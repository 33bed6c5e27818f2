/*
 * Puts together the task popup: two tabs, a countdown to the next day and a help button. Each
 * tab's panel reads its rows from TaskData and fills them anew when FlushInfo is signalled, so the
 * panels keep no task state of their own. From there each row or chest shows itself through its
 * SetData.
 */
import { Mod } from '../../core/mod/Mod';
import { Language } from '../../core/text/Language';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { BasePanel } from '../../ui/list/BasePanel';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { explain } from '../userServe/explain';
import { TaskData } from './TaskData';
import { TaskViewGetButton, TaskViewNormalItem, TaskViewSpecialItem } from './taskItems';
import { TaskViewProgress } from './TaskViewProgress';
import { TopLayerViewRewardItem } from './TopLayerViewTaskItem';

/** Its row in the table of long texts. */
const HELP = 6;

class TaskViewChallengePanel extends BasePanel {
  override readonly viewNode = nodes({ ShowList: UiList });

  override InitPanelData(): void {
    // The arrow calls InitPanel on the instance, so a subclass that overrides InitPanel is
    // refreshed by this same subscription.
    this.AddSmartDataCare(TaskData.Inst().FlushData, () => this.InitPanel(), 'FlushInfo');
  }

  override InitPanel(): void {
    this.viewNode.ShowList.SetData(TaskData.Inst().GetTaskChallengeShowList());
  }
}

/**
 * Inherits the subscription of the challenge panel and changes what a refresh fills. The override
 * doesn't call the base InitPanel, since ShowList takes the daily tasks here, and both chests are
 * refreshed with them.
 */
class TaskViewDailyPanel extends TaskViewChallengePanel {
  override readonly viewNode = nodes({
    ShowList: UiList,
    TaskItemAd: TaskViewSpecialItem,
    TaskItemAll: TaskViewSpecialItem,
  });

  override InitPanel(): void {
    const data = TaskData.Inst();
    this.viewNode.ShowList.SetData(data.GetTaskDailyShowList());
    this.viewNode.TaskItemAd.SetData(data.GetTaskSpecialAdInfo());
    this.viewNode.TaskItemAll.SetData(data.GetTaskSpecialAllInfo());
  }
}

@BaseView.registView
export class TaskView extends BaseView {
  override readonly viewRegcfg = popup('Task');
  override readonly viewNode = nodes({ TimeShow: TimeMeter, BtnTips: UiButton });
  /**
   * Pairs component names with the classes that drive them. Parts nested in a row, such as
   * ProgressNormal and ButtonGet, are listed beside the rows because the rows call Fill and
   * FlushShow on them.
   */
  override readonly extendsCfg = [
    { ResName: 'ItemTaskSpecial', ExtendsClass: TaskViewSpecialItem },
    { ResName: 'ItemTaskNormal', ExtendsClass: TaskViewNormalItem },
    { ResName: 'ProgressNormal', ExtendsClass: TaskViewProgress },
    { ResName: 'TaskReward', ExtendsClass: TopLayerViewRewardItem },
    { ResName: 'ButtonGet', ExtendsClass: TaskViewGetButton },
  ];
  override readonly boardCfg = {
    TabberCfg: [
      {
        panel: TaskViewDailyPanel,
        viewName: 'TaskViewDailyPanel',
        titleName: Language.Task.Tab1,
        modKey: Mod.Task.Daily,
        isRemind: 'own' as const,
      },
      {
        panel: TaskViewChallengePanel,
        viewName: 'TaskViewChallengePanel',
        titleName: Language.Task.Tab2,
        modKey: Mod.Task.Challenge,
        isRemind: 'own' as const,
      },
    ],
  };

  override InitData(): void {
    this.viewNode.TimeShow.UntilTomorrow(TimeFormatType.TYPE_TIME_0, Language.Task.TimeShow);
    this.viewNode.BtnTips.onClick(() => explain(HELP));
  }
}
