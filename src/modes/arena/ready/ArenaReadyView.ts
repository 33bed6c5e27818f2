/*
 * Runs the window before an arena match and decides which of its two pages is open. The line-up
 * has to be locked before the skills open, and the skills unlocked before the way back, so skills
 * are chosen for a line-up that stands still. InitData ties the skill page to ArenaData's smdData,
 * loads the line-up and sets the skill page's lock; a change of tab then goes through showTab.
 * Opening and closing the window also start and end guides.
 */
import { Views } from '../../../core/mod/Views';
import { Language } from '../../../core/text/Language';
import { GuideCtrl } from '../../../ui/guide/GuideCtrl';
import { BaseItemGB } from '../../../ui/list/BaseItem';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { ArenaData } from '../ArenaData';
import { BattleArenaSelectHeroItem } from '../ArenaHeroCard';
import { ArenaScreen, arenaScreen, SCREEN_NODES } from '../ArenaScreen';
import { ArenaMatchGuideId, ArenaReadHeroGuideId, endLineUpGuides } from '../guides';
import { ArenaReadHero } from './ArenaReadHero';
import { ArenaReadHeroBattleArray, ArenaReadHeroInFightItem } from './ArenaReadHeroBattleArray';
import { ArenaReadSkill, ArenaReadSkillGroup, ArenaReadSkillInfo, ArenaReadSkillItem } from './ArenaReadSkill';

/**
 * The numbers serve as places in TabList and as pages of the layout's tab controller, so the three
 * orders must agree.
 */
enum Tab {
  Lineup,
  Combo,
}

export class ArenaReadyTabBtn extends BaseItemGB {
  override SetData(title: string): void {
    // The window decides whether a tab opens.
    this.changesOnClick = false;
    UH.SetText(this, title);
  }
}

/** Before a match: the line-up, and the skills that it takes along. Locking a page saves it. */
@BaseView.registView
export class ArenaReadyView extends ArenaScreen {
  override readonly viewRegcfg = arenaScreen('ArenaReady', 'ArenaReady');
  override readonly viewNode = nodes({
    ...SCREEN_NODES,
    TabList: UiList,
    HeroPage: ArenaReadHero,
    SkillPage: ArenaReadSkill,
  });
  /**
   * ArenaReadSkill tests its groups and cells by class before it names them for the guide, so it
   * depends on these entries.
   */
  override readonly extendsCfg = [
    { ResName: 'TabBtn', ExtendsClass: ArenaReadyTabBtn },
    { ResName: 'ArenaReadyHero', ExtendsClass: ArenaReadHero },
    { ResName: 'ArenaReadySkillNew', ExtendsClass: ArenaReadSkill },
    { ResName: 'HeroItem', ExtendsClass: BattleArenaSelectHeroItem },
    { ResName: 'BattleArray', ExtendsClass: ArenaReadHeroBattleArray },
    { ResName: 'InFightHeroItem', ExtendsClass: ArenaReadHeroInFightItem },
    { ResName: 'SkillItem', ExtendsClass: ArenaReadSkillItem },
    { ResName: 'SkillInfo', ExtendsClass: ArenaReadSkillInfo },
    { ResName: 'SkillGroup', ExtendsClass: ArenaReadSkillGroup },
  ];
  private tab = Tab.Lineup;

  private get readyHeroLock(): boolean {
    return this.viewNode.HeroPage.lock.isOn;
  }

  private get readySkillLock(): boolean {
    return this.viewNode.SkillPage.lock.isOn;
  }

  override InitData(): void {
    const data = ArenaData.Inst();
    const { TabList, HeroPage, SkillPage } = this.viewNode;
    this.AddSmartDataCare(data.smdData, () => SkillPage.FlushChoice(), 'selectSkillList', 'selectSkill');
    // The line-up page needs nothing here, as showTab loads the skills whenever their page is
    // opened.
    this.AddSmartDataCare(data.smdData, () => this.tab === Tab.Combo && SkillPage.FollowLineUp(), 'mainInfo');
    TabList.SetData([Language.Arena.title5, Language.Arena.title6]);
    TabList.events.on('clickItem', (item) => this.OnTabClick(TabList.indexOf(item)));
    // Looked up after SetData, which fills the list.
    const combo = TabList.itemAt(Tab.Combo);
    if (combo) GuideCtrl.Inst().AddGuideUi('ArenaReadySkillTab', combo);
    HeroPage.Load();
    // Skills already saved mean a locked page. It is set for none as well, because this also gives
    // the button its text.
    SkillPage.lock.set(data.GetSkillList().length > 0);
    // Called directly, since OnTabClick returns at once for the tab that is already noted.
    this.showTab(Tab.Lineup);
  }

  override OpenCallBack(): void {
    if (ArenaData.Inst().GetIsNeedGuide()) GuideCtrl.Inst().Start(ArenaReadHeroGuideId);
  }

  override CloseCallBack(): void {
    Views.Inst().CloseView('DragGuideView');
    // The line-up guides are ended before the match guide may begin.
    if (ArenaData.Inst().heroLength > 0) endLineUpGuides();
    if (ArenaData.Inst().GetIsNeedMatchGuide()) GuideCtrl.Inst().StartOnce(ArenaMatchGuideId, 'ArenaMainView');
  }

  /**
   * A refused tap shows a message and leaves the tab as it was. An unlocked line-up bars the way
   * to the skills; locked skills bar the way back.
   */
  private OnTabClick(tab: Tab): void {
    if (tab === this.tab) return;
    if (tab === Tab.Combo && !this.readyHeroLock) Views.Inst().Center(Language.Arena.tips8);
    else if (tab === Tab.Lineup && this.readySkillLock) Views.Inst().Center(Language.Arena.tips9);
    else this.showTab(tab);
  }

  private showTab(tab: Tab): void {
    const { TabList, SkillPage } = this.viewNode;
    this.tab = tab;
    this.view.setPage('tab', tab);
    for (const [at, button] of TabList.items.entries()) if (button instanceof UiButton) button.selected = at === tab;
    // Loaded at each entry, so that the list fits the line-up just locked; choices that were not
    // saved are dropped.
    if (tab === Tab.Combo) SkillPage.Load();
  }
}
