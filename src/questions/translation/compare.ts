/** Sets a translation beside its model, word by word. */
import { plainly, saidIn, wordsIn } from './keywords';
import { isTurned, replacements } from './order';
import { isLight, isPlain } from './plain-words';
import { type Said, wordsOf } from './said';
import { stemOf } from './stems';

export type Meant = {
  keywords: string[];
  /** Words that may stand there as well, joined by `|`. */
  besides: string;
};

const numeral = /^[零〇一二两俩仨三四五六七八九十百千万亿半\d]+$/;
/** The most characters that a word has. */
const longest = 5;

/** The words of a Chinese text that are known here, and between them what isn't. */
function cut(text: string, isKnown: (word: string) => boolean): string[] {
  const words: string[] = [];
  let unknown = '';
  for (let at = 0; at < text.length; ) {
    let length = Math.min(longest, text.length - at);
    while (length && !isKnown(text.slice(at, at + length))) length--;
    if (length || !/\p{Script=Han}/u.test(text[at]!)) {
      words.push(unknown, text.slice(at, at + (length || 1)));
      unknown = '';
    } else unknown += text[at];
    at += length || 1;
  }
  return [...words, unknown].filter((word) => /\p{Script=Han}/u.test(word));
}

/** So many words in a row can stand in the place of others. */
const most = 2;

/** `everyday` are the words that learners know well: whoever writes one of them means it. */
export function compare(answer: Said, model: Said, { keywords, besides }: Meant, everyday: Set<string>) {
  const { language } = answer;
  const isChinese = language === 'zh';
  const others = new Set(wordsIn([besides]));
  const allowed = new Set([...wordsIn(keywords), ...others]);
  const carriesSense = (word: string) => !isPlain(word, language) && !numeral.test(word);
  const isStrange = (word: string) => everyday.has(word) && carriesSense(word) && !allowed.has(word);
  const partsOf = (one: Said) =>
    isChinese
      ? cut(plainly(one.text), (word) => allowed.has(word) || everyday.has(word) || !carriesSense(word))
      : wordsOf(one).map((word) => stemOf(word, language));
  const [own, right] = [partsOf(answer), partsOf(model)];
  const says = saidIn(answer);
  const missing = keywords.filter((keyword) => !says(keyword));

  const haveSameSense = (a: string, b: string) =>
    a.includes(b) ||
    b.includes(a) ||
    (isChinese && others.has(a)) ||
    keywords.some((keyword) => [a, b].every((word) => wordsIn([keyword]).includes(word)));
  const lacking = wordsIn(missing);
  const isSaidElsewhere = (word: string) => own.includes(word) || !wordsIn(keywords).includes(word);

  const [mine, theirs] = [own.filter(carriesSense), right.filter(carriesSense)];
  const instead = replacements(mine, theirs).some(
    ([is, was]) =>
      is.length <= most &&
      was.length <= most &&
      (was.some((word) => lacking.includes(word)) ||
        (is.length + was.length === 2 && !isSaidElsewhere(was[0]!))) &&
      (!isChinese || is.some((word) => everyday.has(word) || allowed.has(word))) &&
      !is.some((one) => was.some((other) => haveSameSense(one, other))),
  );
  const strange = own.filter((word) => isStrange(word) && (!isChinese || word.length > 1));
  return {
    missing,
    /** Words that say something else. A single character may belong to a word that nobody knows here. */
    strange,
    /**
     * Whether other words stand in the place of some that the model has. Where much is said in another way, only a word that
     * learners know well tells.
     */
    isReplaced: instead && (strange.length > 0 || theirs.filter((word) => !mine.includes(word)).length < 2),
    isTurned: isTurned(
      own.filter((word) => !isLight(word)),
      right.filter((word) => !isLight(word)),
      (word) => isChinese || carriesSense(word),
    ),
  };
}
