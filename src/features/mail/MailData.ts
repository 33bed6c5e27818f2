/*
 * Holds the mails that the server has sent and the mail opened last, and answers what the views
 * and the red dot ask about them. Each setter first changes the held data and then flips a flag in
 * FlushData, so that watchers redraw from the new state. Expired mails stay in the held list and
 * are filtered out on reading. The opened mail is tied to its list entry by type and index
 * together.
 */
import {
  PB_MailAckInfo,
  PB_MailBriefData,
  PB_SCFetchMailAck,
  PB_SCMailDeleteAck,
  PB_SCMailDetail,
  PB_SCMailListAck,
} from '#proto';
import { CreateSMD, flip, smartdata } from '../../core/base/SmartData';
import { Mod } from '../../core/mod/Mod';
import { Views } from '../../core/mod/Views';
import type { ItemRecord } from '../../core/model/Item';
import { DataBase } from '../../core/net/DataBase';
import { DataHelper } from '../../core/text/DataHelper';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { MailConfig } from './MailConfig';

/** What names a mail. */
type MailKey = Pick<PB_MailAckInfo, 'mailType' | 'mailIndex'>;

/**
 * A list with this sendType replaces everything held; one with another value is merged into it.
 */
const WHOLE_LIST = 0;

class MailResultData {
  MailList: PB_MailBriefData[] = [];
  /** The mail that was opened last. */
  MailDetail: PB_SCMailDetail | undefined;
}

class MailFlushData {
  @smartdata FlushMailList = false;
  @smartdata FlushMailDetail = false;
}

const isSame = (a: MailKey, b: MailKey): boolean => a.mailType === b.mailType && a.mailIndex === b.mailIndex;

/**
 * Newest first; mails received in the same second fall back to the higher index, because the
 * difference of 0 lets the second comparison decide.
 */
const MailListSort = (a: PB_MailBriefData, b: PB_MailBriefData): number =>
  b.recvTime - a.recvTime || b.mailIndex - a.mailIndex;

/**
 * An expirationTime of 0 means that the mail does not expire. The limit itself counts as expired:
 * with 500, the mail is gone at server time 500, not at 501.
 */
export const hasExpired = ({ expirationTime }: PB_MailBriefData): boolean =>
  expirationTime > 0 && expirationTime <= TimeCtrl.Inst().ServerTime;

export class MailData extends DataBase {
  readonly FlushData = CreateSMD(MailFlushData);
  private ResultData = new MailResultData();

  /**
   * An incoming entry takes the place of a held one with the same key, so no mail appears twice.
   * With mails 1 and 2 of one type held, a partial list of 2 and 3 leaves the old 1 and the new 2
   * and 3.
   */
  SetMailListAck({ sendType, mailBriefData }: PB_SCMailListAck): void {
    const kept = sendType === WHOLE_LIST ? [] : this.ResultData.MailList;
    this.ResultData.MailList = [
      ...kept.filter((old) => !mailBriefData.some((one) => isSame(old, one))),
      ...mailBriefData,
    ];
    this.FlushMailList();
  }

  SetMailDetail(detail: PB_SCMailDetail): void {
    this.ResultData.MailDetail = detail;
    flip(this.FlushData, 'FlushMailDetail');
    // The detail has to be stored before this, since the getter finds the list entry by it. The
    // entry is marked as read in place, without waiting for a new list.
    const brief = this.MailDetailBrief;
    if (brief) brief.isRead = 1;
    this.FlushMailList();
    if (!Views.Inst().IsOpen('MailDetailView')) Views.Inst().OpenView('MailDetailView');
  }

  SetFetchMailAck({ askInfo }: PB_SCFetchMailAck): void {
    for (const mail of this.ResultData.MailList) if (askInfo.some((one) => isSame(mail, one))) mail.isFetch = 1;
    this.FlushMailList();
  }

  SetMailDeleteAck({ askInfo }: PB_SCMailDeleteAck): void {
    this.ResultData.MailList = this.ResultData.MailList.filter((mail) => !askInfo.some((one) => isSame(mail, one)));
    this.FlushMailList();
  }

  get MailDetail(): PB_SCMailDetail | undefined {
    return this.ResultData.MailDetail;
  }

  /** The opened mail's entry in the list; undefined once it is gone. */
  get MailDetailBrief(): PB_MailBriefData | undefined {
    const detail = this.MailDetail;
    return detail && this.ResultData.MailList.find((mail) => isSame(mail, detail));
  }

  get MailDetailSubject(): string {
    return DataHelper.BytesToString(this.MailDetail?.subject);
  }

  get MailDetailContentTxt(): string {
    return DataHelper.BytesToString(this.MailDetail?.contenttxt);
  }

  get MailDetailItemData(): readonly ItemRecord[] {
    return this.MailDetail?.itemData ?? [];
  }

  get MailDetailIsFetch(): boolean {
    return this.MailDetailBrief?.isFetch === 1;
  }

  /** The lists are drawn anew, so that expired mails drop out. */
  FlushMailList(): void {
    flip(this.FlushData, 'FlushMailList');
  }

  /** The mails of a type that have not expired, the newest first. */
  GetMailList(type: number): PB_MailBriefData[] {
    // The filter makes a new array, so sorting it leaves the order of the held list alone.
    return this.ResultData.MailList.filter((mail) => mail.mailType === type && !hasExpired(mail)).sort(MailListSort);
  }

  GetMailSystemList(): PB_MailBriefData[] {
    return this.GetMailList(MailConfig.MailType.system);
  }

  GetMailNormalList(): PB_MailBriefData[] {
    return this.GetMailList(MailConfig.MailType.normal);
  }

  /** Only what a list shows counts: an expired mail could never be read. */
  GetAllRed(): number {
    return Number(this.ResultData.MailList.some((mail) => !mail.isRead && !hasExpired(mail)));
  }

  /** The key of the tab on which something is unread. */
  AutoMail(): number {
    const hasUnread = (list: readonly PB_MailBriefData[]): boolean => list.some((mail) => !mail.isRead);
    // The normal tab is chosen only if it alone has something unread; with unread mails on both
    // tabs or on neither, the system tab wins.
    return !hasUnread(this.GetMailSystemList()) && hasUnread(this.GetMailNormalList())
      ? Mod.Mail.Normal
      : Mod.Mail.View;
  }

  override onSwitch(): void {
    this.ResultData = new MailResultData();
    this.FlushMailList();
  }
}
