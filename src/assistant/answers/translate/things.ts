/** Puts French and English names of things into Chinese: “two red cars” is 两辆红色的汽车. */
import { readFileSync } from 'node:fs';
import { once } from '@/lib/once';
import { hasChinese, plain } from '@/lib/text';
import { surnames } from '@/syllabus/base/lexicon';
import { own } from '@/syllabus/load';
import { smooth } from '../mistakes';
import { marked } from '../mistakes/kinds';
import { countries, towns } from '../reading/countries';
import { findForeign } from '../reading/dictionary';
import type { Foreign } from '../talk';
import { countIn } from './numbers';
import { attribute, type Quality, qualities } from './qualities';
import { type Found, remember, type Text, wordsOf } from './words';

/** The letters are those of `things.txt`: h a human, p a place, f food. */
type Noun = { zh: string; kinds: string; measure?: string };
/**
 * zh goes into the sentence, and bare is the part that owned() looks for in it to put further
 * words before. Where bare isn't found in zh, the replacement changes nothing, so the two must be
 * built together.
 */
export type Thing = {
  zh: string;
  /**
   * One letter for each kind, in no set order, so patterns look for a letter anywhere. It can be
   * empty after two unlike things were joined.
   */
  kinds: string;
  /** Without its number: 书 for 一本书. */
  bare: string;
  /** “A book” and no certain one. */
  any?: true;
};

/** Further forms under which a word may stand in a text. */
function formsOf(name: string, kinds: string, language: Foreign): string[] {
  // The rules are tried blindly and may give repeats or forms nobody writes, as “babys” beside
  // “babies”. put() passes over a noun that a form already has.
  const all = [name];
  if (language === 'en')
    all.push(
      `${name
        .replace(/y$/, 'ie')
        .replace(/(?<=s|sh|ch|x|o)$/, 'e')
        .replace(/f$/, 've')}s`,
      `${name}s`,
    );
  else {
    // Only a noun whose one kind is h gets a feminine by rule: “acteur” gives “actrice”, “vendeur”
    // gives “vendeuse”. With further letters, as for friends and kin, just the few words named
    // below get an e.
    const feminine = /^h$/.test(kinds)
      ? [
          name.replace(/er$/, 'ere'),
          name.replace(/teur$/, 'trice'),
          name.replace(/eur$/, 'euse'),
          name.replace(/([eo])n$/, '$1nne'),
          name.replace(/(?<=[tdinse])$/, 'e'),
        ]
      : [name.replace(/(?<=^(?:ami|voisin|collegue|meilleur ami|bon ami|petit ami))$/, 'e')];
    // Names of several words can be plural in different places. “Petit ami” takes an s on both
    // words, “pomme de terre” on the first. The endings -eau, -eu and -al have their own plurals,
    // as “bateaux” and “journaux”.
    for (const one of [name, ...feminine])
      all.push(
        one,
        one.replace(/(?<=eau|eu)$/, 'x').replace(/al$/, 'aux'),
        one.replace(/(?<=[a-z])(?= |$)/g, 's'),
        `${one}s`,
        one.replace(/ /, 's '),
      );
  }
  return all;
}

/**
 * This fills accented and nations as well as the nouns, so nouns() must have been called before
 * either of them is read.
 */
const nouns = once(() => {
  const all = { fr: new Map<string, Noun[]>(), en: new Map<string, Noun[]>() };
  const listed: [string, Noun, Foreign][] = [];
  // A name may stand for several nouns, and they are kept in the order of the list. The same
  // Chinese isn't added twice, and the kinds and measure given first are the ones that stay.
  const put = (name: string, noun: Noun, language: Foreign) => {
    const known = all[language].get(name) ?? [];
    if (!known.some(({ zh }) => zh === noun.zh)) all[language].set(name, [...known, noun]);
  };
  let [kinds, measure] = ['', ''];
  const accent = /ée?s?$/;
  for (const line of readFileSync('src/assistant/answers/translate/things.txt', 'utf8').trim().split('\n')) {
    // A heading sets the kinds and the measure for all lines down to the next heading.
    if (line.startsWith('# ')) {
      [, kinds = '', measure = ''] = line.split(' ');
      continue;
    }
    // A fourth column gives a line its own measure in place of the heading's.
    const [zh = '', en = '', fr = '', own = measure] = line.split(/ ?\| ?/);
    for (const [language, names] of [
      ['en', en],
      ['fr', fr],
    ] as const)
      for (const name of names.split(', ')) {
        const noun = { zh, kinds, measure: own };
        const key = wordsOf(name, language).join(' ');
        // The accent is looked for in the name as it's written in the list, before wordsOf() makes
        // a key of it.
        if (accent.test(name)) for (const end of ['', 's']) accented.add(key + end);
        put(key, noun, language);
        // The names are kept for a second pass, since forms can be built only when all listed
        // names are known.
        listed.push([key, noun, language]);
      }
  }
  for (const country of countries)
    for (const language of ['fr', 'en'] as const) {
      // The first name is the country; the others are mostly its people and languages. Articles
      // are taken off so that “the” can be read by determiners().
      const [name = '', ...others] = country[language]
        .split(', ')
        .map((one) => wordsOf(one, language).join(' ').replace(/^the /, ''));
      for (const own of [
        name,
        ...others.filter((one) =>
          /^(?:united|royaume|etats|pays|england|holland|britain|america$|us$|usa$|uk$)/.test(one),
        ),
      ])
        put(own, { zh: country.text, kinds: 'pC' }, language);
      // All the other names lead to the country, even those that were put in as names of it just
      // above.
      for (const people of others) nations[language].set(people, country.text);
    }
  for (const [name, zh] of Object.entries(towns))
    for (const language of ['fr', 'en'] as const)
      if (!/语$/.test(zh)) put(name.replace('-', ' '), { zh, kinds: 'pC' }, language);
  // « Cousine » is in the list itself, and no form of cousin.
  const own = { fr: new Set(all.fr.keys()), en: new Set(all.en.keys()) };
  // The sets of listed names were taken before this loop, so forms added here don't block one
  // another, and one form may get nouns from several names.
  for (const [name, noun, language] of listed)
    for (const form of formsOf(name, noun.kinds, language))
      if (!own[language].has(form)) put(form, noun, language);
  return all;
});
/** Things that do end in é: « thé », « musée ». */
const accented = new Set<string>();
/**
 * Filled by nouns(), from names of peoples to the country in Chinese.
 */
const nations = { fr: new Map<string, string>(), en: new Map<string, string>() };
/** “Belgian” is 比利时, like « belges ». */
export function nationOf(word: string, language: Foreign): string | undefined {
  // Called for what it fills in, not for its result. Without it the first question about a nation
  // would find an empty map.
  nouns();
  return nations[language].get(word) ?? nations[language].get(word.replace(/s$/, ''));
}

/**
 * On the left are the letters that marked() gives, on the right those of things.txt. The same
 * letter can differ: l is a place on the left and a language on the right.
 */
const kindOf: Record<string, string> = { h: 'h', l: 'p', t: 't', f: 'f', b: 'd', y: 'v' };
/** These join others, and name nothing. */
const empty =
  /^(?:the|and|does|did|done|doing|can|will|may|must|might|has|have|are|was|were|not|her|his|its|for|from|with|what|how|who|why|but|so|les|une|est|sont|ont|pas|plus|que|qui|dans|sur|sous|avec|pour|par|chez|sans|mais|car|tout|toute|tous|bien|tres|peu|trop|être|etre|avoir|fait|faire|dit|elle|ils|lui|eux|leur|y|en|vers|entre|fois|soit|like|love|back|out|off|down|well|just|left|there|here|then|when|if|si|quand|comme|point|mine|last|more|most|much|such|ton|son|mes|ses|cartes?|years?|ans?|annees?|jours?|days?|weeks?|semaines?|months?|mois|hours?|heures?|minutes?|nights?|nuits?|times?|temps|journees?|passe|monde|meme|above|below|thing|matter)$/;
/** Illnesses and the like are something that one does in Chinese: 拉肚子. */
const done =
  /^(?:烤焦|拉肚|流|晕|打(?![火字孔蛋])|吃(?!货)|喝醉|睡[着懒过]|发[脾霉出]|做鬼|生[锈闷]|下[厨蛋]|撒|坐|骑|想|没|有点|松了|孕吐|反胃|尿床|卡住|晒|看|买|起[鸡球床])|^(?:抿|落枕|过敏|感冒|发烧|失眠|中暑|骨折|扭伤|便秘|感染|拔牙)|[疼晕吐痛倒醉]$/;
/** A word that the lists of words have as a thing, and first of all as this one. */
function listed(name: string, language: Foreign, isAccented: boolean): Noun[] {
  // Words this short or this common would too easily be taken for things. Relatives by marriage
  // are left to the list and to pronouns, since « beau » in them isn't handsome.
  if (/ in law$|^(?:beau|belle) /.test(name) || name.length < 3 || empty.test(name) || countIn(name))
    return [];
  // A plural is also compared without its s or x, if two letters are left before it.
  const single = name.replace(/(?<=..)[sx]$/, '');
  const dashed = name.replace(/ /g, '-');
  const entry = [
    ...findForeign(name, language),
    ...(dashed === name ? [] : findForeign(dashed, language)),
  ].find((one) => {
    // A word typed with é at its end must have an entry whose French has one too.
    if (isAccented && !/ée?s?(?![\p{L}])/u.test(one.fr)) return false;
    // Notes in brackets are taken off, so that a noun with a remark still counts as 名 alone.
    const kinds = one.classes.replace(/（.*?）/g, '');
    // Only the first meaning of an entry is compared, without its article. A word that stands
    // further down in a gloss would bring in a rare translation.
    const first = plain(one[language].split(/[;,]/)[0]!)
      .replace(/œ/g, 'oe')
      .replace(/^(?:an?|the|une?|l[ea]s?) |^l'/, '')
      .trim();
    // The entry must be a noun and nothing else, and of a level under 5.
    return /^名$/.test(kinds) && one.level < 5 && (first === name || first === single || first === dashed);
  });
  if (!entry || /[上里下]$/.test(entry.text) || /^(?:petite?|small|little) /.test(name)) return [];
  // The letters are read from the sign at the end of the marked text, and are empty if there is
  // none.
  const letters = marked(entry.text).match(/<([^>]*)>$/)?.[1] ?? '';
  // Days and times stand elsewhere.
  if (letters.includes('t')) return [];
  // Kind z takes no number and no adjective: measured() gives it back as it is, and described()
  // passes it over after a quality.
  if (done.test(entry.text)) return [{ zh: entry.text, kinds: 'z' }];
  // Letters without a match fall away, and e stands in if none is left, so a noun from the
  // dictionary has at least one kind.
  return [{ zh: entry.text, kinds: [...letters].map((one) => kindOf[one] ?? '').join('') || 'e' }];
}

const nounsFor = (words: string[], text: Text): Noun[] =>
  remember(text, 'noun', words, () => {
    if (text.people.has(words[0]!)) return [];
    const name = words.join(' ');
    // The nouns of things.txt come before the dictionary, which is asked only for names they don't
    // have.
    const own = nouns()[text.language].get(name);
    const isAccented = text.accented.has(name);
    // If the word was written with an accent and the listed noun has none, it's another word. Then
    // there is no noun at all, rather than a try in the dictionary.
    return own && isAccented && !accented.has(name) ? [] : (own ?? listed(name, text.language, isAccented));
  });

/** What stands before a thing, and how it's put: 一本, 我的, 很多. */
type Before = {
  /**
   * Gets the noun for its kinds and measure, and zh for the text with adjectives in it. For two
   * red cars the measure comes from 汽车, while 红色的汽车 is what is put after 两辆.
   */
  put: (noun: Noun, zh: string) => string;
  /**
   * Set by “a” and « une ».
   */
  any?: true;
  /**
   * Set where the determiner leaves no trace in Chinese, as with “the” and “some”.
   */
  bare?: true;
  /**
   * Makes single() put kin first among the nouns, and lets a name follow: “my daughter Zoé”.
   */
  owned?: true;
  /**
   * True for 一点儿 alone, which fits food, drink and the like but no houses.
   */
  some?: boolean;
};
/**
 * « Son » and « sa » tell nothing of whose sex it is, and are put as 他.
 */
const owners: [RegExp, string][] = [
  [/^(?:my|mon|ma|mes)$/, '我'],
  [/^(?:your|ton|ta|tes|votre|vos)$/, '你'],
  [/^(?:his|son|sa|ses)$/, '他'],
  [/^her$/, '她'],
  [/^(?:our|notre|nos)$/, '我们'],
  [/^(?:their|leurs?)$/, '他们'],
];
/**
 * The default lets callers pass a word that may not be there.
 */
export const isOwner = (word = ''): boolean => owners.some(([name]) => name.test(word));

/** 一个书 is 一本书. */
const measured = (number: string, noun: Noun, zh: string) =>
  noun.kinds === 'z'
    ? zh
    : noun.measure === '-'
      ? number + zh
      : noun.measure
        ? `${number}${noun.measure}${zh}`
        : smooth(`一个${noun.zh}`).replace('一', number).replace(noun.zh, zh);
/**
 * The # stands for the measure word, which depends on the noun: 第二# before a car is 第二辆.
 */
const ordinals: [RegExp, string][] = [
  [/^(?:the |l[ea] |(?:my|mon|ma) )?(?:first|premiere?) /, '第一#'],
  [/^(?:the |l[ea] |(?:my|mon|ma) )?(?:second|deuxieme) /, '第二#'],
  [/^(?:the |l[ea] |(?:my|mon|ma) )?(?:third|troisieme) /, '第三#'],
  [/^(?:the |l[ea] )?(?:next|prochaine?) /, '下一#'],
  [/^(?:the |l[ea] )?(?:last|derniere?) /, '最后一#'],
];
/**
 * The last sign tells how the words are joined: # takes the noun's measure, “?” chooses between 几
 * and 多少, and anything else goes straight before the noun. A plate, a bottle or a bowl already is
 * the measure, so 一盘 has no #. The lookaheads leave “what time” and « tout le monde » to other
 * readers.
 */
const before: [RegExp, string][] = [
  [
    /^(?:beaucoup de(?: la| les?)?|plein de|many|much|a lot of|lots of|loads of|so many|tellement de|pas mal de) /,
    '很多',
  ],
  [/^(?:too many|too much|trop de) /, '太多'],
  [/^(?:the whole|the entire|toute la(?! famille)|tout le(?! monde| temps)) /, '整个'],
  [/^(?:all the|all my|all|tous les|toutes les|tous mes|toutes mes) /, '所有的'],
  [/^(?:every|each|chaque) /, '每#'],
  [/^(?:a few|several|quelques|plusieurs) /, '一些'],
  [/^(?:another|un autre|une autre) /, '另一#'],
  [/^(?:how many|combien de) /, '几?'],
  [/^(?:how much) /, '多少'],
  [/^(?:which|quelles?|quels?) /, '哪#'],
  [/^(?:what kind of|what sort of|quel genre de|quel type de|what(?! (?:time|day|do|is|are)\b)) /, '什么'],
  [/^(?:the same|l[ea] meme) /, '同一#'],
  [/^(?:this|ce|cet|cette) /, '这#'],
  [/^(?:that) /, '那#'],
  [/^(?:these|ces) /, '这些'],
  [/^(?:those) /, '那些'],
  [/^(?:more) /, '更多的'],
  [/^une dizaine (?:de )/, '十来#'],
  [/^une douzaine (?:de )/, '十二#'],
  [/^une vingtaine (?:de )/, '大概二十#'],
  [/^une trentaine (?:de )/, '大概三十#'],
  [/^une cinquantaine (?:de )/, '大概五十#'],
  [/^une centaine (?:de )/, '大概一百#'],
  [/^(?:(?:a |une )?(?:plate|assiette) (?:of|de) )/, '一盘'],
  [/^(?:(?:a |une )?(?:piece|slice|morceau|part|tranche) (?:of|de) )/, '一块'],
  [/^(?:(?:a |un )?(?:kilo|kg) (?:of|de) )/, '一公斤'],
  [/^(?:(?:a |une? )?(?:pot|theiere) (?:of|de) )/, '一壶'],
  [/^(?:(?:a |une )?(?:pair|paire) (?:of|de) )/, '一双'],
  [/^(?:(?:a |an |une? )?(?:glass|cup|verre|tasse) (?:of|de) )/, '一杯'],
  [/^(?:(?:a |une )?(?:bottle|bouteille) (?:of|de) )/, '一瓶'],
  [/^(?:(?:a |un )?(?:bowl|bol) (?:of|de) )/, '一碗'],
  [/^(?:a little|a bit of|un peu de) /, '一点儿'],
];

function determiners(words: string[], text: Text): Found<Before>[] {
  const [first = ''] = words;
  // The space at the end lets a pattern that ends in one match on the last word, too.
  const said = `${words.join(' ')} `;
  const found: Found<Before>[] = [];
  // The search doesn't stop at a match. Each pattern that fits gives a reading, and single() tries
  // them all.
  for (const [pattern, zh] of before) {
    const start = said.match(pattern)?.[0];
    if (start)
      found.push({
        value: {
          // “How many” before food, drink and kind e, and before 人 and 时间, is 多少 without a
          // measure. Other nouns take 几 with theirs, as 几辆汽车.
          put: (noun, what) =>
            zh === '几?'
              ? /[fde]/.test(noun.kinds) || /^(?:人|时间)$/.test(noun.zh)
                ? `多少${what}`
                : measured('几', noun, what)
              : zh.endsWith('#')
                ? measured(zh.slice(0, -1), noun, what)
                : zh + what,
          some: zh === '一点儿',
        },
        rest: words.slice(start.trim().split(' ').length),
      });
  }
  const owner = owners.find(([name]) => name.test(first))?.[1];
  if (owner)
    found.push({
      value: {
        // 的 falls away for kin and parts of the body of up to three characters, 我妈妈, and before
        // home, company and school. It also does before 最大的, so “my oldest son” is 我最大的儿子.
        // Otherwise it stays: 我的汽车.
        put: ({ kinds }, zh) =>
          `${owner}${(/[kb]/.test(kinds) && zh.length < 4) || /^(?:家|公司|学校|最.的|最喜欢的|以前的|第一)/.test(zh) ? '' : '的'}${zh}`,
        owned: true,
      },
      rest: words.slice(1),
    });
  // « Pas d’un grand mariage »
  if (first === 'de' && /^une?$/.test(words[1] ?? '')) return determiners(words.slice(1), text);
  if ((text.language === 'fr' ? /^une?$/ : /^an?$/).test(first))
    found.push({ value: { put: (noun, zh) => measured('一', noun, zh), any: true }, rest: words.slice(1) });
  // My two children
  const many = owner && countIn(words[1] ?? '');
  // Here 的 stays even for kin, since a number comes between: 我的两个孩子. The reading with the owner
  // alone is in the list already, but its rest begins with the number.
  if (many)
    found.push({
      value: { put: (noun, zh) => `${owner}的${measured(many, noun, zh)}`, owned: true },
      rest: words.slice(2),
    });
  const isAbout = /^(?:about|around|environ)$/.test(first);
  // After “about” the number is the second word, and both are taken off.
  const number = countIn(words[isAbout ? 1 : 0] ?? '');
  if (number)
    found.push({
      value: { put: (noun, zh) => (isAbout ? '大概' : '') + measured(number, noun, zh) },
      rest: words.slice(isAbout ? 2 : 1),
    });
  // These words have nothing to match them in Chinese and are simply left out.
  const plainly = said.match(/^(?:(?:de )?(?:the|l[ea]s?) |de |some |any |not any )/)?.[0];
  if (plainly)
    found.push({
      value: { put: (_, zh) => zh, bare: true },
      rest: words.slice(plainly.trim().split(' ').length),
    });
  // This reading takes no word off, so a thing without any article is found as well. It's why
  // determiners() gives something for any words but those handed on after « de ».
  found.push({ value: { put: (_, zh) => zh, bare: true }, rest: words });
  // Ordinals come after the plain readings, so among things of the same length they are tried
  // later.
  for (const [pattern, zh] of ordinals) {
    const start = said.match(pattern)?.[0];
    if (start)
      found.push({
        value: { put: (noun, what) => measured(zh.slice(0, -1), noun, what) },
        rest: words.slice(start.trim().split(' ').length),
      });
  }
  return found;
}

/** A noun with its adjectives: “old friend”, « chat noir ». */
function described(words: string[], text: Text): Found<{ noun: Noun; zh: string }>[] {
  return remember(text, 'described', words, () => {
    const found: Found<{ noun: Noun; zh: string }>[] = [];
    // A name may have up to seven words. Shorter ones are kept too, since the words after a long
    // name may turn out unreadable.
    for (let end = Math.min(7, words.length); end > 0; end--)
      for (const noun of nounsFor(words.slice(0, end), text)) {
        const rest = words.slice(end);
        // French puts nations and most qualities after the noun, so what follows it is read here:
        // « chat noir » is 黑色的猫. Just one of them is taken for each reading.
        if (text.language === 'fr') {
          const nation = nationOf(rest[0] ?? '', text.language);
          // The country goes straight before the noun, without 的: 中国朋友.
          if (nation && /[hfpruwox]/.test(noun.kinds))
            found.push({ value: { noun, zh: nation + noun.zh }, rest: rest.slice(1) });
          for (const { value, rest: after } of qualities(rest, text)) {
            const zh = attribute(value, noun.zh, noun.kinds);
            if (zh) found.push({ value: { noun, zh }, rest: after });
          }
        }
        // The noun alone is a reading as well, and leaves its adjective to whoever reads on, as in
        // « le chat est noir » or in a list.
        found.push({ value: { noun, zh: noun.zh }, rest });
      }
    const put = (quality: Quality, rest: string[]) => {
      // What follows the quality is read by the same function, so adjectives stack from the
      // inside: for “big red car” 红色的汽车 is made first and 大 is put before it. It ends because each
      // quality takes at least one word off.
      for (const { value, rest: after } of described(rest, text)) {
        // An illness is something one does in Chinese and can't have a quality before it.
        if (value.noun.kinds === 'z') continue;
        const zh = attribute(quality, value.zh, value.noun.kinds);
        // A quality that can't stand before this noun gives no reading.
        if (zh) found.push({ value: { ...value, zh }, rest: after });
      }
    };
    // « Beau-frère » isn't a handsome one.
    const isInLaw = /^(?:beaux?|belles?) (?:freres?|soeurs?|fils|filles?|peres?|meres?|parents)\b/.test(
      words.join(' '),
    );
    if (!isInLaw) for (const { value, rest } of qualities(words, text)) put(value, rest);
    // In English the nation comes before the noun and may have adjectives after it.
    const nation = text.language === 'en' && nationOf(words[0] ?? '', text.language);
    if (nation)
      for (const { value, rest } of described(words.slice(1), text))
        if (/[hfpruwox]/.test(value.noun.kinds))
          found.push({ value: { ...value, zh: nation + value.zh }, rest });
    return found;
  });
}

const pronouns: Record<string, [zh: string, kinds: string][]> = {
  me: [['我', 'h']],
  moi: [['我', 'h']],
  you: [['你', 'h']],
  toi: [['你', 'h']],
  vous: [['你', 'h']],
  him: [['他', 'h']],
  lui: [['他', 'h']],
  her: [['她', 'h']],
  elle: [['她', 'h']],
  us: [['我们', 'h']],
  nous: [['我们', 'h']],
  them: [['他们', 'h']],
  eux: [['他们', 'h']],
  '@it': [['', '*']],
  '@le': [
    ['', '*'],
    ['他', 'h'],
  ],
  '@la': [
    ['', '*'],
    ['她', 'h'],
  ],
  '@les': [
    ['', '*'],
    ['他们', 'h'],
  ],
  it: [['', '*']],
  this: [['这个', '*']],
  that: [['那个', '*']],
  ca: [['这个', '*']],
  cela: [['这个', '*']],
  everyone: [['大家', 'h']],
  everybody: [['大家', 'h']],
  'tout le monde': [['大家', 'h']],
  'beaucoup de monde': [['很多人', 'h']],
  'trop de monde': [['太多人', 'h']],
  'plein de monde': [['很多人', 'h']],
  everything: [['一切', 'o']],
  '@what': [['什么', '*']],
  what: [['什么', '*']],
  quoi: [['什么', '*']],
  who: [['谁', 'h']],
  qui: [['谁', 'h']],
  'some people': [['有些人', 'h']],
  'what you say': [['你说的话', 'o']],
  'what you said': [['你说的话', 'o']],
  'ce que tu dis': [['你说的话', 'o']],
  'ce que vous dites': [['你说的话', 'o']],
  'nobody in my family': [['我家里没有人', 'h']],
  'no one in my family': [['我家里没有人', 'h']],
  'personne dans ma famille': [['我家里没有人', 'h']],
  anyone: [['没有人', 'h']],
  anybody: [['没有人', 'h']],
  nobody: [['没有人', 'h']],
  'no one': [['没有人', 'h']],
  personne: [['没有人', 'h']],
  'the other one': [['另一个', '*']],
  'the other': [['另一个', '*']],
  'le autre': [['另一个', '*']],
  'this one': [['这个', '*']],
  'that one': [['那个', '*']],
  'celui la': [['那个', '*']],
  'celui ci': [['这个', '*']],
  'my youngest': [['我最小的孩子', 'h']],
  'my oldest': [['我最大的孩子', 'h']],
  'my eldest': [['我最大的孩子', 'h']],
  'the youngest': [['最小的', 'h']],
  'le plus jeune': [['最小的', 'h']],
  'la plus jeune': [['最小的', 'h']],
  'le plus grand': [['最大的', 'h']],
  'la plus grande': [['最大的', 'h']],
  'la sienne': [['他的', '*']],
  'le sien': [['他的', '*']],
  mine: [['我的', '*']],
  yours: [['你的', '*']],
  hers: [['她的', '*']],
  'le mien': [['我的', '*']],
  'la mienne': [['我的', '*']],
  'le tien': [['你的', '*']],
  someone: [['一个人', 'h']],
  somebody: [['一个人', 'h']],
  'quelque un': [['一个人', 'h']],
  'my in laws': [['我爱人的父母', 'h']],
  'my mother in law': [['我爱人的妈妈', 'h']],
  'my father in law': [['我爱人的爸爸', 'h']],
  'ma belle mere': [['我爱人的妈妈', 'h']],
  'mon beau pere': [['我爱人的爸爸', 'h']],
  'mes beaux parents': [['我爱人的父母', 'h']],
  'ma belle famille': [['我爱人的家人', 'h']],
  "my wife 's parents": [['岳父岳母', 'h']],
  "my husband 's parents": [['公公婆婆', 'h']],
  'ma femme et moi': [['我和我妻子', 'h']],
  'mon mari et moi': [['我和我丈夫', 'h']],
  'my wife and i': [['我和我妻子', 'h']],
  'my husband and i': [['我和我丈夫', 'h']],
};

/**
 * The title goes after the surname in Chinese, the other way round from both languages.
 */
const titles: [RegExp, string][] = [
  [/^(?:mr|monsieur|m)$/, '先生'],
  [/^(?:mrs|ms|miss|madame|mme)$/, '女士'],
  [/^(?:dr|doctor|docteur)$/, '医生'],
];

/** One thing, without what is joined to it by “and”. */
function single(words: string[], text: Text): Found<Thing>[] {
  const found: Found<Thing>[] = [];
  const whose = words.join(' ').match(/^(?:celui|celle|ceux|celles) de /)?.[0];
  // « Celui de mon mari » takes two words off and reads the owner. It must be a human, and the
  // result counts as an object.
  for (const { value, rest } of whose ? single(words.slice(2), text) : [])
    if (/h/.test(value.kinds))
      found.push({ value: { zh: `${value.zh}的`, kinds: 'o', bare: `${value.zh}的` }, rest });
  // Something special
  const some = words.join(' ').match(/^(?:something|anything|quelque chose(?: de)?) /)?.[0];
  // 东西 serves as the noun, so that attribute() decides about 的 as for any other thing. “Favourite”
  // has an empty told and is left out.
  for (const { value, rest } of some ? qualities(words.slice(some.trim().split(' ').length), text) : []) {
    const zh = value.told ? attribute(value, '东西', 'o') : undefined;
    if (zh) found.push({ value: { zh, kinds: '*', bare: zh }, rest });
  }
  // The longest key comes first, but shorter ones are added too: “this one” also gives “this” with
  // “one” left over.
  for (let end = Math.min(4, words.length); end > 0; end--)
    for (const [zh, kinds] of own(pronouns, words.slice(0, end).join(' ')) ?? [])
      found.push({ value: { zh, kinds, bare: zh }, rest: words.slice(end) });
  // « Une Chinoise », « les Belges », “the French”
  const people = (text.language === 'fr' ? /^(?:une?|les|de)$/ : /^the$/).test(words[0] ?? '')
    ? words.slice(words[1] === 'les' ? 2 : 1)
    : [];
  // Without an article in front no people are looked for. “French” alone could as well be the
  // language or begin “French wine”.
  const nation = people.length ? nationOf(people[0]!, text.language) : undefined;
  if (nation && (text.language === 'fr' || /^(?:are|have|like|love|eat|drink|$)/.test(people[1] ?? ''))) {
    // « Une Chinoise » is counted, 一个中国人, and « les Belges » are not, 比利时人. In English a verb or
    // the end must follow, or “the French film” would begin with people.
    const zh = `${/^une?$/.test(words[0]!) ? '一个' : ''}${nation}人`;
    found.push({ value: { zh, kinds: 'h', bare: `${nation}人` }, rest: people.slice(1) });
  }
  for (const { value: put, rest } of determiners(words, text)) {
    // Only 一点儿 sifts the nouns here. 钱 is let in by its text, whatever its letters.
    const nouns = described(rest, text).filter(
      ({ value }) => put.some !== true || /[dfle]/.test(value.noun.kinds) || /钱/.test(value.zh),
    );
    // « Ma femme » is 妻子, « une femme » isn't.
    const fitting = nouns.filter(({ value }) => /k/.test(value.noun.kinds) === !!put.owned);
    for (const { value, rest: after } of [...fitting, ...nouns.filter((one) => !fitting.includes(one))]) {
      // « Un meilleur travail » is a better one, and « le meilleur » the best.
      const what = put.any && text.language === 'fr' ? value.zh.replace(/^最(?=.+的)/, '更') : value.zh;
      // bare is without a determiner after “a”, “the” or nothing: 一本书 has 书. An owner or a number
      // stays in it, so “my book” has 我的书 in both. owned() uses this when it compares bare with zh
      // to see whether a thing is counted.
      const thing: Thing = {
        zh: put.put(value.noun, what),
        kinds: value.noun.kinds,
        bare: put.any || put.bare ? value.zh : put.put(value.noun, value.zh),
        ...(put.any && { any: true }),
      };
      found.push({ value: thing, rest: after });
      // “My daughter Zoé”
      const name = text.names.get(after[0] ?? '');
      // The name is written right after the person, and takes one more word off. Names already in
      // Chinese aren't put there.
      if (name && /h/.test(thing.kinds) && put.owned && !hasChinese(name))
        found.push({ value: { ...thing, zh: thing.zh + name, bare: thing.zh + name }, rest: after.slice(1) });
    }
  }
  const title = titles.find(([name]) => name.test(words[0] ?? ''))?.[1];
  // The listed surnames are compared by their reading without tones, and come before a name known
  // from the text.
  const listedName = title && [...surnames].find(([, reading]) => plain(reading) === words[1])?.[0];
  const surname = title && (listedName ?? text.names.get(words[1] ?? ''));
  if (surname) {
    found.push({ value: { zh: surname + title, kinds: 'h', bare: surname + title }, rest: words.slice(2) });
  }
  for (let end = Math.min(3, words.length); end > 0; end--) {
    const name = text.names.get(words.slice(0, end).join(' '));
    // A name counts only if nothing else was found, so the longest one shuts out its own shorter
    // parts. It may be a person or a place, hence both letters. The n keeps owned() from hanging
    // an “of” on it.
    if (name && !found.length && !empty.test(name.toLowerCase()) && !/(?:ish|ese)$/.test(name))
      found.push({ value: { zh: name, kinds: 'hpn', bare: name }, rest: words.slice(end) });
  }
  return found;
}

/** My father's car, « la voiture de mon père ». */
function owned(words: string[], text: Text): Found<Thing>[] {
  const all = single(words, text);
  // The loop runs over a copy, as readings are added to all on the way. What is added isn't
  // extended again here: longer chains come from the calls on the words that follow.
  for (const { value, rest } of [...all]) {
    // My husband's, « celui de mon mari »
    if (rest[0] === "'s" && /h/.test(value.kinds) && rest.length < 2)
      all.push({ value: { zh: `${value.zh}的`, kinds: 'o', bare: `${value.zh}的` }, rest: [] });
    // What is owned is read by described(), so it may have adjectives but no determiner: “my
    // father 's old car”.
    if (rest[0] === "'s" && /h/.test(value.kinds))
      for (const { value: what, rest: after } of described(rest.slice(1), text)) {
        const zh = `${value.zh}的${what.zh}`;
        all.push({ value: { zh, kinds: what.noun.kinds, bare: zh }, rest: after });
      }
    // The order is turned: “the colour of the car” is 汽车的颜色. The first thing must be no pronoun
    // and no name, and uncounted or, with “a”, a photo. The second must be a human or a town or
    // country; other things are let in only for taste, photo, price and colour.
    if (
      /^(?:of|de)$/.test(rest[0] ?? '') &&
      (!value.any || value.bare === '照片') &&
      !/^[我你他她]们?$/.test(value.zh) &&
      !/n/.test(value.kinds)
    )
      for (const { value: whose, rest: after } of single(rest.slice(1), text))
        if (
          (/[hC]/.test(whose.kinds) ||
            (/^(?:味道|照片|价格|颜色)$/.test(value.zh) && whose.bare === whose.zh)) &&
          whose.zh &&
          !whose.any &&
          (value.bare === value.zh || value.any)
        ) {
          // South and north join without 的: 法国南部.
          const zh = `${whose.zh}${/^[南北]部$/.test(value.zh) ? '' : '的'}${value.zh}`;
          all.push({ value: { zh, kinds: value.kinds, bare: zh }, rest: after });
        }
    // The best soup in the world
    const world =
      value.zh.startsWith('最') && rest.join(' ').match(/^(?:in the world|de le monde)(?= |$)/)?.[0];
    // Both phrases have three words, hence the slice; « du monde » comes as “de le monde”.
    if (world)
      all.push({
        value: { ...value, zh: `世界上${value.zh}`, bare: `世界上${value.bare}` },
        rest: rest.slice(3),
      });
    // A doctor who speaks English
    const speaks =
      /h/.test(value.kinds) && rest.join(' ').match(/^(?:who|that|qui) (?:speaks?|parlent?) /)?.[0];
    for (const { value: what, rest: after } of speaks ? single(rest.slice(2), text) : [])
      if (/l/.test(what.kinds)) {
        // The words are put before bare inside zh, which keeps the number in front: 一个医生 becomes
        // 一个会说英语的医生. The same is done for most of the additions below.
        const how = `会说${what.bare}的${value.bare}`;
        all.unshift({ value: { ...value, zh: value.zh.replace(value.bare, how), bare: how }, rest: after });
      }
    // A house with a garden, a village in France
    if (
      /^(?:with|avec)$/.test(rest[0] ?? '') &&
      (/[pe]/.test(value.kinds) || /^.?(?:婚礼|聚会)$/.test(value.bare))
    )
      for (const { value: what, rest: after } of things(rest.slice(1), text))
        if (/[opxaf]/.test(what.kinds) && what.zh) {
          // The garden is taken bare, since 有一个花园的房子 would count it. It's read by things(), so “a
          // garden and a pool” can follow as one.
          const zh = value.zh.replace(value.bare, `有${what.bare}的${value.bare}`);
          all.push({ value: { ...value, zh, bare: `有${what.bare}的${value.bare}` }, rest: after });
        }
    // Only these nouns take a place after them. For others “in” is left unread, as it may tell
    // where the whole sentence happens.
    if (
      /^(?:in|near|dans|en|pres)$/.test(rest[0] ?? '') &&
      /^(?:小?城市|.*村子|.*城市|农场|房子|公寓|.*(?:酒店|饭馆|咖啡馆))$/.test(value.bare)
    )
      for (const { value: where, rest: after } of owned(rest.slice(1), text))
        if (
          /C/.test(where.kinds) ||
          /[南北]部$/.test(where.zh) ||
          (/^(?:near|pres)$/.test(rest[0]!) && where.zh && !/h/.test(where.kinds))
        ) {
          // The place goes before the number here, 法国的一个村子. “Near” adds 附近 and takes other places
          // than towns, but no humans.
          const place = /^(?:near|pres)$/.test(rest[0]!) ? `${where.zh}附近` : where.zh;
          all.push({
            value: { ...value, zh: `${place}的${value.zh}`, bare: `${place}的${value.bare}` },
            rest: after,
          });
        }
    // The train to Shanghai
    if (
      (/^(?:to|for|pour)$/.test(rest[0] ?? '') ||
        (/^(?:en|a)$/.test(rest[0] ?? '') && value.bare.endsWith('旅行'))) &&
      (/v/.test(value.kinds) || /票$|旅行$|^(?:航班|签证)$/.test(value.bare))
    )
      for (const { value: where, rest: after } of single(rest.slice(1), text))
        if (/p/.test(where.kinds) && where.zh) {
          // 去上海的火车. The goal must be a place with a text of its own.
          const zh = value.zh.replace(value.bare, `去${where.zh}的${value.bare}`);
          all.push({ value: { ...value, zh, bare: zh }, rest: after });
        }
    // A message from my son
    if (/^(?:from|de)$/.test(rest[0] ?? '') && /r/.test(value.kinds))
      for (const { value: whose, rest: after } of single(rest.slice(1), text))
        if (/h/.test(whose.kinds) && whose.zh) {
          // Built on bare, so “a message from my son” loses its number: 我儿子的短信. It's put in front
          // and wins over readings just as long that were there before.
          const zh = `${whose.zh}的${value.bare}`;
          all.unshift({ value: { zh, kinds: value.kinds, bare: zh }, rest: after });
        }
    // Tickets for the concert
    if (/^(?:for|pour)$/.test(rest[0] ?? '') && /票$/.test(value.bare))
      for (const { value: event, rest: after } of single(rest.slice(1), text))
        if (/[xw]/.test(event.kinds) && event.bare) {
          // The concert is taken bare, 音乐会的票, whether it was “a” or “the” concert.
          const bare = `${event.bare}的${value.bare}`;
          all.push({ value: { ...value, zh: value.zh.replace(value.bare, bare), bare }, rest: after });
        }
    // Tea from China
    if (rest[0] === 'from' && /[fdocr]/.test(value.kinds))
      for (const { value: where, rest: after } of single(rest.slice(1), text))
        if (/C/.test(where.kinds)) {
          // The country or town goes before the thing but after its number.
          const zh = value.zh.replace(value.bare, `${where.zh}的${value.bare}`);
          all.push({ value: { ...value, zh, bare: zh }, rest: after });
        }
    // A book about China
    if (
      /^(?:about|sur)$/.test(rest[0] ?? '') &&
      (/[rw]/.test(value.kinds) || /^(?:问题|笑话|故事)$/.test(value.bare))
    )
      for (const { value: what, rest: after } of single(rest.slice(1), text)) {
        const zh = value.zh.replace(value.bare, `关于${what.zh}的${value.bare}`);
        // « Un livre sur la table » is no book about tables.
        if (what.zh && /[hplxa]/.test(what.kinds))
          all.push({ value: { ...value, zh, bare: zh }, rest: after });
      }
    // Coffee without sugar
    const [, without, more] =
      `${rest.join(' ')} `.match(/^(?:(without|sans)|(with|avec)) (?:any |de )?/) ?? [];
    // A film without subtitles
    if (without && /[wrpho]/.test(value.kinds) && !/[fd]/.test(value.kinds))
      for (const { value: what, rest: after } of single(rest.slice(1), text)) {
        // Food and drink are kept out, as they say 不加 further down: a film is 没有字幕的电影, a coffee
        // 不加糖的咖啡.
        const zh = value.zh.replace(value.bare, `没有${what.bare}的${value.bare}`);
        if (/[oxphe]/.test(what.kinds)) all.push({ value: { ...value, zh, bare: zh }, rest: after });
      }
    if ((without || more) && /[fd]/.test(value.kinds))
      for (const { value: what, rest: after } of single(rest.slice(1), text))
        if (/[fd]/.test(what.kinds) && !/[早午晚]饭$/.test(what.bare)) {
          // Chicken with rice is two things, and coffee with milk one.
          if (more && value.kinds.includes('f')) {
            // If the first thing is food, “with” just joins the two, and the reading with 加 is
            // skipped. “Without” goes on.
            all.push({
              value: { ...value, zh: `${value.zh}和${what.zh}`, bare: `${value.bare}和${what.bare}` },
              rest: after,
            });
            continue;
          }
          // 加牛奶的咖啡 for “with milk”, 不加糖的咖啡 for “without sugar”.
          const how = `${without ? '不' : ''}加${what.bare}的`;
          const bare = value.bare.replace(/^[我你他她]们?的/, '');
          const zh = value.zh.replace(value.bare, how + bare);
          all.push({ value: { ...value, zh, bare: how + value.bare }, rest: after });
        }
  }
  // The reading that leaves the fewest words comes first. Sorting keeps the order among equals, so
  // what was put in front with unshift stays before the others of its length.
  return all.sort((one, other) => one.rest.length - other.rest.length);
}

/** All that the first words may name, the longest first. */
export const things = (words: string[], text: Text): Found<Thing>[] =>
  remember(text, 'things', words, () => {
    const found = owned(words, text);
    // Again a copy, since the joined things go into found.
    for (const { value, rest } of [...found]) {
      const [, and, or] = rest[0]?.match(/^(?:(and|et|,)|(or|ou))$/) ?? [];
      if (!and && !or) continue;
      // The right side is read by things() itself, so a list of any length is built from its end:
      // in “tea, coffee and milk” the last two are joined first. Each call has fewer words, so it
      // ends.
      for (const { value: other, rest: after } of things(rest.slice(1), text)) {
        // “It” is empty and would leave a join with nothing beside it.
        if (!value.zh || !other.zh) continue;
        // Illnesses are verbs in Chinese and are parted by ，. Otherwise a comma becomes 、, “and”
        // 和, and “or” 或者.
        const join = /z/.test(value.kinds) ? '，' : and === ',' ? '、' : and ? '和' : '或者';
        const zh = `${value.zh}${join}${other.zh}`;
        // The pair has the kinds that both have. Food with drink counts as food, and a human
        // followed by an animal as human. Any other mix has no kind, so a slot that needs a letter
        // refuses it.
        const kinds =
          [...value.kinds].filter((kind) => other.kinds.includes(kind)).join('') ||
          (/[fd]/.test(value.kinds) && /[fd]/.test(other.kinds)
            ? 'f'
            : /h/.test(value.kinds) && /a/.test(other.kinds)
              ? 'h'
              : '');
        // A comma joins only if 和 or 、 follows in what comes after it. Otherwise it may part two
        // clauses, and the things are left apart.
        if (and !== ',' || /[和、]/.test(other.zh))
          found.push({ value: { zh, kinds, bare: zh }, rest: after });
      }
    }
    return found.sort((one, other) => one.rest.length - other.rest.length);
  });
