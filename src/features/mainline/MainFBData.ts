import { type PB_DailyChallengeInfo, PB_MainFBInfo, PB_MainFBNode } from '#proto';
import { CreateSMD, flip, smartdata } from '../../core/base/SmartData';
import { Cfg } from '../../core/config/Cfg';
import { HeroDataModel } from '../../core/model/HeroDataModel';
import { bit } from '../../core/util/bit';
import { type BossRow, MainFBTables, type MissionRow } from './MainFBTables';

/** What the server has said; a switch begins a new one. */
class MainFBResultData {
  /** All stages that have been entered; absent until the first message. */
  Info: PB_MainFBInfo | undefined;
  DailyChallengeInfo: PB_DailyChallengeInfo | undefined;
}

class MainFBFlushData {
  @smartdata FlushInfo = false;
  @smartdata FlushDailyChallengeInfo = false;
  SelId = -1;
}

/** What a mission's progress is measured by; the first two kinds are done or not. */
const NEEDED: Readonly<Record<number, (mission: MissionRow) => number>> = {
  1: () => 1,
  2: () => 1,
  3: (mission) => mission.pram2,
  4: (mission) => mission.pram1,
  5: (mission) => mission.pram1,
};

const SLOTS = [1, 2, 3] as const;
/** The missions of a day's challenge count from 1. */
export type MissionSlot = (typeof SLOTS)[number];

/** The stages of the main line as the player has left them, and today's challenge. */
export class MainFBData extends MainFBTables {
  readonly FlushData = CreateSMD(MainFBFlushData);
  ResultData = new MainFBResultData();

  /** The message names only stages that have changed; the other two values are always in it. */
  SetMainFBInfo({ fbList, energyBuyCount, adReward }: PB_MainFBInfo): void {
    const info = (this.ResultData.Info ??= PB_MainFBInfo.create());
    for (const node of fbList) {
      const at = info.fbList.findIndex(({ level }) => level === node.level);
      if (at < 0) info.fbList.push(node);
      else info.fbList[at] = node;
    }
    Object.assign(info, { energyBuyCount, adReward });
    flip(this.FlushData, 'FlushInfo');
  }

  SetDailyChallengeInfo(message: PB_DailyChallengeInfo): void {
    this.ResultData.DailyChallengeInfo = message;
    flip(this.FlushData, 'FlushDailyChallengeInfo');
  }

  get Info(): PB_MainFBInfo | undefined {
    return this.ResultData.Info;
  }

  get InfoFbList(): readonly PB_MainFBNode[] {
    return this.Info?.fbList ?? [];
  }

  /** How often stamina was bought today. */
  get InfoEnergyBuyCount(): number {
    return this.Info?.energyBuyCount ?? 0;
  }

  /** The next battle pays more, for an advert. */
  get InfoAdReward(): boolean {
    return this.Info?.adReward ?? false;
  }

  /** The stage that the home screen shows and fights; -1 until it has chosen one. */
  get SelId(): number {
    return this.FlushData.SelId;
  }

  set SelId(stage: number) {
    this.FlushData.SelId = stage;
  }

  /** The stage to begin with: the furthest one, or the next if that one is cleared; -1 before the first message. */
  GetMainTaskShowLevel(): number {
    const furthest = this.InfoFbList.reduce<PB_MainFBNode | undefined>(
      (best, node) => (best && best.level >= node.level ? best : node),
      undefined,
    );
    if (!furthest) return -1;
    const row = this.CfgBarrierInfoMainInfo(furthest.level);
    const goesOn = row && furthest.round >= row.round_max && furthest.level < this.CfgBarrierInfoMainInfoCount;
    return goesOn ? furthest.level + 1 : furthest.level;
  }

  /** What the player has reached in a stage. One that was never entered begins its record here. */
  GetInfoFbInfoByLevel(level: number): PB_MainFBNode | undefined {
    if (level <= 0) return undefined;
    const held = this.InfoFbList.find((node) => node.level === level);
    if (held) return held;
    const node = PB_MainFBNode.create({ level, round: 0, rewardFlag: [false, false, false] });
    this.Info?.fbList.push(node);
    return node;
  }

  /** 1 when a box waits in a stage before the chosen one. */
  get InfoRedLeft(): number {
    return this.InfoFbList.some((node) => node.level < this.SelId && this.hasOpenBox(node)) ? 1 : 0;
  }

  get InfoRedRight(): number {
    return this.InfoFbList.some((node) => node.level > this.SelId && this.hasOpenBox(node)) ? 1 : 0;
  }

  get DailyChallengeInfo(): PB_DailyChallengeInfo | undefined {
    return this.ResultData.DailyChallengeInfo;
  }

  get DailyChallengeInfoBossSeq(): number {
    return this.DailyChallengeInfo?.bossSeq ?? 0;
  }

  get DailyChallengeInfoFetchFlag(): number {
    return this.DailyChallengeInfo?.fetchFlag ?? 0;
  }

  get DailyChallengeInfoMissionProgress(): readonly number[] {
    return this.DailyChallengeInfo?.missionProgress ?? [];
  }

  get DailyChallengeInfoBattleRound(): number {
    return this.DailyChallengeInfo?.battleRound ?? 0;
  }

  /** Without a number, today's. */
  CfgDailyChallengeDataChallengeBossInfo(seq = this.DailyChallengeInfoBossSeq): BossRow | undefined {
    return Cfg.CfgDailyChallengeData?.Challenge_Boss.find((row) => row.seq === seq);
  }

  /** The boss of a stage, on whatever day. */
  GetDailyChallengeBoss(stage: number | undefined): BossRow | undefined {
    return Cfg.CfgDailyChallengeData?.Challenge_Boss.find((row) => row.barrier_id === stage);
  }

  /** The challenge is fought with heroes that are lent for it. */
  GetDailyChallengeHeroList(boss = this.CfgDailyChallengeDataChallengeBossInfo()): HeroDataModel[] {
    if (!boss) return [];
    const heroes = [
      [boss.hero_id1, boss.hero_level1],
      [boss.hero_id2, boss.hero_level2],
      [boss.hero_id3, boss.hero_level3],
      [boss.hero_id4, boss.hero_level4],
    ] as const;
    return heroes.map(([id, level]) => new HeroDataModel(id, level, true));
  }

  GetDailyChallengeGet(slot: MissionSlot, mission: MissionRow): { is_get: boolean; can_get: boolean } {
    const progress = this.DailyChallengeInfoMissionProgress[slot - 1] ?? 0;
    const needed = NEEDED[mission.mission_type]?.(mission) ?? Infinity;
    return { is_get: bit.hasflag(this.DailyChallengeInfoFetchFlag, slot), can_get: progress >= needed };
  }

  /** 1 when a mission of today's challenge is done and not yet paid. */
  GetAllRed(): number {
    const boss = this.CfgDailyChallengeDataChallengeBossInfo();
    const due = SLOTS.some((slot) => {
      const mission = boss && this.CfgDailyChallengeDataChallengesMissionsInfo(boss[`mission_id${slot}`]);
      if (!mission) return false;
      const { is_get, can_get } = this.GetDailyChallengeGet(slot, mission);
      return can_get && !is_get;
    });
    return due ? 1 : 0;
  }

  override onSwitch(): void {
    this.SelId = -1;
    this.ResultData = new MainFBResultData();
    flip(this.FlushData, 'FlushInfo', 'FlushDailyChallengeInfo');
  }

  private hasOpenBox({ level, round, rewardFlag }: PB_MainFBNode): boolean {
    const row = this.CfgBarrierInfoMainInfo(level);
    if (!row) return false;
    const boxes = this.CfgBarrierInfoMainItemInfo(level, row.round_max);
    return boxes.some((box, i) => box.round_num <= round && !rewardFlag[i]);
  }
}
