import type { Locale } from '@/lib/locale';
import type { LiteQuestionRecord } from '@/syllabus/items/item';

/** An item of a drill. Its instructions are in Chinese and its meanings in English; `fr` has what French speakers get instead. */
export type DrillItem = LiteQuestionRecord & {
  fr?: Partial<LiteQuestionRecord>;
  /** Answered in the running series. */
  _done?: boolean;
};

/** The file that a drill fetches. */
export type DrillFile = {
  items: DrillItem[];
  counts: { total: number; byType?: Partial<Record<string, number>> };
};

/** Pinyin of sentences by the reference that all items of one sentence share. */
export type PinyinMap = Record<string, string>;

export const inLanguage = (item: DrillItem, locale: Locale): DrillItem =>
  locale === 'fr' ? { ...item, ...item.fr } : item;

export const isHeard = ({ materials }: Pick<DrillItem, 'materials'>): boolean =>
  !!materials?.[0] && 'kind' in materials[0];

/** What has to be heard to answer, where the device itself has to say it. */
export function spokenBy({ materials }: Pick<DrillItem, 'materials'>): string {
  const first = materials?.[0];
  return first && 'kind' in first && !first.refId ? (first.say ?? '') : '';
}
