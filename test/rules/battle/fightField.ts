import { rigs } from '../../../art/rigs';
import { templates } from '../../../art/templates';
import { EventCtrl } from '../../../src/core/base/EventCtrl';
import { SceneType } from '../../../src/core/enums/Battle';
import { HeroObj } from '../../../src/battle/board/HeroObj';
import { BattleDynamic } from '../../../src/battle/fight/BattleDynamic';
import type { MonsterObj } from '../../../src/battle/fight/MonsterObj';
import { SkillFunc } from '../../../src/battle/fight/SkillFunc';
import type { SkillColliderEvent } from '../../../src/battle/fight/SkillColliderEvent';
import '../../../src/battle/fight/all';
import '#plants';
import '../../../src/battle/board/PieceLook';
import { FIGHT_CELL_WIDTH } from '../../../src/battle/state/BattleConst';
import type { BaseBattleScene } from '../../../src/battle/state/BaseBattleScene';
import type { BattleData } from '../../../src/battle/state/BattleData';
import { BattleState } from '../../../src/battle/state/BattleEnums';
import { BattleEventType } from '../../../src/battle/state/BattleEvents';
import { MonsterCreateInfo } from '../../../src/battle/state/MonsterCreateInfo';
import type { CfgMonsterData } from '../../../src/battle/state/rows';
import { Node } from '../../../src/engine/Node';
import { Rigs } from '../../../src/engine/rig/Rigs';
import { Stage } from '../../../src/engine/Stage';
import { Templates } from '../../../src/engine/Templates';
import { Time } from '../../../src/engine/Time';
import { putScene, startBattle } from './state';

export const TOP = 1300;
export const HOME = 300;
/**
 * Six columns with their middle at x = 400, where the scene's node stands as well.
 */
const LEFT = 400 - 3 * FIGHT_CELL_WIDTH;

export interface Field {
  data: BattleData;
  dynamic: BattleDynamic;
  root: Node;
  /** What the scene was told, in order. */
  told: string[];
  /**
   * `row` replaces single values of the default monster and `ctrl` the way it walks; what is left
   * out keeps its default.
   */
  monster(
    at?: { x?: number; y?: number },
    row?: Partial<CfgMonsterData>,
    ctrl?: { move_type?: number; param?: string },
  ): MonsterObj;
  hero(heroId?: number, stage?: number, at?: { x?: number; y?: number }): HeroObj;
  /** A skill object that stands somewhere, as a plant would start it. */
  skill(
    name: string,
    at: { x?: number; y?: number },
    onHit: (event: SkillColliderEvent) => void,
    setup?: (skill: SkillFunc) => void,
  ): SkillFunc;
}

/**
 * Lowest and highest speed are equal, and so are the sizes, which leaves nothing to chance: this
 * monster walks 60 units a second, and tests calculate with that. The empty object in front only
 * satisfies the type for columns that are not listed.
 */
const ROW: CfgMonsterData = {
  ...({} as CfgMonsterData),
  monster_id: 1,
  res_id: 150001,
  speed_min: 60,
  speed_max: 60,
  hp: 1000,
  attack: 10,
  size_min: 1,
  size_max: 1,
  monster_type: 0,
  skill: '',
  control_def: '',
  boss_dec1: '',
  boss_dec2: '',
};

/** A battlefield in the middle of a fight, with as much of a scene around it as monsters and plants ask for. */
export function field(): Field {
  const { data } = startBattle(SceneType.Main);
  Templates.I.add(templates);
  Rigs.I.add(rigs);
  const root = Stage.I.root.addChild(new Node('scene'));
  root.setPosition(400, 800);
  const layer = (name: string): Node => root.addChild(new Node(name));
  const told: string[] = [];
  // The heroes of this field, which GetHero below searches by row and column.
  const pieces: HeroObj[] = [];
  const dynamic = root.add(BattleDynamic);
  const leave = (monster: MonsterObj): void => dynamic.RemoveMonster(monster);
  const HeroRoot = layer('HeroRoot');
  putScene({
    node: root,
    dynamic,
    battleInfo: data.battleInfo,
    MonsterSource: Templates.I.make('battle/MonsterObj') as Node,
    MonsterRoot: layer('MonsterRoot'),
    HeroRoot,
    TopRoot: layer('TopRoot'),
    BottomEffectRoot: layer('BottomEffectRoot'),
    dataModel: { curStage: { data: { stage_id: 1 } } } as BaseBattleScene['dataModel'],
    GetTopPos: () => ({ x: 400, y: TOP }),
    GetHomePos: () => ({ x: 400, y: HOME }),
    GetHero: (i, j) => pieces.find((one) => one.i === i && one.j === j) ?? null,
    battleBG: {
      node: root,
      maxCol: 6,
      GetMapLeftX: () => LEFT,
      GetMapRightX: () => LEFT + 6 * FIGHT_CELL_WIDTH,
      GetMapTopY: () => HOME + 6 * FIGHT_CELL_WIDTH,
      GetWorldPos: (row, column) => ({ x: LEFT + column * FIGHT_CELL_WIDTH, y: HOME + row * FIGHT_CELL_WIDTH }),
    },
    // The event goes out before the monster is removed, so listeners still find it on the field.
    MonsterDie: (monster) => {
      told.push(`died ${monster.objId}`);
      EventCtrl.Inst().emit(BattleEventType.MonsterDie, monster);
      leave(monster);
    },
    // A monster that reaches the base leaves without a MonsterDie event, so it does not pass for a
    // killed one.
    BeAttacked: (monster) => {
      told.push(`struck ${monster.objId}`);
      leave(monster);
    },
  });
  // Heroes attack in this state only; without it they would stand idle.
  data.battleInfo.SetBattleState(BattleState.Figth);
  return {
    data,
    dynamic,
    root,
    told,
    monster({ x = 400, y = 1000 } = {}, row = {}, ctrl = {}) {
      const full = { ...ROW, ...row };
      // Replaces the lookup for the whole battle, not for one monster: whoever asks after the next
      // call gets the newer row.
      data.GetSceneMonsterCfg = () => full;
      const move = { ctrl_type: 1, move_type: 0, spwan: [], param: '', speed: 10000, ...ctrl };
      return dynamic.CreateMonster(MonsterCreateInfo.Create(0, 1, 100, { x, y }, 8, 0, move));
    },
    hero(heroId = 1, stage = 1, { x = 400, y = 500 } = {}) {
      const node = HeroRoot.addChild(Templates.I.make('battle/HeroObj') as Node);
      node.setWorldPosition(x, y);
      const hero = node.get(HeroObj) as HeroObj;
      // The cast takes for granted that the tables know this hero at this stage, so callers must
      // ask for a pair that exists.
      hero.SetData(data.GetHeroBattleCfg(heroId, stage) as NonNullable<ReturnType<typeof data.GetHeroBattleCfg>>);
      hero.i = 0;
      // The number of heroes so far serves as the column, so no two share a cell.
      hero.j = pieces.length;
      pieces.push(hero);
      return hero;
    },
    skill(name, { x = 400, y = 500 }, onHit, setup) {
      let made: SkillFunc | undefined;
      // The asset has to arrive during this call, because `made` is checked right below; one that
      // came later would count as missing.
      dynamic.GetSkillAsset(`skill_asset/${name}`, (node) => {
        const skill = node.get(SkillFunc) as SkillFunc;
        // Reset comes first, so that it cannot undo the place, the listener or the setup that
        // follow. `setup` in turn runs before the skill is played, which lets a test set a
        // playTime that counts from the start.
        skill.Reset();
        node.setWorldPosition(x, y);
        skill.OnHit(onHit);
        setup?.(skill);
        dynamic.PlaySkillFunc(skill);
        made = skill;
      });
      if (!made) throw new Error(`There is no skill ${name}.`);
      return made;
    },
  };
}

export const wait = (seconds: number): void => Time.I.run(seconds);
