/** What the teacher says to something that was told or asked, before she goes on. */
import { hasChinese } from '@/lib/text';
import { knowledge } from '../knowledge';
import { placeOf } from '../likeness';
import { isWord, signsOf } from '../likeness/signs';
import { any, type Line, type Reply, type Talk } from '../talk';
import { type Found, find } from './find';
import { askName, keyOf, leadTo, nextQuestion, sameQuestion, worded } from './next';
import { nameIn, type Said } from './said';
import { type Exchange, type Question, questionNamed } from './talks';

/** The question that waits for its answer. */
export type State = { asked?: string };

/** How sure it has to be that a reply fits. */
const enough = { told: 0.4, beside: 0.6, asked: 0.4, urgent: 0.5 };
/** Nobody who isn't in danger is sent to a doctor. */
const isUrgent = ({ reply }: Exchange) => /\b112\b/.test(reply[1]);

export const unknown: Line[] = [
  [
    '这个我不知道。你怎么想？',
    'Ça, je ne le sais pas. Tu en penses quoi, toi ?',
    'I don’t know. What do you think?',
  ],
  [
    '这个我还没学会。问问「Korva AI」吧。',
    'Ça, je ne l’ai pas encore appris. Demande à « Korva AI ».',
    'I haven’t learnt that yet. Try asking “Korva AI”.',
  ],
  [
    '我没看懂你的问题，换个说法好吗？',
    'Je n’ai pas bien saisi ta question, tu peux la tourner autrement ?',
    'I didn’t quite get your question. Could you put it another way?',
  ],
];

const goOn: Line[] = [
  ['再多说一点儿吧，我在听。', 'Raconte-moi encore, je t’écoute.', 'Tell me more, I’m listening.'],
  ['后来呢？', 'Et ensuite ?', 'And then?'],
  ['是吗？为什么？', 'Ah bon ? Pourquoi ?', 'Really? Why’s that?'],
];
const comforts = /难过|抱歉|伤心|不容易|心里|很疼|陪你|陪着你/;

const keyOfReply = ({ reply }: Exchange) => `said:${reply[0]}`;

/** A reply that takes up a name needs one. */
function named({ reply, isChineseName }: Exchange, said: Said): Line | undefined {
  if (!reply[0].includes('{}')) return reply;
  const name = nameIn(said);
  // Whoever says “Gareth” has told no Chinese name.
  if (isChineseName && name && !hasChinese(name)) return undefined;
  return name ? (reply.map((part) => part.replaceAll('{}', name)) as unknown as Line) : undefined;
}

const people =
  /[他她]|儿子|女儿|孩子|妈|爸|爷|奶奶|哥|姐|弟|妹|先生|太太|丈夫|妻子|\b(?:son|daughter|kids?|mum|mom|dad|husband|wife|brother|sister|fils|fille|enfants?|mari|femme|m[eè]re|p[eè]re|fr[eè]re|s[oœ]e?ur)\b/i;
/** 祝它生日快乐 is said to no son. */
const isOfAnimal = ({ reply }: Exchange, { text }: Said) => /它/.test(reply[0]) && people.test(text);

type Answer = { exchange: Exchange; line: Line; said: Said; sure: number };

/** Whoever is going to marry needs no word about those who have gone. */
const consolesNobody = ({ to, reply }: Exchange, { text }: Said) =>
  typeof to === 'string' && /走了，|去世|难过|抱歉/.test(reply[0]) && !grave.test(text);

/** The best of the replies that were found for something, and none that was given lately where another is nearly as good. */
function answerTo(
  said: Said,
  found: Found[],
  { memory: { seen } }: Talk,
  least: number,
  waiting?: Question,
): Answer | undefined {
  const [best] = found
    .flatMap(({ exchange, sure }): Answer | [] => {
      const line = named(exchange, said);
      const needed = exchange.to === waiting ? enough.told : least;
      const isEnough = sure > (isUrgent(exchange) ? enough.urgent : needed);
      return line && isEnough && !isOfAnimal(exchange, said) && !consolesNobody(exchange, said)
        ? { exchange, line, said, sure: sure - (seen.includes(keyOfReply(exchange)) ? 0.2 : 0) }
        : [];
    })
    .sort((a, b) => b.sure - a.sure);
  return best;
}

const together = (all: Said[]): Said => ({ ...all[0]!, text: all.map(({ text }) => text).join(' ') });

/** 你呢？ asks what she has asked. */
const asksBack = /^(?:那|，)*你(?:觉得)?呢[？?]?$|^(?:et|and) (?:toi|you|vous)\s*\?+$|^n[iǐ] ne\b/i;

/** So like one another are two messages that tell about the same, and two that tell just the same. */
const [near, same] = [0.65, 0.82];
/** The questions that need no asking any more. */
const answeredBy = (found: Found[][], least: number): string[] => [
  ...new Set(
    found
      .flat()
      .flatMap(({ exchange: { to }, alike }) => (typeof to !== 'string' && alike > least ? keyOf(to) : [])),
  ),
];

/** What the replies to all near messages lead to, first what most of them do. */
function leadsOf(found: Found[][]): string[] {
  const votes = new Map<string, number>();
  for (const { exchange, alike } of found.flat())
    if (exchange.next && alike > 0.5)
      votes.set(exchange.next, (votes.get(exchange.next) ?? 0) + (alike - 0.5) ** 2);
  return [...votes].sort(([, a], [, b]) => b - a).map(([question]) => question);
}

/** Thanks and a “yes” say least in a message that tells more. */
const [little, many] = [2, 25];
const isLittle = ({ text, language }: Said) => [...signsOf(text, language)].filter(isWord).length <= little;

/** What hurts or worries counts more than all else that is told. */
const grave =
  /病|疼|担心|害怕|难过|哭|死|去世|离婚|分手|丢了|偷|孤单|\b(?:sick|ill|dead|died|passed away|scared|worried|sad|cry(?:ing)?|cried|hospital|hurts?|lonely|divorced?|malades?|morte?s?|d[ée]c[ée]d\w*|peur|inqui[eè]te?|tristes?|pleur\w*|h[oô]pital|divorc\w*)\b/i;

/** What is told: each sentence, and all together. */
function partsOf(told: Said[]): Said[] {
  const telling = told.filter((one) => !isLittle(one));
  const hurting = telling.filter(({ text }) => grave.test(text));
  const all = hurting.length ? hurting : telling.length ? telling : told;
  return all.length > 1 ? [together(all), ...all] : all;
}

/** `answered`: something that was asked beside this has its answer already. */
export function respond(talk: Talk, said: Said[], state?: State, answered = false): Reply<State> {
  const { memory } = talk;
  // The screen greets with it.
  const waiting = questionNamed(state?.asked ?? (memory.name ? undefined : askName));
  const told = said.filter(({ asks }) => !asks);
  const questions = said
    .filter(({ asks }) => asks)
    .map(
      (one): Said =>
        asksBack.test(one.text) && waiting ? { ...one, text: waiting.ask[0], language: 'zh' } : one,
    );
  const answers = questions.map((one) => answerTo(one, find(one, waiting), talk, enough.asked));
  const known = questions.flatMap((one, i): Line[] => {
    const line = answers[i]?.line ?? knowledge(one, talk);
    return line ? [line] : [];
  });

  const parts = partsOf(told);
  const found = parts.map((one) => find(one, waiting));
  // Whoever asks wants an answer, and no word on all the rest.
  const least = answered || questions.length ? enough.beside : enough.told;
  const [reaction] = parts
    .flatMap((one, i) => answerTo(one, found[i]!, talk, least, waiting) ?? [])
    .sort((a, b) => b.sure - a.sure);
  const lines = [
    ...(reaction ? [reaction.line] : []),
    ...known,
    ...(questions.length && !known.length && !answered ? [any(unknown, talk)] : []),
  ];

  const used = [reaction, ...answers].flatMap((answer) => answer?.exchange ?? []);
  const isName =
    reaction?.exchange.to === questionNamed(askName) && reaction.exchange.reply[0].includes('{}');
  const name = isName ? nameIn(reaction.said) : undefined;
  const seen = [
    ...(waiting && told.length ? [keyOf(waiting)] : []),
    ...answeredBy(found, near),
    ...used.map(keyOfReply),
  ];
  const reply = { lines, seen, name };
  const place = ({ text, language }: Said) => placeOf(text, language);
  const last = lines.at(-1)?.[0] ?? '';
  if (last.endsWith('你呢？'))
    return { ...reply, state: { asked: sameQuestion(place(questions.at(-1) ?? told[0]!))?.ask[0] } };
  // A question of her own is enough; some replies end what was talked about; and whoever asks may ask on.
  const leads = used.flatMap(({ next }) => next ?? []);
  const isDone = (reaction || known.length || answered) && !leads.length;
  if (last.endsWith('？') || isDone) return { ...reply, state: reaction ? {} : { asked: state?.asked } };
  const now = { ...memory, seen: [...memory.seen, ...seen], name: name ?? memory.name };
  // What a reply leads to is rarely told already, however near it lies.
  const next =
    leadTo(leads, { ...now, seen: [...memory.seen, ...answeredBy(found, same)] }) ??
    nextQuestion(now, place(parts[0] ?? questions[0]!), leadsOf(found));
  // After a comforting word nothing else is asked, and whoever has told something that she has no word for may go on.
  if (reaction && comforts.test(reaction.line[0]) && next.question.ask[0] !== leads[0])
    return { ...reply, state: {} };
  // Whoever has much to tell goes on alone.
  const isTalkative = parts.some(({ text, language }) => signsOf(text, language).size > many);
  if (lines.length && !next.isNear && isTalkative) return { ...reply, state: {} };
  const invited = memory.last?.lines.some(([zh]) => goOn.some(([one]) => one === zh));
  if (!lines.length && !next.isNear && !invited && !parts.every(isLittle))
    return { ...reply, lines: [any(goOn, talk)], state: {} };
  return {
    ...reply,
    lines: [...lines, worded(next)],
    hint: next.question.hint,
    state: { asked: next.question.ask[0] },
    seen: [...seen, keyOf(next.question)],
  };
}
