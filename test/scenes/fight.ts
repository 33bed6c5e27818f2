import '../../src/battle';
import type { MonsterObj } from '../../src/battle/fight/MonsterObj';
import { SkillFunc } from '../../src/battle/fight/SkillFunc';
import { BattleScene } from '../../src/battle/scene/BattleScene';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleState, MonsterObjBuffType } from '../../src/battle/state/BattleEnums';
import { MonsterCreateInfo } from '../../src/battle/state/MonsterCreateInfo';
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
