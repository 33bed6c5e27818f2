import { ENTRY_EXTENSIONS, ENTRY_NODES, EntryHud } from '../../battle/hud/EntryHud';
import { BattleData } from '../../battle/state/BattleData';
import { BattleState } from '../../battle/state/BattleEnums';
import type { HeroRecord } from '../../battle/state/rows';
import { FrameTimerHandle } from '../../core/base/TimerHandles';
import { Views } from '../../core/mod/Views';
import { HeroData } from '../../core/model/HeroData';
import { RoleData } from '../../core/model/RoleData';
import { Language } from '../../core/text/Language';
import { GuideCtrl } from '../../ui/guide/GuideCtrl';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { wholeScreen } from '../../ui/view/popup';
import { ViewManager } from '../../ui/view/ViewManager';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { CARD_NODES, HeroCard, strongestFirst } from '../HeroCard';
import { defenceScene } from './DefBattleScene';

enum Guide {
  HeroButton = 10,
  HeroList,
  Start,
}

/** The lesson in placing needs so many heroes on the board. */
const LESSON_HEROES = 2;
const LEAD = 'lead';

export class BattleDefSelectHeroItem extends HeroCard {
  override readonly viewNode = nodes(CARD_NODES);

  override SetData(hero: HeroRecord): void {
    super.SetData(hero);
    this.showHero(hero.heroId, hero.heroLevel);
  }
}

/** The HUD of the tower defence, with the list of the heroes that wait for a pot. */
@BaseView.registView
export class BattleDefView extends EntryHud {
  override readonly viewRegcfg = wholeScreen('Battle', 'BattleDefView');
  override readonly viewNode = nodes({
    ...ENTRY_NODES,
    StartGameBtn: UiButton,
    HeroBtn: UiButton,
    List: UiList,
    Empty: UiObject,
    HpInfo: UiObject,
  });
  override readonly extendsCfg = [...ENTRY_EXTENSIONS, { ResName: 'HeroItem', ExtendsClass: BattleDefSelectHeroItem }];
  /** The list is open. */
  private onSelect = false;
  private heroInfoList: HeroRecord[] = [];

  override InitData(): void {
    super.InitData();
    const { HeroBtn, StartGameBtn, List } = this.viewNode;
    const scene = defenceScene();
    if (scene) scene.onHeroBack = (hero) => this.PutData(hero);
    this.heroInfoList = HeroData.Inst().HeroList.filter((hero) => !scene?.IsInScene(hero));
    HeroBtn.onClick(() => this.OnHeroClick());
    StartGameBtn.onClick(() => this.OnStartGameClick());
    List.events.on('clickItem', (item) => this.OnItemClick(List.indexOf(item)));
    GuideCtrl.Inst().AddGuideUi('BattleDefViewHeroBtn', HeroBtn);
    GuideCtrl.Inst().AddGuideUi('BattleDefViewStartGameBtn', StartGameBtn);
  }

  override OpenCallBack(): void {
    super.OpenCallBack();
    this.FlushHeroList();
    this.leadOn();
  }

  override CloseCallBack(): void {
    super.CloseCallBack();
    const scene = defenceScene();
    if (scene) scene.onHeroBack = undefined;
  }

  PutData(hero: HeroRecord): void {
    this.heroInfoList.unshift(hero);
    this.FlushHeroList();
  }

  TriggerGameStartGuide(): void {
    GuideCtrl.Inst().StartOnce(Guide.Start, 'BattleDefView');
  }

  /** Shows the next step as soon as the player can take it: the garden may still be loading, or a saved fight goes on. */
  private leadOn(): void {
    const look = (): void => {
      if (!this.isFree || !ViewManager.Inst().IsTopView(this)) return;
      this.handleCollector.KeyRemove(LEAD);
      // Whoever has left in the lesson still gets what comes after it.
      if (!RoleData.Inst().IsBattleDefGuide()) this.TriggerGameStartGuide();
      else if (!this.teach()) GuideCtrl.Inst().Start(this.onSelect ? Guide.HeroList : Guide.HeroButton);
    };
    this.handleCollector.KeyAdd(LEAD, FrameTimerHandle.Create(look, 1));
  }

  /** Begins the lesson if it is due. Not tied to a guide: heroes of a save may stand on the board already. */
  private teach(): boolean {
    const heroes = defenceScene()?.heroBattleCount ?? 0;
    if (heroes < LESSON_HEROES || !RoleData.Inst().IsBattleDefGuide()) return false;
    Views.Inst().OpenView('BattleDefGuideView', { onEnd: () => this.TriggerGameStartGuide() });
    return true;
  }

  protected FlushRound(): void {
    const { roundProgerss, roundProgerssMax } = BattleData.Inst().battleInfo;
    UH.SetText(this.viewNode.RoundNum, `${roundProgerss}/${roundProgerssMax}`);
  }

  protected override FlushGameState(): void {
    super.FlushGameState();
    const { HpInfo, StartGameBtn, HeroBtn } = this.viewNode;
    HpInfo.visible = this.isFighting;
    StartGameBtn.visible = HeroBtn.visible = BattleData.Inst().battleInfo.battleState === BattleState.SanXiao;
  }

  private FlushHeroList(): void {
    const { List, Empty } = this.viewNode;
    List.SetData(strongestFirst(this.heroInfoList, ({ heroLevel }) => heroLevel));
    Empty.visible = this.heroInfoList.length === 0;
    const first = List.itemAt(0);
    if (first) GuideCtrl.Inst().AddGuideUi('BattleDefViewHeroItem', first);
  }

  /** The player can act: nothing slides, and no lesson or dialog holds the battle. */
  private get isFree(): boolean {
    const scene = defenceScene();
    return scene?.isCanCtrl === true && !Views.Inst().IsOpen('BattleDefGuideView') && !this.isSliding;
  }

  private get isSliding(): boolean {
    return ['on_select', 'off_select'].some((name) => this.view.getTransition(name)?.playing);
  }

  private OnHeroClick(): void {
    if (!this.isFree) return;
    if (this.onSelect) this.showList(false);
    else this.showList(true, () => this.leadOn());
  }

  private showList(open: boolean, done?: () => void): void {
    this.onSelect = open;
    this.view.getTransition(open ? 'on_select' : 'off_select')?.play(done);
    defenceScene()?.MoveNodeAnimation(open);
  }

  private OnItemClick(index: number): void {
    const scene = defenceScene();
    const hero = this.heroInfoList[index];
    if (!scene || !hero || !this.isFree) return;
    if (!scene.PutHero(hero)) {
      Views.Inst().Center(Language.DefenseHome.Tip4);
      return;
    }
    this.heroInfoList.splice(index, 1);
    this.FlushHeroList();
    this.teach();
  }

  private OnStartGameClick(): void {
    const scene = defenceScene();
    // The guide only points at the button: the player has yet to fill the pots.
    if (!scene || !this.isFree || GuideCtrl.Inst().IsGuiding()) return;
    if (scene.heroBattleCount < 1) Views.Inst().Center(Language.DefenseHome.Tip3);
    // Heroes can still be tapped off while the list closes, so all is asked again.
    else if (this.onSelect) this.showList(false, () => this.OnStartGameClick());
    else {
      scene.SetInFightHeros();
      scene.StartGame();
    }
  }
}
