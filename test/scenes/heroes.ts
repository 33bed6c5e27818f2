import { HEROES, Reach } from '../../config/hero/roster';
import { HeroId } from '../../config/ids';
import type { HeroObj } from '../../src/battle/board/HeroObj';
import { FIGHT_CELL_WIDTH as CELL } from '../../src/battle/state/BattleConst';
import { BattleData } from '../../src/battle/state/BattleData';
import { HeroObjBuffType } from '../../src/battle/state/BattleEnums';
import { MonsterCreateInfo } from '../../src/battle/state/MonsterCreateInfo';
import { Time } from '../../src/engine/Time';
import { wait } from '../../tools/look/views';
import { entriesOf, topStage } from '../../tools/play/entries';
import type { Piece } from '../../tools/play/Skirmish';
import { stagedFight, until } from '../../tools/play/stagedFight';

/** Seconds from the end of a scene to its picture. */
const DRAWN_AFTER = 0.45;
const STROLL = { ctrl_type: 1, move_type: 0, spwan: [], param: '', speed: 2000 };

/** Zombies that take some hits: one where the hero reaches it, and more at [columns, rows] from it. */
function zombiesFor({ scene, node, heroCtrl, data }: HeroObj, hits: number, more: number[][] = []): void {
  const reach = HEROES.find(({ id }) => id === data.hero_id)?.reach;
  const first = reach === Reach.Row ? [2, 0] : [0, reach === Reach.Around || reach === Reach.Field ? 1.4 : 2];
  for (const [dx = 0, dy = 0] of [first, ...more]) {
    const at = { x: node.worldX + dx * CELL, y: node.worldY + dy * CELL };
    const monster = scene.dynamic.CreateMonster(MonsterCreateInfo.Create(0, 1, 0, at, 8, 0, STROLL));
    monster.hp = monster.maxHp = hits * (heroCtrl?.attackValue ?? 1);
  }
}

/** The pieces do not attack by themselves; each does so once, so many seconds before the picture. */
function attackBefore(heroes: readonly HeroObj[], seconds: (hero: HeroObj) => number): void {
  for (const hero of heroes) {
    const { heroCtrl } = hero;
    if (!heroCtrl) continue;
    heroCtrl.t = 0;
    Time.I.after(DRAWN_AFTER - seconds(hero), () => {
      heroCtrl.CheckAttackCondition();
      heroCtrl.Play();
    });
  }
}

/** Two heroes without entries: at stage 1 early in an attack, and at the top stage later in it. */
async function plain(ids: readonly number[]): Promise<void> {
  const pieces = ids.flatMap((id, i): Piece[] => [
    [id, 1, 4, 3 * i],
    [id, topStage(id), 0, 2 + 3 * i],
  ]);
  const { heroes } = await stagedFight(pieces, []);
  for (const hero of heroes) zombiesFor(hero, 9);
  attackBefore(heroes, ({ stage }) => (stage === 1 ? 0.09 : 0.2));
}

/** A hero with all its entries, some seconds into a fight. */
async function grown(id: number): Promise<void> {
  const pieces: Piece[] = [
    [id, topStage(id), 4, 1],
    [id, 3, 1, 4],
    [id === HeroId.HuoJu ? 1 : id, 2, 1, 3],
  ];
  const { heroes } = await stagedFight(pieces, entriesOf(id));
  const crowd = [-1, 1].flatMap((dx) => [1, 3].map((dy) => [dx, dy]));
  for (const hero of heroes) zombiesFor(hero, 12, crowd);
  const end = Time.I.now + 4.8;
  await until(() => Time.I.now >= end);
  for (const hero of heroes) zombiesFor(hero, 30);
  attackBefore(heroes, ({ i, j }) => 0.1 + 0.03 * (i + j));
}

const pairs = HEROES.flatMap(({ id }) => (id % 2 === 1 ? [() => plain([id, id + 1])] : []));
const full = HEROES.map(
  ({ id }) =>
    () =>
      grown(id),
);

// By the number of the hero, or of the first of the two.
// prettier-ignore
export const [
  plain1, plain3, plain5, plain7, plain9, plain11, plain13, plain15, plain17, plain19, plain21, plain23, plain25,
  plain27, plain29, plain31, plain33, plain35, plain37, plain39, plain41, plain43, plain45,
] = pairs;
// prettier-ignore
export const [
  grown1, grown2, grown3, grown4, grown5, grown6, grown7, grown8, grown9, grown10, grown11, grown12, grown13, grown14,
  grown15, grown16, grown17, grown18, grown19, grown20, grown21, grown22, grown23, grown24, grown25, grown26, grown27,
  grown28, grown29, grown30, grown31, grown32, grown33, grown34, grown35, grown36, grown37, grown38, grown39, grown40,
  grown41, grown42, grown43, grown44, grown45, grown46,
] = full;

/** Every state of a hero that can be seen, side by side. */
export const heroStates = async () => {
  const { scene } = await stagedFight([[1, 1, 0, 0]], []);
  const data = BattleData.Inst().GetHeroBattleCfg(1, 1);
  const kinds = Object.values(HeroObjBuffType).filter((kind) => typeof kind === 'number');
  const heroes = kinds.map((_, i) => scene.GetHero(4 - Math.floor(i / 6) * 2, i % 6));
  for (const hero of heroes) if (data) hero?.SetData(data);
  await wait(0.4);
  for (const [i, buffType] of kinds.entries())
    heroes[i]?.AddBuff({ buffType, time: 3, p1: 0.1, p2: 0.1, hero: heroes[i] });
  await wait(0.7);
};
