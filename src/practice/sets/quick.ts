import { shuffled } from '@/lib/chance';
import { loadScript } from '@/lib/load-script';
import type { Locale } from '@/lib/locale';
import type { Item } from '../item';
import { type QuickItem, type QuickText, quickCategories } from '../quick/data';
import { explained } from './options';
import type { PracticeSet } from './set';
import { say } from './texts';

/** The interface in Chinese shows meanings in both other languages. */
function textIn(text: QuickText, locale: Locale): string {
  if (typeof text === 'string') return text;
  const { fr = '', en = '', zh } = text;
  if (locale === 'zh-CN') return zh ?? [...new Set([fr, en])].filter(Boolean).join(' / ');
  return text[locale] ?? zh ?? en;
}

const stems = { vocab: 'meaning', pinyin: 'pinyin', sentence: 'gap' } as const;

function itemOf(card: QuickItem, category: keyof typeof stems, level: string, locale: Locale): Item {
  const { q, opts, ans, explain } = card;
  const [shown, trans] = [textIn(q, locale), textIn(explain.trans, locale)];
  const def = textIn(explain.def, locale);
  return {
    id: card._id ?? `quick-${category}-${shown}`,
    type:
      category === 'vocab' ? 'vocab_pick' : category === 'pinyin' ? 'read_pinyin_pick' : 'read_cloze_pick',
    rm: 'select_one',
    stem: say(stems[category]),
    materials: [{ text: shown }, ...(category === 'sentence' && trans ? [{ text: trans }] : [])],
    options: opts.map((option, i) => ({ key: 'ABCD'[i]!, content: textIn(option, locale) })),
    correct: 'ABCD'[ans]!,
    analysis: card._cloud
      ? { text: def }
      : explained({ zh: def || explain.word, pinyin: explain.gram, meaning: trans }),
    sourceRef: explain.word,
    level: Number(level),
    words: card._cloud ? [] : [explain.word],
  };
}

/** One card of each category in turn. Those of the question bank stand first. */
export const quick: PracticeSet = async ({ level, locale, count }) => {
  if (!window.QUICK_DATA?.BANK[level]) await loadScript(`quick-data/${level}.js`);
  const shelf = window.QUICK_DATA?.BANK[level] ?? {};
  const lists = quickCategories.map((category) => {
    const cards = shelf[category] ?? [];
    const inOrder = [
      ...shuffled(cards.filter((card) => card._cloud)),
      ...shuffled(cards.filter((card) => !card._cloud)),
    ];
    return inOrder.map((card) => itemOf(card, category, level, locale));
  });
  return Array.from(
    { length: count },
    (_, i) => lists[i % lists.length]![Math.floor(i / lists.length)],
  ).flatMap((item) => item ?? []);
};
