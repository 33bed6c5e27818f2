import { lost_temple, TempleQuest } from '../../../config/lost_temple';
import { BattleOtherSkillType } from '../../../src/battle/state/startBonuses';
import {
  FULL_STAMINA,
  LostEventType,
  pubOffers,
  TAVERN_RELIC,
  type TempleCell,
} from '../../../src/features/temple/templeRules';
import type { Battle, Step } from '../../role/Feature';
import { gain, Reason } from '../../role/gain';
import { heroes } from '../../role/heroes';
import { Out } from '../../role/Out';
import { Notice, refuse } from '../../role/refuse';
import { Role } from '../../role/Role';
import { unpack } from '../../role/unpack';
import { advance } from './quests';
import { openCell, pass, run, tellRun } from './run';
import { meetMerchant } from './shops';
import { addStamina, partyOf, restAll, staminaOf } from './stamina';

// What happens on the cells of the map.

const RELICS_OFFERED = 3;
/** A second one of these would add nothing. */
const ONLY_ONCE: readonly number[] = [
  BattleOtherSkillType.AddHeroSelect,
  BattleOtherSkillType.LowerMonsterSpeed,
  BattleOtherSkillType.MapAddRow,
];

/** Different ones; the finer a relic, the rarer. */
function drawRelics(role: Role): number[] {
  const { relics } = run(role);
  const stacks = (skillId: number): boolean =>
    !ONLY_ONCE.includes(lost_temple.remains_entry[skillId - 1]?.skill_type ?? 0);
  const pool = lost_temple.remains.filter((row) => stacks(row.skill_id) || !relics.includes(row.remains_id));
  const offer: number[] = [];
  for (let i = 0; i < RELICS_OFFERED; i++) {
    const row = role.weighted(pool, ({ remains_id, color }) => (offer.includes(remains_id) ? 0 : 5 - color));
    if (row) offer.push(row.remains_id);
  }
  return offer;
}

/** Sets up the event of a cell that the line-up has just entered. */
export function enter(role: Role, { event_type, event_id }: TempleCell): void {
  const state = run(role);
  // Nothing ends a visit to a merchant, so the way on is open at once.
  state.passed = event_type === LostEventType.Merchant;
  if (event_type === LostEventType.Merchant) meetMerchant(role, event_id);
  else if (event_type === LostEventType.Relics) state.relicOffer = drawRelics(role);
  else if (event_type === LostEventType.Tavern) {
    state.tavern = event_id;
    state.picks = state.relics.includes(TAVERN_RELIC) ? 2 : 1;
  }
}

export function takeRelic(role: Role, out: Out, place: number): void {
  const { relicOffer, relics } = run(role);
  const relic = relicOffer[place];
  if (!relic) return refuse(out, Notice.Impossible);
  relics.push(relic);
  pass(role, out);
  advance(role, out, TempleQuest.Relic);
}

const BONFIRE: readonly Step[] = [
  (role, out) => {
    const [weakest = 0] = partyOf(role).sort((a, b) => (staminaOf(role, a) ?? 0) - (staminaOf(role, b) ?? 0));
    addStamina(role, out, weakest, FULL_STAMINA);
  },
  (role, out) => restAll(role, out, 1),
  (role) => void (run(role).storedStamina += 2),
];

export function rest(role: Role, out: Out, choice: number): void {
  const act = BONFIRE[choice];
  if (!act || !openCell(role, LostEventType.Bonfire)) return refuse(out, Notice.Impossible);
  act(role, out);
  pass(role, out);
}

const tavernOf = (role: Role) => lost_temple.pub.find((row) => row.event_id === run(role).tavern);

export function hire(role: Role, out: Out, place: number, seen = 0): void {
  const state = run(role);
  const tavern = tavernOf(role);
  const offer = tavern && pubOffers(tavern)[place];
  if (!offer) return refuse(out, Notice.Impossible);
  const heroId = offer.heroid;
  // An advert has brought others since.
  if (seen && seen !== heroId) return refuse(out, Notice.Gone);
  // A helper stands in for the same hero of the player, and must not be the weaker one.
  const known = [...state.hired, ...heroes(role).list].filter((hero) => hero.heroId === heroId);
  const heroLevel = Math.max(offer.heroLevel, ...known.map((hero) => hero.heroLevel));
  state.hired = [...state.hired.filter((hero) => hero.heroId !== heroId), { heroId, heroLevel, energy: FULL_STAMINA }];
  state.picks -= 1;
  if (state.picks > 0) tellRun(role, out);
  else pass(role, out);
  advance(role, out, TempleQuest.Hire);
}

/** Other heroes of the same level. */
export function changeTavern(role: Role, out: Out): void {
  const now = tavernOf(role);
  const next = role.weighted(lost_temple.pub, (row) => Number(row !== now && row.hero_level1 === now?.hero_level1));
  if (!next) return refuse(out, Notice.Impossible);
  run(role).tavern = next.event_id;
  tellRun(role, out);
}

export function openEndBox(role: Role, out: Out): void {
  const cell = openCell(role, LostEventType.EndBox);
  const box = lost_temple.end_box.find((row) => row.event_id === cell?.event_id);
  if (!box) return refuse(out, Notice.Impossible);
  gain(role, out, box.item, Reason.Common);
  pass(role, out);
  advance(role, out, TempleQuest.Storey);
}

function battleOf(role: Role) {
  const cell = openCell(role, LostEventType.Battle);
  return lost_temple.temple_battle.find((row) => row.event_id === cell?.event_id);
}

export const templeBattle: Battle = {
  energy: 0,
  isOpen: (role, stage) => battleOf(role)?.barrier_id === stage && run(role).lineUp.every((id) => staminaOf(role, id)),
  /** Only a win tires the heroes: a lost battle can be tried again. */
  settle(role, { win }, out) {
    if (!win) return [];
    // The report names the very gene that a boss gives.
    const rewards = unpack(role, battleOf(role)?.item ?? []);
    for (const id of run(role).lineUp) addStamina(role, out, id, -1);
    gain(role, out, rewards);
    pass(role, out);
    advance(role, out, TempleQuest.Win);
    return rewards;
  },
};
