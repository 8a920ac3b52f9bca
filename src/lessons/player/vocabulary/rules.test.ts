/*
 * Checks the pure functions that decide what a learner has seen, what comes next and what a
 * session card says. The tests share one lesson of eleven words, which normalize turns into
 * sessions S1 and S2 and a mixed review, S3. Nothing changes that lesson, so the tests can run in
 * any order.
 */
import { expect, it } from 'vitest';
import { normalize } from '../../normalise';
import type { LessonProgress } from '../../progress';
import { homeOf, isSeen, nowOf, searchKey, sessionCard } from './rules';

/**
 * Eleven words are one more than the first session takes: S1 gets the first ten, S2 only the last
 * one, and the review all eleven.
 */
const hanzi = ['你好', '我', '叫', '你', '什么', '名字', '呢', '是', '学生', '再见', '好'];
const lesson = normalize({ words: hanzi.map((hanzi) => ({ hanzi })) }, 'x');
/**
 * The cast promises three sessions, which saves the tests from checking for undefined.
 */
const [first, second, review] = lesson.sessions as [
  (typeof lesson.sessions)[0],
  (typeof lesson.sessions)[0],
  (typeof lesson.sessions)[0],
];
/**
 * The times are all 1 because the rules only ask whether a time is there, not which one.
 */
const seen = (...words: string[]) => Object.fromEntries(words.map((word) => [word, 1]));

it('finds words by what they are, how they sound with their tones, and what they mean', () => {
  const key = searchKey('你', 'nǐ', 'tu, toi', 'You');
  expect(['你', 'nǐ', 'toi', 'you', 'ni'].map((wanted) => key.includes(wanted))).toEqual([
    true,
    true,
    true,
    true,
    false,
  ]);
});

it('counts a word as seen in its own session, wherever it is met', () => {
  const [word] = first.words;
  // The word's own session wins over the current one, and S1 is the last resort when neither is
  // given.
  expect([
    homeOf(word!, review),
    homeOf({ ...word!, sid: null }, review),
    homeOf({ ...word!, sid: null }),
  ]).toEqual(['S1', 'S3', 'S1']);
  expect(isSeen(word!, { S1: { seen: seen('你好') } }, review)).toBe(true);
  // S2 is neither the word's own session nor the current one, so its record doesn't count.
  expect(isSeen(word!, { S2: { seen: seen('你好') } }, review)).toBe(false);
});

// Having 好 under S1 doesn't help S2, whose word is looked up in its own record; hence it comes
// next after the weak training. A best of 0.7 sends the learner back to S1 only once S2 is
// through, while 0.8 is enough to finish.
it.each<[string, LessonProgress, string, string | undefined]>([
  ['a beginner', {}, 'word', '你好'],
  ['after some words', { S1: { seen: seen('你好', '叫') } }, 'word', '我'],
  ['after all words of a session', { S1: { seen: seen(...hanzi) } }, 'train', 'S1'],
  ['after a weak training', { S1: { seen: seen(...hanzi), best: 0.7, runs: 1 } }, 'word', '好'],
  [
    'once all words are known',
    { S1: { seen: seen(...hanzi), best: 0.7, runs: 1 }, S2: { seen: seen('好'), best: 1, runs: 1 } },
    'train',
    'S1',
  ],
  [
    'at the end',
    { S1: { seen: seen(...hanzi), best: 0.8, runs: 2 }, S2: { seen: seen('好'), best: 1, runs: 1 } },
    'done',
    undefined,
  ],
])('knows what to do now: %s', (_, progress, kind, what) => {
  const now = nowOf(lesson.sessions, progress);
  expect([
    now.kind,
    now.kind === 'word' ? now.word.hanzi : now.kind === 'train' ? now.session.id : undefined,
  ]).toEqual([kind, what]);
});

it('sums a session up by its words and by its training', () => {
  const record = { seen: seen('你好', '我', '再见'), best: 0.4, runs: 1 };
  expect(sessionCard(first, 'mots', record, 0)).toEqual({
    value: 30,
    words: hanzi.slice(0, 10).join(' · '),
    info: '3 / 10 fiches vues',
    done: false,
  });
  // Training is measured against the pass mark, not against a perfect score: 0.4 is half of 0.8
  // and fills 50, though the text gives the raw 40 %. In the next case 0.9 is above the mark and
  // is held at 100.
  expect(sessionCard(first, 'vocab', record, 0)).toMatchObject({ value: 50, info: 'Meilleur score 40 %' });
  expect(sessionCard(second, 'vocab', { seen: {}, best: 0.9, runs: 2 }, 0)).toMatchObject({
    value: 100,
    done: true,
  });
  // A review has no figure in the mode "mots", and a null value can never be done.
  expect(sessionCard(review, 'mots', { seen: {} }, 5)).toEqual({
    value: null,
    words: 'Révision mélangée : 11 mots · 5 points',
    info: '0 / 11 fiches vues',
    done: false,
  });
  expect(sessionCard(review, 'vocab', { seen: {} }, 5).info).toBe('Pas encore d’entraînement');
});
