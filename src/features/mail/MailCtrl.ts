/*
 * Carries mail traffic between the server and MailData. Every outgoing call ends in one request
 * message whose two parameters take their meaning from the request type. The incoming messages are
 * handed on unchanged to MailData, which stores them and flips the flags that views watch. Sending
 * a request changes nothing in MailData, so a mail stays listed or unclaimed until the server's
 * answer arrives.
 */
import { PB_CSMailReq, PB_SCFetchMailAck, PB_SCMailDeleteAck, PB_SCMailDetail, PB_SCMailListAck } from '#proto';
import { Mod } from '../../core/mod/Mod';
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import { MailConfig } from './MailConfig';
import { MailData } from './MailData';

const { ReqType } = MailConfig;

export class MailCtrl extends BaseCtrl {
  override MsgCfg() {
    return [
      on(PB_SCMailListAck, this.OnMailListAck),
      on(PB_SCMailDetail, this.OnMailDetail),
      on(PB_SCFetchMailAck, this.OnFetchMailAck),
      on(PB_SCMailDeleteAck, this.OnMailDeleteAck),
    ];
  }

  override initCtrl(): void {
    const data = MailData.Inst();
    this.remind(Mod.MainOther.Mail, data.FlushData, () => data.GetAllRed());
  }

  /**
   * Here p_1 carries the mail type and p_2 the mail's index. Requests about a whole type leave p_2
   * at 0: SendMailReqFetchAll(2) goes out as type 6, p_1 2, p_2 0.
   */
  SendMailReq(type: number, p_1 = 0, p_2 = 0): void {
    this.SendToServer(PB_CSMailReq.create({ type, p_1, p_2 }));
  }

  SendMailReqDelete(mailType: number, index: number): void {
    this.SendMailReq(ReqType.delete, mailType, index);
  }

  SendMailReqBrief(mailType: number): void {
    this.SendMailReq(ReqType.brief, mailType);
  }

  SendMailReqDetail(mailType: number, index: number): void {
    this.SendMailReq(ReqType.detail, mailType, index);
  }

  SendMailReqFetch(mailType: number, index: number): void {
    this.SendMailReq(ReqType.fetch, mailType, index);
  }

  SendMailReqDeleteAll(mailType: number): void {
    this.SendMailReq(ReqType.delete_all, mailType);
  }

  SendMailReqFetchAll(mailType: number): void {
    this.SendMailReq(ReqType.fetch_all, mailType);
  }

  private OnMailListAck(list: PB_SCMailListAck): void {
    MailData.Inst().SetMailListAck(list);
  }

  private OnMailDetail(detail: PB_SCMailDetail): void {
    MailData.Inst().SetMailDetail(detail);
  }

  private OnFetchMailAck(ack: PB_SCFetchMailAck): void {
    MailData.Inst().SetFetchMailAck(ack);
  }

  private OnMailDeleteAck(ack: PB_SCMailDeleteAck): void {
    MailData.Inst().SetMailDeleteAck(ack);
  }
}
