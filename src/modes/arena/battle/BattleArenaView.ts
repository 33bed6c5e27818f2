import { FIGHT_EXTENSIONS, FIGHT_NODES, FightHud, showHealth } from '../../../battle/hud/FightHud';
import { BattleData } from '../../../battle/state/BattleData';
import { RoleData } from '../../../core/model/RoleData';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { ViewLayer } from '../../../ui/view/ViewLayer';
import { UiProgressBar } from '../../../uikit/UiProgressBar';
import { UiText } from '../../../uikit/UiText';
import { ArenaData } from '../ArenaData';
import { nameOf } from '../ArenaPlayer';

/** The HUD of an arena: who fights, and how each side stands. */
@BaseView.registView
export class BattleArenaView extends FightHud {
  override readonly viewRegcfg = { UIPackName: 'Battle', ViewName: 'BattleArenaView', LayerType: ViewLayer.Normal };
  override readonly viewNode = nodes({
    ...FIGHT_NODES,
    ...{ LeftName: UiText, LeftKill: UiText, HpNumL: UiText, HpProgerssBarA: UiProgressBar },
    ...{ RightName: UiText, RightKill: UiText, HpNumR: UiText, HpProgerssBarB: UiProgressBar },
  });
  override readonly extendsCfg = FIGHT_EXTENSIONS;

  override InitData(): void {
    super.InitData();
    const { LeftName, LeftKill, HpNumL, HpProgerssBarA, RightName, RightKill, HpNumR, HpProgerssBarB } = this.viewNode;
    const { battleInfo, robotBattleInfo } = BattleData.Inst();
    UH.SetText(LeftName, RoleData.Inst().InfoRoleName);
    UH.SetText(RightName, nameOf(ArenaData.Inst().matchInfo?.roleInfo));
    const sides = [
      [battleInfo, HpProgerssBarA, HpNumL, LeftKill],
      [robotBattleInfo, HpProgerssBarB, HpNumR, RightKill],
    ] as const;
    for (const [side, bar, number, kills] of sides) {
      const flushHp = (): void => showHealth(side, bar, number);
      const flushKill = (): void => UH.SetText(kills, side.killCount);
      this.AddSmartDataCare(side, flushHp, 'hp', 'maxHp');
      this.AddSmartDataCare(side, flushKill, 'killCount');
      flushHp();
      flushKill();
    }
    this.FlushSpeedScale();
  }
}
