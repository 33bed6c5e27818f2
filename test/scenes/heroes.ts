import '../../src/battle';
import type { HeroObj } from '../../src/battle/board/HeroObj';
import { BattleScene } from '../../src/battle/scene/BattleScene';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState, HeroObjBuffType } from '../../src/battle/state/BattleEnums';
import { MonsterCreateInfo } from '../../src/battle/state/MonsterCreateInfo';
import { SelectSkillAction } from '../../src/battle/state/SelectSkillAction';
import { SceneType } from '../../src/core/enums/Battle';
import { Time } from '../../src/engine/Time';
import { wait } from '../../tools/look/views';

/** In front of whom the zombies stand, by hero: some shoot far, some strike who is near. */
const FAR = 330;
const NEAR = 70;
/** So many hits a zombie takes. */
const HITS = 2.5;

/** Lets time pass quickly, without drawing. */
async function until(met: () => boolean): Promise<void> {
  for (let i = 0; i < 3600; i++) {
    if (met()) return;
    Time.I.step();
    // What loads takes time of its own.
    if (i % 10 === 0) await new Promise((done) => setTimeout(done, 15));
  }
  throw new Error('That does not happen within a minute.');
}

/** A fight of one hero at a stage, with entries, against zombies that hold out. */
async function duel(heroId: number, stage: number, entries: number[], distance: number, time: number): Promise<void> {
  const before = BattleCtrl.Inst().battleScene;
  BattleCtrl.Inst().ExitBattle(false);
  BattleCtrl.Inst().EnterBattle(1, SceneType.Main);
  const data = BattleData.Inst();
  let scene = BattleCtrl.Inst().battleScene;
  while (scene === before || !(scene instanceof BattleScene && scene.isLoaded)) {
    await wait(0.2);
    scene = BattleCtrl.Inst().battleScene;
  }
  const { board, battleInfo } = scene;
  await until(() => {
    // What was kept of a lost battle comes first.
    const [kept] = data.GetSelectSkillList() ?? [];
    if (kept) BattleCtrl.Inst().PushAction(SelectSkillAction.Create(kept));
    return board.acceptsMove;
  });
  for (const id of entries) data.AddSkill(data.GetSkillCfg(id) as NonNullable<ReturnType<typeof data.GetSkillCfg>>);
  const cells = [
    [4, 1],
    [2, 3],
    [4, 4],
  ];
  const heroes: HeroObj[] = [];
  for (let row = 0; row < 6; row++)
    for (let column = 0; column < 6; column++) {
      const piece = scene.GetHero(row, column);
      const fights = cells.some(([i, j]) => i === row && j === column);
      const cfg = data.GetHeroBattleCfg(heroId, fights ? stage : 0);
      if (piece && cfg) piece.SetData(cfg);
      if (piece && fights) heroes.push(piece);
    }
  scene.CheckStep(0);
  await until(() => battleInfo.GetBattleState() === BattleState.Figth);
  const ctrl = { ctrl_type: 1, move_type: 0, spwan: [], param: '', speed: 2000 };
  for (const { node, heroCtrl } of heroes)
    for (const dx of [-60, 0, 60]) {
      const at = { x: node.worldX + dx, y: node.worldY + distance + Math.abs(dx) / 2 };
      const monster = scene.dynamic.CreateMonster(MonsterCreateInfo.Create(0, 1, 0, at, 8, 0, ctrl));
      monster.hp = HITS * (heroCtrl?.attackValue ?? 0);
      monster.maxHp = monster.hp;
    }
  await wait(time);
}

export const slinger = () => duel(1, 1, [], FAR, 0.05);
export const slingerGrown = () => duel(1, 4, [41, 335, 45, 42], FAR, 0.1);
export const frost = () => duel(2, 2, [54, 55, 55, 55], FAR, 0.5);
export const frostGrown = () => duel(2, 4, [54, 55, 55, 55, 57, 58, 337], FAR, 3.1);
export const imp = () => duel(3, 1, [], NEAR, 0);
export const impGrown = () => duel(3, 3, [64, 68, 416, 71], NEAR, 0.4);
export const mushroom = () => duel(13, 2, [136, 141], FAR, 0.6);
export const mushroomGrown = () => duel(13, 4, [136, 137, 139, 141, 142, 358], FAR, 2.4);
export const slime = () => duel(4, 1, [], NEAR, 0.1);
export const slimeGrown = () => duel(4, 4, [72, 340, 73, 341, 76], NEAR, 0.2);

/** Every state of a hero that can be seen, side by side. */
export const heroStates = async () => {
  await duel(1, 1, [], FAR, 0);
  const scene = BattleCtrl.Inst().battleScene;
  const data = BattleData.Inst().GetHeroBattleCfg(1, 1);
  const kinds = Object.values(HeroObjBuffType).filter((kind) => typeof kind === 'number');
  const heroes = kinds.map((_, i) => scene?.GetHero(4 - Math.floor(i / 6) * 2, i % 6));
  for (const hero of heroes) if (data) hero?.SetData(data);
  await wait(0.4);
  for (const [i, buffType] of kinds.entries())
    heroes[i]?.AddBuff({ buffType, time: 3, p1: 0.1, p2: 0.1, hero: heroes[i] });
  await wait(0.7);
};
