import { bare, plain } from '@/lib/text';
import { dontKnow, foreignDontKnow, foreignSkip, givesUp, skip } from '../reading/short';
import { fresh, type Line, type Reply, resembles, subject, type Talk } from '../talk';
import { judge } from './judge';
import { judged, type Model } from './sentences';

type State = {
  sentence: Model;
  level: number;
  asked: number;
  right: number;
  /** What the sentences are to speak of. */
  theme?: string;
  inRow: number;
  /** Something else was said, and the sentence asked once more. */
  again?: boolean;
};

/** After so many sentences the teacher says how it went. */
const round = 5;

const number = '[一二两三四五六七八九十百]';
/** “Something easy with numbers or time” */
const themes: [RegExp, string][] = [
  [/numbers?|chiffres?|nombres?|数字/, `${number}(?!起|点儿|下|样)`],
  [/\btimes?\b|\bheures?\b|\bclock\b|时间|几点/, `${number}点(?!儿)|分钟|小时`],
  [/\bfood\b|\beat|nourriture|manger|cuisine|吃|菜/, '吃|喝|菜|饭|面'],
  [/family|famille|家人/, '爸|妈|哥|姐|弟|妹|孩子|家'],
  [/travel|voyage|旅/, '去|飞机|火车|酒店'],
  [/\bshop|\bbuy|courses|achats|买/, '买|钱|贵'],
];
const themeOf = ({ heard: { zh, text } }: Talk): string | undefined =>
  themes.flatMap(([named, words]) => (named.test(zh || plain(text)) ? words : [])).join('|') || undefined;
const levelFor = ({ heard: { zh, text }, memory: { level } }: Talk): number =>
  /\b(?:easy|easier|simple|facile)|简单|容易/.test(zh || plain(text)) ? 1 : Math.max(1, level - 1);

const quoted = ({ language }: Talk, { fr, en }: Model) => (language === 'fr' ? `« ${fr} »` : `“${en}”`);

/** What is to be translated stands in the learner's language; whoever reads Chinese gets English. */
function next(talk: Talk, before: Omit<State, 'sentence'>, lines: Line[] = []): Reply<State> {
  const theme = before.theme && new RegExp(before.theme, 'u');
  const all = judged()[before.level]!;
  const fitting = theme ? all.filter(({ zh }) => theme.test(zh)) : [];
  // The first ones are short.
  const some = (fitting.length ? fitting : all).toSorted((a, b) => a.zh.length - b.zh.length);
  const sentence = fresh(before.asked < round ? some.slice(0, Math.ceil(some.length / 3)) : some, talk);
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
  };
}

function comment(talk: Talk, { sentence }: State): { line: Line; right: boolean } {
  const { zh, fr, en } = sentence;
  const answer = talk.heard.zh;
  const verdict = judge(answer, sentence);
  const say = (text: string, inFrench: string, inEnglish: string): Line => [text, inFrench, inEnglish];
  if (verdict.kind === 'same')
    return {
      right: true,
      line: say(talk.heard.fromPinyin ? `对！写出来是：${zh}` : '对！', 'Juste !', 'Right!'),
    };
  if (verdict.kind === 'near')
    return {
      right: true,
      line: say(
        `意思对。也可以说：${zh}`,
        `Le sens y est. On peut dire aussi : ${zh}`,
        `The meaning’s there. You can also say: ${zh}`,
      ),
    };
  if (verdict.kind === 'mended')
    return {
      right: false,
      line: say(
        `差一点儿。应该说：${verdict.text}`,
        `Presque. Il faut dire : ${verdict.text}`,
        `Nearly. It should be: ${verdict.text}`,
      ),
    };
  const { why } = verdict;
  if (why)
    return {
      right: false,
      line: say(
        `${why['zh-CN']}可以说：${zh}`,
        `${why.fr} On peut dire : ${zh}`,
        `${why.en} You can say: ${zh}`,
      ),
    };
  const [word = ''] = verdict.missing;
  const lacking = verdict.missing.length === 1 && word.length < zh.length / 2 ? `少了「${word}」。` : '';
  return {
    right: false,
    line: say(`${lacking}可以说：${zh}`, `On peut dire : ${zh} (${fr})`, `You can say: ${zh} (${en})`),
  };
}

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
    /translat(?:e|ion) (?:challenge|exercise|game)|(?:defi|exercice)s? de traduction|\bquiz\b|(?:^(?:no|non)?[, ]*(?:an?|some|another|un|des|une)? ?(?:\w+ )?|\b(?:can|could|give|want|let's|donne\w*|faire|fais-moi|veux|voudrais|peux|propose\w*)\b[^.?!]{0,30})\b(?:exercises?|exercices?)\b(?! (?:book|machine|class|bike|physique|every|tous))|(?:pose|donne)(?:[- ]moi|z[- ]moi)? (?:moi )?des questions|\b(?:ask|give) me (?:some |a few )?questions\b|^(?:des|some|more|a few|quelques)? ?questions[^a-z]*(?:please|stp|s'il te plait)?[^a-z]*$|\bsomething (?:easy|simple) (?:with|on|about)\b|\bquelque chose de (?:facile|simple) (?:avec|sur)\b|\b(?:practi[sc]e|m'exercer|m'entrainer)\b(?=[^a-z]*$)|test me|\bplay a game\b|\blet'?s play\b|^on joue\b|\bun jeu\b/,
  open: (talk) =>
    next(talk, { level: levelFor(talk), theme: themeOf(talk), asked: 0, right: 0, inRow: 0 }, [
      ['好！', 'D’accord !', 'All right!'],
    ]),

  expects: ({ sentence }, said) => resembles(said, sentence.zh),
  hear(talk, state) {
    const { sentence } = state;
    const { text, zh } = talk.heard;
    if (
      givesUp.test(text) ||
      skip.test(zh) ||
      dontKnow.test(zh) ||
      foreignDontKnow.test(text) ||
      foreignSkip.test(text)
    )
      return next(talk, { ...state, inRow: 0 }, [
        [`可以说：${sentence.zh}`, `On peut dire : ${sentence.zh}`, `You can say: ${sentence.zh}`],
      ]);
    if (!zh) {
      const start = sentence.zh.slice(0, Math.ceil(sentence.zh.length / 3));
      return {
        lines: [
          [
            `请用中文写，拼音也可以。开头是：「${start}……」`,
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
    if (!isInSight && isElsewhere(zh, sentence.zh))
      return {
        lines: [
          [
            `这一句用中文怎么说？\n${quoted(talk, sentence)}`,
            'Comment dit-on cette phrase en chinois ?',
            'How do you say this sentence in Chinese?',
          ],
        ],
        hint: '',
        state: { ...state, again: true },
      };
    const { line, right } = comment(talk, state);
    const inRow = right ? state.inRow + 1 : 0;
    const done = { ...state, right: state.right + (right ? 1 : 0), inRow };
    const level = inRow && inRow % 3 === 0 ? Math.min(6, state.level + 1) : state.level;
    const lines = [line];
    if (state.asked % round === 0)
      lines.push([
        `${state.asked}句，对了${done.right}句。`,
        `${done.right} sur ${state.asked}.`,
        `${done.right} out of ${state.asked}.`,
      ]);
    return next(talk, { ...done, level }, lines);
  },
});
