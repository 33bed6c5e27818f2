import { MonsterType } from '../../src/core/enums/Battle';
import { EntryGroup } from '../entry';
import { gardenAfter } from '../gardens';
import { kindOf, type MonsterKind } from '../monster/kinds';
import { monsterRow } from '../monster/page';
import { list, range } from '../row';
import { catchingUp } from './later';
import { crowd, GRADES, NEW_GARDEN, RHYTHM, ROUND_SECONDS, STEPS, toughness, zombieHp } from './strength';
import type { RoundRow, SkillRow, SpecialCellRow, StageRow, WaveTable } from './table';

export interface WaveSource {
  id: number;
  /** Strength, on the scale of the main stages. */
  level: number;
  /** The rounds of each garden. */
  gardens: readonly number[];
  /** The background of the first garden; the next ones follow. */
  scene: number;
  /** Kinds that appear, the plain ones first. */
  kinds: readonly number[];
  elites?: readonly number[] | undefined;
  /** Comes in the last round. */
  boss?: number | undefined;
  /** Its grade; the others' are those of the round. */
  bossGrade?: number | undefined;
  cells?: SpecialCellRow[] | undefined;
  /** A factor on the health of all. */
  health?: number | undefined;
  /** A factor on how many come. */
  crowd?: number | undefined;
  /** One that grows from 1 in the first round to this in the last. */
  rise?: number | undefined;
  /** How far the last round comes towards the full strength; 1 unless given. */
  peak?: number | undefined;
  /** How long the zombies of a round keep coming. */
  seconds?: number | undefined;
  /** So many times as many plain zombies, each so much weaker. The slow ones set out first, so that none comes alone. */
  dense?: number | undefined;
  /** Control rows that plain waves take in turn. */
  ways?: readonly number[] | undefined;
  /** Round → the kind that comes alone. */
  hordes?: Readonly<Record<number, number>> | undefined;
  steps?: { first: number; later: number };
}

const EXP = { [MonsterType.Normal]: 100, [MonsterType.JingYing]: 200, [MonsterType.Boss]: 200 } as const;

/** Zombies numbered as a wave table wants them: by their place in its own page, where each grade has a row. */
class Page {
  private readonly members: { kind: MonsterKind; grade: number; skills: string }[] = [];
  readonly skills: SkillRow[] = [];

  idOf(id: number, grade = 0): number {
    const place = this.members.findIndex((one) => one.kind.id === id && one.grade === grade);
    if (place >= 0) return place + 1;
    const member = { kind: kindOf(id), grade, skills: '' };
    this.members.push(member);
    const own = this.members.length;
    member.skills = list(...(member.kind.skills ?? []).map((skill) => this.addSkill(skill, grade)));
    return own;
  }

  private addSkill(skill: NonNullable<MonsterKind['skills']>[number], grade: number): number {
    const { summon, parm = {} } = skill;
    const row: SkillRow = {
      skill_id: 0,
      skill_type: skill.type,
      parm1: skill.every ?? '',
      parm2: summon === undefined ? (parm[2] ?? '') : this.idOf(summon.kind, grade),
      parm3: summon?.count ?? parm[3] ?? '',
      parm4: summon === undefined ? '' : 1,
      parm5: summon?.exp ?? '',
      parm6: summon?.gap ?? '',
      parm7: parm[7] ?? '',
      parm8: '',
    };
    this.skills.push(row);
    row.skill_id = this.skills.length;
    return row.skill_id;
  }

  rows({ level, health: factor = 1, dense = 1 }: WaveSource) {
    const health = zombieHp(level) * catchingUp(level) * factor;
    return this.members.map(({ kind, grade, skills }, i) => {
      const own = kind.hp / (kind.type === MonsterType.Normal ? dense : 1);
      const row = monsterRow(kind, i + 1, Math.round(health * own * toughness(level, grade)), skills);
      // Who has been introduced before is not introduced again.
      const isKnown = this.members.findIndex((one) => one.kind === kind) < i;
      return isKnown ? { ...row, describe_type: '' as const } : row;
    });
  }
}

/** Control rows for a plain wave: the whole width, then the middle, the halves and the edges. */
const WIDTHS = [1, 1, 2, 1, 8, 1, 9, 1, 10] as const;

function roundRows(source: WaveSource, page: Page, round: number, rounds: number, isFirst: boolean): RoundRow[] {
  const steps = source.steps ?? STEPS;
  const part = rounds === 1 ? 1 : (round - 1) / (rounds - 1);
  const strength = part * (source.peak ?? 1);
  const grade = Math.floor(strength * GRADES);
  const grades = { [MonsterType.Normal]: grade, [MonsterType.JingYing]: 0, [MonsterType.Boss]: source.bossGrade ?? 0 };
  const last = round === rounds;
  // Only some heroes have come along into a new garden.
  const swell = isFirst ? NEW_GARDEN : (RHYTHM[(round - 1) % RHYTHM.length] ?? 1);
  const { crowd: factor = 1, rise = 1, dense } = source;
  const plain = crowd(source.level, strength) * factor * (1 + (rise - 1) * part);
  let budget = plain * swell;
  const rows: RoundRow[] = [];
  const ways = source.ways ?? WIDTHS;
  const add = (kind: MonsterKind, count: number, wait: number): void => {
    const width = ways[(round * 3 + rows.length) % ways.length] ?? 1;
    rows.push({
      round_id: round,
      out_time: wait,
      out_speed: 0.5,
      monster_id: page.idOf(kind.id, grades[kind.type]),
      monster_exp: EXP[kind.type],
      monster_num: count,
      ctrl_type: kind.type === MonsterType.Boss ? 1 : (kind.ctrl?.[0] ?? width),
      initia_steps: isFirst ? steps.first : steps.later,
    });
  };

  // New kinds join one after the other, so that each is met alone first.
  const horde = source.hordes?.[round];
  const known = horde
    ? [horde]
    : source.kinds.slice(0, Math.max(1, Math.ceil(source.kinds.length * Math.min(1, 0.35 + part))));
  const guests: MonsterKind[] = [];
  if (last && source.boss !== undefined) guests.push(kindOf(source.boss));
  const elites = source.elites ?? [];
  const elite = elites[round % Math.max(1, elites.length)];
  if (elite !== undefined && round > 3 && (last ? source.boss === undefined : round % 5 === 0))
    guests.push(kindOf(elite));
  for (const guest of guests) budget -= guest.hp * 0.6;
  budget = Math.max(budget, plain * 0.45);

  const groups = Math.min(8, 2 + Math.floor(budget / 6));
  const wait = Math.round(((source.seconds ?? ROUND_SECONDS) / groups) * 10) / 10;
  const share = budget / groups;
  // The strongest known kinds close a round.
  const order = range(0, groups - 1).map((i) =>
    kindOf(known[i === groups - 1 ? known.length - 1 : (round - 1 + i) % known.length] ?? 1),
  );
  if (dense) order.sort((a, b) => a.speed[0] - b.speed[0]);
  for (const [i, kind] of order.entries()) {
    add(kind, Math.max(1, Math.round((share * (dense ?? 1)) / kind.hp)), i === 0 ? 0.8 : wait);
    if (i === (dense ? 0 : Math.floor(groups / 2))) for (const guest of guests) add(guest, 1, 1);
  }
  return rows;
}

/** One more offer for about every round's worth of experience. */
function levels(rounds: readonly RoundRow[][]): WaveTable['battle_level'] {
  return rounds.map((rows, battle_level) => {
    const exp = rows.reduce((sum, row) => sum + row.monster_exp * row.monster_num, 0);
    return { battle_level, battle_exp: Math.max(300, Math.round((exp * 0.85) / 50) * 50) };
  });
}

export function buildWaves(source: WaveSource): WaveTable {
  const page = new Page();
  const total = source.gardens.reduce((sum, rounds) => sum + rounds, 0);
  const gardens: number[][] = [];
  for (const count of source.gardens) {
    const first = (gardens.at(-1)?.at(-1) ?? 0) + 1;
    gardens.push(range(first, first + count - 1));
  }
  const rounds = gardens.flatMap((ids) => ids.map((round, i) => roundRows(source, page, round, total, i === 0)));
  const stage = gardens.map((ids, i): StageRow => {
    return {
      stage_id: i + 1,
      round_id: list(...ids),
      res_id: gardenAfter(source.scene, i),
      public_entry_id: EntryGroup.LevelUp,
      win_entry_id: EntryGroup.Win,
      green_entry_id: EntryGroup.GreenBox,
      blue_entry_id: EntryGroup.BlueBox,
      purple_entry_id: EntryGroup.PurpleBox,
    };
  });
  return {
    round: rounds.flat(),
    stage,
    barrier: stage.map(({ stage_id }, stage_seq) => ({ stage_seq, stage_id })),
    battle_level: levels(rounds),
    other: [{ barrier_id: source.id }],
    monster_page: page.rows(source),
    monster_skill: page.skills,
    ...(source.cells === undefined ? {} : { spe_block: source.cells }),
  };
}
