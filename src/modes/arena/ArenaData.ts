import type {
  PB_SCArenaBuyInfo,
  PB_SCArenaHeroInfo,
  PB_SCArenaInfo,
  PB_SCArenaMapData,
  PB_SCArenaMapInfo,
  PB_SCArenaReportInfo,
  PB_SCArenaShopInfo,
  PB_SCArenaTargetInfo,
  PB_SCRaArenaDailyGiftInfo,
} from '#proto';
import { numbers } from '../../../config/row';
import { ARENA_MAP_COL, ARENA_MAP_ROW } from '../../battle/state/BattleConst';
import { BattleData } from '../../battle/state/BattleData';
import { BattleObjTag } from '../../battle/state/BattleEnums';
import { CreateSMD, flip, smartdata, SMDTriggerNotify } from '../../core/base/SmartData';
import { Cfg } from '../../core/config/Cfg';
import type { CfgSkillData } from '../../core/config/rows';
import { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { MAX_IN_FIGHT_SKILL_COUNT } from '../../core/enums/Arena';
import { Mod } from '../../core/mod/Mod';
import { Views } from '../../core/mod/Views';
import { isHeld } from '../../core/model/BagData';
import { HeroData } from '../../core/model/HeroData';
import { RoleData } from '../../core/model/RoleData';
import { Prefskey } from '../../core/storage/Prefskey';
import { Language } from '../../core/text/Language';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { ActivityData } from '../../features/activity/ActivityData';
import { InstituteData } from '../../features/cave/institute/InstituteData';
import { ArenaPassData } from '../../features/passes/arenaPass/ArenaPassData';
import { ArenaRankChangParam, FIRST_TIER } from './ArenaRankChangParam';
import { ArenaTables, type HeroNode, type RankRow, type ShopRow, type SkinRow } from './ArenaTables';
import { ArenaMainViewGuideId } from './guides';

/** What the server said last, and what the player has chosen but not yet saved. */
class ArenaSMD {
  @smartdata mainInfo: PB_SCArenaInfo | undefined = undefined;
  @smartdata shopInfo: PB_SCArenaShopInfo | undefined = undefined;
  @smartdata matchInfo: PB_SCArenaTargetInfo | undefined = undefined;
  @smartdata reportInfo: PB_SCArenaReportInfo | undefined = undefined;
  @smartdata skinInfo: PB_SCArenaMapInfo | undefined = undefined;
  @smartdata buyInfo: PB_SCArenaBuyInfo | undefined = undefined;
  @smartdata dailyGift: PB_SCRaArenaDailyGiftInfo | undefined = undefined;
  /** Flips when the red dot is to be counted again. */
  @smartdata flushData = false;
  /** In the order in which they were chosen. */
  @smartdata selectSkillList = new Set<CfgSkillData>();
  /** The skill whose details are shown. */
  @smartdata selectSkill: CfgSkillData | undefined = undefined;
  /** A quick fight has been asked for. */
  @smartdata isMatching = false;
}

export enum MatchState {
  NoTicket = -2,
  NoHeroes,
  Unknown,
  Ready,
}

/** Of a tier's reward and of the shop's goods. */
export enum GoodsState {
  Gone = -1,
  OutOfReach,
  Ready,
}

/** The time of a skin that does not run out. */
const PERMANENT = -1;

/** The player's arena: tier, tickets, line-up, and the opponent that was found. */
export class ArenaData extends ArenaTables {
  readonly smdData = CreateSMD(ArenaSMD);
  /** From the info before the last one to the last one. */
  rankChange = new ArenaRankChangParam();
  /** What the fight of the present match has changed; none until the server has counted it. */
  fightChange: ArenaRankChangParam | undefined;

  get mainInfo(): PB_SCArenaInfo | undefined {
    return this.smdData.mainInfo;
  }

  get matchInfo(): PB_SCArenaTargetInfo | undefined {
    return this.smdData.matchInfo;
  }

  get shopInfo(): PB_SCArenaShopInfo | undefined {
    return this.smdData.shopInfo;
  }

  get reportInfo(): PB_SCArenaReportInfo | undefined {
    return this.smdData.reportInfo;
  }

  get skinInfo(): PB_SCArenaMapInfo | undefined {
    return this.smdData.skinInfo;
  }

  get dailyGift(): PB_SCRaArenaDailyGiftInfo | undefined {
    return this.smdData.dailyGift;
  }

  get rank(): number {
    return (this.mainInfo ?? FIRST_TIER).rank;
  }

  get rankOrder(): number {
    return (this.mainInfo ?? FIRST_TIER).rankOrder;
  }

  get score(): number {
    return this.mainInfo?.score ?? 0;
  }

  get fightItemNum(): number {
    return this.mainInfo?.fightItemNum ?? 0;
  }

  get skinSeq(): number {
    return this.mainInfo?.skinSeq ?? 0;
  }

  get heroLength(): number {
    return this.mainInfo?.heroId.filter(Boolean).length ?? 0;
  }

  get buyCount(): number {
    return this.smdData.buyInfo?.buyItemCount ?? 0;
  }

  get isQuickFight(): boolean {
    return this.mainInfo?.isQuickFight ?? false;
  }

  get totalFightCount(): number {
    return this.mainInfo?.totalFightCount ?? 0;
  }

  get isMatching(): boolean {
    return this.smdData.isMatching;
  }

  set isMatching(on: boolean) {
    if (on !== this.isMatching) this.smdData.isMatching = on;
  }

  SetMainInfo(info: PB_SCArenaInfo): void {
    const before = this.mainInfo;
    this.rankChange = new ArenaRankChangParam(before, info);
    // Kept apart: any later info would make before and after the same.
    if (before && info.totalFightCount > before.totalFightCount) this.fightChange = this.rankChange;
    this.smdData.mainInfo = info;
  }

  IsOpen(): boolean {
    return ActivityData.Inst().IsOpenFor(Mod.Arena.View, ACTIVITY_TYPE.Arena);
  }

  IsCanMatch(): MatchState {
    if (!this.mainInfo) return MatchState.Unknown;
    if (this.heroLength === 0) return MatchState.NoHeroes;
    return this.fightItemNum < 1 ? MatchState.NoTicket : MatchState.Ready;
  }

  GetCurRankCfg(): RankRow | undefined {
    return this.GetRankCfg(this.rank, this.rankOrder);
  }

  // Line-ups

  /** A side's line-up by slot, the empty ones too. */
  SlotsOf(side = BattleObjTag.Player): readonly HeroNode[] {
    if (side === BattleObjTag.Robot) return this.matchInfo?.heroList ?? [];
    const { heroId = [], heroLevel = [] } = this.mainInfo ?? {};
    return ownSlots(heroId, heroLevel);
  }

  /** The slot of a cell of the board: the line-up's top row stands farthest from the base. */
  ConvertBattleIj(row: number, column: number): number {
    return (ARENA_MAP_ROW - row - 1) * ARENA_MAP_COL + column;
  }

  GetBattleHeroInfo(row: number, column: number, side: BattleObjTag): HeroNode {
    return this.SlotsOf(side)[this.ConvertBattleIj(row, column)] ?? { heroId: 0, heroLevel: 0 };
  }

  /** The level at which a side's hero fights; 1 for one that is not in its line-up. */
  GetBattleHeroLevel(heroId: number, side: BattleObjTag): number {
    const hero = this.SlotsOf(side).find((one) => one.heroId === heroId);
    return hero ? this.LevelOf(hero) : 1;
  }

  GetSelfHeroNode(most?: number): HeroNode[] {
    const { heroId = [], heroLevel = [] } = this.mainInfo ?? {};
    return this.ConvertToHeroNode(heroId, heroLevel, most);
  }

  /** The player's heroes of a line-up, without its empty slots. */
  ConvertToHeroNode(ids: readonly number[], levels: readonly number[], most?: number): HeroNode[] {
    return standing(ownSlots(ids, levels)).slice(0, most);
  }

  /** The weapons of an opponent's heroes are not shown. */
  ConvertToHeroNode2(heroes: readonly PB_SCArenaHeroInfo[], most?: number): HeroNode[] {
    return standing(heroes.map(({ heroId, heroLevel }) => ({ heroId, heroLevel }))).slice(0, most);
  }

  // Skills

  GetSkillList(): readonly number[] {
    return this.mainInfo?.buffList ?? [];
  }

  /** The skills that are open to a line-up; one that has two sources comes twice. */
  GetFightSkillPool(heroes: readonly HeroNode[] = []): CfgSkillData[] {
    const battle = BattleData.Inst();
    const { pub_skill_id = '', institute_skill_id = '' } = Cfg.CfgArena?.other[0] ?? {};
    const researched = numbers(institute_skill_id).filter((id) => InstituteData.Inst().IsActiveSkillId(id));
    const common = [...numbers(pub_skill_id), ...researched].flatMap((id) => battle.GetSkillCfg(id) ?? []);
    return [...common, ...battle.GetSkillDataByHeroInfos(heroes, true)];
  }

  AddSelectSkill(skill: CfgSkillData, add: boolean): void {
    const { selectSkillList } = this.smdData;
    if (add && !selectSkillList.has(skill) && selectSkillList.size >= MAX_IN_FIGHT_SKILL_COUNT) {
      Views.Inst().Center(Language.Arena.tips7);
      return;
    }
    if (add) selectSkillList.add(skill);
    else selectSkillList.delete(skill);
    SMDTriggerNotify(this.smdData, 'selectSkillList');
  }

  ClearSelectSkill(): void {
    this.smdData.selectSkillList = new Set();
  }

  // Rewards, goods and skins

  GetRankRewardState({ seq, rank, rank_order }: RankRow): GoodsState {
    if (!this.mainInfo) return GoodsState.OutOfReach;
    if (this.mainInfo.rankRewardFetch[seq]) return GoodsState.Gone;
    return (rank - this.rank || rank_order - this.rankOrder) <= 0 ? GoodsState.Ready : GoodsState.OutOfReach;
  }

  RankRewardRemind(): number {
    return Number(Cfg.CfgArena?.rank.some((row) => this.GetRankRewardState(row) === GoodsState.Ready) ?? false);
  }

  /** How often it can still be bought. */
  GetShopItemBuyTimes({ seq, buy_num }: ShopRow): number {
    return buy_num - (this.shopInfo?.buyCount[seq] ?? 0);
  }

  GetShopItemState(row: ShopRow): GoodsState {
    const [price] = row.money_item;
    if (this.GetShopItemBuyTimes(row) <= 0) return GoodsState.Gone;
    return price && !isHeld(price) ? GoodsState.OutOfReach : GoodsState.Ready;
  }

  GetSkinInfo(seq: number): PB_SCArenaMapData | undefined {
    return this.skinInfo?.mapList.find((one) => one.seq === seq);
  }

  /** 1 for a skin that can be used. */
  GetSkinState({ get_type, seq }: SkinRow): number {
    return Number(get_type === 0 || TimeCtrl.Inst().ServerTime <= (this.GetSkinInfo(seq)?.endTime ?? 0));
  }

  /** When a skin runs out; 0 for one that cannot be used. */
  GetSkinTime(row: SkinRow): number {
    if (!this.GetSkinState(row)) return 0;
    return row.have_time === 0 ? PERMANENT : (this.GetSkinInfo(row.seq)?.endTime ?? PERMANENT);
  }

  GetRemainBuyCount(): number {
    return (Cfg.CfgArena?.other[0]?.challenge_item_buy_max ?? 0) - this.buyCount;
  }

  GetDailyGiftBuyCount(seq: number): number {
    return this.dailyGift?.giftBuyCount[seq] ?? 0;
  }

  // Guide and red dot

  GetIsNeedGuide(): boolean {
    return (
      this.mainInfo !== undefined && this.heroLength === 0 && RoleData.Inst().IsGuideNum(ArenaMainViewGuideId, false)
    );
  }

  /** The first opponent can be looked for. Who has fought before has found the button. */
  GetIsNeedMatchGuide(): boolean {
    const mayFight = ActivityData.Inst().IsOpen(ACTIVITY_TYPE.Arena) && this.IsCanMatch() === MatchState.Ready;
    return mayFight && this.totalFightCount === 0;
  }

  AllRemind(): number {
    if (!this.IsOpen()) return 0;
    const isNew = !Prefskey.GetValue(Prefskey.GetArenaRemindKey());
    return Number(isNew || this.RankRewardRemind() > 0 || ArenaPassData.Inst().IsRewardCanGet() > 0);
  }

  FlushRemind(): void {
    flip(this.smdData, 'flushData');
  }

  override onSwitch(): void {
    const { smdData } = this;
    smdData.mainInfo = smdData.shopInfo = smdData.matchInfo = smdData.reportInfo = undefined;
    smdData.skinInfo = smdData.buyInfo = smdData.dailyGift = smdData.selectSkill = undefined;
    this.ClearSelectSkill();
    this.isMatching = false;
    this.rankChange = new ArenaRankChangParam();
    this.fightChange = undefined;
  }
}

const standing = (slots: readonly HeroNode[]): HeroNode[] => slots.filter(({ heroId }) => heroId > 0);

const ownSlots = (ids: readonly number[], levels: readonly number[]): HeroNode[] =>
  ids.map((id, slot) => ownNode(id, levels[slot] ?? 1));

/** With the weapon of the player's own hero of that kind. */
function ownNode(heroId: number, heroLevel: number): HeroNode {
  const { horcruxesLevel = 0, horcruxesSteps = 0 } = HeroData.Inst().GetHeroInfo(heroId) ?? {};
  return { heroId, heroLevel, horcruxesLevel, horcruxesSteps };
}
