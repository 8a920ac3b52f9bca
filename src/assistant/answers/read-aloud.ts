/*
 * Runs a reading exercise: it gives a sentence of the learner's level, compares what comes back
 * with it character by character, and then goes on, asks again or lets go. The sentence travels as
 * the reply's `state` and comes back to `expects` and `hear`, so nothing is kept in this module.
 * Both the opening and each success go through `next`, which picks a new sentence; a near miss
 * keeps the old one.
 */
import { bare } from '@/lib/text';
import { pinyinOf } from '@/syllabus/base/pinyin';
import { dontKnow, no, skip, yes } from './reading/short';
import { fresh, type Line, type Reply, resembles, subject, type Talk } from './talk';
import { type Model, models } from './translation/sentences';

function next(talk: Talk, lines: Line[] = []): Reply<Model> {
  // `fresh` gets the talk as well as the list, and the id returned in `seen` below records which
  // sentence was given.
  const sentence = fresh(models()[talk.memory.level]!, talk);
  const ask: Line = ['请你读：', 'Lis à voix haute :', 'Read aloud:'];
  return {
    lines: [...lines, ask, [sentence.zh, sentence.fr, sentence.en]],
    hint: sentence.zh,
    state: sentence,
    seen: [sentence.id],
  };
}

/** The characters of the sentence that weren't heard, in their order. */
function missed(heard: string, wanted: string): string {
  // A copy to use up, so that each heard character counts once: 妈 heard for 妈妈 leaves one 妈
  // missing. Order isn't compared.
  const left = [...bare(heard)];
  return [...bare(wanted)]
    .filter((sign) => {
      const at = left.indexOf(sign);
      // Without the test, `splice(-1, 1)` would take away the last heard character whenever one is
      // missing.
      if (at >= 0) left.splice(at, 1);
      return at < 0;
    })
    .join('');
}

/** The teacher gives a sentence, and the learner says or writes it. */
export const readAloud = subject<Model>({
  asked: /给我?(?:一|几)?[个句]?.{0,3}句子|我(?:来|想)?读(?:一)?[个句]|练.{0,3}(?:发音|口语|听力|朗读)/,
  askedAbroad: /\b(?:give me|read) (?:a|some) sentences?\b|\b(?:donne|lire)[^.]{0,6} (?:une|des) phrases?\b/,
  open: (talk) => next(talk),
  expects: (sentence, said) => resembles(said, sentence.zh),
  hear(talk, sentence) {
    const { zh } = talk.heard;
    // Commands come before the comparison, or a plain “yes” would be measured against the
    // sentence.
    if (skip.test(zh) || yes.test(zh)) return next(talk);
    if (no.test(zh))
      return { lines: [['好，不读了。', 'D’accord, on arrête.', 'All right, we’ll stop.']], goOn: true };
    if (!zh || dontKnow.test(zh)) return undefined;
    const rest = missed(zh, sentence.zh);
    // With 6 characters wanted, 3 missing still bring another try; 4 missing, or more than 12
    // said, give undefined.
    const wanted = bare(sentence.zh).length;
    if (!rest)
      return next(talk, [
        ['对，每个字都听到了。', 'Oui, j’ai entendu chaque mot.', 'Yes, I heard every word.'],
      ]);
    // Something else altogether was said.
    if (rest.length > wanted / 2 || bare(zh).length > wanted * 2) return undefined;
    const pinyin = pinyinOf(rest, sentence.level);
    return {
      lines: [
        [
          `「${rest}」没听清楚（${pinyin}）。再读一次：`,
          `Je n’ai pas bien entendu « ${rest} » (${pinyin}). Encore une fois :`,
          `I didn’t catch “${rest}” (${pinyin}). Once more:`,
        ],
        [sentence.zh, sentence.fr, sentence.en],
      ],
      hint: sentence.zh,
      state: sentence,
    };
  },
});
