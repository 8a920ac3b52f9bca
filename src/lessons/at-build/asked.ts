/*
 * Turns the content of a lesson into questions to be guessed at, once in French and once in
 * English. Each time a player is built from the parsed content and makes its context, grammar and
 * word questions, which are then reduced to option texts and the place of the right one.
 */
import { diceFor } from '@/lib/chance';
import { guessing } from '@/questions/at-build/guesses';
import { playerOf } from '../player/questions/alone';

/** All that a lesson can ask, as learners see it, to be guessed at. */
export const lessons = guessing((content, address) =>
  ['fr', 'en'].flatMap((locale) => {
    const player = playerOf(JSON.parse(content), { locale, dice: diceFor('lesson', address) });
    const { words, grammar } = player.lesson;
    const { items } = player.buildCtxItems({ tcloze: 99, lyric: 99 });
    const asked = [
      ...items,
      ...grammar.map((point) => player.grammarQ(point)),
      ...(['sens', 'pinyin', 'char'] as const).flatMap((type) =>
        words.map((word) => player.wordQ(word, type)),
      ),
    ];
    // A missing question, or one without options, gives an empty list and so drops out.
    return asked.flatMap((question) =>
      question?.opts.length
        ? {
            kind: `lessons for ${locale}, ${question.type}`,
            options: question.opts.map(({ t }) => t),
            right: [question.opts.findIndex(({ ok }) => ok)],
            isMixed: true,
          }
        : [],
    );
  }),
);
