/*
 * Builds a small window with three tabs out of shared widgets, for tests of how a view handles its
 * panels. TABS describes the components, TabsView ties them to panel classes, and the panels write
 * each lifecycle call into the shared list told. Nothing here empties that list, so a test that
 * compares it has to know what was there before.
 */
import { COLORSTR } from '../../../src/core/enums/Colors';
import { Mod } from '../../../src/core/mod/Mod';
import { BasePanel } from '../../../src/ui/list/BasePanel';
import { BaseView } from '../../../src/ui/view/BaseView';
import { nodes } from '../../../src/ui/view/nodes';
import { ViewLayer, ViewMask } from '../../../src/ui/view/ViewLayer';
import { CommonBoard1 } from '../../../src/ui/widget/board/CommonBoard1';
import { CommonComboBox } from '../../../src/ui/widget/board/CommonComboBox';
import type { ElementDef, PackageFile } from '../../../src/uikit/PackageFile';

/**
 * The name is what TabsView asks for in its viewNode, so the two must match. The same holds for
 * Choice and MailPanel.
 */
const board: ElementDef = {
  is: 'use',
  id: 'a',
  name: 'Board',
  src: 'CommonBoard/CommonBoard1',
  x: 20,
  y: 130,
  w: 760,
  h: 1340,
};
const combo: ElementDef = {
  is: 'use',
  id: 'b',
  name: 'Choice',
  src: 'CommonComboBox/ComboBox',
  x: 250,
  y: 400,
  w: 300,
  h: 64,
};
const screen = (id: string, elements: ElementDef[]) => ({ id, w: 800, h: 1600, elements });

/** A window with tabs, like those of the game. */
export const TABS: PackageFile = {
  id: 'tabs0000',
  name: 'Tabs',
  needs: ['CommonBoard', 'CommonComboBox'],
  pictures: {},
  components: {
    Window: screen('window', [board]),
    Mails: screen('mails', [combo]),
    Friends: screen('friends', []),
    Gifts: screen('gifts', []),
  },
};

/** What the panels were told, in order. */
export const told: string[] = [];

/**
 * Entries begin with the panel's url, which tells the Friends and Gifts tabs apart although both
 * use this class.
 */
class TabPanel extends BasePanel {
  override InitPanel(): void {
    told.push(`${this.view.url} made`);
  }

  override OnVisible(): void {
    told.push(`${this.view.url} shown`);
  }

  override OnEnable(): void {
    told.push(`${this.view.url} again`);
  }

  override ClosePanel(): void {
    told.push(`${this.view.url} closed`);
  }
}

export class MailPanel extends TabPanel {
  override readonly viewNode = nodes({ Choice: CommonComboBox });

  override InitPanelData(): void {
    const { Choice } = this.viewNode;
    Choice.items = ['全部', '未读', '已读'];
    Choice.values = ['all', 'new'];
    Choice.items_rich = [COLORSTR.Yellow7, COLORSTR.Green3, COLORSTR.Red5];
    // Chosen last, when the items, values and colours that the index points into are in place.
    Choice.selectedIndex = 0;
  }
}

@BaseView.registView
export class TabsView extends BaseView {
  /**
   * Both names lead into TABS: the package's name and the key of its component.
   */
  override readonly viewRegcfg = {
    UIPackName: 'Tabs',
    ViewName: 'Window',
    LayerType: ViewLayer.Normal,
    ViewMask: ViewMask.BgBlock,
    ViewCache: true,
  };
  override readonly viewNode = nodes({ Board: CommonBoard1 });
  /**
   * Each tab pairs a panel class with a component of the package. A viewName has to be a key of
   * TABS.components.
   */
  override readonly boardCfg = {
    ShowTabName: true,
    TabberCfg: [
      { panel: MailPanel, viewName: 'Mails', titleName: '邮件', modKey: Mod.Mail.View, isRemind: true },
      { panel: TabPanel, viewName: 'Friends', titleName: '好友', modKey: Mod.InviteFriend.View },
      { panel: TabPanel, viewName: 'Gifts', titleName: '礼包', modKey: Mod.ShopGift.View },
    ],
  };
}
