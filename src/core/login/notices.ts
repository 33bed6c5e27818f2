import { Timer } from '../base/Timer';
import { BehaveType } from '../enums/BehaveType';
import { Outside } from '../model/Outside';

/** A message of the publisher to all players. */
export interface Notice {
  readonly title: string;
  readonly content: string;
  readonly add_time: number;
}

interface Dated extends Notice {
  readonly beg_time: number;
  readonly end_time: number;
}

const isDated = (one: unknown): one is Dated =>
  one instanceof Object && 'content' in one && 'beg_time' in one && 'end_time' in one;

/** Those of an answer that are for now, the newest first. */
export function getNoticeRet(answer: object | undefined): Notice[] {
  if (!answer || !('ret' in answer) || answer.ret !== 0 || !('data' in answer)) return [];
  const now = Timer.Inst().ServerTime;
  const found = Object.values(answer.data ?? {})
    .filter(isDated)
    .filter(({ beg_time, end_time }) => beg_time <= now && now <= end_time)
    .map(({ title, content, add_time }) => ({ title, content: FixRichTextForUrl(content), add_time }))
    .sort((a, b) => b.add_time - a.add_time);
  Outside.Inst().Behaveious(BehaveType.noticeWindow);
  return found;
}

/**
 * Notices write brackets and links in a way of their own: {【}url=a.b{】} is [url=http://a.b], and a mark is a link whose
 * address is whole.
 */
export function FixRichTextForUrl(text: string): string {
  return text
    .replaceAll('{【}', '[')
    .replaceAll('{】}', ']')
    .replace(/\[url=(?!https?:\/\/)/g, '[url=http://')
    .replace(/\[(\/?)mark(?=[=\]])/g, '[$1url');
}
