/*
 * Shows one day of the strip with its name and a flag. Both labels get the same text, and the page
 * of showCtrl tells the current round from the other days.
 */
import { Language } from '../../core/text/Language';
import { BaseItem } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { UiText } from '../../uikit/UiText';
import { BattleData } from '../state/BattleData';

/** A boss comes on these. */
const BOSS_DAYS = 10;

export const dayName = (day: number): string => Language.Battle.Text2 + day + Language.Battle.Text3;

/** A day on the strip. */
export class BattleRountItem extends BaseItem {
  override readonly viewNode = nodes({ DayOn: UiText, DayOff: UiText, Flag: EGLoader });

  override SetData(day: number): void {
    super.SetData(day);
    const { DayOn, DayOff, Flag } = this.viewNode;
    const { roundProgerss, roundProgerssMax } = BattleData.Inst().battleInfo;
    UH.SetText(DayOn, dayName(day));
    UH.SetText(DayOff, dayName(day));
    this.setPage('showCtrl', day === roundProgerss ? 1 : 0);
    // The order matters: with 30 days in all, day 30 gets MuBiaoicon although it divides by 10
    // too. Day 20 gets BossFlag, and day 21 gets RiLi.
    const flag = day === roundProgerssMax ? 'MuBiaoicon' : day % BOSS_DAYS === 0 ? 'BossFlag' : 'RiLi';
    UH.SpriteName(Flag, 'Battle', flag);
  }
}
