/** The questions for a reader: loaded when somebody wants them, in the reader's language, each time in another order. */
import { type Dice, shuffled } from '@/lib/chance';
import type { Locale } from '@/lib/locale';
import { loadScript } from '@/lib/page/load-script';
import { withoutTones } from '@/syllabus/syllables';
import type { Localised } from './at-build/makers';
import type { LevelEngine } from './engine/engine';
import { type LevelData, type LevelMapItemRecord, typeKeys } from './level-data';

type Translations = Record<string, Record<string, Localised[]>>;
export type Entry = { id: string; v: number; item: LevelMapItemRecord };
export type Bank = {
  data: LevelData;
  engine: LevelEngine;
  /** The questions of a village, in any order. */
  entriesOf(v: number): Entry[];
  /** A copy for this reader and this device; what to do and why, in the reader's language. */
  forReader(entry: Entry, hears: boolean): { item: LevelMapItemRecord } & Pick<Localised, 'task' | 'why'>;
};

/** Chinese readers are asked for meanings in English, as the bank does. */
const languageOf = (locale: Locale) => (locale === 'fr' ? 'fr' : 'en');

export async function loadBank(locale: Locale): Promise<Bank> {
  const texts = fetch(`level-data-${languageOf(locale)}.json`).then((answer) => {
    if (!answer.ok) throw new Error(`${answer.status}`);
    return answer.json() as Promise<Translations>;
  });
  const inOrder = { async: false };
  const scripts = ['level-data.js', 'level-data-10.js', 'level-engine.js'].map((src) =>
    loadScript(src, inOrder),
  );
  const [translations] = await Promise.all([texts, ...scripts]);
  const data = window.LEVEL_DATA!;
  return {
    data,
    engine: window.LevelEngine!,
    entriesOf: (v) =>
      typeKeys.flatMap((type) =>
        (data.BANK[v]?.[type] ?? []).map((item, place) => ({ id: `${type}:${place}`, v, item })),
      ),
    forReader({ id, v, item }, hears) {
      const [type = '', place] = id.split(':');
      const { hint, why, ...texts } = translations[v]?.[type]?.[Number(place)] ?? {};
      // Chinese readers understand the hint and the explanation themselves.
      const helps = locale === 'zh-CN' ? {} : { hint, why };
      return { item: readable(item, { ...texts, ...helps }, hears), task: texts.task, why: helps.why };
    },
  };
}

/** A copy with the reader's texts, its answers to choose from mixed, and more ways to write what was heard. */
export function readable(
  item: LevelMapItemRecord,
  { q, opts: translated, trans, hint }: Localised,
  hears: boolean,
  dice: Dice = Math.random,
): LevelMapItemRecord {
  const ex = { ...item.ex, trans: trans ?? item.ex.trans };
  if (item.type === 'dictation') {
    const { speak, answer, alt } = item;
    // Who can't hear the text reads it and writes how it sounds.
    const accepted = hears ? [answer, ...alt] : [answer, ...alt.filter((one) => one !== speak)];
    return {
      ...item,
      ex,
      hint: hint ?? item.hint,
      alt: spellings(accepted, speak),
      ...(!hears && { q: speak }),
    };
  }
  if (!('opts' in item)) return { ...item, ex };
  const order = shuffled([...item.opts.keys()], dice);
  const opts = order.map((place) => (translated ?? item.opts)[place]!);
  const now = (ans: number) => order.indexOf(ans);
  if (item.type === 'multi') return { ...item, ex, opts, ans: item.ans.map(now).sort((a, b) => a - b) };
  return { ...item, ex, opts, ans: now(item.ans), ...(q && { q }) };
}

/** The second syllable of 学生, 机会, 态度, 合同 and 回来 may be read with its tone or without. */
const light = /(\p{L})(shēng|huì|dù|tóng|lái)(?!\p{L})/gu;

/** Light in a sentence, and written with their tones in the syllabus. */
const fullTones = { ge: 'gè', shang: 'shàng', li: 'lǐ', guo: 'guò' };

const ends = ['', '.', '。', '?', '？', '!', '！'];

/**
 * Writing a full stop or leaving out a comma is no mistake, nor is another apostrophe, `ü` beside `v`, or 一 and 不 with the
 * tone that dictionaries give them, or a light syllable.
 */
function spellings(accepted: readonly string[], speak: string): string[] {
  const count = (text: string, sign: RegExp) => (text.match(sign) ?? []).length;
  const one = /(^|\P{L})y[íì](?!n)/gu;
  const all = new Set(accepted);
  for (const text of accepted) {
    if (count(text, one) === count(speak, /一/g)) all.add(text.replace(one, '$1yī'));
  }
  for (const text of [...all]) all.add(text.replace(/(^|\P{L})bú/gu, '$1bù'));
  for (const [said, listed] of Object.entries(fullTones))
    for (const text of [...all])
      all.add(text.replace(new RegExp(`(^|\\P{L})${said}(?!\\p{L})`, 'gu'), `$1${listed}`));
  for (const text of [...all])
    all.add(text.replace(light, (_, before, syllable) => before + withoutTones(syllable)));
  for (const text of [...all]) all.add(text.replaceAll('v', 'ü'));
  for (const text of [...all]) {
    all.add(text.replaceAll("'", '’'));
    all.add(text.replaceAll('，', ','));
    all.add(text.replace(/[',，、]/g, ''));
  }
  return [...all].flatMap((text) => ends.map((end) => text + end));
}
