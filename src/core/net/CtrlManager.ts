import { guard } from '../../engine/Errors';
import { Singleton } from '../base/Singleton';
import type { BaseCtrl } from './BaseCtrl';

/**
 * The order in which the controllers are made and started; one may lean on what those before it have set up. Those that
 * are not named here come last.
 */
export const CTRL_ORDER = [
  'ModRegister',
  'FunOpen',
  'LoginCtrl',
  'GMCmdCtrl',
  'TimeCtrl',
  'RoleCtrl',
  'MainCtrl',
  'BagCtrl',
  'GrowPassCtrl',
  'TaskCtrl',
  'GuideCtrl',
  'ShopCtrl',
  'MailCtrl',
  'MainFBCtrl',
  'RankCtrl',
  'TerritoryCtrl',
  'FishCtrl',
  'PublicPopupCtrl',
  'BattleCtrl',
  'HeroCtrl',
  'RechargeCtrl',
  'SavingPotCtrl',
  'ActivityCtrl',
  'SevenDayHeroCtrl',
  'DeepCeleCtrl',
  'PlaceReturnsCtrl',
  'OpenServiceSevenDayCtrl',
  'InviteFriendCtrl',
  'TrafficPermitCtrl',
  'GrowUpGiftCtrl',
  'ActivityCombatCtrl',
  'NewPackCtrl',
  'FirstChargeCtrl',
  'RoundActivityCtrl',
  'LoseTempleCtrl',
  'AdFreeCtrl',
  'MainLevelInfoCtrl',
  'DevilWarorderCtrl',
  'HouZaiTanXianCtrl',
  'GeneTaskCtrl',
  'LimitedRechargeCtrl',
  'SevenDaysPackCtrl',
  'GeneGiftCtrl',
  'ZombieRushPassCtrl',
  'MiningCtrl',
  'CavePassCtrl',
  'GeneOrientationCtrl',
  'InstituteCtrl',
  'HeroTrialCtrl',
  'DefenseHomeCtrl',
  'DefensePassCheckCtrl',
  'CultivateCtrl',
  'FarmCtrl',
  'ArenaCtrl',
  'GameCircleCtrl',
  'ArenaPassCtrl',
  'FishPassCtrl',
  'OrderCtrl',
  'AssessScoreCtrl',
  'SettingUsertServeCtrl',
  'DrawCardCtrl',
  'HorcruxesActivityCtrl',
] as const;

/** The controllers that the client has, by their class's name. The game gives them: this layer knows none of them. */
export type Controllers = Readonly<Record<string, { Inst(): BaseCtrl }>>;

/** Makes and starts the controllers. */
export class CtrlManager extends Singleton {
  private ctrl_list: BaseCtrl[] = [];

  /** All are made before the first is started, so that each may use any other. */
  Init(controllers: Controllers): void {
    const names = new Set([...CTRL_ORDER, ...Object.keys(controllers)]);
    this.ctrl_list = [...names].flatMap((name) => controllers[name]?.Inst() ?? []);
    for (const ctrl of this.ctrl_list) guard((one) => one.OnInit(), ctrl);
  }
}
