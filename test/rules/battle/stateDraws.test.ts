/*
 * Checks which skill entries may be offered and how often they come. Some tests draw 400 offers in
 * a row and look for a breach in each of them, since a single random draw would show little;
 * others ask IsCanAddSkill about one entry. Both depend on the state of the battle, so owned
 * entries, line-up, stage and scene are set before the question is put.
 */
import { expect, test } from 'vitest';
import { EntryGroup } from '../../../config/entry';
import { Horcruxes } from '../../../config/Horcruxes';
import { SP_SKILL_ID_A, SP_SKILL_ID_B, SP_SKILL_ID_C } from '../../../src/battle/state/BattleConst';
import { Cfg } from '../../../src/core/config/Cfg';
import type { CfgSkillData } from '../../../src/core/config/rows';
import { SceneType } from '../../../src/core/enums/Battle';
import { type Battle, putScene, startBattle } from '../../../tools/play/battleState';

const OFFERS = 400;

/** When an offer is drawn. */
interface Moment {
  stage?: number;
  garden?: number;
  heroes?: number[];
  isStageEndCallback?: boolean;
}

/**
 * Draws lazily: each offer is made when the loop asks for it, from the state of that moment. A
 * colour in quas fixes the place with the same index, and 0 leaves it open.
 */
function* offers({ data }: Battle, quas = [0, 0, 0], group: number = EntryGroup.LevelUp, own = true) {
  for (let i = 0; i < OFFERS; i++) yield data.RandomSkillList(quas, group, own);
}

const ids = (offer: readonly CfgSkillData[]): number[] => offer.map((one) => one.skill_id);

test.each(Object.entries(EntryGroup))('%s: three different entries, the first of its colour', (_, group) => {
  const battle = startBattle();
  putScene();
  for (const color of [1, 2, 3])
    for (const offer of offers(battle, [color, 0, 0], group, false)) {
      // The set compares the row objects themselves, so the same row drawn twice would make it
      // smaller than 3.
      expect(new Set(offer).size).toBe(3);
      expect(offer[0]?.color).toBe(color);
    }
});

test('the same chance draws the same offer', () => {
  const drawn = (): string => {
    const battle = startBattle();
    putScene();
    // One string for the whole series makes a difference in any row, or in the order of the
    // offers, count.
    return JSON.stringify([...offers(battle)]);
  };
  expect(drawn()).toBe(drawn());
});

test('entries come as often as they weigh', () => {
  const battle = startBattle();
  // Builds a new list for each draw, so that a draw that changed its list could not influence the
  // next.
  const pool = () => [
    { skill_id: 1, rate: 10 },
    { skill_id: 2, rate: 30 },
    { skill_id: 3, rate: 60 },
  ];
  const counts = [0, 0, 0, 0];
  for (let i = 0; i < 4000; i++) {
    const id = battle.data.GetRandomSkill(pool(), 0)?.skill_id ?? 0;
    counts[id] = (counts[id] ?? 0) + 1;
  }
  // The weights add up to 100, so 4000 draws should give about 400, 1200 and 2400. One digit
  // allows a share to be off by 0.05. Draws without a result would be counted under 0.
  for (const [id, share] of [
    [1, 0.1],
    [2, 0.3],
    [3, 0.6],
  ] as const)
    expect((counts[id] ?? 0) / 4000).toBeCloseTo(share, 1);
  // The line-up's entries of one colour share what the colour weighs.
  const rows = battle.data.GetHeroSkillRateList();
  const green = rows.filter(({ skill_id }) => battle.data.GetSkillCfg(skill_id)?.color === 1);
  // The sum has to equal the weight of the colour, however many green entries the line-up brings.
  // Otherwise a line-up with more of them would make the colour itself more frequent.
  expect(green.reduce((sum, { rate }) => sum + rate, 0)).toBeCloseTo(
    battle.data.GetSkillRateCfg()?.hero_color1_rate ?? 0,
  );
});

test('when the player owns all that can be owned, there still are three', () => {
  const battle = startBattle();
  const { data } = battle;
  for (let id = 1; data.GetSkillCfg(id); id++) {
    const entry = data.GetSkillCfg(id);
    // Fills each entry up to its limit. Those with a limit of 99 or more are left out and remain
    // to be drawn. The loop ends at the first id without a row.
    if (entry && entry.superposition < 99) data.CountSkill(entry, entry.superposition, data.battleInfo);
  }
  for (const offer of offers(battle)) expect(new Set(offer).size).toBe(3);
});

test('an entry comes after those that it needs, and not beyond its limit', () => {
  const { data } = startBattle();
  const row = data.GetSkillCfg(2) as CfgSkillData;
  const entry = { ...row, appear: '12|13', superposition: 2 };
  const may: boolean[] = [];
  for (const id of [12, 13]) {
    may.push(data.IsCanAddSkill(entry));
    data.CountSkill(data.GetSkillCfg(id) as CfgSkillData, 1, data.battleInfo);
  }
  for (let i = 0; i < 3; i++) {
    may.push(data.IsCanAddSkill(entry));
    data.CountSkill(entry, 1, data.battleInfo);
  }
  // The answers belong to these moments: nothing owned, only 12 owned, both owned, one copy of the
  // entry counted, two copies counted. So 12 alone does not open it, and the limit of 2 closes it
  // again.
  expect(may).toEqual([false, false, true, true, false]);
});

test('who digests between two bites needs no more room and no shorter rest', () => {
  const { data } = startBattle();
  const meals = [250, 254, 518];
  const offered = () => meals.filter((id) => data.IsCanAddSkill(data.GetSkillCfg(id)));
  const own = (id: number) => data.AddSkill(data.GetSkillCfg(id) as CfgSkillData);
  own(248);
  expect(offered()).toEqual([250]);
  own(250);
  expect(offered()).toEqual([254]);
  own(252);
  // Entry 252 closes 254, which was open a step before, and 518 is open at none of the three
  // steps.
  expect(offered()).toEqual([]);
});

test('what makes a plant faster is not offered when it gets no faster', () => {
  const { data } = startBattle();
  const [quicker, afterKills] = [44, 47].map((id) => data.GetSkillCfg(id) as CfgSkillData);
  const offered = () => [quicker, afterKills].map((entry) => data.IsCanAddSkill(entry));
  if (quicker) data.AddSkill(quicker);
  // The figure is set by hand after the entry was added, so whatever adding did to it plays no
  // part. The border lies between 0.3 and 0.35, and both entries obey it.
  data.battleInfo.skillAttri.attackSpeedPercent = 0.3;
  expect(offered()).toEqual([true, true]);
  data.battleInfo.skillAttri.attackSpeedPercent = 0.35;
  expect(offered()).toEqual([false, false]);
});

// Each row holds a moment in which the entry must be refused and one in which it must be allowed.
// Fields that are left out mean stage 1, garden 0, the line-up that startBattle gives, and no
// stage end. In the fifth row the stage end is the only difference.
test.each<[what: string, id: number, no: Moment, yes: Moment]>([
  ['bleeding of the stunned: with who stuns', 43, { heroes: [1, 2, 3, 4] }, { heroes: [1, 2, 10, 4] }],
  ['a blow at the stunned: with who stuns', 75, { heroes: [4, 2, 3, 11] }, { heroes: [4, 16] }],
  ['missiles of Corn-Bots: with a Corn-Bot', 123, { heroes: [11, 16] }, { heroes: [11, 10] }],
  ['more plants for the next garden: where there is one', 32, { stage: 5 }, { stage: 6 }],
  ['the same: before the last garden', 32, { stage: 6, garden: 1 }, { stage: 6, garden: 1, isStageEndCallback: true }],
  ['damage to bosses: where one comes', 524, { stage: 4 }, { stage: 3 }],
])('%s', (_, id, no, yes) => {
  const may = [no, yes].map(({ stage = 1, garden = 0, heroes, isStageEndCallback = false }) => {
    const { data } = startBattle(SceneType.Main, stage);
    putScene({ isStageEndCallback });
    data.battleInfo.stageIndex = garden;
    if (heroes) data.battleInfo.SetInFightHeros(heroes.map((heroId) => ({ heroId, heroLevel: 1 })));
    return data.IsCanAddSkill(data.GetSkillCfg(id));
  });
  expect(may).toEqual([false, true]);
});

test('the form that a weapon gives an entry opens what builds on the entry', () => {
  const { data } = startBattle();
  Reflect.set(Cfg, 'CfgHorcruxes', Horcruxes);
  const { replace_skill_id: plain = 0, horcruxes_skill_id: later = 0 } = Horcruxes.horcruxes_skill[0] ?? {};
  // The entry asks for the plain id, but only the id that replaces it gets counted below. The
  // check has to accept the one for the other.
  const entry = { ...(data.GetSkillCfg(2) as CfgSkillData), appear: String(plain) };
  expect(data.IsCanAddSkill(entry)).toBe(false);
  data.CountSkill(data.GetSkillCfg(later) as CfgSkillData, 1, data.battleInfo);
  expect(data.IsCanAddSkill(entry)).toBe(true);
});

test('entries that are made for a hero or a race', () => {
  const battle = startBattle();
  // Only heroes 2 and 3 have fresh pieces.
  putScene({ GetHeroCount: (heroId) => Number(heroId === 2 || heroId === 3) });
  const raised = new Set<number>();
  for (const offer of offers(battle, [0, 0, 0], EntryGroup.Win, false)) {
    expect(new Set(offer).size).toBe(3);
    expect(ids(offer).filter((id) => id === SP_SKILL_ID_C).length).toBeLessThan(2);
    // pram1 holds the hero for whom the entry was made. Over 400 offers, both heroes with fresh
    // pieces must turn up, and no other.
    for (const one of offer.filter(({ skill_id }) => skill_id === SP_SKILL_ID_A)) raised.add(one.pram1);
  }
  expect(raised).toEqual(new Set([2, 3]));

  // Whoever arrives one stage higher needs neither entry any more.
  const { data } = battle;
  // One made entry is counted for each of the four heroes, which leaves none for whom it could be
  // offered.
  for (const hero of [1, 2, 3, 4])
    data.CountSkill(data.MakeSkill(SP_SKILL_ID_B, hero) as CfgSkillData, 1, data.battleInfo);
  for (const offer of offers(battle, [0, 0, 0], EntryGroup.Win, false)) expect(ids(offer)).not.toContain(SP_SKILL_ID_B);

  // With no pieces for any hero, the entry that raises one has nobody to be made for.
  putScene({ GetHeroCount: () => 0 });
  for (const offer of offers(startBattle(), [0, 0, 0], EntryGroup.Win, false))
    expect(ids(offer)).not.toContain(SP_SKILL_ID_A);
});
