import { numbers } from '../../../../config/row';
import { InstituteTalentType } from '../../../battle/state/startBonuses';
import type { StartTables } from '../../../core/config/StartTables';
import { Language } from '../../../core/text/Language';
import { LH } from '../../../core/text/LH';
import { FormatTimeLeft, TimeFormatType } from '../../../core/util/TimeFormat';

export type TalentRow = StartTables['CfgInstitute']['talent'][number];

/** The talents of one line of the tree. */
export interface InstituteLineData {
  readonly datas: InstituteItemData[];
}

/** What a talent asks of the institute. */
interface Institute {
  GetItemData(id: number): InstituteItemData | undefined;
  GetItemLevel(id: number): number;
  GetLevelCfg(id: number, level: number): TalentRow | undefined;
  GetBonus(type: InstituteTalentType): number;
}

/** One talent: its rows by level, and its place in the tree. */
export class InstituteItemData {
  readonly rows: TalentRow[];
  readonly conditionIds: readonly number[];
  readonly childs: InstituteItemData[] = [];

  constructor(
    /** The row of level 1. */
    readonly vo: TalentRow,
    readonly parentData: InstituteLineData,
    private readonly institute: Institute,
  ) {
    this.rows = [vo];
    this.conditionIds = numbers(vo.talent_id_front);
  }

  get id(): number {
    return this.vo.talent_id;
  }

  get lineId(): number {
    return this.vo.line_id;
  }

  /** One of seven slots: the talents of a line stand two apart, around slot 3. */
  get posIndex(): number {
    const { datas } = this.parentData;
    return 2 * datas.indexOf(this) + 4 - datas.length;
  }

  get fullLevel(): number {
    return Math.max(...this.rows.map((row) => row.level));
  }

  get level(): number {
    return Math.min(this.institute.GetItemLevel(this.id), this.fullLevel);
  }

  IsFullLevel(): boolean {
    return this.level >= this.fullLevel;
  }

  IsActive(): boolean {
    return this.level > 0;
  }

  /** All that must come before it is at full level. */
  IsCanCtrl(): boolean {
    return this.conditionIds.every((id) => this.institute.GetItemData(id)?.IsFullLevel() ?? true);
  }

  GetChilds(): readonly InstituteItemData[] {
    return this.childs;
  }

  LeftLine(): string | undefined {
    return this.lineTo(-1);
  }

  RightLine(): string | undefined {
    return this.lineTo(1);
  }

  Line(): string | undefined {
    return this.lineTo(0);
  }

  LevelCfg(): TalentRow | undefined {
    return this.institute.GetLevelCfg(this.id, this.level);
  }

  /** Of a full talent, its last row. */
  NextLevelCfg(): TalentRow {
    return this.institute.GetLevelCfg(this.id, Math.min(this.level + 1, this.fullLevel)) ?? this.vo;
  }

  get isSkill(): boolean {
    return this.vo.talent_type === InstituteTalentType.Skill;
  }

  GetCurDesc(): string {
    const row = this.LevelCfg() ?? (this.isSkill ? this.NextLevelCfg() : undefined);
    return row ? LH.GetLangCfgStrById(row.describe) : Language.Institute.Text2;
  }

  GetNextDesc(): string {
    return this.IsFullLevel() ? Language.Institute.Text3 : LH.GetLangCfgStrById(this.NextLevelCfg().describe);
  }

  /** Seconds that the next level will take. */
  GetUpTime(): number {
    const saved = this.institute.GetBonus(InstituteTalentType.InstituteTime);
    return Math.round(60 * this.NextLevelCfg().up_time * (1 - saved / 10000));
  }

  GetTimeDesc(): string {
    return FormatTimeLeft(this.GetUpTime(), TimeFormatType.TYPE_TIME_0);
  }

  /** The picture of the line to the first child on a side, or straight below; it is lit once the way is open. */
  private lineTo(side: -1 | 0 | 1): string | undefined {
    const away = this.GetChilds()
      .map((child) => child.posIndex - this.posIndex)
      .find((slots) => Math.sign(slots) === side);
    if (away === undefined) return undefined;
    const shape = side === 0 ? 2 : Math.abs(away) === 1 ? 1 : 3;
    return `${this.IsFullLevel() ? 'Xian' : 'AnXian'}${shape}`;
  }
}
