import { FunOpen } from '../../../core/mod/FunOpen';
import { Mod } from '../../../core/mod/Mod';
import { BaseView } from '../../../ui/view/BaseView';
import { popup } from '../../../ui/view/popup';
import { OfferView } from '../OfferView';
import { NewPackData } from './NewPackData';

@BaseView.registView
export class NewPackView extends OfferView {
  override readonly viewRegcfg = popup('NewPack');
  protected readonly data = NewPackData.Inst();
  protected readonly modKey = Mod.NewPack.View;
  protected readonly figure = 'libao/chengzhanglibao_07';

  protected offer() {
    return this.data.GetOffer();
  }

  /** The guide opens this window, and the notice of what is new has waited for it. */
  override CloseCallBack(): void {
    FunOpen.Inst().OnFunOpenViewShow(true);
  }
}
