/*
 * Keeps the institute's last message from the server and answers questions about talents by
 * joining it with the config table. The tree is built from the table on first use and then kept;
 * its talents hold no levels but ask this object for them, so a new message needs no rebuilding.
 * Views watch `dataInfo` and redraw when its `info` changes. Bonuses, reminders and the battle's
 * talents are worked out anew at each call.
 */
import { PB_SCInstituteInfo } from '#proto';
import { InstituteTalentType } from '../../../battle/state/startBonuses';
import { CreateSMD, smartdata, SMDTriggerNotify } from '../../../core/base/SmartData';
import { Cfg } from '../../../core/config/Cfg';
import { isModOpen } from '../../../core/mod/FunOpen';
import { Mod } from '../../../core/mod/Mod';
import { isHeld } from '../../../core/model/BagData';
import { DataBase } from '../../../core/net/DataBase';
import { InstituteItemData, type InstituteLineData, type TalentRow } from './InstituteItemData';

const FIRST_TALENT = 1;

class InstituteInfo {
  @smartdata info: PB_SCInstituteInfo | undefined = undefined;
}

interface Tree {
  readonly talents: Map<number, InstituteItemData>;
  readonly lines: InstituteLineData[];
}

/** The tree of talents, how far each has been researched, and the research that runs. */
export class InstituteData extends DataBase {
  readonly dataInfo = CreateSMD(InstituteInfo);
  private selData: InstituteItemData | undefined;
  private built: Tree | undefined;

  SetDataInfo(info: PB_SCInstituteInfo | undefined): void {
    this.dataInfo.info = info;
  }

  GetDataInfo(): PB_SCInstituteInfo | undefined {
    return this.dataInfo.info;
  }

  /**
   * The selection is not a watched field, so whoever changes it calls this to make the views draw
   * again.
   */
  FlushInfo(): void {
    SMDTriggerNotify(this.dataInfo, 'info');
  }

  get Lines(): readonly InstituteLineData[] {
    return this.tree.lines;
  }

  GetItemData(id: number): InstituteItemData | undefined {
    return this.tree.talents.get(id);
  }

  GetSelData(): InstituteItemData | undefined {
    return this.selData ?? this.GetItemData(FIRST_TALENT);
  }

  SetSelData(talent: InstituteItemData | undefined): void {
    this.selData = talent;
  }

  GetItemLevel(id: number): number {
    return this.GetDataInfo()?.talentLevel[id] ?? 0;
  }

  /** When the running research ends; 0 while there is none. */
  GetTimestamp(): number {
    return this.GetDataInfo()?.upTalentTime ?? 0;
  }

  /** The talent that is being researched, or else the next one to be. */
  GetInstitutingId(): number {
    const info = this.GetDataInfo();
    if (!info) return FIRST_TALENT;
    if (info.upTalentTime > 0) return info.upTalentId;
    // Goes line by line and takes the first talent below full level, without looking at what it
    // depends on. When all are full, the last one researched is returned, or the first talent if
    // there was none.
    const next = this.Lines.flatMap(({ datas }) => datas).find((talent) => !talent.IsFullLevel());
    return next?.id ?? (info.upTalentId || FIRST_TALENT);
  }

  GetLevelCfg(id: number, level: number): TalentRow | undefined {
    return this.GetItemData(id)?.rows.find((row) => row.level === level);
  }

  /** The rows of all talents at the levels reached; none while the institute is closed. */
  GetAllActiveCfg(type?: InstituteTalentType): TalentRow[] {
    if (!isOpen()) return [];
    // A talent at level 0 has no row and drops out here.
    const rows = [...this.tree.talents.values()].flatMap((talent) => talent.LevelCfg() ?? []);
    return type === undefined ? rows : rows.filter((row) => row.talent_type === type);
  }

  /** What the talents of a type give together. */
  GetBonus(type: InstituteTalentType): number {
    // Two rows with `param` 300 and 200 give 500; for the research time that is 500 of 10000, so
    // 600 seconds become 570.
    return this.GetAllActiveCfg(type).reduce((sum, row) => sum + row.param, 0);
  }

  /** -1 at full level, else whether the next level can be paid. */
  GetStuffState(talent: InstituteItemData): -1 | 0 | 1 {
    if (talent.IsFullLevel()) return -1;
    // Just the first cost counts, and a level without a cost can be paid.
    const [cost] = talent.NextLevelCfg().up_item;
    return cost && !isHeld(cost) ? 0 : 1;
  }

  GetRemindNum(): number {
    // One research runs at a time, so there is nothing to remind of until it ends.
    if (!isOpen() || this.GetTimestamp() > 0) return 0;
    const talent = this.GetItemData(this.GetInstitutingId());
    return talent && this.GetStuffState(talent) === 1 ? 1 : 0;
  }

  GetCfgBySkillId(skillId: number): TalentRow | undefined {
    return Cfg.CfgInstitute?.talent.find(
      (row) => row.talent_type === InstituteTalentType.Skill && row.param === skillId,
    );
  }

  /** Research has opened this battle entry. */
  IsActiveSkillId(skillId: number): boolean {
    const row = this.GetCfgBySkillId(skillId);
    return row !== undefined && this.GetItemLevel(row.talent_id) > 0;
  }

  /**
   * The tree stays, since it comes from the config and not from the player's state.
   */
  override onSwitch(): void {
    this.selData = undefined;
    this.SetDataInfo(undefined);
  }

  private get tree(): Tree {
    const rows = Cfg.CfgInstitute?.talent;
    // A tree grown before the config is there is not kept, or it would stay empty for good.
    return rows ? (this.built ??= this.grow(rows)) : this.grow([]);
  }

  private grow(rows: readonly TalentRow[]): Tree {
    const talents = new Map<number, InstituteItemData>();
    const lines: InstituteLineData[] = [];
    for (const row of rows) {
      // The row of level 1 makes the talent and must come before its higher levels in the table; a
      // higher row that comes first finds no talent and is dropped.
      if (row.level > 1) {
        talents.get(row.talent_id)?.rows.push(row);
        continue;
      }
      // Line ids begin at 1. An id that no row uses leaves a hole in the array.
      const line = (lines[row.line_id - 1] ??= { datas: [] });
      const talent = new InstituteItemData(row, line, this);
      line.datas.push(talent);
      talents.set(talent.id, talent);
    }
    // Needs a pass of its own, because a talent may stand in the table before one it depends on.
    for (const talent of talents.values()) for (const id of talent.conditionIds) talents.get(id)?.childs.push(talent);
    return { talents, lines };
  }
}

const isOpen = (): boolean => isModOpen(Mod.Institute.View);
