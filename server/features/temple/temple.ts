/*
 * Turns the client's temple requests into changes of the role's run and answers by telling that
 * run again. The path holds one block per line of the storey, beginning with START_BLOCK, so its
 * length is also the line on which the party stands. A step is taken only once the event of the
 * present cell is passed; `move` then hands the new cell to `enter`. When the last line is passed,
 * `nextStorey` raises the storey and begins a new path. The `feature` object at the end ties these
 * operations to the weekly activity, the adverts, the daily rest and the temple battles.
 */
import { Deed } from '../../../config/deeds';
import { ItemId } from '../../../config/ids';
import { lost_temple, TempleQuest } from '../../../config/lost_temple';
import { range } from '../../../config/row';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import { SceneType } from '../../../src/core/enums/Battle';
import { AdType } from '../../../src/core/enums/Role';
import { Mod } from '../../../src/core/mod/Mod';
import { cellsOfStorey, isStep, LostReqType, START_BLOCK } from '../../../src/features/temple/templeRules';
import { addCount, countOf } from '../../role/counts';
import type { Feature } from '../../role/Feature';
import { lineUpOf } from '../../role/heroes';
import { isUnlocked } from '../../role/mainline';
import { Out } from '../../role/Out';
import { everyDays, opening } from '../../role/periods';
import { Notice, refuse } from '../../role/refuse';
import { Role } from '../../role/Role';
import { changeTavern, enter, hire, openEndBox, rest, takeRelic, templeBattle } from './events';
import { advance, claimBox, claimQuest, tellQuests } from './quests';
import { cellsOf, pass, run, tellRun } from './run';
import { buyFromMerchant, buyInTemple, tellShop } from './shops';
import { refresh, restAll, staminaOf } from './stamina';

/**
 * The highest storey in the table over all difficulties, at which `nextStorey` stops.
 */
const STOREYS = Math.max(...lost_temple.temple_difficulty.map(({ storey }) => storey));

/** May come again and again: it only fills an empty line-up, and sets the difficulty before the first step. */
function start(role: Role, out: Out, difficulty: number): void {
  const state = run(role);
  if (!isUnlocked(role, Mod.LoseTemple.View)) return refuse(out, Notice.NotOpen);
  // A difficulty counts as real when the table has cells for its first storey.
  if (cellsOfStorey(lost_temple.temple_difficulty, difficulty, 1).length === 0) return refuse(out, Notice.Impossible);
  // A path of one block means that no step has been taken. The storey is tested too, because
  // `nextStorey` also leaves a path of one block.
  if (state.storey === 1 && state.path.length === 1) state.difficulty = difficulty;
  if (!state.lineUp.some(Boolean)) state.lineUp = [...lineUpOf(role)];
  tellRun(role, out);
}

function move(role: Role, out: Out, block: number): void {
  const { path, passed } = run(role);
  const line = path.length + 1;
  const cell = cellsOf(role).find((one) => one.line === line && one.block === block);
  if (!isUnlocked(role, Mod.LoseTemple.View)) return refuse(out, Notice.NotOpen);
  // Three things must hold: the cell exists on the next line, the present cell's event is done,
  // and the last block leads to this one.
  if (cell && passed && isStep(path.at(-1) ?? START_BLOCK, line, block)) {
    path.push(block);
    enter(role, cell);
  } else refuse(out, Notice.Impossible);
  // Also after a refusal: the client has let the other cells crumble.
  tellRun(role, out);
}

/** A second request for the same storey finds the line-up on a first line, and changes nothing. */
function nextStorey(role: Role, out: Out): void {
  const state = run(role);
  if (state.passed && state.path.length === cellsOf(role).at(-1)?.line && state.storey < STOREYS) {
    state.storey += 1;
    state.path = [START_BLOCK];
  }
  tellRun(role, out);
}

/**
 * Puts a hero into a slot of the line-up, or clears the slot when the id is 0.
 */
function setFight(role: Role, out: Out, slot: number, heroId: number): void {
  const state = run(role);
  if (state.lineUp[slot] === undefined) return refuse(out, Notice.Impossible);
  // Undefined means neither hired nor owned. A tired hero has a stamina of 0, not undefined, and
  // may be set.
  if (heroId !== 0 && staminaOf(role, heroId) === undefined) return refuse(out, Notice.NotOwned);
  // A hero stands in one slot at most, so the former slot becomes 0. From [5, 7, 0], hero 5 in
  // slot 2 gives [0, 7, 5]; hero 7 in slot 0 gives [7, 0, 0], and 5 leaves the line-up.
  state.lineUp = state.lineUp.map((id, at) => (at === slot ? heroId : id === heroId ? 0 : id));
  tellRun(role, out);
}

function useStoredStamina(role: Role, out: Out, heroId: number): void {
  if (run(role).storedStamina === 0) return refuse(out, Notice.NotEnough);
  // The hero is served first: `refresh` has already refused if it returns false, and the store
  // must not lose a point for nothing.
  if (!refresh(role, out, heroId)) return;
  run(role).storedStamina -= 1;
  tellRun(role, out);
}

function tellAll(role: Role, out: Out): void {
  tellRun(role, out);
  tellShop(role, out);
  tellQuests(role, out);
}

function newPeriod(role: Role, out: Out): void {
  // Adding the negative of the present count brings the week's points to 0.
  addCount(role, out, ItemId.WeekPoint, -countOf(role, ItemId.WeekPoint));
  // The map may be open, and would not ask for a start.
  if (isUnlocked(role, Mod.LoseTemple.View)) run(role).lineUp = [...lineUpOf(role)];
  tellAll(role, out);
}

export const feature: Feature = {
  login: tellAll,
  // So that no run is stuck for good with tired heroes.
  newDay(role, out) {
    // The default amount is a full bar, and `addStamina` caps it, so each of the party ends at
    // full. It does not report hired heroes, hence the `tellRun` that follows.
    restAll(role, out);
    tellRun(role, out);
  },
  activities: {
    [ACTIVITY_TYPE.LoseTemple]: {
      schedule: everyDays(7, opening(Mod.LoseTemple.View)),
      newPeriod,
      operations: {
        [LostReqType.INFO]: tellRun,
        [LostReqType.TEMPLE_SHOP_INFO]: tellShop,
        [LostReqType.TEMPLE_SHOP_BUY]: buyInTemple,
        [LostReqType.START]: start,
        [LostReqType.MOVE]: move,
        [LostReqType.MYSTERIOUS_SHOP]: buyFromMerchant,
        [LostReqType.SELECT_REMAINS]: takeRelic,
        [LostReqType.SELECT_BONFIRE]: rest,
        [LostReqType.SELECT_PUB_HERO]: hire,
        [LostReqType.OPEN_END_BOX]: openEndBox,
        [LostReqType.SET_FIGHT]: setFight,
        [LostReqType.NEXT_STOREY]: nextStorey,
        [LostReqType.MISSION]: claimQuest,
        [LostReqType.MISSION_REWARD]: claimBox,
        [LostReqType.ENERGY_CONSUME]: useStoredStamina,
      },
    },
  },
  adverts: {
    [AdType.pub_flush]: changeTavern,
    // The run is told only if a point was given; otherwise `refresh` has sent its refusal.
    [AdType.Energ_recover]: (role, out, heroId) => refresh(role, out, heroId) && tellRun(role, out),
  },
  commands: {
    /** Puts the line-up on a cell of the storey, with the cell's event done. */
    GMRALTSet(role, out, line = 1, block = 1) {
      const cells = cellsOf(role);
      if (!cells.some((cell) => cell.line === line && cell.block === block)) return refuse(out, Notice.Impossible);
      run(role).path = [
        ...range(1, line - 1).map((below) => cells.find((cell) => cell.line === below)?.block ?? 1),
        block,
      ];
      pass(role, out);
    },
  },
  battles: { [SceneType.ShenDian]: templeBattle },
  hears: {
    // Kills in other scenes do not count towards the temple's quest.
    [Deed.Kill]: (role, out, count, scene) =>
      scene === SceneType.ShenDian && advance(role, out, TempleQuest.Kill, count),
  },
};
