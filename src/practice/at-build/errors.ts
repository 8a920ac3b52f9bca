/** Sentences with a mistake that learners make, and that is always one. */
import { diceFor, shuffled } from '@/lib/chance';
import { lexicon } from '@/syllabus/at-build/lexicon';
import { type Reader, stemFor } from '@/syllabus/items/item';
import { explain, type Pool } from '@/syllabus/items/pool';
import type { Unworded } from './unworded';

type Mistake = {
  wrong: string;
  why: Record<Reader, string>;
  /** What is as good as the sentence itself. */
  also?: string;
};

const times = /^(今天|明天|昨天|现在|晚上|早上|上午|下午|中午|明年|去年|今年|周末|后天|前天)$/;
const people = /^(我|你|他|她|我们|你们|他们|她们|爸爸|妈妈|爷爷|奶奶|弟弟|妹妹|哥哥|姐姐)$/;

const end = /[。？！]$/;

const measures: Record<string, RegExp> = {
  本: /^(书|词典|小说)$/,
  件: /^(衣服|衬衫|大衣)$/,
  条: /^(裤子|裙子|路|鱼)$/,
  只: /^(狗|猫|鸟|羊)$/,
};

/** Each way to go wrong takes a sentence apart and gives it back with the mistake, or nothing. */
const ways: ((zh: string, pieces: string[]) => Mistake | undefined)[] = [
  (zh, pieces) => {
    const at = pieces.indexOf('也');
    // Before 不 or a verb it can only stand there.
    if (at < 1 || /[，！？]/.test(zh) || pieces.filter((piece) => piece === '也').length > 1)
      return undefined;
    const others = pieces.filter((_, i) => i !== at);
    return {
      wrong: others.join('').replace(end, (sign) => `也${sign}`),
      why: {
        fr: '也 se place toujours avant le verbe ou l’adjectif, jamais à la fin.',
        en: '也 always stands before the verb or adjective, never at the end.',
        all: '“也”要放在动词或形容词前面，不能放在句子最后。',
      },
    };
  },
  (zh, pieces) => {
    const next = lexicon.get(pieces[pieces.indexOf('没有') + 1] ?? '');
    // 没有休息 could as well be 不休息, and some people do say 有不有.
    return pieces.includes('没有') && !/^动/.test(next?.classes ?? '') && !/有没有|没有.*没/.test(zh)
      ? {
          wrong: zh.replace('没有', '不有'),
          also: zh.replace('没有', '没'),
          why: {
            fr: '有 se nie toujours avec 没, jamais avec 不.',
            en: '有 is always negated with 没, never with 不.',
            all: '“有”的否定是“没有”，不能说“不有”。',
          },
        }
      : undefined;
  },
  (_, pieces) => {
    const at = pieces.findIndex(
      (piece, i) =>
        piece === '两' && /^(个|本|件|杯|块|天|年|只|家|位|条|口|张|次)$/.test(pieces[i + 1] ?? ''),
    );
    return at < 0
      ? undefined
      : {
          wrong: pieces.map((piece, i) => (i === at ? '二' : piece)).join(''),
          why: {
            fr: 'Devant un spécificatif, « deux » se dit 两 et non 二.',
            en: 'Before a measure word, “two” is 两 and not 二.',
            all: '量词前面用“两”，不用“二”。',
          },
        };
  },
  (zh, pieces) => {
    // 这个书 is said now and then, 三个书 never.
    const at = pieces.findIndex(
      (piece, i) =>
        measures[piece]?.test(pieces[i + 1] ?? '') &&
        /^[一两三四五六七八九十几百]+$/.test(pieces[i - 1] ?? ''),
    );
    return at < 1 || zh.includes('个')
      ? undefined
      : {
          wrong: pieces.map((piece, i) => (i === at ? '个' : piece)).join(''),
          why: {
            fr: `${pieces[at + 1]} se compte avec ${pieces[at]} et non avec 个.`,
            en: `${pieces[at + 1]} is counted with ${pieces[at]} and not with 个.`,
            all: `“${pieces[at + 1]}”的量词是“${pieces[at]}”，不是“个”。`,
          },
        };
  },
  (zh, [first = '', second = '', ...rest]) => {
    const [time, who] = times.test(first) ? [first, second] : [second, first];
    if (!times.test(time) || !people.test(who) || rest.length < 3 || /[，？！了呢吧]/.test(zh))
      return undefined;
    // Two times can be parted in several ways.
    if (rest.some((piece) => times.test(piece)) || /[点月号]/.test(zh)) return undefined;
    const others = rest.join('');
    return {
      wrong: who + others.replace(end, (sign) => time + sign),
      also: times.test(first) ? who + time + others : time + who + others,
      why: {
        fr: 'Le moment se dit avant le verbe, jamais à la fin.',
        en: 'The time comes before the verb, never at the end.',
        all: '时间词要放在动词前面，不能放在句子最后。',
      },
    };
  },
];

/** Which sentence is wrong, and how it should be. */
export function errorItems({ examples }: Pool): Unworded[] {
  const texts = examples.map(({ zh }) => zh);
  const asLongAs = new Map<number, string[]>();
  function near(zh: string): string[] {
    const { length } = zh;
    if (!asLongAs.has(length))
      asLongAs.set(
        length,
        texts.filter((other) => Math.abs(other.length - length) < 4),
      );
    return asLongAs.get(length)!.filter((other) => other !== zh);
  }

  return examples.flatMap((example): Unworded[] => {
    const { id, zh } = example;
    const pieces = example.pieces.map(({ text }) => text);
    const mistake = ways.map((way) => way(zh, pieces)).find(Boolean);
    if (!mistake || mistake.wrong === zh) return [];
    const base = (reader: Reader) => ({ why: mistake.why[reader], ...explain(example, reader) });
    const right = shuffled(near(zh), diceFor('right sentences', id)).slice(0, 3);
    const options = shuffled([mistake.wrong, ...right], diceFor('places of sentences', id)).map(
      (content, i) => ({
        key: 'ABCD'[i]!,
        content,
      }),
    );
    return [
      (reader) => ({
        id: `${id}f`,
        type: 'read_find_error_pick',
        rm: 'select_one',
        stem: stemFor(
          { fr: 'Quelle phrase est fausse ?', en: 'Which sentence is wrong?', all: '哪个句子有错误？' },
          reader,
        ),
        materials: [],
        options,
        correct: options.find(({ content }) => content === mistake.wrong)!.key,
        ...base(reader),
      }),
      (reader) => ({
        id: `${id}k`,
        type: 'read_error_correct_input',
        rm: 'type_text',
        stem: stemFor(
          {
            fr: 'Cette phrase contient une faute. Écrivez-la correctement :',
            en: 'This sentence has a mistake. Write it correctly:',
            all: '这个句子有一个错误，请改正：',
          },
          reader,
        ),
        materials: [{ text: mistake.wrong }],
        correct: [zh, mistake.also ?? zh],
        ...base(reader),
      }),
    ];
  });
}
