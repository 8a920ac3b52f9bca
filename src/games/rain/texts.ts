import texts from 'texts:wordRain';
import { type Locale, localeOf } from '@/lib/locale';
import { fill } from '@/lib/text';
import type { TextKey } from '@/lib/text-key';

type Below<Key> = Key extends `wordRain.${infer Rest}` ? Rest : never;
export type RainText = Below<TextKey>;

/** The language that the page shows. */
const shown = (): Locale => localeOf(document.documentElement.lang) ?? 'fr';

const find = (key: string, tree: unknown): unknown =>
  key.split('.').reduce((part, name) => (part as Record<string, unknown> | undefined)?.[name], tree);

/** The game carries its texts and speaks the reader's language from its first moment. */
export function say(key: RainText, values?: Record<string, unknown>): string {
  const text = find(key, texts[shown()]);
  return typeof text === 'string' ? fill(text, values) : '';
}

/** Missions that others have registered may have no texts. */
export const missionText = (id: string, part: 'name' | 'task' | 'manual'): string =>
  say(`missions.${id}.${part}` as RainText);

/** The language in which meanings are shown. */
export const meaningLanguage = (): 'fr' | 'en' => (shown() === 'fr' ? 'fr' : 'en');
