import { type Fields, type PB_MailBriefData, PB_SCMailListAck } from '#proto';
import { item, type ItemNum } from '../../config/row';
import { itemData } from './gain';
import { listOf } from './grown';
import type { Out } from './Out';
import { utf8 } from './profile';
import { DAY, part, type Role } from './Role';

export enum MailType {
  Normal = 1,
  System,
}

export interface Letter {
  /** Marked-up texts: see `words`. */
  subject: string;
  content: string;
  items?: readonly ItemNum[];
  type?: MailType;
  /** Its items are claimed by watching an advert. */
  forAdvert?: boolean;
  /** How long it is kept; for ever without this. */
  days?: number;
}

export interface Mail extends Required<Omit<Letter, 'days'>> {
  /** Names the mail among the role's, and is never used again. */
  index: number;
  received: number;
  /** 0 for never. */
  expires: number;
  read: boolean;
  fetched: boolean;
}

const newMail = (): Mail => ({
  subject: '',
  content: '',
  items: listOf(() => item(0, 0)),
  type: MailType.System,
  forAdvert: false,
  index: 0,
  received: 0,
  expires: 0,
  read: false,
  fetched: false,
});

export const mailbox = part('mailbox', () => ({ last: 0, list: listOf(newMail) }));

/** A text of the tables with its arguments, which hold no comma: the client shows it in the player's language. */
export const words = (textId: string, ...args: readonly (number | string)[]): string =>
  `[${[textId, ...args].join(',')}]`;

export function sendMail(role: Role, out: Out, { days, ...letter }: Letter): void {
  const box = mailbox(role);
  box.last += 1;
  const mail: Mail = {
    ...newMail(),
    ...letter,
    index: box.last,
    received: role.now,
    expires: days ? role.now + days * DAY : 0,
  };
  box.list.push(mail);
  out.push(PB_SCMailListAck.create({ sendType: 1, mailBriefData: [briefOf(mail)] }));
}

export const briefOf = (mail: Mail): Fields<PB_MailBriefData> => ({
  mailType: mail.type,
  mailIndex: mail.index,
  isRead: Number(mail.read),
  isFetch: Number(mail.fetched),
  expirationTime: mail.expires,
  recvTime: mail.received,
  subject: utf8(mail.subject),
  itemData: itemData(mail.items),
  isAdMail: mail.forAdvert,
});

/** A letter of the table, without arguments. */
export const letterOf = ({ subject, content }: Letter): Letter => ({
  subject: words(subject),
  content: words(content),
});
