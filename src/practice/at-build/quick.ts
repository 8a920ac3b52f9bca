/** The cards of the quick practice, made from the base of words. */
import { diceFor, shuffled } from '@/lib/chance';
import { partsOf } from '@/questions/explained';
import { type Level, rank } from '@/syllabus/base/official';
import { poolOf, questionsAbout } from '@/syllabus/items';
import type { Question } from '@/syllabus/items/item';
import type { Candidate } from '@/syllabus/items/pool';
import { addQuickItems, type QuickItem } from '../quick/data';
import { type Asked, askedOf } from './words';

/** So many cards of each kind last for a while, and are there at once. */
const most = 150;
/** They are chosen before anybody writes them. */
const some = <T>(all: T[], category: string) =>
  shuffled(all, diceFor('quick cards', category)).slice(0, most);

/**
 * The word itself is among the shuffled options, so `indexOf` finds it by identity, even if
 * another option had the same meaning.
 */
function cardOf({ word, others }: Asked): QuickItem {
  const options = shuffled([word, ...others], diceFor('places of meanings', word.n));
  return {
    q: word.text,
    opts: options.map(({ told }) => told),
    ans: options.indexOf(word),
    speak: word.text,
    explain: { word: word.text, trans: word.told, def: '', gram: word.pinyin, tip: '' },
  };
}

/**
 * Both readers' versions of the question are needed, but the English one gives only its
 * translation. Text, options and the right key come from the French one, whose first material must
 * be a text.
 */
function sentenceCard(question: Question): QuickItem {
  const [item, twin] = [question('fr')!, question('en')!];
  const { materials, options = [], correct, words } = item;
  const { zh, pinyin: read, meaning } = partsOf(item.analysis.text);
  const trans = { fr: meaning, en: partsOf(twin.analysis.text).meaning };
  return {
    q: (materials[0] as { text: string }).text,
    opts: options.map(({ content }) => content),
    ans: options.findIndex(({ key }) => key === correct),
    speak: zh,
    explain: { word: words[0]!, trans, def: zh, gram: read, tip: '' },
  };
}

function cardsOf(level: Level): Record<string, QuickItem[]> {
  // Three wrong meanings and the right one make four options. Words with fewer than three others
  // get no card of their own in `vocab`.
  const all = askedOf(level).map(({ word, others }) => ({ word, others: others.slice(0, 3) }));
  const words = all.filter(({ others }) => others.length === 3);
  /** Of two words that are written alike, the first. */
  const byText = new Map(words.map((asked) => [asked.word.text, asked] as const).reverse());
  /** All readings of words that are equally long. */
  const readings = new Map<number, Set<string>>();
  // Readings are grouped by the number of characters, so that wrong ones can't be told by their
  // length. The sets keep a reading shared by several words only once.
  for (const { text, pinyin } of new Map(all.map(({ word }) => [word.text, word])).values())
    readings.set(text.length, (readings.get(text.length) ?? new Set()).add(pinyin));
  const otherReadings = ({ text, pinyin }: Candidate) =>
    [...readings.get(text.length)!].filter((own) => own !== pinyin);

  // A reading card borrows its explanation from the meaning card of the same text, so there must
  // be one in `byText`. More than three readings of that length leave at least three wrong ones
  // once the word's own is taken out.
  const read = all.filter(
    ({ word }) =>
      byText.has(word.text) && !/[/（]/.test(word.pinyin) && readings.get(word.text.length)!.size > 3,
  );
  // Starts from the meaning card and replaces options and answer, which therefore have to stand
  // after the spread. `indexOf` can compare texts here, because `otherReadings` has left out the
  // right one.
  const readingCard = ({ word }: Asked): QuickItem => {
    const wrong = shuffled(otherReadings(word), diceFor('wrong readings', word.n)).slice(0, 3);
    const opts = shuffled([word.pinyin, ...wrong], diceFor('places of readings', word.n));
    return { ...cardOf(byText.get(word.text)!), opts, ans: opts.indexOf(word.pinyin) };
  };

  return {
    vocab: some(words, 'vocab').map(cardOf),
    pinyin: some(read, 'pinyin').map(readingCard),
    sentence: some(questionsAbout(poolOf(level), 'read_cloze_pick'), 'sentence').map(sentenceCard),
  };
}

/** The script that brings the cards of a level. */
export const quickScript = (level: Level) =>
  `(${addQuickItems})(${JSON.stringify(String(rank(level)))},${JSON.stringify(cardsOf(level))});`;
