import { BaseCtrl } from '../net/BaseCtrl';
import { type ModRegistration, SCREENS } from './Screens';

/** The first of all controllers: the screens that can be opened by key. */
export class ModRegister extends BaseCtrl {
  ModCfg(): readonly ModRegistration[] {
    return SCREENS;
  }
}
