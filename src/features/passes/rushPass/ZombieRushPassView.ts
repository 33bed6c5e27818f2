/*
 * Binds the rush pass's controller, background and figure to the shared track view; the class adds
 * no behaviour of its own, only the values that differ.
 */
import { BaseView } from '../../../ui/view/BaseView';
import { passScreen } from '../PassView';
import { TrackPassView } from '../TrackPassView';
import { ZombieRushPassCtrl } from './ZombieRushPassCtrl';

@BaseView.registView
export class ZombieRushPassView extends TrackPassView {
  override readonly viewRegcfg = passScreen('ZombieRushPass');
  protected readonly ctrl = ZombieRushPassCtrl.Inst();
  protected readonly background = 'loader/pass/rush';
  protected readonly figure = 'jiangshichongchongchong/jiangshichongchongchong_top';
}
