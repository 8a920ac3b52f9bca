import { type Generator, stemFor } from './item';
import { explain, sentencesOf } from './pool';
import { tellingWords } from './telling-words';

/** Of the telling words of a model answer, half have to stand in a translation into French or English, 0.6 in one into Chinese. */
export const translateCnToForeignInput: Generator = (pool, reader) =>
  sentencesOf(pool).flatMap(([sentence, word]) => {
    const language = reader === 'fr' ? 'fr' : 'en';
    const keywords = tellingWords(sentence[language], language);
    if (keywords.length < 2) return [];
    return {
      id: `${sentence.id}e`,
      type: 'translate_cn_to_foreign_input',
      rm: 'type_text',
      stem: stemFor(
        {
          all: '请把这句话翻译成英文：',
          fr: 'Traduisez cette phrase en français :',
          en: 'Translate this sentence into English:',
        },
        reader,
      ),
      materials: [{ text: sentence.zh }],
      correct: sentence[language],
      grading: { mode: 'keywords', keywords, minHitRate: 0.5 },
      ...explain(pool, sentence, word, reader),
    };
  });
