/** Words and sentences to say after the device, and words to write stroke by stroke. */

import { recordingOf } from '@/syllabus/at-build/recordings';
import type { Level } from '@/syllabus/base/official';
import { rank, table } from '@/syllabus/base/official';
import { meaningFor, type Reader, stemFor } from '@/syllabus/items/item';
import { explain, isShort, type Own } from '@/syllabus/items/pool';
import type { Unworded } from './unworded';

/** The characters that one has to write by hand up to a level. */
function toWrite(level: number): Set<string> {
  // The band `1-2` counts as 1, so its characters are there from the first level on. Lower levels
  // are included: at level 3, all rows of rank 1, 2 and 3 are taken.
  const own = table('characters-write').filter(([of]) => rank(of!.replace('1-2', '1') as Level) <= level);
  return new Set(own.map(([, , sign]) => sign!));
}

/**
 * Gives functions rather than finished items: each builds its item when it is called with a
 * reader, so one list serves all languages. The letter at the end of an id, s for saying and h for
 * writing by hand, keeps the two items of one word apart.
 */
export function spokenAndDrawn(pool: Own): Unworded[] {
  const written = toWrite(pool.level);
  const words = pool.words.flatMap((word): Unworded[] => {
    // What both items of a word share. Only the analysis depends on the reader; the right answer
    // is the word itself in either case.
    const base = (reader: Reader) => ({
      level: pool.level,
      words: [word.text],
      sourceRef: `w${word.n}`,
      analysis: { text: `${word.text} (${word.pinyin}) ${meaningFor(word, reader)}` },
      correct: word.text,
    });
    // A word is drawn only if it has three characters or fewer and each of them is in the list up
    // to this level. One character outside it is enough to leave the word with its speaking item
    // alone.
    const canBeWritten = word.text.length <= 3 && [...word.text].every((sign) => written.has(sign));
    return [
      (reader) => ({
        id: `w${word.n}s`,
        type: 'shadow_word',
        rm: 'speak',
        stem: stemFor(
          { fr: 'Écoutez, puis répétez', en: 'Listen, then say it yourself', all: '听一听，跟着说' },
          reader,
        ),
        materials: [
          { kind: 'audio', refId: recordingOf(word.text) ?? '', say: word.text },
          { text: word.text },
        ],
        ...base(reader),
      }),
      ...(canBeWritten
        ? [
            (reader: Reader) => ({
              id: `w${word.n}h`,
              type: 'write_hanzi_input',
              rm: 'draw' as const,
              stem: stemFor(
                {
                  fr: 'Écrivez ce mot, trait par trait',
                  en: 'Write this word, stroke by stroke',
                  all: '按笔顺写出这个词',
                },
                reader,
              ),
              materials: [{ text: `${word.pinyin} · ${meaningFor(word, reader)}` }],
              ...base(reader),
            }),
          ]
        : []),
    ];
  });
  // `nth % 2` is 1 for odd places and 0 for even ones, so the short sentences at places 1, 3, 5
  // and so on get an item. The place of a sentence thus decides whether it is spoken, and moving
  // it can add or remove an item.
  const sentences = pool.examples.flatMap((example): Unworded[] =>
    // Every other one is plenty.
    isShort(example) && example.nth % 2
      ? [
          (reader) => ({
            id: `${example.id}s`,
            type: 'shadow_sentence',
            rm: 'speak',
            stem: stemFor(
              { fr: 'Écoutez, puis répétez', en: 'Listen, then say it yourself', all: '听一听，跟着说' },
              reader,
            ),
            materials: [
              { kind: 'audio', refId: recordingOf(example.zh) ?? '', say: example.zh },
              { text: example.zh },
            ],
            correct: example.zh,
            ...explain(example, reader),
          }),
        ]
      : [],
  );
  return [...words, ...sentences];
}
