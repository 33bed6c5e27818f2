import { AdType } from '../../../core/enums/Role';
import { ChannelAgent } from '../../../core/host/ChannelAgent';
import { BaseView } from '../../../ui/view/BaseView';
import { ViewManager } from '../../../ui/view/ViewManager';

/** Tells the host's analytics of an advert's button: once each time that it comes onto the screen. */
export class Exposure {
  private isTold: boolean;

  /** With `skipsFirst`, a button counts only after it has been hidden once. */
  constructor({ skipsFirst = false } = {}) {
    this.isTold = skipsFirst;
  }

  shown(kind: AdType): void {
    // The shop is also built out of sight, before the player first asks for it.
    if (this.isTold || BaseView.InitShowReady || !ViewManager.Inst().IsTopView('ShopView')) return;
    this.isTold = true;
    ChannelAgent.Inst().reportAdvert(kind);
  }

  hidden(): void {
    this.isTold = false;
  }
}
