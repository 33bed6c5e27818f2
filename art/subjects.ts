/*
 * Lists the pictures that the game's start tables ask for, each with a few words on what it shows.
 * `subjects` walks the tables one after the other, and `icons` turns the rows of each into paths
 * under `loader/icon/`; monsters alone get paths of another form. The result is a flat list in
 * which a path can occur more than once, since rows may share an icon. Code that needs one entry
 * per path has to merge them itself.
 */
import { START_DOCUMENTS } from '../config';
import { HEROES } from '../config/hero/roster';
import { ShowType } from '../config/item/row';
import { MONSTERS } from '../config/monster/kinds';

/** A picture that the tables name, and what it shows. */
export interface Subject {
  path: string;
  of: string;
}

const tables = START_DOCUMENTS;

/**
 * Rows whose id is an empty string ask for no picture and are dropped. The test is strict, so a
 * numeric 0 stays and yields a path ending in `/0`. `id` must give the same value that the path
 * ends in, which is why the tasks put `type` before their number.
 */
const icons = <Row>(
  folder: string,
  rows: readonly Row[],
  id: (row: Row) => string | number,
  of: (row: Row) => string,
): Subject[] =>
  rows.filter((row) => id(row) !== '').map((row) => ({ path: `loader/icon/${folder}/${id(row)}`, of: of(row) }));

const ITEMS = ['other', 'debris', 'gift', 'gene', 'random_dna', 'fish'] as const;
/**
 * Each hero is listed once under each of these folders, with the same id and the same look.
 */
const PORTRAITS = ['hero_small', 'hero_big', 'hero_main', 'hero_drawing'] as const;

/** Everything that must have a picture before the game can show its tables. */
export function subjects(): Subject[] {
  // A hero's piece shows the hero.
  const items = ITEMS.flatMap((name) => Object.values(tables[`config/item/${name}_auto`])).filter(
    (row) => row.show_type !== ShowType.HeroPiece,
  );
  // Both lists in it fill the folder `skill`, but the public entries count only when their
  // `superposition` is above 0, while the others are all taken.
  const entries = tables['config/entry_auto'];
  const offers = tables['config/barrier_pack_auto'].pack_set;
  return [
    ...icons(
      'item',
      items,
      (row) => row.icon_id,
      (row) => row.name,
    ),
    ...icons(
      'role',
      tables['config/hero_auto'].battle_info,
      (row) => row.res_id,
      (row) => row.name,
    ),
    ...PORTRAITS.flatMap((folder) =>
      icons(
        folder,
        HEROES,
        (hero) => hero.id,
        (hero) => hero.look,
      ),
    ),
    ...icons(
      'skill',
      entries.public_entry.filter((row) => row.superposition > 0),
      (row) => row.icon_res_id,
      (row) => row.word,
    ),
    ...icons(
      'skill',
      entries.other_entry,
      (row) => row.icon_res_id,
      (row) => `hero ${row.hero_id} grows`,
    ),
    ...icons(
      'main_fb',
      tables['config/Barrier_info_auto'].Main_info,
      (row) => row.barrier_icon,
      (row) => row.barrier_name,
    ),
    ...icons(
      'act',
      tables['config/activity_main_auto'].main_activity,
      (row) => row.icon,
      (row) => row.name,
    ),
    ...icons(
      'task',
      tables['config/daily_mission_auto'].missions,
      (row) => `type${row.condition_type}`,
      (row) => row.missions_word,
    ),
    ...icons(
      'growpack',
      tables['config/grow_pack_auto'].gift_configure,
      (row) => row.res_id1,
      () => 'a growth gift',
    ),
    ...icons(
      'shop_gift',
      offers,
      (row) => row.res_id1,
      (row) => `the offer of stage ${row.unlock_barrier}`,
    ),
    ...icons(
      'yiwu',
      tables['config/lost_temple_auto'].remains,
      (row) => row.remains_id,
      (row) => row.remains_name,
    ),
    ...icons(
      'head',
      tables['config/Player_level_auto'].head,
      (row) => row.res_id,
      (row) => row.describe,
    ),
    ...icons(
      'head_icon',
      tables['config/Player_level_auto'].head_icon,
      (row) => row.head_id,
      () => 'a face',
    ),
    ...icons(
      'hero_sy',
      tables['config/hero_trial_auto'].trial,
      (row) => row.res_id,
      (row) => `the trial of hero ${row.hero_id}`,
    ),
    ...icons(
      'arena',
      tables['config/arena_auto'].rank,
      (row) => row.rank_icon,
      (row) => row.rank_describe,
    ),
    ...icons(
      'hunqi',
      tables['config/Horcruxes_auto'].horcruxes_unlock,
      (row) => row.res_id,
      (row) => row.horcruxes_name,
    ),
    ...MONSTERS.map((kind) => ({ path: `zombie/head${kind.id}`, of: `${kind.en} with ${kind.look.wears}` })),
  ];
}
