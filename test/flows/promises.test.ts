/*
 * Checks that a hero fights as its screens say. Each case reads the screens, makes the hero grow
 * in one way, reads them again and then plays a battle to compare the real attack, pause, crit and
 * skills. promised() adds up displayed texts, while fought() takes its figures from the piece on
 * the board, so an error in either shows as a difference. Both give a Strength, and all helpers
 * work on the one client held in game.
 */
import { expect, test } from 'vitest';
import { HeroId } from '../../config/ids';
import { commonGene, heroGene } from '../../config/item/gene';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleOutside } from '../../src/battle/state/outside';
import { Cfg } from '../../src/core/config/Cfg';
import { CommonAttriType } from '../../src/core/enums/Battle';
import { HeroReqType } from '../../src/core/enums/Heroes';
import type { ViewName } from '../../src/core/mod/ViewName';
import { HeroCtrl } from '../../src/core/model/HeroCtrl';
import { HeroData } from '../../src/core/model/HeroData';
import { HeroDataModel } from '../../src/core/model/HeroDataModel';
import { heroName, heroRow } from '../../src/core/model/heroRows';
import { todayGain } from '../../src/core/model/todayGain';
import { Language } from '../../src/core/text/Language';
import { Time } from '../../src/engine/Time';
import { HeroSkillCell } from '../../src/ui/widget/cell/HeroSkillCell';
import { UiList } from '../../src/uikit/UiList';
import { BattleRun, playOut } from '../../tools/play/BattleRun';
import type { Client } from '../support/client';
import { command } from '../support/command';
import { playingLate } from '../support/playing';

const HERO = HeroId.HuiMieGu;

let game: Client;

/** What the hero does at its first stage, and the skills that the battle can offer for it. */
interface Strength {
  attack: number;
  pause: number;
  crit: number;
  skills: string[];
}

async function ask(type: HeroReqType, ...params: number[]): Promise<void> {
  HeroCtrl.Inst().SendHeroReq(type, params);
  await game.wait(0.1);
}

/**
 * Gives the hero the genes one by one. Each must have arrived before it is worn, because the
 * newest entry of GeneList is taken for it. Slots count from 0 and dna_type from 1, so type 3 goes
 * into slot 2.
 */
async function wear(...geneIds: number[]): Promise<void> {
  for (const geneId of geneIds) {
    command('additem', geneId, 1);
    await game.wait(0.1);
    const slot = (HeroData.Inst().GetGeneCfg(geneId)?.dna_type ?? 0) - 1;
    await ask(HeroReqType.HERO_GENE_WEAR, HERO, slot, HeroData.Inst().GeneList.at(-1)?.geneIndex ?? 0);
  }
}

/**
 * Activating the weapon is the first step; each further one takes five upgrades and a step up.
 * forge(3) thus sends 1 + 2 × 6 = 13 requests.
 */
async function forge(steps: number): Promise<void> {
  await ask(HeroReqType.WEAPON_ACTIVE, HERO);
  for (let step = 1; step < steps; step++) {
    for (let level = 0; level < 5; level++) await ask(HeroReqType.WEAPON_UP, HERO);
    await ask(HeroReqType.WEAPON_STEPS_UP, HERO);
  }
}

/** A battle's card begins with the hero's name; the hero's own screens leave it out. */
const plain = (text: string): string =>
  text
    .replaceAll(/<[^>]*>/g, '')
    .replace(`${heroName(heroRow(HERO))}: `, '')
    .toLowerCase();
/**
 * Takes the first run of digits and dots, '+12.5%' giving 12.5. A text without digits gives NaN,
 * which spoils the sum and so fails the comparison.
 */
const number = (path: string): number => Number(/[\d.]+/.exec(game.see(path).text)?.[0]);
const rowsOf = (list: string): string[] => game.see(list, UiList).items.map((_, at) => `${list}/${at}`);

async function look(view: ViewName, param?: unknown): Promise<void> {
  await game.open(view, param);
  await game.wait(0.4);
}

/** Adds up what the screens say, and asks no table. */
async function promised(): Promise<Strength> {
  // The popup of a new level may open an offer as it closes.
  for (const _ of ['popup', 'offer']) {
    game.views.ShowSkip();
    await game.wait(0.4);
  }
  await look('HeroInfoView', HERO);
  let [attack, faster] = [number('EffectList/1/AttrValue'), 0];
  const pause = number('EffectList/2/AttrValue');
  // Grey icons are skills the hero does not have yet, so they are no promise.
  const skills = rowsOf('SkillList')
    .filter((row) => !game.see(`${row}/Icon`).grayed)
    .map((row) => game.see(`${row}/Title`).text);

  await game.tap('WeaponInfo');
  await game.wait(0.5);
  const weapon = 'Panels/WeaponInfoPanel';
  // Txt1 in place of a level means that there is no weapon to add.
  if (game.see(`${weapon}/Level`).text !== Language.Weapon.Txt1) {
    attack += number(`${weapon}/Attack/Value`);
    faster += number(`${weapon}/Speed/Value`);
  }
  const forged: string[] = [];
  for (const row of rowsOf(`${weapon}/SkillInfo/List`).filter((one) => !game.see(`${one}/GpLock`).visible)) {
    await game.tap(row);
    const second = game.see(`${weapon}/Bubble/Phase2`).text;
    // The bubble describes two phases of a skill. The second counts if it is marked with YiJiHuo,
    // otherwise the first, and of either only the last line is the description.
    const phase = second.includes(Language.Weapon.YiJiHuo) ? second : game.see(`${weapon}/Bubble/Phase1`).text;
    forged.push(phase.split('\n').at(-1) ?? '');
    await game.tap(`${weapon}/Bubble`);
  }
  game.views.CloseView('WeaponView');

  await look('GeneAdditionView', new HeroDataModel(HERO));
  // The rows are read by their order: attack, speed, damage, crit. A row that is not there counts
  // as 0.
  const [more = 0, speed = 0, damage = 0, crit = 0] = rowsOf('List').map((row) => number(`${row}/Attr2`));
  game.views.CloseView('GeneAdditionView');
  await game.wait(0.4);
  await game.tap('TabList/1');
  await game.tap('GenePanel/Inherit0');
  await game.wait(0.4);
  for (const row of rowsOf('List')) if (!game.see(`${row}/Lock`).text) skills.push(game.see(`${row}/Word`).text);

  await look('TodayGainView');
  const isFavoured = rowsOf('List').some((row) => game.see(row).text === heroName(heroRow(HERO)));
  // The bonus counts only if the hero is on today's list and the description begins with the name
  // of this type; otherwise it is 0.
  const today = (type: CommonAttriType): number =>
    isFavoured && game.see('GainDesc').text.startsWith(Language.Hero.fixedType[type]) ? number('GainDesc') : 0;
  const strength = {
    attack: Math.floor((attack + more) * (1 + (damage + today(CommonAttriType.harmScale)) / 100) + 1e-6),
    pause: pause * (1 - (faster + speed + today(CommonAttriType.AttackSpeedScale)) / 100),
    crit,
    skills: [...skills, ...forged].map(plain),
  };
  game.views.ShowSkip();
  return strength;
}

async function fought(): Promise<Strength> {
  const run = new BattleRun({ acts: [] });
  await playOut(run, { until: () => run.step > 60 });
  const piece = run.scene?.board.all().find(({ data }) => data.hero_id === HERO);
  const grown = Cfg.CfgHero?.battle_info.find((row) => row.hero_id === HERO && row.stage === 1);
  if (!piece || !grown) throw new Error('The hero is not on the board');
  // The piece is put back to its first stage, the one the screens speak of, and gets a moment to
  // take the new values.
  piece.SetData(grown);
  await game.wait(0.1);
  const entries = BattleData.Inst()
    .GetSkillDataInHero()
    .filter(({ hero_id }) => hero_id === HERO);
  return {
    attack: piece.heroCtrl?.attackValue ?? 0,
    pause: piece.heroCtrl?.attackSpeed ?? 0,
    crit: piece.baoji,
    skills: entries.map((row) => plain(HeroSkillCell.GetDesc(row))),
  };
}

/**
 * Moves the clock on by whole days, 86,400,000 milliseconds each, until the day's race is the
 * hero's. It relies on that race having its turn.
 */
async function toFavouredDay(): Promise<void> {
  while (todayGain()?.race !== heroRow(HERO)?.hero_race) {
    Time.I.setWall(Time.I.wall + 86_400_000);
    await game.wait(2);
  }
}

const own = (...slots: number[]): number[] => slots.map((slot) => heroGene(HERO, slot, 2));

// The third column names what the growth must change, so that a step without any effect cannot
// pass as a kept promise.
test.each<[string, () => Promise<unknown>, (keyof Strength)[]]>([
  ['a level', () => ask(HeroReqType.HERO_UP, HERO), ['attack']],
  [
    'genes',
    () => wear(commonGene(1, 3, 1), commonGene(2, 2, 2), commonGene(3, 1, 1), commonGene(4, 3, 3)),
    ['attack', 'pause', 'crit'],
  ],
  ['a suit', () => wear(...own(1, 2, 3, 4)), ['attack', 'skills']],
  ['a weapon', () => forge(1), ['attack', 'pause']],
  ['a weapon’s skills', () => forge(3), ['skills']],
  ['a second phase', () => forge(2).then(() => wear(...own(1, 2, 3, 4, 5), heroGene(HERO, 1, 3))), ['skills']],
  ['the day’s bonus', toFavouredDay, ['attack']],
])('the battle keeps what the screens promise of %s', async (_, grow, changed) => {
  game = await playingLate({ language: 2 });
  // The institute has screens of its own.
  BattleOutside.Inst().Talents = () => [];
  await ask(HeroReqType.HERO_BATTLE, HERO, 0);
  const before = await promised();
  await grow();
  const promise = await promised();
  for (const what of changed) expect(promise[what]).not.toEqual(before[what]);

  const { skills, ...numbers } = await fought();
  expect(numbers).toEqual({
    attack: promise.attack,
    pause: expect.closeTo(promise.pause),
    crit: expect.closeTo(promise.crit),
  });
  // A weapon's skill takes the place of one of the hero's own.
  const replaced = before.skills.filter((skill) => !skills.includes(skill));
  // One skill may be replaced for each step of the weapon after the first: at most two at step 3,
  // and none without a weapon.
  expect(replaced.length).toBeLessThanOrEqual(
    Math.max(0, (HeroData.Inst().GetHeroInfo(HERO)?.horcruxesSteps ?? 0) - 1),
  );
  // The battle may offer more than was promised, but nothing promised may be missing apart from
  // the replaced skills.
  expect(skills).toEqual(expect.arrayContaining(promise.skills.filter((skill) => !replaced.includes(skill))));
});
