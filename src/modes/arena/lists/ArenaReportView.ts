/*
 * Shows the record of past arena fights beneath the player's own card. Opening the view requests
 * the report, and the watch on reportInfo refills the list once ArenaData holds the reply. Each
 * row works from a single report node, from which it derives the age of the fight, who began it
 * and how it ended.
 */
import type { PB_SCArenaReportNode } from '#proto';
import { ArenaReq } from '../../../core/enums/Arena';
import { DAY } from '../../../core/enums/TimeType';
import { Language } from '../../../core/text/Language';
import { TimeCtrl } from '../../../core/time/TimeCtrl';
import { BaseItem } from '../../../ui/list/BaseItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { UiList } from '../../../uikit/UiList';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { ArenaCtrl } from '../ArenaCtrl';
import { ArenaData } from '../ArenaData';
import { ArenaPlayer, ownContender, PLAYER_EXTENSION } from '../ArenaPlayer';
import { ArenaScreen, arenaScreen, SCREEN_NODES } from '../ArenaScreen';

/** In the largest unit that has passed whole. */
function ageOf(time: number): string {
  const { text1, text2, text6, text7 } = Language.Arena;
  const age = TimeCtrl.Inst().ServerTime - time;
  // Ordered from large to small, because find takes the first unit that fits. An age of 150
  // seconds misses the day and the hour, matches 60 and gives 2 followed by text6. Below 60
  // seconds, or with a time ahead of the server's, nothing fits and text7 stands alone.
  const units = [
    [DAY, text1],
    [3600, text2],
    [60, text6],
  ] as const;
  const unit = units.find(([seconds]) => age >= seconds);
  return unit ? `${Math.floor(age / unit[0])}${unit[1]}` : text7;
}

export class ArenaReportItem extends BaseItem {
  override readonly viewNode = nodes({
    Other: ArenaPlayer,
    Time: UiText,
    Role: UiText,
    RoleIcon: EGLoader,
    Result: EGLoader,
  });

  override SetData(report: PB_SCArenaReportNode): void {
    const { Other, Time, Role, RoleIcon, Result } = this.viewNode;
    // Only 1 counts as an attack; any other value gets the text and icon of a defence.
    const attacked = report.isAttack === 1;
    Other.SetData(report);
    UH.SetText(Time, ageOf(report.time));
    UH.SetText(Role, attacked ? Language.Arena.text3 : Language.Arena.text4);
    UH.SpriteName(RoleIcon, 'ArenaOther', attacked ? 'GongJi' : 'FangShou');
    UH.SpriteName(Result, 'ArenaOther', report.isWin === 1 ? 'Ying' : 'Shu');
    // The number itself selects the page, so the pages must stay in the order loss, win.
    this.setPage('result', report.isWin);
  }
}

/** The last fights, those that others have begun among them. */
@BaseView.registView
export class ArenaReportView extends ArenaScreen {
  override readonly viewRegcfg = arenaScreen('ArenaOther', 'ArenaReportView');
  override readonly viewNode = nodes({ ...SCREEN_NODES, Own: ArenaPlayer, List: UiList, Empty: UiObject });
  override readonly extendsCfg = [PLAYER_EXTENSION, { ResName: 'ReportItem', ExtendsClass: ArenaReportItem }];

  override InitData(): void {
    const data = ArenaData.Inst();
    const { Own, List, Empty } = this.viewNode;
    Own.SetData(ownContender());
    const flush = (): void => {
      // Until a report has arrived there is nothing to read; the empty array then clears the list
      // and shows Empty.
      const reports = data.reportInfo?.reportInfo ?? [];
      List.SetData(reports);
      Empty.visible = reports.length === 0;
    };
    // The watch is in place before the request goes out, so the reply cannot come unnoticed.
    this.AddSmartDataCare(data.smdData, flush, 'reportInfo');
    ArenaCtrl.Inst().SendReq(ArenaReq.ReportInfo);
  }
}
