import { rigs } from '../../art/rigs';
import { templates } from '../../art/templates';
import { HeroObj } from '../../src/battle/board/HeroObj';
import { Pieces } from '../../src/battle/board/Pieces';
import { BattleDynamic } from '../../src/battle/fight/BattleDynamic';
import type { MonsterObj } from '../../src/battle/fight/MonsterObj';
import type { SkillColliderEvent } from '../../src/battle/fight/SkillColliderEvent';
import { SkillFunc } from '../../src/battle/fight/SkillFunc';
import type { BaseBattleScene } from '../../src/battle/state/BaseBattleScene';
import '../../src/battle/fight/all';
import '#plants';
import '../../src/battle/board/PieceLook';
import { FIGHT_CELL_WIDTH } from '../../src/battle/state/BattleConst';
import type { BattleData } from '../../src/battle/state/BattleData';
import { BattleModel, BattleObjTag, BattleState } from '../../src/battle/state/BattleEnums';
import { BattleEventType } from '../../src/battle/state/BattleEvents';
import type { BattleInfo } from '../../src/battle/state/BattleInfo';
import { MonsterCreateInfo } from '../../src/battle/state/MonsterCreateInfo';
import type { CfgMonsterData } from '../../src/battle/state/rows';
import { RunningBattle } from '../../src/battle/state/RunningBattle';
import { EventCtrl } from '../../src/core/base/EventCtrl';
import { SceneType } from '../../src/core/enums/Battle';
import type { Vec } from '../../src/engine/geometry';
import { Node } from '../../src/engine/Node';
import { Rigs } from '../../src/engine/rig/Rigs';
import { Stage } from '../../src/engine/Stage';
import { Templates } from '../../src/engine/Templates';
import { Time } from '../../src/engine/Time';
import { putScene, startBattle } from './battleState';

export const TOP = 1300;
export const HOME = 300;
const LEFT = 400 - 3 * FIGHT_CELL_WIDTH;

export interface Field {
  data: BattleData;
  battleInfo: BattleInfo;
  pieces: readonly HeroObj[];
  dynamic: BattleDynamic;
  root: Node;
  /** What the scene was told, in order. */
  told: string[];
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

/** The middle of a cell. */
export const cellAt = (row: number, column: number): Vec => ({
  x: LEFT + column * FIGHT_CELL_WIDTH,
  y: HOME + row * FIGHT_CELL_WIDTH,
});

class FieldPieces extends Pieces {
  readonly list: HeroObj[] = [];

  all(wanted: (hero: HeroObj) => boolean = () => true): HeroObj[] {
    return this.list.filter(wanted);
  }

  GetHero(row: number, column: number): HeroObj | null {
    return this.list.find(({ i, j }) => i === row && j === column) ?? null;
  }
}

function begin(): BattleData {
  const { data } = startBattle(SceneType.Main);
  Templates.I.add(templates);
  Rigs.I.add(rigs);
  return data;
}

/** A battlefield in the middle of a fight, with as much of a scene around it as monsters and plants ask for. */
export const field = (): Field => side(begin(), BattleObjTag.Player);

/** Both sides of an arena. They lie on top of each other, so that only their side keeps them apart. */
export function arena(): [player: Field, robot: Field] {
  const data = begin();
  const running = RunningBattle.Inst();
  const player = side(data, BattleObjTag.Player);
  running.battleSceneArena_A = running.battleScene;
  const robot = side(data, BattleObjTag.Robot);
  running.battleSceneArena_B = running.battleScene;
  running.battleScene = undefined;
  running.battleModel = BattleModel.Arena;
  return [player, robot];
}

function side(data: BattleData, tag: BattleObjTag): Field {
  const battleInfo = data.GetBattleInfo(tag);
  const root = Stage.I.root.addChild(new Node('scene'));
  root.setPosition(400, 800);
  const layer = (name: string): Node => root.addChild(new Node(name));
  const told: string[] = [];
  const pieces = new FieldPieces();
  const dynamic = root.add(BattleDynamic, { tag });
  const leave = (monster: MonsterObj): void => dynamic.RemoveMonster(monster);
  const HeroRoot = layer('HeroRoot');
  putScene({
    node: root,
    dynamic,
    Root: root,
    tag,
    battleInfo,
    MonsterSource: Templates.I.make('battle/MonsterObj') as Node,
    MonsterRoot: layer('MonsterRoot'),
    HeroRoot,
    TopRoot: layer('TopRoot'),
    BottomSkillRoot: layer('BottomSkillRoot'),
    BottomEffectRoot: layer('BottomEffectRoot'),
    dataModel: { curStage: { data: { stage_id: 1 } } } as BaseBattleScene['dataModel'],
    GetTopPos: () => ({ x: 400, y: TOP }),
    GetHomePos: () => ({ x: 400, y: HOME }),
    GetHero: (i, j) => pieces.GetHero(i, j),
    GetHeroCount: (heroId, stage) => pieces.GetHeroCount(heroId, stage),
    GetMaxStageHero: (heroId) => pieces.GetMaxStageHero(heroId),
    GetRoundHeros: (hero, radius) => pieces.GetRoundHeros(hero, radius),
    GetRandomHero: (...wanted) => pieces.GetRandomHero(...wanted),
    battleBG: {
      node: root,
      maxCol: 6,
      GetMapLeftX: () => LEFT,
      GetMapRightX: () => LEFT + 6 * FIGHT_CELL_WIDTH,
      GetMapTopY: () => HOME + 6 * FIGHT_CELL_WIDTH,
      GetWorldPos: cellAt,
    },
    MonsterDie: (monster) => {
      told.push(`died ${monster.objId}`);
      EventCtrl.Inst().emit(BattleEventType.MonsterDie, monster);
      leave(monster);
    },
    BeAttacked: (monster) => {
      told.push(`struck ${monster.objId}`);
      battleInfo.AddHP(-monster.attackHarm);
      EventCtrl.Inst().emit(BattleEventType.BeAttack, tag);
      leave(monster);
    },
  });
  battleInfo.SetBattleState(BattleState.Figth);
  return {
    data,
    battleInfo,
    pieces: pieces.list,
    dynamic,
    root,
    told,
    monster({ x = 400, y = 1000 } = {}, row = {}, ctrl = {}) {
      const full = { ...ROW, ...row };
      data.GetSceneMonsterCfg = () => full;
      const move = { ctrl_type: 1, move_type: 0, spwan: [], param: '', speed: 10000, ...ctrl };
      return dynamic.CreateMonster(MonsterCreateInfo.Create(0, 1, 100, { x, y }, 8, 0, move));
    },
    hero(heroId = 1, stage = 1, { x = 400, y = 500 } = {}) {
      const node = HeroRoot.addChild(Templates.I.make('battle/HeroObj') as Node);
      node.setWorldPosition(x, y);
      const hero = node.get(HeroObj) as HeroObj;
      hero.tag = tag;
      hero.SetData(data.GetHeroBattleCfg(heroId, stage) as NonNullable<ReturnType<typeof data.GetHeroBattleCfg>>);
      hero.i = Math.round((y - HOME) / FIGHT_CELL_WIDTH);
      hero.j = Math.round((x - LEFT) / FIGHT_CELL_WIDTH);
      pieces.list.push(hero);
      return hero;
    },
    skill(name, { x = 400, y = 500 }, onHit, setup) {
      let made: SkillFunc | undefined;
      dynamic.GetSkillAsset(`skill_asset/${name}`, (node) => {
        const skill = node.get(SkillFunc) as SkillFunc;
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
