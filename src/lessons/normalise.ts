/** Turns a lesson file, in either form that it may have, into the one form that the player works on. */
import { isRecord } from '@/lib/device/storage';
import type {
  ExamSettings,
  LessonExample,
  LessonGrammar,
  LessonRecord,
  LessonSession,
  LessonWord,
  Slots,
} from './lesson';

type Entry = Record<string, unknown>;

/**
 * Null and undefined become an empty string, while 0 and false keep their text, "0" and "false".
 */
const text = (value: unknown): string => (value == null ? '' : String(value));
const list = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
/**
 * Drops whatever is no record before anything is mapped, so places further on count only the
 * entries that are kept.
 */
const entries = (value: unknown): Entry[] => list(value).filter(isRecord);
const texts = (value: unknown): string[] => list(value).map(text);
/**
 * An empty string counts as missing here, but not in the `??` chains passed in: there a first name
 * that is present but empty still wins over the second.
 */
const orNull = (value: unknown): string | null => text(value) || null;

function normExample(example: Entry): LessonExample {
  return {
    zh: text(example['zh']),
    py: text(example['py'] ?? example['pinyin']),
    fr: text(example['fr']),
    en: text(example['en']),
    audio: orNull(example['audio'] ?? example['audio_url']),
    src: orNull(example['src'] ?? example['id']),
  };
}

/**
 * `place` counts from zero and stands in for missing numbers: the first word gets `n` 1 and id
 * "w1". `sid` stays null until `normalize` has built the sessions.
 */
function normWord(word: Entry, place: number): LessonWord {
  return {
    n: Number(word['n'] ?? place + 1),
    hanzi: text(word['hanzi']),
    pinyin: text(word['pinyin'] ?? word['py']),
    pos: text(word['pos']),
    fr: text(word['fr']),
    en: text(word['en']),
    id: text(word['word_id'] ?? word['id'] ?? `w${place + 1}`),
    audio: orNull(word['audio'] ?? word['audio_url'] ?? word['audio_url_standard']),
    sentIds: texts(word['core_sentence_ids']),
    examples: entries(word['examples']).map(normExample),
    like: texts(word['like']),
    session: word['session'] ?? null,
    grammar: word['grammar_link'] ?? null,
    image: word['image'] ?? null,
    sid: null,
  };
}

function normGrammar(point: Entry): LessonGrammar {
  const own = point['repo_example'];
  const examples = [...(isRecord(own) && own['zh'] ? [own] : []), ...entries(point['examples'])];
  // Grammar examples need a string as `src`, so null becomes an empty one. `near` is read from the
  // raw example because `normExample` doesn't carry it over.
  const normLine = (example: Entry) => {
    const { src, ...line } = normExample(example);
    return { ...line, src: src ?? '', near: texts(example['near']) };
  };
  // A lone `id` serves as both `id` and `platform`. Beside a `grammar_id` it is ignored, and only
  // `platform_id` can fill `platform`.
  return {
    id: text(point['grammar_id'] ?? point['id']),
    platform: orNull(point['platform_id'] ?? (point['grammar_id'] == null ? point['id'] : null)),
    name_fr: text(point['name_fr']),
    name_zh: text(point['name_zh']),
    pattern: text(point['pattern'] ?? point['official_content']),
    explanation: text(point['explanation_fr'] ?? point['explanation_fr_short']),
    explanation_en: text(point['explanation_en']),
    explSrc: text(point['explanation_source']),
    examples: examples.map(normLine),
    keys: entries(point['key_words_in_lesson']).map(({ hanzi }) => text(hanzi)),
    intro: orNull(point['introduced_in_session']),
    reinforced: texts(point['reinforced_in_sessions']),
  };
}

/** Sessions as the file plans them. */
function plannedSessions(planned: Entry[], words: LessonWord[]): LessonSession[] {
  // Of words with equal characters or ids the last one wins, since a later entry of a Map replaces
  // the earlier one.
  const byHanzi = new Map(words.map((word) => [word.hanzi, word]));
  const byId = new Map(words.map((word) => [word.id, word]));
  const find = (word: unknown) =>
    isRecord(word)
      ? (byId.get(text(word['word_id'])) ?? byHanzi.get(text(word['hanzi'])))
      : byHanzi.get(text(word));
  return planned.map((session, i) => {
    // Words that can't be found drop out, as `flatMap` flattens the empty array away. Those found
    // are the very objects of the lesson, not copies, which lets `normalize` write `sid` on them.
    const own = list(session['words']).flatMap((word) => find(word) ?? []);
    const type = text(session['type']);
    // A session left without words becomes a review of the whole lesson, whatever its type says.
    // Testing for "synth" alone catches both "synthèse" and "synthétique".
    const synth = /synth/i.test(type) || !own.length;
    return {
      id: text(session['id']) || `S${i + 1}`,
      order: Number(session['order'] ?? i + 1),
      title: text(session['title_fr']) || `Séance ${i + 1}`,
      title_zh: text(session['title_zh']),
      type,
      minutes: Number(session['duration_min']) || null,
      synth,
      words: synth ? [...words] : own,
      gIntro: texts(session['grammar_introduced']),
      gReinf: texts(session['grammar_reinforced']),
      content: isRecord(session['content']) ? (session['content'] as Slots) : {},
    };
  });
}

const blockSize = 10;

/** What learners learn at one go. */
export const blocksOf = <Of>(words: readonly Of[]): Of[][] =>
  Array.from({ length: Math.ceil(words.length / blockSize) }, (_, i) =>
    words.slice(i * blockSize, (i + 1) * blockSize),
  );

/** Sessions of ten words each, and a review of them all. Whatever grammar names no session comes in the first one. */
function usualSessions(words: LessonWord[], grammar: LessonGrammar[]): LessonSession[] {
  const points = grammar.map(({ id }) => id);
  const blocks = blocksOf(words);
  const session = (order: number, title: string, own: LessonWord[]): LessonSession => ({
    id: `S${order}`,
    order,
    title,
    title_zh: '',
    type: 'nouveaux mots',
    minutes: null,
    synth: false,
    words: own,
    gIntro: grammar.flatMap(({ id, intro }) => ((intro ?? 'S1') === `S${order}` ? id : [])),
    gReinf: [],
    content: {},
  });
  // For 23 words the blocks give S1 to S3, the last titled "Mots 21 à 23" by its real length, and
  // the review becomes S4. The review lists every grammar point as reinforced, even where there
  // are no words and it is the only session.
  return [
    ...blocks.map((own, i) =>
      session(i + 1, `Mots ${i * blockSize + 1} à ${i * blockSize + own.length}`, own),
    ),
    {
      ...session(blocks.length + 1, 'Synthèse de la leçon', [...words]),
      type: 'synthèse',
      synth: true,
      gIntro: [],
      gReinf: points,
    },
  ];
}

/**
 * Input that is no record is read as an empty one, which gives a lesson of defaults with a single
 * empty review. The `id` passed in counts only where the file names none. Words and grammar must
 * be built before the sessions, which refer to them.
 */
export function normalize(file: unknown, id: string): LessonRecord {
  const raw = isRecord(file) ? file : {};
  const level = text(raw['hsk_level'] ?? 1);
  const words = entries(raw['words']).map(normWord);
  const grammar = entries(raw['grammar']).map(normGrammar);
  const planned = entries(raw['sessions']);
  const sessions = planned.length ? plannedSessions(planned, words) : usualSessions(words, grammar);
  // Reviews are passed over, since they hold every word and would claim those that no ordinary
  // session lists. `??=` keeps the first session when a later one lists the word again.
  for (const { id: sid, synth, words: own } of sessions) if (!synth) for (const word of own) word.sid ??= sid;
  return {
    id: text(raw['id']) || id,
    raw,
    level,
    levelKey: `hsk${level.replace(/\D/g, '')}`,
    lesson: Number(raw['lesson']) || 1,
    title_fr: text(raw['title_fr']),
    title_zh: text(raw['title_zh']),
    status: text(raw['status']),
    words,
    grammar,
    demoLesson: !!raw['demo_lesson'],
    cover: orNull(raw['cover']),
    content: isRecord(raw['content']) ? (raw['content'] as Slots) : {},
    sessions,
    todo: list(raw['todo']),
    exam: isRecord(raw['exam']) ? (raw['exam'] as ExamSettings) : {},
    demoFile: orNull(raw['demo_file']),
  };
}
