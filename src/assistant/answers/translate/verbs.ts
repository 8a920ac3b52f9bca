/** The verb of a clause with what belongs to it: “has not yet been working” is work. */
import { type Around, nothingElse, together } from './around';
import { afterVerb, isShort, leading } from './deed';
import { formsOf } from './patterns';
import type { Say } from './told';
import type { Text } from './words';

type Group = { verb: string; rest: string[]; say: Say; around: Around };

/** These have être in the past. */
const goes =
  /^(?:aller|venir|revenir|partir|arriver|rentrer|entrer|sortir|monter|descendre|rester|naitre|tomber|retourner|mourir|devenir|passer)$/;

/**
 * Yields competing readings of one clause, not a single answer: the caller gets a flat list and
 * must choose. The words are read once or twice, with the adverbs after the verb either left in
 * place or taken off.
 */
export function groups(words: string[], text: Text, who: string): Group[] {
  const lead = leading(words, text);
  const [first = '', ...after] = lead.rest;
  // What follows the verb: after “ne” or “never” the verb itself is still in the list and has to
  // go first.
  const start = first === 'ne' || first === 'never' ? after.slice(1) : after;
  // “Cooks really good noodles” has its adverb elsewhere.
  const ways = leading(start, text).rest === start ? [true] : [false, true];
  // The comparison above is by identity, so it relies on leading handing back the very same array
  // when it takes nothing off. Only then is a single pass enough.
  return ways.flatMap((skips) => groupsIn(words, text, who, skips));
}

/** « J’ai mal dormi » */
const manner = /^(?:rien|tout|trop|bien|mal|beaucoup|assez|peu|vite|tres)$/;

function groupsIn(words: string[], text: Text, who: string, skips: boolean): Group[] {
  const { language } = text;
  const found: Group[] = [];
  const skip = (rest: string[]) => (skips ? leading(rest, text) : { around: nothingElse, rest });
  const lead = leading(words, text);
  let [first = '', ...after] = lead.rest;
  const before: string[] = [];
  const isNever = first === 'never';
  if (first === 'ne' || isNever) [first = '', ...after] = after;
  // Looked up in all the words, because “ne” is taken off the list before « plus » is judged
  // below.
  const hasNe = words.includes('ne');
  // “Not any more”
  const isOver = /(?: any ?more| any longer)$/.test(words.join(' '));
  // “Anymore” is one word, “any more” and “any longer” are two.
  if (isOver) after = after.slice(0, after.at(-1) === 'anymore' ? -1 : -2);
  // French puts its short pronouns before the verb. They wait in “before” until afterVerb places
  // them, and the last word is never taken, so that something is left to be the verb.
  while (language === 'fr' && isShort(first) && after.length) {
    before.push(first);
    [first = '', ...after] = after;
  }

  // “Not” and adverbs stand after the first verb.
  const start = skip(after);
  const [word = '', following = ''] = start.rest;
  // « Plus » is “no more” or “more”. Without « ne » it negates only by what stands around it: «
  // j’ai plus rien » does, « j’ai plus que toi » is a comparison.
  const isNot =
    /^(?:pas|jamais|not|never)$/.test(word) ||
    (word === 'plus' &&
      (hasNe ||
        formsOf(following, language).some((one) => one.tense === 'bare') ||
        /^(?:|rien|l[ea]s?|m(?:on|a|es)|[ts](?:on|a|es))$/.test(following) ||
        (following === 'de' && /^(?:ai|as|a|avons|avez|ont|mange|bois|fume)/.test(first)) ||
        (/^(?:avoir|ai|as|a)$/.test(first) && !/que/.test(after.join(' ')))));
  const more = isNot ? skip(start.rest.slice(1)) : { around: nothingElse, rest: start.rest };
  const isEver = isNever || /^(?:never|jamais)$/.test(word);
  const not = isNot || isNever;
  let { rest } = more;
  // Gives 0 when no such word leads and -1 when nothing else follows; in both cases the order
  // stays.
  const count = language === 'fr' ? rest.findIndex((one) => !manner.test(one)) : 0;
  // The participle must stand first for the search below: “mal dormi hier” becomes “dormi mal
  // hier”.
  if (count > 0 && formsOf(rest[count]!, 'fr').some(({ tense }) => tense === 'done'))
    rest = [rest[count]!, ...rest.slice(0, count), ...rest.slice(count + 1)];
  const own = together(lead.around, together(start.around, more.around));
  // « Toujours pas » is not yet, and « pas toujours » not always.
  const adverbs =
    isNot && language === 'fr' && start.around.how.includes('总是')
      ? own.how.map((one) => (one === '总是' ? '还' : one))
      : own.how;
  const how = isEver ? [...adverbs, '从来'] : adverbs;

  const add = (verb: string, rest: string[], tense: Say['tense'], perfect = false) => {
    const isLived = /past|ever|since/.test(tense) && (isEver || how.includes('@过'));
    for (const way of language === 'fr' ? afterVerb(before, verb, rest, who) : [{ verb, rest }])
      found.push({
        ...way,
        say: {
          tense: isLived ? 'ever' : tense,
          ...(not && { not }),
          ...(perfect && { perfect }),
          ...((word === 'plus' || isOver) && isNot && { nomore: true }),
        },
        around: { ...own, how: how.filter((one) => one !== '@过') },
      });
  };
  const next = formsOf(rest[0] ?? '', language);
  for (const { verb, tense } of formsOf(first, language)) {
    if (
      /^do(?:ne|ing)$/.test(tense) ||
      (tense === 'bare' && language === 'fr') ||
      (first === 'a' && text.accented.has('a'))
    )
      continue;
    const isBe = /^(?:be|etre)$/.test(verb);
    const isHave = /^(?:have|avoir)$/.test(verb) || first === "'s";
    const isPast = tense === 'past' || tense === 'was';
    // “Did not go” is go in the past: do only lends its tense.
    if (verb === 'do')
      for (const one of next) if (one.tense === 'bare') add(one.verb, rest.slice(1), isPast ? 'past' : 'now');
    // Être makes a past with the verbs of “goes”, and with a pronoun before it, as in « je me suis
    // levé ».
    if (isHave || (isBe && language === 'fr' && (before.length || goes.test(next[0]?.verb ?? ''))))
      for (const one of next)
        if (one.tense === 'done') {
          if (one.verb === 'be' && /^(?:to|there)$/.test(rest[1] ?? '')) add('go', rest.slice(1), 'ever');
          // « J’ai été en Chine »
          else if (one.verb === 'etre' && /^(?:en|a|dans)$/.test(rest[1] ?? ''))
            add('aller', rest.slice(1), 'ever');
          else add(one.verb, rest.slice(1), one.verb === 'be' ? 'since' : 'past', language === 'en');
        }
    if (isHave && rest[0] === 'been')
      for (const one of formsOf(rest[1] ?? '', language))
        if (one.tense === 'doing') add(one.verb, rest.slice(2), 'since');
    if (isBe && language === 'en')
      for (const one of next)
        if (one.tense === 'doing') add(one.verb, rest.slice(1), isPast ? 'going' : 'doing');
    // Even a helping verb is offered as a verb of its own, after the readings where it only helps.
    // Only a negated do is left out, since “do not” merely carries the negation.
    if (verb !== 'do' || !not) add(verb, rest, isPast ? tense : tense === 'future' ? 'will' : 'now');
  }
  return found;
}
