/*
 * Shows the mail that MailData holds as opened last, and lets the player claim its items. The view
 * keeps no copy of the mail: each redraw and each click reads MailData again, so an answer from
 * the server shows up through the watched flags. Closing it may ask the server to delete the mail.
 */
import { PB_MailBriefData } from '#proto';
import { AdType } from '../../core/enums/Role';
import { watchAdvert } from '../../core/host/watchAdvert';
import { Views } from '../../core/mod/Views';
import { Item } from '../../core/model/Item';
import { Language } from '../../core/text/Language';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiText } from '../../uikit/UiText';
import { MailCtrl } from './MailCtrl';
import { hasExpired, MailData } from './MailData';

/** One mail. It is thrown away when it closes, unless items still wait in it. */
@BaseView.registView
export class MailDetailView extends BaseView {
  override readonly viewRegcfg = popup('MailDetail');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    ContentShow: UiText,
    RewardList: UiList,
    BtnGet: UiButton,
    BtnAd: UiButton,
    BtnOk: UiButton,
  });

  override InitData(): void {
    const data = MailData.Inst();
    const { BtnGet, BtnAd, BtnOk } = this.viewNode;
    BtnGet.onClick(() => {
      // The bag is checked first; if it is full, claimable is not called and nothing is sent.
      const mail = !Item.IsGeneBagMax(data.MailDetailItemData) && this.claimable();
      if (mail) MailCtrl.Inst().SendMailReqFetch(mail.mailType, mail.mailIndex);
    });
    BtnAd.onClick(() => {
      const mail = this.claimable();
      // No fetch request is sent from here; the advert call gets the mail's index instead.
      if (mail) watchAdvert(AdType.mail, mail.mailIndex);
    });
    BtnOk.onClick(() => this.closeView());
    // No flag is named, so a change of the list, such as a claim being confirmed, redraws the view
    // as well as a new detail.
    this.AddSmartDataCare(data.FlushData, () => this.InitUI());
  }

  override InitUI(): void {
    const data = MailData.Inst();
    const { Board, ContentShow, RewardList, BtnGet, BtnAd } = this.viewNode;
    const items = data.MailDetailItemData;
    Board.SetData(new BoardData(this, data.MailDetailSubject));
    UH.SetText(ContentShow, data.MailDetailContentTxt);
    RewardList.SetData(Item.DefaultCreateListItem(items));
    this.view.setPage('RewardState', items.length > 0 ? 1 : 0);
    // Once the mail has left the list there is no entry to ask, and the plain claim button is
    // shown.
    BtnAd.visible = data.MailDetailBrief?.isAdMail === true;
    BtnGet.visible = !BtnAd.visible;
    BtnGet.grayed = BtnAd.grayed = data.MailDetailIsFetch;
  }

  override CloseCallBack(): void {
    const mail = MailData.Inst().MailDetailBrief;
    // A mail goes if it was claimed or never held items. One with unclaimed items is kept, and one
    // already gone from the list sends nothing.
    if (mail && (mail.isFetch || mail.itemData.length === 0))
      MailCtrl.Inst().SendMailReqDelete(mail.mailType, mail.mailIndex);
  }

  /** The mail, unless its items cannot be had; the player is then told why. */
  private claimable(): PB_MailBriefData | undefined {
    // Looked up at the click, since the mail can expire or be deleted while the view is open.
    const mail = MailData.Inst().MailDetailBrief;
    if (!mail || hasExpired(mail)) {
      Views.Inst().Center(Language.Mail.OutTimeTips);
      this.closeView();
    } else if (mail.isFetch) Views.Inst().Center(Language.Mail.FetchTips);
    else return mail;
    return undefined;
  }
}
