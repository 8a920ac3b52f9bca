/** Fetches a lesson and what belongs to it. */
import { isRecord, textOf } from '@/lib/device/storage';
import type { LessonExample, LessonIndex, LessonRecord, Slots } from '../../lesson';
import { normalize } from '../../normalise';

export type Loaded = {
  lesson: LessonRecord;
  index?: LessonIndex;
  /** The sentence bank, by id. */
  sentences: Map<string, LessonExample>;
  /** Sample content for slots that the lesson leaves empty. */
  demo?: Slots;
};

/**
 * `fetch` fails only when no answer comes at all, so an answer such as 404 is turned into an error
 * here. `no-cache` has the browser check with the server before it uses a stored copy.
 */
export async function getJSON(path: string): Promise<unknown> {
  const answer = await fetch(path, { cache: 'no-cache' });
  if (!answer.ok) throw new Error(`${path}: ${answer.status}`);
  return answer.json();
}

/** Where the sentences of a lesson stand: in the file that it names, else in that of its level. */
function bankPath({ raw, levelKey }: LessonRecord): string {
  const named = textOf(raw['sentence_bank']);
  if (!named) return `../data/hsk30/${levelKey}-core-sentences-v1.json`;
  // A full path under `../data/` is taken as it is; anything else is put behind that folder, so
  // `a.json` becomes `../data/a.json`.
  return /^\.\.\/data\/[\w/.-]+\.json$/.test(named) ? named : `../data/${named}`;
}

async function sentenceBank(lesson: LessonRecord): Promise<Loaded['sentences']> {
  const bank: Loaded['sentences'] = new Map();
  // Nothing is fetched when no word refers to a sentence.
  if (!lesson.words.some(({ sentIds }) => sentIds.length)) return bank;
  try {
    const file = await getJSON(bankPath(lesson));
    // The file may be the list itself or hold it under `items`.
    const items = Array.isArray(file) ? file : isRecord(file) ? file['items'] : undefined;
    if (!Array.isArray(items)) throw new Error('no list of sentences');
    for (const item of items.filter(isRecord)) {
      const translations = isRecord(item['translations']) ? item['translations'] : {};
      const metadata = isRecord(item['metadata']) ? item['metadata'] : {};
      // Entries without an id or Chinese text are skipped; of two with the same id the later one
      // stays.
      if (!item['id'] || !item['zh']) continue;
      bank.set(String(item['id']), {
        zh: String(item['zh']),
        py: textOf(item['pinyin']),
        fr: textOf(translations['fr']),
        en: textOf(translations['en']),
        audio: textOf(item['audio_url']) || null,
        src: String(item['id']),
        status: textOf(metadata['status']),
      });
    }
  } catch (error) {
    // The lesson goes on without the bank, and words keep their own examples.
    console.warn('Banque de phrases indisponible', (error as Error).message);
  }
  return bank;
}

async function demoSlots({ id, demoFile }: LessonRecord): Promise<Slots | undefined> {
  if (!demoFile || !/^[\w.-]+\.json$/.test(demoFile)) return undefined;
  const file = await getJSON(`../data/lecon/${demoFile}`).catch(() => undefined);
  // Only a file that is marked as sample content is taken, and only for this lesson; one that
  // names no lesson passes.
  if (!isRecord(file) || file['demo'] !== true || (file['lesson_id'] || id) !== id) return undefined;
  return isRecord(file['content']) ? (file['content'] as Slots) : {};
}

async function lessonIndex(): Promise<LessonIndex | undefined> {
  const file = await getJSON('../data/lecon/index.json').catch(() => undefined);
  return isRecord(file) && Array.isArray(file['levels']) ? (file as LessonIndex) : undefined;
}

export async function loadLesson(id: string): Promise<Loaded> {
  // The lesson must come first, since the bank and the sample are found through it. If it fails,
  // the whole load fails, whereas the other three turn a failed fetch into an empty or undefined
  // result.
  const lesson = normalize(await getJSON(`../data/lecon/${id}.json`), id);
  const [sentences, demo, index] = await Promise.all([
    sentenceBank(lesson),
    demoSlots(lesson),
    lessonIndex(),
  ]);
  return { lesson, sentences, demo, index };
}
