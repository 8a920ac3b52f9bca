/** Whoever tells something in French or English sees how it is said in Chinese. */
import { pinyinOf } from '@/syllabus/base/pinyin';
import { inChinese } from '../reading/phrases';
import type { Foreign, Line } from '../talk';
import type { Said } from './said';

/** Better said by the learner. */
const manners = /^(?:你好|您好|谢谢|非常感谢|不客气|再见|对不起|请……|是|不是|好的)[！。]?$/;
/** More would be a lesson. */
const most = 2;

/** Nothing where it isn't sure. */
export function inChineseToo(said: Said[], language: Foreign): Line | undefined {
  const known = said.flatMap(({ text, language: own, asks }) => {
    const zh = own === 'zh' || asks ? undefined : inChinese(text, language);
    return zh && zh.length > 3 && !manners.test(zh) ? zh.replace(/(?<![。！？])$/, '。') : [];
  });
  const shown = known.slice(0, most).join('');
  return shown ? [`中文说：${shown}（${pinyinOf(shown, 6)}）`, '', ''] : undefined;
}
