/** Makes questions from the words, sentences and texts of a lesson. A maker whose material is missing gives nothing. */
import { type Dice, pick, shuffled } from '@/lib/chance';
import type { LessonLine, LessonWord, StoryQuestion, Turn } from '../../lesson';
import type { Player, Questions, QuestionType, QuizOption, QuizQuestion } from '../contract';
import { alike, fitsToo } from './rivals';
import { pinyinAround, sentencesOf, turnsOf } from './sources';

const gap = '＿＿';
/** Nobody keeps a longer sentence in the ear. */
const longestHeard = 24;
const wrongOptions = 3;
/** Of two answers, one is soon guessed. */
const fewestOptions = 3;

/** A word that is said twice in a row leaves two gaps, not a long one. */
const withGaps = (zh: string, word: string) => zh.replaceAll(word, gap).replace(/＿＿(?=＿)/g, '$&\u2009');

/** All of them, the wanted ones in front. */
const firstThose = <T>(items: T[], wanted: (item: T) => boolean): T[] => [
  ...items.filter(wanted),
  ...items.filter((item) => !wanted(item)),
];

type Field = QuizQuestion['field'];
type Line = Pick<LessonLine, 'zh' | 'py' | 'fr' | 'en'> & { audio?: string | null };

/** What the ear can't tell apart: signs, and 他, 她 and 它. */
const heard = (zh: string) => zh.replace(/[^\p{L}\d]/gu, '').replace(/[她它]/g, '他');

/** A key word of a grammar point that the lesson doesn't teach. */
const bareWord = (hanzi: string): LessonWord => ({
  hanzi,
  id: hanzi,
  pinyin: '',
  pos: '',
  fr: '',
  en: '',
  audio: null,
  sentIds: [],
  examples: [],
  like: [],
  session: null,
  grammar: null,
  image: null,
  sid: null,
});

export const questions = (player: Player, dice: Dice = Math.random): Questions => {
  const mixed = <T>(list: readonly T[]) => shuffled(list, dice);
  const words = () => player.lesson.words;
  const shown = (word: LessonWord, field: Field) => (field === 'fr' ? player.mapTr(word) : word[field]);
  const wordOption =
    (right: LessonWord, field: Field) =>
    (w: LessonWord): QuizOption => ({ t: shown(w, field), ok: w === right, w });

  /** All words in random order, those that are learned at the moment first, and among them those of the given length. */
  const mixedWords = (pool = player.session?.words ?? words(), length?: number) =>
    [pool, words().filter((word) => !pool.includes(word))].flatMap((some) =>
      firstThose(mixed(some), ({ hanzi }) => hanzi.length === length),
    );

  const distract: Questions['distract'] = (word, field, count, pool) => {
    const taken = new Set([shown(word, field)]);
    // The number of syllables would tell the right one.
    return mixedWords(pool, field === 'fr' ? undefined : word.hanzi.length)
      .filter((one) => one[field] && !alike(one, word))
      .filter((one) => !taken.has(shown(one, field)) && taken.add(shown(one, field)))
      .slice(0, count);
  };

  const wordQ: Questions['wordQ'] = (word, wanted, pool) => {
    const ask = (type: QuestionType, prompt: string, field: Field): QuizQuestion => ({
      type,
      w: word,
      prompt,
      field,
      opts: mixed([word, ...distract(word, field, wrongOptions, pool)]).map(wordOption(word, field)),
      extra: { py: word.pinyin },
    });
    if (wanted === 'sens' && word.fr) return ask('sens', word.hanzi, 'fr');
    if (wanted === 'pinyin' && word.pinyin) return ask('pinyin', word.hanzi, 'pinyin');
    return word.fr ? ask('char', player.mapTr(word), 'hanzi') : undefined;
  };

  /** A line without one of its words. Those that are near it tempt most. */
  function inGap(type: QuestionType, w: LessonWord, line: Line, near: string[] = []): QuizQuestion {
    const fr = player.trText(line);
    const prompt = withGaps(line.zh, w.hanzi);
    const isNear = ({ hanzi }: LessonWord) => near.includes(hanzi);
    const wrong = firstThose(
      mixedWords(type === 'cloze' || type === 'gram' ? undefined : words(), w.hanzi.length),
      isNear,
    ).filter((word) => isNear(word) || !fitsToo(word, w, fr, player.mapTr));
    // Nobody takes a word that can be read beside the gap.
    const options = firstThose(wrong, ({ hanzi }) => !prompt.includes(hanzi)).slice(0, wrongOptions);
    return {
      type,
      w,
      prompt,
      field: 'hanzi',
      opts: mixed([w, ...options]).map(wordOption(w, 'hanzi')),
      extra: { py: pinyinAround(line, w.hanzi), fr, full: line.zh, fullPy: line.py },
    };
  }

  /** Whether a word stands in a sentence by itself, and not only in a longer one: 方便 doesn’t in 一包方便面. */
  const standsIn = (zh: string, { hanzi }: LessonWord) =>
    zh.includes(hanzi) &&
    !words().some(
      ({ hanzi: longer }) => longer.length > hanzi.length && longer.includes(hanzi) && zh.includes(longer),
    );

  /** `asked` are sentences that another question shows with the same gap. */
  function clozeFor(word: LessonWord, asked: string[]): QuizQuestion | undefined {
    const example = pick(
      player
        .examplesOf(word)
        .filter(({ zh }) => standsIn(zh, word) && !asked.includes(withGaps(zh, word.hanzi))),
      dice,
    );
    if (!example) return undefined;
    const question = inGap('cloze', word, example);
    question.extra.audio = example.audio;
    return question;
  }

  const grammarQ: Questions['grammarQ'] = (point) => {
    for (const example of point.examples) {
      const key = point.keys.find((one) => example.zh.includes(one));
      if (!key) continue;
      const question = inGap('gram', player.wordByHz(key) ?? bareWord(key), example, example.near);
      question.extra.g = point;
      return question;
    }
    return undefined;
  };

  const buildQuiz: Questions['buildQuiz'] = () => {
    const { session } = player;
    if (!session) return [];
    const count = session.words.length;
    const wanted = session.synth ? Math.min(24, Math.max(10, count)) : Math.min(12, Math.max(8, count + 2));
    const grammar = player.sessionGrammar(session).flatMap((point) => grammarQ(point) ?? []);
    const asked = grammar.map(({ prompt }) => prompt);
    const inTurn = mixed(session.words);
    const made: QuizQuestion[] = [];
    for (let i = 0; count && made.length < wanted && i < 3 * wanted; i++) {
      const word = inTurn[i % count]!;
      const type = (['sens', 'pinyin', 'char', 'cloze'] as const)[i % 4]!;
      const question =
        type === 'cloze' ? (clozeFor(word, asked) ?? wordQ(word, 'char')) : wordQ(word, type, session.words);
      if (question && question.opts.length > 1) made.push(question);
    }
    const kept = grammar.length ? made.slice(0, Math.max(made.length - grammar.length, 4)) : made;
    return mixed([...kept, ...grammar]);
  };

  const ctxSources: Questions['ctxSources'] = () => {
    const [story, dialogue, song] = [player.C('story'), player.C('dialogue'), player.C('song')];
    const first = [song?.v ?? []].flat()[0];
    return {
      sents: story ? sentencesOf(story.v) : [],
      turns: turnsOf(dialogue?.v),
      lyrics: first ? player.songLines(first) : [],
      questions: (story?.v.questions ?? []).filter((question) => (question?.options?.length ?? 0) > 1),
      demo: [story, dialogue, song].some((slot) => slot?.demo),
    };
  };

  /** Words of one character stand in too many others to be left out of a text. */
  const wordsIn = (zh: string) => words().filter((word) => word.hanzi.length > 1 && standsIn(zh, word));

  function blankQ(type: 'tcloze' | 'lyric', line: Line, par?: number): QuizQuestion | undefined {
    const made = mixed(wordsIn(line.zh)).map((word) => inGap(type, word, line));
    const question = made.find(({ opts }) => opts.length >= Math.min(fewestOptions, words().length));
    if (question) question.extra.par = par;
    return question;
  }

  function compQ(of: StoryQuestion): QuizQuestion {
    const english = player.uiLocale() === 'en';
    const [question, explain] = english
      ? [of.q_en || of.q_fr, of.explain_en || of.explain_fr]
      : [of.q_fr || of.q_en, of.explain_fr || of.explain_en];
    const options = english && of.options_en?.length ? of.options_en : of.options;
    return {
      type: 'comp',
      prompt: of.q_zh || of.q_fr || of.q_en || '',
      field: 'hanzi',
      opts: mixed(options.map((t, i) => ({ t, ok: i === (of.answer || 0) }))),
      extra: { fr: question, explain },
    };
  }

  function orderQ(turns: Turn[]): QuizQuestion {
    const start = Math.floor(dice() * Math.max(1, turns.length - 3));
    const seq = turns.slice(start, start + 4);
    const before = turns[start - 1];
    return {
      type: 'order',
      // Several turns could begin a talk that one enters in the middle.
      prompt: before ? `${before.speaker ?? ''}：${before.zh}` : '',
      field: 'hanzi',
      opts: [],
      extra: {},
      seq,
      shuffled: mixed([...seq.keys()]),
      picked: [],
    };
  }

  /** `asked` are lines that were heard before; they come again only where there are no others. */
  function listenQ(pool: Line[], asked: Line[]): QuizQuestion | undefined {
    const different = [...new Map(mixed(pool).map((line) => [heard(line.zh), line])).values()];
    const short = different.filter(({ zh }) => zh.length <= longestHeard);
    const lines = short.length < 3 ? different : short;
    if (lines.length < 3) return undefined;
    const answer = lines.find((line) => !asked.includes(line)) ?? lines[0]!;
    asked.push(answer);
    const wrong = lines.filter((line) => line !== answer).slice(0, 2);
    return {
      type: 'listen',
      w: wordsIn(answer.zh)[0],
      prompt: '',
      field: 'hanzi',
      opts: mixed([answer, ...wrong]).map((line) => ({ t: line.zh, ok: line === answer })),
      extra: { fr: player.trText(answer), full: answer.zh, fullPy: answer.py, audio: answer.audio },
      say: answer.zh,
    };
  }

  const buildCtxItems: Questions['buildCtxItems'] = (counts = {}) => {
    const { comp = 5, tcloze = 4, order = 1, lyric = 3, listen = 2 } = counts;
    const sources = ctxSources();
    const { sents, turns, lyrics, questions } = sources;
    const asked: Line[] = [];
    const toHear: Line[] = [
      ...turns,
      ...lyrics,
      ...sents.map(({ zh, py, audio }) => ({ zh, py, audio })),
    ].filter((line: Line) => player.canListen(line));
    const items: (QuizQuestion | undefined)[] = [
      ...mixed(questions).slice(0, comp).map(compQ),
      ...mixed(sents)
        .slice(0, tcloze)
        .map((line) => blankQ('tcloze', line, line.par)),
      order && turns.length >= 3 ? orderQ(turns) : undefined,
      ...mixed(lyrics)
        .slice(0, lyric)
        .map((line) => blankQ('lyric', line)),
      ...Array.from({ length: listen }, () => listenQ(toHear, asked)),
    ];
    return { items: items.filter((item) => item !== undefined), sources };
  };

  return {
    distract,
    wordQ,
    grammarQ,
    buildQuiz,
    ctxSources,
    buildCtxItems,
    textWords() {
      const { sents, turns, lyrics } = ctxSources();
      const text = [...sents, ...turns, ...lyrics].map(({ zh }) => zh).join('');
      const found = words().filter(({ hanzi }) => text.includes(hanzi));
      return (found.length < 4 ? words() : found).map(({ hanzi }) => hanzi);
    },
  };
};
