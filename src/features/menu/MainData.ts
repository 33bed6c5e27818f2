import { CreateSMD, flip, smartdata } from '../../core/base/SmartData';
import { Cfg } from '../../core/config/Cfg';
import { Mod } from '../../core/mod/Mod';
import { DataBase } from '../../core/net/DataBase';
import { RemindCtrl } from '../../core/remind/RemindCtrl';
import { SettingUsertServeData } from '../userServe/SettingUsertServeData';

/** What the main view's lower half is about. */
export enum FightPage {
  Stage,
  Challenge,
}

/** Where the tabs stand. */
export enum TabPlace {
  Land,
  Shop,
  Home,
  Heroes,
  Activity,
}

class MainFlushData {
  @smartdata MainMenuShopFlush = false;
  @smartdata MainStart = true;
  @smartdata flushRed = false;
  /** Flipped by every wish, also for the place that was wished for last. */
  @smartdata skip = false;
  flushSkipIndex: TabPlace = TabPlace.Home;
  @smartdata FightIndex: FightPage = FightPage.Stage;
}

/** How other screens steer the home screen. */
export class MainData extends DataBase {
  readonly FlushData = CreateSMD(MainFlushData);

  /** Marks a tab, for a caller who opens its screen himself. */
  FlushSkip(place: TabPlace): void {
    this.FlushData.flushSkipIndex = place;
    flip(this.FlushData, 'skip');
  }

  GetFlushSkipIndex(): TabPlace {
    return this.FlushData.flushSkipIndex;
  }

  /** Marks the shop's tab. */
  FlushMainMenu(): void {
    flip(this.FlushData, 'MainMenuShopFlush');
  }

  /** The tabs have yet to be loaded ahead: that waits for the end of the first battle. */
  isWarmUpDue = false;

  /** The main view has loaded for the first time. */
  FlushMainStart(): void {
    flip(this.FlushData, 'MainStart');
  }

  /** Counts the red dot of the "more" button again. */
  FlushRedPoint(): void {
    flip(this.FlushData, 'flushRed');
  }

  get FightIndex(): FightPage {
    return this.FlushData.FightIndex;
  }

  set FightIndex(page: FightPage) {
    this.FlushData.FightIndex = page;
  }

  GetAllRed(): number {
    return RemindCtrl.Inst().GetRemindNum(Mod.MainOther.Mail) + SettingUsertServeData.Inst().GetRedNumKf();
  }

  /** What an advert adds to a battle's gold and to its pass points, per 10000. */
  get CfgSettlementOtherPramGold(): number {
    return Cfg.CfgSettlement?.other[0]?.pram_gold ?? 0;
  }

  get CfgSettlementOtherPramPass(): number {
    return Cfg.CfgSettlement?.other[0]?.pram_pass ?? 0;
  }

  override onSwitch(): void {
    this.FightIndex = FightPage.Stage;
  }
}
