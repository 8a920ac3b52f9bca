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
/** “Me” is who “I” is. */
const persons: Record<string, string> = {
  me: 'i',
  him: 'he',
  us: 'we',
  them: 'they',
  j: 'je',
  m: 'je',
  moi: 'je',
  t: 'tu',
  te: 'tu',
  toi: 'tu',
};
/** “Tu te lèves” has one person. */
const inOrder = (words: string[]) =>
  words
    .filter((word) => !isLight(word))
    .map((word) => persons[word] ?? word)
    .filter((word, i, all) => word !== all[i - 1]);

/** The most characters that a word has. */
const longest = 5;

/** The words of a Chinese text that are known here, and between them what isn't. Those that are asked for come first. */
function cut(text: string, isAsked: (word: string) => boolean, isKnown: (word: string) => boolean): string[] {
  const words: string[] = [];
  let unknown = '';
  for (let at = 0; at < text.length; ) {
    let length = Math.min(longest, text.length - at);
    const isWord = () => {
      const word = text.slice(at, at + length);
      const next = text.slice(at + length - 1, at + length + 1);
      // 说明天 has 明天, and not 说明.
      return isKnown(word) && (isAsked(word) || length < 2 || next.length < 2 || !isAsked(next));
    };
    while (length && !isWord()) length--;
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
  const asked = new Set(wordsIn(keywords));
  const allowed = new Set([...asked, ...others]);
  const carriesSense = (word: string) => !isPlain(word, language) && !numeral.test(word);
  const isStrange = (word: string) => everyday.has(word) && carriesSense(word) && !allowed.has(word);
  const partsOf = (one: Said) =>
    isChinese
      ? cut(
          plainly(one.text),
          (word) => asked.has(word),
          (word) => allowed.has(word) || everyday.has(word) || !carriesSense(word),
        )
      : wordsOf(one).map((word) => stemOf(word, language));
  const [own, right] = [partsOf(answer), partsOf(model)];
  const says = saidIn(answer);
  const missing = keywords.filter((keyword) => !says(keyword));

  const haveSameSense = (a: string, b: string) =>
    (isChinese && (a.includes(b) || b.includes(a) || others.has(a))) ||
    keywords.some((keyword) => [a, b].every((word) => wordsIn([keyword]).includes(word)));
  const lacking = wordsIn(missing);
  const isSaidElsewhere = (word: string) => own.includes(word) || !wordsIn(keywords).includes(word);

  /** 离婚 and 结婚, 海水 and 淡水: of one kind, and so not the same. */
  const areKin = (one: string, other: string) =>
    isChinese &&
    one.length > 1 &&
    one.length === other.length &&
    one.at(-1) === other.at(-1) &&
    !allowed.has(one);
  const isInstead = (is: string[], was: string[]) =>
    areKin(is.join(''), was.join('')) ||
    ((!isChinese || is.some((word) => everyday.has(word) || allowed.has(word))) &&
      !is.some((one) => was.some((other) => haveSameSense(one, other))));

  const [mine, theirs] = [own.filter(carriesSense), right.filter(carriesSense)];
  const instead = replacements(mine, theirs).some(
    ([is, was]) =>
      is.length <= most &&
      was.length <= most &&
      (was.some((word) => lacking.includes(word)) ||
        (is.length + was.length === 2 && !isSaidElsewhere(was[0]!))) &&
      isInstead(is, was),
  );
  const isKnown = (word = '') => !word || allowed.has(word) || everyday.has(word) || !carriesSense(word);
  // A single character beside what nobody knows here may belong to it.
  const strange = own.filter(
    (word, i) =>
      isStrange(word) && (!isChinese || word.length > 1 || (isKnown(own[i - 1]) && isKnown(own[i + 1]))),
  );
  return {
    missing,
    /** Words that say something else. A single character tells too little. */
    strange: strange.filter((word) => !isChinese || word.length > 1),
    /**
     * Whether other words stand in the place of some that the model has. Where much is said in another way, only a word that
     * learners know well tells.
     */
    isReplaced: instead && (strange.length > 0 || theirs.filter((word) => !mine.includes(word)).length < 2),
    /** Whether something stands there that may say the same in another way: inégal for pas plat. */
    isReworded: strange.length > 0 || instead,
    isTurned: isTurned(
      inOrder(own),
      inOrder(right),
      (word) => isChinese || carriesSense(word) || /^(?:i|he|we|they|je|tu)$/.test(word),
    ),
  };
}
