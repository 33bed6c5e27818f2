/*
 * Carries ranking pages between the server and RankData. A request leaves as one of two messages,
 * the main line's own or the general one, and both kinds of answer end in RankData, whose flags
 * make the window redraw.
 */
import { PB_CSRankReq, PB_MainFBRankInfo, PB_SCRankList } from '#proto';
import { RANK_TYPE } from '../../core/enums/Rank';
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import { MainFBCtrl } from '../mainline/MainFBCtrl';
import { RankData } from './RankData';

export class RankCtrl extends BaseCtrl {
  override MsgCfg() {
    return [
      on(PB_MainFBRankInfo, this.OnMainFBRankInfo),
      on(PB_SCRankList, (page) => RankData.Inst().SetRankListInfo(page)),
    ];
  }

  /** Asks for the page that begins at a row, or for the next one. */
  SendRankReq(type: RANK_TYPE, begin?: number, onlyIfMore = true): void {
    const data = RankData.Inst();
    // An empty list does not count as complete, so a first request passes. If a page held 20 rows,
    // a list of 35 would stop here.
    if (onlyIfMore && data.IsMax(type)) return;
    const listBegin = begin ?? data.GetReqParam(type);
    if (type === RANK_TYPE.Main) MainFBCtrl.Inst().SendMainFBOperRankInfo(listBegin);
    else this.SendToServer(PB_CSRankReq.create({ type, listBegin }));
  }

  private OnMainFBRankInfo(page: PB_MainFBRankInfo): void {
    RankData.Inst().SetMainFBRankInfo(page);
  }
}
