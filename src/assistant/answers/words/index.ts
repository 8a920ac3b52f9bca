/*
 * Runs two subjects about single words: `words` takes up a word that the learner brings,
 * `newWords` picks one for them. In both, the word being practised is the state: `practise` puts
 * it in the reply, and `hear` gets it back with the next message. `newWords` lets `words` judge
 * the learner's sentence, then adds the next word to that answer. It tells from a state in the
 * answer that the same word goes on.
 */
import { bare } from '@/lib/text';
import { correct, mendedLine } from '../mistakes';
import { type Entry, findChinese, wordsOfLevel } from '../reading/dictionary';
import { skip } from '../reading/short';
import { fresh, type Reply, subject, type Talk } from '../talk';
import { wishedStep } from '../translation/wishes';
import { answerAboutWord, unknownWord } from './answer';
import { card, example, practise } from './card';

/** Any word of the syllabus, from either side. */
export const words = subject<string>({
  open(talk) {
    const [entry] = findChinese(talk.heard.zh);
    // A question about a word comes first, then its card; only a message without a known word ends
    // at `unknownWord`.
    return answerAboutWord(talk) ?? (entry ? card(talk, entry) : unknownWord(talk.heard.text));
  },
  hear({ heard: { zh } }, word) {
    if (!zh.includes(word)) return undefined;
    const [entry] = findChinese(word);
    // The word with at most one more character is no sentence yet: for 喜欢, 我喜欢 has three, and 3 <=
    // 2 + 1. The state keeps the same word in practice.
    if (entry && bare(zh).length <= word.length + 1)
      return {
        lines: [
          ['再长一点儿，比如：', 'Un peu plus long, par exemple :', 'A little longer, for example:'],
          ...example(entry),
        ],
        hint: example(entry)[0]?.[0],
        state: word,
      };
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
  // Idioms are taken from levels 4 to 6 whatever the learner's level is.
  const all = isIdiom ? [4, 5, 6].flatMap(wordsOfLevel) : wordsOfLevel(talk.memory.level);
  const list = all.filter((one) => isTeachable(one) && (!isIdiom || one.text.length === 4));
  const entry = fresh(
    list.map((one) => ({ ...one, id: `word:${one.text}` })),
    talk,
  );
  // The same id that `fresh` chose by is reported as seen; with another form of it the word
  // couldn't be recognised later.
  return { ...practise(talk, entry), seen: [entry.id] };
}

/**
 * Foreign requests for "new words about" something don't match here, because a theme is for the
 * word groups.
 */
export const newWords = subject<string>({
  asked:
    /(?<!(?:[他她]|老师|朋友|太太|先生|我)[^，。！？]{0,6})(?:教我|给我|[想要]学|^学).{0,6}(?:生词|新词|单词|的词|词语|个词|成语)/,
  askedAbroad:
    /\b(?:new|some) words?\b(?! (?:about|for|on|to)\b)|\bnouveaux? mots?\b(?! (?:sur|pour)\b)|\bvocabula(?:ry|ire)\b|\bteach me (?:a word|something|chinese)\b|\bapprend(?:s|ez)[- ]moi (?:un mot|des mots|quelque chose|le chinois)\b/,
  open: teach,
  hear(talk, word) {
    // A wish for something easier lowers the level by one, never below 1, for this pick only, as
    // `memory` is copied. A message that contains the word is judged as practice instead.
    if (wishedStep(talk.heard.text) < 0 && !talk.heard.zh.includes(word)) {
      const { memory } = talk;
      return teach({ ...talk, memory: { ...memory, level: Math.max(1, memory.level - 1) } });
    }
    const said = words.hear!(talk, word) as Reply<string> | undefined;
    // Returns early in two cases: the sentence was too short, so its state keeps the word, or the
    // message neither used the word nor asked to skip it. After a judged sentence or a skip, the
    // next word follows.
    if (said?.state || !(said || skip.test(talk.heard.zh))) return said;
    const next = teach(talk);
    return { ...next, lines: [...(said?.lines ?? []), ...next.lines], why: said?.why };
  },
});
