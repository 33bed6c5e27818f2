/*
 * Exercises hero, gene, weapon, hero-piece and chest requests against a server that runs in the
 * same process. No server is shared between tests: each one hands a new server's handle to a
 * MessageClient and logs in before it sends anything else. Development commands fill the bag or
 * unlock things, then the requests under test go out, and the returned messages are searched by
 * type or compared whole. An empty answer means that a request changed nothing and got no reply,
 * while a refusal carries a notice.
 */
import {
  PB_CSGMCommand,
  PB_CSHeroReq,
  PB_CSKnapsackReq,
  PB_SCGeneInfo,
  PB_SCGetItemNotice,
  type PB_SCGMCommand,
  PB_SCHeroInfo,
  PB_SCKnapsackSingleInfo,
} from '#proto';
import { expect, test } from 'vitest';
import { Horcruxes } from '../../config/Horcruxes';
import { HeroId, ItemId, pieceOf, weaponPieceOf } from '../../config/ids';
import { commonGene } from '../../config/item/gene';
import { gift } from '../../config/item/gift';
import { createServer } from '../../server/Server';
import { HeroReqType } from '../../src/core/enums/Heroes';
import { Notice } from '../../src/core/enums/Notice';
import { KNAPSACK_REQ_TYPE } from '../../src/core/model/BagEnum';
import { Random } from '../../src/engine/Random';
import { all, last, MessageClient, refusal } from '../../tools/play/MessageClient';

const utf8 = (text: string): Uint8Array => new TextEncoder().encode(text);
/**
 * A command is a name and one string of arguments parted by spaces, so 'additem' with '5 100' asks
 * for 100 of item 5.
 */
const command = (type: string, numbers = ''): PB_CSGMCommand =>
  PB_CSGMCommand.create({ type: utf8(type), command: utf8(numbers) });
const hero = (reqType: HeroReqType, ...paramList: number[]): PB_CSHeroReq =>
  PB_CSHeroReq.create({ reqType, paramList });

/**
 * The clock stands still on 1 March 2027 (months count from 0) and chance is always 0, so results
 * depend neither on the day nor on luck.
 */
async function tester(): Promise<MessageClient> {
  const player = new MessageClient(
    createServer({ gm: true, clock: () => Date.UTC(2027, 2, 1), chance: () => 0 }).handle,
  );
  await player.logIn();
  return player;
}

test('commands are for testers only', async () => {
  const player = new MessageClient(createServer().handle);
  await player.logIn();
  // The refusal has to be a single message; a bag change after it would mean that the item was
  // given all the same.
  const [answer, ...more] = await player.send(command('additem', `${ItemId.Gold} 100`));
  expect(new TextDecoder().decode((answer as PB_SCGMCommand).result)).toBe('refused');
  expect(more).toEqual([]);
  const rich = await (await tester()).send(command('additem', `${ItemId.Gold} 100`));
  expect(last(rich, PB_SCKnapsackSingleInfo).item?.itemId).toBe(ItemId.Gold);
});

test('a gene fits one slot of one hero at a time, grows, and is taken apart only when nobody wears it', async () => {
  const player = await tester();
  await player.send(command('allHeroMax'));
  for (const [item, num] of [
    [ItemId.Gold, 9000],
    [ItemId.GeneMaterial, 900],
    [commonGene(2, 1, 1), 2],
  ]) {
    await player.send(command('additem', `${item} ${num}`));
  }
  // Slots count from 0, so this is the second of five. That is why the index of the worn gene
  // shows up as [0, 1, 0, 0, 0] below.
  const stem = 1;
  // The parameters are hero, slot and gene index. Each request has one of them wrong: slot 0, hero
  // 99, gene 99.
  for (const wrong of [
    hero(HeroReqType.HERO_GENE_WEAR, 1, 0, 1),
    hero(HeroReqType.HERO_GENE_WEAR, 99, stem, 1),
    hero(HeroReqType.HERO_GENE_WEAR, 1, stem, 99),
  ]) {
    expect(await player.send(wrong)).toEqual([]);
  }
  expect(
    last(await player.send(hero(HeroReqType.HERO_GENE_WEAR, 1, stem, 1)), PB_SCHeroInfo).heroList[0]?.geneId,
  ).toEqual([0, 1, 0, 0, 0]);
  // Gene 1 is still on hero 1, so neither a second hero may take it nor may it be taken apart.
  expect(await player.send(hero(HeroReqType.HERO_GENE_WEAR, 2, stem, 1))).toEqual([]);
  expect(await player.send(hero(HeroReqType.HERO_GENE_DEC, 1))).toEqual([]);

  const grown = last(await player.send(hero(HeroReqType.HERO_GENE_UP, 1)), PB_SCGeneInfo);
  // Growth changes the gene in place: the last argument of commonGene goes from 1 to 2, while
  // geneIndex stays 1 and goes on naming the same gene.
  expect(grown).toMatchObject({ sendType: 2, geneList: [{ geneIndex: 1, geneId: commonGene(2, 1, 2) }] });
  await player.send(hero(HeroReqType.HERO_GENE_REMOVE, 1, stem));
  const apart = await player.send(hero(HeroReqType.HERO_GENE_DEC, 1));
  expect(last(apart, PB_SCGeneInfo)).toMatchObject({ sendType: 3, geneList: [{ geneIndex: 1 }] });
  expect(last(apart, PB_SCKnapsackSingleInfo).item?.itemId).toBe(ItemId.GeneMaterial);
});

test('a weapon wakes, rises to the cap of its step, and breaks through for fragments of others', async () => {
  const player = await tester();
  const id = HeroId.NanGua;
  for (const [item, num] of [
    [ItemId.Gold, 99_999],
    [ItemId.HunShi, 9000],
    [ItemId.HunCrystal, 90],
    [weaponPieceOf(id), 900],
    [weaponPieceOf(HeroId.LaBi), 100],
  ]) {
    await player.send(command('additem', `${item} ${num}`));
  }
  // The order of the two commands gives each refusal its own moment: NotOwned without the hero,
  // then NotOpen with the hero but before settask.
  expect(await player.send(hero(HeroReqType.WEAPON_ACTIVE, id))).toEqual(refusal(Notice.NotOwned));
  await player.send(command('allHerounlock'));
  expect(await player.send(hero(HeroReqType.WEAPON_ACTIVE, id))).toEqual(refusal(Notice.NotOpen));
  await player.send(command('settask'));
  // Reads level and step from the first hero of the answer. A missing value becomes 0, which no
  // expected pair contains.
  const state = async (request: PB_CSHeroReq): Promise<[level: number, step: number]> => {
    const node = last(await player.send(request), PB_SCHeroInfo).heroList[0];
    return [node?.horcruxesLevel ?? 0, node?.horcruxesSteps ?? 0];
  };
  expect(await state(hero(HeroReqType.WEAPON_ACTIVE, id))).toEqual([1, 1]);
  expect(await player.send(hero(HeroReqType.WEAPON_ACTIVE, id))).toEqual([]);
  expect(await player.send(hero(HeroReqType.WEAPON_STEPS_UP, id))).toEqual([]);
  const top = (step: number): number =>
    Horcruxes.horcruxes_step.find((row) => row.horcruxes_id === id && row.steps === step)?.level_max ?? 0;
  for (const step of [1, 2]) {
    // Levels go on counting across steps. With caps of 10 and 20, step 1 would run from 2 to 10
    // and step 2 from 11 to 20.
    for (let level = step === 1 ? 2 : top(1) + 1; level <= top(step); level++) {
      expect(await state(hero(HeroReqType.WEAPON_UP, id))).toEqual([level, step]);
    }
    expect(await player.send(hero(HeroReqType.WEAPON_UP, id))).toEqual([]);
    // Breaking through raises the step alone; the level stays at the old cap until the next
    // WEAPON_UP.
    expect(await state(hero(HeroReqType.WEAPON_STEPS_UP, id))).toEqual([top(step), step + 1]);
  }
  // Climbs to the cap of step 3. A rise answers with more than one message, so the first shorter
  // answer ends the loop; the last expectation proves that this was at top(3).
  while ((await player.send(hero(HeroReqType.WEAPON_UP, id))).length > 1) continue;
  // The third step takes five fragments of others: neither fewer, nor its own, nor gold.
  for (const chosen of [[], [weaponPieceOf(HeroId.LaBi), 4], [weaponPieceOf(id), 5], [ItemId.Gold, 5]]) {
    expect(all(await player.send(hero(HeroReqType.WEAPON_STEPS_UP, id, ...chosen)), PB_SCHeroInfo)).toEqual([]);
  }
  expect(await state(hero(HeroReqType.WEAPON_STEPS_UP, id, weaponPieceOf(HeroId.LaBi), 5))).toEqual([top(3), 4]);
});

test('pieces of any hero of a colour go to those that are not locked, or else to the one that opens next', async () => {
  // The draws have to vary here, which the constant chance of tester can not offer.
  const chance = new Random(3);
  const player = new MessageClient(createServer({ gm: true, chance: () => chance.next() }).handle);
  await player.logIn();
  // Asks for the general piece 30 times and collects the item ids that really reach the bag, which
  // are those of single heroes.
  const heroesOf = async (anyPiece: number): Promise<Set<number | undefined>> => {
    const found = new Set<number | undefined>();
    for (let i = 0; i < 30; i++)
      found.add(last(await player.send(command('additem', `${anyPiece} 1`)), PB_SCKnapsackSingleInfo).item?.itemId);
    return found;
  };
  expect(await heroesOf(ItemId.BluePiece)).toEqual(new Set([pieceOf(HeroId.YingTaoZhaDan)]));
  // One piece of this hero's own is enough to bring it into the draw beside the first.
  await player.send(command('additem', `${pieceOf(HeroId.CaiSen)} 1`));
  expect(await heroesOf(ItemId.BluePiece)).toEqual(new Set([HeroId.YingTaoZhaDan, HeroId.CaiSen].map(pieceOf)));
});

test('a chest gives what the player chooses, as often as there are chests', async () => {
  const player = await tester();
  await player.send(command('additem', `${ItemId.WeaponChest} 3`));
  const chest = gift[ItemId.WeaponChest]?.gift?.map((one) => one.item_id) ?? [];
  // The choice travels as a bit mask: the entry at position 3 of the chest is asked for with 2 **
  // 3 = 8.
  const choice = 2 ** chest.indexOf(weaponPieceOf(HeroId.NanGua));
  const open = (count: number, bits: number) =>
    player.send(PB_CSKnapsackReq.create({ reqType: KNAPSACK_REQ_TYPE.USE, param: [ItemId.WeaponChest, count, bits] }));
  // With three chests in the bag, 4 is too many, and 0 and -1 open nothing. The mask 0 chooses
  // nothing, and 3 (binary 11) chooses two entries at once. None of these may use up a chest, or
  // opening three below would fail.
  for (const [count, bits] of [
    [4, choice],
    [0, choice],
    [-1, choice],
    [1, 0],
    [1, 3],
  ] as const) {
    expect(await open(count, bits)).toEqual([]);
  }
  const opened = await open(3, choice);
  // Compares identity, so the notice itself must close the answer, after the bag changes. Its 30
  // pieces are 10 from each of the three chests.
  expect(opened.at(-1)).toBe(last(opened, PB_SCGetItemNotice));
  expect(last(opened, PB_SCGetItemNotice).itemList).toMatchObject([{ itemId: weaponPieceOf(HeroId.NanGua), num: 30 }]);
  expect(all(opened, PB_SCKnapsackSingleInfo)[0]?.item).toMatchObject({ itemId: ItemId.WeaponChest, num: 0 });
});
