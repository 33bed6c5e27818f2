/*
 * Checks what the player sees: texts, captions, the stages at which modules open, dates, and
 * screens with a fixed number of places. Ids of modules come from Mod, flattened once into a set,
 * and the tables must name only those. Several rules read the same funopen table, each for another
 * property: that its rows are valid, that openings are spread, and that the supply card does not
 * come before the bonus it needs. The rules on dates compare with `now`, in seconds, so
 * datesLieAhead can begin to fail with the passing of time although no table has changed.
 */
import { Mod } from '../../../../src/core/mod/Mod';
import { measure } from '../../../../tools/ui/measure';
import { type Rule, type Tables, at, ids, rows } from '../walk';

/**
 * In seconds, like the time stamps it is added to. 366 days cover a leap year, too.
 */
const YEAR = 366 * 86400;

/** Text columns by section, where a missing text would be seen. */
const TEXTS = new Set(
  'name description hero_name hero_word word describe barrier_name monster_word boss_dec1 boss_dec2 missions_word rule_word mission_word desc arrow_tip suit_name skin_name gain_des unlock_type rank_describe gift_name title tittle out_top_word out_down_word mis_des cultivate_des reward_des act_tittle activity_name horcruxes_name remains_name remains_effect island_name group_name image_name order_name dec'.split(
    ' ',
  ),
);
/** Names for the people who write the tables. */
const NOT_SHOWN = /function_guide_auto guide_list|monster_auto .*|activity_main_auto/;

const textsExist: Rule = (tables, say) => {
  const { SC, TC, En } = tables.languages;
  // Simplified Chinese is the yardstick: each of its ids needs a text in the other two languages.
  // Ids that only those have are not reported.
  const known = Object.keys(SC.language);
  for (const [name, { language }] of Object.entries({ TC, En }))
    for (const id of known) if (!language[id]?.language) say(`language ${name}`, id, 'no text');
  // Tells whether a value needs no text or has one. Values that are not text pass, since a column
  // of the same name may hold a number in another table.
  const has = (value: unknown): boolean =>
    typeof value !== 'string' || value === '' || SC.language[value] !== undefined;
  // The exemption covers only the column name: a description in one of those places is still
  // checked.
  for (const { place, row } of rows(tables))
    for (const [column, value] of Object.entries(row))
      if (TEXTS.has(column) && !has(value) && !(NOT_SHOWN.test(place) && column === 'name'))
        say(place, column, `no text ${String(value)}`);
  // The waves are kept apart from the start tables, so their monster pages get a check of their
  // own. Either text missing is reported under monster_word.
  for (const [path, waves] of tables.waves)
    for (const [i, row] of waves.monster_page.entries())
      if (!has(row.monster_word) || !has(row.boss_dec1)) say(at(path, 'monster_page', i), 'monster_word', 'no text');
};

/**
 * Mod groups its ids by feature; one flat set answers whether a number is a module at all.
 */
const modules = new Set<number>(Object.values(Mod).flatMap((group) => Object.values(group)));
/** Modules whose opening the client can announce. */
const ANNOUNCED = new Set<number>([
  Mod.SavingPot.View,
  Mod.OpenServiceSevenDay.View,
  Mod.PlaceReturns.View,
  Mod.GrowPass.View,
  Mod.SevenDayHero.View,
  Mod.Shop.SaleGift,
]);

const modulesExist: Rule = ({ start }, say) => {
  const FUN = 'config/funopen_auto';
  // The last stage is the highest one a module may wait for: with 100 rows, open_barrier 100
  // passes and 101 would never be reached.
  const stages = start['config/Barrier_info_auto'].Main_info.length;
  const seen = new Set<number>();
  for (const [i, row] of start[FUN].funopen.entries()) {
    const place = at(FUN, 'funopen', i);
    if (!modules.has(row.client_id)) say(place, 'client_id', `no module ${row.client_id}`);
    // Must be asked before the id is added, or each row would be taken for its own duplicate.
    if (seen.has(row.client_id)) say(place, 'client_id', 'only the first row counts');
    seen.add(row.client_id);
    if (row.open_barrier > stages) say(place, 'open_barrier', `there are ${stages} stages`);
    if (row.interface === 1 && !ANNOUNCED.has(row.client_id))
      say(place, 'interface', 'has no picture to announce it with');
  }
  const MAIN = 'config/activity_main_auto';
  const { main_activity } = start[MAIN];
  for (const [i, row] of main_activity.entries()) {
    const place = at(MAIN, 'main_activity', i);
    if (!modules.has(row.mod_key)) say(place, 'mod_key', `no module ${row.mod_key}`);
    // A collection is itself a row of this section, whose param equals the gather_icon of its
    // members. 0 means that the activity is in no collection.
    if (row.gather_icon !== 0 && !main_activity.some((folder) => folder.param === row.gather_icon))
      say(place, 'gather_icon', `no collection ${row.gather_icon}`);
    // Exactly one of the two must be 0. An activity in no collection needs a location on the home
    // screen, and one inside a collection must not have any.
    if ((row.gather_icon === 0) === (row.icon_location === 0))
      say(place, 'icon_location', 'is for the home screen alone');
  }
  for (const [i, row] of start['config/getway_cfg_auto'].get_way.entries())
    if (row.open_panel !== '' && !modules.has(row.open_panel))
      say(at('config/getway_cfg_auto', 'get_way', i), 'open_panel', 'no such module');
};

/** The plate under an icon of the home screen, without the room that its letters need at both ends. */
const PLATE = 98;

const captionsFit: Rule = ({ start, languages }, say) => {
  const { SC, TC, En } = languages;
  const tables = [
    ['sc', SC],
    ['tc', TC],
    ['en', En],
  ] as const;
  for (const [i, { name }] of start['config/activity_main_auto'].main_activity.entries())
    for (const [lang, { language }] of tables) {
      // Without a text the name itself is measured, so a missing translation does not stop this
      // rule; textsExist is the one that looks for texts.
      const caption = language[name]?.language ?? name;
      const { w } = measure(caption, { size: 22, color: 0 }, lang);
      // A width of 98 still fits; 101 is reported as 3 px too wide.
      if (w > PLATE)
        say(at('config/activity_main_auto', 'main_activity', i), 'name', `"${caption}" is ${w - PLATE} px too wide`);
    }
};

/** Modules whose stage is settled, whatever else opens there. */
const SETTLED = new Set<number>([
  Mod.Main.EverydayFB,
  Mod.Task.View,
  Mod.RoundActivity.View,
  Mod.PlaceReturns.View,
  Mod.GrowPass.View,
  Mod.TrafficPermit.View,
  Mod.LimitedRecharge.View,
  Mod.SevenDaysPack.View,
  Mod.SevenDayHero.View,
  Mod.ArenaPass.View,
  Mod.Weapon.View,
]);
/**
 * The most modules, apart from the settled ones, that one stage may open.
 */
const AT_ONCE = 2;
/**
 * The largest step between two stages that open something: after stage 3, stage 5 is in time and
 * stage 6 is too late.
 */
const LONGEST_GAP = 2;

/** A player is neither shown a heap of new things, nor left long without one, until everything is open. */
const openingsAreSpread: Rule = ({ start }, say) => {
  const FUN = 'config/funopen_auto';
  // What is open from the beginning has open_barrier 0 and is no news at any stage.
  const later = start[FUN].funopen.filter((row) => row.open_barrier > 0);
  let before = 0;
  // Each stage is visited once and in ascending order, because the gap is measured from the one
  // before. The comparator is needed, since a plain sort orders numbers as text and puts 10 before
  // 2.
  for (const stage of [...new Set(later.map((row) => row.open_barrier))].sort((a, b) => a - b)) {
    // Settled modules do not count towards the heap, but their stage is visited all the same and
    // ends a gap.
    const opened = later.filter((row) => row.open_barrier === stage && !SETTLED.has(row.client_id));
    if (opened.length > AT_ONCE) say(`${FUN} stage ${stage}`, 'open_barrier', `${opened.length} things open at once`);
    if (stage - before > LONGEST_GAP) say(`${FUN} stage ${stage}`, 'open_barrier', `nothing new since stage ${before}`);
    before = stage;
  }
};

/** A battle grants the supply card's entries only while the day's bonus is open. */
const supplyCardWorksAtOnce: Rule = ({ start }, say) => {
  const { funopen } = start['config/funopen_auto'];
  // The order of the two keys must match the names on the left. `find` takes the first row of a
  // module, the one that counts.
  const [card, bonus] = [Mod.SevenDayHero.View, Mod.TodayGain.View].map((key) =>
    funopen.find((row) => row.client_id === key),
  );
  // Both conditions are compared on their own, and equal values pass. A module without a row
  // counts as open from 0.
  for (const column of ['open_barrier', 'open_level'] as const)
    if ((bonus?.[column] ?? 0) > (card?.[column] ?? 0))
      say('config/funopen_auto funopen', column, 'the supply card is sold before it works');
};

/** Everything that ends must end late enough for somebody to notice this test first. */
const datesLieAhead: Rule = ({ start, now }, say) => {
  const arena = start['config/arena_auto'];
  // Only the last row is looked at. An empty list gives 0, which is long past and is reported.
  if ((arena.time_stamp.at(-1)?.time_stamp ?? 0) < now + YEAR)
    say('config/arena_auto time_stamp', 'time_stamp', 'the last season ends within a year');
  // Here time_seq is the index itself, counted from 0, unlike the ids elsewhere that are looked up
  // at id - 1.
  for (const [i, { time_seq }] of arena.time_stamp.entries())
    if (arena.free_hero[time_seq] === undefined)
      say(at('config/arena_auto', 'time_stamp', i), 'time_seq', 'no free heroes');
  // The two lists are parallel, the n-th level belonging to the n-th hero, so they must be equally
  // long.
  for (const [i, { hero_id, hero_level }] of arena.free_hero.entries())
    if (ids(hero_id).length !== ids(hero_level).length)
      say(at('config/arena_auto', 'free_hero', i), 'hero_level', 'not one for each hero');
  if (!start['config/hero_trial_auto'].time_stamp.some((row) => row.end_time_stamp > now + YEAR))
    say('config/hero_trial_auto time_stamp', 'end_time_stamp', 'no trial in a year from now');
  // Underscores become slashes for the Date constructor, so 2030_1_2 is read as 2030/1/2. getTime
  // counts milliseconds, the time stamps seconds.
  const seconds = (day: string): number => new Date(day.replaceAll('_', '/')).getTime() / 1000;
  const CALENDAR = 'config/randactivityopencfg_auto';
  // Holds the latest end for each type of activity, so rows of different types may be mixed while
  // those of one type must follow each other. A date may begin in the very second in which the one
  // before ends.
  const last = new Map<number, number>();
  for (const [i, row] of start[CALENDAR].base_on_day_cfg.entries()) {
    if (seconds(row.begin_day) < (last.get(row.activity_type) ?? 0))
      say(at(CALENDAR, 'base_on_day_cfg', i), 'begin_day', 'overlaps the one before');
    last.set(row.activity_type, seconds(row.end_day));
  }
  // Needs the finished map: by now it holds the end of the last row of each type.
  for (const [type, end] of last)
    if (end < now + YEAR) say(CALENDAR, 'end_day', `activity ${type} has no date in a year from now`);
};

/** Periods: the first one has begun, they ascend, and the rows of the other sections belong to one of them. */
const periodsAreKnown: Rule = (tables, say) => {
  for (const [path, table] of Object.entries(tables.start)) {
    // The arena's periods are looked at by datesLieAhead instead.
    if (path === 'config/arena_auto') continue;
    const sections = new Map<string, unknown>(Object.entries(table));
    // The section with the periods goes by one of three names; a table with none of them has no
    // periods and is skipped.
    const periods = sections.get('time_stamp') ?? sections.get('timetemp') ?? sections.get('timestamp');
    if (!Array.isArray(periods)) continue;
    const known = new Set<unknown>();
    let before = 0;
    for (const [i, period] of periods.entries()) {
      // Periods are numbered by time_seq or, where that is absent, by seq. The rows of other
      // sections refer to this number.
      known.add(period.time_seq ?? period.seq);
      if (period.time_stamp < before) say(at(path, 'time_stamp', i), 'time_stamp', 'is earlier than the one before');
      before = period.time_stamp;
    }
    // With an empty list the comparison with undefined is false, so nothing is reported here.
    if (periods[0]?.time_stamp > tables.now) say(at(path, 'time_stamp', 0), 'time_stamp', 'has not begun');
    // The periods themselves are left out, as they define the numbers. A row without a time_seq
    // belongs to no period and passes.
    for (const [section, list] of sections)
      if (Array.isArray(list) && list !== periods)
        for (const [i, row] of list.entries())
          if ('time_seq' in row && !known.has(row.time_seq))
            say(at(path, section, i), 'time_seq', `no period ${row.time_seq}`);
  }
};

/** Screens with a fixed number of places. */
const placesAreFilled: Rule = ({ start }: Tables, say) => {
  // Too many rows are as wrong as too few: the number must match exactly.
  const count = (place: string, found: number, wanted: number): void => {
    if (found !== wanted) say(place, 'rows', `${found}, but the screen has ${wanted} places`);
  };
  const week = start['config/seven_days_pack_auto'].seven_days_pack;
  // Rows that share an end_day make up one week, so each such group must fill 7 places.
  for (const end of new Set(week.map((row) => row.end_day)))
    count(`config/seven_days_pack_auto week to day ${end}`, week.filter((row) => row.end_day === end).length, 7);
  const gifts = start['config/sevenday_auto'].seven_gift;
  for (const type of new Set(gifts.map((row) => row.type)))
    count(`config/sevenday_auto seven_gift ${type}`, gifts.filter((row) => row.type === type).length, 8);
  const { timestamp, horcruxes_extract } = start['config/Horcruxes_auto'];
  for (const seq of new Set(timestamp.map((row) => row.seq)))
    count(`config/Horcruxes_auto wheel ${seq}`, horcruxes_extract.filter((row) => row.timestamp === seq).length, 8);
  count('config/cultivate_auto cultivate', start['config/cultivate_auto'].cultivate.length, 25);
  count('config/Barrier_info_auto rush_item_info', start['config/Barrier_info_auto'].rush_item_info.length, 3);
  const levels = start['config/Player_level_auto'].level;
  // A level must stand at its own position, level 1 at index 0, with no gap or repetition.
  for (const [i, row] of levels.entries())
    if (row.level !== i + 1) say(at('config/Player_level_auto', 'level', i), 'level', `is ${row.level}`);
  const { timetemp, Jackpot } = start['config/Raffle_auto'];
  for (const seq of new Set(timetemp.map((row) => row.seq))) {
    const pool = Jackpot.filter((row) => row.time_seq === seq);
    // Rates are hundredths of a percent: 10000 make 100%, and a sum of 9950 is reported as 99.5%.
    const chances = pool.reduce((sum, row) => sum + row.rate, 0);
    if (chances !== 10000) say(`config/Raffle_auto pool ${seq}`, 'rate', `the chances add up to ${chances / 100}%`);
    count(`config/Raffle_auto featured in pool ${seq}`, pool.filter((row) => row.UP_or_not === 1).length, 2);
  }
};

export const screenRules: readonly Rule[] = [
  textsExist,
  modulesExist,
  captionsFit,
  openingsAreSpread,
  supplyCardWorksAtOnce,
  datesLieAhead,
  periodsAreKnown,
  placesAreFilled,
];
