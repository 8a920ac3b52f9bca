/** The official words with their meanings, found by either side. */
import { readFileSync } from 'node:fs';
import { once } from '@/lib/once';
import { plain } from '@/lib/text';
import { baseWords, readCharacters, type Sentence, type Word } from '@/syllabus/base';
import { formsOf } from '@/syllabus/base/lexicon';
import { officialWords, rank } from '@/syllabus/base/official';
import { pinyinOf } from '@/syllabus/base/pinyin';
import { own } from '@/syllabus/load';
import type { Foreign, Meaning } from '../talk';
import { countries } from './countries';
import { moreWords } from './more-words';
import { readEntries, setPhrases } from './set-phrases';

/**
 * The common shape for words from all sources, so that callers needn't know whether one came from
 * the base, the countries, the extra lists or the characters.
 */
export type Entry = Meaning & {
  text: string;
  pinyin: string;
  /** 0 for an expression that no level lists. */
  level: number;
  /** As the official list tells them: 动, 名 and so on. */
  classes: string;
  /**
   * Empty for countries, single characters and official words without a meaning, so the first one
   * can't be counted on.
   */
  sentences: Sentence[];
};

/** As people ask for it: without accents, articles, and "to" before a verb. */
const keyOf = (text: string) =>
  plain(text)
    .replace(/['’]/g, "'")
    .replace(/\(.*?\)|[«»“”".!?…]/g, ' ')
    .replace(/\s+/g, ' ')
    .trim()
    .replace(/^(?:(?:to be|to|the|an?|some|le|la|les|une?|des|du|de la|se) |l'|s'|d'|de l')/, '');

/**
 * Takes off the brackets but keeps what is in them: 没（有） is shown as 没有. The text has full-width
 * brackets and the pinyin plain ones, hence two patterns.
 */
const entry = ({ text, pinyin, level, classes, fr, en, sentences }: Word): Entry => ({
  text: text.replace(/[（）]/g, ''),
  pinyin: pinyin.replace(/[()]/g, ''),
  level: rank(level),
  classes,
  fr,
  en,
  sentences,
});

/**
 * Built at the first look-up and then kept. The order of the passes is what ranks the senses,
 * because callers often take the first entry: base words come first, countries go behind them,
 * `moreWords` go in front, and the rarer words go last. Moving a pass changes which translation is
 * given.
 */
const dictionary = once(() => {
  const chinese = new Map<string, Entry[]>();
  const foreign = { fr: new Map<string, Entry[]>(), en: new Map<string, Entry[]>() };
  const sentences = { fr: new Map<string, Sentence>(), en: new Map<string, Sentence>() };
  // Adds at the end, and only if the key has no entry with the same Chinese. Two senses of one
  // word that shorten to the same key therefore give it once.
  const add = (map: Map<string, Entry[]>, key: string, one: Entry) => {
    const found = map.get(key) ?? [];
    if (!found.some(({ text }) => text === one.text)) map.set(key, [...found, one]);
  };
  for (const word of baseWords()) {
    const one = entry(word);
    // Gets the text with its brackets, so that the optional part can still be told apart. Entries
    // are collected, not replaced, since two words may be written alike.
    for (const [form] of formsOf(word.text, word.pinyin))
      chinese.set(form, [...(chinese.get(form) ?? []), one]);
    for (const language of ['fr', 'en'] as const) {
      // “to eat; to dine” is filed under eat and dine: `keyOf` trims each piece before it takes
      // off the “to”.
      for (const sense of word[language].split(/[;,]/)) add(foreign[language], keyOf(sense), one);
      for (const sentence of word.sentences) {
        const key = keyOf(sentence[language]);
        // The first sentence keeps its key when two have the same translation.
        if (!sentences[language].has(key)) sentences[language].set(key, sentence);
      }
    }
  }
  for (const country of countries) {
    // Replaces what the base had for this name, while the foreign names below are only added to.
    chinese.set(country.text, [country]);
    // « Français » is the language first, but who says it of himself comes from there.
    for (const language of ['fr', 'en'] as const)
      for (const name of country[language].split(', '))
        foreign[language].set(keyOf(name), [...(foreign[language].get(keyOf(name)) ?? []), country]);
  }
  // Put in front, these win over base words in French and English, but in Chinese they only fill
  // gaps.
  for (const word of moreWords) {
    if (!chinese.has(word.text)) chinese.set(word.text, [word]);
    for (const language of ['fr', 'en'] as const)
      for (const name of word[language].split(', '))
        foreign[language].set(keyOf(name), [word, ...(foreign[language].get(keyOf(name)) ?? [])]);
  }
  // The path starts from the working directory, so the program has to be run from the root of the
  // project.
  const more = (file: string) =>
    readEntries(readFileSync(`src/assistant/answers/reading/${file}.txt`, 'utf8'));
  // What she says in talks, so that she can tell what it means.
  for (const word of more('her-words')) if (!chinese.has(word.text)) chinese.set(word.text, [word]);
  for (const word of more('rarer-words')) {
    if (!chinese.has(word.text)) chinese.set(word.text, [word]);
    for (const language of ['fr', 'en'] as const)
      for (const name of word[language].split(', ')) add(foreign[language], keyOf(name), word);
  }
  // 杯 stands in no list by itself.
  const characters = new Map(
    readCharacters(() => undefined).map(({ sign, level, fr, en }): [string, Entry] => [
      sign,
      { text: sign, pinyin: pinyinOf(sign, 6), level: rank(level), classes: '', fr, en, sentences: [] },
    ]),
  );
  // Characters stay in a map of their own, so that they don't mix with the words that
  // `wordsOfLevel` gathers.
  return { chinese, foreign, sentences, characters };
});

/** What a Chinese word means, the commonest sense first. The last words of the list have no meaning yet. */
export function findChinese(text: string): Entry[] {
  // A set phrase hides any word written the same. After it come words, then single characters,
  // then the official list, and the first source that has the text ends the search.
  const phrase = setPhrases.find((one) => one.text === text);
  const found = phrase ? [phrase] : dictionary().chinese.get(text);
  if (found) return found;
  const character = dictionary().characters.get(text);
  if (character) return [character];
  const official = officialWords.filter((word) => word.text === text);
  // Gives an empty list for an unknown text, and entries with empty `fr` and `en` for a word
  // without a meaning, so finding an entry doesn't promise a translation.
  return official.map(({ pinyin, level, classes }) => ({
    text,
    pinyin,
    level: rank(level),
    classes,
    fr: '',
    en: '',
    sentences: [],
  }));
}

/** Words that the base tells more exactly, or whose first sense is rarely meant. */
const meant: Record<string, string> = {
  running: '跑步',
  jogging: '跑步',
  swimming: '游泳',
  cooking: '做饭',
  reading: '看书',
  driving: '开车',
  dancing: '跳舞',
  singing: '唱歌',
  drawing: '画画儿',
  painting: '画画儿',
  hiking: '爬山',
  cycling: '骑车',
  shopping: '买东西',
  fishing: '钓鱼',
  skiing: '滑雪',
  landscape: '风景',
  paysage: '风景',
  view: '风景',
  'well done': '做得好',
  divorce: '离婚',
  divorcee: '离婚',
  divorced: '离婚',
  brother: '哥哥',
  frere: '哥哥',
  sister: '姐姐',
  sœur: '姐姐',
  family: '家人',
  famille: '家人',
  hair: '头发',
  children: '孩子',
  enfants: '孩子',
  like: '喜欢',
  tv: '电视',
  tele: '电视',
  'train station': '火车站',
  station: '车站',
  phone: '手机',
  desk: '桌子',
  lamb: '羊肉',
  agneau: '羊肉',
  beef: '牛肉',
  pork: '猪肉',
  femme: '女人',
  woman: '女人',
  parents: '父母',
  tone: '声调',
  tones: '声调',
  ton: '声调',
  tons: '声调',
  lyceen: '中学生',
  lyceenne: '中学生',
  collegien: '中学生',
  collegienne: '中学生',
  delicieux: '好吃',
  delicious: '好吃',
  serveur: '服务员',
  serveuse: '服务员',
  waiter: '服务员',
  waitress: '服务员',
  copain: '男朋友',
  copine: '女朋友',
  boyfriend: '男朋友',
  girlfriend: '女朋友',
  grandma: '奶奶',
  gran: '奶奶',
  nan: '奶奶',
  granny: '奶奶',
  mamie: '奶奶',
  meme: '奶奶',
  grandpa: '爷爷',
  grandad: '爷爷',
  papi: '爷爷',
  papy: '爷爷',
  pepe: '爷爷',
  mom: '妈妈',
  daddy: '爸爸',
  telly: '电视',
  holiday: '假期',
  holidays: '假期',
  vacances: '假期',
  cop: '警察',
  flic: '警察',
  movie: '电影',
  cellphone: '手机',
  veg: '蔬菜',
  veggie: '蔬菜',
  uni: '大学',
  fac: '大学',
  guy: '人',
  couch: '沙发',
  pic: '照片',
  pics: '照片',
  candy: '糖',
  sweets: '糖',
  sweater: '毛衣',
  sick: '生病',
  malade: '生病',
  malades: '生病',
  bac: '高考',
  hard: '难',
  scared: '害怕',
  nice: '好',
  yummy: '好吃',
  boulot: '工作',
  taf: '工作',
  bosser: '工作',
  resto: '饭馆',
  gosse: '孩子',
  gosses: '孩子',
  mec: '男人',
  appart: '公寓',
  bagnole: '车',
  prof: '老师',
  toubib: '医生',
  cine: '电影院',
  bouquin: '书',
  godasses: '鞋',
  fringues: '衣服',
  bouffe: '菜',
  belle: '漂亮',
  soif: '渴',
  rigolo: '有意思',
  rigolote: '有意思',
  mignonne: '可爱',
};

/**
 * Feminine endings as they look without accents: infirmiere → infirmier, actrice → acteur,
 * italienne → italien, etudiante → etudiant.
 */
const endings: [RegExp, string][] = [
  [/iere$/, 'ier'],
  [/euse$/, 'eur'],
  [/trice$/, 'teur'],
  [/([ie])nne$/, '$1n'],
  [/(?<=[tndr])e$/, ''],
];
const masculine = (word: string) =>
  endings.flatMap(([feminine, ending]) => (feminine.test(word) ? word.replace(feminine, ending) : []));

/** The Chinese words for a French or English one, those of the first levels first. */
export function findForeign(text: string, language: Foreign): Entry[] {
  const key = keyOf(text);
  // Nothing is left of a text like “?!”, and no word should be found for it.
  if (!key) return [];
  const words = dictionary().foreign[language];
  // « Infirmière » is listed as infirmier, and “cats” as cat.
  const others = [key.replace(/(?<=..)[sx]$/, ''), ...(language === 'fr' ? masculine(key) : [])];
  // Shortened forms are tried only when the key itself is unknown, and only nouns count then,
  // since a final s or e on other words needn't be a plural or a feminine.
  const found =
    words.get(key) ??
    others.flatMap((other) => words.get(other)?.filter(({ classes }) => /名/.test(classes)) ?? []);
  const usual = own(meant, key);
  // Stays undefined if the preferred word has no entry, and the ordinary result then stands.
  const first = usual ? findChinese(usual)[0] : undefined;
  // Moves the preferred word to the front without listing it twice: “brother” gives 哥哥 first, then
  // whatever else was found.
  return first ? [first, ...found.filter((one) => one.text !== first.text)] : found;
}

/** The Chinese for a whole sentence, where the base has just this one. */
export const findSentence = (text: string, language: Foreign): Sentence | undefined =>
  dictionary().sentences[language].get(keyOf(text));

/**
 * Goes through the words and not the characters. Level 0 gives what no level lists, the countries
 * among them.
 */
export const wordsOfLevel = (level: number): Entry[] =>
  [...dictionary().chinese.values()].flat().filter((one) => one.level === level);
