/*
 * Supplies the shared track screen with the controller, background and figure of the defense pass.
 * Layout and behaviour come from TrackPassView, so a change there shows here too.
 */
import { BaseView } from '../../../ui/view/BaseView';
import { passScreen } from '../PassView';
import { TrackPassView } from '../TrackPassView';
import { DefensePassCheckCtrl } from './DefensePassCheckCtrl';

@BaseView.registView
export class DefensePassCheckView extends TrackPassView {
  override readonly viewRegcfg = passScreen('DefensePassCheck');
  protected readonly ctrl = DefensePassCheckCtrl.Inst();
  protected readonly background = 'loader/pass/defence';
  protected readonly figure = 'shouweihouyuan/shouweihouyuan_top';
}
