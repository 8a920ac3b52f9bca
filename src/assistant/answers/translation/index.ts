/*
 * Runs an exercise in which the learner translates sentences into Chinese, one after another.
 * Opening it settles a theme and a level and asks the first sentence. Each later message is split
 * by partsOf into an answer and the rest; the answer goes to judge, the verdict becomes lines, and
 * the next sentence follows in the same reply. Everything that must last from one message to the
 * next travels in the State handed back with the reply, while the ids of sentences already used
 * are kept in the talk’s memory.
 */
import { bare } from '@/lib/text';
import { cut } from '@/syllabus/base/cut';
import { pinyinOf } from '@/syllabus/base/pinyin';
import { dontKnow, foreignDontKnow, foreignSkip, givesUp, skip } from '../reading/short';
import { fresh, type Line, type Meaning, type Reply, resembles, subject, type Talk } from '../talk';
import { partsOf } from './beside';
import { judge } from './judge';
import { judged, type Model } from './sentences';
import { fits, type Theme, themeOf } from './themes';
import { givesItUp, wishedStep } from './wishes';

type State = {
  sentence: Model;
  /**
   * The level of the exercise, from 0 to 6, apart from the level in memory at which the learner
   * chats.
   */
  level: number;
  /**
   * Counts the sentence now waiting, too, so it is 1 as soon as the first one is shown.
   */
  asked: number;
  right: number;
  /** What the sentences are to speak of. */
  theme?: Theme;
  /**
   * Right answers since the last mistake or the last sentence given up. It isn’t set back when the
   * level rises.
   */
  inRow: number;
  /** So many come before the longer ones of a level. */
  short: number;
  /** Something else was said, and the sentence asked once more. */
  again?: boolean;
  /** What was wrong with the last answer. */
  why?: Meaning;
};

/** After so many sentences the teacher says how it went. */
const round = 5;
/** So many right answers in a row lead to the next level: sooner for those who chat well. */
const toRise = (chats: number, level: number) => (chats > level + 1 ? 2 : level ? 3 : 6);

/**
 * Keeps to 0 to 6, as the result is an index into judged().
 */
const stepped = (level: number, step: number) => Math.min(6, Math.max(0, level + step));
/** Whoever chats well may translate less well, so that it begins with something easy. */
function levelFor({ heard, memory: { level, pending } }: Talk): number {
  // A running exercise keeps its own level; otherwise it starts two below the chat, so that 5
  // gives 3. A wish for harder or easier is added after that.
  const before = pending?.subject === 'translation' ? (pending.state as State).level : stepped(level, -2);
  return stepped(before, wishedStep(heard.text));
}

const quoted = ({ language }: Talk, { fr, en }: Model) => (language === 'fr' ? `« ${fr} »` : `“${en}”`);

/** Whoever begins can't read it yet. */
const shown = (zh: string, { memory }: Talk, { level }: Pick<State, 'level'>) =>
  memory.level === 1 || !level ? `${zh}（${pinyinOf(zh, 6)}）` : zh;

/** The shortest come first. Of a theme there are few, so that those of the nearest levels count, too. */
function choose(talk: Talk, { theme, level, asked, short }: Omit<State, 'sentence'>): Model {
  const away = (one: Model) => Math.abs(one.level - level);
  const all = theme
    ? judged()
        .flat()
        .filter((one) => fits(theme, one))
    : judged()[level]!;
  // How many of the sorted sentences are open to choice: one at level 0, three of a theme, and at
  // first only the shortest third, which is 14 of 40.
  const few = !level ? 1 : theme ? 3 : asked < short ? Math.ceil(all.length / 3) : all.length;
  // Once all were seen they come round again, so that there is still something to ask.
  const unseen = all.filter(({ id }) => !talk.memory.seen.includes(id));
  // Sorting makes a copy, because “all” may be the very list that judged() gave.
  const sorted = (unseen.length ? unseen : all).toSorted(
    (a, b) => away(a) - away(b) || a.zh.length - b.zh.length,
  );
  return fresh(sorted.slice(0, few), talk);
}

/** What is to be translated stands in the learner's language; whoever reads Chinese gets English. */
function next(talk: Talk, before: Omit<State, 'sentence'>, lines: Line[] = []): Reply<State> {
  // The state passed in has no sentence yet: it is chosen here, counted in “asked” and reported as
  // seen, all in one step.
  const sentence = choose(talk, before);
  const foreign = quoted(talk, sentence);
  return {
    lines: [
      ...lines,
      before.asked
        ? [`下一句：\n${foreign}`, 'La suivante.', 'The next one.']
        : [`用中文怎么说？\n${foreign}`, 'Comment le dit-on en chinois ?', 'How do you say it in Chinese?'],
    ],
    hint: '',
    state: { ...before, asked: before.asked + 1, sentence, again: false },
    seen: [sentence.id],
    ...(before.why && { why: before.why }),
  };
}

const again = (talk: Talk, { sentence }: State): Line => [
  `这一句用中文怎么说？\n${quoted(talk, sentence)}`,
  'Comment dit-on cette phrase en chinois ?',
  'How do you say this sentence in Chinese?',
];

type Comment = { lines: Line[]; right: boolean; why?: Meaning };

function comment(talk: Talk, state: State, answer: string): Comment {
  const { zh, fr, en } = state.sentence;
  // The kinds are tried from best to worst. Only what is left at the end has “missing”, which the
  // last part relies on.
  const verdict = judge(answer, state.sentence);
  const model = shown(zh, talk, state);
  if (verdict.kind === 'same')
    return {
      right: true,
      lines: [[talk.heard.fromPinyin ? `对！写出来是：${zh}` : '对！', 'Juste !', 'Right!']],
    };
  if (verdict.kind === 'near')
    return {
      right: true,
      lines: [
        [`对！也可以说：${model}`, `Juste ! On peut dire aussi : ${zh}`, `Right! You can also say: ${zh}`],
      ],
    };
  if (verdict.kind === 'mended') {
    const { text, why } = verdict;
    return {
      right: false,
      why,
      lines: [
        [
          `差一点儿。应该说：${shown(text, talk, state)}`,
          `Presque. Il faut dire : ${text}`,
          `Nearly. It should be: ${text}`,
        ],
        [why[talk.language], why.fr, why.en],
      ],
    };
  }
  const [word = ''] = verdict.missing;
  // Where another word stands for it, nothing is missing.
  const isPart = [...bare(answer)].every((sign) => zh.includes(sign));
  // 我不喝茶 for 我晚上不喝茶。 lacks 晚上: 2 is less than 3.5, so the gap is named. With several words
  // missing, or one that makes up half the sentence, the whole model is clearer.
  const isLacking = isPart && verdict.missing.length === 1 && word.length < zh.length / 2;
  return {
    right: false,
    lines: [
      isLacking
        ? [`少了「${word}」。可以说：${model}`, `Il manque ${word} : ${zh}`, `${word} is missing: ${zh}`]
        : [`我会这样说：${model}`, `Moi, je dirais : ${zh} (${fr})`, `I’d say: ${zh} (${en})`],
    ],
  };
}

/** Whole words, and about a third of a sentence. */
function beginningOf(zh: string): string {
  let start = '';
  // Pieces are added while the start is under a third, so the last may go beyond it: of seven
  // signs, 我 is too short for 2.33, and 晚上 is taken whole.
  for (const { text } of cut(zh, 6)) if (start.length < zh.length / 3) start += text;
  return start;
}

const simpler: Line = ['来一个容易的。', 'En voici une plus facile.', 'Here’s an easier one.'];

/** 我喜欢咖啡 translates nothing about a dog. */
const isElsewhere = (said: string, sentence: string) =>
  !resembles(said, sentence) &&
  [...new Set(bare(said))].filter(
    (sign) => !/[我你他她们是的了不很有在]/.test(sign) && sentence.includes(sign),
  ).length < Math.min(2, sentence.length / 5);

export const translation = subject<State>({
  asked:
    /翻译(?:挑战|练习)|(?:给我|来)(?:一?个|点儿?|一些)?(?:练习|题|测验)(?!册)|做(?:一?个|点儿?|一些)(?:练习|题|测验)(?!册)|^(?:我们)?(?:练习?|做)?翻译吧?[。！]*$|^(?:请|你|给我)*出.{0,3}题|考考我|(?:给我|布置|有没有).{0,4}作业|^(?:老师，?)?(?:我们|来|我想)*玩.{0,2}游戏|练.{0,3}(?:语法|写作|造句)|想(?:做|练习?)?翻译|(?:练习?|做)(?:一下|点儿?)?翻译(?=吧|练习|$)|翻译.{0,2}[个句些]句?子?(?=[，吧好。！？]|$)|(?:^|[。！，])(?:老师，?)?(?:我们|我|可以|能|来|想|要)+做.{0,3}练习|给我.{0,4}练习/,
  askedAbroad:
    /translat(?:e|ion) (?:challenge|exercise|game)|(?:defi|exercice)s? de traduction|\bquiz\b|(?:^(?:no|non)?[, ]*(?:an?|some|another|un|des|une)? ?(?:\w+ )?|\b(?:can|could|give|want|let's|donne\w*|faire|fais-moi|veux|voudrais|peux|on fait|tu me fais|me faire|propose\w*)\b[^.?!]{0,30})\b(?:exercises?|exercices?|exos?)\b(?! (?:book|machine|class|bike|physique|every|tous))|(?:pose|donne)(?:[- ]moi|z[- ]moi)? (?:moi )?des questions|\b(?:ask|give) me (?:some |a few )?questions\b|^(?:des|some|more|a few|quelques)? ?questions[^a-z]*(?:please|stp|s'il te plait)?[^a-z]*$|\bsomething (?:easy|simple) (?:with|on|about)\b|\bquelque chose de (?:facile|simple) (?:avec|sur)\b|\b(?:practi[sc]e|m'exercer|m'entrainer)\b(?=[^a-z]*$)|test me|\bplay a game\b|\blet'?s play\b|^on joue\b|\bun jeu\b/,
  open(talk) {
    const { theme, found } = themeOf(talk);
    const begun: Line = found
      ? ['好！', 'D’accord !', 'All right!']
      : [
          '这个我没有练习，先做别的吧。',
          'Là-dessus, je n’ai pas d’exercice. En voici un autre.',
          'I have no exercise on that. Here’s another one.',
        ];
    const level = levelFor(talk);
    // The first five sentences come from the shortest third, unless a theme or level 0 narrows the
    // choice in its own way.
    return next(talk, { level, theme, asked: 0, right: 0, inRow: 0, short: round }, [begun]);
  },

  // Likeness is enough here; whether the sentence is right is settled later by judge.
  expects: ({ sentence }, said) => resembles(said, sentence.zh),
  // The order of the checks matters: a question first, then giving up, then no Chinese at all,
  // then talk of something else, and only then a verdict. An answer close to the model passes all
  // of them, so “too hard” beside a good translation still gets it judged.
  hear(talk, state) {
    const { sentence } = state;
    const { text } = talk.heard;
    const { answer, told, step } = partsOf(talk, sentence.zh, state.why);
    const zh = answer?.zh ?? '';
    const isClose = resembles(zh, sentence.zh);
    // A question is no answer, and the sentence still waits.
    if (told.length && !isClose) return { lines: [...told, again(talk, state)], aside: true };
    // “State” still belongs to the sentence just answered, “from” to the one that follows. After a
    // wish the short sentences start anew: wished at the seventh, they last until twelve were
    // asked.
    const from = step ? { ...state, level: stepped(state.level, step), short: state.asked + round } : state;
    // A wish for another level gives up this sentence as well. Both the message as typed and its
    // Chinese are searched, since either may hold the refusal.
    const isLost =
      step !== 0 ||
      givesItUp(text) ||
      [text, zh].some((said) =>
        [givesUp, skip, dontKnow, foreignDontKnow, foreignSkip].some((words) => words.test(said)),
      );
    // The solution is told and the row of right answers broken. The old reason is dropped, too, as
    // it belongs to a sentence that is over.
    if (isLost && !isClose)
      return next(talk, { ...from, inRow: 0, why: undefined }, [
        [
          `可以说：${shown(sentence.zh, talk, state)}`,
          `On peut dire : ${sentence.zh}`,
          `You can say: ${sentence.zh}`,
        ],
        ...(step < 0 ? [simpler] : []),
      ]);
    // Without any Chinese the state goes back unchanged, so this costs no sentence and no point.
    if (!zh) {
      const start = beginningOf(sentence.zh);
      const sound = talk.memory.level === 1 ? `（${pinyinOf(start, 6)}）` : '';
      return {
        lines: [
          [
            `请用中文写，拼音也可以。开头是：「${start}……」${sound}`,
            `Écris en chinois, le pinyin va aussi. Cela commence par « ${start}… »`,
            `Write in Chinese, pinyin is fine too. It begins with “${start}…”`,
          ],
        ],
        state,
      };
    }
    // Where the page began it, the sentence is in sight, and whatever is typed answers it.
    const isInSight = talk.memory.pending?.mode === 'translate';
    // Whoever goes on with the talk has left the exercise.
    if (!isInSight && state.again && isElsewhere(zh, sentence.zh)) return undefined;
    // Common signs like 我 and 不 don’t count as shared. A sentence of seven signs then needs two in
    // common, as one is less than 1.4, while 我喝茶。 needs just one. The first stray message gets the
    // sentence once more, and the mark set here lets the next one leave the exercise.
    if (!isInSight && isElsewhere(zh, sentence.zh))
      return {
        lines: [again(talk, state)],
        hint: '',
        state: { ...state, again: true },
      };
    const { lines, right, why } = comment(talk, state, zh);
    const inRow = right ? state.inRow + 1 : 0;
    // “Why” is written even when undefined, so that a right answer clears the reason for an
    // earlier mistake.
    const done = { ...from, right: state.right + (right ? 1 : 0), inRow, why };
    // Someone at chat level 5 rises from level 3 after two right answers, someone at chat level 3
    // after three. The test for zero is needed because 0 divides evenly as well, and a wrong
    // answer would lift the level.
    const level =
      inRow && inRow % toRise(talk.memory.level, from.level) === 0 ? Math.min(6, from.level + 1) : from.level;
    // Follows the fifth, tenth and so on; the answer just given is already in the number of right
    // ones.
    const score: Line[] =
      state.asked % round === 0
        ? [
            [
              `${state.asked}句，对了${done.right}句。`,
              `${done.right} sur ${state.asked}.`,
              `${done.right} out of ${state.asked}.`,
            ],
          ]
        : [];
    // Replies to side questions come first, then the verdict and the score, and the new sentence
    // last, where the learner has to go on.
    return next(talk, { ...done, level }, [...told, ...lines, ...score]);
  },
});
