/*
 * Holds the config rules for the temple, its quests and the talent tree. Each rule reads the start
 * tables and reports through say, with the place and column, instead of throwing, so one run can
 * list several faults. The temple and tree rules test whether the layout can be walked or drawn,
 * the quest rule whether the points suffice.
 */
import {
  cellsOfStorey,
  isStep,
  LostEventType,
  START_BLOCK,
  type TempleCell,
} from '../../../../src/features/temple/templeRules';
import { at, ids, type Rule } from '../walk';

const TEMPLE = 'config/lost_temple_auto';
const INSTITUTE = 'config/institute_auto';

/** From the start of each storey every cell can be reached, and every path goes on to a chest on the last line. */
const everyPathLeadsUp: Rule = ({ start }, say) => {
  const table = start[TEMPLE];
  const events: Readonly<Record<number, readonly { event_id: number }[]>> = {
    [LostEventType.Battle]: table.temple_battle,
    [LostEventType.Merchant]: table.mysterious_shop,
    [LostEventType.Tavern]: table.pub,
    [LostEventType.EndBox]: table.end_box,
  };
  for (const [i, cell] of table.temple_difficulty.entries()) {
    const fault = (column: string, text: string): void => say(at(TEMPLE, 'temple_difficulty', i), column, text);
    const cells = cellsOfStorey(table.temple_difficulty, cell.difficulty, cell.storey);
    // Takes the last cell as the top one, which relies on cellsOfStorey returning them in order of
    // line.
    const top = cells.at(-1)?.line ?? 0;
    const leads = (from: TempleCell, to: TempleCell): boolean =>
      to.line === from.line + 1 && isStep(from.block, to.line, to.block);
    if (cell.line === 1 ? cell.block !== START_BLOCK : !cells.some((below) => leads(below, cell)))
      fault('block', 'no path leads here');
    if (cell.line < top && !cells.some((above) => leads(cell, above))) fault('block', 'no path leads on');
    if (cell.line === top && top % 2 !== 0) fault('line', 'the map needs an even number of lines');
    // Reports both a last line without a chest and a chest on an earlier line.
    if ((cell.line === top) !== (cell.event_type === LostEventType.EndBox))
      fault('event_type', 'a storey ends with its chest');
    // Event types without a table in events are passed over.
    if (events[cell.event_type]?.every(({ event_id }) => event_id !== cell.event_id))
      fault('event_id', `no event ${cell.event_id}`);
  }
};

const questsOpenEveryBox: Rule = ({ start }, say) => {
  const { mission, mission_reward } = start[TEMPLE];
  const points = mission.reduce((sum, { suc }) => sum + (suc[0]?.num ?? 0), 0);
  if (mission_reward.length !== 6) say(TEMPLE, 'mission_reward', 'the screen has six boxes');
  for (const [i, { stage_need }] of mission_reward.entries())
    if (stage_need > points) say(at(TEMPLE, 'mission_reward', i), 'stage_need', `the quests give only ${points}`);
};

/** The screen has seven slots to a line, and vines that reach two slots to either side of the next line. */
const treeCanBeDrawn: Rule = ({ start }, say) => {
  const rows = start[INSTITUTE].talent;
  const talents = rows.filter(({ level }) => level === 1);
  const slotOf = (talent: (typeof rows)[number]): number => {
    const line = talents.filter(({ line_id }) => line_id === talent.line_id);
    // Centres a line of talents: one gets slot 3, two get 2 and 4, four get 0, 2, 4 and 6. A fifth
    // would push the first to -1, which is reported below.
    return 2 * line.indexOf(talent) + 4 - line.length;
  };
  for (const talent of talents) {
    const place = at(INSTITUTE, 'talent', rows.indexOf(talent));
    if (slotOf(talent) < 0) say(place, 'line_id', 'more than four talents');
    for (const id of ids(talent.talent_id_front)) {
      const front = talents.find(({ talent_id }) => talent_id === id);
      // An unknown id leaves front undefined; the first comparison is then true, and slotOf is not
      // called.
      if (front?.line_id !== talent.line_id - 1 || Math.abs(slotOf(front) - slotOf(talent)) > 2)
        say(place, 'talent_id_front', `no vine reaches talent ${id}`);
    }
  }
};

export const adventureRules: readonly Rule[] = [everyPathLeadsUp, questsOpenEveryBox, treeCanBeDrawn];
