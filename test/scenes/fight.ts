import '../../src/battle';
import type { MonsterObj } from '../../src/battle/fight/MonsterObj';
import { SceneEffect } from '../../src/battle/fight/SceneEffect';
import { SceneEffectConfig } from '../../src/battle/fight/SceneEffectConfig';
import { SkillFunc } from '../../src/battle/fight/SkillFunc';
import { BattleScene } from '../../src/battle/scene/BattleScene';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState, MonsterObjBuffType } from '../../src/battle/state/BattleEnums';
import { MonsterCreateInfo } from '../../src/battle/state/MonsterCreateInfo';
import { SelectSkillAction } from '../../src/battle/state/SelectSkillAction';
import { SceneType } from '../../src/core/enums/Battle';
import { Templates } from '../../src/engine/Templates';
import { wait } from '../../tools/look/views';

/** A battle whose heroes have just begun to fight, before anybody comes. */
async function fight(stage = 1): Promise<BattleScene> {
  BattleCtrl.Inst().ExitBattle();
  BattleCtrl.Inst().EnterBattle(stage, SceneType.Main);
  for (let i = 0; i < 300; i++) {
    await wait(0.1);
    const scene = BattleCtrl.Inst().battleScene;
    if (!(scene instanceof BattleScene) || !scene.isLoaded) continue;
    if (scene.battleInfo.GetBattleState() === BattleState.Figth) return scene;
    // The first board may have opened a box.
    const [entry] = BattleData.Inst().GetSelectSkillList() ?? [];
    if (entry) BattleCtrl.Inst().PushAction(SelectSkillAction.Create(entry));
    if (scene.board.acceptsMove) scene.CheckStep(0);
  }
  throw new Error('The fight does not begin.');
}

function put(scene: BattleScene, x: number, y: number, id = 1): MonsterObj {
  const ctrl = { ctrl_type: 1, move_type: 0, spwan: [], param: '', speed: 10000 };
  const monster = scene.dynamic.CreateMonster(MonsterCreateInfo.Create(0, id, 0, { x, y }, 8, 0, ctrl));
  monster.hp = 1e6;
  monster.maxHp = 1e6;
  return monster;
}

/** Every buff that can be seen, on zombies side by side. */
export const buffs = async () => {
  const scene = await fight();
  const kinds = Object.values(MonsterObjBuffType).filter((kind) => typeof kind === 'number');
  const all = kinds.map((_, i) => put(scene, 130 + (i % 5) * 135, 1350 - Math.floor(i / 5) * 190));
  await wait(0.3);
  kinds.forEach((buffType, i) => all[i]?.AddBuff({ buffType, time: 9, p1: 0.5, p2: 1 }));
  await wait(0.7);
};

const STATES = [
  ...[MonsterObjBuffType.BingDong, MonsterObjBuffType.JianSu, MonsterObjBuffType.ZhuoShao],
  ...[MonsterObjBuffType.ZhongDu, MonsterObjBuffType.KonJu, MonsterObjBuffType.JiTui],
];

/** Gives each its state, and lets some time pass; a push is over at once, so it comes last. */
async function suffer(all: readonly (readonly [MonsterObj, MonsterObjBuffType | undefined])[], time: number) {
  const isPush = (kind?: MonsterObjBuffType) => kind === MonsterObjBuffType.JiTui;
  const give = (push: boolean): void => {
    for (const [monster, buffType] of all)
      if (buffType !== undefined && isPush(buffType) === push)
        monster.AddBuff({ buffType, time: push ? 0.2 : 2.5, p1: push ? 1 : 0.5, p2: 1 }, true);
  };
  give(false);
  await wait(time);
  // The picture is taken a little later.
  void wait(0.35).then(() => give(true));
}

/** Zombies of all sorts, close together. Each column has a state, the last one none. */
async function states(time: number): Promise<void> {
  const scene = await fight(30);
  await wait(3);
  const kinds = scene.data.monster_page.flatMap(({ monster_type }, i) => (monster_type === 2 ? [] : i + 1));
  const all = Array.from({ length: 56 }, (_, i) => {
    const at = { x: 150 + (i % 7) * 83, y: 1180 - Math.floor(i / 7) * 84 };
    return [put(scene, at.x, at.y, kinds[(i * 5) % kinds.length]), STATES[i % 7]] as const;
  });
  await wait(0.1);
  await suffer(all, time);
}

/** What is told apart at a glance: frozen, slow, on fire, poisoned, afraid, pushed back. */
export const statesSoon = () => states(0.5);
export const statesLater = () => states(1);

export const statesOfBosses = async () => {
  const scene = await fight(30);
  await wait(3);
  const boss = scene.data.monster_page.findIndex(({ monster_type }) => monster_type === 2) + 1;
  const all = STATES.map((state, i) => {
    const monster = put(scene, 150 + (i % 3) * 240, 950 - Math.floor(i / 3) * 320, boss);
    monster.ClearHeadInfo();
    return [monster, state] as const;
  });
  await wait(0.1);
  await suffer(all, 0.5);
};

/** A stage's ground, its zombies and its boss, who has just come. */
const ground = (stage: number) => async () => {
  const scene = await fight(stage);
  const page = scene.data.monster_page;
  const plain = page.flatMap(({ monster_type }, i) => (monster_type === 2 ? [] : i + 1));
  const boss = page.findIndex(({ monster_type }) => monster_type === 2) + 1;
  for (let i = 0; i < 9; i++) put(scene, 170 + ((i * 3) % 7) * 78, 1150 - i * 40, plain[i % plain.length]);
  await wait(3);
  if (boss) put(scene, 400, 1180, boss);
  await wait(0.6);
};
export const ground1 = ground(1);
export const ground3 = ground(3);
export const ground5 = ground(5);
export const ground10 = ground(10);
export const ground15 = ground(15);
export const ground20 = ground(20);
export const ground25 = ground(25);
export const ground30 = ground(30);

const effects = (from: number, to: number) => async () => {
  const scene = await fight();
  await wait(3);
  // The beam is a skill object, and is not played by name.
  const all = Object.values(SceneEffectConfig)
    .slice(from, to)
    .filter((cfg) => cfg !== SceneEffectConfig.BOSS_15022);
  const play = () =>
    all.forEach((cfg, i) => {
      const at = { x: 130 + (i % 4) * 180, y: 1380 - Math.floor(i / 4) * 190 };
      SceneEffect.Inst().Play(cfg, scene.node, at);
    });
  // What comes late the first time is there the second time.
  play();
  await wait(3);
  void wait(0.15).then(play);
};
/** What the battle plays by name, in the middle of it. */
export const effectsOfTheBoard = effects(0, 12);
export const effectsOfHeroes = effects(19, 39);
export const effectsOfBosses = effects(39, 50);

/** The field at its fullest. */
export const crowd = async () => {
  const scene = await fight();
  for (let i = 0; i < 60; i++) put(scene, 130 + (i % 10) * 60, 1400 - Math.floor(i / 10) * 60, 1 + (i % 2));
  await wait(2);
};

/** All skills that fly or stay, as they look. */
export const skills = async () => {
  const scene = await fight();
  const names = [...Templates.I.paths()].filter((path) => path.startsWith('skill_asset/'));
  const put = (name: string, i: number): void =>
    scene.dynamic.GetSkillAsset(name, (node) => {
      scene.TopRoot.addChild(node);
      const skill = node.get(SkillFunc);
      if (!skill) return;
      skill.Reset();
      node.setWorldPosition(110 + (i % 5) * 145, 1400 - Math.floor(i / 5) * 200);
      scene.dynamic.PlaySkillFunc(skill);
    });
  names.forEach((name) => scene.dynamic.RegisterSkillAssetPool(name));
  await wait(1);
  names.forEach(put);
  await wait(0.12);
};
