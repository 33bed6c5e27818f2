import { FunOpen } from './core/mod/FunOpen';
import { ModRegister } from './core/mod/ModRegister';
import { BagCtrl } from './core/model/BagCtrl';
import { HeroCtrl } from './core/model/HeroCtrl';
import { RoleCtrl } from './core/model/RoleCtrl';
import type { Controllers } from './core/net/CtrlManager';
import { TimeCtrl } from './core/time/TimeCtrl';
import { PublicPopupCtrl } from './ui/popup/PublicPopupCtrl';

/** Every controller of the game. Their order does not matter here. */
export const controllers: Controllers = {
  BagCtrl,
  FunOpen,
  HeroCtrl,
  ModRegister,
  PublicPopupCtrl,
  RoleCtrl,
  TimeCtrl,
};
