import type { Reader } from '@/syllabus/items/item';

export const folderOf = (reader: Reader) => (reader === 'all' ? 'zh' : reader);

/** Makes something for each reader, by the name of their folder. */
export const forReaders = <T>(make: (reader: Reader) => T) => ({
  fr: make('fr'),
  en: make('en'),
  zh: make('all'),
});
