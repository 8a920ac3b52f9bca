/** When Chinese festivals fall: they follow the moon. */
import type { Language } from '@/lib/locale';

/** From the calendar in use in China. Browsers and servers work these days out too, and miss some by a day. */
const festivals: Record<string, string> = {
  spring:
    '2026-02-17 2027-02-06 2028-01-26 2029-02-13 2030-02-03 2031-01-23 2032-02-11 2033-01-31 2034-02-19 2035-02-08',
  dragon:
    '2026-06-19 2027-06-09 2028-05-28 2029-06-16 2030-06-05 2031-06-24 2032-06-12 2033-06-01 2034-06-20 2035-06-10',
  autumn:
    '2026-09-25 2027-09-15 2028-10-03 2029-09-22 2030-09-12 2031-10-01 2032-09-19 2033-09-08 2034-09-27 2035-09-16',
};

const day = 86_400_000;

/** The day itself still counts as the next one. */
const nextFestival = (name: string, now: number): Date | undefined =>
  festivals[name]
    ?.split(' ')
    .map((date) => new Date(date))
    .find((date) => date.getTime() + day > now);

const animals: Record<Language, string>[] = [
  { fr: 'du Rat', en: 'the Rat', zh: '鼠' },
  { fr: 'du Bœuf', en: 'the Ox', zh: '牛' },
  { fr: 'du Tigre', en: 'the Tiger', zh: '虎' },
  { fr: 'du Lapin', en: 'the Rabbit', zh: '兔' },
  { fr: 'du Dragon', en: 'the Dragon', zh: '龙' },
  { fr: 'du Serpent', en: 'the Snake', zh: '蛇' },
  { fr: 'du Cheval', en: 'the Horse', zh: '马' },
  { fr: 'de la Chèvre', en: 'the Goat', zh: '羊' },
  { fr: 'du Singe', en: 'the Monkey', zh: '猴' },
  { fr: 'du Coq', en: 'the Rooster', zh: '鸡' },
  { fr: 'du Chien', en: 'the Dog', zh: '狗' },
  { fr: 'du Cochon', en: 'the Pig', zh: '猪' },
];

/** The sign of whoever tells a year of birth. */
export function signOf(question: string, language: Language): string | undefined {
  const [year] = question.match(/(?:19|20)\d\d/) ?? [];
  if (!year || !/born|birth|sign|animal|zodia|\bnee?\b|naissance|属|生/.test(question)) return undefined;
  const animalOf = (one: number) => animals[(one - 4) % 12]![language];
  const animal = animalOf(Number(year));
  const told = {
    fr: `${year} est l’année ${animal}.`,
    en: `${year} is the year of ${animal}.`,
    zh: `${year}年是${animal}年。`,
  }[language];
  if (!/\bjan|\bfe[bv]|(?<!1)[12]月/.test(question)) return told;
  const before = animalOf(Number(year) - 1);
  return {
    fr: `${told} Avant le Nouvel An chinois de cette année-là, qui tombe entre le 21 janvier et le 20 février, c’est encore l’année ${before}.`,
    en: `${told} Before that year’s Chinese New Year, which falls between 21 January and 20 February, it’s still the year of ${before}.`,
    zh: `${told}那年春节（1月21日到2月20日之间）以前出生的，还属${before}。`,
  }[language];
}

const beijingTime = (now: number) =>
  new Intl.DateTimeFormat('en-GB', { timeStyle: 'short', timeZone: 'Asia/Shanghai' }).format(now);

const locales = { fr: 'fr', en: 'en-GB', zh: 'zh-CN' };

/**
 * Fills in what depends on the day: `{{spring}}` and its like, and the animal of the year that begins then. A sentence whose
 * day isn't known any more is left out.
 */
export const dated = (text: string, language: Language, now: number): string =>
  text
    .replaceAll('{{time}}', beijingTime(now))
    .replace(/[^.。\n]*\{\{\w+\}\}[^.。\n]*(?:[.。] ?|(?=\n))/g, (sentence) => {
      let known = true;
      const filled = sentence.replace(/\{\{(\w+)\}\}/g, (_, name) => {
        const date = nextFestival(name === 'animal' ? 'spring' : name, now);
        if (!date) known = false;
        else if (name === 'animal') return animals[(date.getFullYear() - 4) % 12]![language];
        return date ? new Intl.DateTimeFormat(locales[language], { dateStyle: 'long' }).format(date) : '';
      });
      return known ? filled : '';
    });
