import type { Dice } from '@/lib/chance';
import { isRecord } from '@/lib/device/storage';
import { french } from '@/lib/french';
import type { Locale } from '@/lib/locale';
import { bare, hasChinese, simple } from '@/lib/text';
import type { TeacherOptions } from '../router';
import { prompts, requests } from '../teacher/markup';
import { aside, helpOut, wantsPinyin, withPinyin } from './asides';
import { answerVisitor } from './assistant';
import { isLoneWord, talkOn } from './chat';
import { answersIn, answerTogether } from './chat/together';
import { aboutGrammar } from './grammar';
import { soundsLikeExercise } from './language/question';
import { keepManners } from './manners';
import { correct } from './mistakes';
import { hearAbout } from './pictures';
import { foreignOf, hear } from './reading/hear';
import { follow } from './reading/level';
import { inChinese } from './reading/phrases';
import { sentencesOf, withoutNoise } from './reading/sentences';
import { dontKnow, foreignDontKnow, foreignStop, givesUp, stop } from './reading/short';
import { wordQuestion } from './reading/word-question';
import { type SubjectName, subjects } from './subjects';
import {
  type Foreign,
  type Heard,
  isChatting,
  type Line,
  type Memory,
  type Reply,
  type Subject,
  type Talk,
} from './talk';
import { inExercise, refuses, takesLeave } from './translation/wishes';
import { answerAboutWord } from './words/answer';
import { teachGroup } from './words/groups';

export type LearnerTurn = TeacherOptions & {
  message: string;
  language: Locale;
  /** How many turns a day without an account still has. */
  left?: number;
};

const keptInMind = 400;
/** These show the sentence themselves. */
const judgesItself = new Set<SubjectName>(['translation', 'readAloud', 'words', 'breakDown']);

const readMemory = (stored: object): Memory =>
  isRecord(stored) && Array.isArray(stored['seen']) ? (stored as Memory) : { seen: [], level: 1 };

const stopped: Line = ['好，不练了。', 'D’accord, on arrête.', 'All right, we’ll stop.'];

/** These are meant wherever they stand in a message. */
const anywhere: SubjectName[] = ['goodbye', 'translation', 'levelCheck', 'jokes', 'dialogues', 'readAloud'];

/** What a text asks for by name. */
function calledIn(
  { text, zh }: Heard,
  names = Object.keys(subjects) as SubjectName[],
): SubjectName | undefined {
  // « Comment dit-on je m’ennuie ? » wants no joke.
  const abroad = zh || wordQuestion(text) ? '' : simple(text);
  return names.find((name) => {
    const { asked, askedAbroad }: Subject = subjects[name];
    return asked?.test(zh) || (abroad && askedAbroad?.test(abroad));
  });
}

/** 我累了，不要练习了 */
const stops = ({ zh, text }: Heard) =>
  zh.split('，').some((clause) => stop.test(clause)) || foreignStop.test(text);

/** In an exercise a goodbye or a refusal is one in whatever words. */
const saysGoodbye = (one: Heard, talk: Talk) =>
  calledIn(one, ['goodbye']) || (inExercise(talk) && takesLeave(one));
const ends = (one: Heard, talk: Talk) =>
  saysGoodbye(one, talk) || (!isChatting(talk) && stops(one)) || (inExercise(talk) && refuses(one));

/** 我买了面包。Gotta go, bye!: what was said beside it is answered, too. */
function leave(talk: Talk, sentences: Heard[], waiting?: Subject): Reply {
  const { memory } = talk;
  const answered = sentences.find(({ zh }) => waiting?.expects?.(memory.pending!.state, zh));
  const judged = answered && waiting!.hear!({ ...talk, heard: answered }, memory.pending!.state);
  const goodbye = sentences.findLast((one) => saysGoodbye(one, talk));
  const lines = judged?.lines.slice(0, 1) ?? (isChatting(talk) ? answersIn(talk).lines : []);
  if (goodbye) return { lines: [...lines, ...subjects.goodbye.open({ ...talk, heard: goodbye }).lines] };
  // « Stop ! Comment on dit… ? » wants an answer, too.
  const rest = sentences.filter((one) => one !== answered && !stops(one) && !ends(one, talk));
  if (!rest.length) return { lines: [...lines, stopped], goOn: true };
  const heard = hear(rest.map(({ text }) => text).join(' '), talk.language);
  const free: Talk = { ...talk, heard, memory: { ...memory, pending: undefined } };
  const reply = answerTogether(free) ?? subjects.chat.open(free);
  return { ...reply, lines: [...lines, stopped, ...reply.lines], state: reply.state ?? {}, aside: undefined };
}

/** What learners may ask at any time, and who answers it. */
const questions: [SubjectName, (talk: Talk) => Reply | undefined][] = [
  ['chat', answerTogether],
  ['chat', aside],
  ['chat', aboutGrammar],
  ['words', teachGroup],
  ['words', answerAboutWord],
];

/** Who takes a message: whatever was asked for by name, then what was waited for, then the talk itself. */
function answer(talk: Talk, stage: TeacherOptions['image_stage']): { by: SubjectName; reply: Reply } {
  const { heard, memory, caption } = talk;
  const by = (name: SubjectName, reply: Reply) => ({ by: name, reply });
  if (stage === 'ask') return by('pictures', subjects.pictures.open(talk));

  const pending = memory.pending?.subject as SubjectName | undefined;
  const waiting: Subject | undefined = pending && subjects[pending];
  const continued = () => {
    const reply = waiting?.hear?.(talk, memory.pending!.state);
    return reply && by(pending!, reply);
  };
  const sentences = sentencesOf(heard.text).map((text) => hear(withoutNoise(text), talk.language));
  const isExpected = (one: Heard) => waiting?.expects?.(memory.pending!.state, one.zh);
  const isEnd = (one: Heard) => !isExpected(one) && ends(one, talk);
  const mayEnd = sentences.length > 1 || heard.zh.includes('，') || inExercise(talk);
  // In a dialogue one says goodbye to somebody else.
  if (mayEnd && pending !== 'dialogues' && sentences.some(isEnd))
    return by('chat', leave(talk, sentences, waiting));
  const expected = [heard, ...sentences].some(isExpected) && continued();
  if (expected) return expected;

  const manners = keepManners(talk);
  if (manners) return by('chat', manners);

  if (pending === 'translation' && givesUp.test(heard.text)) return continued()!;
  // “Correct me: wo hen hao” names an exercise, and wants this one sentence.
  const judged = sentences.some(({ text }) => soundsLikeExercise(text, talk)) && answerTogether(talk);
  if (judged) return by('chat', judged);
  const called = calledIn(heard) ?? sentences.map((one) => calledIn(one, anywhere)).find(Boolean);
  // 不要练习！ names an exercise, and wants none.
  if (called === 'translation' && sentences.some(stops)) return by('chat', { lines: [stopped], goOn: true });
  if (called) return by(called, subjects[called].open(talk));
  for (const [name, reply] of questions) {
    // Other answers could hold the solution.
    if (pending === 'translation' && reply !== aside) continue;
    const answered = reply(talk);
    if (answered) return by(name, answered);
  }

  // 不想 answers 你想睡觉吗？, too.
  const isAnswer = pending && isChatting(talk) && /^不想[。！]*$/.test(heard.zh);
  if (!isAnswer && (stop.test(heard.zh) || foreignStop.test(heard.text)))
    return by('chat', { lines: [stopped], goOn: true });

  if (stage === 'answer' && pending !== 'pictures') {
    const reply = hearAbout(caption, talk);
    if (reply) return by('pictures', reply);
  }
  const next = continued();
  if (next) return next;
  if (isLoneWord(talk)) return by('words', subjects.words.open(talk));
  const isLost = heard.zh ? dontKnow.test(heard.zh) : foreignDontKnow.test(heard.text);
  return by('chat', isLost ? helpOut(talk) : subjects.chat.open(talk));
}

/** Told in time, so that nobody is cut off in the middle. */
const fewLeft = 5;
const warning: Line = [
  '（今天还可以聊五次。登录以后，聊多少次都可以。）',
  'Il te reste cinq messages aujourd’hui. Avec un compte, il n’y a plus de limite.',
  'You have five messages left today. With an account there’s no limit.',
];

/** As many sentences as the level needs to fall. */
const heardLately = 12;

/** What the page writes for learners tells nothing about them. */
const writtenForThem = new Set<string>([
  ...Object.values(requests),
  ...prompts.flatMap((prompt) => ('data-say' in prompt ? prompt['data-say'] : [])),
]);

/** Neither does what they only say after the teacher. */
const isOwn = ({ text, zh }: Heard, { last, pending }: Memory) =>
  !!zh &&
  !writtenForThem.has(text) &&
  pending?.subject !== 'readAloud' &&
  bare(zh) !== bare(last?.hint ?? '');

/** Whoever asks for an exercise at once may say who they are, too. */
const introduced = ({ zh }: Heard) => zh.match(/我叫(?!什么)([\p{L} -]{1,15}?)(?=[，。！]|$)/u)?.[1];

/** Whoever hasn't written any character yet can't read them. */
const beginsAbroad = ({ text }: Heard, { level, said }: Memory) =>
  !hasChinese(text) && level === 1 && !said?.length;

/** A name alone, like Sophie or New York, answers a question in any language. */
function withName(heard: Heard, { pending }: Memory, language: Foreign): Heard {
  const asked = isRecord(pending?.state) ? String(pending.state['asked']) : '';
  const asksName = /叫什么|住在哪/.test(asked);
  const isName =
    !heard.zh &&
    /^(?:chat|hello|dialogues)$/.test(pending?.subject ?? '') &&
    (asksName ? /^\p{L}+(?:[ '-]\p{L}+){0,2}[.! ]*$/u : /^\p{Lu}\p{L}+(?:[ '-]\p{L}+){0,2}[.! ]*$/u).test(
      heard.text,
    ) &&
    !foreignDontKnow.test(heard.text) &&
    !/^(?:des?|du|les?|la|une?|the|some|my|mon|ma|mes|je|il|elle|on|nous|i|he|she|it|we|they|not|pas) /i.test(
      heard.text,
    ) &&
    (asked.includes('叫什么') || !inChinese(heard.text, language));
  return isName ? { ...heard, zh: heard.text.replace(/^\p{Ll}/u, (letter) => letter.toUpperCase()) } : heard;
}

/** What the lines say, for whoever writes another language; without what they say in it already. */
function meaningOf(lines: Line[], language: Foreign): Line[] {
  const told = lines.flatMap(([zh, fr, en]) => {
    const meaning = language === 'fr' ? fr : en;
    return /^[^\p{L}]*(?:\p{Lu}[\p{Script=Latin} -]*，?)?\p{Script=Han}/u.test(zh) && !zh.includes(meaning)
      ? meaning
      : [];
  });
  return told.length ? [[`（${told.join(' ')}）`, '', '']] : [];
}

/** Reads the base of words, and what is usual, which would otherwise hold up the first answer. */
export function prepareAnswers(): void {
  for (const message of [
    'ni hao',
    'hello',
    'A cat drinks milk',
    'Un chat boit du lait',
    '翻译挑战',
    '我家有猫',
  ])
    answerLearner({ message, language: 'en' }, {});
  // A slip takes the dictionary, too.
  answerVisitor({ message: 'Are there scolarships?' }, {});
}

/** A challenge that the page has begun is over once its messages say so, as after a reload, unless this one answers it. */
function stillOpen(memory: Memory, { zh }: Heard, mode: TeacherOptions['mode']): Memory {
  const { pending } = memory;
  if (pending?.mode !== 'translate' || mode === 'translate') return memory;
  return subjects.translation.expects!(pending.state, zh) ? memory : { ...memory, pending: undefined };
}

const laughing = /[😂🤣😅😆😁😄😊]|哈哈|\b(?:lol|mdr|ptdr|(?:ha){2,}h?)\b/iu;

/** Where it came up last. */
const eachOnce = (seen: string[]) => seen.filter((one, i) => seen.lastIndexOf(one) === i);

/** The teacher's answer, and what to remember of the talk until the next turn. */
export function answerLearner(
  { message, language, mode, image_caption, image_stage, left }: LearnerTurn,
  stored: object,
  dice: Dice = Math.random,
): { text: string; memory: Memory } {
  const said = hear(message, language);
  const memory = stillOpen(readMemory(stored), said, mode);
  const own: Foreign = said.zh ? (language === 'fr' ? 'fr' : 'en') : foreignOf(said.text, language);
  const heard = withName(said, memory, own);
  const talk: Talk = {
    heard,
    memory,
    language: own,
    dice,
    brief: mode === 'call',
    laughs: laughing.test(message),
    caption: image_caption,
  };
  let { by, reply } = answer(talk, image_stage);
  const tellsLevel = by === 'levelCheck';

  const now: Memory = {
    ...memory,
    name: reply.name ?? memory.name ?? introduced(heard),
    ...(reply.why && { why: reply.why }),
    pinyin: memory.pinyin || wantsPinyin(heard) || beginsAbroad(heard, memory) || undefined,
    seen: eachOnce([...memory.seen, ...(reply.seen ?? [])]).slice(-keptInMind),
    said: [...(memory.said ?? []), ...(isOwn(heard, memory) ? [heard.zh] : [])].slice(-heardLately),
  };
  now.level = reply.level ?? follow(memory.level, now.said!);
  if (now.level !== memory.level) now.said = now.said!.slice(-1);
  if (reply.goOn) {
    const question = talkOn({ ...talk, memory: now });
    reply = { ...question, lines: [...reply.lines, ...question.lines] };
    by = 'chat';
    now.seen = [...now.seen, ...question.seen!];
  }
  if (left === fewLeft) reply = { ...reply, lines: [...reply.lines, warning] };
  // Whoever types pinyin sees the characters, too; what was wrong is shown as it should be.
  const showsThem =
    heard.fromPinyin &&
    !hasChinese(heard.text) &&
    !judgesItself.has(by) &&
    !reply.aside &&
    !correct(heard.zh);
  const written: Line[] = showsThem ? [[`（你写的是：${heard.zh}）`, '', '']] : [];
  now.abroad = heard.zh ? undefined : heard.text;
  now.strayed = reply.aside;
  now.aside = reply.aside && reply.lines;
  if (!reply.aside) {
    now.last = { lines: reply.lines, hint: reply.hint };
    now.pending =
      reply.state === undefined
        ? undefined
        : {
            subject: by,
            state: reply.state,
            ...(by === 'translation' && { mode: memory.pending?.mode ?? mode }),
          };
  }
  // Beginners who write a few words of Chinese can't read it all yet.
  const reads = heard.zh && (memory.level > 3 || judgesItself.has(by));
  const meaning = reads || talk.brief ? [] : meaningOf(reply.lines, own);
  const lines = reply.lines.map(([line]) => (now.pinyin ? withPinyin(line) : line));
  const text = french(
    [...written.map(([line]) => line), ...lines, ...meaning.map(([line]) => line)].join('\n'),
  );
  // The screen takes a level that is named for the learner's own.
  return { text: tellsLevel ? text : text.replace(/(HSK)\s*\d/gi, '$1'), memory: now };
}
