/** What the teacher says to something that was told or asked, before she goes on. */
import { knowledge } from '../knowledge';
import { placeOf } from '../likeness';
import { isWord, signsOf } from '../likeness/signs';
import { any, type Line, type Memory, type Reply, type Talk } from '../talk';
import { type Answer, choose, comforts, enough, hurts, keyOfReply } from './choose';
import { type Found, find } from './find';
import { askName, keyOf, leadTo, type Next, nextQuestion, sameQuestion, worded } from './next';
import { asks, nameIn, type Said } from './said';
import { type Question, questionNamed } from './talks';

/** The question that waits for its answer. */
export type State = { asked?: string };

export const unknown: Line[] = [
  [
    '这个我不知道。你怎么想？',
    'Ça, je ne le sais pas. Tu en penses quoi, toi ?',
    'I don’t know. What do you think?',
  ],
  [
    '好问题，可是我答不好。说说你的看法吧！',
    'Bonne question, mais je n’ai pas de bonne réponse. Dis-moi ce que tu en penses !',
    'Good question, but I haven’t got a good answer. Tell me what you think!',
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

/** Thanks and a “yes” say least in a message that tells more. */
const little = 2;
const isLittle = ({ text, language }: Said) => [...signsOf(text, language)].filter(isWord).length <= little;
/** Whoever has so much to tell goes on alone. */
const much = 25;
const isMuch = ({ text, language }: Said) => signsOf(text, language).size > much;

/** What comes after a “but” is what one wants to tell. */
const but = /^.+?(?:[，,]\s*(?:但是?|可是|不过)|,?\s(?:mais|but)\s)\s*/isu;
function withoutBefore(one: Said): Said {
  const rest = { ...one, text: one.text.replace(but, '') };
  return isLittle(rest) ? one : rest;
}

/** What is told: each sentence, and all together. */
function partsOf(told: Said[]): Said[] {
  const telling = told.filter((one) => !isLittle(one)).map(withoutBefore);
  const hurting = telling.filter(hurts);
  const all = hurting.length ? hurting : telling.length ? telling : told;
  const together = { ...all[0]!, text: all.map(({ text }) => text).join(' ') };
  return all.length > 1 ? [together, ...all] : all;
}

/** 你呢？ asks what she has asked. */
const asksBack = /^(?:那|，)*你(?:觉得)?呢[？?]?$|^(?:et|and) (?:toi|you|vous)\s*\?+$|^n[iǐ] ne\b/i;
const askedIn = (said: Said[], waiting?: Question): Said[] =>
  said
    .filter(({ asks }) => asks)
    .map((one) =>
      asksBack.test(one.text) && waiting ? { ...one, text: waiting.ask[0], language: 'zh' } : one,
    );

/** 我们打算去两个星期，你建议我们去哪些城市？ asks in its last clause. */
function withClause(asked: Said): Said[] {
  const clause = asked.text.match(/[,，;；]\s*([^,，;；]+)$/)?.[1];
  const alone = { ...asked, text: clause ?? '' };
  if (!clause || isLittle(alone) || !asks(clause, asked.language)) return [asked];
  return clause.length * 2 < asked.text.length ? [alone] : [asked, alone];
}

const best = (answers: Answer[]): Answer | undefined => answers.sort((a, b) => b.sure - a.sure)[0];

/** So like one another are messages on one subject, those that tell about the same, and those that tell just the same. */
const [akin, near, same] = [0.5, 0.65, 0.82];
/** The questions that need no asking any more. */
const answeredBy = (found: Found[], least: number): string[] =>
  found.flatMap(({ exchange: { to }, alike }) => (typeof to !== 'string' && alike > least ? keyOf(to) : []));

/** What the replies to all near messages lead to, first what most of them do. */
function leadsOf(found: Found[]): string[] {
  const votes = new Map<string, number>();
  for (const { exchange, alike } of found)
    if (exchange.next && alike > akin)
      votes.set(exchange.next, (votes.get(exchange.next) ?? 0) + (alike - akin) ** 2);
  return [...votes].sort(([, a], [, b]) => b - a).map(([question]) => question);
}

const place = ({ text, language }: Said) => placeOf(text, language);

/** Nobody is invited twice in a row. */
const isInvited = ({ last }: Memory) => !!last?.lines.some(([zh]) => goOn.some(([one]) => one === zh));

/** What she asks after her reply, if anything. */
function askOn(
  next: Next,
  lines: Line[],
  leads: string[],
  parts: Said[],
  memory: Memory,
): Next | 'more' | undefined {
  const isLed = next.question.ask[0] === leads[0];
  if (isLed || (next.isNear && !lines.some(comforts))) return next;
  if (lines.some(comforts) || (lines.length && parts.some(isMuch))) return undefined;
  return lines.length || isInvited(memory) || parts.every(isLittle) ? next : 'more';
}

/** `answered`: something that was asked beside this has its answer already. */
export function respond(talk: Talk, said: Said[], state?: State, answered = false): Reply<State> {
  const { memory } = talk;
  // The screen greets with it.
  const waiting = questionNamed(state?.asked ?? (memory.name ? undefined : askName));
  const questions = askedIn(said, waiting);
  const answers = questions.map((one) =>
    best(withClause(one).flatMap((part) => choose(part, find(part, waiting), memory, enough.asked) ?? [])),
  );
  const known = questions.flatMap((one, i): Line[] => {
    const line = answers[i]?.line ?? knowledge(one, talk);
    return line ? [line] : [];
  });

  const told = said.filter(({ asks }) => !asks);
  const parts = partsOf(told);
  const found = parts.map((one) => find(one, waiting));
  // Whoever asks wants an answer, and no word on all the rest.
  const isBeside = (answered || questions.length > 0) && !parts.some(hurts);
  const least = isBeside ? enough.beside : enough.told;
  const reaction = best(parts.flatMap((one, i) => choose(one, found[i]!, memory, least, waiting) ?? []));

  const lines = [...(reaction ? [reaction.line] : []), ...known];
  const isUnanswered = questions.length > 0 && !known.length && !answered;
  if (isUnanswered && !(reaction && hurts(reaction.said))) lines.push(any(unknown, talk));
  const used = [reaction, ...answers].flatMap((answer) => answer?.exchange ?? []);
  const all = found.flat();
  const seen = [
    ...(waiting && told.length ? [keyOf(waiting)] : []),
    ...new Set(answeredBy(all, near)),
    ...used.map(keyOfReply),
  ];
  const isName =
    reaction?.exchange.to === questionNamed(askName) && reaction?.exchange.reply[0].includes('{}');
  const name = isName && reaction ? nameIn(reaction.said) : undefined;
  const reply = { lines, seen, name };

  const last = lines.at(-1)?.[0] ?? '';
  if (last.endsWith('你呢？'))
    return { ...reply, state: { asked: sameQuestion(place(questions.at(-1) ?? told[0]!))?.ask[0] } };
  // A question of her own is enough; some replies end what was talked about; and whoever asks may ask on.
  const leads = used.flatMap(({ next }) => next ?? []);
  if (last.endsWith('？') || isUnanswered || ((reaction || known.length || answered) && !leads.length))
    return { ...reply, state: reaction ? {} : { asked: state?.asked } };

  const now = { ...memory, seen: [...memory.seen, ...seen], name: name ?? memory.name };
  // What a reply leads to is rarely told already, however near it lies.
  const next =
    leadTo(leads, { ...now, seen: [...memory.seen, ...answeredBy(all, same)] }) ??
    nextQuestion(now, place(parts[0] ?? questions[0]!), leadsOf(all));
  const asked = askOn(next, lines, leads, parts, memory);
  if (!asked) return { ...reply, state: {} };
  if (asked === 'more') return { ...reply, lines: [any(goOn, talk)], state: {} };
  return {
    ...reply,
    lines: [...lines, worded(asked)],
    hint: asked.question.hint,
    state: { asked: asked.question.ask[0] },
    seen: [...seen, keyOf(asked.question)],
  };
}
