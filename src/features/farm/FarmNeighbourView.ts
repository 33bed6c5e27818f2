/*
 * Sets up a window of two tabs whose content comes from the layout alone, with plain BasePanel
 * behind both.
 */
import { Language } from '../../core/text/Language';
import { BasePanel } from '../../ui/list/BasePanel';
import { BaseView } from '../../ui/view/BaseView';
import { popup } from '../../ui/view/popup';

/** Two tabs that have nothing to list yet. */
@BaseView.registView
export class FarmNeighbourView extends BaseView {
  override readonly viewRegcfg = popup('FarmNeighbour');
  /**
   * The index picks the title, so the panels must stand in the order of
   * Language.Farm.NeighbourTitle.
   */
  override readonly boardCfg = {
    TabberCfg: ['FarmNeighbourViewMainPanel', 'FarmNeighbourViewHelpPanel'].map((viewName, tab) => ({
      panel: BasePanel,
      viewName,
      titleName: Language.Farm.NeighbourTitle[tab] ?? '',
    })),
  };
}
