/*
 * Shows a popup with two tabs about one stage. The view asks for the records and puts the stage's
 * name on the board, while the boss panel starts loading the waves itself. Each panel watches its
 * own flag in the FlushData they share and redraws from MainLevelInfoData when it flips, so
 * neither depends on the other or on which answer comes first.
 */
import { Mod } from '../../core/mod/Mod';
import { Language } from '../../core/text/Language';
import { BasePanel } from '../../ui/list/BasePanel';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { CommonBoard1 } from '../../ui/widget/board/CommonBoard1';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { LEVEL_ITEMS, showRecords } from './levelItems';
import { MainLevelInfoCtrl } from './MainLevelInfoCtrl';
import { MainLevelInfoData } from './MainLevelInfoData';

class MainLevelBossPanel extends BasePanel {
  override readonly viewNode = nodes({ List: UiList, NoData: UiObject });

  override InitPanelData(): void {
    const data = MainLevelInfoData.Inst();
    // Set before the load below, so that a table which is delivered at once still redraws the
    // panel.
    this.AddSmartDataCare(data.FlushData, () => this.InitPanel(), 'FlushBarrierCfg');
    data.SceneCfgPathCfg(data.Stage);
  }

  override InitPanel(): void {
    // CfgBarrierBoss filters afresh at each read; reading it once gives the list and the note the
    // same array.
    const { barrierCfg, CfgBarrierBoss } = MainLevelInfoData.Inst();
    this.viewNode.List.SetData(CfgBarrierBoss);
    // barrierCfg is undefined while the waves are loading, and an empty list then says nothing
    // yet. The note waits until they are there and no boss was found among them.
    this.viewNode.NoData.visible = barrierCfg !== undefined && CfgBarrierBoss.length === 0;
  }
}

class MainLevelPlayerPanel extends BasePanel {
  override readonly viewNode = nodes({ List: UiList, NoData: UiObject });

  override InitPanelData(): void {
    // FlushInfo flips twice for one question: when AskForRecords drops the old records, and when
    // the answer comes.
    this.AddSmartDataCare(MainLevelInfoData.Inst().FlushData, () => this.InitPanel(), 'FlushInfo');
  }

  override InitPanel(): void {
    showRecords(this.viewNode);
  }
}

/** The bosses of the chosen stage, and the players who have cleared it lately. */
@BaseView.registView
export class MainLevelInfoView extends BaseView {
  override readonly viewRegcfg = popup('MainLevelInfo');
  override readonly viewNode = nodes({ Board: CommonBoard1 });
  override readonly extendsCfg = LEVEL_ITEMS;
  /**
   * Each viewName is a panel exported by MainLevelInfo.ui.tsx, and panel is the class that drives
   * it.
   */
  override readonly boardCfg = {
    TabberCfg: [
      {
        panel: MainLevelBossPanel,
        viewName: 'MainLevelBossPanel',
        titleName: Language.MainLevelInfo.Tab1,
        modKey: Mod.MainLevelInfo.Boss,
      },
      {
        panel: MainLevelPlayerPanel,
        viewName: 'MainLevelPlayerPanel',
        titleName: Language.MainLevelInfo.Tab2,
        modKey: Mod.MainLevelInfo.Player,
      },
    ],
  };

  override InitUI(): void {
    // Without an argument AskForRecords takes the Stage of MainLevelInfoData, the same one whose
    // waves the boss panel loads.
    this.viewNode.Board.setName(MainLevelInfoCtrl.Inst().AskForRecords());
  }
}
