import type { Meaning } from './written';

/** What explanations are about when it isn't a word: the parts and the faults of sentences. */
export const terms: Record<string, Meaning> = {
  通顺: { fr: 'phrase correcte', en: 'correct sentence' },
  语序: { fr: 'ordre des mots', en: 'word order' },
  时间: { fr: 'place du moment', en: 'place of the time phrase' },
  地点: { fr: 'place du lieu', en: 'place of the location' },
  量词: { fr: 'spécificatif', en: 'measure word' },
  吗: { fr: 'particule de question', en: 'question particle' },
  了: { fr: 'particule d’action accomplie', en: 'particle of completion' },
  的: { fr: 'particule de lien', en: 'linking particle' },
  关联词: { fr: 'mots de liaison', en: 'connectives' },
};

/** The errors that a learner has to find, by the name that a writer gives them, and what the question asks. */
export const errorKinds: Record<string, { q: string; kind: '声调' | '拼音' | '错' | '多' | '看错' }> = {
  声调: { q: '找出声调错误的字', kind: '声调' },
  拼音: { q: '找出写错的拼音', kind: '拼音' },
  错字: { q: '找出用错的字', kind: '错' },
  错词: { q: '找出用错的词', kind: '错' },
  量词: { q: '找出用错的量词', kind: '错' },
  多字: { q: '找出多余的字', kind: '多' },
  看错: { q: '找出看错的字', kind: '看错' },
};
