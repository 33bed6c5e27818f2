/*
 * Shows the skill on offer in a dialog with two buttons, one to refuse and one that starts the
 * advert. InitData does all the work: it fills the item from the battle's data, starts light and
 * transition, wires the buttons and reports the advert kind. The advert button itself does not
 * close the dialog.
 */
import { AdType } from '../../core/enums/Role';
import { ChannelAgent } from '../../core/host/ChannelAgent';
import { playAdvert } from '../../core/host/watchAdvert';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { UiButton } from '../../uikit/UiButton';
import { BattleData } from '../state/BattleData';
import { BattleState } from '../state/BattleEnums';
import { BattleSkillSelectItem } from './BattleSkillSelectItem';

const LIGHT = 1208122;

/** An entry for an advert. The server's grant closes the dialog. */
@BaseView.registView
export class BattleFreeBoxView extends BaseView {
  override readonly viewRegcfg = popup('BattleAD', 'BattleFreeBoxView', { ShowAnim: false });
  override readonly viewNode = nodes({
    SkillItem: BattleSkillSelectItem,
    Light: UIEffectShow,
    BtnRefuse: UiButton,
    BtnGet: UiButton,
  });
  override readonly extendsCfg = [{ ResName: 'SkillItem', ExtendsClass: BattleSkillSelectItem }];

  override InitData(): void {
    const { SkillItem, Light, BtnRefuse, BtnGet } = this.viewNode;
    const { freeSkill } = BattleData.Inst().otherInfo;
    // Without a free skill the item stays as it was laid out, and the buttons are wired all the
    // same.
    if (freeSkill) SkillItem.SetData(freeSkill);
    Light.PlayEff(LIGHT);
    this.view.getTransition('show')?.play();
    BtnRefuse.onClick(() => this.closeView());
    BtnGet.onClick(() => {
      // The state is read at the tap, not at the opening: in any state but SanXiao the tap does
      // nothing.
      if (BattleData.Inst().battleInfo.GetBattleState() === BattleState.SanXiao) playAdvert(AdType.battle_free_box);
    });
    ChannelAgent.Inst().reportAdvert(AdType.battle_free_box);
  }
}
