/*
 * Checks the hero data: celebrations, the order of the hero list, red dots, genes with their sums,
 * and skills by level. The tables describe nine small heroes whose item ids follow from the hero
 * id, and the player has passed stage 5. push() and hold() send single updates as the server
 * would, and later steps in a test build on the earlier ones.
 */
import { PB_SCGeneInfo, PB_SCHeroInfo, PB_SCKnapsackSingleInfo, PB_SCRoleInfoAck } from '#proto';
import { beforeEach, expect, test } from 'vitest';
import { BagData } from '../../../src/core/model/BagData';
import { HeroData, HeroLock } from '../../../src/core/model/HeroData';
import { HeroDataModel } from '../../../src/core/model/HeroDataModel';
import { Item } from '../../../src/core/model/Item';
import { RoleData } from '../../../src/core/model/RoleData';
import { type BareClient, startBareClient } from '../../../tools/play/bareClient';

/** The piece of hero n is item 100 + n; a level costs two of them. */
const hero = (hero_id: number, hero_color: number, unlock_type: number, unlock: number) => ({
  hero_id,
  hero_color,
  unlock_type,
  unlock,
  jihuo: [{ item_id: 100 + hero_id, num: 5 }],
  level_max: 3,
});
/**
 * Numbers follow from the hero and the level: hero 5 at level 2 has res_id 52 and attack 200.
 * Skills are listed in full on each level, so 11 appears twice, and level 3 lists none.
 */
const levelsOf = (hero_id: number) =>
  ['11', '11|12', ''].map((skill, i) => ({
    hero_id,
    hero_level: i + 1,
    res_id: hero_id * 10 + i + 1,
    att: 100 * (i + 1),
    skill,
    upgrade2: [{ item_id: 100 + hero_id, num: 2 }],
  }));

/**
 * Heroes 1 to 4 are the line-up and do not appear in the hero list. Heroes 5 and 6 open with stage
 * 5, 9 with stage 6 and 8 with stage 9, while 7 has another unlock_type.
 */
const heroes = [1, 2, 3, 4].map((id) => hero(id, 1, 0, 0));
heroes.push(hero(5, 2, 0, 5), hero(6, 3, 0, 5), hero(7, 3, 1, 0), hero(8, 1, 0, 9), hero(9, 1, 0, 6));
/**
 * The randAttr of a gene picks one of the five fixed values, counted from 1; the 25 is added to
 * the harm value whatever was picked.
 */
const gene = { fixed_att: '10|200|300|40|50', unfixed_type: 1, unfixed_att: 25 };

let client: BareClient;
let data: HeroData;

beforeEach(() => {
  client = startBareClient({
    CfgHero: {
      hero_jihuo: heroes,
      hero_att: heroes.flatMap((row) => levelsOf(row.hero_id)),
      battle_info: [],
      today_gain: [],
    },
    // Item 200 + n activates the weapon of hero n.
    CfgHorcruxes: {
      horcruxes_unlock: [5, 6].map((id) => ({
        horcruxes_id: id,
        hero_id: id,
        unlock: [{ item_id: 200 + id, num: 1 }],
      })),
      horcruxes_up: [{ horcruxes_id: 5, level: 1, att_num: '7|8' }],
    },
    CfgBarrierInfoData: { Main_info: [1, 2, 3, 4, 5, 6, 7, 8, 9].map((barrier_id) => ({ barrier_id, round_max: 10 })) },
    CfgOtherData: Object.fromEntries(heroes.map((row) => [100 + row.hero_id, { show_type: 1 }])),
    CfgEene: { 900: gene, 901: gene },
    CfgDnaSys: {
      dna_all: [
        { id: 900, hero_id: 5, dna_type: 1, up: [] },
        { id: 901, hero_id: 5, dna_type: 2, up: [] },
      ],
      dna_skill: [{ dna_id: 5, skill_2: 72, skill_4: 74, skill_5: 75 }],
    },
  });
  data = HeroData.Inst();
  // Round 10 of 10 completes stage 5, which makes heroes 5 and 6 obtainable.
  RoleData.Inst().SetRoleInfoAck(PB_SCRoleInfoAck.create({ roleinfo: { level: 1 }, mainFbLevel: 5, mainFbRound: 10 }));
});

/**
 * sendType 1 reports a change and may be celebrated, in contrast to the full list of sendType 0.
 */
const push = (heroId: number, heroLevel: number, more: object = {}): void =>
  data.setHeroInfo(PB_SCHeroInfo.create({ sendType: 1, heroList: [{ heroId, heroLevel, ...more }] }));
const hold = (itemId: number, num: number): void =>
  BagData.Inst().SetKnapsackSingleInfo(PB_SCKnapsackSingleInfo.create({ item: { itemId, num } }));

// A weapon is celebrated for the move from level 0 to 1. Jumping straight to 2 shows nothing, and
// neither does the first step.
test.each([
  ['a new hero', 6, 1, {}, ['HeroActivateView']],
  ['the same again', 5, 1, {}, []],
  ['a higher level', 5, 2, {}, ['HeroLevelUpView']],
  ['a higher level and a first weapon', 5, 2, { horcruxesLevel: 1 }, ['HeroLevelUpView', 'WeaponActiveView']],
  ['a weapon that skips its first level', 5, 1, { horcruxesLevel: 2 }, []],
  ['a first weapon step', 5, 1, { horcruxesSteps: 1 }, []],
])('%s is celebrated', (_, heroId, level, more, shown) => {
  // The full list sets the starting point silently; the row "the same again" would otherwise show
  // a screen.
  data.setHeroInfo(PB_SCHeroInfo.create({ sendType: 0, heroList: [{ heroId: 5, heroLevel: 1 }] }));
  push(heroId, level, more);
  expect(client.shown).toEqual(shown);
  expect(data.GetHeroLevel(heroId)).toBe(level);
});

test('a further weapon step is celebrated', () => {
  // Hero 5 is new here, which explains the activation screen. Step 1 adds nothing, and the move to
  // step 2 is what counts.
  push(5, 1, { horcruxesSteps: 1 });
  push(5, 1, { horcruxesSteps: 2 });
  expect(client.shown).toEqual(['HeroActivateView', 'WeaponBreakSuccView']);
});

// The list mixes markers with arrays: each HeroLock value heads the group that follows it. At
// first 6 stands before 5 by colour.
test('heroes outside the line-up stand by what can be obtained, level and colour', () => {
  // 7 comes from pieces alone; 8 and 9 wait for their stages.
  expect(data.GetHeroListData()).toEqual([HeroLock.unlock, [6, 5], HeroLock.latching, [9, 8, 7]]);
  // Owning 5 at level 2 lifts it above 6 in spite of its lower colour. A single piece of 7 already
  // moves that hero to the upper group, though behind the obtainable ones.
  push(5, 2);
  hold(107, 1);
  expect(data.GetHeroListData()).toEqual([HeroLock.unlock, [5, 6, 7], HeroLock.latching, [9, 8]]);
});

test('the red dot follows pieces up to the highest level, and weapons of rare heroes that are there', () => {
  expect(data.GetAllRed()).toBe(0);
  // Four pieces are one short of the five that activate a hero.
  hold(105, 4);
  expect(data.GetAllRed()).toBe(0);
  // Once the hero is there, the same four pieces pay for a level, which costs two. At level 3, the
  // highest, they are of no use and the dot goes out.
  push(5, 1);
  expect(data.GetAllRed()).toBe(1);
  push(5, 3);
  expect(data.GetAllRed()).toBe(0);
  // Item 205 would activate the weapon of hero 5, whose colour 2 is too low for a dot. Hero 6 has
  // colour 3, but its dot waits until the hero itself is owned.
  hold(205, 1);
  expect(data.GetAllRed()).toBe(0);
  hold(206, 1);
  expect(data.GetAllRed()).toBe(0);
  push(6, 1);
  expect(data.GetAllRed()).toBe(1);
});

test('genes add their values, and with an active weapon so do the weapon and the level', () => {
  const geneList = [
    { geneIndex: 31, geneId: 900, randAttr: 3 },
    { geneIndex: 32, geneId: 901, randAttr: 1 },
  ];
  // The genes must be in the bag before a hero refers to them, because the geneId list of a hero
  // holds their geneIndex, not the config id.
  data.setHeroGeneInfoResult(PB_SCGeneInfo.create({ sendType: 0, geneList }));
  // The bag lacks gene 99.
  push(5, 2, { geneId: [31, 0, 99, 0, 0] });
  // Gene 31 has randAttr 3 and so brings the third fixed value, 300, plus the 25 to harm. Empty
  // places and the unknown 99 add nothing.
  expect(data.GetGeneAttriBuff(5)).toEqual({
    harmValue: 25,
    attackSpeedScale: 0,
    harmScale: 300,
    baoji: 0,
    baojiScale: 0,
  });
  // Config ids carry no randAttr; the first fixed value is used, giving 10 + 25 = 35.
  expect(data.GetGeneAttriBuffByItem([900, 0]).harmValue).toBe(35);
  expect(data.GetGeneSuitSkill(5)).toEqual([]);
  expect(data.GetGeneBagList(2).map((one) => one.geneIndex)).toEqual([32]);
  expect(data.GetGeneHeroAllRed(5)).toBe(1);

  // Without an active weapon even the attack of the level is left out.
  expect(data.GetHeroAllAttriBuff(5, true)).toEqual([0, 25, 0, 300, 0, 0]);
  push(5, 2, { geneId: [31, 32, 0, 0, 0], horcruxesLevel: 1 });
  // Harm is 25 from gene 31, 10 + 25 from gene 32, 7 from the weapon and 200 from level 2, so 267.
  // The 8 is the second number of the weapon.
  expect(data.GetHeroAllAttriBuff(5, true)).toEqual([0, 25 + 35 + 7 + 200, 8, 300, 0, 0]);
  // Two genes of the hero reach the first step of the suit, skill_2; one gene gave no skill.
  expect(data.GetGeneSuitSkill(5)).toEqual([72]);
});

test('a gene that becomes another is celebrated; full, the bag takes no more', () => {
  // The same index is used throughout: sendType 1 adds the gene, 2 changes it and 3 takes it away.
  const change = (sendType: number, geneId: number): void =>
    data.setHeroGeneInfoResult(PB_SCGeneInfo.create({ sendType, geneList: [{ geneIndex: 1, geneId }] }));
  change(1, 900);
  // A change that keeps the id is silent; the celebration needs a different gene in the same
  // place.
  change(2, 900);
  expect(client.shown).toEqual([]);
  change(2, 901);
  expect(client.shown).toEqual(['GeneLevelUpView']);
  change(3, 901);
  expect(data.GetGeneNum()).toBe(0);

  const geneList = Array.from({ length: 290 }, (_, geneIndex) => ({ geneIndex }));
  data.setHeroGeneInfoResult(PB_SCGeneInfo.create({ sendType: 0, geneList }));
  // The limit concerns genes, so a hero piece still fits. For a gene the question itself tells the
  // player, which is the second entry in shown.
  expect(Item.IsGeneBagMax([{ itemId: 105 }])).toBe(false);
  expect(Item.IsGeneBagMax([{ itemId: 900 }])).toBe(true);
  expect(client.shown).toHaveLength(2);
});

test('each skill stands at the level that brings it', () => {
  const model = new HeroDataModel(5, 2);
  // Level 2 lists 11 and 12, but each skill keeps the first level that has it. The empty list of
  // level 3 gives no entry.
  expect(model.skill.map(({ skillid, skillLv }) => [skillid, skillLv])).toEqual([
    [11, 1],
    [12, 2],
  ]);
  // Without a level the row of level 1 is used, so a hero that is not owned can still be
  // described.
  expect([model.IsActive(), model.GetLevelCfg()?.att, new HeroDataModel(5).GetLevelCfg()?.att]).toEqual([
    true,
    200,
    100,
  ]);
});

test('a piece shows its hero as the player has it', () => {
  // The icon is the res_id of the hero at its level: 51 at level 1, which also serves while the
  // hero is not owned, and 52 at level 2.
  expect(Item.GetIconId(105)).toBe(51);
  push(5, 2);
  expect(Item.GetIconId(105)).toBe(52);
});
