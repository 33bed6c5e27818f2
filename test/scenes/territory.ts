/*
 * Shows the player's territory and the dialogs around it. Most scenes are built with over(), which
 * opens the main menu on the territory tab, stores a busy land and a running gift, and then does
 * the scene's own step. That step opens a dialog, asks for a neighbour's land or feeds further
 * messages into TerritoryData. Times are set relative to the server's clock, so carts and offers
 * are still running whenever a scene starts.
 */
import { PB_SCRaPartsGiftInfo, PB_SCTerritoryBotInfo, PB_SCTerritoryInfo, PB_SCTerritoryReportInfo } from '#proto';
import { ItemId } from '../../config/ids';
import { RECORDS } from '../../config/territory';
import { Item } from '../../src/core/model/Item';
import { RoleData } from '../../src/core/model/RoleData';
import { DataHelper } from '../../src/core/text/DataHelper';
import { TimeCtrl } from '../../src/core/time/TimeCtrl';
import { MainMenu } from '../../src/features/home/MainMenu';
import { TerritoryCartGetView } from '../../src/features/territory/TerritoryCartGetView';
import { TerritoryCartView } from '../../src/features/territory/TerritoryCartView';
import { TerritoryRetType } from '../../src/features/territory/TerritoryConfig';
import { TerritoryCtrl } from '../../src/features/territory/TerritoryCtrl';
import { TerritoryData } from '../../src/features/territory/TerritoryData';
import { TerritoryGiftData } from '../../src/features/territory/TerritoryGiftData';
import { TerritoryModGiftView } from '../../src/features/territory/TerritoryModGiftView';
import { TerritoryNeighbourView } from '../../src/features/territory/TerritoryNeighbourView';
import { TerritoryRecordView } from '../../src/features/territory/TerritoryRecordView';
import { TerritoryRefreshView } from '../../src/features/territory/TerritoryRefreshView';
import { TerritoryRentView } from '../../src/features/territory/TerritoryRentView';
import { TerritoryResView } from '../../src/features/territory/TerritoryResView';
import { open, wait } from '../../tools/look/views';
import { fillLand, rival } from '../support/fullLand';

export const lateGame = true;

/**
 * Read at each call, so that end times count from the moment a scene sets its data and not from
 * the loading of the module.
 */
const now = (): number => TimeCtrl.Inst().ServerTime;

export const territory = async () => {
  await open(MainMenu, { tabIndex: 0 });
  await wait(1);
};

/** Carts at every kind of work, and the gift on sale. */
export const territoryBusy = async () => {
  await territory();
  const pulled = { defenderNum: 2, defenderEfficiency: 9, endTime: now() + 3000 };
  const robbed = { attackerNum: 1, attackerEfficiency: 5, attackerInfo: rival, endTime: now() + 200 };
  // The order of the spreads matters. At index 1 pulled comes after robbed, so its endTime wins
  // and the work ends in 3000 and not in 200, while the attacker's fields stay. Index 4 has only
  // the attacker and ends in 200; indexes 2 and 3 have nobody at work.
  const itemList = [
    { index: 0, seq: 3, pos: 9000, ...pulled },
    { index: 1, seq: 12, pos: 36000, ...robbed, ...pulled },
    { index: 2, seq: 7, pos: 36000 },
    { index: 3, seq: 0, pos: 36000 },
    { index: 4, seq: 17, pos: 66000, ...robbed },
  ];
  TerritoryData.Inst().SetTerritoryInfo(PB_SCTerritoryInfo.create({ reason: TerritoryRetType.fetch_item, itemList }));
  // The gift began 5 ago and ends in 7000, which puts the present inside its time.
  TerritoryGiftData.Inst().SetInfo(PB_SCRaPartsGiftInfo.create({ beginTime: now() - 5, endTime: now() + 7000 }));
};

/**
 * The callback runs after territoryBusy, so it finds the land filled and the main menu open
 * beneath its dialog.
 */
const over = (then: () => Promise<unknown>) => async () => {
  await territoryBusy();
  await then();
};

/**
 * Ends once the request is sent, without waiting for the answer. A scene that builds on the
 * visited land has to wait for itself, as territoryFullVisit does.
 */
export const territoryVisit = over(async () => TerritoryCtrl.Inst().SendTerritoryReqInfo(5));
export const territoryFull = over(async () => fillLand(0.5, 0.5, 0.5, 0.5, 0.5));
export const territoryFullEnds = over(async () => fillLand(0, 0.2, 1, 0, 1));
export const territoryFullVisit = over(async () => {
  // territoryVisit is itself built with over(), so the busy land is set up a second time here
  // before the visit is requested.
  await territoryVisit();
  // Gives the visited land time to arrive; filling earlier would work on the land shown before it,
  // or be replaced by the answer.
  await wait(1);
  fillLand(0.9, 0.4, 0.1, 0.7, 0.3);
});
/**
 * InfoItemList is read inside the callback, after territoryBusy has stored the items. Read
 * outside, it would be evaluated while the module loads.
 */
export const territoryResource = over(() => open(TerritoryResView, TerritoryData.Inst().InfoItemList[1]));
export const territoryNoJobs = over(() => open(TerritoryCartView));
export const territoryCarts = over(async () => {
  await open(TerritoryCartView);
  const me = RoleData.Inst().InfoRoleInfo;
  // The itemSeq values 3 and 12 are the seq values of items stored by territoryBusy. On the first
  // the player is the defender; on the second the player attacks with three against the rival's
  // one. The list is stored after the view has opened, so the view has to take it in while on
  // screen.
  const botList = [
    { itemSeq: 3, defenderInfo: me, defenderNum: 2, endTime: now() + 500 },
    {
      itemSeq: 12,
      defenderInfo: rival,
      attackerInfo: me,
      defenderNum: 1,
      attackerNum: 3,
      isAttack: true,
      endTime: now() + 5000,
    },
  ];
  TerritoryData.Inst().SetTerritoryBotInfo(PB_SCTerritoryBotInfo.create({ botList }));
});
export const territoryNewCart = over(() => open(TerritoryCartGetView));
export const territoryNeighbours = over(() => open(TerritoryNeighbourView));
/**
 * The view must be open before its button can be clicked. The scene ends right after the click,
 * and so shows the state that follows a refresh.
 */
export const territoryNeighboursWait = over(async () => (await open(TerritoryNeighbourView)).viewNode.BtnFlush.click());
export const territoryNoRecords = over(() => open(TerritoryRecordView));
export const territoryRecords = over(async () => {
  await open(TerritoryRecordView);
  // Title and text are wrapped in brackets and turned into bytes, with the arguments following the
  // text after commas. Ages grow by powers of nine: 9 ** 3 = 729 for the first record, 6561 for
  // the second, 59049 for the third. The first record carries the player's own role info, the
  // others the rival's.
  const reportList = Object.values(RECORDS).map(({ title, text }, at) => ({
    reportSub: DataHelper.StringToByte(`[${title}]`),
    reportText: DataHelper.StringToByte(`[${text},[${Item.GetConfig(ItemId.ResearchNote)?.name}] x5,OldOak]`),
    reportTime: now() - 9 ** (at + 3),
    roleInfo: at === 0 ? RoleData.Inst().InfoRoleInfo : rival,
  }));
  TerritoryData.Inst().SetTerritoryReportInfo(PB_SCTerritoryReportInfo.create({ reportList }));
});
export const territoryRefresh = over(() => open(TerritoryRefreshView));
export const territoryRent = over(() => open(TerritoryRentView));
export const territoryGift = over(() => open(TerritoryModGiftView));
