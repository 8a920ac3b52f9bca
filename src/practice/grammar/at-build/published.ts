/** The sentences and grammar points of HSK 1 that the study screens list. */

import { sentencesOfLevel } from '@/syllabus/at-build/sentences';
import { baseMeanings, type GrammarPoint, readGrammar, type Word } from '@/syllabus/base';
import { cut, isChinese } from '@/syllabus/base/cut';
import { formsOf } from '@/syllabus/base/lexicon';
import { pinyinOf, readingOf } from '@/syllabus/base/pinyin';
import type { PointExample, PublishedPoint } from '../point';
import { chineseExplanations, everydayMeanings } from './explanations';
import { senseOf } from './senses';

const quiet = () => undefined;

export const publishedSentences = () => ({
  items: sentencesOfLevel('1').map(({ id, zh, pinyin, fr, en, grammar }) => ({
    sentence_id: id,
    hsk_level: 1,
    chinese: zh,
    pinyin,
    translations: { fr, en },
    audio_url: '',
    say: zh,
    grammar_ids: grammar,
  })),
});

/** The label of a word's first class. */
const classes: Record<string, string> = {
  名: '名词',
  动: '动词',
  形: '形容词',
  数: '数词',
  量: '量词',
  代: '代词',
  副: '副词',
  介: '介词',
  连: '连词',
  助: '助词',
  叹: '叹词',
  数量: '数量词',
};

/** Where a word has several classes, all of them are named, each by its first character. */
function classLabel(labels: string): string {
  // Classes in full-width brackets are left out, even if the bracket is never closed: '名、（量）'
  // leaves '名'. If nothing remains, just the bracket signs go, so '（名）' still gives '名'.
  const main = (labels.replace(/（[^）]*(）|$)/g, '') || labels.replace(/[（）]/g, ''))
    .split('、')
    .filter(Boolean);
  // A single class gets its full label, '动' giving '动词', while '名、动' stays short. A class without
  // a label is shown as it stands, and no class at all gives ''.
  return main.length > 1 ? main.join('、') : (classes[main[0] ?? ''] ?? main[0] ?? '');
}

/**
 * The optional white space before the semicolon goes too, so 'verre ; tasse' gives 'verre'.
 */
const firstSense = (meaning: string) => meaning.split(/\s?;/)[0]!;

/** Words by each form in which they stand in a text. */
type Glossary = Map<string, Word[]>;
function glossaryOf(words: readonly Word[]): Glossary {
  const glossary: Glossary = new Map();
  // Words that share a form are kept in the order of the list, which matters because wordByWord
  // falls back on the first of them.
  for (const word of words)
    for (const [form] of formsOf(word.text)) glossary.set(form, [...(glossary.get(form) ?? []), word]);
  return glossary;
}

/** Each word of a sentence with its class, its reading and what it means. */
function wordByWord(source: string, glossary: Glossary): PointExample['words'] {
  const pieces = cut(source, 1);
  return pieces.flatMap(({ text, word }, place) => {
    // Skipped pieces still count in `place`, so readingOf and senseOf look at the true neighbours
    // of a word.
    if (!isChinese(text)) return [];
    const pinyin = readingOf(pieces, place);
    const same = glossary.get(text) ?? [];
    // Words written alike are told apart by their reading in this sentence. If no reading agrees,
    // the first word stands in; if there is no word, the everyday meanings are tried and then the
    // pinyin itself.
    const known = same.find((one) => one.pinyin === pinyin) ?? same[0];
    const [fr, en] = known
      ? [firstSense(known.fr), firstSense(known.en)]
      : (everydayMeanings[text] ?? [pinyin, pinyin]);
    // A reading with a capital here but none in the glossary is taken for a person's name, so it
    // is not explained by the meaning of the common word. Everyday words are exempt, or 北京 could
    // be labelled a person.
    const isPerson =
      !everydayMeanings[text] && /^\p{Lu}/u.test(pinyin) && !/^\p{Lu}/u.test(known?.pinyin ?? '');
    if (isPerson) return { hanzi: text, pinyin, pos: '人名', fr: pinyin, en: pinyin };
    // The sense from senseOf comes last so that its pos, fr and en replace the general ones. Where
    // it is undefined, the spread adds nothing.
    return {
      hanzi: text,
      pinyin,
      pos: classLabel(known?.classes ?? word?.classes ?? ''),
      fr,
      en,
      ...senseOf(pieces, place),
    };
  });
}

const pointOf =
  (glossary: Glossary) =>
  (point: GrammarPoint): PublishedPoint => {
    // A point without sentences gets no details, as the preview needs a first one. The Chinese
    // explanation is looked up by the name without the bank's number, and is '' for points outside
    // the bank.
    const [first] = point.sentences;
    return {
      name: point.name,
      grammar_id: point.id,
      details: first && {
        explanation: chineseExplanations.get(point.name) ?? '',
        explanationFr: point.fr,
        explanationEn: point.en,
        preview: first.zh,
        examples: point.sentences.map(({ source, zh, fr, en }) => ({
          sentence: zh,
          pinyin: pinyinOf(source, 1),
          fr,
          en,
          words: wordByWord(source, glossary),
        })),
      },
    };
  };

export function publishedPoints(): { items: PublishedPoint[] } {
  // Built once and shared by all points.
  const glossary = glossaryOf(baseMeanings());
  return {
    items: readGrammar(quiet, '1').map(pointOf(glossary)),
  };
}
