/*
 * Gathers the battle's counters and the heroes' damage into the fields of the result message,
 * taking the heroes from the battle or, if it names none, from HeroData.
 */
import { type Fields, PB_BattleHeroInfo, type PB_CSBattleRet } from '#proto';
import { HeroData } from '../../core/model/HeroData';
import type { BattleData } from './BattleData';

const PLACES = 4;

/** What the server is told of how the player has fought. */
export function resultOf(data: BattleData): Partial<Fields<PB_CSBattleRet>> {
  const { battleInfo } = data;
  const heroes = battleInfo.hero_infos ?? HeroData.Inst().GetInBattleHeroInfos();
  return {
    roundList: battleInfo.reports,
    killElite: battleInfo.kill_elite,
    killBoss: battleInfo.kill_boss,
    killMonster: battleInfo.kill_monster,
    comboNum: battleInfo.combo_num,
    boxNum: battleInfo.box_num,
    compNum: battleInfo.comp_hero_num,
    heroList: Array.from({ length: PLACES }, (_, i) => {
      // The list has four places in any case: missing heroes become id 0 at level 1, and a fifth
      // would be left out.
      const { heroId, heroLevel } = heroes[i] ?? { heroId: 0, heroLevel: 1 };
      return PB_BattleHeroInfo.create({ heroId, heroDamage: data.GetRecordAttackValue(heroId), heroLevel });
    }),
  };
}
