/** What a sentence tells besides who does what: when, where, with whom. In Chinese nearly all of it stands before the verb. */
import { readFileSync } from 'node:fs';
import { once } from '@/lib/once';
import { countIn, numberIn } from './numbers';
import { type Thing, things } from './things';
import { type Found, remember, type Text, wordsOf } from './words';

/**
 * The lists hold finished Chinese in the order it is said, and `together` keeps that order when it
 * merges two of them. There is room for one `span`, so `around` refuses words that would give two.
 */
export type Around = {
  /** 明天, 什么时候. */
  when: string[];
  /** 也, 常常, 为什么. */
  how: string[];
  /** 跟朋友一起, 在公园, 坐火车. */
  scene: string[];
  /** 两个小时. */
  span?: string;
  /** It lasts until now: “for two years” after “I've been learning”, « depuis deux ans ». */
  since?: true;
};
/**
 * `clause` compares with this very object by `===` to learn that nothing came before, so an equal
 * copy would not do. It is shared by many calls and must not be changed; `together` builds new
 * lists instead.
 */
export const nothingElse: Around = { when: [], how: [], scene: [] };

/**
 * One finding, with just the fields it fills; `together` takes a missing list for an empty one.
 */
type Part = Partial<Around>;

/**
 * Makes one map for each language from lines of the form Chinese | English | French under “# ”
 * headings. The path is relative, so the process has to start in the folder that holds `src`.
 */
const listed = once(() => {
  const all = { fr: new Map<string, Part>(), en: new Map<string, Part>() };
  let kind = '';
  for (const line of readFileSync('src/assistant/answers/translate/around.txt', 'utf8').trim().split('\n')) {
    if (line.startsWith('# ')) {
      kind = line.slice(2);
      continue;
    }
    // A missing column becomes an empty string, and an empty name is skipped below because its key
    // is empty.
    const [zh = '', en = '', fr = ''] = line.split(/ ?\| ?/);
    // Any heading besides `span`, `when` and `how` makes a place, with 在 put before it. `placesOf`
    // counts on that 在 and cuts off the first character.
    const part: Part =
      kind === 'span'
        ? { span: zh }
        : kind === 'when'
          ? { when: [zh] }
          : kind === 'how'
            ? { how: [zh] }
            : { scene: [`在${zh}`] };
    for (const [language, names] of [
      ['en', en],
      ['fr', fr],
    ] as const)
      for (const name of names.split(', ')) {
        // The key is the words joined by single spaces, just as `aside` and `placesOf` join the
        // words of a sentence to look them up.
        const key = wordsOf(name, language).join(' ');
        // 网上 becomes a scene under whatever heading it stands.
        const own = zh === '网上' ? { scene: ['在网上'] } : part;
        const isSince = kind === 'span' && name.startsWith('depuis');
        // The first line that has a name wins, so the order of the text file decides between two
        // meanings of one name.
        if (key && !all[language].has(key))
          all[language].set(key, { ...own, ...(isSince && { since: true }) });
      }
  }
  return all;
});
/**
 * In words. A longer name in the list would never be looked up.
 */
const longestName = 8;

/**
 * The order matters: the index picks the character after 星期, so mercredi at 2 gives 三. French is
 * written without accents, and each entry also goes into larger patterns as it stands.
 */
const weekdays = [
  'monday|lundi',
  'tuesday|mardi',
  'wednesday|mercredi',
  'thursday|jeudi',
  'friday|vendredi',
  'saturday|samedi',
  'sunday|dimanche',
];
/**
 * The index plus one is the number of the month: “august” stands at 7 and gives the eighth.
 */
const months = [
  'january|janvier',
  'february|fevrier',
  'march|mars',
  'april|avril',
  'may|mai',
  'june|juin',
  'july|juillet',
  'august|aout',
  'september|septembre',
  'october|octobre',
  'november|novembre',
  'december|decembre',
];
/**
 * Tested on one whole word. The Chinese has its measure word with it where it needs one, so that a
 * number can be put right before it: 两 and 个星期, but 两 and 年.
 */
const units: [RegExp, string][] = [
  [/^minutes?$/, '分钟'],
  [/^(?:hours?|heures?)$/, '个小时'],
  [/^(?:days?|jours?)$/, '天'],
  [/^(?:nights?|nuits?)$/, '个晚上'],
  [/^(?:weeks?|semaines?)$/, '个星期'],
  [/^(?:months?|mois)$/, '个月'],
  [/^(?:years?|ans?|annees?)$/, '年'],
];

/** “A week”, « par jour »: by their first letters. */
const each: Record<string, string> = {
  d: '每天',
  j: '每天',
  w: '每个星期',
  s: '每个星期',
  m: '每个月',
  y: '每年',
  a: '每年',
};
/**
 * Looks at nothing but the first letter, so the caller must already know that the word is a unit
 * of time. A letter that isn't listed gives undefined.
 */
export const every = (unit: string): string | undefined => each[unit[0]!];

/** “Two weeks” is 两个星期. */
export function spanIn(words: string[]): Found<string> | undefined {
  // Reads a number and a unit from the first two words. With fewer words the empty defaults match
  // no unit, and the result is undefined unless a lone « longtemps » or “ages” fits.
  const [first = '', second = ''] = words;
  const unit = units.find(([name]) => name.test(second))?.[1];
  const many = /^(?:a|an|une?)$/.test(first)
    ? '一'
    : /^(?:a few|several|quelques|plusieurs)$/.test(first)
      ? '几'
      : countIn(first);
  if (unit && many) return { value: many + unit, rest: words.slice(2) };
  const said = words.join(' ');
  const long = said.match(/^(?:a long time|ages|longtemps|tres longtemps)\b/)?.[0];
  if (long) return { value: '很久', rest: words.slice(long.split(' ').length) };
  // “A few hours” has its unit in the third place, where the test of the first two words can't
  // find it: 几 and 个小时 give 几个小时, and three words are used up.
  const few = said.match(/^(?:a few|several) (\w+)/);
  const own = few && units.find(([name]) => name.test(few[1]!))?.[1];
  return own ? { value: `几${own}`, rest: words.slice(few[0].split(' ').length) } : undefined;
}

/**
 * Words from which `dayIn` can't get a number by cutting off the ending: “fifth” would leave
 * “fif”, while “sixth” leaves “six” and needs no entry.
 */
const ordinals: Record<string, string> = {
  first: '一',
  premier: '一',
  second: '二',
  third: '三',
  fifth: '五',
  eighth: '八',
  ninth: '九',
  twelfth: '十二',
  twentieth: '二十',
};
/** “The tenth of June”, « le dix juin », “the 3rd” */
const dayIn = (day: string): string | undefined =>
  ordinals[day] ?? numberIn(day) ?? numberIn(day.replace(/(?:st|nd|rd|th)$/, ''));

/** Dates and times that are made of numbers. */
function counted(words: string[], text: Text): Found<Part>[] {
  // The space at the end lets each pattern close with a space, so that it stops at the end of a
  // word even when that word is the last.
  const said = `${words.join(' ')} `;
  // Every reading that fits is kept, not just the first. `around` tries them in this order and
  // goes on to the next when the words left over make no sense.
  const found: Found<Part>[] = [];
  // Drops as many words as the match has. A `part` that returns undefined refuses a match whose
  // shape was right and whose value was not.
  const take = (match: RegExpMatchArray | null, part: (match: RegExpMatchArray) => Part | undefined) => {
    const value = match && part(match);
    if (value) found.push({ value, rest: words.slice(match[0].trim().split(' ').length) });
  };
  // The name has to come out of one of the patterns made from `weekdays`; any other has index -1
  // and no character.
  const day = (name: string) =>
    `星期${'一二三四五六天'[weekdays.findIndex((names) => new RegExp(`^(?:${names})s?$`).test(name))]}`;
  const names = weekdays.join('|');
  take(
    said.match(
      new RegExp(
        `^(?:on |le |ce |this )?(${names}) (?:(mornings?|matins?)|(afternoons?|apres midi)|(evenings?|nights?|soirs?)) `,
      ),
    ),
    (one) => ({
      when: [`${day(one[1]!)}${one[2] ? '早上' : one[3] ? '下午' : '晚上'}`],
    }),
  );
  // “On mondays” is 每个星期一 and “on monday” 星期一: the plural decides after “on”, while the other
  // openings mean each week in any case.
  take(said.match(new RegExp(`^(?:every|tous les|chaque|on|les) (${names})(s?) `)), (one) => ({
    when: [`${/^on/.test(one[0]) && !one[2] ? '' : '每个'}${day(one[1]!)}`],
  }));
  take(said.match(new RegExp(`^(?:next (${names})|(${names}) prochain) `)), (one) => ({
    when: [`下${day(one[1] ?? one[2]!)}`],
  }));
  take(said.match(new RegExp(`^(?:last (${names})|(${names}) dernier) `)), (one) => ({
    when: [`上${day(one[1] ?? one[2]!)}`],
  }));
  take(said.match(new RegExp(`^(?:on |le |ce |this )?(${names}) `)), (one) => ({ when: [day(one[1]!)] }));
  const month = (name: string) =>
    `${numberIn(String(months.findIndex((own) => new RegExp(`^(?:${own})$`).test(name)) + 1))}月`;
  const all = months.join('|');
  // “Next” and « prochain » are used up here but not told: “next june” gives the bare month.
  take(said.match(new RegExp(`^(?:in|en|au mois de|next) (${all}) (?:prochain )?`)), (one) => ({
    when: [month(one[1]!)],
  }));
  // `\S+` takes any word before the month, so it is `dayIn` that refuses those that are no day.
  take(said.match(new RegExp(`^(?:on (?:the )?|le )(\\S+) (?:of )?(${all}) `)), (one) => {
    const day = dayIn(one[1]!);
    return day ? { when: [`${month(one[2]!)}${day}号`] } : undefined;
  });
  take(said.match(new RegExp(`^on (${all}) (\\d{1,2})(?:st|nd|rd|th)? `)), (one) => ({
    when: [`${month(one[1]!)}${numberIn(one[2]!)}号`],
  }));
  // Years keep their digits: “in 1998” is 1998年.
  take(said.match(/^(?:in|en) ((?:19|20)\d\d) /), (one) => ({ when: [`${one[1]}年`] }));
  take(said.match(/^(?:since|depuis) ((?:19|20)\d\d) /), (one) => ({ when: [`从${one[1]}年开始`] }));
  take(said.match(/^(?:at )?half past (\w+) /), ([, hour = '']) => {
    const at = countIn(hour);
    return at ? { when: [`${at}点半`] } : undefined;
  });
  take(
    said.match(
      /^(?:(?:at|a|vers|about|around) )(\d{1,2}|[a-z]+?)(?: ?(?:h|heures?|oclock))?(?: ?(\d\d))?( et demie)? ?(am|pm|de le matin|de le soir|in the morning|in the evening)? /,
    ),
    ([whole, hour = '', minutes = '', half, part = '']) => {
      // No more than three characters, which leaves room for 二十二, and nothing from 三十 up. `Number`
      // of a spelled hour is NaN, which is not above 24, so the test of the Chinese has to catch
      // those.
      const at = countIn(hour);
      // « À deux » isn't at two.
      if (
        !at ||
        at.length > 3 ||
        /[三四五六七八九]十|百/.test(at) ||
        Number(hour) > 24 ||
        /^a \w+ $/.test(whole)
      )
        return undefined;
      // With digits, 5 pm is 下午 and 7 pm 晚上. Where no part of the day is told, nothing goes before
      // the hour.
      const before = /am|matin|morning/.test(part)
        ? '早上'
        : /pm|soir|evening/.test(part)
          ? Number(hour) < 6
            ? '下午'
            : '晚上'
          : '';
      // “At 8 30” ends in 半, and so does « et demie »; 15 becomes 分 with its number, and 00 adds
      // nothing since it counts as zero.
      return {
        when: [
          `${before}${at}点${half || minutes === '30' ? '半' : Number(minutes) ? `${numberIn(minutes)}分` : ''}`,
        ],
      };
    },
  );
  // « 18h30 » and “18:30” need no word before them, unlike the pattern above. « Du matin » is met
  // as “de le matin” and is used up without being told.
  take(
    said.match(/^(?:at |a )?(\d{1,2})(?:h|:)(\d\d)? (?:de le (?:matin|soir) )?/),
    ([, hour = '', minutes = '']) => ({
      when: [
        `${countIn(hour)}点${minutes === '30' ? '半' : Number(minutes) ? `${numberIn(minutes)}分` : ''}`,
      ],
    }),
  );
  take(said.match(/^(?:at )?(\d{1,2}) ?([ap])m /), ([, hour = '', half]) => ({
    when: [
      `${half === 'a' ? '早上' : Number(hour) < 6 || hour === '12' ? '下午' : '晚上'}${countIn(hour)}点`,
    ],
  }));
  // Six hours a night
  const per = said.match(
    /^\S+ (?:hours|heures|days|jours|nights|nuits) (?:a|an|per|par) (night|nuit|day|jour|week|semaine) /,
  );
  // In “six hours a night”, `spanIn` reads the first two words, and the pattern has made sure that
  // the next two are the rest of it, which is why four are dropped. The first letter of the last
  // word chooses 每天晚上, 每天 or 每个星期.
  const hours = per && spanIn(words);
  if (hours)
    found.push({
      value: {
        when: [/^n/.test(per[1]!) ? '每天晚上' : /^[dj]/.test(per[1]!) ? '每天' : '每个星期'],
        span: hours.value,
      },
      rest: words.slice(4),
    });
  // « Depuis hier »
  if (/^(?:since|depuis)$/.test(words[0] ?? ''))
    for (const { value, rest } of [
      ...aside(words.slice(1), text),
      ...aside([text.language === 'fr' ? 'a' : 'at', ...words.slice(1)], text),
    ])
      if (value.when?.length === 1 && !/^从/.test(value.when[0]!))
        found.push({ value: { when: [`从${value.when[0]}开始`] }, rest });
  const [first = ''] = words;
  // “After the film”
  if (/^(?:before|after|avant|apres)$/.test(first))
    for (const { value, rest } of things(words.slice(1), text))
      if (/(?:[礼会试课赛假]|手术|电影|派对|旅行|工作|圣诞节|春节)$/.test(value.bare))
        found.push({
          value: { when: [value.bare + (/^(?:before|avant)$/.test(first) ? '以前' : '以后')] },
          rest,
        });
  // “In two weeks” is a point in time, 两个星期以后, and goes to `when`; “for two weeks” below is a
  // length and goes to `span`.
  if (/^(?:in|dans)$/.test(first)) {
    const span = spanIn(words.slice(1));
    if (span) found.push({ value: { when: [`${span.value}以后`] }, rest: span.rest });
  }
  if (/^(?:for|pendant|pour|depuis|since)$/.test(first)) {
    const span = spanIn(words.slice(1));
    // « Pour trois heures » is a time of the day.
    if (span && !(first === 'pour' && span.value.endsWith('小时')))
      found.push({
        value: { span: span.value, ...(first === 'depuis' && { since: true }) },
        rest: span.rest,
      });
  }
  // Without “for”, a bare length counts only with hours, minutes or « nuits » right after the
  // first word. “Two days” alone is left, but “two days ago” is 两天前.
  const bare = spanIn(words);
  if (bare?.rest[0] === 'ago') found.push({ value: { when: [`${bare.value}前`] }, rest: bare.rest.slice(1) });
  else if (bare && /^(?:a|an|une?|\d+|\w+) (?:hours?|heures?|minutes?|nuits?)/.test(said))
    found.push({ value: { span: bare.value }, rest: bare.rest });
  // « Il y a deux ans » is 两年前: the three opening words are cut off before `spanIn` sees the
  // number.
  const ago = /^il y a /.test(said) && spanIn(words.slice(3));
  if (ago) found.push({ value: { when: [`${ago.value}前`] }, rest: ago.rest });
  const times = said.match(
    /^(once|twice|une fois|deux fois|(\w+) (?:times|fois)) (?:a |per |par )(day|week|month|year|jour|semaine|mois|an) /,
  );
  const often =
    times &&
    (/^(?:once|une)/.test(times[1]!)
      ? '一'
      : /^(?:twice|deux)/.test(times[1]!)
        ? '两'
        : countIn(times[2] ?? ''));
  // “Twice a week” gives 每个星期 as `when` and 两次 as `span`. The pattern admits just units whose
  // first letter `every` knows, so `per` can't be undefined.
  if (often) {
    const per = every(times[3]!);
    found.push({
      value: { when: [per!], span: `${often}次` },
      rest: words.slice(times[0].trim().split(' ').length),
    });
  }
  return found;
}

/**
 * Every pattern is tried, so « à côté de » fits both its own line and the plain « à ». `inside`
 * treats 上 and the empty side by rules of their own; the others are simply put after the thing.
 */
const sides: [RegExp, string][] = [
  [/^(?:in front of|outside|devant) /, '前面'],
  [/^(?:next to|beside|a cote de) /, '旁边'],
  [/^(?:near|close to|pres de) /, '附近'],
  [/^(?:behind|derriere) /, '后面'],
  [/^(?:above|au dessus de) /, '楼上'],
  [/^(?:under|sous) /, '下面'],
  [/^(?:on|sur) /, '上'],
  [/^(?:inside|in|dans|at|en|a) /, ''],
];
/** “A” is no « à ». */
const isArticle = (word: string, { language }: Text) => word === 'a' && language === 'en';
/** 在 stands before what this gives. */
export function placesOf(words: string[], text: Text): Found<string>[] {
  return remember(text, 'places', words, () => {
    const found: Found<string>[] = [];
    // The longest name is found first and so is tried first; shorter ones stay in the list in case
    // the rest can't be read after it.
    for (let end = Math.min(longestName, words.length); end > 0; end--) {
      const where = listed()[text.language].get(words.slice(0, end).join(' '))?.scene?.[0];
      // « Ou » in the middle is no « où ».
      const isOr = words[0] === 'ou' && end === 1 && words.length > 1 && !text.accented.has('ou');
      if (where && !isOr) found.push({ value: where.slice(1), rest: words.slice(end) });
    }
    // An English sentence that begins with “a” gets an empty string here, which no pattern fits.
    const said = isArticle(words[0] ?? '', text) ? '' : `${words.join(' ')} `;
    for (const [pattern, side] of sides) {
      const start = said.match(pattern)?.[0];
      if (!start) continue;
      for (const { value, rest } of things(words.slice(start.trim().split(' ').length), text)) {
        const zh = inside(start, side, value);
        if (zh) found.push({ value: zh, rest });
      }
    }
    if (words[0] === 'chez')
      for (const { value, rest } of things(words.slice(1), text))
        if (/h/.test(value.kinds)) found.push({ value: `${value.zh}家`, rest });
    return found;
  });
}
/**
 * Gives the place without 在, or undefined where Chinese would not call it one. The order of the
 * tests matters: people and the plain sides are dealt with first, so that past them `side` is
 * either 上 or empty.
 */
function inside(start: string, side: string, { zh, bare, kinds }: Thing): string | undefined {
  // A question word, or a bare 这个 or 那个, names no place.
  if (!zh || /^(?:什么|哪|这个$|那个$)/.test(zh)) return undefined;
  const what = bare;
  // One can be 旁边 or 后面 of a person, but not on or in one.
  if (/h(?!p)/.test(kinds)) return side && side !== '上' ? `${what}${side}` : undefined;
  if (side && side !== '上') return what + side;
  // A place stands by itself after 在, as 医院 does; gardens and rooms take 里: 花园里.
  if (kinds.includes('p')) return /(?:花园|房间|厨房|客厅)$/.test(what) ? `${what}里` : what;
  if (/x/.test(kinds) && /[会礼课赛]$/.test(what)) return `${what}上`;
  // « En train » tells how one travels and is left to `scenes`, which makes 坐火车 of it; “in the
  // train” is 火车上.
  if (/v/.test(kinds)) return /^(?:a|en) $/.test(start) ? undefined : `${what}上`;
  if (side) return /[orw]/.test(kinds) ? `${what}上` : undefined;
  // Only things that can hold something take 里, and only after a word for “in”: “in the bag” is
  // 包里, while “at the bag” gives nothing.
  return /^(?:in|inside|dans) $/.test(start) &&
    /(?:包|箱|盒|瓶子|杯子|碗|书|手机|电脑|袋|柜|行李|帐篷)$/.test(what)
    ? `${what}里`
    : undefined;
}

function scenes(words: string[], text: Text): Found<Part>[] {
  const found: Found<Part>[] = placesOf(words, text).map(({ value, rest }) => ({
    // « Je peux pas parler là »
    value: words.join(' ') === 'la' && value === '这儿' ? { when: ['现在'] } : { scene: [`在${value}`] },
    rest,
  }));
  const [first = ''] = words;
  if (/^(?:with|avec)$/.test(first))
    for (const { value, rest } of things(words.slice(1), text))
      if (/[ha]/.test(value.kinds) && value.zh) found.push({ value: { scene: [`跟${value.zh}一起`] }, rest });
  if (/^(?:with|avec)$/.test(first))
    for (const { value, rest } of things(words.slice(1), text))
      if (/^o$/.test(value.kinds) && value.zh) found.push({ value: { scene: [`用${value.bare}`] }, rest });
  // “Like her mother”
  if (/^(?:like|comme)$/.test(first))
    for (const { value, rest } of things(words.slice(1), text))
      if (/h/.test(value.kinds) && value.zh) found.push({ value: { scene: [`像${value.zh}一样`] }, rest });
  // “She is kind to me”
  if (first === 'to')
    for (const { value, rest } of things(words.slice(1), text))
      if (/h/.test(value.kinds) && value.zh) found.push({ value: { scene: [`对${value.zh}`] }, rest });
  // For my daughter, « à moi »
  if (
    /^(?:for|pour)$/.test(first) ||
    (first === 'a' && text.language === 'fr' && /^(?:moi|toi|lui|nous|vous|eux)$/.test(words[1] ?? ''))
  )
    for (const { value, rest } of things(words.slice(1), text))
      if (/h/.test(value.kinds) && value.zh)
        found.push(
          { value: { scene: [`给${value.zh}`] }, rest },
          { value: { scene: [`为了${value.zh}`] }, rest },
        );
  const foot = `${words.join(' ')} `.match(/^(?:on foot|a pied) /);
  if (foot) found.push({ value: { scene: ['走路'] }, rest: words.slice(2) });
  // English “a” is kept out, or “a train” would become 坐火车. 车 by itself is driven, 自行车 and 摩托车 are
  // ridden with 骑, and the rest take 坐.
  if (/^(?:by|en|a)$/.test(first) && !isArticle(first, text))
    for (const { value, rest } of things(words.slice(1), text))
      if (/v/.test(value.kinds))
        found.push({
          value: {
            scene: [
              value.bare === '车'
                ? '开车'
                : `${/^(?:自行|摩托)/.test(value.bare) ? '骑' : '坐'}${value.bare}`,
            ],
          },
          rest,
        });
  if (/^(?:in|en)$/.test(first))
    for (const { value, rest } of things(words.slice(1), text))
      if (/l/.test(value.kinds)) found.push({ value: { scene: [`用${value.bare}`] }, rest });
  return found;
}

/** One of the things that the first words may tell besides. */
export const aside = (words: string[], text: Text): Found<Part>[] =>
  remember(text, 'aside', words, () => {
    const found: Found<Part>[] = [];
    for (let end = Math.min(longestName, words.length); end > 0; end--) {
      const part = listed()[text.language].get(words.slice(0, end).join(' '));
      // Listed places with 在 are left out because `scenes` finds them again through `placesOf`;
      // 在网上 alone is let through.
      if ((part && !part.scene?.[0]?.startsWith('在')) || part?.scene?.[0] === '在网上')
        found.push({ value: part!, rest: words.slice(end) });
    }
    return [...found, ...counted(words, text), ...scenes(words, text)];
  });

/** The longest time comes first: 明天早上八点. */
const times = [
  /最近|小时候|从小|以前$/,
  /年/,
  /月|夏|冬|春|秋/,
  /星期|周末/,
  /天|号/,
  /早上|下午|晚上|中午|半夜/,
  /点/,
];
/**
 * The first pattern that fits gives the rank, so 星期天 counts as a weekday (4) before 天 (5) is
 * tried. What fits none gets the last rank, 7.
 */
const rank = (when: string): number => times.findIndex((time) => time.test(when)) + 1 || times.length;

/** “In a hospital in London” is 在伦敦的医院. */
function inPlace(scenes: string[]): string[] {
  // What is said first is the nearer place: 在医院 and 在伦敦 become 在伦敦的医院. Scenes without 在 move
  // before it.
  const [near, far] = scenes.filter((one) => one.startsWith('在'));
  return near && far
    ? [...scenes.filter((one) => !one.startsWith('在')), `${far}的${near.slice(1)}`]
    : scenes;
}

/**
 * `one` was said before `other`, and its `span` wins if both have one. Times of equal rank keep
 * the order they were said in, as the sort is stable.
 */
export const together = (one: Around, other: Part): Around => ({
  when: [...one.when, ...(other.when ?? [])].toSorted((a, b) => rank(a) - rank(b)),
  how: [...one.how, ...(other.how ?? [])],
  // With whom comes before where.
  scene: inPlace([...one.scene, ...(other.scene ?? [])]).sort(
    (a, b) => Number(b.startsWith('跟')) - Number(a.startsWith('跟')),
  ),
  ...((one.span ?? other.span) && { span: one.span ?? other.span }),
  ...((one.since ?? other.since) && { since: true as const }),
});

/** All the words as such asides; nothing where one of them is something else. */
export const around = (words: string[], text: Text): Around | undefined =>
  remember(text, 'around', words, () => {
    // Empty words are a success with nothing to tell, which is what ends the recursion; undefined
    // below means that something could not be read. Callers have to tell the two apart.
    if (!words.length) return nothingElse;
    // Takes the first finding whose remaining words are asides to the end as well, and otherwise
    // goes back to the next. “Tomorrow at eight” takes 明天, then reads “at eight” by calling
    // itself.
    for (const { value, rest } of aside(words, text)) {
      const more = around(rest[0] === ',' ? rest.slice(1) : rest, text);
      if (more && !(value.span && more.span)) return together({ ...nothingElse, ...value }, more);
    }
    return undefined;
  });
