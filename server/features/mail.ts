/*
 * Runs the player's mailbox: listing, reading, claiming and deleting mails, plus a welcome mail on
 * first waking. All of it works on the one list in `mailbox(role)`. Claiming goes through `give`
 * and deleting through `remove`, whichever request, advert or wake-up starts it, so the messages
 * to the client stay the same. Mails marked forAdvert are claimed only by the advert handler.
 */
import { PB_CSMailReq, PB_SCFetchMailAck, PB_SCMailDeleteAck, PB_SCMailDetail, PB_SCMailListAck } from '#proto';
import { ItemId } from '../../config/ids';
import { MAILS } from '../../config/mails';
import { item } from '../../config/row';
import { AdType } from '../../src/core/enums/Role';
import { MailConfig } from '../../src/features/mail/MailConfig';
import { type Feature, type Operations, operations, type Step } from '../role/Feature';
import { gain, Reason } from '../role/gain';
import { briefOf, letterOf, type Mail, mailbox, MailType, sendMail } from '../role/mail';
import { Out } from '../role/Out';
import { utf8 } from '../role/profile';
import { Notice, refuse } from '../role/refuse';
import { DAY, part, Role } from '../role/Role';

const WELCOME = [item(ItemId.Diamond, 50), item(ItemId.Gold, 1000)];
const MOST_TEST_MAILS = 50;
const { ReqType } = MailConfig;

const welcomed = part('welcome', () => ({ sent: false }));

const pairsOf = (mails: readonly Mail[]) => mails.map((mail) => ({ mailType: mail.type, mailIndex: mail.index }));
/**
 * Nothing is left to take: either the items were claimed or there never were any.
 */
const isEmpty = (mail: Mail): boolean => mail.fetched || mail.items.length === 0;

/** Both kinds, whichever was asked for: the client drops all that it held. */
const tellAll: Step = (role, out) =>
  out.push(PB_SCMailListAck.create({ sendType: 0, mailBriefData: mailbox(role).list.map(briefOf) }));

/**
 * Deletes the mails that `goes` picks and names them to the client; when none match, nothing is
 * sent.
 */
function remove(role: Role, out: Out, goes: (mail: Mail) => boolean): void {
  const box = mailbox(role);
  const gone = box.list.filter(goes);
  if (gone.length === 0) return;
  box.list = box.list.filter((mail) => !gone.includes(mail));
  out.push(PB_SCMailDeleteAck.create({ askInfo: pairsOf(gone) }));
}

function give(role: Role, out: Out, mails: readonly Mail[]): void {
  // The flags are set first because briefOf reads the mails for the message that follows. Claiming
  // also counts as reading.
  for (const mail of mails) mail.fetched = mail.read = true;
  // Only the claimed mails go out here, under sendType 1, while tellAll sends the whole box under
  // 0.
  out.push(PB_SCMailListAck.create({ sendType: 1, mailBriefData: mails.map(briefOf) }));
  out.push(PB_SCFetchMailAck.create({ askInfo: pairsOf(mails) }));
  gain(
    role,
    out,
    mails.flatMap((mail) => mail.items),
    Reason.Common,
  );
}

const mailOf = (role: Role, index: number): Mail | undefined => mailbox(role).list.find((mail) => mail.index === index);

function fetch(role: Role, out: Out, index: number, byAdvert: boolean): void {
  const mail = mailOf(role, index);
  if (!mail) return refuse(out, Notice.Gone);
  if (isEmpty(mail)) return refuse(out, Notice.Claimed);
  // Works both ways: a plain request cannot claim an advert mail, and an advert cannot claim a
  // plain one.
  if (mail.forAdvert !== byAdvert) return refuse(out, Notice.Impossible);
  give(role, out, [mail]);
}

function detail(role: Role, out: Out, _type = 0, index = 0): void {
  const mail = mailOf(role, index);
  if (!mail) return refuse(out, Notice.Gone);
  // Opening a mail marks it as read, which delete_all asks for.
  mail.read = true;
  const { mailType, mailIndex, subject, itemData: items } = briefOf(mail);
  out.push(PB_SCMailDetail.create({ mailType, mailIndex, subject, itemData: items, contenttxt: utf8(mail.content) }));
}

/** Each takes the kind of mail, and some an index. A mail whose items wait is never deleted. */
const REQUESTS: Operations = {
  // A missing index equals no mail's index, so such a request deletes nothing. Unlike delete_all,
  // this does not ask whether the mail was read.
  [ReqType.delete]: (role, out, _type, index) => remove(role, out, (mail) => mail.index === index && isEmpty(mail)),
  [ReqType.brief]: tellAll,
  [ReqType.detail]: detail,
  [ReqType.fetch]: (role, out, _type, index = 0) => fetch(role, out, index, false),
  [ReqType.delete_all]: (role, out, type) =>
    remove(role, out, (mail) => mail.type === type && mail.read && isEmpty(mail)),
  [ReqType.fetch_all](role, out, type) {
    // Advert mails are left out, since each needs its own advert. Without this filter, one request
    // would claim them all.
    const waiting = mailbox(role).list.filter((mail) => mail.type === type && !isEmpty(mail) && !mail.forAdvert);
    if (waiting.length === 0) return refuse(out, Notice.NothingToClaim);
    give(role, out, waiting);
  },
};

export const feature: Feature = {
  wakeUp(role, out) {
    // An `expires` of 0 means that the mail stays for good. Only time counts here, so an expired
    // mail goes even with items still in it.
    remove(role, out, ({ expires }) => expires > 0 && expires <= role.now);
    if (welcomed(role).sent) return;
    // The flag belongs to the role, so deleting the welcome mail does not bring another.
    welcomed(role).sent = true;
    sendMail(role, out, { ...letterOf(MAILS.welcome), items: WELCOME });
  },
  login: tellAll,
  requests: [operations(PB_CSMailReq, ({ type, p_1, p_2 }) => [type, p_1, p_2], REQUESTS)],
  adverts: { [AdType.mail]: (role, out, index) => fetch(role, out, index, true) },
  commands: {
    /** In turn with items, without any, and for an advert. */
    mailtest(role, out, type = MailType.Normal, count = 1, seconds = 0) {
      // The remainder by 3 picks the kind: of four mails, the first and fourth hold gold, the
      // second is empty and the third is for an advert. A count of 80 sends 50, and a negative one
      // none.
      for (let i = 0; i < Math.min(count, MOST_TEST_MAILS); i++) {
        sendMail(role, out, {
          ...letterOf(MAILS.test),
          type: type === MailType.System ? MailType.System : MailType.Normal,
          items: i % 3 === 1 ? [] : [item(ItemId.Gold, 100)],
          forAdvert: i % 3 === 2,
          days: Math.max(0, seconds) / DAY,
        });
      }
    },
  },
};
