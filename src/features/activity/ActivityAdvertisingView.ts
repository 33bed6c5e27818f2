/*
 * Fills the popup for one activity with the words, animation and end time of its current period.
 * Opening it marks the activity as announced today; closing it returns control to
 * ActivityAdvertisingData, which after a short pause picks the next activity due, or goes on to
 * the notices of new modules.
 */
import type { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { LH } from '../../core/text/LH';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { UiButton } from '../../uikit/UiButton';
import { UiText } from '../../uikit/UiText';
import { ActivityAdvertisingData } from './ActivityAdvertisingData';
import { periodFigure } from './periods';

/** Announces an activity that runs. */
@BaseView.registView
export class ActivityAdvertisingView extends BaseView {
  override readonly viewRegcfg = popup('ActivityAdvertising');
  override readonly viewNode = nodes({
    Word: UiText,
    Title: UiText,
    BtnClose: UiButton,
    UISpineShow,
    timer: TimeMeter,
  });

  override InitData(type: ACTIVITY_TYPE): void {
    const { Word, Title, BtnClose, UISpineShow: figure, timer } = this.viewNode;
    BtnClose.onClick(() => this.closeView());
    const data = ActivityAdvertisingData.Inst();
    const { out_top_word = '', out_down_word = '', out_res_id } = data.GetTimeStampData(type) ?? {};
    UH.SetText(Title, LH.GetLangCfgStrById(out_top_word));
    UH.SetText(Word, LH.GetLangCfgStrById(out_down_word));
    if (out_res_id) figure.LoadSpine(ResPath.Spine(periodFigure(out_res_id)));
    // The mark must be set before the popup closes: the search that follows starts from the top of
    // the list again and would find this same activity still due.
    data.ClearFirstActivityTips(type);

    timer.Until(data.GetEndTime(type), TimeFormatType.TYPE_TIME_7);
  }

  override CloseCallBack(): void {
    ActivityAdvertisingData.Inst().TipOpenView();
  }
}
