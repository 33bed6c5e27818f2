/*
 * Fills one tab of the bottom bar and keeps its lock and its red dot up to date. SetData writes
 * titles and pictures, then registers two watchers: changes of the role lead to FlushLock,
 * reminders to FlushRed. FlushLock stores whether the module is open and ends in FlushRed, which
 * reads that flag, so the dot follows both kinds of change.
 */
import { HandleCollector } from '../../core/base/HandleCollector';
import { SMDHandle } from '../../core/base/SMDHandle';
import { isModOpen, stageOf } from '../../core/mod/FunOpen';
import { ModManger } from '../../core/mod/ModManger';
import { RoleData } from '../../core/model/RoleData';
import { RemindCtrl } from '../../core/remind/RemindCtrl';
import { RemindGroupMonitor } from '../../core/remind/RemindGroupMonitor';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { GuideCtrl } from '../../ui/guide/GuideCtrl';
import { BaseItem, BaseItemGB } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { RedPoint } from '../../ui/view/RedPoint';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import type { Tab } from '../menu/tabs';

const LOCKED_ALPHA = 0.5;

/** A tab's picture: one for while the tab is chosen, one for all other times. Guides point at the latter. */
export class MainMenuIconItem extends BaseItem {
  override readonly viewNode = nodes({ IconShow: EGLoader });
  private target = '';

  /**
   * With the icon name `x`, the picture for the unchosen tab is `x1` and the one for the chosen
   * tab plain `x`. What AddGuideUi returns is kept, because onDestroy needs it to take the guide
   * target back.
   */
  SetTab({ icon, index }: Tab, isNormal: boolean): void {
    const { IconShow } = this.viewNode;
    UH.SpriteName(IconShow, 'MainMenu', isNormal ? `${icon}1` : icon);
    if (isNormal) this.target = GuideCtrl.Inst().AddGuideUi(`MainMenuBtn${index}`, IconShow);
  }

  override onDestroy(): void {
    // The picture of the chosen state never registers a target, so it has nothing to clear.
    if (this.target) GuideCtrl.Inst().ClearGuideUi(this.target, this.viewNode.IconShow);
    super.onDestroy();
  }
}

/** One tab of the bar below the home screens. */
export class MainMenuTabItem extends BaseItemGB {
  override readonly viewNode = nodes({
    IconNormal: MainMenuIconItem,
    IconSelect: MainMenuIconItem,
    TitleNormal: UiText,
    TitleSelect: UiText,
    GpLock: UiObject,
    LockShow: UiText,
    RedPoint,
  });
  private readonly handleCollector = HandleCollector.Create();
  private isOpen = true;

  override SetData(tab: Tab): void {
    super.SetData(tab);
    const { IconNormal, IconSelect, TitleNormal, TitleSelect } = this.viewNode;
    UH.SetText(TitleNormal, tab.title);
    UH.SetText(TitleSelect, tab.title);
    IconNormal.SetTab(tab, true);
    IconSelect.SetTab(tab, false);
    const lock = (): void => this.FlushLock(tab);
    this.handleCollector.KeyAdd('role', SMDHandle.Create(RoleData.Inst().FlushData, lock, 'FlushRoleInfo'));
    // Gives the first state without waiting for a change of the role. It also sets `isOpen` for
    // this tab before the reminder watcher is made, whose callback reads it.
    lock();
    const group = ModManger.TabMod(tab.modKey);
    this.handleCollector.KeyAdd(
      'red',
      RemindGroupMonitor.Create(group, () => this.FlushRed(tab)),
    );
  }

  override onDestroy(): void {
    HandleCollector.Destory(this.handleCollector);
    super.onDestroy();
  }

  private FlushLock(tab: Tab): void {
    // A tab without `locks` counts as open, and isModOpen isn't asked.
    this.isOpen = !tab.locks || isModOpen(tab.modKey);
    const { IconNormal, TitleNormal, GpLock, LockShow } = this.viewNode;
    GpLock.visible = !this.isOpen;
    // Only the unchosen look is dimmed; the picture and title of the chosen state keep their full
    // strength.
    IconNormal.alpha = TitleNormal.alpha = this.isOpen ? 1 : LOCKED_ALPHA;
    UH.SetText(LockShow, Format(Language.MainFB.LockShowLine, stageOf(tab.modKey)));
    this.FlushRed(tab);
  }

  private FlushRed({ modKey }: Tab): void {
    // A locked tab passes 0 whatever its group counts, so the dot doesn't call the player to
    // something that is still closed.
    this.viewNode.RedPoint.SetNum(this.isOpen ? RemindCtrl.Inst().GetGroupNum(ModManger.TabMod(modKey)) : 0);
  }
}
