import type { AiRouterReplyRecord } from '../router';

/** A text as a bubble shows it: without the marks of headings and bold words. */
export const plain = (text: string) => text.replaceAll('**', '').replace(/^(### )?(## )?(# )?/gm, '');

const isChinese = (text: string) => /\p{Script=Han}/u.test(text);

/** Chinese is set to be read, and spoken as Chinese by screen readers. */
export const languageOf = (text: string) => (isChinese(text) ? 'zh-CN' : undefined);

/** Whether a line is French or English, perhaps with a Chinese word in it: “Your turn: a sentence with 漂亮.” */
export function isForeign(line: string): boolean {
  const count = (letters: RegExp) => line.match(letters)?.length ?? 0;
  return (
    /^[^\p{L}]*\p{Script=Latin}/u.test(line) && count(/\p{Script=Latin}/gu) > 4 * count(/\p{Script=Han}/gu)
  );
}

/** What a Chinese voice reads well; a translation beside it is for the eye. */
export const chineseLines = (text: string) =>
  text
    .split('\n')
    .filter((line) => isChinese(line) && !isForeign(line))
    .join('\n') || text;

/** The level that a text names first. */
export function levelIn(text: string): string | undefined {
  const digit = text.match(/HSK\s*([1-9])/i)?.[1];
  return digit && `HSK${digit}`;
}

/** Codes that hold another one stand before it. */
const limits = [
  ['RATE_LIMITED_MINUTE', '说得有点快 😅 等我几秒再发一次～'],
  ['RATE_LIMITED_IP_DAY', '这个网络今天的免费次数用完啦，明天再来～ 记 3 个词也不会忘 😉'],
  ['RATE_LIMITED_DAY', '今天的免费次数用完啦（每天 30 次）😴 明天再来，或登录账号继续练。'],
] as const;

export const failureText = ({ reason }: Partial<AiRouterReplyRecord>): string =>
  limits.find(([code]) => String(reason ?? '').includes(code))?.[1] ??
  '抱歉，我现在有点忙不过来… 请稍后再试 😅';
