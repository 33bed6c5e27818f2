/*
 * Cross-checks the tables of heroes, entries, suits, cards and weapons and reports each broken
 * reference through `say`, with a place, a column and a message. The rules are plain functions of
 * the loaded tables that return nothing and share no state, so their order in heroRules does not
 * matter. What ties them together is how entries are found: by position, as public_entry[id - 1],
 * not by a search for skill_id. entriesStandWhereTheCodeLooks therefore hands skill_id and the
 * start 1 to inOrder, and the lookups in the other rules rest on that numbering.
 */
import { EntryGroup } from '../../../../config/entry';
import { HeroId } from '../../../../config/ids';
import { allTexts } from '../../../../config/text';
import { type Rule, at, ids, inOrder } from '../walk';

const HERO = 'config/hero_auto';
const ENTRY = 'config/entry_auto';
const WEAPON = 'config/Horcruxes_auto';

const heroesAreWhole: Rule = ({ start }, say) => {
  const { hero_jihuo, hero_att, battle_info } = start[HERO];
  const owners = new Map<number, number>();
  // Pairs become text keys, so that a Set can hold them: hero 3 at level 12 is "3-12". The dash
  // keeps hero 1 at level 23 apart from hero 12 at level 3.
  const levels = new Set(hero_att.map((row) => `${row.hero_id}-${row.hero_level}`));
  const stages = new Set(battle_info.map((row) => `${row.hero_id}-${row.stage}`));
  const integral = new Set(
    start['config/hero_integral_list_auto'].hero_pool_integral.map((row) => `${row.color}-${row.level}`),
  );
  for (const [i, row] of hero_jihuo.entries()) {
    const place = at(HERO, 'hero_jihuo', i);
    // Only the first item of the list is looked at. A hero with an empty list goes on as item 0
    // and has to pass the same two checks below.
    const piece = row.jihuo[0]?.item_id ?? 0;
    if (owners.has(piece)) say(place, 'jihuo', `hero ${owners.get(piece)} is woken by item ${piece}, too`);
    // Stored after the check and overwriting the former owner, so a third hero with the same piece
    // is reported against the second, not the first.
    owners.set(piece, row.hero_id);
    if (start['config/item/other_auto'][piece]?.show_type !== 1) say(place, 'jihuo', `item ${piece} is no hero piece`);
    for (let level = 1; level <= row.level_max; level++) {
      if (!levels.has(`${row.hero_id}-${level}`)) say(place, 'level_max', `hero_att has no level ${level}`);
      if (!integral.has(`${row.hero_color}-${level}`))
        say(place, 'hero_color', `no collection points for level ${level}`);
    }
    // Stages count from 0 and levels from 1, both up to and including the maximum: level_max 3
    // asks for three rows of hero_att, stage_all 3 for four rows of battle_info.
    for (let stage = 0; stage <= row.stage_all; stage++)
      if (!stages.has(`${row.hero_id}-${stage}`)) say(place, 'stage_all', `battle_info has no stage ${stage}`);
    if (row.hero_race < 1 || row.hero_race > 7) say(place, 'hero_race', `is ${row.hero_race}`);
    if (row.ctrl_type !== row.hero_id) say(place, 'ctrl_type', 'is not the hero’s own');
  }
  // The opposite direction: the loop above checks the heroes that have a row, this one finds ids
  // that the code names without a row.
  const known = new Set(hero_jihuo.map((row) => row.hero_id));
  for (const id of Object.values(HeroId)) if (!known.has(id)) say(HERO, 'hero_jihuo', `no hero ${id}`);
  // A time of 2.2 passes with 0.3 s of room left, 2.3 is reported, and exactly 2.5 passes again as
  // the exception.
  for (const [i, row] of hero_att.entries()) {
    const place = at(HERO, 'hero_att', i);
    // Buffs are cut to 2.5 s. What lasts as long from the start has no entry that adds to it; all else needs room.
    for (const column of [
      'blood_time',
      'firing_time',
      'methysis_time',
      'moderate_time',
      'cold_time',
      'xuanyun_time',
    ] as const)
      if (row[column] > 2.2 && row[column] !== 2.5)
        say(place, column, `${row[column]} s leave no room for entries that add to it`);
    // A row whose superposition is 0 counts as missing, just like an id beyond the end of the
    // table.
    for (const id of ids(row.skill))
      if (!start[ENTRY].public_entry[id - 1]?.superposition) say(place, 'skill', `no entry ${id}`);
  }
};

const entriesStandWhereTheCodeLooks: Rule = ({ start }, say) => {
  const { public_entry, entry_group, other_entry } = start[ENTRY];
  if (public_entry.length < 790)
    say(ENTRY, 'public_entry', `ends at ${public_entry.length}, but plants look up to 790`);
  inOrder(ENTRY, 'public_entry', public_entry, 'skill_id', 1, say);
  // Id 0 looks at index -1, finds undefined and so counts as no entry. A row that can be taken 0
  // times is treated the same way.
  const exists = (id: number): boolean => (public_entry[id - 1]?.superposition ?? 0) > 0;
  for (const [i, row] of public_entry.entries()) {
    const place = at(ENTRY, 'public_entry', i);
    // The ids are the entries this one waits for. One that waits for itself could never have its
    // condition met.
    for (const id of ids(row.appear)) {
      if (!exists(id)) say(place, 'appear', `no entry ${id}`);
      else if (id === row.skill_id) say(place, 'appear', 'waits for itself');
    }
    if (row.color < 1 || row.color > 3) say(place, 'color', `is ${row.color}`);
    // No column tells that an entry is about stunned targets, so its simplified Chinese text is
    // searched. A word without a text counts as "no". Such an entry passes if it either waits for
    // another entry or is linked to a hero.
    const isForStunned = allTexts().get(row.word)?.sc.includes('眩晕的') === true;
    if (isForStunned && row.appear === '' && row.hero_link === '') say(place, 'hero_link', 'names nobody who stuns');
  }
  for (const [i, row] of entry_group.entries())
    if (!exists(row.skill_id)) say(at(ENTRY, 'entry_group', i), 'skill_id', `no entry ${row.skill_id}`);
  // An offer has three different entries, whatever the side owns already.
  const groups = new Set(entry_group.map((row) => row.entry_group_type));
  // The tower defence draws without regard to colour, and has a rule of its own.
  groups.delete(EntryGroup.Defence);
  for (const type of groups)
    for (const color of [1, 2, 3]) {
      // A superposition of 99 or more is taken as endless. Entries that wait for others and those
      // that heal do not count, since an offer cannot rely on them. An id without a row fails at
      // the colour, before superposition is read.
      const endless = entry_group.filter(({ entry_group_type, skill_id }) => {
        const row = public_entry[skill_id - 1];
        const heals = row?.skill_type === 7;
        return (
          entry_group_type === type && row?.color === color && row.superposition >= 99 && row.appear === '' && !heals
        );
      });
      if (endless.length < 1)
        say(`${ENTRY} entry_group ${type}`, 'skill_id', `nothing of colour ${color} that never runs out`);
    }
  // Both entries need a row of their own for each hero, so ten heroes need twenty matching pairs
  // of hero_id and skill_id.
  for (const { hero_id } of start[HERO].hero_jihuo)
    for (const special of [26, 27])
      if (!other_entry.some((row) => row.hero_id === hero_id && row.skill_id === special))
        say(ENTRY, 'other_entry', `no picture of entry ${special} for hero ${hero_id}`);
};

const suitsAndCardsNameEntries: Rule = ({ start }, say) => {
  const exists = (id: number): boolean => (start[ENTRY].public_entry[id - 1]?.superposition ?? 0) > 0;
  const { dna_skill, dna_all } = start['config/dna_sys_auto'];
  for (const [i, row] of dna_skill.entries())
    for (const column of ['skill_2', 'skill_4', 'skill_5'] as const)
      if (!exists(row[column])) say(at('config/dna_sys_auto', 'dna_skill', i), column, `no entry ${row[column]}`);
  // A suit is found by its dna_id, which has to equal the hero_id of the row here. Rows with
  // hero_id 0 belong to no hero and need no suit.
  for (const [i, row] of dna_all.entries())
    if (row.hero_id !== 0 && !dna_skill.some((suit) => suit.dna_id === row.hero_id))
      say(at('config/dna_sys_auto', 'dna_all', i), 'hero_id', `hero ${row.hero_id} has no suit`);
  // Only the first card is checked. Without one, both columns fall back to id 0, which `exists`
  // refuses, so an empty table is reported as well.
  const [card] = start['config/supply_card_auto'].supply_card;
  for (const column of ['att_skill', 'spe_skill'] as const)
    if (!exists(card?.[column] ?? 0)) say('config/supply_card_auto supply_card[0]', column, 'no such entry');
  // param is read as an entry id only where talent_type is 0; for the other types it is left
  // alone.
  for (const [i, row] of start['config/institute_auto'].talent.entries())
    if (row.talent_type === 0 && start[ENTRY].public_entry[row.param - 1]?.entry_source !== 1)
      say(at('config/institute_auto', 'talent', i), 'param', `entry ${row.param} is not one that research opens`);
};

const weaponsAreWhole: Rule = ({ start }, say) => {
  const { horcruxes_unlock, horcruxes_up, horcruxes_step, horcruxes_skill } = start[WEAPON];
  const { public_entry } = start[ENTRY];
  for (const [i, weapon] of horcruxes_unlock.entries()) {
    const place = at(WEAPON, 'horcruxes_unlock', i);
    // Narrows a section to the rows of this weapon. The type parameter keeps the full row type, so
    // that the callers can still read level, steps or the skill ids.
    const own = <T extends { horcruxes_id: number }>(list: readonly T[]): T[] =>
      list.filter((row) => row.horcruxes_id === weapon.horcruxes_id);
    const ups = new Set(own(horcruxes_up).map((row) => row.level));
    const steps = own(horcruxes_step);
    for (let level = 1; level <= weapon.level_max; level++)
      if (!ups.has(level)) say(place, 'level_max', `no level ${level}`);
    // Steps count from 0, levels from 1: a weapon with step_max 5 needs six rows of
    // horcruxes_step.
    for (let step = 0; step <= weapon.step_max; step++)
      if (!steps.some((row) => row.steps === step)) say(place, 'step_max', `no step ${step}`);
    const skills = own(horcruxes_skill);
    if (skills.length !== 4) say(place, 'horcruxes_id', `improves ${skills.length} entries, not 4`);
    // The link between the sections is horcruxes_skill_id: some step of the same weapon has to
    // carry it as unlock_skill_id, or the improvement could not be reached.
    for (const skill of skills) {
      if (!steps.some((row) => row.unlock_skill_id === skill.horcruxes_skill_id))
        say(place, 'horcruxes_id', `no step opens entry ${skill.horcruxes_skill_id}`);
      // The entry that is replaced and the two improved ones must all belong to the weapon's hero.
      // An id without a row yields undefined and is reported here, too.
      for (const id of [skill.replace_skill_id, skill.horcruxes_skill_id, skill.horcruxes_skill_id2])
        if (public_entry[id - 1]?.hero_id !== weapon.hero_id)
          say(place, 'horcruxes_id', `entry ${id} is another hero’s`);
    }
  }
};

export const heroRules: readonly Rule[] = [
  heroesAreWhole,
  entriesStandWhereTheCodeLooks,
  suitsAndCardsNameEntries,
  weaponsAreWhole,
];
