/** The reference files about characters and official words, fetched when something first asks for them. */
import type { CharDictFrRecord, CharDictRecord, SyllabusRecord } from '@/syllabus/syllabus-record';
import { getJSON } from '../shell/load';

/** Each file once; one that didn't come is asked for again the next time. */
function file<T>(path: string): () => Promise<T> {
  let coming: Promise<T> | undefined;
  return () => {
    coming ??= getJSON(path) as Promise<T>;
    coming.catch(() => (coming = undefined));
    return coming;
  };
}

export const loadDict = file<Record<string, CharDictRecord>>('../data/hanzi/dict.json');
export const loadDictFr = file<Record<string, CharDictFrRecord>>('../data/hanzi/dict-fr.json');
export const loadSyll = file<SyllabusRecord>('../data/hsk/syllabus.json');
