import { spaced } from '../../../core/text/spaced';
import { DESIGN_HEIGHT, DESIGN_WIDTH } from '../../../engine/Stage';
import type { UiComponent } from '../../../uikit/UiComponent';
import { UiList } from '../../../uikit/UiList';
import { UiObject } from '../../../uikit/UiObject';
import { UiPackages } from '../../../uikit/UiPackages';
import { UiText } from '../../../uikit/UiText';
import { BaseBoard } from '../../list/BaseBoard';
import { UH } from '../../res/UIHelper';
import { widget } from '../../view/extensions';
import { nodes, optional } from '../../view/nodes';
import type { Panel, PanelOwner, TabberCfg } from '../../view/ViewCfg';
import './CommonBoardTab1';

/** So many tabs have room beside each other. */
const ROOM = 3;

/**
 * The frame of a window with tabs. It makes the panel of a tab when that is first chosen, and shows one at a time. What
 * the tabs are stands in the view's `boardCfg`; windows with more on their frame derive their own from this one.
 */
@widget('CommonBoard', 'CommonBoard1')
export class CommonBoard1 extends BaseBoard {
  override readonly viewNode = nodes({ title: optional(UiText), BtnClose: optional(UiObject), TabList: UiList });
  protected selectIndex = 0;
  /** By the name of the panel's component. */
  protected readonly panels = new Map<string, Panel>();
  private showsName = false;
  private wasShown = false;

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.BtnClose?.onClick(() => this.parentView?.closeView());
  }

  override SetData(): void {
    const { HideTabbar = false, ShowTabName = false } = this.parentView?.BoardCfg() ?? {};
    this.showsName = ShowTabName;
    const { TabList } = this.viewNode;
    const tabs = this.checkTabberCfg();
    TabList.setVirtual();
    TabList.SetData(tabs);
    TabList.events.on('clickItem', (tab) => this.select(TabList.indexOf(tab)));
    TabList.visible = !HideTabbar;
    if (TabList.scrollPane) TabList.scrollPane.touchable = tabs.length > ROOM;
    this.select(Math.max(0, this.askedTab()));
  }

  /** The first tab where none has the key. */
  override SelectTabbar(modKey: number): void {
    this.select(Math.max(0, this.tabOf(modKey)));
  }

  setName(name: string): void {
    UH.SetText(this.viewNode.title, spaced(name));
  }

  /** For derived boards: another tab is shown. */
  FlushView(): void {}

  /** The tabs in use; derived boards may leave some out. */
  checkTabberCfg(): readonly TabberCfg[] {
    return this.parentView?.BoardCfg()?.TabberCfg ?? [];
  }

  override onEnable(): void {
    if (this.wasShown) this.shownAgain();
    this.wasShown = true;
  }

  override onDestroy(): void {
    for (const panel of this.panels.values()) panel.Close();
    this.panels.clear();
    super.onDestroy();
  }

  private get tab(): TabberCfg | undefined {
    return this.checkTabberCfg()[this.selectIndex];
  }

  /** A kept view keeps its tab, unless it is opened for another one. */
  private shownAgain(): void {
    const asked = this.askedTab();
    if (asked > 0 && asked !== this.selectIndex) this.select(asked);
    else if (this.tab) this.panels.get(this.tab.viewName)?.OnEnable();
  }

  /** The tab that the view was opened for, -1 for none. */
  private askedTab(): number {
    const params = this.parentView?.ViewParams();
    return params instanceof Object && 'modkey' in params ? this.tabOf(params.modkey) : -1;
  }

  private tabOf(modKey: unknown): number {
    return modKey === undefined ? -1 : this.checkTabberCfg().findIndex((tab) => tab.modKey === modKey);
  }

  private select(index: number): void {
    if (index < 0) return;
    this.selectIndex = index;
    this.viewNode.TabList.selectedIndex = index;
    this.viewNode.TabList.scrollToView(index);
    this.createObjView();
  }

  private createObjView(): void {
    const { parentView, tab } = this;
    if (!parentView || !tab) return;
    const chosen = this.panels.get(tab.viewName) ?? this.makePanel(parentView, tab);
    for (const panel of this.panels.values()) {
      panel.view.visible = panel === chosen;
      if (panel === chosen) panel.OnVisible();
      else panel.OnUnVisible();
    }
    if (this.showsName) this.setName(tab.titleName);
    this.FlushView();
  }

  private makePanel(parentView: PanelOwner, { panel: Made, viewName }: TabberCfg): Panel {
    const panel = new Made();
    const { UIPackName } = parentView.ViewRegCfg();
    panel.InitExtends(UIPackName);
    const component = UiPackages.I.create(`${UIPackName}/${viewName}`);
    if (!component) throw new Error(`The package ${UIPackName} has no component ${viewName}`);
    component.visible = false;
    place(component, parentView.view);
    parentView.AddComponent(component);
    panel.view = component;
    panel.parentView = parentView;
    this.panels.set(viewName, panel);
    panel.Init();
    return panel;
  }
}

/** A panel that was drawn for the whole screen follows the real one's size, a smaller one stands in its middle. */
function place(panel: UiComponent, window: UiComponent): void {
  const isWhole = panel.width === DESIGN_WIDTH && panel.height === DESIGN_HEIGHT;
  if (isWhole) panel.setSize(window.width, window.height);
  window.addChild(panel).setPosition((window.width - panel.width) / 2, (window.height - panel.height) / 2);
  panel.pin = isWhole ? { x: 'both', y: 'both' } : { x: 'mid', y: 'mid' };
}
