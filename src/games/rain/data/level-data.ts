/** Makes what falls at a level from the official list and the package that is published with it. */
import type { SyllabusRecord } from '@/syllabus/syllabus-record';
import type { LevelPackageRecord } from '../../packages/level-package';
import { alikeIn } from '../../shared/alike';
import type { GameLevel } from '../../shared/level';
import { displayHanzi, recordingPath } from '../../shared/word';
import type {
  RainCounts,
  RainGrammarRecord,
  RainLevelData,
  RainSentenceRecord,
  RainWordRecord,
} from '../contract';

/**
 * Levels 1 and 2 share one list of characters to write, so both get the same set and count.
 */
const writeKey = (level: GameLevel) => (level === '1' || level === '2' ? '1-2' : level);

/**
 * A list that is absent counts as 0. `w` covers the whole level here; `levelData` replaces it with
 * the number of words chosen.
 */
export function countsOf(syllabus: Partial<SyllabusRecord>, level: GameLevel): RainCounts {
  return {
    w: syllabus.vocab?.[level]?.length ?? 0,
    c: syllabus.readChars?.[level]?.length ?? 0,
    wc: syllabus.writeChars?.[writeKey(level)]?.length ?? 0,
    g: syllabus.grammar?.[level]?.length ?? 0,
  };
}

/** `lessonWords` chooses among the words of the level; everything else stays whole. */
export function levelData(
  syllabus: Partial<SyllabusRecord>,
  pack: LevelPackageRecord | null,
  level: GameLevel,
  lessonWords: (words: RainWordRecord[]) => RainWordRecord[] = (words) => words,
): RainLevelData {
  const audioByText = new Map<string, string>();
  const byPinyin = new Map<string, string[]>();
  // 长 is cháng or zhǎng: the reading tells which of two words is meant.
  const published = new Map(
    pack?.words?.flatMap((word) => [
      [word.hanzi, word],
      [`${word.hanzi} ${word.pinyin}`, word],
    ]),
  );
  const byId = new Map(pack?.words?.map((word) => [word.word_id, word]));
  for (const { hanzi, audio_url } of pack?.words ?? []) {
    const path = recordingPath(audio_url);
    if (hanzi && path) audioByText.set(hanzi, path);
  }

  const all = (syllabus.vocab?.[level] ?? []).map(({ n, w, p, pos }): RainWordRecord => {
    const hanzi = displayHanzi(w);
    // The closest match comes first: text with reading, then text alone, where the last published
    // word of that text wins. Only HSK 1 goes on to the id, which finds 没（有）, number 123, as
    // `vocab:HSK1:0123`.
    const known =
      published.get(`${hanzi} ${p}`) ??
      published.get(hanzi) ??
      (level === '1' ? byId.get(`vocab:HSK1:${String(n).padStart(4, '0')}`) : undefined);
    // Filled before the lesson chooses, so a reading leads to all words of the level that share
    // it.
    byPinyin.set(p, [...(byPinyin.get(p) ?? []), hanzi]);
    return {
      key: `${level}:w${n}`,
      n,
      hanzi,
      pinyin: p,
      pos,
      trans: known?.translations ?? null,
      audioUrl: recordingPath(known?.audio_url),
    };
  });
  // Whether this is the same array decides below if there is a lesson. A function that narrows
  // nothing down must return the array it was given, not a copy.
  const words = lessonWords(all);

  // This runs before the sentences add their recordings, so a character gets its sound only from a
  // published word with the same text.
  const chars = (syllabus.readChars?.[level] ?? []).map(({ c }) => ({
    key: `${level}:c${c}`,
    hanzi: c,
    audioUrl: audioByText.get(c) ?? null,
  }));
  // An empty list of sentences in the package still counts as published; the official examples
  // stand in only when the list or the package is absent.
  const { sentences, grammar } = pack?.sentences
    ? publishedSentences(pack, level)
    : officialExamples(syllabus, level);
  for (const { chinese, audio_url } of sentences) {
    const path = recordingPath(audio_url);
    if (path) audioByText.set(chinese, path);
  }

  return {
    level,
    words,
    everyWord: all,
    chars,
    writeSet: new Set(syllabus.writeChars?.[writeKey(level)]?.map(({ c }) => c)),
    sentences,
    grammar,
    byPinyin,
    audioByText,
    counts: { ...countsOf(syllabus, level), w: words.length },
    lesson: words === all ? null : words,
    rawPilot: pack,
    alike: alikeIn(pack?.alike),
  };
}

type Texts = { sentences: RainSentenceRecord[]; grammar: RainGrammarRecord[] };

function publishedSentences(pack: LevelPackageRecord, level: GameLevel): Texts {
  // `Number('7-9')` would be NaN and match nothing; in the package this level is the number 79.
  // The comparison below is strict, so a level given as a string is left out.
  const number = level === '7-9' ? 79 : Number(level);
  const names = new Map(pack.grammar_points?.map((point) => [point.grammar_id, point.name]));
  const sentences = (pack.sentences ?? []).filter((one) => one.hsk_level === number && one.chinese);
  const points = new Map<string, RainGrammarRecord>();
  for (const sentence of sentences)
    for (const id of sentence.grammar_ids ?? []) {
      const name = names.get(id);
      // A point without a name is skipped, but its sentence still falls as a sentence.
      if (!name) continue;
      // A sentence with several points is listed under each of them, and a point that no sentence
      // of the level shows never appears.
      const point = points.get(id) ?? { key: `${level}:g:${id}`, id, name, sents: [] };
      point.sents.push(sentence);
      points.set(id, point);
    }
  return { sentences, grammar: [...points.values()] };
}

function officialExamples(syllabus: Partial<SyllabusRecord>, level: GameLevel): Texts {
  // Keys use the position in the official list and are set before entries without examples are
  // dropped, so the second entry stays `3:g:1` even if the first has none.
  const grammar = (syllabus.grammar?.[level] ?? []).map((entry, i): RainGrammarRecord => {
    // Splitting on a run of breaks and trimming leaves at most empty pieces, which the filter
    // below removes before the sentences are numbered.
    const lines = (entry.examples ?? '').split(/[\r\n]+/).map((line) => line.trim());
    return {
      key: `${level}:g:${i}`,
      id: `g${i}`,
      name: entry.item || entry.name || entry.content || `#${i + 1}`,
      sents: lines
        .filter(Boolean)
        .map((chinese, j) => ({ sentence_id: `${level}:ex:${i}:${j}`, hsk_level: level, chinese })),
    };
  });
  return {
    sentences: grammar.flatMap(({ sents }) => sents),
    grammar: grammar.filter(({ sents }) => sents.length),
  };
}

/** How each character can be read, from the words that are one character and the readings of a package. */
export function readingsOf(
  syllabus: Partial<SyllabusRecord>,
  pack: LevelPackageRecord | null,
): Map<string, Set<string>> {
  const readings = new Map<string, Set<string>>();
  // `Set.add` returns the set itself, so one expression creates or extends it and stores it; a
  // reading that comes twice is kept once.
  const add = (character: string, pinyin: string) =>
    readings.set(character, (readings.get(character) ?? new Set()).add(pinyin));
  // All levels are read here, not only the one being played.
  for (const { w, p } of Object.values(syllabus.vocab ?? {}).flat()) {
    // Spreading the text counts code points, so a rare character that takes two UTF-16 units still
    // counts as one.
    const hanzi = displayHanzi(w);
    // 谁 is read shéi or shuí.
    if ([...hanzi].length === 1) for (const pinyin of p.split('/')) add(hanzi, pinyin);
  }
  for (const { hanzi, pinyin } of pack?.characters ?? []) for (const one of pinyin) add(hanzi, one);
  return readings;
}
