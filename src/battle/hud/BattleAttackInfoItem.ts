import { ICON_TYPE } from '../../core/enums/Icons';
import { HeroData } from '../../core/model/HeroData';
import { DataHelper } from '../../core/text/DataHelper';
import { BaseItem } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { UiProgressBar } from '../../uikit/UiProgressBar';
import { UiText } from '../../uikit/UiText';
import { BattleData, type HarmInfo } from '../state/BattleData';

/** Seconds in which a bar grows to its length. */
const GROW = 0.8;

/** What a hero has dealt, of all damage. */
export class BattleAttackInfoItem extends BaseItem {
  override readonly viewNode = nodes({ Progress: UiProgressBar, RoleIcon: EGLoader, ValueText: UiText });

  override SetData(info: HarmInfo): void {
    super.SetData(info);
    const { Progress, RoleIcon, ValueText } = this.viewNode;
    UH.SetText(ValueText, DataHelper.ConverNum(info.value));
    const level = BattleData.Inst().GetHeroLevel(info.heroId);
    UH.SetIcon(RoleIcon, HeroData.Inst().GetHeroLevelCfg(info.heroId, level)?.res_id, ICON_TYPE.ROLE);
    Progress.min = 0;
    Progress.max = info.sumValue;
    Progress.value = 0;
    Progress.tweenValue(info.value, GROW);
  }
}

/** The four heroes who have dealt most, the best first. */
export function GetInfoList(): HarmInfo[] {
  return BattleData.Inst()
    .GetHarmInfoList()
    .sort((a, b) => b.value - a.value)
    .slice(0, 4);
}

/** The hero who has dealt most; the first one of equals. */
export function GetMvpInfo(): HarmInfo | undefined {
  const data = BattleData.Inst();
  const sumValue = data.GetRecordAttackValueSum();
  let best: HarmInfo | undefined;
  for (const [heroId, value] of data.battleInfo.attackValueRecord)
    if (value > (best?.value ?? 0)) best = { heroId, value, sumValue };
  return best;
}
