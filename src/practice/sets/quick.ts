/*
 * Turns the cards of a level into single-choice items. A card whose id matches a row of the
 * question bank takes its wording from that row, any other card from itself. Each category is then
 * ordered by fitting, and the categories are dealt out in turn. The rows are read from the window
 * at each call, so a later call can use rows that were not there before.
 */
import { shuffled } from '@/lib/chance';
import type { Locale } from '@/lib/locale';
import { loadScript } from '@/lib/page/load-script';
import type { BankRow } from '@/questions/bank-row';
import type { Item } from '../item';
import { seesAnswers } from '../quick/bank-service';
import type {} from '../quick/cloud-source';
import { type QuickItem, type QuickText, quickCategories } from '../quick/data';
import { fitting } from './fitting';
import { explained } from './options';
import type { PracticeSet } from './set';
import { say } from './texts';

/** The interface in Chinese shows meanings in both other languages. */
function textIn(text: QuickText | undefined, locale: Locale): string {
  if (!text || typeof text === 'string') return text || '';
  const { fr = '', en = '', zh } = text;
  // An entry in Chinese wins here even if it is empty. Otherwise the Set shows a meaning only once
  // when French and English are spelled alike.
  if (locale === 'zh-CN') return zh ?? [...new Set([fr, en])].filter(Boolean).join(' / ');
  return text[locale] || zh || en || fr;
}

const stems = { vocab: 'meaning', pinyin: 'pinyin', sentence: 'gap' } as const;
type Category = keyof typeof stems;
const types: Record<Category, string> = {
  vocab: 'vocab_pick',
  pinyin: 'read_pinyin_pick',
  sentence: 'read_cloze_pick',
};

function itemOf(card: QuickItem, category: Category, level: string, locale: Locale): Item {
  const { q, opts, ans, explain } = card;
  // The shown text also goes into the id, so a card has another id in a language that words it
  // differently.
  const [shown, trans] = [textIn(q, locale), textIn(explain.trans, locale)];
  return {
    id: `quick-${category}-${shown}`,
    type: types[category],
    rm: 'select_one',
    stem: say(stems[category]),
    materials: [{ text: shown }, ...(category === 'sentence' && trans ? [{ text: trans }] : [])],
    options: opts.map((option, i) => ({ key: 'ABCD'[i]!, content: textIn(option, locale) })),
    correct: 'ABCD'[ans]!,
    analysis: explained({
      zh: textIn(explain.def, locale) || explain.word,
      pinyin: explain.gram,
      meaning: trans,
    }),
    sourceRef: explain.word,
    level: Number(level),
    words: [explain.word],
  };
}

/** Cards of the bank were made in Chinese; their rows have the reader's language. */
function itemOfRow(row: BankRow, { ans }: QuickItem, level: string, locale: Locale): Item {
  // Splitting gives at least one line even for an empty prompt, so materials[0] below exists.
  const materials = textIn(row.prompt, locale)
    .split('\n')
    .map((text) => ({ text }));
  // The first line is the explanation and the second the reason; further lines are dropped.
  const [explanation = '', why] = textIn(row.explanation, locale).split('\n');
  const hasGap = materials[0]!.text.includes('____');
  // The answer's index comes from the card but the options from the row, so both must list them in
  // the same order. An index of 2 means C.
  return {
    id: row.id,
    type: row.presentation_type === 'grammar' ? 'grammar_pick' : 'read_sentence_pick',
    rm: 'select_one',
    stem: hasGap ? say('gap') : say('sentence'),
    materials,
    options: row.options.map(({ text }, i) => ({ key: 'ABCD'[i]!, content: textIn(text, locale) })),
    correct: 'ABCD'[ans]!,
    analysis: { text: explanation },
    ...(why && { why }),
    sourceRef: row.id,
    level: Number(level),
    words: (row.target_vocabulary ?? []).map((key) => key.replace('hsk-vocab-', '')),
  };
}

/** One card of each category in turn. Those of the question bank come first. */
export const quick: PracticeSet = async ({ level, locale, count, met }) => {
  if (!window.QUICK_DATA?.BANK[level]?.['vocab']) await loadScript(`quick-data/${level}.js`);
  const shelf = window.QUICK_DATA?.BANK[level] ?? {};
  // Of two rows with the same id the later one stays, so a cloud question replaces one from
  // Q01Questions.
  const rows = new Map(
    [...(window.Q01Questions ?? []), ...(window.CloudPracticeSource?.getState().cloudQuestions ?? [])].map(
      (row) => [row.id, row],
    ),
  );
  const lists = quickCategories.map((category) => {
    const cards = shelf[category] ?? [];
    const inOrder = [
      ...shuffled(cards.filter((card) => card._cloud)),
      ...shuffled(cards.filter((card) => !card._cloud)),
    ];
    const items = inOrder.map((card) => {
      const row = rows.get(card._id ?? '');
      return row ? itemOfRow(row, card, level, locale) : itemOf(card, category, level, locale);
    });
    return fitting(items, { met, level });
  });
  // With three lists, i = 4 takes the second card of the second list. A list that has run out
  // gives undefined, which flatMap drops, so the set can be shorter than count.
  return Array.from(
    { length: count },
    (_, i) => lists[i % lists.length]![Math.floor(i / lists.length)],
  ).flatMap((item) => item ?? []);
};

/**
 * The questions of the account arrive after the first ones are on screen. Tells whether there are any. Guests would get them
 * without their answers, of which no card can be made.
 */
export const moreQuick = async (): Promise<boolean> => {
  if (!seesAnswers()) return false;
  const state = await window.CloudPracticeSource?.load();
  // Rows are compared as objects, not by id. Without Q01Questions any cloud row counts as new.
  return !!state?.cloudQuestions.some((row) => !window.Q01Questions?.includes(row));
};
