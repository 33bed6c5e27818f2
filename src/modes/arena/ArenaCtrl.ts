/*
 * Files the arena's server messages in ArenaData and lends arena figures to the battle, the
 * currency bar and the login through callbacks set in initCtrl. The outcome of a fight takes a
 * path of its own: a match request clears fightChange, an info with a higher fight count fills it,
 * and the end of the battle shows it once. The red dot is recounted on request, so code that
 * changes what it depends on has to call FlushRemind.
 */
import {
  PB_CSArenaReq,
  PB_SCArenaBuyInfo,
  PB_SCArenaInfo,
  PB_SCArenaMapInfo,
  PB_SCArenaReportInfo,
  PB_SCArenaShopInfo,
  PB_SCArenaTargetInfo,
  PB_SCRaArenaDailyGiftInfo,
} from '#proto';
import { BattleData } from '../../battle/state/BattleData';
import { BattleObjTag } from '../../battle/state/BattleEnums';
import { type ArenaSide, BattleOutside } from '../../battle/state/outside';
import { careFor, SMDHandle } from '../../core/base/SMDHandle';
import { ArenaReq } from '../../core/enums/Arena';
import { CommonId } from '../../core/enums/Items';
import { Arrival } from '../../core/login/Arrival';
import { Mod } from '../../core/mod/Mod';
import { Views } from '../../core/mod/Views';
import { Outside } from '../../core/model/Outside';
import { RoleData } from '../../core/model/RoleData';
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import { ArenaPassData } from '../../features/passes/arenaPass/ArenaPassData';
import { Currencies } from '../../ui/widget/currency/currencies';
import { Supplies } from '../../ui/widget/currency/Supplies';
import { ArenaData } from './ArenaData';

export class ArenaCtrl extends BaseCtrl {
  /** For testers: the next info shows how the tier has changed. */
  isOpenArenaChange = false;

  override MsgCfg() {
    // Safe to hold on to in the handlers below: switching roles empties the fields of smdData but
    // keeps the object.
    const { smdData } = ArenaData.Inst();
    return [
      on(PB_SCArenaInfo, this.OnSCArenaInfo),
      on(PB_SCArenaTargetInfo, this.OnSCArenaTargetInfo),
      on(PB_SCArenaShopInfo, (info) => (smdData.shopInfo = info)),
      on(PB_SCArenaReportInfo, (info) => (smdData.reportInfo = info)),
      on(PB_SCArenaMapInfo, (info) => (smdData.skinInfo = info)),
      on(PB_SCRaArenaDailyGiftInfo, (info) => (smdData.dailyGift = info)),
      on(PB_SCArenaBuyInfo, (info) => {
        smdData.buyInfo = info;
        // The count is kept in two places, and Supplies has to hear of each new one as well.
        Supplies.Inst().bought.arenaTickets = info.buyItemCount;
      }),
    ];
  }

  override initCtrl(): void {
    const data = ArenaData.Inst();
    // Bound to flushData alone, so new data in the other fields does not move the red dot until
    // FlushRemind flips it.
    this.remind(Mod.Arena.View, data.smdData, () => this.GetRemind(), 'flushData');
    // Rewards of the arena pass are part of AllRemind, so a change there calls for a recount too.
    this.handleCollector.Add(SMDHandle.Create(ArenaPassData.Inst().FlushData, () => data.FlushRemind()));
    // A cleared stage may have opened the arena.
    careFor(this.handleCollector, RoleData.Inst().FlushData, () => data.FlushRemind(), 'FlushRoleInfo');
    // A function and not a number, so each reader gets the present count; it is 0 before the first
    // info.
    Outside.Inst().ArenaTickets = () => data.fightItemNum;
    Arrival.Inst().AskArena = () => this.SendReq(ArenaReq.Info);
    const { kinds } = Currencies.Inst();
    // The spread keeps whatever is already registered for this item and replaces only its source
    // of changes.
    kinds.set(CommonId.ArenaItemId, { ...kinds.get(CommonId.ArenaItemId), changes: () => data.smdData });
    const battle = BattleOutside.Inst();
    battle.Arena = sideOf;
    battle.ArenaHeroLevel = (heroId, side) => data.GetBattleHeroLevel(heroId, side);
    battle.LentHeroLevel = (heroId) => data.GetFreeHeroLevel(heroId);
    // A battleResult of 1 is a win and any other value a loss. It is read when the battle calls,
    // not now.
    battle.ArenaRankChange = () => this.ShowFightChange(BattleData.Inst().GetFinishInfo().battleResult === 1);
  }

  GetRemind(): number {
    return ArenaData.Inst().AllRemind();
  }

  SendReq(type: ArenaReq, param1: number[] = [], param2: number[] = []): void {
    // Drops a change left from the last fight, which would otherwise be shown after the next one
    // if the server does not count that.
    if (type === ArenaReq.Match) ArenaData.Inst().fightChange = undefined;
    this.SendToServer(PB_CSArenaReq.create({ type, param1, param2 }));
  }

  /** Nothing is shown of a fight that the server has not counted. */
  ShowFightChange(won: boolean): void {
    const data = ArenaData.Inst();
    const change = data.fightChange;
    if (!change) return;
    // Taken out before the window opens, so a second call for the same fight shows nothing.
    data.fightChange = undefined;
    change.won = won;
    Views.Inst().OpenView('ArenaRankChange', change);
  }

  private OnSCArenaInfo(info: PB_SCArenaInfo): void {
    const data = ArenaData.Inst();
    // Has to come first: it compares the old info with the new one to make the rankChange that is
    // opened below, and the red dot is counted from the new info.
    data.SetMainInfo(info);
    if (this.isOpenArenaChange) Views.Inst().OpenView('ArenaRankChange', data.rankChange);
    this.isOpenArenaChange = false;
    data.FlushRemind();
  }

  private OnSCArenaTargetInfo(match: PB_SCArenaTargetInfo): void {
    // Stored before the window opens, so that anything reading matchInfo from there finds this
    // match.
    ArenaData.Inst().smdData.matchInfo = match;
    if (match.isQuickFight) Views.Inst().OpenView('ArenaResultView', match);
  }
}

/** What a side brings into the battle. */
function sideOf(side: BattleObjTag): ArenaSide | undefined {
  const data = ArenaData.Inst();
  const { mainInfo, matchInfo } = data;
  if (side === BattleObjTag.Player) {
    // Defaults stand before the spread, so a weapon's real level and steps win over the zeros.
    // Empty slots stay in the list, because a hero's index is its place on the board.
    const heroes = data.SlotsOf().map((hero) => ({ horcruxesLevel: 0, horcruxesSteps: 0, ...hero }));
    // SlotsOf gives an empty list when there is no info, so it is mainInfo that decides between a
    // side and undefined.
    return mainInfo && { heroes, buffList: mainInfo.buffList, skinSeq: data.skinSeq };
  }
  if (!matchInfo) return undefined;
  const { heroList, buffList, skinSeq, talentList, heroDamage, roleInfo } = matchInfo;
  // The opponent's heroes go in as the server sent them, with talents and damage that the player's
  // side does not carry; roleId is 0 if there is no roleInfo.
  return { heroes: heroList, buffList, skinSeq, talentList, heroDamage, roleId: roleInfo?.roleId ?? 0 };
}
