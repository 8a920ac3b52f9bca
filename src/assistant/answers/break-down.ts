/*
 * Takes a learner's sentence apart: it corrects the Chinese, then lists each word with pinyin and,
 * where the dictionary has one, a meaning. A request goes through open, which strips the asking
 * words and asks for a sentence if too little is left; hear takes a later message as the sentence
 * itself. Both end in explain, which lists the words of the mended text when there is one.
 */
import { cut, isChinese } from '@/syllabus/base/cut';
import { pinyinOf } from '@/syllabus/base/pinyin';
import { correct, mendedLine, noMistake } from './mistakes';
import { findChinese } from './reading/dictionary';
import { type Line, type Reply, subject, type Talk } from './talk';

const request =
  /^(?:请|你)?(?:帮我?|给我?)?(?:拆解|拆开|分析|纠正|检查(?!的)|改一改|改改|看看)(?:一下)?(?:我的?)?(?:这[个句]?)?(?:句子|话|中文)?[：:，,。！]?\s*/;

/** Each word of a sentence once, with what it means. */
export function wordByWord({ language }: Talk, text: string): Line[] {
  // A Set keeps first appearances in order, so a repeated word is listed once, where it first
  // stood.
  const words = new Set(cut(text, 6).flatMap((piece) => (isChinese(piece.text) ? piece.text : [])));
  return [...words].map((word) => {
    const meaning = findChinese(word)[0]?.[language];
    return [`${word}（${pinyinOf(word, 6)}）${meaning ? `：${meaning}` : ''}`, '', ''];
  });
}

/** What is wrong with a sentence, and its words. */
function explain(talk: Talk, text: string): Reply<true> {
  const mended = correct(text);
  return {
    lines: [
      mended ? mendedLine(mended) : noMistake,
      ...wordByWord(talk, mended?.text ?? text),
      ['再说一句吧。', 'Encore une phrase !', 'Another sentence!'],
    ],
    state: true,
    ...(mended && { why: mended.why }),
  };
}

export const breakDown = subject<true>({
  asked: request,
  askedAbroad: /\b(?:correct (?:me|my)|my mistakes?|corrige[rz]?|mes fautes)\b/,
  open(talk) {
    const { zh, text: all } = talk.heard;
    // 请帮我纠正这个句子：我去了。 leaves 我去了。 here. Without Chinese in zh, the text from its first Han sign on
    // is taken.
    const text = zh
      ? zh.replace(request, '').replace(/^[^：:]{0,6}[：:]/, '')
      : (all.match(/\p{Script=Han}.*/su)?.[0] ?? '');
    return text.length > 1
      ? explain(talk, text)
      : {
          lines: [
            [
              '好！你说一句话，我来拆开。',
              'D’accord ! Dis une phrase, je la décompose.',
              'All right! Say a sentence, and I’ll take it apart.',
            ],
          ],
          hint: '我昨天去看电影了。',
          state: true,
        };
  },
  // Two signs or fewer, such as 好。, give undefined instead of an analysis.
  hear: (talk) => (talk.heard.zh.length > 2 ? explain(talk, talk.heard.zh) : undefined),
});
