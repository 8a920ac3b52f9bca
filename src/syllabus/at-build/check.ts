/** What a reader would stumble over in the base, line by line. */
import { textOf } from '../../../build/reads.ts';
import {
  type Character,
  fileOfWord,
  type GrammarPoint,
  officialStamp,
  type Report,
  readCharacters,
  readGrammar,
  readGroups,
  readWords,
  type Sentence,
  type Word,
} from '../base';
import { beyond, cut, isChinese, shown } from '../base/cut';
import { formsOf, lexicon } from '../base/lexicon';
import { levels, officialWords, rank, table } from '../base/official';
import { readingOf } from '../base/pinyin';
import { storedFor } from '../base/stored';
import { readTranslations } from '../translations';
import { missingNumbers } from './numbers';

/**
 * `place` is a path, followed by a colon and a line number where an entry is meant; a missing word
 * names only its file.
 */
export type Problem = { place: string; problem: string };

const languages = { fr: 'French', en: 'English' } as const;
/**
 * Indexed by the rank of a level, which counts from 1, so the 0 is a filler: a sentence of rank 1
 * may have 14 characters.
 */
const longestSentence = [0, 14, 16, 18, 22, 24, 26, 30];

export function checkSigns(text: string, language: 'fr' | 'en', tell: (problem: string) => void): void {
  const name = languages[language];
  if (/['"]/.test(text))
    tell(`${name}: write ’ for an apostrophe, ${language === 'fr' ? '« »' : '“ ”'} for quotes`);
  // A digit may follow the sign, so “ .5” passes while “yes , no” doesn't.
  if (/\s[,.](?!\d)| {2}/.test(text)) tell(`${name}: a blank too many`);
  // `?` and `!` may be followed directly by another sign: « Quoi ?! » passes, « Quoi? » doesn't.
  if (language === 'fr' && /[^\s\u00a0?!][?!:;»]|«\S/.test(text))
    tell('French: a blank belongs before ? ! : ; » and after «');
  if (language === 'en' && /\s[?!:;]/.test(text)) tell('English: no blank before ? ! : ;');
}

/** Whether a translation holds one of some words. */
const patterns = new Map<string, RegExp>();
/**
 * `words` is a list such as `he|his|him`. No letter, accented ones included, may touch the match,
 * so “he” isn't found in “the”. Each list is compiled once and kept in `patterns`.
 */
function says(text: string, words: string): boolean {
  let pattern = patterns.get(words);
  if (!pattern) patterns.set(words, (pattern = new RegExp(`(?<!\\p{L})(${words})(?!\\p{L})`, 'iu')));
  return pattern.test(text);
}

/** What can be compared between the languages. */
function checkAgreement(text: Text, level: number, tell: (problem: string) => void): void {
  const { source, fr, en } = text;
  const zh = shown(source);
  const pieces = cut(source, level).map(({ text }) => text);
  // Compares whole pieces, so the 他 of 其他 doesn't count as “he” as long as the cut keeps that word
  // together.
  const has = (...texts: string[]) => pieces.some((piece) => texts.includes(piece));
  const asks = (text: string) => /[?？]/.test(text);
  if (asks(zh) !== asks(fr) || asks(zh) !== asks(en))
    tell('is a question in one language and not in another');
  if (/您/.test(zh) && says(fr, 'tu|te|ton|ta|tes|toi')) tell('您 is « vous »');
  const she = has('她', '她们');
  const he = has('他', '他们');
  // Speaks up only if no fitting pronoun is there at all: “She called him” passes for 她. The
  // plural forms are let through because 她们 and 他们 count here too.
  if (she && !he && says(en, 'he|his|him') && !says(en, 'she|her|hers|they|them|their')) tell('她 is “she”');
  if (he && !she && says(en, 'she|her|hers') && !says(en, 'he|his|him|they|them|their')) tell('他 is “he”');
  // French is judged by its opening word, since `son` and `sa` agree with the thing owned and say
  // nothing about the owner.
  if (she && !he && /^Ils? /.test(fr) && !says(fr, 'elles?')) tell('她 is « elle »');
  if (he && !she && /^Elles? /.test(fr) && !says(fr, 'ils?')) tell('他 is « il »');
  // One character is enough for the Chinese side: 昨 covers 昨天 and 昨晚. Only a day that the
  // translations add is reported, not one that they leave out.
  for (const [chinese, other] of [
    [/昨|前天/, 'yesterday|hier'],
    [/明|后天/, 'tomorrow|demain'],
  ] as const)
    if (!chinese.test(zh) && (says(en, other) || says(fr, other)))
      tell(`“${other.replace('|', '”, « ')} » is not in the Chinese`);
  for (const language of ['fr', 'en'] as const)
    for (const number of missingNumbers(source, level, language, text[language]))
      tell(`${languages[language]}: ${number} is missing`);
}

type Text = Pick<Sentence, 'source' | 'fr' | 'en'>;

/** What holds for every Chinese text with its translations: it can be read aloud, and the three say the same. */
export function checkTranslated(
  text: Text,
  level: number,
  tell: (problem: string) => void,
  word?: Word,
): void {
  const pieces = cut(text.source, level);
  // 儿 is let through because as an ending it merely colours the syllable before it.
  for (const [i, { text: piece }] of pieces.entries())
    if (isChinese(piece) && piece !== '儿' && !readingOf(pieces, i, word))
      tell(`how is ${piece} read here? Write ${piece}[…]`);
  const { fr, en } = text;
  // With one translation missing there is nothing to compare, so the remaining checks are skipped.
  if (!fr || !en) {
    tell('a translation is missing');
    return;
  }
  checkSigns(fr, 'fr', tell);
  checkSigns(en, 'en', tell);
  checkAgreement(text, level, tell);
}

/**
 * `word` is the one the sentence was written for; a grammar point has none, and the search for it
 * is skipped. The limits follow the level of the sentence, not that of the word.
 */
export function checkSentence(
  sentence: Sentence,
  word: Word | undefined,
  tell: (problem: string) => void,
): void {
  const { source, zh } = sentence;
  const level = rank(sentence.level);
  // Tests `zh`, because `source` may hold readings in brackets and blanks between words, which
  // this pattern rejects. A closing quote may follow the last sign.
  if (!/^[\u4e00-\u9fff，。？！、：；“”《》…]+[。？！…][”》]?$/.test(zh))
    tell('the Chinese has Chinese characters and signs only, and ends with 。？ or ！');
  // Signs don't count: 你好，再见。 has 4 characters.
  const length = zh.match(/[\u4e00-\u9fff]/g)?.length ?? 0;
  if (length < 3 || length > longestSentence[level]!)
    tell(`has ${length} characters; 3 to ${longestSentence[level]} are good`);
  checkLevel(source, level, tell);
  if (word && !stands(word, source, level))
    tell(`${word.text} does not stand in it as a word of its own; a blank parts two words`);
  checkTranslated(sentence, level, tell, word);
}

/**
 * `level` is a rank from 1, hence the `- 1` for `levels`. All pieces that come too early share one
 * message, and those without an official word are named without a level.
 */
export function checkLevel(source: string, level: number, tell: (problem: string) => void): void {
  const later = beyond(source, level).map(({ text, word }) =>
    word ? `${text} (HSK ${levels[word.level - 1]})` : text,
  );
  if (later.length) tell(`is beyond HSK ${levels[level - 1]}: ${later.join(', ')}`);
}

/** Whether a word stands in a sentence by itself, doubled, or around others: 睡了一觉. */
function stands({ text, classes }: Word, source: string, level: number): boolean {
  const forms = formsOf(text).map(([form]) => form);
  const [a, b, c] = text;
  // Besides the known forms this accepts the doubling AABB: 高兴 also stands in a sentence as 高高兴兴.
  if (cut(source, level).some(({ text: piece }) => forms.includes(piece) || piece === `${a}${a}${b}${b}`))
    return true;
  // Only for verbs of two characters, which may part around one to five others: 睡觉 is found in
  // 睡了一觉, with 了一 in between. A comma or full stop between the halves rules it out.
  return !c && /动/.test(classes) && new RegExp(`${a}[^，。]{1,5}${b}`).test(source);
}

/** Whatever is equal where two have to be told apart. */
function unique(tell: Report, problem: (before: string) => string) {
  // Each call of `unique` has a memory of its own. The first place stays in it, so a third copy is
  // reported against the first, not the second.
  const seen = new Map<string, string>();
  return (text: string, place: string) => {
    const before = seen.get(text);
    if (before) tell(place, problem(before.replace('src/syllabus/', '')));
    else seen.set(text, place);
  };
}

function checkMeanings(words: Word[], report: Report): void {
  // The memories are new for each level: two words may share a meaning across levels, but not
  // within one.
  for (const level of levels) {
    const only = {
      fr: unique(
        report,
        (before) => `the French means the same as ${before}; say in brackets what sets it apart`,
      ),
      en: unique(
        report,
        (before) => `the English means the same as ${before}; say in brackets what sets it apart`,
      ),
    };
    for (const word of words.filter((one) => one.level === level))
      for (const language of ['fr', 'en'] as const) {
        const tell = (problem: string) => report(word.place, `${languages[language]}: ${problem}`);
        const meaning = word[language];
        // The part before the first “;” is what has to fit on a card and to be unique: “To see; to
        // visit” is compared as “to see”.
        const first = meaning.split(';')[0]!.trim();
        // Skips the rest for this language, so that empty meanings aren't reported as equal to
        // each other.
        if (!meaning) {
          tell('no meaning');
          continue;
        }
        if (first.length > 32)
          tell(`“${first}” has ${first.length} characters; a card holds 32 before the first “;”`);
        if (/\.$/.test(meaning)) tell('a meaning ends without a full stop');
        if (/['"]/.test(meaning)) tell('write ’ for an apostrophe');
        only[language](first.toLowerCase(), word.place);
      }
  }
}

function checkCharacters(characters: Character[], report: Report): void {
  const official = new Map(table('characters-read').map(([level, , sign]) => [sign, level]));
  const same = unique(report, (before) => `the character stands already at ${before}`);
  for (const { sign, level, place, fr, en, originFr, originEn } of characters) {
    const tell = (problem: string) => report(place, problem);
    same(sign, place);
    // Undefined for a character that the official table lacks, which selects the second message
    // below.
    const right = official.get(sign);
    if (right !== level)
      tell(right ? `${sign} belongs into characters/${right}.txt` : `${sign} is no official character`);
    if (!fr || !en) tell('a meaning is missing');
    // True if exactly one of the two is filled in; a character without any origin passes.
    if (!originFr !== !originEn) tell('the origin stands in one language only');
    checkSigns(`${fr} ${originFr}`.trim(), 'fr', tell);
    checkSigns(`${en} ${originEn}`.trim(), 'en', tell);
  }
}

type Entry = Word | GrammarPoint;

/** The faults of sentences. Only those of a changed file are looked for again. */
function faultsOf(entries: Entry[]): Problem[] {
  const byFile = new Map<string, Entry[]>();
  for (const entry of entries) {
    // Takes the line number off: `words/a.txt:12` and `words/a.txt:30` fall into one group,
    // because results are stored by file.
    const file = entry.place.replace(/:\d+$/, '');
    if (!byFile.has(file)) byFile.set(file, []);
    byFile.get(file)!.push(entry);
  }
  // What is stored hangs on the text of the file and the official stamp. A check in here may
  // therefore not look at other base files; comparisons between files belong in `checkBase`.
  return [...byFile].flatMap(([file, own]) =>
    storedFor(textOf(file) + officialStamp(), import.meta.url, `faults-${file.replace(/\W/g, '-')}`, () =>
      own.flatMap((entry) =>
        entry.sentences.flatMap((sentence) => {
          // Faults are collected and returned, not reported at once, so that a stored list can
          // take the place of the check.
          const found: Problem[] = [];
          checkSentence(sentence, 'text' in entry ? entry : undefined, (problem) =>
            found.push({ place: sentence.place, problem }),
          );
          return found;
        }),
      ),
    ),
  );
}

/** Whether each sentence that learners translate stands in the base, with ways to say it in all languages. */
function checkTranslations(sentences: Set<string>, report: Report): void {
  const sameSentence = unique(report, (before) => `the sentence stands already at ${before}`);
  for (const { place, zh, lines } of readTranslations()) {
    sameSentence(zh, place);
    if (!sentences.has(zh)) report(place, `no word has the sentence ${zh}`);
    // After the language and a blank come plain text and brackets that are neither empty nor
    // nested: `fr Je [le] vois` passes, `fr Je [] vois` doesn't.
    for (const line of lines)
      if (!/^(?:fr|en|zh) (?:[^[\]]|\[[^[\]]+\])+$/.test(line)) report(place, `can’t be read: ${line}`);
    for (const language of ['fr', 'en', 'zh'])
      if (!lines.some((line) => line.startsWith(`${language} `))) report(place, `has no line “${language}”`);
  }
}

export type Base = { words: Word[]; grammar: GrammarPoint[]; characters: Character[] };

/**
 * Reads the whole base and returns it together with its problems; finding some doesn't throw. The
 * readers share `report`, so what they complain about comes first in the same list.
 */
export function checkBase(): Base & { problems: Problem[] } {
  const problems: Problem[] = [];
  const report: Report = (place, problem) => {
    problems.push({ place, problem });
  };
  const words = readWords(report);
  const grammar = readGrammar(report);
  const characters = readCharacters(report);
  checkCharacters(characters, report);
  checkMeanings(words, report);
  // Goes by number, not by text: a word written under another number still leaves its own one
  // missing.
  const written = new Set(words.map(({ n }) => n));
  for (const { n, word } of officialWords)
    if (!written.has(n)) report(`src/syllabus/words/${fileOfWord(n)}`, `${n} ${word} is missing`);

  // Looks across all files on every run, since a sentence can be repeated elsewhere while its own
  // file is unchanged. Words come before grammar, so of such a pair the grammar's copy is
  // reported.
  const sameChinese = unique(report, (before) => `the sentence stands already at ${before}`);
  problems.push(...faultsOf([...words, ...grammar]));
  for (const { sentences } of [...words, ...grammar])
    for (const { zh, place } of sentences) sameChinese(zh, place);
  checkTranslations(
    new Set([...words, ...grammar].flatMap(({ sentences }) => sentences.map(({ zh }) => zh))),
    report,
  );
  const samePoint = unique(report, (before) => `the id is that of ${before}`);
  // Only the part after the last hyphen has to differ: `a-12` and `b-12` clash.
  for (const { id, place } of grammar) samePoint(id.split('-').at(-1)!, place);

  // One memory serves all groups, so a word may stand in a single group, and only once there.
  const grouped = unique(report, (before) => `a word stands in ${before} too`);
  const groups = readGroups();
  for (const { words: members, apart, place } of groups) {
    for (const member of members) {
      if (!lexicon.has(member)) report(place, `${member} is no official word`);
      grouped(member, place);
    }
    // Empty names are passed over. The others are looked up among all groups, so a group may name
    // one that comes later.
    for (const name of apart)
      if (name && !groups.some(({ zh }) => zh === name)) report(place, `there is no group ${name}`);
  }
  return { words, grammar, characters, problems };
}
