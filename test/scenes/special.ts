import '../../src/battle';
import type { MonsterObj } from '../../src/battle/fight/MonsterObj';
import { BattleSpCellInfoView2 } from '../../src/battle/hud/BattleSpCellInfoView2';
import { BattleScene } from '../../src/battle/scene/BattleScene';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState, HeroObjBuffType } from '../../src/battle/state/BattleEnums';
import { MonsterCreateInfo } from '../../src/battle/state/MonsterCreateInfo';
import type { CfgMonsterSkill, CfgSpCell } from '../../src/battle/state/rows';
import { SceneType } from '../../src/core/enums/Battle';
import { Chance } from '../../src/engine/Random';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { wait } from '../../tools/look/views';

async function enter(met: (scene: BattleScene) => boolean, stage = 1): Promise<BattleScene> {
  BattleCtrl.Inst().ExitBattle();
  Chance.I.rules.seed(5);
  BattleCtrl.Inst().EnterBattle(stage, SceneType.Main);
  for (let i = 0; i < 300; i++) {
    await wait(0.1);
    const scene = BattleCtrl.Inst().battleScene;
    if (scene instanceof BattleScene && scene.isLoaded && met(scene)) return scene;
  }
  throw new Error('The battle does not come so far.');
}

/** All plants are grown up. */
const fight = (stage?: number): Promise<BattleScene> =>
  enter((scene) => {
    if (scene.battleInfo.GetBattleState() === BattleState.Figth) return true;
    if (!scene.board.acceptsMove) return false;
    for (const hero of scene.board.all((one) => !one.IsItem())) {
      const grown = BattleData.Inst().GetHeroBattleCfg(hero.data.hero_id, 1);
      if (grown) hero.SetData(grown);
    }
    scene.CheckStep(0);
    return false;
  }, stage);

const KINDS: readonly (readonly [type: number, pram: number])[] = [
  [1, 30],
  [1, -30],
  [2, 30],
  [2, -30],
  [3, 4],
  [4, 0],
  ...[1, 2, 3, 4, 5, 6, 7].map((race) => [5, race] as const),
];

/** Every kind of ground: under fighters in the lower rows, under others above them. */
export const cells = async () => void (await mark(await enter(({ board }) => board.acceptsMove)));

export const cellsInFight = async () => {
  const scene = await enter(({ board }) => board.acceptsMove);
  await mark(scene);
  scene.CheckStep(0);
  await wait(3);
};

async function mark(scene: BattleScene): Promise<void> {
  const rows = [0, 3].flatMap((row) =>
    KINDS.map(([block_type, pram], i): CfgSpCell => ({
      ...{ pos_i: row + Math.floor(i / 6), pos_j: i % 6, block_type, pram, pram2: 30 },
      ...{ describe: '', trigger_type: 0, view: 1, res_id: 1 },
    })),
  );
  scene.battleBG.SetSpCellData(rows);
  scene.battleBG.SetInitMap();
  scene.board.ForeachHeros((hero, row) => {
    const cfg = scene.board.all((one) => one.stage === (row < 3 ? 1 : 0) && !one.IsItem())[0]?.data;
    if (cfg && !hero.IsItem()) hero.SetData(cfg);
    scene.battleBG.SetSpCellHero(hero);
  });
  await wait(1);
}

/** A boss in the middle of the field that does one thing. */
const skill =
  (skill_type: number, after: number, parms: Partial<CfgMonsterSkill> = {}, y = 1150) =>
  async () => {
    const scene = await fight();
    const ctrl = { ctrl_type: 1, move_type: 0, spwan: [], param: '', speed: 10000 };
    const info = MonsterCreateInfo.Create(0, 2, 0, { x: 400, y }, 8, 2, ctrl);
    const boss: MonsterObj = scene.dynamic.CreateMonster(info);
    boss.hp = boss.maxHp = 1e6;
    await wait(0.5);
    const cfg = { ...{ skill_id: 1, skill_type, parm1: 0, parm2: 3, parm3: 3, parm4: 1 }, ...parms };
    boss.monsterCtrl.addSkill({ parm5: 0, parm6: 0.1, parm7: 3, parm8: '', ...cfg });
    const [made] = boss.monsterCtrl.ctrl_skill;
    made?.Start();
    made?.play(1);
    if (skill_type === 5) boss.hp = 1e5;
    if (skill_type === 5) made?.Hit(9e5);
    boss.monsterCtrl.ctrl_skill = [];
    await wait(after);
  };

export const summons = skill(1, 0.9, { parm2: 1, parm3: 4 });
export const lunge = skill(5, 0.05, { parm2: 4000, parm3: 150 });
/** Those behind it. */
export const stuns = skill(6, 0.4, {}, 620);
export const beam = skill(7, 0.1);
export const stops = skill(8, 0.4);
export const swaps = skill(9, 0.2);
export const sheep = skill(10, 0.5);
export const channels = skill(11, 0.9, { parm2: 1, parm3: 3 });

/** What pieces can have. */
export const pieceBuffs = async () => {
  const scene = await fight();
  const kinds = Object.values(HeroObjBuffType).filter((kind) => typeof kind === 'number');
  scene.board
    .all((hero) => hero.heroCtrl !== undefined)
    .forEach((hero, i) => {
      const buffType = kinds[i];
      if (buffType !== undefined) hero.AddBuff({ buffType, time: 3, p1: 0.2, p2: 0.2 });
    });
  await wait(1);
};

/** All who come in the night. */
export const parade = async () => {
  const scene = await fight(30);
  const ctrl = { ctrl_type: 1, move_type: 0, spwan: [], param: '', speed: 10000 };
  scene.data.monster_page.forEach((_, i) => {
    const at = { x: 130 + (i % 5) * 135, y: 1350 - Math.floor(i / 5) * 200 };
    scene.dynamic.CreateMonster(MonsterCreateInfo.Create(0, i + 1, 0, at, 8, 0, ctrl));
  });
  await wait(0.3);
};

/** What the special ground of a garden does, in words. */
export const groundList = async () => {
  await enter(({ board }) => board.acceptsMove, 30);
  ViewManager.Inst().OpenView(BattleSpCellInfoView2);
  await wait(1);
};
