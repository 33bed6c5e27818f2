/*
 * Takes genes through their life in the hero view: worn, upgraded, taken off, dismantled and
 * compounded. Before each test a game far along is started and the gene tab of one hero opened,
 * and the helpers share that game. Genes are added by command and found again as the last of the
 * list, so tests rely on new ones being appended. Results are read both from the models and from
 * the nodes of the panel.
 */
import { beforeEach, expect, test } from 'vitest';
import { HeroId, ItemId } from '../../config/ids';
import { commonGene, heroGene } from '../../config/item/gene';
import { ItemColor } from '../../src/core/enums/Items';
import { Gene } from '../../src/core/model/Gene';
import { HeroCtrl } from '../../src/core/model/HeroCtrl';
import { HeroData } from '../../src/core/model/HeroData';
import { Item } from '../../src/core/model/Item';
import { Language } from '../../src/core/text/Language';
import { Format } from '../../src/core/text/TextHelper';
import { GENE_LINKS } from '../../src/features/genes/links';
import { UiList } from '../../src/uikit/UiList';
import { watchRequests } from '../../tools/play/watchRequests';
import type { Client } from '../support/client';
import { command } from '../support/command';
import { playingLate } from '../support/playing';
import { overhear } from '../support/tester';

const HERO = HeroId.HuiMieGu;

let game: Client;

beforeEach(async () => {
  game = await playingLate({ language: 2 });
  await game.open('HeroInfoView', HERO);
  await game.wait(0.4);
  await game.tap('TabList/1');
});

async function tap(target: string): Promise<void> {
  await game.tap(target);
  await game.wait(0.5);
}

/** Answers the new gene's index. */
async function add(geneId: number): Promise<number> {
  command('additem', geneId, 1);
  await game.wait(0.1);
  // The command gives no index back, so the last gene of the list is taken for the new one. The
  // short wait before it lets the server's message arrive.
  return HeroData.Inst().GeneList.at(-1)?.geneIndex ?? 0;
}

/** Taps the newest gene in the open bag. */
async function tapNewest(): Promise<void> {
  const list = game.see('List', UiList);
  // The newest gene may lie below the visible part of the bag, so its row is scrolled into view
  // before it is tapped.
  list.scrollToView(list.numItems - 1);
  await tap(`List/${list.numItems - 1}`);
}

/**
 * An effect hangs its node below its holder while it plays, so a holder without children is at
 * rest.
 */
const isPlaying = (name: string): boolean => game.see(`GenePanel/${name}`).node.children.length > 0;

test('a gene is worn, upgraded, taken off and dismantled', async () => {
  // Places count from 1 in the gene and in Gene.worn but from 0 in the panel, so place 2 is Gene1.
  const index = await add(heroGene(HERO, 2, 1));
  expect(game.redDot('GenePanel/Gene1')).toBe(true);
  await tap('GenePanel/Gene1');
  await tapNewest();
  await game.tap('BtnWear');
  await game.wait(0.2);
  expect([Gene.worn(HERO, 2)?.index, game.views.IsOpen('HeroGeneBagView'), isPlaying('Gene1/Apparel')]).toEqual([
    index,
    false,
    true,
  ]);
  // The effect of putting the gene on has to run out first. Otherwise the later check that an
  // upgrade does not play it again would find the old one.
  await game.wait(2);

  await tap('GenePanel/Gene1');
  await tap('BtnDetails');
  const promised = game.see('NextLevel').text;
  await tap('BtnUpgrade');
  const [material, gold] = [Item.GetNum(ItemId.GeneMaterial), Item.GetNum(ItemId.Gold)];
  const price = ['Material', 'Gold'].map((name) => Number(game.see(name).text));
  await tap('BtnConfirm');
  expect([material - Item.GetNum(ItemId.GeneMaterial), gold - Item.GetNum(ItemId.Gold)]).toEqual(price);
  // The details promise the next value in brackets with an arrow. If the attribute reads 12 after
  // its colon, the promise must have been (12↑).
  expect(`(${game.see('Attr2').text.split(': ')[1]}↑)`).toBe(promised);
  expect(isPlaying('Gene1/Apparel')).toBe(false);
  await tap('BtnOnGo');
  // A gene that is worn cannot be dismantled, so its button is hidden until the gene is taken off.
  expect([game.see('Lv').text, game.see('BtnResolve').visible]).toEqual(['Lv.2', false]);
  await tap('BtnWear');
  expect(Gene.worn(HERO, 2)).toBeUndefined();

  await tap('GenePanel/Gene1');
  await tapNewest();
  await tap('BtnResolve');
  // Worked out before confirming, as the view with the promised amount closes afterwards.
  const due = Item.GetNum(ItemId.GeneMaterial) + Number(game.see('Material').text);
  await tap('BtnConfirm');
  expect([Gene.at(index), Item.GetNum(ItemId.GeneMaterial), game.views.IsOpen('HeroGeneInfoView')]).toEqual([
    undefined,
    due,
    false,
  ]);
});

test('only a hero’s own genes light the suit and its links', async () => {
  // Place 2 holds a common gene and place 4 one of another hero. Three of the hero's own remain,
  // at 1, 3 and 5, which light the links between them and the first step of the suit; the others
  // need 4 and 5.
  const worn = [
    heroGene(HERO, 1, 1),
    commonGene(2, 3, 1),
    heroGene(HERO, 3, 3),
    heroGene(HeroId.ELi, 4, 1),
    heroGene(HERO, 5, 1),
  ];
  for (const [slot, geneId] of worn.entries()) HeroCtrl.Inst().SendHeroGeneWear(HERO, slot, await add(geneId));
  await game.wait(0.5);
  expect(GENE_LINKS.filter((_, at) => isPlaying(`Link${at}`))).toEqual([
    [3, 1],
    [3, 5],
  ]);
  expect([0, 1, 2].map((at) => game.see(`GenePanel/Inherit${at}/Icon`).visible)).toEqual([true, false, false]);
  await tap('GenePanel/Inherit2');
  expect([0, 1, 2].map((at) => game.see(`List/${at}/Lock`).text)).toEqual([
    '',
    ...[4, 5].map((genes) => Format(Language.Hero.suit, genes)),
  ]);
  // A tap beside the popup closes it, which frees the panel for the next one.
  await game.tapAt(400, 1500);
  await game.wait(0.4);

  await tap('GenePanel/Gene2');
  await tap('BtnReplace');
  expect([0, 1].map((at) => game.see(`List/${at}/Equipped`).visible)).toEqual([true, false]);
  await tap('List/0');
  // This gene can rise no further, so neither a button nor a next value is offered.
  expect([game.see('BtnUpgrade').visible, game.see('NextLevel').text]).toEqual([false, '']);
});

test('materials are compounded into a gene, unless the bag is full', async () => {
  await tap('GenePanel/BtnCompound');
  const heroes = HeroData.Inst();
  const cores = Item.GetNum(ItemId.GeneCore);
  await tap('List/0/BtnBuy');
  await game.closeRewards();
  const made = Gene.at(heroes.GeneList.at(-1)?.geneIndex);
  expect([made?.color, made?.level, game.see('List/0/Held').text]).toEqual([ItemColor.Purple, 1, String(cores - 5)]);

  // One gene is in the bag already, so 290 more are too many and the bag stops at its limit of
  // 290.
  command('additem', commonGene(1, 1, 1), 290);
  await game.wait(0.1);
  // Watching starts once the bag is full. The empty list of requests then proves that the client
  // refuses by itself, without asking the server.
  const [told, sent] = [overhear(), watchRequests()];
  await tap('List/0/BtnBuy');
  expect([heroes.GetGeneNum(), told, sent]).toEqual([290, [Language.Hero.GeneBagMax], []]);
});
