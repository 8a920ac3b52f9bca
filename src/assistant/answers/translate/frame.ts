/** What a sentence tells besides who does what: in Chinese it all stands before the verb. */
import { plain } from '@/lib/text';
import type { Foreign } from '../talk';
import { countIn, numberIn } from './numbers';

/**
 * Both strings are ready-made Chinese, joined in the order of their tables, and empty where the
 * sentence has nothing of the kind.
 */
export type Frame = {
  /**
   * By this predicate chooses its rules for denial and helper verbs, so it has to be the language
   * of the sentence itself.
   */
  language: Foreign;
  /** 明天, 什么时候. */
  when: string;
  /** 也, 常常, 为什么. */
  how: string;
  /** It happens every day, or often. */
  often: boolean;
};

/**
 * The place in the list picks the sign after 星期, so Monday has to stay first and Sunday, 星期天,
 * last.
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
 * The place plus one is the month: march, at 2, becomes 三月. The patterns made from these want “in”
 * or “en” before the name, which leaves the verb “may” alone.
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
/** In the order in which Chinese puts them. */
const times: [RegExp, string][] = [
  [/\b(?:every (?:single )?day|tous les jours|chaque jour)\b/, '每天'],
  [/\b(?:every morning|tous les matins|chaque matin)\b/, '每天早上'],
  [/\b(?:every (?:evening|night)|tous les soirs|chaque soir)\b/, '每天晚上'],
  [/\b(?:every week|toutes les semaines|chaque semaine)\b/, '每个星期'],
  [/\b(?:last night|yesterday evening|hier soir)\b/, '昨天晚上'],
  [/\b(?:this morning|ce matin)\b/, '今天早上'],
  [/\b(?:this afternoon|cet apres-midi)\b/, '今天下午'],
  [/\b(?:tonight|this evening|ce soir)\b/, '今天晚上'],
  [/\b(?:today|aujourd'hui)\b/, '今天'],
  [/\b(?:tomorrow|demain)\b/, '明天'],
  [/\b(?:yesterday|hier)\b/, '昨天'],
  [/\b(?:right now|now|at the moment|maintenant|en ce moment)\b/, '现在'],
  [/\b(?:at the weekend|(?:on|at) weekends|le week-?end)\b/, '周末'],
  [/\b(?:this week|cette semaine)\b/, '这个星期'],
  [/\b(?:this month|ce mois-ci)\b/, '这个月'],
  [/\b(?:this year|cette annee)\b/, '今年'],
  [/\b(?:next week|la semaine prochaine)\b/, '下个星期'],
  [/\b(?:last week|la semaine derniere)\b/, '上个星期'],
  [/\b(?:next month|le mois prochain)\b/, '下个月'],
  [/\b(?:this summer|cet ete)\b/, '今年夏天'],
  [/\b(?:this winter|cet hiver)\b/, '今年冬天'],
  [/\b(?:next summer|l'ete prochain)\b/, '明年夏天'],
  [/\b(?:in (?:the )?summer|en ete|l'ete)\b/, '夏天'],
  [/\b(?:in (?:the )?winter|en hiver|l'hiver)\b/, '冬天'],
  [/\b(?:in (?:the )?spring|au printemps)\b/, '春天'],
  [/\b(?:in (?:the )?autumn|in (?:the )?fall|en automne)\b/, '秋天'],
  [/\b(?:next year|l'annee prochaine|l'an prochain)\b/, '明年'],
  [/\b(?:last year|l'annee derniere|l'an dernier)\b/, '去年'],
  ...weekdays.map((names, i): [RegExp, string] => [
    new RegExp(`\\b(?:on |le )?(?:${names})s?\\b`),
    `星期${'一二三四五六天'[i]}`,
  ]),
  ...months.map((names, i): [RegExp, string] => [
    new RegExp(`\\b(?:in|en) (?:${names})\\b`),
    `${numberIn(String(i + 1))}月`,
  ]),
  [/\b(?:during the day|dans la journee|le jour)\b/, '白天'],
  [/\b(?:in the morning|[ld][eu] matin)\b/, '早上'],
  [/\b(?:in the afternoon|(?:de )?l'apres-midi)\b/, '下午'],
  [/\b(?:in the evening|at night|[ld][eu] soir)\b/, '晚上'],
];

/**
 * Group 1 is an hour after “at” or « à », group 2 the half hour, group 3 an hour in digits before
 * am or pm, group 4 its a or p. “At 5” with nothing behind it doesn't match.
 */
const clock =
  /\b(?:(?:at|a) (\d{1,2}|[a-z]+) ?(?:h(?:eures?)?|o'clock)( et demie)?|(?:at )?(\d{1,2}) ?([ap])\.?m\b\.?)(?= |$)/;

const adverbs: [RegExp, string][] = [
  [/\b(?:also|too|as well|aussi)\b(?! \w+ (?:que|as)\b)/, '也'],
  [/\b(?:all|both|tous|toutes)\b(?! (?:les|the|my|mes)\b)/, '都'],
  [/\b(?:already|deja)\b/, '已经'],
  [/\b(?:often|souvent)\b/, '常常'],
  [/\b(?:always|toujours)\b/, '总是'],
  [/\b(?:sometimes|parfois|quelquefois)\b/, '有时候'],
];

/** Takes out of a sentence what tells when and how often. */
export function takeOut(text: string, language: Foreign): { rest: string; frame: Frame } {
  // What one pattern takes is gone for the next. The place is found in plain(rest) but cut from
  // rest itself, so plain has to keep the number of characters.
  let rest = text;
  const take = (pattern: RegExp): RegExpMatchArray | null => {
    const found = plain(rest).match(pattern);
    if (found)
      rest = `${rest.slice(0, found.index)} ${rest.slice(found.index! + found[0].length)}`
        .replace(/\s+/g, ' ')
        .trim();
    return found;
  };
  // “This is too expensive” and « trop » are about something else.
  const isToo = /\btoo \w+/i.test(rest) && !/\btoo[.!?]*$/i.test(rest);
  // Longer phrases come before the short ones within them: “yesterday evening” is cut out as 昨天晚上
  // before “yesterday” is tried.
  const when = times.flatMap(([pattern, zh]) => (take(pattern) ? zh : []));
  const [, at = '', , on = at, half = ''] = plain(rest).match(clock) ?? [];
  // “At lunch” fits the clock too, with “lunc” as its hour; that is no number, so nothing is taken
  // out.
  const hour = countIn(on);
  const partOfDay = half === 'a' ? '早上' : Number(on) < 6 || on === '12' ? '下午' : '晚上';
  // “5 pm” is 下午五点, “7 pm” 晚上七点, « à 7 heures et demie » 七点半. The hour goes last, behind the day.
  if (hour) when.push(`${half && partOfDay}${hour}点${take(clock)![2] ? '半' : ''}`);
  const how = adverbs.flatMap(([pattern, zh]) => (!(isToo && zh === '也') && take(pattern) ? zh : []));
  // Read back from the Chinese, so a new word for a habit in the tables above needs its sign here
  // as well.
  const often = /每|周末|常|总是|有时候/.test(when.join('') + how.join(''));
  return { rest, frame: { language, when: when.join(''), how: how.join(''), often } };
}
