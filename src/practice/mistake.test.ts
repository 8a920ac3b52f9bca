/*
 * Builds the error-book entry of a find-the-faulty-sentence question whose correct option is B,
 * after the learner picked A. It checks that the kept right answer splits into the faulty option
 * and its mended sentence.
 */
import { expect, test, vi } from 'vitest';
import { faultAndRight } from '@/learner/wrong-answers';
import type { Item } from './item';
import { mistake } from './mistake';

vi.stubGlobal('window', {});
vi.stubGlobal('document', { documentElement: { lang: 'en' } });

test('a faulty sentence stays with its reason, and never as what is right', () => {
  const kept = mistake(
    {
      id: 's1f',
      type: 'read_find_error_pick',
      rm: 'select_one',
      stem: 'Which sentence is wrong?',
      materials: [],
      options: [
        { key: 'A', content: '我很忙。' },
        { key: 'B', content: '他见面我。' },
      ],
      correct: 'B',
      analysis: { text: '他跟我见面。 (Tā gēn wǒ jiànmiàn.) He meets me.' },
      why: 'This verb already holds its object.',
      level: 3,
    } as Partial<Item> as Item,
    'A',
  );
  expect(faultAndRight(kept.correct_answer)).toEqual({ faulty: 'B. 他见面我。', right: '他跟我见面。' });
  // mistake() joins the analysis and the item's own reason with a line break, so the reason must
  // come last.
  expect(kept.analysis).toMatch(/meets me\.\nThis verb already holds its object\.$/);
});
