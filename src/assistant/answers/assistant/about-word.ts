/** Answers questions about words: how something is said, what a word means, how it is used. */
import type { Language } from '@/lib/locale';
import { plain } from '@/lib/text';
import { cut } from '@/syllabus/base/cut';
import { findChinese, findForeign } from '../reading/dictionary';
import { usesOf } from '../reading/grammar';
import { foreignOf } from '../reading/hear';
import { inChinese } from '../reading/phrases';
import { readPinyin } from '../reading/pinyin';
import { wordQuestion } from '../reading/word-question';
import { explainPoint, explainSentence, explainWord } from './explain';
import { sayingIn } from './sayings';
import { texts } from './texts';

/** Whoever asks how to say something wants the words; “What is pinyin?” wants to be told about it. */
export const wantsWords =
  /\b(?:say|dit|dire|dis|translat\w*|tradui\w*|traduction|word for|mot (?:chinois )?pour)\b|(?:write|ecri\w+|ask|demand\w+) ["«“]|(?:in chinese|en chinois)[ ?.!]*$|怎么说/;

/** “She says “guai” all day. What does it mean?” */
export const asksMeaning = /\bmean(?:s|ing)?\b|\b(?:veut|veulent) dire\b|\bsignifie/;

/** The question about a word; also one that somebody explains further, and two words that are mixed up. */
function askedWord(message: string): ReturnType<typeof wordQuestion> {
  const heard = asksMeaning.test(plain(message)) && message.match(/[«“"]\s*([a-zü ]+?)\s*[»”"]/i)?.[1];
  const meant = heard && readPinyin(heard);
  if (meant) return { about: 'meaning', word: meant };
  const quoted = wantsWords.test(plain(message)) && message.match(/[«“"]\s*(\P{Script=Han}{2,60}?)\s*[»”"]/u);
  if (quoted) return { about: 'chinese', word: quoted[1]! };
  const words = [...new Set(message.match(/\p{Script=Han}+/gu))];
  const found =
    message
      .split(/(?<=[.!?])\s+/)
      .map((sentence) => [wordQuestion(sentence), sentence] as const)
      .find(
        ([question, sentence]) =>
          question && (question.about !== 'chinese' || wantsWords.test(plain(sentence))),
      )?.[0] ?? wordQuestion(message);
  if (found || !/\p{Script=Latin}{3}/u.test(message)) return found;
  if (words.length === 2) return { about: 'difference', words };
  return words.length === 1 &&
    /\?|^(?:how|when|why|is|are|does|what|comment|quand|pourquoi|est-ce)/i.test(message)
    ? { about: 'use', word: words[0]! }
    : undefined;
}

/** “How do I say I miss you to my girlfriend?” */
export function aboutSaying(message: string, reader: Language): string | undefined {
  const question = wantsWords.test(plain(message)) ? askedWord(message) : undefined;
  const saying = question?.about === 'chinese' && sayingIn(question.word);
  return saying ? `${texts[reader].sayIt}\n${explainSentence(saying, reader)}` : undefined;
}

/** What a question about a word is answered with. */
export function aboutWord(message: string, reader: Language): string | undefined {
  const question = askedWord(message);
  if (!question) return undefined;
  const { noWord, sayIt } = texts[reader];
  if (question.about === 'chinese') {
    // “How do we say it?” comes after what is to be said.
    if (/^(?:it|this|that|ça|ca|cela|le|la)(?: (?:and|et) .*)?$/i.test(question.word)) return undefined;
    const entries = findForeign(question.word, foreignOf(question.word, reader));
    if (entries.length)
      return entries
        .slice(0, 2)
        .map((entry) => explainWord(entry, reader))
        .join('\n\n');
    // “How do I say thank you and goodbye?”
    const parts = question.word.split(/,? (?:et|and) |, /).map((part) => part.replace(/["«»“”]/g, '').trim());
    const each = parts.map((part) => findForeign(part, foreignOf(part, reader))[0]);
    if (parts.length > 1 && each.some((entry) => entry !== undefined))
      return each
        .map((entry, i) => (entry ? explainWord(entry, reader) : `${noWord} ${parts[i]}`))
        .join('\n\n');
    const chinese = inChinese(question.word, foreignOf(question.word, reader));
    return chinese ? `${sayIt}\n${explainSentence(chinese, reader)}` : undefined;
  }
  // “the character 福”
  const only = (text: string) =>
    text.match(/\p{Script=Han}[^a-z]*/u)?.[0].replace(/[\s,，.!?]+$/, '') ?? text;
  const asked = question.about === 'difference' ? question.words : [only(question.word)];
  // 两个 is about 两.
  const words = asked.map((word) => (/^.个$/u.test(word) && !findChinese(word).length ? word[0]! : word));
  const uses = /use|difference/.test(question.about) ? words.map(usesOf) : [[]];
  const points = [...new Set(uses.flat())];
  if (uses.every(({ length }) => length) && points.length < 2)
    return [words.join('、'), ...points.map((point) => explainPoint(point, reader))].join('\n');
  if (uses.every(({ length }) => length))
    return uses
      .map((points, i) => [words[i], ...points.map((point) => explainPoint(point, reader))].join('\n'))
      .join('\n\n');
  const entries = words.flatMap((word) => findChinese(word)[0] ?? []);
  if (entries.length === words.length) return entries.map((entry) => explainWord(entry, reader)).join('\n\n');
  // A whole sentence is explained by its words.
  const text = words.join('、');
  return cut(text, 6).length > 1 ? explainSentence(text, reader) : `${noWord} ${text}`;
}
