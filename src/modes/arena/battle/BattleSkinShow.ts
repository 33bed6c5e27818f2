/*
 * Bridges the time between the loading of the scenes and the fight. InitData fills both panels
 * through showSkin; OpenCallBack then plays the transition and starts a repeating timer that runs
 * look. The fight starts once the transition has ended and both sides report their skill pools as
 * loaded. If that takes too long, a dialog offers a restart or more waiting, while the timer goes
 * on looking.
 */
import { BattleData } from '../../../battle/state/BattleData';
import { RunTimerHandle } from '../../../core/base/TimerHandles';
import { ICON_TYPE } from '../../../core/enums/Icons';
import { ChannelAgent } from '../../../core/host/ChannelAgent';
import { Views } from '../../../core/mod/Views';
import { Language } from '../../../core/text/Language';
import { LH } from '../../../core/text/LH';
import { Time } from '../../../engine/Time';
import { UIEffectShow } from '../../../ui/effect/UIEffectShow';
import { BaseItemGL } from '../../../ui/list/BaseItem';
import { PublicPopupCtrl } from '../../../ui/popup/PublicPopupCtrl';
import { EGLoader } from '../../../ui/res/EGLoader';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { wholeScreen } from '../../../ui/view/popup';
import { ViewMask } from '../../../ui/view/ViewLayer';
import { UiText } from '../../../uikit/UiText';
import { ArenaData } from '../ArenaData';
import { arenaSides } from './ArenaBattleScene';

/** The skins of the left and of the right side. */
export interface BattleSkinShowParam {
  /**
   * Both are keys for GetSkinCfg, not ids of pictures.
   */
  seq_l: number;
  seq_r: number;
}

/** Seconds between two looks at what still loads, and until the player is asked. */
const LOOK = 0.1;
const PATIENCE = 10;
const RISING = 1208133;

/** What a skin adds. */
export class BattleSkinShowAtt extends BaseItemGL {
  override readonly viewNode = nodes({ UIEffectShow });

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.UIEffectShow.PlayEff(RISING);
  }
}

/** Shows both skins while the heroes' skills load, and then starts the fight. */
@BaseView.registView
export class BattleSkinShow extends BaseView {
  override readonly viewRegcfg = wholeScreen('BattleOther', 'BattleSkinShow', { ViewMask: ViewMask.BgBlock });
  override readonly viewNode = nodes({
    LIcon: EGLoader,
    LName: UiText,
    LAtt: BattleSkinShowAtt,
    RIcon: EGLoader,
    RName: UiText,
    RAtt: BattleSkinShowAtt,
  });
  override readonly extendsCfg = [{ ResName: 'AttLabel', ExtendsClass: BattleSkinShowAtt }];
  /**
   * Set when the transition ends. Until then the fight holds off, even if everything has loaded.
   */
  private isShowed = false;
  /**
   * Start of the present wait, in the time of Time.I.now. Choosing to wait on moves it forward.
   */
  private timestamp = 0;
  /**
   * Tells look that the open dialog is its own and has to go before the fight starts.
   */
  private isAsking = false;

  override InitData({ seq_l, seq_r }: BattleSkinShowParam): void {
    const { LIcon, LName, LAtt, RIcon, RName, RAtt } = this.viewNode;
    showSkin(seq_l, LIcon, LName, LAtt);
    showSkin(seq_r, RIcon, RName, RAtt);
  }

  override OpenCallBack(): void {
    // The end of this transition is the one thing that sets isShowed, so the layout must keep a
    // transition named 'show'.
    this.view.getTransition('show')?.play(() => (this.isShowed = true));
    this.timestamp = Time.I.now;
    this.handleCollector.Add(RunTimerHandle.Create(() => this.look(), LOOK, -1));
  }

  /**
   * Runs every LOOK seconds. If the question comes after 10 seconds and the player chooses to wait
   * at 14, the next one comes at 24 at the earliest.
   */
  private look(): void {
    const sides = arenaSides();
    if (this.isShowed && sides.every(({ dynamic }) => dynamic.IsSkillPoolAlLoaded())) {
      if (this.isAsking) Views.Inst().CloseView('DialogTipsView');
      // Both sides start in the same pass, so neither gets a lead.
      for (const side of sides) side.StartFight();
      this.closeView();
    } else if (Time.I.now - this.timestamp >= PATIENCE && !Views.Inst().IsOpen('DialogTipsView')) {
      // Reached only while no DialogTipsView is open, whoever opened it, so questions do not pile
      // up.
      this.offerRestart();
    }
  }

  /**
   * Loading goes on behind the dialog. If it completes before the player answers, look closes the
   * dialog and starts the fight.
   */
  private offerRestart(): void {
    const { ZiYuanXiaZaiZhongDuan, ChongQi, TiShi, DengDai } = Language.Arena;
    const waitOn = (): void => {
      this.isAsking = false;
      this.timestamp = Time.I.now;
    };
    this.isAsking = true;
    const restart = (): void => ChannelAgent.Inst().RestartProgram();
    PublicPopupCtrl.Inst().DialogTips(ZiYuanXiaZaiZhongDuan, restart, ChongQi, TiShi, waitOn, DengDai);
  }
}

/**
 * An unknown seq leaves the panel as it was. A skin whose gain_param is zero or less shows tips12
 * in place of a description of its gain.
 */
function showSkin(seq: number, icon: EGLoader, name: UiText, bonus: BattleSkinShowAtt): void {
  const skin = ArenaData.Inst().GetSkinCfg(seq);
  if (!skin) return;
  UH.SetIcon(icon, BattleData.Inst().GetSceneArenaBGCfg(skin.stage_res_id)?.battle_res_id, ICON_TYPE.ARENA_SKIN_ATT);
  UH.SetText(name, LH.GetLangCfgStrById(skin.skin_name));
  UH.SetText(bonus, skin.gain_param > 0 ? LH.GetLangCfgStrById(skin.gain_des) : Language.Arena.tips12);
}
