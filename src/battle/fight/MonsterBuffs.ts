import { MonsterBUffTypeMap } from '../state/battleClasses';
import { MonsterObjBuffType } from '../state/BattleEnums';
import type { MonsterBuffData } from '../state/buffs';
import type { MonsterObj } from './MonsterObj';
import { MonterBuff } from './MonterBuff';

const PLAIN = 0xffffff;
/** What colours a monster, the strongest first. */
const TINTS: readonly (readonly [MonsterObjBuffType, number])[] = [
  [MonsterObjBuffType.BingDong, 0x7cc4ff],
  [MonsterObjBuffType.KonJu, 0xc79bff],
  [MonsterObjBuffType.MeiHuo, 0xffa8d4],
  // Orange would turn their skin brown; the flames tell enough.
  [MonsterObjBuffType.ZhuoShao, 0xfff4c0],
  [MonsterObjBuffType.ZhongDu, 0xa6ee6a],
  [MonsterObjBuffType.FuBai, 0xc3d45a],
  [MonsterObjBuffType.JianSu, 0xa8d0ff],
];

/** The buffs of one monster, one for each kind. */
export class MonsterBuffs {
  private readonly map = new Map<MonsterObjBuffType, MonterBuff>();
  private readonly resistances = new Map<number, number>();

  constructor(private readonly monster: MonsterObj) {}

  get size(): number {
    return this.map.size;
  }

  has(kind: MonsterObjBuffType): boolean {
    return this.map.has(kind);
  }

  get(kind: MonsterObjBuffType): MonterBuff | undefined {
    return this.map.get(kind);
  }

  kinds(): Iterable<MonsterObjBuffType> {
    return this.map.keys();
  }

  get tint(): number {
    if (this.map.size === 0) return PLAIN;
    return TINTS.find(([kind]) => this.map.has(kind))?.[1] ?? PLAIN;
  }

  /** "kind,value|kind,value": so much of such a buff's time falls away, per 10000. */
  setResistances(text: string | number): void {
    this.resistances.clear();
    if (!text) return;
    for (const pair of String(text).split('|')) {
      const [kind, value] = pair.split(',').map(Number);
      if (kind) this.resistances.set(kind, (value ?? 0) / 10000);
    }
  }

  add(entry: MonsterBuffData): void {
    if (!this.resist(entry)) return;
    this.buffOf(entry.buffType)?.Add(entry);
  }

  /** In place of what heroes of the same kind have given before. */
  renew(entry: MonsterBuffData): void {
    if (!this.resist(entry)) return;
    this.buffOf(entry.buffType)?.Renew(entry);
  }

  remove(buff: MonterBuff): void {
    if (this.map.get(buff.buffType) !== buff) return;
    this.map.delete(buff.buffType);
    buff.RemoveCallback();
    buff.Delete();
  }

  clear(): void {
    for (const buff of [...this.map.values()]) this.remove(buff);
  }

  /** False when nothing is left of its time. */
  private resist(entry: MonsterBuffData): boolean {
    const time = entry.time ?? MonterBuff.DefaultTime;
    entry.time = time - time * (this.resistances.get(entry.buffType) ?? 0);
    return entry.time > 0;
  }

  private buffOf(kind: MonsterObjBuffType): MonterBuff | undefined {
    const held = this.map.get(kind);
    if (held) return held;
    const Type = MonsterBUffTypeMap.get(kind);
    if (!Type) return undefined;
    const buff = new Type();
    buff.monster = this.monster;
    buff.buffType = kind;
    this.map.set(kind, buff);
    buff.Start();
    return buff;
  }
}
