/*
 * Shows the heroes, their skills and their genes, mostly for one hero, BELL. Changes go through
 * real requests: `send` posts a hero request and waits briefly, and `wearGenes` uses it to equip
 * genes that a command has added. The gene scenes stack up: `genes` equips and opens the gene tab,
 * `geneDetail` opens a gene over that, and `geneCost` clicks on from there. `genes` and
 * `geneDetail` return their view so that the next scene can click in it.
 */
import { HeroId, ItemId, pieceOf } from '../../config/ids';
import { commonGene, heroGene } from '../../config/item/gene';
import { HeroReqType } from '../../src/core/enums/Heroes';
import { Gene } from '../../src/core/model/Gene';
import { HeroCtrl } from '../../src/core/model/HeroCtrl';
import { HeroData } from '../../src/core/model/HeroData';
import { HeroDataModel } from '../../src/core/model/HeroDataModel';
import { CardDebrisView } from '../../src/features/bag/CardDebrisView';
import { ItemInfoView } from '../../src/features/bag/ItemInfoView';
import { HeroGeneBagView } from '../../src/features/genes/HeroGeneBagView';
import { HeroGeneInfoView } from '../../src/features/genes/HeroGeneInfoView';
import { HeroActivateView } from '../../src/features/heroes/HeroActivateView';
import { HeroCompoundViewView } from '../../src/features/heroes/HeroCompoundViewView';
import { HeroInfoView } from '../../src/features/heroes/HeroInfoView';
import { HeroIntegralPreviewView } from '../../src/features/heroes/HeroIntegralPreviewView';
import { HeroLvPreviewView } from '../../src/features/heroes/HeroLvPreviewView';
import { TodayGainView } from '../../src/features/heroes/TodayGainView';
import { MainMenu } from '../../src/features/home/MainMenu';
import { TabPlace } from '../../src/features/menu/MainData';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { open, wait } from '../../tools/look/views';
import { child } from '../../tools/play/child';
import { command } from '../support/command';

export const lateGame = true;

const BELL = HeroId.HuiMieGu;

/**
 * The wait gives the answer time to reach the data before the next step reads it.
 */
const send = async (type: HeroReqType, ...params: number[]) => {
  HeroCtrl.Inst().SendHeroReq(type, params);
  await wait(0.3);
};

/** The hero wears its own genes in the first, third and fifth slot, and one of anybody's in the second. */
async function wearGenes(): Promise<void> {
  const heroes = HeroData.Inst();
  // Several scenes call this one after another; once the hero counts towards a gene suit, nothing
  // is added again.
  if (heroes.GetGeneSuitNum(BELL) > 0) return;
  // The position in this list is the slot, counted from 0. The 0 at index 3 keeps the fourth slot
  // empty and still lets the last gene land in slot 4.
  for (const [slot, id] of [
    heroGene(BELL, 1, 1),
    commonGene(2, 3, 2),
    heroGene(BELL, 3, 2),
    0,
    heroGene(BELL, 5, 3),
  ].entries()) {
    if (!id) continue;
    command('additem', id, 1);
    // The gene must have arrived before the next line, which takes the last entry of GeneList as
    // the one just added. Without the wait, an older gene could be worn instead.
    await wait(0.3);
    await send(HeroReqType.HERO_GENE_WEAR, BELL, slot, heroes.GeneList.at(-1)?.geneIndex ?? 0);
  }
}

export const item = () => open(ItemInfoView, pieceOf(BELL));
export const itemPlain = () => open(ItemInfoView, ItemId.Energy);
export const anyPiece = () => open(CardDebrisView, ItemId.PurplePiece);

export const list = async () => {
  await open(MainMenu, { tabIndex: TabPlace.Heroes });
  await wait(1);
  // A level-up in the scene before brings this offer.
  ViewManager.Inst().CloseView('GrowUpGiftView');
};

export const listWaiting = async () => {
  await list();
  // Picks the third hero across the list's groups, or 0 if there are fewer. It is set after the
  // list has opened, so the open list has to take up the change.
  HeroData.Inst().heroBattleid = HeroData.Inst().GetHeroListData().flat()[2] ?? 0;
};

export const todayGain = () => open(TodayGainView);
export const points = () => open(HeroIntegralPreviewView);
export const detail = () => open(HeroInfoView, BELL);
export const detailPlain = () => open(HeroInfoView, HeroId.BingShuang);
/** The last skills of a hero, of which one does nothing without certain others. */
const detailBelow = async (hero: number) => {
  const view = await open(HeroInfoView, hero);
  // The later skills start out of sight, so the list is scrolled before `skillTipBeside` clicks
  // one of them.
  view.viewNode.SkillList.scrollToView(6);
  await wait(0.3);
  return view;
};
export const detailBeside = () => detailBelow(HeroId.TouDanShou);
export const detailBesideOne = () => detailBelow(HeroId.GongChengShi);
export const skillTipBeside = async () => child(await detailBeside(), 'SkillList', 5)?.click();
export const skillTip = async () => child(await detail(), 'SkillList', 2)?.click();
export const byLevel = () => open(HeroLvPreviewView, { heroid: BELL, type: 0 });
export const byMerge = () => open(HeroCompoundViewView, new HeroDataModel(BELL));

export const levelUp = async () => {
  await send(HeroReqType.HERO_UP, HeroId.BingShuang);
  // Together with the wait in `send`, the level-up has 3.3 seconds to play out.
  await wait(3);
};

export const newHero = async () => {
  await open(HeroActivateView, new HeroDataModel(BELL, 1));
  await wait(1.4);
};

export const genes = async () => {
  // The genes go on before the view opens, so the view is built with the slots already filled.
  await wearGenes();
  const view = await detail();
  child(view, 'TabList', 1)?.click();
  // The panel needs a moment after the tab click; the scenes below look for their buttons inside
  // GenePanel.
  await wait(0.5);
  return view;
};

export const geneTip = async () => child(await genes(), 'GenePanel', 'Gene2')?.click();
export const geneSuit = async () => child(await genes(), 'GenePanel', 'Inherit1')?.click();
export const geneSums = async () => child(await genes(), 'GenePanel', 'BtnAddition')?.click();
export const geneCompound = async () => child(await genes(), 'GenePanel', 'BtnCompound')?.click();

export const geneBag = async () => {
  await genes();
  await open(HeroGeneBagView, { type: 1, geneIndex: 0 });
};

export const geneDetail = async () => {
  await genes();
  // The worn gene is looked up at this moment, because its index is given when the gene is added.
  // With nothing worn in slot 1, index 0 is used.
  return open(HeroGeneInfoView, { geneIndex: Gene.worn(BELL, 1)?.index ?? 0, index: 0 });
};

export const geneCost = async () => child(await geneDetail(), 'BtnUpgrade')?.click();

export const geneUp = async () => {
  // The upgrade needs a worn gene to act on, so this must come first. No hero view is opened here:
  // what is seen comes from the request itself.
  await wearGenes();
  await send(HeroReqType.HERO_GENE_UP, Gene.worn(BELL, 1)?.index ?? 0);
  await wait(1.8);
};
