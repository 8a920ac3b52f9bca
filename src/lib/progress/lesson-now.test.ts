/*
 * Each row plays a learner's steps on a fresh store and then asks lessonNow for level and lesson.
 * The steps write through chooseLevel, setLevel, trainAfterFailing and keepLessonPlace, so the
 * rows cover how these records outrank each other.
 */
import { expect, test } from 'vitest';
import { fakeStore } from '../device/fake-store';
import { chooseLevel, firstLessons, keepLessonPlace, lessonAddress, lessonNow } from './lesson-now';
import { setLevel, trainAfterFailing } from './own-level';

type Store = ReturnType<typeof fakeStore>;

const begin = (store: Store) => {
  keepLessonPlace({ ...firstLessons[1]!, id: 'hsk2-4', lesson: 4, step: 'texte' }, store);
  // The kept place alone doesn't count as begun: a summary with pct above 0 makes its level 2 win
  // over a level set for training.
  store.setItem('korva_lecon_progress_v1', '{"hsk2-4":{"_summary":{"pct":30}}}');
};

// Order matters within a row. After a failed check at 3, setLevel must drop the failure record, or
// the empty own level stored with it would lead back to HSK 1.
test.each<[after: string, level: string, lesson: string, ...steps: ((store: Store) => void)[]]>([
  ['nothing', '1', 'lecon-1'],
  ['choosing HSK 3', '3', 'hsk3-1', (store) => chooseLevel('3', store)],
  ['choosing a level beyond the course', '5', '', (store) => chooseLevel('5', store)],
  [
    'failing a check',
    '2',
    'hsk2-1',
    (store) => setLevel(store, '2'),
    (store) => trainAfterFailing(store, '4'),
  ],
  [
    'reaching a level that was checked in vain before',
    '3',
    'hsk3-1',
    (store) => trainAfterFailing(store, '3'),
    (store) => setLevel(store, '3'),
  ],
  ['beginning lessons and training elsewhere', '2', 'hsk2-4', begin, (store) => setLevel(store, '5')],
  [
    'choosing another level than that of the lessons',
    '3',
    'hsk3-1',
    begin,
    (store) => chooseLevel('3', store),
  ],
  [
    'coming back to the lessons',
    '2',
    'hsk2-4',
    begin,
    (store) => chooseLevel('5', store),
    (store) => chooseLevel('2', store),
  ],
])('after %s, the learner is at HSK %s, lesson “%s”', (_, level, lesson, ...steps) => {
  const store = fakeStore();
  for (const step of steps) step(store);
  expect(lessonNow(store)).toMatchObject({ level, id: lesson });
});

// No first lesson has level 6, so the id is empty and the address falls back to the training.
test('who is beyond the course goes on with the training', () => {
  expect(lessonAddress(lessonNow(fakeStore({ trainLevel: '6' })))).toBe('/learn/training.html');
});
