/*
 * Opens rankings and stage records as a player would and compares the screens with the data behind
 * them. The first test puts two accounts into one store and pulls each of six rankings up until
 * its 35 rows have come. The others follow a tap from a ranking to a line-up, and look at a stage,
 * first a chosen one and then none.
 */
import { expect, test } from 'vitest';
import { MemoryStore } from '../../server/host/Store';
import { BattleData } from '../../src/battle/state/BattleData';
import { RANK_TYPE } from '../../src/core/enums/Rank';
import { HeroData } from '../../src/core/model/HeroData';
import { mainStageRow } from '../../src/core/model/mainStages';
import { RoleData } from '../../src/core/model/RoleData';
import { Language } from '../../src/core/text/Language';
import { LH } from '../../src/core/text/LH';
import { Input } from '../../src/engine/Input';
import { MainLevelInfoData } from '../../src/features/levelInfo/MainLevelInfoData';
import { MainFBData } from '../../src/features/mainline/MainFBData';
import { RankData } from '../../src/features/rank/RankData';
import { RankView } from '../../src/features/rank/RankView';
import { HeroCell } from '../../src/ui/widget/cell/HeroCell';
import { UiList } from '../../src/uikit/UiList';
import { Client } from '../support/client';
import { playing, playingLate } from '../support/playing';
import { tapInto } from '../support/tester';

const rowsOf = (type: RANK_TYPE) => RankData.Inst().GetRankList(type);

/** Pulls the list up, as a finger does, until nothing more comes. */
async function pageThrough(game: Client): Promise<void> {
  // The number of pulls is fixed and nothing checks for the end. From 10 rows to 35, two new rows
  // for each pull would be enough.
  for (let pull = 0; pull < 20; pull++) {
    Input.I.push('touchStart', 1, 400, 400);
    for (let y = 400; y <= 900; y += 100) {
      Input.I.push('touchMove', 1, 400, y);
      await game.wait(0.02);
    }
    Input.I.push('touchEnd', 1, 400, 900);
    // Gives the next page time to arrive before the finger comes down again.
    await game.wait(0.6);
  }
}

test.each([RANK_TYPE.Main, RANK_TYPE.Zombie, RANK_TYPE.Hero, RANK_TYPE.DefenseHome, RANK_TYPE.Arena, RANK_TYPE.Fish])(
  'ranking %i comes page by page, in order, with the invented players and both real ones',
  async (type) => {
    const data = new MemoryStore();
    await playing({ data, account: 'bea' });
    // Has to be read before the second login, after which the role data tells of the new player.
    const other = RoleData.Inst().InfoRoleId;
    const game = await playingLate({ data });
    await game.open(RankView, { type });
    await game.wait(0.3);
    // Only the first page may be there before the list is pulled.
    expect(rowsOf(type).length).toBe(10);
    await pageThrough(game);

    const ids = rowsOf(type).map(({ roleInfo }) => roleInfo?.roleId);
    const values = rowsOf(type).map(({ rankLevel }) => rankLevel);
    // As many different ids as rows means that no page has brought a player twice.
    expect([new Set(ids).size, ids.length, ids.includes(other)]).toEqual([35, 35, true]);
    // Sorting works in place, hence the copy. Equal values may follow each other.
    expect(values).toEqual([...values].sort((a, b) => b - a));
    expect(values[0]).toBeGreaterThan(0);
    // Places count from 1. A player missing from the list would give 0 here and fail.
    expect(game.see('RankMe/Place').text).toBe(String(ids.indexOf(RoleData.Inst().InfoRoleId) + 1));
  },
);

test('a tap on a player shows the line-up, and the switch leads to the hero pool', async () => {
  const game = await playingLate();
  await game.open(RankView);
  await game.wait(0.3);
  // Switches to the ranking of heroes, where the player himself is expected in the first row.
  await game.tap('BtnList/1');
  await game.wait(0.2);
  expect([game.see('Title').text, game.see('RankItem0/Name').text]).toEqual([
    Language.Rank.Herotitle,
    RoleData.Inst().InfoRoleName,
  ]);
  expect(game.see('RankMe/Value').text).toBe(String(HeroData.Inst().GetHeroIntegral()));
  await tapInto(game, 'RankItem0', 'MainLevelTeamView');
  // A cell of another kind yields false instead of an id, which makes the comparison fail.
  const cells = game.see('List', UiList).items.map((cell) => cell instanceof HeroCell && cell.hero_id);
  expect(cells).toEqual(RoleData.Inst().InfoRoleFightList);
});

test('a stage tells of its boss and of those who have cleared it, also when none is chosen', async () => {
  const game = await playingLate();
  MainFBData.Inst().SelId = 20;
  await game.open('MainLevelInfoView');
  await game.wait(0.5);
  const data = MainLevelInfoData.Inst();
  // For a chosen stage there must be a boss and ten players who have cleared it.
  expect([data.CfgBarrierBoss.length > 0, data.InfoList.length]).toEqual([true, 10]);
  for (const boss of data.barrierMonsterPage)
    expect(data.AttributeResistance(boss), boss.name).toEqual([...BattleData.Inst().GetMonsterDefType(boss)]);
  game.views.CloseView('MainLevelInfoView');

  // Stands for no choice. The page then falls back to stage 41, which nobody has cleared, so it
  // has no players to list.
  MainFBData.Inst().SelId = -1;
  await game.open('MainPlayerInfoView');
  await game.wait(0.5);
  // The stage after the last one that anybody has cleared.
  expect([game.see('Board').text, game.see('NoData').visible]).toEqual([
    LH.GetLangCfgStrById(mainStageRow(41)?.barrier_name ?? ''),
    true,
  ]);
});
