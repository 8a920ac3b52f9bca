/** The lines of `pictures.txt`. */
import { french } from '@/lib/french';
import type { Locale } from '@/lib/locale';

export type Picture = {
  hanzi: string;
  /** Its symbol, and the name of its file. */
  symbol: string;
  /** What one sees. */
  seen: Record<Locale, string>;
};

export const picturesIn = (lines: string): Picture[] =>
  lines.split('\n').flatMap((line) => {
    if (!line.trim() || line.startsWith('#')) return [];
    const [word = '', fr = '', en = '', zh = ''] = line.split('|').map((column) => column.trim());
    const [hanzi = '', symbol = ''] = word.split(' ');
    return { hanzi, symbol, seen: { fr: french(fr), en, 'zh-CN': zh } };
  });
