import { MathHelper } from '../../core/util/MathHelper';
import { CfgCoinData } from '../state/BattleConst';
import type { BattleInfo } from '../state/BattleInfo';
import type { HeroBattleRow } from '../state/rows';

/** The hero of a new piece; 0 is a coin. An empty place of the line-up brings coins, too. */
export function RandomHeroId(info: BattleInfo): number {
  if (MathHelper.RandomResult(info.GetCoinRate() + info.skillAttri.coidRate)) return 0;
  const { in_battle_heros, in_heros_rate } = info;
  if (in_heros_rate.length > 0) {
    const total = in_heros_rate.reduce((sum, rate) => sum + rate, 0);
    let roll = MathHelper.GetRandomNum(1, total);
    const at = in_heros_rate.findIndex((rate) => (roll -= rate) <= 0);
    if (at >= 0) return in_battle_heros[at] ?? 0;
  }
  return in_battle_heros[MathHelper.GetRandomNum(0, in_battle_heros.length - 1)] ?? 0;
}

/** What a new piece is: prepared by the tutorial, a box that an entry has promised, or drawn from the line-up. */
export function CreateSafetyHeroData(
  info: BattleInfo,
  column: number,
  preBoxDataList: number[],
  stage = 0,
): HeroBattleRow {
  const prepared = info.GetGuideHeroData(column) ?? CfgCoinData[preBoxDataList.pop() ?? -1];
  if (prepared) return prepared;
  const heroId = RandomHeroId(info);
  const at = stage || (info.skillAttri.heroAttriMap.get(heroId)?.initLevel ?? 0);
  const [coin] = CfgCoinData;
  if (!coin) throw new Error('There is no coin.');
  // A hero that no table knows must not leave a hole in the board.
  return (heroId > 0 ? info.data.GetHeroBattleCfg(heroId, at) : undefined) ?? coin;
}
