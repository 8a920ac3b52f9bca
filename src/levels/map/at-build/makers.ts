/** One maker for each type of question: from what a writer wrote to what the learner gets. */
import { french } from '@/lib/french';
import { inSigns } from '@/lib/in-signs';
import { repeated } from '@/questions/at-build/giveaways';
import { shown } from '@/syllabus/base/cut';
import { withoutTones } from '@/syllabus/syllables';
import type { LevelMapItemRecord, TypeKey } from '../level-data';
import { errorKinds, terms } from './terms';
import { letters, type Workshop } from './workshop';
import type { Meaning, Report, Told, WrittenItem } from './written';

/** What differs for readers of a language. The bank itself is Chinese and English. */
export type Localised = {
  q?: string;
  opts?: string[];
  trans?: string;
  /** What to do, where the type of the question doesn't say it. */
  task?: string;
  hint?: string;
  /** What the explanation says. */
  why?: string;
};
/**
 * The conditional type makes `Omit` work on each kind of question separately. On the union as a
 * whole it would keep only the fields that all kinds share, and `blocks` or `tokens` would be
 * lost.
 */
type Own = LevelMapItemRecord extends infer Item
  ? Item extends LevelMapItemRecord
    ? Omit<Item, 'type' | 'cat' | 'ex'>
    : never
  : never;
export type Made = {
  own: Own;
  cat: string;
  /** What the explanation is about, and what that means if the writer says so. */
  word: string;
  meaning?: Meaning;
  def?: Told;
  /** The sentence whose pinyin helps, where the explanation is about something else. */
  said?: string;
  french?: Localised;
  english?: Localised;
};
/** `n` counts the questions of the type. */
type Maker = (item: WrittenItem, n: number, shop: Workshop, report: Report) => Made;

/**
 * Spaces around a part and empty parts are dropped: “a / b /” gives two parts, and a missing
 * column gives none.
 */
const parted = (text = '') =>
  text
    .split('/')
    .map((part) => part.trim())
    .filter(Boolean);
const asksMeaning = (word: string) => `“${word}”是什么意思？`;

/** The right answer comes to its place, the others keep their order. */
function placed<T>([right, ...wrong]: T[], place: number): T[] {
  // With place 2, the answers R, x, y, z become x, y, R, z. A place beyond the wrong answers puts
  // the right one last.
  return [...wrong.slice(0, place), right!, ...wrong.slice(place)];
}
/**
 * The letter at index `n` says where the right answer goes. Past the end of `places` it counts as
 * A, and an unknown letter gives 0 instead of -1.
 */
const placeOf = (places: string, n: number) => Math.max(0, letters.indexOf(places[n] ?? 'A'));

function checkOptions(opts: string[], place: string, report: Report): void {
  if (opts.length !== 4) report(place, `has ${opts.length} answers to choose from; 4 are needed`);
  if (new Set(opts).size < opts.length) report(place, `two answers are equal: ${opts.join(' / ')}`);
}

/**
 * Columns: topic, a word or a question, and the answers with the right one first. A bare word
 * becomes a question for its meaning; a question with a word in “…” is asked as written, and that
 * word is spoken.
 */
const single: Maker = (item, n, shop, report) => {
  const [cat = '', asked = '', choice] = item.columns;
  const speak = shown(asked.match(/“([^”]+)”/)?.[1] ?? asked);
  const ans = placeOf(shop.rules.places.single, n);
  const opts = placed(parted(choice), ans);
  // An answer written with = before it is Chinese that learners see as its English meaning. One
  // such answer makes all four show their meanings.
  const isEnglish = opts.some((text) => text.startsWith('='));
  const chinese = opts.map((text) => text.replace(/^=/, ''));
  // The quotes decide what is checked: the quoted word alone, or all of what is asked.
  shop.checkRead(item, asked.includes('“') ? speak : asked, ...chinese);
  const q = asked.includes('“') ? shown(asked) : asksMeaning(speak);
  // Whoever finds the word itself among the answers is asked for its meaning in a language that they know.
  const byMeaning = isEnglish || chinese.includes(speak);
  // Same order as the answers, so `ans` holds for the meanings, too. Empty when no meanings are
  // shown.
  const means = byMeaning
    ? chinese.map((text) => shop.checkMeaning(item.place, text, shop.meaningOf(text)))
    : [];
  const english = means.map(({ en }) => en);
  const shownOpts = isEnglish ? english : chinese.map(shown);
  // Different Chinese words can share one English meaning, so what is compared is the meanings
  // wherever those are shown.
  checkOptions(byMeaning ? english : shownOpts, item.place, report);
  return {
    own: { q, opts: shownOpts, ans, speak },
    cat,
    word: speak,
    french: byMeaning ? { opts: means.map(({ fr }) => fr) } : {},
    english: byMeaning && !isEnglish ? { opts: english } : {},
  };
};

/** Who can’t read the words yet gets what each of them means. */
function allAre(kind: string, words: string[], shop: Workshop): Told {
  const means = words.map((text) => ({ text: shown(text), ...shop.meaningOf(text) }));
  // One missing meaning empties both translations, so that learners never get a list with gaps.
  // The Chinese sentence needs no meanings and is made regardless.
  const areKnown = means.every(({ fr, en }) => fr && en);
  return {
    zh: `${words.map(shown).join('、')}都是${shown(kind)}。`,
    fr: areKnown ? french(`${means.map(({ text, fr }) => `${text}, « ${fr} »`).join(' ; ')}.`) : '',
    en: areKnown ? `${means.map(({ text, en }) => `${text}, “${en}”`).join('; ')}.` : '',
  };
}

/**
 * Columns: topic, a question or the name of a kind, the right answers, the wrong ones. A name
 * becomes “哪些是…？” and gets an explanation that lists the right answers with their meanings; a full
 * question gets none.
 */
const multi: Maker = (item, _, shop, report) => {
  const [cat = '', asked = '', first, second] = item.columns;
  const right = parted(first);
  const wrong = parted(second);
  // The closing sign alone tells a sentence from the name of a kind. Only a sentence is checked
  // for reading, along with the answers.
  const isQuestion = /[？。]$/.test(asked);
  shop.checkRead(item, ...(isQuestion ? [asked] : []), ...right, ...wrong);
  // The workshop chooses the letters of the right places; they become indexes here.
  const ans = [...shop.nextSet(right.length)].map((letter) => letters.indexOf(letter));
  // Copies, because `shift` empties them below while `right` and `wrong` are needed again.
  const [rights, wrongs] = [[...right], [...wrong]];
  // Fills the places in order: for places 0 and 2, right a, b and wrong x, y give a, x, b, y.
  const opts = [...letters].map((_, i) => (ans.includes(i) ? rights.shift() : wrongs.shift()) ?? '');
  // Checks what was written, not `opts`: that has one entry per letter in any case, with surplus
  // answers cut off and gaps left empty.
  checkOptions([...right, ...wrong], item.place, report);
  return {
    own: { q: isQuestion ? shown(asked) : `哪些是${shown(asked)}？`, opts: opts.map(shown), ans },
    cat,
    word: isQuestion ? cat : shown(asked),
    def: isQuestion ? undefined : allAre(asked, right, shop),
  };
};

/**
 * Pinyin as typed without tone marks, with v for ü.
 */
const plain = (pinyin: string) => withoutTones(pinyin).replaceAll('ü', 'v');

/**
 * Columns: the sentence, then its French and English meaning. The meaning is checked and passed on
 * only if the English is there; French alone is ignored.
 */
const dictation: Maker = (item, _, shop) => {
  const [source = '', fr = '', en = ''] = item.columns;
  const speak = shown(source);
  shop.checkRead(item, source);
  if (en) shop.checkSentence(item, source, fr, en);
  const answer = shop.pinyin(source);
  const syllables = shop.count(speak);
  // Without a hint from the writer, the number of syllables serves as one.
  const hint = item.notes.hint ?? {
    zh: `${inSigns(`${syllables}`)}个音节`,
    fr: `${syllables} syllabes`,
    en: `${syllables} syllables`,
  };
  // Beside the pinyin with tones, `alt` holds the pinyin without tones and apostrophes, and the
  // characters themselves. The Chinese hint is part of the question in any case, those in French
  // and English only if `shop.isFirst`.
  return {
    own: {
      speak,
      answer,
      alt: [plain(answer).replaceAll("'", ''), speak],
      hint: hint.zh,
    },
    cat: '听写',
    word: speak,
    meaning: en ? { fr, en } : undefined,
    ...(shop.isFirst && { french: { hint: hint.fr }, english: { hint: hint.en } }),
  };
};

/** Never the order of the sentence, and never its first word first. */
function mixed(blocks: string[]): string[] {
  // The first half takes the odd piece: a b c d e splits into a b c and d e, which gives d a e b,
  // and c is appended. Four pieces give c a d b. A single piece stays as it is.
  const half = Math.ceil(blocks.length / 2);
  const [first, second] = [blocks.slice(0, half), blocks.slice(half)];
  return second
    .flatMap((block, i) => [block, ...(first[i] === undefined ? [] : [first[i]])])
    .concat(first.slice(second.length));
}

/**
 * Columns: the sentence with a space between its pieces, then its meanings. The spaces alone
 * decide the pieces; joined without them they are the sentence that is spoken.
 */
const sort: Maker = (item, _, shop, report) => {
  const [source = '', fr = '', en = ''] = item.columns;
  const answer = source.split(' ').map(shown);
  const speak = answer.join('');
  shop.checkRead(item, source);
  if (en) shop.checkSentence(item, source, fr, en);
  if (new Set(answer).size < answer.length)
    report(item.place, 'two pieces are equal; learners can’t tell them apart');
  return {
    own: { q: '把词语排成正确的句子', blocks: mixed(answer), answer, speak },
    cat: '句子',
    word: speak,
    meaning: en ? { fr, en } : undefined,
  };
};

/**
 * Columns: the kind of error, then the sentence with one word written right>wrong. The sentence is
 * checked in its correct form, while the learner sees the wrong one.
 */
const findErr: Maker = (item, _, shop, report) => {
  const [kindName = '', line = ''] = item.columns;
  const error = errorKinds[kindName];
  if (!error) report(item.place, `“${kindName}” is none of ${Object.keys(errorKinds).join(', ')}`);
  // “是>事” gives both forms, “是” alone leaves `wrong` undefined, and “>的” gives an empty `right`,
  // which marks a word too many. So `wrong` has to be compared with undefined, and `right` may be
  // empty.
  const pieces = line.split(' ').map((piece) => {
    const [right = '', wrong] = piece.split('>');
    return { right, wrong };
  });
  // Without any error this is -1, and the empty defaults below let the checks go on to report it.
  const ans = pieces.findIndex(({ wrong }) => wrong !== undefined);
  const { right = '', wrong = '' } = pieces[ans] ?? {};
  if (pieces.filter((piece) => piece.wrong !== undefined).length !== 1)
    report(item.place, 'exactly one word has an error, written right>wrong');
  // For errors of tone or of pinyin the sentence is shown in pinyin, and the wrong form is pinyin
  // as well.
  const byEar = error?.kind === '声调' || error?.kind === '拼音';
  shop.checkRead(item, pieces.map((piece) => piece.right).join(' '));
  const sound = byEar ? shop.pinyin(right) : '';
  if (byEar && wrong === sound) report(item.place, `${right} is read ${sound}; that is no error`);
  // An error of tone must keep the syllable: má for mā passes, mú doesn't. The next check asks the
  // opposite of an error of pinyin, so that each is filed under its own kind.
  if (error?.kind === '声调' && plain(wrong) !== plain(sound))
    report(item.place, `${wrong} differs from ${sound} in more than its tones`);
  if (error?.kind === '拼音' && plain(wrong) === plain(sound))
    report(item.place, `${wrong} differs from ${sound} in its tones only`);
  if (error?.kind === '多' && right)
    report(item.place, 'a needless word is written >的, with nothing before >');
  if (byEar && !right) report(item.place, 'what would be right stands before >');
  const reading = `“${shown(right)}”读 ${sound}`;
  const both = `${reading}，不读 ${wrong}`;
  // The Chinese explanation drops the wrong reading if it would reach 32 characters with it; the
  // other languages keep both.
  const misread: Told = {
    zh: both.length < 32 ? both : reading,
    fr: `${shown(right)} se lit ${sound}, pas ${wrong}.`,
    en: `${shown(right)} is read ${sound}, not ${wrong}.`,
  };
  const needless: Told = {
    zh: `这里不用“${wrong}”。`,
    fr: `Ici, ${wrong} est de trop.`,
    en: `There’s no need for ${wrong} here.`,
  };
  // For a wrong reading of more than one character the question says 词 instead of 字. The marked
  // word is shown as the writer gave it, the others as pinyin or characters. A needless word has
  // no right form, so the explanation is about the wrong one and takes its meaning from `terms`.
  return {
    own: {
      q: (byEar && right.length > 1 && error?.q.replace('的字', '的词')) || (error?.q ?? ''),
      tokens: pieces.map(({ right, wrong }) => ({
        t: wrong ?? (byEar ? shop.pinyin(right) : shown(right)),
        ok: wrong === undefined,
      })),
      ans,
    },
    cat: '改错',
    word: shown(right) || wrong,
    meaning: right ? undefined : terms[wrong],
    french: { task: error?.fr },
    english: { task: error?.en },
    def: byEar ? misread : right ? undefined : needless,
  };
};

/**
 * Columns: the sentence, the name of its fault, the mended sentence. An empty second column means
 * that the sentence is correct.
 */
const illSent: Maker = (item, _, shop, report) => {
  const [source = '', fault = '', mended = ''] = item.columns;
  // The fault must be a key of `terms`, since its meaning is looked up there, and the mended
  // sentence is what the explanation shows.
  if (fault && (!terms[fault] || !mended))
    report(
      item.place,
      `a faulty sentence goes “… | ${Object.keys(terms).join(' or ')} | what would be right”`,
    );
  shop.checkRead(item, source, mended);
  // A correct sentence is explained by the term 通顺. `said` prefers the mended sentence, so that
  // the pinyin belongs to correct Chinese.
  return {
    own: { q: '这个句子通顺吗？', sentence: shown(source), valid: !fault },
    cat: '病句',
    word: fault || '通顺',
    meaning: terms[fault || '通顺'],
    def: mended
      ? {
          zh: `应该说：${shown(mended)}`,
          fr: french(`Phrase correcte : ${shown(mended)}`),
          en: `Correct: ${shown(mended)}`,
        }
      : undefined,
    said: mended || source,
  };
};

/**
 * Columns: the direction, the Chinese text asked about, and the wrong answers. Writers give
 * Chinese only; the meanings come from the workshop in both directions.
 */
const translate: Maker = (item, n, shop, report) => {
  const [direction = '', asked = '', others] = item.columns;
  if (!/^(zh-en|en-zh)$/.test(direction)) report(item.place, 'begins with zh-en or en-zh');
  const ans = placeOf(shop.rules.places.translate, n);
  // What is asked is itself the right answer, so it goes first into `placed`. The meanings follow
  // the same order, and `ans` fits all the lists.
  const chinese = placed([asked, ...parted(others)], ans);
  shop.checkRead(item, ...chinese);
  const means = chinese.map((text) => shop.checkMeaning(item.place, text, shop.meaningOf(text)));
  // Both languages are checked, as two meanings may differ in English and be equal in French. That
  // matters from English to Chinese as well: with equal meanings, two of the Chinese answers would
  // be right.
  checkOptions(
    means.map(({ en }) => en),
    item.place,
    report,
  );
  checkOptions(
    means.map(({ fr }) => fr),
    item.place,
    report,
  );
  // After the report above, anything but zh-en is made as en-zh.
  const toEnglish = direction === 'zh-en';
  const inChinese = (meaning = '') => `“${meaning}”用中文怎么说？`;
  const [fr, en] = [means.map((meaning) => meaning.fr), means.map((meaning) => meaning.en)];
  // The question itself is in Chinese and English, so only French needs its own text: the answers
  // when they are meanings, or the question when it quotes one.
  return {
    own: toEnglish
      ? { dir: 'cn2en', q: asksMeaning(shown(asked)), opts: en, ans }
      : { dir: 'en2cn', q: inChinese(en[ans]), opts: chinese.map(shown), ans },
    cat: '翻译',
    word: shown(asked),
    french: toEnglish ? { opts: fr } : { q: inChinese(fr[ans]) },
  };
};

/**
 * Columns: the passage, the question, the answers with the right one first, then the French and
 * English meaning, which count only if the English is there.
 */
const read: Maker = (item, n, shop, report) => {
  const [passage = '', q = '', choice, fr = '', en = ''] = item.columns;
  const ans = placeOf(shop.rules.places.read, n);
  const opts = placed(parted(choice), ans);
  shop.checkRead(item, passage, q, ...opts);
  checkOptions(opts, item.place, report);
  // Guards against a right answer that can be found by comparing characters, without understanding
  // the text. The question counts as part of the text here.
  const signs = repeated(passage + q, opts[ans] ?? '', opts);
  if (signs.length)
    report(
      item.place,
      `of all answers, the right one has most in common with the text, “${signs.join('')}”; say it otherwise, or let a wrong one have it too`,
    );
  return {
    own: { passage: shown(passage), q: shown(q), opts: opts.map(shown), ans },
    cat: '阅读',
    word: shown(opts[ans] ?? ''),
    meaning: en ? { fr, en } : undefined,
  };
};

/**
 * The record needs an entry for each `TypeKey`, so a new type of question doesn't compile until it
 * has a maker.
 */
export const makers: Record<TypeKey, Maker> = {
  single,
  multi,
  dictation,
  sort,
  findErr,
  illSent,
  translate,
  read,
};
