import { PB_SCNoticeNum } from '#proto';
import { Notice } from '../../src/core/enums/Notice';
import type { Language } from '../../src/core/text/Language';
import type { Out } from './Out';

export { Notice };

/** Says no in words that the player can read. Check before changing anything: a refusal undoes nothing. */
export function refuse(out: Out, why: Notice): undefined {
  const noticeNum: keyof typeof Language.ErrorInfo = why;
  out.refuse(PB_SCNoticeNum.create({ noticeNum }));
}
