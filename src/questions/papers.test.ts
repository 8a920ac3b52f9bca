/*
 * Holds the papers to the rules for questions in two ways: the real ones must yield no problems,
 * and an invented faulty one must yield an exact list of them. Problems come back as values beside
 * the result and are not thrown, so one run can report many at once. `inWords` then turns each
 * into a line that names the file, the question group and, where there is one, the question.
 */
import { expect, test } from 'vitest';
import { buildPaper, inWords } from './at-build/build-paper';
import { readPapers } from './at-build/papers';
import type { PaperSource } from './paper-format';

// Comparing with an empty array, and not just its length, makes a failing run print the problems
// themselves.
test('every paper can be put before a learner', async () => {
  expect((await readPapers()).problems).toEqual([]);
});

test('what a paper lacks is told with its place', () => {
  // A sound explanation shared by most questions below, with pinyin in the French and English
  // texts. Questions that use it add no explanation faults, so the expected lines come from the
  // other fields.
  const why = { fr: '(chá)', en: '(chá)', zh: '茶' };
  // The cast through `unknown` is needed because this paper breaks the type on purpose. One
  // question can carry several faults: the second picture question has an unknown picture, a
  // French text that says “Vous” and has no pinyin, and an English text of a single space, which
  // counts as missing. In the first, `others` repeats `book`, so three names give just two
  // different pictures.
  const source = {
    audio_image_choice: [
      { say: '这是我的课本。', picture: 'book', others: ['cup', 'book'], why },
      {
        say: '八点四十分',
        picture: 'bok',
        others: ['cup', 'pen'],
        why: { fr: 'Vous buvez.', en: ' ', zh: '茶' },
      },
    ],
    matching_q_a: [
      { read: '你好吗？', answer: '在家。', why },
      { read: '他好吗？', answer: '在家。', why },
    ],
    cloze_choice: [{ read: '我喝茶。', answer: '吃', wrong: ['坐', '看'], why }],
  } as unknown as PaperSource;
  // The map leads from a text to the question that already asks it. Its one key equals the text of
  // the cloze question, which is what brings up the last expected line.
  const { problems } = buildPaper('hsk1', source, new Map([['我喝茶。', 'hsk1_r_p4_040']]));
  // Whatever follows the first semicolon of a message is cut off, so that part can be reworded
  // without breaking the test. The order of the list does count: groups follow the order of the
  // source, and the fault of the matching group as a whole comes before those of its questions.
  expect(problems.map((fault) => inWords('x.ts', fault).replace(/;.*/, ''))).toEqual([
    'x.ts: audio_image_choice, question 1: “课本” is beyond HSK 1',
    'x.ts: audio_image_choice, question 1: needs three different pictures',
    'x.ts: audio_image_choice, question 2: there is no picture "bok"',
    'x.ts: audio_image_choice, question 2: the explanation in "fr" says “Vous”',
    'x.ts: audio_image_choice, question 2: the explanation in "fr" lacks the pinyin of the word that decides',
    'x.ts: audio_image_choice, question 2: the explanation in "en" is missing',
    'x.ts: matching_q_a: two questions have the same answer',
    'x.ts: matching_q_a, question 1: needs three different answers',
    'x.ts: matching_q_a, question 2: needs three different answers',
    'x.ts: cloze_choice, question 1: needs one blank, written ____',
    'x.ts: cloze_choice, question 1: “我喝茶。” is asked in hsk1_r_p4_040 too',
  ]);
});
