/*
 * Drives the window of one hero. InitData settles which hero is shown, subscribes to hero and bag
 * data and wires the buttons; InitUI then writes what does not change with the level and calls
 * FulshData for the rest. Each later change comes back through FulshData, which renews heroMode
 * first, so the click handlers and the tabs work from the same current model. Level-up only sends
 * a request; the window changes when the data does.
 */
import { RunTimerHandle } from '../../core/base/TimerHandles';
import { HeroReqType } from '../../core/enums/Heroes';
import { isModOpen } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import { Views } from '../../core/mod/Views';
import { BagData, isHeld } from '../../core/model/BagData';
import type { CfgItem } from '../../core/model/CfgItem';
import { GENE_LEVEL } from '../../core/model/geneRows';
import { HeroCtrl } from '../../core/model/HeroCtrl';
import { HeroData } from '../../core/model/HeroData';
import { HeroDataModel } from '../../core/model/HeroDataModel';
import { type HeroLevelRow, heroName } from '../../core/model/heroRows';
import { Language, textOf } from '../../core/text/Language';
import { LH } from '../../core/text/LH';
import { GuideCtrl } from '../../ui/guide/GuideCtrl';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { RedPoint } from '../../ui/view/RedPoint';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { HeroCell } from '../../ui/widget/cell/HeroCell';
import { showRace } from '../../ui/widget/cell/heroLook';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { BtnInherit, ButtonGene, HeroInfoViewGeneShow } from '../genes/HeroInfoViewGeneShow';
import { MaterialItem } from '../genes/MaterialItem';
import { capacitiesOf, CapacityCell } from './capacities';
import { BtnSkill, BtnUpgrade, HeroInfoWeaponItem } from './heroInfoItems';
import { HeroScreens } from './HeroScreens';
import { HeroSmallHeadItem } from './HeroSmallHeadItem';
import { lockText } from './heroTexts';

/** Seconds after a press in which the level-up button takes no other. */
const UPGRADE_LOCK = 1;

/**
 * The values serve as tab index and as page of HeroInfoState too, so their order has to match
 * tabbarCfg and the layout's controller.
 */
enum Page {
  Hero,
  Gene,
}

interface Tab {
  titleName: string;
  modKey: number;
  type: Page;
}

/** Why a hero's genes cannot be looked at; nothing when they can. */
function geneLock({ data, level }: HeroDataModel): string | undefined {
  // Checked before the level, so a hero without gene data gets this answer even at a high level.
  if (!data?.dna_unlock) return Language.Hero.comingSoon;
  // Reaching GENE_LEVEL exactly is enough.
  return level < GENE_LEVEL ? Language.Hero.geneLock : undefined;
}

/**
 * A tab is told its hero with its own data, because the lock and the red dot of the gene tab
 * depend on both.
 */
class ButtonTab extends BaseItemGB {
  override readonly viewNode = nodes({ redPoint: RedPoint });

  override SetData(tab: Tab & { hero: HeroDataModel }): void {
    super.SetData(tab);
    const isGene = tab.type === Page.Gene;
    const isLocked = isGene && geneLock(tab.hero) !== undefined;
    this.text = tab.titleName;
    this.grayed = isLocked;
    this.setPage('TabState', Number(isLocked));
    // A locked gene tab gets 0, so the dot does not call the player to a page that cannot be
    // opened.
    this.viewNode.redPoint.SetNum(isGene && !isLocked ? HeroData.Inst().GetGeneHeroAllRed(tab.hero.hero_id) : 0);
  }
}

/** One hero, owned or not: what it does, what it will learn, and its next level. */
@BaseView.registView
export class HeroInfoView extends BaseView {
  override readonly viewRegcfg = popup('HeroInfo');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    TabList: UiList,
    GenePanel: HeroInfoViewGeneShow,
    HeroCell,
    RaceIcon: EGLoader,
    RaceText: UiText,
    HeroDesc: UiText,
    LockDesc: UiText,
    Integral: UiText,
    EffectList: UiList,
    SkillBg: UiObject,
    SkillList: UiList,
    BtnUpgrade,
    BtnAttribute: UiButton,
    BtnCompound: UiButton,
    WeaponInfo: HeroInfoWeaponItem,
    GpDamage: UiObject,
    Damage: UiText,
  });
  /**
   * Ties each exported piece of the layout to the class that fills it; ResName has to equal the
   * export's name.
   */
  override readonly extendsCfg = [
    { ResName: 'BtnInherit', ExtendsClass: BtnInherit },
    { ResName: 'MaterialItem', ExtendsClass: MaterialItem },
    { ResName: 'ButtonGene', ExtendsClass: ButtonGene },
    { ResName: 'HeroInfoViewGeneShow', ExtendsClass: HeroInfoViewGeneShow },
    { ResName: 'BtnSkill', ExtendsClass: BtnSkill },
    { ResName: 'BtnUpgrade', ExtendsClass: BtnUpgrade },
    { ResName: 'ButtonTab', ExtendsClass: ButtonTab },
    { ResName: 'HeroSmallHeadItem', ExtendsClass: HeroSmallHeadItem },
    { ResName: 'CapacityCell', ExtendsClass: CapacityCell },
    { ResName: 'WeaponInfo', ExtendsClass: HeroInfoWeaponItem },
  ];
  private readonly tabbarCfg: readonly Tab[] = [
    { titleName: Language.Hero.Tab1, modKey: Mod.HeroInfo.Info, type: Page.Hero },
    { titleName: Language.Hero.Tab2, modKey: Mod.HeroInfo.Gene, type: Page.Gene },
  ];
  /**
   * Stands in until InitData sets the real hero, so the methods need no check for a missing model.
   */
  private heroMode = new HeroDataModel(0);
  private btn_Upgrade_lock = false;

  override InitData(hero: HeroDataModel | number = 1): void {
    // A bare id makes a new model, while a given model is renewed so that the window does not
    // start from old values.
    this.heroMode = typeof hero === 'number' ? new HeroDataModel(hero) : hero.renewed();
    const { hero_id: heroid, data, lend_show } = this.heroMode;
    const { Board, TabList, GenePanel, BtnUpgrade, BtnCompound, BtnAttribute } = this.viewNode;
    HeroScreens.Inst().hero_id = heroid;
    Board.SetData(new BoardData(this, heroName(data)));

    const { ResultData } = HeroData.Inst();
    // Hero results and the bag both redraw the whole page, the bag because the costs are compared
    // with what is held. The gene change redraws the tabs alone, where its red dot is.
    this.AddSmartDataCare(ResultData, () => this.FulshData(), 'heroInfoFlush');
    this.AddSmartDataCare(ResultData, () => this.FlushTabs(), 'geneInfoFlush');
    this.AddSmartDataCare(BagData.Inst().BagItemData, () => this.FulshData(), 'OtherChange');

    // A lent hero gets no tabs, and neither does anyone while the gene module is closed; the hero
    // page then stands alone.
    TabList.visible = isModOpen(Mod.HeroInfo.Gene) && !lend_show;
    TabList.events.on('clickItem', () => this.OnClickListItem());
    // Filled on dna_unlock alone, without the level check of geneLock. The panel may thus be ready
    // while its tab is still locked by level.
    if (TabList.visible && data?.dna_unlock) GenePanel.SetData(this.heroMode);
    BtnUpgrade.onClick(() => this.OnClickLevelUp());
    BtnCompound.onClick(() => Views.Inst().OpenView('HeroCompoundViewView', this.heroMode));
    BtnAttribute.onClick(() => Views.Inst().OpenView('HeroLvPreviewView', { heroid, type: 0 }));
    // False becomes page 0, none, and true page 1, shown.
    this.view.setPage('weapon_state', Number(this.heroMode.IsShowWeapon()));
    GuideCtrl.Inst().AddGuideUi('HeroInfoViewBtnUp', BtnUpgrade);
  }

  override InitUI(): void {
    const { RaceIcon, RaceText, HeroDesc, LockDesc, TabList } = this.viewNode;
    const { data } = this.heroMode;
    // A hero without a data row ends here, before any text or list is filled.
    if (!data) return;
    showRace(RaceIcon, data.hero_race);
    UH.SetText(RaceText, textOf(Language.Hero.Race, data.hero_race));
    UH.SetText(HeroDesc, LH.GetLangCfgStrById(data.hero_word));
    UH.SetText(LockDesc, lockText(data));
    this.FulshData();
    // Comes after FulshData, which gives the list its tabs, so that there is an entry to select.
    TabList.selectedIndex = Page.Hero;
  }

  private FulshData(): void {
    // The field is replaced, not only the local name: showUpgrade, FlushTabs and the click
    // handlers read heroMode themselves.
    const hero = (this.heroMode = this.heroMode.renewed());
    const row = hero.GetLevelCfg();
    // Without a level row nothing is redrawn, and the window keeps what it showed before.
    if (!row || !hero.data) return;
    const { HeroCell, LockDesc, Integral, GpDamage, Damage, SkillList, WeaponInfo } = this.viewNode;
    const heroes = HeroData.Inst();
    HeroCell.SetData(hero);
    // True is read here as within the player's reach: the card then keeps its colours and LockDesc
    // stays hidden.
    const canBeHad = heroes.IsHeroLock(hero.hero_id);
    HeroCell.grayed = !hero.lend_show && !canBeHad;
    LockDesc.visible = !hero.IsActive() && !canBeHad;
    const points = heroes.GetHeroIntegralLevelCfg(hero.data.hero_color, hero.level)?.hero_integral ?? 0;
    UH.SetText(Integral, Language.Hero.HeroIntegral + points);
    GpDamage.visible = heroes.GetDamageOpen();
    // The table counts in hundredths of a percent: 250 shows as +2.5%.
    UH.SetText(Damage, `+${row.damage / 100}%`);

    this.ShowEffectList(row);
    SkillList.SetData(heroes.GetHeroSkill(hero.hero_id, hero.level));
    if (hero.weapon && hero.IsShowWeapon()) WeaponInfo.SetData(hero.weapon);
    this.showUpgrade(row);
    this.FlushTabs();
  }

  /** The attributes; the skills get the room that these do not need. */
  private ShowEffectList(row: HeroLevelRow): void {
    const { EffectList, SkillBg, SkillList } = this.viewNode;
    const next = HeroData.Inst().GetHeroLevelCfg(row.hero_id, row.hero_level + 1);
    // The gain is the difference to the next level: 120 now and 150 next give +30. At the last
    // level there is no next row, and the gain is left out.
    EffectList.SetData(capacitiesOf(row, next ? ` +${next.att - row.att}` : ''));
    const before = EffectList.height;
    EffectList.resizeToFit();
    // Measured against the height of the last fill, so repeated calls do not add up. If 210
    // shrinks to 140, spare is 70: SkillBg goes from 220 to 150 and from 550 to 620 high, still
    // ending at 770. The next call with as many rows finds 140 twice and moves nothing. A list
    // that grows makes spare negative and takes the room back.
    const spare = before - EffectList.height;
    for (const one of [SkillBg, SkillList]) {
      one.y -= spare;
      one.height += spare;
    }
  }

  /** A greyed button still asks: the server says what is lacking. */
  private showUpgrade({ upgrade: [gold], upgrade2: [pieces] }: HeroLevelRow): void {
    const { BtnUpgrade } = this.viewNode;
    const hero = this.heroMode;
    // A cost that the row does not list counts as paid.
    const canPay = (cost: CfgItem | undefined): boolean => !cost || isHeld(cost);
    BtnUpgrade.visible = hero.IsActive() && !hero.lend_show && !HeroData.Inst().IsHeroLevelMax(hero.hero_id);
    // isUp speaks of the gold alone, whereas the grey below also covers the pieces. With enough
    // gold but too few pieces the button is grey and isUp still true.
    BtnUpgrade.SetData({ num: gold?.num ?? 0, isUp: canPay(gold) });
    BtnUpgrade.setGrey(!canPay(gold) || !canPay(pieces));
  }

  private FlushTabs(): void {
    // The tabs are copied with the current hero each time; the old entries would keep judging lock
    // and red dot by the former model.
    this.viewNode.TabList.SetData(this.tabbarCfg.map((tab) => ({ ...tab, hero: this.heroMode })));
  }

  private OnClickListItem(): void {
    const { TabList, Board } = this.viewNode;
    const lock = TabList.selectedIndex === Page.Gene ? geneLock(this.heroMode) : undefined;
    if (lock) {
      Views.Inst().Center(lock);
      // Put back before the two lines below, which read selectedIndex again. A locked gene tab
      // therefore ends on the hero page with the title buttons visible.
      TabList.selectedIndex = Page.Hero;
    }
    this.view.setPage('HeroInfoState', TabList.selectedIndex);
    Board.SetBtnTitleVisible(TabList.selectedIndex === Page.Hero);
  }

  private OnClickLevelUp(): void {
    // Presses during the lock are dropped, not queued: one at 0 is sent, one at 0.5 is ignored,
    // one after a full second is sent again. The timer frees the button, whether or not an answer
    // has come.
    if (this.btn_Upgrade_lock) return;
    this.btn_Upgrade_lock = true;
    const unlock = RunTimerHandle.Create(() => (this.btn_Upgrade_lock = false), UPGRADE_LOCK);
    this.handleCollector.KeyAdd('btn_Upgrade', unlock);
    HeroCtrl.Inst().SendHeroReq(HeroReqType.HERO_UP, [this.heroMode.hero_id]);
  }
}
