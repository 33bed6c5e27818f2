/*
 * Shows the mailbox as two tabs, system and normal mails, each a list of rows. A panel asks the
 * server for its type's mails when it is set up and fills its list from MailData whenever the list
 * flag flips. Clicking a row only requests the detail; the popup is opened by MailData once the
 * answer is there. When a row's time runs out it flips the same flag, and the redraw leaves the
 * expired mail out.
 */
import { PB_MailBriefData } from '#proto';
import { COLORS } from '../../core/enums/Colors';
import { AdType } from '../../core/enums/Role';
import { ChannelAgent } from '../../core/host/ChannelAgent';
import { watchAdvert } from '../../core/host/watchAdvert';
import { Mod } from '../../core/mod/Mod';
import { Item } from '../../core/model/Item';
import { DataHelper } from '../../core/text/DataHelper';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { BaseItem } from '../../ui/list/BaseItem';
import { BasePanel } from '../../ui/list/BasePanel';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { RedPoint } from '../../ui/view/RedPoint';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { ItemCell } from '../../ui/widget/cell/ItemCell';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { MailConfig } from './MailConfig';
import { MailCtrl } from './MailCtrl';
import { MailData } from './MailData';

class MailViewShowItem extends BaseItem {
  override readonly viewNode = nodes({
    Bg: UiButton,
    NewObj: UiObject,
    RedPoint,
    TitleShow: UiText,
    DateShow: UiText,
    TimeShow: TimeMeter,
    CellShow: ItemCell,
    Taken: UiObject,
    BtnAd: UiButton,
  });
  private mail: PB_MailBriefData | undefined;

  override onConstruct(): void {
    super.onConstruct();
    const { Bg, BtnAd } = this.viewNode;
    // The handlers are attached once and read this.mail at the click, so they follow whichever
    // mail SetData gave the row last.
    Bg.onClick(() => this.mail && MailCtrl.Inst().SendMailReqDetail(this.mail.mailType, this.mail.mailIndex));
    BtnAd.onClick(() => watchAdvert(AdType.mail, this.mail?.mailIndex));
  }

  override SetData(mail: PB_MailBriefData): void {
    super.SetData(mail);
    this.mail = mail;
    const { NewObj, RedPoint: dot, TitleShow, DateShow, TimeShow, CellShow, Taken, BtnAd } = this.viewNode;
    // A row shows just the first item of a mail; for a mail without items this is undefined, which
    // the lines below rely on.
    const [first] = mail.itemData;
    NewObj.visible = !mail.isRead;
    dot.SetNum(Number(!mail.isRead));
    UH.SetText(TitleShow, DataHelper.BytesToString(mail.subject));
    // recvTime is in seconds, while Date takes milliseconds. The date is in the device's time
    // zone, and getMonth counts from 0, so March gives 2 and needs the 1 added.
    const day = new Date(mail.recvTime * 1000);
    UH.SetText(DateShow, Format('{0}-{1:D2}-{2:D2}', day.getFullYear(), day.getMonth() + 1, day.getDate()));
    this.setPage('RewardState', first ? 1 : 0);
    CellShow.SetData(first && Item.Create(first, { is_num: true, is_click: false, is_gray: mail.isFetch === 1 }));
    // A fetched mail without items gets no mark, as there was nothing to take.
    Taken.visible = first !== undefined && mail.isFetch === 1;
    BtnAd.visible = mail.isAdMail && !mail.isFetch;
    if (mail.isAdMail) ChannelAgent.Inst().reportAdvert(AdType.mail);
    const expired = (): void => MailData.Inst().FlushMailList();
    TimeShow.Until(mail.expirationTime, TimeFormatType.TYPE_TIME_8, Language.UiTimeMeter.TimeLimitAgo1, expired);
    TimeShow.SetOutline(true, COLORS.MailTime, 3);
  }
}

/**
 * The part that both tabs share; a subclass adds only its mail type.
 */
abstract class MailPanel extends BasePanel {
  override readonly viewNode = nodes({ ShowList: UiList, GpEmpty: UiObject });
  /**
   * A subclass field is set after the base constructor has run, so this may be read in the init
   * methods but not in a constructor here.
   */
  protected abstract readonly mailType: number;

  override InitPanelData(): void {
    // Watching starts before the request goes out. InitPanel can therefore draw the mails already
    // held and is run again when the answer comes in.
    this.AddSmartDataCare(MailData.Inst().FlushData, () => this.InitPanel(), 'FlushMailList');
    MailCtrl.Inst().SendMailReqBrief(this.mailType);
  }

  override InitPanel(): void {
    const mails = MailData.Inst().GetMailList(this.mailType);
    this.viewNode.ShowList.SetData(mails);
    this.viewNode.GpEmpty.visible = mails.length === 0;
  }
}

class MailViewSystemPanel extends MailPanel {
  protected override readonly mailType = MailConfig.MailType.system;
}

class MailViewNormalPanel extends MailPanel {
  protected override readonly mailType = MailConfig.MailType.normal;
}

/**
 * The modKey values are the same two keys that MailData.AutoMail chooses between, so a tab and its
 * key have to be changed together.
 */
@BaseView.registView
export class MailView extends BaseView {
  override readonly viewRegcfg = popup('Mail');
  override readonly extendsCfg = [{ ResName: 'ItemShow', ExtendsClass: MailViewShowItem }];
  override readonly boardCfg = {
    TabberCfg: [
      {
        panel: MailViewSystemPanel,
        viewName: 'MailViewSystemPanel',
        titleName: Language.Mail.Tab1,
        modKey: Mod.Mail.View,
      },
      {
        panel: MailViewNormalPanel,
        viewName: 'MailViewNormalPanel',
        titleName: Language.Mail.Tab2,
        modKey: Mod.Mail.Normal,
      },
    ],
  };
}
