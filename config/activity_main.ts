/** The entries on both sides of the home screen, and in its two collections. */
export interface ActivityMainRow {
  /** The activity that must run; 0: none. */
  act_id: number;
  mod_key: number;
  /** 0: on the home screen; else the collection that holds it. */
  gather_icon: number;
  /** 1 left, 2 right, 0 in a collection. */
  icon_location: number;
  is_open: number;
  /** A collection's number. */
  param: number;
  /** Where an unlock notice flies: 1 right, 2 left, 3 down. */
  type: number;
  icon: string;
  /** A looping animation in place of the icon. */
  over_special_effect_id: string;
  name: string;
}

export interface ActivityMainTable {
  main_activity: ActivityMainRow[];
}

const GIFTS = 1;
const EVENTS = 2;
const LEFT = 1;
const RIGHT = 2;

type Source = readonly [act: number, key: number, icon: string, name: string];

const left: readonly Source[] = [
  [0, 100000, 'supply_card', 'Supply card'],
  [0, 53000, 'growth_fund', 'Growth fund'],
  [0, 52000, 'idle_returns', 'Idle returns'],
  [0, 54000, 'seven_days', 'Seven happy days'],
  [0, 70002, 'events', 'Events'],
  [2054, 7000, 'round_pass', 'Round pass'],
  [0, 15000, 'gene_tasks', 'Gene tasks'],
];
const right: readonly Source[] = [
  [0, 57000, 'first_charge', 'First recharge'],
  [0, 50000, 'saving_pot', 'Saving pot'],
  [0, 70001, 'gifts', 'Offers'],
  [2075, 120000, 'hero_draw', 'Hero draw'],
  [2077, 115000, 'arena', 'Arena'],
  [0, 114000, 'fishing', 'Fishing'],
  [0, 130000, 'weapon_festival', 'Weapon festival'],
  [0, 66000, 'questionnaire', 'Questionnaire'],
  [0, 119000, 'add_desktop', 'Add to desktop'],
  [0, 5002, 'game_club', 'Game club'],
];
const gifts: readonly Source[] = [
  [2051, 56000, 'new_pack', 'Newcomer pack'],
  [2052, 51000, 'growth_gift', 'Growth gift'],
  [0, 12000, 'no_adverts', 'No adverts'],
  [2063, 63000, 'seven_days_pack', 'Seven-day packs'],
  [2065, 60000, 'recharge', 'Recharge rewards'],
  [2064, 65000, 'gene_gift', 'Gene starter gift'],
  [2068, 110000, 'gene_offer', 'Gene offer'],
  [2055, 102000, 'festival_gift', 'Festival gifts'],
];
const events: readonly Source[] = [
  [2056, 101000, 'festival', 'Garden festival'],
  [2061, 106000, 'backyard', 'Backyard exploration'],
  [0, 27000, 'hero_trial', 'Hero trials'],
  [2072, 113000, 'planting_day', 'Planting day'],
  [2049, 13000, 'invite', 'Invite friends'],
];

const COLLECTIONS: Readonly<Record<number, number>> = { 70001: GIFTS, 70002: EVENTS };

const entries = (sources: readonly Source[], gather_icon: number, icon_location: number): ActivityMainRow[] =>
  sources.map(([act_id, mod_key, icon, name]) => ({
    act_id,
    mod_key,
    gather_icon,
    icon_location,
    is_open: 1,
    param: COLLECTIONS[mod_key] ?? 0,
    type: icon_location === LEFT ? 2 : icon_location === RIGHT ? 1 : 0,
    icon,
    over_special_effect_id: '',
    name,
  }));

export const activity_main: ActivityMainTable = {
  main_activity: [
    ...entries(left, 0, LEFT),
    ...entries(right, 0, RIGHT),
    ...entries(gifts, GIFTS, 0),
    ...entries(events, EVENTS, 0),
  ],
};
