/*
 * Carries the player from the search for an opponent to the battle. Two events must both have
 * happened before the opponent is shown, the arrival of matchInfo and the end of the shortest
 * search time; they may come in either order, and each calls FlushShow. A quick fight then goes
 * straight to the result view, while any other fills ArenaMatchInfo, whose transition ends by
 * entering the battle.
 */
import type { PB_SCArenaTargetInfo } from '#proto';
import { BattleCtrl } from '../../../battle/state/BattleCtrl';
import { RunTimerHandle } from '../../../core/base/TimerHandles';
import { ArenaReq } from '../../../core/enums/Arena';
import { SceneType } from '../../../core/enums/Battle';
import { Views } from '../../../core/mod/Views';
import { AudioManager } from '../../../ui/audio/AudioManager';
import { AudioTag } from '../../../ui/audio/AudioTag';
import { UISpineShow } from '../../../ui/effect/UISpineShow';
import { BaseItem } from '../../../ui/list/BaseItem';
import { ResPath } from '../../../ui/res/ResPath';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { ViewMask } from '../../../ui/view/ViewLayer';
import { playerName } from '../../../ui/widget/cell/avatars';
import { UiList } from '../../../uikit/UiList';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { ArenaCtrl } from '../ArenaCtrl';
import { ArenaData } from '../ArenaData';
import { BattleArenaHeroItem } from '../ArenaHeroCard';
import { ArenaPlayer, ownContender, PLAYER_EXTENSION } from '../ArenaPlayer';
import { ArenaScreen, arenaScreen, SCREEN_NODES } from '../ArenaScreen';

/** Seconds for which the search is shown, however soon it ends. */
const SEARCH = 1.5;
/**
 * The limit handed over for both line-ups, so the two lists are cut alike.
 */
const SHOWN_HEROES = 8;
const ARENA_STAGE = 1;

/** The two line-ups face to face; then the battle begins. */
export class ArenaMatchInfo extends BaseItem {
  override readonly viewNode = nodes({
    Left: ArenaPlayer,
    LeftList: UiList,
    Right: ArenaPlayer,
    RightList: UiList,
    Versus: UISpineShow,
    LeftName: UiText,
    RightName: UiText,
  });

  override SetData(match: PB_SCArenaTargetInfo): void {
    const data = ArenaData.Inst();
    const { Left, LeftList, Right, RightList, Versus, LeftName, RightName } = this.viewNode;
    const own = ownContender();
    Left.SetData(own);
    UH.SetText(LeftName, playerName(own.roleInfo));
    LeftList.SetData(data.GetSelfHeroNode(SHOWN_HEROES));
    Right.SetData(match);
    UH.SetText(RightName, playerName(match.roleInfo));
    // The opponent's heroes come in the form of the protocol and are converted first; the player's
    // own are taken from ArenaData ready for the list.
    RightList.SetData(data.ConvertToHeroNode2(match.heroList, SHOWN_HEROES));
    Versus.LoadSpine(ResPath.Spine('PVP/PVP-pipeidao'));
    // The battle is entered from the callback of the transition, not by this method, which leaves
    // time to call it off.
    this.getTransition('vs')?.play(() => BattleCtrl.Inst().EnterBattle(ARENA_STAGE, SceneType.Arena));
  }
}

/** Asks for an opponent. Closing it before the battle costs nothing. */
@BaseView.registView
export class ArenaMatching extends ArenaScreen {
  override readonly viewRegcfg = arenaScreen('ArenaOther', 'ArenaMatching', ViewMask.None);
  override readonly viewNode = nodes({
    ...SCREEN_NODES,
    MatchingGroup: UiObject,
    Search: UISpineShow,
    MatchInfo: ArenaMatchInfo,
  });
  override readonly extendsCfg = [
    PLAYER_EXTENSION,
    { ResName: 'MatchInfo', ExtendsClass: ArenaMatchInfo },
    { ResName: 'HeroItem', ExtendsClass: BattleArenaHeroItem },
  ];
  /**
   * Holds back an opponent who is found before the SEARCH time is over.
   */
  private isSearching = true;

  override InitData(): void {
    const { smdData } = ArenaData.Inst();
    // Must happen before the new request. The opponent of an earlier search would otherwise still
    // be there when the timer ends, and FlushShow would present him as the new one.
    smdData.matchInfo = undefined;
    this.viewNode.Search.LoadSpine(ResPath.Spine('PVP/PVP_pipei'));
    AudioManager.Inst().Play(AudioTag.pipeizhong);
    this.AddSmartDataCare(smdData, () => this.FlushShow(), 'matchInfo');
  }

  override OpenCallBack(): void {
    const searched = (): void => {
      this.isSearching = false;
      this.FlushShow();
    };
    // A reply after 0.4 seconds waits until 1.5 have passed; one after 3 seconds is shown at once,
    // because the timer has by then lowered the flag.
    this.handleCollector.Add(RunTimerHandle.Create(searched, SEARCH));
    ArenaCtrl.Inst().SendReq(ArenaReq.Match);
  }

  override CloseCallBack(): void {
    // Leaving while the two sides are being shown stops the transition, so that its callback does
    // not start a battle for a closed view.
    this.viewNode.MatchInfo.getTransition('vs')?.stop(false);
  }

  private FlushShow(): void {
    const { MatchingGroup, MatchInfo } = this.viewNode;
    const match = ArenaData.Inst().matchInfo;
    // MatchInfo doubles as the mark that the opponent has been presented: once it is visible, a
    // later change of matchInfo does not start the scene again. It therefore has to begin hidden.
    if (!match || this.isSearching || MatchInfo.visible) return;
    AudioManager.Inst().Play(AudioTag.pipeidao);
    // A quick fight has no battle scene. The match already carries the outcome and the rewards, so
    // it is passed on whole to the result view.
    if (match.isQuickFight) {
      this.closeView();
      Views.Inst().OpenView('ArenaResultView', match);
      return;
    }
    MatchingGroup.visible = false;
    MatchInfo.visible = true;
    MatchInfo.SetData(match);
  }
}
