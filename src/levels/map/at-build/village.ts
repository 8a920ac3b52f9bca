/** The question bank: every village that is written, with what is to be mended in it. */

import type { Problem } from '@/syllabus/at-build/check';
import { type Explanation, type LevelMapItemRecord, type TypeKey, typeKeys } from '../level-data';
import { checkCounts, checkLength } from './counts';
import { type Localised, type Made, makers } from './makers';
import { villageRules } from './rules';
import { type Workshop, workshopOf } from './workshop';
import { type Report, readVillages, type Village, type WrittenItem } from './written';

export type MadeVillage = {
  v: number;
  place: string;
  bank: Record<TypeKey, LevelMapItemRecord[]>;
  /** In the order of the bank, what differs for readers of French and of English. */
  french: Record<TypeKey, Localised[]>;
  english: Record<TypeKey, Localised[]>;
};

/**
 * Least and most `length` of each text, both ends included. Signs count too, also a full stop that
 * `withStop` adds.
 */
const limits: Record<keyof Explanation, readonly [number, number]> = {
  word: [1, 9],
  trans: [2, 40],
  def: [3, 32],
  tip: [3, 22],
};
/**
 * Empty text stays empty, so that `explain` still sees it as missing and not as a lone full stop.
 */
const withStop = (text: string) => (!text || /[。？！]$/.test(text) ? text : `${text}。`);

const fits = (text: string, name: keyof Explanation) =>
  text.length >= limits[name][0] && text.length <= limits[name][1];

/**
 * Builds the card shown with an answer. What is written below the question wins; what is lacking
 * comes from the maker's result, then from the village's words. Faults are reported and the card
 * is returned all the same.
 */
function explain(written: WrittenItem, made: Made, shop: Workshop, report: Report) {
  const { place, notes } = written;
  const { zh: noted = '', fr = '', en = '' } = notes.word ?? {};
  const meaningOf = (word: string) =>
    fr && en ? { fr, en } : ((word === made.word ? made.meaning : undefined) ?? shop.meaningOf(word));
  // A sentence that is too long for the card gives way to the word that it is about.
  const isShort = fits(made.word, 'word') && fits(meaningOf(made.word)?.en ?? 'unknown', 'trans');
  // A sentence of 12 characters is over the 9 that fit, so the longest village word within it
  // takes its place. If there is none, the sentence stays and is reported below as too long.
  const word = noted || (isShort ? made.word : (shop.keyIn(made.word) ?? made.word));
  const known = shop.checkMeaning(place, word, meaningOf(word));
  const about = made.said ?? word;
  const key = shop.keyIn(`${made.said ?? ''}${made.word}`) ?? '';
  // The tip falls back on this pinyin if it fits with its full stop: 21 characters make 22 and
  // pass, 22 make 23 and give way to the pinyin of `key` alone.
  const pinyin = shop.pinyin(about);
  const why = notes.def ?? made.def ?? shop.own.get(word)?.def ?? shop.own.get(key)?.def;
  const ex: Explanation = {
    word,
    trans: known.en,
    def: withStop(why?.zh ?? ''),
    tip: withStop(notes.tip ?? (fits(`${pinyin}。`, 'tip') ? pinyin : shop.pinyin(key))),
  };
  if (notes.def) shop.checkExplained(written, notes.def.zh);
  for (const name of Object.keys(limits) as (keyof Explanation)[]) {
    const [least, most] = limits[name];
    // `checkMeaning` has already reported a meaning that is lacking; going on would report it
    // twice.
    if (name === 'trans' && !known.en) continue;
    if (!ex[name]) report(place, `needs a line below it that explains the answer: ${name} …`);
    else if (!fits(ex[name], name))
      report(
        place,
        `“${ex[name]}” has ${ex[name].length} characters; ${least} to ${most} fit. Write below it: ${
          name === 'trans' ? 'word 词 | français | English' : `${name} …`
        }`,
      );
  }
  if (shop.isFirst)
    for (const one of [why, notes.hint])
      if (one && !(one.fr && one.en))
        report(place, `“${one.zh}” is for beginners: write after it “| français | English”`);
  // Readers see the whole sentence, and what all of it means.
  const whole = /^(dictation|sort)$/.test(written.type) && made.meaning;
  // `ex.trans` is English already, so the English part replaces it only for whole sentences, while
  // the French part needs a `trans` every time.
  return {
    ex,
    french: { trans: (whole || known).fr, ...(shop.isFirst && { why: why?.fr }) },
    english: { ...(whole && { trans: whole.en }), ...(shop.isFirst && { why: why?.en }) },
  };
}

/**
 * Sorted, so that the same wrong answers in another order count as the same choice. `filter` makes
 * a new array, which leaves the order of `item.opts` alone.
 */
const wrongAnswers = (item: LevelMapItemRecord): string =>
  'opts' in item
    ? item.opts
        .filter((_, i) => ![item.ans].flat().includes(i))
        .sort()
        .join(' / ')
    : '';

/**
 * Makes one workshop for the whole village, since `nextSet` uses up the sets of places as it hands
 * them out. A second workshop would start again with all of them.
 */
export function makeVillage(village: Village, report: Report): MadeVillage {
  const shop = workshopOf(village, report);
  const made: MadeVillage = {
    v: village.v,
    place: village.place,
    bank: {} as MadeVillage['bank'],
    french: {} as MadeVillage['french'],
    english: {} as MadeVillage['english'],
  };
  for (const type of typeKeys) {
    // Starts afresh for each type, so repeats are only found among questions of the same type.
    const seen = new Map<string, string>();
    const list = village.items
      .filter((item) => item.type === type)
      .map((written, n) => {
        const tell = (problem: string) => report(written.place, problem);
        // The maker has to come before `explain`, which takes the word, its meaning and the
        // definition from its result.
        const one = makers[type](written, n, shop, report);
        const { ex, french, english } = explain(written, one, shop, report);
        checkLength(written, shop.rules, tell);
        const item = { type, cat: one.cat, ...one.own, ex } as LevelMapItemRecord;
        for (const [what, key] of Object.entries({
          question: JSON.stringify(one.own),
          'choice of wrong answers': wrongAnswers(item),
        })) {
          // The place is overwritten each time, so a third equal question points to the second,
          // not to the first.
          if (key && seen.has(key)) tell(`the same ${what} stands at ${seen.get(key)}`);
          seen.set(key, written.place);
        }
        return {
          written,
          item,
          french: { ...one.french, ...french },
          english: { ...one.english, ...english },
        };
      });
    // Counts are checked on the full list of a type. The three lists below come from that same
    // list, so index `i` means the same question in each; `shownQuestions` relies on this.
    checkCounts(type, list, shop.rules, (problem) => report(`${village.place} # ${type}`, problem));
    made.bank[type] = list.map(({ item }) => item);
    made.french[type] = list.map(({ french }) => french);
    made.english[type] = list.map(({ english }) => english);
  }
  return made;
}

export function checkedVillages(): { villages: MadeVillage[]; problems: Problem[] } {
  const problems: Problem[] = [];
  const report: Report = (place, problem) => {
    problems.push({ place, problem });
  };
  // `report` returns nothing, so a village without rules is reported and dropped in one go. It
  // must go before `makeVillage`, where `workshopOf` reads the level from those rules: village 11
  // has none, as the list ends at 10.
  const villages = readVillages(report)
    .filter(({ v, place }) => villageRules[v] || report(place, 'the map has villages 00 to 10'))
    .map((village) => makeVillage(village, report));
  return { villages, problems };
}

/** The villages for the site, which shows none with a fault. */
export function soundVillages(): MadeVillage[] {
  // A single problem in one village holds back all of them. The error carries the full list, so
  // everything can be mended after one run.
  const { villages, problems } = checkedVillages();
  if (problems.length)
    throw Object.assign(new Error('the villages have faults'), {
      problems: problems.map(({ place, problem }) => `${place}: ${problem}`),
    });
  return villages;
}
