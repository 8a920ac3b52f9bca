/** What a learner may fill into the ways to say something: `{food}`, `{number}`, `{quality}`. */
import { isCountry } from '../reading/countries';
import { findForeign } from '../reading/dictionary';
import { around, aside, placesOf, spanIn } from './around';
import { countIn, numberIn } from './numbers';
import { formsOf } from './patterns';
import { baseOf, qualities } from './qualities';
import { nationOf, type Thing, things } from './things';
import type { Found, Text } from './words';

/** Which things fit, by the letters of `things.txt`. */
export const kinds: Record<string, RegExp> = {
  who: /h/,
  child: /k/,
  sign: /./,
  mistake: /./,
  club: /[px]/,
  exam: /x/,
  lesson: /x/,
  band: /p/,
  medicine: /o/,
  whom: /h/,
  kin: /k/,
  job: /^[^k]*h[^k]*$/,
  event: /[xp]/,
  place: /p/,
  town: /C/,
  food: /f/,
  drink: /d/,
  named: /y/,
  photo: /q/,
  money: /\$/,
  animal: /a/,
  vehicle: /v/,
  lang: /l/,
  sport: /s/,
  game: /g/,
  message: /r/,
  read: /[r*]/,
  watch: /[ws*]/,
  hear: /[u*]/,
  clothes: /[c*]/,
  body: /b/,
  it: /I/,
  ca: /^I$/,
  /** We, who ask for something. */
  me: /m/,
  object: /[orc]/,
  this: /^\*$/,
  ill: /z/,
  any: /^[^z]*$/,
  thing: /^[^hz]*$/,
};

/** 比我高, 跟我一样高. */
function comparison(words: string[], text: Text): Found<string>[] {
  const said = words.join(' ');
  const [, how = '', first = ''] =
    said.match(/^(plus|moins|aussi) (.+?) que /) ??
    said.match(/^()(meilleure?s?) que /) ??
    said.match(/^(more|less|as) (.+?) (?:than|as) /) ??
    said.match(/^((?:much |a bit |a little )?)(\S+er) than /) ??
    [];
  // None of the four patterns matched, or nothing stood between the words that compare.
  if (!first) return [];
  // “Bigger” is led back to its base first. Otherwise the words must be one quality down to the
  // last, so “more tired” is asked for as “tired”.
  const base =
    baseOf(first, text, 'er') ?? qualities(first.split(' '), text).find(({ rest }) => !rest.length)?.value.zh;
  // Of age, 老 alone is put as 年纪大, so “older than me” ends in 比我年纪大.
  const quality = base?.replace(/^老$/, '年纪大');
  const after = words.slice(`${how} ${first}`.trim().split(' ').length + 1);
  if (!quality) return [];
  return things(after, text).flatMap(({ value, rest }) => {
    // “It” has an empty zh and can't be compared with.
    if (!value.zh) return [];
    // “Less tall than me” is turned round, 没有我高, as Chinese has no word for less here.
    const zh = /^(?:moins|less)$/.test(how)
      ? `没有${value.zh}${quality}`
      : /^(?:aussi|as)$/.test(how)
        ? `跟${value.zh}一样${quality}`
        : `比${value.zh}${quality}${/much/.test(how) ? '得多' : /a (?:bit|little)/.test(how) ? '一点儿' : ''}`;
    return { value: zh, rest };
  });
}

type Reader = (words: string[], text: Text) => Found<string>[];

/**
 * A reading for which put gives nothing is dropped. So “favourite”, whose told is empty, doesn't
 * fill {quality}, though {how} takes it.
 */
const map = <T>(found: Found<T>[], put: (value: T) => string | undefined): Found<string>[] =>
  found.flatMap(({ value, rest }) => {
    const zh = put(value);
    return zh ? { value: zh, rest } : [];
  });
const asked = /^(?:quoi|comment|@?what|@?how|qui|who|quel\w*)$/;
const capital = (word: string) => word.replace(/^./, (sign) => sign.toUpperCase());
/** “Far from here” */
export const here: Record<string, string> = { here: '这儿', ici: '这儿', there: '那儿' };

/**
 * A slot found here is read by its own function, and its name isn't looked up in kinds.
 */
const readers: Record<string, Reader> = {
  compared: comparison,
  number: ([first = '', ...rest]) => {
    // Only 二 as the whole number becomes 两; 十二 stays.
    const value = numberIn(first)?.replace(/^二$/, '两');
    return value ? [{ value, rest }] : [];
  },
  nation: ([first = '', ...rest], text) => {
    // “I'm France” comes from there, too.
    const value =
      nationOf(first, text.language) ??
      things([first], text).find((one) => isCountry(one.value.zh))?.value.zh;
    return value ? [{ value, rest }] : [];
  },
  name: (words, text) => {
    const [first = ''] = words;
    // Question words and numbers are no names. A word that isn't among the names of the text is
    // also refused if around() can read it.
    if (!first || asked.test(first) || countIn(first) || (!text.names.has(first) && around([first], text)))
      return [];
    // Two words are tried before one. If there is just one word, the slice is shorter than end and
    // the first try is dropped, which keeps the same name from coming twice.
    return [2, 1].flatMap((end) => {
      const own = words.slice(0, end);
      // “My dog is called max”, “wang li”
      const isAll = end === 1 || words.length === 2;
      // A name the text doesn't know is taken with capitals, “max” as Max. Two such words count
      // only if nothing follows them.
      const value = text.names.get(own.join(' ')) ?? (isAll ? own.map(capital).join(' ') : '');
      return value && own.length === end ? [{ value, rest: words.slice(end) }] : [];
    });
  },
  called: ([first = '', ...rest], text) => {
    const value = text.names.get(first);
    return value ? [{ value, rest }] : [];
  },
  spot: placesOf,
  where: (words, text) =>
    placesOf(words, text).filter(({ value }) =>
      /^(?:哪儿|这儿|那儿|国外|附近|楼[上下]|外面|市中心|农村|海边|山里)$/.test(value),
    ),
  how: (words, text) => map(qualities(words, text), ({ zh }) => zh),
  quality: (words, text) => map(qualities(words, text), ({ told }) => told),
  colour: (words, text) => map(qualities(words, text), ({ zh }) => (zh.endsWith('色') ? zh : undefined)),
  more: (words, text) =>
    map(qualities(words, text), ({ zh, told }) => (told.startsWith('更') ? zh : undefined)),
  // A time whose first part has 年 or 月 takes 在, and other times take 是.
  when: (words, text) =>
    map(aside(words, text), ({ when }) => when && `${/[年月]/.test(when[0]!) ? '在' : '是'}${when.join('')}`),
  // One span, several or none all end up as a flat list.
  span: (words) => [spanIn(words) ?? []].flat(),
};

/**
 * The letters must fit and, where named has a pattern for the slot, the Chinese too: an exam needs
 * x and 考试. A slot needs an entry in readers or in kinds, or this throws once a thing is found.
 */
const isFitting = (name: string, { zh, kinds: letters }: Thing): boolean =>
  kinds[name]!.test(letters) && (named[name]?.test(zh) ?? true);
/** These have no letter of their own. */
const named: Record<string, RegExp> = {
  this: /^(?!什么)/,
  child: /第.个孩子$|宝宝$/,
  sign: /(?:词|字|拼音)$/,
  mistake: /错误$/,
  club: /俱乐部|[队团班]$/,
  exam: /考试/,
  lesson: /课$/,
  band: /乐队|乐团|合唱团/,
  medicine: /药|[抗维]生素|片$/,
};

const isUnknown = (word: string, { language }: Text) =>
  /^[a-z]{4,}$/.test(word) && !findForeign(word, language).length && !formsOf(word, language).length;

/** All that the first words may mean in such a place. */
export function fillings(name: string, words: string[], text: Text): Found<string>[] {
  // A plural slot is read like its singular. kinds is asked with the full name, as “this” and
  // “clothes” end in s themselves.
  const read = readers[name.replace(/s$/, '')];
  if (read) return read(words, text);
  const place = name === 'place' && here[words[0] ?? ''];
  if (place) return [{ value: place, rest: words.slice(1) }];
  const found = things(words, text);
  // “I'm from ballymena”: what no list has is a town.
  if (name === 'town' && !found.length && isUnknown(words[0] ?? '', text))
    return [{ value: capital(words[0]!), rest: words.slice(1) }];
  return found.flatMap(({ value, rest }) => {
    // “A” tells nothing of jobs and of taking the bus.
    const isBare = name === 'job' || (/^(?:vehicle|body|band|lesson|event)$/.test(name) && value.any);
    // A job is bare in any case, 老师 for “a teacher”. The other five lose their number just after
    // “a”.
    return isFitting(name, value) ? { value: isBare ? value.bare : value.zh, rest } : [];
  });
}
