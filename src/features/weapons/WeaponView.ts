/*
 * Runs the window of one weapon, with two tabs whose panels are made on demand, and keeps it in
 * step with the data. `InitData` puts the weapon into the shared `WeaponData` and watches the bag,
 * the picked fragments, the task info and the hero results. A change in one of these, like a tap
 * on a tab, runs `FlushPanel`, which works out the tabs afresh, selects the panel and lets it draw
 * itself. `CloseCallBack` takes the weapon out of the shared data again.
 */
import { BagData } from '../../core/model/BagData';
import { HeroData } from '../../core/model/HeroData';
import { WeaponData } from '../../core/model/WeaponData';
import type { WeaponItemModel } from '../../core/model/WeaponItemModel';
import { ReportManager } from '../../core/report/ReportManager';
import { ReportType } from '../../core/report/ReportType';
import { Language } from '../../core/text/Language';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { RedPoint } from '../../ui/view/RedPoint';
import { ViewMask } from '../../ui/view/ViewLayer';
import { ViewManager } from '../../ui/view/ViewManager';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiComponent } from '../../uikit/UiComponent';
import { UiList } from '../../uikit/UiList';
import { HorcruxesActivityData } from './HorcruxesActivityData';
import { WeaponBreakPanel } from './WeaponBreakPanel';
import { WeaponInfoPanel } from './WeaponInfoPanel';
import {
  WeaponBreakUnlockSkill,
  WeaponIconShow,
  WeaponNeedStuffInfo,
  WeaponSkillItem,
  WeaponStuffItem,
  WeaponViewActBtn,
  WeaponViewAttItem,
} from './weaponItems';
import { SkillDescBubble, WeaponSkillListInfo } from './weaponSkills';
import { WeaponTabPanel } from './WeaponTabPanel';
import { WeaponUpPanel } from './WeaponUpPanel';

interface Tab {
  /** The component of the package. */
  panel: 'WeaponInfoPanel' | 'WeaponUPPanel' | 'WeaponBreakPanel';
  name: string;
}

/** The second tab is whatever can be done with the weapon next. */
function tabsOf(weapon: WeaponItemModel): Tab[] {
  const { Tab1, Tab2, Tab3, Tab4 } = Language.Weapon;
  // An active weapon at the cap of its step, but not at its maximum, breaks through. In the other
  // cases the level panel serves, named Tab2 before the activation and Tab3 after it.
  const breaks = weapon.active && weapon.isNeedStage && !weapon.isMax;
  return [
    { panel: 'WeaponInfoPanel', name: Tab1 },
    breaks ? { panel: 'WeaponBreakPanel', name: Tab4 } : { panel: 'WeaponUPPanel', name: weapon.active ? Tab3 : Tab2 },
  ];
}

class WeaponViewTab extends BaseItemGB {
  override SetData(tab: Tab): void {
    this.text = tab.name;
  }
}

/** One hero's weapon: what it gives, and its next step. */
@BaseView.registView
export class WeaponView extends BaseView {
  override readonly viewRegcfg = popup('Weapon', 'WeaponView', { ViewMask: ViewMask.BgBlock });
  override readonly viewNode = nodes({ Board: CommonBoard3, TabList: UiList, Panels: UiComponent, RedPoint });
  /**
   * Binds the package's components to their classes. The three panels depend on it: one that is
   * not made as a `WeaponTabPanel` makes `panelOf` throw.
   */
  override readonly extendsCfg = [
    { ResName: 'ActBtn', ExtendsClass: WeaponViewActBtn },
    { ResName: 'ButtonTab', ExtendsClass: WeaponViewTab },
    { ResName: 'AttInfoItem', ExtendsClass: WeaponViewAttItem },
    { ResName: 'SkillItem', ExtendsClass: WeaponSkillItem },
    { ResName: 'SkillInfo', ExtendsClass: WeaponSkillListInfo },
    { ResName: 'StuffInfo', ExtendsClass: WeaponNeedStuffInfo },
    { ResName: 'StuffItem', ExtendsClass: WeaponStuffItem },
    { ResName: 'UnlockSkillInfo', ExtendsClass: WeaponBreakUnlockSkill },
    { ResName: 'WeaponInfoPanel', ExtendsClass: WeaponInfoPanel },
    { ResName: 'WeaponUPPanel', ExtendsClass: WeaponUpPanel },
    { ResName: 'WeaponBreakPanel', ExtendsClass: WeaponBreakPanel },
    { ResName: 'SkillDescBubble', ExtendsClass: SkillDescBubble },
    { ResName: 'WeaponIconShow', ExtendsClass: WeaponIconShow },
  ];
  /**
   * An index and not a panel, so the choice outlives a change of the second tab: when a raise
   * reaches the cap of the step, index 1 leads from the level panel to the break-through panel.
   */
  private panelIndex = 0;
  private current: WeaponTabPanel | undefined;

  override InitData(weapon: WeaponItemModel): void {
    const { Board, TabList } = this.viewNode;
    const flush = (): void => this.FlushPanel(weapon);
    // `WeaponStuffSelectView` takes the weapon from here, since it is opened with no more than the
    // amount needed.
    WeaponData.Inst().weapon = weapon;
    Board.SetData(new BoardData(this, weapon.name));
    TabList.events.on('clickItem', () => {
      this.panelIndex = TabList.selectedIndex;
      flush();
    });
    this.AddSmartDataCare(BagData.Inst().BagItemData, flush, 'OtherChange');
    this.AddSmartDataCare(WeaponData.Inst().flushData, flush, 'selStuffList');
    this.AddSmartDataCare(HorcruxesActivityData.Inst().FlushData, flush, 'FlushTaskInfo');
    this.AddSmartDataCare(HeroData.Inst().ResultData, flush, 'heroInfoFlush');
    flush();
  }

  override OpenCallBack(): void {
    // Fragments picked on an earlier visit must not count towards this weapon.
    WeaponData.Inst().ClearStuffItem();
    ReportManager.Inst().sendOncePoint(ReportType.weaponViewOpen);
  }

  override CloseCallBack(): void {
    WeaponData.Inst().weapon = undefined;
  }

  private FlushPanel(weapon: WeaponItemModel): void {
    const { TabList, RedPoint } = this.viewNode;
    const tabs = tabsOf(weapon);
    const tab = tabs[this.panelIndex];
    TabList.SetData(tabs);
    // Set after the list is filled, so that the index refers to the new rows.
    TabList.selectedIndex = this.panelIndex;
    RedPoint.SetNum(weapon.GetRemindNum());
    if (tab) this.select(this.panelOf(tab, weapon));
    // Needed even when the panel stays the same: `select` then returns early, but the data behind
    // the panel may have changed.
    this.current?.FlushPanel();
  }

  private select(panel: WeaponTabPanel): void {
    // A panel that stays must not get `OnVisible` again. For the level panel that would send a
    // request at each flush, and the answer can cause the next flush.
    if (panel === this.current) return;
    if (this.current) this.current.visible = false;
    // The old panel tidies up while it is still `current`; the info panel, for one, drops its
    // preview here.
    this.current?.OnUnVisible();
    this.current = panel;
    panel.visible = true;
    panel.OnVisible();
  }

  /** A panel is made when it is first needed, and then kept. */
  private panelOf({ panel: name }: Tab, weapon: WeaponItemModel): WeaponTabPanel {
    const { Panels } = this.viewNode;
    const kept = Panels.getChild(name);
    if (kept instanceof WeaponTabPanel) return kept;
    // The popups of the same package have bound their own classes meanwhile.
    this.ResetExtension();
    const made = ViewManager.Inst().GetPackageItem('Weapon', name, Panels);
    if (!(made instanceof WeaponTabPanel)) throw new Error(`Weapon/${name} is no panel`);
    // `getChild` finds the panel by this name at the next flush; without a match each flush would
    // make another one.
    made.name = name;
    // Must come before `OnVisible` and `FlushPanel`, which do their work only with a weapon set.
    // Once is enough, as the window keeps the same weapon while it is open.
    made.SetWeapon(weapon);
    return made;
  }
}
