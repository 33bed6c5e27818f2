/*
 * Puts a background and a table of three tabs into one whole-screen view: a wheel, a shop and an
 * exchange. Each entry in the table ties a panel class to its resource path and to the mod key it
 * goes by, and the view itself does no work for the panels. The background goes into its own
 * loader node from DoOpenWaitHandle, apart from the tabs.
 */
import { Mod } from '../../core/mod/Mod';
import { Language, textOf } from '../../core/text/Language';
import { AudioTag } from '../../ui/audio/AudioTag';
import { EGLoader } from '../../ui/res/EGLoader';
import { BaseView } from '../../ui/view/BaseView';
import { loadBackground } from '../../ui/view/loadBackground';
import { nodes } from '../../ui/view/nodes';
import { wholeScreen } from '../../ui/view/popup';
import type { BoardCfg } from '../../ui/view/ViewCfg';
import { SceneBoard, SceneTab } from '../drawcard/SceneBoard';
import { HorcruxesActivityTurnPanel } from './HorcruxesActivityTurnPanel';
import { HorcruxesActivityExchangePanel, HorcruxesActivityShopPanel } from './stalls';

/** The weapon festival: its roulette, its shop and its exchange. */
@BaseView.registView
export class HorcruxesActivityView extends BaseView {
  override readonly viewRegcfg = wholeScreen('HorcruxesActivity', 'HorcruxesActivityView', {
    OpenAudio: AudioTag.TanChuJieMian,
  });
  override readonly viewNode = nodes({ bg: EGLoader });
  /**
   * Pairs component names with the classes that drive them. ButtonTab here gets SceneTab, and the
   * board gets SceneBoard.
   */
  override readonly extendsCfg = [
    { ResName: 'HorcruxesActivityBoard', ExtendsClass: SceneBoard },
    { ResName: 'ButtonTab', ExtendsClass: SceneTab },
  ];
  /**
   * Titles are added by position: the first tab takes text 0 of Title, the second text 1, the
   * third text 2. Moving a tab means moving its text too.
   */
  override readonly boardCfg: BoardCfg = {
    TabberCfg: [
      {
        panel: HorcruxesActivityTurnPanel,
        viewName: 'HorcruxesActivityTurnPanel',
        param: 'HorcruxesActivity/HunQiLunPan',
        modKey: Mod.HorcruxesActivity.Turn,
        isRemind: true,
      },
      {
        panel: HorcruxesActivityShopPanel,
        viewName: 'HorcruxesActivityShopPanel',
        param: 'HorcruxesActivity/HunQiShangCheng',
        modKey: Mod.HorcruxesActivity.Shop,
      },
      {
        panel: HorcruxesActivityExchangePanel,
        viewName: 'HorcruxesActivityExchangePanel',
        param: 'HorcruxesActivity/HunQiDuiHuan',
        modKey: Mod.HorcruxesActivity.Gift,
      },
    ].map((tab, at) => ({ ...tab, titleName: textOf(Language.HorcruxesActivity.Title, at) })),
  };

  /** The frame opens the tab that `modkey` names. */
  override InitData(_param?: { modkey: number }): void {}

  override DoOpenWaitHandle(): void {
    loadBackground(this, this.viewNode.bg, 'loader/ui_bg/HorcruxesBg');
  }
}
