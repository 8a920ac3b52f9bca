/** Mistakes that learners make, and that are always one. */
import type { Reader } from '@/syllabus/items/item';
import type { Example } from '@/syllabus/items/pool';

/**
 * One kind of mistake as a pattern and its rewritings. `found` is tried on the tagged sentence
 * that `mistakeIn` builds, and `wrong` and `also` replace what it matched. No pattern here has the
 * g flag, and none may get it: `test` would then remember its place between sentences, and
 * `replace` would change more than the first match.
 */
type Way = {
  /** Where it can be made. Each word has a blank before it and its classes behind it: ` 他/代 比/动介 我/代 高/形 。/`. */
  found: RegExp;
  /**
   * A replacement in which `$1`, `$2` and `$&` stand for what `found` caught. When `found` only
   * looks ahead to the slash, as in ` 适合(?=\/…)`, the old classes stay behind the new word, and
   * `said` strips them later.
   */
  wrong: string;
  /** What would be as good as the right words. */
  also?: string[];
  /** It can be mended in more ways than anybody lists. */
  isOpen?: true;
  /** The last level at which learners make it. */
  until?: number;
  /**
   * One text for each reader; the one for `all` is in Chinese.
   */
  why: Record<Reader, string>;
};

/**
 * Matches one whole tagged word. The blank before and the slash behind keep 朋友 from being found
 * inside a longer word. The group doesn't capture, so patterns built from it keep their own
 * numbering of `$1`, `$2` and so on.
 */
const oneOf = (words: string) => ` (?:${words})/\\S*`;
/**
 * In the first of the `ways` the verb is caught as `$2` and the person as `$1`, while the
 * preposition is caught by neither and so drops out: 不敢跟别人打招呼 becomes 不敢打招呼别人.
 */
const meeting = oneOf('打电话|见面|结婚|离婚|聊天儿?|道歉|打招呼|吵架|开玩笑|握手|分手|求婚');
/**
 * Nouns that can follow a number with 个, 位 or 名 in the pattern that adds 们: 三个学生 becomes 三个学生们.
 */
const people = oneOf(
  '孩子|学生|同学|朋友|老师|客人|工人|医生|演员|运动员|队员|员工|留学生|大学生|志愿者|游客',
);
/**
 * Used in two ways: as the part that moves to the end, and in `rest`, where such a word ends the
 * match, so that a sentence with a second time from this list is left alone.
 */
const time = oneOf('今天|明天|昨天|现在|晚上|早上|上午|下午|中午|明年|去年|今年|周末|后天|前天');
/**
 * The subject must be one of these single words right beside the time. Cut as 我, 明天, 去, 北京, 看, 朋友,
 * 。, a sentence gives 我去北京看朋友明天。 as the mistake, and 明天我去北京看朋友。 is right besides the original.
 */
const person = oneOf('我|你|他|她|我们|你们|他们|她们|爸爸|妈妈|爷爷|奶奶|弟弟|妹妹|哥哥|姐姐');
/** Two times can be parted in several ways. */
const rest = `(?:(?!${time}| \\S*[，了呢吧点月号]) \\S+){3,}`;
/** Counted with this word and no other: dogs are 一只狗 and 一条狗. */
const things =
  ' 本(?=\\S* 书/)| 件(?=\\S* (?:衣服|衬衫|大衣)/)| 条(?=\\S* (?:裤子|路|鱼)/)| 只(?=\\S* (?:猫|鸟)/)';

/**
 * Shared by the two patterns that differ only in whether the time or the person opens the
 * sentence.
 */
const timeLast = {
  fr: 'Le moment se dit avant le verbe, jamais à la fin.',
  en: 'The time comes before the verb, never at the end.',
  all: '时间词要放在动词前面，不能放在句子最后。',
};

/** Those that few sentences allow come first. */
const ways: Way[] = [
  {
    found: new RegExp(` [给跟和向]/\\S*((?:(?! \\S+/副) [^ ，]+){1,2})(${meeting})`),
    wrong: '$2$1',
    isOpen: true,
    why: {
      fr: 'Ce verbe contient déjà son objet : la personne se dit avant lui, avec 给, 跟 ou 向.',
      en: 'This verb already holds its object: the person comes before it, with 给, 跟 or 向.',
      all: '这个动词后面不能加宾语，要先用“给”“跟”或“向”说出人来。',
    },
  },
  {
    found: / 对\/\S*((?: [^ ，]+)+?)((?: (?:很|都|也|不|非常|特别|一点儿)\/\S*)* 感兴趣)/,
    wrong: '$2$1',
    why: {
      fr: 'Ce qui intéresse se dit avant 感兴趣, avec 对.',
      en: 'What one is interested in comes before 感兴趣, with 对.',
      all: '“感兴趣”后面不能加宾语，要说“对……感兴趣”。',
    },
  },
  {
    found: / 适合(?=\/\S* [^。，！？])/,
    wrong: ' 合适',
    why: {
      fr: '合适 est un adjectif et ne prend pas d’objet. Devant un objet, on dit 适合.',
      en: '合适 is an adjective and takes no object. Before an object, one says 适合.',
      all: '“合适”是形容词，后面不能加宾语；要用动词“适合”。',
    },
  },
  {
    found: /( (?:大学|高中|初中|中学|小学))\/\S*( 毕业)/,
    wrong: '$2$1',
    why: {
      fr: '毕业 ne prend pas d’objet : l’école se dit avant.',
      en: '毕业 takes no object: the school comes before it.',
      all: '“毕业”后面不能加宾语，学校要放在前面。',
    },
  },
  {
    found: /^([^，又]+) 又(\/[^，又]+ 了\/\S* [。！？]\/)$/,
    wrong: '$1 再$2',
    why: {
      fr: 'Ce qui s’est déjà répété se dit avec 又. 再 annonce ce qui reste à faire.',
      en: 'What has happened again already takes 又. 再 is for what is still to come.',
      all: '已经重复的事用“又”，还没有重复的事才用“再”。',
    },
  },
  {
    found: / 又\/\S*( \S+\/形\S*) 又(?=\/\S* \S+\/形)/,
    wrong: '$1 和',
    isOpen: true,
    why: {
      fr: '和 relie des noms. Deux adjectifs qui décrivent se disent avec 又…又….',
      en: '和 joins nouns. Two adjectives that describe something take 又…又….',
      all: '“和”不能连接做谓语的形容词，要说“又……又……”。',
    },
  },
  {
    // 把门一摔就走 is good.
    found: /( 把\/\S*(?: (?!就\/)[^ ，]+)+?(?<!\/\S*[动形]\S*) [^ ，]\/动\S*) 了\/\S*(?= [。！？，])/,
    wrong: '$1',
    isOpen: true,
    why: {
      fr: 'Dans une phrase avec 把, le verbe n’est jamais seul : il faut au moins 了.',
      en: 'In a sentence with 把, the verb never stands alone: it needs at least 了.',
      all: '“把”字句的动词后面一定要有别的成分，比如“了”。',
    },
  },
  {
    found: /( [十百千]\/\S*)( 多\/\S*)( \S+\/\S*量\S*)(?= \S+\/名)/,
    wrong: '$1$3$2',
    why: {
      fr: 'Après dix, cent ou mille, 多 se place avant le spécificatif.',
      en: 'After ten, a hundred or a thousand, 多 comes before the measure word.',
      all: '整十、整百、整千的数，“多”要放在量词前面。',
    },
  },
  {
    found: new RegExp(`( [二两三四五六七八九十百几]/\\S* [个位名]/\\S*${people})(?! 们)`),
    wrong: '$1 们/',
    why: {
      fr: 'Après un nombre, on n’ajoute pas 们.',
      en: '们 isn’t added after a number.',
      all: '前面有数量词，后面就不能加“们”。',
    },
  },
  {
    found: / 离(?=\/\S*(?: [^ ，]+)+ [远近]\/)/,
    wrong: ' 从',
    why: {
      fr: 'La distance se dit avec 离, et non avec 从.',
      en: 'Distance is told with 离, not with 从.',
      all: '说两个地方的距离用“离”，不用“从”。',
    },
  },
  {
    found: / 越来越\/\S*(?= \S+\/\S*[形动])/,
    wrong: '$& 很/',
    why: {
      fr: 'Après 越来越, l’adjectif reste sans 很.',
      en: 'After 越来越, the adjective stands without 很.',
      all: '“越来越”后面不能再加“很”。',
    },
  },
  {
    found: / (?:没|没有)(?=\/\S* \S+\/\S*动\S* 过\/)/,
    wrong: ' 不',
    also: [' 没', ' 没有'],
    why: {
      fr: 'Une expérience avec 过 se nie avec 没, jamais avec 不.',
      en: 'An experience with 过 is negated with 没, never with 不.',
      all: '“动词 + 过”的否定用“没”，不用“不”。',
    },
  },
  {
    found: / (?:有点儿|有一点儿)(?=\/\S* \S+\/形)/,
    wrong: ' 一点儿',
    also: [' 有点儿', ' 有一点儿', ' 有点', ' 有一点'],
    why: {
      fr: 'Devant un adjectif, « un peu » se dit 有点儿 et non 一点儿.',
      en: 'Before an adjective, “a bit” is 有点儿 and not 一点儿.',
      all: '形容词前面用“有点儿”，不用“一点儿”。',
    },
  },
  {
    found: new RegExp(`(?<= [一两三四五六七八九十几百]/\\S*)(?:${things})`),
    wrong: ' 个',
    until: 3,
    why: {
      fr: 'On dit 一本书, 一件衣服, 一条路 et 一只猫 : ces mots ne se comptent pas avec 个.',
      en: 'One says 一本书, 一件衣服, 一条路 and 一只猫: these words aren’t counted with 个.',
      all: '要说“一本书”“一件衣服”“一条路”“一只猫”，不能都用“个”。',
    },
  },
  {
    found: new RegExp(`^(${time})(${person})(${rest})( 。/)$`),
    wrong: '$2$3$1$4',
    also: ['$2$1$3$4'],
    until: 3,
    why: timeLast,
  },
  {
    found: new RegExp(`^(${person})(${time})(${rest})( 。/)$`),
    wrong: '$1$3$2$4',
    also: ['$2$1$3$4'],
    until: 3,
    why: timeLast,
  },
  {
    found: /^([^，！？也]+)( 也\/\S*)([^，！？也]+)( 。\/)$/,
    wrong: '$1$3$2$4',
    until: 3,
    why: {
      fr: '也 se place toujours avant le verbe ou l’adjectif, jamais à la fin.',
      en: '也 always stands before the verb or adjective, never at the end.',
      all: '“也”要放在动词或形容词前面，不能放在句子最后。',
    },
  },
  {
    found: / 两(?=\/\S* [个本件杯块天年只家位条口张次]\/)/,
    wrong: ' 二',
    until: 3,
    why: {
      fr: 'Devant un spécificatif, « deux » se dit 两 et non 二.',
      en: 'Before a measure word, “two” is 两 and not 二.',
      all: '量词前面用“两”，不用“二”。',
    },
  },
  {
    // 没有休息 could as well be 不休息, and some people do say 有不有.
    found: /(?<!没.*| 有\/\S*) 没有(?!\/\S* (?:\S+\/动|[，。！？])|.*没)/,
    wrong: ' 不有',
    also: [' 没'],
    until: 3,
    why: {
      fr: '有 se nie toujours avec 没, jamais avec 不.',
      en: '有 is always negated with 没, never with 不.',
      all: '“有”的否定是“没有”，不能说“不有”。',
    },
  },
  {
    found:
      /( 比\/\S*(?: [^ ，]+)+?)(?<! (?:更|还|都|很|得|\S+\/形)\S*)( \S+\/形\S*)(?=(?: 了\/\S*)? [。！？，])/,
    wrong: '$1 很/$2',
    also: ['$1 更/$2', '$1 还/$2', '$1$2 得多', '$1$2 多了', '$1$2 很多', '$1$2 一点儿', '$1$2 一些'],
    why: {
      fr: 'Dans une comparaison avec 比, l’adjectif reste sans 很.',
      en: 'In a comparison with 比, the adjective stands without 很.',
      all: '“比”字句的形容词前面不能加“很”。',
    },
  },
  {
    found: /( \S+\/\S*[动形]\S*) 得(?=\/\S* (?:很|太|非常|真|特别|更|最)\/)/,
    wrong: '$1 地',
    why: {
      fr: 'Ce qui juge une action suit le verbe avec 得. 地 se met avant le verbe.',
      en: 'What judges an action follows the verb with 得. 地 stands before the verb.',
      all: '评价动作，动词后面用“得”；“地”用在动词前面。',
    },
  },
  {
    found: /( 连\/\S*(?: [^ ，]+)+?) [都也]\/\S*/,
    wrong: '$1',
    also: ['$1 都', '$1 也'],
    why: {
      fr: '连 (« même ») appelle toujours 都 ou 也 devant le verbe.',
      en: '连 (“even”) always needs 都 or 也 before the verb.',
      all: '“连”要和“都”或“也”一起用。',
    },
  },
];

/**
 * What `mistakeIn` gives back: whole sentences in plain Chinese, with neither blanks nor classes.
 */
type Mistake = Pick<Way, 'why'> & {
  wrong: string;
  /** All that is right, if anybody can list it. */
  right: string[];
};

/** A sentence with the first mistake that it allows. */
export function mistakeIn(
  { zh, pieces }: Pick<Example, 'zh' | 'pieces'>,
  level: number,
): Mistake | undefined {
  // The patterns depend on this exact form. Notes in （） and the sign 、 are dropped, so that
  // several classes stand together, as in 动介, and `\S*[动形]` can find any of them. A piece without
  // a word, such as 。, keeps its slash with nothing behind it.
  const tagged = pieces
    .map(({ text, word }) => ` ${text}/${word?.classes.replace(/（.*?）|、/g, '') ?? ''}`)
    .join('');
  // The order of `ways` decides when several patterns fit. Without `until`, a pattern serves up to
  // level 7. So 我喝了两杯茶。 has a mistake at level 2, but none at level 4, because the pattern for 两
  // ends at 3.
  const way = ways.find(({ found, until = 7 }) => level <= until && found.test(tagged));
  // Many sentences allow no mistake, so callers must expect undefined.
  if (!way) return;
  const { found, wrong, also = [], isOpen, why } = way;
  // Classes have to go before blanks: `\S*` stops at the next blank, and without blanks it would
  // swallow the rest of the sentence from the first slash on.
  const said = (words: string) => tagged.replace(found, words).replace(/\/\S*/g, '').replaceAll(' ', '');
  // The original sentence comes first, and the set drops an `also` that rebuilds it: for
  // 连老师都不认识这个字。 the template with 都 gives the original again, so two right sentences remain, not
  // three. An empty list means that the right ones can't be listed, not that there are none.
  return { wrong: said(wrong), right: isOpen ? [] : [...new Set([zh, ...also.map(said)])], why };
}
