import { HEROES } from '../../config/hero/roster';
import { ItemId, pieceOf } from '../../config/ids';
import { SceneType } from '../../src/core/enums/Battle';
import type { Fought } from './fighters';
import { type Day, HABITS, OVERNIGHT } from './live';

export const HEADING =
  'day stage level  min heroes    gold  line-up (hero:level, genes, weapon)       battles (- lost)';

const column = (value: number, width: number): string => String(Math.round(value)).padStart(width);

function battleOf({ type, stage, won, round }: Fought): string {
  const name = type === SceneType.Main ? String(stage) : SceneType[type];
  return won ? name : `-${name}(${round})`;
}

export function lineOf({ day, stage, level, battles, heroes, gold, lineUp }: Day): string {
  const minutes = battles.reduce((sum, { seconds }) => sum + seconds / 60, 0);
  const team = lineUp.map(
    (one) => `${one.id}:${one.level}${one.genes ? `g${one.genes}` : ''}${one.weapon ? `w${one.weapon}` : ''}`,
  );
  const numbers = [
    column(day, 3),
    column(stage, 5),
    column(level, 5),
    column(minutes, 4),
    column(heroes, 6),
    column(gold, 7),
  ];
  return `${numbers.join(' ')}  ${team.join(' ').padEnd(41)} ${battles.map(battleOf).join(' ')}`;
}

const PIECES = HEROES.map(({ id }) => pieceOf(id));

/** For each habit: on how many days it found something to do, and what came of it in all. */
export function ledgerOf(days: readonly Day[]): string[] {
  const rows = [OVERNIGHT, ...Object.keys(HABITS)].map((name) => {
    const changes = days.map(({ ledger }) => ledger[name]).filter((change) => change !== undefined);
    const sum = (...ids: number[]): number =>
      changes.flatMap((change) => ids.map((id) => change[id] ?? 0)).reduce((all, one) => all + one, 0);
    const numbers = [changes.length, sum(ItemId.Gold), sum(ItemId.Diamond), sum(...PIECES)];
    return name.padEnd(12) + numbers.map((one) => column(one, 10)).join('');
  });
  return ['habit'.padEnd(12) + ['days', 'gold', 'diamonds', 'pieces'].map((one) => one.padStart(10)).join(''), ...rows];
}

/** The day on which a stage was passed; one after the last if it never was. */
export const dayOf = (days: readonly Day[], stage: number): number =>
  days.find((one) => one.stage >= stage)?.day ?? days.length + 1;

/** The most days on which the player has fought at one stage, the day of the win among them. */
export function longestStay(days: readonly Day[]): number {
  const stages = days.flatMap(({ battles }) => [
    ...new Set(battles.filter(({ type }) => type === SceneType.Main).map(({ stage }) => stage)),
  ]);
  return Math.max(...stages.map((stage) => stages.filter((one) => one === stage).length));
}
