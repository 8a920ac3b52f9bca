/** Several clauses in one sentence, and how Chinese joins them. */
import { around, nothingElse } from './around';
import { type Before, type Clause, clause, inOne, isBe } from './clause';
import { type Deed, deedIn, isShort } from './deed';
import { order } from './order';
import { formsOf } from './patterns';
import { qualities } from './qualities';
import { asking, question } from './question';
import { things } from './things';
import { toldOf } from './told';
import { remember, type Text } from './words';

/**
 * The pattern is tested against the words from the joint on, with a space after the last; put gets
 * both clauses in the order in which they were said and may turn them round.
 */
type Join = [start: RegExp, put: (one: string, other: string) => string];

/** 看照片的时候, whatever was over by then. */
const timeless = (told: string) =>
  told
    .replace(/^(.{0,8}?)(?:当时|以前)(?=.)/, '$1')
    .replace(/了$/, '')
    .replace(/^在(?=下[雨雪])/, '')
    .replace(/^([我你他她]?们?.)了(?=[^，]+$)/, '$1');

/**
 * Kept apart because withOther also uses its comma where no joining word was found.
 */
const and: Join = [/^(?:and|et|,) /, (one, other) => `${one}，${other}`];
/**
 * The first pattern that fits wins, so longer ones stand above the short ones they begin with:
 * “and then” before “and”, and “so we can”, which becomes 这样我们就能, before the plain “so”.
 */
const joins: Join[] = [
  [
    /^(?:and then|then|puis|et puis|ensuite|et ensuite|et apres|and after that) /,
    (one, other) => `${one}，然后${other}`,
  ],
  [/^(?:but|mais) /, (one, other) => `${one}，但是${other}`],
  [/^(?:because|parce que|car|vu que) /, (one, other) => `${one}，因为${other}`],
  [
    /^(?:so that|so) (?=\w+ can (?!not))/,
    (one, other) => `${one}，这样${other.replace(/^(我们|他们|[我你他她])?(能|会)/, '$1就$2')}`,
  ],
  [/^(?:and so|so that|so|donc|alors|et donc) /, (one, other) => `${one}，所以${other}`],
  [/^(?:when|quand|lorsque) /, (one, other) => `${timeless(other)}的时候，${one}`],
  [/^(?:if|si) /, (one, other) => `如果${timeless(other)}，${one}`],
  [/^(?:before|avant que) /, (one, other) => `${timeless(other)}以前，${one}`],
  [/^(?:after|apres que|since|depuis que) /, (one, other) => `${timeless(other)}以后，${one}`],
  and,
];
/** These may open a sentence: “When I'm tired, I sleep.” */
const opening: Join[] = [
  [/^(?:when|quand|lorsque) /, (one, other) => `${timeless(one)}的时候，${other}`],
  [/^(?:if|si) /, (one, other) => `如果${timeless(one)}，${other}`],
  [/^(?:because|since|parce que|comme) /, (one, other) => `因为${one}，所以${other}`],
  [/^(?:after|apres que) /, (one, other) => `${timeless(one)}以后，${other}`],
  [/^(?:before|avant que) /, (one, other) => `${timeless(one)}以前，${other}`],
];
/**
 * Counts the words of a matched start, to cut as many from the list: “in order to ” is 3, an empty
 * match 0.
 */
const lengthOf = (start: string) => start.trim().split(' ').filter(Boolean).length;

/** A place where a sentence may be parted, the words before and after it. */
type Part = { before: string[]; after: string[]; rest: string; isComma: boolean; text: Text; last?: Before };
/**
 * A part whose front has been read: first is its clause, and put writes a clause out without its
 * subject where the sentence before had the same one.
 */
type Parted = Part & { first: Clause; put: (one: Clause) => string };

const wordsAfter = ({ after, rest }: Part, start: RegExp): string[] | undefined => {
  // An empty match is still a match and gives back the whole of after; undefined means that the
  // start isn't there. Words seen in a lookahead aren't cut off.
  const found = rest.match(start)?.[0];
  return found === undefined ? undefined : after.slice(lengthOf(found));
};

/** “I ran before going to work”: when it happened is told before what. */
function atItsTime(part: Part): Clause | undefined {
  const { before, text, last } = part;
  // “Après que” has a clause of its own behind it and is left to the joins.
  const start = /^(?:before|after|avant de|apres) (?!que )/;
  const words = wordsAfter(part, start);
  const done = words && deedIn(words, text);
  const when = done && timeless(toldOf(done) ?? '');
  if (!when) return undefined;
  const side = /^(?:before|avant)/.test(part.rest) ? '以前' : '以后';
  // The deed with 以前 or 以后 goes in as the time of the main clause, so clause itself finds the
  // place for it.
  return clause(before, text, { ...nothingElse, when: [when + side] }, last);
}

/** “I cut my finger while cooking”, « en cuisinant » */
function meanwhile(part: Part): [Clause, Deed] | undefined {
  const words = wordsAfter(part, /^(?:while|when|en) (?=\w+(?:ing|ant)\b)/);
  const done = words && deedIn(words, part.text, undefined, true);
  const main = done && clause(part.before, part.text, nothingElse, part.last);
  // The main clause comes first in the pair, though joinedAt writes the deed before it, with 的时候.
  return main && [main, done];
}

/**
 * What “for” may give as a reason: one of these words, with up to four signs before it. Another
 * thing after “for” gives no event, and the words are then tried as a deed.
 */
const reasons = /^(?:.{0,4}(?:婚礼|考试|聚会|工作|面试|比赛|孩子|健康|女儿|儿子))$/;
/** Of these, nobody tells why. */
const aimless = /^(?:很|真|太|不|是|在(?![学找攒练])|没|有|准备好|对不起)|^(?:问|告诉|让|叫)|^.{1,4}了$/;

/** “I went to the shop to buy bread”, “it's too hot to sleep” */
function withPurpose(part: Parted): string | undefined {
  const words = wordsAfter(part, /^(?:in order to|to|for|pour|afin de) /);
  if (!words) return undefined;
  const { first, text } = part;
  // A first clause that already asks something gets no purpose.
  if (/什么|怎么|几|多[少久]|哪/.test(first.told)) return undefined;
  const isFor = /^(?:for|pour) /.test(part.rest);
  const event = !isFor
    ? undefined
    : things(words, text).find(({ value, rest }) => !rest.length && reasons.test(value.zh));
  const done = event ? undefined : deedIn(words, text);
  const why = event?.value.bare ?? (done && toldOf(done));
  if (!why) return undefined;
  // “Too hot to sleep” turns the purpose into what can't be done: 睡不着 for sleeping, 不能 before
  // another deed. This has to come before the aimless test, which turns down what begins with 太.
  if (/^(?:天气)?太.+了$/.test(first.told))
    return `${inOne(first)}，${why === '睡觉' ? '睡不着' : `不能${why}`}`;
  if (aimless.test(first.told)) return undefined;
  // After going or coming somewhere the purpose simply follows: 去了商店 and 买面包 make 去了商店买面包.
  // Otherwise it goes in front with 为了. With 学 or 想 in the clause, the 去 or 来 doesn't count.
  const isOnTheWay = /[去来回到]了?[^，]+$/.test(first.told) && !/学|想/.test(first.told);
  return isOnTheWay ? inOne(first) + why : `为了${why}，${inOne(first)}`;
}

/** “I have a friend who lives in Paris” is 我有一个朋友住在巴黎. */
function withWho(part: Parted): string | undefined {
  const words = wordsAfter(part, /^(?:who|qui|that) /);
  if (!words || !/^(?:以前)?有/.test(part.first.told)) return undefined;
  const more = clause(words, part.text, nothingElse, { who: '他', be: false });
  return more?.who === '他' ? part.put(part.first) + more.told : undefined;
}

/** “Sunny but cold” */
function alsoSo(part: Parted): string | undefined {
  // Meant for weather, which has no subject: the first clause must name nobody and speak of the
  // day, heat, cold or rain.
  const { first, text, rest } = part;
  const words =
    first.who || !/天|热|冷|雨/.test(first.told) ? undefined : wordsAfter(part, /^(?:but|and|mais|et) /);
  for (const { value, rest: after } of words ? qualities(words, text) : []) {
    // “… and too cold in winter”
    const more = around(after, text);
    // What is left after the quality may tell a time and nothing more; a place, a manner or a span
    // would be lost, so such a reading is passed over.
    const isPlain = more && !more.scene.length && !more.how.length && !more.span;
    const how = isPlain && more.when.join('') + value.told.replace('^', '');
    if (how) return `${part.put(first)}，${/^[bm]/.test(rest) ? '但是' : ''}${how}`;
  }
  return undefined;
}

/** “We have three sons and no daughters”, “I like tea but not coffee” */
function butNot(part: Parted): string | undefined {
  const { first, text, put } = part;
  const isChild = /[儿孩]子/.test(first.told);
  // Having one thing and not another needs a first clause with 有, because 没有 is put before the
  // second thing.
  const none = /^有/.test(first.told)
    ? wordsAfter(part, /^(?:and|et|but|mais) (?:not any|no|pas de) /)
    : undefined;
  const missing =
    none && things(none, text).find((one) => !one.rest.length && (!isChild || one.value.kinds.includes('k')));
  if (missing) return `${put(first)}，没有${missing.value.bare}`;
  // The degree stays outside the group: from 非常喜欢喝茶 the taste is 喜欢喝, so coffee gets 但是不喜欢喝咖啡,
  // without 非常.
  const taste = first.told.match(/^(?:非常|很|真的)?(喜欢[吃喝]?)/)?.[1];
  const other = taste ? wordsAfter(part, /^(?:but|mais) (?:not|pas) /) : undefined;
  const disliked = other && things(other, text).find((one) => !one.rest.length);
  return disliked && `${put(first)}，但是不${taste}${disliked.value.zh}`;
}

/** People run on: “I don't understand can you say it again”. */
const runsOn = /^(?:i|je|tu|on|vous|can you|could you|do you|can i|tu peux|he|she|il|elle|we|they|ce est) /;

/** Whether it ends in a thing that somebody has or got, and in nobody. */
const hasThing = (told: string): boolean =>
  /(?:买|卖|换|找|有|用|做|穿|点|订|丢|修|收到|借)[^，]*$/.test(told) &&
  !/(?:人|[儿孩]子|女儿|[哥姐弟妹爸妈爷奶]{2}|朋友|老师|丈夫|妻子|医生|双胞胎|[狗猫马鸟]|宝宝|同事|邻居|老板)$/.test(
    told,
  );

/** Two clauses, each whole. */
function withOther(part: Parted): string | undefined {
  const { first, rest, text, before, isComma, put } = part;
  // At a bare comma or in a run-on no pattern fits; the empty one then cuts nothing off, and the
  // clauses are joined by a comma.
  const [start, join] = joins.find(([pattern]) => pattern.test(rest)) ?? [/^/, and[1]];
  const isSame = /^(?:and|but|et|mais) /.test(rest) && before.some((word) => isBe.test(word));
  // Hands the subject on, so that “and sleeps” can be read without one. A first part that names
  // nobody, such as an order, hands on nothing.
  const next = first.who ? { who: first.who, be: isSame } : undefined;
  const words = (wordsAfter(part, start) ?? []).map((word, i, all) => {
    // « Ma maison est vieille mais je l’aime »: no person.
    const isIt = first.isThing && /^l[ea]$/.test(word);
    // « J’ai un canapé mais il est grand »
    if (i === 0 && /^(?:il|elle)$/.test(word) && hasThing(first.told)) return 'ca';
    return isIt && /^(?:je|tu|on|nous|vous|ils?|elles?|ne)$/.test(all[i - 1] ?? '') ? '@it' : word;
  });
  // Between other clauses an order isn't tried, even when neither a statement nor a question can
  // be read.
  const mayOrder = isComma || /^(?:if|si|because|parce que) /.test(rest);
  const other =
    statement(words, text, next) ??
    (text.asks ? question(words, text) : undefined) ??
    (mayOrder ? order(words, text) : undefined);
  // “I have two cats and they…”
  const isOfAnimals = /[只头条匹](?:\p{Script=Han}色的)?.{1,2}$/u.test(first.told);
  // 两只猫 ends in a measure word for animals and its noun, so “they” at the start of the second
  // clause becomes 它们.
  return other && join(put(first), isOfAnimals ? other.replace(/^他们/, '它们') : other);
}

function joinedAt(part: Part): string | undefined {
  const { before, rest, isComma, text, last } = part;
  // The subject is left out where the clause before was about the same one.
  const put = (one: Clause) => (last?.who === one.who ? one.told : inOne(one));
  const timed = atItsTime(part);
  if (timed) return put(timed);
  const during = meanwhile(part);
  if (during) return `${toldOf(during[1])}的时候，${put(during[0])}`;
  // “Everything I learned” is one thing.
  const endsInThing = [1, 2, 3].some((length) => {
    // Looks at the last one, two and three words: if they begin with an article or the like and
    // make up a thing, the pronoun behind them belongs to that thing.
    const end = before.slice(-length);
    return (
      /^(?:the|all|tout|l[ea]s?|every\w+|what)$/.test(end[0]!) &&
      things(end, text).some((one) => !one.rest.length)
    );
  });
  // Without a joining word or a comma, a new sentence is assumed only after three words or more
  // and before a pronoun, or the like, that can open one.
  const mayRunOn = before.length > 2 && !isComma && !endsInThing && runsOn.test(rest);
  const isJoined = isComma || mayRunOn || joins.some(([start]) => start.test(rest));
  const isMore = /^(?:to|for|in order to|pour|afin de|who|qui|that) /.test(rest);
  if (!isJoined && !isMore) return undefined;
  const said = clause(before, text, nothingElse, last);
  // A question or an order may stand first only at the very start, where there is no clause
  // before.
  const other =
    said || last ? undefined : ((text.asks ? question(before, text) : undefined) ?? order(before, text));
  // The empty who keeps withOther from lending a subject to the next clause.
  const first = said ?? (other ? { who: '', told: other } : undefined);
  if (!first) return undefined;
  const parted = { ...part, first, put };
  // Purpose and “who” go first, since they need no joining word; the other readings are for parts
  // that are joined.
  return (
    withPurpose(parted) ??
    withWho(parted) ??
    (isJoined ? (alsoSo(parted) ?? butNot(parted) ?? withOther(parted)) : undefined)
  );
}

function opened(words: string[], text: Text): string | undefined {
  const said = `${words.join(' ')} `;
  for (const [start, join] of opening) {
    const length = lengthOf(said.match(start)?.[0] ?? '');
    // The opening clause gets at least two words and grows by one until both halves can be read.
    // With “when i am tired , i sleep” that happens at the comma, which is skipped.
    for (let at = length + 2; length && at < words.length - 1; at++) {
      const first = clause(words.slice(length, at), text);
      const other = first && statement(words.slice(words[at] === ',' ? at + 1 : at), text);
      if (other) return join(inOne(first), other);
    }
  }
  return undefined;
}

/** A whole sentence that tells something; whoever the one before was about isn't named again. */
export function statement(words: string[], text: Text, last?: Before): string | undefined {
  // The key names both fields of last, because the same words read differently after another
  // subject.
  return remember(text, `statement ${last?.who} ${last?.be}`, words, () => {
    const single = clause(words, text, nothingElse, last);
    if (single) return last?.who === single.who ? single.told : inOne(single);
    const whole = opened(words, text);
    if (whole) return whole;
    // With a subject at hand one word may be a clause; without one it takes two. The earliest
    // place where both sides can be read wins, and what lies behind it comes back here with fewer
    // words, so this ends.
    for (let at = last ? 1 : 2; at < words.length; at++) {
      const isComma = words[at] === ',';
      const after = words.slice(isComma ? at + 1 : at);
      const part = { before: words.slice(0, at), after, rest: `${after.join(' ')} `, isComma, text };
      const all = joinedAt(last ? { ...part, last } : part);
      if (all) return all;
    }
    return undefined;
  });
}

/** What stands after “I think that” and “I don't know”. */
export function tell(words: string[], text: Text): string | undefined {
  if (!asking.test(words.join(' '))) return statement(words, text);
  // “What to bring”, « quoi apporter »
  const [first = '', next = '', ...others] = words;
  const isTo = next === 'to';
  const [verb = '', ...after] = isTo ? others : [next, ...others];
  const infinitive = [verb, ...after].find((word) => !isShort(word)) ?? '';
  // English shows the infinitive by “to”, French by the verb's own form, past the short words
  // before it.
  const isBare =
    isTo || (text.language === 'fr' && formsOf(infinitive, 'fr').some(({ tense }) => tense === 'bare'));
  // The question word is tried right behind the verb, then at the end: “how to cook rice” gives
  // cook, how, rice and then cook, rice, how.
  const done = isBare
    ? (deedIn([verb, first === 'what' ? '@what' : first, ...after], text) ??
      deedIn([verb, ...after, first], text))
    : undefined;
  const zh = done && toldOf(done);
  // If no deed comes of it, the words are still read as a full question.
  return zh ? `该${zh}` : question(words, text);
}
