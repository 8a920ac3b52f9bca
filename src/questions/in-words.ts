/** Questions and answers as plain text. */
import type { AskedRecord } from '@/learner/wrong-answers';
import { type Locale, pick } from '@/lib/locale';
import type { ExamQuestionRecord, ImageItem, MaterialItem, SectionKey } from './record';

/** The letter of an option by its place. */
export const letter = (place: number) => String.fromCharCode(65 + place);

/** What was read, heard and seen. */
export const materialsText = (items: readonly MaterialItem[]) =>
  items
    .map((item) =>
      item.kind === 'text' ? item.text : item.label && `${item.kind === 'audio' ? '🔊' : '🖼'} ${item.label}`,
    )
    .filter(Boolean)
    .join('  ');

export const pairsText = (pairs: Record<string, unknown>) =>
  Object.entries(pairs)
    .map(([left, right]) => `${left}→${right}`)
    .join('  ');

/** What a picture shows, and the letter of the option that it stands for, if any. */
export function pictureLabel({ label }: ImageItem): { key?: string; shows: string } {
  const [, key, shows = label] = label.match(/^([A-F]): (.*)$/s) ?? [];
  return { key, shows };
}

/** What a picture shows, for learners who can't see it. Nothing in Chinese, which may be what the question asks for. */
export const seenIn = ({ seen }: ImageItem, locale: Locale): string | undefined => seen?.[locale];

/** What a mistake keeps of its question. */
export const askedOf = (
  { title, content }: ExamQuestionRecord,
  section: SectionKey,
  locale: Locale,
): AskedRecord => ({ locale, title: pick(title, locale), section, items: content.items });
