import { MathHelper } from '../../core/util/MathHelper';
import type { Vec } from '../../engine/geometry';
import { registerMonsterControl } from '../state/battleClasses';
import { FIGHT_CELL_WIDTH } from '../state/BattleConst';
import { ENUM_BATTLE_MOVE_TYPE } from '../state/BattleEnums';
import { BattleHelper } from './BattleHelper';
import { MonsterControl } from './MonsterControl';
import type { MoveRoute } from './MoveFunc';

/** How far beside the board a monster walks that goes around it. */
const BESIDE = FIGHT_CELL_WIDTH / 2;

/** Where a way can lead: the edges and columns of the board as it is drawn in the fight. */
abstract class BoardWay extends MonsterControl {
  protected get bg() {
    return this.monsterObj.scene.battleBG;
  }

  protected columnX(column: number): number {
    return this.bg.GetWorldPos(0, column).x;
  }

  protected randomColumn(): number {
    return MathHelper.GetRandomNum(0, this.bg.maxCol - 1);
  }

  /** Beside the board, on the side of the scene where the monster is. */
  protected get outsideX(): number {
    const { scene, worldPosition } = this.monsterObj;
    return worldPosition.x > scene.node.worldX ? this.bg.GetMapRightX() + BESIDE : this.bg.GetMapLeftX() - BESIDE;
  }

  protected get param(): string {
    return String(this.creatInfo.cfg_ctrl?.param ?? '');
  }
}

/** From edge to edge, and in the end down any column. */
export class MonsterLuanFeiControl extends BoardWay {
  override GetRoute(): MoveRoute {
    const { scene, worldPosition: from } = this.monsterObj;
    const legs = Math.max(1, Number(this.param) || 1);
    const last = this.homeY + FIGHT_CELL_WIDTH;
    const step = (last - from.y) / legs;
    const side = from.x < scene.node.worldX ? 0 : 1;
    const points: Vec[] = [];
    let { y } = from;
    for (let leg = 1; leg <= legs; leg++) {
      y = leg === legs ? last : y + MathHelper.GetRandomFloat(step * MathHelper.GetRandomFloat(0.5, 1), step);
      points.push({ x: leg % 2 === side ? this.bg.GetMapLeftX() : this.bg.GetMapRightX(), y });
    }
    points.push({ x: this.columnX(this.randomColumn()), y: this.homeY });
    return this.route(points);
  }
}

/** Along the top to any column, then down. */
export class MonsterPingYiARCControl extends BoardWay {
  override GetRoute(): MoveRoute {
    const x = this.columnX(this.randomColumn());
    const points = [
      { x, y: this.bg.GetMapTopY() },
      { x, y: this.homeY },
    ];
    return this.route(points, { type: ENUM_BATTLE_MOVE_TYPE.ARC });
  }
}

/** Straight to a cell ("row,column"; row -1 is the base), or anywhere at the base. */
export class MonsterPingYiControl extends BoardWay {
  override GetRoute(): MoveRoute {
    const [row, column] = this.param.split(',').map(Number);
    if (row === undefined || column === undefined) {
      const left = this.bg.GetMapLeftX();
      const x = MathHelper.GetRandomFloat(left, this.bg.GetMapRightX());
      return this.route([{ x, y: this.homeY }]);
    }
    const { x, y } = this.bg.GetWorldPos(row, column);
    return this.route([{ x, y: column === -1 ? this.homeY : y }]);
  }
}

/** Out to the side, then down beside the board. */
export class MonsterRoundOutSideControl extends BoardWay {
  override GetRoute(): MoveRoute {
    const x = this.outsideX;
    const points = [
      { x, y: this.monsterObj.worldPosition.y },
      { x, y: this.homeY },
    ];
    return this.route(points);
  }
}

/** Up beside the board, over its top to a column with a hero, and down. */
export class MonsterRoundSideControl extends BoardWay {
  override GetRoute(): MoveRoute {
    const { hero_point } = this.creatInfo;
    const hero = hero_point[MathHelper.GetRandomNum(0, hero_point.length - 1)];
    const x = this.columnX(hero ? hero[0] : this.randomColumn());
    const top = this.bg.GetMapTopY();
    const points = [
      { x: this.outsideX, y: top },
      { x, y: top },
      { x, y: this.homeY },
    ];
    return this.route(points);
  }
}

/** The way that tower defence gives its monsters. */
export interface CellWay {
  readonly IJList: readonly { i: number; j: number }[];
}

/** From cell to cell; the first one is where it comes from. */
export class DefMonsterControl extends MonsterControl {
  /** The cell that it has reached last: after a flight it goes on from there. */
  private reached = 0;

  override GetRoute(): MoveRoute {
    const next = this.reached + 1;
    const cells = (this.creatInfo.param as CellWay).IJList.slice(next);
    const route = this.route(cells.map(({ i, j }) => BattleHelper.GetDefWorldPos(i, j)));
    for (const [at, point] of route.targetPosList.entries()) point.moveComleteFunc = () => (this.reached = next + at);
    return route;
  }
}

registerMonsterControl(1, MonsterLuanFeiControl);
registerMonsterControl(2, MonsterPingYiARCControl);
registerMonsterControl(3, MonsterPingYiControl);
registerMonsterControl(4, MonsterRoundOutSideControl);
registerMonsterControl(5, MonsterRoundSideControl);
registerMonsterControl(101, DefMonsterControl);
