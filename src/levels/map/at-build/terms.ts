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
  主语: { fr: 'sujet manquant', en: 'missing subject' },
  重复: { fr: 'répétition', en: 'repetition' },
  搭配: { fr: 'mots qui ne vont pas ensemble', en: 'words that don’t go together' },
};

type ErrorKind = { kind: '声调' | '拼音' | '错' | '多' | '看错'; q: string } & Meaning;

/** The errors that a learner has to find, by the name that a writer gives them, and what the question asks. */
export const errorKinds: Record<string, ErrorKind> = {
  声调: { kind: '声调', q: '找出声调错误的字', fr: 'Trouvez le ton faux', en: 'Find the wrong tone' },
  拼音: {
    kind: '拼音',
    q: '找出写错的拼音',
    fr: 'Trouvez la faute de pinyin',
    en: 'Find the misspelt pinyin',
  },
  错字: { kind: '错', q: '找出用错的字', fr: 'Trouvez le mauvais caractère', en: 'Find the wrong character' },
  错词: { kind: '错', q: '找出用错的词', fr: 'Trouvez le mauvais mot', en: 'Find the wrong word' },
  量词: {
    kind: '错',
    q: '找出用错的量词',
    fr: 'Trouvez le mauvais spécificatif',
    en: 'Find the wrong measure word',
  },
  多字: {
    kind: '多',
    q: '找出多余的字',
    fr: 'Trouvez le caractère en trop',
    en: 'Find the needless character',
  },
  看错: {
    kind: '看错',
    q: '找出看错的字',
    fr: 'Trouvez le caractère qui ressemble au bon',
    en: 'Find the character that only looks right',
  },
};
