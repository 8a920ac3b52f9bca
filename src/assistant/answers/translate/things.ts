/** Puts French and English names of things into Chinese: “two red cars” is 两辆红色的汽车. */
import { once } from '@/lib/once';
import { hasChinese, plain } from '@/lib/text';
import { baseWords } from '@/syllabus/base';
import { surnames } from '@/syllabus/base/lexicon';
import { own } from '@/syllabus/load';
import { smooth } from '../mistakes';
import { marked } from '../mistakes/kinds';
import { countries, languages, towns } from '../reading/countries';
import type { Foreign } from '../talk';
import { choices, choose } from './choose';
import { countIn } from './numbers';
import { remember } from './remember';

export type Thing = {
  zh: string;
  /** “A book” and no certain one. */
  any?: true;
};

const one = /^(?:an?|une?)$/;
const article = /^(?:the|l[ea]s?|du|des|de)$/;
const owners: [RegExp, string][] = [
  [/^(?:my|mon|ma|mes)$/, '我'],
  [/^(?:your|ton|ta|tes|votre|vos)$/, '你'],
  [/^(?:his|son|sa|ses)$/, '他'],
  [/^her$/, '她'],
  [/^(?:our|notre|nos)$/, '我们'],
  [/^(?:their|leurs?)$/, '他们'],
];
const pointers: [RegExp, string][] = [
  [/^(?:this|cet?|cette)$/, '这'],
  [/^that$/, '那'],
  [/^(?:these|ces)$/, '这些'],
  [/^those$/, '那些'],
];
/** What stands for an amount, in the place of an article. */
const amounts: [RegExp, string][] = [
  [/^(?:un peu de|un peu|a little|a bit of) /, '一点儿'],
  [/^certaine?s /, '有些'],
  [/^(?:beaucoup de|plusieurs|many|much|a lot of|lots of) /, '很多'],
  [/^(?:some|quelques) /, '一些'],
  [/^(?:a |an |une? )?(?:glass|cup|verre|tasse) (?:of|de) /, '一杯'],
  [/^(?:a |une )?(?:bottle|bouteille) (?:of|de) /, '一瓶'],
  [/^(?:a |un )?(?:bowl|bol) (?:of|de) /, '一碗'],
];
const asked: Record<string, string> = {
  what: '什么',
  which: '哪个',
  quel: '什么',
  quelle: '什么',
  quels: '什么',
  quelles: '什么',
};
const pronouns: Record<string, string> = {
  me: '我',
  moi: '我',
  you: '你',
  toi: '你',
  him: '他',
  lui: '他',
  her: '她',
  us: '我们',
  them: '他们',
  everyone: '大家',
  everybody: '大家',
  'tout le monde': '大家',
  'beaucoup de monde': '很多人',
};
const titles: [RegExp, string][] = [
  [/^(?:mr|monsieur)$/, '先生'],
  [/^(?:mrs|ms|miss|madame)$/, '女士'],
  [/^(?:teacher|professeure?)$/, '老师'],
  [/^(?:dr|docteur)$/, '医生'],
];
/** These words join others, and name nothing. */
const joins =
  /^(?:yes|no|oui|non|hi|hello|bonjour|salut|merci|thanks|can|will|would|should|must|could|here|too|pas|rien|personne|aucune?|to|of|in|on|at|by|for|with|from|into|like|than|not|and|or|do|does|did|go|is|are|am|be|a|que|qui|ou|et|dans|sur|sous|avec|pour|par|en|chez|sans|ne|pas|se|y|plus|si|tout|toute|tous|toutes|beaucoup|very|so|as|there|left|well|just|un|une|an|the|le|la|les|some|any|it|fois|an|ans|up|out|off|down|back|away)$/;

/** Whose they are stands before these without 的. */
const close =
  /^(?:爸爸?|妈妈?|哥哥|姐姐|弟弟|妹妹|爷爷|奶奶|家|朋友|老师|男朋友|女朋友|丈夫|妻子|儿子|女儿|孩子|公司|学校|同学|同事)$/;
/** « Une fille » is no daughter. */
const unrelated = /^(?!女儿|妻子|家$)/;

export const isPlace = (zh: string): boolean => /<[^>]*l[^>]*>$/.test(marked(zh));

const base = once(() => {
  const sentences = baseWords().flatMap((word) => word.sentences);
  const small = new Set(
    sentences.flatMap(({ fr, en }) => `${fr} ${en}`.match(/(?<![\p{L}])\p{Ll}+/gu) ?? []),
  );
  return { chinese: sentences.map(({ zh }) => zh).join('\n'), small };
});
export const isSaid = (zh: string | RegExp): boolean =>
  typeof zh === 'string' ? base().chinese.includes(zh) : zh.test(base().chinese);
/** “Everyone” stands in some sentence without its capital, and Tom never does. */
const isName = (words: string[]) =>
  !joins.test(words[0]!.toLowerCase()) &&
  words.every((word) => /^\p{Lu}[\p{L}-]+$/u.test(word) && !base().small.has(word.toLowerCase()));

const irregular: Record<string, string> = { men: 'man', women: 'woman', children: 'child', people: 'person' };
/** “Petites” is petit, and “boxes” box. */
const singulars: Record<Foreign, [RegExp, string][]> = {
  en: [
    [/ies$/, 'y'],
    [/es$/, ''],
    [/s$/, ''],
  ],
  fr: [
    [/[sx]$/, ''],
    [/aux$/, 'al'],
    [/es?$/, ''],
    [/(.)\1es?$/, '$1'],
    [/ves?$/, 'f'],
    [/ses?$/, 'x'],
    [/ches?$/, 'c'],
    [/^belles?$/, 'beau'],
    [/^nouvelles?$|^nouvel$/, 'nouveau'],
    [/^vieilles?$|^vieil$/, 'vieux'],
  ],
};
const formsOf = (text: string, language: Foreign): string[] => {
  const all = text.split(' ').map((word) => word.replace(/(?<=..)s$/, ''));
  const others = singulars[language].map(([ending, end]) => text.replace(ending, end));
  return [...new Set([own(irregular, text) ?? text, all.join(' '), ...others])];
};

/** “Le école” is « l’école » again, as dictionaries write it. */
export const rejoined = (words: string[]): string =>
  words.join(' ').replace(/\b([ldjmts])e (?=[aeiouhéèêà])/g, "$1'");

export function quality(words: string[], language: Foreign): string | undefined {
  if (!words.length || joins.test(words[0]!)) return undefined;
  const forms = formsOf(words.map(plain).join(' '), language);
  return (
    choose(forms, language, /形/) ?? choices(forms, language, /名/).find(({ text }) => /色$/.test(text))
  )?.text;
}

const nationOf = (word: string, language: Foreign) =>
  countries.find((country) => country[language].split(', ').some((name) => plain(name) === plain(word)))
    ?.text;
/** France and the UK, and neither « français » nor “British”. */
const countryOf = (word: string, language: Foreign) =>
  countries.find((country) =>
    country[language]
      .split(', ')
      .some(
        (name, i) =>
          plain(name).replace('the ', '') === plain(word) &&
          (!i || (language === 'fr' ? /^\p{Lu}/u.test(name) : !/(?:ish|an|ese|nch|tch|iss)$/.test(name))),
      ),
  )?.text;

/** What may be said of anything; other qualities only of what the base says them of. */
const common = /^(?:漂亮|便宜|贵|好看|好吃|干净|安静|重要|有名|年轻|聪明|可爱|.色)$/;
const short = /^[大小新好红黑白]$/;

/** 大房子, but 漂亮的房子. */
function described(how: string, thing: string): string | undefined {
  if (isSaid(how + thing) || short.test(how)) return how + thing;
  return common.test(how) || isSaid(`${how}的${thing}`) ? `${how}的${thing}` : undefined;
}
const isOwner = (zh: string) => /<[^>]*[phl][^>]*>$/.test(marked(zh));

/** A thing without its article, as “red car” or « petit chat noir ». */
function named(words: string[], language: Foreign, owned = false): string | undefined {
  const [first = '', ...rest] = words;
  const text = words.map(plain).join(' ');
  if (!text || joins.test(text)) return undefined;
  if (hasChinese(text)) return rest.length ? undefined : text;
  const title = rest.length === 1 && isName(rest) && titles.find(([name]) => name.test(plain(first)))?.[1];
  if (title) {
    const surname = [...surnames].find(([, reading]) => plain(reading) === plain(rest[0]!))?.[0];
    return `${surname ?? rest[0]}${title}`;
  }
  const tongue = own(languages, text);
  if (tongue) return tongue;
  const country = countryOf(text, language);
  if (country) return country;
  const town = own(towns, text.replace(' ', '-'));
  if (town) return town;
  const kind = owned ? close : unrelated;
  // « Thé » without its accent is an article.
  const known =
    (/^the /.test(text) ? undefined : choose(formsOf(text, language), language, /名/, 6, kind)?.text) ??
    own(asked, text);
  if (known) return known;
  if (isName(words)) return words.join(' ');
  if (!rest.length) {
    const nation = /^\p{Lu}.*s$/u.test(first) && nationOf(text, language);
    return nation ? `${nation}人` : undefined;
  }

  const of = words.findIndex((word) => /^(?:de|du|des|of)$/.test(word));
  if (of > 0) {
    // « Un chauffeur de taxi » and “a teacher of Chinese” belong to nobody.
    const kind = /^(?:de|of)$/.test(words[of]!) && named(words.slice(of + 1), language);
    const whose = kind || thing(words.slice(of + 1), language)?.zh;
    const what = named(words.slice(0, of), language, isOwner(whose || ''));
    if (!whose || !what) return undefined;
    if (isSaid(whose + what)) return whose + what;
    return isOwner(whose) || isSaid(`${whose}的${what}`) ? `${whose}的${what}` : undefined;
  }
  const after = language === 'fr' ? words.at(-1)! : '';
  const orders: [string, string[]][] = [
    [first, rest],
    ...(after ? [[after, words.slice(0, -1)] as [string, string[]]] : []),
  ];
  for (const [one, others] of orders) {
    const thing = named(others, language);
    if (!thing) continue;
    const from = nationOf(one, language);
    if (from)
      return (
        choices([plain(one)], language, /名/)
          .map(({ text }) => text + thing)
          .find(isSaid) ?? from + thing
      );
    const how = quality([one], language);
    if (how) return described(how, thing);
    const kind = language === 'en' && named([one], language);
    if (kind && isSaid(kind + thing)) return kind + thing;
  }
  return undefined;
}

/** 一个书 becomes 一本书, and 这个书 becomes 这本书. */
function counted(number: string, thing: string): string {
  if (number.endsWith('些')) return number + thing;
  const many = `一个${thing}`;
  return smooth(many).replace('一', number);
}

export const thing = (words: string[], language: Foreign): Thing | undefined =>
  remember(`thing ${language} ${words.join(' ')}`, () => read(words, language));

function read(words: string[], language: Foreign): Thing | undefined {
  const [first = '', ...rest] = words;
  const small = plain(first);
  const text = words.map(plain).join(' ');
  const pronoun = own(pronouns, text);
  if (pronoun) return { zh: pronoun };
  const make = (what: string | undefined, put: (what: string) => Thing) => (what ? put(what) : undefined);

  const joined = words.findIndex((word) => /^(?:and|et|ou|or)$/.test(word));
  if (joined > 0) {
    const before = thing(words.slice(0, joined), language)?.zh;
    const after = thing(words.slice(joined + 1), language)?.zh;
    return before && after
      ? { zh: `${before}${/^o/.test(words[joined]!) ? '或者' : '和'}${after}` }
      : undefined;
  }
  // My father's car.
  const owner = words.indexOf("'s");
  if (owner > 0) {
    const whose = thing(words.slice(0, owner), language)?.zh;
    return make(whose && named(words.slice(owner + 1), language, true), (what) => ({
      zh: `${whose}的${what}`,
    }));
  }
  for (const [start, amount] of amounts) {
    const found = text.match(start)?.[0].trim().split(' ').length;
    if (!found) continue;
    const what = named(words.slice(found), language);
    // “A little dog” is a small one.
    if (amount !== '一点儿' || /<[^>]*[bf][^>]*>$|[语文钱]<[^>]*>$/.test(marked(what ?? '')))
      return make(what, (what) => ({ zh: amount + what }));
  }
  if (one.test(small)) return make(named(rest, language), (what) => ({ zh: counted('一', what), any: true }));
  const number = countIn(first);
  if (number) return make(named(rest, language), (what) => ({ zh: counted(number, what) }));
  const whose = owners.find(([word]) => word.test(small))?.[1];
  if (whose)
    return make(named(rest, language, true), (what) => ({
      zh: `${whose}${close.test(what) ? '' : '的'}${what}`,
    }));
  const pointer = pointers.find(([word]) => word.test(small))?.[1];
  if (pointer) return make(named(rest, language), (what) => ({ zh: counted(pointer, what) }));
  const bare = words.slice(
    /^(?:de (?:la?|le)|all the|tou(?:s|tes) les) /.test(text) ? 2 : article.test(small) ? 1 : 0,
  );
  return make(named(bare, language), (zh) => ({ zh }));
}
