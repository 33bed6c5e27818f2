enum MailType {
  normal = 1,
  system,
}

/** Each takes the mail type; `delete`, `detail` and `fetch` a mail's index, too. */
enum ReqType {
  delete = 1,
  brief,
  detail,
  fetch,
  delete_all,
  fetch_all,
}

export const MailConfig = { MailType, ReqType } as const;
