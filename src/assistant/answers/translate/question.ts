/** Questions, read in the order of their answers. */
import { clause, exists, inOne, judged, predicate, subjects } from './clause';
import { formsOf } from './patterns';
import { things } from './things';
import type { Text } from './words';

/**
 * The patterns have no accents, so words must come as read() and wordsOf() leave them.
 */
export const asking =
  /^(?:what|where|when|why|how|who|which|que|quoi|ou|quand|pourquoi|comment|qui|combien|quel|quelle|quels|quelles|a quel|a quelle|avec qui|de ou)\b/;

/** Where what is asked for is told from the rest: “what time”, “does he work”. */
function asked(words: string[]): { asked: string[]; rest: string[] }[] {
  // The question may take one to four words, and at least one must be left for the rest: “what
  // time does he work” is tried as “what” and “time does he work”, then as “what time” and “does
  // he work”. A lone question word gives no way at all. Without a question word nothing is taken
  // off, which makes it a yes-or-no question.
  const ends = asking.test(words.join(' ')) ? [1, 2, 3, 4].filter((end) => end < words.length) : [0];
  return ends.map((end) => {
    const rest = words.slice(end);
    return {
      asked: words
        .slice(0, end)
        .map((word) =>
          word === 'que'
            ? 'quoi'
            : word === 'ou'
              ? '@ou'
              : end === 1 && /^(?:what|when|why|how|where)$/.test(word)
                ? `@${word}`
                : word,
        ),
      rest: /^est ce que /.test(rest.join(' ')) ? rest.slice(3) : rest,
    };
  });
}

/** “What” comes after its verb, and “when” at the end, if that can be read. */
function placesFor(asked: string[], length: number): number[] {
  // With nothing to put in, one place is enough, as each would give the same words.
  if (!asked.length) return [length];
  // There is one more place than there are words, for before the first and after the last. Only
  // the order differs by question word, since question() stops at the first place that can be
  // read.
  const all = Array.from({ length: length + 1 }, (_, at) => at);
  return /^(?:@when|@where|@why|@how|quand|@ou|pourquoi|comment)$/.test(asked.join(' '))
    ? all.reverse()
    : all;
}

const helper = /^(?:do|does|did|is|are|am|was|were|'s|can|could|will|would|should|must|have|has)$/;

/** « Il fait quoi, ton mari ? » */
export function turned(words: string[], text: Text): string[] | undefined {
  if (text.language !== 'fr' || !/^(?:ils?|elles?|ce|ca)$/.test(words[0] ?? '')) return undefined;
  // The search starts at the third word, so that the pronoun and its verb stay together. What
  // follows must be one thing down to the last word. « Il fait quoi, ton mari » becomes « ton mari
  // il fait quoi », without the comma.
  for (let at = 2; at < words.length; at++) {
    const from = words[at] === ',' ? at + 1 : at;
    if (
      /^(?:mon|ma|mes|ton|ta|tes|son|sa|ses|le|la|les|ce|cette|ces|notre|votre)$/.test(words[from] ?? '') &&
      things(words.slice(from), text).some(({ rest }) => !rest.length)
    )
      return [...words.slice(from), ...words.slice(0, at)];
  }
  return undefined;
}

/** “Where does he work?” is he works where. */
export function question(words: string[], text: Text): string | undefined {
  // “Who wants tea?” is asked in the order of its answer.
  const said = words.join(' ');
  // Here the question word is itself the subject. “Who wants tea” qualifies, but “which book do
  // you read” doesn't, as “do you” shows another subject. “Who is coming” is let in by the -ing.
  const isSubject =
    text.language === 'fr'
      ? /^(?:qui|combien de) /.test(said) && !/^qui (?:est|sont|etait) /.test(said)
      : /^(?:who|how many|which|what(?! (?:time|day|date))) /.test(said) &&
        ((!helper.test(words[1]!) &&
          !/ (?:do|does|did|is|are|was|were|can|will|have|has|should) (?:you|i|he|she|we|they|it|your|my|the|this|that|his|her) /.test(
            `${said} `,
          )) ||
          /^\w+ (?:is|'s|are|was) \w+ing\b/.test(said));
  const told = isSubject ? clause(words, text) : undefined;
  if (told) return inOne(told);
  const ways = asked(words);
  for (const { asked, rest } of ways) {
    const [verb = '', ...after] = rest;
    // A French verb must be in a form other than bare or done to open a question.
    const isHelper =
      text.language === 'en'
        ? helper.test(verb)
        : formsOf(verb, 'fr').some(({ tense }) => !/^(?:bare|done)$/.test(tense)) &&
          // « Mets ton manteau » asks nothing.
          (asked.length > 0 || /^(?:je|tu|vous|ils?|elles?|on|nous|ce)$/.test(after[0] ?? ''));
    if (!isHelper) continue;
    const judgement = after[0] === 'it' ? judged(['it', verb, ...after.slice(1)], text) : undefined;
    if (judgement) return judgement;
    if (after[0] === 'there') {
      const place = exists(['there', verb, ...after.slice(1)], text);
      if (place) return place;
    }
    // What is asked for stands where the answer would.
    for (const { value, rest: others } of subjects(after, text).filter(
      (one) => !one.value.any || !/^ha/.test(verb),
    ))
      for (const at of placesFor(asked, others.length)) {
        const told = predicate([verb, ...others.slice(0, at), ...asked, ...others.slice(at)], text, value);
        if (told) return inOne(told);
      }
  }
  for (const { asked, rest } of ways)
    for (let at = 2; at <= rest.length && rest.length < words.length; at++) {
      // This is for questions in the order of a statement, « où il travaille ». At least two words
      // stay in front, for subject and verb. A way that took nothing off is passed over, as it
      // would give back the words that came in.
      const told = clause([...rest.slice(0, at), ...asked, ...rest.slice(at)], text);
      if (told) return inOne(told);
    }
  // sentence() then reads the words as a statement.
  return undefined;
}
