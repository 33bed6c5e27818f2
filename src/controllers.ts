import './battle';
import { BattleCtrl } from './battle/state/BattleCtrl';
import { FunOpen } from './core/mod/FunOpen';
import { ModRegister } from './core/mod/ModRegister';
import { BagCtrl } from './core/model/BagCtrl';
import { HeroCtrl } from './core/model/HeroCtrl';
import { RoleCtrl } from './core/model/RoleCtrl';
import { MainFBCtrl } from './features/mainline/MainFBCtrl';
import { MainCtrl } from './features/home/MainCtrl';
import { ActivityCtrl } from './features/activity/ActivityCtrl';
import type { Controllers } from './core/net/CtrlManager';
import { TimeCtrl } from './core/time/TimeCtrl';
import { LoginCtrl } from './features/login/LoginCtrl';
import { PlaceReturnsCtrl } from './features/returns/PlaceReturnsCtrl';
import { SavingPotCtrl } from './features/savingPot/SavingPotCtrl';
import { SettingUsertServeCtrl } from './features/userServe/SettingUsertServeCtrl';
import { PublicPopupCtrl } from './ui/popup/PublicPopupCtrl';

/** Every controller of the game. Their order does not matter here. */
export const controllers: Controllers = {
  ActivityCtrl,
  MainCtrl,
  MainFBCtrl,
  BagCtrl,
  BattleCtrl,
  FunOpen,
  HeroCtrl,
  LoginCtrl,
  ModRegister,
  PlaceReturnsCtrl,
  PublicPopupCtrl,
  RoleCtrl,
  SavingPotCtrl,
  SettingUsertServeCtrl,
  TimeCtrl,
};
