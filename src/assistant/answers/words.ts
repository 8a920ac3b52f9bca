/*
 * Answers questions about words, and hands out new words to be used in a sentence. Both subjects
 * show a word through the same card, which keeps the word as the state of the reply, and a later
 * turn checks what the learner says against that word. The subject for new words leans on the
 * other one for this check, then adds the next card. Whether something is a question about a word
 * is found out by trying to answer it.
 */
import { pinyinOf } from '@/syllabus/at-build/pinyin';
import { wordByWord } from './break-down';
import { correct, mendedLine } from './mistakes';
import { type Entry, findChinese, findForeign, wordsOfLevel } from './reading/dictionary';
import { foreignOf } from './reading/hear';
import { inChinese } from './reading/phrases';
import { skip } from './reading/short';
import { wordQuestion } from './reading/word-question';
import { type Foreign, fresh, type Line, type Reply, subject, type Talk } from './talk';

const mark = (text: string, language: Foreign) => (language === 'fr' ? `« ${text} »` : `“${text}”`);

/** A short sentence that shows a word at work. */
const example = ({ sentences }: Entry): Line[] => {
  // Sorting works in place, so a copy is sorted, which leaves the order of the entry's own
  // sentences alone.
  const [shortest] = [...sentences].sort((a, b) => a.zh.length - b.zh.length);
  return shortest ? [[shortest.zh, shortest.fr, shortest.en]] : [];
};

const unknownWord = (word: string): Reply<string> => ({
  lines: [[`「${word}」我不认识。`, `Je ne connais pas « ${word} ».`, `I don’t know “${word}”.`]],
  aside: true,
});

/** Shows a word, and has it used. */
function show(entry: Entry, first: string): Reply<string> {
  // The hint is the Chinese of the example, and stays undefined for a word without sentences.
  const { text, fr, en } = entry;
  return {
    lines: [
      [first, fr, en],
      ...example(entry),
      [
        `你用「${text}」说一句话吧。`,
        `À toi : une phrase avec ${text}.`,
        `Your turn: a sentence with ${text}.`,
      ],
    ],
    hint: example(entry)[0]?.[0],
    state: text,
  };
}

const card = ({ language }: Talk, entry: Entry) =>
  show(entry, `「${entry.text}」（${entry.pinyin}）：${entry[language]}`);

/**
 * Undefined means that no question about a word was asked. A question without a good answer still
 * gets a reply, and `asksForWord` relies on that.
 */
function answer(talk: Talk): Reply<string> | undefined {
  const question = wordQuestion(talk.heard.text);
  if (!question) return undefined;
  const { about, word } = question;
  if (about === 'chinese') {
    const language = foreignOf(word, talk.language);
    const [entry, other] = findForeign(word, language);
    if (entry) {
      // The second find is offered when it is at most one level above the first: beside a word of
      // level 2, one of level 3 is named, one of level 4 is not.
      const more =
        other && other.level <= entry.level + 1 ? `，也可以说「${other.text}」（${other.pinyin}）` : '';
      return show(entry, `${mark(word, language)}是「${entry.text}」（${entry.pinyin}）${more}。`);
    }
    const chinese = inChinese(word, language);
    if (!chinese) return unknownWord(word);
    return { lines: [[`中文说：${chinese}（${pinyinOf(chinese, 6)}）`, '', '']], aside: true };
  }

  const [entry] = findChinese(word);
  if (about === 'difference') {
    const [second] = findChinese(question.other);
    // Both words need a French meaning to be compared. If the first has one, the fault lies with
    // the second, and the reply names that one.
    if (!entry?.fr || !second?.fr) return unknownWord(entry?.fr ? question.other : word);
    const lines = [entry, second].flatMap((one): Line[] => [
      [`「${one.text}」：${one[talk.language]}`, one.fr, one.en],
      ...example(one),
    ]);
    return { lines, aside: true };
  }
  // Sound comes before the check for a meaning, because a word without an entry can still be read
  // out.
  if (about === 'sound')
    return { lines: [[`「${word}」读：${entry?.pinyin || pinyinOf(word, 6)}`, '', '']], aside: true };
  if (entry?.fr) return card(talk, entry);
  return { lines: wordByWord(talk, word), aside: true };
}

/** Any word of the syllabus, from either side. */
export const words = subject<string>({
  open(talk) {
    const [entry] = findChinese(talk.heard.zh);
    const asked = answer(talk) ?? (entry && card(talk, entry));
    return asked ?? unknownWord(talk.heard.text);
  },
  hear({ heard: { zh } }, word) {
    // The sentence needs at least two characters besides the word: for 苹果 that makes four or more.
    // Anything shorter is not taken as using it.
    if (!zh.includes(word) || zh.length <= word.length + 1) return undefined;
    const mended = correct(zh);
    return mended
      ? { lines: [mendedLine(mended)], why: mended.why, goOn: true }
      : {
          lines: [
            ['好，这句话我听懂了。', 'Bien, j’ai compris ta phrase.', 'Good, I understood your sentence.'],
          ],
          goOn: true,
        };
  },
});

/** Grammatical words and names for single characters are no use by themselves. */
const isTeachable = ({ text, fr, sentences }: Entry) =>
  text.length > 1 && !/^\(/.test(fr) && sentences.length > 0;

/** A word of the learner's level that hasn't come up yet. */
function teach(talk: Talk): Reply<string> {
  // Idioms have four characters, and come late.
  const isIdiom = /成语/.test(talk.heard.zh);
  // Idioms are drawn from levels 4 to 6 whatever the learner's level, other words from that level
  // alone.
  const all = isIdiom ? [4, 5, 6].flatMap(wordsOfLevel) : wordsOfLevel(talk.memory.level);
  const list = all.filter((one) => isTeachable(one) && (!isIdiom || one.text.length === 4));
  const entry = fresh(
    list.map((one) => ({ ...one, id: `word:${one.text}` })),
    talk,
  );
  // The id goes back as seen in the same form, `word:` and the text, in which `fresh` was given
  // it.
  return { ...card(talk, entry), seen: [entry.id] };
}

export const newWords = subject<string>({
  asked: /(?:教我|给我|[想要]学|^学).{0,6}(?:生词|新词|单词|的词|词语|个词|成语)/,
  askedAbroad:
    /\b(?:new|some) words?\b|\bnouveaux? mots?\b|\bvocabula(?:ry|ire)\b|\bteach me (?:a word|something|chinese)\b|\bapprend(?:s|ez)[- ]moi (?:un mot|des mots|quelque chose|le chinois)\b/,
  open: teach,
  hear(talk, word) {
    const said = words.hear!(talk, word);
    // A new word follows either a sentence with the old one or a wish to skip it. Otherwise the
    // turn is left unanswered here.
    if (!said && !skip.test(talk.heard.zh)) return undefined;
    const next = teach(talk);
    // What was said about the sentence stands before the new card. The state comes from `next`, so
    // that the following sentence is checked for the new word.
    return { ...next, lines: [...(said?.lines ?? []), ...next.lines], why: said?.why };
  },
});

export const asksForWord = (talk: Talk): boolean => !!answer(talk);
