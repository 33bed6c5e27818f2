/*
 * Fetches attachments in bulk, with one request for each mail type that has some waiting.
 */
import { MailConfig } from '../../../src/features/mail/MailConfig';
import { MailCtrl } from '../../../src/features/mail/MailCtrl';
import { MailData } from '../../../src/features/mail/MailData';
import type { Habit } from '../Habit';

export const mail: Habit = async (visit) => {
  const { normal, system } = MailConfig.MailType;
  // Mail that is already fetched or carries no items does not count, so a type holding nothing
  // else gets no request.
  const waits = (type: number): boolean =>
    MailData.Inst()
      .GetMailList(type)
      .some(({ isFetch, itemData }) => !isFetch && itemData.length > 0);
  await visit.each([normal, system].filter(waits), (type) => MailCtrl.Inst().SendMailReqFetchAll(type));
};
