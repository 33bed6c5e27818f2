import { ItemId } from '../../../config/ids';
import { BATTLE_ENERGY } from '../../../server/settings';
import { SceneType } from '../../../src/core/enums/Battle';
import { AdType } from '../../../src/core/enums/Role';
import { Item } from '../../../src/core/model/Item';
import { RoleData } from '../../../src/core/model/RoleData';
import { MainFBCtrl } from '../../../src/features/mainline/MainFBCtrl';
import { MainFBData } from '../../../src/features/mainline/MainFBData';
import type { Habit } from '../Habit';
import type { Visit } from '../Visit';
import { heroes } from './heroes';

/** The player stops at so many new stages, or after so many battles: a new game is played more than an old one. */
function appetite(day: number): { wins: number; tries: number } {
  if (day <= 2) return { wins: 6, tries: 8 };
  return day <= 14 ? { wins: 2, tries: 5 } : { wins: 1, tries: 4 };
}

export function passedStage(): number {
  const role = RoleData.Inst();
  const stage = role.InfoMainSceneLevel;
  return role.IsBarrierPass(stage) ? stage : Math.max(0, stage - 1);
}

/** Whether there is stamina for a battle, after an advert if need be. */
export async function hasStamina(visit: Visit): Promise<boolean> {
  return Item.GetNum(ItemId.Energy) >= BATTLE_ENERGY || visit.advert(AdType.energy_buy);
}

async function openBoxes(visit: Visit, stage: number): Promise<void> {
  const data = MainFBData.Inst();
  const { round = 0, rewardFlag = [] } = data.GetInfoFbInfoByLevel(stage) ?? {};
  const boxes = data.CfgBarrierInfoMainItemInfo(stage, data.CfgBarrierInfoMainInfo(stage)?.round_max ?? 0);
  const due = boxes.filter(({ round_num }, at) => round >= round_num && !rewardFlag[at]);
  await visit.each(due, ({ seq }) => MainFBCtrl.Inst().SendMainFBOperFetchBox(seq));
}

/** Fights the newest stage, and spends what it has brought before the next battle. */
export const mainLine: Habit = async (visit, fight) => {
  const last = MainFBData.Inst().CfgBarrierInfoMainInfoCount;
  let { wins, tries } = appetite(visit.day);
  for (; wins > 0 && tries > 0 && passedStage() < last && (await hasStamina(visit)); tries--) {
    const stage = passedStage() + 1;
    if (await fight(SceneType.Main, stage)) wins -= 1;
    await openBoxes(visit, stage);
    await heroes(visit, fight);
  }
};
