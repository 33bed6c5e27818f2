import { PB_MainFBRankInfo, PB_RoleInfo, PB_SCRankList } from '#proto';
import { CreateSMD, flip, smartdata } from '../../core/base/SmartData';
import { RANK_PAGE, RANK_TYPE } from '../../core/enums/Rank';
import { RoleData } from '../../core/model/RoleData';
import { DataBase } from '../../core/net/DataBase';
import { Language } from '../../core/text/Language';

/** These rankings stand alone: the window offers no other one beside them. */
export const RankNoBtnListShow: readonly RANK_TYPE[] = [
  RANK_TYPE.Zombie,
  RANK_TYPE.DefenseHome,
  RANK_TYPE.Arena,
  RANK_TYPE.Fish,
];

export interface RankRow {
  readonly roleInfo: Partial<PB_RoleInfo> | null;
  /** What is ranked. In the arena: the segment × 100 + the level within it. */
  readonly rankLevel: number;
}

/** The pages that have come so far, and what the last one said of the player. */
interface Ranking {
  readonly rows: RankRow[];
  /** 0: not ranked. */
  readonly myRank: number;
  readonly myValue: number;
}

class RankFlushData {
  @smartdata FlushMainFBRank = false;
  @smartdata FlushRankListInfo = false;
}

/** Pictures of the package "Rank": behind the podium, and behind the title. */
const BACKGROUNDS: Readonly<Partial<Record<RANK_TYPE, readonly [string, string]>>> = {
  [RANK_TYPE.Hero]: ['bg', 'BiaoTi'],
  [RANK_TYPE.Arena]: ['ArenaBG', 'BiaoTiDi'],
  [RANK_TYPE.Fish]: ['DiaoYuJingJiChangBeiJing', 'BiaoTiDi'],
};

/** The rankings, page by page. They are held only while their window is open. */
export class RankData extends DataBase {
  readonly FlushData = CreateSMD(RankFlushData);
  CurRankType = RANK_TYPE.Main;
  /** The main line's too, although its pages come in a message of their own. */
  private readonly RankInfo = new Map<RANK_TYPE, Ranking>();

  SetMainFBRankInfo({ beginRank, rankList, myRank, myPassLevel }: PB_MainFBRankInfo): void {
    this.addPage(RANK_TYPE.Main, beginRank, { rows: rankList, myRank, myValue: myPassLevel });
    flip(this.FlushData, 'FlushMainFBRank');
  }

  SetRankListInfo({ type, listBegin, ranklist, myRank, myRankValue }: PB_SCRankList): void {
    this.addPage(type, listBegin, { rows: ranklist, myRank, myValue: myRankValue });
    flip(this.FlushData, 'FlushRankListInfo');
  }

  GetRankList(type: RANK_TYPE): readonly RankRow[] {
    return this.RankInfo.get(type)?.rows ?? [];
  }

  GetMyRank(type: RANK_TYPE): number {
    return this.RankInfo.get(type)?.myRank ?? 0;
  }

  GetMyRankInfo(type: RANK_TYPE): RankRow {
    return { roleInfo: RoleData.Inst().InfoRoleInfo, rankLevel: this.RankInfo.get(type)?.myValue ?? 0 };
  }

  /** The last page has come. */
  IsMax(type: RANK_TYPE): boolean {
    return this.GetRankList(type).length % RANK_PAGE !== 0;
  }

  /** Where the next page begins. */
  GetReqParam(type: RANK_TYPE): number {
    return this.IsMax(type) ? 0 : this.GetRankList(type).length;
  }

  ClearRankData(): void {
    this.RankInfo.clear();
  }

  GetTitle(type: RANK_TYPE): string {
    const { title, Zombie, Herotitle, ArenaTitle, rankTitle } = Language.Rank;
    const titles: Partial<Record<RANK_TYPE, string>> = {
      [RANK_TYPE.Main]: title,
      [RANK_TYPE.Zombie]: Zombie,
      [RANK_TYPE.Hero]: Herotitle,
      [RANK_TYPE.Arena]: ArenaTitle,
    };
    return titles[type] ?? rankTitle;
  }

  GetBgIcon(type: RANK_TYPE): readonly [background: string, title: string] {
    return BACKGROUNDS[type] ?? ['BeiJing', 'BiaoTiDi'];
  }

  override onSwitch(): void {
    this.ClearRankData();
  }

  /** A later page without those before it is dropped: it is the answer to a window that has been closed. */
  private addPage(type: RANK_TYPE, begin: number, page: Ranking): void {
    const rows = begin === 0 ? [] : this.RankInfo.get(type)?.rows;
    if (!rows || begin > rows.length) return;
    rows.splice(begin, page.rows.length, ...page.rows);
    this.RankInfo.set(type, { ...page, rows });
  }
}
