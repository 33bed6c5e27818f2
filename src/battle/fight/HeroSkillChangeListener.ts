import { HandleCollector } from '../../core/base/HandleCollector';
import { SMDHandle } from '../../core/base/SMDHandle';
import { BattleData } from '../state/BattleData';
import { type BattleObjTag, BattleState } from '../state/BattleEnums';

type Told = (id: number, before: number, now: number) => void;

/** Tells a plant during the fight that its side owns an entry more often than before. */
export class HeroSkillChangeListener {
  private readonly skillChangeFuncs = new Map<number, Told>();
  /** How often each was owned when it was last looked at. */
  private readonly skillCountRec = new Map<number, number>();
  private readonly handleCollector = HandleCollector.Create();

  constructor(readonly tag: BattleObjTag) {
    const battleInfo = BattleData.Inst().GetBattleInfo(tag);
    this.handleCollector.Add(SMDHandle.Create(battleInfo, () => this.look(), 'skillListMap'));
  }

  AddLinsten(id: number, callback: Told): void {
    this.skillChangeFuncs.set(id, callback);
    const data = BattleData.Inst();
    if (data.IsHasSkill(id, this.tag)) this.skillCountRec.set(id, this.count(id));
  }

  Detroy(): void {
    HandleCollector.Destory(this.handleCollector);
  }

  /** A change outside the fight is told at the next one within a fight. */
  private look(): void {
    const data = BattleData.Inst();
    if (data.GetBattleInfo(this.tag).GetBattleState() !== BattleState.Figth) return;
    for (const [id, callback] of this.skillChangeFuncs) {
      if (!data.IsHasSkill(id, this.tag)) continue;
      const before = this.skillCountRec.get(id) ?? 0;
      const now = this.count(id);
      if (before === now) continue;
      this.skillCountRec.set(id, now);
      callback(id, before, now);
    }
  }

  private count(id: number): number {
    const data = BattleData.Inst();
    return data.GetSkillCount(data.GetSkillCfg(id), this.tag);
  }
}
